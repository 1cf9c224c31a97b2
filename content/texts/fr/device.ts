/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Confidentialité',
  'PrivacyPopup.worldwide.desc':
    'Avant de commencer, lis notre <on click="privacy"><u>politique de confidentialité</u></on>. Tu pourras jouer dès que tu l’auras acceptée.',
  'PrivacyPopup.worldwide.btn.confirm': 'Accepter',
  'PrivacyPopup.worldwide.btn.reject': 'Refuser',
  'Browser.forgetful':
    'Ton navigateur bloque les cookies ici : une fois cette page fermée, il ne retrouvera pas ta ville.',
  'Browser.tooOld':
    'Ce navigateur est trop ancien pour Quillmoor. Il faut Safari 16.4, Firefox 115, Chrome 109 ou plus récent.',
  'Browser.noPictures':
    'Quillmoor dessine avec WebGL 2, que ce navigateur ne propose pas ici. Ses réglages ou un autre navigateur peuvent aider.',

  'AvatarSettingPage.title': 'Avatar',
};
