import { AppContext } from '../../core/AppContext';
import { Logger } from '../../framework/Logger';

interface GpuInfo {
  gpuType?: string;
  gpuVersion: string;
  /** Above 0; from 1000 on a strong one. */
  gpuScore: number;
}

/** Maker and model of what draws in phones and tablets. */
const GpuMobiles: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  adreno: {
    530: 272,
    540: 384,
    615: 196,
    616: 227,
    618: 316,
    619: 330,
    620: 457,
    630: 509,
    640: 848,
    642: 835,
    650: 1171,
    660: 1460,
    662: 824,
    730: 2596,
    740: 3671,
  },
  apple: { a10: 300, a11: 896, a12: 1100, a13: 1576, a14: 1800, a15: 2725, a16: 3331 },
  mali: { g52: 190, g57: 365, g68: 610, g72: 183, g76: 625, g77: 1258, g78: 1790, g610: 1440, g710: 2319 },
  xclipse: { 920: 1906 },
  immortalis: { g715: 3535 },
};
const DESKTOP = ['intel', 'apple', 'amd', 'radeon', 'nvidia', 'geforce'];
const DESKTOP_SCORE = 5000;

/** How strong the device is, by the name of its graphics chip, else by the size of its screen. */
export function getGpuInfo(renderer = getRenderer(), isMobile = isMobileDevice()): GpuInfo {
  const name = renderer.toLowerCase();
  Logger.d(`renderer: ${name}`);
  const gpuType = (isMobile ? Object.keys(GpuMobiles) : DESKTOP).find((maker) => name.includes(maker));
  const gpuVersion = /[ga]?\d+/.exec(name)?.[0] ?? '';
  const known = isMobile ? GpuMobiles[gpuType ?? '']?.[gpuVersion] : name && DESKTOP_SCORE;
  if (known) return { gpuType, gpuVersion, gpuScore: known };
  const isStrong = isNewer(gpuType, gpuVersion) || hasLargeScreen(gpuType === 'apple');
  return { gpuType, gpuVersion, gpuScore: isStrong ? 1500 : 500 };
}

/** Makers count on: what came after all that we know is no weaker. */
function isNewer(maker = '', model: string) {
  const [series, number] = splitModel(model);
  const known = Object.keys(GpuMobiles[maker] ?? {}).map(splitModel);
  return known.length > 0 && known.every((one) => one[0] === series && one[1] < number);
}
const splitModel = (model: string) => [model.replace(/\d/g, ''), Number(model.replace(/\D/g, ''))] as const;

/** Browsers on Apple's phones keep the model to themselves. */
function hasLargeScreen(isApple: boolean) {
  const { IS_IOS_PLATFORM, VIEW_HEIGHT, VIEW_WIDTH } = AppContext;
  return IS_IOS_PLATFORM || isApple ? VIEW_HEIGHT >= 1160 : VIEW_HEIGHT >= 1070 && VIEW_WIDTH > 2300;
}

/** Empty where nothing is drawn, or where the browser keeps it to itself. */
function getRenderer(): string {
  if (typeof OffscreenCanvas === 'undefined') return '';
  const gl = new OffscreenCanvas(1, 1).getContext('webgl');
  const names = gl?.getExtension('WEBGL_debug_renderer_info');
  const renderer = gl && String(gl.getParameter(names ? names.UNMASKED_RENDERER_WEBGL : gl.RENDERER));
  gl?.getExtension('WEBGL_lose_context')?.loseContext();
  return renderer ?? '';
}

const isMobileDevice = () =>
  AppContext.IS_NATIVE_PLATFORM ||
  (typeof navigator !== 'undefined' && /android|iphone|ipad|mobile/i.test(navigator.userAgent ?? ''));
