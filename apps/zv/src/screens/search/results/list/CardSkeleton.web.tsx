import type {CSSProperties} from 'react'
import {useVandra} from '@/design-system/theme/useVandra'

/** A card whose facts are not there yet, of the same height and with everything in its place. */
export function CardSkeleton() {
  const color = useVandra().color('fill/neutral/primary')
  return <div aria-hidden style={skeletonOf(color)} />
}

export const BANNER = 64
export const DETAILS = 176

/** Each line's distance from the card's foot, and its width. */
const lines = {price: [132, '45%'], facts: [100, '75%'], title: [68, '50%'], address: [36, '60%']} as const

// One element for all of it.
export function skeletonOf(color: string, shown = Object.keys(lines) as (keyof typeof lines)[]): CSSProperties {
  const bar = `linear-gradient(${color}, ${color}) no-repeat`
  return {
    position: 'relative',
    margin: '8px 16px',
    // The picture is as high as three quarters of its width.
    paddingBottom: `calc(75% + ${BANNER + DETAILS - 25}px)`,
    border: `1px solid ${color}`,
    borderRadius: 16,
    background: [
      `radial-gradient(circle, ${color} 24px, transparent 24.5px) no-repeat 12px 8px / 48px 48px`,
      `${bar} 72px 25px / 40% 14px`,
      `${bar} 0 ${BANNER}px / 100% calc(100% - ${BANNER + DETAILS}px)`,
      ...shown.map(line => `${bar} left 16px bottom ${lines[line][0]}px / ${lines[line][1]} 16px`),
    ].join(', '),
  }
}
