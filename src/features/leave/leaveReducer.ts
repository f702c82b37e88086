import { createReducer } from '@/core/hooks';
import type { KidBus } from '@/core/records/buses';
import type { CocKid } from '@/core/records/classes';
import {
  type BusTag,
  type ByBusStatus,
  LeaveContent,
  type LeaveBusChoice,
  type LeaveHistoryEntry,
  type LeaveRecord,
} from '@/core/records/leave';
import type { LeaveReason } from '@/core/teacher';
import { computeBusList } from './computeBusList';

type DateField = 'startDate' | 'endDate';

export interface LeaveEditorState {
  enabledReasonList: LeaveReason[];
  selected: {
    /** 0 while no kid is chosen. */
    kidId: number;
    kidName: string;
    /** Only of a new contact. */
    kid?: CocKid;
    startDate: Date;
    endDate: Date;
    content: LeaveContent;
    /** The code of one. */
    reason?: number;
    memo: string;
    byBusState: LeaveBusChoice[];
  };
  history: LeaveHistoryEntry[];
  /** What it sets, and the day on which it opens. */
  datePicker: { isVisible: boolean; value: Date; type: DateField };
}

export const createLeaveForm = (day: Date): LeaveEditorState => ({
  enabledReasonList: [],
  selected: {
    kidId: 0,
    kidName: '',
    startDate: day,
    endDate: day,
    content: LeaveContent.Leave_Option_Leave,
    memo: '',
    byBusState: [],
  },
  history: [],
  datePicker: { isVisible: false, value: day, type: 'startDate' },
});

function adjustReason({ selected, enabledReasonList }: LeaveEditorState) {
  selected.reason ??= enabledReasonList[0]?.code;
}

function adjustSelectedDate({ selected }: LeaveEditorState) {
  if (selected.startDate > selected.endDate) selected.endDate = selected.startDate;
}

export const leaveActionConfig = {
  initLeaveDetail(state: LeaveEditorState, leave: LeaveRecord) {
    state.history = leave.history ?? [];
    Object.assign(state.selected, {
      kidId: leave.kidId,
      kidName: leave.kidName,
      startDate: new Date(leave.leaveStartDate),
      endDate: new Date(leave.leaveEndDate),
      content: leave.content,
      reason: leave.reason ?? undefined,
      memo: leave.memo ?? '',
    });
    adjustReason(state);
  },
  initBusInfo(
    { selected }: LeaveEditorState,
    { kidBuses, choices }: { kidBuses: KidBus[]; choices: LeaveBusChoice[] },
  ) {
    selected.byBusState = computeBusList(choices, kidBuses);
  },
  initReasonList(state: LeaveEditorState, reasons: LeaveReason[]) {
    state.enabledReasonList = reasons;
    adjustReason(state);
  },
  showDatePicker({ selected, datePicker }: LeaveEditorState, type: DateField) {
    Object.assign(datePicker, { type, value: selected[type], isVisible: true });
  },
  confirmDatePicker(state: LeaveEditorState, date: Date) {
    state.selected[state.datePicker.type] = date;
    state.datePicker.isVisible = false;
    adjustSelectedDate(state);
  },
  cancelDatePicker({ datePicker }: LeaveEditorState) {
    datePicker.isVisible = false;
  },
  setKid({ selected }: LeaveEditorState, kid: CocKid) {
    Object.assign(selected, { kidId: kid.id, kidName: kid.name, kid });
  },
  setContent({ selected }: LeaveEditorState, content: LeaveContent) {
    selected.content = content;
  },
  setReason({ selected }: LeaveEditorState, reason: number) {
    selected.reason = reason;
  },
  setMemo({ selected }: LeaveEditorState, memo: string) {
    selected.memo = memo;
  },
  updateByBusState(
    { selected }: LeaveEditorState,
    { busId, busTag, byBus }: { busId: number; busTag: BusTag; byBus: ByBusStatus },
  ) {
    const bus = selected.byBusState.find((choice) => choice.busId === busId);
    const ride = bus?.byBusList.find(({ tag }) => tag === busTag);
    if (ride) ride.isByBus = byBus;
  },
};

export const leaveReducer = createReducer(leaveActionConfig);
