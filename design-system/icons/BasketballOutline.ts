// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BasketballOutline = createIcon(
  'M21 4.5h-18a1.5 1.5 0 0 0-1.5 1.5v12a1.5 1.5 0 0 0 1.5 1.5h18a1.5 1.5 0 0 0 1.5-1.5v-12a1.5 1.5 0 0 0-1.5-1.5zm0 10.5h-.75a3 3 0 0 1 0-6h.75zm-18-6h.75a3 3 0 0 1 0 6h-.75zm0 7.5h.75a4.5 4.5 0 0 0 0-9h-.75v-1.5h8.25v12h-8.25zm18 1.5h-8.25v-12h8.25v1.5h-.75a4.5 4.5 0 0 0 0 9h.75v1.5z',
)
