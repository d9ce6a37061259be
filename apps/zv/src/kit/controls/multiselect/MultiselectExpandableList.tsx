/*
 * Shows sections of tickable options that fold open, or a flat list of results while a search is
 * on. Sections and the items of the open ones are flattened into one array of rows, so a single
 * `FlatList` can draw them, keep headers stuck to the top and start at a given section. Which
 * sections are open is state here; what is ticked belongs to the caller, who gets the presses and
 * answers with new `selectedCodes` and `getIsItemSelected`.
 */
import {useState} from 'react'
import {FlatList, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '@/design-system/icons/ChevronTopSmallOutline'
import {Checkbox, type CheckedState} from '@/design-system/selection/checkbox/Checkbox'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {ColorBadge} from './ColorBadge'
import {MultiselectList} from './MultiselectList'
import {type MultiselectOption, MultiselectRow, ROW_HEIGHT} from './MultiselectRow'

export interface ListSection<Option extends MultiselectOption = MultiselectOption> {
  code: string
  description: string
  /**
   * Six hex digits after a `#`, as `ColorBadge` cuts out three pairs to choose black or white for
   * the code.
   */
  color: string
  data: readonly Option[]
}

interface MultiselectExpandableListProps<Option extends MultiselectOption> {
  data: readonly ListSection<Option>[]
  /** Shown in place of the sections, while something is searched for. */
  searchData?: readonly Option[]
  /**
   * Passed to the list as `extraData`: rows are drawn again when this is a new array, so changing
   * the old one in place isn't enough. The ticks of the section rows come from
   * `getIsItemSelected`.
   */
  selectedCodes: readonly string[]
  getIsItemSelected: (item: Option) => boolean
  onItemPress: (item: Option) => void
  /** Gets how the section is ticked before the press. */
  onSectionHeaderCheckboxPress: (section: ListSection<Option>, checked: CheckedState) => void
  /** Says what the box of a section stands for. */
  labelOfAll: (section: ListSection<Option>) => string
  /** Opens at this one. */
  initialSectionId?: string
  id?: {suggestionId?: string; sectionCTAId?: string; sectionCheckboxId?: string}
}

/**
 * Gives "box-2" for "box" and 2, and undefined without an id.
 */
const idAt = (id: string | undefined, index: number) => id && `${id}-${index}`

/** Things to tick that belong together in sections, which open one by one. */
export function MultiselectExpandableList<Option extends MultiselectOption>({
  data,
  searchData,
  selectedCodes,
  getIsItemSelected,
  onItemPress,
  onSectionHeaderCheckboxPress,
  labelOfAll,
  initialSectionId,
  id,
}: MultiselectExpandableListProps<Option>) {
  const styles = useStyles()
  // Read on mount only; a later change of `initialSectionId` opens nothing.
  const [expanded, setExpanded] = useState(initialSectionId ? [initialSectionId] : [])
  const toggle = (code: string) => setExpanded(expanded.includes(code) ? expanded.filter(other => other !== code) : [...expanded, code])

  // With A open on two items and B closed, the rows are A, its items 0 and 1, then B. `place` is
  // the section's index on a header and the index within the section on an item. An item may
  // appear in several sections, which is why row keys join both codes.
  const rows = data.flatMap((section, place) => [
    {section, place},
    ...(expanded.includes(section.code) ? section.data.map((item, index) => ({section, place: index, item})) : []),
  ])
  // Rows without an `item` are headers; in the example above they are 0 and 3.
  const headers = rows.flatMap((row, index) => ('item' in row ? [] : [index]))
  // An index into `data` serves as a row index here, because at the start no section above the
  // initial one is open and each takes up one row. An unknown or absent id gives -1, which becomes
  // 0.
  const first = Math.max(
    data.findIndex(({code}) => code === initialSectionId),
    0,
  )

  // An empty array counts as a search too and shows no sections. Open sections are remembered
  // meanwhile, as their state lives in this component.
  if (searchData) {
    return (
      <MultiselectList
        data={searchData}
        selectedCodes={selectedCodes}
        getIsItemSelected={getIsItemSelected}
        onItemPress={onItemPress}
        id={id?.suggestionId}
      />
    )
  }
  return (
    <FlatList
      data={rows}
      extraData={selectedCodes}
      keyExtractor={row => ('item' in row ? `${row.section.code} ${row.item.code}` : row.section.code)}
      // All rows are of one height, so that the list can begin far down.
      getItemLayout={(_, index) => ({length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index})}
      initialScrollIndex={first}
      initialNumToRender={25}
      stickyHeaderIndices={headers}
      keyboardShouldPersistTaps="handled"
      renderItem={({item: row}) => {
        if ('item' in row) {
          const {item, place} = row
          return <MultiselectRow item={item} checked={getIsItemSelected(item)} onPress={onItemPress} id={idAt(id?.suggestionId, place)} />
        }
        const {section, place} = row
        const count = section.data.filter(getIsItemSelected).length
        // For a section of five, none ticked gives `false`, two give `'indeterminate'` and five
        // give `true`.
        const checked = count === section.data.length || (count > 0 && 'indeterminate')
        const isExpanded = expanded.includes(section.code)
        return (
          <View style={styles.header} {...injectGroupId(`section-accordion-${section.code}`)}>
            <Surface.Pressable
              role="button"
              aria-expanded={isExpanded}
              foregroundColor={DefaultSurfaceForeground}
              style={styles.title}
              onPress={() => toggle(section.code)}
              {...injectViewId(idAt(id?.sectionCTAId, place))}
            >
              <Icon icon={isExpanded ? ChevronTopSmallOutline : ChevronDownSmallOutline} />
              <ColorBadge color={section.color}>{section.code}</ColorBadge>
              <Text typography="label/s" numberOfLines={1} style={styles.name}>
                {section.description}
              </Text>
              {count ? (
                <Text typography="body/xs" color="text/active/secondary">
                  {count}
                </Text>
              ) : null}
            </Surface.Pressable>
            <Checkbox
              checked={checked}
              aria-label={labelOfAll(section)}
              style={styles.box}
              onCheckedChange={() => onSectionHeaderCheckboxPress(section, checked)}
              {...injectViewId(idAt(id?.sectionCheckboxId, place))}
            />
          </View>
        )
      }}
    />
  )
}

/**
 * Headers need exactly `ROW_HEIGHT`, on which `getItemLayout` counts, and a background, because
 * rows scroll beneath them while they stick.
 */
const useStyles = themedStyles(({color}) => ({
  header: {flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingRight: 6, backgroundColor: color('surface')},
  title: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: ROW_HEIGHT, paddingLeft: 16},
  name: {flex: 1},
  box: {alignSelf: 'center'},
}))
