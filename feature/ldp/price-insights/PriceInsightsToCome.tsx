/*
 * Draws four placeholder blocks of fixed height while the insights load; those lower than 100, the
 * first and the last, are 178 wide, the others get no width of their own.
 */
import {ToCome} from '@/core/loading/ToCome'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'

/** Holds the places of the switch, two comparisons and the button. */
export function PriceInsightsToCome() {
  const {spacing} = useVandra()
  return (
    <ToCome style={{gap: spacing('x4')}}>
      {[52, 100, 100, 40].map((height, index) => (
        <Surface
          key={index}
          aria-hidden
          backgroundColor="fill/neutral/primary"
          borderRadius="medium"
          style={{height, width: height < 100 ? 178 : undefined}}
        />
      ))}
    </ToCome>
  )
}
