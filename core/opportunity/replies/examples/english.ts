// Answers to applications, one a line, by what they do. A subject stands in brackets, " / " for a new line.

export const english = {
  refuses: `
Thank you for taking the time to apply. After reviewing all applications we will not be taking yours further on this occasion.
Hi Tom, thanks for coming in on Thursday. You were great, honestly. But my hands are tied, head office wants somebody with the level 3 certificate.
Sorry love, went with a girl who lives round the corner. Good luck x
We really enjoyed meeting you and the whole team liked your energy. In the end we chose somebody who has run a kitchen before.
[Application status update] Your application for Warehouse Operative (ref 88213) is no longer under consideration.
Dear applicant, the selection panel has met. You have not been shortlisted for this post.
It was a very close call between two people and it fell the other way. Please do apply again next year.
We had over 400 applications, many of them excellent. Sadly yours was not among those we selected.
Not for us, thanks.
The job's gone, mate.
The position has been filled internally. We thank you for your interest in the hospital.
I'm afraid the news isn't what you were hoping for. The headteacher has appointed another candidate.
Your CV is impressive, which makes this harder to write. We need someone who can start on Monday, and you can't.
Thanks for your patience. The client has decided to go in a different direction, so this one won't be happening for you.
Feedback from the client: they loved your attitude but felt you were too senior for the role, so they're passing.
Unfortunately you have been unsuccessful. Feedback can be requested within 10 working days.
We regret to inform you that your application was not successful.
We won't be moving forward with your candidacy at this time, but we'd like to keep your details on file.
After careful thought we have decided to pursue other applicants whose experience more closely matches our needs.
No vacancies for you here I'm afraid, the boss has given it to his nephew.
The funding for the post was withdrawn last week, so nobody will be hired. I am so sorry, you would have been my first choice.
We have put the role on ice until further notice and are closing all applications.
Recruitment for this vacancy has been cancelled.
You did well in the test, but others did better and we only have one place.
Thank you for attending the assessment day. We are unable to offer you a place on the apprenticeship this year.
Your score was below the pass mark, so we can't take you to the next stage.
As you don't hold a UK driving licence we can't consider you for the delivery round.
We need a registered nurse and you are not on the register yet. Come back to us once you are.
I'll be straight with you: it's a no from us this time.
I wanted to tell you myself before the standard letter arrives. It went to the other finalist.
Everyone here said how kind you were with the children. We've nevertheless offered the job to a colleague with a diploma in early years.
We liked you a lot. We liked somebody else a tiny bit more. Keep in touch!
Your profile does not correspond to the requirements of the position.
The committee has concluded its deliberations and will not be inviting you for interview.
We're not able to invite you to interview on this occasion, owing to the number of strong applications.
[Your application to Brightwell Dental] Thank you for your interest. We have since taken on a new receptionist.
Hi, we found someone already. Thanks anyway.
The vacancy you applied for is now closed, as a suitable person has been appointed.
We'd have loved to have you on the farm but with the lambs lost this spring we can't afford another pair of hands.
Thank you for sharing your portfolio. Your style isn't quite what we are looking for, and we wish you every success.
Although your qualifications are strong, we feel the fit isn't right.
Please accept our thanks, and our best wishes in your search for a suitable position elsewhere.
Don't take it personally, we only had one slot and 60 people wanted it. It's not you this time.
We have completed our interviews and offered the position to another applicant, who has accepted.
We've decided against hiring for now. The shop is too quiet.
At this stage we cannot progress your application, because the role requires five years in procurement.
Your application has been declined by the hiring manager.
[Update on your application] Hi Priya, we appreciate your interest in Corvane. We've chosen to move ahead with candidates whose background is closer to the role.
The governors preferred a candidate with experience of special needs. They asked me to thank you warmly for your lesson.
I enjoyed our chat, and you clearly know your engines. But I need somebody who can weld, so I'll have to leave it there.
We will not be proceeding. Your data will be deleted after six months.
Having weighed everything up, the museum will not be making you an offer.
It pains me to say that we can't take you on. The budget only stretches to a part-timer.
You were our number two. Number one said yes this morning.
We're looking for someone with more retail background, so on this occasion it's not a match.
Following the interview on 3 May, I write to let you know that you were not selected for appointment.
We thought long and hard. Another applicant has the forklift ticket and you don't, and that settled it.
Thank you, but we do not accept applications from people living outside the county.
The trustees went another way in the end.
The team felt that your strengths lie elsewhere. We wish you well for the future.
This is to inform you that your name has been removed from the list of candidates for the post of clerk.
Sorry to be the bearer of bad news, the director picked someone from the agency.
We can't offer you the flat-share job in the lodge after all. The owner has changed his mind.
We are sorry that we cannot give you a more positive answer.
Your application does not meet the minimum criteria and was therefore rejected.
Wonderful letter, made us all smile! Sadly there's no room in the troupe this season.
Thanks for your interest in driving for us. You don't meet the age requirement of our insurer, so we have to say no.
[Re: Baker] we've got somebody now, sorry
It's a pass from me. Lovely meeting you though.
The other lady had done the job before, so it made sense to take her. All the best to you.
We have reviewed your background and, while we see a lot of potential, there isn't a position for you here right now.
We had hoped to make room for both of you, but the board approved one post only and Marie got it.
[Your application for Assistant Gardener] Dear Mr Hollis, / Thank you for coming to see us at the estate last Wednesday. Both my wife and I thought you had a real feeling for the roses. After a good deal of thought we have offered the place to a young man who already holds his spraying certificate, which the insurers insist on. I do hope you find something soon. / Yours sincerely, / Edmund Fairfax
[Outcome of your application - Post 4471] Dear candidate, / I refer to your application for the above post. The shortlisting panel has now completed its work and I am writing to advise that your application will not be progressed further. Due to the high number of applicants it is not possible to provide individual feedback. / HR Shared Services
Hey Lena! / So, I've talked to everyone and I'm gutted to say we're not going to be able to bring you on. You're super talented and the take-home was really nice work. It came down to us needing somebody who's shipped payments before. Please stay in touch, I mean it. / Josh
[Re: Kitchen porter] Hi, thanks for your message. We filled this last week. All the best with the search.
[News about your application] Hi Marek, / Thanks so much for the time you invested in our process. We know how much effort goes into interviewing. We've made the difficult decision to move forward with another candidate for this role. We'll keep your profile in our talent community and reach out if something fits. / The Talent Team at Quillon
Dear Ms Adeyemi, / The governors met on Monday evening. While your references were excellent and the children responded so well to you, the governors have appointed a teacher with more experience of Key Stage 1. I am sorry to send disappointing news. / Helen Marsh, Headteacher
Hi Dan, heard back from the client this morning. They've gone for someone with SAP. Gutted for you, you interviewed brilliantly. I've got two other things coming up and will ring you when they land. / Chris, Apex Recruitment
Thank you for your interest in the trainee programme. We regret that we cannot offer you a place this year. The standard of applications was exceptionally high.
Dear Sir, / your letter of 4 March was laid before the parish council. The council resolved not to fill the post of sexton for the time being. / The Clerk
[Application unsuccessful] This email was sent automatically. After reviewing your answers we are unable to consider you for Delivery Driver at Parcelo because you do not meet one or more essential requirements. You may reapply after 6 months.
I read your poems twice and your CV once. Both are lovely. We can't make it work this year, the grant came in at half of what we asked for. Forgive me.
Good afternoon, / following the trial shift on Sunday I talked to the girls on the floor. You're a quick learner but we need somebody who can carry a section alone from day one, so we won't be taking it any further. Your wages for the shift are in the envelope at the bar. / Tony
[Groom's position] Dear Kayleigh, / I promised I'd write either way. You ride beautifully and the horses took to you, but Lord Ashby has decided to keep things as they are for the winter. There won't be a vacancy after all. / Mrs Turnbull
Hi Omar, quick update from our side. We spoke to eight really strong people last week and had to narrow it down to two. I'm afraid you're not one of them this time. Happy to share some feedback over the phone if that's useful.
[Your application ref NHS/2231] We write further to your recent application. On this occasion you have not been selected for interview. Please do not be discouraged from applying for other vacancies within the Trust.
Thank you for the lovely scones you brought! I've talked it over with my sister and we don't think a full time helper is what we need right now. I hope you understand.
Sadly, you weren't successful. We interviewed five people for the post and the successful candidate scored highest against the criteria.
Just to let you know we've gone with one of our seasonal staff who wanted to stay on. Thanks for coming all the way out here.
We've been through your test results with the lead engineer, and the level isn't quite where we need it to be for this role.
[Thanks for applying to Bloomfield] We have read your application with care. Right now we are focusing on candidates with agency experience, so we will not be taking your application to the next stage.
After consulting the works council the management has decided to leave the position unfilled.
The library can only employ residents of the borough. I therefore have to return your application.
You're a lovely lad and I'd have you tomorrow, but the insurance says no under 18s on the machines.
Not this time I'm afraid! Keep an eye on our website, new roles go up every month.
Thanks for the chat earlier. Having slept on it I think you'd be bored here within three months, so I'm going to say no. You'll thank me one day.
I'm writing on behalf of the board. The board was most impressed by your presentation, yet felt that the foundation needs a fundraiser rather than a curator at this moment in its life.
Your application to join the panel of interpreters has been refused. You have the right to appeal within 28 days.
We're closing the branch in June, so there is no point in hiring now. Sorry, wish I'd known before we met.
You missed out by a whisker. The job has been offered to the person we saw after you.
[Regarding your application] We have chosen to go ahead with other profiles.
Hi, it's Moira from the salon. Loved your trial but the girls and me decided on Jess. No hard feelings I hope xx
The role has been withdrawn following a reorganisation. All applicants are being informed today.
Unfortunately, the position has already been filled.
We have decided not to proceed with your application.
We regret that your application has not been successful on this occasion.
After careful consideration, we have decided to move forward with other candidates.
Unfortunately we will not be able to offer you the role.
We're sorry to tell you that you haven't been shortlisted.
I'm sorry, but we have chosen another candidate.
Your application was not selected for further consideration.
We are unable to progress your application at this time.
Thank you for your interest. We have filled the position with someone whose skills match our needs more closely.
Regrettably, we cannot invite you for an interview.
Unfortunately, your profile doesn't match the requirements of this role.
I'm afraid we've decided to go with someone else.
We have now appointed to this post and are therefore unable to take your application any further.
While we were impressed with your background, we have selected another applicant.
You have not been selected for the next round.
I'm sorry to say that we won't be offering you the job.
The vacancy no longer exists.
This position is no longer available.
It was a difficult choice, but we offered the job to someone with more experience in the field.
We've had a rethink and won't be recruiting this summer.
Nothing going at the moment, sorry.
We don't have any openings right now that match your profile.
Your details will be kept on file for six months in case something suitable comes up.
The client has rejected your application.
The client didn't feel you had enough hands-on experience and won't be taking it further.
They passed on you. Their loss, honestly.
Good try, but no.
You were really good, but they wanted a man with his own van.
You came a close second.
Someone else was a slightly better match for what we need.
We will not be continuing with the recruitment process.
You do not meet the entry requirements for this course of training.
Without a valid certificate we are not allowed to employ you.
We felt another applicant had the edge.
We wish you all the very best with your job search.
The panel did not recommend you for appointment.
Having interviewed all candidates, we have made an appointment. I am sorry that on this occasion it was not you.
I hoped to bring better news. They've decided to promote from within.
We have to let you know that we're not taking anyone on after all.
It breaks my heart, but the answer is no.
My partner has cold feet about hiring, so we're leaving it for now.
We were impressed by your profile. Unfortunately, we have decided to continue with other candidates.
Thanks for applying. After careful consideration we've decided not to move forward with your application.
Hi Rosa, / what a morning that was! The dogs adored you. Still, my vet insists on somebody with a nursing qualification, and I have to listen to her. You'd make a wonderful groomer, have you thought about that? / Jean
Dear Mr Idowu, / the board met last night. Its choice fell on a candidate from the region who already knows the tenants. Please accept my thanks for your honest and thoughtful answers. / Ellen Shaw, Chair
[Your application to drive with Metro] You applied on 3 May. Our medical adviser has informed us that the eyesight standard is not met. We are therefore unable to continue.
Morning Pete. Gaffer's given the start to a lad from the agency. Gutted for you. I'll shout if owt changes.
We had a long talk about you in the staff room. You'd be great in a bigger school. Ours needs a music specialist and that has to come first.
Not what I'm after, sorry.
No, sorry.
Thanks, but no.
I'll pass, thank you.
Hello Yuki, your designs made the whole studio stop working for ten minutes. In the end we signed a colleague who can also animate.
Having read your manuscript and your letter, the press has concluded that it can't give you the editor's chair. The choice was made in favour of Mr Doyle.
Your file was returned by the ministry. Applicants without citizenship cannot be appointed to this grade.
The agency rang. They went for the other girl. I know, I know. Chin up, there's a casting on Friday at another place and I'll send you the details.
Our treasurer has done the sums and there's only enough for one of you. We settled on Abdul since he can also look after the boiler.
I promised an honest answer: I don't see you in this team. Your strengths are in research, and what we do here is sales.
[Re: workshop assistant] Hi Callum, thanks for coming by with your CV. We went with somebody local in the end, he can walk here. All the best, Moira
[Update on your application] Dear Candidate, / Thank you for the interest you have shown in Halvorsen Bank. After careful consideration we have decided to move forward with other candidates whose experience more closely matches our current needs. / We encourage you to keep an eye on our careers page. / Halvorsen Talent Acquisition
[Receptionist vacancy] Dear Janet, / It was a real pleasure to meet you last week. You were calm, funny and clearly wonderful with people, and all three of us said so afterwards. One of the other applicants already knows our records system inside out, and with winter upon us that tipped the scales. / I do hope you find a surgery that deserves you. / Helen Pryce
[Re: Re: saturday shifts] Sorry love, my niece is doing the Saturdays now x
[Ref WCC/1172 Parking Services Officer] Your application for the above post has been assessed against the job and person specifications. On this occasion you have not been shortlisted. / Due to the volume of applications we are unable to provide individual feedback at this stage.
[Re: Junior animator] Hey Sam! The reel is gorgeous, especially the otter. We watched it twice. Truth is we need someone who can run a team from day one, and that isn't where you are yet. Give it two years and write to me again, I mean it. / J
[Looking after Dad] Dear Blessing, / Thank you for sitting with Dad on Tuesday. He enjoyed the dominoes. We've talked it over as a family and my sister is going to move in with him for now, so there won't be a carer's job after all. I've put £20 in the post for your bus fare. / Margaret
[CNC operator] Position has been filled.
[Feedback from the client] Hi Owen, / So I heard back from the brewery. They liked you, thought you knew your stuff, but they've decided to promote from within. Frustrating, I know. I've got two other things that might suit you so let's catch up in January. / Naomi
[Your application to Vantor Systems] Hi Ines, / Thanks for taking the time to complete our coding challenge. We've reviewed your submission and won't be progressing your application for Backend Engineer II. / You're welcome to apply again after six months. / The Vantor Talent Team
[Kitchen post] Dear Mr Doyle, I am afraid the bishop has cut our budget and we shall be cooking for ourselves. You are in our prayers.
[Under-gardener] Dear Miss Holm, / I write regarding the position of under-gardener. We had more replies than I expected, many from people with a good deal of glasshouse experience. I have now settled the matter with one of them. Your letter was beautifully written and my wife has kept it. / Yours, I. Cathcart
[Au pair] Ciao Emily! The children loved you on the video but we choose the girl from Denmark because she can stay until August. I am sorry and I wish you a beautiful year!! Lucia
[Cabin Crew Assessment Day - outcome] Dear Chloe, / Thank you for attending our assessment day in Luton. We regret to inform you that you were not successful on this occasion. Candidates may reapply 12 months after the date of assessment.
[RE: DRIVER] NO GOOD TO ME WITHOUT A CLASS 2. BILL
[Thank you for the conversation] Dear Arjun, / I wanted to write to you personally rather than let the system do it. The team really enjoyed the case study session, and your thinking on pricing stayed with us. We ended up choosing a person with a background in furniture, which you and I both knew might happen. / I would be glad to stay in touch. / Warmly, Sophie
[Apprentice] Hiya, we've got our full lot of apprentices for this year hun. Try Scissor Sisters on the high street, they had a card in the window.
[Grounds maintenance contract] Dear Mr Sykes, / At its meeting on 17 December the Parish Council resolved to appoint another applicant to the above role. The Council thanks you for your interest. / C. Peverell, Clerk
[Re: hello from a knitter!] Oh I wish! It's just me and the cat in here and I can barely pay the cat. Your shawls are stunning though. Have you thought about selling them? T x
[Re: Mechanic] Ah Niamh, you're a gem with a spoke key, no question. Rent's going up in February though and I'm back to doing it all on my own. If I hear of anything I'll shout.
[Graduate surveyor] Dear Rebecca, / Congratulations once again on your first-class degree. You have every reason to be proud. / We had two places this year and 140 applications. Both places have now been accepted by graduates who did their placement year with us. / Our next intake opens in September, and I hope you will look at it. / Kind regards, / Desmond Achebe
[Seasonal Colleague] Hi Grace, / All our seasonal roles at the Hereford store have now been taken. Your application has been closed and there's nothing more you need to do. / Happy shopping!
[Re: sparky's mate] nah mate sorted now cheers
[Nanny position] Dear Charlotte, / Lovely to meet you on Sunday. The twins have talked of nothing but your ukulele. My husband and I feel, on balance, that somebody a little older would suit our routine. I'm more than happy to pass your name to friends in Richmond. / Annabel
[fishmonger] Hello my friend. You come late two times for trial. Fish does not wait. Good luck. Yannis
[Your video interview] Dear Tunde, thank you for completing the video interview for Claims Handler. We will not be inviting you to the final stage. Your recording will be deleted within 90 days.
[Harvest crew 2027] Hi Lerato, the frost took about half the crop so I'm only bringing back last year's pickers. Wish it was different. Peter
[Your application for Office Manager] Dear Mr Featherstone, / Thank you for your letter, your CV, your second letter and your telephone calls. I can only repeat what my colleague told you on Friday. Somebody else starts with us on Monday and we shall not be reopening the matter. / Louisa Trent
[Postdoc, protein folding group] Dear Wei, / I've gone back and forth on this for a week. Your talk was the best of the day. The grant, however, pays for wet-lab work, and I'd be wasting you on pipetting. I've taken on a bench biologist instead. Please write to Anders Holt in Uppsala; I've told him to expect you. / Ngozi
[Online test result] You have completed the Situational Judgement Test. Your score: 41st percentile. Required: 55th percentile. Your application has been withdrawn from this campaign.
[Mill shop] Dear Isla, your gran and I go back a long way, so this isn't easy to write. Fiona's lass asked first and I'd promised her. Come in for a cup of tea anyway. Eileen
[Re: Shipping Coordinator] Hi Farid, thanks for your time today. Management has decided to centralise the function in Penang, so the headcount here is gone. Nothing to do with you. Will keep your resume. / Best rgds, Hui Min
[Brandt Lifts has made a decision] Hi Yusuf, Brandt Lifts has marked your application as "Not selected". Don't lose heart! Here are 6 similar jobs you could apply for today.
[Re: i will work for vinyl] Legendary email. Stuck it on the wall. No jobs in the shop but 10% off if you say "owl" at the till
[Tour guide vacancy] Hi Beth, / Thanks for your patience while we got our ducks in a row. / The panel scored everyone on storytelling, product knowledge and languages. You came top on the first and a close second overall. / The candidate who came first has said yes. / If she changes her mind before the season starts, you'd be my first phone call, but please don't wait for us. / Slàinte, / Stuart
[Re: Counter assistant] Salaam Amina, I spoke to my father and he wants to keep it in the family for now. You know how he is! Give my love to your mum. Nadia
[Assistant to the agent] Dear Theo, / You write a better letter than most of my clients. I read it aloud to the office. I'm sorry to say that the role calls for someone who enjoys spreadsheets, and I don't believe for one moment that you do. / Philippa
[Bricklayer] Thanks but your prices are too high for us.
[Vacancy withdrawn: Network Technician] Please note that the above vacancy has been withdrawn following an internal restructure. All applications received have been closed. We apologise for any inconvenience.
[Swimming teacher] Dear Leanne, the pool's boiler has finally died and lessons are off until Easter. I can't in good conscience bring in another teacher when I'm sending the present ones home. T. Okafor
[Looplane Talent Community] Hi Mina, while we don't have the right opening for you just now, we've added your profile to our Talent Community. You'll be the first to hear about new opportunities!
[Re: Transport planner] Good evening Patrick. I made calls to your last two employers. I think we will leave it there. Chidi Nwosu
[ciao] Hey Jodie, so here's the thing. It's December, it's raining sideways, and I sold four cones this week. Ask me again when the sun's out!
[Outcome of second interview] Dear Gareth, / I promised you an honest answer by Friday, so here it is. You interviewed well both times. Where we hesitated was the team side: the examples you gave were all about what you had done on your own. The person we've appointed had managed a group of six through a merger. / I know that stings after three months. You'd be welcome to call me for more detailed feedback. / Katherine
[The garden] Dear Ollie, we've decided to have it all paved over. Thank you for the drawing, it's on the fridge. Joan & Derek
[Lecturer in Plumbing] Dear Colleague, the selection panel has completed its work for the above post. We are sorry to tell you that you were unsuccessful. If you would like feedback, please reply within 14 days.
[Bookings secretary] Dear Mrs Quaye, I had hoped to write with better news. The trustees voted to use a website for the bookings instead of a person. I voted against. Roy Haslam
[Cutter] Dear Mr Lowell, your hand is steady and your eye is good. But you cut in the Italian manner and my customers are old soldiers. I have engaged a man from Aldershot. With respect, V. Sethi
[Door supervisor] Hi, your SIA badge expired in October so we can't use you. Regards, Kestrel
[Travel consultant] Hello Rich! Gosh, 31 countries! You put us all to shame. I gave the desk to Paula in the end, because she's worked with the booking software before and I haven't the patience to teach it. Send us a postcard!! Lynette
[Re: Analyst programme] Max, / Smart guy, great school, liked the tennis chat. Partners want another maths PhD. That's all there is to it. / R
The job is no longer available. You may like to look at our other vacancies.
That vacancy is no longer open, somebody else has taken the job.`,
  invites: `
Can you come in on Tuesday at 3? Bring your knives.
We are pleased to invite you to an interview on 14 June at 10.30 in Room 2.04.
You have been shortlisted! Please book your slot using the link below.
Hi Sam, loved your CV. Fancy a coffee on Friday to talk about the job?
The next step is a 30 minute video call with our team lead. Here is the link for Wednesday at noon.
Pop by the shop tomorrow after four and we'll have a chat.
We'd like you to come for a trial shift this Saturday from 7 till 11.
[Interview invitation: Staff Nurse, Ward 6] You are invited to attend for interview. Please bring photo identification and your registration.
Congratulations, you have been selected for the assessment centre on 2 and 3 September.
Great news, the client wants to meet you! They suggest Monday 9am at their office.
Your lesson observation will take place on Thursday, period 3, with year 8. The interview follows at 11.
Please complete the online test within five days. It is the next stage of our process.
I'd love to hear more about your work. Let's speak on the phone on Monday at 5.
I will call you tomorrow around ten for a first conversation.
Our chef wants to meet you. Does Wednesday at 2 work?
We need to move your interview. Could you do Thursday at 11 instead of Tuesday?
Unfortunately Dr Patel is ill, so your interview is postponed to 9 May, same time and place.
You've made it to the final round. The panel will see you on 20 March.
Following your application for the post of librarian, the council invites you to a selection interview at the town hall.
Come and spend a morning with us at the nursery so that we can get to know each other.
Thanks for applying! We'd like to set up a quick intro call. Pick any time that suits you in my calendar.
We were impressed and would like to see you again for a second interview.
Your interview is confirmed for Friday 8 August at 09:15. Report to reception.
Your application stood out among more than 200. We'd be delighted to meet you in person next week.
If you are still looking, come round on Sunday before the service and speak to the vicar.
Come along on Thursday evening and play through the programme with the orchestra. It's an audition, but a friendly one.
Let's meet. My workshop, Monday, 8 o'clock.
You are through to the next stage! The next step is a recorded video interview, which you can do whenever you like before Sunday.
We would like to discuss your application with you in person on 11 October at 13:00.
Would you be able to join us for an informal chat over Teams on Thursday afternoon?
Right, you sound like my kind of person. Turn up at the yard on Monday at half six and I'll show you round.
The selection committee would be glad to receive you on 5 December for a talk of 20 minutes followed by questions.
Please find attached the timetable of your interview day. Travel expenses are refunded.
Your phone interview with Karen from People Operations has been scheduled.
Could you drop in for a quick chat before we open, say 8 on Wednesday?
We would like you to give a short presentation to the team on the 17th.
Our managing director would like to get to know you over lunch on Thursday.
I've shown your CV to my partner and we both want to see you. Saturday at 10 at the stables?
An interview slot has been reserved for you. Accept or decline it in the portal.
[Next steps] Thank you for applying to Lumora. We would like to continue the process with you and invite you to a first talk.
You've been picked for a taster day in our bakery on the 23rd. Start is at 3 am, sorry!
The role you applied for is gone, but we have a similar one and would love to talk to you about it. Are you free to come on Friday at 2?
[Interview - Healthcare Assistant, Elm Ward] Dear Joy, / Thank you for your application. I am pleased to tell you that you have been shortlisted for interview. This will take place on Thursday 19 February at 2.15pm in the Education Centre. Please bring your passport and proof of address. If you can't attend please ring Sister Doyle.
Hi Ahmed, / Your application caught my eye, especially the bit about the boat engines. Any chance you could come down to the yard on Friday around 9? I'll show you what we do and we can see if we get on. / Bill
[Next step: chat with our CTO] Hey Nadia, / great talking to you yesterday! Everyone's keen to move you on to the next round. It's a 45 minute call with Petra, our CTO. I've sent a calendar invite for Tuesday at 4pm, shout if that doesn't work.
Dear applicant, / you have passed the first stage of the selection procedure. The written examination will be held on 6 June at 9.00 in the sports hall of the Police Academy. Admission is only possible with this letter and an identity card.
Right then, you sound good. Come in Monday. Ask for Sheila.
Hello Grace, we loved your video. The director would like to hear you read with two of our actors on Saturday morning, 11 o'clock, at the rehearsal room above the library. Sides attached.
[We'd like to meet you!] Congratulations! Your profile matches what our hiring team is looking for. Click below to choose a time for your first interview. Links expire after 72 hours. Please do not reply to this email.
Dear Mr Owusu, / unfortunately the person you were due to meet on Thursday has been called away. Could we see you on Friday at the same time instead? I apologise for the inconvenience. / Margaret Lane, Practice Manager
[Choir assistant] Dear Philip, we sing on Wednesdays. Come at six, stay for the rehearsal, and afterwards the organist and I will talk with you about the post.
We've read your application and have a few things we would love to dig into. Grab a slot here: calendly.example/jo
[Invitation to selection day] You have been successful at the application stage. Selection day is on 4 May in Hall B. It consists of a group task, a maths test and an interview.
Thanks for the CV. Can you do a skype with me and Paulo tomorrow evening, half seven our time?
The doctor would like you to spend Thursday morning on the ward with us. Wear flat shoes and ask for Nurse Abara.
It'd be great to put a face to the name. I'm in town on the 12th, shall we say lunch at the Anchor, 12.30?
You're on the shortlist. The interview will last 40 minutes and there will be three of us. We'll see you on Tuesday 7 July at ten past nine.
[Change of interview time] Please note that your interview has been moved to 3pm. The room stays the same.
We'd like to take your application forward. As a next step, please complete a short coding exercise. You have one week.
I'm pleased to say the client has asked for an interview. Monday 11am on Zoom, link to follow. Let me know if you want to prep beforehand.
Your application has made it past the first cut. Someone from our team will ring you on Thursday between 2 and 4 to talk it through.
Bring your boots, we're planting on Saturday. Best way to find out if you like it. 8 sharp at the top gate.
We would like to invite you to an interview.
We'd love to invite you to a first interview with our team.
You have been selected for an interview on Monday at 10 am.
Please come to our office on Wednesday at 2 pm for an interview.
Can we speak on Thursday at 4?
Are you able to attend an interview next Tuesday at 11?
I'd like to arrange a phone interview with you for tomorrow morning.
Would you like to come and see the place on Saturday?
We are happy to let you know that you've moved to the next stage.
Let's have a call on Monday.
Let's jump on a quick call tomorrow, say ten?
Could you come in for a chat?
We'd be glad to welcome you for a trial day.
Come and meet the team on Friday from five.
The interview will be held online. Join with this link on 3 June at 14:00.
Reminder: your interview is tomorrow at 9.30.
The second interview will be with the managing director on the 22nd.
I look forward to meeting you on Thursday.
Looking forward to our conversation on Tuesday at noon!
We've moved your interview to Wednesday because of the train strike.
You have been invited to take an online assessment.
We chose someone else for the bakery counter, but I'd like to see you about the café. Come by on Thursday at 3.
Unfortunately I couldn't take your call. Let's do the interview on Monday instead.
The other candidates are coming on Monday. Your slot is Tuesday at ten.
Unfortunately Monday is full. How about Tuesday at two for the interview?
I'm sorry we missed each other today. Let's try again tomorrow at nine.
We don't have a job to offer yet, but come in on Friday and let's talk about spring.
You were not on the first list, but somebody has dropped out: can you come for an interview on Wednesday?
Thank you for your application. We would like to invite you to a first conversation next week.
We have received your application and would like to invite you to an interview.
If you are still interested, we would like to invite you to an interview.
Would next Tuesday at 10:00 suit you for a first talk with our sales lead?
Dear Ms Farrow, / the parish would love to hear you play. Could you take the ten o'clock service on the 8th? The vicar and I would have tea with you afterwards.
[Action needed: choose your interview time] Three slots are left for Wednesday. Pick one in the portal before tonight.
Hey, Dan from the climbing wall. You sound ace. Can you belay? Come Tuesday after six and show me.
Your CV is on my desk and I've underlined half of it. I'm in the office until eight tonight, give me a ring.
The next part of the selection is a role play with one of our nurses. It'll be on the 21st at half past one, building C.
As a first step we send all applicants a short questionnaire and a logic puzzle. You have until Sunday evening to hand in your answers online.
Would you do us the honour of joining the jury for lunch on Friday? They have questions about your proposal.
Bring a pair of wellies and meet me at the lock at seven. We'll do the round together and see how we get on.
[Re: job] Pop in Thursday any time after 2. Ask for Gaz. Wear boots.
[Quick chat re: Data Engineer?] Hi Marek, / Your profile landed on my desk this morning and I think you'd be a great match for a client of mine in Leeds. Have you got 15 minutes tomorrow or Wednesday for a call? Grab a slot in my calendar, whichever suits: https://cal.example/sunita / Speak soon, / Sunita
[Next step: choose your time] Good news, Daniel! You're through to the next stage for Customer Assistant (Night). / Pick a time to meet the store manager: https://oakline.example/slots/8f21 / Bring proof of your right to work. Slots go quickly.
[Research Assistant (Fixed Term), Dept of Geography] Dear Dr Nakamura, / The panel was impressed by your application and would like to meet you on 14 January at 10.30 in the Hartley Building, room 2.14. You will be asked to give a ten-minute presentation on a recent piece of work, followed by questions. / Please tell Mrs Cole whether you can attend and whether you need travel expenses. / Edmund Larkin
[Chef de partie] Liked your message. Fancy doing a trial shift on Saturday? 4 till close, paid, you eat with us after. Bring your own knives.
[Your interview on 5 January] Dear Mr Shah, / I'm so sorry, but Dr Weld has been called to theatre on the 5th, so we need to move you to Thursday 7 January, same time, 11.15. Would that still work for you? / Patricia Gomes
[Dental nurse] Hello Katie, thank you for the CV. Would you like to come and see the practice? We close at 5.30, after that it is quiet and we can talk properly. Tuesday or Wednesday are good for me.
[Corran Insurance invites you to a video interview] Hello Tunde, / Corran Insurance would like you to complete a one-way video interview for Claims Handler. There are 5 questions and it takes about 20 minutes. / Please finish it by 2 January, 23:59. / Start now: https://hirevista.example/i/77213
[Steward] Dear Mrs Pell, the committee would be pleased to see you at the clubhouse at 1100 on Saturday. Coffee will be provided. Please park by the windsock.
[Unfortunately...] ...I can't read your phone number, the scan is too dark! But I do want to meet you. Are you free Friday morning, say 9, at the yard? Follow the smell of varnish. / Helga
[Reminder: Tuesday 29 December, 2.00 pm] Hi Agnieszka, a reminder that you are meeting Carol Dean at Penhallow Lodge on Tuesday at 2.00 pm. Please bring photo ID and proof of address. Reply C to confirm or R to rearrange.
[Visitor Services Assistant] Hi Dominic, / Great news, you're on our shortlist! We're seeing people on 11 and 12 January. There'll be a group activity in the gallery, then a chat with me and our front-of-house manager. / Which day suits you better? And do let me know if you need any adjustments on the day. / EJ
[Re: job in the shop] Saw your note through the door. Come round the back Monday 7am before we open and we'll have a natter.
[onsite!] Hey Lin, the team loved the call. Next up is half a day at the studio: pairing with Jo, lunch, then a whiteboard thing with me. Would 13 or 14 Jan work? We'll book the train. Any allergies?
[Library van driver] Annwyl Mr Rees / Dear Mr Rees, / We would like to invite you to an interview and short driving assessment on Wednesday 13 January at 09:45, Council Depot, Station Road. Please bring your licence. You may be interviewed in Welsh or English; let us know which you prefer. / Gwen Pritchard
[You're invited to our Hiring Event] Lidgate Supermarkets is opening a new store in Corby and you've been selected to attend our hiring event! / Where: Corby Cube, Studio 2 / When: Saturday 9 January 2027, 10:00 / Register your place by 4 January. Places are limited.
[controller job] bro when u free to come office? tonight after 9 is good, quiet then. bring passport
[Re: Solicitor's cashier] Hi Femi, / We'd like to take this further. John is in Cardiff on the 6th and could meet you at the Park Hotel for coffee, or you could come to us in Newport on the 8th. Which is easier? / Roisin
[Groom] Can you ride? Come up Sunday and show me. Gate code is 1947, mind the geese.
[Re: welder] Certs look fine. Weld test Wednesday 8am, Unit 9. Bring your own mask. If it holds we'll talk money.
[Interview invitation - Ref 221-PORTER] Dear Applicant, / You have been shortlisted for the post of Porter. Your interview is at 14:20 on 11 January 2027, Education Centre, Seminar Room 4. / To accept, decline or request another time, log in to your account by 5 January.
[Tea?] Dear Mr Castellanos, your covering letter made my Monday. I'm in the shop all week. Do call in, I'd like to show you the bindery and hear about Oaxaca. Imogen Vale
[Control room operator: visit] Hi Rhys, before the formal stage we like applicants to sit in for a couple of hours and hear real calls. I've a seat free on Saturday evening, 6 to 8. Shall I put your name on it? Maya
[RE: Re: night trunker] Got a gap at 3 tomorrow if your about. Portacabin behind the fuel pumps. Wendell
[Second round] Dear Iwan, / Thank you for a lively first conversation. I'd like you to meet my business partner and to see the showroom on a working day. / Could you manage Friday 15 January, from about eleven? Lunch is on us. / Please bring the sketches you mentioned. / Theodora Banks
[Call on Teams] Hello Duncan. I am offshore until 9 January but have internet between 19 and 20. Can we speak tomorrow? I will need to hear about your time on the Brent field. Lars
[Re: bank staff] Hi Joy, sorry I've had to cancel on you twice! Third time lucky: Monday at 1? I'll have the kettle on and my phone off. Pat
[Saturday lad] Your dad says you know your Hornby from your Bachmann. Come in Saturday at ten and prove it. Norman
[Customs clerk] Dear Miss Petrova, / Would you be available to come to our Felixstowe office on 5 January at 3 p.m.? You would meet Mr Halloran and myself. The conversation should last about forty minutes. / Yours sincerely, / Bridget Halloran
[Rescheduled: Zenlytic / Omar Haddad, 45 min] This event has been changed. / Old time: Mon 4 Jan 10:00 / New time: Tue 5 Jan 15:00 / Join by video. Guests: Omar Haddad, Claire Yung, Ben Ostrow.`,
  asksForTime: `
When would you be free for a call next week?
Which days suit you best for an interview?
Could you give me two or three times when I can ring you?
Please let us know your availability for the first half of May.
Are you around next week? I'd like to have a word about the job, tell me when.
We'd like to meet you. Please send us some dates that work for you.
What's your schedule like in the next few days? Our founder would like to talk to you.
Let me know when you could come by.
Kindly indicate which of the following dates you could attend: 3, 5 or 9 June.
When can I reach you by phone?
The panel would like to arrange an interview. What times are convenient for you?
Do mornings or afternoons work better for you for a chat?
Please reply with your preferred time slot.
The client is keen. When are you free to meet them this week or next?
Tell me what evening suits and I'll put the kettle on.
Please let me know a suitable time for a 20 minute phone screen.
I tried to call you but got no answer. When is a good time?
Which day next week could you come in for a trial?
Before we fix the interview, can you tell me which days you work at the moment?
We would like to schedule your interview and need your available dates by Friday.
Hi there, thanks for applying to the surgery. Dr Ross would like to have a quick chat with you before she decides. When are you usually free to talk, lunchtimes or after work?
Dear Ms Kowalska, we would very much like to get to know you. Please let me have three dates in the week of 8 June on which you could come to Cardiff. Your travel costs will be refunded.
[Re: application] Tom here from the garage. Saw your mail. When can you pop over?
Is there a day this week when you could nip in? I'm here every afternoon.
[Interview dates] We are holding interviews on 11, 12 and 13 May. Which of these would you prefer?
Hello Femi, I'm the hiring manager for the analyst role and would love a quick call. What does your Thursday look like?
The head teacher wants to meet you. She is free most mornings before nine. What would suit you?
When are you available for an interview?
What day works best for you?
Please let me know when we could talk on the phone.
Could you send me your availability for next week?
Which of these times would work for you?
When might you be able to come in?
Are you free at all this week for a short call?
Which days would suit you for a chat?
My wife does the hiring and she's only here mornings. Which morning could you manage?
[Scheduling] Ms Hall asked me to set up a conversation with you. What are good times for you between the 3rd and the 7th?
The 2 pm slot is no longer available. Please choose another time for your interview.
Sorry, that time has just been taken. Please pick another one.
The appointment you picked has been booked by another candidate. Please choose a different one from the list.
Somebody else has taken the Thursday slot. Any other day that suits you?
Your chosen interview time has gone, I'm afraid. Have a look at the other slots and pick a new one.
Unfortunately the slot you selected is already filled. Select another date below.
This time is no longer free. Choose a new one here.
Another applicant was quicker and has the Wednesday appointment. Just take any other.
[Your booking could not be confirmed] The time slot you requested is not available any more. Please select another slot.
We had two people booked at ten and someone else has that time now. Which other time suits you?
The time on Friday was given to another person. Please rebook.
Sorry, 9 am is gone. The other times are still open, so take your pick.
Sorry, ten o'clock is no longer free. Would you choose another time?
That time is taken now. Pick a different one, please.`,
  asksForPapers: `
Could you send us copies of your certificates?
Your CV was missing from the email. Could you attach it again?
Please upload proof of your right to work to complete your application.
We still need two references before we can go on.
The attachment won't open. Can you send it as a PDF?
Please forward your registration number and a scan of your diploma.
Could I have a few photos of your work?
The head would like to see a teaching reference from your last school.
Please complete the attached application form and return it by 30 June. We can't accept a CV alone.
Send me your driving licence, front and back, and we're good.
A covering letter is missing from your file. Please add it in the portal.
We'd need your police check certificate, not older than three months.
Do you have a portfolio you can share?
For the payroll file we require your national insurance number and bank details.
Thanks for your application. To process it we need your exam results.
Your application is incomplete. The following documents are missing: school report, photo.
Can you let me have the names and numbers of two people who have worked with you?
Could you mail over a transcript of records and your thesis abstract?
Please sign the enclosed consent form and send it back.
Dear Mr Baptiste, / thank you for your application to the county library service. Before we can place it before the panel we require a copy of your degree certificate and the names of two referees. Please send these by 14 May.
Hi Zoe, all looks great, just one thing, I can only see page one of your CV. Can you resend the whole thing? Ta
[Action required: your application is incomplete] You started an application for Care Worker. To submit it, upload your DBS certificate and your right to work document.
Hi Ivy, could you pop your references over when you get a sec? Payroll won't let me do a thing without them.
We note that you have not signed the declaration on page 4. Please return a signed copy within seven days or your application can't be considered.
Lovely application. Do you have any recordings of your playing? A phone video is fine.
To verify your identity, please provide a copy of your passport and one recent utility bill.
Your link to the portfolio is broken. Would you mind sending the images directly?
Please send us your CV.
Could you please send your references?
Please send us a copy of your passport and your work permit.
We still need your certificates.
There was no attachment with your email.
Please bring or send proof of your qualifications.
We can't open your file. Please resend it.
Would you send me a short cover letter too?
Without your signature we cannot process the application. Please sign page 3 and send it back.
We couldn't find your certificate among the papers. Did you forget to enclose it?
Could you send us your certificates and two references?
Hi Mo, everything's ready on our side bar one thing, the college wants to see your grades. Can you get them to me this week?
We only received the first page of your form. Kindly submit the remaining pages.`,
  asks: `
What salary do you have in mind?
How long is your notice period?
Quick one: do you drive?
Would you also consider part time, 25 hours or so?
Do you speak any Polish? Half my crew does.
Before we go any further, could you tell me why there's a gap in 2021?
Are you willing to relocate to Leeds?
Can you work nights and every second weekend?
When could you start?
Are you still interested in the position?
Did you mean the job in Bristol or the one in Bath? Your letter mentions both.
Have you worked with sheep before or only cattle?
Just checking, are you vaccinated? We need that for the ward.
Could you tell us a bit more about what you did at the council?
Would you be happy with a fixed term contract until December?
The role needs someone who can lift 25 kilos. Is that OK for you?
May we pass your application to our sister company in Dublin?
Which of our three branches did you want to apply to?
How did you hear about us? And do you need a visa?
We've another vacancy that may fit you better, in accounts. Would that interest you?
Please answer the following questions so that we can assess your application.
Please tell us your earliest start date and your salary expectations.
Do you know Excel well enough to build a rota in it?
I wasn't sure from your letter, do you want the apprenticeship or a proper job?
The hours are 6 to 2. Could you get here by then without a car?
Hello Peter, thank you for your kind letter. Before I speak to the owners, may I ask whether you have worked with children with allergies, and whether you'd be all right with an early start? / Warm regards, Judith, Little Oaks Nursery
Hi, got your CV from Sarah. What's your day rate and when does your current contract end?
Thanks for applying for the night porter job. It's four nights on, three off, and the pay is 12.80 an hour. Are you happy with that?
[Question about your application] Dear Ms Roth, in your form you ticked both full time and part time. Which one would you prefer?
Just one thing before I pass this to the owner. It says you left the last place after two months. What happened there?
Thanks for your message. Are you after the morning or the evening shift?
Hi! Are you allowed to work in Ireland or would we need to sponsor you?
We are a small practice and the phones never stop. How do you cope when three people want something at once?
Can you confirm whether you have used a till before?
How far are you from Stroud, and would you be up for the odd Sunday?
[Your application for Team Leader] We wondered whether you'd consider our vacancy for a deputy instead. It pays slightly less. Please let us know what you think.
Do you have a dog? We ask because ours doesn't get on with others.
What is your notice period?
When are you able to start?
Do you have a driving licence?
Do you have experience with children?
Are you looking for full time or part time work?
Which position are you applying for?
Why do you want to leave your current job?
Could you tell me a little more about your last job?
Are you comfortable working at heights?
How much do you earn at the moment?
Do you live nearby?
What hours could you do?
Would a six month contract work for you?
Can you cook for forty?
Have you ever run a team?
Could you explain the gap between 2018 and 2020?
How good is your French?
Do you smoke?
Is the salary of 28,000 acceptable to you?
I'm sorry, this job has gone. We do have something similar in the warehouse though. Shall I put you forward for it?
We can't offer you the post of manager, but we need an assistant manager in Hove. Would you be interested?
Unfortunately the full time place is taken. Would you consider two days a week?
You didn't get the role in sales. However, my colleague in service read your CV and asks whether you'd like to talk to her instead.
I don't understand your letter. What sort of work are you looking for?
What did you mean by seasonal work in your email?
We can't pay 20 an hour. Would 18 do?
Unfortunately we can only offer you a temporary contract. Is that a problem?
We don't have anything in Bath any more. Would Bristol be too far?
You wrote that you don't want shifts. Does that include the odd late one?
What are your salary expectations?
Hello Ivan, one thing my partner and I keep asking ourselves: with your degree, why a petrol station?
Do you get seasick?
Can you read a technical drawing, or would somebody have to teach you?
We're open on bank holidays. Would that be a problem with your kids?
Is it right that you've never worked in a hospital? And which wards would you be curious about?
Thanks for this. Are you registered as self-employed, or do you need to be on the books?`,
  offersJob: `
We're delighted to offer you the job!
You got it! Contract follows in the post.
The panel was unanimous. We would like you to join us as deputy head from September.
When you came in we all knew straight away. The job is yours if you want it.
Please find attached your offer letter. To accept, sign and return it by Friday.
Congratulations! I'm happy to confirm your appointment as a healthcare assistant.
The client has made an offer: 42,000 plus car. Shall I tell them yes?
Welcome to the team! Your first day is 1 August.
You start Monday. Wear proper boots.
We would like to hire you. Salary and hours are as discussed.
Subject to satisfactory references we are pleased to offer you the post of technician.
Good news, the boss said yes. We want you.
Out of 80 applicants you convinced us the most and we want to work with you.
The trial day went really well, and we'd love to keep you. Can you start on the 1st?
Your profile is a strong match and we are very interested.
We really like your experience, it is exactly what we have been looking for.
I'm thrilled to tell you that you have been accepted for the traineeship.
The council has approved your employment. The contract is ready for signature.
We were going to take the other fellow but he pulled out, so the place is yours.
[Offer of employment] Dear Samuel, / Following your recent interview, I am delighted to offer you the position of Library Assistant on a permanent basis, subject to references and a medical check. Please confirm your acceptance in writing.
Ella!! It's a yes! The whole team voted and you won by a mile. Contract on its way, champagne on Friday. / Kim
Hi Robert, just off the phone with the client and they want you. 31k, start on the 4th. Happy for me to accept?
Dear Ines, / it gives me great pleasure to inform you that the Senate has approved your appointment as lecturer with effect from 1 October. A formal letter will follow.
Hi Greg, we'd be chuffed to have you. 13 quid an hour, Tuesday to Saturday. Say yes!
[Congratulations!] We are excited to extend an offer for the role of Junior Designer. You'll find the details in the attached letter and have until Monday to decide.
The interview panel agreed that you were the best candidate and I would like to offer you the post.
We talked about you for about ten seconds. When can you move in? The lodge comes with the job.
So happy to say that you're our new swimming teacher! Kit and keys are at reception.
Your background is exactly what we've been hoping to find. We're really excited about you.
We would like to offer you the position.
I am pleased to offer you the job.
Congratulations, you've got the job!
Welcome aboard!
We want you on the team.
We'd love you to work with us.
You've been accepted.
Your employment contract is attached.
Please sign the contract and send it back to us.
We're offering 15 an hour. Do we have a deal?
We have decided to hire you.
You were the best by far, and the post is yours.
We'd like you to start on 1 March.
When could you start? We'd be thrilled to have you.
The job's yours, mate.
Everyone here is looking forward to working with you.
Your CV impressed us very much.
You're exactly the kind of person we need.
Happy to confirm that you are our new apprentice.
I've drawn up a contract for you, come by and sign it.
We accept your conditions. Welcome to the firm.
They said yes! You got the part.
We decided against the others and in favour of you.
No other candidate came close to you.
The other applicant has withdrawn, so the job is yours if you still want it.
You beat forty other people to this. Well done!
We didn't need to see anybody else after you. When can you sign?
The others were good. You were better, and we'd like you to start in May.
We turned everybody else down. It's you we want.
Your profile is a strong match.
We have chosen you.
We have decided to take you on.
Our choice is you!
Nobody impressed us as much as you did, so we'd like to have you.
Good evening Zara, the director can't stop talking about your reading. You're our Juliet. Rehearsals begin on the 2nd, and the contract is with your agent.
Dear Mr Lund, / the council has voted. From 1 July you will be our new harbour master, if you accept. I enclose the conditions.
They want you! 29 grand, pension, and every other Friday off. What do I tell them?
I've slept on it and I'd like you to run the shop with me. Half a year's trial, then we talk money again. Deal?
You start on the 5th. Uniform's in your locker, ask for Bev.
[Your new job] All checks are complete. Your start date is 12 October and your manager will be Ms Rao.
[Paralegal position] Dear Ms Adeyemi, / Following our conversation on Monday, I am delighted to confirm that we would like you to join Finch & Moyle as a paralegal from 18 January 2027, at a salary of £27,500. / A contract is attached. Please sign and return one copy by 8 January. / Yours sincerely, / Alastair Finch
[YES] You're hired!! The dogs voted and it was unanimous. Can you start Monday the 4th? £12.80 an hour, 8 to 4. Tell me your t-shirt size!
[Your offer letter is ready to sign] Dear Piotr, / Congratulations! Your offer of employment as Hygiene Operative (Nights) is ready. Log in to read and e-sign it by 5 January 2027.
[Teacher of Physics] Dear Ms Lindgren, / Further to my telephone call this afternoon, I write to confirm the offer of the post of Teacher of Physics from 12 April 2027 on main scale point 3. The offer is subject to satisfactory references, a medical questionnaire and an enhanced DBS check. / I should be grateful for your written acceptance by noon on Thursday. / Dr S. Whitlock, Headteacher
[Well then] If you still want it, it's yours. £130 a day, van leaves at 6.45 from the Shell garage. Need your NI number and bank details by Friday. Rob
[Welcome to the Maison] Dear Hugo, / What a joy to write this mail. We would love for you to become our new pastry sous-chef! The salary is the one we discussed, 34k, with two days of rest together. Tell me your decision before the 4th and I prepare the papers. / Amélie
[We'd love you to join us] Hi Kofi, / I've just come out of a meeting where everybody said the same thing, so here goes: we'd like to offer you the Analyst job. / - £38,000 / - 28 days' holiday plus bank holidays / - two days a week in the Sheffield office / - start date whenever your notice allows / Take the week to think it over. Call me with any question, however small. / Hannah
[Conditional offer - Domestic Assistant] Dear Shanice, we are pleased to make you a conditional offer for the post of Domestic Assistant (Band 2). Please log in to accept or decline within 5 working days. Do not resign from your current job until all checks are complete.
[start] ok boss u start friday 5pm, £12.50 hour cash friday. wear black
[The apprenticeship] Dear Rowan, my wife and I have talked, and the bench by the window is yours if you would like it. Three years, and by the end you will be able to mend anything that ticks. E. Tilbury`,
  confirmsReceipt: `
We have received your application and will be in touch.
Thank you for applying to Norwind. Our team is reviewing your application and will contact you if there is a match.
[Your application has been received] This is an automated message. Please do not reply.
Your application was viewed by Harlow Foods.
[Your application was sent to Mercer & Pike] Good luck! In the meantime, here are similar jobs.
An employer has looked at your CV.
Got your email, thanks. Will read it this week.
Thanks for your application, we'll come back to you once we've gone through them all.
We hereby confirm receipt of your documents. Your reference number is 2026-114.
Your application has reached us safely. If you are shortlisted we will contact you by 12 May.
If you have not heard from us within four weeks, please assume that you have not been successful.
Thanks for your interest in working at the clinic. Every application is read by a person. You'll hear from us either way.
Your submission is complete. You can follow its status in your candidate profile.
Cheers, got it. I'll show it to the boss.
The recruiter opened your application today.
Your status has changed from Submitted to In review.
Thank you! We read every application carefully. Should your profile suit us, we will invite you to an interview.
Your message has been received by the personnel office and forwarded to the department concerned.
Ticket #48213 has been created for your request.
Many thanks for your letter, which arrived this morning. I have passed it on to Mrs Green, who does the hiring.
We've got your application. Due to the volume we can only reply to those who are selected for interview.
You have successfully applied for the position of Data Analyst. What happens next? We review, we talk, we decide.
Your application is now with the hiring manager.
Hello, thanks for writing to the Old Mill. We answer all emails within two days.
The closing date is 30 April. Interviews will be held in the second week of May, and shortlisted candidates will be told by then.
Please do not reply to this message, as this mailbox is not monitored.
Your CV has been added to our database.
Your reference has been received. Thank you for sending the missing documents.
Thank you, the papers are complete now.
Hiya, your CV landed in my inbox, will have a look at the weekend.
Confirmation: you applied for Shift Manager on 12 March.
Your application is under review. No action is needed from you.
This is to acknowledge your application for the post of caretaker. The panel meets on the 20th.
We'll look at it and let you know.
Your profile was viewed 3 times this week by employers.
[We've received your application] Hi Chidi, / Thanks for applying for Support Engineer at Brackwell. Our team will carefully review your application, and if your experience is a match we'll reach out to arrange an interview. Due to the number of applications we can't respond to everyone. / Please don't reply to this email.
[Your application was viewed] Good news, Daniel! Carver & Sons viewed your application for Joiner. Keep going: here are 8 similar jobs.
Dear Ms Lindqvist, / I confirm that your application for the post of registrar arrived on 2 April and has been passed to the appointing committee. / Office of the Dean
Hi, thanks for getting in touch with us at The Crooked Spoon! We try to get back to everybody within a week. If it's about a booking, please call.
Thanks Milly, got it! Our Sue does the rotas and she'll look at it when she's back from the wholesaler.
[Application received - do not reply] Thank you for applying to Greater Wexley Council. Your application number is 99213. If you have not been contacted within six weeks of the closing date you have been unsuccessful.
Thanks for sending this over. I'll have a proper read on the train and come back to you.
The hiring team at Oakline has downloaded your CV.
Thank you for your documents. Your file is now complete and will be presented to the committee.
Hi, that's great, thank you. I've put your name down.
[Ferris Hotels viewed your profile] Your profile is getting noticed. Turn on notifications so you never miss a view.
We are happy that you want to work with us! What happens now: our recruiters read your application, then the department does. This can take up to three weeks.
Your application has been forwarded to the employer. We'll tell you when there is news.
This address is only for sending notifications. Your application was recorded today at 14:02.
Thank you for your application. We will review it and get back to you shortly.
We have received your application.
Your application has been successfully submitted.
This is to confirm that we have received your application.
We're reviewing your application and will be in touch soon.
Thank you for your email. We will reply as soon as possible.
Thanks, we'll be in touch.
Thanks for your CV, I'll take a look.
You will hear from us within two weeks.
If your skills match, we will contact you to arrange an interview.
Only shortlisted candidates will be contacted.
Your application is being processed.
An employer viewed your application.
Your CV was viewed by a recruiter.
Your application was opened.
Thank you for your interest in joining us.
I've passed your email on to our manager.
Your email has been forwarded to the right department.
You applied for Cleaner at Bright Ltd. Track your application here.
Your request has been logged.
Should you not be selected, we will let you know by post.
Unsuccessful applicants will be informed in June.
Unfortunately we can't answer every application personally.
We will tell you if we can't consider your application.
Please understand that we cannot give information about the state of applications by phone.
Once the position is filled, all other applicants will be notified.
We have received your application and will get back to you. Please do not reply to this email.
We've received your application. If your profile matches, we will invite you to an interview.
Hi Nell, that's come through fine, ta. I print them all out and read them on Sunday with a cup of tea.
[Brooks & Vale opened your CV] Your CV was opened by one employer this week. Boost your chances by adding skills.
Your application has moved to the stage "Under review". You can withdraw it at any time in your profile.
Thank you for your enquiry about work at the zoo. It has been given to the head keeper, who answers all letters himself.
[We have your application - Req 40881 Supply Planner] Dear Priya, / Thank you for applying for Supply Planner (Req 40881). Your application has been submitted successfully. / Our talent team will review your profile against the requirements of the role. You can follow its status at any time in your candidate home. / This mailbox is not monitored.
[Re: Veterinary nurse application] Hi Tilly, got it, thanks! I'll pass your CV to Fergus, who's doing the hiring. Anna
[Application received: Band 3 Healthcare Assistant] This is an automatic message to confirm that we received your application on 26/12/2026 at 21:47. / If you have not heard from us within four weeks of the closing date, please assume that you have not been shortlisted.
[Organist] Dear Mr Beech, your letter and recording have safely arrived. The PCC will listen to all of them together. Every blessing, Paul
[Thanks for applying to Quill & Cross!] Hey Ravi, / Woohoo, your application for Copywriter is in! A real human will read it (promise). That normally takes about two weeks. / The People People at Quill & Cross
[Re: CV] Thankyou for you're CV it has been recieved. Sandra
[Copy of your message] You sent the following message through our website: "Dear Hartley Zoo, I am writing to apply for the seasonal keeper role..." / We aim to reply within 10 working days.
[Housekeeper] Dear Mrs Tully, thank you for your kind letter and the references, which reached me today. My son deals with the appointments and is home at New Year. C. Muir
[Test submitted] Your numerical reasoning test was submitted at 16:08. The results have been sent to the employer. We cannot tell you your score.
[Re: Optical assistant] Lovely, thanks Carys. It's printed and on the pile. We'll have a look through them all once the closing date's gone. Dilys
[Withdrawal confirmed] We have received your request to withdraw your application for Enquiry Desk Officer. No further action is required.
[Re: summer instructor] Got your video, sick cutback! Passing it round the team. Jo`,
  delays: `
We're sorry for the wait. It will take us another two weeks to decide.
Still no decision, sorry! The boss is away. I haven't forgotten you.
The process is taking longer than planned because of the holidays. We will update you by the end of the month.
Unfortunately we have received more applications than expected, so our answer will take a little longer.
Just a quick note to say we're still going through applications.
Please bear with us, the budget has to be signed off first.
The interviews had to be put back to June. We'll get in touch with a new date.
Haven't heard back from the client yet. I'll chase them again tomorrow.
You're still in the running. We need a few more days.
The decision has been postponed until the council meets in September.
Thanks for chasing. Nothing new on my side, as soon as I know more you will too.
Apologies for the silence. Two of us have been off sick and everything has been delayed.
We are on summer break and will look at all applications when term starts.
The position is on hold for the moment, but we would like to keep you in the process.
There is a hold up with the paperwork. Please be patient a little longer.
Can't say yet. Ask me again after Easter.
Our systems were down last week, so the review of applications is running late.
We'd hoped to let you know by today, but need until Friday.
Your application is still being considered. We ask for your patience.
Not decided yet, there's one more person to see on Thursday.
We aim to reply within ten days but are behind at the moment.
The head of department is on leave until the 15th and will decide after that.
Dear applicant, / we would like to let you know that the selection procedure has not yet been completed. Owing to illness within the committee the decision is expected in the second half of June. We apologise for the delay and thank you for your patience.
Hey, sorry for going quiet on you! Things have been mad here. You're still very much on our list, I just need the boss to sign off the budget. Should know more next week.
Hi Iris, no news from the client yet I'm afraid. They have two more people to see. I'll let you know the minute I hear anything.
Morning! Still waiting for the owner to come back from Spain before we can decide anything. Hang in there.
The shortlist was due today. Because of a technical fault we are extending the deadline, and you will hear from us a week later than announced.
[Update] Your application is still active. The team needs more time to review everyone.
I know we said Friday. It's turned into one of those weeks. Can I come back to you on Tuesday?
We have not reached a decision yet. Two members of the panel are away and will return after the bank holiday.
Budget's frozen till April, so nothing moves before then. I'd like to pick this up with you in spring if you're still looking.
We need a little more time to make a decision.
We're still reviewing applications and will get back to you next week.
Sorry for the delay.
The decision will take longer than expected.
We haven't made a decision yet.
Please be patient, we will contact you as soon as there is news.
The interviews have been postponed and we will send you a new date.
I still don't have an answer for you, sorry.
We're running behind with our recruitment.
It'll be another week or two before we know.
Your application is still under consideration.
There's been a hold-up on the client's side.
We are still interviewing.
The position has not been filled yet.
Nobody has been chosen so far.
No, we haven't rejected you, it's simply taking its time.
We're still talking to other candidates and haven't settled on anyone.
The job is still open and you are still in the race.
We can't say anything yet, the other applicants are coming in next week.
I'm sorry I can't give you an answer today.
The panel could not agree and will meet again on Thursday.
Not all the interviews are done yet, so please don't read anything into the silence.
Dear Mr Grant, / owing to a reorganisation of the department the appointment procedure has been extended. Your application continues to be part of it. We hope to have news for you in four weeks.
Bear with me Kim, we've had a flood in the cellar and nobody's looked at a single application since Monday.
The person who decides is in hospital, so everything is on hold. I'd rather tell you that than leave you guessing.
You've not been forgotten. Two more weeks and we'll know where we stand.
[lambing job] Not forgotten you. Vet's been here three days running. Will ring about the lambing work after New Year. / Tom
[Administrative Officer - campaign update] The sift for this campaign is taking longer than planned because of the high number of applications. We now expect to release results in the week commencing 25 January 2027. / You do not need to do anything.
[Monday's interview] Steve, / We've had a flood in the print room so I'll have to put Monday off. Can't say yet when we'll be up and running. I'll be in touch once the place is dry. / Graham
[Still on it!] Hi Joel, just so you don't think we've vanished: our MD is off sick and nothing gets signed without her. You're still very much in the running. Hope to have news mid-January.
[Vetting] Mr Barrow, your security clearance is still with the agency. Average wait is currently nine weeks. No start date can be given until it's back. SSgt Quill
[Quick update on the Opal role] Hi Stefan, just chased them again. The hiring manager is still comparing notes with the New York office, so no decision before the holidays. No news isn't bad news! I'll ping you the second I know.
[Interview postponed - Ref 392-HCA] Due to operational pressures, the interviews scheduled for 30 December have been postponed. You will be contacted with a new date. Please do not attend the hospital on this day.
[Trainee position] Dear Luke, you did well on Thursday. We have one more person to see, and she can't come until the 8th. I'd rather tell you that honestly than leave you guessing. You'll hear from me by the 11th. Barbara
[groundsman] Committee couldn't agree on the wages last night, there was shouting. They're meeting again on the 14th. Sit tight butt
[Closing date extended - Forest Ranger] The closing date for this vacancy has been extended to 22 January 2027. Your application remains valid and will be considered after that date.
[trial shift off] Gas is out, kitchen shut, don't come tonight. Will text when we're cooking again
[Crew list] Hi all, thanks for putting your names down for summer crew. The list of who's on which site will be published at the end of February, once the licences are through. Please don't book your holidays around it just yet. Alex
[Re: Re: any news?] Hi Matt, no decision yet. We're stocktaking and it's bedlam. Give me till the 12th? Carla
[Minibus driver] Dear Mr Bull, the governors meet on 21 January and can't approve the post before then. I shall write to you the following day. P. Lacey, Bursar`,
  isAway: `
[Automatic reply: Application] I am out of the office until 12 August with no access to email.
I'm on holiday, back on the 3rd. For anything urgent ring the shop.
[Out of office] Thank you for your message. I am on parental leave. Please contact Joan Bell instead.
I no longer work at Fenwick. Please write to jobs@fenwick.example.
The school office is closed for half term and reopens on Monday 4 November.
I am travelling and will answer when I am back.
Thanks for your email. I'm away from my desk this week and will reply on my return.
We are closed over Christmas. Your message will not be forwarded.
I only work Tuesdays and Thursdays, so it may take a while until you get an answer.
Off sick at the moment. My colleague Raj is covering for me.
I'm currently at a conference with limited access to my inbox.
Gone fishing! Back Monday.
I have left the company. Your mail is not being read.
I am on annual leave from 1 to 21 July inclusive.
The surgery is closed today. In an emergency call the hospital.
[Automatic reply: Application for Teaching Assistant] Thank you for your email. The school is now closed for the summer and will reopen on 3 September. Emails will not be read during this time. For safeguarding concerns contact the local authority.
[Out of Office Re: Application] I'm away until Monday 16th with patchy signal. If it can't wait, try Becky on the main number.
Thanks for your mail! I'm on my honeymoon until the 22nd and my laptop is not invited.
[Auto: Re: Teaching post] I work part time and am not in on Fridays.
The office is closed today due to snow. We'll deal with your enquiry as soon as we're open.
Please note that Mr Haines retired in March. Enquiries go to reception@haines.example.
I am out of the office.
I'm on annual leave until Monday.
I am currently away and will reply when I return.
Our office is closed until 2 January.
I'm on maternity leave. Please contact my colleague.
I no longer work here.
This is an automatic reply. I'm away this week.
I'm off today.
The shop is closed for stocktaking until Wednesday.
I'll be back at my desk on the 9th.
I'm not able to answer your email at the moment because I'm on leave.
[Away] Back on Tuesday. Texts are quicker than emails.
I'm in court all day and can't read mail until this evening.
[Automatic reply: Application for warehouse supervisor] I'm out of the office until Monday 4 January with no access to email. For anything urgent please contact Derek on the main switchboard.
[Re: Portfolio] Hello! I'm writing this from a ferry. The studio is shut until the 6th and I've promised my family not to open any attachments, so I'll look at your portfolio when I'm back. Merry everything, Fiona
[We are closed for Christmas] Thank you for your email. Our office is closed from 24 December to 4 January inclusive. Messages will be answered in the order they arrived.
[Re: PhD position enquiry] I am on field work on Svalbard until 20 January and read mail about once a week. I will answer you properly from the mainland. I.S.
[Out of Office] Steve Lomond no longer works for Lomond Facilities. Please redirect your message to info@lomondfacilities.example.
[Re: vinyl fitter] Hi, I'm in hospital having my hip done, back at my desk mid-January. My brother's minding the phones but don't let him promise you anything! Trudy`,
  advertises: `
[12 new jobs for you] New jobs that match your search: Driver, Picker, Packer. Apply now!
[Your weekly newsletter] Read our five tips for a better CV.
Upgrade to Premium and be seen by more recruiters.
Please rate your experience with our application process. It takes two minutes.
Your password was changed. If this wasn't you, contact support.
Confirm your email address to activate your account.
50% off all garden furniture this weekend only!
We have updated our privacy policy.
Your invoice for March is attached.
Your parcel is on its way.
People who applied for this job also looked at these vacancies.
Someone is waiting to connect with you. See who it is.
Join our free webinar on how to shine in interviews.
Reminder: your subscription ends in three days.
You have a new follower.
Invitation to our open day: meet us at the careers fair, hall 4. Everyone is welcome.
Recommended for you: Sales Assistant at Parkside, Cashier at Jolly's. See all jobs.
Complete your profile to get noticed by employers.
Earn 3000 a week from home, no experience needed. Reply now.
How likely are you to recommend us to a friend?
Your verification code is 449201.
Shop our summer sale. You are receiving this because you subscribed.
[Daniel, 14 new jobs in Leeds] Joiner, Carpenter, Site Manager and more. Apply in one tap. You receive this email because you created a job alert. Unsubscribe.
[How did we do?] You recently applied for a job with us. Tell us about your experience in this short survey and win a voucher.
[Get noticed] Recruiters look at a CV for 7 seconds. Let our experts rewrite yours, now 30% off.
[Your weekly career digest] Three habits of people who get hired. Also: what to wear to an interview.
A recruiter wants to connect! Unlock messages with Gold membership.
[Payment failed] We couldn't take your monthly payment. Update your card to keep your plan.
New in your area: Barista, Host, Night Cleaner. See who is hiring.
You've been invited to join the group Jobs in Kent. 1,204 members.
Thank you for your order. Your new shoes will be with you by Thursday.
[Last chance] Our masterclass on salary negotiation starts tonight. Save your seat.
Your bill is ready.
Your appointment with the dentist is on Tuesday at 9.
Your library books are due back on Friday.
Thanks for shopping with us!
Happy birthday from all of us! Here is a little gift.
Your package was delivered.
Someone signed in to your account from a new device.
Reset your password by clicking the link.
Your trial ends soon.
We've changed our terms and conditions.
Black Friday starts now.
The concert you booked has been moved to the bigger hall.
Your table for two on Saturday is confirmed.
Don't forget to vote for employer of the year.
New courses start in autumn. Register now and save 20 percent.
You have 3 unread messages from recruiters.
See who viewed your profile with Premium.
Jobs you may like: Nurse, Carer, Support Worker.
Your job alert for Driver in Hull.
Download our free guide to the perfect CV.
Rent reminder for April.
Your flight has been cancelled.
Your order could not be processed.
The parents' evening takes place on Thursday at 6.
Win a holiday for two!
Lower your energy bill today.
We miss you! Come back and get 10 off.
Your subscription has been renewed.
Please update your payment details.
Our spring menu is here.
[Nail your next interview] Our coaches have helped 10,000 people. First session free until midnight.
What do employers really want? Find out in our new podcast.
Your interview outfit is waiting in your basket. Check out now and get free delivery.
You looked at Waiter in Bristol. 14 similar jobs were posted today.
Rate your interview at Hobbs & Co and help other applicants.`,
  isReturned: `
Delivery has failed to these recipients. The email address you entered couldn't be found.
[Undelivered Mail Returned to Sender] I'm sorry to have to inform you that your message could not be delivered to one or more recipients.
Address not found. Your message wasn't delivered because the domain couldn't be found.
550 5.1.1 User unknown. The recipient's mailbox is full.
[Mail delivery failed] A message that you sent could not be delivered. This is a permanent error.
[Delivery Status Notification] Your message was rejected because it is larger than the limit of 10 MB.
[Returned mail: see transcript for details] The following address had permanent fatal errors.
The group you tried to contact may not exist, or you may not have permission to post messages to it.`,
  forbids: `
Stop emailing me.
Take me off your list and don't write to this address any more.
We do not wish to receive any further messages from you.
Please refrain from sending further unsolicited applications to this address.
Don't send me any more mails, I've told you twice.
I have asked you before not to write to my staff. Please leave us alone.
Kindly delete my address. I don't want any more applications.
Do not write to me again.
Please remove us from your mailing list.
Stop sending these.
We ask you not to send any more applications.
We do not want applications by email.
Please don't write to my private address any more.
Please do not contact us again.`,
  saysNothing: `
Ok.
Thanks, noted.
Thank you for letting me know.
Who is this?
See below.
Ha, that made me laugh! Say hi to your mother.
Thanks for the photos of the dog.
Forwarding this to Lisa.
See attachment.
Regards, Peter
Yes.
That's fine with me.
Let's see.
Hello again, nice to hear from you. It has been years!
Thanks for the heads up.
Will do.
Not sure what you mean, sorry?
Did you mean to send this to me?
I see.
Great, thanks!
Okay, thank you.
Thank you for your message.
Good morning!
Sorry, wrong person.
I'm not the right person for this.
Perfect.
Sounds good.
Have a nice weekend.
Test
Thanks for getting back to me.
Sorry, I don't follow.
I don't understand what this is about.
Ok.
Lovely, thank you!
Ah, I see.
What a coincidence, my brother lives there too.
Yesterday's rejection was a mistake. Your application is still with us.
Please disregard our refusal of last week, it was meant for somebody else.
The email saying you were not selected was sent in error. We are sorry.
You got a rejection from us by accident. Forget it, you are still in.`,
};

/** What a mail does. */
export type ReplyAct = keyof typeof english;
/**
 * The shape for a table of examples with the same acts as the English one, each a single string
 * with one mail a line. Because the acts are the keys of the English table, a new key there makes
 * the compiler ask for it in every table of this type, and in CLASSES in classify.ts. GROUPS there
 * isn't checked that way: an act in none of its groups gives UNKNOWN whenever it is the best
 * guess, as saysNothing does.
 */
export type Examples = Readonly<Record<ReplyAct, string>>;
