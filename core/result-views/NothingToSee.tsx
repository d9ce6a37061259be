import {useVandra} from '@/design-system/theme/useVandra'
import {Circle, G, Path, Svg} from '@/platform/svg'

/** A house that has a problem, for views of what went wrong. It fills its box. The roof has the brand's colour. */
export function NothingToSee() {
  const {color} = useVandra()
  return (
    <Svg width="100%" height="100%" viewBox="0 0 392 230">
      <G transform="translate(91 10) scale(1.05)" fill="none" stroke="#3E4246" strokeLinecap="round" strokeLinejoin="round">
        <Circle cx={100} cy={100} r={88} fill="#EFF1F5" stroke="none" />
        <Path d="M136 60a8 8 0 0 1 8-8 12 12 0 0 1 23 4 7 7 0 0 1 0 14h-23a8 8 0 0 1-8-10z" fill="#FFFFFF" stroke="none" />
        <Path d="M126 62h14v30l-14-11z" fill="#C1C9D2" stroke="none" />
        <Path d="M58 98v58h84V98l-42-34z" fill="#FFFFFF" strokeWidth={4} />
        <Path d="M46 104l54-44 54 44" stroke={color('fill/active/primary')} strokeWidth={9} />
        <Path d="M100 98v24" strokeWidth={8} />
        <Circle cx={100} cy={138} r={5} fill="#3E4246" stroke="none" />
        <Path d="M32 156h136" strokeWidth={5} />
      </G>
    </Svg>
  )
}
