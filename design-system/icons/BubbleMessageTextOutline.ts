// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BubbleMessageTextOutline = createIcon(
  'M20.25 4.5h-16.5a1.5 1.5 0 0 0-1.5 1.5v15a1.49 1.49 0 0 0 .87 1.36 1.51 1.51 0 0 0 .63 .14 1.49 1.49 0 0 0 .96-.35l.01-.01 3.06-2.64h12.47a1.5 1.5 0 0 0 1.5-1.5v-12a1.5 1.5 0 0 0-1.5-1.5zm-16.5 16.5h0zm16.5-3h-12.75a.75 .75 0 0 0-.49 .18l-3.26 2.82v-15h16.5zm-12-7.5a.75 .75 0 0 1 .75-.75h6a.75 .75 0 0 1 0 1.5h-6a.75 .75 0 0 1-.75-.75zm0 3a.75 .75 0 0 1 .75-.75h6a.75 .75 0 1 1 0 1.5h-6a.75 .75 0 0 1-.75-.75z',
)
