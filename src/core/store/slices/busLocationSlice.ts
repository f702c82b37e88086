import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The bus whose position this device shares. */
export interface LocatedBus {
  /** Ties together everything that is logged about one sharing. */
  batchId: string;
  id: number;
  direction: 'goSchool' | 'goHome';
  name?: string;
  /** "HH:mm", or empty when sharing has no end of its own. */
  stopTime: string;
  initPosition?: { coords: { latitude: number; longitude: number }; provider?: string };
  initLocationManager?: 'IOSLocationManager' | 'GooglePlayService' | 'AndroidLocationManager';
}

interface BusPosition {
  latitude: number;
  longitude: number;
  provider?: string;
  reportType?: string;
}

export interface BusLocationState {
  bus?: LocatedBus;
  /** The first report, which also tells the direction, has arrived. */
  alreadyReportedRoute: boolean;
  position?: BusPosition;
  /** Epoch milliseconds; for the test builds' display. */
  lastReportTime?: number;
  /** How far (metres) and how often (milliseconds) positions are watched. */
  condition: { meter: number; interval: number };
  isInLocationPage?: boolean;
  /** Of the realtime database. */
  connectionState: boolean;
  stationId?: number;
  stoppedByOverTime?: boolean;
}

const initialState: BusLocationState = {
  alreadyReportedRoute: false,
  condition: { meter: 30, interval: 2000 },
  connectionState: true,
};

export const busLocationSlice = createSlice({
  name: 'busLocation',
  initialState,
  reducers: {
    setLocatedBus(state, { payload }: PayloadAction<LocatedBus>) {
      state.bus = payload;
    },
    setAlreadyReportedRoute(state, { payload }: PayloadAction<boolean>) {
      state.alreadyReportedRoute = payload;
    },
    setCurrentPosition(state, { payload }: PayloadAction<BusPosition | undefined>) {
      state.position = payload;
    },
    setLastReportTime(state, { payload }: PayloadAction<number | undefined>) {
      state.lastReportTime = payload;
    },
    setLocationCondition(state, { payload }: PayloadAction<BusLocationState['condition']>) {
      state.condition = payload;
    },
    setIsInLocationPage(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isInLocationPage = payload;
    },
    setConnectionState(state, { payload }: PayloadAction<boolean>) {
      state.connectionState = payload;
    },
    setStationId(state, { payload }: PayloadAction<number | undefined>) {
      state.stationId = payload;
    },
    setStoppedByOverTime(state, { payload }: PayloadAction<boolean | undefined>) {
      state.stoppedByOverTime = payload;
    },
    stopLocation: ({ condition, connectionState, stoppedByOverTime }) => ({
      ...initialState,
      condition,
      connectionState,
      stoppedByOverTime,
    }),
  },
});
