import { enumeration } from '../enumeration';
import { textOf } from './described';

export const FeeCalcType = enumeration({
  AzukariCareFee: 1,
  SnackFee: 2,
  AdjustFee: 3,
  SubsidyFee: 4,
  EatFee: 5,
  MilkFee: 6,
});

export const BillNoticeType = enumeration({
  LevyUrge: 1,
  LevyTransferIn: 2,
  LevyTransferOut: 3,
  Apply: 4,
});

export const BillNoticeState = enumeration({ Schedule: 1, Sent: 2 });

export const DepositType = enumeration(
  { Normal: 1, Demand: 2, Other: 9 },
  { getDescription: textOf({ 1: '普通預金', 2: '当座預金', 9: 'その他' }) },
);

export const BankCustomerCodeContentType = enumeration({
  FixedCode: 1,
  ManageNo: 2,
  BailorCode: 3,
  InternalId: 4,
});

export const BankCustomerCodeFillType = enumeration({
  PaddingRightWithZero: 1,
  PaddingLeftWithZero: 2,
  PaddingRightWithSpace: 3,
  PaddingLeftWithSpace: 4,
});

export const PAYMENT_KID_STATUS = enumeration({
  Approving: 1,
  Approved: 2,
  MatchPart: 3,
  MatchFull: 4,
});

/** The type codes of the banks' transfer files. */
export const FD_CREATE_TYPE = enumeration({ TransferIn: 91, TransferOut: 21 });

export const FD_OPERATION_TYPE = enumeration({
  Create: 1,
  Read: 2,
  Delete: 3,
  Restore: 4,
  PermanentlyDelete: 5,
  DeleteFdRead: 6,
  MergedFdRequestSubmit: 7,
  MergedFdRequestCancel: 8,
});

export const StoreGoodsStatus = enumeration({ BeforeSale: 1, InSale: 2, SaleStopped: 4, All: 7 });

export const StoreCategoryPropType = enumeration({ Radio: 1, Bool: 2 });

export const StoreOrderStatus = enumeration(
  { Unconfirm: 1, Confirm: 2, Deliver: 3, Cancel: 4 },
  { getDescription: textOf({ 1: '未確定', 2: '確定済', 3: '交付済', 4: 'キャンセル' }) },
);

export const StoreOrderLevyStatus = enumeration(
  { Confirming: 1, Confirm: 2 },
  { getDescription: textOf({ 1: '確認中', 2: '確認済' }) },
);
