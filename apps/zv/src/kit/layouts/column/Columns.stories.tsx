/*
 * Shows the same facts in two columns and in one, and a single label with its value.
 */
import {Text} from '../../basics/text/Text'
import {ColumnLayout} from './ColumnLayout'
import {RowLayout} from './RowLayout'

/**
 * Five facts do not divide evenly by two, so the first story has columns of three and two.
 */
const facts = ['Tenure: 99 years', 'Completed: 2018', 'Units: 320', 'Floors: 24', 'Developer: Harbour Land']

export const stories = [
  {
    title: 'Columns',
    render: () => (
      <ColumnLayout title="Project details" data={facts} renderItem={fact => <Text style={{paddingVertical: 6}}>{fact}</Text>} />
    ),
  },
  {
    title: 'One column',
    render: () => <ColumnLayout title="Project details" noOfColumns={1} data={facts} renderItem={fact => <Text>{fact}</Text>} />,
  },
  {title: 'Row', render: () => <RowLayout label="Price" subLabel="S$ 1,200,000" />},
]
