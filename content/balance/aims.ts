/** Tells whether an aim is met; a missed one makes the whole run fail. */
export function check(aim: string, isMet: boolean, value: string | number) {
  if (!isMet) process.exitCode = 1;
  console.log(isMet ? 'met   ' : 'MISSED', aim, `(${value})`);
}
