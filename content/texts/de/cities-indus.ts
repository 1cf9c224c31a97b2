/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-Daro',
  'Settlement.desc.10401':
    'Vor rund 4500 Jahren war Mohenjo-Daro eine der größten Städte der Welt. Die Straßen verliefen gerade, und fast jedes Haus hatte ein Bad mit Abfluss.\n\nIn der Mitte lag ein großes Becken, mit Teer abgedichtet. Einen Palast hat man nicht gefunden, und niemand weiß, wer hier regierte.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Nach Harappa ist eine ganze Kultur benannt. Bauern, Töpfer und Perlenmacher lebten hier viele Jahrhunderte lang, und alle benutzten Ziegel mit denselben Maßverhältnissen.\n\nKleine Siegel aus Stein zeigen Stiere, Elefanten und ein Tier mit einem einzigen Horn. Die Zeichen darüber kann bis heute niemand lesen.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira stand auf einer Insel in einer Salzwüste. Die Bewohner schlugen riesige Becken in den Fels und hoben jeden Tropfen des seltenen Regens auf.\n\nÜber einem Tor hing eine Tafel mit zehn großen Zeichen aus weißem Stein. Vielleicht ist sie das älteste Schild der Welt, nur lesen können wir es nicht.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal lag nahe am Golf von Khambhat, im Westen Indiens. Hier fand man ein großes Becken aus gebrannten Ziegeln, über zweihundert Meter lang. Viele halten es für eines der ältesten Hafenbecken der Welt.\n\nDie Perlen aus Karneol, die man hier machte, waren so fein, dass man sie sogar im fernen Mesopotamien trug.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Unter den Häusern eines stillen Dorfes in Nordindien liegt Rakhigarhi, vielleicht die größte aller Indus-Städte. Nur ein kleiner Teil ist ausgegraben.\n\nBisher gefunden: gepflasterte Abflüsse, Öfen, Schmuck aus Gold und Stein und viel Spielzeug. Die Kinder hier hatten kleine Wagen aus Ton.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'Der Name Kalibangan bedeutet schwarze Armreife. Unzählige Stücke alter Armreife aus Ton liegen auf den Hügeln.\n\nNeben der Stadt sah man im Boden noch die Furchen eines Ackers, gepflügt vor fast 5000 Jahren. Er gehört zu den ältesten, die wir kennen, und die Bauern in der Gegend pflügen noch immer nach demselben Muster.',
  'Settlement.name.10407': 'Chanhu-Daro',
  'Settlement.desc.10407':
    'Chanhu-Daro war eine kleine Stadt mit sehr vielen Werkstätten. Hier schnitt man Siegel, goss Kupfer und bohrte Löcher in Perlen aus hartem Stein, manche so lang wie ein Finger.\n\nEin kleiner Ziegel bewahrt sogar die Spuren eines Hundes, der eine Katze darüberjagte, als er noch nicht trocken war.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Lange vor den großen Städten, um 7000 v. Chr., begannen die Leute in Mehrgarh, Gerste und Weizen anzubauen und Ziegen und Rinder zu halten. Es ist eines der ältesten Bauerndörfer Südasiens.\n\nBeim Zahnarzt musste man hier tapfer sein. Einige Zähne wurden vor rund 9000 Jahren mit winzigen Spitzen aus Feuerstein angebohrt.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada war eine kleine befestigte Stadt in Gujarat, mit Mauern aus Stein und Lehmziegeln und einem Tor mit einem Knick, der ungebetene Gäste draußen hielt.\n\nEinige Knochen von hier könnten von Pferden stammen, und die Gelehrten streiten seit Jahrzehnten darüber. Die Pferde, falls es welche waren, schweigen.',
};
