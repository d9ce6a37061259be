import {paced} from '@/platform/pace'

export const ARROW_BUTTON_SIZE = 40

export enum ArrowButtonType {
  Primary = 'primary',
  Secondary = 'secondary',
  Tertiary = 'tertiary',
}

export const MAX_VISIBLE_DOTS = 7
export const DOT_ITEM_WIDTH = 18

export enum DotSize {
  Small = 4,
  Regular = 8,
}

export enum DotType {
  Active,
  Inactive,
  Small,
}

/** Diameters that the active dot grows to while the carousel moves by itself. */
export const DOT_EXPAND_SCALE = 4

export const DOT_SIZE_ANIMATION_DURATION = paced(200)
export const DOT_SWITCH_ANIMATION_DURATION = paced(500)
/** Time that a page stays before the carousel moves on by itself. */
export const PROGRESS_ANIMATION_DURATION = 3000
/** Time that dots take to follow a new page. */
export const PAGE_ANIMATION_DURATION = paced(350)
