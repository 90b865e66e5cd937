export const tailoringActions = [];
