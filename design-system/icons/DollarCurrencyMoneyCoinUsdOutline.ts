// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a dollar sign inside a ring; the sign is one contour, and its vertical bar shows just as
 * short stubs above and below the S curve.
 */
export const DollarCurrencyMoneyCoinUsdOutline = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm0 18a8.25 8.25 0 1 1 8.25-8.25 8.26 8.26 0 0 1-8.25 8.25zm3.75-6.38a2.63 2.63 0 0 1-2.63 2.63h-.37v.75a.75 .75 0 0 1-1.5 0v-.75h-1.5a.75 .75 0 0 1 0-1.5h3.38a1.13 1.13 0 0 0 0-2.25h-2.25a2.63 2.63 0 0 1 0-5.25h.37v-.75a.75 .75 0 0 1 1.5 0v.75h1.5a.75 .75 0 0 1 0 1.5h-3.38a1.13 1.13 0 0 0 0 2.25h2.25a2.63 2.63 0 0 1 2.63 2.63z',
)
