import { afterAll } from 'vitest';
import { stage } from './stage';

/** The window stays open until all other tests are done too, and would draw on all the while. */
afterAll(() => stage.ticker?.stop());
