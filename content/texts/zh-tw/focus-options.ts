/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': '嚴格模式',
  'FocusHardMode.desc.android':
    '嚴格模式幫你遠離手機。\n\n離開App超過{awaySeconds}秒，專注就會結束。\n\n作為回報，你會得到額外獎勵。',
  'FocusHardMode.whitelist.desc': '白名單裡的App可以使用。',
  'FocusHardMode.screen.desc': '在瀏覽器裡，螢幕關閉也算離開。我們會讓螢幕保持常亮，請不要鎖定。',
  'FocusHardMode.screen.dark.desc':
    '在瀏覽器裡，螢幕關閉也算離開，而這裡無法讓螢幕保持常亮。請先把裝置設為不自動關閉螢幕。',
  'FocusHardMode.desc.ios':
    '嚴格模式幫你遠離手機。\n\n專注時，除白名單外的App都會保持關閉。\n\n作為回報，你會得到額外獎勵。',
  'FocusHardMode.pomodoro.desc.android':
    '嚴格模式幫你遠離手機。\n\n專注時離開App超過{awaySeconds}秒，專注就會結束。休息時你可以自由安排，休息結束後請在{0}分鐘內開始下一輪。\n\n作為回報，你會得到額外獎勵。',
  'FocusHardMode.pomodoro.desc.ios':
    '嚴格模式幫你遠離手機。\n\n專注時，其他App會保持關閉。休息時你可以自由安排，休息結束後請在{0}分鐘內開始下一輪。\n\n作為回報，你會得到額外獎勵。',

  'WhiteListPage.mainView.title.android': '白名單',
  'WhiteListPage.mainView.title.ios': '允許離開',
  'WhiteListPage.whiteListView.title': '允許的App',
  'WhiteListPage.whiteListUseTimes.desc': '今日已用：{0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    '嚴格模式下，白名單裡的App照常可用：查地圖、查字典、接電話。\n\n請在專注開始前選好。白名單每天可以使用{whitelistUses}次。',
  'WhiteListPage.rulesRichText.desc.ios':
    '開啟「允許離開」後，嚴格模式下也可以暫時離開App，專注不會結束。\n\n請在專注開始前開啟。每天可以使用{whitelistUses}次。',
  'WhiteListPage.rulesRichText.desc.ios16':
    '嚴格模式下，白名單裡的App照常可用：查地圖、查字典、接電話。\n\n請在專注開始前選好。白名單每天可以使用{whitelistUses}次。',

  'WhiteListSmallView.alreadyOpen.ios.tip': '這次專注已開啟「允許離開」',

  'WhiteList.useTimesReachMax.tip': '今天的白名單次數已用完',

  'FocusWhiteListChoosePage.bottomTitle': '已選App：{0} / {1}',

  'IosWhiteListPopup.title': '白名單',
  'IosWhiteListPopup.desc': '選擇專注時可以使用的App。',
  'IosWhiteListPopup.addBtn.desc': '新增App',
  'IosWhiteListPopup.editBtn.desc': '編輯App',

  'iosScreenTime.selectApp.headerText': '選擇可以使用的App',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': '允許取用「螢幕使用時間」，才能使用嚴格模式',

  'TrainNotifyView.bell.tip': '調高音量，才能聽到鈴聲',
  'TrainNotifyView.save.fail.tips': '提醒方式修改失敗',

  'train.requestNotify.title': '提醒',
  'train.requestNotify.desc': '專注或休息結束時，要提醒你嗎？',
  'train.requestNotify.cancel': '以後再說',
  'train.requestNotify.sure': '允許',
  'train.denyNotify.title': '不要提醒？',
  'train.denyNotify.desc': '沒有提醒，可能會錯過休息結束的時刻。你隨時可以在手機設定裡更改。',
  'train.denyNotify.notShowAgain': '不再詢問',
  'train.denyNotify.sure': '允許',
  'train.requestSchedule.title': '準時提醒',
  'train.requestSchedule.desc': '請允許使用鬧鐘，這樣提醒才能分秒不差。',
  'train.requestSchedule.cancel': '以後再說',
  'train.requestSchedule.sure': '前往設定',

  'FlipModePage.title': '翻轉手機',
  'FlipModePage.desc': '正面朝下放著就好。這樣比鎖定螢幕更省電，我們也更能確定你在專注。',
  'FlipModePage.notShowAgain.desc': '不再顯示',
  'FlipModePage.confirmBtn.desc': '知道了',

  'OptimizeSettingPage.topTitle': '手機設定',
  'OptimizeSettingPage.topTitle.questAuth': '權限',
  'OptimizeSettingPage.queryAuth.desc': '嚴格模式需要這些權限才能正常運作。',
  'OptimizeSettingPage.whyFail.desc': '有些手機為了省電會關閉App。這些設定能保護你的專注。',
  'OptimizeSettingPage.whyFail.desc.ios': '這些設定能保護你的專注。',

  'OptimizeSetting.notification.title': '通知',
  'OptimizeSetting.notification.desc': '專注結束時告訴你',
  'OptimizeSetting.flipMode.title': '翻轉專注',
  'OptimizeSetting.flipMode.desc': '手機正面朝下就開始',
  'OptimizeSetting.iosWhiteListMode.title': '允許離開',
  'OptimizeSetting.iosWhiteListMode.desc': '可以暫時離開App',
  'OptimizeSetting.moreSpace.title': '釋放空間',
  'OptimizeSetting.moreSpace.desc': '給手機留些可用空間',
  'OptimizeSetting.rebootDevice.title': '重新開機',
  'OptimizeSetting.rebootDevice.desc': '偶爾重新開機很有用',
  'OptimizeSetting.packageUsage.title': '使用情況存取權',
  'OptimizeSetting.packageUsage.desc': '讓嚴格模式知道正在用哪個App',
  'OptimizeSetting.popupWindow.title': '懸浮視窗',
  'OptimizeSetting.popupWindow.desc': '你離開時叫你回來',
  'OptimizeSetting.batteryOptimize.title': '電池最佳化',
  'OptimizeSetting.batteryOptimize.desc': '為Quillmoor關閉此項',
  'OptimizeSetting.notificationUse.title': '通知存取權',
  'OptimizeSetting.notificationUse.desc': '顯示正在走的時間',
  'OptimizeSetting.recentTask.title': '多工畫面',
  'OptimizeSetting.recentTask.desc': '在多工畫面裡鎖定Quillmoor',
  'OptimizeSetting.allowInBackground.title': '背景執行',
  'OptimizeSetting.allowInBackground.desc': '允許Quillmoor在背景執行',
  'OptimizeSetting.cleanWhiteList.title': '清理工具',
  'OptimizeSetting.cleanWhiteList.desc': '讓清理工具放過Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': '省電白名單',
  'OptimizeSetting.savePowerWhiteList.desc': '把Quillmoor加入允許的App',
  'OptimizeSetting.goBtn1.desc': '設定',
  'OptimizeSetting.goBtn2.desc': '查看',

  'Optimize.iosWhiteListMode.title': '允許離開',
  'Optimize.iosWhiteListMode.desc': '如果有要緊事需要用手機，請在專注前開啟「允許離開」。',
  'Optimize.moreSpace.title': '釋放空間',
  'Optimize.moreSpace.desc': '儲存空間滿了，手機會自動關閉App。刪掉不再需要的東西吧。',
  'Optimize.rebootDevice.title': '重新開機',
  'Optimize.rebootDevice.desc': '把手機關機再開機，常常很有用。',
  'Optimize.recentTask.title': '多工畫面',
  'Optimize.recentTask.desc': '開啟多工畫面，長按Quillmoor並選擇鎖定，手機就不會關掉它了。',
  'Optimize.allowInBackground.title': '背景執行',
  'Optimize.allowInBackground.desc': '在手機上開啟Quillmoor的應用程式設定，允許它在背景執行。',
  'Optimize.allowInBackground.btnDesc': '前往設定',
  'Optimize.cleanWhiteList.title': '清理工具',
  'Optimize.cleanWhiteList.desc': '如果你有使用清理工具，請把Quillmoor加入它的保護名單。',
  'Optimize.savePowerWhiteList.title': '省電設定',
  'Optimize.savePowerWhiteList.desc': '開啟電池設定，把Quillmoor加入始終允許執行的App。',
};
