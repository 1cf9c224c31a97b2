/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Tap this <color=#bbf778><outline color=#2c514f width=2>forest</outline></color>. Behind the trees there is room for us.',
  'Tutorial.desc.2':
    'This land is open. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color>, and we can build here!',
  'Tutorial.desc.3':
    'Tap this <color=#bbf778><outline color=#2c514f width=2>building</outline></color>. It could do even better.',
  'Tutorial.desc.4':
    'This land is still wild. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color>, and your people will clear it.',
  'Tutorial.desc.5':
    'Room for another building! <color=#bbf778><outline color=#2c514f width=2>Tap here</outline></color>.',
  'Tutorial.desc.6':
    'We need more land. This plot looks friendly. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color>!',
  'Tutorial.desc.7': 'A fine plot. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color> to build.',
  'Tutorial.desc.8':
    'Let us see what is over there. <color=#bbf778><outline color=#2c514f width=2>Tap this land</outline></color>!',
  'Tutorial.desc.9':
    'An empty plot looks a little sad. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color> to build.',
  'Tutorial.desc.10':
    'Our people would like to spread out. <color=#bbf778><outline color=#2c514f width=2>Tap this land</outline></color>!',
  'Tutorial.desc.11':
    'Here is room for something new. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color>!',
  'Tutorial.desc.12':
    'More land, more life. <color=#bbf778><outline color=#2c514f width=2>Tap this plot</outline></color> to clear it.',
  'Tutorial.desc.13':
    'This plot is waiting for you. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color> to build!',
  'Tutorial.desc.14':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Clear]</outline></color>, and your people get to work.',
  'Tutorial.desc.15':
    "Clearing land costs <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />development. Tap <color=#bbf778><outline color=#2c514f width=2>[Clear]</outline></color>!",
  'Tutorial.desc.15F':
    'Mark this land with <color=#bbf778><outline color=#2c514f width=2>[Clear]</outline></color>. Your people will clear it while you focus.',
  'Tutorial.desc.16':
    'This is a <color=#bbf778><outline color=#2c514f width=2>building card</outline></color>. Choose it!',
  'Tutorial.desc.17':
    'What shall we build? <color=#bbf778><outline color=#2c514f width=2>Choose a card</outline></color>!',
  'Tutorial.desc.18': 'Looks good there! Tap <color=#bbf778><outline color=#2c514f width=2>[Build]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'New cards, new buildings. Open your <color=#bbf778><outline color=#2c514f width=2>card packs</outline></color>!',
  'Tutorial.desc.20':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Draw]</outline></color> and see what you get!',
  'Tutorial.desc.21': 'That was your draw! The card is in your storage now.',
  'Tutorial.desc.22': 'Let us go back and <color=#bbf778><outline color=#2c514f width=2>build</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'When this bar is full, the building brings in <color=#bbf778><outline color=#2c514f width=2>development</outline></color>.',
  'Tutorial.desc.24':
    "Here is your <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>development</outline></color>. It pays for land and for higher levels.",
  'Tutorial.desc.24F':
    "Here is your <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>development</outline></color>. Your people earn it while you focus.",
  'Tutorial.desc.25':
    'Open the <color=#bbf778><outline color=#2c514f width=2>details</outline></color> of this building.',
  'Tutorial.desc.26':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Level Up]</outline></color>. Higher levels bring in more!',
  'Tutorial.desc.27':
    'Well done! <color=#bbf778><outline color=#2c514f width=2>Close this</outline></color> to go back to your land.',
  // Goals and moving on
  'Tutorial.desc.28':
    'You have reached a <color=#bbf778><outline color=#2c514f width=2>goal</outline></color>! Tap here to see it.',
  'Tutorial.desc.29':
    'These are the goals of this land. Each one brings <color=#bbf778><outline color=#2c514f width=2>rewards</outline></color>.',
  'Tutorial.desc.30':
    'You have done everything here. Tap here to <color=#bbf778><outline color=#2c514f width=2>move on</outline></color>.',
  'Tutorial.desc.31':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Resettle]</outline></color>. A new land is waiting!',
  'Tutorial.desc.32':
    'Your <color=#bbf778><outline color=#2c514f width=2>cards</outline></color> travel with you. The land stays behind.',
  'Tutorial.desc.33': 'Tap here to <color=#bbf778><outline color=#2c514f width=2>begin</outline></color> on new land.',
  'Tutorial.desc.34':
    'Something is going on in town! Look at the <color=#bbf778><outline color=#2c514f width=2>events</outline></color>.',
  'Tutorial.desc.35':
    'In a hurry? A <color=#bbf778><outline color=#2c514f width=2>Time Jump</outline></color> skips the waiting and keeps the yield.',
  'Tutorial.desc.36':
    'Tap your <color=#bbf778><outline color=#2c514f width=2>Town Hall</outline></color>. Everything comes together there.',
  'Tutorial.desc.37':
    'Villagers have wishes. Look at their <color=#bbf778><outline color=#2c514f width=2>quests</outline></color>!',
  'Tutorial.desc.38':
    'Let us look in at the <color=#bbf778><outline color=#2c514f width=2>Town Hall</outline></color>.',
  'Tutorial.desc.39':
    'When every place is filled, your town earns a <color=#bbf778><outline color=#2c514f width=2>bonus</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Tap this plot</outline></color>. We will find the right building for it.',
  'Tutorial.desc.41':
    'Tap here to see only buildings of <color=#bbf778><outline color=#2c514f width=2>one type</outline></color>.',
  'Tutorial.desc.42':
    'Choose <color=#bbf778><outline color=#2c514f width=2>[Residential]</outline></color>. Your people need a roof.',
  'Tutorial.desc.43': 'Choose this <color=#bbf778><outline color=#2c514f width=2>card</outline></color>!',
  'Tutorial.desc.44': 'Tap <color=#bbf778><outline color=#2c514f width=2>[Build]</outline></color>!',
  'Tutorial.desc.45':
    'There is a gift in your <color=#bbf778><outline color=#2c514f width=2>card packs</outline></color>!',
  'Tutorial.desc.46': 'Choose the <color=#bbf778><outline color=#2c514f width=2>Starter Pack</outline></color>.',
  'Tutorial.desc.47': 'It is free. Tap <color=#bbf778><outline color=#2c514f width=2>[Draw]</outline></color>!',
  'Tutorial.desc.48':
    'You can draw <color=#bbf778><outline color=#2c514f width=2>ten cards</outline></color> at once now. Open your card packs!',
  'Tutorial.desc.49':
    'Ten cards at once! Tap <color=#bbf778><outline color=#2c514f width=2>[Draw x10]</outline></color>.',
  'Tutorial.desc.50':
    'You have earned this. Tap <color=#bbf778><outline color=#2c514f width=2>[Claim]</outline></color>!',
  'Tutorial.desc.51':
    'A higher level gives your people <color=#bbf778><outline color=#2c514f width=2>more room</outline></color>.',
  // Waiting
  'Tutorial.desc.52':
    'Your people are clearing the land. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Close this</outline></color> to go back to your land.',
  'Tutorial.desc.54':
    'Your building has made something. Tap to <color=#bbf778><outline color=#2c514f width=2>collect</outline></color> it!',
  'Tutorial.desc.55':
    'There is something to <color=#bbf778><outline color=#2c514f width=2>collect</outline></color> here!',
  'Tutorial.desc.56':
    'Your people are building. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.57':
    'Your first home is at work. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.58':
    'This building is at work. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.59':
    "We need {0} more <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>development</outline></color>. Our buildings bring it in!",
  'Tutorial.desc.60':
    'Reach <color=#bbf778><outline color=#2c514f width=2>all goals</outline></color>, and a new land opens.',
  'Tutorial.desc.61':
    'Choose <color=#bbf778><outline color=#2c514f width=2>[Gathering]</outline></color>. These buildings bring in raw materials.',
  'Tutorial.desc.62': 'Here is a <color=#bbf778><outline color=#2c514f width=2>free plot</outline></color>. Tap it!',
  'Tutorial.desc.63':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Remove]</outline></color> to make room for something better.',
  'Tutorial.desc.64':
    'The card goes back to your storage. Tap <color=#bbf778><outline color=#2c514f width=2>[Confirm]</outline></color>!',
  'Tutorial.desc.66':
    'This building yields the least. <color=#bbf778><outline color=#2c514f width=2>Tap it</outline></color>!',
  'Tutorial.desc.67':
    'Your people have learnt a lot. Look at your <color=#bbf778><outline color=#2c514f width=2>Culture</outline></color>!',
  'Tutorial.desc.68':
    'A <color=#bbf778><outline color=#2c514f width=2>milestone</outline></color> reached! Tap it for the rewards.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'The <color=#bbf778><outline color=#2c514f width=2>colour</outline></color> of a card shows how good it is.',
  'Tutorial.desc.71':
    'There are other towns out there. Tap here to <color=#bbf778><outline color=#2c514f width=2>trade</outline></color>!',
  'Tutorial.desc.72':
    'This <color=#bbf778><outline color=#2c514f width=2>scout</outline></color> is ready to go. Tap to send somebody out!',
  'Tutorial.desc.73':
    'Choose a direction and tap <color=#bbf778><outline color=#2c514f width=2>[Explore]</outline></color>.',
  'Tutorial.desc.74':
    'Your scout is on the way. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.75':
    'Your scout is back! Tap to hear the <color=#bbf778><outline color=#2c514f width=2>news</outline></color>.',
  'Tutorial.desc.76':
    'Choose <color=#bbf778><outline color=#2c514f width=2>[Production]</outline></color>. Workshops turn materials into products.',
  // Story
  'Tutorial.desc.1001': 'Hello! We have walked for many days, and our feet have had enough.',
  'Tutorial.desc.1002': 'There is clear water here, good soil and a friendly wind.',
  'Tutorial.desc.1003': 'Shall we stay? Then let us build our first home!',
  'Tutorial.desc.1004': 'What a fine home! Now we need more land. The trees next door will not mind.',
  'Tutorial.desc.1004F': 'What a fine place for a home! Now let us mark more land. We will clear it while you focus.',
  'Tutorial.desc.1005': 'Look, woodcutters have joined us! They would like to build on the new plot.',
  'Tutorial.desc.1006': 'A building that is well cared for brings in more. Let us level it up!',
  'Tutorial.desc.1006F': 'A building that is well cared for brings in more, also while you focus. Let us level it up!',
  'Tutorial.desc.1007': 'Every land has its goals. When we have reached them all, a new land is waiting.',
  'Tutorial.desc.1007F': 'Every land has its goals. Each time you focus, we come closer to them.',
  'Tutorial.desc.1008': 'There are new settlers at the gate, and they have no roof yet. Let us help them!',
  'Tutorial.desc.1009': 'A traveller has left us a card pack. Every card is a building we can learn.',
  'Tutorial.desc.1010':
    'Our cards, their levels and our gems come along to every new land. Development stays, so what is left of it becomes levels.',
  'Tutorial.desc.1011': 'People tell stories about us. That is Culture, and it opens new paths.',
  'Tutorial.desc.1012': 'The villagers know best what is missing here. Listen to them now and then.',
  'Tutorial.desc.1013': 'We are building as fast as we can. It will not take long!',
  'Tutorial.desc.1014': 'Beyond the hills there are great cities. A scout could find them.',
  'Tutorial.desc.1020': 'We could do with some help. It is easy: put your phone down for a while.',
  'Tutorial.desc.1021': 'See? You put the phone down, and the land is clear. Now we can build on it.',
  'Tutorial.desc.1023': 'The longer you focus, the further we get.',
  'Tutorial.desc.1024': 'You come back, and something has grown. So it will be every day.',
  'Tutorial.desc.1025': 'Take your time. Nobody is in a hurry here.',
  'Tutorial.desc.1026': 'Every plot in this valley has a name by now. What may lie beyond the hills?',
  'Tutorial.desc.1027': 'In strict mode, the rewards are even better.',
  'Tutorial.desc.room': 'New cards need more room.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Tap here to <color=#bbf778><outline color=#2c514f width=2>focus</outline></color>. Time passes in town while you do.',
  'Tutorial.desc.3002':
    'Your <color=#bbf778><outline color=#2c514f width=2>first session</outline></color> is very short: only a few seconds.',
  'Tutorial.desc.3003':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Start]</outline></color> and put the phone down.',
  'Tutorial.desc.3004':
    'Your people are at work while the <color=#bbf778><outline color=#2c514f width=2>time runs</outline></color>. Take a deep breath.',
  'Tutorial.desc.3005':
    'You did it! Tap here for your <color=#bbf778><outline color=#2c514f width=2>rewards</outline></color>.',
  'Tutorial.desc.3006':
    'Let us go back to <color=#bbf778><outline color=#2c514f width=2>town</outline></color> and see what has happened.',
  'Tutorial.desc.3007':
    'Your focus has earned some days. Tap here to let them <color=#bbf778><outline color=#2c514f width=2>pass</outline></color>.',
  'Tutorial.desc.3008':
    'Tap <color=#bbf778><outline color=#2c514f width=2>[Go]</outline></color> and watch your town grow!',
  'Tutorial.desc.3009':
    'The <color=#bbf778><outline color=#2c514f width=2>calendar</outline></color> shows how many days have passed here.',
  'Tutorial.desc.3010':
    '<color=#bbf778><outline color=#2c514f width=2>Strict mode</outline></color> helps you to stay away from your phone.',
  'Tutorial.desc.3011':
    'Turn it on to earn <color=#bbf778><outline color=#2c514f width=2>more rewards</outline></color>.',
  'Tutorial.desc.3012': 'Tap <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color> to continue.',
  'Tutorial.desc.3013':
    'Time for another <color=#bbf778><outline color=#2c514f width=2>focus session</outline></color>. Tap here!',
  'Tutorial.desc.3014': 'Ready? Tap <color=#bbf778><outline color=#2c514f width=2>[Start]</outline></color>!',
  'Tutorial.desc.3015':
    'Put the phone down. Your people <color=#bbf778><outline color=#2c514f width=2>take care</outline></color> of the rest.',
  'Tutorial.desc.3016':
    'Well done! Your <color=#bbf778><outline color=#2c514f width=2>rewards</outline></color> are waiting.',
  'Tutorial.desc.3017':
    'More to do in town? <color=#bbf778><outline color=#2c514f width=2>Focus</outline></color> to move it on.',
  'Tutorial.desc.3018':
    'There are days to <color=#bbf778><outline color=#2c514f width=2>skip</outline></color>. Tap here!',
  'Tutorial.desc.3019':
    'See what has happened in <color=#bbf778><outline color=#2c514f width=2>town</outline></color>. Or stay: one more short session, and you choose the time.',
  'Tutorial.desc.3020':
    'From now on you choose how long. Then tap <color=#bbf778><outline color=#2c514f width=2>[Start]</outline></color>!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Build your first home',
  'TutorialQuest.desc.101F': 'Begin your first home',
  'TutorialQuest.desc.102': 'Clear a new plot',
  'TutorialQuest.desc.102F': 'Mark a plot for clearing',
  'TutorialQuest.desc.103': 'Clear another plot',
  'TutorialQuest.desc.104': 'Build on your new land',
  'TutorialQuest.desc.104F': 'Begin another building',
  'TutorialQuest.desc.105': 'Clear another plot',
  'TutorialQuest.desc.106': 'Build something new',
  'TutorialQuest.desc.107': 'Build the card you drew',
  'TutorialQuest.desc.107F': 'Begin to build the card you drew',
  'TutorialQuest.desc.108': 'Level up a building',
  'TutorialQuest.desc.109': 'Clear more land',
  'TutorialQuest.desc.110': 'Level up a building',
  'TutorialQuest.desc.111': 'Draw a building card',
  'TutorialQuest.desc.112': 'Build a home',
  'TutorialQuest.desc.113': 'Build for gathering',
  'TutorialQuest.desc.114': 'Build for production',
  'TutorialQuest.desc.115': 'Build for business',
  'TutorialQuest.desc.116': 'Build something public',
  'TutorialQuest.desc.117': 'Draw building cards',
  'TutorialQuest.desc.118': 'Clear more land',
  'TutorialQuest.desc.119': 'Level up your buildings',
  'TutorialQuest.desc.120': 'Reach a goal of this land',
  'TutorialQuest.desc.121': 'Level up your buildings',
  'TutorialQuest.desc.121F': 'Level up your buildings',
  'TutorialQuest.desc.122': 'Clear another plot',
  'TutorialQuest.desc.123': 'Build a home for your people',
  'TutorialQuest.desc.124': 'Draw building cards',
  'TutorialQuest.desc.125': 'Level up your buildings',
  'TutorialQuest.desc.126': 'Level up one building',
  'TutorialQuest.desc.127': 'Clear more land',
  'TutorialQuest.desc.128': 'Make a Time Jump',
  'TutorialQuest.desc.129': 'Deliver to a villager',
  'TutorialQuest.desc.130': 'Claim an event',
  'TutorialQuest.desc.131': 'Move on to a new land',
  'TutorialQuest.desc.132': 'Build something new',
  'TutorialQuest.desc.133': 'Level up your Town Hall',
  'TutorialQuest.desc.134': 'Clear more land',
  'TutorialQuest.desc.135': 'Draw building cards',
  'TutorialQuest.desc.136': 'Open the pack of homes',
  'TutorialQuest.desc.137': 'Build something new',
  'TutorialQuest.desc.138': 'Open the new card pack',
  'TutorialQuest.desc.139': 'Reach all goals',
  'TutorialQuest.desc.139F': 'Move on to a new land',
  'TutorialQuest.desc.140': 'Build on your land',
  'TutorialQuest.desc.141': 'Collect what your home has made',
  'TutorialQuest.desc.142': 'Collect what your buildings made',
  'TutorialQuest.desc.143': 'Open the Starter Pack',
  'TutorialQuest.desc.143F': 'Claim a milestone',
  'TutorialQuest.desc.144': 'Clear more land',
  'TutorialQuest.desc.145': 'Claim the reward of a goal',
  'TutorialQuest.desc.146': 'Claim a milestone',
  'TutorialQuest.desc.147': 'Move on to the next land',
  'TutorialQuest.desc.147F': 'Move on to the next land',
  'TutorialQuest.desc.148': 'Draw ten cards at once',
  'TutorialQuest.desc.150': 'Clear more land',
  'TutorialQuest.desc.151': 'Build something new',
  'TutorialQuest.desc.152': 'Settle the whole valley',
  'TutorialQuest.desc.153': 'Clear more land',
  'TutorialQuest.desc.154': 'Open the new card pack',
  'TutorialQuest.desc.155': 'Level up one building',
  'TutorialQuest.desc.156': 'Open the new card pack',
  'TutorialQuest.desc.157': 'Build your new card',
  'TutorialQuest.desc.158': 'Draw another card',
  'TutorialQuest.desc.159': 'Level up one building',
  'TutorialQuest.desc.160': 'Level up your buildings',
  'TutorialQuest.desc.161': 'Level up your buildings',
  'TutorialQuest.desc.162': 'Level up your buildings',
  'TutorialQuest.desc.163': 'Clear another plot',
  'TutorialQuest.desc.164': 'Clear another plot',
  'TutorialQuest.desc.165': 'Open the new card pack',
  'TutorialQuest.desc.166': 'Build your new card',
  'TutorialQuest.desc.167': 'Claim the reward of a goal',
  'TutorialQuest.desc.168': 'Clear more land',
  'TutorialQuest.desc.169': 'Level up one building',
  'TutorialQuest.desc.170': 'Make a Time Jump',
  'TutorialQuest.desc.171': 'Draw ten cards at once',
  'TutorialQuest.desc.172': 'Help a villager',
  'TutorialQuest.desc.173': 'Help your villagers',
  'TutorialQuest.desc.174': 'Clear more land',
  'TutorialQuest.desc.175': 'Claim events',
  'TutorialQuest.desc.176': 'Take a building off the map',
  'TutorialQuest.desc.177': 'Build something better there',
  'TutorialQuest.desc.178': 'Help your villagers',
  'TutorialQuest.desc.179': 'Clear more land',
  'TutorialQuest.desc.180': 'Claim events',
  'TutorialQuest.desc.181': 'Claim the reward of a goal',
  'TutorialQuest.desc.182': 'Claim an event',
  'TutorialQuest.desc.183': 'Send out a scout and hear the news',
  'TutorialQuest.desc.184': 'Level up your buildings',
  'TutorialQuest.desc.185': 'Build something new',
  'TutorialQuest.desc.186': 'Level up your buildings',
  'TutorialQuest.desc.187': 'Clear more land',
  'TutorialQuest.desc.188': 'Level up your buildings',
  'TutorialQuest.desc.189': 'Help your villagers',
  'TutorialQuest.desc.190': 'Build a workshop',
  'TutorialQuest.desc.191': 'Level up your buildings',
  'TutorialQuest.desc.192': 'Send out a scout again',
  'TutorialQuest.desc.201': 'Complete your first focus session',
  'TutorialQuest.desc.202': 'Complete a focus session',
  'TutorialQuest.desc.203': 'Focus while your people clear the land',
  'TutorialQuest.desc.204': 'Complete a focus session',
  'TutorialQuest.desc.205': 'Focus while your people build',
  'TutorialQuest.desc.206': 'Complete focus sessions',
  'TutorialQuest.desc.207': 'Focus once more',
  'TutorialQuest.desc.208': 'Complete focus sessions',
  'TutorialQuest.desc.209': 'Complete focus sessions',
};
