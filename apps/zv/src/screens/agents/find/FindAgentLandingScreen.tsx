/*
 * Offers the two ways into the agent search: a field for a name, and below it the categories of
 * the market. Both share one text, so typing narrows the categories while it spells a name. Either
 * way ends in search, which opens the results screen with the criteria; a category with
 * subcategories is the exception, as AgentCategories opens their screen itself.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {type AgentSearchCriteria, agentSearches} from '@zv/listings/agents/AgentSearchCriteria'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {agentTexts} from '../texts/agentTexts'
import {AgentCategories} from './AgentCategories'
import {categoriesOf} from './agentCategories'
import {AgentSearchField} from './AgentSearchField'
import {NameHint} from './NameHint'

export async function loadFindAgentLandingScreen() {
  await agentTexts.load()
  return FindAgentLandingScreen
}

/** Where the search for an agent begins: by name, or by what the market sorts them by. */
function FindAgentLandingScreen({navigation}: Pick<ScreenProps<'FIND_AGENT_LANDING_SCREEN'>, 'navigation'>) {
  const {currentLocale} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const [text, setText] = useState('')
  // A search from here opens this screen, so it is asked for ahead of time.
  usePreload('AGENT_SEARCH_RESULTS_SCREEN')
  const search = (agentSearchCriteria: AgentSearchCriteria) =>
    navigation.navigate(ROUTES.AGENT_SEARCH_RESULTS_SCREEN, {agentSearchCriteria})
  // Without categories a name is the only way on, so the field takes the focus at once. The hint
  // shows while the text is blank and no category is listed; a typed text that fits no category
  // leaves the space below the field empty.
  return (
    <View style={styles.page}>
      <AgentSearchField
        text={text}
        autoFocus={!categoriesOf(currentLocale).length}
        onChangeText={setText}
        onSearch={name => search(agentSearches.newFreeTextSearch(name))}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissMode}
        contentContainerStyle={{paddingBottom: bottom + 16}}
      >
        <AgentCategories text={text} onSearch={search} none={text.trim() ? null : <NameHint />} />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
