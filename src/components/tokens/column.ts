import { StyleSheet } from 'react-native';

/** The one column in the middle of a wide screen. Calendars and tables take the whole width. */
export const column = StyleSheet.create({
  form: { alignSelf: 'center', width: '100%', maxWidth: 480 },
  page: { alignSelf: 'center', width: '100%', maxWidth: 720 },
});
