import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import type {AgentSearchCriteria} from '@zv/listings/agents/AgentSearchCriteria'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {
  type AgentCategory,
  categoriesLike,
  categoriesOf,
  isDistrictSearchSupported,
  searchOfCategory,
  TYPE_WITH_SUBCATEGORIES,
} from './agentCategories'

interface AgentCategoriesProps {
  /** What somebody types above them: many look for a place where they are asked for a name. */
  text: string
  onSearch: (criteria: AgentSearchCriteria) => void
  /** Stands here when no category is called like that. */
  none: ReactNode
}

/** What the market sorts its agents by. */
export function AgentCategories({text, onSearch, none}: AgentCategoriesProps) {
  const {t, currentLocale} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const categories = categoriesLike(text, categoriesOf(currentLocale))
  if (!categories.length) return none

  function open(item: AgentCategory) {
    if (TYPE_WITH_SUBCATEGORIES.includes(item.code)) navigation.navigate(ROUTES.AGENT_SUBCATEGORY_SCREEN, {item})
    else onSearch(searchOfCategory(item.code))
  }
  return (
    <View>
      <Text role="heading" aria-level={2} typography="label/l" style={{paddingHorizontal: 16, paddingBottom: 8}}>
        {t(isDistrictSearchSupported() ? 'find_agent_by_district' : 'find_agent_by_speciality')}
      </Text>
      {categories.map(category => (
        <MenuItem key={category.code} item={category} onPress={open} />
      ))}
    </View>
  )
}
