import { i18nKeys } from '@/i18n';

/** What files are sorted by. */
export const OrderKeyEnum = { CreateDate: 'createDate', Name: 'name', Size: 'size' } as const;
export type OrderKeyEnum = (typeof OrderKeyEnum)[keyof typeof OrderKeyEnum];

/** The folders of the staff, and those in which the features file their attachments. */
export const RootTypeEnum = { Custom: 'custom', System: 'system' } as const;
export type RootTypeEnum = (typeof RootTypeEnum)[keyof typeof RootTypeEnum];

export const QK_FILE_BOX_TAB_VIEW_ROUTES = [
  { key: RootTypeEnum.Custom, title: i18nKeys.QK_FILE_BOX_TAB_CUSTOM },
  { key: RootTypeEnum.System, title: i18nKeys.QK_FILE_BOX_TAB_SYSTEM },
];

export const QK_FILE_BOX_SORT_KEY_LIST = [
  { key: OrderKeyEnum.CreateDate, text: i18nKeys.QK_FILE_BOX_SORT_BY_CREATE_DATE },
  { key: OrderKeyEnum.Name, text: i18nKeys.QK_FILE_BOX_SORT_BY_NAME },
  { key: OrderKeyEnum.Size, text: i18nKeys.QK_FILE_BOX_SORT_BY_SIZE },
];

export const QK_FILE_BOX_SORT_PROPERTY_MAP = {
  createDate: { property: 'createDate', value: 'desc' },
  name: { property: 'name', value: 'asc' },
  size: { property: 'size', value: 'asc' },
} as const satisfies Record<OrderKeyEnum, object>;

/** Between the lines that name the classes which see a file. */
export const QK_FILE_BOX_COC_NAME_NEW_LINE = '\r\n';
