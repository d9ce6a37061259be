import {Choices} from '@kvt/search/controls/Choices'
import {categoryTitles, type PropertyCategoryType, propertyCategoryTypes} from '@kvt/search/TransactionSearch'
import {t} from './texts'

interface CategoryChoicesProps {
  chosen: PropertyCategoryType
  onChange: (category: PropertyCategoryType) => void
}

const options = propertyCategoryTypes.map(id => ({id, title: categoryTitles[id]}))

/** What was sold: homes are told apart from shops and land wherever somebody asks for prices. */
export const CategoryChoices = (props: CategoryChoicesProps) => <Choices title={t('category')} options={options} {...props} />
