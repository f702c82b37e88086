/** What the pages of the generic selectors choose from. */
export const sampleItems = ['0', '1', '2', '3', '4'].map((id) => ({
  id,
  name: `item${id}`,
  memo: '=======',
}));

export const sampleTheme = {
  color: 'blue',
  labelColor: 'blue',
  borderColor: '#5e7c85',
  backgroundColor: '#afdfe4',
  selectedBackgroundColor: '#50b7c1',
  unSelectedIconColor: 'blue',
  selectedIconColor: '#ffc20e',
  dropDownIconColor: 'blue',
};

/** Each row brings a line above and one below: two that meet are one. */
export const stackedRow = { marginTop: -1 };
