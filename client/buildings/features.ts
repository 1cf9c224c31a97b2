import { BuildingController } from './BuildingController';

export const buildings = { BuildingController };

type Buildings = typeof buildings;

declare module '../core/Features' {
  interface Features extends Buildings {}
}
