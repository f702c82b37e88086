/** The colours of the windows that a phone's system draws and a browser leaves to us. */
export const colors = {
  main: '#61AAEE',
  destructive: '#F24949',
  text: '#333',
  quietText: '#666',
  quietButton: '#F0F2F5',
  line: '#EBEBEB',
  surface: 'white',
  backdrop: 'rgba(0, 0, 0, 0.4)',
};
