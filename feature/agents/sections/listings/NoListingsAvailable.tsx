/*
 * Draws the picture for an empty list of listings in theme colours. Later paths cover earlier
 * ones, so the cross has to come after the filled house to stay visible.
 */
import {useVandra} from '@/design-system/theme/useVandra'
import {G, Path, Svg} from '@/platform/svg'

/** A house with a cross. */
export function NoListingsAvailable() {
  const {color} = useVandra()
  const ink = color('icon/inactive/primary')
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80">
      <G fill="none" strokeLinecap="round" strokeLinejoin="round">
        <Path d="M17 33v34h46V33L40 14z" fill={color('fill/neutral/primary')} stroke={ink} strokeWidth={3} />
        <Path d="M9 38l31-26 31 26" stroke={ink} strokeWidth={5} />
        <Path d="M32 40l16 16M48 40L32 56" stroke={color('icon/active/secondary')} strokeWidth={4} />
      </G>
    </Svg>
  )
}
