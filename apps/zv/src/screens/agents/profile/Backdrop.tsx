/*
 * Draws a strip of buildings whose kind and colour are read from the name of a header image; the
 * image itself isn't loaded. backdropOf() turns the name into keys of the two tables, and Backdrop
 * paints sky, far skyline, shape and windows in that order, each over the last. The coordinates
 * belong to a view box of 390 by 120, with the ground at 120.
 */
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {G, Path, Rect, Svg} from '@/platform/svg'

/**
 * Windows have the colour of the sky, so they look like openings.
 */
const palettes = {
  grey: {sky: '#E4E8ED', far: '#C9D0D9', near: '#AEB8C4', window: '#E4E8ED'},
  red: {sky: '#FBE3E1', far: '#F2BDB9', near: '#E39A95', window: '#FBE3E1'},
}

/**
 * Runs left to right, then down. In windowsOf(68, 40, 3, 4) index 5 falls in column 2 and row 1,
 * at 96, 56.
 */
const windowsOf = (x: number, y: number, columns: number, rows: number) =>
  Array.from({length: columns * rows}, (_, index) => ({x: x + (index % columns) * 14, y: y + Math.floor(index / columns) * 16}))

const towers = {
  shape: 'M60 120V30h54v90zM130 120V52h46v68zM232 120V18h50v102zM298 120V44h42v76z',
  windows: [...windowsOf(68, 40, 3, 4), ...windowsOf(240, 30, 3, 5)],
}
const houses = {
  shape: 'M40 120V78l34-26 34 26v42zM108 120V78l34-26 34 26v42zM216 120V78l34-26 34 26v42zM284 120V78l34-26 34 26v42z',
  windows: [...windowsOf(60, 86, 2, 1), ...windowsOf(128, 86, 2, 1), ...windowsOf(236, 86, 2, 1), ...windowsOf(304, 86, 2, 1)],
}
const villa = {
  shape: 'M44 120V84h20L118 50l54 34h8v36zM230 120V74h112v46zM222 74h128v-8H222z',
  windows: [...windowsOf(88, 90, 4, 1), ...windowsOf(246, 86, 6, 1)],
}

type Drawing = typeof towers

const drawings: Record<string, Drawing> = {
  commercial: towers,
  condominium: towers,
  bungalow: villa,
  terrace: houses,
  residential: houses,
  default: towers,
}

/** "…-terrace-red.jpg" asks for red terraces. A name that asks for nothing we have gets grey towers. */
export function backdropOf(headerImage = '') {
  // Skips two parts and takes the next two, so "a-b-terrace-red.jpg" gives terrace and red. A
  // fifth part before the dot makes the match fail, which leaves both empty.
  const [, kind = '', colour = ''] = /^[^-.]*-[^-.]*-([^-.]*)-([^-.]*)(?:\.|$)/.exec(headerImage.toLowerCase()) ?? []
  // Both must be known, so terrace with blue becomes grey towers too. hasOwn keeps inherited names
  // such as "constructor" from passing.
  const isKnown = Object.hasOwn(drawings, kind) && Object.hasOwn(palettes, colour)
  return isKnown ? {kind, colour: colour as keyof typeof palettes} : {kind: 'commercial', colour: 'grey' as const}
}

/** Buildings behind an agent's picture. */
export function Backdrop({headerImage}: {headerImage?: string}) {
  const {coverImageTop} = useAutomationTest().agentProfileScreen
  const {kind, colour} = backdropOf(headerImage)
  const {sky, far, near, window} = palettes[colour]
  const {shape, windows} = drawings[kind]
  return (
    <View aria-hidden style={styles.frame} {...injectGroupId(coverImageTop)}>
      <Svg width="100%" height="100%" viewBox="0 0 390 120" preserveAspectRatio="xMidYMax slice">
        <Rect width={390} height={120} fill={sky} />
        <Path d="M0 120V86h44V66h40v26h60V58h50v40h52V72h46v24h50V60h48v60z" fill={far} />
        <G>
          <Path d={shape} fill={near} />
          {windows.map(({x, y}) => (
            <Rect key={`${x} ${y}`} x={x} y={y} width={8} height={9} fill={window} />
          ))}
        </G>
      </Svg>
    </View>
  )
}

/**
 * In a frame 780 wide the drawing doubles in size, and "xMidYMax slice" keeps its lower half.
 */
const styles = StyleSheet.create({frame: {height: 120, overflow: 'hidden'}})
