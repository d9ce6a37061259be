// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

export const TooltipPointerUp = createSvgIcon('M5.1 .5c.4-.6 1.4-.6 1.8 0l5.1 7.5h-12z', {width: 12, height: 8, scales: true})
