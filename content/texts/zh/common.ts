/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': '保存',
  'Btn.turnOn': '开启',
  'Btn.cancel': '取消',
  'Btn.ok': '好的',
  'Btn.select': '选择',
  'Btn.confirm': '确认',
  'Btn.quit': '退出',
  'Btn.share': '分享',
  'Btn.skip': '跳过',

  'Common.label.new': '新',
  'Common.label.all': '全部',

  'CommonPage.default_title': '提示',

  'Tip.copied': 'ID已复制',
  'Tip.copyByHand': '浏览器没能复制，请从这里手动复制ID：',

  'Unit.second': '秒',
  'Unit.seconds': '秒',
  'Unit.min': '分钟',
  'Unit.mins': '分钟',
  'Unit.hour': '小时',
  'Unit.hours': '小时',
  'Unit.day': '天',
  'Unit.days': '天',
  'Unit.sec.abbr': '秒',
  'Unit.min.abbr': '分',
  'Unit.hour.abbr': '小时',
  'Unit.day.abbr': '天',
  'Unit.sec.lower.abbr': '秒',
  'Unit.min.lower.abbr': '分',
  'Unit.hour.lower.abbr': '小时',
  'Unit.time': '次',
  'Unit.times': '次',
  'Unit.campaign.day': '天',
  'Unit.campaign.days': '天',

  'Quality.name.1': '白色',
  'Quality.name.2': '绿色',
  'Quality.name.3': '蓝色',
  'Quality.name.4': '紫色',
  'Quality.name.5': '金色',
  'Quality.name.6': '红色',
  'Quality.filter.all': '全部品质',

  'ClaimRewardView.title': '奖励',
  'ClaimRewardView.desc': '获得以下奖励',

  'Function.tip.notOpen': '功能尚未解锁，过些时候再来看看吧',

  'FunctionNotOpen.tip': '该功能尚未开放',

  'Edit.tip.haveKeyWord': '包含不合适的词语，请重新输入',

  'Exit.confirm.title': '退出',
  'Exit.confirm.desc': '确定要退出游戏吗？',

  'ExitGame.check.title': '离开Quillmoor？',
  'ExitGame.check.desc': '你不在的时候，村民会照常忙活。回头见！',
  'ExitGame.check.yes': '离开',
  'ExitGame.check.no': '留下',

  'HotUpdate.desc.retry': '更新失败，请重试',
  'HotUpdate.desc.updating': '正在更新…',

  'OpeningPage.desc.1':
    '你<color=#bbf778><outline color=#2c514f width=2>专注</outline></color>的每一分钟，村民都在添砖加瓦。',
  'OpeningPage.desc.2':
    '放下手机，小小的营地就会长成一个<color=#bbf778><outline color=#2c514f width=2>文明</outline></color>。',
  'OpeningPage.desc.3': '大家都在等你。我们开始吧？',

  'PrivacyPopup.title': '用户隐私政策',
  'PrivacyPopup.desc':
    '根据国家有关隐私保护的规定，您需要同意并接受用户隐私政策后，才能使用本应用的服务。请您仔细阅读并充分理解<on click="privacy"><u>《用户协议》和《隐私政策》</u></on>。',
  'PrivacyPopup.btn.confirm': '同意并继续',
  'PrivacyPopup.btn.reject': '不同意',

  'VideoAd.title': '歇一会儿',
  'VideoAd.tips.notReady': '广告还没准备好，请稍后再试。',

  'BottomMenu.name.main': '城镇',
  'BottomMenu.name.focus': '专注',
  'BottomMenu.name.cardPack': '卡包',
  'BottomMenu.name.bag': '仓库',
  'BottomMenu.name.record': '记录',
  'BottomMenu.name.locked': '未解锁',
  'BottomMenu.name.book': '图鉴',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': '文化',
  'BottomMenu.name.shop': '商店',
  'BottomMenu.name.sync': '同步',
  'BottomMenu.name.trainingPlan': '挑战',

  'AnnouncementPage.title': '公告',

  'UploadLog.title': '发送日志',
  'UploadLog.desc': '遇到问题了？把日志发给我们，我们来查一查。',
  'UploadLog.btnDesc': '发送',

  'Log.sendSuccess.tip': '日志已发送，谢谢你',
  'Log.view.title': '日志',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
