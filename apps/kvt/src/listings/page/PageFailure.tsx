/*
 * Shows what stands in for a listing's page when loading fails. A listing that is gone gets its
 * own text and a way to the search results, as trying again wouldn't help; other failures pass
 * with all their props to the general failure view. Both keep the page header on top.
 */
import {StyleSheet, View} from 'react-native'
import type {FailedProps} from '@/core/loading/Loaded'
import {PageHeader} from '@/core/navigation/PageHeader'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Button} from '@/design-system/button/Button'
import {textsFrom} from '@kvt/base/texts'
import {usePush} from '@kvt/navigation/usePush'

const t = textsFrom({
  listing_gone: 'No longer available',
  listing_gone_reason: 'It may have been sold, rented out or withdrawn.',
  see_others: 'See other homes',
})

export function GonePage() {
  // Called through an arrow function below, so the press event isn't taken for route parameters.
  const openResults = usePush('SearchResults')
  return (
    <View style={styles.page}>
      <PageHeader isOverPicture />
      <FailureColumn title={t('listing_gone')} reason={t('listing_gone_reason')}>
        <Button onPress={() => openResults()}>
          <Button.Text>{t('see_others')}</Button.Text>
        </Button>
      </FailureColumn>
    </View>
  )
}

/** Stands in place of a listing's page that could not be had; the way back stays. */
export function PageFailure(props: FailedProps) {
  if (props.failure === 'gone') return <GonePage />
  return (
    <View style={styles.page}>
      <PageHeader isOverPicture />
      <LoadFailure {...props} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
