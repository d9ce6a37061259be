import {useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {Text, type TextProps} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {type Block, blocksOfHtml, textOfHtml} from './html'

interface HtmlRendererProps extends Pick<TextProps, 'color'> {
  htmlString: string
  /** Only its beginning, without lists and emphasis. */
  numberOfLines?: number
}

/** A long text that the service sends as HTML. */
export function HtmlRenderer({htmlString, numberOfLines, color}: HtmlRendererProps) {
  const {spacing} = useVandra()
  const blocks = useMemo(() => blocksOfHtml(htmlString), [htmlString])
  if (numberOfLines)
    return (
      <Text typography="body/s" color={color} numberOfLines={numberOfLines}>
        {textOfHtml(htmlString)}
      </Text>
    )
  return (
    <View>
      {blocks.map((block, index) => {
        const {marker, depth} = block
        // Points of one list stand closer together.
        const above = index > 0 && {marginTop: spacing(marker && blocks[index - 1].depth ? 'x1' : 'x3')}
        const text = <BlockText block={block} color={color} />
        if (!depth)
          return (
            <View key={index} style={above}>
              {text}
            </View>
          )
        return (
          <View key={index} style={[styles.point, above, {paddingLeft: (depth - 1) * INDENT}]}>
            <Text typography="body/s" color={color} style={styles.marker}>
              {marker}
            </Text>
            <View style={styles.text}>{text}</View>
          </View>
        )
      })}
    </View>
  )
}

const BlockText = ({block, color}: {block: Block; color: TextProps['color']}) => (
  <Text typography="body/s" color={color}>
    {block.runs.map(({text, isBold, isItalic, isUnderlined}, index) => (
      <Text
        key={index}
        typography={isBold ? 'label/m' : 'body/s'}
        color={color}
        underline={isUnderlined}
        style={isItalic ? styles.italic : undefined}
      >
        {text}
      </Text>
    ))}
  </Text>
)

const INDENT = 24

const styles = StyleSheet.create({
  point: {flexDirection: 'row'},
  marker: {width: INDENT},
  text: {flex: 1},
  italic: {fontStyle: 'italic'},
})
