import {Edge, Gutter, type Yoga} from 'yoga-layout/load';
import type {Look} from '../looks';

export type Node = ReturnType<Yoga['Node']['create']>;

const MEASURES = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'],
  ...['flex', 'flexBasis', 'flexGrow', 'flexShrink'],
];

/** What a style says by a word, and how the engine's names for these words begin. */
const WORDS = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  positionType: 'POSITION_TYPE',
};

/** Hands a style to the layout engine. */
export function setStyle(yoga: Yoga, node: Node, {position, ...style}: Look['style']): void {
  const set = (name: string, ...values: unknown[]) => {
    const setter = `set${name[0]!.toUpperCase()}${name.slice(1)}` as 'setWidth';
    if (values.at(-1) !== undefined) node[setter](...(values as [number]));
  };
  for (const name of MEASURES) set(name, style[name]);
  for (const [name, group] of Object.entries(WORDS)) {
    const word = name === 'positionType' ? position : style[name];
    set(
      name,
      word &&
        yoga[
          `${group}_${String(word).replace('nowrap', 'no-wrap').replace('-', '_').toUpperCase()}` as 'ALIGN_AUTO'
        ],
    );
  }
  for (const [name, edge] of Object.entries(Edge)) {
    if (typeof edge !== 'number') continue;
    const suffix = name.replace('All', '');
    set('margin', edge, style[`margin${suffix}`]);
    set('padding', edge, style[`padding${suffix}`]);
    set('border', edge, style[`border${suffix}Width`]);
    set('position', edge, style[suffix.toLowerCase() || 'inset']);
  }
  set('gap', Gutter.All, style.gap);
  set('gap', Gutter.Column, style.columnGap);
  set('gap', Gutter.Row, style.rowGap);
}
