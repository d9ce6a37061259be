import {StyleSheet} from 'react-native'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {FIELD_HEIGHT} from '@kvt/kit/FieldBar'
import {SearchPill} from '@kvt/search/controls/SearchPill'
import {picksOf, withoutPick} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'
import {titleOf} from '@kvt/search/searchSummary'

const t = textsFrom({where: 'Where: {{title}}', where_more: 'Where: {{title}}. Add another', more_places: 'Add another'})

interface SearchBoxFilterProps {
  search: Search
  onChange: (search: Search) => void
  onPress: () => void
}

/** Where the filters look, and the way to look elsewhere. */
export function SearchBoxFilter({search, onChange, onPress}: SearchBoxFilterProps) {
  const picks = picksOf(search)
  const title = titleOf(search)
  return (
    <Surface backgroundColor="fill/neutral/primary" borderRadius="small-medium" style={styles.box}>
      {picks.map(pick => (
        <SearchPill key={pick.id} title={pick.title} onRemove={() => onChange(withoutPick(search, pick.id))} />
      ))}
      <Surface.Pressable
        role="button"
        aria-label={t(picks.length ? 'where_more' : 'where', {title})}
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="small"
        style={styles.text}
        onPress={onPress}
      >
        <Text typography="body/s" numberOfLines={1} color={picks.length ? 'text/active/secondary' : undefined}>
          {picks.length ? t('more_places') : title}
        </Text>
      </Surface.Pressable>
    </Surface>
  )
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: FIELD_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 6,
  },
  text: {flexGrow: 1, minWidth: 120, flexShrink: 1, height: 32, justifyContent: 'center', paddingHorizontal: 4},
})
