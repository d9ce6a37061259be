// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a tower crane: one contour traces the mast, the boom and the hanging hook, then three
 * holes open up the mast and leave its crossbars filled.
 */
export const NewProjectDeveloperOutline = createIcon(
  'M22.5 7.5h-12.29l-2.04-4.09a.75 .75 0 0 0-.67-.41h-3a.75 .75 0 0 0-.75 .75v3.75h-1.5a.75 .75 0 0 0 0 1.5h1.5v10.5h-1.5a.75 .75 0 0 0 0 1.5h9.75a.75 .75 0 0 0 0-1.5h-1.5v-10.5h9v8.25h-1.5v-.75a.75 .75 0 0 0-1.5 0v.75a1.5 1.5 0 0 0 1.5 1.5h1.5a1.5 1.5 0 0 0 1.5-1.5v-8.25h1.5a.75 .75 0 0 0 0-1.5zm-17.25-3h1.79l1.5 3h-3.29zm0 15v-4.5h3.75v4.5zm3.75-6h-3.75v-4.5h3.75z',
)
