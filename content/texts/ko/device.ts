/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '개인정보',
  'PrivacyPopup.worldwide.desc':
    '시작하기 전에 <on click="privacy"><u>개인정보 처리방침</u></on>을 읽어 주세요. 동의하면 게임을 시작할 수 있어요.',
  'PrivacyPopup.worldwide.btn.confirm': '동의',
  'PrivacyPopup.worldwide.btn.reject': '동의 안 함',
  'Browser.forgetful': '브라우저가 여기서 쿠키를 막고 있어요. 이 페이지를 닫으면 마을을 다시 찾을 수 없어요.',
  'Browser.tooOld':
    '이 브라우저는 Quillmoor를 열기에 너무 오래됐어요. Safari 16.4, Firefox 115, Chrome 109 이상이 필요해요.',
  'Browser.noPictures':
    'Quillmoor는 WebGL 2로 그림을 그리는데, 이 브라우저에서는 지금 쓸 수 없어요. 설정을 바꾸거나 다른 브라우저를 써 보세요.',

  'AvatarSettingPage.title': '아바타',
};
