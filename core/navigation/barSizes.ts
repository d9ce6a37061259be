import type {ViewStyle} from 'react-native'

/** The status bar and full-screen modals are drawn translucent. */
export const STATUS_BAR_TRANSLUENT = true

/** A header's row, its buttons and title in the middle. */
export const HEADER_HEIGHT = 68
/** Where it begins: the status bar has some room to spare below it, so that titles stand at one height on every screen. */
export const headerTop = (insetTop: number) => Math.max(insetTop - 8, 0)

/** The ring around what has the focus. */
const RING = 8

/** For a list whose top lies below a header of that height: what the keyboard of a browser reaches doesn't end up there. */
export const clearOfHeader = (height: number) => ({scrollPaddingTop: height + RING}) as ViewStyle
/** For what takes the focus in a header that the list itself holds: the browser needn't scroll to bring it into sight. */
export const heldInSight = {scrollMarginTop: -200} as ViewStyle

export const TAB_BAR_HEIGHT = 61
export const TAB_BAR_ICON_SIZE = 24
/** Added to the height of the tab bar below screens inside the tabs. */
export const TAB_BAR_BOTTOM_INSET = 28
export const TAB_BAR_SHADOW_TIMING = 300
export const SHADOW_OPACITY = 0.1
