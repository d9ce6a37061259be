import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {FailedProps} from '@/core/loading/Loaded'
import {ToCome} from '@/core/loading/ToCome'
import {headerTop} from '@/core/navigation/barSizes'
import {PageHeader} from '@/core/navigation/PageHeader'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {EmptyView} from '@kvt/kit/EmptyView'
import {LinesToCome} from '@kvt/listings/page/PageToCome'
import {PORTRAIT, PORTRAIT_TOP} from './ShrinkingPortrait'
import {t} from './texts'

/** Holds the place of a lister's page. */
export function ProfileToCome() {
  // The same sum places the real picture in ShrinkingPortrait, so that the portrait appears where
  // its placeholder stood.
  const {top} = useSafeAreaInsets()
  const {color} = useVandra()
  // The header stays outside ToCome, which screen readers meet as one progress bar; inside it, the
  // back button would become part of that.
  return (
    <View style={styles.page}>
      <PageHeader isOverPicture />
      <ToCome>
        <View style={[styles.portrait, {marginTop: headerTop(top) + PORTRAIT_TOP, backgroundColor: color('fill/neutral/primary')}]} />
        <View style={styles.name}>
          {([200, 140] as const).map(width => (
            <View key={width} style={[styles.line, {width, backgroundColor: color('fill/neutral/primary')}]} />
          ))}
        </View>
        <LinesToCome />
      </ToCome>
    </View>
  )
}

/** Stands in place of a lister's page that could not be had; the way back stays. */
export const ProfileFailure = (props: FailedProps) => (
  <View style={styles.page}>
    <PageHeader isOverPicture />
    {props.failure === 'gone' ? <EmptyView icon={PeopleUserPersonAvatarOutline} title={t('lister_gone')} /> : <LoadFailure {...props} />}
  </View>
)

/**
 * A radius of half the size, 48 for 96, makes the portrait's placeholder a circle.
 */
const styles = StyleSheet.create({
  name: {alignItems: 'center', gap: 12, paddingVertical: 16},
  line: {height: 20, borderRadius: 4},
  page: {flex: 1},
  portrait: {alignSelf: 'center', width: PORTRAIT, height: PORTRAIT, borderRadius: PORTRAIT / 2},
})
