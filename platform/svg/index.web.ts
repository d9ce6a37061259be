import type {ReactElement} from 'react'
// @ts-expect-error: the browser's toolkit exports it, the shared types don't know it
import {unstable_createElement as createElement} from 'react-native'
import type {SvgElements, SvgProps} from './types'

export type {SvgProps} from './types'

/** The root alone takes the toolkit's props: styles, test ids, accessibility. Drawings stand beside words, so a screen reader passes them by. */
export const Svg = ({style, ...props}: SvgProps): ReactElement =>
  createElement('svg', {'aria-hidden': true, ...props, style: [{flexShrink: 0, position: 'relative'}, style]})

// A browser draws SVG itself: its own elements cost nothing, the phone's library 47 kB.
const element = <Tag extends keyof SvgElements>(tag: Uncapitalize<Tag>) => tag as unknown as SvgElements[Tag]

export const Circle = element<'Circle'>('circle')
export const ClipPath = element<'ClipPath'>('clipPath')
export const Defs = element<'Defs'>('defs')
export const Ellipse = element<'Ellipse'>('ellipse')
export const G = element<'G'>('g')
export const LinearGradient = element<'LinearGradient'>('linearGradient')
export const Mask = element<'Mask'>('mask')
export const Path = element<'Path'>('path')
export const Rect = element<'Rect'>('rect')
export const Stop = element<'Stop'>('stop')
