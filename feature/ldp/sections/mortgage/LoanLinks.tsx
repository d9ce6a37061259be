/*
 * Offers two buttons that lead on from the calculator, one to the loan results with the current
 * loan and one to the mortgage benefits screen. They appear together or not at all.
 */
import {useAtomValue} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {BuildProfile} from '@/core/config/BuildProfile'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Button} from '@/design-system/button/Button'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingUiAtom} from '../../state/listingUi'
import {listingText} from '../../texts/listingText'
import {homeLoanAtom} from './mortgageAtoms'

/** The way from what a loan costs to one. The banks that we work with are Singapore's, and lend for homes. */
export function LoanLinks() {
  const {buildProfile, listing} = useAtomValue(listingUiAtom)
  const loan = useAtomValue(homeLoanAtom)
  const {spacing} = useVandra()
  // The result can be empty, which the check below treats as a screen that can't be opened. Both
  // calls stand before the early return because React needs the same hooks in the same order on
  // each render.
  const compare = usePush(SHARED_ROUTES.LOAN_RESULTS_SCREEN)
  const getApproval = usePush(SHARED_ROUTES.MORTGAGE_BENEFITS_SCREEN)
  // One missing route hides both buttons, so neither is ever shown alone.
  if (buildProfile !== BuildProfile.Singapore || listing.isCommercial || !compare || !getApproval) return null
  return (
    <View style={[styles.row, {gap: spacing('x2')}]}>
      <Button type="secondary" size="medium" testID="compareLoansLink" style={styles.button} onPress={() => compare({loan})}>
        <Button.Text>{listingText('mortgage_calculator.compare_loans')}</Button.Text>
      </Button>
      <Button
        type="secondary"
        size="medium"
        testID="preApprovalLink"
        style={styles.button}
        onPress={() => getApproval({isFromListings: true})}
      >
        <Button.Text>{listingText('mortgage_calculator.loan_approval')}</Button.Text>
      </Button>
    </View>
  )
}

/**
 * The buttons grow to fill the row, and wrap onto separate lines when it is too narrow for both.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', flexWrap: 'wrap'}, button: {flexGrow: 1}})
