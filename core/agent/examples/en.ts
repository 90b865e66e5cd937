// What people say to her, by what they want with it. A part in brackets is what an order is about.
export const english = {
  answer: `I led a team of five people | about thirty percent | we cut the waiting time by half |
    I used excel and word every day | it was in two thousand and nineteen | four | nobody, I did it alone |
    I trained new colleagues | I was responsible for the till and the orders | from march to october |
    around two hundred customers a week | we sold more than the year before |
    I repaired machines and ordered spare parts | mostly in german, sometimes in english |
    I planned the shifts for twelve people | my boss and I wrote the plan together |
    I looked after patients on the night shift | there were fewer complaints afterwards |
    I built the website for a small company | roughly ten thousand euros a month | twice a week |
    I finished my training at the hospital | I learned it in my last job | the customers were happier and came back |
    I wrote reports for the management | I drove a forklift in the warehouse |
    we had to deliver by christmas and we did | I checked the invoices before they were paid |
    it took us three months instead of six | I have a driving licence | in Hamburg |
    I organised events for up to three hundred guests | I did the bookkeeping with a program called sage |
    I taught children maths | I answered the phone and made appointments for the doctors |
    our team saved the company a lot of money | well I mainly cooked and I also bought the food |
    the project was about moving all the data to a new system | fluent | every day |
    I started as a helper and became shift leader | I left because the shop closed | five of us |
    we reduced mistakes | I cleaned rooms | none | only me | I sold shoes |
    I introduced a new list for the stock so that nothing got lost | I was promoted | up to forty calls a day |
    nobody but me | just the two of us | it was me and a colleague | there were eight of us in the department |
    I had no team | since two thousand and fifteen | last summer | until the end of the year | for about two years |
    it took roughly six weeks | every monday | on average fifty a day |
    fewer than before, maybe ten instead of thirty | sales went up by a fifth | it saved us around two hours a day |
    the error rate dropped | customers had to wait less | the boss was very happy with it |
    nothing came of it because the company closed | the numbers went up | we won three new customers |
    I don't know exactly but around forty | hard to say but maybe fifteen percent |
    with photoshop and a bit of illustrator | mostly python | in a garage in the north of the city |
    at a bakery called Miller | it was a small family business | it was part time | as an apprentice |
    I did an internship there | I have a bachelor's degree in economics | I passed the exam with a good grade |
    native speaker | I speak it at home | good enough to talk with customers |
    I read manuals in english all the time | I was the one who talked to the suppliers |
    I made sure that everything was on time | I wrote the duty roster | I took over when the manager was away |
    I was in charge of the evening shift | I dealt with difficult customers | I set up the computers for new people |
    I packed parcels | I served guests and took the money | I counted the stock every month |
    I showed the new ones how it works | I answered emails and wrote offers |
    I measured blood pressure and gave out medicine | I laid tiles and plastered walls | I looked after two children |
    I cut the costs for paper | I tested the program before it went to the customers |
    I negotiated with suppliers and got better prices |
    so basically I talk to people who have problems with their bill and I find a solution |
    um I think it was about twenty people maybe more | my job was to keep the machines running |
    we moved the whole office in one weekend | first I made a list and then I called everybody |
    they asked me to do it again the year after | I still work there | I take care of the social media pages |
    I manage the calendar of three directors | I do the payroll for sixty people |
    it means that nobody has to enter things twice any more | the most difficult thing was the time pressure |
    what I did was put all the orders in one table | you have to be quick there, we had two hundred meals an hour |
    you know it was a big warehouse and I was the only one with a forklift licence |
    because the customers wanted it faster | one hundred and twenty thousand | three to four | a lot, I'd say fifty |
    half of them | the whole store | we cut the delivery time by two days | it went well for everybody | twelve |
    about ten years | since 2015 | in June 2012 | from June 2012 to August 2015 | until last summer |
    a hundred and twenty covers a night | I ran the kitchen when the chef was away |
    I wired new houses and did the fault finding | I fitted kitchens and bathrooms | I drove the 48 and the 49 |
    I cut hair and trained two apprentices | I cared for eighteen residents on each shift |
    we threw away thirty kilos of bread a week and now it's more like ten |
    I looked after the accounts of forty small companies | I translated manuals from german to english |
    I planted trees and looked after the parks | I was the only electrician on site |
    my team won the prize for the best branch | I checked passengers in and sorted out delays |
    I assisted the dentist and ordered materials | I welded pipes for ships |
    we went from five complaints a week to one | mostly spanish and a bit of french |
    I write the tests before the code goes live | I taught evening classes in pottery |
    the guests gave us four point eight stars | I have the certificate for first aid | I passed the exam with merit |
    there were six of us and I was in charge | I answered sixty emails a day | I sewed wedding dresses |
    I did the night audit in a hotel | the new system saved an hour a day | none of the parcels got lost |
    we never missed a deadline | I learned it from my father | because the old machine kept breaking down |
    I reorganised the stock room so people found things faster | I made sure the children got home safely |
    I led the choir and booked the halls | it was a temporary job for the harvest |
    I managed a budget of two million pounds | I kept the bees and sold the honey | by train and by lorry |
    with word excel and a booking system | we won three new customers because of it | just me |
    I've been doing that for eight years | roughly half | everybody was happier | only in summer | twice |
    on weekends too | I had to calm angry customers down | I showed new people how to use the till |
    we handed the project over two weeks early | what got better was that nobody had to wait any more |
    we had a meeting every morning with the nurses | I wrote every cover letter for the agency |
    I opened the shop in the morning and closed it at night | I save lives as a paramedic |
    I booked the rooms and cancelled them for the guests | I designed the posters |
    I moved the office to another town | a team of nine | I was a cashier and later deputy manager |
    can't say exactly but a lot | I don't know, maybe ten | no complaints since then | yes I did that every week |
    loads, we used to throw away thirty kilos`,
  yes: `yes | yes please | yeah save it | yep that's right | correct | exactly | that's it | sure go ahead |
    ok save that | you can save that | sounds good | perfect | fine by me | that's correct | absolutely | right yes |
    yes that's what I said | uh huh | please do | go for it | I agree | that works | yes you got it | good like that |
    all right keep it | looks right to me | write it down like that | leave it like that | yup | of course | why not |
    that's fine | spot on | true | just save it | I suppose so | you've understood me | couldn't have said it better |
    yes that's good | yeah that sounds right | yes you may | put it in | yes keep that | do it |
    that's exactly what I meant | it's good as it is | I'm happy with that | nothing to add | okay yes | sure thing |
    you bet | yes save | I think so | right | very good | that'll do | no changes | sounds about right |
    no that's fine, save it | agreed | certainly | by all means | great save it | fair enough | I'd say yes |
    nicely put | yes please save it | yes that's it | yep save that | yes go ahead and save that | that's it exactly |
    yeah that's fine | okay | ok | yes indeed | yes that's what I meant | yeah good | yes that's all correct | mm hm |
    you got it | oh that's lovely yes you can go ahead and save that dear | yes for heaven's sake | hmm I suppose so |
    okay good | that sounds right | yes do | yes that sums it up | nailed it | that's the one | yes thanks |
    great yes | put that down | fine | all good | yes yes | that's right yes | okay yes that's good | great, save it |
    sure | sure why not | yes I'm sure | you can write that`,
  no: `no | nope | no that's wrong | not quite | that's not what I said | no don't save it | wrong |
    no you misunderstood | please don't | rather not | that isn't right | not like that | nah | scrap that |
    forget what I said | delete that answer | don't keep that | I didn't say that | you got that wrong |
    let me say it again | let me start over | I'd like to say that differently | hm no | don't write that down |
    absolutely not | that's nonsense | no don't | please no | I'd rather you didn't | I don't like that |
    hold on that's wrong | not really | this is not correct | you've mixed something up | no way | that's not true |
    I never said that | start again | throw that away | that came out wrong | I take that back | better not |
    no thanks | that's wrong | no that's not it | no, not like that | that's not right | don't save that | not that |
    no no no | no leave that | no that came out wrong | please don't write that | erase that | strike that |
    ignore what I said | no forget it`,
  correction: `no it was twenty not thirty | not five, six | I meant the other company | make that forty |
    sorry, I meant two thousand and nineteen | it should be Berlin not Bern | actually it was three years |
    wait, it was four people | and add that I did it alone | also put in that we finished early |
    one more thing, it was for a big customer | almost, but it was ten percent | yes but it was in spring |
    it wasn't ten it was fifteen | correction, eight not nine | no wait, thirty | hold on, it was twenty |
    no, thirteen not twelve | wait did I say 2016, it's 2017 | sorry, 2018 | scratch that, it was eight |
    no sorry, six months | make it fifteen | it was more like forty | oh and also the weekends |
    and add the night shifts | also I had a trainee | wait, I forgot, there were two of us |
    I said fifteen not fifty | not Monday, Tuesday | no it was the other one, the hotel | and it was only part time |
    no, the first one was in Leeds | yes but without the last sentence | I mean Bristol |
    no, I said kitchen not chicken | no, we cut the cost | yes, and nobody was hurt | actually no, three weeks |
    well rather ten than twenty`,
  repeat: `could you say that again | what was the question | repeat that please | pardon | sorry, what |
    I didn't catch that | once more please | what did you say | come again | can you repeat the question |
    I didn't hear you | say again | what did you ask me | excuse me | read it to me again | ask me that again |
    what was that | I wasn't listening | you were cut off, say it again | can you speak more slowly | sorry |
    say that again please | what was the question again | can you read that back | what did you understand |
    what did I say | I missed that | sorry I didn't hear the question | read my answer again | what are you asking`,
  later: `next question | let's do that later | come back to that later | can we move on | next one please |
    not now, ask me later | I have to look that up first | let's leave this for another time | pass | move on |
    I'd rather answer that tomorrow | next | another question please | keep that one open |
    let me get back to you on that | skip it for now | I'll tell you next time |
    I have to ask my old boss about that | I don't know | no idea | I can't remember | I really couldn't tell you |
    hard to say off the top of my head | I have no clue | I forgot | nothing comes to mind | I'm not sure |
    don't ask me | I can't think of anything | no clue honestly | it's too long ago | I couldn't say |
    I don't have a number for that | we never measured that | dunno | I'd have to guess | I honestly don't remember |
    it slipped my mind | my mind is blank | can't say | who knows | beats me | no idea at all to be honest |
    there is nothing to say about that | I wouldn't know | next question please | let's come back to that | not now |
    I'd have to look that up | I'd rather do that later | skip that one for today | let's leave that open |
    no idea really | I honestly can't remember | I'm drawing a blank | I can't say | nothing I can think of |
    ask me that another time | I don't know that by heart | can we do the next one | let me check that at home first |
    I don't have that in front of me | that's a tough one, next`,
  skip: `that doesn't apply to me | leave that question out | don't ask me that again | I don't want to answer that |
    that question makes no sense for me | drop this question | remove that question | that has nothing to do with me |
    that's none of your business | skip this one for good | I never did that so leave it out |
    I'd rather not talk about that | that's private | I won't answer that | forget about that question |
    this question is not relevant | I don't think that fits me | that's not something I want in my resume |
    that's too personal | that was somebody else, not me | just leave it out | I never worked there |
    that one isn't mine | that doesn't apply | leave that out for good | never ask me that again |
    that's not relevant for me | I never had a team so skip that | I don't want that in my resume |
    there's nothing to say to that, drop it | I won't talk about that`,
  before: `go back to the previous question | can we go back one | the question before | I want to change my last answer |
    back to the last one please | let me redo the previous answer | one back |
    I want to add something to the first answer | can I change what I said earlier |
    return to the question before this one | go back to the last question | can we do the last one again |
    one question back please | the previous question again | I forgot something in the last answer`,
  goOn: `let's go on | continue please | ask me the next open question | where were we | back to the questions |
    I'm ready | go ahead | we can start | let's begin | I'm back | carry on | shall we continue | ok ask me |
    go on with the questions | I'm listening | where did we stop | okay go on | let's continue |
    back to my questions | what's next on the list | I'm ready now | okay I'm back | sorry about that, go on |
    right, where were we | let's get on with it | just get on with it | ask away | what else do you want to know`,
  wait: `hold on | one moment please | just a second | let me think | wait a minute | give me a moment | hang on |
    I need to think about that | hm let me see | bear with me | just a moment I have to get my papers | one sec |
    I'll be right back | let me look that up quickly | I need a short break | um | hmm | where was I | I'm thinking |
    somebody is at the door, one moment | sorry I have to take this call | let me grab a pen |
    can we pause for a minute | wait | hold on a second | give me a second | let me think about it | um wait |
    somebody is at the door | hold on my phone is ringing | I need a moment | just a sec | I have to find my glasses |
    let me get the papers | I'm still thinking | excuse me one moment`,
  others: `not now darling I'm on the phone | put it on the table | can you close the door | come here |
    dinner is in the oven | mum where are my keys | stop barking | I'll be there in five minutes honey |
    no you can't have any sweets | turn the tv down please | the coffee is ready | leave the cat alone |
    put your shoes on | can you sign here | just put the parcel there | I'm in a call | ask your father |
    quiet please I'm talking to someone | give that back to your sister | who's that at the door |
    did you feed the dog | two coffees please | keep the change | is this seat taken |
    yes love I'll be down in a minute | go and play outside | what do you want for lunch |
    have you done your homework | I'm on a call, I'll ring you back | sorry that was my son | that was the doorbell |
    ignore that, it was my neighbour | that wasn't for you | I was talking to my husband | the kids are home |
    the train is coming | sorry about the noise | the baby is crying | that's just the radio |
    sweetheart I'm busy right now | can you get the door please | no not you | leave it in the hallway |
    I'm working, go to your room | get down from there | what are you doing over there | pass me the salt |
    hello grandma I'll call you later | tell him I'm not here | I'll have the soup please |
    where did you put the remote | who left the light on | are you hungry | we're out of milk | your bus is here |
    careful that's hot | stop it you two | he's asleep | wait outside for me | can you hold this for a second |
    I'm almost done here, five more minutes | no thank you we don't want to buy anything | bless you |
    it's just the washing machine | excuse me is this the right platform | yes come in | sit | good boy |
    yes mum I'm coming | the old dog wants out again | can you take the pan off the stove | go to your room |
    I said no sweets before dinner | it's in the fridge | it's on the second shelf | he's not here right now |
    tell him I'll ring back | sorry he's always like that | no not you odalie | sorry I was talking to my daughter |
    love could you get the door | ben leave that alone | not now sweetheart | did you take your pills |
    hi yes just leave it by the gate | sorry I was talking to somebody else | no I was talking to the cat |
    who let the dog in | excuse me is this the right bus | thanks driver | one ticket to the station please |
    what did you say dad | she wants to know where the charger is | turn that music down | two minutes darling |
    the neighbours are drilling again | oh the dog is barking sorry | put that down you'll break it |
    keep the noise down kids | I'm talking to the computer | hang on my son wants something | the food is here |
    could you hold the baby | shut the window it's cold | where's the remote | that was the postman |
    the kettle is boiling`,
  trouble: `the sound is bad | you keep cutting out | my microphone is broken | I can hardly hear you | you're too quiet |
    there is an echo | the connection is terrible | your voice is breaking up | I can't see anything on the screen |
    the page is frozen | my battery is almost empty | it's not working | you talk too fast | stop interrupting me |
    let me finish | stop talking | can I type instead | you already asked me that | I told you that already |
    I can't hear you properly | you're very loud | it crackles | my headphones aren't working |
    the internet is slow here | there's a delay | your question was cut off | the screen went black |
    you're not listening | you don't understand me | let me speak | be quiet | wait until I'm finished |
    I hadn't finished | you're repeating yourself | I'd rather type | you're breaking up a bit |
    there's a delay on the line | speak up please | a bit louder please | slower please |
    can you talk a little slower | you talk too quietly | not so fast | can I write my answers |
    you're not listening to me | that's not what I asked | this is so frustrating | this is useless |
    for fuck's sake | you don't understand me at all | why do you keep asking the same thing |
    I've told you that already | this is a waste of time`,
  hello: `hello can you hear me | are you still there | hello | is anybody there | do you hear me | hi | good morning |
    hey there | am I audible | is this thing on | testing one two three | is my microphone working | good evening |
    can you hear me now | have I lost you | I think the line dropped | are you there | hello hello | hello odalie |
    hi odalie | good afternoon | do you understand me | is it working`,
  pleasantry: `how are you | how are you today | nice to meet you | how's it going | you have a nice voice | how was your day |
    pleased to meet you | you're funny | you are very kind`,
  thanks: `thank you | thanks a lot | that was helpful | cheers | thank you very much | thanks that's great | great thanks |
    much appreciated | that's very kind of you | lovely thank you | well done | good job`,
  feelings: `I'm nervous | I lost my job | I'm so tired today | this is embarrassing | I'm afraid I'll never find work |
    I'm not good at this | I hate talking about myself | I'm a bit stressed | it's been a hard year | I feel stupid |
    sorry I'm not used to this | I have a headache | this is difficult for me | I'm fed up | I'm bad at interviews |
    my english is not very good | I'm a little scared of the interview | I feel old | nobody wants to hire me |
    I've sent so many applications | my boss was horrible to me | I'm sad about it | I was fired |
    talking to a machine is weird | I'm in a bad mood | this makes me anxious | I'm not good with words |
    I haven't worked in years | I feel too old for this | I got made redundant and I'm still upset |
    I'm scared of the interview | it makes me sad | this is hard for me | I've had a terrible week`,
  explain: `what do you mean | I don't understand the question | can you give me an example | why do you want to know that |
    what should I say | what do you mean by that | what kind of answer do you want | how detailed should it be |
    can you explain that | what is that good for | like what | does it have to be exact | is a rough number enough |
    which job are you talking about | do you mean my last job | what exactly do you want to hear |
    what does that word mean | is that important | I don't get it | do you mean me or the whole team |
    can you put that more simply | do internships count too | should I answer in english | what do you mean by scale |
    what exactly do you mean | what do you need to know | what would be a good answer |
    I'm not sure what you're asking | what should I say to that | can you explain the question |
    why does that matter | do you mean the bakery or the hotel | do you want a number | how do I answer that |
    is an estimate okay | what kind of number | what is a result | in which job | I don't know what to say`,
  howLong: `how many questions are left | how long will this take | are we nearly done | how much time do we have |
    how many more | is there much more to come | are we finished soon | what time is it | how long do we still have |
    is that the last question | when are we done | how long have I got | how much longer |
    how many questions are there | how much time is left | are we done soon | will this take long |
    when does this end`,
  isSaved: `did you save that | is it saved | have you got that | did you write that down | is my answer stored |
    was that saved | did that work | have you noted that | what have you written down | did you get all that |
    is that saved | did you save my answer | was that saved now | have you saved everything | you saved that right`,
  who: `are you a real person | who are you | am I talking to a robot | are you a computer | what's your name |
    are you human | is this a recording | are you an ai | who made you | where are you from | how old are you`,
  privacy: `is this being recorded | who can hear this | do you store my voice | what happens to my data |
    is this confidential | will my boss see this | who gets to read that | is that safe | are you recording me |
    does anybody else listen | do you pass that on | will employers hear this`,
  abilities: `what can you do | help | how does this work | what can I ask you | what else can you do | can you help me |
    what are you for | what are my options | what do I have to do | how can you help me | what are you able to do |
    what can I say | what do you do | what else is there | give me an idea what you can do`,
  offTopic: `what's the weather like | tell me a joke | who won the match | what do you think of the president |
    do you like music | can you order a pizza | sing me a song | what's the capital of france | what's two plus two |
    it's raining here | it's so hot today | did you see the news | lovely weather today | turn on the lights |
    set a timer | how much should I ask for in salary | do I need a photo on it | what's the minimum wage |
    what do you think about my boss | can you call my bank | translate this letter for me | what day is it today |
    do I have to tell them my age | should I mention my illness | can you just write something nice |
    is it true that a computer reads it first | what should I wear to the interview | who won yesterday |
    have you eaten | what's for dinner tonight`,
  jobs: `find me a job | are there any jobs for me | which jobs fit me | what jobs are there near me |
    can you apply for me | I'm looking for a job in sales | do you have job offers | how much would I earn |
    which jobs would suit me | show me jobs | find jobs near me | do you know of any openings |
    is anybody hiring drivers | what jobs can I get with this | by the way which jobs would suit me`,
  letter: `write a cover letter | help me with an application letter | write a cover letter for me | I need a cover letter |
    can you help me with an application letter | what about the cover letter | make me a motivation letter`,
  goodbye: `goodbye | bye | that's all for today | I have to go now | let's stop here | hang up please | see you |
    talk to you soon | that's enough for today | I want to end the call | have a nice day | I'm done | let's finish |
    I need to leave | end the call | good night | I have to run | that's all | that's everything for today thanks |
    I've got to go | bye bye | thank you goodbye | okay bye | that's it for today | I need to pick up my son now |
    I have to go to work now | let's call it a day | my bus is here, bye | we can stop here |
    thanks for your help bye | I have to hang up | I'm finished for today | let's continue tomorrow, bye`,
  show: `show me my resume | open my cv | can I see my resume | put my resume on the screen | let me see the draft |
    open the german one | show the resume for the sales job | I'd like to look at my cv | bring up my resume |
    can you open my documents | what does my resume look like now | open the latest version | open my resume |
    show me the resume | can you show me my [german] resume | open the [recruiter] one |
    put the [english] cv up please | I want to see my [ats] resume | let me have a look at my resume first |
    I'd like to look at my resume before we go on | pull up my cv | can we look at my cv together`,
  showDraft: `show the draft | bring the draft back | open that again | show the draft again | let me see the preview |
    show it again | put the draft back on the screen | open the draft`,
  write: `write a resume for me | make me a new cv | create a resume | can you write my cv in german |
    write my resume again with my answers | I need a new resume | put together a cv from what I told you |
    draft a cv for hiring software | update my resume with that | rewrite my cv | write me a [designed] resume |
    write a resume for [hiring software] | make me a [nice looking] cv | could you put my resume together |
    prepare a resume please | I need a cv by tomorrow can you make one | make a fresh cv`,
  rewriteAll: `write my resumes again with my answers | rewrite all my resumes | update all my cvs after the call |
    put my answers into my resumes | write my resumes anew when we're done | can my answers go into the resumes`,
  saveDraft: `save the draft | save my resume | keep this version | save the resume as it is | store that version please |
    I want to save my cv | approve the draft | I like this resume save it | save the changes to my cv |
    keep the changes in my resume | save it | save that | okay save it | save it like that | keep it like this |
    approve it | save the resume please | I'm happy with the resume, save it | yes save the draft |
    that's fine now, save my cv | looks good save the cv`,
  undo: `undo that | take that back | undo the last change | put it back the way it was | reverse that change |
    no put the old text back | I liked it better before | change it back | go back to the old version |
    that was better before, undo it | undo | undo that please | take it back | oops no put it back |
    that's worse put it back | no go back to how it was | I didn't want that changed | revert that |
    it was better before | put the sentence back in`,
  redo: `redo | do the change again | put the change back in | no, the new version was better after all | redo that |
    do it again after all | redo the change | bring the change back`,
  original: `go back to the original | restore the original | I want the first version back | throw away all the changes |
    start again from the original resume | put everything back the way it was at first`,
  hide: `hide the draft | close the resume | put it away | close that | take it off the screen |
    I've seen enough of the resume close it | hide it please`,
  hideDesigns: `close the designs | close the templates | hide the designs | close the design window | no more designs`,
  download: `download the pdf | give me my resume as a file | I need it as a pdf | can I download my cv | export my resume |
    save it to my computer as pdf | I want to print my resume | can I have that as a pdf | give me the file |
    I'd like to print it | save the pdf on my computer | I need the pdf`,
  shorter: `make it shorter | make my [summary] shorter | can you make my [profile] shorter |
    shorten the line about [the busy desk] | it's too long | the [summary] is too long |
    cut down the [first] sentence | can you shorten that | it needs to fit on one page |
    that [paragraph] is way too long | trim the bit about [night shifts] | make the [second] bullet shorter |
    a bit shorter please`,
  stronger: `make that stronger | make the [profile] stronger | make my [summary] sound better |
    can you make the line about [sales] more impressive | that sounds weak |
    make the [first] line sound more confident | give the [profile] more punch | can you improve the [summary]`,
  plainer: `make it simpler | make the [summary] plainer | say that in simpler words |
    the line about [logistics] is too complicated | less fancy please | make the [profile] sound more natural`,
  fix: `fix the spelling | correct the mistakes in my cv | check the grammar in the [summary] |
    there's a typo in the line about [training] | fix the typos please |
    is there a spelling mistake in there, fix it`,
  reword: `rewrite that | rephrase the [first] line | reword the sentence about [the bakery] | can you put that differently |
    rewrite the [experience] section | that sounds odd, write it differently | this sentence sounds stiff |
    find another way to say that | write the [skills] section again | I don't like the way that's worded`,
  compose: `write a new [profile] | write me a [summary] | I need a [headline] | add a [summary] to my resume |
    can you write an [introduction] for my cv | write a new [headline] for me`,
  remove: `you can leave out the last part | without the bit about my boss | take out the word maybe |
    remove the line about [chess] | take out the sentence about [the bad back] | delete the [last] line |
    delete the [hobbies] section | take that out | I don't like the sentence about [my boss], take it out |
    remove the [photo] | the bit about [the army] has to go | cross out the [third] bullet |
    leave out the line about [school] | get rid of the [references] section | drop the part about [skiing] |
    leave out the bit about my boss | take out the part with the bad back`,
  replace: `change the number to twelve | replace manager with team lead | rather say supervisor than boss |
    change [four people] to [five people] | replace [manager] with [team lead] in my resume |
    change my title to [project manager] | change the headline to [senior nurse] | correct [Jon] to [John] |
    in my resume it should say [Leeds] instead of [London] | change [2019] to [2018] in the cv |
    put [supervisor] instead of [boss] in the resume`,
  design: `show me other designs | I want another layout | change the design | do you have something more modern |
    use a different template | can it be blue | I don't like how it looks | a bigger font please | show the designs |
    use the [fjord] design | take the [blueprint] template | I want another look | change the look of it |
    which designs are there | can it look more modern | do you have something with a photo |
    a different template please | wear the [blue] one | put it into the [classic] design | make it look nicer`,
  spacing: `make the margins smaller | more space between the lines | make the margins wider |
    less space between the sections | bigger gaps between the sections | the lines are too close together |
    narrower margins please | more line spacing | it looks cramped`,
  read: `read me the draft | read my resume to me | read it out to me | what's in my resume | which sections does it have |
    read me my cv please | what does the draft say`,
  book: `book a meeting on tuesday | I'd like an appointment with you | can we talk again tomorrow at ten |
    let's meet on friday afternoon | put me down for monday at nine | make an appointment for next week |
    can you call me on thursday | schedule a meeting please | could we speak again on wednesday evening |
    set up a call for tomorrow | reserve a time for me | I want to talk to you again next week |
    ten o'clock is fine, book it | book a meeting on [tuesday at three] | could we meet [thursday at half past two] |
    put me in for [friday morning] | I'd like to talk to you again [tomorrow afternoon] | how about [monday at nine] |
    [wednesday at four] would suit me | can I have an appointment [on the fifth at ten] | book it | book that one |
    can you book me a meeting for [thursday afternoon] | let's do [next week wednesday] |
    I want to book a time with you | make it [monday] then | can we speak [next friday at noon]`,
  move: `move my meeting to wednesday | can we make it an hour later | I can't make it on tuesday, can we do thursday |
    reschedule my appointment | postpone our meeting | could we meet earlier | change the appointment to friday |
    shift the meeting to the afternoon | put our meeting off until next week |
    something came up on monday, another day please | bring the meeting forward | move my meeting to [friday at ten] |
    can we move the appointment | I can't make our meeting can we do it [another day] |
    push our meeting back an hour | could we talk [on thursday] instead | I need to reschedule |
    can our appointment be [later]`,
  cancel: `cancel my meeting | I don't need the appointment any more | call off the meeting | please cancel tomorrow |
    I won't be able to come on friday, cancel it | delete my appointment | drop the meeting on monday |
    I can't come to our meeting | scrap the appointment | cancel our meeting | I have to cancel our meeting |
    I have to cancel my appointment | please cancel the call on [thursday] | I need to cancel |
    forget about the appointment | I won't make it to our meeting, cancel it please |
    take my meeting off the calendar`,
  times: `when are you free | what times do you have on monday | are you free tomorrow | do you have time on friday |
    which days are possible | is there anything free in the afternoon | when could we talk |
    what about next week, any time free | got any slots | when are you free [on tuesday] | which times are free |
    what have you got [on friday] | have you got time [next week] | any free times [in the morning]`,
  meetings: `when is my meeting | do I have an appointment | what meetings do I have | when are we talking next |
    what time was our appointment | is my meeting tomorrow or friday | remind me when we meet |
    which meetings do I have | when is our next meeting | do I have a meeting with you | what time is my appointment |
    list my meetings | did we book anything | have I got anything booked with you`,
  score: `what's my score | how good is my resume | how did my cv do in the check | did my resume get better |
    is my resume any good | how many points do I have | what is wrong with my resume | what should I improve |
    what is my score | what did the check say | does my resume pass the software | how many points did I get |
    will the computer read my resume properly | what was my ats score`,
  aboutMe: `what do you know about me | what have I confirmed | read me my evidence | what facts do you have about me |
    how much have I confirmed so far | what do you have on file about me`,
  search: `what did I say about my last job | do you have anything about excel | look up what I wrote about sales |
    find the part about the warehouse | did I mention my driving licence | what's in my documents about training |
    read me my answer about the team | search for [warehouse] | what did I say about [excel] |
    do you have anything about [my time in Leeds] | look up [forklift] | where do I mention [first aid] |
    did I tell you about [the apprenticeship] | find [customer service] in my documents |
    what did I write about [sales] | look for [driving licence] in my papers |
    is there anything about [training] in my resume`,
  resumes: `which resumes do I have | how many resumes are there | list my resumes | what cvs have I saved |
    is my resume finished | are my resumes ready yet`,
  documents: `show me my documents | open my documents | where are my files | can you show me all my documents |
    where do I find my papers | go to my documents`,
  account: `open my account settings | show my account | I want to change my password | where can I change my email address |
    open the settings | how do I change the language | where's my account`,
  tailored: `show the tailored resume for [northwind] | open my tailored resumes |
    show me the resume you tailored for [the hospital job] | which tailored resumes do I have |
    open the one that was tailored to [the bakery]`,
  mail: `send me that by email | email me a summary | write me an email with that | can you mail me the list |
    put that in an email to me | email me [the open questions] | write me an email with [a summary] |
    send me [my answers] by email | mail me [what we talked about] | put [that] in an email |
    can you send [the questions] to my email`,
  screen: `what is on my screen | what do you see on my screen | what am I looking at | can you see my screen |
    look at my screen please | what is this page`,
  press: `press the [next step] button | click on [continue] | tap [save] for me | push the [upload] button | click [next] |
    press [sign in] please`,
  assist: `help me with [the next step] | can you do [the upload] for me | show me how to [upload a file] |
    help me [fill this in] | do [this page] for me | I can't find the button, help me [find it]`,
};
