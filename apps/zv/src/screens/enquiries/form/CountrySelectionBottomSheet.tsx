/*
 * Lets somebody pick a country from a searchable list in a sheet. The parent opens it by calling
 * present on the ref, and a tap on a row passes the code to onTap and closes the sheet. What is
 * chosen belongs to the parent and comes back in as selected; the sheet itself keeps just the text
 * typed in the search. From that text and the countries of the current language it works out two
 * groups on each render, the highlighted rows on top and the others below, and both are drawn by
 * the same row.
 */
import type {CountryCode} from 'libphonenumber-js/min'
import {useImperativeHandle, useMemo, useRef, useState, type Ref} from 'react'
import {FlatList, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {languageOf} from '@/core/config/markets'
import {Sheet} from '@/core/sheets/Sheet'
import type {SheetHandle} from '@/core/sheets/types'
import {Divider} from '@/design-system/divider/Divider'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SearchBar} from '@zv/kit/controls/search/SearchBar'
import {HeaderHandle} from '@zv/kit/overlays/bottom-sheet/HeaderHandle'
import {phoneCountriesIn, shownCountries, type PhoneCountry} from './phoneCountries'

interface CountrySelectionBottomSheetProps {
  ref: Ref<{present(): void}>
  /**
   * The sheet never changes this itself, so the mark moves to another row only when the parent
   * passes a new code.
   */
  selected: CountryCode
  onTap: (code: CountryCode) => void
}

/** Where people find the country of their number. */
export function CountrySelectionBottomSheet({ref, selected, onTap}: CountrySelectionBottomSheetProps) {
  const styles = useStyles()
  const {t, currentLocale} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const {countrySelection} = useAutomationTest().sendEnquiryScreen
  const sheet = useRef<SheetHandle>(null)
  const [typed, setTyped] = useState('')
  // Built again only when the locale changes; typing filters this list and doesn't rebuild it.
  const countries = useMemo(() => phoneCountriesIn(languageOf(currentLocale)), [currentLocale])
  // Runs on each render, and so on each keystroke. With nothing typed CN, MY, SG, TH and VN are
  // highlighted, while "+66" leaves Thailand as the single entry of others.
  const {highlighted, others} = shownCountries(countries, typed)

  // The parent gets present and nothing else of the sheet's handle, so it can't open the sheet
  // without the reset that goes with it.
  useImperativeHandle(ref, () => ({
    present() {
      // The sheet stays mounted between openings, so without this the list would still be filtered
      // by the last search.
      setTyped('')
      sheet.current?.present()
    },
  }))
  // The parent hears of the choice first, and then the sheet closes. Tapping the country that is
  // already selected takes the same way.
  const choose = ({code}: PhoneCountry) => {
    onTap(code)
    sheet.current?.dismiss()
  }
  // The place keeps automation ids apart: the first highlighted row ends in "highlight-0" and the
  // first of the others in "0", even if both show the same country. The key matters for the
  // highlighted rows, which are mapped by hand; the FlatList has its keyExtractor.
  const row = (country: PhoneCountry, place: string) => (
    <PhoneCountryItem
      key={country.code}
      item={country}
      selected={country.code === selected}
      place={place}
      onPress={() => choose(country)}
    />
  )

  return (
    // Fixed, since the list inside scrolls.
    <Sheet ref={sheet} isFixed aria-label={t('select_country_code')} snapPoints={['90%']} grip={<HeaderHandle />} style={styles.sheet}>
      <View style={styles.head}>
        <Text role="heading" typography="title/xs">
          {t('select_country_code')}
        </Text>
        <View style={styles.search}>
          <SearchBar
            value={typed}
            onValueChange={setTyped}
            isOutlined
            withCancelIcon
            placeholder={t('filter_country_code_hint')}
            id={{text: countrySelection.searchField}}
            style={styles.searchBar}
          />
        </View>
      </View>
      <FlatList
        data={others}
        keyExtractor={({code}) => code}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={12}
        style={styles.list}
        contentContainerStyle={{paddingBottom: bottom}}
        ListHeaderComponent={
          highlighted.length ? (
            <>
              {highlighted.map((country, index) => row(country, `highlight-${index}`))}
              <Divider style={styles.divider} />
              <Text typography="label/l" style={styles.all}>
                {t('all_countries')}
              </Text>
            </>
          ) : undefined
        }
        ListEmptyComponent={
          <View style={styles.empty} {...injectGroupId(countrySelection.emptyState)}>
            <Text typography="label/l">{t('error_search_country_code')}</Text>
            <Text typography="body/xs">{t('error_search_country_code_description')}</Text>
          </View>
        }
        renderItem={({item, index}) => row(item, String(index))}
      />
    </Sheet>
  )
}

interface PhoneCountryItemProps {
  item: PhoneCountry
  selected: boolean
  /** The end of its automation ids. */
  place: string
  onPress: () => void
}

/**
 * A selected row differs in three ways that have to agree: aria-pressed, the heavier label
 * typography of the name, and the automation id on the dial code.
 */
function PhoneCountryItem({item, selected, place, onPress}: PhoneCountryItemProps) {
  const styles = useStyles()
  const {countrySelection: ids} = useAutomationTest().sendEnquiryScreen
  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-pressed={selected}
      foregroundColor={DefaultSurfaceForeground}
      style={styles.row}
      onPress={onPress}
      {...injectViewId(`${ids.option}-${place}`)}
    >
      <Text typography="body/l" {...injectViewId(`${ids.flag}-${place}`)}>
        {item.flag}
      </Text>
      <Text typography={selected ? 'label/s' : 'body/s'} numberOfLines={1} style={styles.name} {...injectViewId(`${ids.code}-${place}`)}>
        {item.name}
      </Text>
      <Text
        typography="body/s"
        color="text/active/secondary"
        {...injectViewId(`${selected ? ids.radioButtonSelected : ids.radioButton}-${place}`)}
      >
        {item.dialCode}
      </Text>
    </Surface.Pressable>
  )
}

const useStyles = themedStyles(({color}) => ({
  sheet: {borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: color('surface')},
  head: {gap: 16, paddingHorizontal: 16, paddingBottom: 12},
  search: {flexDirection: 'row'},
  searchBar: {height: 48},
  list: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16},
  name: {flex: 1},
  divider: {marginVertical: 8},
  all: {paddingVertical: 8, paddingHorizontal: 16},
  empty: {alignItems: 'center', gap: 8, padding: 32},
}))
