import {StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useVandra} from '@/design-system/theme/useVandra'
import {openSitePage, termsPages} from '@kvt/base/siteAddress'
import {t} from './texts'

/** What somebody agrees to who goes on, at the foot of the page. */
export function Terms() {
  // A pressed link is known only by its index, which picks the page from termsPages, so that list
  // must keep the order of the links in the text.
  const {spacing} = useVandra()
  // Added to the spacing below, so that the last line stays clear of the system's bar at the
  // bottom edge.
  const {bottom} = useSafeAreaInsets()
  return (
    <MarkedText
      typography="caption/xs"
      color="text/active/secondary"
      style={[styles.terms, {padding: spacing('x4'), paddingBottom: spacing('x4') + bottom}]}
      onLinkPress={index => openSitePage(termsPages[index])}
    >
      {t('pics')}
    </MarkedText>
  )
}

const styles = StyleSheet.create({terms: {textAlign: 'center'}})
