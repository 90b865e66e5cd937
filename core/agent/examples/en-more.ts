// What people say to her in the middle of their day: orders in their own words, and their questions about applying.
export const englishMore = {
  answer: `I hold the lollipop outside the primary school | I'm a signaller on the railway, so I keep the trains apart | I tune pianos, churches mainly and a few pubs |
    tattoos, eleven years, black and grey mostly | I clean windows, my own round, about two hundred houses | I was a prison officer on the vulnerable wing |
    I embalm and I drive the hearse, somebody has to | I do the lights for the theatre, up the ladder half the night | fishmonger, I fillet and I serve | we catch rats, basically |
    I trained as a radiographer in Madrid | I'm a paralegal, conveyancing | I climb wind turbines and grease the bearings | lifeguard at the lido every summer since sixth form |
    I groom dogs, poodles are the worst | I'm what you'd call a jack of all trades at a caravan park | crane operator, tower cranes, forty metres up | I deal blackjack at the casino |
    I interpret for deaf people at the hospital | I run a small farm shop with my wife | upholsterer, I do sofas and the odd boat | I'm a speech therapist, children under seven |
    I worked the lathe and later the CNC | I sit in the control room and watch the pumps | claims handler, storm damage, car crashes, all that | I grade eggs | I sweep chimneys |
    I drive a taxi, the black cab, I did the knowledge | I'm a postdoc, protein chemistry, it's a bit niche | I teach refugees to read and write | I'm a glazier, shop fronts mostly |
    I was in the navy, engine room, twelve years | I'm an estate manager, sounds grand, it's boilers and bins | I worked the fish market, start at two in the morning |
    I make dentures, tiny files and a lot of wax | I'm the one who reads your gas meter | I brew beer, four thousand litres a batch | I sold insurance door to door, hated the stairs |
    I put solar panels on roofs | I'm an au pair with a family in Surrey | I was a stay at home dad and did the odd translation | I train guide dogs | I draw maps for the water board |
    I do purchasing for a chain of garden centres | quality inspector, I measure parts and reject the bad ones | I worked on a cruise ship, cabins then the restaurant |
    I answer the nine nine nine calls | I'm a stonemason, the cathedral took us three years | I look after the elephants and the tapirs | I was the church organist | I run the parish office |
    I cook for a nursery so it's sixty little lunches, no nuts | I do nails and I rent a chair | data analyst, mostly SQL, mostly for the marketing people | I design packaging, crisps and cat food |
    I mend phones, screens and batteries, in a kiosk at the station | I am machine operator, plastic bottles | in Ghana I taught physics | I bind books by hand |
    I work as a porter so I push beds and bodies, sorry, it's true | I was a buyer for ladies' shoes | I was seconded to the Lisbon office | I do the accounts payable |

    I was asked to look after the new wing when it opened | it fell to me to ring the families | I had the keys and the alarm code | anything with the rota came to me |
    I signed off the timesheets | I was responsible for the safe running of the plant | I'd hand out the jobs in the morning and check them at night | nothing left the shop without me seeing it |
    I held the budget for training | I wrote up every accident | I ordered for the whole site, from gloves to gravel | I chaired the safety committee | I kept an eye on the juniors |
    my job was making sure the lorries didn't leave empty | I opened the post and passed it on | I read the meters and sent in the numbers | I booked the interpreters | I cancelled the bad contracts |
    I moved patients between wards | I removed asbestos, with the suit and the mask | I designed the window displays | I searched bags at the airport | I checked cvs for an agency |
    I read stories to the little ones every afternoon | I showed tourists round the castle | I wrote the letters to the parents | I downloaded the readings each night and made a chart |
    I cut the meetings from an hour to twenty minutes | I replaced the old pumps one at a time | I shortened the route so we saved diesel | I simplified the forms so people could fill them in |
    I corrected exam papers for the board | I edited the parish magazine | I printed the wristbands for the festival | I saved a man from drowning once, at work | I changed the filters every Friday |
    I explained the bills to old people | I helped folk with their job applications at the library | I planned the funerals with the families | I put together the packs for new mothers |
    I took the minutes | I undid the mess the last person left | I moved the archive to the new building, nine hundred boxes | I booked the bands and looked after them on the night |

    the drop out rate halved | we went from two stars to four | refunds went from thirty a month to about four | it cut the electric bill by a quarter | the waiting room was empty by five for once |
    seventy per cent of them found a job | we got the contract again | the fire officer had nothing to say, first time ever | they rolled it out to all nine branches |
    it paid for itself in six months | we finished under budget | we beat last year by eleven percent | the kids' reading went up a whole level | fewer falls, a lot fewer |
    I got employee of the month twice | the machine hardly ever stopped after that | no more double bookings | people started turning up on time | my boss took the credit but it was my idea |
    we sold out three nights running | a lot less shouting in the yard | the auditor gave us a clean report | she walked again, that was the result | the garden won a silver medal |
    the phone stopped ringing off the hook | turnover doubled in two years | the queue used to go out the door and now it doesn't | hardly anybody leaves now, before it was one a month |
    we raised nine thousand pounds for the hospice | not much changed to be fair but people were calmer | all of them passed | the tills balanced every night |
    the customer signed for another three years | it saved me walking up and down all day | it was a flop, but we learned from it | well the plants lived | three hundred new members by Easter |
    scrap went from eight percent to two | deliveries got there a day sooner | we didn't lose a single lamb that spring | the complaints line went quiet | it got into the local paper |

    take the Christmas rush, we had every order out by the twenty third | take the second shop, I opened that one on my own | the first contract we finished a month early | take my last year there, we doubled the bookings |
    say a table of ten walks in, I'd sort that without the manager | for example there was this leak on a Sunday and I fixed it | there was one time the power went and I kept everybody calm |
    once the whole delivery was wrong and I rang round till I had it right | one lad couldn't read so I drew him the steps | the oven broke on Mother's Day and I borrowed one from the pub |
    a customer was screaming at the new girl so I stepped in | we were two people short and still got it done | I noticed the numbers didn't add up and told my boss |
    the old way was all on paper so I made a spreadsheet | nobody knew who had which key, so I hung up a board | the parents kept forgetting so I sent them a text on Thursdays |
    what happened was the supplier went bust and I found us another one | I asked the customers what they wanted, simple as that | I swapped two shifts round and the problem was gone |
    there'd been a lot of thefts, I moved the perfume behind the counter | I stayed late and did it by hand | I rang every one of them myself | I sat down with her and we went through it step by step |

    give or take fifty | a good two hundred | getting on for a thousand | seven days out of ten | one in five | a couple of dozen | more than I can count, say five hundred | sixty to eighty, depends on the weather |
    eleven point five | forty tonnes a day | nine hectares | sixteen beds | a fleet of twenty two vans | three floors and a basement | four hundred square metres | twelve hour shifts, four of them |
    half a million a year went through my hands | seven thousand a week in takings | about a third of it was online | two, sometimes three | every other Thursday | eight till late | once in a blue moon |
    thirty two kids in the class | six lines and I ran two of them | a thousand meals a day for the festival | nine countries | tens of thousands, it was a big airport | only the one | zero |
    I had four direct reports | we were a crew of seven, one woman, me | me and whoever the agency sent | there was a manager above me and nobody under | a student on Saturdays |
    six nurses, two carers and a very good cleaner | I worked alone but with the drivers every day | the two brothers who owned it and me | it was a team of twelve spread over four countries |

    from when I left school till the factory shut | I started the week after the Olympics | autumn 2016 until covid | it'll be nine years in February | two winters | since the spring of last year |
    I left in the October | seventy nine to eighty six | between 2010 and 2013, then again from 2018 | it was the year of the big flood, 2007 | just the summer | six weeks, it was a cover job |
    March 2020, great timing | till my daughter was born | I've been there three months | eighteen months, with a break in the middle | the whole of the nineties | I finish there at the end of May |
    from the first of September | I did that until I emigrated | about a year and a half, then they moved | I'm still there, two days a week | until the contract ran out |

    a theodolite, tape and a lot of patience | the big Heidelberg press | a defibrillator, thank God never used | scalpel, clamps, suction | Salesforce and a headset | SPSS and R |
    an iPad for the orders | pressure washer, squeegee, poles | Ableton and a decent pair of headphones | a chainsaw and a winch | the usual, computer, phone, printer | sewing machine, overlocker, steam iron |
    we had a system called Opera | SAP for the stock and our own thing for the rest | Jira, Git, far too many meetings | a whiteboard | a loom, actually, a real one | my van and a set of rods |
    a refractometer | the tachograph and a paper map, I'm old school | gloves, apron, visor | Word I can do, Excel not so much | a sack truck and my back | two radios and a whistle | QuickBooks, I taught myself |
    just a knife and a chopping board | a camera, two lenses, a tripod | Moodle and Zoom during lockdown | the X ray machine and the old ultrasound | I used a cherry picker, I'm ticketed for it |

    I've got a teaching certificate from Jamaica | I did two years of law and stopped | a master's in public health | level three childcare | I've my safe pass and manual handling | GCSEs, five of them |
    I did night school for my maths | I'm a time served fitter | my PhD was on river fish | I got my gas ticket last year | I'm registered with the nursing council | no certificates, I learned by watching |
    lorry licence and the hazardous goods one | a course in sign language, level two | I'm halfway through an accounting course | the lifeguard badge, bronze | a certificate in beekeeping, believe it or not |
    I retrained at forty five | I went to catering college in Cork | I left school at fifteen | I have the SIA licence | I got a distinction | I did my exams in Bulgaria, they recognised them here |
    Welsh first, then English | I speak Tagalog, English and kitchen Spanish | my Arabic is fluent, I write it too | I understand Hindi but I answer in English | enough French to order parts | Twi and English |
    I sign a bit | Russian from school, rusty | I did the tours in Italian | bilingual, my mum's from Lyon | Cantonese with the customers, Mandarin with the boss | I read Latin, not that it helps |

    at a tannery outside Porto | a little school in the hills | the Royal Infirmary, ward twelve | it was called Bluebird Travel | for the council, parks department | on the rigs, out of Aberdeen |
    the family firm, my uncle's | at a start up that no longer exists | a petrol station on the A9 | in the laundry of a big hotel | at the embassy in Accra | in people's homes, all over town |
    for three different agencies | on the top floor of a department store | for a charity that helps homeless people | a abattoir near Carlisle | in an open office with sixty others | a call centre for a bank, in Manila |
    it was a family with four boys | a seed company | the refinery | the port authority | in the print room at the university |

    I like it when people leave happier than they came | I'm good with nervous animals | I don't panic, that's my thing | people say I'm patient | I can do three things at once | I'm never ill |
    I'm tidy, ask anyone | I pick things up quickly | I get on with awkward people | I'm a morning person so I took the earlies | I'm proud of the playground, we built that | I can carry forty kilos |
    I notice when something's off | I'm the quiet one who gets it done | I'm strong on detail, weak on small talk | I'm punctual, my father was a station master | they call me when nobody else can fix it |
    I play the accordion, if that counts | I coach the under twelves | I sing in a choir on Wednesdays | I bake for the school fair | I keep pigeons | I read a lot, history mostly | I volunteer for the lifeboat |
    I'm treasurer of the allotment society | I help at the mosque on Fridays | I'm learning the drums | I run, half marathons | chess, and I mend old radios |

    the lease ran out so they shut the shop | they moved production to Slovakia | my contract was for a year | we moved house | I wanted to learn something new | it was seasonal | the project had come to an end |
    I wanted more responsibility | the firm was taken over and my post went | I went back to college | to be nearer my parents | there was nowhere left to go up to |

    yes, for the last four years | yeah, on and off | I have, in my first job | yes but only as a stand in | no, somebody else had the budget | not as such, but I trained people | never, I always worked on my own |
    no, we had a specialist for that | yeah, all the time | yes, with a colleague from finance | only when the boss was on holiday | I did it once | a bit, yes, at college | no, I was the one being trained |
    it varied, some days none, some days ten | I can't give you an exact figure, maybe a hundred | I'd have to guess, twenty or so | no idea exactly, but it was more than the others | too many to count |
    um, so, I was sort of the go between for the drivers and the office | well, you see, I had the little ones in the morning and the big ones after lunch |
    like, I did the stories and the posts and answered the comments | honestly, it was mainly lifting | right, so there's the kiln, and I load it and I watch the temperature |
    basically I stop people from doing something stupid with electricity | I would describe my role as supporting the head of department in all administrative matters |
    mostly I sit with them and listen | I was entrusted with the archive | my duties comprised the supervision of examinations | I did whatever needed doing | bit of this bit of that, mostly the boats |
    it's not glamorous, I empty the bins at the airport | you'd be surprised how much paperwork there is with sheep | all day on my knees, that's tiling for you | I work with my wife, she cuts and I sew |
    I make the cheese, turn it, wash it, wait | we had to wear a hairnet and we weren't allowed to talk | when the bell goes I'm in charge of the gate | I was there for the mothers, before and after |
    I talk to farmers about drains | I count bats for the council | I make sure nobody parks in front of the ambulances | I do what the foreman says and a bit more | then I load the van, then I drive, then I unload the van |
    the first line of the form was always wrong so I changed the form | the second line was mine, bottling | the last part was the hardest, the inspection | the one on the high street | the profile of the road, that's what I measured |
    we are just four | we're only a small team, five with the owner | there's just the one of us on nights | we are three brothers and we share it | it's only women there, about nine |
    I kept the accounts for a vet, that's all I did for ten years | we turned over ninety thousand a month | I collected the rents, about forty thousand a month | the budget was tight, two hundred a week for food |
    I'm a plumber | I'm an optician | I'm a stagehand | I'm a nurse on the kidney ward | I'm a baker, bread not cakes | teaching assistant, year four | electrician, shops and offices | porter at a fruit market |
    a hospital in the north of Spain | a hotel by the sea | the depot in Crewe | with the Red Cross in Nairobi | I'm in a paint factory, I mix the colours |
    in Oslo | near Swindon, on the industrial estate | Boots | a place that makes doors |
    I speak good Spanish but my Dutch is poor | my writing's better than my speaking, in French anyway | I read the plans and tell the others what to build |
    I had the whole of the south, four hundred customers | we lost one customer and won six | I bring the lambs in when it snows | the drivers trusted me, so they told me when something was wrong |
    the doctor said what he needed and I had it ready | I counted the money and took it to the bank | I wash dogs, I clip their claws and I calm the owners down | I hung the paintings and lit them |
    we made masks when the pandemic came | I was on the door, tickets and coats | I brought the tea round, and that's how I got to know everybody | I took the photos for the catalogue | we had a photo studio in the cellar |
    I wrote the cost sheet for every job | they paid the invoices late so I started phoning them | I checked references for new tenants | I interviewed people for the census | I gave interviews for the club |
    I got a letter of thanks from the mayor | the length of the pool, twice an hour, checking | I speak to suppliers in English and to the boss in Turkish | I looked into the gaps in the stock list and found the reason |
    the meetings were at seven so I made the coffee at ten to | I showed the film crews where they could park | I designed the new uniforms with a tailor | we shortened the waiting time at the desk |
    we worked in the dark sometimes, with head torches | I helped my uncle on his stall | so the parcels come in, I scan them, they go on the belt | I press trousers, hundreds of them | I was the hands and my partner was the mouth |
    we'd fill twelve skips a week | I used to get forty children across that road before nine | they all wanted me on their shift | I can reverse an artic into anything | it was me who found the leak in the roof |
    put down in the resume that I speak Welsh | write in my cv that I've got the scaffolding ticket | put in the cv I've a diploma in catering | write it in my cv, I ran the canteen |
    I drive the minibus for the day centre | I drive a snow plough in winter and a sweeper in summer | I steer the ferry, back and forth, twelve crossings | I drove the mobile library round the villages |
    I drive, my mate navigates | I run the cable car | I have a boat licence | I've got a licence for the big diggers | I have a diploma in catering |
    the shop took nine thousand on a good Saturday | we charged forty pounds a lesson | a loaf was two pounds eighty and we sold four hundred | I saved them eleven hundred a month on electricity | our budget was fifteen thousand a year |
    the project cost two million and we stayed under | the foreman and I planned the week on Mondays | my boss was good, he let me run the workshop | my manager asked me to train the others | I was a single point of contact for six schools |
    I worked with prisoners, I taught them carpentry | I nurse people after operations, hips and knees mostly | I worked in a rehab clinic, nights | I advised people who had debts | I helped asylum seekers with their forms | I counselled couples |
    I looked after a lady of ninety, lived in | I ran the payroll for the whole group | I gave out the wages on Fridays | we trained midwives in three villages |
    we saved the trust a few thousand pounds on bandages alone | that saved the company four thousand a year | we saved about six hundred pounds a month on fuel | the switch saved us ten thousand dollars in the first year |
    we brought in twelve thousand pounds at the summer fair | we lost two thousand pounds of stock a year before that, after that nearly nothing | I got the supplier down by three thousand euros | costs fell by a thousand pounds per month |
    we made eighty thousand pounds more than the year before | I raised five thousand for the new roof | we cut seven thousand a year off the phone bill | overtime cost them twenty thousand per annum and I got it to five |
    I found nine thousand pounds in unpaid invoices | we collected three hundred pounds a day in the tins | the new boiler saved eleven hundred pounds a winter | sales were six thousand a week when I came and nine when I left |
    I drive people to their hospital appointments | I drive the lambs to market | I drive the Northern line, five days out of seven | I used to drive a milk float | I drive the number nine, mostly schoolchildren and shoppers |
    {bookings, phone calls, invoices/rotas, holidays, sick notes/filing, letters, the post} | {appointments, prescriptions and the phone/meetings, minutes, travel/diaries, visitors, parking permits} | {orders, returns, stock/school runs, lunches, homework/check-ins, keys, complaints} |
    {appointments mostly, and the repeat prescriptions/appointments, referrals, letters to patients} | {forms, scanning, appointments/reminders, recalls, waiting lists} | {the dentist's diary and the reminder calls/patients' appointments, about sixty a day} | {typing, forms, phones/recalls for the flu jab, that sort of thing}`,
  correction: `no, it was Hull, not Hythe | wait, I've told you a lie, it was 2014 | sorry, I meant kilos | actually it was the other nursery | no love, sixteen, one six | I said porter, not reporter |
    I meant per week, not per day | that was before, now it's seven | hang on, I've mixed up two jobs there | it wasn't me who started it, I joined later | one correction, it was the night shift |
    almost right, it was my sister's shop not mine | no, not the whole hospital, only our ward | I should've said assistant manager | sorry, my mistake, two years not three | let me correct that, it was in May |
    you've got the town wrong | and don't forget I did the wages too | oh, and there was a van as well | I left out the bit about the training | one thing's missing, I also drove | the name's Kowalska, with an a |
    you wrote sixty, I said sixteen | not lambs, lamps, I sold lamps | it's a hospice, not a hospital | the other way about, I trained him | no it closed in June, I left in April | well, not every day, most days |
    change that to about thirty | he was my colleague, not my boss | apologies, the correct figure is four hundred and twelve | nearly, except there were three of us | not since, until 2015 | it's not Tesco it was the Co-op |
    that's right apart from the year | yes, only it was called something else then | I was a bit off there, more like five | you put manager, I was only deputy | no no, I fixed them, I didn't sell them |
    no sorry I am saying fifty, five zero | actually, come to think of it, there were two | make that a dozen | oops, wrong company, that was the one before | I meant to say Thursday nights |
    no, just the two of them | no, only the evening ones | no I'm not the boss, I'm one of the drivers | no dear, I'm the cook, we are only four | nope, just the kitchen, not the bar | no, I'm not a nurse, I'm a carer |
    no, we were just six, the others came later | nah, only the small van | no, not the manager, we're all the same there | no, just me, my brother left | no wait, I'm not a teacher, I only assist | no pet, three rooms, not three floors |
    just the mornings, not the whole day | only the Saturday, sorry | no, it's only us two, there's no boss | no I said just under forty | well no, more the planning than the driving | no, not her, the other sister |
    it's me that did it, not my boss | no, the lads did that, I did the books |
    {managed/led} is {too strong, I helped/putting it too high, say I assisted} | {ran's/organised is} a bit {strong, put looked after/grand, say I pitched in} | {expert's/fluent is} a bit much, {say I know the basics/put conversational} |
    that's {laying it on, I only covered/a bit much, I just filled in} for her | say I {stood in/helped out/supported} instead |
    {manager's a bit much, I was the deputy/supervises is a bit much, she only asks me things/in charge is a bit much} | {just say I look after it/say I share it with Jo/say I do it now and then/better say I take turns} | {say I mind the shop, not run it/say I answer it, I don't manage it}`,
  no: `no, that isn't me at all | you've twisted my words | I don't recognise that | no, you've made that up | that's the wrong end of the stick | no, please don't keep that one |
    it's wrong, all of it | that's not how I meant it | nah mate that's off | I'm afraid that is incorrect | no no, that's somebody else's story | that's completely wrong | where did that come from, I never said it |
    no, I don't want it put like that | not correct please | hmm, no, that's not it | I didn't mean it that way | don't put that | you've misunderstood me there |
    that makes no sense, I didn't say that | sorry but no | that's not the truth | I'd be lying if I said yes to that | no, that's too much, it wasn't like that`,
  repeat: `what was that last bit again | sorry, my head was somewhere else, what did you ask | run that by me again | say that one more time would you | I beg your pardon | you what |
    didn't hear you, a lorry went by, what was it | can I hear the question again | would you mind repeating that | what did you just ask me | sorry I lost you, what was the question |
    eh | please say again the question | I only heard half of that | what was it you wanted to know | read me the question again | could I have that once more | I forgot what you asked |
    repeat | what did you say after the team bit | tell me the question again, I was away with the fairies`,
  later: `I'd need my diary for that | come back to me on that one | it's gone, I can't think | can we do an easier one first | I'll sleep on it | leave that one for now | ask my wife, she'd know, I don't |
    haven't the foggiest | not a clue mate | that was years ago, I couldn't tell you | I don't want to answer that today | I'd have to count them, later maybe | it'll come to me, go on to the next |
    let's park that | can we get to that another day | I have no recollection of that | hmm pass | I do not know this, next please | no idea, sorry | I've never kept count | can I think about that overnight |
    I'd rather do that one when I've got my papers | next one, this one's too hard | I don't know what the figure was | I'm blank | move on, nothing to tell there | leave it open, I'll find out |
    god knows | your guess is as good as mine | I never paid attention to that | let's do that one last | can't answer that off the cuff | I'd only be making it up, next | can we try a different question |
    I can't say right now | not sure, ask me another time | dunno really | I'd not know where to start, next one | not a scooby | couldn't say | we never kept a record of that | I don't have the details to hand | no idea, the office did that |
    that's a hard one, leave it for now | I don't know yet | my memory's shocking, next | I'd rather move on to the next one | search me, ask another`,
  wait: `hold your horses | one tick | let me put my glasses on | I've got it written down somewhere, wait | hang on, let me turn the radio off | give me a chance to think | ooh, let me see now | bear with, I'm just parking |
    one moment, I must find the certificate | let me work it out | wait there, don't go | just a mo | I need to sit down first, one second | can you hold a minute, there's a customer | ehm, how to say | let me count |
    shush a second, I'm thinking | stay on the line please | hang fire | the pot's boiling over, one sec | I'm just looking it up | let me ask my daughter, wait | wait, my phone is dying, I get the charger |
    I'll have to put you down a second | hang on, I'm nearly there | two secs, signing for a parcel | hold on while I find the letter | let me think how to say that | wait please, I am thinking in my language first |
    sorry, I dropped the phone | hold on, the cat's on the keyboard | let me have a think | one second, there's someone knocking | sorry, that's my other phone, one sec | I need a minute to think about that | don't go, I'm getting my papers | wait, where did I put that list`,
  others: `Ellie, it's your turn to feed the hamster | I'll have the chips, no vinegar | who wants the last sausage | have you washed your hands | mind your head there | oi, that's my seat |
    can you pass me the spanner | no, the left one, your other left | where's your brother got to | return to Crewe please | how much are the tomatoes | can I get past, ta | he's in the bath, ring later |
    not with your mouth full | did the post come | put the bins out will you | five minutes, then we leave | Mo, table nine wants the bill | you can't park there | look both ways, hold my hand |
    what's up doc, no, not you, the vet's here | leave your sister's hair alone | is anybody sitting here | two sugars for me | stop pulling the lead | did you lock the back door |
    it's behind the toaster | come and say hello to your auntie | are we having fish tonight | that's four pounds change | give grandad his glasses back | who left the gate open, the sheep are out |
    get your feet off the table | I told you, ask your mother | can I have a bag please | this floor please, thanks | hey, the lights are green, go | have you got your key | hello puss, are you hungry |
    Janet, the doctor will see you now | the lift's broken, take the stairs | let go of the cat's tail | next stop's ours | sorry madam, we shut at six | has anyone seen my other shoe | Kwame, come down and eat |
    it's for you, it's your mum | careful, wet floor | no ball games in the house | what did the teacher say | I'll pay, put your purse away | happy birthday Grandma | is this milk off | turn left here |
    are the nappies in the cupboard | sit down and eat | three teas and a scone please | that was the milkman | turn the lights off upstairs | Dave, the blue one, not the red one | did you see the match last night mate | catch you tomorrow Stu |
    I said no crisps | a single to Leeds please`,
  trouble: `you sound like you're underwater | your voice keeps coming and going | nothing happens when I press it | it's frozen again | I keep getting cut off | my mic's playing up | there's a horrible noise on the line |
    you're talking over me | I can't get a word in | let me finish my sentence | you've asked me that three times now | you don't listen | could you turn yourself up | it's too quick for me, slow down |
    I can't hear a thing | the screen's gone blank | the sound's gone | I've no signal in here | you keep interrupting | this thing's rubbish | that's driving me mad | please talk more slowly | you went silent |
    I just told you that | I'd prefer to write, my throat hurts | it hangs | can't I just type | everything you say comes twice | your sound is very low | we've been over this already | it keeps crashing | you got cut off there |
    can you speak a bit louder | I told you that a minute ago | why do you ask me the same thing again | you go too slow | let me talk | speak slower please, I can't follow`,
  hello: `anyone home | hello, is that Odalie | morning love | hello, it's Derek here | can you hear me all right | is it on | hello, am I through | good day to you | evening all | hi, it's me, from yesterday |
    you there | testing, testing | hey Odalie | does it hear me | is somebody there | yoo hoo | hello, my name is Fatima | am I connected | are we live | howdy | hello again | I'm on the phone now, can you hear me | afternoon |
    hello, Mary speaking | hi, it's Tom here | hello, are you there | you there, Odalie`,
  feelings: `I could cry | I've had nothing but rejections | I feel useless | it knocks your confidence, doesn't it | I'm dreading this | I'm over the moon | I feel a bit lost to be honest | my nerves are in bits |
    I miss my old workmates | I hate being out of work | I feel like a failure | it's so disheartening | I'm embarrassed to talk about it | everything's changed so fast, it scares me | I'm worn out |
    I don't like blowing my own trumpet | I get flustered when people ask me things | I'm really excited actually | that gives me hope | I'm sorry, I'm getting emotional | nobody ever asked me that before, I'm touched |
    I'm at the end of my tether | I'm lonely since I stopped working | it's all too much today | I am ashamed of my bad English | I'm ready to give up | I feel so much better now | I'm angry about how it ended | I can't sleep for worry |
    I was let down badly and it still hurts | it's hard when nobody writes back | I get a lump in my throat when I think of that place | my stomach's in knots | I feel old when I see those adverts | oh, this is painful |
    it makes me miserable being at home all day | I feel small when I talk about work | this is difficult, I'm not a talker | I'm proud but I can't say it | I've lost my confidence | it was a lovely time, I miss it | I feel good about this |
    I miss that place something rotten | I get so worked up about interviews | I hate adverts, they make me feel thick | I'm really stressed at the moment | I was heartbroken when it closed | I'm just tired of it all |
    I feel like nobody needs me | it upsets me to think about it | I'm so relieved | it's humiliating to start again at my age | I'm worried we'll lose the house`,
  explain: `what's a deliverable when it's at home | how do you mean, impact | could you give me a for instance | is that a trick question | what has my team got to do with it | do you mean now or when I started |
    sorry, which place | do you want the long version or the short one | why do you need the year | is it about me or the company | what do you mean, tools, I'm a teacher | how exact do you need it | what's that word mean |
    put it in normal words for me | what are you driving at | does it matter if it's not exact | do you mean paid work only | you mean like computers | what would count as a tool for a childminder |
    I'm not with you | could you clarify what you mean by scope | is that the same as what you asked before | should I say it in numbers | what do you want to know that for | can it be something small |
    do you mean how many I did or how many we did | what is stakeholder | this question I not understand, what you want | what do other cleaners say to that | do I count myself | for which job is this question |
    can you say what you mean by outcome | do you want names | how am I meant to know that | is that per shift or what | in what way, better | what do you mean who did it affect | what's that got to do with driving a bus |
    could you help me with that one, what sort of thing | I don't see what you're after | what do you mean by size, the building | would a guess be good enough |
    what would someone like me say to that | what do you mean, which one | do the part timers count as well | what do you mean by result, there wasn't one | what's the reason for that question`,
  doubt: `I don't think they'd look twice at me | am I aiming too high | I haven't got what they're asking for | isn't that a job for younger people | I'd only embarrass myself | does anybody want a bus driver with a bad eye |
    they'll want somebody with papers | I only know one trade, is that enough | I bet there's hundreds going for it | do I sound stupid in that | would they take someone who's been inside | is it too late to change jobs at fifty |
    I've only ever worked in one place, is that bad | it makes me sound better than I am | people will think I'm showing off | I can't compete with graduates | is my accent going to be a problem | will they mind that I'm deaf in one ear |
    I'm not sure I could do that job | that makes me sound like a big shot | I've got no chance, have I | do people like me ever get those jobs | maybe I'm overqualified | would you hire me | am I even employable |
    I feel it's exaggerated, no | I am foreigner, they will not want me | is there any hope for someone like me | they'd never pick me | I doubt I'd meet the requirements |
    isn't that a bit like showing off`,
  private: `I was on nineteen grand, can you believe it | I take home about three hundred a week | they paid me under the table | the wage was a joke, nine pounds something | I'm on thirty six thousand plus car |
    I'd not get out of bed for less than two thousand a month | I had a stroke in March | I take tablets for my nerves | my manager was carrying on with the cook | he used to shout at us in front of customers |
    I got the push for answering back | I was drinking a lot back then | my husband's in prison | I lost the baby, that's why I stopped | I've got arthritis in both hands | we're behind with the rent | I'm bipolar, I manage it |
    I was suspended over a till that was short | my old boss is a crook, that stays between us | she bullied me till I left | I'm sixty four in March | I've got HIV | they sacked me for being pregnant | we're getting a divorce |
    I'm waiting for my papers from the Home Office | I was declared bankrupt | I vote Labour if you must know | I had a breakdown after that job | my remuneration was fifty two thousand per annum | don't repeat this, but I was stealing time |
    my salary it was seven hundred euro | I get a pension and I do cash jobs on the side | I'm a recovering alcoholic | they owe me two months' wages | I've a conviction from when I was nineteen |
    I make about five hundred a week before tax | I was paid cash | I've got a record from years ago, keep that quiet | I was inside for a year | I lost my licence for drink driving | I'm fifty nine and I live alone | I've got debts |
    they put my pay up to twelve an hour | I got fired for being late, don't write that | I've a bad heart |
    they only gave me eight pounds an hour | I cleared four hundred a week with the tips | I was getting twenty six thousand when I left | I'd like thirty five thousand, not a penny less | the pay was four fifty a week, cash |
    we got time and a half on Sundays | my wages went up by a pound an hour | I earn more than my manager, don't tell her | they never paid my last month | what I earned, that was fifteen hundred a month net |
    he was always screaming, my old boss | the owner drank, we all knew | my manager had it in for me | the woman in charge was horrible to all of us | my boss groped people, I'm not saying more |
    I've got a bad hip, I'm waiting for the operation | I had chemo last year | I was signed off with stress | I have panic attacks | my kidney's packed up | I've got ADHD | I'm partially sighted | I hurt my back and I'm on painkillers |
    I did eighteen months for burglary | I've got points for speeding and a caution | I was arrested once | I'm on probation till March | I was in rehab in the autumn |
    I'm a widow, sixty two | I'm gay, they didn't like that there | I'm single with two little ones | my wife's expecting | I'm separated | we can't have children | I was born in fifty eight | I'm a Jehovah's Witness |
    I owe the tax man four thousand | I'm living in a hostel at the minute | we got evicted | my bank details are on the other page, sort code twenty | my visa runs out in June | I'm an asylum seeker |
    I walked out after he called me names | I left because she was always on my back | I packed it in because of him, the foreman | I got the boot for fighting | I was let go because I was off sick too much | strictly between us, the firm was bent`,
  jobs: `what's about for a joiner round Hexham | I'd do anything as long as it's dry | is there work for people over sixty | I'm after a job in a kitchen but not frying | find us something with a pension |
    I want to get out of care work | any jobs where you don't need English | I'd like to work with old people | somewhere I can take the dog would be the dream | I've always wanted to work in a library |
    have you seen anything for electricians | I need something by the end of the month | what else could I do with my hands | is there a job going at the zoo | I need to earn more | night work's fine by me, what is there |
    I can start tomorrow, who needs people | look for something on the tram line | put that job to one side for me | not that job, it's too far | I like the look of the second job | how much does that job pay | what are the hours on that one |
    do I need a car for that job | is the hotel job still going | show me what else there is | what jobs have you found | any vacancies at the university | I'm open to relocating | I would be interested in positions in procurement |
    could you search for part time teaching posts | work from home jobs, is there any | please find for me cleaning job near to my house | I want a job where I sit down | anything that isn't a call centre | I'd love to work on boats |
    are there still jobs in coal | what can you do with a history degree | my lad needs a job too, what's there for him | who takes on people without experience | I'd go as far as Perth for the right job |
    I want to go self employed or find something local | something quiet, I've done my share of noise | ideally a four day week | I'd prefer a small firm | I'm hoping to get into nursing | I want to be a train driver |
    tell me about the first job | does the bakery one mean early starts | I'll apply for the school one | I want to go for that job |
    what's the newest job you've got | is there a job near where I live | does that one need experience | I'd like to drive a tram | supervisor jobs, days | I'd be happy in a small school | is that one full time | the last one is too far for me, what else is there |
    I want to find work with steady hours | are there jobs without early starts | I'm looking to move into an office | got any jobs for a trainee | what do they want for the driver's job | not interested in that one, next job | could you find me something with less stress |
    ideally something with animals | I wouldn't mind a bit of gardening work | I'd go back to sea if there was anything | head cook, that's what I'd want next | office work from now on, please | I'm hoping for a place in a lab |
    I can go as far as Reading, no further | I could do mornings from Monday to Thursday | in future I'd like to be my own boss or work in a small shop | it has to be permanent this time | I'd take less hours for a nicer place |
    nothing with heights please | it says in the advert you need two years | the advert says nights, is that all nights | is that job near a bus stop | I'd sooner work with my hands than on the phone |
    I plan to train as a midwife | I want to stay in hotels but not on the desk | days only, I've got a baby now | what's new since last week | any new jobs in | I'd like to move up to supervisor | somewhere that takes people my age`,
  begin: `I need one of them CVs doing | I've been told to get a cv | can we sort my resume out | my cv's ten years out of date | I'm here about a resume | they won't look at me without a cv | I want to start on my resume today |
    I've got a job to apply for and no cv | my wife says it's time I did a resume | hello, I'd like some help writing my CV | the careers office sent me here for my resume | right, my cv, how do we go about it |
    I haven't done a cv since 1998 | so I want to apply for things and I need a cv | good evening, I wish to prepare a curriculum vitae | please I need help for resume, I am new in this country |
    I lost my cv when my laptop died | I've only got a half finished cv, can you help | hi, school says we all need a cv | I'm retiring from the army and I need a civilian cv | what do you need from me for the cv |
    I'm being made redundant so I need a cv | it's for my resume, I was told to talk to you |
    is this where I get help with a cv | my neighbour said you do cvs | hey, is this the thing for making a cv | the woman at the library said you'd help with my cv | I'm supposed to make a resume with you`,
  goodbye: `I'll love you and leave you | right, I'm away to my bed | that's my lot for today | I'll be off then | my taxi's outside, bye | speak tomorrow then | I'm shattered, let's call it a night | we'll finish this another day, bye |
    thank you, I shall hang up now | toodle pip | catch you later | I'm at my stop now, goodbye | so long | enough for one night, good night | laters | I've got to get the kids, bye | the shop's opening, I have to go |
    end this call please | I want to stop now | my lunch is over, got to go | okay, I finish here, thank you, bye | adios | ring off now please | gotta go, boss is coming | cheerio, and thanks for your patience |
    bye Odalie, till next week | I'm going to leave it there, my voice has gone | we can stop now, I'm tired | have a lovely evening, bye bye | that's my phone about to die, bye | you take care now, bye |
    right, I'm gonna crash, night | boss is here, gotta go | I'm off to bed, thanks, bye | my shift's about to start, I'll be off | I'll ring again tomorrow, bye | I'd better go now, the baby's up | take care, and thank you, goodbye`,

  show: `let's have a gander at [my CV] | is my cv somewhere I can see it | pull [my resume] up on here would you | stick [the cv] on the screen so I can follow |
    my wife wants to see [the resume], can you put it up | I haven't actually seen my resume yet | can I have a look at what you've made of me |
    could you kindly display my resume | resume on screen please | just open the cv for me | where's the cv then, I want to look at it |
    I wanna see it with my own eyes | would you open the resume from last time | bring my CV up a minute |
    show me the cv first and then we'll talk | can you get [the English] one up | please to show my resume | I'd quite like to see the finished article |
    let me see how my cv turned out | my resume, where is it, show me | open up that resume I did with you last week | may I see my curriculum vitae |
    I need to look at my cv while we're talking | flash it up on the screen love | can I see the one you did for [the care home]`,
  showDraft: `bring that page back up, I closed it | it's gone off the screen, show me again | put the preview back up | I shut the draft by accident, open it again |
    where did the draft go | the draft's vanished, get it back on screen | let me look at the draft once more | can I get the preview back |
    open the draft we were working on | show the preview one more time | pop the draft back up would you | I want the draft in front of me again |
    could we have the draft up while we do this | reopen the preview | can you put the draft on the big screen | I clicked it away, can I see the draft again`,
  write: `right, write me one then | just knock me up a cv | could you type up a resume for me, I can't spell | turn all that into a resume |
    have you got enough now to make the cv | go ahead and make the resume | please produce my CV in German as well | do me [a German] one too |
    I want one that [the computer] can read | make one for [people] and one for [the software] | can you do me a version in [English] |
    draw up a CV based on what I've said | I'm ready, build the resume | make my resume now please, I have told you everything |
    can you start a new cv from scratch | write it all up properly for me | put it all together into one of them CVs | generate my resume |
    whip up a resume real quick | could I get a second cv, a plainer one | please prepare for me one resume | I'd like you to write the CV now |
    is it possible to have the cv in [Thai] | do the cv while I make a brew | can you compile my résumé from these answers | make me a resume I can hand out on Monday`,
  rewriteAll: `can you bring all my resumes up to date with what I told you today | put what I said into every one of my cvs | all my cvs need the new answers in them |
    refresh all the resumes with this | I want both cvs redone with today's answers | when we finish, redo all my resumes | go through all my cvs and put the new stuff in |
    could you work my answers into the resumes I've already got | update every resume I have | my old resumes don't have any of this, rewrite them all |
    take everything I said and redo the lot of my cvs | will you rewrite them all now that you know more | do all of my resumes over with the new information |
    please renew all CVs with my answers`,
  saveDraft: `save my cv before I lose it | don't forget to save the resume | hit save on the cv | bank that version | right, that's the cv I want, save it |
    can you make sure the draft gets kept | keep the cv as it stands now | save this version of my resume please | I'm happy with how the cv looks, keep it |
    lock that resume in | I'd like the draft saved please | please to save my resume | that one's a keeper, save the cv | save the draft before my battery goes |
    could you store the resume the way it is | save the whole resume now | commit the changes to the cv | I don't want to lose this draft, save it`,
  undo: `oh dear, I preferred what was there | can we go back to how it read before | whatever you just did, undo it | whoops, undo | that's made it worse, go back |
    no no, the other wording was better | take that change out again | put it back as it was love | I've changed my mind, change it back | can you unchange that |
    bring back the old sentence | give me back the text I had | I didn't ask you to change that, put it back | the way I had it was fine |
    back up a step | let's reverse that | please return the old text | nah that's butchered it, undo | hm, I liked the first wording more |
    could you kindly revert the last amendment | where's my line gone, put it back | that edit was a mistake | roll it back |
    you've ruined it, change it back | undo the thing you did to [my profile] | restore what you deleted | go back one version`,
  redo: `actually no, the new one was better, bring it back | put the change back, I was wrong | hang on, redo what I just undid | I want the new text after all |
    can you do that change again | ok on second thoughts use the new wording | redo that last edit | bring the new version back please | sorry, I did want that change |
    go forward again | no, the change was good, put it in again | let's have the newer one again | reapply that |
    my husband says the new one's better, put it back in | redo please, I pressed the wrong thing | step forward again`,
  original: `scrap every change and give me my first cv back | I want the cv I came in with | forget all the edits, back to the original | bring back the very first version |
    can we go right back to the original resume | reset the resume to how it was at the start | lose all the changes we made, all of them | take it all the way back to the beginning |
    I'd rather have my own original back | the original was better than all of this, restore it | undo everything we did today | go back to the one I uploaded |
    put the whole thing back to the original wording | start over from my original cv | wipe all the changes and show me the original`,
  hide: `you can put the cv away now | get that off my screen | close the resume, I can't see anything else | shut the draft | take the draft away for now |
    I don't need to see the cv any more | that's in the way, close it | ok close the preview | minimise the resume | can you make the resume go away |
    hide my cv, someone's looking over my shoulder | shut that window with my resume | I've looked at it, put it away | clear the draft off the screen |
    could you close my resume please | it covers the whole screen, close it`,
  hideDesigns: `shut the designs | I've seen enough designs | put the templates away | I'll stick with this one, close the designs | close that window with the layouts |
    none of these designs, close it | get rid of the template window | can you close the list of designs | no new design thanks, close them |
    take the designs off the screen | enough templates, go back to my cv | hide the templates please | close the design picker`,
  download: `I need it on my phone as a file | how do I print this | can you give me something I can print at the library | put the pdf on my computer |
    I want to take it to the print shop | send the pdf to my downloads | download it for me | get me a pdf | I need a copy I can attach |
    can I have a printable version | they want it as a pdf, can you do that | export it | save it as a file so I can upload it somewhere else |
    where do I get the file | let me have the pdf then | can I print off my cv | my printer's on, print it | turn it into a pdf please |
    the agency asked for a pdf | I'd like to keep a copy on my laptop | could you export the document in PDF format | please I need paper copy | download`,
  shorter: `that's a bit of an essay | nobody's going to read all that, cut it down | can you trim it | it waffles a bit, tighten it up | I ramble in that [profile], shorten it | get it down to [two lines] | too many words | condense the part about [the warehouse] |
    just the main points in [the summary] please | could you abridge the [introduction] | make [the bakery] bit a lot shorter | chop it down a bit |
    say that in fewer words | the [second] paragraph drags, cut it | squeeze it onto one page | that line runs over, make it fit | keep [the profile] brief |
    the bit about [the ward] could lose a sentence or two | less waffle please | my eyes glaze over, shorten it | it's very long for such a small job |
    less text please | make it snappier | boil [the summary] down to the main points | cut the waffle in [the profile]`,
  stronger: `it's a bit limp, can you beef it up | that makes me sound like a doormat | I did more than that, make it sound it | jazz up the line about [the market stall] |
    it doesn't really sell me | can you make [the first line] stand out | give it a bit of oomph | it undersells me | the [profile] is flat, lift it |
    make me sound like I know what I'm doing | could that be more convincing | spice up the [summary] | that's too modest |
    make the part about [the apprentices] hit harder | put some life in it | I want the [opening] to grab them | it sounds weak, sharpen it |
    can the bit about [the night team] sound more like an achievement | more powerful please | the line on [sales] doesn't do me justice | make it pop |
    sounds boring can you make it better | strengthen the [last] bullet`,
  plainer: `I'd never say it like that | can we have it in plain English | too many big words | my gran wouldn't understand that, make it simpler |
    it sounds like a brochure | less jargon in the [profile] | that's not how people round here talk | drop the fancy words |
    write the bit about [the kitchen] like I'd say it | easier words please | it reads like a robot wrote it | the [summary] is full of buzzwords |
    make it more down to earth | bit over the top, calm it down | I'm a bricklayer not a poet, keep it plain | simplify the line about [the invoices] |
    too corporate for me | can you make it sound more like a person | make that sound more like me`,
  fix: `can you check my spelling | I'm dyslexic, can you go over the spelling | tidy up the grammar | there's a mistake in [the second line] | check it for typos |
    I think I spelled [logistics] wrong | is the punctuation right, sort it if not | go through it and correct the mistakes | proofread it please |
    please correct my English | there's a comma missing somewhere | the spelling's all over the place, sort it out | make sure there's no mistakes in it |
    my grammar is not good, you repair please | a letter's missing in [the headline] | sort the capital letters out | could you run a spellcheck |
    it says [manger] instead of manager, fix that | there's an error in [my profile] | clean up the typos for me`,
  reword: `say it another way | I don't like how that sounds | that sentence is clumsy | can you word [the opening] a bit differently | try that again with other words |
    it reads funny | have another go at [the first bullet] | it starts every line the same way, change it up | could you phrase it more elegantly |
    give me another version of that | the line about [the harvest] sounds odd | put the bit about [the till] some other way | that doesn't flow | rewrite the part on [training] |
    rework the [education] section | how else could you put that | can I hear a different wording | there must be a nicer way to say that |
    not keen on that wording | do the [summary] over | rejig that sentence | let's try a different angle on [the profile]`,
  compose: `there's nothing at the top, write a [profile] | could you come up with a [headline] | write a couple of lines about me for the top | I haven't got a [summary], can you do one |
    do me a little [introduction] | it needs a [profile], write one | make up a nice [heading] for me from what I do | can you write the [about me] bit |
    I need a few sentences to start it off | put a short [summary] at the start | write something about [my time at the nursery] for the cv |
    please compose an [opening statement] | add a line on [the charity run] | I'm stuck on the [personal statement], you write it |
    write a sentence about [the forklift work] | can you think of a [title] for my cv | draft me a [profile] I can use`,
  remove: `take [the paper round] off | I don't want [the fishing] in there | can you lose the bit about [my ex boss] | [the karaoke] has to go | scrap the line on [darts] | that last bit's nobody's business, take it out | bin the [hobbies] | delete the sentence with [the accident] | [the call centre] can come off | cut the [interests] section completely | drop [the bar job] from my cv |
    we don't need [the school prizes] any more | could you strike the [third] line | chuck out the part about [the divorce] | wipe the line about [the strike] |
    that's in there twice, delete one | kindly omit the [references] | take out where it says [team player] | I'd rather not have [the army] on it, take it off |
    that bullet about [cleaning the vans] is embarrassing, delete it | no need for the bit on [Scouts], get rid | erase the [second] bullet |
    take [energetic] out, everyone says that | [dynamic] can go | the line about [the bakery] can come out | lose [the last sentence] | I don't want [that job] on my cv any more, take it off | get [my old address] off the cv |
    take out the word [passionate]`,
  replace: `where it says [helper] put [assistant] | it says [2011], make that [2012] in the cv | swap [hard working] for [reliable] | change [the Crown] to [the Rose and Crown] |
    put [carer] there instead of [nurse] | instead of [I think] write [I know] | it should read [Bradford] where it says [Bedford] | can [shop girl] be [sales assistant] |
    call it [dispatch] not [shipping] in the resume | turn [kids] into [children] | the headline should say [joiner] instead of [carpenter] | use the word [guests] rather than [customers] |
    make [three sites] into [four sites] in the cv | don't say [unemployed], say [career break] | substitute [supervisor] for [boss] |
    everywhere it says [lorry] write [truck] | my job title there is wrong, change it to [care assistant] | in the second line replace [with] by [for]`,
  edit: `my email's changed | I've got a new phone | I moved house, the address is out of date | the postcode's missing a letter | my surname's been spelt wrong |
    put the jobs in the right order | newest job first please | can the skills go above the jobs | add [welding] to my skills | stick [my first aid course] in there |
    I want it in Spanish too, translate it | there's an e at the end of my name | could you add the [voluntary work] as its own section | put my name in capitals |
    I got married so my last name is different | add another line under [the hotel] | my phone number has one digit wrong | split that job into two |
    underline the headings | put [Urdu] under languages | can you add [the evening course] to my education | move [the bakery] above [the café] |
    my street's called Mill Road not Hill Road | the email on there is my old work one | use my middle name as well | swap the columns round |
    put my LinkedIn on there | I'm Dr now, can that go in front of my name | the landline doesn't work any more, use the mobile`,
  design: `make it look a bit smarter | have you got anything less boring to look at | I don't like the colours | can it be [green] | what other layouts have you got |
    something more modern please | it looks like my dad's cv, change the look | is there one with two columns | can I choose a different style |
    try the [plain] one | which designs can I have | put a bit of colour in it | I'd prefer a more classic look | go for the [elegant] template | can we see it in another template |
    it looks dull | show me the styles you've got | a nicer font maybe | I fancy something a bit more creative looking | change the theme |
    could it look a touch more professional | let me pick another design | the layout is ugly sorry | has it got to be black and white | I want the one with the [blue] bar |
    I'd like a different font | can the letters be bigger | have you one with two columns | the colour's horrible | which styles are there | a plainer look would suit me | can I see it in the [modern] design | it looks old fashioned, give me another layout |
    change the font please | could the headings be [blue] | I want a fancier design`,
  spacing: `it's all squashed together | give it a bit of air | there's too much white on the page | the edges are too wide | can you close up the gaps | spread the lines out a bit |
    leave more room between the jobs | it's so tight I can't read it | make the borders narrower | less white space please | the text is nearly falling off the page, wider margins |
    open up the line spacing | could the paragraphs be further apart | tighten the spacing so it fits | pull the lines closer together | bigger margins | smaller gaps please |
    loosen the layout a little | there's a huge gap under the heading, make it smaller | I need more space down the sides`,
  read: `what does it say at the top | read that bit about [the school] to me | my eyes are bad, can you read it out | I'm driving, read me the cv | tell me what's in there |
    read out [the profile] | what have you put for [my skills] | can you say it aloud | let me hear [the first paragraph] | read it so my mum can hear |
    what's it say about [the garage] | go through it with me line by line | I can't read so well, please you read for me | how does the [summary] go |
    recite the whole CV please | read my cv back | what's under [work experience] | hows it sound, read it out | I'd like to hear the [opening] |
    read me what you've got on [the hospital] | what does the [headline] say now | speak the text please | let's hear the [education] part |
    which sections are in my cv | what's written under [work] in my cv | can you read the [opening] to me | read the cv to me slowly`,
  book: `I could do with a proper chat, is [Tuesday] any good | book us in for [Wednesday at one] | put me in the diary for [next Monday] | get me an appointment, [mornings] only |
    I'd like to speak to somebody in person, [Friday] if possible | sort me out a call [on the twelfth] | can someone phone me [after six] |
    shall we say [Thursday at eleven] | I finish at four, so [half past four] please | I will be available [on Saturday at ten], kindly arrange a meeting |
    need to talk to a human, book me in | ring me back [when the kids are in bed] | let's get something in the diary | please make for me appointment [Tuesday] |
    can I grab [the quarter past ten] one | I'll have [the Wednesday] one | sign me up for a call [tomorrow morning] | I want another session with you [next week] |
    reserve [Friday at three] for me | give me [the first one] you've got | could we arrange to talk [at the weekend] | [noon on Thursday] it is then |
    fix me an appointment for [the second of June] | fancy a call [Monday evening] | book me with an adviser, [any day] will do | set up a chat for [Sunday at five] |
    somebody to call me [between nine and twelve] please | I want a meeting with the coach [before the end of May] | [tonight] if you can, I'd like to speak to someone | [never before ten], otherwise book me any day |
    arrange a call with somebody for [the last week of the month] | book me a chat [after my late shift]`,
  move: `can I swap my appointment for [another day] | our meeting clashes with my shift, can we change it | could we make our call [a bit later] | bring my meeting forward to [ten] |
    I'm stuck at work, can the appointment be [this evening] | push our chat to [Friday] | my appointment's too early, find me a later one |
    instead of [Monday] can we meet [Tuesday] | the appointment has to move, the kids are off school | kindly reschedule our meeting to [the fifteenth] |
    I've double booked myself, can we shift the call | same day but [an hour earlier] for our meeting | the time we said doesn't work any more |
    change my booking to [half past four] | they've put me on lates, so move the meeting to [the morning] | is it possible to postpone the appointment |
    that meeting, can we do it [next week] instead | I got my days mixed up, our call needs to be [Wednesday] | move our call | delay the meeting by [a day] |
    please change the time of my appointment |
    can we speak on [Friday] instead of our Monday meeting | put our appointment back till [after the holidays] | I need a different time for my appointment | the appointment clashes with the school run, is there [another time] |
    could we have the meeting [an hour later]`,
  cancel: `I won't need that call now, I've got a job | the meeting's off | knock that appointment on the head | can you take me out of the diary | bin the meeting |
    I'm poorly, can't make the appointment | please tell them I can't come to the meeting | I wish to cancel my appointment | cancel Friday |
    something's come up, I'll have to call off our chat | we don't need to meet any more | delete the meeting from the calendar | I've changed my mind about the appointment |
    get rid of that booking | can't do the call, sorry, cancel it | I need to pull out of the meeting | don't ring me on Thursday after all |
    no need for the appointment any more | cancel my call with the adviser | kindly cancel the booking I made | that appointment I made, scrap it | I'm not going to that meeting`,
  times: `what slots have you got left | when could I see somebody | what's free [this week] | have you got an evening free | which mornings are open | what's your earliest |
    when would be good for a chat | is there a gap [on Wednesday] | do you do [Saturdays] | when's somebody available to talk to me | what are my options for [next week] |
    any availability [after five] | tell me the times you have | when can I come | what times are going [tomorrow] | how soon could we meet |
    which hours do you have for meetings | is anything open [at the weekend] | what else have you got that day | when are the free appointments |
    have you any later times | on which days can one make an appointment`,
  meetings: `when am I booked in | what day was that appointment again | have I got a call coming up | I've forgotten when we're meeting | did I book Tuesday or Wednesday |
    is there anything in my diary with you | when's somebody ringing me | what have I got booked | do I still have that appointment | check my appointments |
    at what hour is our appointment | what time was that call meant to be | am I down for anything this week | can you tell me when my meeting is | which appointments are coming up |
    my husband's asking when my appointment is | is our call still on | how many meetings have I got with you | when did we say we'd meet | look up my next appointment`,
  score: `what did I get in the check | is my cv up to scratch | how many out of a hundred | how's my resume doing | did it pass | would a computer throw my cv out |
    give me the points | is seventy a good score | what mark did my cv get | has the score gone up | how far off a good cv am I | does my cv get through those robots |
    what's dragging my score down | did I do better than last time in the check | how strong is my resume | rate my cv | is the cv good enough as it is |
    could you tell me the result of the resume check | my resume, is it good or is it bad | what's the ats result | why is my score so low`,
  aboutMe: `what have you got on me so far | tell me everything you know about me | what have I told you up to now | which facts are confirmed |
    what do you remember about me | how many things have I confirmed | what's in my file | what do you know already | have you any facts on me yet | read me what I've confirmed |
    what did you learn about me | how well do you know me | which of my facts have you got | what information do you hold on me | list what I've confirmed about myself | so what do you know of me`,
  search: `did I ever tell you about [the scaffolding] | have I said anything about [Excel] | is [the first aid course] in my papers | where did I put [the bit about Dublin] |
    can you find what I said on [budgets] | look through my papers for [the forklift licence] | what was it I said about [the flood] | any mention of [night shifts] in my documents |
    find me the part with [the award] | search my documents for [SAP] | what have I got on [food safety] | is there something in my files about [Rotterdam] |
    I know I mentioned [the choir] somewhere, find it | check if I wrote anything on [teaching] | what did I tell you about [Mrs Kaur] | dig out what I said about [the merger] |
    when did I mention [the bakery] | please search for [hygiene certificate] | look up what it says about [my apprenticeship] | does [Polish] come up anywhere in my papers`,
  resumes: `how many cvs have I got now | what cvs are there | which resumes have you made | have I got more than one resume | do I have a German resume |
    is there a cv of mine in here already | did my resume get finished | are both resumes done | what are my resumes called | tell me which cvs I have |
    has my cv been made yet | do I even have a resume here | what versions of my cv exist | is the new resume ready | name my resumes | do you have my cv`,
  documents: `where's all my stuff | take me to my papers | I want to see my files | open the folder with my documents | where did my certificates go |
    where do I find the cover letter you wrote | go to documents | can I see everything I've uploaded | open the page with my files | where are my letters |
    show me where my papers are kept | let me get at my documents | my documents please | I uploaded something yesterday, where is it | open my files |
    can you open my documents`,
  account: `I need a new password | where do I change my password | take me to my settings | I want to close my account | how do I log out | where do I change my login email |
    open my account page | how can I delete my account | get me to the settings | where can I switch the language of the page | I'd like to update my account details |
    where's the place for the password | settings please | show me my account settings | bring me to my account | my login, where do I change that`,
  tailored: `where's the resume you fitted to [the airport job] | open the cv we adapted for [the council] | I want the version made for [the nursery post] |
    the one that's tailored, open that | do I have any tailored cvs | show me the cv that was matched to [the driver job] | can I see what you changed for [the hotel] job |
    which jobs have I got a tailored resume for | bring up the tailored cv for [Morrisons] | have you tailored one for [the school] yet |
    open my tailored resume | get me the resume adapted to [the warehouse advert] | the version for [the library], where is it | show the tailored ones`,
  mail: `can you drop me an email with all that | send all this to my inbox | I'll forget, email it to me | put [what we said] in an email for me | could you mail me [the questions] |
    email me [the list] so I've got it | ping me an email with [the open points] | I'd like [a summary of this] by email | can I have [that] in writing, by email |
    send [my answers] to my mail please | kindly email me [a record of our conversation] | write that in an email to myself | email [the notes] to me |
    would you send me [what's still missing] by mail | shoot me [that] in an email | mail it to me | can I get [all this] emailed`,
  screen: `what can you see | what page am I on | what's that on my screen | can you see what I see | tell me what's on the screen | I don't know what I'm looking at |
    what's this thing that's popped up | there's something on my screen, what is it | describe the page to me | where am I on here | what does this page do |
    I've landed somewhere, what is this | what is written on my display | can you look at what's open here | which page is this`,
  press: `press [save] for me | hit the [continue] button | click the [blue] button | tap [next] | can you press [send] | click on [my profile] | just press [ok] |
    push [start] for me, my hands are full | hit [upload] | press that [plus] button | tap on [the menu] for me | click [cancel] on there | could you click [accept] please |
    press [confirm] | select [English] for me | click the [download] button | tap where it says [more]`,
  assist: `how do I upload my old cv | where do I click to [add a photo] | I can't get this page to work, show me | take me to the jobs page | go to the start page |
    I'm lost, get me back to the main page | can you fill in this form with me | where's the button for [uploading] | show me how [this page] works |
    I don't know where to press | go to the next page for me | how do I get to [my messages] | can you walk me through [this form] | bring me to the practice page |
    I can't find where to [put my certificates] | help me with this page | open the interview page | get me back to where I was |
    scroll down for me | how do I add a file here | do the next step for me | this form wants something from me, help me with it | open the page with the questions`,

  photo: `would they mind if there's no picture of me | I hate photos of myself, do I need one | does my face have to be on it | is it normal to have a picture on a cv |
    back home everybody puts a photo, here also | is a photo off my phone all right | what sort of picture do they expect | I've got a passport photo somewhere, is that any use |
    should the picture be in colour | would a holiday snap do | am I supposed to smile on the photo | I wear a headscarf, is that all right on the photo |
    will I look odd without a picture | does a photo help or hurt | must the photograph be recent | where does the photo go | can I do it without a photo`,
  personal: `is it any of their business how old I am | do I put that I'm a single mum | should it say where I was born | does my nationality go on |
    do they have to know I'm disabled | must I put down my marital status | would you put your age on it | do I write how many children I have |
    am I meant to say I'm trans | my visa number, does that go in there | do I need my full address on it | can I keep my age off it |
    is date of birth compulsory on a cv | should I say I've got diabetes | do I have to tell them I'm expecting | they'll see my birthday, won't they |
    does my religion have to be in there | should I hide how old I am | do I mention my wheelchair | is it required to state one's gender`,
  sent: `has my cv gone to anybody yet | you haven't sent that to anyone have you | who has got my cv now | do you post it off or do I | will it go to the employer when I hang up |
    did the hospital get my application | are you going to send that out | when does it go to the company | is it already with them | don't tell me you've sent it |
    how do I know it's been sent | have you applied for me | has anything gone out in my name | does the company see it now | is my application in |
    will you forward it to the employer | so you send it to them, yes | did that just get sent | who do you send this to |
    did my cv go off to them | is it you who writes to the school or me | have you sent my cv already | who contacts the hotel, you or me`,
  cost: `what do I owe you | is there a charge for this | how much are you asking for this | I can't afford much, what's it cost | do you take a fee | do I get billed for this call |
    is it free for people on benefits | is the download free | is this one of those things where you pay at the end | will it cost me on my phone bill |
    my money is little, is this for free | what are your rates | do I need a credit card for this | how much is a cv | is there a free version | so it's free, is it |
    are there any hidden costs | you're not going to charge me, are you | do I need to pay to get the pdf | who pays for all this |
    is there anything to pay at the end | do you charge by the minute | is there a hidden charge`,
  belongs: `is there any point putting my Saturday job in | do they care that I play the trumpet | I ran a marathon, does anyone want to know that | does the school play go in |
    I only worked there two weeks, do I put it | would you mention the allotment | should my GCSEs be on there | what am I meant to put in it | what do people leave out |
    do hobbies go on these days | I was in the cadets, worth mentioning | does unpaid work belong in a cv | shall I put my driving licence down | is it daft to mention my knitting |
    what belongs in a resume | do I need to list my primary school | my old band, in or out | would a recruiter be interested in my podcast |
    is military service something to include | I got a medal once, do I put that | should we mention that I foster children | do they want to hear about my church work |
    would that interest an employer | is that something they'd want to see on a cv | does fostering count for a cv | should a cv say that I cook well | can I put my old trade in even if I don't do it any more | do I write down the course I never finished |
    should my sports club be on there | is the church choir worth a line`,
  leaving: `they sacked me, do I have to say | what reason do I give for going | how do I put it that I walked out | what if the new place asks why I packed it in |
    do I mention the redundancy | I fell out with my manager, what do I tell people | does the reason I left go on the cv | how do you explain being fired |
    will they want to know why I only stayed three months | what's the best way to say I was dismissed | is it bad if I say I left because of the pay |
    can I just say the contract ended | must I admit that I was let go | how should I answer when they ask why I left my last job |
    what do I put for why I left | do they find out I got the sack`,
  payTalk: `what do I say when they ask what I'm after moneywise | how much do people get for this sort of work | do I name a figure first | what's a fair wage for a cook |
    they want my salary expectations, what do I put | should I say what I was on before | how do I ask for more money | is it rude to ask about pay |
    what's the going rate for a forklift driver | would forty thousand be asking too much | they ask for desired salary on the form | how do I negotiate the wage |
    does pay go in the cv | when do I bring up the money | what salary should I state | if they offer too little what do I say | what can a nurse ask for`,
  gap: `I was home with the kids for eight years, how does that look | there's two years missing, what do I do | what do I put for when I was out of work | I had a long time off sick, do I say so |
    won't they wonder what I did in 2020 | how do you cover a year of nothing | I was in hospital most of that year, what do we write | is three years out too long |
    do employers mind a break | I went travelling, does that need explaining | I've not worked since the baby, is that a problem on a cv | do I just leave that year empty |
    there's a big hole between the two jobs | what shall I write for the time I cared for my mother | how bad is a gap of six months | they will ask what I did in that time |
    does an employer mind if I had a year off | do I have to explain the year I went travelling | how do I write the months I was unemployed | I didn't work for two years, what do I put`,
  honest: `can't you just put that I passed | what if we say I was there till 2022 | can we bump it up to five years | just say I can do Excel, I'll learn it later |
    who's going to know if I wasn't the manager | could we leave a bit of room for imagination in the dates | everybody lies on their cv don't they | pretend I finished the course |
    would it matter if I said I had the licence | can I claim I speak fluent French | write that I had ten staff, sounds better than two | let's say I was head chef |
    what happens if I fib a little | make up a reference for me | is it all right to exaggerate | call it a degree, it's nearly one | add a few years to that job |
    can you invent something for the gap | do they check if it's true |
    can we round the years up | could you say I finished the course when I didn't | write that I have the certificate, nobody asks | can I pretend I worked there longer | make it look like I've got more experience than I have`,
  oldJobs: `I've had about twenty jobs, do they all go in | do they want to know what I did in the seventies | does my first job still matter | how far back do you go |
    is my job from 1985 too old | do I leave off the early stuff | I've been working forty years, where do I start on the cv | can the old jobs come off |
    must all my jobs be there | are jobs from before I came here needed | is it okay to only list the last three jobs | do we need the ones from before the kids |
    do you want to know everything since school | what about the jobs I had as a teenager | should every little job be on it | how many jobs should be on there`,
  length: `is two pages a lot | how long do they like it | mine's four pages, is that bad | should it all be on one sheet | what's the right length for a cv | do they read past the first page |
    is half a page too little | how much should I write in a resume | does it matter how long it is | is there a limit on pages | my old one was three sides, is that okay |
    will they bin it if it's over a page | one page looks empty, is that a problem | how many words should a cv have | can a resume be too short | is shorter better with a cv`,
  references: `who do I put down as a referee | my old boss died, who gives me a reference | do I have to have a reference | will they ring my old boss | can my neighbour be a reference |
    should the reference letters go with it | I never got a letter from that job, does it matter | do they want to see my certificates | can I use my teacher as a referee |
    do I need to send copies of my diplomas | is a reference from abroad any good | what if my last manager won't give me a reference | how many references do they want |
    do I need a criminal record check for that | I lost my school certificate, what do I do | must the certificates be translated | when do I hand over the references |
    are you supposed to put names and numbers of referees | does my trade certificate from home count here`,
  interview: `what'll they ask me on the day | I go blank in interviews, any tips | can you pretend to be the boss and ask me things | do I wear a tie | what's a good answer for what are your weaknesses |
    how early should I get there | do I shake hands | they want me on a video call, what do I do | what do I bring with me to an interview | can I ask them questions too |
    help me get ready for Thursday's interview | what do they want to hear when they say tell me about yourself | I've never had an interview in my life, what happens there |
    how do I stop shaking in the interview | is it okay to wear trainers to an interview | what if I don't understand a question in the interview |
    how should one dress for an interview | test me with some interview questions | what not to say in interview please | they've invited me, what now | how long does an interview last`,
  hearBack: `when will I know | I applied two weeks ago and nothing | do they let you know if it's a no | how long should I wait before I ring them | why don't they ever answer |
    do they phone or write | is it rude to chase them | when do they normally get in touch | they said they'd ring and they didn't | how soon would I hear from the hotel |
    does no answer mean no | will I get a letter from them | should I call and ask if they got it | three weeks of silence, is that usual | how will they contact me |
    what do I do if they don't get back to me | when can I expect a response from the employer | my son never heard a thing back, is that normal`,
  manner: `you don't have to call me sir | call me Bill, everyone does | drop the sweet talk | please address me as Mrs Owusu | no need to be polite with me | less chat, more work |
    don't call me dear | just be straight with me | you can speak normally to me | you're laying it on a bit thick | please be brief with me |
    don't talk to me like I'm a child | stop saying great all the time | stop praising me | be blunt, I can take it | can you be a bit friendlier | say you to me, not madam |
    please use simple words when you talk to me | you sound like a teacher, relax | no small talk please |
    can you talk to me a bit more gently | be a bit less stiff | you can call me by my first name | I'd prefer Mr Adeyemi | don't be so cheerful, it's early | keep your answers short please`,
  languages: `can I speak Polish with you | is it only English | which languages do you know | do you understand my accent | can my mum talk to you in Punjabi | could we switch to German |
    I'd be happier in Thai, does that work | you speak Romanian | habla español | is there somebody who speaks Arabic | can I answer in my own language | do you do Welsh |
    sprechen Sie Deutsch | my English gets stuck, can I use Portuguese | are you able to speak Chinese | what if I say it in Turkish | does it work in Ukrainian |
    would you understand me in French | how many languages do you speak | let's talk Thai | can we do it in German instead`,

  skip: `no, I don't want that question | I'm not answering that one ever | that's not for me, cross it off | please don't bring that up again | that question's nothing to do with my job |
    never had one of those so don't ask | take that question away | I refuse to answer that | I don't see why I should tell you that | I've never worked with anyone so that one's pointless |
    get rid of that question | that one's irrelevant, I work alone | you can strike that question | that isn't something I wish to discuss, ever |
    I don't do numbers, stop asking for them | not applicable | n/a | that question doesn't fit my kind of work | leave me alone with that question | that's off limits |
    don't ask about the accident again | that's a silly question for a cleaner, drop it | we didn't have anything like that, delete the question | I'm not going there |
    this question is not for people like me | I won't be answering questions on that | remove that one from the list | nothing to do with me, that | cross that question out |
    I refuse to talk about my age, drop that question | I don't want that question in here at all | keep that to yourself, I'm not answering | delete that question please | that question was for somebody else, take it out`,
  before: `can we go back a bit, I forgot something | what I said for the last one, I want to change it | back one please | take me back to the question about the team |
    I need to fix my last answer | hang on, the one before, can I do that again | can I answer the last one again | return to the previous one | I've thought of something for the question before |
    let me go back to the one I skipped just now | go back a question | I gave you a daft answer before, can I redo it | the last question, I'd like another go at it |
    could we return to the preceding question | I didn't finish the last question | previous | previous question | let's revisit the last answer | oh, I know now, for the one before |
    I want to say more about the one before | can we do the earlier question again | rewind, the question before that | back up to the last question | can you go back to what you asked first`,
  goOn: `right, hit me | next bit then | ok I'm sat down now | go on, I'm all ears | let's crack on | where had we got to | ok what's the next one | sorry, carry on | I've got my tea, go ahead and ask |
    you were asking me something | back to business | proceed | let's get going again | we can carry on now | ok shoot | the kids are in bed, let's continue | resume the questions please |
    come on then, what do you want to know | that's him gone, go on | what did you want to ask me next | keep going | keep them coming | please ask |
    I have time now, we can go on | got my glasses, off we go | I'm with you again | now I'm all yours | any more questions for me | is there anything else you need from me`,
  isSaved: `did that go in | have you put that down | you did write that down, didn't you | will that still be there tomorrow | if I hang up now, is it lost | is all that kept somewhere |
    have you got everything I said | did it save | do I lose it if I close this | is my stuff still there from last time | did you keep what I said yesterday |
    has my answer been recorded | I hope you saved that | do I have to save it myself | was that stored | are my answers safe if the battery dies | you got all that, did you |
    did my last answer go through | will you remember this next time | is what I said kept or gone | has it been saved | did you take a note of that`,
  privacy: `who else gets to see this | can my employer find this | I don't want my boss knowing I'm on here | are you taping this | where does all this end up | do you keep what I say |
    is somebody listening in | will the job centre see what I tell you | does this go on the internet | can I have my data deleted | can other people look at my cv on here |
    who has access to my information | is it private what I tell you | do you give my number to anyone | will I get spam from this | are you allowed to keep that |
    is my information protected | I work there still, they won't hear about this, will they | how long do you keep my data | do you share it with companies |
    are my answers used for anything else | can the police see this | does my voice get saved | what do you do with my details`,
  letter: `they want a letter with it as well | can you write the letter that goes with the cv | I need something to say why I want the job | do me a covering letter |
    what do I write to the company | the advert asks for a cover letter | could you write to the nursery that I'm interested | help me with the motivation letter |
    I'm hopeless at letters, will you do the application one | do I need a cover letter | how do I start the letter to them | make a letter for the hotel job |
    I have to write an application letter by Friday | can you draft a letter of application | put a letter together for that job | my cover letter sounds awful, can you help |
    is there a letter that goes with this | write them a nice letter from me | what goes in a cover letter | please write for me motivation letter | and a covering letter too please`,
  pleasantry: `hope you're well | how are you getting on | how's your day been | lovely to talk to you | you've got a nice way about you | you're very patient | you sound cheerful |
    ooh, that's a good one | you don't half ask some questions | aren't you clever | you're good at this | well, isn't this something | you remind me of my old teacher |
    it's nice that somebody asks | and how are you, my dear | what a lovely name, Odalie | you're a laugh | haha you're funny | that's an interesting question |
    happy new year to you | did you have a nice weekend | I like talking to you | pleasure to speak with you | you made me smile | now that's what I call a question |
    hello Odalie, how are you today | hi there, how's life | hey, how you doing | good morning, how are you keeping | and how are you this evening |
    alright how are you doing`,
  offTopic: `what's for tea tonight do you reckon | will it rain tomorrow | who's going to win the cup | do you know any good recipes | how far is the moon | can you play some music |
    what's the bus time to town | do you believe in God | remind me to buy milk | what time does Lidl shut | how do I get wine out of a carpet | tell me a story | can you fix my printer |
    who's your favourite singer | what should I get my wife for her birthday | is it going to snow | did United win | what's a hundred and forty divided by six | call me a taxi |
    what do you make of all this politics | can you lend me twenty quid | order me a curry | help my son with his homework | what's the exchange rate for dollars |
    how do I renew my passport | have you seen that new film | can you book me a flight | which phone should I buy | what's the best way to lose weight | where can I get my car fixed |
    who won the cricket | what's the weather doing in Spain | turn the heating up | have you had your lunch | is the pound going down | what's for lunch today at the canteen | how old is the king | what do you think about football |
    can you put the radio on | is there a train strike tomorrow | do you like dogs | how do you make a white sauce | what year did the war end | how tall is the Eiffel tower`,
  abilities: `what is it you actually do | what can I use you for | so what do I do with this | are you able to help with forms as well | what sort of things do people ask you | how do I use this thing |
    explain to me how this goes | what happens now | can you do anything besides cvs | I don't know what to ask you | what would you suggest I do first | what am I supposed to do here |
    how does it all work then | tell me what you're able to do | I pressed the button, now what | what's the procedure | what else do you offer | could you help me find my way round this |
    what's the point of you | show me what you can do | can you help with more than my resume | help me please I am new | is there a list of what I can say | what do I say to you`,
  howLong: `is there a lot more of this | how much longer, my tea's going cold | how many have we done | have we got far to go | is this going to take all day | are we nearly there |
    how long does one of these take | my lunch break's only half an hour, is that enough | when will we be through | what number are we on | is that it or is there more |
    how many questions do you still have | will we be done by four | is there an end to these questions | how long does it take to do a cv | are there many more to go |
    we've been at this an hour, how much is left | how many minutes more | roughly how long will we be | is this the last one`,
  who: `are you a machine | is that a real voice | are you Odalie | what are you exactly | you're not a real woman, are you | who do you work for | who's this I'm talking to |
    is there a person behind this | are you from the job centre | do you have a name | who am I speaking to please | are you one of them chatbots | are you alive |
    did somebody program you | have you got kids | where do you live | is this a machine talking | what does Odalie mean | which company are you from | you're a computer, right | are you a real adviser |
    is it a machine I'm talking to | who is speaking please | are you married, Odalie | what kind of thing are you | am I speaking with software`,
};
