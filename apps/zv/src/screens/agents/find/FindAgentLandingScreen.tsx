import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {TYPE_WITH_SUBCATEGORIES} from '@/core/constants/agent'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import {agentSearches} from '@zv/listings/agents/AgentSearchCriteria'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {agentTexts} from '../texts/agentTexts'
import {AgentSearchField} from './AgentSearchField'
import {type AgentCategory, categoriesOf, isDistrictSearchSupported, searchOfCategory} from './categories'

export async function loadFindAgentLandingScreen() {
  await agentTexts.load()
  return FindAgentLandingScreen
}

/** Where the search for an agent begins: by name, or by what the market sorts them by. */
function FindAgentLandingScreen({navigation}: Pick<ScreenProps<'FIND_AGENT_LANDING_SCREEN'>, 'navigation'>) {
  const {t, currentLocale} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const [text, setText] = useState('')
  const categories = categoriesOf(currentLocale)
  usePreload('AGENT_SEARCH_RESULTS_SCREEN')

  function open(item: AgentCategory) {
    if (TYPE_WITH_SUBCATEGORIES.includes(item.code)) navigation.navigate(ROUTES.AGENT_SUBCATEGORY_SCREEN, {item})
    else navigation.navigate(ROUTES.AGENT_SEARCH_RESULTS_SCREEN, {agentSearchCriteria: searchOfCategory(item.code)})
  }
  return (
    <View style={styles.page}>
      <AgentSearchField
        text={text}
        autoFocus={!categories.length}
        onChangeText={setText}
        onSearch={name =>
          navigation.navigate(ROUTES.AGENT_SEARCH_RESULTS_SCREEN, {agentSearchCriteria: agentSearches.newFreeTextSearch(name)})
        }
      />
      {categories.length ? (
        <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" contentContainerStyle={{paddingBottom: bottom + 16}}>
          <Text role="heading" typography="label/l" style={styles.text}>
            {t(isDistrictSearchSupported() ? 'find_agent_by_district' : 'find_agent_by_speciality')}
          </Text>
          {categories.map(category => (
            <MenuItem key={category.code} item={category} onPress={open} />
          ))}
        </ScrollView>
      ) : (
        <Text typography="body/s" color="text/active/secondary" style={styles.text}>
          {t('find_agent_hint')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  text: {paddingHorizontal: 16, paddingBottom: 8},
})
