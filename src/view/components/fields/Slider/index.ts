export {DEFAULT_COLOR as SLIDER_DEFAULT_COLOR} from './constants';
export {Slider, type SliderProps} from './Slider';
