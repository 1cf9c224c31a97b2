/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '개인정보',
  'PrivacyPopup.worldwide.desc':
    '시작하기 전에 <on click="privacy"><u>이용약관과 개인정보 처리방침</u></on>을 읽어 주세요. 동의하면 게임을 시작할 수 있어요.',
  'PrivacyPopup.worldwide.btn.confirm': '동의',
  'PrivacyPopup.worldwide.btn.reject': '동의 안 함',

  'AvatarSettingPage.title': '아바타',
};
