/*
 * Paints a green bubble with a pale rim, then a white handset over it. Both gradients run from
 * bottom to top in the icon's own units, and the shapes name their own colours, so a caller's
 * `fill` does not recolour them.
 */
import {memo, useId} from 'react'
import {Defs, LinearGradient, Path, Stop, Svg, type SvgProps} from '@/platform/svg'

const BUBBLE = 'M21.75 12a9.75 9.75 0 0 1-14.33 8.61l-3.19 1.06a1.5 1.5 0 0 1-1.9-1.9l1.06-3.19a9.75 9.75 0 1 1 18.36-4.58z'
const HANDSET =
  'M18 14.25a.75 .75 0 0 0-.41-.67l-3-1.5a.75 .75 0 0 0-.75 .05l-1.38 .91a3.8 3.8 0 0 1-1.5-1.5l.92-1.37a.75 .75 0 0 0 .04-.75l-1.5-3a.75 .75 0 0 0-.67-.42 3.75 3.75 0 0 0-3.75 3.75 8.26 8.26 0 0 0 8.25 8.25 3.75 3.75 0 0 0 3.75-3.75z'

/** The WhatsApp mark in its own colours. */
export const WhatsAppIconColor = memo((props: SvgProps) => {
  // Gradients are looked up by id, on the web across the whole page. An id of its own for each
  // mark keeps two marks from using, or losing, each other's gradients.
  const id = useId()
  return (
    <Svg width={24} height={24} {...props}>
      <Defs>
        <LinearGradient id={`${id}bubble`} x1={12} y1={22} x2={12} y2={2} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#20B038" />
          <Stop offset={1} stopColor="#60D66A" />
        </LinearGradient>
        <LinearGradient id={`${id}rim`} x1={12} y1={23} x2={12} y2={1} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#F9F9F9" />
          <Stop offset={1} stopColor="#fff" />
        </LinearGradient>
      </Defs>
      <Path d={BUBBLE} fill={`url(#${id}bubble)`} stroke={`url(#${id}rim)`} strokeWidth={1.5} />
      <Path d={HANDSET} fill="#fff" />
    </Svg>
  )
})
