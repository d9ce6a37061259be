import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {connectivity} from '@/platform/connectivity'
import {articleParameters} from '@kvt/analytics/articleParameters'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {openArticle} from '@kvt/base/openArticle'
import {textsFrom} from '@kvt/base/texts'
import {Image} from '@kvt/kit/Image'
import {MessageDialog} from '@kvt/kit/MessageDialog'
import type {Article} from './Articles'

const t = textsFrom({
  error_no_connection_title: 'No internet connection',
  error_no_connection_subtitle: 'Articles are web pages. Connect to the internet, then open this one again.',
  ok: 'OK',
})

/** An article to open. */
export function ArticleItem({article, source}: {article: Article; source: Source}) {
  const styles = useStyles()
  const {title, url, thumbnail} = article
  const [isOffline, setOffline] = useState(false)
  async function open() {
    if ((await connectivity.fetch()).isConnected === false) return setOffline(true)
    const told = {category: 'articleInteractions', action: 'viewArticle', source, content: 'Article'} as const
    logEvent('select_article', told, articleParameters(article), {event_label: url, event_target: url})
    openArticle(url)
  }
  return (
    <>
      <PlatformPressable role="link" style={styles.row} onPress={() => void open()}>
        <Text typography="label/m" numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        <View style={styles.picture}>
          <Image source={thumbnail?.url ?? undefined} contentFit="cover" transition={150} style={StyleSheet.absoluteFill} />
        </View>
      </PlatformPressable>
      {isOffline && (
        <MessageDialog
          title={t('error_no_connection_title')}
          message={t('error_no_connection_subtitle')}
          cancel={t('ok')}
          onClose={() => setOffline(false)}
        />
      )}
    </>
  )
}

const useStyles = themedStyles(({color}) => ({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 16, paddingVertical: 12},
  title: {flex: 1},
  picture: {width: 120, height: 84, overflow: 'hidden', borderRadius: 12, backgroundColor: color('fill/neutral/primary')},
}))
