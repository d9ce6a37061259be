// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const CirclePlaceholderOnOutline = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm0 18a8.25 8.25 0 1 1 8.25-8.25 8.26 8.26 0 0 1-8.25 8.25z',
)
