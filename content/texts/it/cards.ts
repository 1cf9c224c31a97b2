/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Abitazioni',
  'Building.type.name.2': 'Raccolta',
  'Building.type.name.3': 'Produzione',
  'Building.type.name.4': 'Commercio',
  'Building.type.name.5': 'Pubblico',
  'Building.type.name.6': 'Meraviglia',
  'Building.type.name.7': 'Municipio',
  'Building.Sort.default': 'Ordine solito',
  'Building.Sort.development': 'Sviluppo',
  'Building.Sort.population': 'Popolazione',
  'Building.Sort.populationLimit': 'Alloggi',
  'Building.Sort.happiness': 'Felicità',
  'Building.label.isBuilt': 'Costruito',
  'Building.label.inBuild': 'In cantiere',
  'Building.label.preBuild': 'Prossimo',
  'Building.label.noEnvBuff': 'Nessun bonus dei dintorni',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': 'Richiede <color=#b5f2a9>{0}</color> × <color=#b5f2a9>la stessa carta</color>',
  'Building.upgrade.condition.2': 'Richiede <color=#b5f2a9>{0}</color> × <color=#b5f2a9>la stessa qualità</color>',
  'Building.upgrade.condition.3':
    'Richiede <color=#b5f2a9>{0}</color> × <color=#b5f2a9>la stessa qualità o una più bassa</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Costruiscili insieme:',
  'Building.tip.isBuilt': 'Questo edificio è già sulla mappa',
  'Building.tip.levelMax': 'Livello massimo raggiunto. Con più stelle il limite sale',
  'Building.tip.starLevelMax': 'Questa carta ha tutte le sue stelle',
  'Building.tip.bagFull': 'Il magazzino è pieno',
  'Building.tip.bagEmpty': 'Non restano carte da costruire. Pescane di nuove!',
  'Building.tip.bagUpgradeMax': 'Il tuo magazzino non può essere più grande',
  'Building.tip.locked': 'Bloccato',
  'Building.tip.unlocked': 'Sbloccato',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Adesso non si può',
  'Building.tip.starHint': 'Le stelle sbloccano effetti e alzano il livello massimo',
  'Building.tip.starAttributeLocked': 'Aggiungi stelle a questa carta per sbloccare l’effetto',
  'Building.tip.starUnlockNeedLevel': 'Si apre al livello {0}',
  'Building.tip.noEnvBuff': 'Qui non ci sono bonus dei dintorni',
  'Building.tip.needBuiltToUpgradeStar': 'Aspetta la fine dei lavori',
  'Building.tip.needBuiltToUpgradeLevel': 'Aspetta la fine dei lavori',

  'BuildingType.filter.all': 'Tutti i tipi',
  'BuildingType.tip.title.1': 'Abitazioni',
  'BuildingType.tip.title.2': 'Raccolta',
  'BuildingType.tip.title.3': 'Produzione',
  'BuildingType.tip.title.4': 'Commercio',
  'BuildingType.tip.title.5': 'Pubblico',
  'BuildingType.tip.desc.1': 'Danno un tetto alla tua gente.\nCostruiti: {0}',
  'BuildingType.tip.desc.2': 'Portano materie prime.\nCostruiti: {0}',
  'BuildingType.tip.desc.3': 'Trasformano i materiali in prodotti.\nCostruiti: {0}',
  'BuildingType.tip.desc.4': 'Portano più sviluppo di tutti.\nCostruiti: {0}',
  'BuildingType.tip.desc.5': 'Rendono felice la tua gente.\nCostruiti: {0}',

  'BagPage.title.building': 'Carte edificio',
  'BagPage.title.material': 'Materiali',
  'BagPage.title.item': 'Oggetti',
  'BagPage.tab.building': 'Carte',
  'BagPage.tab.material': 'Materiali',
  'BagPage.tab.item': 'Oggetti',
  'BagPage.tip.itemEmpty': 'Qui troverai i forzieri e i nuclei che raccogli',
  'BagPage.btn.batchDismantle': 'Smonta',

  'BuildingCapacityView.title': 'Più magazzino',
  'BuildingCapacityView.desc': 'Spazio per altre carte edificio',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Amplia',

  'BuildingDetailPage.btn.info': 'Info',
  'BuildingDetailPage.btn.levelUp': 'Migliora',
  'BuildingDetailPage.btn.starUp': 'Aggiungi stella',
  'BuildingDetailPage.btn.destroy': 'Rimuovi',
  'BuildingDetailPage.btn.dismantle': 'Smonta',
  'BuildingDetailPage.btn.set': 'Set',
  'BuildingDetailPage.btn.cyclopedia': 'Storia',
  'BuildingDetailPage.btn.go': 'Vai',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': 'Livello massimo',
  'BuildingDetailPage.label.unlockBuff': 'Nuovo effetto',
  'BuildingDetailPage.label.autoSelect': 'Scegli per me',
  'BuildingDetailPage.label.noMatchMaterial': 'Nessuna carta adatta',
  'BuildingDetailPage.label.buff': 'Bonus',
  'BuildingDetailPage.tip.landBuff': 'Bonus di questa terra',
  'BuildingDetailPage.tip.populationDemand': 'Gente necessaria',
  'BuildingDetailPage.tip.populationDemand.desc': 'La gente che serve a questo edificio per funzionare bene.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Le stelle arrivano con un traguardo successivo',

  'ItemDetailPage.title': 'Dettagli',
  'ItemDetailPage.btn.cardPreview': 'Anteprima',

  'BatchDismantlePage.title': 'Smonta carte',
  'BatchDismantlePage.desc':
    'Scegli le carte da smontare. Tieni premuta una carta per vederne i dettagli. Le carte smontate sono perse per sempre.',
  'BatchDismantlePage.tip.empty': 'Nessuna carta da smontare',
  'BatchDismantlePage.btn.allClear': 'Togli tutto',
  'BatchDismantlePage.btn.allSelect': 'Scegli tutto',
  'BatchDismantlePage.btn.batchDismantle': 'Smonta',
  'BatchDismantlePage.btn.advancedDismantle': 'Con cura',
  'BatchDismantlePage.label.canGet': 'Ricevi',
  'BatchDismantlePage.label.chanceGet': 'Con un po’ di fortuna',
  'BatchDismantlePage.tip.advanceEffect':
    "In cambio di <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemme, smontare con cura li porta sempre.",

  'BuildingDismantleView.title': 'Smonta carta',
  'BuildingDismantleView.btn.dismantle': 'Smonta',
  'BuildingDismantleView.btn.advancedDismantle': 'Con cura',
  'BuildingDismantleView.desc.1':
    "Una carta bianca diventa <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvere di carte.",
  'BuildingDismantleView.desc.2':
    "Una carta verde diventa <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvere di carte.",
  'BuildingDismantleView.desc.3':
    "Una carta blu diventa <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvere di carte. Possibilità di un nucleo edilizio: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. In cambio di <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemme è sicuro.",
  'BuildingDismantleView.desc.4':
    "Una carta viola diventa <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvere di carte e un nucleo edilizio. Possibilità di altri nuclei: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. In cambio di <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemme sono sicuri.",
  'BuildingDismantleView.desc.5':
    "Una carta oro diventa <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvere di carte e un nucleo dorato. Possibilità di un altro: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. In cambio di <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemme è sicuro.",
  'BuildingDismantleView.desc.6':
    "Una carta rossa diventa <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvere di carte.",

  'Dismantle.confirm.title': 'Smonta',
  'Dismantle.confirm.desc': 'Ciò che smonti è perso per sempre. Continuare?',
  'Dismantle.tip.built': 'Rimuovi prima questo edificio dalla mappa',
  'Dismantle.tip.locked': 'Sblocca prima questa carta',

  'AdvanceDismantle.confirm.title': 'Smonta con cura',
  'AdvanceDismantle.confirm.desc':
    "Spendere <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} per smontare con tutti gli extra?",

  'DismantleQuality.name.1': 'Bianco',
  'DismantleQuality.name.2': 'Fino a verde',
  'DismantleQuality.name.3': 'Fino a blu',
  'DismantleQuality.name.4': 'Fino a viola',
  'DismantleQuality.name.5': 'Fino a oro',

  'GachaSettingView.title': 'Smontaggio automatico',
  'GachaSettingView.desc':
    'Le nuove carte fino a questa qualità <color=#bbf778><outline color=#2c514f width=2>vengono smontate subito</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Lo smontaggio automatico Plus spende <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 per ogni carta pescata e porta sempre i nuclei extra.",
  'GachaSettingView.label.advancedDismantle': 'Smontaggio Plus',
  'GachaSettingView.btn.confirm': 'Attiva',

  'CardPackPage.btn.draw': 'Pesca',
  'CardPackPage.btn.close': 'Chiudi',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Scade tra: {0}',
  'CardPackPage.limitDesc.3': 'Carte da pescare: {0}',
  'CardPackPage.label.gachaSetting': 'Smontaggio auto',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Ti servono <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, perché lo smontaggio Plus è attivo",

  'CardPackResultView.label.dismantled': 'Smontata',
  'CardPackResultView.label.dismantleResult': 'Dalle carte smontate',

  'CardPack.name.10000': 'Primi passi',
  'CardPack.desc.10000': 'La prima carta è in regalo.',
  'CardPack.name.10001': 'Pacchetto edifici',
  'CardPack.desc.10001': 'Edifici di ogni tipo.',
  'CardPack.name.11001': 'Pacchetto focus',
  'CardPack.desc.11001': 'Per tutti quelli che posano il telefono.',
  'CardPack.name.20001': 'Ora dorata',
  'CardPack.desc.20001': 'Abitazioni, commercio e pubblico, per poco tempo.',
  'CardPack.name.20002': 'Luna d’argento',
  'CardPack.desc.20002': 'Raccolta e produzione, per poco tempo.',
  'CardPack.name.20101': 'Festa delle case',
  'CardPack.desc.20101': 'Abitazioni, per poco tempo.',
  'CardPack.name.20102': 'Festa del raccolto',
  'CardPack.desc.20102': 'Raccolta, per poco tempo.',
  'CardPack.name.20103': 'Festa delle botteghe',
  'CardPack.desc.20103': 'Produzione, per poco tempo.',
  'CardPack.name.20104': 'Festa del mercato',
  'CardPack.desc.20104': 'Commercio, per poco tempo.',
  'CardPack.name.20105': 'Festa del villaggio',
  'CardPack.desc.20105': 'Edifici pubblici, per poco tempo.',
  'CardPack.name.30000': 'Pacchetto iniziale',
  'CardPack.desc.30000': 'Un buon inizio per un villaggio giovane.',
  'CardPack.name.30001': 'Pacchetto scelto',
  'CardPack.desc.30001': 'Carte blu o migliori.',
  'CardPack.name.30002': 'Pacchetto amicizia',
  'CardPack.desc.30002': 'Carte blu o migliori.',
  'CardPack.name.30003': 'Gran pacchetto',
  'CardPack.desc.30003': 'Carte viola o migliori.',
  'CardPack.name.30004': 'Pacchetto del vicino',
  'CardPack.desc.30004': 'Un regalo dalla porta accanto.',
  'CardPack.name.30005': 'Pacchetto fondatore',
  'CardPack.desc.30005': 'Per chi ricomincia.',
  'CardPack.name.30006': 'Pacchetto villaggio',
  'CardPack.desc.30006': 'Un regalo degli abitanti.',
  'CardPack.name.30007': 'Pacchetto aiutante',
  'CardPack.desc.30007': 'Un regalo degli abitanti.',
  'CardPack.name.30008': 'Pacchetto casa',
  'CardPack.desc.30008': 'Una nuova casa per la tua gente.',
  'CardPack.name.30101': 'Case scelte',
  'CardPack.desc.30101': 'Abitazioni, blu o migliori.',
  'CardPack.name.30102': 'Raccolta scelta',
  'CardPack.desc.30102': 'Raccolta, blu o migliore.',
  'CardPack.name.30103': 'Botteghe scelte',
  'CardPack.desc.30103': 'Produzione, blu o migliore.',
  'CardPack.name.30104': 'Negozi scelti',
  'CardPack.desc.30104': 'Commercio, blu o migliore.',
  'CardPack.name.30105': 'Piazze scelte',
  'CardPack.desc.30105': 'Pubblico, blu o migliore.',
  'CardPack.name.30106': 'Grandi case',
  'CardPack.desc.30106': 'Abitazioni, viola o migliori.',
  'CardPack.name.30107': 'Gran raccolta',
  'CardPack.desc.30107': 'Raccolta, viola o migliore.',
  'CardPack.name.30108': 'Grandi botteghe',
  'CardPack.desc.30108': 'Produzione, viola o migliore.',
  'CardPack.name.30109': 'Grandi negozi',
  'CardPack.desc.30109': 'Commercio, viola o migliore.',
  'CardPack.name.30110': 'Grandi piazze',
  'CardPack.desc.30110': 'Pubblico, viola o migliore.',

  'CardPackPreviewPage.title': 'Anteprima',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Bianco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 0,5%\nUn traguardo successivo arricchisce questo pacchetto: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Bianco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 0,5%\nUn traguardo successivo arricchisce questo pacchetto: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Bianco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 0,5%\nUn traguardo successivo arricchisce questo pacchetto: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Abitazioni, commercio ed edifici pubblici.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Raccolta e produzione.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Solo abitazioni.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Solo raccolta.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Solo produzione.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Solo commercio.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Solo edifici pubblici.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Bianco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Bianco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Solo abitazioni.\n<color=#ffffff><outline color=#66616d width=2>Bianco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Solo abitazioni.\n<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Solo raccolta.\n<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Solo produzione.\n<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Solo commercio.\n<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Solo edifici pubblici.\n<color=#ffffff><outline color=#207da8 width=2>Blu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Solo abitazioni.\n<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Solo raccolta.\n<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Solo produzione.\n<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Solo commercio.\n<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Solo edifici pubblici.\n<color=#ffffff><outline color=#a03dc0 width=2>Viola</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Oro</outline></color> 20%',

  'CardChest.name.121001': 'Tesoro viola',
  'CardChest.name.121002': 'Tesoro dorato',
  'CardChest.name.122001': 'Scelta viola',
  'CardChest.name.122002': 'Scelta dorata',
  'CardChest.desc.121000': 'Tutte queste carte sono tue.',
  'CardChest.desc.122001': 'Scegli la carta che ti piace di più.',

  'CardChestDetail.label.limit': 'Da scegliere: {0}',
  'CardChestDetail.btn.claim': 'Ritira',
  'CardChestDetail.tip.claimSuccess': 'Ritirato',
};
