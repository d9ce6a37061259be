// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BowlingOutline = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm0 18a8.25 8.25 0 1 1 8.25-8.25 8.26 8.26 0 0 1-8.25 8.25zm1.5-9.38a1.13 1.13 0 1 1-1.13-1.12 1.13 1.13 0 0 1 1.13 1.13zm1.88-1.12a1.13 1.13 0 1 1 1.12-1.12 1.13 1.13 0 0 1-1.13 1.12zm1.87 2.63a1.13 1.13 0 1 1-1.13-1.13 1.13 1.13 0 0 1 1.13 1.13z',
)
