// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid disc with a question mark cut out; the dot and the hook are separate contours
 * running opposite to the disc, so both become holes.
 */
export const QuestionmarkFaqHelpQuestionaireFill = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm0 15.75a1.13 1.13 0 1 1 1.13-1.13 1.13 1.13 0 0 1-1.13 1.13zm.75-4.57v.07a.75 .75 0 0 1-1.5 0v-.75a.75 .75 0 0 1 .75-.75c1.24 0 2.25-.84 2.25-1.87s-1.01-1.88-2.25-1.88-2.25 .84-2.25 1.88v.37a.75 .75 0 0 1-1.5 0v-.37c0-1.86 1.68-3.38 3.75-3.38s3.75 1.51 3.75 3.38c0 1.63-1.29 2.99-3 3.3z',
)
