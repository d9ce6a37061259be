import {Text} from '@/design-system/text/Text'
import {ExpandableView} from './ExpandableView'

const content = <Text typography="body/s">Here is what it is about.</Text>

export const stories = [
  {
    title: 'Fields of a form',
    render: () =>
      ['Any', '2 or more'].map(value => (
        <ExpandableView key={value} title="Beds" value={value}>
          {content}
        </ExpandableView>
      )),
  },
  {
    title: 'A row',
    render: () => (
      <ExpandableView theme="regular" title="Sections" value="3" isShowNewLabel>
        {content}
      </ExpandableView>
    ),
  },
  {
    title: 'Open from the start',
    render: () => (
      <ExpandableView defaultExpand title="Price" value="Up to S$ 1M">
        {content}
      </ExpandableView>
    ),
  },
]
