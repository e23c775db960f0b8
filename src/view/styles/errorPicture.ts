/** Apart from the table of all pictures, which the login form does without. */
export const ERROR_PICTURE = 'ic_error@2x.png';
