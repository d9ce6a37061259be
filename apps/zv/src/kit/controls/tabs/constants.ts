export const TAB_HEIGHT_DESIGN = 36
export const TAB_HEIGHT_DESIGN_LARGE = 46
export const MIN_TAB_WIDTH_DESIGN = 124
export const MIN_TAB_WIDTH_DESIGN_LARGE = 174
export const BORDER_RADIUS = 24
/** Height that the home screen keeps free under its content for the floating tabs. */
export const TABBAR_HEIGHT = 32
