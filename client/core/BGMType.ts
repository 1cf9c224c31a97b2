/** The two kinds of music; also what the member's records and the server call them. */
export enum BGMType {
  MAIN = 'mainBgm',
  FOCUS = 'whiteNoise',
}
