/** The most pictures and videos of one moment. */
export const IMAGE_MAX_COUNT = 30;
export const VIDEO_MAX_COUNT = 1;
