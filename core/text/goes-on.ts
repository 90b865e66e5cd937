/** "These were done at night", "A lot of it is evenings": such a line goes on from the one before it. */
export const GOES_ON =
  /^(?:This|These|That|It|They|(?:A lot|Most|Much|Some|All|None|Half) of (?:this|these|that|it|them)|As a result|Dadurch|Dabei|Damit|Davon|Dies\w{0,2}|Außerdem|Zudem)\b|^(?:ซึ่ง|ส่งผลให้)/;

export const goesOn = (line: string): boolean => GOES_ON.test(line);
