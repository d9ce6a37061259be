/*
 * Draws what looks like a search field but is a button: a tap logs an event and pushes the search
 * screen, and nothing is typed here. The two exported functions tell the page how tall the bar is
 * and how far it overlaps the picture. They use the same constants as the styles, so measure and
 * drawing agree.
 */
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop, heldInSight} from '@/core/navigation/barSizes'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {logEvent} from '@kvt/analytics/logEvent'
import {usePush} from '@kvt/navigation/usePush'
import {t} from './texts'

/** Where a search begins. It stays in reach while the page moves on below it, then on a ground of its own. */
export function Searchbar({isAlone}: {isAlone: boolean}) {
  const styles = useStyles()
  // The inset is part of the bar's own padding, so the field stays below the status bar when the
  // bar sticks to the top.
  const {top} = useSafeAreaInsets()
  const openSearch = usePush('Search')
  function onInputFieldPressed() {
    logEvent('search_input', {category: 'searchInteractions', action: 'tapOnSearchBox', source: 'homeSearch'})
    // The search screen starts with buying, whatever was searched for before.
    openSearch({activeChannel: 'buy'})
  }
  return (
    <View style={[styles.bar, {paddingTop: headerTop(top) + ABOVE}, isAlone && styles.alone]}>
      <Surface.Pressable
        role="button"
        testID="homeSearchField"
        backgroundColor="fill/neutral/secondary"
        borderColor="border/active/secondary"
        borderWidth={1}
        borderRadius="full"
        elevation="soft/down/medium"
        style={[styles.field, heldInSight]}
        onPress={onInputFieldPressed}
      >
        <Icon icon={SearchMagnifyingGlassOutline} color="icon/focus/primary" />
        <Text color="text/active/secondary" numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {t('home_search_placeholder')}
        </Text>
      </Surface.Pressable>
    </View>
  )
}

/**
 * The field's fixed height. Its text may therefore grow by no more than 1.2 with the system's font
 * size.
 */
const HEIGHT = 52
const ABOVE = 8
const BELOW = 8

/**
 * Must add up to what the styles draw: with a `headerTop` of 44 it is 44 + 8 + 52 + 8 = 112. The
 * overlap is then 44 + 8 + 26 = 78, which puts the picture's lower edge through the middle of the
 * field.
 */
export const searchbarHeight = (top: number) => headerTop(top) + ABOVE + HEIGHT + BELOW

/** How far it reaches into what stands above it. */
export const searchbarOverlap = (top: number) => headerTop(top) + ABOVE + HEIGHT / 2

/**
 * Without `alone` the bar has no ground, so the picture shows around the field. `alone` adds only
 * colour and shadow, no size, so nothing jumps when it switches.
 */
const useStyles = themedStyles(({color}) => ({
  bar: {paddingHorizontal: 16, paddingBottom: BELOW},
  alone: {backgroundColor: color('surface'), boxShadow: '0 1px 8px rgba(0, 26, 92, 0.12)'},
  field: {height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20},
}))
