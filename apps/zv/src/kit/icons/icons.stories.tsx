/*
 * Lays out the icons in sheets of labelled cells, plus a sample rating. The font sheet walks the
 * names in `IconConsumer.icons`, while the SVG sheet walks the files in `./svg`, so a new icon in
 * either place appears without an edit here. The rating sheet is written out by hand.
 */
import type {ComponentType, ReactElement, ReactNode} from 'react'
import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import type {SvgProps} from '@/platform/svg'
import {IconConsumer} from './font/IconConsumer'
import {LeafIcon} from './rating/LeafIcon'
import {LeafRating} from './rating/LeafRating'
import {StarIcon} from './rating/StarIcon'

// The bundler lists the files.
declare const require: {
  context(folder: string, subfolders: boolean, files: RegExp): {keys(): string[]; (file: string): Record<string, ComponentType<SvgProps>>}
}
/**
 * The capital first letter leaves out helpers such as `createSvgIcon.tsx`, and `\w+` admits no
 * further dot, so a name like `Icon.test.tsx` would not match either.
 */
const files = require.context('./svg', false, /^\.\/[A-Z]\w+\.tsx?$/)

const Sheet = ({children}: {children: ReactNode}) => <View style={{flexDirection: 'row', flexWrap: 'wrap', rowGap: 12}}>{children}</View>

/**
 * A width of 25% puts four cells on a line.
 */
const Cell = ({name, children}: {name: string; children: ReactNode}) => (
  <View style={{width: '25%', alignItems: 'center', paddingHorizontal: 2}}>
    {children}
    <Text typography="caption/xs" style={{width: '100%', fontSize: 9, lineHeight: 11, textAlign: 'center'}}>
      {name}
    </Text>
  </View>
)

export const stories: {title: string; render: () => ReactElement}[] = [
  {title: 'A rating', render: () => <LeafRating rating={3} title="Gold" />},
  {
    title: 'Icon font',
    render: () => (
      <Sheet>
        {Object.entries(IconConsumer.icons).map(([name, glyph]) => (
          <Cell key={name} name={name}>
            <IconConsumer name={glyph} style={{fontSize: 24, color: '#0D1011'}} />
          </Cell>
        ))}
      </Sheet>
    ),
  },
  {
    title: 'SVG icons',
    render: () => (
      <Sheet>
        {files.keys().map(file => {
          // Only one export of each file is drawn, and its name serves as label and key, so it
          // must differ between files. A file without exports would make this line throw.
          const [name, SvgIcon] = Object.entries(files(file))[0]
          return (
            <Cell key={name} name={name}>
              <SvgIcon />
            </Cell>
          )
        })}
      </Sheet>
    ),
  },
  {
    title: 'Ratings',
    // Leaves come only as full and grey; stars also have a half.
    render: () => (
      <Sheet>
        {(['full', 'half', 'grey'] as const).map(type => (
          <StarIcon key={type} type={type} size={32} />
        ))}
        <LeafIcon type="full" size={32} />
        <LeafIcon type="grey" size={32} />
      </Sheet>
    ),
  },
]
