/*
 * Lists the financial details behind the budget in an accordion, with an optional edit button
 * inside and a button to a tool below. The details come from financialDetailsAtom, while the edit
 * action is handed in by the parent, which owns the way to the form. Without details nothing is
 * drawn, the divider included.
 */
import {useAtomValue} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {BuildProfile} from '@/core/config/BuildProfile'
import {money} from '@/core/finance/money'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {amountOf} from '../../../finance/affordability'
import type {FinanceField} from '../../../finance/form/isFinanceFieldValid'
import {listingUiAtom} from '../../../state/listingUi'
import {MortgageTestId} from '../../../testIds'
import {listingText} from '../../../texts/listingText'
import {financialDetailsAtom} from './affordabilityAtoms'

/**
 * Sets which rows appear and in what order. Each name is also the end of a text key, so another
 * field needs a label under affordability_widget.user_field_details.
 */
const fields: readonly FinanceField[] = ['yearOfBirth', 'monthlyIncome', 'monthlyExpenses', 'cash', 'providentFund']

/** What the budget was worked out from, and the way on to the market's own tool. */
export function FinancialDetailSection({handleEditFinancialDetails}: {handleEditFinancialDetails?: () => void}) {
  const details = useAtomValue(financialDetailsAtom)
  const {buildProfile} = useAtomValue(listingUiAtom)
  // Starts open, and forgets the user's choice when the section is unmounted.
  const [isOpen, setOpen] = useState(true)
  const {spacing} = useVandra()
  // Malaysia has a screen of its own, and any other profile gets the pre-qualification tool.
  // Choosing the route inside the call keeps it a single hook, whichever market it is.
  const openTool = usePush(
    buildProfile === BuildProfile.Malaysia ? SHARED_ROUTES.ELIGIBILITY_TOOL_SCREEN : SHARED_ROUTES.PRE_QUALIFICATION_TOOL_SCREEN,
  )
  // Has to stay below the hooks, as their number must not change when the details arrive in a
  // later render.
  if (!details) return null
  // The negative margin cancels the x4 padding of the surface around this section, so the
  // accordion reaches from edge to edge; the two have to change together. The year of birth is
  // printed as it is, because money would present 1985 as a sum. openTool is wrapped in an arrow
  // function so that the press event isn't passed on as its argument.
  return (
    <View style={{gap: spacing('x3')}}>
      <Divider />
      <Accordion bold expanded={isOpen} style={{marginHorizontal: -spacing('x4')}}>
        <Accordion.Header testID={MortgageTestId.yourDetailsSection} onPress={() => setOpen(!isOpen)}>
          <Accordion.Header.Title numberOfLines={1}>{listingText('affordability_widget.body.title')}</Accordion.Header.Title>
        </Accordion.Header>
        <Accordion.Panel>
          <View style={{gap: spacing('x2')}}>
            {fields.map(field => (
              <View key={field} style={[styles.row, {gap: spacing('x3')}]}>
                <Text typography="body/xs" color="text/active/secondary" style={styles.wide}>
                  {listingText(`affordability_widget.user_field_details.${field}`)}
                </Text>
                <Text typography="label/s">{field === 'yearOfBirth' ? details[field] : money(amountOf(details[field]))}</Text>
              </View>
            ))}
            {handleEditFinancialDetails && (
              <Button
                type="tertiary"
                size="medium"
                small
                testID={MortgageTestId.editDetailsButton}
                style={styles.edit}
                onPress={handleEditFinancialDetails}
              >
                <Button.Text>{listingText('affordability_widget.body.edit_button.text')}</Button.Text>
                <Button.Icon>
                  <EditPencilWriteOutline />
                </Button.Icon>
              </Button>
            )}
          </View>
        </Accordion.Panel>
      </Accordion>
      {openTool && (
        <Button type="secondary" size="medium" testID={MortgageTestId.getPreQualifiedButton} onPress={() => openTool()}>
          <Button.Text>{listingText('affordability_widget.body.tool_button.text')}</Button.Text>
        </Button>
      )}
    </View>
  )
}

/**
 * alignSelf keeps the edit button as narrow as its content, and without horizontal padding its
 * words start in line with the labels above.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row'}, wide: {flex: 1}, edit: {alignSelf: 'flex-start', paddingHorizontal: 0}})
