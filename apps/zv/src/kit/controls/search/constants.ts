export const HEIGHT = 48
export const BORDER_RADIUS = 10
export const CANCEL_ICON_HIT_SLOP = {top: 12, left: 12, right: 12, bottom: 12}
export const INPUT_NATIVE_ID = 'search-bar-accessory'
