// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

export const TooltipPointerDown = createSvgIcon('M6.9 7.5c-.4 .6-1.4 .6-1.8 0l-5.1-7.5h12z', {width: 12, height: 8, scales: true})
