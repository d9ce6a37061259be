import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {usePush} from '@/core/navigation/usePush'
import type {SectionProps} from '@/core/sections/SectionProps'
import {useStore} from '@/core/store/useStore'
import {ArticleItem} from '@kvt/screens/articles/ArticleItem'
import {articleCategories, articleMembers, type ArticleCategory} from '@kvt/screens/articles/Articles'
import {ArticleSelectionHeader} from '@kvt/screens/articles/ArticleSelectionHeader'
import {Section} from '../Section'
import {t} from '../texts'

const MOST = 4

/** Something to read, for as long as there is any. */
export const ArticleSectionList = observer(function ArticleSectionList({onSettled}: SectionProps) {
  const {articles} = useStore(articleMembers)
  const openList = usePush('Articles')
  const [chosen, choose] = useState<ArticleCategory>()
  useEffect(() => {
    void Promise.all(articleCategories.map(category => articles[category].loadFirst())).then(onSettled)
  }, [articles, onSettled])
  const there = articleCategories.filter(category => articles[category].data.length > 0)
  if (!there.length) return null
  const selected = chosen ?? there[0]
  return (
    <Section title={t('guides_and_insights')} onShowAll={() => openList?.({originCategory: selected})}>
      <ArticleSelectionHeader selected={selected} onCategoryChanged={choose} />
      <View>
        {articles[selected].data.slice(0, MOST).map(article => (
          <ArticleItem key={article.id} article={article} source="home" />
        ))}
      </View>
    </Section>
  )
})
