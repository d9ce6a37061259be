import {Choices} from '@kvt/search/controls/Choices'
import {type PropertyCategoryType, propertyCategoryTypes} from '@kvt/search/TransactionSearch'
import {t} from './texts'

const titles = {
  RESIDENTIAL: 'residential',
  COMMERCIAL: 'commercial',
  INDUSTRIAL: 'industrial',
  LAND: 'land_category',
  AGRICULTURE: 'agriculture',
} as const

interface CategoryChoicesProps {
  chosen: PropertyCategoryType
  onChange: (category: PropertyCategoryType) => void
}

/** What was sold: homes are told apart from shops and land wherever somebody asks for prices. */
export const CategoryChoices = (props: CategoryChoicesProps) => (
  <Choices title={t('category')} options={propertyCategoryTypes.map(id => ({id, title: t(titles[id])}))} {...props} />
)
