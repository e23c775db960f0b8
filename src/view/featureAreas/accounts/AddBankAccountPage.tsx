import {AddBankAccount} from './AddBankAccount';

/** The same choice as a page of its own, under the title of the frame. */
export const AddBankAccountPage = () => <AddBankAccount showHeader={false} />;
