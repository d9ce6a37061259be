import {CompositeText} from './CompositeText'

const words = 'Bright corner home above the park, with a kitchen to cook in and a study to work in. '

const Sample = ({text}: {text: string}) => (
  <CompositeText maxNumberOfLines={3}>
    <CompositeText.Text>{text}</CompositeText.Text>
    <CompositeText.Button />
  </CompositeText>
)

export const stories = [
  {title: 'A long text', render: () => <Sample text={words.repeat(5)} />},
  {title: 'A short one', render: () => <Sample text={words} />},
]
