// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a paper plane heading to the top right; the inner hole is notched by a round-ended stroke,
 * which forms the centre fold.
 */
export const PaperPlaneSendOutline = createIcon(
  'M21.31 2.69a1.5 1.5 0 0 0-1.47-.38l-.01 0-18 5.46a1.5 1.5 0 0 0-.23 2.79l7.96 3.88 3.87 7.95a1.49 1.49 0 0 0 1.36 .86q.06 0 .13-.01a1.49 1.49 0 0 0 1.31-1.07l5.46-18c0 0 0-.01 0-.01a1.5 1.5 0 0 0-.38-1.47zm-6.51 19.05l-.01 .01 0-.01-3.75-7.71 4.5-4.5a.75 .75 0 0 0-1.06-1.06l-4.5 4.5-7.72-3.76-.01 0 .01 0 17.99-5.46z',
)
