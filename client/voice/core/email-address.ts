/** Whether a text can be an e-mail address; blanks around it do not count. */
export const zmvEmailOk = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text.trim());
