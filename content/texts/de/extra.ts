/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Sokrates',
  'Celebrity.desc.1004':
    'Philosoph aus Athen, etwa 470 bis 399 v. Chr. Er schrieb nichts auf, aber er stellte so gute Fragen, dass wir sie heute noch stellen.',
  // craftsman, woman
  'Celebrity.name.1005': 'Sappho',
  'Celebrity.desc.1005':
    'Dichterin von Lesbos, um 600 v. Chr. Nur wenige ihrer Lieder sind erhalten, und sie klingen wie heute früh geschrieben.',
  // leader, man
  'Celebrity.name.1006': 'Hannibal',
  'Celebrity.desc.1006':
    'Feldherr aus Karthago, 247 bis etwa 183 v. Chr. Er führte ein Heer samt Elefanten über die Alpen, und das im Schnee.',
  // pioneer, man
  'Celebrity.name.1007': 'Pytheas',
  'Celebrity.desc.1007':
    'Kapitän aus Massalia, um 325 v. Chr. Er umsegelte Britannien und erzählte von einem Land, in dem die Sonne kaum untergeht.',
  // craftsman, man
  'Celebrity.name.1008': 'Äsop',
  'Celebrity.desc.1008':
    'Erzähler aus Griechenland, um 600 v. Chr. Seine Füchse, Raben und Schildkröten geben uns bis heute Unterricht.',
  // sage, woman
  'Celebrity.name.1009': 'Trota von Salerno',
  'Celebrity.desc.1009':
    'Heilerin in Süditalien, 12. Jahrhundert. Sie schrieb auf, was hilft, und die Ärzte schrieben es dreihundert Jahre lang ab.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battuta',
  'Celebrity.desc.1010':
    'Reisender aus Marokko, 1304 bis etwa 1368. Er brach nach Mekka auf und kam 24 Jahre und eine halbe Welt später wieder heim.',
  // leader, woman
  'Celebrity.name.1011': 'Tomyris',
  'Celebrity.desc.1011':
    'Königin der Massageten, 6. Jahrhundert v. Chr. In der weiten Steppe soll sie den großen Kyros besiegt haben.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruv',
  'Celebrity.desc.1012':
    'Römischer Baumeister, 1. Jahrhundert v. Chr. In seinen zehn Büchern steht, wie ein Haus fest, nützlich und schön wird.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid Thorbjarnardóttir',
  'Celebrity.desc.1013':
    'Seefahrerin aus dem Norden, etwa 980 bis 1050. Sie bekam in Amerika ein Kind und ging später zu Fuß nach Rom.',
  // sage, man
  'Celebrity.name.1014': 'Omar Chayyam',
  'Celebrity.desc.1014':
    'Gelehrter aus Persien, 1048 bis 1131. Er löste Gleichungen, vermaß das Jahr und schrieb Verse über Rosen.',
  // leader, man
  'Celebrity.name.2001': 'Julius Caesar',
  'Celebrity.desc.2001':
    'Römischer Staatsmann, 100 bis 44 v. Chr. Er eroberte Gallien, schrieb ein gutes Buch darüber und schenkte uns das Schaltjahr.',
  // leader, woman
  'Celebrity.name.2002': 'Boudicca',
  'Celebrity.desc.2002':
    'Königin der Icener, 1. Jahrhundert. Sie erhob sich gegen die Römer, und in Britannien denkt man noch heute an ihren Streitwagen.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Hofdame in Japan, etwa 973 bis 1014. Sie schrieb die Geschichte vom Prinzen Genji, vielleicht den ersten Roman der Welt.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'König von Palenque, 603 bis 683. Mit zwölf kam er auf den Thron, regierte 68 Jahre und hatte viel übrig für schöne Bauten.',
  // sage, man
  'Celebrity.name.2005': 'Archimedes',
  'Celebrity.desc.2005':
    'Mathematiker aus Syrakus, etwa 287 bis 212 v. Chr. Seine beste Idee hatte er in der Badewanne.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Admiral aus China, 1371 bis etwa 1433. Seine Schatzschiffe kamen bis nach Afrika und brachten eine Giraffe mit.',
  // sage, woman
  'Celebrity.name.2007': 'Hildegard von Bingen',
  'Celebrity.desc.2007':
    'Äbtissin am Rhein, 1098 bis 1179. Sie kannte die Pflanzen, schrieb Musik und gab Kaisern guten Rat.',
  // craftsman, man
  'Celebrity.name.2008': 'Phidias',
  'Celebrity.desc.2008':
    'Bildhauer aus Athen, 5. Jahrhundert v. Chr. Sein Zeus aus Gold und Elfenbein war ein Weltwunder.',
  // leader, woman
  'Celebrity.name.2009': 'Zenobia',
  'Celebrity.desc.2009':
    'Königin von Palmyra, 3. Jahrhundert. Von ihrer Oase aus bot sie Rom die Stirn und herrschte bis nach Ägypten.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010':
    'Kaufmann aus Venedig, 1254 bis 1324. Er erzählte so viel von China, dass ihm kaum jemand glaubte.',
  // sage, man
  'Celebrity.name.2011': 'Al-Chwarizmi',
  'Celebrity.desc.2011':
    'Gelehrter aus Bagdad, etwa 780 bis 850. Von seinem Buch hat die Algebra ihren Namen, von ihm selbst der Algorithmus.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Beamter aus China, etwa 50 bis 121. Er machte gutes Papier aus Rinde, Lumpen und alten Fischernetzen.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013': 'Kaiserin von China, 624 bis 705. Als einzige Frau regierte sie das Land in eigenem Namen.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014':
    'Mönch aus China, 602 bis 664. Sechzehn Jahre lang wanderte er nach Indien und zurück und brachte 657 Bücher mit.',
  // sage, man
  'Celebrity.name.2015': 'Ibn Sina',
  'Celebrity.desc.2015':
    'Arzt aus Buchara, 980 bis 1037, auch Avicenna genannt. Aus seinem großen Buch lernten Ärzte sechshundert Jahre lang.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinan',
  'Celebrity.desc.2016': 'Baumeister der Osmanen, etwa 1490 bis 1588. Er baute Hunderte Brücken, Bäder und Kuppeln.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017':
    'Botanikerin aus Frankreich, 1740 bis 1807. Als erste Frau segelte sie um die Welt, verkleidet als Mann.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018':
    'Geschichtsschreiberin aus China, etwa 45 bis 116. Sie vollendete das große Werk, das ihr Vater begonnen hatte.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Malerin aus Rom, 1593 bis etwa 1656. Niemand malte starke Frauen besser als sie.',
  // leader, woman
  'Celebrity.name.3001': 'Hatschepsut',
  'Celebrity.desc.3001':
    'Pharaonin von Ägypten, 15. Jahrhundert v. Chr. Sie schickte Schiffe ins Land Punt und schenkte ihrem Land zwanzig ruhige Jahre.',
  // sage, man
  'Celebrity.name.3002': 'Konfuzius',
  'Celebrity.desc.3002':
    'Lehrer aus China, 551 bis 479 v. Chr. Was du selbst nicht magst, das tu auch keinem anderen an, sagte er.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Kaiser von Mali, 14. Jahrhundert. Auf dem Weg nach Mekka verschenkte er so viel Gold, dass in Kairo der Goldpreis fiel.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Künstler aus der Toskana, 1452 bis 1519. Er malte ein berühmtes Lächeln und zeichnete Maschinen, die noch Jahrhunderte warten mussten.',
  // leader, woman
  'Celebrity.name.3005': 'Kleopatra',
  'Celebrity.desc.3005':
    'Letzte Königin von Ägypten, 69 bis 30 v. Chr. Sie sprach viele Sprachen und war den Mächtigen Roms gewachsen.',
  // sage, man
  'Celebrity.name.3006': 'Aristoteles',
  'Celebrity.desc.3006':
    'Philosoph aus Griechenland, 384 bis 322 v. Chr. Er schrieb über fast alles, von den Sternen bis zum Kraken.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Baumeister aus Ägypten, 27. Jahrhundert v. Chr. Er erfand die Pyramide und wurde später als Gott der Heilkunst verehrt.',
  // pioneer, man
  'Celebrity.name.3008': 'Ferdinand Magellan',
  'Celebrity.desc.3008': 'Kapitän aus Portugal, etwa 1480 bis 1521. Seine Flotte segelte als erste um die ganze Welt.',
  // leader, man
  'Celebrity.name.3009': 'Alexander der Große',
  'Celebrity.desc.3009':
    'König von Makedonien, 356 bis 323 v. Chr. Er führte sein Heer bis nach Indien und benannte rund zwanzig Städte nach sich selbst.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010':
    'Forscherin aus Warschau, 1867 bis 1934. Sie entdeckte zwei neue Elemente und bekam zwei Nobelpreise.',
  // craftsman, man
  'Celebrity.name.3011': 'Michelangelo',
  'Celebrity.desc.3011':
    'Künstler aus der Toskana, 1475 bis 1564. Vier Jahre lang malte er an einer Decke, danach hatte er einen steifen Hals.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012':
    'Reisende vom Volk der Schoschonen, etwa 1788 bis 1812. Sie durchquerte halb Amerika mit einem Baby auf dem Rücken.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013':
    'Mathematikerin aus London, 1815 bis 1852. Sie schrieb ein Programm für einen Computer, der nie fertig wurde.',
  // craftsman, man
  'Celebrity.name.30301': 'Homer',
  'Celebrity.desc.30301':
    'Dichter aus Griechenland, 8. Jahrhundert v. Chr. Er sang von Troja und von einem sehr langen Heimweg.',
  // leader, man
  'Celebrity.name.30401': 'Kyros der Große',
  'Celebrity.desc.30401':
    'König von Persien, 6. Jahrhundert v. Chr. Er schuf ein riesiges Reich und ließ jedem Volk seine eigenen Götter.',

  'CardPack.name.12001': 'Wandererpaket',
  'CardPack.desc.12001': 'Karten aus vielen Ländern.',
  'CardPack.name.30111': 'Zunftpaket',
  'CardPack.desc.30111': 'Eine Karte beliebiger Art, blau oder besser.',
  'CardPack.name.30112': 'Meisterpaket',
  'CardPack.desc.30112': 'Eine Karte beliebiger Art, lila oder golden.',
  'CardPack.name.30201': 'Herdpaket',
  'CardPack.desc.30201': 'Ein Wohnhaus, blau oder besser.',
  'CardPack.name.30202': 'Erntepaket',
  'CardPack.desc.30202': 'Ein Sammelgebäude, blau oder besser.',
  'CardPack.name.30203': 'Werkstattpaket',
  'CardPack.desc.30203': 'Eine Werkstatt, blau oder besser.',
  'CardPack.name.30204': 'Marktpaket',
  'CardPack.desc.30204': 'Ein Gebäude für den Handel, blau oder besser.',
  'CardPack.name.30205': 'Festpaket',
  'CardPack.desc.30205': 'Ein Gebäude fürs Gemeinwesen, blau oder besser.',
  'CardPack.name.30206': 'Fährtenpaket',
  'CardPack.desc.30206': 'Eine Karte beliebiger Art, blau oder besser.',
  'CardPack.name.30207': 'Gipfelpaket',
  'CardPack.desc.30207': 'Eine Karte beliebiger Art, blau oder besser.',

  'CardPackPreviewPage.desc.12001':
    '{odds.12001}\nEin späterer Meilenstein macht dieses Paket reicher: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Nur Wohnhäuser.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Nur Sammeln.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Nur Herstellung.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Nur Handel.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Nur Gemeinwesen.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Handvoll Edelsteine',
  'PurchaseItem.desc.1001': 'Edelsteine für unterwegs.',
  'PurchaseItem.name.1002': 'Beutel Edelsteine',
  'PurchaseItem.desc.1002': 'Edelsteine für unterwegs.',
  'PurchaseItem.name.1003': 'Schale Edelsteine',
  'PurchaseItem.desc.1003': 'Edelsteine für unterwegs.',
  'PurchaseItem.name.1004': 'Korb Edelsteine',
  'PurchaseItem.desc.1004': 'Edelsteine für unterwegs.',
  'PurchaseItem.name.1005': 'Truhe Edelsteine',
  'PurchaseItem.desc.1005': 'Edelsteine für unterwegs.',
  'PurchaseItem.name.1006': 'Schatz aus Edelsteinen',
  'PurchaseItem.desc.1006': 'Edelsteine für unterwegs.',
  'PurchaseItem.name.4002': 'Baumeisterpaket',
  'PurchaseItem.desc.4002': 'Material für deinen nächsten großen Plan.',
  'PurchaseItem.name.4003': 'Baumeisterpaket',
  'PurchaseItem.desc.4003': 'Material für deinen nächsten großen Plan.',

  'Tutorial.desc.52F':
    'Deine Leute roden das Land. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.56F':
    'Deine Leute bauen. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.65':
    'Deine Leute roden das Land. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.1022': 'Machen wir weiter? Leg das Handy noch einmal weg, den Rest erledigen wir.',

  'CampaignRes.name.4': 'Produktivität',
  'CampaignRes.tip.desc.4': 'Werkstätten steigern die Produktivität deines Dorfes, und alle haben etwas davon.',

  'LineChartView.dataType.day.desc': 'Täglich',
  'LineChartView.dataType.week.desc': 'Wöchentlich',
  'LineChartView.dataType.month.desc': 'Monatlich',
  'LineChartView.dataType.year.desc': 'Jährlich',

  'Unit.week': 'Woche',
  'Unit.weeks': 'Wochen',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Mehr Entwicklungszeit beim Fokussieren',
  'Attribute.desc.503': 'Mehr Entwicklungszeit beim Fokussieren',
  'Attribute.desc.601': 'Braucht Leute, um zu laufen',
  'Attribute.desc.602': 'Braucht weniger Leute',
  'Attribute.desc.603': 'Braucht weniger Leute',
  'Attribute.desc.702': 'Bringt mehr Produktivität',
  'Attribute.desc.703': 'Bringt mehr Produktivität',
  'Attribute.desc.704': 'Bringt schneller Produktivität',
  'Attribute.desc.705': 'Bringt schneller Produktivität',
  'Attribute.desc.802': 'Verbraucht weniger Produktivität',
  'Attribute.desc.803': 'Verbraucht weniger Produktivität',
  'Attribute.desc.804': 'Verbraucht Produktivität langsamer',
  'Attribute.desc.805': 'Verbraucht Produktivität langsamer',
  'Attribute.desc.10010':
    'Bevölkerungsboni kommen leichter <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Stärkerer Bevölkerungsbonus',
  'Attribute.desc.10012':
    'Zufriedenheitsboni kommen leichter <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Stärkerer Zufriedenheitsbonus',
  'Attribute.desc.10014':
    'Produktivitätsboni kommen leichter <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Stärkerer Produktivitätsbonus',
  'Attribute.desc.10018': 'Mehr Belohnungen für erfüllte Bitten',
  'Attribute.desc.10022': 'Mehr Belohnungen aus Ereignissen',
  'Attribute.desc.10027': 'Kundschafter bringen mehr mit',
  'Attribute.desc.10029': 'Städte verkaufen günstiger',
  'Attribute.desc.10030': 'Städte zahlen mehr',
  'Attribute.desc.10031': 'Preise in Städten schwanken stärker',
  'Attribute.desc.10032': 'Mehr Belohnungen vom Altar',
  'Attribute.desc.10033': 'Umgebungsbonus für das Haus der Berühmtheit',
};
