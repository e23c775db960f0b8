/** All that we use of the package. Browsers get no more of it, so everything else takes it from here. */
export {Provider, shallowEqual, useDispatch, useSelector, useStore} from 'react-redux';
