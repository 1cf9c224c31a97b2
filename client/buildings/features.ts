import { BuildingController } from './BuildingController';

/** For `provide`. */
export const buildings = { BuildingController };
