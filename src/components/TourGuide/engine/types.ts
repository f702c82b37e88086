import type { ComponentRef, ComponentType, PropsWithChildren, RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** A rectangle on the screen, in points. */
export interface ScreenRect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface HighlightRect {
  left: number;
  top: number;
  width: number;
  height: number;
}

type Corner = 'topLeft' | 'topRight' | 'bottomRight' | 'bottomLeft';

/** How a zone is highlighted, and where its tooltip stands. */
export interface ZoneLook {
  shape?: 'rectangle' | 'circle';
  /** Also narrows the highlight by as much on both sides. */
  borderRadius?: number;
  /** Takes the place of `borderRadius` at single corners. */
  borderRadiusObject?: Partial<Record<Corner, number>>;
  /** Widens the highlight on every side. */
  maskOffset?: number;
  /** Leaves the tooltip where the step before had it. */
  keepTooltipPosition?: boolean;
  /** Puts the tooltip at this distance from the lower edge of the screen. */
  tooltipBottomOffset?: number;
}

export interface TourGuideStep extends ZoneLook {
  /** The zone's number as text, under which the step is registered. */
  name: string;
  order: number;
  text: string;
  /** Gives nothing when the zone never shows. */
  target: { measure: () => Promise<ScreenRect | undefined> };
  wrapper: RefObject<ComponentRef<typeof View> | null>;
  moveIntoView?: () => unknown;
}

export interface TourGuideLabels {
  previous?: string;
  next?: string;
  skip?: string;
  finish?: string;
}

export interface TooltipProps {
  isFirstStep: boolean;
  isLastStep: boolean;
  handleNext: () => void;
  handlePrev: () => void;
  handleStop: () => void;
  currentStep: TourGuideStep;
  labels?: TourGuideLabels;
}

export interface OverlaySettings {
  labels?: TourGuideLabels;
  tooltipComponent?: ComponentType<TooltipProps>;
  tooltipStyle?: StyleProp<ViewStyle>;
  backdropColor?: string;
  /** In milliseconds. */
  animationDuration?: number;
  /** For zones without a value of their own, as is the radius. */
  maskOffset?: number;
  borderRadius?: number;
  /** The app draws behind Android's status bar, so the overlay has to begin there, too. */
  androidStatusBarVisible?: boolean;
  /** A press beside the tooltip ends the tour. */
  dismissOnPress?: boolean;
}

export type GuideWindowProps = PropsWithChildren<{
  label: string;
  isBehindStatusBar: boolean;
  /** For the back key, or escape. */
  onClose: () => void;
}>;
