import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {useStore} from '@/core/store/useStore'
import {Spinner} from '@/design-system/spinner/Spinner'
import {logScreen} from '@kvt/analytics/logEvent'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {ArticleItem} from './ArticleItem'
import {articleMembers, type Article, type ArticleCategory} from './Articles'
import {ArticleSelectionHeader} from './ArticleSelectionHeader'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Articles: {originCategory?: ArticleCategory} | undefined
  }
}

const renderItem = ({item}: {item: Article}) => <ArticleItem article={item} source="articleL" />

/** All there is to read. */
export function ArticleListScreen({route, navigation}: ScreenProps<'Articles'>) {
  const {originCategory: category = 'guides'} = route.params ?? {}
  const {articles} = useStore(articleMembers)
  const list = articles[category]
  useEffect(() => logScreen('articleListing', 'articleL'), [])
  useEffect(() => {
    if (!list.isLoaded && !list.isLoading) void list.loadFirst()
  }, [list])
  return (
    <View style={styles.page}>
      <ArticleSelectionHeader selected={category} onCategoryChanged={originCategory => navigation.setParams({originCategory})} />
      <PagedRows
        key={category}
        list={list}
        keyOf={({id}) => id}
        renderItem={renderItem}
        rowHeight={108}
        loading={<Spinner />}
        failed={LoadFailure}
        empty={<FailureColumn reason="There’s nothing to read here yet." />}
      />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#FFFFFF'}})
