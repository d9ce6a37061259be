import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {ClearButton} from '@/design-system/text-field/ClearButton'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import {FIELD_HEIGHT} from '@kvt/kit/FieldBar'
import {SearchPill} from '@kvt/search/controls/SearchPill'
import {picksOf, withoutPick, wordsOf} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'
import {titleOf} from '@kvt/search/searchSummary'

const t = textsFrom({
  where: 'Where: {{title}}',
  where_more: 'Where: {{title}}. Add another',
  more_places: 'Add another',
  clear: 'Clear all places',
})

interface SearchBoxFilterProps {
  search: Search
  /** Opens the field to type in, with what is left after a press on a cross. */
  onPress: (search: Search) => void
  /** Opens it empty. */
  onClear: () => void
}

/** Where the filters look, and the way to look elsewhere. */
export function SearchBoxFilter({search, onPress, onClear}: SearchBoxFilterProps) {
  const picks = picksOf(search)
  const title = titleOf(search)
  const {formsBorderRadius} = useVandra()
  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      borderWidth={1}
      borderColor="fill/neutral/primary"
      borderRadius={formsBorderRadius()}
      style={styles.box}
    >
      <View style={styles.glass}>
        <Icon icon={SearchMagnifyingGlassOutline} width={20} height={20} />
      </View>
      <View style={styles.places}>
        {picks.map(pick => (
          <SearchPill key={pick.id} title={pick.title} onRemove={() => onPress(withoutPick(search, pick.id))} />
        ))}
        <Surface.Pressable
          role="button"
          aria-label={t(picks.length ? 'where_more' : 'where', {title})}
          foregroundColor={DefaultSurfaceForeground}
          borderRadius="small"
          style={styles.text}
          onPress={() => onPress(search)}
        >
          <Text typography="body/s" numberOfLines={1} color={picks.length ? 'text/active/secondary' : undefined}>
            {picks.length ? t('more_places') : title}
          </Text>
        </Surface.Pressable>
      </View>
      {(picks.length > 0 || wordsOf(search) !== '') && <ClearButton aria-label={t('clear')} style={styles.clear} onPress={onClear} />}
    </Surface>
  )
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: FIELD_HEIGHT,
    flexDirection: 'row',
    gap: 6,
    paddingLeft: 12,
  },
  // Beside the first line, however many there are.
  glass: {height: FIELD_HEIGHT - 2, justifyContent: 'center'},
  clear: {alignSelf: 'flex-start', paddingVertical: (FIELD_HEIGHT - 2 - 24) / 2},
  places: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, paddingVertical: 5},
  text: {flexGrow: 1, minWidth: 96, flexShrink: 1, minHeight: 32, justifyContent: 'center', paddingHorizontal: 4},
})
