/*
 * Shows up to six articles of one category on the home page, under a header that switches the
 * category. The store holds the chosen category and a list for each one, and the component
 * observes it, so a choice or a finished load draws it anew. Its effects load the articles and
 * join the page's feed, ask for missing lists on focus, and log the impressions. They run even
 * while nothing is drawn, which is how the section gets from empty to filled.
 */
import {useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {use, useEffect} from 'react'
import {View} from 'react-native'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import type {SectionProps} from '@/core/sections/SectionProps'
import {useStore} from '@/core/store/useStore'
import {logEvent} from '@kvt/analytics/logEvent'
import {usePush} from '@kvt/navigation/usePush'
import {ArticleItem} from '@kvt/screens/articles/ArticleItem'
import {type ArticleCategory, articleMembers} from '@kvt/screens/articles/Articles'
import {ArticleSelectionHeader} from '@kvt/screens/articles/ArticleSelectionHeader'
import {categoryWords, tellOfChoice} from '@kvt/screens/articles/categoryWords'
import {FeedContext} from '../Feed'
import {Section} from '../Section'
import {t} from '../texts'

const MOST = 6

/** Something to read, once there is any. */
export const ArticleSectionList = observer(function ArticleSectionList({onSettled}: SectionProps) {
  const {articles} = useStore(articleMembers)
  const {category, lists, isThere} = articles
  const feed = use(FeedContext)
  const isFocused = useIsFocused()
  const openList = usePush('Articles')
  useEffect(() => {
    void articles.load().then(onSettled)
    // What `join` gives back becomes the cleanup of this effect, run when the section goes or a
    // dependency changes.
    return feed.join(articles.refresh)
  }, [articles, feed, onSettled])
  useEffect(() => {
    // Whoever comes back may have a connection again.
    if (isFocused) articles.loadMissing()
  }, [articles, isFocused])
  // It hangs on `isThere` alone, so both impressions are logged when articles first appear, and
  // switching the category doesn't log them again.
  useEffect(() => {
    if (!isThere) return
    for (const one of ['news', 'lifestyle'] as const) {
      const {target, home: source, all: label} = categoryWords[one]
      logEvent('view_article_list', {category: 'articleInteractions', action: 'impression', label, source, target})
    }
  }, [isThere])
  // This return has to stay below the hooks, as React needs the same ones in each render.
  if (!isThere) return null

  function choose(chosen: ArticleCategory) {
    tellOfChoice(chosen, 'home')
    articles.choose(chosen)
  }
  function handleOnPressMore() {
    const {target, all: label} = categoryWords[category]
    logEvent('view_more', {category: 'articleInteractions', action: 'viewMore', label, source: 'home', target, content: 'Article'})
    openList({originCategory: category})
  }
  // Waiting and failure are drawn only while this list is empty; articles that it holds stay in
  // view.
  const list = lists[category]
  return (
    <Section title={t('guides_and_insights')} onShowAll={handleOnPressMore}>
      <View>
        <ArticleSelectionHeader selected={category} onCategoryChanged={choose} />
        {list.data.slice(0, MOST).map(article => (
          <ArticleItem key={article.id} article={article} source="home" />
        ))}
        {list.isLoading && !list.data.length ? <Waiting /> : null}
        {list.failure && !list.data.length ? <LoadFailure isRow failure={list.failure} onRetry={() => void list.again()} /> : null}
      </View>
    </Section>
  )
})
