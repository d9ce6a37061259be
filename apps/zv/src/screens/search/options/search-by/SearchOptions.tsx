import {useRoute} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {Fragment, useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Divider} from '@/design-system/divider/Divider'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {updateSearchCriteriaWithSuggestion} from '../searchOptionsFlow'
import {useStartSearch} from '../useStartSearch'
import {CONFIG, type SearchByChoice} from './searchByChoices'
import {SearchOption} from './SearchOption'
import {useApplyCurrentLocationCriteria} from './useApplyCurrentLocationCriteria'

/** Ways to choose a place without typing. */
export const SearchOptions = observer(function SearchOptions() {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {searchOptions: ids} = useAutomationTest()
  const {searchOptionsViewModel} = useStore()
  const {searchCriteria, isNHL} = useRoute<ScreenProps<'SEARCH_OPTIONS_SCREEN'>['route']>().params
  const startSearch = useStartSearch()
  const {applyLocation} = useApplyCurrentLocationCriteria()
  const [position, setPosition] = useState<'unasked' | 'sought' | 'not found'>('unasked')

  // Who types or changes the tab meanwhile has another search in mind.
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])

  async function searchAroundUser() {
    setPosition('sought')
    let found = true
    await applyLocation(
      () => searchOptionsViewModel.getCurrentLocation(),
      place => {
        found = Boolean(place)
        if (place && isShown.current) startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, place), {isNHL})
      },
    )
    setPosition(found ? 'unasked' : 'not found')
  }

  /** A choice shows once it leads somewhere. */
  const actions: Partial<Record<SearchByChoice['type'], () => void>> = {
    CURRENT_LOCATION: () => void searchAroundUser(),
    ANYWHERE: () => startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria), {isNHL}),
  }

  const search = {market: searchCriteria?.getMarket(), isNewLaunchSearch: searchCriteria?.getIsNewLaunchSearch()}
  const offered = CONFIG(ids)[buildConfig.COUNTRY].searchOptions.filter(
    ({type, isVisible}) => actions[type] && (isVisible?.(search) ?? true),
  )
  return (
    <View {...injectViewId(`${ids.tabContainer}-${ids.searchOptionsTab}`)}>
      {offered.map((option, index) => (
        <Fragment key={option.text_id}>
          {index > 0 ? <Divider style={{marginHorizontal: spacing('x4')}} /> : null}
          <SearchOption
            option={option}
            onPress={actions[option.type]!}
            {...(option.type === 'CURRENT_LOCATION' && {
              isBusy: position === 'sought',
              problem: position === 'not found' ? t('current_location_failed') : undefined,
            })}
          />
        </Fragment>
      ))}
    </View>
  )
})
