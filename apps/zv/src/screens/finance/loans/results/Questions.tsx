/*
 * Lists five questions and their answers as accordions under one heading. A single number in state
 * says which one is expanded, so opening another closes the one before. The texts are found by
 * keys numbered from 1, while the ids for automation count from 0.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'

/** One answer is open at a time. */
export function Questions() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  // Undefined means that all are closed, as at the start. With 2 open, a press on 3 sets 3, and
  // another press on 3 sets undefined again. Question 3 has an id ending in -2.
  const [open, setOpen] = useState<number>()
  return (
    <View style={{marginHorizontal: -16}} {...injectViewId(ids.questionsCard)}>
      <Text role="heading" typography="label/l" style={{paddingHorizontal: 16, paddingBottom: 8}}>
        {t('frequently_asked_questions')}
      </Text>
      {([1, 2, 3, 4, 5] as const).map(number => (
        <Accordion key={number} expanded={open === number} hasDivider {...injectViewId(`${ids.question}-${number - 1}`)}>
          <Accordion.Header onPress={() => setOpen(open === number ? undefined : number)}>
            <Accordion.Header.Title>{t(`loan_result_question_${number}`)}</Accordion.Header.Title>
          </Accordion.Header>
          <Accordion.Panel>
            <Accordion.Panel.Body>{t(`loan_result_answer_${number}`)}</Accordion.Panel.Body>
          </Accordion.Panel>
        </Accordion>
      ))}
    </View>
  )
}
