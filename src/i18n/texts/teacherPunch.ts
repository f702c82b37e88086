import type { TextTable } from '../types';

export const teacherPunch = {
  TEACHER_PUNCH_QR_CODE_SCAN_TIPS: { ja_jp: '打刻用のQRコードをスキャンしてください。', en_us: 'Please scan the QRCode for Punching' },
  TEACHER_PUNCH_TAB_SCAN_PUNCH: { ja_jp: 'QRコード打刻', en_us: 'QRCode Punch' },
  TEACHER_PUNCH_TAB_REMOTE_PUNCH: { ja_jp: 'リモート打刻', en_us: 'Remote Punch' },
  TEACHER_PUNCH_TAB_PUNCH_RECORD: { ja_jp: '打刻実績', en_us: 'Punch Record' },
  TEACHER_PUNCHED: { ja_jp: '打刻済', en_us: 'Punched' },
  TEACHER_PUNCHED_WORK_YEAR: { ja_jp: '年度', en_us: 'year' },
  TEACHER_PUNCHED_QR_CODE_IS_INVALID_TYPE: { ja_jp: '打刻用のQRコードをスキャンください。', en_us: 'Please scan the QRCode for Punching' },
  TEACHER_PUNCHED_QR_CODE_IS_EXPIRED: { ja_jp: 'スキャンした打刻用のQRコードの有効期間が切れました。', en_us: 'The QRCode for punching has expired.' },
  TEACHER_PUNCHED_QR_CODE_IS_EXPIRED_SUFFIX: { ja_jp: 'まで有効', en_us: 'Valid until' },
  TEACHER_PUNCHED_QR_CODE_NOT_FOUND_IN_INSTITUTION: { ja_jp: 'QRコードを提供する園で教職員が見つかりません。教職員をご確認ください。', en_us: 'No teacher found in the institution that provides the QRCode. Please check the teacher.' },
  TEACHER_PUNCH_ALREADY_EXISTS: { ja_jp: '打刻データが存在しています。', en_us: 'Punch data already exists.' },
  TEACHER_PUNCH_GET_LOCATION_FAILED: { ja_jp: '位置取得に失敗しました。', en_us: 'Failed to get location.' },
  TEACHER_PUNCH_EXPIRED_AFTER_SCAN_QRCODE: { ja_jp: 'QRコードのスキャンから5分以上が経過しました。再度、QRコードをスキャンしてください。', en_us: 'It has been more than 5 minutes since the QR code was scanned. Please scan the QR code again.' },
} satisfies TextTable;
