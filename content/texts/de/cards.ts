/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Wohnen',
  'Building.type.name.2': 'Sammeln',
  'Building.type.name.3': 'Herstellung',
  'Building.type.name.4': 'Handel',
  'Building.type.name.5': 'Gemeinwesen',
  'Building.type.name.6': 'Wunder',
  'Building.type.name.7': 'Rathaus',
  'Building.Sort.default': 'Wie gewohnt',
  'Building.Sort.development': 'Entwicklung',
  'Building.Sort.population': 'Bevölkerung',
  'Building.Sort.populationLimit': 'Wohnraum',
  'Building.Sort.happiness': 'Zufriedenheit',
  'Building.label.isBuilt': 'Gebaut',
  'Building.label.inBuild': 'Im Bau',
  'Building.label.preBuild': 'Als Nächstes',
  'Building.label.noEnvBuff': 'Kein Umgebungsbonus',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': 'Braucht <color=#b5f2a9>{0}</color> Mal <color=#b5f2a9>dieselbe Karte</color>',
  'Building.upgrade.condition.2': 'Braucht <color=#b5f2a9>{0}</color> Mal <color=#b5f2a9>dieselbe Qualität</color>',
  'Building.upgrade.condition.3':
    'Braucht <color=#b5f2a9>{0}</color> Mal <color=#b5f2a9>dieselbe oder eine niedrigere Qualität</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Bau diese zusammen:',
  'Building.tip.isBuilt': 'Dieses Gebäude steht schon auf der Karte',
  'Building.tip.levelMax': 'Höchste Stufe erreicht. Mit mehr Sternen geht es weiter',
  'Building.tip.starLevelMax': 'Diese Karte hat alle ihre Sterne',
  'Building.tip.bagFull': 'Das Lager ist voll',
  'Building.tip.bagEmpty': 'Keine Karten zum Bauen mehr da. Zieh dir neue!',
  'Building.tip.bagUpgradeMax': 'Größer wird dein Lager nicht',
  'Building.tip.locked': 'Gesperrt',
  'Building.tip.unlocked': 'Entsperrt',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Das geht gerade nicht',
  'Building.tip.starHint': 'Sterne bringen neue Effekte und eine höhere Höchststufe',
  'Building.tip.starAttributeLocked': 'Gib dieser Karte mehr Sterne, um den Effekt freizuschalten',
  'Building.tip.starUnlockNeedLevel': 'Ab Stufe {0}',
  'Building.tip.noEnvBuff': 'Hier gibt es keinen Umgebungsbonus',
  'Building.tip.needBuiltToUpgradeStar': 'Warte, bis dieses Gebäude fertig ist',
  'Building.tip.needBuiltToUpgradeLevel': 'Warte, bis dieses Gebäude fertig ist',

  'BuildingType.filter.all': 'Alle Arten',
  'BuildingType.tip.title.1': 'Wohnen',
  'BuildingType.tip.title.2': 'Sammeln',
  'BuildingType.tip.title.3': 'Herstellung',
  'BuildingType.tip.title.4': 'Handel',
  'BuildingType.tip.title.5': 'Gemeinwesen',
  'BuildingType.tip.desc.1': 'Hier finden deine Leute ein Zuhause.\nGebaut: {0}',
  'BuildingType.tip.desc.2': 'Sie bringen Rohstoffe heim.\nGebaut: {0}',
  'BuildingType.tip.desc.3': 'Sie machen aus Material Produkte.\nGebaut: {0}',
  'BuildingType.tip.desc.4': 'Sie bringen die meiste Entwicklung.\nGebaut: {0}',
  'BuildingType.tip.desc.5': 'Sie machen deine Leute zufrieden.\nGebaut: {0}',

  'BagPage.title.building': 'Gebäudekarten',
  'BagPage.title.material': 'Material',
  'BagPage.title.item': 'Gegenstände',
  'BagPage.tab.building': 'Karten',
  'BagPage.tab.material': 'Material',
  'BagPage.tab.item': 'Dinge',
  'BagPage.tip.itemEmpty': 'Hier liegen Truhen und Baukerne, die du findest',
  'BagPage.btn.batchDismantle': 'Zerlegen',

  'BuildingCapacityView.title': 'Mehr Lager',
  'BuildingCapacityView.desc': 'Platz für mehr Gebäudekarten',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Erweitern',

  'BuildingDetailPage.btn.info': 'Info',
  'BuildingDetailPage.btn.levelUp': 'Stufe erhöhen',
  'BuildingDetailPage.btn.starUp': 'Stern verleihen',
  'BuildingDetailPage.btn.destroy': 'Abbauen',
  'BuildingDetailPage.btn.dismantle': 'Zerlegen',
  'BuildingDetailPage.btn.set': 'Set',
  'BuildingDetailPage.btn.cyclopedia': 'Geschichte',
  'BuildingDetailPage.btn.go': 'Los',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': 'Höchste Stufe',
  'BuildingDetailPage.label.unlockBuff': 'Neuer Effekt',
  'BuildingDetailPage.label.autoSelect': 'Für mich wählen',
  'BuildingDetailPage.label.noMatchMaterial': 'Keine passenden Karten',
  'BuildingDetailPage.label.buff': 'Boni',
  'BuildingDetailPage.tip.landBuff': 'Bonus dieses Landes',
  'BuildingDetailPage.tip.populationDemand': 'Benötigte Leute',
  'BuildingDetailPage.tip.populationDemand.desc': 'So viele Leute braucht dieses Gebäude, damit es gut läuft.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Sterne gibt es ab einem späteren Meilenstein',

  'ItemDetailPage.title': 'Details',
  'ItemDetailPage.btn.cardPreview': 'Vorschau',

  'BatchDismantlePage.title': 'Karten zerlegen',
  'BatchDismantlePage.desc':
    'Wähl die Karten, die du zerlegen willst. Halte eine Karte gedrückt, um sie genauer anzusehen. Zerlegte Karten sind für immer weg.',
  'BatchDismantlePage.tip.empty': 'Keine Karten zum Zerlegen',
  'BatchDismantlePage.btn.allClear': 'Leeren',
  'BatchDismantlePage.btn.allSelect': 'Alle wählen',
  'BatchDismantlePage.btn.batchDismantle': 'Zerlegen',
  'BatchDismantlePage.btn.advancedDismantle': 'Gründlich',
  'BatchDismantlePage.label.canGet': 'Du bekommst',
  'BatchDismantlePage.label.chanceGet': 'Mit etwas Glück',
  'BatchDismantlePage.tip.advanceEffect':
    "Für <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Edelsteine bringt gründliches Zerlegen sie auf jeden Fall.",

  'BuildingDismantleView.title': 'Karte zerlegen',
  'BuildingDismantleView.btn.dismantle': 'Zerlegen',
  'BuildingDismantleView.btn.advancedDismantle': 'Gründlich',
  'BuildingDismantleView.desc.1':
    "Eine weiße Karte wird zu <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />Kartenstaub.",
  'BuildingDismantleView.desc.2':
    "Eine grüne Karte wird zu <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />Kartenstaub.",
  'BuildingDismantleView.desc.3':
    "Eine blaue Karte wird zu <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />Kartenstaub. Chance auf einen Gebäudekern: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. Für <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Edelsteine bekommst du ihn sicher.",
  'BuildingDismantleView.desc.4':
    "Eine lila Karte wird zu <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />Kartenstaub und einem Gebäudekern. Chance auf weitere Kerne: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Für <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Edelsteine bekommst du sie sicher.",
  'BuildingDismantleView.desc.5':
    "Eine goldene Karte wird zu <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />Kartenstaub und einem goldenen Kern. Chance auf einen weiteren: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Für <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Edelsteine bekommst du ihn sicher.",
  'BuildingDismantleView.desc.6':
    "Eine rote Karte wird zu <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />Kartenstaub.",

  'Dismantle.confirm.title': 'Zerlegen',
  'Dismantle.confirm.desc': 'Was zerlegt ist, ist für immer weg. Weitermachen?',
  'Dismantle.tip.built': 'Bau dieses Gebäude zuerst auf der Karte ab',
  'Dismantle.tip.locked': 'Entsperre diese Karte zuerst',

  'AdvanceDismantle.confirm.title': 'Gründlich zerlegen',
  'AdvanceDismantle.confirm.desc':
    "Für <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} mit allen Extras zerlegen?",

  'DismantleQuality.name.1': 'Weiß',
  'DismantleQuality.name.2': 'Bis Grün',
  'DismantleQuality.name.3': 'Bis Blau',
  'DismantleQuality.name.4': 'Bis Lila',
  'DismantleQuality.name.5': 'Bis Gold',

  'GachaSettingView.title': 'Auto-Zerlegen',
  'GachaSettingView.desc':
    'Neue Karten bis zu dieser Qualität werden <color=#bbf778><outline color=#2c514f width=2>sofort zerlegt</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Auto-Zerlegen Plus kostet <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 je Ziehung und bringt die Extrakerne auf jeden Fall.",
  'GachaSettingView.label.advancedDismantle': 'Auto-Zerlegen Plus',
  'GachaSettingView.btn.confirm': 'Einschalten',

  'CardPackPage.btn.draw': 'Ziehen',
  'CardPackPage.btn.close': 'Schließen',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Endet in: {0}',
  'CardPackPage.limitDesc.3': 'Ziehungen übrig: {0}',
  'CardPackPage.label.gachaSetting': 'Auto-Zerlegen',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Du brauchst <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, denn Auto-Zerlegen Plus ist an",

  'CardPackResultView.label.dismantled': 'Zerlegt',
  'CardPackResultView.label.dismantleResult': 'Aus zerlegten Karten',

  'CardPack.name.10000': 'Erste Schritte',
  'CardPack.desc.10000': 'Die erste Karte gibt es geschenkt.',
  'CardPack.name.10001': 'Gebäudepaket',
  'CardPack.desc.10001': 'Gebäude aller Art.',
  'CardPack.name.11001': 'Fokuspaket',
  'CardPack.desc.11001': 'Für alle, die das Handy weglegen.',
  'CardPack.name.20001': 'Goldene Stunde',
  'CardPack.desc.20001': 'Wohnen, Handel und Gemeinwesen, nur für kurze Zeit.',
  'CardPack.name.20002': 'Silberner Mond',
  'CardPack.desc.20002': 'Sammeln und Herstellung, nur für kurze Zeit.',
  'CardPack.name.20101': 'Häuserfest',
  'CardPack.desc.20101': 'Wohnen, nur für kurze Zeit.',
  'CardPack.name.20102': 'Erntefest',
  'CardPack.desc.20102': 'Sammeln, nur für kurze Zeit.',
  'CardPack.name.20103': 'Handwerksfest',
  'CardPack.desc.20103': 'Herstellung, nur für kurze Zeit.',
  'CardPack.name.20104': 'Marktfest',
  'CardPack.desc.20104': 'Handel, nur für kurze Zeit.',
  'CardPack.name.20105': 'Dorffest',
  'CardPack.desc.20105': 'Gemeinwesen, nur für kurze Zeit.',
  'CardPack.name.30000': 'Startpaket',
  'CardPack.desc.30000': 'Ein guter Anfang für ein junges Dorf.',
  'CardPack.name.30001': 'Feines Paket',
  'CardPack.desc.30001': 'Blaue Karten oder bessere.',
  'CardPack.name.30002': 'Freundschaftspaket',
  'CardPack.desc.30002': 'Blaue Karten oder bessere.',
  'CardPack.name.30003': 'Prachtpaket',
  'CardPack.desc.30003': 'Lila Karten oder bessere.',
  'CardPack.name.30004': 'Nachbarspaket',
  'CardPack.desc.30004': 'Ein Geschenk von nebenan.',
  'CardPack.name.30005': 'Gründerpaket',
  'CardPack.desc.30005': 'Für alle, die neu beginnen.',
  'CardPack.name.30006': 'Dorfpaket',
  'CardPack.desc.30006': 'Ein Geschenk der Dorfbewohner.',
  'CardPack.name.30007': 'Helferpaket',
  'CardPack.desc.30007': 'Ein Geschenk der Dorfbewohner.',
  'CardPack.name.30008': 'Häuserpaket',
  'CardPack.desc.30008': 'Ein neues Zuhause für deine Leute.',
  'CardPack.name.30101': 'Feine Häuser',
  'CardPack.desc.30101': 'Wohnen, blau oder besser.',
  'CardPack.name.30102': 'Feine Ernte',
  'CardPack.desc.30102': 'Sammeln, blau oder besser.',
  'CardPack.name.30103': 'Feine Werkstätten',
  'CardPack.desc.30103': 'Herstellung, blau oder besser.',
  'CardPack.name.30104': 'Feine Läden',
  'CardPack.desc.30104': 'Handel, blau oder besser.',
  'CardPack.name.30105': 'Feine Plätze',
  'CardPack.desc.30105': 'Gemeinwesen, blau oder besser.',
  'CardPack.name.30106': 'Prachthäuser',
  'CardPack.desc.30106': 'Wohnen, lila oder besser.',
  'CardPack.name.30107': 'Prachternte',
  'CardPack.desc.30107': 'Sammeln, lila oder besser.',
  'CardPack.name.30108': 'Prachtwerkstätten',
  'CardPack.desc.30108': 'Herstellung, lila oder besser.',
  'CardPack.name.30109': 'Prachtläden',
  'CardPack.desc.30109': 'Handel, lila oder besser.',
  'CardPack.name.30110': 'Prachtplätze',
  'CardPack.desc.30110': 'Gemeinwesen, lila oder besser.',

  'CardPackPreviewPage.title': 'Vorschau',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Weiß</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0,5%\nEin späterer Meilenstein macht dieses Paket reicher: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Weiß</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0,5%\nEin späterer Meilenstein macht dieses Paket reicher: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Weiß</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0,5%\nEin späterer Meilenstein macht dieses Paket reicher: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Wohnen, Handel und Gemeinwesen.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Sammeln und Herstellung.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Nur Wohnhäuser.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Nur Sammeln.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Nur Herstellung.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Nur Handel.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Nur Gemeinwesen.\n<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Weiß</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Weiß</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Nur Wohnhäuser.\n<color=#ffffff><outline color=#66616d width=2>Weiß</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Grün</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Nur Wohnhäuser.\n<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Nur Sammeln.\n<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Nur Herstellung.\n<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Nur Handel.\n<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Nur Gemeinwesen.\n<color=#ffffff><outline color=#207da8 width=2>Blau</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Nur Wohnhäuser.\n<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Nur Sammeln.\n<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Nur Herstellung.\n<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Nur Handel.\n<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Nur Gemeinwesen.\n<color=#ffffff><outline color=#a03dc0 width=2>Lila</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',

  'CardChest.name.121001': 'Lila Schatz',
  'CardChest.name.121002': 'Goldener Schatz',
  'CardChest.name.122001': 'Lila Auswahl',
  'CardChest.name.122002': 'Goldene Auswahl',
  'CardChest.desc.121000': 'All diese Karten gehören dir.',
  'CardChest.desc.122001': 'Wähl die Karte, die dir am besten gefällt.',

  'CardChestDetail.label.limit': 'Wählen: {0}',
  'CardChestDetail.btn.claim': 'Abholen',
  'CardChestDetail.tip.claimSuccess': 'Abgeholt',
};
