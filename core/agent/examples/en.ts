// What people say to her, by what they want with it. A part in brackets is what an order is about.
export const english = {
  answer: `I'm a nurse | I'm a carpenter | I'm a bus driver | I'm a cleaner at the hospital | I'm a waiter in a café |
    I'm an accountant | I'm a nursery teacher | I'm a roofer by trade | I'm a plumber, I have my own van | I'm the shop manager | I'm a baker |
    I led a team of five people | about thirty percent | we cut the waiting time by half |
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
    loads, we used to throw away thirty kilos | what got better was the speed |
    what changed was that nobody had to queue | what I did was talk to every customer myself |
    the first project was finished early | take the last year, we sold double | meetings got shorter because of it |
    the meetings with the nurses took ten minutes | my appointments were always full |
    I can't say exactly but it was a lot | hard to say, maybe a hundred | I'd guess about sixty |
    could have been forty, could have been fifty | bits of everything really, cleaning cooking shopping |
    and one apprentice | and we helped in the evenings too | and on top of that the ordering |
    plus two students in the summer | nights mostly | half days | since last spring | until the pandemic |
    from ninety eight to two thousand and four | I still do it now and then | the same team the whole time |
    only my brother and me | the whole department, thirty odd people | I used to be a nurse back home |
    did deliveries for a pizza place | lorry driver, long distance | been doing nails for six years |
    I was on the phones | I did the books | ran the bar | looked after the horses and the stables |
    taught swimming to little ones | I drove the school bus and checked the children were all on |
    I fixed the computers when they broke | wrote the letters for the boss | we got the certificate because of that |
    the boss gave me a bonus for it | it saved us an extra person | less waste and less overtime |
    they asked us to do it again the year after | nobody complained after that | the council took it over in the end |
    about a third less | from two days down to half a day | one in ten came back, before it was one in four |
    we were never late again | everything was on time | they kept the system I made |
    it became the standard in all our shops | spanish at home and english at work | good enough for the phone |
    I read and write it but I speak it badly | I have a licence for forklifts and for heavy lorries |
    first aid and food hygiene | I finished school at sixteen and then learned on the job |
    I did an apprenticeship as a joiner | diploma in hotel management | I changed dressings and gave injections |
    I put in heating systems | I paint houses inside and outside | I laid bricks for ten years |
    I pick and pack orders | I worked the printing machine | I sorted the post | did the early shift on the line |
    I made the schedule for the cleaners | I trained the volunteers | I wrote code for the payment page |
    I tested the app on old phones | we moved everything to the cloud | I drew the plans for the kitchens |
    I handled complaints | I called people who had not paid | my job was to keep the shelves full |
    customers bought more because they could find things | and then I got promoted to supervisor |
    and I did that for another three years | because they trusted me | in the warehouse and sometimes in the office |
    on saturdays it was double that | I had to close the shop alone | I planned the menu and checked the stock |
    with my hands mostly and a small crane | it depended on the season, between five and fifteen |
    yes we had an award for it | no, never any accidents | no complaints at all | the parents were very happy |
    the children loved it | my manager said it was the best year they had | again I was in charge of the night shift |
    we did it again the next year | I opened new accounts for customers | I opened up every morning at six |
    I closed the register at night | I showed visitors around the factory |
    I showed the trainees how to hold the knife | I wrote resumes for people at the job centre |
    I wrote the manual for the machine | I saved the company two thousand a month | we saved a lot of paper |
    I deleted old files and sorted the archive | I changed tyres and oil | I changed the beds every day |
    I changed the way we pack things | I printed the labels | I printed posters and menus |
    I downloaded the data every evening and checked it | I helped customers find their size |
    I helped my boss with the taxes | I answered questions from tourists |
    I booked flights and hotels for the managers | I arranged meetings for three directors |
    I cancelled orders that were wrong | I moved furniture | I moved up to team leader after a year |
    I designed the logo and the menu | I searched for missing parcels | I called patients to remind them |
    I waited tables | I waited on up to ten tables | I sent the invoices by email |
    I read meters for the gas company | I repeated the tests until they passed | we finished before christmas |
    we ended the year with a profit | I stopped the leaks | I took out the rubbish and cleaned the yard |
    I took care of the complaints | I took over when she was ill | I put up scaffolding | I put the stock in order |
    I made the rounds at night | I made shorter routes for the drivers | shorter waiting times for everybody |
    fewer meetings and better plans | less stress for the team | better reviews from the guests |
    what we did was fewer meetings | what helped was the new plan | what I liked was the teamwork |
    the biggest change was the new software | next to that I looked after the garden |
    the next day it was always ready | later I became a supervisor | later on I ran the whole floor |
    later we got a bigger van | first I was a helper then a driver | thanks to me the shop stayed open |
    my boss thanked me for it | I don't have exact numbers but far more than before |
    can't tell you exactly but quite a lot | not sure exactly, maybe two hundred |
    I wouldn't know exactly but over a thousand | no idea exactly, around fifty |
    they said hello to everybody by name | a good team and a good boss | I spoke with the doctors and the families |
    I talked to suppliers on the phone | I told the new ones how it works | I listened to people's problems |
    the press wrote about it | I pressed shirts and trousers | I pressed the flowers for the cards |
    I drew up the contracts | I worked with the screen printer | I screened applicants | I scored the tests |
    I edited videos and wrote captions | I took photos of the houses for sale | we used one design for all our shops |
    all the templates looked the same after that | I looked after the website and the pictures on it |
    I checked the spelling of the articles | I corrected mistakes in the bills | I kept the documents in order |
    I set up accounts for new staff | it went from sixty to eighty points | our score in the hygiene check went up |
    I played the piano for the guests | I did that on my own | I did everything from start to finish |
    goodbye letters and welcome packs for the guests | polish, english, some german | english and polish |
    french and a bit of polish | polish is my first language | arabic and french | german, a little english |
    I speak turkish and some german | portuguese, fluently | i speak thai and english | i was cook and also clean |
    and i fix small things | and i also drive the van | and my brother too | eleven drivers and one boss |
    we were four and the cook | people ate better | the wards were cleaner | i am electrician, i make the wiring |
    i carry the bags and check in the late guests | honestly the biggest thing was the food |
    the main thing was that it was warm and on time | the food came out hot |
    my english is good, my french is terrible | I grew up with spanish | eight if you count me |
    seven, eight with me | three lads and me | it was three of us | I grew up speaking greek at home |
    within the first year | a smattering of italian | I'd say about half | half a dozen | two cooks and a helper |
    about forty I think | since two thousand and eight | um well the patients waited less |
    I laid bricks mostly, garden walls, extensions, that sort of thing |
    we went from three complaints a week to hardly any | just me and my brother |
    I was on the tills and then they put me on the bakery counter | five no six if you count the apprentice |
    last September | I did the rota for the whole ward because nobody else would |
    oh gosh it must have been ninety four ninety five | I make the beds, I clean bathroom, I check minibar |
    we saved around twenty grand on packaging | none really it was only a summer job |
    I drove a seven and a half tonner up and down the M6 | the kids started reading more, the parents told us that |
    Seven direct reports, two contractors. | I looked after my mum for four years so I wasn't working working |
    answering phones mainly |
    I trained the new starters, showed them the system, and signed them off after two weeks |
    Excel and a bit of Sage | what got better was the stock, it actually matched the computer for once |
    from May till, er, till Christmas | I fixed boilers |
    we had like sixty covers on a Friday and only two of us in the kitchen |
    I was the one who opened up in the morning and did the cash |
    nobody got hurt that whole year which on a building site is something |
    I sold the most phones in the shop two months running | a hospital in Bristol |
    I had to calm people down when the flights were cancelled |
    well I sort of reorganised the storeroom so you could find things |
    I don't have a degree, I have thirty years of doing it | we got the audit through with no findings |
    I did my work experience at a vet's and they asked me back for Saturdays | German, English and a little Turkish |
    roughly a third faster | I cut hair, colour, perms back in the day |
    it was a team of, hang on, ten, ten with the night staff | I wrote the weekly newsletter |
    my boss left so I just took over the whole thing until they found somebody | three years and a bit |
    I plaster, I tile, I do a bit of electrics but don't write that down as a trade |
    the customers came back, you know, they asked for me by name | We cut onboarding from ten days to four. |
    I was babysitting for two families on my road | I helped people find the right shoes |
    in my country I was teacher of mathematics | half a million a year, the budget |
    it used to take us all day and after that it was done by lunch |
    I started as a porter and I ended up as the shift lead |
    I liked the residents best, I'd sit with them and do the crossword | cleaning offices at night |
    Monday to Thursday, sometimes Saturdays | I was a dental nurse before I had the children |
    two hundred parcels a day on the van, more before Christmas | I got a certificate in food hygiene |
    we built the new wing of the school in Barnsley, I did all the brickwork on the front |
    my manager said the handovers were clearer | I designed the leaflets and posted them through doors myself |
    I'd say the mood, people stopped calling in sick so much | Aldi |
    uh first I was in packing then they moved me to returns then quality control |
    I've got a clean driving licence and my own car | fifteen kids and one of me |
    I translated for the doctors when Polish patients came in |
    we won the contract with the council | I kept the books for my husband's garage for twenty two years |
    I programmed the milling machine, set the tools, checked the first part | it was a small café, six tables |
    they gave me employee of the month | January the third, I remember because it was snowing |
    I volunteer at the food bank on Wednesdays | I was captain of the netball team at school |
    we planted four thousand trees that winter | I did the payroll for eighty staff and it was never late |
    mostly old people with dementia | I welded gates and railings | the queue, the queue got shorter |
    I managed the Manchester branch, then Manchester and Salford together | Java, some Python, loads of SQL |
    I took blood, did the obs, wrote everything up, no break usually | I left because they closed the factory |
    I caught a mistake in the invoices that had been there for months |
    between twenty and thirty depending on the season | a bit of everything to be honest |
    I ran the after school club with another mum | my GCSEs, I got a seven in maths |
    on farm, picking strawberry, later I was team leader for twelve people | I'm good at listening |
    we changed the way we do the deliveries and um fuel went down by ten percent |
    I've been there eighteen months now | I put in kitchens | it was me who set up the booking system |
    I taught swimming to toddlers | they kept me on after the trial so I must have done something right |
    I looked after the social media, we went from like two hundred followers to five thousand |
    security at concerts and football matches | the year my grandson was born so twenty sixteen |
    I answered to the head chef | I arranged flowers for weddings and funerals |
    we were four girls on reception and I did the training | I can drive a digger and a dumper |
    I typed letters for three solicitors | I redid the menu and we threw away half as much food |
    full time, forty hours, plus overtime | I repaired bikes in my dad's shed and then sold them on |
    every single one of them passed the exam | I was made redundant in the spring |
    I painted ships in Gdansk for nine years |
    well there was this lady who'd never used a computer and I got her emailing her grandkids |
    first aid, manual handling, safeguarding | I counted the stock every Sunday night |
    the machine used to break down every week, I greased it properly and then it didn't |
    I negotiated with suppliers and got us better terms | to be closer to home | Key Stage 2, mainly maths. |
    I carried plates, that's what I did, I carried plates |
    we moved eleven hundred people onto the new software over one weekend |
    I led the night team, not officially, but everyone came to me | five plus me |
    we'd do three hundred loaves on a saturday | and a tiny bit of italian | six of us on a good day |
    I did have one but it ran out | I had one but it expired | I've got it but it needs renewing | yes I've got one |
    no I haven't got one | no I don't | no I never did | I do yes | yes I do | yes I did | no I didn't |
    I did the lifting | returns halved | fewer returns | fewer returns, about half | less breakage | it got quicker |
    half the time | twice as fast | double | double what it was | the boss stopped shouting |
    nobody rang up to complain any more | from spring to autumn | most of 2018 | all of last year |
    I was there till they closed | like twenty a day | about ten a day | ten a day | twenty a week | a dozen a day |
    nothing changed | nothing really changed | parents' evenings were better attended | I do not hold one |
    I never needed one | I'm doing it at the moment | they liked it | people liked it | we had no accidents |
    and chinese | it went well | it went fine | it went really well in the end | it all worked out |
    it worked well for the team | again we used less | again we turned off the machines nobody needed |
    again I talked to the customers | we switched off the lights at night | it went much better than before |
    it got better | it turned out well for everyone | they were happy with it | the old baker had a bad back |
    my colleague had a bad back so I did the lifting | I went back to work after the baby |
    I took it back to the shop | people came back every week | I came back as a manager |
    I brought the old customers back | did the rota, ordered the flour, broke up the odd argument |
    did the ordering and the rota | served, cleaned, locked up | cashed up and locked up |
    trained them, checked their work | eighty people on a morning | about a hundred in the morning |
    ninety on a friday night | career break | parental leave | family reasons | looked after my dad |
    I was looking after my mum | travelled for a year | certified in 2019 | scheduling, onboarding, stock |
    and I can drive | and I can cook | and I've got a licence | complaints went right down | complaints dropped |
    complaints went down a lot | the complaints stopped | a sat nav and a scanner | a till and a slicer |
    I was on the sick | I was off sick | I raised my grandchildren | never heard of it | nope never heard of it |
    I don't know it | no I have not used that | no I haven't used it | no I have never used it |
    I have not done that | yes I've used it for years | yes at my last job | between jobs, mostly | between jobs |
    in between jobs I did some roofing | excel powerpoint and sap | word excel outlook | python and java |
    opened up, cashed up, kept the lads in line | knives | scissors and a comb | chef's knives and a thermometer |
    looking after the twins`,
  yes: `that's enough | that's grand |
    there you go | yes sir | yessir | yes ma'am | you bet |
    now you've got it | that's it, you've got it now | yes that sounds like me | yes is good | that one's right | there you go, that's it |
    sorry, yes, go on, that's fine | yeah go on then | oh leave it in then | all right, keep it in | sorry, yeah, all of that | my bad, yes, all of it |
    go on, put it in | yes | yes please | yeah save it | yep that's right | correct | exactly | that's it | sure go ahead |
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
    sure | sure why not | yes I'm sure | you can write that | yes yes that's it | correct yes | yes that is correct |
    yeah okay | yes perfect | yes all good | oh yes | yes that's fine thank you | okay do that |
    that's right, save it | yup save it | good | yes very good | yes let's keep that | I'm okay with that | fine yes |
    that's good | that's perfect thank you | sounds good to me | that's how it was | yes that's how it was |
    that's exactly right | yes exactly | you can keep that | aye | aye that's it | sure yes | yeah save | go on then |
    go on then save it | right you are | yes my dear | yes dear that's lovely | absolutely right | okay yes save |
    brilliant | lovely | lovely yes | that'll be fine | that does it | true that | that's me | yeah go on |
    yeah more or less | that's about right | more or less yes | roughly yes | sorted | sorted, save it | yeah hi yes |
    right done, yes | yes now it's good | yep write that | great | yes great | excellent | wonderful | brill |
    that's accurate | yes, you may save it | that's us | yeah that's right | yep | mhm | uh huh that's it |
    that's exactly what I said | perfect love | aye that'll do | yes yes fine go on | I'd say so yeah |
    that is correct thank you | okay yeah put that | um yeah I think that's right | yes please keep it like that |
    good good | yeah no that's fine | is correct yes | yes is good like this | bang on mate | works for me |
    you heard me right | oh yes that sounds much better than how I said it | no complaints | yup all of it |
    hundred percent | that'll be right dear | I agree with that | nothing to change there | well yes I suppose it is |
    go ahead | leave it exactly as it is | y | Yes, that's accurate. | wow yeah that's actually me | go for it love |
    yeah stick that down | cool yeah | yes ma'am | that's what I told you yes | keep that | oh that's nice yes |
    right that's grand | yeah alright then | that's dead right | no objections | no objections here | it is |
    it is yes | that reads well | that reads nicely | yes that reads fine | yeah that sounds like me |
    that's how I'd put it | yes ma'am that's it | yeah pop that in | stick it in | stick that in | bob's your uncle |
    yeah that's grand | grand | champion | ace | cool | cool that's fine | yeah cool save it | alright |
    alright then | alright save it | yeah go with that | let's go with that | I'll take that | that's the ticket |
    that's how it went | that is how it was | yes that's how it happened | quite right | quite so | sounds like me |
    yes sir | yeah sure whatever, save it | that's all correct | all of that is right | it's all right |
    it's all correct | yeah it's correct | you've got it in one | got it in one | yes you've got that right |
    you got that right | you've got that right | right on | good stuff yes | good enough | good enough for me |
    yes good enough | that's good enough | yes that one | okay that works for me | yep happy with that |
    yes I'm happy | I'm happy | okay I'm happy with it | that's what happened | yes please do that |
    yes please write it down | yes write it down | yes put it down | put it down like that | very well | ya | ye | k |
    kay | yeh | yh | yea | aye go on | very well, save it | that's the lot | yep that's the lot | that's everything |
    that's all of it | that will do nicely | that'll do nicely | that's very nice, yes | that's very nice | yes dear |
    yes my love | happy days | happy days, save it | sweet | sweet, stick it in | that's bang on | yes thank you |
    yes thank you very much | yes please thank you | yes lovely thank you | thank you yes`,
  no: `no nothing else |
    no | nope | no that's wrong | not quite | that's not what I said | no don't save it | wrong |
    no you misunderstood | please don't | rather not | that isn't right | not like that | nah | scrap that |
    forget what I said | delete that answer | don't keep that | I didn't say that | you got that wrong |
    let me say it again | let me start over | I'd like to say that differently | hm no | don't write that down |
    absolutely not | that's nonsense | no don't | please no | I'd rather you didn't | I don't like that |
    hold on that's wrong | not really | this is not correct | you've mixed something up | no way | that's not true |
    I never said that | start again | throw that away | that came out wrong | I take that back | better not |
    no thanks | that's wrong | no that's not it | no, not like that | that's not right | don't save that | not that |
    no no no | no leave that | no that came out wrong | please don't write that | erase that | strike that |
    ignore what I said | no forget it | no no | no wait that's wrong | no it's not | no that's not true | nope wrong |
    no cancel that | don't do that | stop that's wrong | that's not what I meant | you heard me wrong |
    you misheard me | that's rubbish | no not yet | not yet | no don't save it yet | no thank you | that's not me |
    nah that's not it | er no | that isn't what I said | not right sorry | hmm no something's off there |
    that doesn't sound like me at all | no is not correct | where did you get that from | God no |
    you've got that mixed up | that's not true though | uh uh | n | No, please don't save that. | oh dear no |
    I wouldn't put it like that | false | you didn't understand me | no that came out all funny | nearly but no |
    that's not how it was | that's not how it happened | nah scrap it | scrap it | that's not quite what I meant |
    no I said something else | that's not what happened | no that isn't right | no it isn't | certainly not |
    definitely not | most certainly not | of course not | I wouldn't say that | I wouldn't write that |
    I don't agree | I don't like it | I'd put it differently | I would say it differently`,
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
    well rather ten than twenty | sorry, fifteen | no sorry, it was fifteen | oh wait, it was two years |
    hang on, it was the other way round | not the hotel, the restaurant | I meant the restaurant | make it nine |
    oh and I forgot, we also had a cook | and there's one more thing, I also did the ordering | no it was only me |
    I said ten | no I said ten | ten, not two | it's forty not fourteen | actually it was march |
    well actually more like six | no it was thirty not thirteen | the second one sorry | not Leeds, Leigh, L E I G H |
    it was two thousand and nine I started not nineteen | close but I was the deputy not the manager | no four wards |
    actually make that six months | I said bricks not bridges | it's Siobhan with an S |
    no my sister worked there I was at the bakery | yes but it was nights not days | wait no it was March |
    sorry I meant the hotel before that one | almost, only it was euros, not pounds | no no not fired I was hired |
    eight people, you said eighteen | the company is called Harlow and Sons not Hollow Sons |
    I didn't run it I just helped run it | no I left in twenty twenty one | hm it's care assistant not car assistant |
    that should say part time | not the whole school just year five |
    wrong way round, first the warehouse then the driving | no I am cook not cooker | it went down by a fifth not up |
    Correction: 2017 to 2020. | I think it was more like twelve actually | no, forklift, I've got a forklift licence |
    she's called Marta and she was my boss not my client | right except it was weekly not daily |
    it's a diploma not a degree | no we were in Cork then, Dublin came later | you've put hours there it was minutes |
    half right, the orders yes but not the invoices | that was the old job, in the new one I've got three |
    no not retired just on a break with the kids | scrap that it was a Tuesday team of five |
    should be level three NVQ | well it wasn't me alone, there were two of us | I think it was more like a hundred |
    wait I think it was more like a hundred | more like a hundred | it was a hundred easily`,
  repeat: `could you say that again | what was the question | repeat that please | pardon | sorry, what |
    I didn't catch that | once more please | what did you say | come again | can you repeat the question |
    I didn't hear you | say again | what did you ask me | excuse me | read it to me again | ask me that again |
    what was that | I wasn't listening | you were cut off, say it again | can you speak more slowly | sorry |
    say that again please | what was the question again | can you read that back | what did you understand |
    what did I say | I missed that | sorry I didn't hear the question | read my answer again | what are you asking |
    what | pardon me | sorry what did you say | say that again | can you read it back to me | read that back please |
    what have you got down | what did you write | could you repeat the question please | again please |
    once again please | sorry what was that | can you repeat the question please | once more but slower |
    the line went, what did you say | huh | one more time love I'm a bit deaf |
    please again, slowly, my English not so good | what was the last bit | I missed that, the baby was screaming |
    Could you rephrase and repeat that?`,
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
    I don't have that in front of me | that's a tough one, next | later please | can we do that later | skip |
    skip this one | skip it | let's skip that | next one | go to the next question | move on please |
    I really don't know | I don't remember | can't remember | can't say offhand | ask me something else |
    something else please | I'll have to ask my wife | I'd have to look in my papers |
    I'd need to look at my old contracts | let me come back to that one | I haven't got the dates here |
    ok next question | okay next one | next question then | next topic please | I'd need my old payslips for that |
    I'd need to check my papers | I'd have to ask my old manager | I'd rather leave that one |
    no numbers on that I'm afraid | can I skip to something easier | can we skip to an easier one |
    couldn't tell you | skip that one | I'd rather not say | I can't remember it's too long ago | that's private |
    hmm nothing comes to mind | I honestly haven't got a clue | can we come back to that one later |
    I really couldn't say love | we never measured anything like that | not sure | Prefer not to answer. |
    I don't want to talk about that job | ask me something easier | my head's empty right now |
    I have no number for you | leave it blank | is there an answer to that, I haven't got one | idk |
    let's leave that | enough about the hospital | can we talk about something else | moving on |
    I've got nothing more to say about that job | next topic | ok that's plenty on that | I'm bored of this bit |
    stop asking about my boss | let's do something different | that's all there is to tell | drop it |
    can we get on with the rest | no more questions about this please | done with that one |
    I think we've covered the bakery now | change the subject | we can close that chapter | Park this for now.`,
  skip: `that doesn't apply to me | leave that question out | don't ask me that again | I don't want to answer that |
    that question makes no sense for me | drop this question | remove that question | that has nothing to do with me |
    that's none of your business | skip this one for good | I never did that so leave it out |
    I'd rather not talk about that | I won't answer that | forget about that question |
    this question is not relevant | I don't think that fits me | that's not something I want in my resume |
    that's too personal | that was somebody else, not me | just leave it out | I never worked there |
    that one isn't mine | that doesn't apply | leave that out for good | never ask me that again |
    that's not relevant for me | I never had a team so skip that | I don't want that in my resume |
    there's nothing to say to that, drop it | I won't talk about that | I don't want to say when I was there |
    I don't want to tell you that | I'd prefer to keep that to myself | I would prefer not to go into that |
    I'd prefer not to go into the dates`,
  before: `go back to the previous question | can we go back one | the question before | I want to change my last answer |
    back to the last one please | let me redo the previous answer | one back |
    I want to add something to the first answer | can I change what I said earlier |
    return to the question before this one | go back to the last question | can we do the last one again |
    one question back please | the previous question again | I forgot something in the last answer`,
  goOn: `I'm back | I am back now |
    let's go on | continue please | ask me the next open question | where were we | back to the questions |
    I'm ready | we can start | let's begin | I'm back | carry on | shall we continue | ok ask me |
    go on with the questions | I'm listening | where did we stop | okay go on | let's continue |
    back to my questions | what's next on the list | I'm ready now | okay I'm back | sorry about that, go on |
    right, where were we | let's get on with it | just get on with it | ask away | what else do you want to know |
    okay what else | anything else | what else | alright let's continue | let's go on with the questions |
    ready when you are | go on | please continue | okay I'm listening | fire away | right then, back to work |
    okay I'm back now | right I'm back | so where were we | I would like to begin with the questions |
    can we begin with the questions | read me the next question | ask me the next question |
    go to the next question then | what's next | and what's next | what's the next question | what comes next`,
  wait: `hold on | one moment please | just a second | let me think | wait a minute | give me a moment | hang on |
    I need to think about that | hm let me see | bear with me | just a moment I have to get my papers | one sec |
    I'll be right back | let me look that up quickly | I need a short break | um | hmm | where was I | I'm thinking |
    somebody is at the door, one moment | sorry I have to take this call | let me grab a pen |
    can we pause for a minute | wait | hold on a second | give me a second | let me think about it | um wait |
    somebody is at the door | hold on my phone is ringing | I need a moment | just a sec | I have to find my glasses |
    let me get the papers | I'm still thinking | excuse me one moment | wait a moment please | one second |
    just a minute | hold on a sec | hold the line | let me think a second | give me a minute |
    the phone is ringing hang on | I have to sneeze | let me get my glasses | let me find a pen | hold on mate |
    hold on mate something's beeping | excuse me a moment | excuse me a moment my colleague has a question |
    just a moment please | wait wait wait | give me a minute to think | hold on there's someone at the door |
    let me just get a pen | two minutes I need to check on the kids | don't go away |
    I'm still here just looking for the paper | not so fast | stay there I'll be right back | brb | let me finish |
    ooh hold that thought | I need to turn the hob off first | can you pause for a bit |
    Stand by, I've got another call.`,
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
    the kettle is boiling | sorry, I was talking to my husband | sorry not you | no I was talking to my wife |
    yes darling in a minute | mummy is on the phone | where did you put the keys | your dinner is on the table |
    tell your father I'm busy | I said in a minute | can you get that please love | it's only the neighbour |
    that's the washing machine | come in it's open | leave it on the chair | have you seen my phone charger |
    don't touch that it's hot | bring me a glass of water please | who is it | he's in the garden |
    oh look it's snowing | shush | off the sofa | no biscuits now | yes one lump of sugar please |
    thanks love, put it there | the bus is late again | sorry somebody just came in |
    will you stop kicking that ball indoors | can you stop that please I'm talking | shut that door will you |
    oh it's my grandson at the door one minute | it's my son at the door | someone is at the door sorry |
    the plumber is here | delivery for me, back in a moment | Tommy put that down | no not you, I'm on the phone |
    get off the sofa Biscuit | it's chucking it down out there | where did I put my glasses |
    dinner's in the oven darling | shut the door there's a draught | who's that at the door now |
    I'm talking to the computer mum | oh the kettle's boiling | ow hot hot hot | can you turn the telly down please |
    five more minutes then bath | no you can't have a biscuit before tea | good boy good boy now sit |
    did you feed the cat | bloody traffic | what time's your train | there there don't cry |
    I'll have a flat white please | she's asking me about the hospital Dave | stop hitting your sister |
    mm this coffee's gone cold | look at that sky | have you got your PE kit | leave the parcel by the gate cheers |
    quiet the pair of you | now where's that letter gone | yeah I'll be down in a sec Karen | is that the baby |
    don't let the dog out | you what love | it's so warm in here | shoes off in the hall |
    I should have done this yesterday | tell him I'll ring him back | oh no I've spilt it everywhere |
    excuse me is this seat taken | hang the washing out will you it's stopped raining | that's my stop coming up |
    la la la la | come on you stupid thing load | not on the carpet | we're out of milk again |
    hiya Jean you all right | homework first then the tablet | sorry the bus went past | sorry the bus was loud |
    a lorry just went past | the window's open, sorry | that was the lady next door | what a racket outside |
    they're digging up the road again | sorry that was the telly | the neighbours are drilling | my tea's gone cold |
    my neighbour is at the door | my neighbour is a nurse too | it's raining again | grandad your tea's ready |
    someone's at the gate | good girl | good dog | who's a good boy | put it down, it's hot`,
  trouble: `the sound is bad | you keep cutting out | my microphone is broken | I can hardly hear you | you're too quiet |
    there is an echo | the connection is terrible | your voice is breaking up | I can't see anything on the screen |
    the page is frozen | my battery is almost empty | it's not working | you talk too fast | stop interrupting me |
    stop talking | can I type instead | you already asked me that | I told you that already |
    I can't hear you properly | you're very loud | it crackles | my headphones aren't working |
    the internet is slow here | there's a delay | your question was cut off | the screen went black |
    you're not listening | you don't understand me | let me speak | be quiet | wait until I'm finished |
    I hadn't finished | you're repeating yourself | I'd rather type | you're breaking up a bit |
    there's a delay on the line | speak up please | a bit louder please | slower please |
    can you talk a little slower | you talk too quietly | can I write my answers | you're not listening to me |
    that's not what I asked | this is so frustrating | this is useless | for fuck's sake |
    you don't understand me at all | why do you keep asking the same thing | I've told you that already |
    this is a waste of time | I can't hear you | the line is bad | you're very quiet | your voice is too fast |
    you're talking too fast | you interrupted me | you're not understanding me | can I type it |
    can I write it down instead | I'd rather write it | I already answered that | I already said that |
    how often do I have to say it | that question again | oh come on | this is ridiculous`,
  hello: `do I just start talking | can I just speak now | is this thing on |
    hello can you hear me | are you still there | hello | is anybody there | do you hear me | hi | good morning |
    hey there | am I audible | is this thing on | testing one two three | is my microphone working | good evening |
    can you hear me now | have I lost you | I think the line dropped | are you there | hello hello | hello odalie |
    hi odalie | good afternoon | do you understand me | is it working | hello there | hi there | good morning odalie |
    hello who is there | hello, yes, I can hear you | I can hear you | yes I can hear you fine | hi it's me again |
    can anybody hear me | yes hello | hello yes | morning is this thing working | hi odalie its marek |
    hello my name is ann | hi it's peter here | hello dear | hello, yes, good morning | hiya | hi Odalie | evening |
    hiya it's me again | hello is anybody there | good afternoon my name is Precious |
    yo`,
  pleasantry: `how are you | how are you today | nice to meet you | how's it going | you have a nice voice | how was your day |
    pleased to meet you | you're funny | you are very kind | that's a nice question | that's a good question |
    good question | ooh good question | that's a hard one | you ask good questions | what a nice voice you have |
    well I never | fancy that | would you believe it | isn't that clever | well I'll be |
    alright love how's it going | how's things | you alright | how are you keeping`,
  thanks: `thank you | thanks a lot | that was helpful | cheers | thank you very much | thanks that's great | great thanks |
    much appreciated | that's very kind of you | lovely thank you | well done | good job | thanks | ta love |
    that's really kind of you | you're a star | thank you so much you helped me a lot | nice one |
    oh bless you that's lovely | thx | I'm very grateful dear | many thanks for your patience |
    brilliant thanks Odalie | well done you`,
  feelings: `I'm so sick of night shifts | I've really had enough of weekends | I'm so done with this place | I can't stand the early shift any more |
    I'm fed up with working late | I'm so done | I'm nervous | I lost my job | I'm so tired today | this is embarrassing | I'm afraid I'll never find work |
    I'm not good at this | I hate talking about myself | I'm a bit stressed | it's been a hard year | I feel stupid |
    sorry I'm not used to this | I have a headache | this is difficult for me | I'm fed up | I'm bad at interviews |
    my english is not very good | I'm a little scared of the interview | I feel old | nobody wants to hire me |
    I've sent so many applications | my boss was horrible to me | I'm sad about it | I was fired |
    talking to a machine is weird | I'm in a bad mood | this makes me anxious | I'm not good with words |
    I haven't worked in years | I feel too old for this | I got made redundant and I'm still upset |
    I'm scared of the interview | it makes me sad | this is hard for me | I've had a terrible week |
    I'm a bit nervous | I am nervous about this | I've been out of work for a year | I've never done this before |
    I don't think I have anything special to say | I was just a cleaner | I'm not very good with computers |
    it's been hard since my husband died | is it normal that I'm nervous | this makes me nervous |
    I never know what to say about myself | I feel silly talking to a computer`,
  explain: `what do you mean | I don't understand the question | can you give me an example | why do you want to know that |
    what should I say | what do you mean by that | what kind of answer do you want | how detailed should it be |
    can you explain that | what is that good for | like what | does it have to be exact | is a rough number enough |
    which job are you talking about | do you mean my last job | what exactly do you want to hear |
    what does that word mean | is that important | I don't get it | do you mean me or the whole team |
    can you put that more simply | do internships count too | should I answer in english | what do you mean by scale |
    what exactly do you mean | what do you need to know | what would be a good answer |
    I'm not sure what you're asking | what should I say to that | can you explain the question |
    why does that matter | do you mean the bakery or the hotel | do you want a number | how do I answer that |
    is an estimate okay | what kind of number | what is a result | in which job | I don't know what to say |
    what do you mean exactly | how do you mean | I don't follow | I don't understand | sorry I don't understand |
    which one do you mean | what exactly should I tell you | can you say that in easier words |
    do you mean how many people | do you mean per day or per week | do I have to give a number |
    what if I don't know exactly | why are you asking me this | you want exact date or only year |
    do you want the year or the month | you mean how long I worked | you mean the last work |
    what do you mean by result | does that matter for a cleaning job | do I have to answer that |
    is that even allowed to be asked | like what for example | do you mean the team or the whole company |
    I don't understand question | better for who | should I count the part timers |
    are you asking about now or back then | what has that got to do with anything |
    I'm not sure what you're getting at | is a rough number all right | what sort of thing do people usually say |
    does looking after my grandchildren count | who's going to read this |
    responsibilities, what is that in easy words | didn't you just ask me that | what if there wasn't any result |
    you want the date I signed or the date I started | Is this question mandatory? | I don't know what to say to you |
    I'm stuck | which one are you on about | which job is that about | is this about the shop or the school |
    what exactly do you want to know | in total or at once | do I have to know the exact date |
    do I need to be exact | is a guess okay | can I just guess | is roughly okay | is that good or bad |
    what would other people say | such as | what counts as a result | does part time count | does that count |
    would that count | what does that stand for | what does that mean when it's at home |
    what's that when it's at home | never heard of that, what is it`,
  howLong: `how many questions are left | how long will this take | are we nearly done | how much time do we have |
    how many more | is there much more to come | are we finished soon | what time is it | how long do we still have |
    is that the last question | when are we done | how long have I got | how much longer |
    how many questions are there | how much time is left | are we done soon | will this take long |
    when does this end | I only got ten minutes | I've only got ten minutes | I haven't got much time |
    I'm in a hurry | tell me when we are going to finish | when are we going to finish`,
  isSaved: `did you save that | is it saved | have you got that | did you write that down | is my answer stored |
    was that saved | did that work | have you noted that | what have you written down | did you get all that |
    is that saved | did you save my answer | was that saved now | have you saved everything | you saved that right`,
  who: `are you a real person | who are you | am I talking to a robot | are you a computer | what's your name |
    are you human | is this a recording | are you an ai | who made you | where are you from | how old are you |
    are you a robot | am I talking to a real person | what's your name again |
    you sound like my niece, are you human | are you one of those AI things | do you ever sleep |
    am I speaking to a person | am I speaking to a real person | is this a person or a machine`,
  privacy: `is this being recorded | who can hear this | do you store my voice | what happens to my data |
    is this confidential | will my boss see this | who gets to read that | is that safe | are you recording me |
    does anybody else listen | do you pass that on | will employers hear this | do you record this |
    who can hear what I say | are you listening all the time | do you sell my data |
    will my boss find out about this | what happens to my voice afterwards | Where is my data stored? |
    can you see me | what happens with the answers | what happens to my answers | who reads these answers |
    who reads this | who gets to see this`,
  begin: `hello I need a resume | I want to make a cv | hi my son said you can help me with my resume | I'd like to do my cv today |
    I need a cv for a new job | I have to have a resume by tomorrow | can you help me with my cv | I've never made a resume before |
    how does this work with the resume | good morning I'm calling about my cv | I was told you do cvs | I want to get my resume done |
    I just want to get started on my cv | I've got ten minutes for my resume | my old cv is rubbish, I need a new one |
    hello it's my first time, I need help with my application | somebody told me to do my cv with you | let's do my cv |
    I'm looking for help with my resume | they want a cv from me and I haven't got one | could we start on my resume |
    I want a resume but I don't know where to begin | so I need one of these cvs`,
  doubt: `I'm not sure I qualify | I don't know if I'm the right person for it |
    at my age nobody will take me | nobody hires people like me any more | I don't think I'm good enough for that | that sounds a bit much | isn't that laying it on thick | my english is not good enough for an interview |
    will they even take me | is it even worth applying | should I even try | does that not look silly on a cv | am I too old for that |
    who would want somebody like me | is that not too little | won't they laugh at that | I never finished school, is that a problem | I don't have half of what they ask for |
    nobody will care about that, will they | my english isn't good enough, is it |
    do they take people without a degree | isn't it a bit much to put that in |
    would that not put them off | I don't think they'd want me | do I stand a chance | sounds like showing off, doesn't it`,
  abilities: `what can you do | help | how does this work | what can I ask you | what else can you do | can you help me |
    what are you for | what are my options | what do I have to do | how can you help me | what are you able to do |
    what can I say | what do you do | what else is there | give me an idea what you can do | what do I do now | my daughter set this up, what's it for | explain it to me please | so what happens next |
    I'm no good with computers can you help me | where do I start | is there anything else you can do |
    give me an example of what I could say | can you also practise interviews with me |
    please help, I don't know this app | what are you good for then | List your commands.`,
  offTopic: `what's the weather like | tell me a joke | who won the match | what do you think of the president |
    do you like music | can you order a pizza | sing me a song | what's the capital of france | what's two plus two |
    it's raining here | it's so hot today | did you see the news | lovely weather today | turn on the lights |
    set a timer | what's the minimum wage |
    what do you think about my boss | can you call my bank | translate this letter for me | what day is it today |
    can you just write something nice |
    is it true that a computer reads it first | who won yesterday |
    have you eaten | what's for dinner tonight | can I get a loan from you | who is the prime minister |
    how do I get to the station | what's on tv tonight | can you phone my daughter | what's the time in new york |
    tell me something nice | is my old boss allowed to say bad things about me `,
  jobs: `anything closer to home | anything local for me | got anything without nights | what's the nearest job |
    save that job for me | keep the second job | save the first job and the third one | is there anything going at the schools near here | anything going round here in kitchens | find me a job | are there any jobs for me | which jobs fit me | what jobs are there near me |
    can you apply for me | I'm looking for a job in sales | do you have job offers | how much would I earn |
    which jobs would suit me | show me jobs | find jobs near me | do you know of any openings |
    is anybody hiring drivers | what jobs can I get with this | by the way which jobs would suit me |
    are there any nursing jobs near me | I'm looking for something part time in Leeds |
    anything going for bricklayers | what jobs could I do with my experience | search for receptionist positions |
    is there any work I can do from home | I need a job where I don't have to stand all day |
    look for apprenticeships in car mechanics | school hours only, what is there |
    got anything that pays more than fifteen an hour | who's hiring round here |
    show me vacancies for project managers, remote, senior level |
    I want work, any work, cleaning, kitchen, no problem | something with kids maybe |
    can you see if the hospital's looking for people | jobs within five miles, I haven't got a car |
    any new ones since yesterday | I fancy a change, something outdoors | do Tesco need anyone |
    find me weekend work for a student | is there something for a woman of sixty two |
    warehouse jobs, no nights please | what's out there for someone with no qualifications |
    look again but in Birmingham this time | I'd like to earn a bit on the side |
    which companies need welders at the moment | can you get me something that starts straight away |
    hotel jobs where they speak Thai or English | Jobs: accountant, Dublin, hybrid`,
  letter: `write a cover letter | help me with an application letter | write a cover letter for me | I need a cover letter |
    can you help me with an application letter | what about the cover letter | make me a motivation letter |
    can you help me with a cover letter or is it only resumes`,
  goodbye: `goodbye | bye | that's all for today | I have to go now | let's stop here | hang up please | see you |
    talk to you soon | that's enough for today | I want to end the call | have a nice day | I'm done | let's finish |
    I need to leave | end the call | good night | I have to run | that's all | that's everything for today thanks |
    I've got to go | bye bye | thank you goodbye | okay bye | that's it for today | I need to pick up my son now |
    I have to go to work now | let's call it a day | my bus is here, bye | we can stop here |
    thanks for your help bye | I have to hang up | I'm finished for today | let's continue tomorrow, bye |
    that's all thank you | okay thank you bye | thanks bye | okay that's enough for now | I need to go |
    I've got to go now | I have an appointment, bye | let's leave it there | let's leave it there for today |
    stop the call | let's stop now | I'm tired let's stop | bye for now | see you next time |
    I'll call you back later | talk tomorrow | that'll be all | thanks a lot, that'll be all |
    that will be all thank you | I'm off to work now | I'm off | off to work now | ta ra then | see you next week |
    see you then | ta ra | right that's me done, cheers | that's me done | goodbye Odalie |
    that's all for today bye bye | right I'm off, shift starts in ten minutes | talk to you tomorrow |
    I have to pick up the kids now | let's stop here I'm knackered | you can go now | ok finish, I close now |
    my battery's dying so I'll say goodbye | speak soon ta ra | we're done here | I'm hanging up |
    I'll ring again at the weekend | Disconnect. | cheerio then | no more today please I'm too tired to talk |
    switch yourself off | my bus is here gotta run | that was everything, have a nice day | got to dash |
    have a good evening | have a good one | have a nice evening, bye | got to run | need to go now |
    I need to hang up | I must dash | I must be off | right I must go | I'll let you go |
    I'll leave it there for today | that'll be all for today, thank you | okay I'm leaving now | take care, bye |
    take care then | all the best, bye | I'm out | I have to leave now | that will be all |
    that will be all, thank you | that's everything, thanks | right I must be going | right that's me off |
    I'm done now`,
  show: `show me my resume | open my cv | can I see my resume | put my resume on the screen | let me see the draft |
    open the german one | show the resume for the sales job | I'd like to look at my cv | bring up my resume | what does my resume look like now | open the latest version | open my resume |
    show me the resume | can you show me my [german] resume | open the [recruiter] one |
    put the [english] cv up please | I want to see my [ats] resume | let me have a look at my resume first |
    I'd like to look at my resume before we go on | pull up my cv | can we look at my cv together | show my resume |
    can I see it | can you show me the resume | I'd like to see my resume | let's look at the resume |
    let me see what it looks like now | open the resume please | first show me my resume |
    how does my resume look now | I want to look at my CV | put my resume up so my daughter can see it`,
  showDraft: `show the draft | bring the draft back | open that again | show the draft again | let me see the preview |
    show it again | put the draft back on the screen | open the draft | can I see that on the screen |
    display the preview | let me see what it looks like printed`,
  write: `{in English/in German/in Thai} first please | make it in {English/German} first, the other {later/one later} |
    write a resume for me | make me a new cv | create a resume | can you write my cv in german |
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
    that's fine now, save my cv | looks good save the cv | save the resume | save my cv | save it now |
    I want to keep that version | okay save the resume | it looks good, save it | save it please | store it |
    put that in my resume | don't lose that | can you note that down for me | hold on to that one | yes write it in |
    make sure that's saved before I go | pop it in there | Save changes. | I want to keep what we just did |
    file that away | remember that for my CV`,
  undo: `undo that | take that back | undo the last change | put it back the way it was | reverse that change |
    no put the old text back | I liked it better before | change it back | go back to the old version |
    that was better before, undo it | undo | undo that please | take it back | oops no put it back |
    that's worse put it back | no go back to how it was | I didn't want that changed | revert that |
    it was better before | put the sentence back in | no, undo that | put that back | change that back please |
    no I liked the old one better | that was better before | please undo the last thing |
    nah I preferred the old one | I preferred the old one | I preferred it before | the old one was nicer |
    put it back how it was | go back | I liked the old one better | no take that out again | oops I didn't want that |
    reverse the last change | can you bring back the sentence you just deleted |
    forget what I just said and change it back | that was a mistake, restore it please | get my old summary back |
    one step back | ctrl z | revert | oh no where's my text gone, I want it back | cancel that last edit |
    return it to what I had this morning | scrap those changes | I prefer the previous version |
    I preferred the old version | the previous version please | the version before was better`,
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
  shorter: `the {top bit/first part/whole thing} is {too long/a lot to read} | it's a bit long |
    make it shorter | make my [summary] shorter | can you make my [profile] shorter |
    shorten the line about [the busy desk] | it's too long | the [summary] is too long |
    cut down the [first] sentence | can you shorten that | it needs to fit on one page |
    that [paragraph] is way too long | trim the bit about [night shifts] | make the [second] bullet shorter |
    a bit shorter please | shorten my summary | shorten it | can you make it a bit shorter | make that line shorter |
    the profile is too long | it's more than one page, make it shorter | the summary is rather wordy |
    it's rather wordy | make my summary shorter | it's too long nobody's going to read all that | make it one page |
    cut the summary down to two sentences`,
  stronger: `make that stronger | make the [profile] stronger | make my [summary] sound better |
    can you make the line about [sales] more impressive | that sounds weak |
    make the [first] line sound more confident | give the [profile] more punch | can you improve the [summary] |
    I want it to sound more confident | the bit about teamwork is boring, do something about it |
    turn those paragraphs into something punchier`,
  plainer: `the {bit/part/text} at the top {sounds like a machine/is too stiff/isn't how I talk} | it's a bit {stiff/formal/posh}, {I'm more relaxed than that/not really me} |
    make it simpler | make the [summary] plainer | say that in simpler words |
    the line about [logistics] is too complicated | less fancy please | make the [profile] sound more natural |
    that sounds too posh, write it how I talk | tone it down a bit I sound like I'm bragging |
    rewrite the part about the building site so a normal person gets it | simplify it please`,
  fix: `fix the spelling | correct the mistakes in my cv | check the grammar in the [summary] |
    there's a typo in the line about [training] | fix the typos please |
    is there a spelling mistake in there, fix it | please fix my grammar, I write bad |
    there's a typo in Sainsbury's`,
  reword: `rewrite that | rephrase the [first] line | reword the sentence about [the bakery] | can you put that differently |
    rewrite the [experience] section | that sounds odd, write it differently | this sentence sounds stiff |
    find another way to say that | write the [skills] section again | I don't like the way that's worded |
    can the beginning be a bit friendlier | I don't like the first line | could it be a bit more formal |
    give me a different version of the opening`,
  compose: `write a new [profile] | write me a [summary] | I need a [headline] | add a [summary] to my resume |
    can you write an [introduction] for my cv | write a new [headline] for me`,
  remove: `it says {reliable/flexible} twice, {get rid of one/lose one} | {motivated/dynamic} can go, {everybody writes that/that's not me} |
    take out the word {hardworking/dynamic/motivated} | {take out/drop/lose} "{dynamic/motivated/reliable}" |
    you can leave out the last part | without the bit about my boss | take out the word maybe |
    remove the line about [chess] | take out the sentence about [the bad back] | delete the [last] line |
    delete the [hobbies] section | take that out | I don't like the sentence about [my boss], take it out | the bit about [the army] has to go | cross out the [third] bullet |
    leave out the line about [school] | get rid of the [references] section | drop the part about [skiing] |
    leave out the bit about my boss | take out the part with the bad back | take that line out | delete that line |
    remove that | take out the last sentence | remove the sentence about [dogs] | can you take [my age] out |
    delete [my hobbies] | I don't want [the army] in there | take out the bit about the award, that was my colleague |
    get rid of the hobbies | delete the last sentence | leave out the year I was ill |
    drop the school stuff I'm fifty three`,
  replace: `change the number to twelve | replace manager with team lead | rather say supervisor than boss |
    change [four people] to [five people] | replace [manager] with [team lead] in my resume |
    change my title to [project manager] | change the headline to [senior nurse] | correct [Jon] to [John] |
    in my resume it should say [Leeds] instead of [London] | change [2019] to [2018] in the cv |
    put [supervisor] instead of [boss] in the resume | change barmaid to bar staff |
    say manager instead of supervisor | not I was helping, write I helped`,
  edit: `my phone number has changed | new address: 12 Mill Lane | I have a new mobile number | put my last job first | add my new phone number | change the order of the jobs | translate my resume into german |
    add a skill to my resume | put in my new address | make a new section for courses |
    I want my certificates in there too | bold my name | move the education section up | put the nursing job at the top | can you add that I speak Polish |
    spell my surname with two Ts | use bullet points for the warehouse job |
    my phone number's changed, it ends in four four seven now | don't mention my age anywhere |
    write it in British English | could you put in my forklift licence | swap the second and third job round |
    Replace "responsible for" with stronger verbs. | add a line about the awards we won |
    I moved, the new address is 12 Mill Lane | translate the whole thing into German |
    the gap in twenty nineteen, write that I was raising my kids |
    more about the cooking and less about the washing up | put dates on everything |
    that heading's daft, call it experience | mention the care home before the hospital | bring in some numbers |
    make it fit the job at the airport | combine the two cleaning jobs into one | remove my photo |
    under skills put Photoshop | I'd like my volunteering on there as well |
    make the job titles match what's on my contract, it's healthcare assistant`,
  design: `show me other designs | I want another layout | change the design | do you have something more modern |
    use a different template | can it be blue | I don't like how it looks | a bigger font please | show the designs |
    use the [fjord] design | take the [blueprint] template | I want another look | change the look of it |
    which designs are there | can it look more modern | do you have something with a photo |
    a different template please | wear the [blue] one | put it into the [classic] design | make it look nicer`,
  spacing: `make the margins smaller | more space between the lines | make the margins wider |
    less space between the sections | bigger gaps between the sections | the lines are too close together |
    narrower margins please | more line spacing | it looks cramped`,
  read: `read me the draft | read my resume to me | read it out to me | what's in my resume | which sections does it have |
    read me my cv please | what does the draft say | read me the [summary] | read out the [last] line |
    what does the [profile] say | read me the part about [the kitchen] | read it to me | what does it say now |
    can you read out my summary | I haven't got my glasses, read it please | let me hear it |
    read me the whole thing from the top | how does the bit about the bakery sound now | tell me what you wrote |
    just the last paragraph out loud please | what have you got down for me so far | Read back the skills section. |
    go on then, let's hear what you came up with | could you say the text so I can listen while I cook |
    what's written under education | please you read, I listen`,
  book: `can I call you back on saturday | can we speak again on friday |
    book a meeting on tuesday | I'd like an appointment with you | can we talk again tomorrow at ten |
    let's meet on friday afternoon | put me down for monday at nine | make an appointment for next week |
    can you call me on thursday | schedule a meeting please | could we speak again on wednesday evening |
    set up a call for tomorrow | reserve a time for me | I want to talk to you again next week |
    ten o'clock is fine, book it | book a meeting on [tuesday at three] | could we meet [thursday at half past two] |
    put me in for [friday morning] | I'd like to talk to you again [tomorrow afternoon] | how about [monday at nine] |
    [wednesday at four] would suit me | can I have an appointment [on the fifth at ten] | book it | book that one |
    can you book me a meeting for [thursday afternoon] | let's do [next week wednesday] |
    I want to book a time with you | make it [monday] then | can we speak [next friday at noon] |
    can we meet on [monday] | can we meet [tomorrow at nine] | let's talk again on [friday] |
    I'd like to book a meeting | I want to book a meeting for [tuesday] | could I book a call with you |
    can you put me in for [thursday at two] | I'd like another meeting [next week] |
    can we do [friday at half past ten] | how about [thursday] | let's say [monday at three] |
    [tuesday] would be good | make an appointment [on the tenth] | could we talk again [in two days] |
    book me an appointment | can I talk to a real person tomorrow at ten | I'd like a meeting on Tuesday afternoon |
    have you got anything Friday half past three | put me down for quarter to nine |
    any time after my shift, I finish at two | sometime next week would be good | is the fourteenth of May free |
    could somebody ring me this evening around seven | Thursday 16:30 works. |
    I need an appointment with an adviser as soon as possible | first thing Monday | book a call for noon |
    not tomorrow, the day after, in the morning | when the kids are at school so between nine and twelve |
    a week on Wednesday at eleven | can I come in on the third | do you have a slot in half an hour |
    make it five ish on Saturday | I want to speak with someone about my papers, tomorrow ok |
    schedule a thirty minute call for the 2nd at 2pm | what about tonight |
    twenty past four next Thursday if that's all right | arrange a chat with the coach before the end of the month |
    lunchtime's best for me, any day | can we say Wednesday at, um, no Thursday at one |
    I've got an interview on Friday so I need to talk to someone before that | set something up for after Easter |
    early as you can, I'm up at five anyway | when's the next free appointment | ten to six, today |
    reserve me the eight o'clock on Monday | please give me termin, appointment, Monday ten hour |
    in a fortnight, same time as now | Mondays or Tuesdays, never before ten |
    I'd love to go through my CV with a human, would Sunday be possible | the last Friday in June at nine thirty |
    could you fit me in at fifteen hundred hours | an hour from now would be ideal |
    pencil me in for the morning of the twenty first`,
  move: `move my meeting to wednesday | can we make it an hour later | I can't make it on tuesday, can we do thursday |
    reschedule my appointment | postpone our meeting | could we meet earlier | change the appointment to friday |
    shift the meeting to the afternoon | put our meeting off until next week |
    something came up on monday, another day please | bring the meeting forward | move my meeting to [friday at ten] |
    can we move the appointment | I can't make our meeting can we do it [another day] |
    push our meeting back an hour | could we talk [on thursday] instead | I need to reschedule |
    can our appointment be [later] | can we move that to [friday] | I need to move my appointment |
    can we make it [an hour later] | could you put the meeting back to [next monday] |
    something came up, can we change the meeting | the meeting on [thursday] has to be later |
    move my appointment to Friday | I need a different time | push the call back to next week |
    Tuesday's no good any more, what about Wednesday | could I come earlier, like nine instead of eleven |
    reschedule my meeting please | they changed my shift so can we do the afternoon instead |
    swap my Monday for a Thursday | I'm running late, can it start at quarter past | shift it to the 18th, same time |
    is there any chance of bringing it forward | put off the talk till I'm back from holiday |
    change appointment please, not two, four o'clock |
    the time you gave me clashes with the dentist, find me another`,
  cancel: `cancel my meeting | I don't need the appointment any more | call off the meeting | please cancel tomorrow |
    I won't be able to come on friday, cancel it | delete my appointment | drop the meeting on monday |
    I can't come to our meeting | scrap the appointment | cancel our meeting | I have to cancel our meeting |
    I have to cancel my appointment | please cancel the call on [thursday] | I need to cancel |
    forget about the appointment | I won't make it to our meeting, cancel it please |
    take my meeting off the calendar | cancel that meeting | please cancel my meeting | I have to cancel |
    I can't come, please cancel | I don't want the meeting any more | call it off | cancel my appointment |
    I can't make it on Thursday | I won't be coming tomorrow | call off the meeting please |
    I don't need that talk any more | my little one's ill so I have to cancel | delete the booking for Monday at ten |
    tell them I'm not coming | forget the appointment I've already got a job |
    sorry I can't do Friday after all, just drop it | take me off the list for the three o'clock |
    is it too late to cancel for today | Please cancel both calls this week. |
    I booked something by accident, get rid of it | no meeting, I not come`,
  times: `what time suits you | what time works for you on monday |
    when are you free | what times do you have on monday | are you free tomorrow | do you have time on friday |
    which days are possible | is there anything free in the afternoon | when could we talk |
    what about next week, any time free | got any slots | when are you free [on tuesday] | which times are free |
    what have you got [on friday] | have you got time [next week] | any free times [in the morning] |
    when can we meet | when do you have time | what times do you have | which day would suit you |
    is [friday] possible | do you have anything [in the afternoon]`,
  meetings: `when is my meeting | do I have an appointment | what meetings do I have | when are we talking next |
    what time was our appointment | is my meeting tomorrow or friday | remind me when we meet |
    which meetings do I have | when is our next meeting | do I have a meeting with you | what time is my appointment |
    list my meetings | did we book anything | have I got anything booked with you | bring up my calendar |
    I'd like to see the appointments | please show me calendar`,
  score: `what's my score | how good is my resume | how did my cv do in the check | did my resume get better |
    is my resume any good | how many points do I have | what is wrong with my resume | what should I improve |
    what is my score | what did the check say | does my resume pass the software | how many points did I get |
    will the computer read my resume properly | what was my ats score | can you tell me my score | tell me my score |
    what score have I got | how many points has my resume got | how did my resume do in the check`,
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
    is my resume finished | are my resumes ready yet | is my cv ready to send | is my resume ready to send`,
  documents: `show me my documents | open my documents | where are my files | can you show me all my documents |
    where do I find my papers | go to my documents | where can I see my applications |
    let's have a look at the cover letter | how do I get to my documents | get me to the bit with the letters`,
  account: `open my account settings | show my account | I want to change my password | where can I change my email address |
    open the settings | how do I change the language | where's my account | open settings |
    open the thing where I can change my password | Open my account.`,
  tailored: `show the tailored resume for [northwind] | open my tailored resumes |
    show me the resume you tailored for [the hospital job] | which tailored resumes do I have |
    open the one that was tailored to [the bakery]`,
  mail: `send me that by email | email me a summary | write me an email with that | can you mail me the list |
    put that in an email to me | email me [the open questions] | write me an email with [a summary] |
    send me [my answers] by email | mail me [our talk] | put [that] in an email |
    can you send [the questions] to my email`,
  screen: `what is on my screen | what do you see on my screen | what am I looking at | can you see my screen |
    look at my screen please | what is this page`,
  press: `press the [next step] button | click on [continue] | tap [save] for me | push the [upload] button | click [next] |
    press [sign in] please`,
  assist: `help me with [the next step] | can you do [the upload] for me | show me how to [upload a file] |
    help me [fill this in] | do [this page] for me | I can't find the button, help me [find it] | go to the jobs |
    take me to the home page | open the page with my messages | back to the start please | my profile page |
    switch to the interview practice | pull up my saved jobs | show the list again | go back to the last page |
    jobs page please | where's my photo, open that | can you jump to the skills section |
    I can't find the menu, open it for me | next page`,
};
