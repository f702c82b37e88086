export {
  MultipleTeacherSelector,
  type MultipleTeacherSelectorProps,
  type SelectedTeachersHandle,
} from './MultipleTeacherSelector';
export {
  MultipleTeacherTeamSelector,
  type MultipleTeacherTeamSelectorProps,
} from './MultipleTeacherTeamSelector';
export {
  SingleTeacherSelectorModal,
  type SingleTeacherSelectorModalProps,
} from './SingleTeacherSelectorModal';
