import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from './Text'
import {TextType} from './TextType'

const types = Object.entries(TextType)

export const stories = [
  {
    title: 'Types',
    render: () => (
      <>
        {types.map(([name, type]) => (
          <Text key={name} type={type}>
            {name} บ้านเดี่ยว S$ 1,200
          </Text>
        ))}
      </>
    ),
  },
  {
    title: 'Pressable, inside a text',
    render: () => (
      <Text>
        By continuing you accept our{' '}
        <Text type={Text.types.TextLinks} highlightStyle={{opacity: 0.5}} onPress={() => {}}>
          terms of service
        </Text>
        .
      </Text>
    ),
  },
  {title: 'With links', render: () => <MarkedText onLinkPress={() => {}}>{'Read our <b>terms</b> and our <b>policy</b>.'}</MarkedText>},
]
