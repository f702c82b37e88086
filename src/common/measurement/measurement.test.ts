import {
  ChartOption,
  chartDefaultOption,
  formatDecimalAge,
  headPercentileDataList,
  heightReferenceDataList,
  kaupIndex,
  weightPercentileDataList,
} from '.';

const BIRTHDAY = '2018-05-01';
const chart = (...args: ConstructorParameters<typeof ChartOption>) => new ChartOption(...args);

test('a chart without measurements shows the reference lines of the gender', () => {
  const { series, xAxis, yAxis, grid } = chart('weight', 'girl', BIRTHDAY, []).getOption();
  expect(series.map(({ name, data }) => [name, data.length, data[0], data.at(-1)])).toEqual([
    ['参照線', 23, [0, 3.05], [6, 15.52]],
    ['参照線', 23, [0, 3.91], [6, 19.53]],
    ['参照線', 23, [0, 4.74], [6, 27.01]],
    ['体重', 0, undefined, undefined],
  ]);
  expect([xAxis.min, xAxis.max, yAxis.min, yAxis.max]).toEqual([0, 6, 0, 30]);
  expect(yAxis.name).toBe('体重（kg）');
  expect(grid).toEqual({});
});

test.each([
  ['height', heightReferenceDataList, 72],
  ['weight', weightPercentileDataList, 72],
  ['head circumference', headPercentileDataList, 30],
])(
  'the reference values of %s rise with age and from percentile to percentile',
  (_, rows, last) => {
    expect(rows.at(-1)?.month).toBe(last);
    for (const gender of ['boy', 'girl'] as const) {
      let younger = Array<number>(7).fill(0);
      for (const { month, data } of rows) {
        const { P3, P10, P25, P50, P75, P90, P97 } = data[gender];
        const values = [P3, P10, P25, P50, P75, P90, P97];
        const rising = values.every(
          (value, i) => value > (younger[i] ?? 0) && value > (values[i - 1] ?? 0),
        );
        expect({ month, gender, rising }).toEqual({ month, gender, rising: true });
        younger = values;
      }
    }
  },
);

test.each([
  ['height', 131.2, [30, 132]],
  ['height', 28.4, [28, 130]],
  ['weight', 2.4, [0, 30]],
  ['chestCircumference', 50.5, [0, 51]],
] as const)('a %s of %d is on the chart', (type, value, range) => {
  const { yAxis } = chart(type, 'boy', BIRTHDAY, [{ measureDate: BIRTHDAY, value }]).getOption();
  expect([yAxis.min, yAxis.max]).toEqual(range);
});

test('the age axis grows with the kid', () => {
  const measures = [{ measureDate: '2025-07-01', value: 16.25 }];
  const { series, xAxis, tooltip } = chart('kaupIndex', 'boy', BIRTHDAY, measures).getOption();
  expect(xAxis.max).toBe(8);
  expect(series).toHaveLength(1);
  const [[age, value] = [0, 0]] = series[0]?.data ?? [];
  expect(
    tooltip.formatter([
      { seriesName: '参照線', value: [7, 1] },
      { seriesName: 'カウプ指数', value: [age, value] },
    ]),
  ).toBe('16.25（7歳2ヶ月）');
});

test('labels carry what people read', () => {
  const measures = [{ measureDate: '2021-07-01', value: 95.2 }];
  const { series, tooltip, yAxis } = chart('height', 'boy', BIRTHDAY, measures).getOption();
  const point = series.at(-1)?.data[0] ?? [0, 0];
  expect(series.map(({ lineStyle }) => 'type' in lineStyle && lineStyle.type)).toEqual([
    'dashed',
    'solid',
    'dashed',
    false,
  ]);
  expect(series[3]?.endLabel).toMatchObject({ show: true });
  expect(series[3]?.endLabel.formatter({ value: point })).toBe('95.2cm');
  expect(tooltip.formatter([{ seriesName: '身長', value: point }])).toBe('95.2cm（3歳2ヶ月）');
  expect([30, 12.34].map(yAxis.axisLabel.formatter)).toEqual(['30', '12.3']);
});

test('a caller may replace members, and the default stays as it is', () => {
  const before = JSON.stringify(chartDefaultOption);
  const option = chart('height', 'boy', BIRTHDAY, []).getOption({
    gridStyle: { left: 8 },
    legendStyle: { top: 4 },
    extendOption: { title: { text: 'はな' } },
    showEndLabel: false,
  });
  expect(option).toMatchObject({
    grid: { left: 8 },
    legend: { top: 4, left: 0 },
    title: { text: 'はな' },
  });
  expect(option.series.map(({ endLabel }) => endLabel.show)).toEqual([false, false, false, false]);
  option.xAxis.splitLine.lineStyle.color = 'red';
  expect(JSON.stringify(chartDefaultOption)).toBe(before);
});

test('ages and the Kaup index as people read them', () => {
  expect([0, 0.5, 2.5, 3, 1.96].map((age) => formatDecimalAge(age))).toEqual([
    '0歳',
    '6ヶ月',
    '2歳6ヶ月',
    '3歳',
    '2歳',
  ]);
  expect(formatDecimalAge(1.5, '才')).toBe('1才6ヶ月');
  expect([kaupIndex(16, 100), kaupIndex(0, 100)]).toEqual(['16.00', null]);
});
