/*
 * Gives the English wording by which a reply to an application is recognised as a refusal, an
 * invitation, a request for papers and other such acts. The constants at the top are shared parts:
 * those kept as strings are set into larger expressions with new RegExp, those kept as expressions
 * stand as conditions in the rules. ENGLISH gathers them in one table, in the same shape as its
 * German counterpart. Nothing here ignores case and apostrophes are straight ones, so a text has
 * to be in lower case with plain apostrophes before it meets these expressions.
 */
import { around, noneOf, type ReplyPatterns } from "./patterns";

/**
 * "n't" stands outside the group with the leading \b because in "don't" or "couldn't" a letter
 * comes right before the n, and a boundary there would never match. "cannot" is listed for a like
 * reason: \bnot does not find it inside one word. Two rules of refuses build on this, and
 * offersJob hands it to noneOf, so a word added here touches refusals and offers at once.
 * seemsToRefuse has its own list and does not follow.
 */
const NOT = /\b(?:not|no|cannot|unable|never|nobody|without)\b|n't\b/;
/**
 * The nouns count as well, since a refusal may speak of the application and not of the person.
 * "your application was not successful" brings NOT, YOU and "successful" together in the third
 * rule of refuses. The plural "applications" does not match, so a remark about applications in
 * general is not taken as addressed to the reader by that word.
 */
const YOU = /\b(?:you|your|candidacy|candidature|application)\b/;
/**
 * Kept as a string because DATE and MOMENT set it into their own expressions; the outer group
 * keeps its alternatives together there. "this week" and "next week" count as days, which is
 * looser than WEEKDAY below.
 */
const DAY = "(?:(?:mon|tues|wednes|thurs|fri|satur|sun)day|tomorrow|this (?:week|morning|afternoon|evening)|next week)";
/**
 * Only named days and "tomorrow", as the exception in asksForTime: someone who names the day is
 * proposing it, not asking for one. "When would you be free next week?" still asks for a time,
 * because "next week" is missing here, while the same question with "on Tuesday" does not.
 */
const WEEKDAY = /(?:mon|tues|wednes|thurs|fri|satur|sun)day\b|tomorrow/;
/**
 * The trailing [a-z]* lets one entry cover the short and the full name, as with "sep", "sept" and
 * "september". It also lets in other words that begin alike, such as "marketing", so the name is
 * used only right beside a number in DATE.
 */
const MONTH = "(?:jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*";
/**
 * Reads "on tuesday, 14 may" as "on", the day with its comma, the number and the month, and "on
 * the 14th" with neither day nor month. After a number the month may be missing; before one it is
 * required. Thus "for 30" in "for 30 minutes" fits too, which is why the one rule that uses this
 * also lists "interview" and a word of address or request.
 */
const DATE = new RegExp(
  `\\b(?:on|for|from) (?:the )?(?:${DAY},? )?(?:the )?(?:\\d{1,2}(?:st|nd|rd|th)?(?: (?:of )?${MONTH})?|${MONTH} \\d{1,2})\\b`,
);
/**
 * A share such as "3.50 %" is kept out by the lookahead. "a\\.m" stops before its last point on
 * purpose: MOMENT puts \b after the hour, and between a point and a space there is no boundary.
 * The numbers are not checked for range, and there is no boundary at the front, so whoever inserts
 * this has to add one.
 */
const HOUR = "(?:\\d{1,2}[:.]\\d\\d(?! ?%)|\\d{1,2} ?(?:am|pm|a\\.m|p\\.m|o'clock)|noon)";
/** Not one by which something is due, nor opening hours. */
const MOMENT = new RegExp(
  `(?<!\\b(?:by|before|until|till|since|from|between|to|and|last) (?:the end of )?)\\b(?:${DAY}|${HOUR})\\b(?! (?:to|and|until|till|-|–))`,
);
/**
 * Stricter than MOMENT, as a day alone does not do, because its rule in invites works without a
 * question mark: "we expect you at 14:30" is enough. The lookbehind drops "by 10:30", and both
 * ends of "from 9:00 to 17:00" fall away, the first after "from", the second after "to". The
 * lookahead for a digit or a point keeps a date such as 14.05.2024 from being read as five past
 * two.
 */
