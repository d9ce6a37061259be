/*
 * Draws one chip for each article category, in the order of articleCategories, and marks the
 * selected one. It keeps no state: a tap is handed to the caller, who has to pass the new
 * selection back.
 */
import {StyleSheet, View} from 'react-native'
import {Chip} from '@/design-system/chip/Chip'
import {textsFrom} from '@kvt/base/texts'
import {articleCategories, type ArticleCategory} from './Articles'

/**
 * The keys are the category names themselves, so a new category needs a title here too; lifestyle
 * is shown as Insights.
 */
const t = textsFrom({guides: 'Guides', lifestyle: 'Insights', news: 'News'})

interface ArticleSelectionHeaderProps {
  selected: ArticleCategory
  onCategoryChanged: (category: ArticleCategory) => void
}

export const ArticleSelectionHeader = ({selected, onCategoryChanged}: ArticleSelectionHeaderProps) => (
  <View style={styles.chips}>
    {articleCategories.map(category => (
      <Chip key={category} active={category === selected} onPress={() => onCategoryChanged(category)}>
        <Chip.Text>{t(category)}</Chip.Text>
      </Chip>
    ))}
  </View>
)

const styles = StyleSheet.create({chips: {flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8}})
