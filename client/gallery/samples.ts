/** Words of usual length in languages that are long, full of marks, or without blanks. */
import { AppContext } from '../core/AppContext';

interface Sample {
  tabs: readonly [string, string, string];
  next: string;
  buy: string;
  cancel: string;
  title: string;
  question: string;
  rewards: string;
  received: string;
  note: string;
}

const samples: Readonly<Record<string, Sample>> = {
  en: {
    tabs: ['Cards', 'Materials', 'Items'],
    next: 'Level up',
    buy: 'Explore',
    cancel: 'Cancel',
    title: 'Remove Building',
    question: 'The card goes back to your storage. <color=#5B9F3F>The cell stays yours.</color>',
    rewards: 'Rewards',
    received: 'Received the following rewards',
    note: 'Surrounding bonus',
  },
  de: {
    tabs: ['Gebäudekarten', 'Materialien', 'Gegenstände'],
    next: 'Stufe erhöhen',
    buy: 'Kundschafter aussenden',
    cancel: 'Abbrechen',
    title: 'Gebäude zurücknehmen',
    question:
      'Die Gebäudekarte kehrt in dein Lager zurück, und alle Stufen bleiben erhalten. <color=#5B9F3F>Das Grundstück gehört dir weiterhin.</color>',
    rewards: 'Erhaltene Belohnungen',
    received: 'Du hast die folgenden Belohnungen erhalten und kannst sie sofort verwenden',
    note: 'Nachbarschaftsbonus der Umgebung',
  },
  vn: {
    tabs: ['Thẻ công trình', 'Nguyên liệu', 'Vật phẩm'],
    next: 'Nâng cấp',
    buy: 'Cử người đi thám hiểm',
    cancel: 'Hủy bỏ',
    title: 'Thu hồi công trình',
    question: 'Thẻ sẽ trở về kho của bạn, mọi cấp độ đều được giữ nguyên. <color=#5B9F3F>Ô đất vẫn là của bạn.</color>',
    rewards: 'Phần thưởng',
    received: 'Bạn đã nhận được những phần thưởng sau đây',
    note: 'Điểm thưởng từ vùng xung quanh',
  },
  ja: {
    tabs: ['建物カード', '素材', 'アイテム'],
    next: 'レベルアップ',
    buy: '斥候を派遣する',
    cancel: 'キャンセル',
    title: '建物を撤去する',
    question: '建物カードは倉庫に戻り、レベルはそのまま残ります。<color=#5B9F3F>土地はあなたのものです。</color>',
    rewards: '獲得した報酬',
    received: '次の報酬を受け取りました。すぐに使うことができます。',
    note: '周辺環境によるボーナス',
  },
};

export const sample = (): Sample => samples[AppContext.language] ?? (samples.en as Sample);
