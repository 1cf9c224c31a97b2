/** What pages are opened with when they are photographed. Each runs in the app; a page not named here needs nothing. */
export const pageArguments: Record<string, () => unknown> = {
  CommonAlert: () => ({
    title: 'Title',
    desc: 'Something to read and to decide.',
    rightBtnLabel: 'Yes',
    leftBtnLabel: 'No',
  }),
  TinyTipsPage: () => ({ text: 'A short remark', hideAfterSeconds: 20 }),
  StickerTipPage: () => ({ title: 'Timber Yard', descList: ['Makes wood', 'and noise'], worldPos: { x: 0, y: 0 } }),
};
