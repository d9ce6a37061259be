import {Text} from '@/design-system/text/Text'

/** A text that marks some of its parts with "<b>" and "</b>". */
export const withBold = (text: string) =>
  text.split(/<b>([\s\S]*?)<\/b>/).map((part, index) =>
    index % 2 ? (
      <Text key={index} typography="label/m">
        {part}
      </Text>
    ) : (
      part
    ),
  )
