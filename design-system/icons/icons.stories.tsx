import type {ReactElement} from 'react'
import {View} from 'react-native'
import {Icon, type SvgIcon} from '../icon/Icon'
import {Text} from '../text/Text'

// The bundler lists the files.
declare const require: {
  context(folder: string, subfolders: boolean, files: RegExp): {keys(): string[]; (file: string): Record<string, SvgIcon>}
}
const files = require.context('.', false, /^\.\/[A-Z]\w+\.ts$/)

const icons = files.keys().map(file => {
  const [name, icon] = Object.entries(files(file))[0]
  return {name, icon}
})

export const stories: {title: string; render: () => ReactElement}[] = [
  {
    title: `Icons: ${icons.length}`,
    render: () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap', rowGap: 12}}>
        {icons.map(({name, icon}) => (
          <View key={name} style={{width: '25%', alignItems: 'center', paddingHorizontal: 2}}>
            <Icon icon={icon} />
            <Text typography="caption/xs" style={{width: '100%', fontSize: 9, lineHeight: 11, textAlign: 'center'}}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    ),
  },
]
