import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'

/** Glyphs of the listing actions by role. */
export function getIcons() {
  return {
    saved: CONSUMER_ICONS.HeartV2,
    filledSaved: CONSUMER_ICONS.HeartFilledV2,
    hide: CONSUMER_ICONS.HideV2,
    show: CONSUMER_ICONS.HideFilledV2,
    share: CONSUMER_ICONS.ShareV2,
    back: CONSUMER_ICONS.BackV2,
  }
}
