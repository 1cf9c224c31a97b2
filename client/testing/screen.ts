/** Pages on a stage without a screen, in front of the real client and the real server. */
import type { Container } from 'pixi.js';
import { vi } from 'vitest';
import { PageID } from '../core/PageID';
import { advance } from '../engine/clock';
import { nodeAt, Root } from '../engine/node';
import { press } from '../engine/press';
import { worldPos } from '../engine/space';
import { REACTION } from '../engine/touch';
import type { BasePage } from '../framework/BasePage';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { map } from '../map/features';
import { TestClient } from './client';

const { TinyTipsPage, ClaimRewardViewLite, StickerTipPage, TimeJumpResultView } = PageID;

export class TestScreen {
  readonly root = new Root();

  private constructor(readonly client: TestClient) {}

  /** As a new player, or in a campaign of his own with five behind him and a million to spend. */
  static async start({ edition = 'game', isVeteran = true }: { edition?: 'game' | 'focus'; isVeteran?: boolean } = {}) {
    vi.spyOn(i18n, 't').mockImplementation((key) => key);
    const pages = [TinyTipsPage, ClaimRewardViewLite, StickerTipPage, TimeJumpResultView];
    const client = await TestClient.start({ edition, pages, features: map });
    Object.assign(vlt.res, { loadSpine: async () => undefined });
    if (isVeteran) await client.leaveFirstCampaign();
    return new TestScreen(client);
  }

  show<Given extends unknown[], Page extends BasePage>(
    page: Page & { onEnter(...given: Given): void },
    ...given: Given
  ): Page {
    this.root.addChild(page);
    page.onEnter(...given);
    advance(REACTION); // he has seen it
    return page;
  }

  /** A node of the page by its name, or any. */
  async tap(from: Container | undefined, path = '') {
    const node = from && path ? nodeAt(from, path) : from;
    if (!node) throw new Error(`nothing to tap: ${path}`);
    const { x, y } = worldPos(node);
    press(this.root, x, y);
    await this.settle();
  }
  async settle() {
    await this.client.answers();
    await new Promise((next) => setImmediate(next));
    advance(0.1);
  }

  /** The last remark. */
  get said(): string | undefined {
    return this.openedWith<{ text: string }>(TinyTipsPage)?.text;
  }
  /** What another page was last opened with. */
  openedWith<Args>(page: PageID): Args | undefined {
    return Reflect.get(vlt.ui.getPage(page) ?? {}, 'entered')?.at(-1);
  }

  async stop() {
    this.root.destroy();
    await this.client.stop();
  }
}
