// What people say to her, by what they want with it. Of "{a van/a bus}" each choice stands in one sentence at least.
export const english = {
  elsewhere: `
    {I've/I have} {got an interview/a trial shift/a look round} {with Mr Khan/at the bakery/at Fairfield Farm} {on Monday at ten/on the 12th, half three/Thursday afternoon} |
    {can you/could you} {put that in the diary/note that down for me/remind me of it} so I don't forget |
    the {manager/foreman/lady from HR} {wants to see me/said come in/will ring me} {Tuesday at two/on the ninth at noon/Friday morning}, {write that down/make a note of it/put it in the calendar} |
    {no, /}not with you, with {Joanne/the employer/the head teacher} |
    it's {their/her/the agency's} appointment, not {one with you/yours} |
    {I don't want a meeting with you/I'm not meeting you}, I'm {seeing them/meeting the boss} |
    I only want {a note of it/it written down/to be reminded} |
    did you {write down/put in} {my interview/the appointment} |
    {move/change} the interview {with them/at the shop} to {three/quarter past four} |
    {stick/pop/put} {that/the date} {down/in the calendar} for {us/me/mam}, the {chef/matron} is {expecting me/meeting me} {Saturday at 9/the 3rd} |
    she {offered me/gave me} {a phone interview/a Teams call} {on Wednesday at 11/next Tuesday} |
    I'm to be {at the depot/in Cork} {by eight on Monday/Friday at one} {for a trial/to meet them} |
    save the date of my interview |
    it's {a call/a meeting} with {the recruiter/the agency}, {why does it say Odalie/not with Odalie} |
    {the induction/my assessment day/the open day} is {on the 20th/Monday week}, can you keep that |
    I've to {meet/see} {the gaffer/a Mrs Doyle} {Tuesday/on the second}, {where can I put that/can you hold on to that}`,
  law: `how {long/many weeks} is my notice {period/} |
    {do I have to/must I} {tell my boss/ask my manager} {about the interview/why I want a day off/where I'm going} |
    {can they/are they allowed to} {sack me/cut my hours/make me work Christmas} {for being sick/without notice/} |
    {am I entitled to/do I get} {holiday pay/sick pay/redundancy} |
    is it {legal/allowed} to {work two jobs/record that/pay so little} |
    {how much tax/what national insurance} do I pay | {does that/will it} affect my {benefits/visa/pension} |
    do I need {a sick note/a work permit/a lawyer} | should I {hand in my notice/quit/stay there} {first/now/} |
    which {one/job/offer} would you {take/choose} | is {that/it} a good {firm/company/place to work} |
    my contract says {statutory notice/nothing about overtime}, what does that mean | what's the minimum wage |
    {my back/my knee} hurts, {should I see a doctor/can I still lift} | when do I have to {resign/give notice} by |
    can I {refuse/say no to} {nights/overtime} | do they have to pay me for {the trial day/the training} |
    do I have to tell {them/my old firm/the agency} {I'm leaving/I'm looking/I was sacked} |
    {can he/is she allowed to} {just throw me out/chuck me out/change my shifts}`,
  missing: `{where's/where has} {the rest/what I told you/my old job} {gone/} |
    {what I told you/half of it/the bit about my team} {isn't in there/is missing/isn't in it} |
    why is {it so short/there nothing about the van/hardly anything in it} |
    it doesn't say {what I do/anything I told you/a word about the kitchen} |
    you've {left out/forgotten} {the awards/my last job/half of it} |
    {my duties/the forklift/all that} {are not there/isn't on it} |
    I told you {loads/about the machines} and {it's not in/none of it's there} | it's nearly empty |
    there should be more in it |
    it {don't/doesn't/does not} {say/mention} {nothing/anything} about {my licence/my cooking/the kids I minded} |
    {there's nothing in it/not a word} about {the prize/my night shifts} |
    {why isn't/how come} {my last job/the award/that} {in it/not there} |
    is that {it/all}, it doesn't mention {the prize/the old man/my training}`,
  answer: `I'm a nurse | I'm a carpenter | I'm a bus driver | I'm a cleaner at the hospital | I'm a waiter in a café |
    I'm an accountant | I'm a nursery teacher | I'm a roofer by trade | I'm a plumber, I have my own van |
    I'm the shop manager | I'm a baker | I led a team of five people | about thirty percent |
    we cut the waiting time by half | I used excel and word every day | it was in two thousand and nineteen | four |
    nobody, I did it alone | I trained new colleagues | I was responsible for the till and the orders |
    from march to october | around two hundred customers a week | we sold more than the year before |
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
    I started as a helper and became shift leader | I left because the shop closed | five of us | we reduced mistakes |
    I cleaned rooms | none | only me | I sold shoes | I introduced a new list for the stock so that nothing got lost |
    I was promoted | up to forty calls a day | nobody but me | just the two of us | it was me and a colleague |
    there were eight of us in the department | I had no team | since two thousand and fifteen | last summer |
    until the end of the year | for about two years | it took roughly six weeks | every monday |
    on average fifty a day | fewer than before, maybe ten instead of thirty | sales went up by a fifth |
    it saved us around two hours a day | the error rate dropped | customers had to wait less |
    the boss was very happy with it | nothing came of it because the company closed | the numbers went up |
    we won three new customers | I don't know exactly but around forty | hard to say but maybe fifteen percent |
    with photoshop and a bit of illustrator | mostly python | in a garage in the north of the city |
    at a bakery called Miller | it was a small family business | it was part time | as an apprentice |
    I did an internship there | I have a bachelor's degree in economics | I passed the exam with a good grade |
    native speaker | I speak it at home | good enough to talk with customers | I read manuals in english all the time |
    I was the one who talked to the suppliers | I made sure that everything was on time | I wrote the duty roster |
    I took over when the manager was away | I was in charge of the evening shift | I dealt with difficult customers |
    I set up the computers for new people | I packed parcels | I served guests and took the money |
    I counted the stock every month | I showed the new ones how it works | I answered emails and wrote offers |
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
    I booked the rooms and cancelled them for the guests | I designed the posters | I moved the office to another town |
    a team of nine | I was a cashier and later deputy manager | can't say exactly but a lot | I don't know, maybe ten |
    no complaints since then | yes I did that every week | loads, we used to throw away thirty kilos |
    what got better was the speed | what changed was that nobody had to queue |
    what I did was talk to every customer myself | the first project was finished early |
    take the last year, we sold double | meetings got shorter because of it |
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
    I waited tables | I waited on up to ten tables | I sent the invoices by email | I read meters for the gas company |
    I repeated the tests until they passed | we finished before christmas | we ended the year with a profit |
    I stopped the leaks | I took out the rubbish and cleaned the yard | I took care of the complaints |
    I took over when she was ill | I put up scaffolding | I put the stock in order | I made the rounds at night |
    I made shorter routes for the drivers | shorter waiting times for everybody | fewer meetings and better plans |
    less stress for the team | better reviews from the guests | what we did was fewer meetings |
    what helped was the new plan | what I liked was the teamwork | the biggest change was the new software |
    next to that I looked after the garden | the next day it was always ready | later I became a supervisor |
    later on I ran the whole floor | later we got a bigger van | first I was a helper then a driver |
    thanks to me the shop stayed open | my boss thanked me for it |
    I don't have exact numbers but far more than before | can't tell you exactly but quite a lot |
    not sure exactly, maybe two hundred | I wouldn't know exactly but over a thousand | no idea exactly, around fifty |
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
    my english is good, my french is terrible | I grew up with spanish | eight if you count me | seven, eight with me |
    three lads and me | it was three of us | I grew up speaking greek at home | within the first year |
    a smattering of italian | I'd say about half | half a dozen | two cooks and a helper | about forty I think |
    since two thousand and eight | um well the patients waited less |
    I laid bricks mostly, garden walls, extensions, that sort of thing |
    we went from three complaints a week to hardly any | just me and my brother |
    I was on the tills and then they put me on the bakery counter | five no six if you count the apprentice |
    last September | I did the rota for the whole ward because nobody else would |
    oh gosh it must have been ninety four ninety five | I make the beds, I clean bathroom, I check minibar |
    we saved around twenty grand on packaging | none really it was only a summer job |
    I drove a seven and a half tonner up and down the M6 | the kids started reading more, the parents told us that |
    Seven direct reports, two contractors. | I looked after my mum for four years so I wasn't working working |
    answering phones mainly | I trained the new starters, showed them the system, and signed them off after two weeks |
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
    I translated for the doctors when Polish patients came in | we won the contract with the council |
    I kept the books for my husband's garage for twenty two years |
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
    we changed the way we do the deliveries and um fuel went down by ten percent | I've been there eighteen months now |
    I put in kitchens | it was me who set up the booking system | I taught swimming to toddlers |
    they kept me on after the trial so I must have done something right |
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
    my colleague had a bad back so I did the lifting | I went back to work after the baby | I took it back to the shop |
    people came back every week | I came back as a manager | I brought the old customers back |
    did the rota, ordered the flour, broke up the odd argument | did the ordering and the rota |
    served, cleaned, locked up | cashed up and locked up | trained them, checked their work |
    eighty people on a morning | about a hundred in the morning | ninety on a friday night | career break |
    parental leave | family reasons | looked after my dad | I was looking after my mum | travelled for a year |
    certified in 2019 | scheduling, onboarding, stock | and I can drive | and I can cook | and I've got a licence |
    complaints went right down | complaints dropped | complaints went down a lot | the complaints stopped |
    a sat nav and a scanner | a till and a slicer | I was on the sick | I was off sick | I raised my grandchildren |
    never heard of it | nope never heard of it | I don't know it | no I have not used that | no I haven't used it |
    no I have never used it | I have not done that | yes I've used it for years | yes at my last job |
    between jobs, mostly | between jobs | in between jobs I did some roofing | excel powerpoint and sap |
    word excel outlook | python and java | opened up, cashed up, kept the lads in line | knives | scissors and a comb |
    chef's knives and a thermometer | looking after the twins | no it was twenty not thirty | not five, six |
    I meant the other company | make that forty | sorry, I meant two thousand and nineteen |
    it should be Berlin not Bern | actually it was three years | wait, it was four people |
    and add that I did it alone | also put in that we finished early | one more thing, it was for a big customer |
    almost, but it was ten percent | yes but it was in spring | it wasn't ten it was fifteen |
    correction, eight not nine | no wait, thirty | hold on, it was twenty | no, thirteen not twelve |
    wait did I say 2016, it's 2017 | sorry, 2018 | scratch that, it was eight | no sorry, six months | make it fifteen |
    it was more like forty | oh and also the weekends | and add the night shifts | also I had a trainee |
    wait, I forgot, there were two of us | I said fifteen not fifty | not Monday, Tuesday |
    no it was the other one, the hotel | and it was only part time | no, the first one was in Leeds |
    yes but without the last sentence | I mean Bristol | no, I said kitchen not chicken | no, we cut the cost |
    yes, and nobody was hurt | actually no, three weeks | well rather ten than twenty | sorry, fifteen |
    no sorry, it was fifteen | oh wait, it was two years | hang on, it was the other way round |
    not the hotel, the restaurant | I meant the restaurant | make it nine | oh and I forgot, we also had a cook |
    and there's one more thing, I also did the ordering | no it was only me | I said ten | no I said ten |
    ten, not two | it's forty not fourteen | actually it was march | well actually more like six |
    no it was thirty not thirteen | the second one sorry | not Leeds, Leigh, L E I G H |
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
    wait I think it was more like a hundred | more like a hundred | it was a hundred easily |
    {handheld scanner/mop bucket/label printer}, {pallet truck/step ladder}, that's {your lot/about it/all} |
    {north/Leeds} {and back/and home again}, {mostly nights/twice a week} |
    {naebody/nobody else}, it's just {me and the hoover/me and the dog} |
    {no a single wean hurt/not one complaint/zero accidents} in {eleven years/all that time} |
    I supervised {the drainage works/the site/the planting} {on a highway/for the council}, {about four kilometres/thirty labourers} |
    {civil engineering/nursing/accounting} at {KNUST/the University of Lagos/a college in Manila}, I finished in {2014/2009} |
    {steel/chisel/secateurs/whisk}, {boning knife/mallet/hedge trimmer/piping bags}, {chain mail glove/the band saw/a ladder/the big mixer} |
    {boning hall/cold store/paint shop/front desk}, {beef mostly/nights/spraying doors}, {knives all day/in a freezer suit/and the phones} |
    {fourteen year/nine years/three winters} {come August/this spring/next month} |
    the {young lads/new starters/girls} don't {cut themselves/get lost/ring me at home} any more since I {show them how/wrote it down/put up signs} |
    I am in charge of {housekeeping/the kitchen stores/the night shift}, {third floor until sixth floor/two hotels} |
    before, {guests complain/they wait long time/everything late}, now {ready by two pm/nobody complains/it's quick} |
    I have {nine room attendants/six drivers/four cooks} and {two porters/a trainee} |
    {taught/coached/refereed} {football/maths/ballet} {to under tens/on Saturdays/at the community centre} |
    {canva/notion/trello/slack}, {capcut/google docs/figma}, {bit of google analytics/and teams/some photoshop} |
    {ran/did/managed} their {tiktok/instagram/newsletter} {basically/for a year}, {went from 300 to 11k followers/twice the likes/three posts a week} |
    {never once/not one day} {had a crash/was late/missed a shift} {in twenty years/that was my fault} |
    been {on the 119/behind the bar/in the same kitchen} since {the kids were small/the nineties/before the merger} |
    {must be/could be} {thirty/a hundred} {by now/all told}, {two at a time/over the years} |
    {the ticket machine/the radio/a clipboard} {and that's it/nothing fancy/mostly} |
    {open the gates/feed the animals/count the stock}, {lock up/muck out/order more}, {every morning/that sort of thing} |
    {stood in for/covered for} the {manager/head chef/nurse} {when she was off/all last winter} |
    {two/three} {of my students/of my trainees} {passed/got hired/run their own place now} |
    {designed/stitched/painted} {the costumes/the set/the menus} {for the school play/by hand} |
    {I had/we had} {no accidents/zero returns/full marks} {from the inspector/all season} |
    {fluke tester/torque wrench/heat gun}, {Hilti/Makita drill/crimper}, {what else/and the/oh and} {ladder/laser level/van} |
    och you just {answer the phone and send the cars/take the orders and pass them on/open the shop and see who comes} |
    {assembly/soldering/packing}, {wee circuit boards/car radios/biscuits} {for the Japanese/on the night line/by hand}, {you need good eyes/fiddly work/you get quick at it} |
    {notice period/my notice} is {sixty days/a month/four weeks} {but it can be shorter/negotiable/they can buy it out} |
    {the office/the plant/the shop} {shuts/closes} {end of January/in June} so {any time after that/from February} |
    {the book/the chart/a wee list} {by the kettle/on the wall/in the van}, {that was my idea/the day girls read it first thing/everybody uses it now} |
    {things don't get missed/less running about/nothing goes mouldy} {any more/now/since we do that} |
    {a driver/an old lady/a customer} {took a heart attack/fell/fainted} and I {called the ambulance/did first aid/stayed with her till they came} |
    {I'm on/I do} the {radio/phones/switchboard} at a {taxi office/hospital/haulage firm} |
    {same folk same desk/same firm new name/the firm got bought}, {it was called Tay something before/new sign on the door/nothing changed for me} |
    I am {working as/presently} {shift in charge/assistant electrician/site supervisor} {in Pune/since three years only/in a parcel hub} |
    {B.Com/B.Tech/diploma} from {Kerala/Manila/Lagos} {university/polytechnic}, {one paper pending/first class/finished in twenty eighteen} |
    {two wheeler and LMV/heavy vehicle/Indian} licence I have |
    in my country I {was teacher/worked in bank/had small shop}, here I {clean offices/deliver food/look after old people} |
    {I make/I do} {the beds/the floor/salads} {every day/very clean}, {boss is happy/fifteen rooms in one shift} |
    {we had like/there was like} {sixty tickets/five trucks/forty kids} {and two of us/a night/every summer} |
    {yeah so/okay so/basically} I {run the register/stock the shelves/close out the drawer} {and stuff/at a gas station/at a diner} |
    {the hoist/the mop/the scanner}, {the stand aid/the big hoover/the printer} and {that blessed tablet/the phone we write on/a trolley} |
    {color coded/labelled/taped off} {the racks/the bins/the whole back room} {so people stop grabbing the wrong thing/and it worked} |
    {hairdresser/barber/florist/butcher} since {I left school/twenty eleven/I was nineteen} |
    I {cut/colour/blow dry} hair, {ladies mostly/men's cuts on Saturdays/weddings and all that} |
    {scaffolder/roofer/plasterer/bricklayer} by trade, {own van own tools/twenty odd years/always on the same crew} |
    I put up the {scaffolding/fencing/kitchens} and {take it down again/sign it off/clean up after} |
    {HGV class one/class two/vans up to three and a half ton}, {nights/trunking/multidrop} mainly |
    I drive the {48/school bus/milk tanker/gritter}, have done for {six/eleven/thirty} years |
    {eighty/a hundred and twenty/ninety} drops a day {before Christmas/on a bad day/if the traffic's kind} |
    I'm a {carer/teaching assistant/dental nurse/healthcare assistant}, {mornings/nights/four days a week} |
    I {wash/dress/feed} the residents and {write it up/do the tablets/have a chat with them} |
    {eighteen/twenty four/thirty one} residents and {three/two} of us on {nights/a shift} |
    {classroom assistant/lunchtime supervisor/school cook}, {year two/the little ones/two hundred dinners a day} |
    I do {coffee/sandwiches/the grill}, {open up/cash up/lock up} and {order the milk/count the till/train the students} |
    {about/roughly/nearly} {ninety/two hundred/forty} {covers/coffees/haircuts} on a {Saturday/Sunday/good day} |
    {pot wash/commis/sous chef} at {a golf club/a hotel in town/the big Italian on the corner}, then I moved up |
    {the fryer/the till/the coffee machine} and {the dishwasher/a card reader/an app for the orders} |
    {Excel/Sage/QuickBooks/Xero} and {Outlook/a bit of Word/some thing the firm built itself} |
    {Photoshop/Figma/AutoCAD/SolidWorks} {every day/mostly/for the drawings} |
    {React/Java/Python/C sharp} {and Postgres/with a team of six/for the booking site} |
    {MIG/TIG/stick/arc} welding, {stainless mostly/pipes and tanks/bit of ally} |
    {a nail gun/a mitre saw/a laser level} and {the usual hand tools/whatever's in the van/a good spirit level} |
    {pick and pack/goods in/returns/dispatch} at {a big warehouse/Amazon/a clothes place} |
    I {drive the reach truck/scan the pallets/load the lorries}, {six to two/nights/four on four off} |
    {mispicks/breakages/complaints/late orders} {went down/dropped by half/nearly stopped} {after that/since then/once I changed the labels} |
    it used to take {three days/a week/forty minutes} now it's {one/two days/ten} |
    {before/when I started} it was {ten/thirty/five} {a week/a month/a shift}, now it's {one or two/hardly any/maybe three} |
    {fewer/less} {waste/falls/returns/overtime} {and happier customers/than the year before/that's the main thing} |
    {nobody/no one} {got hurt/had to wait/rang up to moan} {after that/the whole summer/any more} |
    the {guests/parents/patients/drivers} {liked it/said so/stopped complaining} |
    {we passed the inspection/five stars for hygiene/top branch in the region} {two years running/first time/last spring} |
    I {showed/taught/trained} {the apprentices/the new girls/the agency lads} {how it's done/the ropes/on the machine} |
    {three/four/a dozen} of us {and the boss/in the yard/on the ward/plus a Saturday girl} |
    {me/just me} and {my cousin/one other lad/the owner} |
    {depends/it varies}, {between ten and fifteen/five in winter and twenty in summer/more at weekends} |
    {since/from} {ninety eight/twenty fourteen/last May} {till now/and I'm still there/until the shop shut} |
    {two thousand and three/ninety one/twenty twenty} to {two thousand and nine/ninety nine/twenty two} |
    {eleven/six/two and a half/going on twenty} years {now/in all/this March} |
    before that I {was in the army/worked in a bakery/picked fruit/did bar work} |
    and before that {the cannery/a call centre/the post office/the buses} for {two/five/nine} years |
    {raising/bringing up} the {kids/twins} for {six/ten} years, {then part time at the school/and the books for my husband's firm} |
    I {looked after/nursed} my {dad/mother in law/nan} {full time/for three years}, {the hoist, the tablets, everything/feeding and lifting} |
    {volunteer/helper} at the {food bank/church cafe/scouts/animal shelter}, {Tuesdays/every other weekend} |
    I {do/did} {gel and acrylics/pedicures/brows and lashes}, {fifteen clients a week/in a salon then from home} |
    I {sew/alter/hem} {wedding dresses/curtains/school uniforms} {on an industrial machine/for a shop in town} |
    I {milk/feed/shear} the {cows/goats/sheep} and {mend the fences/drive the tractor/do the paperwork} |
    {picking strawberries/packing salad/gutting fish}, {fast hands/piece work/I was the quickest on the line} |
    {door work/security/CCTV}, {SIA badge/night shifts at the hospital/festivals in summer} |
    {inbound calls/complaints/chat support}, {seventy a day/for an energy company/on a headset all day} |
    I {calm people down/sort out the bills/book the engineer}, {that's the job really/mostly over the phone} |
    {reception/front desk} at {a vet's/a hotel/a surgery}, {phones, bookings, post/check in and check out} |
    {I type/I file/I book} {the letters/the invoices/the rooms and travel} for {three directors/the whole office/the partners} |
    {lab technician/pharmacy assistant/optician's assistant}, {samples/prescriptions/frames and fittings} all day |
    I {test/check/calibrate} the {samples/pumps/gauges} and {write the report/log it/sign it off} |
    {postman/bin man/street cleaner}, {up at four/twelve miles a day on foot/same round for nine years} |
    {estate agent/car salesman/phone shop}, {lettings/used cars mostly/top seller in the branch} |
    I {sold/let/closed} {twelve/forty/nine} {houses/contracts/cars} {a month/last year/in my best quarter} |
    {gardener/groundsman/tree surgeon}, {lawns, hedges, a bit of paving/chainsaw ticket and all} |
    {I plan the routes/I write the rota/I do the ordering}, {for thirty vans/for the whole ward/so we never run out} |
    I {designed/built/wrote} {the website/the training pack/the stock sheet} {myself/from scratch/and they still use it} |
    I {translated/interpreted} for {the doctors/the court/the lads who don't speak English} |
    {Polish/Urdu/Portuguese} at home and {English/some German/a bit of French} {at work/for the customers} |
    {NVQ level two/city and guilds/a diploma/two A levels} in {catering/business/health and social care} |
    {first aid/food hygiene/manual handling/CSCS card}, {still valid/did it last year/runs out in June} |
    {clean licence/full driving licence/B and C1/forklift ticket}, {since 2009/counterbalance and reach/no points} |
    I was {promoted/made up to supervisor/asked to run the shift} {after a year/when he left/because I knew every job there} |
    {budget/turnover} of {two million/eighty grand a year/about fifty thousand} {for the department/and never over} |
    I {found/spotted/fixed} {a leak/a mistake in the invoices/the fault on line three} {before it cost us/that nobody else saw} |
    {a bit of everything/all sorts}, {cleaning, cooking, shopping/painting, plumbing, changing locks/till, shelves, deliveries} |
    {well/um/oh} it's {mostly/mainly} {phones/lifting/standing/talking to people} {to be honest/really/and a lot of paperwork} |
    they {asked for me by name/came back every year/gave me the keys after a month} |
    {yeah I did that too/yes I've done that/I have yeah}, {at the last place/every Friday/for two summers} |
    {no I never did that/no, that was the manager/none of that}, {I only helped/we had someone for it/not in that job} |
    {deputy head/ward sister/site manager/team leader}, {eleven staff under me/covering two sites/acting, for a year} |
    I {drew blood/changed dressings/did the obs} on {a busy ward/A and E/the children's unit} |
    {midwife/paramedic/physio}, {qualified in ninety six/about two hundred births/on the road, not in an office} |
    {guitar lessons/driving lessons/swimming lessons}, {thirty pupils a week/nearly all of them pass first time} |
    I {audited/reconciled/closed} the {accounts/books/month end} in {four days/half the time/two countries} |
    we {moved/merged/opened} {the depot/two branches/a second shop} and I {planned it/did the stock/hired the people} |
    the {queue/backlog/waiting list} {got shorter/was gone by spring/went from six weeks to two} |
    {cabin crew/ferry steward/train guard}, {long haul/the night boat/the early turn} |
    {I mend/I strip down/I service} {boilers/gearboxes/sewing machines/lifts} |
    {the old firm was called/it was/a place called} {Hartley's/Brown and Sons/the Copper Kettle} {in Hull/near the docks/they've closed since} |
    {work experience/a summer job/a placement} at {a nursery/a garage/the council}, {they asked me back/six weeks} |
    {Kubernetes/Docker/Linux}, {on call every third week/about forty servers/for a bank} |
    I {look after/manage/run} {six shops/the night team/a ward of twenty beds/the front of house} |
    {naw naw/no no}, I {didnae manage them I sent them oot/wasn't the boss we were just three/only drove} |
    no no {sixty is peak only/that is only in summer}, {normally twenty five/otherwise ten} |
    {no, less than/more like/no, it's about} {one/half a bin/three} {a day/a week} |
    {no/nah} {sweetheart/mate}, {thirty two residents/fourteen, one four/two staff} |
    {it was/that was/should be} {twenty one/ninety seven/oh eight} {come to think of it/not twenty two/if I'm honest} |
    {oh/ah/er} no {hang on/wait}, {four/sixteen/ninety} |
    {make it/call it/say} {seven/forty five/two years} {to be on the safe side/then/instead} |
    not {two/thirty/a hundred}, {three/forty/two hundred} |
    {I told you wrong/I said that wrong/I got that wrong}, it's {nine/Friday/Derby} |
    {I wasn't the manager/I wasn't in charge/I didn't run it}, {I was the assistant/I only helped/there was somebody above me} |
    the {firm/school/street} is {spelled/written} with {two Ts/a K/one L} |
    that {bit about the award/last part/thing with the boss} {can go/isn't right/was somebody else} |
    {you forgot/you left out/you missed} the {night shifts/ordering/second shop} |
    {also/oh and} {the ordering/the keys/a bit of training}, {put that too/I did that as well} |
    {it's/it was} {a college not a school/weekly not monthly/part time not full time} |
    {yes but/right but/nearly but} {only at weekends/it was May/with a colleague} |
    I hold the lollipop outside the primary school | I'm a signaller on the railway, so I keep the trains apart |
    I tune pianos, churches mainly and a few pubs | tattoos, eleven years, black and grey mostly |
    I clean windows, my own round, about two hundred houses | I was a prison officer on the vulnerable wing |
    I embalm and I drive the hearse, somebody has to | I do the lights for the theatre, up the ladder half the night |
    fishmonger, I fillet and I serve | we catch rats, basically | I trained as a radiographer in Madrid |
    I'm a paralegal, conveyancing | I climb wind turbines and grease the bearings |
    lifeguard at the lido every summer since sixth form | I groom dogs, poodles are the worst |
    I'm what you'd call a jack of all trades at a caravan park | crane operator, tower cranes, forty metres up |
    I deal blackjack at the casino | I interpret for deaf people at the hospital |
    I run a small farm shop with my wife | upholsterer, I do sofas and the odd boat |
    I'm a speech therapist, children under seven | I worked the lathe and later the CNC |
    I sit in the control room and watch the pumps | claims handler, storm damage, car crashes, all that | I grade eggs |
    I sweep chimneys | I drive a taxi, the black cab, I did the knowledge |
    I'm a postdoc, protein chemistry, it's a bit niche | I teach refugees to read and write |
    I'm a glazier, shop fronts mostly | I was in the navy, engine room, twelve years |
    I'm an estate manager, sounds grand, it's boilers and bins | I worked the fish market, start at two in the morning |
    I make dentures, tiny files and a lot of wax | I'm the one who reads your gas meter |
    I brew beer, four thousand litres a batch | I sold insurance door to door, hated the stairs |
    I put solar panels on roofs | I'm an au pair with a family in Surrey |
    I was a stay at home dad and did the odd translation | I train guide dogs | I draw maps for the water board |
    I do purchasing for a chain of garden centres | quality inspector, I measure parts and reject the bad ones |
    I worked on a cruise ship, cabins then the restaurant | I answer the nine nine nine calls |
    I'm a stonemason, the cathedral took us three years | I look after the elephants and the tapirs |
    I was the church organist | I run the parish office | I cook for a nursery so it's sixty little lunches, no nuts |
    I do nails and I rent a chair | data analyst, mostly SQL, mostly for the marketing people |
    I design packaging, crisps and cat food | I mend phones, screens and batteries, in a kiosk at the station |
    I am machine operator, plastic bottles | in Ghana I taught physics | I bind books by hand |
    I work as a porter so I push beds and bodies, sorry, it's true | I was a buyer for ladies' shoes |
    I was seconded to the Lisbon office | I do the accounts payable |
    I was asked to look after the new wing when it opened | it fell to me to ring the families |
    I had the keys and the alarm code | anything with the rota came to me | I signed off the timesheets |
    I was responsible for the safe running of the plant | I'd hand out the jobs in the morning and check them at night |
    nothing left the shop without me seeing it | I held the budget for training | I wrote up every accident |
    I ordered for the whole site, from gloves to gravel | I chaired the safety committee |
    I kept an eye on the juniors | my job was making sure the lorries didn't leave empty |
    I opened the post and passed it on | I read the meters and sent in the numbers | I booked the interpreters |
    I cancelled the bad contracts | I moved patients between wards | I removed asbestos, with the suit and the mask |
    I designed the window displays | I searched bags at the airport | I checked cvs for an agency |
    I read stories to the little ones every afternoon | I showed tourists round the castle |
    I wrote the letters to the parents | I downloaded the readings each night and made a chart |
    I cut the meetings from an hour to twenty minutes | I replaced the old pumps one at a time |
    I shortened the route so we saved diesel | I simplified the forms so people could fill them in |
    I corrected exam papers for the board | I edited the parish magazine | I printed the wristbands for the festival |
    I saved a man from drowning once, at work | I changed the filters every Friday |
    I explained the bills to old people | I helped folk with their job applications at the library |
    I planned the funerals with the families | I put together the packs for new mothers | I took the minutes |
    I undid the mess the last person left | I moved the archive to the new building, nine hundred boxes |
    I booked the bands and looked after them on the night | the drop out rate halved | we went from two stars to four |
    refunds went from thirty a month to about four | it cut the electric bill by a quarter |
    the waiting room was empty by five for once | seventy per cent of them found a job | we got the contract again |
    the fire officer had nothing to say, first time ever | they rolled it out to all nine branches |
    it paid for itself in six months | we finished under budget | we beat last year by eleven percent |
    the kids' reading went up a whole level | fewer falls, a lot fewer | I got employee of the month twice |
    the machine hardly ever stopped after that | no more double bookings | people started turning up on time |
    my boss took the credit but it was my idea | we sold out three nights running | a lot less shouting in the yard |
    the auditor gave us a clean report | she walked again, that was the result | the garden won a silver medal |
    the phone stopped ringing off the hook | turnover doubled in two years |
    the queue used to go out the door and now it doesn't | hardly anybody leaves now, before it was one a month |
    we raised nine thousand pounds for the hospice | not much changed to be fair but people were calmer |
    all of them passed | the tills balanced every night | the customer signed for another three years |
    it saved me walking up and down all day | it was a flop, but we learned from it | well the plants lived |
    three hundred new members by Easter | scrap went from eight percent to two | deliveries got there a day sooner |
    we didn't lose a single lamb that spring | the complaints line went quiet | it got into the local paper |
    take the Christmas rush, we had every order out by the twenty third |
    take the second shop, I opened that one on my own | the first contract we finished a month early |
    take my last year there, we doubled the bookings | say a table of ten walks in, I'd sort that without the manager |
    for example there was this leak on a Sunday and I fixed it |
    there was one time the power went and I kept everybody calm |
    once the whole delivery was wrong and I rang round till I had it right |
    one lad couldn't read so I drew him the steps | the oven broke on Mother's Day and I borrowed one from the pub |
    a customer was screaming at the new girl so I stepped in | we were two people short and still got it done |
    I noticed the numbers didn't add up and told my boss | the old way was all on paper so I made a spreadsheet |
    nobody knew who had which key, so I hung up a board |
    the parents kept forgetting so I sent them a text on Thursdays |
    what happened was the supplier went bust and I found us another one |
    I asked the customers what they wanted, simple as that | I swapped two shifts round and the problem was gone |
    there'd been a lot of thefts, I moved the perfume behind the counter | I stayed late and did it by hand |
    I rang every one of them myself | I sat down with her and we went through it step by step | give or take fifty |
    a good two hundred | getting on for a thousand | seven days out of ten | one in five | a couple of dozen |
    more than I can count, say five hundred | sixty to eighty, depends on the weather | eleven point five |
    forty tonnes a day | nine hectares | sixteen beds | a fleet of twenty two vans | three floors and a basement |
    four hundred square metres | twelve hour shifts, four of them | half a million a year went through my hands |
    seven thousand a week in takings | about a third of it was online | two, sometimes three | every other Thursday |
    eight till late | once in a blue moon | thirty two kids in the class | six lines and I ran two of them |
    a thousand meals a day for the festival | nine countries | tens of thousands, it was a big airport | only the one |
    zero | I had four direct reports | we were a crew of seven, one woman, me | me and whoever the agency sent |
    there was a manager above me and nobody under | a student on Saturdays |
    six nurses, two carers and a very good cleaner | I worked alone but with the drivers every day |
    the two brothers who owned it and me | it was a team of twelve spread over four countries |
    from when I left school till the factory shut | I started the week after the Olympics | autumn 2016 until covid |
    it'll be nine years in February | two winters | since the spring of last year | I left in the October |
    seventy nine to eighty six | between 2010 and 2013, then again from 2018 | it was the year of the big flood, 2007 |
    just the summer | six weeks, it was a cover job | March 2020, great timing | till my daughter was born |
    I've been there three months | eighteen months, with a break in the middle | the whole of the nineties |
    I finish there at the end of May | from the first of September | I did that until I emigrated |
    about a year and a half, then they moved | I'm still there, two days a week | until the contract ran out |
    a theodolite, tape and a lot of patience | the big Heidelberg press | a defibrillator, thank God never used |
    scalpel, clamps, suction | Salesforce and a headset | SPSS and R | an iPad for the orders |
    pressure washer, squeegee, poles | Ableton and a decent pair of headphones | a chainsaw and a winch |
    the usual, computer, phone, printer | sewing machine, overlocker, steam iron | we had a system called Opera |
    SAP for the stock and our own thing for the rest | Jira, Git, far too many meetings | a whiteboard |
    a loom, actually, a real one | my van and a set of rods | a refractometer |
    the tachograph and a paper map, I'm old school | gloves, apron, visor | Word I can do, Excel not so much |
    a sack truck and my back | two radios and a whistle | QuickBooks, I taught myself |
    just a knife and a chopping board | a camera, two lenses, a tripod | Moodle and Zoom during lockdown |
    the X ray machine and the old ultrasound | I used a cherry picker, I'm ticketed for it |
    I've got a teaching certificate from Jamaica | I did two years of law and stopped | a master's in public health |
    level three childcare | I've my safe pass and manual handling | GCSEs, five of them |
    I did night school for my maths | I'm a time served fitter | my PhD was on river fish |
    I got my gas ticket last year | I'm registered with the nursing council | no certificates, I learned by watching |
    lorry licence and the hazardous goods one | a course in sign language, level two |
    I'm halfway through an accounting course | the lifeguard badge, bronze |
    a certificate in beekeeping, believe it or not | I retrained at forty five | I went to catering college in Cork |
    I left school at fifteen | I have the SIA licence | I got a distinction |
    I did my exams in Bulgaria, they recognised them here | Welsh first, then English |
    I speak Tagalog, English and kitchen Spanish | my Arabic is fluent, I write it too |
    I understand Hindi but I answer in English | enough French to order parts | Twi and English | I sign a bit |
    Russian from school, rusty | I did the tours in Italian | bilingual, my mum's from Lyon |
    Cantonese with the customers, Mandarin with the boss | I read Latin, not that it helps |
    at a tannery outside Porto | a little school in the hills | the Royal Infirmary, ward twelve |
    it was called Bluebird Travel | for the council, parks department | on the rigs, out of Aberdeen |
    the family firm, my uncle's | at a start up that no longer exists | a petrol station on the A9 |
    in the laundry of a big hotel | at the embassy in Accra | in people's homes, all over town |
    for three different agencies | on the top floor of a department store | for a charity that helps homeless people |
    a abattoir near Carlisle | in an open office with sixty others | a call centre for a bank, in Manila |
    it was a family with four boys | a seed company | the refinery | the port authority |
    in the print room at the university | I like it when people leave happier than they came |
    I'm good with nervous animals | I don't panic, that's my thing | people say I'm patient |
    I can do three things at once | I'm never ill | I'm tidy, ask anyone | I pick things up quickly |
    I get on with awkward people | I'm a morning person so I took the earlies |
    I'm proud of the playground, we built that | I can carry forty kilos | I notice when something's off |
    I'm the quiet one who gets it done | I'm strong on detail, weak on small talk |
    I'm punctual, my father was a station master | they call me when nobody else can fix it |
    I play the accordion, if that counts | I coach the under twelves | I sing in a choir on Wednesdays |
    I bake for the school fair | I keep pigeons | I read a lot, history mostly | I volunteer for the lifeboat |
    I'm treasurer of the allotment society | I help at the mosque on Fridays | I'm learning the drums |
    I run, half marathons | chess, and I mend old radios | the lease ran out so they shut the shop |
    they moved production to Slovakia | my contract was for a year | we moved house | I wanted to learn something new |
    it was seasonal | the project had come to an end | I wanted more responsibility |
    the firm was taken over and my post went | I went back to college | to be nearer my parents |
    there was nowhere left to go up to | yes, for the last four years | yeah, on and off | I have, in my first job |
    yes but only as a stand in | no, somebody else had the budget | not as such, but I trained people |
    never, I always worked on my own | no, we had a specialist for that | yeah, all the time |
    yes, with a colleague from finance | only when the boss was on holiday | I did it once | a bit, yes, at college |
    no, I was the one being trained | it varied, some days none, some days ten |
    I can't give you an exact figure, maybe a hundred | I'd have to guess, twenty or so |
    no idea exactly, but it was more than the others | too many to count |
    um, so, I was sort of the go between for the drivers and the office |
    well, you see, I had the little ones in the morning and the big ones after lunch |
    like, I did the stories and the posts and answered the comments | honestly, it was mainly lifting |
    right, so there's the kiln, and I load it and I watch the temperature |
    basically I stop people from doing something stupid with electricity |
    I would describe my role as supporting the head of department in all administrative matters |
    mostly I sit with them and listen | I was entrusted with the archive |
    my duties comprised the supervision of examinations | I did whatever needed doing |
    bit of this bit of that, mostly the boats | it's not glamorous, I empty the bins at the airport |
    you'd be surprised how much paperwork there is with sheep | all day on my knees, that's tiling for you |
    I work with my wife, she cuts and I sew | I make the cheese, turn it, wash it, wait |
    we had to wear a hairnet and we weren't allowed to talk | when the bell goes I'm in charge of the gate |
    I was there for the mothers, before and after | I talk to farmers about drains | I count bats for the council |
    I make sure nobody parks in front of the ambulances | I do what the foreman says and a bit more |
    then I load the van, then I drive, then I unload the van |
    the first line of the form was always wrong so I changed the form | the second line was mine, bottling |
    the last part was the hardest, the inspection | the one on the high street |
    the profile of the road, that's what I measured | we are just four | we're only a small team, five with the owner |
    there's just the one of us on nights | we are three brothers and we share it | it's only women there, about nine |
    I kept the accounts for a vet, that's all I did for ten years | we turned over ninety thousand a month |
    I collected the rents, about forty thousand a month | the budget was tight, two hundred a week for food |
    I'm a plumber | I'm an optician | I'm a stagehand | I'm a nurse on the kidney ward | I'm a baker, bread not cakes |
    teaching assistant, year four | electrician, shops and offices | porter at a fruit market |
    a hospital in the north of Spain | a hotel by the sea | the depot in Crewe | with the Red Cross in Nairobi |
    I'm in a paint factory, I mix the colours | in Oslo | near Swindon, on the industrial estate | Boots |
    a place that makes doors | I speak good Spanish but my Dutch is poor |
    my writing's better than my speaking, in French anyway | I read the plans and tell the others what to build |
    I had the whole of the south, four hundred customers | we lost one customer and won six |
    I bring the lambs in when it snows | the drivers trusted me, so they told me when something was wrong |
    the doctor said what he needed and I had it ready | I counted the money and took it to the bank |
    I wash dogs, I clip their claws and I calm the owners down | I hung the paintings and lit them |
    we made masks when the pandemic came | I was on the door, tickets and coats |
    I brought the tea round, and that's how I got to know everybody | I took the photos for the catalogue |
    we had a photo studio in the cellar | I wrote the cost sheet for every job |
    they paid the invoices late so I started phoning them | I checked references for new tenants |
    I interviewed people for the census | I gave interviews for the club | I got a letter of thanks from the mayor |
    the length of the pool, twice an hour, checking | I speak to suppliers in English and to the boss in Turkish |
    I looked into the gaps in the stock list and found the reason |
    the meetings were at seven so I made the coffee at ten to | I showed the film crews where they could park |
    I designed the new uniforms with a tailor | we shortened the waiting time at the desk |
    we worked in the dark sometimes, with head torches | I helped my uncle on his stall |
    so the parcels come in, I scan them, they go on the belt | I press trousers, hundreds of them |
    I was the hands and my partner was the mouth | we'd fill twelve skips a week |
    I used to get forty children across that road before nine | they all wanted me on their shift |
    I can reverse an artic into anything | it was me who found the leak in the roof |
    put down in the resume that I speak Welsh | write in my cv that I've got the scaffolding ticket |
    put in the cv I've a diploma in catering | write it in my cv, I ran the canteen |
    I drive the minibus for the day centre | I drive a snow plough in winter and a sweeper in summer |
    I steer the ferry, back and forth, twelve crossings | I drove the mobile library round the villages |
    I drive, my mate navigates | I run the cable car | I have a boat licence | I've got a licence for the big diggers |
    I have a diploma in catering | the shop took nine thousand on a good Saturday | we charged forty pounds a lesson |
    a loaf was two pounds eighty and we sold four hundred | I saved them eleven hundred a month on electricity |
    our budget was fifteen thousand a year | the project cost two million and we stayed under |
    the foreman and I planned the week on Mondays | my boss was good, he let me run the workshop |
    my manager asked me to train the others | I was a single point of contact for six schools |
    I worked with prisoners, I taught them carpentry | I nurse people after operations, hips and knees mostly |
    I worked in a rehab clinic, nights | I advised people who had debts | I helped asylum seekers with their forms |
    I counselled couples | I looked after a lady of ninety, lived in | I ran the payroll for the whole group |
    I gave out the wages on Fridays | we trained midwives in three villages |
    we saved the trust a few thousand pounds on bandages alone | that saved the company four thousand a year |
    we saved about six hundred pounds a month on fuel | the switch saved us ten thousand dollars in the first year |
    we brought in twelve thousand pounds at the summer fair |
    we lost two thousand pounds of stock a year before that, after that nearly nothing |
    I got the supplier down by three thousand euros | costs fell by a thousand pounds per month |
    we made eighty thousand pounds more than the year before | I raised five thousand for the new roof |
    we cut seven thousand a year off the phone bill |
    overtime cost them twenty thousand per annum and I got it to five |
    I found nine thousand pounds in unpaid invoices | we collected three hundred pounds a day in the tins |
    the new boiler saved eleven hundred pounds a winter |
    sales were six thousand a week when I came and nine when I left | I drive people to their hospital appointments |
    I drive the lambs to market | I drive the Northern line, five days out of seven | I used to drive a milk float |
    I drive the number nine, mostly schoolchildren and shoppers |
    {bookings, phone calls, invoices/rotas, holidays, sick notes/filing, letters, the post} |
    {appointments, prescriptions and the phone/meetings, minutes, travel/diaries, visitors, parking permits} |
    {orders, returns, stock/school runs, lunches, homework/check-ins, keys, complaints} |
    {appointments mostly, and the repeat prescriptions/appointments, referrals, letters to patients} |
    {forms, scanning, appointments/reminders, recalls, waiting lists} |
    {the dentist's diary and the reminder calls/patients' appointments, about sixty a day} |
    {typing, forms, phones/recalls for the flu jab, that sort of thing} | no, it was Hull, not Hythe |
    wait, I've told you a lie, it was 2014 | sorry, I meant kilos | actually it was the other nursery |
    no love, sixteen, one six | I said porter, not reporter | I meant per week, not per day |
    that was before, now it's seven | hang on, I've mixed up two jobs there |
    it wasn't me who started it, I joined later | one correction, it was the night shift |
    almost right, it was my sister's shop not mine | no, not the whole hospital, only our ward |
    I should've said assistant manager | sorry, my mistake, two years not three | let me correct that, it was in May |
    you've got the town wrong | and don't forget I did the wages too | oh, and there was a van as well |
    I left out the bit about the training | one thing's missing, I also drove | the name's Kowalska, with an a |
    you wrote sixty, I said sixteen | not lambs, lamps, I sold lamps | it's a hospice, not a hospital |
    the other way about, I trained him | no it closed in June, I left in April | well, not every day, most days |
    change that to about thirty | he was my colleague, not my boss |
    apologies, the correct figure is four hundred and twelve | nearly, except there were three of us |
    not since, until 2015 | it's not Tesco it was the Co-op | that's right apart from the year |
    yes, only it was called something else then | I was a bit off there, more like five |
    you put manager, I was only deputy | no no, I fixed them, I didn't sell them |
    no sorry I am saying fifty, five zero | actually, come to think of it, there were two | make that a dozen |
    oops, wrong company, that was the one before | I meant to say Thursday nights | no, just the two of them |
    no, only the evening ones | no I'm not the boss, I'm one of the drivers | no dear, I'm the cook, we are only four |
    nope, just the kitchen, not the bar | no, I'm not a nurse, I'm a carer |
    no, we were just six, the others came later | nah, only the small van |
    no, not the manager, we're all the same there | no, just me, my brother left |
    no wait, I'm not a teacher, I only assist | no pet, three rooms, not three floors |
    just the mornings, not the whole day | only the Saturday, sorry | no, it's only us two, there's no boss |
    no I said just under forty | well no, more the planning than the driving | no, not her, the other sister |
    it's me that did it, not my boss | no, the lads did that, I did the books |
    {managed/led} is {too strong, I helped/putting it too high, say I assisted} |
    {ran's/organised is} a bit {strong, put looked after/grand, say I pitched in} |
    {expert's/fluent is} a bit much, {say I know the basics/put conversational} |
    that's {laying it on, I only covered/a bit much, I just filled in} for her |
    say I {stood in/helped out/supported} instead |
    {manager's a bit much, I was the deputy/supervises is a bit much, she only asks me things/in charge is a bit much} |
    {just say I look after it/say I share it with Jo/say I do it now and then/better say I take turns} |
    {say I mind the shop, not run it/say I answer it, I don't manage it} |
    {about/aboot/maybe/roughly/like} {ten/fifty/sixteen/two hundred} {a day/a week/every month/rooms a day/covers a night}{, more in summer/, it depends/} |
    {every day/every morning/twice a week/all the time}{, it's a kitchen/, that's the job/} |
    {we get/we had/there's} {forty/about ninety} {dogs/patients/vans/guests} {a day/in the season} |
    {we/I} {won an award/passed the inspection/got a bonus/never had an accident} {in 2021/three years running/that year} |
    {I learned it/I picked it up} {at the garage/on the ferry/from my uncle} |
    {aye/yes}, {plenty, on the lorries/five years of it/I did that at sea} |
    from {May 2014/2009} {to/till} {June 2018/last year/now} |
    {I'm the one who does/it's me that does} the {ordering/rota/banking} {twice a week/every night} |
    I {answered/wrote/sorted/dealt with} {emails/the mail/customers' emails/messages} {all day/for the boss/every morning/on reception} |
    {mostly/mainly} {emails and phone calls/mails and letters} | I {emailed/mailed} {every customer/the suppliers} {back/twice a week}`,
  yes: `that's enough | that's grand | there you go | yes sir | yessir | yes ma'am | you bet | now you've got it |
    that's it, you've got it now | yes that sounds like me | yes is good | that one's right | there you go, that's it |
    sorry, yes, go on, that's fine | yeah go on then | oh leave it in then | all right, keep it in |
    sorry, yeah, all of that | my bad, yes, all of it | go on, put it in | yes | yes please | yeah save it |
    yep that's right | correct | exactly | that's it | sure go ahead | ok save that | you can save that | sounds good |
    perfect | fine by me | that's correct | absolutely | right yes | yes that's what I said | uh huh | please do |
    go for it | I agree | that works | yes you got it | good like that | all right keep it | looks right to me |
    write it down like that | leave it like that | yup | of course | why not | that's fine | spot on | true |
    just save it | I suppose so | you've understood me | couldn't have said it better | yes that's good |
    yeah that sounds right | yes you may | put it in | yes keep that | do it | that's exactly what I meant |
    it's good as it is | I'm happy with that | nothing to add | okay yes | sure thing | yes save | I think so | right |
    very good | that'll do | no changes | sounds about right | no that's fine, save it | agreed | certainly |
    by all means | great save it | fair enough | I'd say yes | nicely put | yes please save it | yes that's it |
    yep save that | yes go ahead and save that | that's it exactly | yeah that's fine | okay | ok | yes indeed |
    yes that's what I meant | yeah good | yes that's all correct | mm hm | you got it |
    oh that's lovely yes you can go ahead and save that dear | yes for heaven's sake | hmm I suppose so | okay good |
    that sounds right | yes do | yes that sums it up | nailed it | that's the one | yes thanks | great yes |
    put that down | fine | all good | yes yes | that's right yes | okay yes that's good | great, save it | sure |
    sure why not | yes I'm sure | you can write that | yes yes that's it | correct yes | yes that is correct |
    yeah okay | yes perfect | yes all good | oh yes | yes that's fine thank you | okay do that | that's right, save it |
    yup save it | good | yes very good | yes let's keep that | I'm okay with that | fine yes | that's good |
    that's perfect thank you | sounds good to me | that's how it was | yes that's how it was | that's exactly right |
    yes exactly | you can keep that | aye | aye that's it | sure yes | yeah save | go on then | go on then save it |
    right you are | yes my dear | yes dear that's lovely | absolutely right | okay yes save | brilliant | lovely |
    lovely yes | that'll be fine | that does it | true that | that's me | yeah go on | yeah more or less |
    that's about right | more or less yes | roughly yes | sorted | sorted, save it | yeah hi yes | right done, yes |
    yes now it's good | yep write that | great | yes great | excellent | wonderful | brill | that's accurate |
    yes, you may save it | that's us | yeah that's right | yep | mhm | uh huh that's it | that's exactly what I said |
    perfect love | aye that'll do | yes yes fine go on | I'd say so yeah | that is correct thank you |
    okay yeah put that | um yeah I think that's right | yes please keep it like that | good good | yeah no that's fine |
    is correct yes | yes is good like this | bang on mate | works for me | you heard me right |
    oh yes that sounds much better than how I said it | no complaints | yup all of it | hundred percent |
    that'll be right dear | I agree with that | nothing to change there | well yes I suppose it is | go ahead |
    leave it exactly as it is | y | Yes, that's accurate. | wow yeah that's actually me | go for it love |
    yeah stick that down | cool yeah | that's what I told you yes | keep that | oh that's nice yes |
    right that's grand | yeah alright then | that's dead right | no objections | no objections here | it is |
    it is yes | that reads well | that reads nicely | yes that reads fine | yeah that sounds like me |
    that's how I'd put it | yes ma'am that's it | yeah pop that in | stick it in | stick that in | bob's your uncle |
    yeah that's grand | grand | champion | ace | cool | cool that's fine | yeah cool save it | alright | alright then |
    alright save it | yeah go with that | let's go with that | I'll take that | that's the ticket | that's how it went |
    that is how it was | yes that's how it happened | quite right | quite so | sounds like me |
    yeah sure whatever, save it | that's all correct | all of that is right | it's all right | it's all correct |
    yeah it's correct | you've got it in one | got it in one | yes you've got that right | you got that right |
    you've got that right | right on | good stuff yes | good enough | good enough for me | yes good enough |
    that's good enough | yes that one | okay that works for me | yep happy with that | yes I'm happy | I'm happy |
    okay I'm happy with it | that's what happened | yes please do that | yes please write it down | yes write it down |
    yes put it down | put it down like that | very well | ya | ye | k | kay | yeh | yh | yea | aye go on |
    very well, save it | that's the lot | yep that's the lot | that's everything | that's all of it |
    that will do nicely | that'll do nicely | that's very nice, yes | that's very nice | yes dear | yes my love |
    happy days | happy days, save it | sweet | sweet, stick it in | that's bang on | yes thank you |
    yes thank you very much | yes please thank you | yes lovely thank you | thank you yes | {ok/okay} do that |
    {ok/okay/yeah/yes} {do that/go ahead/go on then/let's do that} |
    {yeah/yep} {one line is fine/that'll do nicely/put it in} | {aye/yeah} go on |
    {that's better/much better}, {yeah/yes} | that is {accurate/right/correct/exactly it/as I said} |
    {quite right/precisely/indeed/affirmative} | {I'm happy/I'm pleased} with {that/it} |
    {no changes/nothing to add}, {save it/that's it} | {yep/yeah/yup} {lgtm/all good/thats it/correct} |
    {yes/aye} {my dear/pet/son/mate/boss/sir} | {that's/sounds} {about right/right enough/fair} |
    {that's/it's} {fine/grand/spot on/it} {yeah/love/thanks} |
    {aye/yep/sure/yup} {that's right/go on/put it down/do that} |
    {yes/yeah} {that's how it was/sounds right/write that/leave it so} |
    {perfect/lovely/great/exactly} {thanks/yes/that's it} | {you can/go ahead and} {save it/keep that/write that} |
    {aye/yes/yeah/yep} {that's it/that's right/that's the one/on you go/go on/go on then/grand/please/save it/pal/pet/ma'am/sir/po/boss} |
    {on ye go/go ahead/go for it/crack on/do it/that'll do/spot on/sound/grand so/bang on/correct} |
    {correct/exactly/perfect/lovely} {ma'am/yes/save that/thanks} | {you may/kindly} {save it/proceed/go ahead} |
    {yes/aye} {write it/write one/make one/write us one/do that/dae it} |
    {yeah man/yes dear/ah sure yes/och aye/yes yes/sure thing/for sure/of course} |
    {sure, why not/yes I would/please do} |
    {dead on/that's the job/facts/bet/say less/sweet/happy days/no bother, yes/that's grand/safe/cool, do it/sound, yeah/that's us/sorted, yes}`,
  no: `no nothing else | no | nope | no that's wrong | not quite | that's not what I said | no don't save it | wrong |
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
    definitely not | most certainly not | of course not | I wouldn't say that | I wouldn't write that | I don't agree |
    I don't like it | I'd put it differently | I would say it differently |
    {no/nah/nope} {that's wrong/not like that/I didn't say that/don't save it} | {naw/nae/och no} {that's no right/no} |
    {that's/it's} {not what I said/wrong/rubbish} | no, that isn't me at all | you've twisted my words |
    I don't recognise that | no, you've made that up | that's the wrong end of the stick |
    no, please don't keep that one | it's wrong, all of it | that's not how I meant it | nah mate that's off |
    I'm afraid that is incorrect | no no, that's somebody else's story | that's completely wrong |
    where did that come from, I never said it | no, I don't want it put like that | not correct please |
    hmm, no, that's not it | I didn't mean it that way | don't put that | you've misunderstood me there |
    that makes no sense, I didn't say that | sorry but no | that's not the truth | I'd be lying if I said yes to that |
    no, that's too much, it wasn't like that |
    {naw/nae/nah/no way/no no/not at all/ah no} {thanks/that's wrong/pal/love/} |
    {bin/scrap/drop/forget/delete} {that/it/the lot} |
    {don't/dinnae/do not/please don't} {save/keep/write down} {that/it} |
    that's {not it/no right/not what I said/all jumbled/rubbish/nonsense} |
    {I was only/I'm just} {talking/saying hello/chatting} |
    {no, /}{that wasn't an answer/that's not an answer/that's not for the cv} |
    {leave it/never mind that/away with that}`,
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
    Could you rephrase and repeat that? | what was that last bit again |
    sorry, my head was somewhere else, what did you ask | run that by me again | say that one more time would you |
    I beg your pardon | you what | didn't hear you, a lorry went by, what was it | can I hear the question again |
    would you mind repeating that | what did you just ask me | sorry I lost you, what was the question | eh |
    please say again the question | I only heard half of that | what was it you wanted to know |
    read me the question again | could I have that once more | I forgot what you asked | repeat |
    what did you say after the team bit | tell me the question again, I was away with the fairies`,
  next: `{ok next/right next/next/the next one/next question}, thanks | {next/the next one/next question}, cheers | next question | let's do that later | come back to that later | can we move on | next one please |
    not now, ask me later | I have to look that up first | let's leave this for another time | pass | move on |
    I'd rather answer that tomorrow | next | another question please | keep that one open |
    let me get back to you on that | skip it for now | I'll tell you next time | I have to ask my old boss about that |
    I don't know | no idea | I can't remember | I really couldn't tell you | hard to say off the top of my head |
    I have no clue | I forgot | nothing comes to mind | I'm not sure | don't ask me | I can't think of anything |
    no clue honestly | it's too long ago | I couldn't say | I don't have a number for that | we never measured that |
    dunno | I'd have to guess | I honestly don't remember | it slipped my mind | my mind is blank | can't say |
    who knows | beats me | no idea at all to be honest | there is nothing to say about that | I wouldn't know |
    next question please | let's come back to that | not now | I'd have to look that up | I'd rather do that later |
    skip that one for today | let's leave that open | no idea really | I honestly can't remember | I'm drawing a blank |
    I can't say | nothing I can think of | ask me that another time | I don't know that by heart |
    can we do the next one | let me check that at home first | I don't have that in front of me |
    that's a tough one, next | later please | can we do that later | skip | skip this one | skip it | let's skip that |
    next one | go to the next question | move on please | I really don't know | I don't remember | can't remember |
    can't say offhand | ask me something else | something else please | I'll have to ask my wife |
    I'd have to look in my papers | I'd need to look at my old contracts | let me come back to that one |
    I haven't got the dates here | ok next question | okay next one | next question then | next topic please |
    I'd need my old payslips for that | I'd need to check my papers | I'd have to ask my old manager |
    I'd rather leave that one | no numbers on that I'm afraid | can I skip to something easier |
    can we skip to an easier one | couldn't tell you | skip that one | I'd rather not say |
    I can't remember it's too long ago | that's private | hmm nothing comes to mind | I honestly haven't got a clue |
    can we come back to that one later | I really couldn't say love | we never measured anything like that | not sure |
    Prefer not to answer. | I don't want to talk about that job | ask me something easier | my head's empty right now |
    I have no number for you | leave it blank | is there an answer to that, I haven't got one | idk | let's leave that |
    enough about the hospital | can we talk about something else | moving on |
    I've got nothing more to say about that job | next topic | ok that's plenty on that | I'm bored of this bit |
    stop asking about my boss | let's do something different | that's all there is to tell | drop it |
    can we get on with the rest | no more questions about this please | done with that one |
    I think we've covered the bakery now | change the subject | we can close that chapter | Park this for now. |
    that doesn't apply to me | leave that question out | don't ask me that again | I don't want to answer that |
    that question makes no sense for me | drop this question | remove that question | that has nothing to do with me |
    that's none of your business | skip this one for good | I never did that so leave it out |
    I'd rather not talk about that | I won't answer that | forget about that question | this question is not relevant |
    I don't think that fits me | that's not something I want in my resume | that's too personal |
    that was somebody else, not me | just leave it out | I never worked there | that one isn't mine |
    that doesn't apply | leave that out for good | never ask me that again | that's not relevant for me |
    I never had a team so skip that | I don't want that in my resume | there's nothing to say to that, drop it |
    I won't talk about that | I don't want to say when I was there | I don't want to tell you that |
    I'd prefer to keep that to myself | I would prefer not to go into that | I'd prefer not to go into the dates |
    not now, {my shift starts/my bus comes/I start} in {ten minutes/a minute/20 min} |
    {not today/not right now}, {I'm due at work/the kids are home/I've got to get ready} |
    I would prefer to {answer that later/come back to this/think first} | {no clue/search me/nope nothing} |
    I {don't really wanna/would rather not/don't want to} {get into that/talk about that/say} |
    {I don't know/dunno/no idea}, {I just do my job/never thought about it/never counted} |
    {hm/well} I'd {want to sleep on it/need to ask my husband/have to think about that one} |
    {can we/let's/shall we} {skip/park/come back to} {that/this one/it} {for now/later on} |
    {nothing/I can't think of anything} {comes to mind/right now/off the top of my head} |
    {I'd have to/I'll have to} {look that up/ask my wife/check the papers} |
    {pass/next one/dunno}, {ask me something else/no idea/leave it} |
    {I don't/I can't} {remember/know that one} {now/off hand/sorry} | I'd need my diary for that |
    come back to me on that one | it's gone, I can't think | can we do an easier one first | I'll sleep on it |
    leave that one for now | ask my wife, she'd know, I don't | haven't the foggiest | not a clue mate |
    that was years ago, I couldn't tell you | I don't want to answer that today | I'd have to count them, later maybe |
    it'll come to me, go on to the next | let's park that | can we get to that another day |
    I have no recollection of that | hmm pass | I do not know this, next please | no idea, sorry |
    I've never kept count | can I think about that overnight | I'd rather do that one when I've got my papers |
    next one, this one's too hard | I don't know what the figure was | I'm blank | move on, nothing to tell there |
    leave it open, I'll find out | god knows | your guess is as good as mine | I never paid attention to that |
    let's do that one last | can't answer that off the cuff | I'd only be making it up, next |
    can we try a different question | I can't say right now | not sure, ask me another time | dunno really |
    I'd not know where to start, next one | not a scooby | couldn't say | we never kept a record of that |
    I don't have the details to hand | no idea, the office did that | that's a hard one, leave it for now |
    I don't know yet | my memory's shocking, next | I'd rather move on to the next one | search me, ask another |
    no, I don't want that question | I'm not answering that one ever | that's not for me, cross it off |
    please don't bring that up again | that question's nothing to do with my job | never had one of those so don't ask |
    take that question away | I refuse to answer that | I don't see why I should tell you that |
    I've never worked with anyone so that one's pointless | get rid of that question |
    that one's irrelevant, I work alone | you can strike that question | that isn't something I wish to discuss, ever |
    I don't do numbers, stop asking for them | not applicable | n/a | that question doesn't fit my kind of work |
    leave me alone with that question | that's off limits | don't ask about the accident again |
    that's a silly question for a cleaner, drop it | we didn't have anything like that, delete the question |
    I'm not going there | this question is not for people like me | I won't be answering questions on that |
    remove that one from the list | nothing to do with me, that | cross that question out |
    I refuse to talk about my age, drop that question | I don't want that question in here at all |
    keep that to yourself, I'm not answering | delete that question please |
    that question was for somebody else, take it out |
    {skip it/pass/dunno/no idea/nothing/can't think of any}, {next one/move on/go on} |
    {what's next/next/right, next/the next one please}`,
  back: `go back to the previous question | can we go back one | the question before | I want to change my last answer |
    back to the last one please | let me redo the previous answer | one back |
    I want to add something to the first answer | can I change what I said earlier |
    return to the question before this one | go back to the last question | can we do the last one again |
    one question back please | the previous question again | I forgot something in the last answer |
    can we go back a bit, I forgot something | what I said for the last one, I want to change it | back one please |
    take me back to the question about the team | I need to fix my last answer |
    hang on, the one before, can I do that again | can I answer the last one again | return to the previous one |
    I've thought of something for the question before | let me go back to the one I skipped just now |
    go back a question | I gave you a daft answer before, can I redo it | the last question, I'd like another go at it |
    could we return to the preceding question | I didn't finish the last question | previous | previous question |
    let's revisit the last answer | oh, I know now, for the one before | I want to say more about the one before |
    can we do the earlier question again | rewind, the question before that | back up to the last question |
    can you go back to what you asked first`,
  goOn: `I'm back | I am back now | let's go on | continue please | ask me the next open question | where were we |
    back to the questions | I'm ready | we can start | let's begin | carry on | shall we continue | ok ask me |
    go on with the questions | I'm listening | where did we stop | okay go on | let's continue | back to my questions |
    what's next on the list | I'm ready now | okay I'm back | sorry about that, go on | right, where were we |
    let's get on with it | just get on with it | ask away | what else do you want to know | okay what else |
    anything else | what else | alright let's continue | let's go on with the questions | ready when you are | go on |
    please continue | okay I'm listening | fire away | right then, back to work | okay I'm back now | right I'm back |
    so where were we | I would like to begin with the questions | can we begin with the questions |
    read me the next question | ask me the next question | go to the next question then | what's next |
    and what's next | what's the next question | what comes next | right, hit me | next bit then | ok I'm sat down now |
    go on, I'm all ears | let's crack on | where had we got to | ok what's the next one | sorry, carry on |
    I've got my tea, go ahead and ask | you were asking me something | back to business | proceed |
    let's get going again | we can carry on now | ok shoot | the kids are in bed, let's continue |
    resume the questions please | come on then, what do you want to know | that's him gone, go on |
    what did you want to ask me next | keep going | keep them coming | please ask | I have time now, we can go on |
    got my glasses, off we go | I'm with you again | now I'm all yours | any more questions for me |
    is there anything else you need from me`,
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
    Stand by, I've got another call. | not now darling I'm on the phone | put it on the table | can you close the door |
    come here | dinner is in the oven | mum where are my keys | stop barking | I'll be there in five minutes honey |
    no you can't have any sweets | turn the tv down please | the coffee is ready | leave the cat alone |
    put your shoes on | can you sign here | just put the parcel there | I'm in a call | ask your father |
    quiet please I'm talking to someone | give that back to your sister | who's that at the door |
    did you feed the dog | two coffees please | keep the change | is this seat taken |
    yes love I'll be down in a minute | go and play outside | what do you want for lunch | have you done your homework |
    I'm on a call, I'll ring you back | sorry that was my son | that was the doorbell |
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
    someone's at the gate | good girl | good dog | who's a good boy | put it down, it's hot |
    {Declan/Marko/Keisha}, {your sister's at the door/the pan's burning/get the phone}! |
    {anak/beta/hijo/habibi}, {your food is in the ref/close the door/not now} |
    {Cadi/Rhys/Poppy}! {leave the lamb alone/get your wellies/dinner}! |
    {two beers/three coffees/one full English} {and a schnitzel/and a tea} {for table six/to take away} |
    {Marcia/Ben/sweetheart}, {is that the post/did you eat/who left the light on} |
    {next please/who's next/sign here}, {love/sir} |
    {sorry love/excuse me}, {we're closed/it's the next floor/the toilet's on the left} |
    {good boy/down boy/drop that stick} |
    {haud on/wheesht/gonnae no} {Archie/hen/pal}, {get doon aff that/that's my phone/shut the door} |
    {one second/no/yeah} {dave/steve/boss} {it's off I checked it/I'll catch you tomorrow man/the other drill} |
    {grandma's/mummy's/daddy's} {on the phone/busy} {baby/darling}, {go and ask your mum/go and play} |
    {amma/achan/beta/anak}, {njan phonil aanu/ruko ek minute/mamaya na} |
    {is it/was it} {the nineteenth or the twentieth/today or tomorrow} {you're at the hospital/your scan}, {Jean/Dad} |
    {callum/mia/zoe} {take your shoes off/leave the cat/put that back} {i've just done that floor/right now/please} |
    {Mum/Dad/Tom/Aisha/Granny}, {where's the remote/the kettle's boiled/your phone's ringing/there's someone at the door} |
    {get down/get off/leave it}, {you daft dog/Rex/that's not yours} |
    {shut/close/open} the {window/gate/oven} {love/will you/it's freezing} |
    {put/take} your {coat on/bag upstairs/plate in the sink} {now/and hurry up/please darling} |
    {what time/which day} {are you at the dentist/is your train/is nan coming}, {Jean/love/son} |
    {no/yeah}, {table four/the blue one/the van's round the back}, {mate/Steve} |
    {morning/hiya/alright} {Pete/Sandra/mate}, {parcel's in the hall/I'm on the phone/be with you in a sec} |
    {do you want/who wants} {tea/beans on toast/a biscuit} |
    {don't hit your brother/stop that now/not on the sofa/not in your mouth} |
    {that'll be/it's} {four eighty/twelve pounds} {please/love}, {cash or card/do you want a bag} |
    {the baby's/he's/she's} {crying/hungry/asleep at last} | {turn/switch} {that telly/the radio/it} {down/off} |
    {hello hello/oi/Dave}, {your lights are on/you can't park there/you dropped something} |
    {dinner's/tea's} {at six/on the table/in the microwave} |
    {the bus/the taxi/the plumber} is {here/late again/outside} | {we're out of/have we got any} {milk/nappies/bread} |
    {amma/baba/mamá/tata}, {I am on the phone/wait a little/I will eat later} | {bless you/careful/mind the step} |
    {have you done/did you do} your {homework/teeth} | {is it raining/did you lock the car/what did the vet say} |
    hang on, {the cat's been sick/the pan's on/I've spilt my tea} |
    {hang on/hold on/wait}, {there's the door/the dog's out/I'm getting my glasses/I'll look it up} |
    {give me/just give me} {a sec/two ticks/a minute} |
    {sorry/oops}, {dropped the phone/that was the dog/the other phone} | {I'm/let me} {thinking/think/just looking} |
    hold your horses | one tick | let me put my glasses on | I've got it written down somewhere, wait |
    hang on, let me turn the radio off | give me a chance to think | ooh, let me see now | bear with, I'm just parking |
    one moment, I must find the certificate | let me work it out | wait there, don't go | just a mo |
    I need to sit down first, one second | can you hold a minute, there's a customer | ehm, how to say | let me count |
    shush a second, I'm thinking | stay on the line please | hang fire | the pot's boiling over, one sec |
    I'm just looking it up | let me ask my daughter, wait | wait, my phone is dying, I get the charger |
    I'll have to put you down a second | hang on, I'm nearly there | two secs, signing for a parcel |
    hold on while I find the letter | let me think how to say that | wait please, I am thinking in my language first |
    sorry, I dropped the phone | hold on, the cat's on the keyboard | let me have a think |
    one second, there's someone knocking | sorry, that's my other phone, one sec | I need a minute to think about that |
    don't go, I'm getting my papers | wait, where did I put that list | Ellie, it's your turn to feed the hamster |
    I'll have the chips, no vinegar | who wants the last sausage | have you washed your hands | mind your head there |
    oi, that's my seat | can you pass me the spanner | no, the left one, your other left | where's your brother got to |
    return to Crewe please | how much are the tomatoes | can I get past, ta | he's in the bath, ring later |
    not with your mouth full | did the post come | put the bins out will you | five minutes, then we leave |
    Mo, table nine wants the bill | you can't park there | look both ways, hold my hand |
    what's up doc, no, not you, the vet's here | leave your sister's hair alone | is anybody sitting here |
    two sugars for me | stop pulling the lead | did you lock the back door | it's behind the toaster |
    come and say hello to your auntie | are we having fish tonight | that's four pounds change |
    give grandad his glasses back | who left the gate open, the sheep are out | get your feet off the table |
    I told you, ask your mother | can I have a bag please | this floor please, thanks | hey, the lights are green, go |
    have you got your key | hello puss, are you hungry | Janet, the doctor will see you now |
    the lift's broken, take the stairs | let go of the cat's tail | next stop's ours | sorry madam, we shut at six |
    has anyone seen my other shoe | Kwame, come down and eat | it's for you, it's your mum | careful, wet floor |
    no ball games in the house | what did the teacher say | I'll pay, put your purse away | happy birthday Grandma |
    is this milk off | turn left here | are the nappies in the cupboard | sit down and eat |
    three teas and a scone please | that was the milkman | turn the lights off upstairs |
    Dave, the blue one, not the red one | did you see the match last night mate | catch you tomorrow Stu |
    I said no crisps | a single to Leeds please |
    {haud on/hang on/hold on/one sec/wait} {, /}{the wean's greeting/that's the doorbell/my bus is coming/the baby's up/someone's at the door/the kettle} |
    {it's/that's} only {the cat/the wind/my husband/the neighbour} | {Molly, get down/Jake, shoes on/not now, darling}`,
  trouble: `the sound is bad | you keep cutting out | my microphone is broken | I can hardly hear you |
    you're too quiet | there is an echo | the connection is terrible | your voice is breaking up |
    I can't see anything on the screen | the page is frozen | my battery is almost empty | it's not working |
    you talk too fast | stop interrupting me | stop talking | can I type instead | you already asked me that |
    I told you that already | I can't hear you properly | you're very loud | it crackles |
    my headphones aren't working | the internet is slow here | there's a delay | your question was cut off |
    the screen went black | you're not listening | you don't understand me | let me speak | be quiet |
    wait until I'm finished | I hadn't finished | you're repeating yourself | I'd rather type |
    you're breaking up a bit | there's a delay on the line | speak up please | a bit louder please | slower please |
    can you talk a little slower | you talk too quietly | can I write my answers | you're not listening to me |
    that's not what I asked | this is so frustrating | this is useless | for fuck's sake |
    you don't understand me at all | why do you keep asking the same thing | I've told you that already |
    this is a waste of time | I can't hear you | the line is bad | you're very quiet | your voice is too fast |
    you're talking too fast | you interrupted me | you're not understanding me | can I type it |
    can I write it down instead | I'd rather write it | I already answered that | I already said that |
    how often do I have to say it | that question again | oh come on | this is ridiculous |
    you sound like you're underwater | your voice keeps coming and going | nothing happens when I press it |
    it's frozen again | I keep getting cut off | my mic's playing up | there's a horrible noise on the line |
    you're talking over me | I can't get a word in | let me finish my sentence | you've asked me that three times now |
    you don't listen | could you turn yourself up | it's too quick for me, slow down | I can't hear a thing |
    the screen's gone blank | the sound's gone | I've no signal in here | you keep interrupting | this thing's rubbish |
    that's driving me mad | please talk more slowly | you went silent | I just told you that |
    I'd prefer to write, my throat hurts | it hangs | can't I just type | everything you say comes twice |
    your sound is very low | we've been over this already | it keeps crashing | you got cut off there |
    can you speak a bit louder | I told you that a minute ago | why do you ask me the same thing again |
    you go too slow | let me talk | speak slower please, I can't follow`,
  hello: `do I just start talking | can I just speak now | is this thing on | hello can you hear me |
    are you still there | hello | is anybody there | do you hear me | hi | good morning | hey there | am I audible |
    testing one two three | is my microphone working | good evening | can you hear me now | have I lost you |
    I think the line dropped | are you there | hello hello | hello odalie | hi odalie | good afternoon |
    do you understand me | is it working | hello there | hi there | good morning odalie | hello who is there |
    hello, yes, I can hear you | I can hear you | yes I can hear you fine | hi it's me again | can anybody hear me |
    yes hello | hello yes | morning is this thing working | hi odalie its marek | hello my name is ann |
    hi it's peter here | hello dear | hello, yes, good morning | hiya | hi Odalie | evening | hiya it's me again |
    hello is anybody there | good afternoon my name is Precious | yo | how are you | how are you today |
    nice to meet you | how's it going | you have a nice voice | how was your day | pleased to meet you | you're funny |
    you are very kind | that's a nice question | that's a good question | good question | ooh good question |
    that's a hard one | you ask good questions | what a nice voice you have | well I never | fancy that |
    would you believe it | isn't that clever | well I'll be | alright love how's it going | how's things | you alright |
    how are you keeping | {hi/hello/hey} {Odalie/there/love}, {how are you/how are things/how are you doing today} |
    anyone home | hello, is that Odalie | morning love | hello, it's Derek here | can you hear me all right | is it on |
    hello, am I through | good day to you | evening all | hi, it's me, from yesterday | you there | testing, testing |
    hey Odalie | does it hear me | is somebody there | yoo hoo | hello, my name is Fatima | am I connected |
    are we live | howdy | hello again | I'm on the phone now, can you hear me | afternoon | hello, Mary speaking |
    hi, it's Tom here | hello, are you there | you there, Odalie | hope you're well | how are you getting on |
    how's your day been | lovely to talk to you | you've got a nice way about you | you're very patient |
    you sound cheerful | ooh, that's a good one | you don't half ask some questions | aren't you clever |
    you're good at this | well, isn't this something | you remind me of my old teacher | it's nice that somebody asks |
    and how are you, my dear | what a lovely name, Odalie | you're a laugh | haha you're funny |
    that's an interesting question | happy new year to you | did you have a nice weekend | I like talking to you |
    pleasure to speak with you | you made me smile | now that's what I call a question |
    hello Odalie, how are you today | hi there, how's life | hey, how you doing | good morning, how are you keeping |
    and how are you this evening | alright how are you doing |
    {hi/hello/aye aye/good morning/alright/how do} {, /}{it's/this is/I'm/my name is} {Janet/Tariq/Siobhan/Dougie} {here/speaking/} |
    {hello/hiya} {dear/love/pal/hen/ma'am}, {my daughter/my friend/our Kev/the job centre} {told me about you/said to ring/set this up/gave me this} |
    is {that/this} {Odalie/the computer lady/the resume thing} | I've never {talked to a machine/done this} before |
    {how ye doing/how are ye keeping/whit like/how far} | {nice to meet you/pleased to meet you} |
    I'm {Grace/Pete}, {the wife/my cousin/a neighbour} {put me on to you/showed me this} |
    {wagwan/what's the craic/now then/alright love/you good}{, it's Leon/, Maeve here/} |
    I was only asking {was it you/who this is} |
    {good evening/good morning/hello}{, Odalie/}. my name is {Amina/Paul/Grace/Tunde} | my name is {Ruth/Oleg/Maya} |
    {the name's/they call me} {Frank/Shaz}, {hello/hi}`,
  thanks: `thank you | thanks a lot | that was helpful | cheers | thank you very much | thanks that's great |
    great thanks | much appreciated | that's very kind of you | lovely thank you | well done | good job | thanks |
    ta love | that's really kind of you | you're a star | thank you so much you helped me a lot | nice one |
    oh bless you that's lovely | thx | I'm very grateful dear | many thanks for your patience |
    brilliant thanks Odalie | well done you`,
  feelings: `I'm so sick of night shifts | I've really had enough of weekends | I'm so done with this place |
    I can't stand the early shift any more | I'm fed up with working late | I'm so done | I'm nervous | I lost my job |
    I'm so tired today | this is embarrassing | I'm afraid I'll never find work | I'm not good at this |
    I hate talking about myself | I'm a bit stressed | it's been a hard year | I feel stupid |
    sorry I'm not used to this | I have a headache | this is difficult for me | I'm fed up | I'm bad at interviews |
    my english is not very good | I'm a little scared of the interview | I feel old | nobody wants to hire me |
    I've sent so many applications | my boss was horrible to me | I'm sad about it | I was fired |
    talking to a machine is weird | I'm in a bad mood | this makes me anxious | I'm not good with words |
    I haven't worked in years | I feel too old for this | I got made redundant and I'm still upset |
    I'm scared of the interview | it makes me sad | this is hard for me | I've had a terrible week | I'm a bit nervous |
    I am nervous about this | I've been out of work for a year | I've never done this before |
    I don't think I have anything special to say | I was just a cleaner | I'm not very good with computers |
    it's been hard since my husband died | is it normal that I'm nervous | this makes me nervous |
    I never know what to say about myself | I feel silly talking to a computer |
    that's {me feeling better/better, thanks/a weight off} |
    {I get/I'm} {so nervous/tongue tied} {talking about myself/with strangers} |
    {I'm/I am} {shattered/fed up/worried sick/so nervous/a bit down} {today/with all this/about it} |
    {it's been/I've had} {a rotten year/an awful week/a hard time} |
    {I loved/I miss} {that job/the old crowd/the lads} | {that's/this is} {better now/a relief/all a bit much} |
    {I feel/that makes me feel} {better/stupid/old} |
    {the boss/she} {made me cry/never said thank you} {once/in ten years} |
    {oh I/God I} {hate this/hate talking about myself/can't be bothered} | I could cry |
    I've had nothing but rejections | I feel useless | it knocks your confidence, doesn't it | I'm dreading this |
    I'm over the moon | I feel a bit lost to be honest | my nerves are in bits | I miss my old workmates |
    I hate being out of work | I feel like a failure | it's so disheartening | I'm embarrassed to talk about it |
    everything's changed so fast, it scares me | I'm worn out | I don't like blowing my own trumpet |
    I get flustered when people ask me things | I'm really excited actually | that gives me hope |
    I'm sorry, I'm getting emotional | nobody ever asked me that before, I'm touched | I'm at the end of my tether |
    I'm lonely since I stopped working | it's all too much today | I am ashamed of my bad English |
    I'm ready to give up | I feel so much better now | I'm angry about how it ended | I can't sleep for worry |
    I was let down badly and it still hurts | it's hard when nobody writes back |
    I get a lump in my throat when I think of that place | my stomach's in knots | I feel old when I see those adverts |
    oh, this is painful | it makes me miserable being at home all day | I feel small when I talk about work |
    this is difficult, I'm not a talker | I'm proud but I can't say it | I've lost my confidence |
    it was a lovely time, I miss it | I feel good about this | I miss that place something rotten |
    I get so worked up about interviews | I hate adverts, they make me feel thick | I'm really stressed at the moment |
    I was heartbroken when it closed | I'm just tired of it all | I feel like nobody needs me |
    it upsets me to think about it | I'm so relieved | it's humiliating to start again at my age |
    I'm worried we'll lose the house | my English {is not so good/isn't good}, {sorry/excuse me} |
    sorry, I don't speak {very well/good English} | I'm {nervous/no good} with {computers/talking}`,
  explain: `what do you mean | I don't understand the question | can you give me an example |
    why do you want to know that | what should I say | what do you mean by that | what kind of answer do you want |
    how detailed should it be | can you explain that | what is that good for | like what | does it have to be exact |
    is a rough number enough | which job are you talking about | do you mean my last job |
    what exactly do you want to hear | what does that word mean | is that important | I don't get it |
    do you mean me or the whole team | can you put that more simply | do internships count too |
    should I answer in english | what do you mean by scale | what exactly do you mean | what do you need to know |
    what would be a good answer | I'm not sure what you're asking | what should I say to that |
    can you explain the question | why does that matter | do you mean the bakery or the hotel | do you want a number |
    how do I answer that | is an estimate okay | what kind of number | what is a result | in which job |
    I don't know what to say | what do you mean exactly | how do you mean | I don't follow | I don't understand |
    sorry I don't understand | which one do you mean | what exactly should I tell you |
    can you say that in easier words | do you mean how many people | do you mean per day or per week |
    do I have to give a number | what if I don't know exactly | why are you asking me this |
    you want exact date or only year | do you want the year or the month | you mean how long I worked |
    you mean the last work | what do you mean by result | does that matter for a cleaning job |
    do I have to answer that | is that even allowed to be asked | like what for example |
    do you mean the team or the whole company | I don't understand question | better for who |
    should I count the part timers | are you asking about now or back then | what has that got to do with anything |
    I'm not sure what you're getting at | is a rough number all right | what sort of thing do people usually say |
    does looking after my grandchildren count | who's going to read this |
    responsibilities, what is that in easy words | didn't you just ask me that | what if there wasn't any result |
    you want the date I signed or the date I started | Is this question mandatory? | I don't know what to say to you |
    I'm stuck | which one are you on about | which job is that about | is this about the shop or the school |
    what exactly do you want to know | in total or at once | do I have to know the exact date | do I need to be exact |
    is a guess okay | can I just guess | is roughly okay | is that good or bad | what would other people say | such as |
    what counts as a result | does part time count | does that count | would that count | what does that stand for |
    what does that mean when it's at home | what's that when it's at home | never heard of that, what is it |
    what do you mean by that, {courses/like a diploma/things like first aid} |
    {what's that/what is that then}, {the yearly one/is that the card} |
    do I {write/say/do} it like {a letter/a list/a story} or what |
    {what counts/what would count} as {a result/an achievement} {here/for a cleaner} |
    {tools/achievements}, what, like {a whisk/a medal/a spoon} |
    {what should I/what else can I} say {then/there/to that} |
    {what/how} do you mean {by that/achieve/tools/responsible} |
    {you mean/do you mean} {at work/the last place/what I use every day} |
    I don't {get/follow} {that/the question/you} | {what's/what is} {that supposed to mean/an achievement/a skill} |
    {what sort of/what kind of} {thing/tools/answer} {do you mean/do you want/should I say} |
    what's a deliverable when it's at home | how do you mean, impact | could you give me a for instance |
    is that a trick question | what has my team got to do with it | do you mean now or when I started |
    sorry, which place | do you want the long version or the short one | why do you need the year |
    is it about me or the company | what do you mean, tools, I'm a teacher | how exact do you need it |
    what's that word mean | put it in normal words for me | what are you driving at | does it matter if it's not exact |
    do you mean paid work only | you mean like computers | what would count as a tool for a childminder |
    I'm not with you | could you clarify what you mean by scope | is that the same as what you asked before |
    should I say it in numbers | what do you want to know that for | can it be something small |
    do you mean how many I did or how many we did | what is stakeholder |
    this question I not understand, what you want | what do other cleaners say to that | do I count myself |
    for which job is this question | can you say what you mean by outcome | do you want names |
    how am I meant to know that | is that per shift or what | in what way, better | what do you mean who did it affect |
    what's that got to do with driving a bus | could you help me with that one, what sort of thing |
    I don't see what you're after | what do you mean by size, the building | would a guess be good enough |
    what would someone like me say to that | what do you mean, which one | do the part timers count as well |
    what do you mean by result, there wasn't one | what's the reason for that question`,
  howLong: `how many questions are left | how long will this take | are we nearly done | how much time do we have |
    how many more | is there much more to come | are we finished soon | what time is it | how long do we still have |
    is that the last question | when are we done | how long have I got | how much longer |
    how many questions are there | how much time is left | are we done soon | will this take long | when does this end |
    I only got ten minutes | I've only got ten minutes | I haven't got much time | I'm in a hurry |
    tell me when we are going to finish | when are we going to finish | is there a lot more of this |
    how much longer, my tea's going cold | how many have we done | have we got far to go |
    is this going to take all day | are we nearly there | how long does one of these take |
    my lunch break's only half an hour, is that enough | when will we be through | what number are we on |
    is that it or is there more | how many questions do you still have | will we be done by four |
    is there an end to these questions | how long does it take to do a cv | are there many more to go |
    we've been at this an hour, how much is left | how many minutes more | roughly how long will we be |
    is this the last one | {what/which questions} {is still open/are still open/are left} | what's still open |
    what do you still {need/want} from me | is {anything/there anything} still open`,
  isSaved: `did you save that | is it saved | have you got that | did you write that down | is my answer stored |
    was that saved | did that work | have you noted that | what have you written down | did you get all that |
    is that saved | did you save my answer | was that saved now | have you saved everything | you saved that right |
    did that go in | have you put that down | you did write that down, didn't you | will that still be there tomorrow |
    if I hang up now, is it lost | is all that kept somewhere | have you got everything I said | did it save |
    do I lose it if I close this | is my stuff still there from last time | did you keep what I said yesterday |
    has my answer been recorded | I hope you saved that | do I have to save it myself | was that stored |
    are my answers safe if the battery dies | you got all that, did you | did my last answer go through |
    will you remember this next time | is what I said kept or gone | has it been saved | did you take a note of that`,
  who: `are you a real person | who are you | am I talking to a robot | are you a computer | what's your name |
    are you human | is this a recording | are you an ai | who made you | where are you from | how old are you |
    are you a robot | am I talking to a real person | what's your name again | you sound like my niece, are you human |
    are you one of those AI things | do you ever sleep | am I speaking to a person | am I speaking to a real person |
    is this a person or a machine | are you a machine | is that a real voice | are you Odalie | what are you exactly |
    you're not a real woman, are you | who do you work for | who's this I'm talking to | is there a person behind this |
    are you from the job centre | do you have a name | who am I speaking to please | are you one of them chatbots |
    are you alive | did somebody program you | have you got kids | where do you live | is this a machine talking |
    what does Odalie mean | which company are you from | you're a computer, right | are you a real adviser |
    is it a machine I'm talking to | who is speaking please | are you married, Odalie | what kind of thing are you |
    am I speaking with software`,
  privacy: `is this being recorded | who can hear this | do you store my voice | what happens to my data |
    is this confidential | will my boss see this | who gets to read that | is that safe | are you recording me |
    does anybody else listen | do you pass that on | will employers hear this | do you record this |
    who can hear what I say | are you listening all the time | do you sell my data | will my boss find out about this |
    what happens to my voice afterwards | Where is my data stored? | can you see me | what happens with the answers |
    what happens to my answers | who reads these answers | who reads this | who gets to see this |
    who else gets to see this | can my employer find this | I don't want my boss knowing I'm on here |
    are you taping this | where does all this end up | do you keep what I say | is somebody listening in |
    will the job centre see what I tell you | does this go on the internet | can I have my data deleted |
    can other people look at my cv on here | who has access to my information | is it private what I tell you |
    do you give my number to anyone | will I get spam from this | are you allowed to keep that |
    is my information protected | I work there still, they won't hear about this, will they |
    how long do you keep my data | do you share it with companies | are my answers used for anything else |
    can the police see this | does my voice get saved | what do you do with my details`,
  write: `write it | hello I need a resume | I want to make a cv | hi my son said you can help me with my resume |
    I'd like to do my cv today | I need a cv for a new job | I have to have a resume by tomorrow |
    can you help me with my cv | I've never made a resume before | how does this work with the resume |
    good morning I'm calling about my cv | I was told you do cvs | I want to get my resume done |
    I just want to get started on my cv | I've got ten minutes for my resume | my old cv is rubbish, I need a new one |
    hello it's my first time, I need help with my application | somebody told me to do my cv with you | let's do my cv |
    I'm looking for help with my resume | they want a cv from me and I haven't got one | could we start on my resume |
    I want a resume but I don't know where to begin | so I need one of these cvs |
    {in English/in German/in Thai} first please | make it in {English/German} first, the other {later/one later} |
    write a resume for me | make me a new cv | create a resume | can you write my cv in german |
    write my resume again with my answers | I need a new resume | put together a cv from what I told you |
    draft a cv for hiring software | update my resume with that | rewrite my cv | write me a designed resume |
    write a resume for hiring software | make me a nice looking cv | could you put my resume together |
    prepare a resume please | I need a cv by tomorrow can you make one | make a fresh cv |
    write my resumes again with my answers | rewrite all my resumes | update all my cvs after the call |
    put my answers into my resumes | write my resumes anew when we're done | can my answers go into the resumes |
    {there's a job/there's a post/a place is} {going/open/coming up} at {my work/our depot/the school} and I need to {update/redo/sort out} my {cv/resume} {for it/first} |
    it's about my cv, {they're closing/they're shutting/we're losing} {the shop/our ward/the factory} {in June/soon/next month} |
    {I've not/I haven't} {written/done/had} {one/a cv} {in twenty years/since school} |
    {hullo/hello}, {the lassie/the man/somebody} at the {job centre/library/church} says {you dae CVs/you can help me/to speak to you} |
    {good day/good morning}. {I have a degree/I drive a van/I am new here} {but/and} I need {help with my CV/a resume} |
    {good afternoon/good evening/hey} {young lady/Odalie/there}, {they tell me you can fix up my CV/I need a hand with my CV/can u help me w my cv} |
    {got nothing/never had much} {good on it/on my cv} {lol/to be honest} |
    {hiya/hello there/hey}, {is this the CV thing/are you the CV lady/is it you that writes resumes} |
    my {daughter/grandson/caseworker} {put me on to you/gave me this number/said you could help} |
    {hi/hello/hiya/good morning}, {are you the one/is this the thing/is that the place} {that does CVs/for resumes/that helps with jobs} |
    {the job centre/my son/my neighbour} {said/told me} {I need a CV/to talk to you/you'd help} |
    {so/right/okay}, {where do we start/how do we start/what do you need from me} |
    {I have/I've} {never had/got no/lost my} {CV/resume}, {can we make one/what now} |
    {I want to/I'd like to} {apply for a job/make a CV/redo my resume} {and need help/today} |
    I need one of them CVs doing | I've been told to get a cv | can we sort my resume out |
    my cv's ten years out of date | I'm here about a resume | they won't look at me without a cv |
    I want to start on my resume today | I've got a job to apply for and no cv | my wife says it's time I did a resume |
    hello, I'd like some help writing my CV | the careers office sent me here for my resume |
    right, my cv, how do we go about it | I haven't done a cv since 1998 |
    so I want to apply for things and I need a cv | good evening, I wish to prepare a curriculum vitae |
    please I need help for resume, I am new in this country | I lost my cv when my laptop died |
    I've only got a half finished cv, can you help | hi, school says we all need a cv |
    I'm retiring from the army and I need a civilian cv | what do you need from me for the cv |
    I'm being made redundant so I need a cv | it's for my resume, I was told to talk to you |
    is this where I get help with a cv | my neighbour said you do cvs | hey, is this the thing for making a cv |
    the woman at the library said you'd help with my cv | I'm supposed to make a resume with you |
    right, write me one then | just knock me up a cv | could you type up a resume for me, I can't spell |
    turn all that into a resume | have you got enough now to make the cv | go ahead and make the resume |
    please produce my CV in German as well | do me a German one too | I want one that the computer can read |
    make one for people and one for the software | can you do me a version in English |
    draw up a CV based on what I've said | I'm ready, build the resume |
    make my resume now please, I have told you everything | can you start a new cv from scratch |
    write it all up properly for me | put it all together into one of them CVs | generate my resume |
    whip up a resume real quick | could I get a second cv, a plainer one | please prepare for me one resume |
    I'd like you to write the CV now | is it possible to have the cv in Thai | do the cv while I make a brew |
    can you compile my résumé from these answers | make me a resume I can hand out on Monday |
    can you bring all my resumes up to date with what I told you today | put what I said into every one of my cvs |
    all my cvs need the new answers in them | refresh all the resumes with this |
    I want both cvs redone with today's answers | when we finish, redo all my resumes |
    go through all my cvs and put the new stuff in | could you work my answers into the resumes I've already got |
    update every resume I have | my old resumes don't have any of this, rewrite them all |
    take everything I said and redo the lot of my cvs | will you rewrite them all now that you know more |
    do all of my resumes over with the new information | please renew all CVs with my answers |
    {write/make/do/knock up/sort} {us/me/me out} {a/my/the} {new cv/proper resume/cv} {then/please/from that/now/} |
    {go on/right/okay} {then, /}{write/do} {it/the cv/us one} |
    {can/could/will} {you/ye} {no /}{write/make/do/redo/renew/update} {my/me/ma/the} {cv/resume/curriculum vitae} {for me/again/now/with all that/} |
    {I want/I need/I'd like} {me/my} {cv/resume} {done/written/redone/doing} {properly/again/with my answers/today} |
    just {me/my/the} {cv/resume} |
    {can you write it or can't you/is the cv done yet}, {where's my cv/the resume I mean} |
    have {it/the cv} written {again/new} with my answers |
    {kindly/please} {prepare/generate/make} {my resume/one new cv} {now/ma'am/for the hotel job} |
    turn {that/all this/my answers} into a {cv/resume} | a new {cv/resume} {please/for a chef job/} |
    make {my/the} {cv/resume} {better/sound better/less boring/more professional} |
    my {cv/resume} {is rubbish/doesn't say anything/reads like everybody's}, {write a new one/can you do better} |
    put {it/everything} in {a/my} {new resume/cv} |
    {do/make/write} {me/us} {a new one/one/another} {innit/so/like/then} |
    {can/would} you do {out/up} {a/my} {cv/resume} | {let's/we'll} {do/write} {the cv/it} now`,
  doubt: `I'm not sure I qualify | I don't know if I'm the right person for it | at my age nobody will take me |
    nobody hires people like me any more | I don't think I'm good enough for that | that sounds a bit much |
    isn't that laying it on thick | my english is not good enough for an interview | will they even take me |
    is it even worth applying | should I even try | does that not look silly on a cv | am I too old for that |
    who would want somebody like me | is that not too little | won't they laugh at that |
    I never finished school, is that a problem | I don't have half of what they ask for |
    nobody will care about that, will they | my english isn't good enough, is it |
    do they take people without a degree | isn't it a bit much to put that in | would that not put them off |
    I don't think they'd want me | do I stand a chance | sounds like showing off, doesn't it |
    does it matter {that/if} I {dropped out of college/never finished school/have a record/can't spell} |
    {will/would} it {hurt/count against me/look bad} {that I was home for years/that I'm sixty/that I have no diploma} |
    they'll {take one look at/laugh at/bin} {my age and bin it/my spelling/it anyway} |
    {who hires/nobody hires} {a foreigner/a mum with three kids/somebody with no papers}, {be honest/right} |
    {who's/who'd be} {going to want/going to hire} {a woman of sixty three/a man my age/somebody like me} {but/though/now} |
    {it says/they want/the advert says} {three years/a degree/two languages}, {I don't have that/I've only got one}, {should I even bother/is there any point} |
    {I don't know/not sure}, my {english/typing} is {not so good/too slow} {for the interview/for that job} |
    {does/would} that not {sound daft/look silly/seem a bit much} {on a cv/written down} |
    {who's/who'd} {going to want/take/hire} {a woman of sixty/an old fella like me/someone without papers} |
    {I only/I just} {cleaned/stacked shelves/did the one job}, {is that enough/they'll laugh/who cares about that} |
    {I never/I didn't} {finish college/get my exams/learn a trade}, {does that matter/will they mind/is that a problem} |
    {am I/I'm probably} {too old/too slow/not good enough} {for them/for that/anyway} |
    {I've no/I have no} {experience/qualifications/degree}, {do I stand a chance/is it any use} |
    {my spelling's/my English is} {terrible/not great}, {will they notice/can they tell} |
    {it looks/that sounds/it reads} {a bit thin/like bragging/too grand for me} |
    {there's no point/what's the point}, {they never answer/they want young ones} |
    I don't think they'd look twice at me | am I aiming too high | I haven't got what they're asking for |
    isn't that a job for younger people | I'd only embarrass myself | does anybody want a bus driver with a bad eye |
    they'll want somebody with papers | I only know one trade, is that enough | I bet there's hundreds going for it |
    do I sound stupid in that | would they take someone who's been inside | is it too late to change jobs at fifty |
    I've only ever worked in one place, is that bad | it makes me sound better than I am |
    people will think I'm showing off | I can't compete with graduates | is my accent going to be a problem |
    will they mind that I'm deaf in one ear | I'm not sure I could do that job | that makes me sound like a big shot |
    I've got no chance, have I | do people like me ever get those jobs | maybe I'm overqualified | would you hire me |
    am I even employable | I feel it's exaggerated, no | I am foreigner, they will not want me |
    is there any hope for someone like me | they'd never pick me | I doubt I'd meet the requirements |
    isn't that a bit like showing off | {can you still get a job/will anybody take me} at {61/fifty eight/my age} |
    am I {too old/past it}`,
  abilities: `what can you do | help | how does this work | what can I ask you | what else can you do |
    can you help me | what are you for | what are my options | what do I have to do | how can you help me |
    what are you able to do | what can I say | what do you do | what else is there | give me an idea what you can do |
    what do I do now | my daughter set this up, what's it for | explain it to me please | so what happens next |
    I'm no good with computers can you help me | where do I start | is there anything else you can do |
    give me an example of what I could say | can you also practise interviews with me |
    please help, I don't know this app | what are you good for then | List your commands. | what is it you actually do |
    what can I use you for | so what do I do with this | are you able to help with forms as well |
    what sort of things do people ask you | how do I use this thing | explain to me how this goes | what happens now |
    can you do anything besides cvs | I don't know what to ask you | what would you suggest I do first |
    what am I supposed to do here | how does it all work then | tell me what you're able to do |
    I pressed the button, now what | what's the procedure | what else do you offer |
    could you help me find my way round this | what's the point of you | show me what you can do |
    can you help with more than my resume | help me please I am new | is there a list of what I can say |
    what do I say to you`,
  offTopic: `what's the weather like | tell me a joke | who won the match | what do you think of the president |
    do you like music | can you order a pizza | sing me a song | what's the capital of france | what's two plus two |
    it's raining here | it's so hot today | did you see the news | lovely weather today | turn on the lights |
    set a timer | what's the minimum wage | what do you think about my boss | can you call my bank |
    translate this letter for me | what day is it today | can you just write something nice |
    is it true that a computer reads it first | who won yesterday | have you eaten | what's for dinner tonight |
    can I get a loan from you | who is the prime minister | how do I get to the station | what's on tv tonight |
    can you phone my daughter | what's the time in new york | tell me something nice |
    is my old boss allowed to say bad things about me | what's for tea tonight do you reckon | will it rain tomorrow |
    who's going to win the cup | do you know any good recipes | how far is the moon | can you play some music |
    what's the bus time to town | do you believe in God | remind me to buy milk | what time does Lidl shut |
    how do I get wine out of a carpet | tell me a story | can you fix my printer | who's your favourite singer |
    what should I get my wife for her birthday | is it going to snow | did United win |
    what's a hundred and forty divided by six | call me a taxi | what do you make of all this politics |
    can you lend me twenty quid | order me a curry | help my son with his homework |
    what's the exchange rate for dollars | how do I renew my passport | have you seen that new film |
    can you book me a flight | which phone should I buy | what's the best way to lose weight |
    where can I get my car fixed | who won the cricket | what's the weather doing in Spain | turn the heating up |
    have you had your lunch | is the pound going down | what's for lunch today at the canteen | how old is the king |
    what do you think about football | can you put the radio on | is there a train strike tomorrow | do you like dogs |
    how do you make a white sauce | what year did the war end | how tall is the Eiffel tower`,
  jobs: `anything closer to home | anything local for me | got anything without nights | what's the nearest job |
    save that job for me | keep the second job | save the first job and the third one |
    is there anything going at the schools near here | anything going round here in kitchens | find me a job |
    are there any jobs for me | which jobs fit me | what jobs are there near me | can you apply for me |
    I'm looking for a job in sales | do you have job offers | how much would I earn | which jobs would suit me |
    show me jobs | find jobs near me | do you know of any openings | is anybody hiring drivers |
    what jobs can I get with this | by the way which jobs would suit me | are there any nursing jobs near me |
    I'm looking for something part time in Leeds | anything going for bricklayers |
    what jobs could I do with my experience | search for receptionist positions | is there any work I can do from home |
    I need a job where I don't have to stand all day | look for apprenticeships in car mechanics |
    school hours only, what is there | got anything that pays more than fifteen an hour | who's hiring round here |
    show me vacancies for project managers, remote, senior level |
    I want work, any work, cleaning, kitchen, no problem | something with kids maybe |
    can you see if the hospital's looking for people | jobs within five miles, I haven't got a car |
    any new ones since yesterday | I fancy a change, something outdoors | do Tesco need anyone |
    find me weekend work for a student | is there something for a woman of sixty two |
    warehouse jobs, no nights please | what's out there for someone with no qualifications |
    look again but in Birmingham this time | I'd like to earn a bit on the side |
    which companies need welders at the moment | can you get me something that starts straight away |
    hotel jobs where they speak Thai or English | Jobs: accountant, Dublin, hybrid |
    {okay/alright/sure} {have a look/look then/let's see}, but {nothing past/no further than/not beyond} {Leeds/Croydon/the ring road}, {I go by bus/I've no car/I cycle} |
    {Bath or Bristol/Derby or Nottingham}, {London's too far/not the city/Cardiff is too far} |
    {anything/something} {around/near/close to} {Dundee/my mum's/the station} {would do/is fine} |
    what are the {shifts/hours/days} at {the hotel/the nursery/the depot} |
    {does/would} {the second one/that one/the shop} {have/want} {weekends off/nights/a licence} |
    can you {hold on to/keep/put by} {that one/the first one/the hotel} for me |
    {I want to/I'd like to/I'll} apply {there/for that one/for the second} |
    {open/bring up} the one in {Derby/Hove} for me |
    {twenty hours/part time/three days a week}, {mornings/while the kids are at school/no weekends}, that's what I want |
    {it says/they want} a {diploma/licence/degree} in the {advert/ad/listing} |
    {ideally/preferably} {I'd be/I'd work} {back with machines/near the sea/with books}, {days if possible/part time} |
    I'm {tryna/trying to/looking to} get {in a shop downtown/into a real salon/on with the city}, {somewhere upscale/anywhere decent/full time} |
    {somewhere/some place} {that pays on time/with benefits/close to campus} {would be great/if you see one} |
    {something/anything} {sitting down/warm and dry/indoors}, {in an office/at a desk}, {I'm fed up being cold/my feet have had it} |
    are there {graduate engineer/trainee/junior/teaching} {positions/posts/roles/vacancies} in {Yorkshire/London/the north} |
    {do you have/can you find} {vacancies/openings} for {engineers/cooks/bookkeepers} {please/near me} |
    {I hope to/I plan to} {work as an engineer here/go back to nursing/become a tram driver} |
    I'd rather be {outside again/in a school/on the sea}, {forestry or something like that/gardening maybe} |
    maybe there is {an opening/a vacancy} for {executive housekeeper/head chef/night porter} near {Heathrow/here/the centre} |
    what I want is {to teach the new drivers/to work with my hands/a desk job/something steady}, {not sit behind the wheel all day/not this any more} |
    {got any/any} {grad schemes/internships/apprenticeships/trainee posts} {in manchester or leeds/for next summer/going} |
    {something permanent/all year round/steady hours}, {not seasonal/no more temping/not just Christmas} |
    {I could see myself/I'd be happy} {in a library/in a garden centre/driving for a school} |
    {Dubai/Boston/Aberdeen} or {Sharjah/Providence/Dundee}, {Abu Dhabi also okay/anywhere round there/the coast if I can} {but not Saudi/not too far} |
    {warehouse supervisor/head waiter/office manager}, {same as now really/that kind of thing/a step up} |
    I want to apply {abroad/for Gulf jobs/at the hospital/for something better} |
    {is there owt going/anything going/got owt} {at the hospitals/in kitchens/round Leeds/on days} {i mean/at all} |
    {do any of them/which of them/are any} {not do weekends/pay more/have day shifts/take part time} |
    {open/keep/save} {the first/that/the last} one {and save the others/and bin the rest/please} |
    {something/a job} in {the daytime/maintenance/a doctor's reception/a hotel} {maybe/I'd like/no more nights} |
    {that one/the second one} {sounds good/looks nice}, {how far is it/what hours/is there parking} |
    {my girlfriend's moving to/we're moving to/I'm going back to} {Hamburg/Texas/Wales}, {so jobs there/what's going there} |
    I'd {like/love/fancy} {something/a job} {outdoors/with animals/in an office/nearer home/with kids} |
    I'm {looking for/after/hoping for} {days/mornings/part time/something quieter} |
    {no more nights/no weekends/no heavy lifting} {for me/please/if you can help it} |
    {is there/have you got/you got} {anything/something} {in Leith/round Galway/for a driver/without weekends/near the station} |
    {I want out of/I'm done with/I've had enough of} {kitchens/retail/the road}, {what else is there/find me something else} |
    {something/a job} {in a school/at the council/on the railway} {maybe/would suit me/would be nice} |
    {a bakery/a garden centre/a care home/the airport} {maybe/would be good/if they're hiring} |
    I {want/need} {work/a job} {in Dubai/in Canada/by the sea/in the Gulf/from home} |
    {Cork or Limerick/Leeds or Bradford/London only}, {not Dublin/I don't mind which/nothing further} |
    {receptionist/supervisor/driver} {work/jobs/roles} {please/in Glasgow/wherever} |
    {not agencies/no agency work/no zero hours}, {proper jobs/I want a contract} |
    {who's/is anyone} {taking people on/hiring/looking for cleaners} {at the minute/round here/in Swansea} |
    {any/are there any} {apprenticeships/trainee jobs/seasonal jobs} {going/for a forty year old/near Perth} |
    {show/find/get} me {the ones/some jobs/more} {with a car/that pay better/that start in January} |
    {how far is/what do they pay at/is it full time at} {that one/the second one/the first job} |
    {not that one/skip the first/the last one's better}, {too far/it's two buses/I know the boss there} |
    {apply for/keep/save} {that one/the hospital one/both of them} {for me/please/would you} |
    I can {travel/drive} {ten miles/half an hour/as far as Bath} | what's about for a joiner round Hexham |
    I'd do anything as long as it's dry | is there work for people over sixty |
    I'm after a job in a kitchen but not frying | find us something with a pension | I want to get out of care work |
    any jobs where you don't need English | I'd like to work with old people |
    somewhere I can take the dog would be the dream | I've always wanted to work in a library |
    have you seen anything for electricians | I need something by the end of the month |
    what else could I do with my hands | is there a job going at the zoo | I need to earn more |
    night work's fine by me, what is there | I can start tomorrow, who needs people |
    look for something on the tram line | put that job to one side for me | not that job, it's too far |
    I like the look of the second job | how much does that job pay | what are the hours on that one |
    do I need a car for that job | is the hotel job still going | show me what else there is |
    what jobs have you found | any vacancies at the university | I'm open to relocating |
    I would be interested in positions in procurement | could you search for part time teaching posts |
    work from home jobs, is there any | please find for me cleaning job near to my house |
    I want a job where I sit down | anything that isn't a call centre | I'd love to work on boats |
    are there still jobs in coal | what can you do with a history degree |
    my lad needs a job too, what's there for him | who takes on people without experience |
    I'd go as far as Perth for the right job | I want to go self employed or find something local |
    something quiet, I've done my share of noise | ideally a four day week | I'd prefer a small firm |
    I'm hoping to get into nursing | I want to be a train driver | tell me about the first job |
    does the bakery one mean early starts | I'll apply for the school one | I want to go for that job |
    what's the newest job you've got | is there a job near where I live | does that one need experience |
    I'd like to drive a tram | supervisor jobs, days | I'd be happy in a small school | is that one full time |
    the last one is too far for me, what else is there | I want to find work with steady hours |
    are there jobs without early starts | I'm looking to move into an office | got any jobs for a trainee |
    what do they want for the driver's job | not interested in that one, next job |
    could you find me something with less stress | ideally something with animals |
    I wouldn't mind a bit of gardening work | I'd go back to sea if there was anything |
    head cook, that's what I'd want next | office work from now on, please | I'm hoping for a place in a lab |
    I can go as far as Reading, no further | I could do mornings from Monday to Thursday |
    in future I'd like to be my own boss or work in a small shop | it has to be permanent this time |
    I'd take less hours for a nicer place | nothing with heights please | it says in the advert you need two years |
    the advert says nights, is that all nights | is that job near a bus stop |
    I'd sooner work with my hands than on the phone | I plan to train as a midwife |
    I want to stay in hotels but not on the desk | days only, I've got a baby now | what's new since last week |
    any new jobs in | I'd like to move up to supervisor | somewhere that takes people my age |
    {what I really want is/what I'm after is/I'm really looking for/ideally} {a day job/something} {as a welder/in a nursery/in an office/with horses} {near Derby/round here/in Galway/down the coast}{, no weekends/, part time/, mornings/} |
    {is there/are there} {owt/anything/any jobs/something} {nearer/closer/in Luton/for a fitter} |
    {search for/look for/find me} {cleaning/lorry driver/teaching assistant/kitchen} {jobs/work} {in Hove/near Paisley/around Leeds/} |
    {I'd like to/I want to} {move up to/become} {supervisor/team leader/head chef}, {in Bristol/from 30,000/full time} |
    these are {all in London/too far}, {anything nearer/is there nothing here} |
    {no, /}I'm looking for {a job/work} as {a nurse/a joiner/an electrician}, {in York/not in a bar} |
    {show me/let's see} {the jobs/what's going} {in Ayr/for drivers/} |
    {any/anything} {closer/nearer} to {Barnsley/home/the coast} | nothing {nearer/closer} than {Cardiff/Leeds}`,
  letter: `write a cover letter | help me with an application letter | write a cover letter for me |
    I need a cover letter | can you help me with an application letter | what about the cover letter |
    make me a motivation letter | can you help me with a cover letter or is it only resumes |
    they want a letter with it as well | can you write the letter that goes with the cv |
    I need something to say why I want the job | do me a covering letter | what do I write to the company |
    the advert asks for a cover letter | could you write to the nursery that I'm interested |
    help me with the motivation letter | I'm hopeless at letters, will you do the application one |
    do I need a cover letter | how do I start the letter to them | make a letter for the hotel job |
    I have to write an application letter by Friday | can you draft a letter of application |
    put a letter together for that job | my cover letter sounds awful, can you help |
    is there a letter that goes with this | write them a nice letter from me | what goes in a cover letter |
    please write for me motivation letter | and a covering letter too please`,
  goodbye: `goodbye | bye | that's all for today | I have to go now | let's stop here | hang up please | see you |
    talk to you soon | that's enough for today | I want to end the call | have a nice day | I'm done | let's finish |
    I need to leave | end the call | good night | I have to run | that's all | that's everything for today thanks |
    I've got to go | bye bye | thank you goodbye | okay bye | that's it for today | I need to pick up my son now |
    I have to go to work now | let's call it a day | my bus is here, bye | we can stop here | thanks for your help bye |
    I have to hang up | I'm finished for today | let's continue tomorrow, bye | that's all thank you |
    okay thank you bye | thanks bye | okay that's enough for now | I need to go | I've got to go now |
    I have an appointment, bye | let's leave it there | let's leave it there for today | stop the call |
    let's stop now | I'm tired let's stop | bye for now | see you next time | I'll call you back later | talk tomorrow |
    that'll be all | thanks a lot, that'll be all | that will be all thank you | I'm off to work now | I'm off |
    off to work now | ta ra then | see you next week | see you then | ta ra | right that's me done, cheers |
    that's me done | goodbye Odalie | that's all for today bye bye | right I'm off, shift starts in ten minutes |
    talk to you tomorrow | I have to pick up the kids now | let's stop here I'm knackered | you can go now |
    ok finish, I close now | my battery's dying so I'll say goodbye | speak soon ta ra | we're done here |
    I'm hanging up | I'll ring again at the weekend | Disconnect. | cheerio then |
    no more today please I'm too tired to talk | switch yourself off | my bus is here gotta run |
    that was everything, have a nice day | got to dash | have a good evening | have a good one |
    have a nice evening, bye | got to run | need to go now | I need to hang up | I must dash | I must be off |
    right I must go | I'll let you go | I'll leave it there for today | that'll be all for today, thank you |
    okay I'm leaving now | take care, bye | take care then | all the best, bye | I'm out | I have to leave now |
    that will be all | that will be all, thank you | that's everything, thanks | right I must be going |
    right that's me off | I'm done now | so I'll say {cheers/goodbye/ta-ra} |
    {cheers then/cheers now/peace out/see ya/bye for now} |
    {aight/alright/ok} {I got a client/my shift's starting/my ride's here}, {peace/later/catch you later} |
    I've to {go and lift the grandkids/get the dinner on/head to mass}, {bye love/bye now/God bless} |
    {that's the bell/that's my bus/customers are here}, I'll need to {go/get my things/run}, {cheerio/bye} |
    {right/right then/ok} {next job/on to the next job/next customer}, cheers |
    {thank you for your assistance/thanks for your time}. {goodbye/have a good day/all the best}. |
    {right/okay}, {milking time/bath time/church now}, {ta-ra/toodle-oo/bye} |
    my {break/lunch/shift} is {finish/over/starting}, {thank you so much/bye/talk again} |
    {ok/k/right} {gtg/g2g/ttyl/gotta bounce}, {ty/thx/bye} |
    {well/all right} my {dear/friend/love}, {my programme's starting/the soup's on/I hear the baby}, {God bless/take care/be good} |
    {that's my train/the school bell's gone/my lift's outside}, {speak another time/bye now/must fly} |
    {I'd better/I'll have to} {get on/get ready for work/start the tea/go and lie down} {now/then} |
    {we'll leave it/let's leave it} {there/at that} {for tonight/for this week/love} |
    {thanks a million/much obliged/appreciate it}, {that's all I needed/you've been very kind/I'll be off} |
    {signing off/logging off/heading to bed} {now/thanks} |
    {nah/no} {I'm good/that's all}, {I'm gonna crash/gonna head out/got to sleep}, {thanks/peace} |
    {okay/good}, {my cab has come/they are calling me/my stop is next}, {I go bye/we continue in the evening/bye bye} |
    {god bless you/lovely talking to you/ta love}, {bye now/bye bye now/night} |
    {right/okay/well}, {that's my dinner burning/my cab's here/the kids are out of school/my break's over}, {I'm off/cheerio/bye now} |
    {I have to/I've got to/I must} {pick up the kids/get the bus/start my shift/feed the baby} {now/so bye/talk later} |
    {talk/speak/chat} to you {tomorrow/another time/in the evening/soon} |
    {we'll/let's} {carry on/do the rest/finish it} {tomorrow/tonight/another day} |
    {that's me/that'll do me/that's enough} {for today/for now/for one day} |
    {ta/thanks/cheers}, {that was grand/you've been a help/that's everything}, {bye/take care/see you} |
    {I'll/I will} {leave you to it/let you go/ring off now} | {cheerio/bye bye/night night} {the now/pet/love/dear} |
    I'll love you and leave you | right, I'm away to my bed | that's my lot for today | I'll be off then |
    my taxi's outside, bye | speak tomorrow then | I'm shattered, let's call it a night |
    we'll finish this another day, bye | thank you, I shall hang up now | toodle pip | catch you later |
    I'm at my stop now, goodbye | so long | enough for one night, good night | laters | I've got to get the kids, bye |
    the shop's opening, I have to go | end this call please | I want to stop now | my lunch is over, got to go |
    okay, I finish here, thank you, bye | adios | ring off now please | gotta go, boss is coming |
    cheerio, and thanks for your patience | bye Odalie, till next week |
    I'm going to leave it there, my voice has gone | we can stop now, I'm tired | have a lovely evening, bye bye |
    that's my phone about to die, bye | you take care now, bye | right, I'm gonna crash, night |
    boss is here, gotta go | I'm off to bed, thanks, bye | my shift's about to start, I'll be off |
    I'll ring again tomorrow, bye | I'd better go now, the baby's up | take care, and thank you, goodbye |
    {cheers/ta/thanks/right/okay} {, /}{that's me away/I'm off/bye now/see you/ta-ra/cheerio/bye bye} {then/pal/pet/ma'am/} |
    {right, that's us/that's all for today/that'll be all} {, bye/, thank you/} |
    {never mind/let's leave it}, {bye/cheerio/ta-ra} |
    {that's me sorted/I'm out/right, I'm done}{, God bless/, bless/, take care/}`,
  show: `show me my resume | open my cv | can I see my resume | put my resume on the screen | let me see the draft |
    open the german one | show the resume for the sales job | I'd like to look at my cv | bring up my resume |
    what does my resume look like now | open the latest version | open my resume | show me the resume |
    can you show me my german resume | open the recruiter one | put the english cv up please |
    I want to see my ats resume | let me have a look at my resume first |
    I'd like to look at my resume before we go on | pull up my cv | can we look at my cv together | show my resume |
    can I see it | can you show me the resume | I'd like to see my resume | let's look at the resume |
    let me see what it looks like now | open the resume please | first show me my resume | how does my resume look now |
    I want to look at my CV | put my resume up so my daughter can see it | show the draft | bring the draft back |
    open that again | show the draft again | let me see the preview | show it again | put the draft back on the screen |
    open the draft | can I see that on the screen | display the preview | let me see what it looks like printed |
    read me the draft | read my resume to me | read it out to me | what's in my resume | which sections does it have |
    read me my cv please | what does the draft say | read me the summary | read out the last line |
    what does the profile say | read me the part about the kitchen | read it to me | what does it say now |
    can you read out my summary | I haven't got my glasses, read it please | let me hear it |
    read me the whole thing from the top | how does the bit about the bakery sound now | tell me what you wrote |
    just the last paragraph out loud please | what have you got down for me so far | Read back the skills section. |
    go on then, let's hear what you came up with | could you say the text so I can listen while I cook |
    what's written under education | please you read, I listen | which resumes do I have | how many resumes are there |
    list my resumes | what cvs have I saved | is my resume finished | are my resumes ready yet |
    is my cv ready to send | is my resume ready to send | show the tailored resume for northwind |
    open my tailored resumes | show me the resume you tailored for the hospital job | which tailored resumes do I have |
    open the one that was tailored to the bakery | let's have a gander at my CV | is my cv somewhere I can see it |
    pull my resume up on here would you | stick the cv on the screen so I can follow |
    my wife wants to see the resume, can you put it up | I haven't actually seen my resume yet |
    can I have a look at what you've made of me | could you kindly display my resume | resume on screen please |
    just open the cv for me | where's the cv then, I want to look at it | I wanna see it with my own eyes |
    would you open the resume from last time | bring my CV up a minute | show me the cv first and then we'll talk |
    can you get the English one up | please to show my resume | I'd quite like to see the finished article |
    let me see how my cv turned out | my resume, where is it, show me | open up that resume I did with you last week |
    may I see my curriculum vitae | I need to look at my cv while we're talking | flash it up on the screen love |
    can I see the one you did for the care home | bring that page back up, I closed it |
    it's gone off the screen, show me again | put the preview back up | I shut the draft by accident, open it again |
    where did the draft go | the draft's vanished, get it back on screen | let me look at the draft once more |
    can I get the preview back | open the draft we were working on | show the preview one more time |
    pop the draft back up would you | I want the draft in front of me again |
    could we have the draft up while we do this | reopen the preview | can you put the draft on the big screen |
    I clicked it away, can I see the draft again | what does it say at the top | read that bit about the school to me |
    my eyes are bad, can you read it out | I'm driving, read me the cv | tell me what's in there |
    read out the profile | what have you put for my skills | can you say it aloud | let me hear the first paragraph |
    read it so my mum can hear | what's it say about the garage | go through it with me line by line |
    I can't read so well, please you read for me | how does the summary go | recite the whole CV please |
    read my cv back | what's under work experience | hows it sound, read it out | I'd like to hear the opening |
    read me what you've got on the hospital | what does the headline say now | speak the text please |
    let's hear the education part | which sections are in my cv | what's written under work in my cv |
    can you read the opening to me | read the cv to me slowly | how many cvs have I got now | what cvs are there |
    which resumes have you made | have I got more than one resume | do I have a German resume |
    is there a cv of mine in here already | did my resume get finished | are both resumes done |
    what are my resumes called | tell me which cvs I have | has my cv been made yet | do I even have a resume here |
    what versions of my cv exist | is the new resume ready | name my resumes | do you have my cv |
    where's the resume you fitted to the airport job | open the cv we adapted for the council |
    I want the version made for the nursery post | the one that's tailored, open that | do I have any tailored cvs |
    show me the cv that was matched to the driver job | can I see what you changed for the hotel job |
    which jobs have I got a tailored resume for | bring up the tailored cv for Morrisons |
    have you tailored one for the school yet | open my tailored resume |
    get me the resume adapted to the warehouse advert | the version for the library, where is it |
    show the tailored ones | {let's/let me/let us} {see/have a look at} {it/my cv/the cv/the new resume} {then/now/} |
    {show/open} {us/me} {it/the cv/ma cv/what you wrote} | where {is/can I see} {it/my cv/the resume} {then/now/} |
    can I {see/read/look at} {it/what you wrote/the cv} | {bring/put} {it/my resume} {up/on the screen} |
    {what does it look like/what have you got now}`,
  save: `save the draft | save my resume | keep this version | save the resume as it is | store that version please |
    I want to save my cv | approve the draft | I like this resume save it | save the changes to my cv |
    keep the changes in my resume | save it | save that | okay save it | save it like that | keep it like this |
    approve it | save the resume please | I'm happy with the resume, save it | yes save the draft |
    that's fine now, save my cv | looks good save the cv | save the resume | save my cv | save it now |
    I want to keep that version | okay save the resume | it looks good, save it | save it please | store it |
    put that in my resume | don't lose that | can you note that down for me | hold on to that one | yes write it in |
    make sure that's saved before I go | pop it in there | Save changes. | I want to keep what we just did |
    file that away | remember that for my CV | save my cv before I lose it | don't forget to save the resume |
    hit save on the cv | bank that version | right, that's the cv I want, save it |
    can you make sure the draft gets kept | keep the cv as it stands now | save this version of my resume please |
    I'm happy with how the cv looks, keep it | lock that resume in | I'd like the draft saved please |
    please to save my resume | that one's a keeper, save the cv | save the draft before my battery goes |
    could you store the resume the way it is | save the whole resume now | commit the changes to the cv |
    I don't want to lose this draft, save it`,
  change: `undo that | take that back | undo the last change | put it back the way it was | reverse that change |
    no put the old text back | I liked it better before | change it back | go back to the old version |
    that was better before, undo it | undo | undo that please | take it back | oops no put it back |
    that's worse put it back | no go back to how it was | I didn't want that changed | revert that |
    it was better before | put the sentence back in | no, undo that | put that back | change that back please |
    no I liked the old one better | that was better before | please undo the last thing | nah I preferred the old one |
    I preferred the old one | I preferred it before | the old one was nicer | put it back how it was | go back |
    I liked the old one better | no take that out again | oops I didn't want that | reverse the last change |
    can you bring back the sentence you just deleted | forget what I just said and change it back |
    that was a mistake, restore it please | get my old summary back | one step back | ctrl z | revert |
    oh no where's my text gone, I want it back | cancel that last edit | return it to what I had this morning |
    scrap those changes | I prefer the previous version | I preferred the old version | the previous version please |
    the version before was better | redo | do the change again | put the change back in |
    no, the new version was better after all | redo that | do it again after all | redo the change |
    bring the change back | go back to the original | restore the original | I want the first version back |
    throw away all the changes | start again from the original resume | put everything back the way it was at first |
    hide the draft | close the resume | put it away | close that | take it off the screen |
    I've seen enough of the resume close it | hide it please | close the designs | close the templates |
    hide the designs | close the design window | no more designs |
    the {top bit/first part/whole thing} is {too long/a lot to read} | it's a bit long | make it shorter |
    make my summary shorter | can you make my profile shorter | shorten the line about the busy desk | it's too long |
    the summary is too long | cut down the first sentence | can you shorten that | it needs to fit on one page |
    that paragraph is way too long | trim the bit about night shifts | make the second bullet shorter |
    a bit shorter please | shorten my summary | shorten it | can you make it a bit shorter | make that line shorter |
    the profile is too long | it's more than one page, make it shorter | the summary is rather wordy |
    it's rather wordy | it's too long nobody's going to read all that | make it one page |
    cut the summary down to two sentences | make that stronger | make the profile stronger |
    make my summary sound better | can you make the line about sales more impressive | that sounds weak |
    make the first line sound more confident | give the profile more punch | can you improve the summary |
    I want it to sound more confident | the bit about teamwork is boring, do something about it |
    turn those paragraphs into something punchier |
    the {bit/part/text} at the top {sounds like a machine/is too stiff/isn't how I talk} |
    it's a bit {stiff/formal/posh}, {I'm more relaxed than that/not really me} | make it simpler |
    make the summary plainer | say that in simpler words | the line about logistics is too complicated |
    less fancy please | make the profile sound more natural | that sounds too posh, write it how I talk |
    tone it down a bit I sound like I'm bragging | rewrite the part about the building site so a normal person gets it |
    simplify it please | fix the spelling | correct the mistakes in my cv | check the grammar in the summary |
    there's a typo in the line about training | fix the typos please | is there a spelling mistake in there, fix it |
    please fix my grammar, I write bad | there's a typo in Sainsbury's | rewrite that | rephrase the first line |
    reword the sentence about the bakery | can you put that differently | rewrite the experience section |
    that sounds odd, write it differently | this sentence sounds stiff | find another way to say that |
    write the skills section again | I don't like the way that's worded | can the beginning be a bit friendlier |
    I don't like the first line | could it be a bit more formal | give me a different version of the opening |
    write a new profile | write me a summary | I need a headline | add a summary to my resume |
    can you write an introduction for my cv | write a new headline for me |
    it says {reliable/flexible} twice, {get rid of one/lose one} |
    {motivated/dynamic} can go, {everybody writes that/that's not me} |
    take out the word {hardworking/dynamic/motivated} | {take out/drop/lose} "{dynamic/motivated/reliable}" |
    you can leave out the last part | without the bit about my boss | take out the word maybe |
    remove the line about chess | take out the sentence about the bad back | delete the last line |
    delete the hobbies section | take that out | I don't like the sentence about my boss, take it out |
    the bit about the army has to go | cross out the third bullet | leave out the line about school |
    get rid of the references section | drop the part about skiing | leave out the bit about my boss |
    take out the part with the bad back | take that line out | delete that line | remove that |
    take out the last sentence | remove the sentence about dogs | can you take my age out | delete my hobbies |
    I don't want the army in there | take out the bit about the award, that was my colleague | get rid of the hobbies |
    delete the last sentence | leave out the year I was ill | drop the school stuff I'm fifty three |
    replace manager with team lead | rather say supervisor than boss | change four people to five people |
    replace manager with team lead in my resume | change my title to project manager |
    change the headline to senior nurse | correct Jon to John | in my resume it should say Leeds instead of London |
    change 2019 to 2018 in the cv | put supervisor instead of boss in the resume | change barmaid to bar staff |
    say manager instead of supervisor | not I was helping, write I helped | put my last job first |
    change the order of the jobs | translate my resume into german | add a skill to my resume |
    make a new section for courses | I want my certificates in there too | move the education section up |
    put the nursing job at the top | can you add that I speak Polish | use bullet points for the warehouse job |
    don't mention my age anywhere | write it in British English | could you put in my forklift licence |
    swap the second and third job round | Replace "responsible for" with stronger verbs. |
    add a line about the awards we won | translate the whole thing into German |
    the gap in twenty nineteen, write that I was raising my kids |
    more about the cooking and less about the washing up | put dates on everything |
    that heading's daft, call it experience | mention the care home before the hospital |
    make it fit the job at the airport | combine the two cleaning jobs into one | remove my photo |
    under skills put Photoshop | I'd like my volunteering on there as well |
    make the job titles match what's on my contract, it's healthcare assistant | show me other designs |
    I want another layout | change the design | do you have something more modern | use a different template |
    can it be blue | I don't like how it looks | a bigger font please | show the designs | use the fjord design |
    take the blueprint template | I want another look | change the look of it | which designs are there |
    can it look more modern | do you have something with a photo | a different template please | wear the blue one |
    put it into the classic design | make it look nicer | make the margins smaller | more space between the lines |
    make the margins wider | less space between the sections | bigger gaps between the sections |
    the lines are too close together | narrower margins please | more line spacing | it looks cramped |
    {oh seven seven/zero four one/six one four} {double oh nine/five five five/two one two} {two five eight/zero one four eight} |
    {it is/it's} {Menon/Joy/Kate} {with an e/not Joyce/with a K}, {you are saying Manon/it's wrong at the top/not a C} |
    {081 555 0192/555 0148/07700 900123} | oh dear, I preferred what was there | can we go back to how it read before |
    whatever you just did, undo it | whoops, undo | that's made it worse, go back |
    no no, the other wording was better | take that change out again | put it back as it was love |
    I've changed my mind, change it back | can you unchange that | bring back the old sentence |
    give me back the text I had | I didn't ask you to change that, put it back | the way I had it was fine |
    back up a step | let's reverse that | please return the old text | nah that's butchered it, undo |
    hm, I liked the first wording more | could you kindly revert the last amendment |
    where's my line gone, put it back | that edit was a mistake | roll it back | you've ruined it, change it back |
    undo the thing you did to my profile | restore what you deleted | go back one version |
    actually no, the new one was better, bring it back | put the change back, I was wrong |
    hang on, redo what I just undid | I want the new text after all | can you do that change again |
    ok on second thoughts use the new wording | redo that last edit | bring the new version back please |
    sorry, I did want that change | go forward again | no, the change was good, put it in again |
    let's have the newer one again | reapply that | my husband says the new one's better, put it back in |
    redo please, I pressed the wrong thing | step forward again | scrap every change and give me my first cv back |
    I want the cv I came in with | forget all the edits, back to the original | bring back the very first version |
    can we go right back to the original resume | reset the resume to how it was at the start |
    lose all the changes we made, all of them | take it all the way back to the beginning |
    I'd rather have my own original back | the original was better than all of this, restore it |
    undo everything we did today | go back to the one I uploaded | put the whole thing back to the original wording |
    start over from my original cv | wipe all the changes and show me the original | you can put the cv away now |
    get that off my screen | close the resume, I can't see anything else | shut the draft |
    take the draft away for now | I don't need to see the cv any more | that's in the way, close it |
    ok close the preview | minimise the resume | can you make the resume go away |
    hide my cv, someone's looking over my shoulder | shut that window with my resume | I've looked at it, put it away |
    clear the draft off the screen | could you close my resume please | it covers the whole screen, close it |
    shut the designs | I've seen enough designs | put the templates away | I'll stick with this one, close the designs |
    close that window with the layouts | none of these designs, close it | get rid of the template window |
    can you close the list of designs | no new design thanks, close them | take the designs off the screen |
    enough templates, go back to my cv | hide the templates please | close the design picker |
    that's a bit of an essay | nobody's going to read all that, cut it down | can you trim it |
    it waffles a bit, tighten it up | I ramble in that profile, shorten it | get it down to two lines | too many words |
    condense the part about the warehouse | just the main points in the summary please |
    could you abridge the introduction | make the bakery bit a lot shorter | chop it down a bit |
    say that in fewer words | the second paragraph drags, cut it | squeeze it onto one page |
    that line runs over, make it fit | keep the profile brief | the bit about the ward could lose a sentence or two |
    less waffle please | my eyes glaze over, shorten it | it's very long for such a small job | less text please |
    make it snappier | boil the summary down to the main points | cut the waffle in the profile |
    it's a bit limp, can you beef it up | that makes me sound like a doormat | I did more than that, make it sound it |
    jazz up the line about the market stall | it doesn't really sell me | can you make the first line stand out |
    give it a bit of oomph | it undersells me | the profile is flat, lift it |
    make me sound like I know what I'm doing | could that be more convincing | spice up the summary |
    that's too modest | make the part about the apprentices hit harder | put some life in it |
    I want the opening to grab them | it sounds weak, sharpen it |
    can the bit about the night team sound more like an achievement | more powerful please |
    the line on sales doesn't do me justice | make it pop | sounds boring can you make it better |
    strengthen the last bullet | I'd never say it like that | can we have it in plain English | too many big words |
    my gran wouldn't understand that, make it simpler | it sounds like a brochure | less jargon in the profile |
    that's not how people round here talk | drop the fancy words | write the bit about the kitchen like I'd say it |
    easier words please | it reads like a robot wrote it | the summary is full of buzzwords |
    make it more down to earth | bit over the top, calm it down | I'm a bricklayer not a poet, keep it plain |
    simplify the line about the invoices | too corporate for me | can you make it sound more like a person |
    make that sound more like me | can you check my spelling | I'm dyslexic, can you go over the spelling |
    tidy up the grammar | there's a mistake in the second line | check it for typos |
    I think I spelled logistics wrong | is the punctuation right, sort it if not |
    go through it and correct the mistakes | proofread it please | please correct my English |
    there's a comma missing somewhere | the spelling's all over the place, sort it out |
    make sure there's no mistakes in it | my grammar is not good, you repair please |
    a letter's missing in the headline | sort the capital letters out | could you run a spellcheck |
    it says manger instead of manager, fix that | there's an error in my profile | clean up the typos for me |
    say it another way | I don't like how that sounds | that sentence is clumsy |
    can you word the opening a bit differently | try that again with other words | it reads funny |
    have another go at the first bullet | it starts every line the same way, change it up |
    could you phrase it more elegantly | give me another version of that | the line about the harvest sounds odd |
    put the bit about the till some other way | that doesn't flow | rewrite the part on training |
    rework the education section | how else could you put that | can I hear a different wording |
    there must be a nicer way to say that | not keen on that wording | do the summary over | rejig that sentence |
    let's try a different angle on the profile | there's nothing at the top, write a profile |
    could you come up with a headline | write a couple of lines about me for the top |
    I haven't got a summary, can you do one | do me a little introduction | it needs a profile, write one |
    make up a nice heading for me from what I do | can you write the about me bit |
    I need a few sentences to start it off | put a short summary at the start |
    write something about my time at the nursery for the cv | please compose an opening statement |
    add a line on the charity run | I'm stuck on the personal statement, you write it |
    write a sentence about the forklift work | can you think of a title for my cv | draft me a profile I can use |
    take the paper round off | I don't want the fishing in there | can you lose the bit about my ex boss |
    the karaoke has to go | scrap the line on darts | that last bit's nobody's business, take it out | bin the hobbies |
    delete the sentence with the accident | the call centre can come off | cut the interests section completely |
    drop the bar job from my cv | we don't need the school prizes any more | could you strike the third line |
    chuck out the part about the divorce | wipe the line about the strike | that's in there twice, delete one |
    kindly omit the references | take out where it says team player | I'd rather not have the army on it, take it off |
    that bullet about cleaning the vans is embarrassing, delete it | no need for the bit on Scouts, get rid |
    erase the second bullet | take energetic out, everyone says that | dynamic can go |
    the line about the bakery can come out | lose the last sentence |
    I don't want that job on my cv any more, take it off | get my old address off the cv |
    take out the word passionate | where it says helper put assistant | it says 2011, make that 2012 in the cv |
    swap hard working for reliable | change the Crown to the Rose and Crown | put carer there instead of nurse |
    instead of I think write I know | it should read Bradford where it says Bedford | can shop girl be sales assistant |
    call it dispatch not shipping in the resume | turn kids into children |
    the headline should say joiner instead of carpenter | use the word guests rather than customers |
    make three sites into four sites in the cv | don't say unemployed, say career break |
    substitute supervisor for boss | everywhere it says lorry write truck |
    my job title there is wrong, change it to care assistant | in the second line replace with by for |
    put the jobs in the right order | newest job first please | can the skills go above the jobs |
    add welding to my skills | stick my first aid course in there | I want it in Spanish too, translate it |
    could you add the voluntary work as its own section | add another line under the hotel | split that job into two |
    underline the headings | put Urdu under languages | can you add the evening course to my education |
    move the bakery above the café | swap the columns round | make it look a bit smarter |
    have you got anything less boring to look at | I don't like the colours | can it be green |
    what other layouts have you got | something more modern please | it looks like my dad's cv, change the look |
    is there one with two columns | can I choose a different style | try the plain one | which designs can I have |
    put a bit of colour in it | I'd prefer a more classic look | go for the elegant template |
    can we see it in another template | it looks dull | show me the styles you've got | a nicer font maybe |
    I fancy something a bit more creative looking | change the theme | could it look a touch more professional |
    let me pick another design | the layout is ugly sorry | has it got to be black and white |
    I want the one with the blue bar | I'd like a different font | can the letters be bigger |
    have you one with two columns | the colour's horrible | which styles are there | a plainer look would suit me |
    can I see it in the modern design | it looks old fashioned, give me another layout | change the font please |
    could the headings be blue | I want a fancier design | it's all squashed together | give it a bit of air |
    there's too much white on the page | the edges are too wide | can you close up the gaps |
    spread the lines out a bit | leave more room between the jobs | it's so tight I can't read it |
    make the borders narrower | less white space please | the text is nearly falling off the page, wider margins |
    open up the line spacing | could the paragraphs be further apart | tighten the spacing so it fits |
    pull the lines closer together | bigger margins | smaller gaps please | loosen the layout a little |
    there's a huge gap under the heading, make it smaller | I need more space down the sides |
    {take/get/cross} {my religion/my age/the photo/that I'm married} {out/off} {it/there/my cv} |
    {it/the cv} {still says/says} {I'm single/I'm at the old place}, {take it off/can you remove that} |
    the {paragraph/sentence/bit} about {teamwork/my hobbies} {can go/has to go} |
    {I want to/can I} {change/fix/correct} {something in it/a line/a word} {myself/} |
    {my height/my kids/my nationality} {shouldn't be/needn't be} on there | open the editor |
    {move/swap/add} {a line/the last job/a section} |
    {the heading's wrong/there's a spelling mistake/the dates are mixed up} {in it/in the cv/} |
    {take/get} {my date of birth/my marital status/the address} off {the cv/it/there}{, they've no business knowing/} |
    they don't need to know {I'm divorced/my age}, {take it out/get rid of it}`,
  download: `download the pdf | give me my resume as a file | I need it as a pdf | can I download my cv |
    export my resume | save it to my computer as pdf | I want to print my resume | can I have that as a pdf |
    give me the file | I'd like to print it | save the pdf on my computer | I need the pdf |
    I need it on my phone as a file | how do I print this | can you give me something I can print at the library |
    put the pdf on my computer | I want to take it to the print shop | send the pdf to my downloads |
    download it for me | get me a pdf | I need a copy I can attach | can I have a printable version |
    they want it as a pdf, can you do that | export it | save it as a file so I can upload it somewhere else |
    where do I get the file | let me have the pdf then | can I print off my cv | my printer's on, print it |
    turn it into a pdf please | the agency asked for a pdf | I'd like to keep a copy on my laptop |
    could you export the document in PDF format | please I need paper copy | download |
    {send/email/mail} me {my resume/my cv/a copy of my cv} {by email/please/as a file}`,
  contact: `change the number to twelve | my phone number has changed | new address: 12 Mill Lane |
    I have a new mobile number | add my new phone number | put in my new address | bold my name |
    spell my surname with two Ts | my phone number's changed, it ends in four four seven now |
    I moved, the new address is 12 Mill Lane | bring in some numbers |
    {mail/email} is {old/wrong}, {it's jo at example dot org/take the gmail one} |
    {my/the} {name/surname/number/address/email} is {wrong/spelled wrong/old/different now} |
    {it's/my name's} {Siân/Kathryn/Mohammed} with {a K/two Ms/an accent} |
    I've {moved/got a new number/changed my name} |
    {change/correct} my {phone number/address/name/postcode} {please/it's wrong} |
    my {number/mobile} is {oh seven seven/zero eight five} {nine double oh/one two three} |
    {you're saying/you've got} my {name/street} wrong | my email's changed | I've got a new phone |
    I moved house, the address is out of date | the postcode's missing a letter | my surname's been spelt wrong |
    there's an e at the end of my name | put my name in capitals | I got married so my last name is different |
    my phone number has one digit wrong | my street's called Mill Road not Hill Road |
    the email on there is my old work one | use my middle name as well | put my LinkedIn on there |
    I'm Dr now, can that go in front of my name | the landline doesn't work any more, use the mobile |
    {the/me/my/ma} {phone/mobile/address/email/phone number} {on there/on ma cv/up top} is {the old one/wrong/out of date} |
    I {live/stay} {in Leith/at 14 Elm Road/with my sister} {now/these days} |
    {everybody calls me/I go by} {Bill/Tunde/Peggy}, {put that on top/can it say that} |
    the address is {now 9 Harbour Street/different now} |
    {put/write} {Sam Okafor/Maggie Bell} {at the top/as my name} instead | I've moved {to Dundee/house/flat} |
    {everybody/people/they all} {call/calls} me {Bron/Mick/Tez}{, my surname is different now/} |
    my {surname/name} {is/changed to} {McAleer/Kaur} {now/since the wedding/since I married} |
    I've {changed my name/a new surname/another number now} | can you put my name {as Nora Geddes/the other way round} |
    my {surname/first name} must come {first/last}`,
  book: `can I call you back on saturday | can we speak again on friday | book a meeting on tuesday |
    I'd like an appointment with you | can we talk again tomorrow at ten | let's meet on friday afternoon |
    put me down for monday at nine | make an appointment for next week | can you call me on thursday |
    schedule a meeting please | could we speak again on wednesday evening | set up a call for tomorrow |
    reserve a time for me | I want to talk to you again next week | ten o'clock is fine, book it |
    book a meeting on tuesday at three | could we meet thursday at half past two | put me in for friday morning |
    I'd like to talk to you again tomorrow afternoon | how about monday at nine | wednesday at four would suit me |
    can I have an appointment on the fifth at ten | book it | book that one |
    can you book me a meeting for thursday afternoon | let's do next week wednesday | I want to book a time with you |
    make it monday then | can we speak next friday at noon | can we meet on monday | can we meet tomorrow at nine |
    let's talk again on friday | I'd like to book a meeting | I want to book a meeting for tuesday |
    could I book a call with you | can you put me in for thursday at two | I'd like another meeting next week |
    can we do friday at half past ten | how about thursday | let's say monday at three | tuesday would be good |
    make an appointment on the tenth | could we talk again in two days | book me an appointment |
    can I talk to a real person tomorrow at ten | I'd like a meeting on Tuesday afternoon |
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
    pencil me in for the morning of the twenty first | what time suits you | what time works for you on monday |
    when are you free | what times do you have on monday | are you free tomorrow | do you have time on friday |
    which days are possible | is there anything free in the afternoon | when could we talk |
    what about next week, any time free | got any slots | when are you free on tuesday | which times are free |
    what have you got on friday | have you got time next week | any free times in the morning | when can we meet |
    when do you have time | what times do you have | which day would suit you | is friday possible |
    do you have anything in the afternoon |
    can you {phone/ring} me {back/again} on {Monday/Wednesday}, say {half nine/ten/quarter past two} |
    can you {ring/call/phone} me {tomorrow/Thursday/on Friday} {about/around/at} {two/half three/ten} |
    {ring/call} me {again/back} {in an hour/tomorrow/on Monday} |
    {the second one/the later one/Thursday}, {I'm asleep at eleven/I work till three/mornings are bad} |
    {make it/let's say} {the monday/friday/half past} {then/instead}, {I'll only just be in from work/I don't get in till three} |
    {friday we finish at one/I'm off Wednesday} so {two o'clock/any time} |
    {can I/could I} {talk/speak} to {a person/someone real/an adviser} {about this/on Friday} |
    {I'm free/I can do/I've time} {on Thursday/Tuesday after three/tomorrow at ten} |
    {put me down/book me in} for {Monday/half two/the ninth} | {call/ring} me {back on Friday/at noon/tomorrow} |
    I could do with a proper chat, is Tuesday any good | book us in for Wednesday at one |
    put me in the diary for next Monday | get me an appointment, mornings only |
    I'd like to speak to somebody in person, Friday if possible | sort me out a call on the twelfth |
    can someone phone me after six | shall we say Thursday at eleven | I finish at four, so half past four please |
    I will be available on Saturday at ten, kindly arrange a meeting | need to talk to a human, book me in |
    ring me back when the kids are in bed | let's get something in the diary | please make for me appointment Tuesday |
    can I grab the quarter past ten one | I'll have the Wednesday one | sign me up for a call tomorrow morning |
    I want another session with you next week | reserve Friday at three for me | give me the first one you've got |
    could we arrange to talk at the weekend | noon on Thursday it is then |
    fix me an appointment for the second of June | fancy a call Monday evening |
    book me with an adviser, any day will do | set up a chat for Sunday at five |
    somebody to call me between nine and twelve please | I want a meeting with the coach before the end of May |
    tonight if you can, I'd like to speak to someone | never before ten, otherwise book me any day |
    arrange a call with somebody for the last week of the month | book me a chat after my late shift |
    what slots have you got left | when could I see somebody | what's free this week | have you got an evening free |
    which mornings are open | what's your earliest | when would be good for a chat | is there a gap on Wednesday |
    do you do Saturdays | when's somebody available to talk to me | what are my options for next week |
    any availability after five | tell me the times you have | when can I come | what times are going tomorrow |
    how soon could we meet | which hours do you have for meetings | is anything open at the weekend |
    what else have you got that day | when are the free appointments | have you any later times |
    on which days can one make an appointment`,
  move: `move my meeting to wednesday | can we make it an hour later | I can't make it on tuesday, can we do thursday |
    reschedule my appointment | postpone our meeting | could we meet earlier | change the appointment to friday |
    shift the meeting to the afternoon | put our meeting off until next week |
    something came up on monday, another day please | bring the meeting forward | move my meeting to friday at ten |
    can we move the appointment | I can't make our meeting can we do it another day | push our meeting back an hour |
    could we talk on thursday instead | I need to reschedule | can our appointment be later |
    can we move that to friday | I need to move my appointment | could you put the meeting back to next monday |
    something came up, can we change the meeting | the meeting on thursday has to be later |
    move my appointment to Friday | I need a different time | push the call back to next week |
    Tuesday's no good any more, what about Wednesday | could I come earlier, like nine instead of eleven |
    reschedule my meeting please | they changed my shift so can we do the afternoon instead |
    swap my Monday for a Thursday | I'm running late, can it start at quarter past | shift it to the 18th, same time |
    is there any chance of bringing it forward | put off the talk till I'm back from holiday |
    change appointment please, not two, four o'clock | the time you gave me clashes with the dentist, find me another |
    can I swap my appointment for another day | our meeting clashes with my shift, can we change it |
    could we make our call a bit later | bring my meeting forward to ten |
    I'm stuck at work, can the appointment be this evening | push our chat to Friday |
    my appointment's too early, find me a later one | instead of Monday can we meet Tuesday |
    the appointment has to move, the kids are off school | kindly reschedule our meeting to the fifteenth |
    I've double booked myself, can we shift the call | same day but an hour earlier for our meeting |
    the time we said doesn't work any more | change my booking to half past four |
    they've put me on lates, so move the meeting to the morning | is it possible to postpone the appointment |
    that meeting, can we do it next week instead | I got my days mixed up, our call needs to be Wednesday |
    move our call | delay the meeting by a day | please change the time of my appointment |
    can we speak on Friday instead of our Monday meeting | put our appointment back till after the holidays |
    I need a different time for my appointment | the appointment clashes with the school run, is there another time |
    could we have the meeting an hour later`,
  cancel: `cancel my meeting | I don't need the appointment any more | call off the meeting | please cancel tomorrow |
    I won't be able to come on friday, cancel it | delete my appointment | drop the meeting on monday |
    I can't come to our meeting | scrap the appointment | cancel our meeting | I have to cancel our meeting |
    I have to cancel my appointment | please cancel the call on thursday | I need to cancel |
    forget about the appointment | I won't make it to our meeting, cancel it please | take my meeting off the calendar |
    cancel that meeting | please cancel my meeting | I have to cancel | I can't come, please cancel |
    I don't want the meeting any more | call it off | cancel my appointment | I can't make it on Thursday |
    I won't be coming tomorrow | call off the meeting please | I don't need that talk any more |
    my little one's ill so I have to cancel | delete the booking for Monday at ten | tell them I'm not coming |
    forget the appointment I've already got a job | sorry I can't do Friday after all, just drop it |
    take me off the list for the three o'clock | is it too late to cancel for today |
    Please cancel both calls this week. | I booked something by accident, get rid of it | no meeting, I not come |
    I won't need that call now, I've got a job | the meeting's off | knock that appointment on the head |
    can you take me out of the diary | bin the meeting | I'm poorly, can't make the appointment |
    please tell them I can't come to the meeting | I wish to cancel my appointment | cancel Friday |
    something's come up, I'll have to call off our chat | we don't need to meet any more |
    delete the meeting from the calendar | I've changed my mind about the appointment | get rid of that booking |
    can't do the call, sorry, cancel it | I need to pull out of the meeting | don't ring me on Thursday after all |
    no need for the appointment any more | cancel my call with the adviser | kindly cancel the booking I made |
    that appointment I made, scrap it | I'm not going to that meeting`,
  meetings: `when is my meeting | do I have an appointment | what meetings do I have | when are we talking next |
    what time was our appointment | is my meeting tomorrow or friday | remind me when we meet |
    which meetings do I have | when is our next meeting | do I have a meeting with you | what time is my appointment |
    list my meetings | did we book anything | have I got anything booked with you | bring up my calendar |
    I'd like to see the appointments | please show me calendar | when am I booked in |
    what day was that appointment again | have I got a call coming up | I've forgotten when we're meeting |
    did I book Tuesday or Wednesday | is there anything in my diary with you | when's somebody ringing me |
    what have I got booked | do I still have that appointment | check my appointments |
    at what hour is our appointment | what time was that call meant to be | am I down for anything this week |
    can you tell me when my meeting is | which appointments are coming up | my husband's asking when my appointment is |
    is our call still on | how many meetings have I got with you | when did we say we'd meet |
    look up my next appointment`,
  score: `what's my score | how good is my resume | how did my cv do in the check | did my resume get better |
    is my resume any good | how many points do I have | what is wrong with my resume | what should I improve |
    what is my score | what did the check say | does my resume pass the software | how many points did I get |
    will the computer read my resume properly | what was my ats score | can you tell me my score | tell me my score |
    what score have I got | how many points has my resume got | how did my resume do in the check |
    what did I get in the check | is my cv up to scratch | how many out of a hundred | how's my resume doing |
    did it pass | would a computer throw my cv out | give me the points | is seventy a good score |
    what mark did my cv get | has the score gone up | how far off a good cv am I | does my cv get through those robots |
    what's dragging my score down | did I do better than last time in the check | how strong is my resume | rate my cv |
    is the cv good enough as it is | could you tell me the result of the resume check |
    my resume, is it good or is it bad | what's the ats result | why is my score so low | how am I {scoring/doing} |
    what {am I on/did I get} out of a hundred`,
  documents: `what do you know about me | what have I confirmed | read me my evidence |
    what facts do you have about me | how much have I confirmed so far | what do you have on file about me |
    show me my documents | open my documents | where are my files | can you show me all my documents |
    where do I find my papers | go to my documents | where can I see my applications |
    let's have a look at the cover letter | how do I get to my documents | get me to the bit with the letters |
    what have you got on me so far | tell me everything you know about me | what have I told you up to now |
    which facts are confirmed | what do you remember about me | how many things have I confirmed | what's in my file |
    what do you know already | have you any facts on me yet | read me what I've confirmed |
    what did you learn about me | how well do you know me | which of my facts have you got |
    what information do you hold on me | list what I've confirmed about myself | so what do you know of me |
    where's all my stuff | take me to my papers | I want to see my files | open the folder with my documents |
    where did my certificates go | where do I find the cover letter you wrote | go to documents |
    can I see everything I've uploaded | open the page with my files | where are my letters |
    show me where my papers are kept | let me get at my documents | my documents please |
    I uploaded something yesterday, where is it | open my files | can you open my documents`,
  screen: `what did I say about my last job | do you have anything about excel | look up what I wrote about sales |
    find the part about the warehouse | did I mention my driving licence | what's in my documents about training |
    read me my answer about the team | search for warehouse | what did I say about excel |
    do you have anything about my time in Leeds | look up forklift | where do I mention first aid |
    did I tell you about the apprenticeship | find customer service in my documents | what did I write about sales |
    look for driving licence in my papers | is there anything about training in my resume | what is on my screen |
    what do you see on my screen | what am I looking at | can you see my screen | look at my screen please |
    what is this page | press the next step button | click on continue | tap save for me | push the upload button |
    click next | press sign in please | help me with the next step | can you do the upload for me |
    show me how to upload a file | help me fill this in | do this page for me |
    I can't find the button, help me find it | go to the jobs | take me to the home page |
    open the page with my messages | back to the start please | my profile page | switch to the interview practice |
    pull up my saved jobs | show the list again | go back to the last page | jobs page please |
    where's my photo, open that | can you jump to the skills section | I can't find the menu, open it for me |
    next page | did I ever tell you about the scaffolding | have I said anything about Excel |
    is the first aid course in my papers | where did I put the bit about Dublin | can you find what I said on budgets |
    look through my papers for the forklift licence | what was it I said about the flood |
    any mention of night shifts in my documents | find me the part with the award | search my documents for SAP |
    what have I got on food safety | is there something in my files about Rotterdam |
    I know I mentioned the choir somewhere, find it | check if I wrote anything on teaching |
    what did I tell you about Mrs Kaur | dig out what I said about the merger | when did I mention the bakery |
    please search for hygiene certificate | look up what it says about my apprenticeship |
    does Polish come up anywhere in my papers | what can you see | what page am I on | what's that on my screen |
    can you see what I see | tell me what's on the screen | I don't know what I'm looking at |
    what's this thing that's popped up | there's something on my screen, what is it | describe the page to me |
    where am I on here | what does this page do | I've landed somewhere, what is this | what is written on my display |
    can you look at what's open here | which page is this | press save for me | hit the continue button |
    click the blue button | tap next | can you press send | click on my profile | just press ok |
    push start for me, my hands are full | hit upload | press that plus button | tap on the menu for me |
    click cancel on there | could you click accept please | press confirm | select English for me |
    click the download button | tap where it says more | how do I upload my old cv | where do I click to add a photo |
    I can't get this page to work, show me | take me to the jobs page | go to the start page |
    I'm lost, get me back to the main page | can you fill in this form with me | where's the button for uploading |
    show me how this page works | I don't know where to press | go to the next page for me |
    how do I get to my messages | can you walk me through this form | bring me to the practice page |
    I can't find where to put my certificates | help me with this page | open the interview page |
    get me back to where I was | scroll down for me | how do I add a file here | do the next step for me |
    this form wants something from me, help me with it | open the page with the questions`,
  account: `open my account settings | show my account | I want to change my password |
    where can I change my email address | open the settings | how do I change the language | where's my account |
    open settings | open the thing where I can change my password | Open my account. | I need a new password |
    where do I change my password | take me to my settings | I want to close my account | how do I log out |
    where do I change my login email | open my account page | how can I delete my account | get me to the settings |
    where can I switch the language of the page | I'd like to update my account details |
    where's the place for the password | settings please | show me my account settings | bring me to my account |
    my login, where do I change that`,
  mail: `send me that by email | email me a summary | write me an email with that | can you mail me the list |
    put that in an email to me | email me the open questions | write me an email with a summary |
    send me my answers by email | mail me our talk | put that in an email | can you send the questions to my email |
    can you drop me an email with all that | send all this to my inbox | I'll forget, email it to me |
    put what we said in an email for me | could you mail me the questions | email me the list so I've got it |
    ping me an email with the open points | I'd like a summary of this by email | can I have that in writing, by email |
    send my answers to my mail please | kindly email me a record of our conversation |
    write that in an email to myself | email the notes to me | would you send me what's still missing by mail |
    shoot me that in an email | mail it to me | can I get all this emailed |
    {email/mail/send} me {what we talked about/my answers/what's left to do}{ please/ tonight/} |
    could I get {a summary/the open questions/my answers} {by email/in my inbox} |
    {can you/would you} {email/mail} me {all this/what I told you} {so I can read it later/for the file} |
    write {me/myself} an email {about what is missing/with what I should do next}`,
  message: `{write/draft} {an email/a message/a few lines} to {her/the manager/Mr Khan} {saying I'm coming/to say thanks/asking for another day} |
    {text/WhatsApp/mail} {him/them/the agency} {that I'll be late/I accept/for me} |
    can you {reply to/answer/write back to} {the recruiter/them/that email} |
    {could you/will you} {write her a thank you/send them a reminder/tell him I can't come} |
    {write/knock up/do} {us/me} {a wee message/a text/a note} {for the boss/for Karen/to the school} |
    send {my cv/it/this} to {the hotel/them/that address} |
    {I need/help me with} {an email/a polite message} {to cancel/to confirm the interview/to ask about the job} |
    how do I {word/write} the email to {them/her} | {ring/call/phone} {them/the shop} for me |
    {I'll send it myself/I'd like to see it first}, just {write the message/draft it} |
    {kindly/please} {compose/prepare} {a mail/the resignation letter/my notice} to {my employer/the HR} |
    write my {resignation/notice} | will you write {the email/that message} for me {or not/then} |
    {ring/phone/hit up/tell} {her/him/them/the agency} {for me/from me} {and say I'm late/that I can come/I can't make it} |
    {would you/could you} {text/tell} {her/him} I'll be {there/late} |
    {email/mail/send} {that/this/it all} to {my wife/my daughter/the agency/the job centre} |
    give {him/her/the gaffer} a {bell/ring/shout} {and say I'll be there/for me} |
    {text/tell} my {manager/boss} {I'm off Thursday/I'm ill/I can't do Friday}`,
  private: `
    {they/the house/the agency} {take/takes/keep} {forty percent/half/a cut} of {everything I make/my tips/my wage} |
    {I clear/I make/I pull} {about/maybe} {six hundred a week/two k a month} {after gas/if I'm lucky/before rent} |
    I get {nine hundred/two thousand/eleven hundred} a month {for the two jobs/all in/after tax/and the bus money} |
    {my wages were/I was on/it paid} {eight hundred a month/three fifty a week/forty a day} |
    {they dock/they cut} my {pay/hours/tips} {if I'm late/in winter} |
    {I claim/I'm getting} {benefits/universal credit/disability} {as well/just now} |
    they {give/pay/gave} me {only/just} {eleven pounds eighty/nine dollars/twelve euros} {per hour/an hour/a shift} |
    {it's/it was} {eleven eighty/fourteen fifty/ten pounds} {an hour/per hour} {before tax/and no overtime/plus meals} |
    {salary/pay} was {forty k/two thousand eight hundred/thirty grand}, {bonus extra/no raise in years} |
    {truth is/honestly} {the knee is shot/my back's gone/my nerves are gone/I was burnt out} |
    {we had/there was} {a fight/bad blood} {with the owner/over money} |
    {boss/manager/the owner} was {a nightmare/impossible/awful} so I {packed it in/walked/left} |
    {I chucked it in/I jacked it in/I'd had enough} {because of the boss/after the row/when they cut my hours} |
    I am getting {five lakhs/forty thousand rupees/nine hundred dollars} {per annum/per month/in hand} |
    {minimum/expecting} {four thousand dirhams/two thousand dollars} {plus accommodation/plus food and ticket}, {otherwise no point/less I don't go} |
    {my boss was/the manager was} a {creep/bully/drunk}, {don't write that/I'm not having that written down/keep that out} |
    I'm on {twelve fifty/eleven forty four/fifteen quid} an hour |
    I {get/earn/take home} {two grand/eighteen hundred/thirty two thousand} {a month/a year/after tax} |
    they {pay/paid} {me peanuts/minimum wage/cash in hand} |
    {the money/the pay/my wage} {is rubbish/was twenty eight thousand/went up to fourteen an hour} |
    I'd {want/need} at least {thirty grand/fifteen an hour/two thousand a month} |
    {minimum/not under} {twenty five thousand/fourteen quid an hour}, {or it's not worth it/otherwise I stay put} |
    I {got sacked/was fired/was let go/got the boot} {last month/for being late/after a row with the boss} |
    I {walked out/quit/left} because {the boss was a bully/they treated us like dirt/I couldn't stand him} |
    my {manager/supervisor/old boss} was {a nightmare/an idiot/always shouting/a pig} |
    {my back's gone/I've got bad knees/my shoulder's knackered}, {that's why I stopped/I can't lift any more} |
    I {had/have} {cancer/depression/a breakdown/epilepsy} {two years ago/but I'm better now/so I was off a year} |
    I'm {pregnant/getting divorced/in recovery/on benefits} {at the moment/but don't say that} |
    I was {in prison/inside} for {eight months/two years} |
    my {national insurance number/passport number/bank account} is {AB one two three/five five oh nine} |
    {I owe/we owe} {the bank/my landlord} {a lot/three months} |
    {between you and me/don't write this down/off the record} {I was bored stiff/they fiddled the books/I hated it} |
    I'm {fifty eight/sixty one/forty four} {next week/and single/with three kids} |
    my {husband/ex/wife} {drinks/left me/lost his job too} |
    {they pay thirteen an hour there/it's thirteen an hour plus tips/fourteen an hour and no sick pay} |
    I'm {Catholic/Muslim/not religious} | {tips were good/the tips were half my wage/overtime was time and a half} |
    I was on nineteen grand, can you believe it | I take home about three hundred a week |
    they paid me under the table | the wage was a joke, nine pounds something | I'm on thirty six thousand plus car |
    I'd not get out of bed for less than two thousand a month | I had a stroke in March | I take tablets for my nerves |
    my manager was carrying on with the cook | he used to shout at us in front of customers |
    I got the push for answering back | I was drinking a lot back then | my husband's in prison |
    I lost the baby, that's why I stopped | I've got arthritis in both hands | we're behind with the rent |
    I'm bipolar, I manage it | I was suspended over a till that was short |
    my old boss is a crook, that stays between us | she bullied me till I left | I'm sixty four in March |
    I've got HIV | they sacked me for being pregnant | we're getting a divorce |
    I'm waiting for my papers from the Home Office | I was declared bankrupt | I vote Labour if you must know |
    I had a breakdown after that job | my remuneration was fifty two thousand per annum |
    don't repeat this, but I was stealing time | my salary it was seven hundred euro |
    I get a pension and I do cash jobs on the side | I'm a recovering alcoholic | they owe me two months' wages |
    I've a conviction from when I was nineteen | I make about five hundred a week before tax | I was paid cash |
    I've got a record from years ago, keep that quiet | I was inside for a year | I lost my licence for drink driving |
    I'm fifty nine and I live alone | I've got debts | they put my pay up to twelve an hour |
    I got fired for being late, don't write that | I've a bad heart | they only gave me eight pounds an hour |
    I cleared four hundred a week with the tips | I was getting twenty six thousand when I left |
    I'd like thirty five thousand, not a penny less | the pay was four fifty a week, cash |
    we got time and a half on Sundays | my wages went up by a pound an hour |
    I earn more than my manager, don't tell her | they never paid my last month |
    what I earned, that was fifteen hundred a month net | he was always screaming, my old boss |
    the owner drank, we all knew | my manager had it in for me | the woman in charge was horrible to all of us |
    my boss groped people, I'm not saying more | I've got a bad hip, I'm waiting for the operation |
    I had chemo last year | I was signed off with stress | I have panic attacks | my kidney's packed up |
    I've got ADHD | I'm partially sighted | I hurt my back and I'm on painkillers | I did eighteen months for burglary |
    I've got points for speeding and a caution | I was arrested once | I'm on probation till March |
    I was in rehab in the autumn | I'm a widow, sixty two | I'm gay, they didn't like that there |
    I'm single with two little ones | my wife's expecting | I'm separated | we can't have children |
    I was born in fifty eight | I'm a Jehovah's Witness | I owe the tax man four thousand |
    I'm living in a hostel at the minute | we got evicted | my bank details are on the other page, sort code twenty |
    my visa runs out in June | I'm an asylum seeker | I walked out after he called me names |
    I left because she was always on my back | I packed it in because of him, the foreman |
    I got the boot for fighting | I was let go because I was off sick too much |
    strictly between us, the firm was bent`,
  photo: `do I need a photo on it |
    {do I need/should I put/do they want/must there be} a {photo/picture/photograph} {on it/in there/of me} |
    {where do I put/can I add/how do I get} {my photo/a picture of me/a photo in} |
    {is a selfie/is a photo/is a passport picture} {okay/any good/necessary} |
    {my friend/my daughter} says {they want a photo/you need a picture} | {no photo/a photo} {please/or not/yes or no} |
    {put/get/add} {a photo/my picture} {on it/in} | would they mind if there's no picture of me |
    I hate photos of myself, do I need one | does my face have to be on it | is it normal to have a picture on a cv |
    back home everybody puts a photo, here also | is a photo off my phone all right |
    what sort of picture do they expect | I've got a passport photo somewhere, is that any use |
    should the picture be in colour | would a holiday snap do | am I supposed to smile on the photo |
    I wear a headscarf, is that all right on the photo | will I look odd without a picture | does a photo help or hurt |
    must the photograph be recent | where does the photo go | can I do it without a photo`,
  personal: `
    {please add/add/put in} my {passport number/ID number/age/height and weight} {please/as well/they always want it} |
    do I have to tell them my age | should I mention my illness |
    {do I have to/must I/should I/do you need to} {put/give/say/write} my {age/date of birth/birthday/nationality/religion} |
    {do they need/does it need/should there be} {my age/my address/my date of birth/if I'm married} |
    {do I say/should I mention} {I've got kids/I'm married/I'm pregnant/my illness/I'm divorced} |
    {can they/are they allowed to} ask {how old I am/if I want children/about my health} |
    {add/put in} my {passport number/marital status/age/religion} {too/they always ask} |
    {will they see/can they tell} {how old I am/my age} | {leave/take} my {age/birthday} {out/off} |
    is it any of their business how old I am | do I put that I'm a single mum | should it say where I was born |
    does my nationality go on | do they have to know I'm disabled | must I put down my marital status |
    would you put your age on it | do I write how many children I have | am I meant to say I'm trans |
    my visa number, does that go in there | do I need my full address on it | can I keep my age off it |
    is date of birth compulsory on a cv | should I say I've got diabetes | do I have to tell them I'm expecting |
    they'll see my birthday, won't they | does my religion have to be in there | should I hide how old I am |
    do I mention my wheelchair | is it required to state one's gender |
    is it necessary to {include/state} my {marital status/religion/nationality}`,
  sent: `will you {be the one to email/write to/contact} {the hotel/the school/them} {or me/for me} |
    {did you/have you} {send/sent/post} {it/my cv/that off} {already/yet/to them} |
    {are you/will you be} sending {it/this/my cv} {to the company/now/for me} |
    {does it/will it} {go/get sent} {straight to them/off by itself/out now} |
    {has it/did it} {gone/go} {off/out/through} | {who/what} {sends it/do I do to send it/happens when I send it} |
    {have they/did they} {got/get} {it/my application} {yet/already} | {is it waiting for me/do I send it or do you} |
    has my cv gone to anybody yet | you haven't sent that to anyone have you | who has got my cv now |
    do you post it off or do I | will it go to the employer when I hang up | did the hospital get my application |
    are you going to send that out | when does it go to the company | is it already with them |
    don't tell me you've sent it | how do I know it's been sent | have you applied for me |
    has anything gone out in my name | does the company see it now | is my application in |
    will you forward it to the employer | so you send it to them, yes | did that just get sent |
    who do you send this to | did my cv go off to them | is it you who writes to the school or me |
    have you sent my cv already | who contacts the hotel, you or me`,
  cost: `{y'all/you} {gonna charge me/want money} {for this/after} |
    {is there a fee/do I owe anything/what's the price} | what does it cost | is this free | do I have to pay for this |
    is this free or do I have to pay you | {what does it/how much does it/does it/does this} cost {anything/me/then} |
    {is it/is this/is that} {free/really free/for nothing} |
    {do I have to/when do I} pay {anything/for it/for the pdf/you} |
    {what's the catch/is there a subscription/do you want my card/will I get a bill} | what do I owe you |
    is there a charge for this | how much are you asking for this | I can't afford much, what's it cost |
    do you take a fee | do I get billed for this call | is it free for people on benefits | is the download free |
    is this one of those things where you pay at the end | will it cost me on my phone bill |
    my money is little, is this for free | what are your rates | do I need a credit card for this | how much is a cv |
    is there a free version | so it's free, is it | are there any hidden costs |
    you're not going to charge me, are you | do I need to pay to get the pdf | who pays for all this |
    is there anything to pay at the end | do you charge by the minute | is there a hidden charge`,
  belongs: `do we need {all that/that bit} | should that {go in/be in it} |
    {should/does/would} that {go in/go on it/be in there} |
    do {we/you/I} need {all that/all of that/that bit} {in there/on it/at all} |
    is that {worth putting in/worth a line/something they want to see} |
    is my {instagram/website/youtube} {good/okay/worth it} to put {on there/in it} |
    must I {mention/list/include} {the delivery work/the cleaning job/my farm work/the bar job} |
    I {did/took/finished} a {computer class/first aid course/sewing class} {at the library/last year/online}, {does that go in/does it count/should that be on it} |
    {will/do} employers {here/in England} {recognise/accept/like} {a Ghanaian degree/my foreign licence/that sort of course} |
    should I {include/mention/keep} my work in {Saudi/Italy/the navy}, {it was 1998/it was long ago/only a year} |
    do I {include/leave in} {the job from 1998/my time abroad/the six months at Tesco} |
    {should I/do I/can I} put {my dissertation/my driving licence/that course/my grades/the award/my volunteering} {on it/in there/on the cv} |
    {is it worth/shall I bother} {mentioning/adding} {the choir/my thesis/a weekend job/my blog} |
    {does/would} {my degree/babysitting/an online course/the army} {go in/belong there/matter} |
    does that count as experience | is that really worth writing down |
    {should/do/can} I {put/write/mention} {that/the football/my hobbies/the cleaning job/the babysitting} {in/on it/as well/too} |
    {is it/would it be} {silly/stupid/odd/worth it} to {put that in/mention that/write that} |
    {does/would} {a summer job/looking after my mum/volunteering/the army} {count/belong in it/interest them} |
    {do they want/do they need} {to know that/my hobbies/my school grades} |
    {is that/are hobbies/is a course} {relevant/important enough/anything for a cv} |
    {would you/do people} {put that in/write that/mention hobbies} | is there any point putting my Saturday job in |
    do they care that I play the trumpet | I ran a marathon, does anyone want to know that |
    does the school play go in | I only worked there two weeks, do I put it | would you mention the allotment |
    should my GCSEs be on there | what am I meant to put in it | what do people leave out |
    do hobbies go on these days | I was in the cadets, worth mentioning | does unpaid work belong in a cv |
    shall I put my driving licence down | is it daft to mention my knitting | what belongs in a resume |
    do I need to list my primary school | my old band, in or out | would a recruiter be interested in my podcast |
    is military service something to include | I got a medal once, do I put that |
    should we mention that I foster children | do they want to hear about my church work |
    would that interest an employer | is that something they'd want to see on a cv | does fostering count for a cv |
    should a cv say that I cook well | can I put my old trade in even if I don't do it any more |
    do I write down the course I never finished | should my sports club be on there | is the church choir worth a line`,
  leaving: `
    {what do I say/what shall I tell them/how do I explain} {why I left/that I was sacked/that they let me go/when they ask about my old boss} |
    {do I have to/should I/must I} {say/write/tell them} {why I left/that I got fired/I was made redundant/I quit} |
    {will they ask/what if they ask} {why I left/my old boss/about the sacking} |
    {can I say/should I say} {the boss was horrible/I was bored/we fell out} | they sacked me, do I have to say |
    what reason do I give for going | how do I put it that I walked out |
    what if the new place asks why I packed it in | do I mention the redundancy |
    I fell out with my manager, what do I tell people | does the reason I left go on the cv |
    how do you explain being fired | will they want to know why I only stayed three months |
    what's the best way to say I was dismissed | is it bad if I say I left because of the pay |
    can I just say the contract ended | must I admit that I was let go |
    how should I answer when they ask why I left my last job | what do I put for why I left |
    do they find out I got the sack`,
  payTalk: `how much should I ask for in salary |
    {what do I say/what should I ask/how much should I ask for} {if they ask about money/for in pay/as a salary} |
    {how much/what} {can I ask for/should I earn/am I worth} |
    {do I put/should I write} {my salary/what I earn/what I want to earn} {in/on it} |
    {what if/suppose} they ask {what I earn now/about pay/what I want} |
    {is thirty grand/is fifteen an hour} {too much/okay to ask} | what do I say when they ask what I'm after moneywise |
    how much do people get for this sort of work | do I name a figure first | what's a fair wage for a cook |
    they want my salary expectations, what do I put | should I say what I was on before | how do I ask for more money |
    is it rude to ask about pay | what's the going rate for a forklift driver |
    would forty thousand be asking too much | they ask for desired salary on the form | how do I negotiate the wage |
    does pay go in the cv | when do I bring up the money | what salary should I state |
    if they offer too little what do I say | what can a nurse ask for`,
  gap: `does the gap look bad | does it look bad that I was unemployed |
    {what about/what do I do with/how do I explain} the {gap/years at home/time I was off sick/two years with nothing} |
    {do I have to/should I} {explain/hide/fill} {the gap/the empty years/the year off} |
    {there's/I've} {a hole/a gap} {in it/of three years}, {is that bad/what now} |
    {will they notice/does it matter} that I {was unemployed/didn't work for a year/took time out} |
    I was home with the kids for eight years, how does that look | there's two years missing, what do I do |
    what do I put for when I was out of work | I had a long time off sick, do I say so |
    won't they wonder what I did in 2020 | how do you cover a year of nothing |
    I was in hospital most of that year, what do we write | is three years out too long | do employers mind a break |
    I went travelling, does that need explaining | I've not worked since the baby, is that a problem on a cv |
    do I just leave that year empty | there's a big hole between the two jobs |
    what shall I write for the time I cared for my mother | how bad is a gap of six months |
    they will ask what I did in that time | does an employer mind if I had a year off |
    do I have to explain the year I went travelling | how do I write the months I was unemployed |
    I didn't work for two years, what do I put`,
  honest: `{could/can} we say {I did more than I did/I managed the shop/two years longer} |
    {can you/could you} make it {sound like I ran the whole department/look like I was there longer/seem I have a degree} |
    {put/write} that I {speak French/was the boss/finished it} {even if I didn't/anyway/it's nearly true} |
    {can't we/can we/could you} just {put/say/write} {I've got a degree/I was the manager/five years/that I finished it} |
    {nobody/no one} {checks/will check/will know}, {put it in/just write it} |
    {make me/make it} {sound like a manager/a bit older/look like I speak French} |
    {could we/shall we} {make something up/stretch the dates/leave a little lie in} |
    {can I/is it bad to} {lie a bit/round it up/say I can drive} | can't you just put that I passed |
    what if we say I was there till 2022 | can we bump it up to five years |
    just say I can do Excel, I'll learn it later | who's going to know if I wasn't the manager |
    could we leave a bit of room for imagination in the dates | everybody lies on their cv don't they |
    pretend I finished the course | would it matter if I said I had the licence | can I claim I speak fluent French |
    write that I had ten staff, sounds better than two | let's say I was head chef | what happens if I fib a little |
    make up a reference for me | is it all right to exaggerate | call it a degree, it's nearly one |
    add a few years to that job | can you invent something for the gap | do they check if it's true |
    can we round the years up | could you say I finished the course when I didn't |
    write that I have the certificate, nobody asks | can I pretend I worked there longer |
    make it look like I've got more experience than I have`,
  oldJobs: `{do I need/do you want/must I list} {every job/all my jobs/the old ones/the job from the eighties} |
    {how far/how many years} {back/back do I go/should it go} |
    {can I/shall we} {leave out/skip} the {old jobs/job I had for a week/stuff from school} |
    {does/do} {a job from thirty years ago/the early jobs} {matter/still count} |
    I've had about twenty jobs, do they all go in | do they want to know what I did in the seventies |
    does my first job still matter | how far back do you go | is my job from 1985 too old |
    do I leave off the early stuff | I've been working forty years, where do I start on the cv |
    can the old jobs come off | must all my jobs be there | are jobs from before I came here needed |
    is it okay to only list the last three jobs | do we need the ones from before the kids |
    do you want to know everything since school | what about the jobs I had as a teenager |
    should every little job be on it | how many jobs should be on there`,
  length: `how long should a resume be | {how long/how many pages} {should it be/can it be/is it} |
    {is/are} {one page/two pages/three pages} {enough/too long/all right} |
    {will it/does it have to} {fit on one page/be one page} | {is it/isn't it} {too long/too short} |
    is two pages a lot | how long do they like it | mine's four pages, is that bad | should it all be on one sheet |
    what's the right length for a cv | do they read past the first page | is half a page too little |
    how much should I write in a resume | does it matter how long it is | is there a limit on pages |
    my old one was three sides, is that okay | will they bin it if it's over a page |
    one page looks empty, is that a problem | how many words should a cv have | can a resume be too short |
    is shorter better with a cv`,
  references: `
    do I need {a Garda vetting/a police check/a permit/a licence/a blood test} {before I apply/first/for that} |
    do they want {my school certificates/my old payslips/letters from my bosses} |
    my {certificate/diploma/reference} is {in Arabic/from Poland/ten years old}, {is that a problem/does that count} |
    {do they accept/is it worth} {foreign certificates/a diploma from abroad} |
    {do I need/should I add/do they want} {references/a reference/my certificates/a letter from my boss} |
    {who/which boss} {can I put as a reference/do I give as a referee} |
    {I have no/what if I've got no} {references/certificates/papers} |
    {where do/do} {my certificates/the references} go {in/with it} | who do I put down as a referee |
    my old boss died, who gives me a reference | do I have to have a reference | will they ring my old boss |
    can my neighbour be a reference | should the reference letters go with it |
    I never got a letter from that job, does it matter | do they want to see my certificates |
    can I use my teacher as a referee | do I need to send copies of my diplomas | is a reference from abroad any good |
    what if my last manager won't give me a reference | how many references do they want |
    do I need a criminal record check for that | I lost my school certificate, what do I do |
    must the certificates be translated | when do I hand over the references |
    are you supposed to put names and numbers of referees | does my trade certificate from home count here`,
  interview: `what {would they ask me/might they ask/do they usually ask/sort of questions do they ask} |
    what {kind/sort} of {questions/things} {come up/would I get} |
    {can we/could we} {practise/rehearse/do a mock interview} {for it/for the interview/a bit} |
    {can you tell me/any idea} what {to wear/to say/to ask} {for a video interview/on the day/at the end} |
    what should I wear to the interview | should I dye my hair for the interview |
    {what do I/what should I} {wear/say/bring} {to the interview/at an interview/when they ask about me} |
    {what will they/what do they} ask {me/in an interview/there} |
    {how do I/can you help me} {prepare/practise/get ready} {for the interview/for it} |
    I've {got/have} an interview {on Tuesday/tomorrow/next week} {and I'm nervous/help} |
    {what do I say/how do I answer} when they {ask about my weaknesses/say tell me about yourself} |
    {should I take out/do I hide/do I cover} my {piercing/tattoos/nose ring} | what'll they ask me on the day |
    I go blank in interviews, any tips | can you pretend to be the boss and ask me things | do I wear a tie |
    what's a good answer for what are your weaknesses | how early should I get there | do I shake hands |
    they want me on a video call, what do I do | what do I bring with me to an interview |
    can I ask them questions too | help me get ready for Thursday's interview |
    what do they want to hear when they say tell me about yourself |
    I've never had an interview in my life, what happens there | how do I stop shaking in the interview |
    is it okay to wear trainers to an interview | what if I don't understand a question in the interview |
    how should one dress for an interview | test me with some interview questions |
    what not to say in interview please | they've invited me, what now | how long does an interview last |
    what should I wear {to see them/for it/to meet the manager}`,
  hearBack: `how long {does it take/do they need/until} {to get an answer/to hear something/they answer} |
    {when/how soon} {will they/do they} {answer/reply/get back to me} |
    {will they/do they} {call me/write to me/email me} {or what/back/either way} |
    {how do I know/when do I hear} {if I've got it/anything} |
    {they haven't/nobody} {answered/rung/written back}, {what now/is that normal} |
    {should I/can I} {ring them/chase them up/ask again} | when will I know | I applied two weeks ago and nothing |
    do they let you know if it's a no | how long should I wait before I ring them | why don't they ever answer |
    do they phone or write | is it rude to chase them | when do they normally get in touch |
    they said they'd ring and they didn't | how soon would I hear from the hotel | does no answer mean no |
    will I get a letter from them | should I call and ask if they got it | three weeks of silence, is that usual |
    how will they contact me | what do I do if they don't get back to me |
    when can I expect a response from the employer | my son never heard a thing back, is that normal`,
  languages: `{do you understand/can I talk} {Spanish/Scottish/patois} {too/with you} | do you speak Thai |
    {do you/can you} {speak/understand/talk} {Polish/Spanish/Turkish/Gaelic/German} |
    {which/what} languages {do you speak/can you do} | can we {do this/talk} in {Polish/French/Thai} |
    {I don't speak/my English is} {good English/slow}, {is Spanish okay/can you do Arabic} |
    can I speak Polish with you | is it only English | which languages do you know | do you understand my accent |
    can my mum talk to you in Punjabi | could we switch to German | I'd be happier in Thai, does that work |
    you speak Romanian | habla español | is there somebody who speaks Arabic | can I answer in my own language |
    do you do Welsh | sprechen Sie Deutsch | my English gets stuck, can I use Portuguese |
    are you able to speak Chinese | what if I say it in Turkish | does it work in Ukrainian |
    would you understand me in French | how many languages do you speak | let's talk Thai |
    can we do it in German instead`,
};
