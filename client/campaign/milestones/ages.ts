/** Before it and from then on. */
export type Signs = readonly [far: string, reached: string];
/** With these a new age begins. */
export const AGES: Readonly<Record<string, { spinePath: string; signs: Signs }>> = {
  '105': { spinePath: 'anim/milestone_bronze/Qingtong', signs: ['Icon_Function_05-2x', 'Icon_Function_07-2x'] },
  '110': { spinePath: 'anim/milestone_iron/Tieqi', signs: ['Icon_Function_06-2x', 'Icon_Function_08-2x'] },
};
