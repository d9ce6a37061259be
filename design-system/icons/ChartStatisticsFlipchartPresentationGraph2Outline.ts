// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ChartStatisticsFlipchartPresentationGraph2Outline = createIcon(
  'M20.25 3.75h-7.5v-1.5a.75 .75 0 0 0-1.5 0v1.5h-7.5a1.5 1.5 0 0 0-1.5 1.5v11.25a1.5 1.5 0 0 0 1.5 1.5h3.69l-2.03 2.53a.75 .75 0 0 0 1.18 .94l2.77-3.47h5.28l2.77 3.47a.75 .75 0 1 0 1.18-.94l-2.03-2.53h3.69a1.5 1.5 0 0 0 1.5-1.5v-11.25a1.5 1.5 0 0 0-1.5-1.5zm0 12.75h-16.5v-11.25h16.5v11.25zm-10.5-5.25v2.25a.75 .75 0 0 1-1.5 0v-2.25a.75 .75 0 0 1 1.5 0zm3-1.5v3.75a.75 .75 0 0 1-1.5 0v-3.75a.75 .75 0 0 1 1.5 0zm3-1.5v5.25a.75 .75 0 0 1-1.5 0v-5.25a.75 .75 0 0 1 1.5 0z',
)
