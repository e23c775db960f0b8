import type {Look} from '../looks';

const known = new Map<string, {width: number; height: number}>();

/** How much room a text takes when it may be so wide. */
export function measureText({css, html, kind}: Look, maxWidth: number | 'none') {
  const question = [css, kind, html, maxWidth].join('\n');
  const answer = known.get(question) ?? measure();
  known.set(question, answer);
  return answer;

  function measure() {
    const ruler = document.getElementById('ruler')!;
    ruler.className = kind;
    ruler.style.cssText = `${css}; max-width: ${maxWidth === 'none' ? maxWidth : `${maxWidth}px`}`;
    ruler.innerHTML = html ?? '';
    const lines = document.createRange();
    lines.selectNodeContents(ruler);
    const size = {width: Math.ceil(lines.getBoundingClientRect().width), height: ruler.offsetHeight};
    ruler.replaceChildren();
    return size;
  }
}

/** With another font each text has another size. */
export const forgetTextSizes = () => known.clear();
