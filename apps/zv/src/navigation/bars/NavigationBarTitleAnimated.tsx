/*
 * Shows a title and subtitle that stay mounted while the subtitle is hidden: the title slides down
 * and the subtitle fades, both by style transitions. The subtitle is split in two texts, so that a
 * long list of places is cut with an ellipsis while the count after it stays readable.
 */
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {TransitionText, TransitionView} from '@/design-system/internal/Transition'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {paced} from '@/platform/pace'
import {useLocale} from '@zv/base/hooks/useLocale'
import {MOST_GROWTH, type NavigationBarTitleProps, useTitleSize} from './NavigationBarTitle'

/**
 * Shared by the slide and the fade, so that both take equally long.
 */
const MOVE_MS = paced(300)
/** How far the title slides into the room of a hidden subtitle. */
const TITLE_SHIFT = 10

interface NavigationBarTitleAnimatedProps extends NavigationBarTitleProps {
  /**
   * Hides the subtitle from sight and from screen readers, but it keeps its room, so the bar's
   * height doesn't jump.
   */
  hideSubtitle?: boolean
}

/** A title whose subtitle comes and goes. */
export function NavigationBarTitleAnimated({
  title,
  subtitle = '',
  hideSubtitle = false,
  textColor = 'text/active/primary',
  id,
}: NavigationBarTitleAnimatedProps) {
  const {typography, color, spacing} = useVandra()
  const {t} = useLocale()
  // The stricter limit holds even while the subtitle is hidden; otherwise the title would change
  // size during the move.
  const size = useTitleSize(MOST_GROWTH.withSubtitle)
  // Translating the count with a 0 in it shows how the current language words it, and splitCount
  // looks for that wording in the subtitle.
  const [places, count] = splitCount(subtitle, t('filter_search_selected', {selection: '', number: 0}))
  return (
    <View>
      <TransitionText
        role="heading"
        aria-level={1}
        maxFontSizeMultiplier={MOST_GROWTH.withSubtitle}
        numberOfLines={1}
        transition={{transform: MOVE_MS}}
        style={[typography(size), {color: color(textColor), transform: [{translateY: hideSubtitle ? TITLE_SHIFT : 0}]}]}
        {...injectViewId(id)}
      >
        {title}
      </TransitionText>
      <TransitionView
        aria-hidden={hideSubtitle}
        transition={{opacity: MOVE_MS}}
        style={[styles.subtitle, {marginTop: spacing('x1'), opacity: hideSubtitle ? 0 : 1}]}
      >
        <Text
          typography="caption/xs"
          color={textColor}
          numberOfLines={1}
          maxFontSizeMultiplier={MOST_GROWTH.withSubtitle}
          style={styles.places}
        >
          {places}
        </Text>
        <Text typography="caption/xs" color={textColor} maxFontSizeMultiplier={MOST_GROWTH.withSubtitle} style={styles.count}>
          {count}
        </Text>
      </TransitionView>
    </View>
  )
}

/** "Bedok, Bishan + 3 more" as its places, which may be cut, and the count, which stays in sight. `none` is what a count of 0 would read. */
export function splitCount(text: string, none: string): [places: string, count: string] {
  // With a `none` of " + 0 more", before is " + " and after is " more".
  const [before, after] = none.split('0')
  // The last match counts, as a place's name could hold the same characters. In "Bedok, Bishan + 3
  // more" it is found at 13, which leaves " + 3 more". With no match the index is -1 and one
  // character is left, which fails the digit test below.
  const count = text.slice(text.lastIndexOf(before))
  // Only digits may stand between the two parts: here slice(3, 9 - 5) gives "3", so the result is
  // "Bedok, Bishan" and " + 3 more". A text that doesn't fit, or a wording that starts with its
  // number, comes back whole with an empty count.
  const isCount = before && count.endsWith(after) && /^\d+$/.test(count.slice(before.length, count.length - after.length))
  return isCount ? [text.slice(0, -count.length), count] : [text, '']
}

/**
 * The places give way when room runs out, the count doesn't.
 */
const styles = StyleSheet.create({
  subtitle: {flexDirection: 'row'},
  places: {flexShrink: 1},
  count: {flexShrink: 0},
})