const EXACT_HOUR = new RegExp(
  `(?<!\\b(?:by|before|until|till|since|from|between|to|and) )\\b${HOUR}(?![\\d.]| (?:to|and|until|till|-|–))`,
);
/** What may happen at an hour without being a meeting. */
const OTHER_APPOINTMENTS =
  /\b(?:start|begin|join|works? (?:on|at|from|nights|shifts|weekends)|send|submit|upload|reply|deadline|closes?|opening hours|lines are open|back (?:in|at|on)|arriv)\w*\b/;
/**
 * Nouns like "interview" or "coffee" stand alone, but "call" and "talk" need an article or an
 * adjective before them, since both are verbs too: "a quick call" is a meeting, "please call us"
 * is not. In the same way "meet" and "speak" need a person after them. The point in \d+.minutes?
 * takes a hyphen or a space, as in "30-minute call". The rules for asks pass this to noneOf, so
 * widening it narrows what counts as a plain question.
 */
const MEETING =
  /\b(?:interview|conversation|meeting|chat|coffee|facetime|zoom|assessment (?:day|cent)\w*|(?:trial|taster) (?:shift|day|session)|audition|tour|(?:campus|site|school|office|short) visit|sit.down|lunch)\b|(?<!clinical )\b(?:a|an|the|paid|short) (?:\w+ )?trial\b|\b(?:a|an|the|first|initial|short|quick|brief|video|phone|telephone|introductory|intro|\d+.minutes?) (?:call|talk)\b|\b(?:meet|see|speak|talk|chat)(?:ing)?(?: (?:to|with))? (?:you\b|us\b|me\b|our\b|the (?:team|manager|owner))|\b(?:come|pop|drop|stop) (?:in|by|over|round|down|along|to|and|into)\b|\bget to know you\b/;
/**
 * Much of this is everyday wording that says nothing of a meeting by itself, so it is listed
 * together with MEETING and a word of address. "would you like to come in for a chat" has all
 * three, in "would you", "chat" and "you"; "thank you for the interview" lacks the proposal. "your
 * interview" is the short way through, as it fits all three conditions on its own.
 */
