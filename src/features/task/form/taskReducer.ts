import { getDateStart } from '@/common/dates';
import { getNewValue, type NewValue } from '@/common/getNewValue';
import { createReducer } from '@/core/hooks';
import type { TaskAttachment } from '@/features/attachments';
import { getCompactContent } from '../taskText';
import type { RelatedItemInfo, TaskExtra, TaskForwardInfo, TaskRecord } from '../types';
import { keepChanges } from './refill';

interface Named {
  id: number;
  name: string;
}

type ToType = 'team' | 'staff';

export interface TaskFormState {
  /** Files are on their way. */
  fileOperating: boolean;
  isChanged: boolean;
  /** Where the cursor stands in the text. */
  textSelection: { start: number; end: number };
  /** Of the day and the time until which the task is important. */
  datePicker: { visible: boolean; type: 'date' | 'time' };
  /** The other list of receivers is kept, but not sent. */
  toType: ToType;
  selected: {
    content: string;
    attachments: TaskAttachment[];
    openMarkDone: boolean;
    sendTaskEmail: boolean;
    isTop: boolean;
    topExpiredDate: Date;
    staffList: Named[];
    teamList: Named[];
    relatedItem?: RelatedItemInfo | null;
    extra?: TaskExtra | null;
  };
}

export const createTaskForm = (isFromRelated: boolean): TaskFormState => ({
  fileOperating: false,
  isChanged: false,
  textSelection: { start: 0, end: 0 },
  datePicker: { visible: false, type: 'date' },
  toType: 'team',
  selected: {
    content: '',
    attachments: [],
    openMarkDone: isFromRelated,
    sendTaskEmail: false,
    isTop: false,
    topExpiredDate: new Date(),
    staffList: [],
    teamList: [],
  },
});

function getDefaultExpiry(): Date {
  const day = getDateStart(new Date());
  day.setDate(day.getDate() + 3);
  return day;
}

function chooseToType(state: TaskFormState) {
  const { teamList, staffList } = state.selected;
  state.toType = teamList.length === 0 && staffList.length > 0 ? 'staff' : 'team';
}

export const taskActionConfig = {
  initTaskDetail(state: TaskFormState, task: TaskRecord) {
    Object.assign(state.selected, {
      content: getCompactContent(task.Content),
      attachments: task.Attachments,
      staffList: task.TargetByStaff.map(({ StaffId, StaffName }) => ({
        id: StaffId,
        name: StaffName,
      })),
      teamList: task.teacherTeams.map(({ teamId, name }) => ({ id: teamId, name })),
      relatedItem: task.RelatedItem,
      extra: task.extra,
      isTop: task.isTop ?? false,
      topExpiredDate: task.topExpiredDate ? new Date(task.topExpiredDate) : getDefaultExpiry(),
    });
    chooseToType(state);
  },
  /** The creator's name has to be a text that can be shown. */
  initForwardTaskDetail(state: TaskFormState, forward?: TaskForwardInfo) {
    if (!forward) return;
    const { Creator, Content, Attachments, RelatedItem, extra, isAutCreate } = forward;
    Object.assign(state.selected, {
      content: `//@${Creator.StaffName}:${getCompactContent(Content)}`,
      attachments: Attachments,
      staffList: isAutCreate ? [] : [{ id: Creator.StaffId, name: Creator.StaffName }],
      relatedItem: RelatedItem,
      extra,
      topExpiredDate: getDefaultExpiry(),
    });
    chooseToType(state);
  },
  setFileOperating(state: TaskFormState, isOperating: boolean) {
    state.fileOperating = isOperating;
  },
  setContent({ selected }: TaskFormState, content: NewValue<string>) {
    selected.content = getNewValue(selected.content, content);
  },
  setAttachments({ selected }: TaskFormState, attachments: NewValue<TaskAttachment[]>) {
    selected.attachments = getNewValue(selected.attachments, attachments);
  },
  setOpenMarkDone({ selected }: TaskFormState, isOpen: boolean) {
    selected.openMarkDone = isOpen;
  },
  setSendMail({ selected }: TaskFormState, isSent: boolean) {
    selected.sendTaskEmail = isSent;
  },
  setIsTop({ selected }: TaskFormState, isTop: boolean) {
    selected.isTop = isTop;
    if (isTop) selected.topExpiredDate = getDefaultExpiry();
  },
  openDatePicker(state: TaskFormState, type: 'date' | 'time') {
    state.datePicker = { visible: true, type };
  },
  confirmDatePicker({ selected, datePicker }: TaskFormState, date: Date) {
    selected.topExpiredDate = date;
    datePicker.visible = false;
  },
  cancelPicker({ datePicker }: TaskFormState) {
    datePicker.visible = false;
  },
  setRelatedItem({ selected }: TaskFormState, item: RelatedItemInfo) {
    selected.relatedItem = item;
  },
  setExtra({ selected }: TaskFormState, extra: TaskExtra) {
    selected.extra = extra;
  },
  setToType(state: TaskFormState, toType: ToType) {
    state.toType = toType;
  },
  setTeamList({ selected }: TaskFormState, teams: Named[]) {
    selected.teamList = teams;
  },
  setTargetByStaff({ selected }: TaskFormState, staff: NewValue<Named[]>) {
    selected.staffList = getNewValue(selected.staffList, staff);
  },
  setTextSelection(state: TaskFormState, selection: { start: number; end: number }) {
    state.textSelection = selection;
  },
  /** Completes an "@" with the name, and makes its bearer a receiver. */
  confirmStaffSingleSelector(state: TaskFormState, { id, name }: Named) {
    const { selected, textSelection } = state;
    const { start } = textSelection;
    selected.content = selected.content.slice(0, start) + name + selected.content.slice(start);
    state.textSelection = { start: start + name.length, end: start + name.length };
    if (!selected.staffList.some((member) => member.id === id)) {
      selected.staffList.push({ id, name });
    }
  },
};

const reduce = createReducer(taskActionConfig);

export const taskReducer = keepChanges(reduce);
