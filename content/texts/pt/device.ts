/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacidade',
  'PrivacyPopup.worldwide.desc':
    'Antes de começar, leia nossa <on click="privacy"><u>política de privacidade</u></on>. Você poderá jogar assim que concordar com ela.',
  'PrivacyPopup.worldwide.btn.confirm': 'Aceitar',
  'PrivacyPopup.worldwide.btn.reject': 'Não aceitar',
  'Browser.forgetful':
    'Seu navegador bloqueia os cookies aqui: depois que você fechar esta página, ele não vai mais achar sua cidade.',
  'Browser.tooOld':
    'Este navegador é antigo demais para o Quillmoor. É preciso Safari 16.4, Firefox 115, Chrome 109 ou mais novo.',
  'Browser.noPictures':
    'Quillmoor desenha com WebGL 2, que este navegador não oferece aqui. As configurações dele ou outro navegador podem ajudar.',

  'AvatarSettingPage.title': 'Avatar',
};
