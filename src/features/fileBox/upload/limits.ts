/**
 * A remark of 200 may be sent; 201 disables the button.
 */
export const MAX_REMARK_LENGTH = 200;
