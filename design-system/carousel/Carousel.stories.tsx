/*
 * Shows the carousel with dots, arrows and a page counter, with and without looping. The stories
 * share `Frame`, which measures the room it has, passes that width to the carousel and fills the
 * pages with numbers on coloured grounds.
 */
import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {Surface} from '../surface/Surface'
import {Text} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import type {ColorToken} from '../theme/VandraTheme'
import {Carousel, type CarouselProps} from './Carousel'
import {ArrowButtonType} from './constants'

const colours: ColorToken[] = ['fill/brand/teal', 'fill/brand/purple', 'fill/brand/orange', 'fill/brand/blue', 'fill/brand/green']
/**
 * Numbers start at 1: `pages(3)` gives 1, 2, 3.
 */
const pages = (count: number) => Array.from({length: count}, (_, index) => index + 1)

/**
 * Colours repeat by remainder: item 1 is purple, item 5 takes index 0 and is teal, item 6 is
 * purple again. Props given to the frame come after its own and can replace `width` or
 * `renderItem`.
 */
function Frame({children, ...props}: Partial<CarouselProps<number>> & {data: readonly number[]}) {
  // The width is unknown until the first layout, so the carousel starts with 0 and scrolls to its
  // page once the real width arrives.
  const [width, setWidth] = useState(0)
  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      <Carousel
        width={width}
        renderItem={({item}) => (
          <Surface backgroundColor={colours[item % colours.length]} style={{height: 160, alignItems: 'center', justifyContent: 'center'}}>
            <Text typography="title/l" color="text/static/primary">
              {item}
            </Text>
          </Surface>
        )}
        {...props}
      >
        {children}
      </Carousel>
    </View>
  )
}

/**
 * One row for each arrow type, 48 apart: the first at 8, the second at 56. Each row spans the
 * frame, with its arrows at both ends.
 */
function Arrows({isDark}: {isDark?: boolean}) {
  const {spacing} = useVandra()
  return Object.values(ArrowButtonType).map((type, index) => (
    <View
      key={type}
      style={{
        position: 'absolute',
        top: 8 + index * 48,
        left: spacing('x2'),
        right: spacing('x2'),
        flexDirection: 'row',
        justifyContent: 'space-between',
      }}
    >
      <Carousel.ArrowButton direction="left" type={type} isDark={isDark} />
      <Carousel.ArrowButton direction="right" type={type} isDark={isDark} />
    </View>
  ))
}

/**
 * Lays the dots over the pages, 12 above the lower edge of the frame's view.
 */
const over = {position: 'absolute', bottom: 12} as const

export const stories: {title: string; render: () => ReactElement}[] = [
  {
    title: 'Carousel: loops and moves by itself',
    // Autoplay is shown with dots because the active one becomes the pill that fills up until the
    // next move.
    render: () => (
      <Frame data={pages(4)} loop autoplay>
        <Carousel.DotPagination isDark style={over} />
      </Frame>
    ),
  },
  {
    title: 'Carousel: more pages than dots',
    render: () => (
      <Frame data={pages(10)}>
        <Carousel.DotPagination withBlur style={over} />
      </Frame>
    ),
  },
  {
    title: 'Carousel: arrow buttons',
    render: () => (
      <Frame data={pages(3)}>
        <Arrows />
      </Frame>
    ),
  },
  {
    title: 'Carousel: dark arrow buttons, loops',
    render: () => (
      <Frame data={pages(3)} loop>
        <Arrows isDark />
      </Frame>
    ),
  },
  {
    title: 'Carousel: page counter',
    // The formatter may return a plain string; the first page reads "1 / 3".
    render: () => (
      <Frame data={pages(3)}>
        <Carousel.ButtonPagination formatPageCounter={({currentPage, totalCount}) => `${currentPage} / ${totalCount}`} />
      </Frame>
    ),
  },
]
