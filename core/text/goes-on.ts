/** "These were done at night", "Day to day this means filing": such a line goes on from the one before it. */
export const GOES_ON =
  /^(?:This|These|That|It|They|(?:A lot|Most|Much|Some|All|None|Half) of (?:this|these|that|it|them)|As a result|Dadurch|Dabei|Damit|Davon|Dies\w{0,2}|Außerdem|Zudem)\b|^(?:\S+ ){1,5}(?:this|that|it|das|dies) (?:means|meant|includes?d?|involve[sd]|heißt|hieß|bedeutet|umfasst)\b|^(?:ซึ่ง|ส่งผลให้)/;

export const goesOn = (line: string): boolean => GOES_ON.test(line);
