// Lines of whole conversations, trade by trade and mood by mood. "{one/other}" stands for a line with each of them.
export const englishLines = {
  // Of their work: what, how much, with what, since when, and what came of it.
  answer: `{handheld scanner/mop bucket/label printer}, {pallet truck/step ladder}, that's {your lot/about it/all} | {north/Leeds} {and back/and home again}, {mostly nights/twice a week} |
    {naebody/nobody else}, it's just {me and the hoover/me and the dog} | {no a single wean hurt/not one complaint/zero accidents} in {eleven years/all that time} |
    I supervised {the drainage works/the site/the planting} {on a highway/for the council}, {about four kilometres/thirty labourers} |
    {civil engineering/nursing/accounting} at {KNUST/the University of Lagos/a college in Manila}, I finished in {2014/2009} |
    {steel/chisel/secateurs/whisk}, {boning knife/mallet/hedge trimmer/piping bags}, {chain mail glove/the band saw/a ladder/the big mixer} |
    {boning hall/cold store/paint shop/front desk}, {beef mostly/nights/spraying doors}, {knives all day/in a freezer suit/and the phones} |
    {fourteen year/nine years/three winters} {come August/this spring/next month} |
    the {young lads/new starters/girls} don't {cut themselves/get lost/ring me at home} any more since I {show them how/wrote it down/put up signs} |
    I am in charge of {housekeeping/the kitchen stores/the night shift}, {third floor until sixth floor/two hotels} |
    before, {guests complain/they wait long time/everything late}, now {ready by two pm/nobody complains/it's quick} | I have {nine room attendants/six drivers/four cooks} and {two porters/a trainee} |
    {taught/coached/refereed} {football/maths/ballet} {to under tens/on Saturdays/at the community centre} |
    {canva/notion/trello/slack}, {capcut/google docs/figma}, {bit of google analytics/and teams/some photoshop} |
    {ran/did/managed} their {tiktok/instagram/newsletter} {basically/for a year}, {went from 300 to 11k followers/twice the likes/three posts a week} |
    {never once/not one day} {had a crash/was late/missed a shift} {in twenty years/that was my fault} |
    been {on the 119/behind the bar/in the same kitchen} since {the kids were small/the nineties/before the merger} |
    {must be/could be} {thirty/a hundred} {by now/all told}, {two at a time/over the years} | {the ticket machine/the radio/a clipboard} {and that's it/nothing fancy/mostly} |
    {open the gates/feed the animals/count the stock}, {lock up/muck out/order more}, {every morning/that sort of thing} |
    {stood in for/covered for} the {manager/head chef/nurse} {when she was off/all last winter} | {two/three} {of my students/of my trainees} {passed/got hired/run their own place now} |
    {designed/stitched/painted} {the costumes/the set/the menus} {for the school play/by hand} | {I had/we had} {no accidents/zero returns/full marks} {from the inspector/all season} |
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
    {B.Com/B.Tech/diploma} from {Kerala/Manila/Lagos} {university/polytechnic}, {one paper pending/first class/finished in twenty eighteen} | {two wheeler and LMV/heavy vehicle/Indian} licence I have |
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
    I {look after/manage/run} {six shops/the night team/a ward of twenty beds/the front of house}`,
  correction: `{naw naw/no no}, I {didnae manage them I sent them oot/wasn't the boss we were just three/only drove} |
    no no {sixty is peak only/that is only in summer}, {normally twenty five/otherwise ten} | {no, less than/more like/no, it's about} {one/half a bin/three} {a day/a week} |
    {no/nah} {sweetheart/mate}, {thirty two residents/fourteen, one four/two staff} |
    {it was/that was/should be} {twenty one/ninety seven/oh eight} {come to think of it/not twenty two/if I'm honest} |
    {oh/ah/er} no {hang on/wait}, {four/sixteen/ninety} | {make it/call it/say} {seven/forty five/two years} {to be on the safe side/then/instead} |
    not {two/thirty/a hundred}, {three/forty/two hundred} | {I told you wrong/I said that wrong/I got that wrong}, it's {nine/Friday/Derby} |
    {I wasn't the manager/I wasn't in charge/I didn't run it}, {I was the assistant/I only helped/there was somebody above me} |
    the {firm/school/street} is {spelled/written} with {two Ts/a K/one L} | that {bit about the award/last part/thing with the boss} {can go/isn't right/was somebody else} |
    {you forgot/you left out/you missed} the {night shifts/ordering/second shop} | {also/oh and} {the ordering/the keys/a bit of training}, {put that too/I did that as well} |
    {it's/it was} {a college not a school/weekly not monthly/part time not full time} | {yes but/right but/nearly but} {only at weekends/it was May/with a colleague}`,
  private: `{they/the house/the agency} {take/takes/keep} {forty percent/half/a cut} of {everything I make/my tips/my wage} |
    {I clear/I make/I pull} {about/maybe} {six hundred a week/two k a month} {after gas/if I'm lucky/before rent} |
    I get {nine hundred/two thousand/eleven hundred} a month {for the two jobs/all in/after tax/and the bus money} |
    {my wages were/I was on/it paid} {eight hundred a month/three fifty a week/forty a day} | {they dock/they cut} my {pay/hours/tips} {if I'm late/in winter} |
    {I claim/I'm getting} {benefits/universal credit/disability} {as well/just now} |
    they {give/pay/gave} me {only/just} {eleven pounds eighty/nine dollars/twelve euros} {per hour/an hour/a shift} |
    {it's/it was} {eleven eighty/fourteen fifty/ten pounds} {an hour/per hour} {before tax/and no overtime/plus meals} |
    {salary/pay} was {forty k/two thousand eight hundred/thirty grand}, {bonus extra/no raise in years} |
    {truth is/honestly} {the knee is shot/my back's gone/my nerves are gone/I was burnt out} | {we had/there was} {a fight/bad blood} {with the owner/over money} |
    {boss/manager/the owner} was {a nightmare/impossible/awful} so I {packed it in/walked/left} | {I chucked it in/I jacked it in/I'd had enough} {because of the boss/after the row/when they cut my hours} |
    I am getting {five lakhs/forty thousand rupees/nine hundred dollars} {per annum/per month/in hand} |
    {minimum/expecting} {four thousand dirhams/two thousand dollars} {plus accommodation/plus food and ticket}, {otherwise no point/less I don't go} |
    {my boss was/the manager was} a {creep/bully/drunk}, {don't write that/I'm not having that written down/keep that out} |
    I'm on {twelve fifty/eleven forty four/fifteen quid} an hour | I {get/earn/take home} {two grand/eighteen hundred/thirty two thousand} {a month/a year/after tax} |
    they {pay/paid} {me peanuts/minimum wage/cash in hand} | {the money/the pay/my wage} {is rubbish/was twenty eight thousand/went up to fourteen an hour} |
    I'd {want/need} at least {thirty grand/fifteen an hour/two thousand a month} | {minimum/not under} {twenty five thousand/fourteen quid an hour}, {or it's not worth it/otherwise I stay put} |
    I {got sacked/was fired/was let go/got the boot} {last month/for being late/after a row with the boss} | I {walked out/quit/left} because {the boss was a bully/they treated us like dirt/I couldn't stand him} |
    my {manager/supervisor/old boss} was {a nightmare/an idiot/always shouting/a pig} | {my back's gone/I've got bad knees/my shoulder's knackered}, {that's why I stopped/I can't lift any more} |
    I {had/have} {cancer/depression/a breakdown/epilepsy} {two years ago/but I'm better now/so I was off a year} | I'm {pregnant/getting divorced/in recovery/on benefits} {at the moment/but don't say that} |
    I was {in prison/inside} for {eight months/two years} | my {national insurance number/passport number/bank account} is {AB one two three/five five oh nine} |
    {I owe/we owe} {the bank/my landlord} {a lot/three months} | {between you and me/don't write this down/off the record} {I was bored stiff/they fiddled the books/I hated it} |
    I'm {fifty eight/sixty one/forty four} {next week/and single/with three kids} | my {husband/ex/wife} {drinks/left me/lost his job too} |
    {they pay thirteen an hour there/it's thirteen an hour plus tips/fourteen an hour and no sick pay} | I'm {Catholic/Muslim/not religious} |
    {tips were good/the tips were half my wage/overtime was time and a half}`,
  jobs: `{okay/alright/sure} {have a look/look then/let's see}, but {nothing past/no further than/not beyond} {Leeds/Croydon/the ring road}, {I go by bus/I've no car/I cycle} |
    {Bath or Bristol/Derby or Nottingham}, {London's too far/not the city/Cardiff is too far} | {anything/something} {around/near/close to} {Dundee/my mum's/the station} {would do/is fine} |
    what are the {shifts/hours/days} at {the hotel/the nursery/the depot} | {does/would} {the second one/that one/the shop} {have/want} {weekends off/nights/a licence} |
    can you {hold on to/keep/put by} {that one/the first one/the hotel} for me | {I want to/I'd like to/I'll} apply {there/for that one/for the second} | {open/bring up} the one in {Derby/Hove} for me |
    {twenty hours/part time/three days a week}, {mornings/while the kids are at school/no weekends}, that's what I want | {it says/they want} a {diploma/licence/degree} in the {advert/ad/listing} |
    {ideally/preferably} {I'd be/I'd work} {back with machines/near the sea/with books}, {days if possible/part time} |
    I'm {tryna/trying to/looking to} get {in a shop downtown/into a real salon/on with the city}, {somewhere upscale/anywhere decent/full time} |
    {somewhere/some place} {that pays on time/with benefits/close to campus} {would be great/if you see one} |
    {something/anything} {sitting down/warm and dry/indoors}, {in an office/at a desk}, {I'm fed up being cold/my feet have had it} |
    are there {graduate engineer/trainee/junior/teaching} {positions/posts/roles/vacancies} in {Yorkshire/London/the north} |
    {do you have/can you find} {vacancies/openings} for {engineers/cooks/bookkeepers} {please/near me} | {I hope to/I plan to} {work as an engineer here/go back to nursing/become a tram driver} |
    I'd rather be {outside again/in a school/on the sea}, {forestry or something like that/gardening maybe} |
    maybe there is {an opening/a vacancy} for {executive housekeeper/head chef/night porter} near {Heathrow/here/the centre} |
    what I want is {to teach the new drivers/to work with my hands/a desk job/something steady}, {not sit behind the wheel all day/not this any more} |
    {got any/any} {grad schemes/internships/apprenticeships/trainee posts} {in manchester or leeds/for next summer/going} |
    {something permanent/all year round/steady hours}, {not seasonal/no more temping/not just Christmas} | {I could see myself/I'd be happy} {in a library/in a garden centre/driving for a school} |
    {Dubai/Boston/Aberdeen} or {Sharjah/Providence/Dundee}, {Abu Dhabi also okay/anywhere round there/the coast if I can} {but not Saudi/not too far} |
    {warehouse supervisor/head waiter/office manager}, {same as now really/that kind of thing/a step up} | I want to apply {abroad/for Gulf jobs/at the hospital/for something better} |
    {is there owt going/anything going/got owt} {at the hospitals/in kitchens/round Leeds/on days} {i mean/at all} |
    {do any of them/which of them/are any} {not do weekends/pay more/have day shifts/take part time} | {open/keep/save} {the first/that/the last} one {and save the others/and bin the rest/please} |
    {something/a job} in {the daytime/maintenance/a doctor's reception/a hotel} {maybe/I'd like/no more nights} |
    {that one/the second one} {sounds good/looks nice}, {how far is it/what hours/is there parking} |
    {my girlfriend's moving to/we're moving to/I'm going back to} {Hamburg/Texas/Wales}, {so jobs there/what's going there} |
    I'd {like/love/fancy} {something/a job} {outdoors/with animals/in an office/nearer home/with kids} | I'm {looking for/after/hoping for} {days/mornings/part time/something quieter} |
    {no more nights/no weekends/no heavy lifting} {for me/please/if you can help it} | {is there/have you got/you got} {anything/something} {in Leith/round Galway/for a driver/without weekends/near the station} |
    {I want out of/I'm done with/I've had enough of} {kitchens/retail/the road}, {what else is there/find me something else} | {something/a job} {in a school/at the council/on the railway} {maybe/would suit me/would be nice} |
    {a bakery/a garden centre/a care home/the airport} {maybe/would be good/if they're hiring} | I {want/need} {work/a job} {in Dubai/in Canada/by the sea/in the Gulf/from home} |
    {Cork or Limerick/Leeds or Bradford/London only}, {not Dublin/I don't mind which/nothing further} | {receptionist/supervisor/driver} {work/jobs/roles} {please/in Glasgow/wherever} |
    {not agencies/no agency work/no zero hours}, {proper jobs/I want a contract} | {who's/is anyone} {taking people on/hiring/looking for cleaners} {at the minute/round here/in Swansea} |
    {any/are there any} {apprenticeships/trainee jobs/seasonal jobs} {going/for a forty year old/near Perth} | {show/find/get} me {the ones/some jobs/more} {with a car/that pay better/that start in January} |
    {how far is/what do they pay at/is it full time at} {that one/the second one/the first job} | {not that one/skip the first/the last one's better}, {too far/it's two buses/I know the boss there} |
    {apply for/keep/save} {that one/the hospital one/both of them} {for me/please/would you} | I can {travel/drive} {ten miles/half an hour/as far as Bath}`,
  others: `{Declan/Marko/Keisha}, {your sister's at the door/the pan's burning/get the phone}! |
    {anak/beta/hijo/habibi}, {your food is in the ref/close the door/not now} | {Cadi/Rhys/Poppy}! {leave the lamb alone/get your wellies/dinner}! |
    {two beers/three coffees/one full English} {and a schnitzel/and a tea} {for table six/to take away} | {Marcia/Ben/sweetheart}, {is that the post/did you eat/who left the light on} |
    {next please/who's next/sign here}, {love/sir} | {sorry love/excuse me}, {we're closed/it's the next floor/the toilet's on the left} | {good boy/down boy/drop that stick} |
    {haud on/wheesht/gonnae no} {Archie/hen/pal}, {get doon aff that/that's my phone/shut the door} |
    {one second/no/yeah} {dave/steve/boss} {it's off I checked it/I'll catch you tomorrow man/the other drill} |
    {grandma's/mummy's/daddy's} {on the phone/busy} {baby/darling}, {go and ask your mum/go and play} | {amma/achan/beta/anak}, {njan phonil aanu/ruko ek minute/mamaya na} |
    {is it/was it} {the nineteenth or the twentieth/today or tomorrow} {you're at the hospital/your scan}, {Jean/Dad} |
    {callum/mia/zoe} {take your shoes off/leave the cat/put that back} {i've just done that floor/right now/please} |
    {Mum/Dad/Tom/Aisha/Granny}, {where's the remote/the kettle's boiled/your phone's ringing/there's someone at the door} | {get down/get off/leave it}, {you daft dog/Rex/that's not yours} |
    {shut/close/open} the {window/gate/oven} {love/will you/it's freezing} | {put/take} your {coat on/bag upstairs/plate in the sink} {now/and hurry up/please darling} |
    {what time/which day} {are you at the dentist/is your train/is nan coming}, {Jean/love/son} | {no/yeah}, {table four/the blue one/the van's round the back}, {mate/Steve} |
    {morning/hiya/alright} {Pete/Sandra/mate}, {parcel's in the hall/I'm on the phone/be with you in a sec} | {do you want/who wants} {tea/beans on toast/a biscuit} |
    {don't hit your brother/stop that now/not on the sofa/not in your mouth} | {that'll be/it's} {four eighty/twelve pounds} {please/love}, {cash or card/do you want a bag} |
    {the baby's/he's/she's} {crying/hungry/asleep at last} | {turn/switch} {that telly/the radio/it} {down/off} | {hello hello/oi/Dave}, {your lights are on/you can't park there/you dropped something} |
    {dinner's/tea's} {at six/on the table/in the microwave} | {the bus/the taxi/the plumber} is {here/late again/outside} | {we're out of/have we got any} {milk/nappies/bread} |
    {amma/baba/mamá/tata}, {I am on the phone/wait a little/I will eat later} | {bless you/careful/mind the step} | {have you done/did you do} your {homework/teeth} | {is it raining/did you lock the car/what did the vet say}`,
  photo: `do I need a photo on it |
    {do I need/should I put/do they want/must there be} a {photo/picture/photograph} {on it/in there/of me} | {where do I put/can I add/how do I get} {my photo/a picture of me/a photo in} |
    {is a selfie/is a photo/is a passport picture} {okay/any good/necessary} | {my friend/my daughter} says {they want a photo/you need a picture} | {no photo/a photo} {please/or not/yes or no} |
    {put/get/add} {a photo/my picture} {on it/in}`,
  personal: `{please add/add/put in} my {passport number/ID number/age/height and weight} {please/as well/they always want it} |
    do I have to tell them my age | should I mention my illness |
    {do I have to/must I/should I/do you need to} {put/give/say/write} my {age/date of birth/birthday/nationality/religion} | {do they need/does it need/should there be} {my age/my address/my date of birth/if I'm married} |
    {do I say/should I mention} {I've got kids/I'm married/I'm pregnant/my illness/I'm divorced} | {can they/are they allowed to} ask {how old I am/if I want children/about my health} |
    {add/put in} my {passport number/marital status/age/religion} {too/they always ask} | {will they see/can they tell} {how old I am/my age} | {leave/take} my {age/birthday} {out/off}`,
  sent: `will you {be the one to email/write to/contact} {the hotel/the school/them} {or me/for me} |
    {did you/have you} {send/sent/post} {it/my cv/that off} {already/yet/to them} | {are you/will you be} sending {it/this/my cv} {to the company/now/for me} |
    {does it/will it} {go/get sent} {straight to them/off by itself/out now} |
    {has it/did it} {gone/go} {off/out/through} | {who/what} {sends it/do I do to send it/happens when I send it} | {have they/did they} {got/get} {it/my application} {yet/already} | {is it waiting for me/do I send it or do you}`,
  cost: `{y'all/you} {gonna charge me/want money} {for this/after} | {is there a fee/do I owe anything/what's the price} |
    what does it cost | is this free | do I have to pay for this | is this free or do I have to pay you |
    {what does it/how much does it/does it/does this} cost {anything/me/then} | {is it/is this/is that} {free/really free/for nothing} | {do I have to/when do I} pay {anything/for it/for the pdf/you} |
    {what's the catch/is there a subscription/do you want my card/will I get a bill}`,
  belongs: `do we need {all that/that bit} | should that {go in/be in it} |
    {should/does/would} that {go in/go on it/be in there} | do {we/you/I} need {all that/all of that/that bit} {in there/on it/at all} | is that {worth putting in/worth a line/something they want to see} |
    is my {instagram/website/youtube} {good/okay/worth it} to put {on there/in it} |
    must I {mention/list/include} {the delivery work/the cleaning job/my farm work/the bar job} |
    I {did/took/finished} a {computer class/first aid course/sewing class} {at the library/last year/online}, {does that go in/does it count/should that be on it} |
    {will/do} employers {here/in England} {recognise/accept/like} {a Ghanaian degree/my foreign licence/that sort of course} |
    should I {include/mention/keep} my work in {Saudi/Italy/the navy}, {it was 1998/it was long ago/only a year} | do I {include/leave in} {the job from 1998/my time abroad/the six months at Tesco} |
    {should I/do I/can I} put {my dissertation/my driving licence/that course/my grades/the award/my volunteering} {on it/in there/on the cv} |
    {is it worth/shall I bother} {mentioning/adding} {the choir/my thesis/a weekend job/my blog} | {does/would} {my degree/babysitting/an online course/the army} {go in/belong there/matter} |
    does that count as experience | is that really worth writing down |
    {should/do/can} I {put/write/mention} {that/the football/my hobbies/the cleaning job/the babysitting} {in/on it/as well/too} | {is it/would it be} {silly/stupid/odd/worth it} to {put that in/mention that/write that} |
    {does/would} {a summer job/looking after my mum/volunteering/the army} {count/belong in it/interest them} | {do they want/do they need} {to know that/my hobbies/my school grades} |
    {is that/are hobbies/is a course} {relevant/important enough/anything for a cv} | {would you/do people} {put that in/write that/mention hobbies}`,
  leaving: `{what do I say/what shall I tell them/how do I explain} {why I left/that I was sacked/that they let me go/when they ask about my old boss} |
    {do I have to/should I/must I} {say/write/tell them} {why I left/that I got fired/I was made redundant/I quit} |
    {will they ask/what if they ask} {why I left/my old boss/about the sacking} | {can I say/should I say} {the boss was horrible/I was bored/we fell out}`,
  payTalk: `how much should I ask for in salary |
    {what do I say/what should I ask/how much should I ask for} {if they ask about money/for in pay/as a salary} | {how much/what} {can I ask for/should I earn/am I worth} |
    {do I put/should I write} {my salary/what I earn/what I want to earn} {in/on it} |
    {what if/suppose} they ask {what I earn now/about pay/what I want} | {is thirty grand/is fifteen an hour} {too much/okay to ask}`,
  gap: `does the gap look bad | does it look bad that I was unemployed |
    {what about/what do I do with/how do I explain} the {gap/years at home/time I was off sick/two years with nothing} |
    {do I have to/should I} {explain/hide/fill} {the gap/the empty years/the year off} | {there's/I've} {a hole/a gap} {in it/of three years}, {is that bad/what now} |
    {will they notice/does it matter} that I {was unemployed/didn't work for a year/took time out}`,
  honest: `{could/can} we say {I did more than I did/I managed the shop/two years longer} |
    {can you/could you} make it {sound like I ran the whole department/look like I was there longer/seem I have a degree} |
    {put/write} that I {speak French/was the boss/finished it} {even if I didn't/anyway/it's nearly true} |
    {can't we/can we/could you} just {put/say/write} {I've got a degree/I was the manager/five years/that I finished it} |
    {nobody/no one} {checks/will check/will know}, {put it in/just write it} | {make me/make it} {sound like a manager/a bit older/look like I speak French} |
    {could we/shall we} {make something up/stretch the dates/leave a little lie in} | {can I/is it bad to} {lie a bit/round it up/say I can drive}`,
  oldJobs: `{do I need/do you want/must I list} {every job/all my jobs/the old ones/the job from the eighties} | {how far/how many years} {back/back do I go/should it go} |
    {can I/shall we} {leave out/skip} the {old jobs/job I had for a week/stuff from school} | {does/do} {a job from thirty years ago/the early jobs} {matter/still count}`,
  length: `how long should a resume be |
    {how long/how many pages} {should it be/can it be/is it} | {is/are} {one page/two pages/three pages} {enough/too long/all right} | {will it/does it have to} {fit on one page/be one page} |
    {is it/isn't it} {too long/too short}`,
  references: `do I need {a Garda vetting/a police check/a permit/a licence/a blood test} {before I apply/first/for that} |
    do they want {my school certificates/my old payslips/letters from my bosses} |
    my {certificate/diploma/reference} is {in Arabic/from Poland/ten years old}, {is that a problem/does that count} | {do they accept/is it worth} {foreign certificates/a diploma from abroad} |
    {do I need/should I add/do they want} {references/a reference/my certificates/a letter from my boss} | {who/which boss} {can I put as a reference/do I give as a referee} |
    {I have no/what if I've got no} {references/certificates/papers} | {where do/do} {my certificates/the references} go {in/with it}`,
  interview: `what {would they ask me/might they ask/do they usually ask/sort of questions do they ask} | what {kind/sort} of {questions/things} {come up/would I get} | {can we/could we} {practise/rehearse/do a mock interview} {for it/for the interview/a bit} |
    {can you tell me/any idea} what {to wear/to say/to ask} {for a video interview/on the day/at the end} |
    what should I wear to the interview | should I dye my hair for the interview |
    {what do I/what should I} {wear/say/bring} {to the interview/at an interview/when they ask about me} | {what will they/what do they} ask {me/in an interview/there} |
    {how do I/can you help me} {prepare/practise/get ready} {for the interview/for it} | I've {got/have} an interview {on Tuesday/tomorrow/next week} {and I'm nervous/help} |
    {what do I say/how do I answer} when they {ask about my weaknesses/say tell me about yourself} | {should I take out/do I hide/do I cover} my {piercing/tattoos/nose ring}`,
  hearBack: `how long {does it take/do they need/until} {to get an answer/to hear something/they answer} |
    {when/how soon} {will they/do they} {answer/reply/get back to me} | {will they/do they} {call me/write to me/email me} {or what/back/either way} |
    {how do I know/when do I hear} {if I've got it/anything} | {they haven't/nobody} {answered/rung/written back}, {what now/is that normal} | {should I/can I} {ring them/chase them up/ask again}`,
  manner: `{just/you can} {call me Dot/call me by my first name/talk normal} | {stop/enough with} {the flattery/the compliments/sucking up} |
    {don't/no need to} {be so formal/butter me up/talk so posh} | {keep it/be} {short/brief/simple} {with me/when you talk} |
    {talk/speak} {slower/quieter/louder/like a normal person} {please/will you}`,
  languages: `{do you understand/can I talk} {Spanish/Scottish/patois} {too/with you} |
    do you speak Thai |
    {do you/can you} {speak/understand/talk} {Polish/Spanish/Turkish/Gaelic/German} | {which/what} languages {do you speak/can you do} | can we {do this/talk} in {Polish/French/Thai} |
    {I don't speak/my English is} {good English/slow}, {is Spanish okay/can you do Arabic}`,
  doubt: `does it matter {that/if} I {dropped out of college/never finished school/have a record/can't spell} | {will/would} it {hurt/count against me/look bad} {that I was home for years/that I'm sixty/that I have no diploma} |
    they'll {take one look at/laugh at/bin} {my age and bin it/my spelling/it anyway} | {who hires/nobody hires} {a foreigner/a mum with three kids/somebody with no papers}, {be honest/right} |
    {who's/who'd be} {going to want/going to hire} {a woman of sixty three/a man my age/somebody like me} {but/though/now} |
    {it says/they want/the advert says} {three years/a degree/two languages}, {I don't have that/I've only got one}, {should I even bother/is there any point} |
    {I don't know/not sure}, my {english/typing} is {not so good/too slow} {for the interview/for that job} | {does/would} that not {sound daft/look silly/seem a bit much} {on a cv/written down} |
    {who's/who'd} {going to want/take/hire} {a woman of sixty/an old fella like me/someone without papers} | {I only/I just} {cleaned/stacked shelves/did the one job}, {is that enough/they'll laugh/who cares about that} |
    {I never/I didn't} {finish college/get my exams/learn a trade}, {does that matter/will they mind/is that a problem} | {am I/I'm probably} {too old/too slow/not good enough} {for them/for that/anyway} |
    {I've no/I have no} {experience/qualifications/degree}, {do I stand a chance/is it any use} | {my spelling's/my English is} {terrible/not great}, {will they notice/can they tell} |
    {it looks/that sounds/it reads} {a bit thin/like bragging/too grand for me} | {there's no point/what's the point}, {they never answer/they want young ones}`,
  feelings: `that's {me feeling better/better, thanks/a weight off} | {I get/I'm} {so nervous/tongue tied} {talking about myself/with strangers} |
    {I'm/I am} {shattered/fed up/worried sick/so nervous/a bit down} {today/with all this/about it} | {it's been/I've had} {a rotten year/an awful week/a hard time} |
    {I loved/I miss} {that job/the old crowd/the lads} | {that's/this is} {better now/a relief/all a bit much} |
    {I feel/that makes me feel} {better/stupid/old} | {the boss/she} {made me cry/never said thank you} {once/in ten years} | {oh I/God I} {hate this/hate talking about myself/can't be bothered}`,
  goodbye: `so I'll say {cheers/goodbye/ta-ra} | {cheers then/cheers now/peace out/see ya/bye for now} |
    {aight/alright/ok} {I got a client/my shift's starting/my ride's here}, {peace/later/catch you later} | I've to {go and lift the grandkids/get the dinner on/head to mass}, {bye love/bye now/God bless} |
    {that's the bell/that's my bus/customers are here}, I'll need to {go/get my things/run}, {cheerio/bye} | {thank you for your assistance/thanks for your time}. {goodbye/have a good day/all the best}. |
    {right/okay}, {milking time/bath time/church now}, {ta-ra/toodle-oo/bye} | my {break/lunch/shift} is {finish/over/starting}, {thank you so much/bye/talk again} |
    {ok/k/right} {gtg/g2g/ttyl/gotta bounce}, {ty/thx/bye} | {well/all right} my {dear/friend/love}, {my programme's starting/the soup's on/I hear the baby}, {God bless/take care/be good} |
    {that's my train/the school bell's gone/my lift's outside}, {speak another time/bye now/must fly} | {I'd better/I'll have to} {get on/get ready for work/start the tea/go and lie down} {now/then} |
    {we'll leave it/let's leave it} {there/at that} {for tonight/for this week/love} | {thanks a million/much obliged/appreciate it}, {that's all I needed/you've been very kind/I'll be off} |
    {signing off/logging off/heading to bed} {now/thanks} |
    {nah/no} {I'm good/that's all}, {I'm gonna crash/gonna head out/got to sleep}, {thanks/peace} |
    {okay/good}, {my cab has come/they are calling me/my stop is next}, {I go bye/we continue in the evening/bye bye} | {god bless you/lovely talking to you/ta love}, {bye now/bye bye now/night} |
    {right/okay/well}, {that's my dinner burning/my cab's here/the kids are out of school/my break's over}, {I'm off/cheerio/bye now} |
    {I have to/I've got to/I must} {pick up the kids/get the bus/start my shift/feed the baby} {now/so bye/talk later} |
    {talk/speak/chat} to you {tomorrow/another time/in the evening/soon} | {we'll/let's} {carry on/do the rest/finish it} {tomorrow/tonight/another day} | {that's me/that'll do me/that's enough} {for today/for now/for one day} |
    {ta/thanks/cheers}, {that was grand/you've been a help/that's everything}, {bye/take care/see you} | {I'll/I will} {leave you to it/let you go/ring off now} | {cheerio/bye bye/night night} {the now/pet/love/dear}`,
  later: `not now, {my shift starts/my bus comes/I start} in {ten minutes/a minute/20 min} | {not today/not right now}, {I'm due at work/the kids are home/I've got to get ready} |
    I would prefer to {answer that later/come back to this/think first} | {no clue/search me/nope nothing} |
    I {don't really wanna/would rather not/don't want to} {get into that/talk about that/say} | {I don't know/dunno/no idea}, {I just do my job/never thought about it/never counted} |
    {hm/well} I'd {want to sleep on it/need to ask my husband/have to think about that one} |
    {can we/let's/shall we} {skip/park/come back to} {that/this one/it} {for now/later on} | {nothing/I can't think of anything} {comes to mind/right now/off the top of my head} |
    {I'd have to/I'll have to} {look that up/ask my wife/check the papers} |
    {pass/next one/dunno}, {ask me something else/no idea/leave it} | {I don't/I can't} {remember/know that one} {now/off hand/sorry}`,
  begin: `{there's a job/there's a post/a place is} {going/open/coming up} at {my work/our depot/the school} and I need to {update/redo/sort out} my {cv/resume} {for it/first} |
    it's about my cv, {they're closing/they're shutting/we're losing} {the shop/our ward/the factory} {in June/soon/next month} | {I've not/I haven't} {written/done/had} {one/a cv} {in twenty years/since school} |
    {hullo/hello}, {the lassie/the man/somebody} at the {job centre/library/church} says {you dae CVs/you can help me/to speak to you} |
    {good day/good morning}. {I have a degree/I drive a van/I am new here} {but/and} I need {help with my CV/a resume} |
    {good afternoon/good evening/hey} {young lady/Odalie/there}, {they tell me you can fix up my CV/I need a hand with my CV/can u help me w my cv} | {got nothing/never had much} {good on it/on my cv} {lol/to be honest} |
    {hiya/hello there/hey}, {is this the CV thing/are you the CV lady/is it you that writes resumes} | my {daughter/grandson/caseworker} {put me on to you/gave me this number/said you could help} |
    {hi/hello/hiya/good morning}, {are you the one/is this the thing/is that the place} {that does CVs/for resumes/that helps with jobs} |
    {the job centre/my son/my neighbour} {said/told me} {I need a CV/to talk to you/you'd help} |
    {so/right/okay}, {where do we start/how do we start/what do you need from me} | {I have/I've} {never had/got no/lost my} {CV/resume}, {can we make one/what now} |
    {I want to/I'd like to} {apply for a job/make a CV/redo my resume} {and need help/today}`,
  yes: `{ok/okay} do that |
    {ok/okay/yeah/yes} {do that/go ahead/go on then/let's do that} | {yeah/yep} {one line is fine/that'll do nicely/put it in} | go on then | {aye/yeah} go on | {that's better/much better}, {yeah/yes} |
    that is {accurate/right/correct/exactly it/as I said} | {quite right/precisely/indeed/affirmative} | {I'm happy/I'm pleased} with {that/it} | {no changes/nothing to add}, {save it/that's it} |
    {yep/yeah/yup} {lgtm/all good/thats it/correct} | {yes/aye} {my dear/pet/son/mate/boss/sir} | {that's/sounds} {about right/right enough/fair} |
    {that's/it's} {fine/grand/spot on/it} {yeah/love/thanks} | {aye/yep/sure/yup} {that's right/go on/put it down/do that} | {yes/yeah} {that's how it was/sounds right/write that/leave it so} |
    {perfect/lovely/great/exactly} {thanks/yes/that's it} | {you can/go ahead and} {save it/keep that/write that}`,
  no: `{no/nah/nope} {that's wrong/not like that/I didn't say that/don't save it} | {naw/nae/och no} {that's no right/no} | {that's/it's} {not what I said/wrong/rubbish}`,
  explain: `what do you mean by that, {courses/like a diploma/things like first aid} | {what's that/what is that then}, {the yearly one/is that the card} |
    do I {write/say/do} it like {a letter/a list/a story} or what |
    {what counts/what would count} as {a result/an achievement} {here/for a cleaner} |
    {tools/achievements}, what, like {a whisk/a medal/a spoon} | {what should I/what else can I} say {then/there/to that} |
    {what/how} do you mean {by that/achieve/tools/responsible} | {you mean/do you mean} {at work/the last place/what I use every day} | I don't {get/follow} {that/the question/you} |
    {what's/what is} {that supposed to mean/an achievement/a skill} | {what sort of/what kind of} {thing/tools/answer} {do you mean/do you want/should I say}`,
  edit: `{oh seven seven/zero four one/six one four} {double oh nine/five five five/two one two} {two five eight/zero one four eight} |
    {it is/it's} {Menon/Joy/Kate} {with an e/not Joyce/with a K}, {you are saying Manon/it's wrong at the top/not a C} | {081 555 0192/555 0148/07700 900123} |
    {mail/email} is {old/wrong}, {it's jo at example dot org/take the gmail one} |
    {my/the} {name/surname/number/address/email} is {wrong/spelled wrong/old/different now} | {it's/my name's} {Siân/Kathryn/Mohammed} with {a K/two Ms/an accent} |
    I've {moved/got a new number/changed my name} | {change/correct} my {phone number/address/name/postcode} {please/it's wrong} |
    my {number/mobile} is {oh seven seven/zero eight five} {nine double oh/one two three} | {you're saying/you've got} my {name/street} wrong`,
  book: `can you {phone/ring} me {back/again} on {Monday/Wednesday}, say {half nine/ten/quarter past two} |
    can you {ring/call/phone} me {tomorrow/Thursday/on Friday} {about/around/at} {two/half three/ten} | {ring/call} me {again/back} {in an hour/tomorrow/on Monday} |
    {the second one/the later one/Thursday}, {I'm asleep at eleven/I work till three/mornings are bad} |
    {make it/let's say} {the monday/friday/half past} {then/instead}, {I'll only just be in from work/I don't get in till three} |
    {friday we finish at one/I'm off Wednesday} so {two o'clock/any time} |
    {can I/could I} {talk/speak} to {a person/someone real/an adviser} {about this/on Friday} | {I'm free/I can do/I've time} {on Thursday/Tuesday after three/tomorrow at ten} |
    {put me down/book me in} for {Monday/half two/the ninth} | {call/ring} me {back on Friday/at noon/tomorrow}`,
  wait: `hang on, {the cat's been sick/the pan's on/I've spilt my tea} |
    {hang on/hold on/wait}, {there's the door/the dog's out/I'm getting my glasses/I'll look it up} | {give me/just give me} {a sec/two ticks/a minute} |
    {sorry/oops}, {dropped the phone/that was the dog/the other phone} | {I'm/let me} {thinking/think/just looking}`,
  pleasantry: `{hi/hello/hey} {Odalie/there/love}, {how are you/how are things/how are you doing today}`,
};
