import { ByBusStatus, BusTag, LeaveContent } from '@/core/records/leave';
import { countRides, groupByStation } from './byBusGroups';
import { getPunchTime, groupItems, hasToukouenn } from './toukouenn';
import type { ByBusKid, ToukouennItem } from './types';

const { Take, NotTake } = ByBusStatus;
const { Go, Leave } = BusTag;

const item = (members: Partial<ToukouennItem> = {}): ToukouennItem => ({
  kid: { id: 1, name: '石井 樹' },
  needBus: true,
  ...members,
});
const announced = (content: LeaveContent, goSchool: ByBusStatus, leaveSchool: ByBusStatus) =>
  item({ leave: { content, byBusDetail: { goSchool, leaveSchool } } });

test.each([
  ['nobody has announced anything', item(), true, true],
  ['the kid is not to ride at all', item({ needBus: false }), false, false],
  ['absent', announced(LeaveContent.Leave_Option_Leave, Take, Take), false, false],
  ['late, home by bus', announced(LeaveContent.Leave_Option_Delay, Take, Take), false, true],
  ['late, fetched', announced(LeaveContent.Leave_Option_Delay, Take, NotTake), false, false],
  ['early', announced(LeaveContent.Leave_Option_Leave_Early, Take, Take), true, false],
  ['another ride', announced(LeaveContent.Leave_Option_Bus, NotTake, Take), false, true],
  [
    'without a word on the bus',
    item({ leave: { content: LeaveContent.Leave_Option_Bus } }),
    true,
    true,
  ],
])('who needs the bus: %s', (_, rider, goes, returns) => {
  const needsBus = (direction: BusTag) => groupItems([rider], direction).needBusItems.length === 1;
  expect([needsBus(Go), needsBus(Leave)]).toEqual([goes, returns]);
});

test('each trip is recorded and timed by itself', () => {
  const rider = item({
    toukouennRecord: { goSchoolStatus: 1, leaveSchoolStatus: 0 },
    punchRecord: { goSchoolPunchTime: '08:31:20', leaveSchoolPunchTime: '' },
  });
  expect([Go, Leave].map((direction) => hasToukouenn(rider, direction))).toEqual([true, false]);
  expect([Go, Leave].map((direction) => getPunchTime(rider, direction))).toEqual([
    '08:31',
    undefined,
  ]);
  expect(hasToukouenn(item(), Go)).toBe(false);
  expect(getPunchTime(item(), Go)).toBeUndefined();
});

const rider = (kidId: number, station?: [id: number, code: number], isByBus?: ByBusStatus) =>
  ({
    kidId,
    goSchool: { isByBus },
    goHome: {},
    goSchoolClubBuStation: station && {
      busStationId: station[0],
      stationName: `駅${station[0]}`,
      code: station[1],
    },
  }) as ByBusKid;

test('the stations follow the tour, and kids without one come first', () => {
  const kids = [
    rider(1, [70, 12], Take),
    rider(2, [80, 7], NotTake),
    rider(3),
    rider(4, [70, 12]),
    // A record without a station in it.
    rider(5, [0, 3]),
  ];
  const groups = groupByStation(kids, '未設定');
  expect(
    groups.map((group) => [group.station.busStationId, group.kids.map((kid) => kid.kidId)]),
  ).toEqual([
    [-1, [3, 5]],
    [80, [2]],
    [70, [1, 4]],
  ]);
  expect(groups[0]?.station.stationName).toBe('未設定');
  expect(countRides(kids, 'goSchool').map(({ ratio }) => ratio)).toEqual([1, 4]);
});
