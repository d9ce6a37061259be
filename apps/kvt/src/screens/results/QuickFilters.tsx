import {useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {Chip} from '@/design-system/chip/Chip'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {Settings6SliderThreeOutline} from '@/design-system/icons/Settings6SliderThreeOutline'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {formatPriceRange} from '@kvt/base/price'
import {formatSizeRange} from '@kvt/base/size'
import {textsFrom} from '@kvt/base/texts'
import {usePush} from '@kvt/navigation/usePush'
import {PropertyTypeSheet} from '@kvt/search/controls/PropertyTypeSheet'
import {BuiltUpSize, builtUpTitle, Prices, priceTitle} from '@kvt/search/controls/ranges'
import {propertyTypeTitle} from '@kvt/search/filterOptions'
import {type FiltersModel, withChoice} from '@kvt/search/FiltersModel'
import type {Search} from '@kvt/search/Search'
import {moreFilterCount} from './moreFilterCount'

const t = textsFrom({
  type: 'Property type',
  clear: 'Clear',
  done: 'Done',
  more_filter_one: '{{count}} more filter',
  more_filter_other: '{{count}} more filters',
  more_filter_default: 'All filters',
})

interface QuickFiltersProps {
  search: Search
  /** For events: `source` is the button, `target` what was chosen there. */
  onChange: (filters: FiltersModel, source: Source, target: string) => void
}

/** The filters that people change most, and the way to all of them. */
export function QuickFilters({search, onChange}: QuickFiltersProps) {
  const {filters} = search
  const price = formatPriceRange(filters.priceRange)
  const size = formatSizeRange(filters.builtupSizeRange)
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <TypeButton filters={filters} onChange={onChange} />
      <RangeButton
        title={priceTitle(filters)}
        chosen={price}
        {...{filters, onChange}}
        source="srpQuickFilterPrice"
        filter="priceRange"
        renderFilter={(pending, change) => <Prices hidesTitle filters={pending} onChange={change} />}
      />
      <RangeButton
        title={builtUpTitle()}
        chosen={size}
        {...{filters, onChange}}
        source="srpQuickFilterBuiltUp"
        filter="builtupSizeRange"
        renderFilter={(pending, change) => <BuiltUpSize hidesTitle filters={pending} onChange={change} />}
      />
      <MoreButton search={search} />
    </ScrollView>
  )
}

interface ButtonProps {
  title: string
  isActive: boolean
  icon: SvgIcon
  opensDialog?: boolean
  onPress: () => void
}

function QuickFilterButton({title, isActive, icon, opensDialog, onPress}: ButtonProps) {
  return (
    <Chip active={isActive} aria-haspopup={opensDialog ? 'dialog' : undefined} style={styles.button} onPress={onPress}>
      <Chip.Text numberOfLines={1}>{title}</Chip.Text>
      <Icon icon={icon} width={16} height={16} color={isActive ? 'icon/active/tertiary' : 'icon/active/primary'} />
    </Chip>
  )
}

function TypeButton({filters, onChange}: {filters: FiltersModel; onChange: QuickFiltersProps['onChange']}) {
  const [isOpen, setOpen] = useState<boolean>()
  const {propertyTypes} = filters
  return (
    <>
      <QuickFilterButton
        title={propertyTypeTitle(propertyTypes) ?? t('type')}
        // Even "All residential" leaves something out.
        isActive
        icon={ChevronDownSmallOutline}
        opensDialog
        onPress={() => setOpen(true)}
      />
      {isOpen !== undefined && (
        <PropertyTypeSheet
          isVisible={isOpen}
          chosen={propertyTypes}
          onChoose={id => onChange(withChoice(filters, {propertyTypes: id}), 'srpQuickFilterPropertyType', propertyTypeTitle(id) ?? id)}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  )
}

interface RangeButtonProps {
  title: string
  /** The range, unless it is open. */
  chosen?: string
  filters: FiltersModel
  onChange: QuickFiltersProps['onChange']
  source: Source
  filter: 'priceRange' | 'builtupSizeRange'
  renderFilter: (pending: FiltersModel, change: (filters: FiltersModel) => void) => ReactNode
}

/** The search changes once the range is confirmed; whoever closes the sheet leaves it as it was. */
function RangeButton({title, chosen, filters, onChange, source, filter, renderFilter}: RangeButtonProps) {
  const [pending, setPending] = useState<FiltersModel>()
  const [isOpen, setOpen] = useState(false)

  function open() {
    setPending(filters)
    setOpen(true)
  }
  const {min, max} = pending?.[filter] ?? {}
  function clear() {
    if (min || max) logEvent('search_input', {category: 'searchInteractions', action: 'resetFilter', source})
    setPending({...filters, [filter]: {}})
  }
  function confirm() {
    setOpen(false)
    const {min: oldMin, max: oldMax} = filters[filter]
    if ((min ?? 0) !== (oldMin ?? 0) || (max ?? 0) !== (oldMax ?? 0)) onChange(pending!, source, `${min || 'min'}-${max || 'max'}`)
  }
  return (
    <>
      <QuickFilterButton
        title={chosen ?? title}
        isActive={chosen !== undefined}
        icon={ChevronDownSmallOutline}
        opensDialog
        onPress={open}
      />
      {pending && (
        <CardSheet isVisible={isOpen} title={title} onClosePress={() => setOpen(false)}>
          {renderFilter(pending, setPending)}
          <View style={[buttonRow.row, styles.confirm]}>
            <Button type="secondary" style={buttonRow.button} onPress={clear}>
              <Button.Text>{t('clear')}</Button.Text>
            </Button>
            <Button style={buttonRow.button} onPress={confirm}>
              <Button.Text>{t('done')}</Button.Text>
            </Button>
          </View>
        </CardSheet>
      )}
    </>
  )
}

function MoreButton({search}: {search: Search}) {
  const openFilters = usePush('SearchFilter')
  const count = moreFilterCount(search.filters)
  return (
    <QuickFilterButton
      title={count ? t('more_filter', {count}) : t('more_filter_default')}
      isActive={count > 0}
      icon={Settings6SliderThreeOutline}
      onPress={() => {
        logEvent('navigation', {category: 'searchInteractions', action: 'openFilter', source: 'srp'})
        openFilters({search})
      }}
    />
  )
}

const styles = StyleSheet.create({
  row: {gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12},
  button: {maxWidth: 264},
  confirm: {marginTop: 16},
})
