/** Colours of the labels; names that end in Ol are outlines. */
export const Global = {
  font: {
    desc: '#643d3d',
    white: '#FFFFFF',
    blackOl: '#46404E',
    blackOl2: '#3E324F',
    title: '#FEF1E3',
    titleOl: '#302C3E',
    brownOl: '#8D6B40',
    red: '#FF9064',
    redOl: '#8C0404',
    red02: '#F36B6D',
    green: '#BBF778',
    greenOl: '#2C514F',
    gray: '#B8B8B8',
    grayOl: '#66616E',
    gold: '#FACF4D',
    goldOl: '#79381E',
  },
};
