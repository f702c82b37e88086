/** From north to south. */
export const BUS_STATIONS = [
  { name: '北公園前', latitude: 35.6981234, longitude: 139.7702315 },
  { name: '図書館前', latitude: 35.6962107, longitude: 139.7731842 },
  { name: '三丁目', latitude: 35.6944518, longitude: 139.7695226 },
  { name: 'ひだまり園', latitude: 35.6921093, longitude: 139.7718407 },
  { name: '市民病院', latitude: 35.6903377, longitude: 139.7749651 },
  { name: '商店街入口', latitude: 35.6884962, longitude: 139.7707138 },
  { name: '川沿い団地', latitude: 35.6862745, longitude: 139.7737529 },
  { name: '南駅前', latitude: 35.6843186, longitude: 139.7712064 },
] as const;
