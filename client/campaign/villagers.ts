/** What villagers do on the map. */
export enum NPCSort {
  Walker = 0,
  Logger = 1,
  Hunter = 2,
  Miner = 3,
  Explorer = 4,
  Resident = 5,
}

export enum NPCGender {
  Man = 'man',
  Woman = 'woman',
}
