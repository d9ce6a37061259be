/*
 * Puts the mortgage section together from the affordability widget, the breakdown, the calculator
 * form and the loan links. The first two need a price and a flag of their own from the listing.
 * The form is drawn even without a price, and LoanLinks decides for itself whether it shows.
 */
import {useAtomValue} from 'jotai'
import {Divider} from '@/design-system/divider/Divider'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingUiAtom, purchasePriceAtom} from '../../state/listingUi'
import {listingText} from '../../texts/listingText'
import {ListingAttributePreview} from '../../ui/ListingAttributePreview'
import {Affordability} from './affordability/Affordability'
import {LoanLinks} from './LoanLinks'
import {bestRateResultAtom} from './mortgageAtoms'
import {MortgageBreakdown} from './MortgageBreakdown'
import {MortgageForm} from './MortgageForm'

/** What buying the home with a loan costs. */
export function Mortgage() {
  const {isAffordabilityAvailable, isMortgageBreakdownAvailable} = useAtomValue(listingUiAtom).listing
  // A price of 0 counts as none, just like a missing one.
  const hasPrice = Boolean(useAtomValue(purchasePriceAtom))
  const {spacing} = useVandra()
  // The value isn't used here. Reading the atom subscribes this component to it, which keeps it
  // mounted in Jotai as long as the section is on the page.
  useAtomValue(bestRateResultAtom)
  return (
    <ListingAttributePreview style={{gap: spacing('x5')}}>
      <ListingAttributePreview.Title style={{marginBottom: 0}}>{listingText('mortgage_calculator.title')}</ListingAttributePreview.Title>
      {hasPrice && isAffordabilityAvailable && <Affordability />}
      {hasPrice && isMortgageBreakdownAvailable && (
        <>
          <MortgageBreakdown />
          <Divider />
        </>
      )}
      <MortgageForm />
      <LoanLinks />
    </ListingAttributePreview>
  )
}
