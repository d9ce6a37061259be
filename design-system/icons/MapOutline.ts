// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a folded map from three panel holes; the middle one slants opposite to its neighbours, and
 * the filled strips between them read as folds.
 */
export const MapOutline = createIcon(
  'M21.46 4.66a.75 .75 0 0 0-.64-.14l-5.73 1.44-5.75-2.88a.75 .75 0 0 0-.52-.06l-6 1.5a.75 .75 0 0 0-.57 .73v13.5a.75 .75 0 0 0 .93 .73l5.73-1.43 5.75 2.87a.76 .76 0 0 0 .34 .08 .75 .75 0 0 0 .18-.02l6-1.5a.75 .75 0 0 0 .57-.73v-13.5a.75 .75 0 0 0-.29-.59zm-11.71 .3l4.5 2.25v11.83l-4.5-2.25zm-6 .88l4.5-1.13v11.95l-4.5 1.13zm16.5 12.32l-4.5 1.13v-11.95l4.5-1.13z',
)
