import {ICON_MAP} from './iconMap';

test('names keep the code points that the shipped font holds', () => {
  const codePoints = Object.fromEntries([...ICON_MAP].map(([name, glyph]) => [name, glyph.codePointAt(0)]));
  expect(ICON_MAP.size).toBe(241);
  expect(codePoints).toMatchObject({
    'thumbs-up': 0xe800,
    ic_questionmark: 0xe821,
    'ic_x-1': 0xe84d,
    'ic_x-2': 0xe8bd,
    ic_circle_x_knockout: 0xe8eb,
    ic_arrow_down: 0xe8ef,
    ic_envelope: 0xe8f2,
    ic_map_pin: 0xe933,
  });
});
