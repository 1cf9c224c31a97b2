/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'プライバシー',
  'PrivacyPopup.worldwide.desc':
    'はじめる前に、<on click="privacy"><u>利用規約とプライバシーポリシー</u></on>をお読みください。同意するとゲームをはじめられます。',
  'PrivacyPopup.worldwide.btn.confirm': '同意する',
  'PrivacyPopup.worldwide.btn.reject': '同意しない',

  'AvatarSettingPage.title': 'アバター',
};
