export const HEIGHT = 48
export const BORDER_RADIUS = 10
