/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': '儲存',
  'Btn.turnOn': '開啟',
  'Btn.cancel': '取消',
  'Btn.ok': '好的',
  'Btn.select': '選擇',
  'Btn.confirm': '確認',
  'Btn.quit': '離開',
  'Btn.share': '分享',
  'Btn.skip': '跳過',

  'Common.label.new': '新',
  'Common.label.all': '全部',

  'CommonPage.default_title': '提示',

  'Tip.copied': 'ID已複製',
  'Tip.copyByHand': '瀏覽器沒能複製，請從這裡手動複製ID：',

  'Unit.second': '秒',
  'Unit.seconds': '秒',
  'Unit.min': '分鐘',
  'Unit.mins': '分鐘',
  'Unit.hour': '小時',
  'Unit.hours': '小時',
  'Unit.day': '天',
  'Unit.days': '天',
  'Unit.sec.abbr': '秒',
  'Unit.min.abbr': '分',
  'Unit.hour.abbr': '小時',
  'Unit.day.abbr': '天',
  'Unit.sec.lower.abbr': '秒',
  'Unit.min.lower.abbr': '分',
  'Unit.hour.lower.abbr': '小時',
  'Unit.time': '次',
  'Unit.times': '次',
  'Unit.campaign.day': '天',
  'Unit.campaign.days': '天',

  'Quality.name.1': '白色',
  'Quality.name.2': '綠色',
  'Quality.name.3': '藍色',
  'Quality.name.4': '紫色',
  'Quality.name.5': '金色',
  'Quality.name.6': '紅色',
  'Quality.filter.all': '全部品質',

  'ClaimRewardView.title': '獎勵',
  'ClaimRewardView.desc': '獲得以下獎勵',

  'Function.tip.notOpen': '功能尚未解鎖，晚點再來看看吧',

  'FunctionNotOpen.tip': '該功能尚未開放',

  'Edit.tip.haveKeyWord': '包含不適當的字詞，請重新輸入',

  'Exit.confirm.title': '離開',
  'Exit.confirm.desc': '確定要離開遊戲嗎？',

  'ExitGame.check.title': '離開Quillmoor？',
  'ExitGame.check.desc': '你不在的時候，村民會照常忙碌。待會見！',
  'ExitGame.check.yes': '離開',
  'ExitGame.check.no': '留下',

  'HotUpdate.desc.retry': '更新失敗，請重試',
  'HotUpdate.desc.updating': '正在更新…',

  'OpeningPage.desc.1':
    '你<color=#bbf778><outline color=#2c514f width=2>專注</outline></color>的每一分鐘，村民都在一磚一瓦地建造。',
  'OpeningPage.desc.2':
    '放下手機，小小的營地就會長成一個<color=#bbf778><outline color=#2c514f width=2>文明</outline></color>。',
  'OpeningPage.desc.3': '大家都在等你。我們開始吧？',

  'PrivacyPopup.title': '隱私權政策',
  'PrivacyPopup.desc':
    '依據國家有關隱私保護的規定，你需要同意並接受隱私權政策後，才能使用本應用程式的服務。請仔細閱讀並充分理解<on click="privacy"><u>《使用條款》和《隱私權政策》</u></on>。',
  'PrivacyPopup.btn.confirm': '同意並繼續',
  'PrivacyPopup.btn.reject': '不同意',

  'VideoAd.title': '歇一會兒',
  'VideoAd.tips.notReady': '廣告還沒準備好，請稍後再試。',

  'BottomMenu.name.main': '城鎮',
  'BottomMenu.name.focus': '專注',
  'BottomMenu.name.cardPack': '卡包',
  'BottomMenu.name.bag': '倉庫',
  'BottomMenu.name.record': '記錄',
  'BottomMenu.name.locked': '未解鎖',
  'BottomMenu.name.book': '圖鑑',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': '文化',
  'BottomMenu.name.shop': '商店',
  'BottomMenu.name.sync': '同步',
  'BottomMenu.name.trainingPlan': '挑戰',

  'AnnouncementPage.title': '公告',

  'UploadLog.title': '傳送記錄檔',
  'UploadLog.desc': '遇到問題了？把記錄檔傳給我們，我們來查一查。',
  'UploadLog.btnDesc': '傳送',

  'Log.sendSuccess.tip': '記錄檔已傳送，謝謝你',
  'Log.view.title': '記錄檔',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
