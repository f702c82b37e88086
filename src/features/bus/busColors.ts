/** Of the glyphs and the bar that tell who rides. */
export const busColors = { takeBus: '#40CEFF', notTakeBus: '#F44040' } as const;
