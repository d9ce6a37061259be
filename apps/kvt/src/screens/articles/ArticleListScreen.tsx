/*
 * Shows the articles of one category at a time below a row of category chips. The category lives
 * in the route's originCategory param, not in component state: a chip tap rewrites the param, the
 * screen renders again, and an effect hands the new category to the shared articles member. The
 * rows read their list from that same member.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useStore} from '@/core/store/useStore'
import {BooksLibraryOutline} from '@/design-system/icons/BooksLibraryOutline'
import {logScreen} from '@kvt/analytics/logEvent'
import {EmptyView} from '@kvt/kit/EmptyView'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {ArticleItem} from './ArticleItem'
import {articleMembers, type Article, type ArticleCategory} from './Articles'
import {ArticleSelectionHeader} from './ArticleSelectionHeader'
import {categoryWords, tellOfChoice, tellOfReading} from './categoryWords'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Articles: {originCategory?: ArticleCategory} | undefined
  }
}

/** All there is to read. */
export function ArticleListScreen({route, navigation}: ScreenProps<'Articles'>) {
  // Opened without params, the screen starts with guides.
  const {originCategory: category = 'guides'} = route.params ?? {}
  const {articles} = useStore(articleMembers)
  const list = articles.lists[category]
  useEffect(() => logScreen('articleListing', 'articleL'), [])
  useEffect(() => {
    // The home page goes on where this one ends.
    articles.choose(category)
    logScreen('Articles', categoryWords[category].list)
    // A list that has rows or is already loading is left alone, so going back to a category that
    // was read before keeps its rows.
    if (!list.data.length && !list.isLoading) void list.loadFirst()
  }, [articles, category, list])

  function choose(chosen: ArticleCategory) {
    // Here category is still the one being left: from guides to news, the source is homeGuides and
    // the target news.
    tellOfChoice(chosen, categoryWords[category].home)
    navigation.setParams({originCategory: chosen})
  }
  return (
    <View style={styles.page}>
      <ArticleSelectionHeader selected={category} onCategoryChanged={choose} />
      <ArticleRows key={category} category={category} />
    </View>
  )
}

function ArticleRows({category}: {category: ArticleCategory}) {
  const {articles} = useStore(articleMembers)
  // State keeps the function the same between renders. It holds on to the first category it saw,
  // which is right only because the parent keys these rows by category and so mounts them anew on
  // a switch.
  const [renderItem] = useState(() => ({item}: {item: Article}) => <ArticleItem article={item} source={categoryWords[category].home} />)
  return (
    <PagedRows
      list={articles.lists[category]}
      keyOf={({id}) => id}
      renderItem={renderItem}
      rowHeight={108}
      onScrollEndDrag={() => tellOfReading(category)}
      loading={<Waiting />}
      failed={LoadFailure}
      empty={
        <EmptyView icon={BooksLibraryOutline} title="Nothing to read yet" text="New articles appear here as soon as they’re written." />
      }
    />
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
})
