import {Path, Svg} from '@/platform/svg'

export const CheckMark = ({color, testID}: {color?: string; testID?: string}) => (
  <Svg testID={testID} width={14} height={10} viewBox="0 0 14 10">
    <Path d="M1.2 5.2l3.7 3.6 7.9-7.6" fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
)
