import {StyleSheet, View} from 'react-native'
import type {FailedProps} from '@/core/loading/Loaded'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {textsFrom} from '@kvt/base/texts'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import {PageHeader} from './PageHeader'

const t = textsFrom({
  listing_gone: 'No longer available',
  listing_gone_reason: 'This listing has been taken down. Others are waiting in the search.',
})

export const GonePage = () => (
  <View style={styles.page}>
    <PageHeader />
    <FailureColumn title={t('listing_gone')} reason={t('listing_gone_reason')} />
  </View>
)

/** Stands in place of a listing's page that could not be had; the way back stays. */
export function PageFailure(props: FailedProps) {
  if (props.failure === 'gone') return <GonePage />
  return (
    <View style={styles.page}>
      <PageHeader />
      <LoadFailure {...props} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#FFFFFF'}})
