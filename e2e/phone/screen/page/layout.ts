import {Edge, Errata, loadYoga, MeasureMode} from 'yoga-layout/load';
import type {Look} from '../looks';
import {measureText} from './measureText';
import {type Node, setStyle} from './setStyle';

/** Where a view lies in the one that holds it, and how wide its border and padding are: top, right, bottom, left. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  border: number[];
  padding: number[];
}

const PIXELS_PER_POINT = 3;
const SIDES = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left];

/** React Native's own layout engine, set as React Native sets it. */
export async function loadLayout() {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(Errata.All);
  config.setPointScaleFactor(PIXELS_PER_POINT);

  function createNode(look: Look, nodes: Map<number, Node>): Node {
    const node = yoga.Node.create(config);
    nodes.set(look.tag, node);
    setStyle(yoga, node, look.style);
    look.children?.forEach((child, index) => {
      node.insertChild(createNode(child, nodes), index);
    });
    if (look.isText) {
      node.setMeasureFunc((width, mode) =>
        measureText(look, mode === MeasureMode.Undefined ? 'none' : width),
      );
    }
    return node;
  }

  /** Lays the views of a screen out. */
  return (looks: Look[]): Map<number, Place> => {
    const nodes = new Map<number, Node>();
    const screen = yoga.Node.create(config);
    looks.forEach((look, index) => {
      screen.insertChild(createNode(look, nodes), index);
    });
    screen.calculateLayout(innerWidth, innerHeight);
    const places = new Map([...nodes].map(([tag, node]) => [tag, placeOf(node)]));
    screen.freeRecursive();
    return places;
  };
}

function placeOf(node: Node): Place {
  const {height, left, top, width} = node.getComputedLayout();
  const border = SIDES.map(side => node.getComputedBorder(side));
  return {border, height, padding: SIDES.map(side => node.getComputedPadding(side)), width, x: left, y: top};
}
