const whole = { allDayCanSet: true, allDayEnable: true };
const halves = {
  morningCanSet: true,
  morningEnable: true,
  afternoonCanSet: true,
  afternoonEnable: true,
};
const nothing = {
  morningCanSet: false,
  morningEnable: false,
  afternoonCanSet: false,
  afternoonEnable: false,
  allDayCanSet: false,
  allDayEnable: false,
  timeUnitCanSet: false,
  timeUnitEnable: false,
  timeUnitInHours: null as number | null,
};
const hours = { timeUnitCanSet: true, timeUnitEnable: true, timeUnitInHours: 1 };

const kinds = [
  { name: '年次有給休暇', shortName: '年休', type: 1, color: 5, ...whole, ...halves, ...hours },
  { name: '代休', shortName: '代休', type: 2, color: 6, ...whole, ...halves },
  { name: '特別休暇', shortName: '特休', type: 3, color: 3, ...whole },
  { name: '子の看護休暇', shortName: '看護', type: 4, color: 4, ...whole, ...halves },
  { name: '介護休暇', shortName: '介護', type: 5, color: 4, ...whole, ...halves },
  { name: '夏季休暇', shortName: '夏季', type: 6, color: 7, ...whole },
  { name: '欠勤', shortName: '欠勤', type: 7, color: 0, ...whole },
  { name: '遅刻', shortName: '遅刻', type: 8, color: 2 },
  { name: '早退', shortName: '早退', type: 9, color: 2 },
  { name: 'リフレッシュ休暇', shortName: 'リフ', type: 99, color: 1, ...whole },
] as const;
const leaveTypes = kinds.map((leaveType, index) => ({
  id: index + 1,
  code: String(index + 1).padStart(2, '0'),
  enable: true,
  ...nothing,
  ...leaveType,
}));

/** How the staff of an institution punch and take leave. */
export function createWorksSetting() {
  return {
    qrCodePunch: true,
    facePunch: true,
    remotePunch: false,
    punchMode: 2,
    labelForStart: '出勤',
    labelForEnd: '退勤',
    labelForRestStart: '休憩開始',
    labelForRestEnd: '休憩終了',
    leaveTypes,
    dailyWorkMinutes: 480,
    shiftPreferenceDeadline: 20,
    shiftPreferenceDeadlineDescription: '翌月分の希望は20日までに入力してください。',
  };
}
