import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useAtom, useSetAtom} from 'jotai'
import {type ComponentRef, useCallback, useRef, useState} from 'react'
import {ScrollView, StyleSheet, type TextInput, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {t} from '@/core/i18n/modular/t'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {SearchField} from '@/design-system/text-field/SearchField'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import type {PlaceChoice} from '../data/PlaceChoice'
import {getSavedLocationType} from '../eventWords'
import {LoadingPoiListWidget} from '../list/LoadingPoiListWidget'
import {AddLocation, isNamed, type SavedName} from './AddLocation'
import type {PoiAddSavedLocationParams} from './PoiAddSavedLocationScreen'
import {placesResultAtom, savePlaceAtom, searchAgainAtom, searchTextAtom} from './searchLocationAtoms'
import {SearchPlacesContent} from './SearchPlacesContent'

const NO_NAME: SavedName = {name: ''}

export function SearchLocation({editSavedPlaces, locationNumber, selectedCategory, commonTracker}: PoiAddSavedLocationParams) {
  const navigation = useNavigation()
  const track = useScreenEventTracker()
  const [text, setText] = useAtom(searchTextAtom)
  const searchAgain = useSetAtom(searchAgainAtom)
  const save = useSetAtom(savePlaceAtom)
  const [place, setPlace] = useState<PlaceChoice>()
  const [isSearching, setSearching] = useState(true)
  const [savedName, setSavedName] = useState(NO_NAME)
  const [saving, setSaving] = useState<'running' | 'failed'>()
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  useFocusEffect(useCallback(() => focusOnArrival(input), []))

  const choose = (chosen: PlaceChoice) => {
    setPlace(chosen)
    setSavedName(NO_NAME)
    setSearching(false)
  }

  const keep = async (chosen: PlaceChoice) => {
    setSaving('running')
    const {status} = await save(savedName.name, chosen)
    if (status !== 'success') return setSaving('failed')
    track('Map_Detail', {
      ...commonTracker,
      action: editSavedPlaces ? 'Click Edit Location Save' : 'Add Destination Complete',
      subPageType: 'Listing Detail',
      eventData: {
        dataCategory: 'location',
        locationType: getSavedLocationType(savedName.name),
        locationNumber,
        poiCategory: editSavedPlaces || selectedCategory === 'Saved Places' ? 'Saved Places' : 'MRT/LRT',
      },
    })
    navigation.goBack()
  }

  const isChosen = place && !isSearching
  return (
    <View style={styles.page}>
      <ResultNavHeader title={listingText(editSavedPlaces ? 'edit_saved_location' : 'add_location')} />
      <View style={{padding: spacing('x4'), gap: spacing('x2')}}>
        {isChosen ? (
          <>
            <Text typography="label/s">{listingText('address')}</Text>
            <SearchField>
              <SearchField.InputLayout role="button" onPress={() => setSearching(true)}>
                <Text typography="body/s" numberOfLines={1} style={[styles.wide, {marginVertical: spacing('x3')}]}>
                  {place.shortName || text}
                </Text>
              </SearchField.InputLayout>
            </SearchField>
          </>
        ) : (
          <SearchField currentLength={text.length}>
            <SearchField.InputLayout>
              <SearchField.InputLayout.Input
                ref={input}
                aria-label={t('common:search_location_hint')}
                placeholder={t('common:search_location_hint')}
                autoCorrect={false}
                autoCapitalize="none"
                value={text}
                onChangeText={setText}
              />
              <SearchField.InputLayout.ClearButton
                onPress={() => {
                  setText('')
                  setSavedName(NO_NAME)
                  input.current?.focus()
                }}
              />
            </SearchField.InputLayout>
          </SearchField>
        )}
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.wide}
        contentContainerStyle={isChosen ? {paddingHorizontal: spacing('x4')} : undefined}
      >
        {isChosen ? (
          <AddLocation value={savedName} onChange={setSavedName} />
        ) : (
          <ResultLoader atom={placesResultAtom} LoadingComponent={LoadingPoiListWidget} onRetry={searchAgain}>
            <SearchPlacesContent onChoose={choose} />
          </ResultLoader>
        )}
      </ScrollView>
      {isChosen && (
        <View style={{padding: spacing('x4'), paddingBottom: bottom + spacing('x4'), gap: spacing('x3')}}>
          {saving === 'failed' && (
            <Text role="alert" typography="body/xs" color="text/error/primary">
              {listingText('place_not_saved')}
            </Text>
          )}
          <View style={[styles.row, {gap: spacing('x3')}]}>
            <Button type="secondary" testID="cancelBtn" style={styles.wide} onPress={() => navigation.goBack()}>
              <Button.Text>{t('common:cancel')}</Button.Text>
            </Button>
            <Button
              testID="saveBtn"
              style={styles.wide}
              disabled={!isNamed(savedName)}
              loading={saving === 'running'}
              onPress={() => void keep(place)}
            >
              <Button.Text>{t('common:save')}</Button.Text>
            </Button>
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: 'white'},
  wide: {flex: 1},
  row: {flexDirection: 'row'},
})
