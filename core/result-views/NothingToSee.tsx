import {Circle, Path, Svg} from '@/platform/svg'

/** A house that nobody can find, for views of what went wrong. It fills its box. */
export function NothingToSee() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 392 230">
      <Path d="M40 192h312" stroke="#D3D7DC" strokeWidth={3} strokeLinecap="round" />
      <Path d="M66 192v-58h44v58M292 192v-78h38v78" fill="#F1F3F5" />
      <Path d="M124 104l72-56 72 56v88H124z" fill="#E6E9ED" />
      <Path d="M110 112l86-68 86 68" fill="none" stroke="#9AA3AD" strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M150 126h28v28h-28zM150 166h28v26h-28z" fill="#FFFFFF" />
      <Circle cx={232} cy={142} r={32} fill="#FFFFFF" stroke="#5C6670" strokeWidth={8} />
      <Path d="M255 166l26 27" stroke="#5C6670" strokeWidth={11} strokeLinecap="round" />
      <Path d="M221 137v-3M243 137v-3M221 155q11-8 22 0" fill="none" stroke="#5C6670" strokeWidth={4} strokeLinecap="round" />
    </Svg>
  )
}
