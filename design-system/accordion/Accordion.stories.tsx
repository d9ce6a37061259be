/*
 * Shows the accordion in its variants, alone and in a group. A single one keeps its open state in
 * the story, while the group keeps that of its items.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Accordion, type AccordionProps} from './Accordion'
import {AccordionGroup} from './AccordionGroup'

/**
 * The parts are handed over as an array, hence the keys. They must be direct children of the
 * accordion, where the group looks for the header.
 */
const content = (title: string) => [
  <Accordion.Header key="header">
    <Accordion.Header.Title>{title}</Accordion.Header.Title>
  </Accordion.Header>,
  <Accordion.Panel key="panel">
    <Accordion.Panel.Body>Built in 2016, 99 years of lease, two covered parking bays, and a pool on the sixth floor.</Accordion.Panel.Body>
  </Accordion.Panel>,
]

function Single(props: AccordionProps) {
  // The prop only sets the start; afterwards the header's press decides, since `Accordion` holds
  // no open state itself.
  const [expanded, setExpanded] = useState(Boolean(props.expanded))
  return (
    <Accordion {...props} expanded={expanded}>
      <Accordion.Header onPress={() => setExpanded(!expanded)}>
        <Accordion.Header.Title>About this home</Accordion.Header.Title>
      </Accordion.Header>
      <Accordion.Panel>
        <Accordion.Panel.Body>Built in 2016, 99 years of lease, two covered parking bays.</Accordion.Panel.Body>
      </Accordion.Panel>
    </Accordion>
  )
}

export const stories = [
  {
    title: 'Rows with dividers, bold, disabled',
    render: () => (
      <View>
        <Single hasDivider />
        <Single hasDivider bold expanded />
        <Single hasDivider disabled />
      </View>
    ),
  },
  {title: 'Box', render: () => <Single variant="box-accordion" />},
  {
    title: 'Group: one at a time',
    // "accordion-0" is the first item, which has no value of its own and goes by its position.
    render: () => (
      <AccordionGroup defaultOpenItems={['accordion-0']}>
        <Accordion hasDivider>{content('Listing prices')}</Accordion>
        <Accordion hasDivider>{content('Past transactions')}</Accordion>
        <Accordion hasDivider>{content('Trend')}</Accordion>
      </AccordionGroup>
    ),
  },
]
