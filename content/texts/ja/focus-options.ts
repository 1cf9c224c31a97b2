/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': '厳格モード',
  'FocusHardMode.desc.android':
    '厳格モードは、スマホから離れるお手伝いをします。\n\n{awaySeconds}秒より長くアプリを離れると、集中が終わります。\n\nそのかわり、報酬が増えます。',
  'FocusHardMode.whitelist.desc': '許可リストのアプリは使えます。',
  'FocusHardMode.screen.desc':
    'ブラウザでは、画面が消えると\n離れたことになります。\n画面はつけたままにしておくので、\nロックしないでください。',
  'FocusHardMode.screen.dark.desc':
    'ブラウザでは、画面が消えると\n離れたことになります。\nここでは画面が消えてしまうので、先に端末の設定で消えないようにしてください。',
  'FocusHardMode.desc.ios':
    '厳格モードは、スマホから離れるお手伝いをします。\n\n集中のあいだ、許可リストのもの以外のアプリは開けません。\n\nそのかわり、報酬が増えます。',
  'FocusHardMode.pomodoro.desc.android':
    '厳格モードは、スマホから離れるお手伝いをします。\n\n集中のあいだに{awaySeconds}秒より長くアプリを離れると、集中が終わります。休憩中は自由です。休憩が終わったら、{0}分以内に次のセットをはじめましょう。\n\nそのかわり、報酬が増えます。',
  'FocusHardMode.pomodoro.desc.ios':
    '厳格モードは、スマホから離れるお手伝いをします。\n\n集中のあいだ、ほかのアプリは開けません。休憩中は自由です。休憩が終わったら、{0}分以内に次のセットをはじめましょう。\n\nそのかわり、報酬が増えます。',

  'WhiteListPage.mainView.title.android': '許可リスト',
  'WhiteListPage.mainView.title.ios': '一時離脱',
  'WhiteListPage.whiteListView.title': '許可したアプリ',
  'WhiteListPage.whiteListUseTimes.desc': '今日使った回数：{0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    '許可リストのアプリは、厳格モードでも開けます。地図、辞書、電話などにどうぞ。\n\nはじめる前に選んでおきましょう。使えるのは1日に{whitelistUses}回です。',
  'WhiteListPage.rulesRichText.desc.ios':
    '一時離脱をオンにすると、厳格モードでも、集中を終わらせずにアプリを離れられます。\n\nはじめる前にオンにしておきましょう。使えるのは1日に{whitelistUses}回です。',
  'WhiteListPage.rulesRichText.desc.ios16':
    '許可リストのアプリは、厳格モードでも開けます。地図、辞書、電話などにどうぞ。\n\nはじめる前に選んでおきましょう。使えるのは1日に{whitelistUses}回です。',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'この集中では一時離脱がオンです',

  'WhiteList.useTimesReachMax.tip': '許可リストは、今日はもう使いきりました',

  'FocusWhiteListChoosePage.bottomTitle': '選んだアプリ：{0} / {1}',

  'IosWhiteListPopup.title': '許可リスト',
  'IosWhiteListPopup.desc': '集中のあいだも開けるアプリを選んでください。',
  'IosWhiteListPopup.addBtn.desc': 'アプリを追加',
  'IosWhiteListPopup.editBtn.desc': 'アプリを編集',

  'iosScreenTime.selectApp.headerText': '開いてもよいアプリを選んでください',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': '厳格モードには、スクリーンタイムの許可が必要です',

  'TrainNotifyView.bell.tip': '着信音が聞こえるように、音量を上げてください',
  'TrainNotifyView.save.fail.tips': 'お知らせ方法を変更できませんでした',

  'train.requestNotify.title': 'お知らせ',
  'train.requestNotify.desc': '集中や休憩が終わったら、お知らせしてもいいですか？',
  'train.requestNotify.cancel': '今はしない',
  'train.requestNotify.sure': '許可する',
  'train.denyNotify.title': 'お知らせはなしで？',
  'train.denyNotify.desc':
    'お知らせがないと、休憩の終わりに気づかないかもしれません。スマホの設定でいつでも変えられます。',
  'train.denyNotify.notShowAgain': 'もう聞かない',
  'train.denyNotify.sure': '許可する',
  'train.requestSchedule.title': '時間ぴったりのお知らせ',
  'train.requestSchedule.desc': 'ちょうどの時刻にお知らせできるよう、アラームを許可してください。',
  'train.requestSchedule.cancel': '今はしない',
  'train.requestSchedule.sure': '設定',

  'FlipModePage.title': 'スマホを伏せましょう',
  'FlipModePage.desc':
    '画面を下にしたままで大丈夫です。ロックするより電池が長もちし、集中しているかどうかも正しくわかります。',
  'FlipModePage.notShowAgain.desc': '今後は表示しない',
  'FlipModePage.confirmBtn.desc': 'わかりました',

  'OptimizeSettingPage.topTitle': 'スマホの設定',
  'OptimizeSettingPage.topTitle.questAuth': '権限',
  'OptimizeSettingPage.queryAuth.desc': '厳格モードがきちんと働くには、次の権限が必要です。',
  'OptimizeSettingPage.whyFail.desc':
    'スマホによっては、節電のためにアプリが閉じられることがあります。次の設定で集中を守りましょう。',
  'OptimizeSettingPage.whyFail.desc.ios': '次の設定で集中を守りましょう。',

  'OptimizeSetting.notification.title': '通知',
  'OptimizeSetting.notification.desc': '集中の終わりをお知らせします',
  'OptimizeSetting.flipMode.title': '伏せて集中',
  'OptimizeSetting.flipMode.desc': '画面を下にして置くとはじまります',
  'OptimizeSetting.iosWhiteListMode.title': '一時離脱',
  'OptimizeSetting.iosWhiteListMode.desc': '少しだけアプリを離れられます',
  'OptimizeSetting.moreSpace.title': '空き容量',
  'OptimizeSetting.moreSpace.desc': 'スマホの容量に余裕をもたせましょう',
  'OptimizeSetting.rebootDevice.title': '再起動',
  'OptimizeSetting.rebootDevice.desc': 'たまの再起動が効きます',
  'OptimizeSetting.packageUsage.title': '使用状況へのアクセス',
  'OptimizeSetting.packageUsage.desc': '開いているアプリを厳格モードが確かめます',
  'OptimizeSetting.popupWindow.title': 'フローティング表示',
  'OptimizeSetting.popupWindow.desc': '離れたときに呼びもどします',
  'OptimizeSetting.batteryOptimize.title': '電池の最適化',
  'OptimizeSetting.batteryOptimize.desc': 'Quillmoorではオフにしましょう',
  'OptimizeSetting.notificationUse.title': '通知へのアクセス',
  'OptimizeSetting.notificationUse.desc': '進行中の時間を表示します',
  'OptimizeSetting.recentTask.title': '最近のアプリ',
  'OptimizeSetting.recentTask.desc': '最近のアプリの一覧でQuillmoorをロックします',
  'OptimizeSetting.allowInBackground.title': 'バックグラウンド',
  'OptimizeSetting.allowInBackground.desc': 'Quillmoorが裏で動くことを許可します',
  'OptimizeSetting.cleanWhiteList.title': '掃除アプリ',
  'OptimizeSetting.cleanWhiteList.desc': 'Quillmoorを閉じないように設定します',
  'OptimizeSetting.savePowerWhiteList.title': '節電の例外',
  'OptimizeSetting.savePowerWhiteList.desc': '許可するアプリにQuillmoorを加えます',
  'OptimizeSetting.goBtn1.desc': '設定',
  'OptimizeSetting.goBtn2.desc': '見る',

  'Optimize.iosWhiteListMode.title': '一時離脱',
  'Optimize.iosWhiteListMode.desc':
    '大事な用事でスマホを使うかもしれないときは、はじめる前に一時離脱をオンにしましょう。',
  'Optimize.moreSpace.title': '空き容量',
  'Optimize.moreSpace.desc': '容量がいっぱいだと、スマホが勝手にアプリを閉じます。いらないものは消しておきましょう。',
  'Optimize.rebootDevice.title': '再起動',
  'Optimize.rebootDevice.desc': 'スマホの電源を切って、もう一度入れてみてください。意外とよく効きます。',
  'Optimize.recentTask.title': '最近のアプリ',
  'Optimize.recentTask.desc':
    '最近のアプリの一覧を開き、Quillmoorを長押ししてロックを選びます。これで、スマホに閉じられなくなります。',
  'Optimize.allowInBackground.title': 'バックグラウンド',
  'Optimize.allowInBackground.desc': 'スマホでQuillmoorの設定を開き、バックグラウンドで動くことを許可してください。',
  'Optimize.allowInBackground.btnDesc': '設定',
  'Optimize.cleanWhiteList.title': '掃除アプリ',
  'Optimize.cleanWhiteList.desc': '掃除アプリを使っているなら、閉じないアプリにQuillmoorを加えてください。',
  'Optimize.savePowerWhiteList.title': '節電',
  'Optimize.savePowerWhiteList.desc': '電池の設定を開き、いつでも動いてよいアプリにQuillmoorを加えてください。',
};
