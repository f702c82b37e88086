import type { TextTable } from '../types';

export const file = {
  FILE_ACTION_TAKE_PHOTO: { ja_jp: '写真をとる', en_us: 'Take Photo' },
  FILE_ACTION_SELECT_PHOTO: { ja_jp: '写真から選択', en_us: 'Pick up photo' },
  FILE_ACTION_TAKE_VIDEO: { ja_jp: '動画をとる', en_us: 'Take Video' },
  FILE_ACTION_SELECT_VIDEO: { ja_jp: '動画から選択', en_us: 'Pick up video' },
  FILE_ACTION_SELECT_OTHER_FILE: { ja_jp: '他のファイルを選択', en_us: 'More options' },
  FILE_ACTION_SELECT_ALBUM_PHOTO: { ja_jp: 'VAzadeから写真を選択', en_us: 'Select photo from School Album' },
  FILE_ACTION_SELECT_ALBUM_VIDEO: { ja_jp: 'VAzadeから動画を選択', en_us: 'Select video from School Album' },
  FILE_INVALID_IMAGE_SELECTED: { ja_jp: '有効な画像ファイルをご選択ください。', en_us: '' },
  FILE_TURN_SCREEN: { ja_jp: '画面の向きを変える', en_us: 'Turn the screen' },
} satisfies TextTable;
