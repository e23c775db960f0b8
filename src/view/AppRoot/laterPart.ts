export {LaterScreen} from './LaterScreen';
export {ReduxModal} from './ReduxModal';
