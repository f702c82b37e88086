import {
  ContactBookRecordParentStatus as ParentStatus,
  ContactBookRecordTeacherStatus as TeacherStatus,
} from '@/common/constant/contactBook';
import type { GlyphName } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

/** The entries of the filter above the parents' records. */
export const parentItems = [
  { key: 'All', value: ParentStatus.All, label: i18nKeys.QK_SELECT_ALL },
  {
    key: 'NotCreated',
    value: ParentStatus.NotCreated,
    label: i18nKeys.CONTACT_BOOK_PARENT_STATUS_NOT_CREATE,
  },
  {
    key: 'Submitted',
    value: ParentStatus.Submitted,
    label: i18nKeys.CONTACT_BOOK_PARENT_STATUS_SUBMITTED,
  },
];

/** The same above those of the teachers. */
export const teacherItems = [
  { key: 'All', value: TeacherStatus.All, label: i18nKeys.QK_SELECT_ALL },
  {
    key: 'NotCreated',
    value: TeacherStatus.NotCreated,
    label: i18nKeys.CONTACT_BOOK_TEACHER_STATUS_NOT_CREATE,
  },
  {
    key: 'InProgress',
    value: TeacherStatus.InProgress,
    label: i18nKeys.CONTACT_BOOK_TEACHER_STATUS_IN_PROGRESS,
  },
  {
    key: 'Published',
    value: TeacherStatus.Published,
    label: i18nKeys.CONTACT_BOOK_TEACHER_STATUS_PUBLISHED,
  },
];

interface StatusLook {
  label: string;
  color: string;
  stamp?: GlyphName;
}

/** How each state shows; "all" is none. */
export const statusMap: {
  parent: Partial<Record<ParentStatus, StatusLook>>;
  teacher: Partial<Record<TeacherStatus, StatusLook>>;
} = {
  parent: {
    [ParentStatus.NotCreated]: {
      label: i18nKeys.CONTACT_BOOK_PARENT_STATUS_NOT_CREATE,
      color: colors.icon.disabled,
    },
    [ParentStatus.Submitted]: {
      label: i18nKeys.CONTACT_BOOK_PARENT_STATUS_SUBMITTED,
      color: colors.icon.success,
    },
  },
  teacher: {
    [TeacherStatus.NotCreated]: {
      label: i18nKeys.CONTACT_BOOK_TEACHER_STATUS_NOT_CREATE,
      color: colors.icon.disabled,
    },
    [TeacherStatus.InProgress]: {
      label: i18nKeys.CONTACT_BOOK_TEACHER_STATUS_IN_PROGRESS,
      color: colors.icon.warn,
      stamp: 'zt-making',
    },
    [TeacherStatus.Published]: {
      label: i18nKeys.CONTACT_BOOK_TEACHER_STATUS_PUBLISHED,
      color: colors.ui.green,
      stamp: 'zt-collecting',
    },
  },
};
