export const textFont = 'system-ui, sans-serif';