const PROPOSAL =
  /\binvit(?:ed?|ing|ation)\b|\b(?:would|'d) (?:really |also |very much )?(?:like|love|be)\b|\b(?:like|love|keen|happy|hoping|want) to (?:meet|see|speak|talk|chat|arrange|schedule|set|have|invite)|\b(?:can|could|would|will|are) you\b|\b(?:how|what) about\b|\blet's\b|\bfancy\b|\bsuits?\b|\bworks? for you\b|\bavailab|\bfree\b|\bconvenient\b|\b(?:schedul|arrang|organis|organiz)(?:e|ing)\b|\b(?:book|pick|choose|select|reserve|complete) (?:a|your|one)\b|\bnext (?:step|stage|round)\b|\byour (?:\w+ ){0,3}interview\b|\bforward to (?:meet|see|speak|welcom)ing\b/;
/**
 * "recruitment" is left out before "office", "team" and "agency", where it names people and not a
 * post. In refuses the gaps after it are limited to 50 and 25 characters and cannot cross a
 * sentence end: "the position has now been filled" passes through "position", "has" and "filled".
 * "the job's gone" passes as well, with the 's standing for the verb.
 */
const POST =
  "(?:position|role|vacancy|post|job|opening|place|apprenticeship|internship|opportunity|recruitment(?! office| team| agency)|hiring|programme|search)";
/**
 * Covers singular and plural, and is set into the refusal rule about other people. That rule has
 * two halves: "we have chosen another candidate" gives "another candidate" for the first and
 * "chosen" for the second. Naming other applicants without such a decision does not fill both.
 */
const APPLICANT = "(?:candidates?|applicants?|applications?|people|person|profiles?|individuals?)";
/**
 * Short words such as "id", "form" and "file" turn up in many mails, so asksForPapers pairs this
 * with a word of request and a verb of sending: "could you send us your references" has each of
 * them. "you can" goes to noneOf there, since it permits and does not ask. The second rule of
 * asksForPapers works without this list, for sentences that begin with "send".
 */
const PAPERS =
  /\b(?:certificates?|certifications?|references?|referees?|transcripts?|portfolio|documents?|documentation|diplomas?|samples?|cv|r[eé]sum[eé]|cover(?:ing)? letter|cop(?:y|ies)|proof|licen[cs]e|registration|passport|visa|permit|id|forms?|payslips?|attachments?|photos?|files?|scans?|pdf)\b/;
/** What goes wrong between people who write to each other. */
const MISHAP =
  /\b(?:reach|hold of|open|attach\w*|read|repl\w+|respon\w+|answer|get back|link|portal|system|technical|delay\w*|wait\w*|silence|late|sooner|earlier|(?:had|the|in|enough) time|yet|department|address|e-?mail|phone|deliver\w*|individual\w*|date|day|slot|attend|available|blank)\b/;

/**
 * Each act holds alternative rules, and each rule the expressions that belong together, with
 * noneOf for its exceptions. "unfortunately we could not open your attachment" sounds like a
 * refusal, but "open" and "attachment" are in MISHAP, which seemsToRefuse excepts. Only courtesy
 * has the g flag, so that it can find several phrases; on the others it would make test() remember
 * its last position. Its phrases end before "but" or "however", so in "thank you for your interest
 * but we chose another" the news stays outside the match. signOff is tied to the start of the text
 * it is given.
 */
export const ENGLISH: ReplyPatterns = {
  courtesy:
    /\b(?:thanks?(?: you)?|grateful|appreciate)\b[^.!?;,]*?(?=\b(?:but|however|and (?:we|i|would|are|can)|we|i)\b|[.!?;,]|$)|\b(?:it was|enjoyed|pleasure|nice|great|lovely|good) (?:\w+ )?(?:to )?(?:meet|speak|talk|chat|see)\w*[^.!?;,]*?(?=\b(?:but|however|and we)\b|[.!?;,]|$)|\b(?:after|following|since|further to) (?:your|our|the|much|speaking|meeting)\b[^.!?;,]*/g,
  general: around(
    /\b(?:if|once|should|whether|when|where|provided)\b[^.!?]*\b(?:select|shortlist|success|match|suit(?:able|ed)|qualif|fits?\b|profile|invited|progress|consider|experience|hear(?:d)? (?:back )?from|need (?:anything|more|further)|we (?:would like|like|wish|want|decide) to\b(?! invite you| meet you))|\b(?:only|those|all|suitable|successful) (?:\w+ ){0,2}(?:candidates?|applicants?)\b|\b(?:shortlisted|selected) (?:candidates?|applicants?) (?:will|are|may)\b|\b(?:who|whom|which candidates) (?:we|to)\b|\b(?:may|might) (?:also |then )?(?:be|invite|contact|ask|call)\b|\bany (?:questions|queries)\b|\bnot (?:reply|respond) to this\b|\blet you know either way\b/,
  ),
  pending:
    /\b(?:not|n't) yet\b|\byet to\b|\bstill (?:\w+ )?(?:\w+ing|in|under|open|being)\b|\bdelay|\btaking longer\b|\bmore time\b|\bno decision\b|\bbear with us\b|\b(?:until|unless|without) (?:you|your|we (?:have|receive|get))\b|\brunning (?:\w+ )?(?:late|behind)\b/,
  routine:
    /\b(?:get back to you|be in touch|contact you|let you know|hear from us|inform you|update you|come back to you|reply to (?:each|every)|read every)\b|\b(?:status|account|dashboard|track your|aim to answer|department|privacy|data protection|gdpr|reference (?:number|no)|ref|follow us|website|confidential|intended recipient|working days|patience|high volume)\b/,
  signOff:
    /^(?:(?:kind|best|warm|many)? ?(?:regards|wishes)|yours (?:sincerely|faithfully|truly)|sincerely|cheers|best)\b/,
  acts: {
    refuses: [
      [
        /\bunsuccessful\b|\b(?:turn|turning|turned) (?:\w+ ){1,2}down\b|\bkeep looking\b|\bcontinue (?:our|the|with our) search\b|\breject(?:ed|ion)\b|\bdecided against\b|\bdeclin(?:e|ed|ing) your\b|\bno longer (?:be )?(?:consider|pursu|recruit|hiring|looking)/,
      ],
      [
        NOT,
        /\b(?:proceed|progress)(?:ing|ed)?\b|\b(?:mov|go|tak)(?:e|ed|en|ing)? (?:\w+ ){0,4}(?:forward|ahead|further)\b|\bright (?:fit|match|person|role|time)\b|\bgood (?:fit|match)\b|\b(?:need|look(?:ing)? for|recruit(?:ing)?|hir(?:e|ing)|tak(?:e|ing) on) (?:any|more|new|additional|further)/,
        noneOf(/\bplease (?:do not|don't)\b/),
      ],
      [
        NOT,
        YOU,
        /\bcontinu\w* (?:with )?(?:your|you)\b|\bpursu\w* (?:your|you)\b|\bshortlist|\bselected\b|\bsuccessful\b|\bchosen\b|\b(?:offer|give|find) you (?:a|an|the|this|any) (?:\w+ )?(?:place|position|role|job|post|opportunity|contract|interview|spot|apprenticeship|internship)|\binvit(?:e|ing) you\b|\bhire you\b|\btak\w* you on\b|\bconsider(?:ed|ing)? (?:you|your|for)\b|\b(?:close|strong|best|quite a|a) (?:fit|match)\b|\b(?:meet|match|fit)(?:es|s)? (?:\w+ ){0,3}(?:requirements|criteria|needs|profile|looking)|\bpass(?:ed)? (?:the|our)\b/,
      ],
      [
        /\benough (?:people|staff|applicants|candidates|hands|helpers|\w+ers)\b|\bfully staffed\b|\bteam is (?:now )?(?:complete|full)\b/,
      ],
      [
        new RegExp(
          `\\b(?:other|another|different|stronger|better|internal|local|more (?:\\w+ )?(?:experienced|qualified|suitable)) (?:\\w+ )?${APPLICANT}\\b|\\b(?:someone|somebody|${APPLICANT}) (?:else|with|who|whose|internal|more|closer|better|from)|\\b(?:closer|better|stronger) (?:match|fit)\\b|\\binternally\\b|\\b(?:another|different) (?:direction|route|way)\\b|\\bone other ${APPLICANT}\\b|\\b\\w+ who (?:already|has|had|is|was)\\b`,
        ),
        /\b(?:decided|chosen|chose|opted|selected|offered|appointed|hired|gone (?:for|with)|went (?:for|with)|going (?:for|with|ahead)|accepted|pick(?:ed|ing)|pursuing|proceed\w*|mov(?:e|ed|ing) (?:ahead|forward|on)|progress(?:ing|ed)|felt|found|given|gave|gone to|scored|preferred|preference|filled|continu(?:e|ing) with|closer|stronger)\b/,
      ],
      [
        new RegExp(
          `\\b${POST}(?:'s)?\\b[^.!?]{0,50}(?:\\b(?:has|have|is|was|were|been|got)\\b|'s\\b)[^.!?]{0,25}\\b(?:filled|taken|withdrawn|cancell?ed|discontinued|stopped|ended|closed|gone|no longer (?:\\w+ )?(?:available|open|vacant|needed|required|advertised))\\b|\\b(?:filled|withdrawn|cancell?ed|stopped) (?:the|this|that) ${POST}|\\bno (?:\\w+ )?(?:vacanc(?:y|ies)|openings?|positions?)\\b`,
        ),
      ],
    ],
    seemsToRefuse: [
      [
        /\b(?:unfortunately|sorry|regret|afraid|sadly|disappoint\w*)\b/,
        /\b(?:not|no|cannot|unable|never|already|another|other|instead)\b|n't\b/,
        noneOf(MISHAP),
      ],
      [
        /\b(?:we|client|team|school|manager|board|panel)\b/,
        /\b(?:hired|hiring|appointed|recruited|filled|ended up|went) (?!you\b)/,
      ],
      [
        /\byou\w*\b/,
        /\b(?:(?:too|more) (?:junior|senior)|over-?qualified|under-?qualified|lack(?:s|ing)?|not enough)\b/,
      ],
      [/\b(?:a|it's a|is a) no\b/],
    ],
    wishesLuck: [
      [
        /\b(?:luck|success|all the best|best wishes|wish you well|the best)\b/,
        /\b(?:search|hunt|future|career|endeavou?rs?|applications?|elsewhere|next (?:role|step|move))\b/,
      ],
    ],
    offersJob: [
      [
        /\b(?:offer(?:ing)? you (?:the|this|a) (?:\w+ )?(?:job|position|role|post|place|contract)|(?:chosen|selected|picked|hired) you|you(?:'ve| have) got the (?:job|position|role)|the (?:job|position|role) is yours|welcome (?:aboard|to the team)|(?:your|a) contract)\b/,
        noneOf(NOT),
      ],
    ],
    invites: [
      [MEETING, PROPOSAL, /\b(?:you|your|us|let's|next (?:step|stage|round)|pick|book|choose|how about)\b/],
      [/\?/, MOMENT, noneOf(OTHER_APPOINTMENTS)],
      [/\b(?:you|your)\b/, EXACT_HOUR, noneOf(OTHER_APPOINTMENTS, /\bcall (?:us|me|our)\b/)],
      [
        /\binvit(?:e|ing) you\b|\byou are invited\b/,
        noneOf(/\b(?:re-?apply|apply|talent|newsletter|browse|follow|visit our)\b/),
      ],
      [/\binterview\b/, DATE, /\b(?:please|you|your)\b/],
      [/\binterview (?:is |has been )?(?:confirmed|scheduled|booked)|\byour (?:\w+ ){0,3}interview\b/, MOMENT],
      [/\byour (?:[\w-]+ ){0,4}interview\b/, /\btake place\b|\bconfirmed\b/],
    ],
    asksForTime: [
      [
        /\b(?:diary|calendar|when|what (?:time|day)s?|which (?:time|day)s?|your availability|(?:good|best) time|(?:times?|slots?|dates?|days?) (?:that|when|next|this|which|to)|a few minutes)\b/,
        /\b(?:you|your|suits?|works?|convenient|good|best)\b/,
        /\?|\b(?:let (?:me|us) know|give|send|share|tell|suggest|propose|reply)\b/,
        noneOf(/\b(?:start|begin|join|graduat\w*|notice|finish|leave|questions)\b/, WEEKDAY),
      ],
    ],
    asksForPapers: [
      [
        PAPERS,
        /\b(?:please|kindly|could|can|would|may|need|require|missing|waiting for)\b/,
        /\b(?:send|resend|provide|forward|share|attach|upload|submit|supply|email|e-mail|have|need|require|missing|waiting|complete|fill|scan|see|return|sign)\b/,
        noneOf(/\b(?:you can|you may|do not|don't|do you (?:have|hold))\b/),
      ],
      [/^(?:please |kindly |just )?(?:re)?send (?:me|us|some|them|it|over|a|your|the)\b/],
    ],
    asks: [
      [
        /\?/,
        /\b(?:you|your|salary|notice)\b/,
        noneOf(/\b(?:questions|queries|faq|survey|feedback|did you know|need help)\b/, MOMENT, MEETING),
      ],
      [
        /\b(?:let (?:me|us) know|tell (?:me|us)|confirm|clarify|explain|wondering)\b/,
        /\b(?:whether|what|which|how|your|if you)\b/,
        /\b(?:please|could|can|would|wondering|quickly)\b/,
        noneOf(/\b(?:questions|queries|need|help|receipt|any (?:change|further))\b/, MOMENT, MEETING),
      ],
      [/\b(?:salary|wage|pay) expectations?\b|\bnotice period\b/],
    ],
    forbids: [
      [
        /\b(?:do not|don't|stop|refrain from|never)\b/,
        /\b(?:contact|email|writ|send|messag)\w* (?:\w+ )?(?:me|us|again|any ?more)\b/,
      ],
      [/^(?:please )?stop(?: it| this| now)?\W*$/],
      [/\b(?:remove|take|delete) (?:me|us|my|our)\b.*\b(?:list|database|address|contacts?)\b/],
    ],
    praises: [
      [
        /\b(?:impressed|impressive|lovely|excellent|outstanding|keen|interested|stood out|stands out)\b/,
        /\b(?:you|your)\b/,
        noneOf(/\?/, /\byou(?:'re| are| were)? (?:\w+ )?(?:interested|keen)\b/),
      ],
      [
        /\b(?:like|liked|love|loved|great|strong|good|perfect|interesting|promising|excellent)\b/,
        /\b(?:your|great|strong|good|lovely|excellent) (?:\w+ ){0,2}(?:cv|r[eé]sum[eé]|profile|portfolio|experience|background|work|application|letter)\b|\b(?:fit|match)\b/,
      ],
    ],
    isAway: [
      [
        /\b(?:out of (?:the )?office|away from (?:my|the) (?:desk|office)|on (?:\w+ )?(?:leave|holiday|vacation)|(?:limited|no|without) access to (?:my )?e-?mails?|annual leave|out of the country|off (?:sick|work|until))\b/,
      ],
      [
        /\bi(?:'m| am|'ll| will)\b|\b(?:we|office|school|clinic|shop|practice) (?:is|are|will)\b/,
        /\b(?:away|travell?ing|back (?:in|at|on)|return(?:ing)? (?:on|to)|closed|reopen\w*|not (?:in|at) (?:the office|work))\b/,
      ],
    ],
    confirmsReceipt: [
      [
        /\b(?:application|cv|r[eé]sum[eé]|documents?|details|submission|e-?mail|message|enquiry|request|it)\b/,
        /\b(?:received|got|landed|arrived|reached us|submitted|registered|logged|added to|passed (?:it )?(?:to|on)|acknowledge|receipt|confirm(?:s|ing)? that)\b/,
      ],
      [/\byou(?:'ve| have) (?:successfully )?(?:applied|registered)\b/],
      [
        /\b(?:we|team|recruiters?|someone|hr|manager|consultant|applications?)\b/,
        /\b(?:will|'ll|are|is|shall|'re)\b/,
        /\b(?:review|look (?:at|through|over)|process|assess|read|consider|go through)\w*\b/,
        /\b(?:applications?|cv|r[eé]sum[eé]|documents?|details|it|them|everything)\b/,
      ],
    ],
    isAutomatic: [
      [
        /\bautomat(?:ic|ed|ically)\b|\bdo not (?:reply|respond) to this\b|\b(?:mailbox|inbox|address) is not monitored\b|\bunmonitored\b|\bticket\b/,
      ],
    ],
    advertises: [
      [/\b(?:newsletter|unsubscribe|special offer|\d+ ?% off|sale|discount|webinar)\b/],
      [/\byour (?:order|invoice|subscription|parcel|delivery|booking)\b/],
    ],
    isReturned: [
      [
        /\bundeliver(?:ed|able)\b|\bdelivery (?:status notification|has failed|failed|incomplete)\b|\b(?:could ?n[o']t|was not|cannot|can't|unable to) (?:be )?deliver(?:ed)?\b|\baddress (?:not found|rejected|couldn't be found)\b|\b(?:mailbox|inbox) (?:is )?(?:unavailable|full)\b|\brecipient (?:unknown|rejected)\b/,
      ],
    ],
  },
  hints:
    /\bunfortunately\b|\bregret\b|\bsorry\b|\bafraid\b|\bother (?:candidates|applicants)\b|\bdecid|\bdecision\b|\bcongratulations\b|\binterview\b|\binvit|\bmeet\b|\bchat\b|\b(?:has|have|is|are|been|were|was) not\b|\bunable\b/,
};
