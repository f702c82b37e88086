import type { TextTable } from '../types';

export const health = {
  HEALTH_STATISTICS_TITLE: { ja_jp: '健康状態', en_us: 'Health' },
  HEALTH_STATISTICS_TOTAL: { ja_jp: '合計', en_us: 'Total' },
  HEALTH_STATISTICS_PERSON: { ja_jp: '人', en_us: '' },
  HEALTH_STATISTICS_BELOW_37: { ja_jp: '37℃未満', en_us: 'Less than 37℃' },
  HEALTH_STATISTICS_AROUND_37: { ja_jp: '37℃〜', en_us: '' },
  HEALTH_STATISTICS_ABOVE_37_5: { ja_jp: '37.5℃〜', en_us: '' },
  HEALTH_STATISTICS_NO_SAMPLING: { ja_jp: '検温なし', en_us: 'No data' },
  HEALTH_KID_SYMPTOMS: { ja_jp: '症状', en_us: 'Symptoms' },
  HEALTH_KID_OTHER_SYMPTOM: { ja_jp: 'その他症状', en_us: 'Other symptoms' },
  HEALTH_STATE_FILTER_ALL: { ja_jp: 'すべて', en_us: 'All' },
  HEALTH_STATE_FILTER_ABOVE_37: { ja_jp: '37℃以上', en_us: 'Above 37℃' },
  HEALTH_STATE_FILTER_HAS_SYMPTOM: { ja_jp: '症状あり', en_us: 'Symptoms' },
  HEALTH_STATE_FILTER_NO_HEALTH_RECORD: { ja_jp: '検温なし', en_us: 'No data' },
  HEALTH_RECORD_ISSMIM_LABEL: { ja_jp: 'プール', en_us: '' },
  HEALTH_RECORD_UMSMIM_LABEL: { ja_jp: '不参加理由', en_us: '' },
  HEALTH_RECORD_SWIMMING_LABEL: { ja_jp: '〇（参加）', en_us: '' },
  HEALTH_RECORD_UNSWIMMING_LABEL: { ja_jp: '✖（不参加）', en_us: '' },
  HEALTH_RECORD_SWIM_NO_CHOICE_LABEL: { ja_jp: 'ー（未記入）', en_us: '' },
  HEALTH_STATE_FILTER_ONLY_SWIM: { ja_jp: 'プール参加', en_us: 'Swimming' },
  HEALTH_STATE_FILTER_ONLY_NO_SWIM: { ja_jp: 'プール不参加', en_us: 'No Swimming' },
} satisfies TextTable;
