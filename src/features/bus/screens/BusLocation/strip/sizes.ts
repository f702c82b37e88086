export const STATION_VIEW_WIDTH = 120;
export const STATION_VIEW_HEIGHT = 110;
