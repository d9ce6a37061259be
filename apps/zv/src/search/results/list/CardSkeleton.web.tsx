import type {CSSProperties} from 'react'
import {useVandra} from '@/design-system/theme/useVandra'

// One element: a long list holds one for each row that is not drawn yet.
/** A card whose facts are not there yet, of the same height and with everything in its place. */
export function CardSkeleton() {
  const color = useVandra().color('fill/neutral/primary')
  return <div aria-hidden style={styleOf(color)} />
}

const BANNER = 64
const DETAILS = 176

const styles: Record<string, CSSProperties> = {}

function styleOf(color: string) {
  const bar = `linear-gradient(${color}, ${color}) no-repeat`
  const line = (bottom: number, width: string) => `${bar} left 16px bottom ${bottom}px / ${width} 16px`
  return (styles[color] ??= {
    margin: '8px 16px',
    // The picture is as high as three quarters of its width.
    paddingBottom: `calc(75% + ${BANNER + DETAILS - 25}px)`,
    border: `1px solid ${color}`,
    borderRadius: 16,
    background: [
      `radial-gradient(circle, ${color} 24px, transparent 24.5px) no-repeat 12px 8px / 48px 48px`,
      `${bar} 72px 25px / 40% 14px`,
      `${bar} 0 ${BANNER}px / 100% calc(100% - ${BANNER + DETAILS}px)`,
      line(132, '45%'),
      line(100, '75%'),
      line(68, '50%'),
      line(36, '60%'),
    ].join(', '),
  })
}
