import {StyleSheet, View} from 'react-native'
import {Image} from '@/core/pictures/Image'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {openArticle} from '@kvt/base/openArticle'
import type {Article} from './Articles'

/** An article to open. */
export function ArticleItem({article, source}: {article: Article; source: Source}) {
  const {id, title, url, thumbnail} = article
  function open() {
    const told = {category: 'articleInteractions', action: 'viewArticle', label: source, source, content: 'Article'} as const
    logEvent('select_article', told, {event_label: url, event_target: url, article_id: id, article_title: title})
    openArticle(url)
  }
  return (
    <PlatformPressable role="link" style={styles.row} onPress={open}>
      <Text typography="label/m" numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      <View style={styles.picture}>
        <Image source={thumbnail?.url ?? undefined} contentFit="cover" transition={150} style={StyleSheet.absoluteFill} />
      </View>
    </PlatformPressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingVertical: 12},
  title: {flex: 1},
  picture: {width: 120, height: 84, overflow: 'hidden', borderRadius: 12, backgroundColor: '#EFF1F5'},
})
