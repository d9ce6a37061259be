export const HEIGHT = 48
export const BORDER_RADIUS = 10
export const INPUT_NATIVE_ID = 'search-bar-accessory'
