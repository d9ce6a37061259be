/*
 * Lists the places within one category and opens the results screen for the place that is pressed.
 * The category code from the route decides twice: which places are loaded, and which kind of
 * search a place starts. The typed text also serves twice, as a filter on the loaded places and as
 * a name to search for. Both ways lead to the results screen and differ only in the criteria they
 * pass.
 */
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {Load} from '@/core/loading/Load'
import {Loaded} from '@/core/loading/Loaded'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {referenceDataMembers} from '@zv/base/store/referenceDataMembers'
import {NoResults} from '@zv/kit/display/empty-state/NoResults'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import {agentSearches} from '@zv/listings/agents/AgentSearchCriteria'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {agentTexts} from '../texts/agentTexts'
import {type AgentCategory, categoriesLike} from './agentCategories'
import {AgentSearchField} from './AgentSearchField'

/**
 * The one code that leads to estates. With another code, or none, the screen loads regions.
 */
const HDB = 'hdb'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    /**
     * May be missing; the screen then treats the category as undefined and shows regions.
     */
    AGENT_SUBCATEGORY_SCREEN: {item?: AgentCategory}
  }
}

export async function loadAgentSubcategoryScreen() {
  await agentTexts.load()
  return AgentSubcategoryScreen
}

/** The places in which agents of a category know their way. */
function AgentSubcategoryScreen({route, navigation}: ScreenProps<'AGENT_SUBCATEGORY_SCREEN'>) {
  const {bottom} = useSafeAreaInsets()
  const {referenceDataService} = useStore(referenceDataMembers)
  const [text, setText] = useState('')
  const category = route.params?.item?.code
  // Made once, so the effect below depends on a stable object. The code arrives through start, and
  // the loader does not capture the category of the first render.
  const [places] = useState(
    () =>
      new Load(async (code?: string): Promise<AgentCategory[]> =>
        code === HDB ? (referenceDataService.getEstates() as Promise<AgentCategory[]>) : referenceDataService.getRegions(),
      ),
  )
  // Starts again when the category changes, after the cleanup has reset the load for the old one.
  useEffect(() => {
    void places.start(category)
    return () => places.reset()
  }, [places, category])

  // Has to branch on the same test as the loader above, because the code of an estate and that of
  // a region belong to different searches. With hdb, pressing Bishan searches by {hdb_estate:
  // 'Bishan'}.
  const search = category === HDB ? agentSearches.newHdbSpecialistSearch : agentSearches.newLocationSpecialistSearch
  // Typing "b" leaves Bedok and Bishan out of Ang Mo Kio, Bedok and Bishan. The list lets handled
  // taps through while the keyboard is open; otherwise the first tap on a place would just close
  // the keyboard.
  return (
    <View style={styles.page}>
      <AgentSearchField
        text={text}
        onChangeText={setText}
        onSearch={name =>
          navigation.navigate(ROUTES.AGENT_SEARCH_RESULTS_SCREEN, {agentSearchCriteria: agentSearches.newFreeTextSearch(name)})
        }
      />
      <Loaded load={places} loading={<Waiting />} failed={LoadFailure} empty={<NoResults />}>
        {rows => (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={dismissMode}
            contentContainerStyle={{paddingBottom: bottom + 16}}
          >
            {categoriesLike(text, rows).map(place => (
              <MenuItem
                key={place.code}
                item={place}
                onPress={({code}) => navigation.navigate(ROUTES.AGENT_SEARCH_RESULTS_SCREEN, {agentSearchCriteria: search(code)})}
              />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
