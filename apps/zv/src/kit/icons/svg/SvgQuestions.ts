// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A solid disc with the question mark cut out. The path is centred on (10, 10), so the default
 * canvas of 24 would leave it off centre.
 */
export const SvgQuestions = createSvgIcon(
  'M10 1.88a8.13 8.13 0 1 0 8.13 8.12 8.13 8.13 0 0 0-8.13-8.12zm0 13.12a.94 .94 0 1 1 .94-.94 .94 .94 0 0 1-.94 .94zm.63-3.81v.06a.63 .63 0 0 1-1.25 0v-.62a.63 .63 0 0 1 .62-.63c1.03 0 1.88-.7 1.88-1.56s-.84-1.56-1.88-1.56-1.88 .7-1.88 1.56v.31a.63 .63 0 0 1-1.25 0v-.31c0-1.55 1.4-2.81 3.13-2.81s3.13 1.26 3.13 2.81c0 1.36-1.07 2.49-2.5 2.75z',
  {width: 20, height: 20},
)
