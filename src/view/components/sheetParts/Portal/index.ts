export {In} from './In';
export {PortalContext} from './PortalContext';
export {PortalProvider} from './PortalProvider';
