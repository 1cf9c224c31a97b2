/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': '保存',
  'Btn.turnOn': 'オンにする',
  'Btn.cancel': 'キャンセル',
  'Btn.ok': 'OK',
  'Btn.select': '選ぶ',
  'Btn.confirm': '決定',
  'Btn.quit': 'やめる',
  'Btn.share': 'シェア',
  'Btn.skip': 'スキップ',

  'Common.label.new': 'NEW',
  'Common.label.all': 'すべて',

  'CommonPage.default_title': 'お知らせ',

  'Tip.copied': 'IDをコピーしました',
  'Tip.copyByHand': 'コピーできませんでした。ここからIDをコピーしてください。',

  'Unit.second': '秒',
  'Unit.seconds': '秒',
  'Unit.min': '分',
  'Unit.mins': '分',
  'Unit.hour': '時間',
  'Unit.hours': '時間',
  'Unit.day': '日',
  'Unit.days': '日',
  'Unit.sec.abbr': '秒',
  'Unit.min.abbr': '分',
  'Unit.hour.abbr': '時間',
  'Unit.day.abbr': '日',
  'Unit.sec.lower.abbr': '秒',
  'Unit.min.lower.abbr': '分',
  'Unit.hour.lower.abbr': '時間',
  'Unit.time': '回',
  'Unit.times': '回',
  'Unit.campaign.day': '日',
  'Unit.campaign.days': '日',

  'Quality.name.1': '白',
  'Quality.name.2': '緑',
  'Quality.name.3': '青',
  'Quality.name.4': '紫',
  'Quality.name.5': '金',
  'Quality.name.6': '赤',
  'Quality.filter.all': 'すべての品質',

  'ClaimRewardView.title': '報酬',
  'ClaimRewardView.desc': '次の報酬を受け取りました',

  'Function.tip.notOpen': 'まだ使えません。またあとでのぞいてみてください',

  'FunctionNotOpen.tip': 'この機能はまだ準備中です',

  'Edit.tip.haveKeyWord': '使えない言葉が入っています。別の言葉をお試しください',

  'Exit.confirm.title': 'ゲームを終了',
  'Exit.confirm.desc': 'ゲームを終了しますか？',

  'ExitGame.check.title': 'Quillmoorを離れますか？',
  'ExitGame.check.desc': '留守のあいだも、みんなは元気にやっています。またお会いしましょう！',
  'ExitGame.check.yes': '離れる',
  'ExitGame.check.no': 'まだいる',

  'HotUpdate.desc.retry': '更新できませんでした。もう一度お試しください',
  'HotUpdate.desc.updating': '更新中…',

  'OpeningPage.desc.1':
    'あなたが<color=#bbf778><outline color=#2c514f width=2>集中</outline></color>する1分は、みんなが町を築く1分です。',
  'OpeningPage.desc.2':
    'スマホを置けば、小さな野営地が<color=#bbf778><outline color=#2c514f width=2>文明</outline></color>へと育ちます。',
  'OpeningPage.desc.3': 'みんなが待っています。はじめましょうか？',

  'PrivacyPopup.title': 'プライバシーについて',
  'PrivacyPopup.desc':
    'はじめる前に、プライバシーの取り扱いへの同意が必要です。<on click="privacy"><u>利用規約とプライバシーポリシー</u></on>をよくお読みください。',
  'PrivacyPopup.btn.confirm': '同意して進む',
  'PrivacyPopup.btn.reject': '同意しない',

  'VideoAd.title': 'ひと休み',
  'VideoAd.tips.notReady': '広告の準備ができていません。少し待ってからお試しください。',

  'BottomMenu.name.main': '町',
  'BottomMenu.name.focus': '集中',
  'BottomMenu.name.cardPack': 'カード',
  'BottomMenu.name.bag': '倉庫',
  'BottomMenu.name.record': '記録',
  'BottomMenu.name.locked': '未解放',
  'BottomMenu.name.book': '図鑑',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': '文化',
  'BottomMenu.name.shop': 'ショップ',
  'BottomMenu.name.sync': '連携',
  'BottomMenu.name.trainingPlan': 'チャレンジ',

  'AnnouncementPage.title': 'お知らせ',

  'UploadLog.title': 'ログを送る',
  'UploadLog.desc': 'うまく動きませんか？ログを送っていただければ、こちらで調べます。',
  'UploadLog.btnDesc': '送る',

  'Log.sendSuccess.tip': 'ログを送りました。ありがとうございます',
  'Log.view.title': 'ログ',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
