/** Dialogs look like the system's own, whatever the app around them looks like. */
export const dialogColors = {
  card: '#FFFFFF',
  pressed: '#EFEFF3',
  line: '#DADAE0',
  text: '#1B1B1F',
  quietText: '#5A5A66',
  action: '#0B5CD5',
  destructive: '#C4261D',
  shade: 'rgba(0, 0, 0, 0.42)',
  toast: '#2B2B31',
};

export const dialogShadow = '0 8px 28px rgba(0, 0, 0, 0.22)';
