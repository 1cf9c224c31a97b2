/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'プライバシー',
  'PrivacyPopup.worldwide.desc':
    'はじめる前に、<on click="privacy"><u>プライバシーポリシー</u></on>をお読みください。同意するとゲームをはじめられます。',
  'PrivacyPopup.worldwide.btn.confirm': '同意する',
  'PrivacyPopup.worldwide.btn.reject': '同意しない',
  'Browser.forgetful':
    'ブラウザがここでCookieをブロックしています。このページを閉じると、あなたの町は見つからなくなります。',
  'Browser.tooOld': 'このブラウザはQuillmoorには古すぎます。Safari 16.4、Firefox 115、Chrome 109以降が必要です。',
  'Browser.noPictures':
    'QuillmoorはWebGL 2で絵を描きますが、このブラウザでは今使えません。設定を見直すか、別のブラウザをお試しください。',

  'AvatarSettingPage.title': 'アバター',
};
