/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Vivienda',
  'Building.type.name.2': 'Recolección',
  'Building.type.name.3': 'Producción',
  'Building.type.name.4': 'Comercio',
  'Building.type.name.5': 'Público',
  'Building.type.name.6': 'Maravilla',
  'Building.type.name.7': 'Ayuntamiento',
  'Building.Sort.default': 'Orden habitual',
  'Building.Sort.development': 'Desarrollo',
  'Building.Sort.population': 'Población',
  'Building.Sort.populationLimit': 'Espacio para vivir',
  'Building.Sort.happiness': 'Felicidad',
  'Building.label.isBuilt': 'Construido',
  'Building.label.inBuild': 'En obras',
  'Building.label.preBuild': 'Siguiente',
  'Building.label.noEnvBuff': 'Sin bonificación',
  'Building.upgrade.max': 'MÁX',
  'Building.upgrade.condition.1': 'Requiere <color=#b5f2a9>{0}</color> × <color=#b5f2a9>la misma carta</color>',
  'Building.upgrade.condition.2': 'Requiere <color=#b5f2a9>{0}</color> × <color=#b5f2a9>la misma calidad</color>',
  'Building.upgrade.condition.3':
    'Requiere <color=#b5f2a9>{0}</color> × <color=#b5f2a9>la misma calidad o una inferior</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Constrúyelos juntos:',
  'Building.tip.isBuilt': 'Este edificio ya está en el mapa',
  'Building.tip.levelMax': 'Nivel máximo alcanzado. Con más estrellas sube el límite',
  'Building.tip.starLevelMax': 'Esta carta tiene todas sus estrellas',
  'Building.tip.bagFull': 'El almacén está lleno',
  'Building.tip.bagEmpty': 'No quedan cartas por construir. ¡Saca algunas nuevas!',
  'Building.tip.bagUpgradeMax': 'Tu almacén no puede ser más grande',
  'Building.tip.locked': 'Bloqueado',
  'Building.tip.unlocked': 'Desbloqueado',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Ahora mismo no se puede',
  'Building.tip.starHint': 'Las estrellas desbloquean efectos y suben el nivel máximo',
  'Building.tip.starAttributeLocked': 'Añade más estrellas a esta carta para desbloquear este efecto',
  'Building.tip.starUnlockNeedLevel': 'Se abre en el nivel {0}',
  'Building.tip.noEnvBuff': 'Aquí no hay bonificación del entorno',
  'Building.tip.needBuiltToUpgradeStar': 'Espera a que termine la obra',
  'Building.tip.needBuiltToUpgradeLevel': 'Espera a que termine la obra',

  'BuildingType.filter.all': 'Todos los tipos',
  'BuildingType.tip.title.1': 'Vivienda',
  'BuildingType.tip.title.2': 'Recolección',
  'BuildingType.tip.title.3': 'Producción',
  'BuildingType.tip.title.4': 'Comercio',
  'BuildingType.tip.title.5': 'Público',
  'BuildingType.tip.desc.1': 'Dan un hogar a tu gente.\nConstruidos: {0}',
  'BuildingType.tip.desc.2': 'Traen materias primas.\nConstruidos: {0}',
  'BuildingType.tip.desc.3': 'Convierten materiales en productos.\nConstruidos: {0}',
  'BuildingType.tip.desc.4': 'Son los que más desarrollo dan.\nConstruidos: {0}',
  'BuildingType.tip.desc.5': 'Hacen feliz a tu gente.\nConstruidos: {0}',

  'BagPage.title.building': 'Cartas de edificio',
  'BagPage.title.material': 'Materiales',
  'BagPage.title.item': 'Objetos',
  'BagPage.tab.building': 'Cartas',
  'BagPage.tab.material': 'Materiales',
  'BagPage.tab.item': 'Objetos',
  'BagPage.tip.itemEmpty': 'Aquí estarán los cofres y núcleos que encuentres',
  'BagPage.btn.batchDismantle': 'Desmontar',

  'BuildingCapacityView.title': 'Más almacén',
  'BuildingCapacityView.desc': 'Espacio para más cartas de edificio',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Ampliar',

  'BuildingDetailPage.btn.info': 'Info',
  'BuildingDetailPage.btn.levelUp': 'Subir de nivel',
  'BuildingDetailPage.btn.starUp': 'Añadir estrella',
  'BuildingDetailPage.btn.destroy': 'Retirar',
  'BuildingDetailPage.btn.dismantle': 'Desmontar',
  'BuildingDetailPage.btn.set': 'Conjunto',
  'BuildingDetailPage.btn.cyclopedia': 'Historia',
  'BuildingDetailPage.btn.go': 'Vamos',
  'BuildingDetailPage.label.max': 'MÁX',
  'BuildingDetailPage.label.levelLimit': 'Nivel máximo',
  'BuildingDetailPage.label.unlockBuff': 'Efecto nuevo',
  'BuildingDetailPage.label.autoSelect': 'Elegir por mí',
  'BuildingDetailPage.label.noMatchMaterial': 'No hay cartas que sirvan',
  'BuildingDetailPage.label.buff': 'Bonificaciones',
  'BuildingDetailPage.tip.landBuff': 'Bonificación de esta tierra',
  'BuildingDetailPage.tip.populationDemand': 'Gente necesaria',
  'BuildingDetailPage.tip.populationDemand.desc': 'Este edificio necesita esta gente para funcionar bien.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Las estrellas llegan con un hito posterior',

  'ItemDetailPage.title': 'Detalles',
  'ItemDetailPage.btn.cardPreview': 'Vista previa',

  'BatchDismantlePage.title': 'Desmontar cartas',
  'BatchDismantlePage.desc':
    'Elige las cartas que quieres desmontar. Mantén pulsada una carta para ver sus detalles. Las cartas desmontadas no vuelven.',
  'BatchDismantlePage.tip.empty': 'No hay cartas que desmontar',
  'BatchDismantlePage.btn.allClear': 'Quitar todo',
  'BatchDismantlePage.btn.allSelect': 'Elegir todo',
  'BatchDismantlePage.btn.batchDismantle': 'Desmontar',
  'BatchDismantlePage.btn.advancedDismantle': 'A fondo',
  'BatchDismantlePage.label.canGet': 'Recibes',
  'BatchDismantlePage.label.chanceGet': 'Con algo de suerte',
  'BatchDismantlePage.tip.advanceEffect':
    "Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, desmontar a fondo siempre trae esto.",

  'BuildingDismantleView.title': 'Desmontar carta',
  'BuildingDismantleView.btn.dismantle': 'Desmontar',
  'BuildingDismantleView.btn.advancedDismantle': 'A fondo',
  'BuildingDismantleView.desc.1':
    "Una carta blanca se convierte en <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvo de cartas.",
  'BuildingDismantleView.desc.2':
    "Una carta verde se convierte en <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvo de cartas.",
  'BuildingDismantleView.desc.3':
    "Una carta azul se convierte en <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvo de cartas. Posibilidad de un núcleo de edificio: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, lo tienes seguro.",
  'BuildingDismantleView.desc.4':
    "Una carta morada se convierte en <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvo de cartas y un núcleo de edificio. Posibilidad de más núcleos: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, los tienes seguros.",
  'BuildingDismantleView.desc.5':
    "Una carta dorada se convierte en <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvo de cartas y un núcleo dorado. Posibilidad de otro más: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, lo tienes seguro.",
  'BuildingDismantleView.desc.6':
    "Una carta roja se convierte en <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />polvo de cartas.",

  'Dismantle.confirm.title': 'Desmontar',
  'Dismantle.confirm.desc': 'Lo que se desmonta no vuelve. ¿Seguir?',
  'Dismantle.tip.built': 'Retira antes este edificio del mapa',
  'Dismantle.tip.locked': 'Desbloquea antes esta carta',

  'AdvanceDismantle.confirm.title': 'Desmontar a fondo',
  'AdvanceDismantle.confirm.desc':
    "¿Gastar <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} para desmontar con todos los extras?",

  'DismantleQuality.name.1': 'Blanco',
  'DismantleQuality.name.2': 'Hasta verde',
  'DismantleQuality.name.3': 'Hasta azul',
  'DismantleQuality.name.4': 'Hasta morado',
  'DismantleQuality.name.5': 'Hasta dorado',

  'GachaSettingView.title': 'Desmontaje automático',
  'GachaSettingView.desc':
    'Las cartas nuevas hasta esta calidad <color=#bbf778><outline color=#2c514f width=2>se desmontan al momento</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "El desmontaje automático Plus gasta <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 por carta sacada y siempre trae los núcleos extra.",
  'GachaSettingView.label.advancedDismantle': 'Desmontaje Plus',
  'GachaSettingView.btn.confirm': 'Activar',

  'CardPackPage.btn.draw': 'Sacar',
  'CardPackPage.btn.close': 'Cerrar',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Termina en: {0}',
  'CardPackPage.limitDesc.3': 'Cartas por sacar: {0}',
  'CardPackPage.label.gachaSetting': 'Desmontaje auto',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Necesitas <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, porque el desmontaje Plus está activo",

  'CardPackResultView.label.dismantled': 'Desmontada',
  'CardPackResultView.label.dismantleResult': 'De cartas desmontadas',

  'CardPack.name.10000': 'Primeros pasos',
  'CardPack.desc.10000': 'La primera carta va de regalo.',
  'CardPack.name.10001': 'Sobre de edificios',
  'CardPack.desc.10001': 'Edificios de todo tipo.',
  'CardPack.name.11001': 'Sobre de enfoque',
  'CardPack.desc.11001': 'Para quienes dejan el teléfono.',
  'CardPack.name.20001': 'Hora dorada',
  'CardPack.desc.20001': 'Vivienda, comercio y público, por poco tiempo.',
  'CardPack.name.20002': 'Luna de plata',
  'CardPack.desc.20002': 'Recolección y producción, por poco tiempo.',
  'CardPack.name.20101': 'Fiesta del hogar',
  'CardPack.desc.20101': 'Vivienda, por poco tiempo.',
  'CardPack.name.20102': 'Fiesta de la cosecha',
  'CardPack.desc.20102': 'Recolección, por poco tiempo.',
  'CardPack.name.20103': 'Fiesta del taller',
  'CardPack.desc.20103': 'Producción, por poco tiempo.',
  'CardPack.name.20104': 'Fiesta del mercado',
  'CardPack.desc.20104': 'Comercio, por poco tiempo.',
  'CardPack.name.20105': 'Fiesta de la aldea',
  'CardPack.desc.20105': 'Edificios públicos, por poco tiempo.',
  'CardPack.name.30000': 'Sobre inicial',
  'CardPack.desc.30000': 'Un buen comienzo para una aldea joven.',
  'CardPack.name.30001': 'Sobre selecto',
  'CardPack.desc.30001': 'Cartas azules o mejores.',
  'CardPack.name.30002': 'Sobre de amistad',
  'CardPack.desc.30002': 'Cartas azules o mejores.',
  'CardPack.name.30003': 'Gran sobre',
  'CardPack.desc.30003': 'Cartas moradas o mejores.',
  'CardPack.name.30004': 'Sobre del vecino',
  'CardPack.desc.30004': 'Un regalo de aquí al lado.',
  'CardPack.name.30005': 'Sobre del fundador',
  'CardPack.desc.30005': 'Para quienes empiezan de nuevo.',
  'CardPack.name.30006': 'Sobre de la aldea',
  'CardPack.desc.30006': 'Un regalo de los aldeanos.',
  'CardPack.name.30007': 'Sobre del ayudante',
  'CardPack.desc.30007': 'Un regalo de los aldeanos.',
  'CardPack.name.30008': 'Sobre del hogar',
  'CardPack.desc.30008': 'Un hogar nuevo para tu gente.',
  'CardPack.name.30101': 'Casas selectas',
  'CardPack.desc.30101': 'Vivienda, azul o mejor.',
  'CardPack.name.30102': 'Cosecha selecta',
  'CardPack.desc.30102': 'Recolección, azul o mejor.',
  'CardPack.name.30103': 'Talleres selectos',
  'CardPack.desc.30103': 'Producción, azul o mejor.',
  'CardPack.name.30104': 'Tiendas selectas',
  'CardPack.desc.30104': 'Comercio, azul o mejor.',
  'CardPack.name.30105': 'Plazas selectas',
  'CardPack.desc.30105': 'Público, azul o mejor.',
  'CardPack.name.30106': 'Grandes casas',
  'CardPack.desc.30106': 'Vivienda, morado o mejor.',
  'CardPack.name.30107': 'Gran cosecha',
  'CardPack.desc.30107': 'Recolección, morado o mejor.',
  'CardPack.name.30108': 'Grandes talleres',
  'CardPack.desc.30108': 'Producción, morado o mejor.',
  'CardPack.name.30109': 'Grandes tiendas',
  'CardPack.desc.30109': 'Comercio, morado o mejor.',
  'CardPack.name.30110': 'Grandes plazas',
  'CardPack.desc.30110': 'Público, morado o mejor.',

  'CardPackPreviewPage.title': 'Vista previa',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Blanco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 0,5%\nUn hito posterior mejora este sobre: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Blanco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 0,5%\nUn hito posterior mejora este sobre: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Blanco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 0,5%\nUn hito posterior mejora este sobre: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Vivienda, comercio y edificios públicos.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Recolección y producción.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Solo vivienda.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Solo recolección.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Solo producción.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Solo comercio.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Solo edificios públicos.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Blanco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Blanco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Solo vivienda.\n<color=#ffffff><outline color=#66616d width=2>Blanco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Solo vivienda.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Solo recolección.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Solo producción.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Solo comercio.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Solo edificios públicos.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Solo vivienda.\n<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Solo recolección.\n<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Solo producción.\n<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Solo comercio.\n<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Solo edificios públicos.\n<color=#ffffff><outline color=#a03dc0 width=2>Morado</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dorado</outline></color> 20%',

  'CardChest.name.121001': 'Tesoro morado',
  'CardChest.name.121002': 'Tesoro dorado',
  'CardChest.name.122001': 'Elección morada',
  'CardChest.name.122002': 'Elección dorada',
  'CardChest.desc.121000': 'Todas estas cartas son tuyas.',
  'CardChest.desc.122001': 'Elige la carta que más te guste.',

  'CardChestDetail.label.limit': 'Por elegir: {0}',
  'CardChestDetail.btn.claim': 'Recoger',
  'CardChestDetail.tip.claimSuccess': 'Recogido',
};
