/*
 * Gives a surface a thin border and the theme's card radius, in a still and a pressable form.
 */
import {compound} from '../internal/compound'
import {Surface, type SurfaceProps} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {useVandra} from '../theme/useVandra'

/**
 * Spread before the caller's props, so a single card can replace the width or colour.
 */
const frame = {borderWidth: 1, borderColor: 'border/active/secondary'} as const

const CardView = (props: SurfaceProps) => <Surface {...frame} borderRadius={useVandra().cardBorderRadius()} {...props} />

const CardPressable = (props: SurfacePressableProps) => (
  <Surface.Pressable {...frame} borderRadius={useVandra().cardBorderRadius()} {...props} />
)

/** The frame around one thing among others. */
export const Card = compound('Card', CardView, {Pressable: CardPressable})
