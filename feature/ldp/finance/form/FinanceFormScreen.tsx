/*
 * Frames the finance form as a page with a header and waits for the stored form before showing it.
 * The listing and the listener in the route's params are passed on to the form untouched.
 */
import {View} from 'react-native'
import {OwnPage} from '@/core/account/OwnPage'
import type {FinanceDetails} from '@/core/change-streams/changeStreams'
import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {listingText} from '../../texts/listingText'
import {FinanceForm} from './FinanceForm'
import {loadFinancialFormResultAtom} from './loadFinancialFormResultAtom'

/**
 * Both are optional, and the screen also opens without any params.
 */
export interface FinanceFormParams {
  /** The home whose page asks for them. */
  listing?: ListingFacts
  /** Hear what was saved. */
  handlers?: {onUpdateDetails?: (details: FinanceDetails) => void}
}

/** Asks what somebody earns and has saved, so that every home tells whether it fits. */
export function FinanceFormScreen({route: {params = {}}}: {route: {params?: FinanceFormParams}}) {
  const styles = useStyles()
  // The loader has to stay around FinanceForm: the form takes its starting values on its first
  // render, and mounted too early it would begin empty although a row is stored. The header stands
  // outside OwnPage and the loader, so it doesn't wait for them.
  return (
    <HydrateAtoms atomValues={[]}>
      <View style={styles.page}>
        <ResultNavHeader title={listingText('finance_form.title')} />
        <OwnPage>
          <ResultLoader atom={loadFinancialFormResultAtom}>
            <FinanceForm {...params} />
          </ResultLoader>
        </OwnPage>
      </View>
    </HydrateAtoms>
  )
}

const useStyles = themedStyles(({color}) => ({page: {flex: 1, backgroundColor: color('surface')}}))
