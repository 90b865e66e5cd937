import type { english } from "./en";

export const german: Readonly<Record<keyof typeof english, string>> = {
  answer: `ich bin Maurer | ich bin gelernte Köchin | ich bin Busfahrer | ich bin Verkäuferin im Supermarkt | ich bin Elektriker |
    ich bin Krankenschwester | ich bin Erzieherin in einer Kita | ich bin Tischler von Beruf | ich bin Bäcker | ich bin Sekretärin |
    ich habe ein team von fünf leuten geleitet | etwa dreißig prozent | wir haben die wartezeit halbiert |
    ich habe jeden tag mit excel und word gearbeitet | das war zweitausendneunzehn | vier | niemand, ich war allein |
    ich habe neue kollegen eingearbeitet | ich war für die kasse und die bestellungen verantwortlich |
    von märz bis oktober | ungefähr zweihundert kunden in der woche | wir haben mehr verkauft als im jahr davor |
    ich habe maschinen repariert und ersatzteile bestellt | meistens auf deutsch manchmal auf englisch |
    ich habe die schichten für zwölf leute geplant | ich habe patienten im nachtdienst betreut |
    danach gab es weniger beschwerden | ich habe die webseite für eine kleine firma gebaut |
    rund zehntausend euro im monat | zweimal die woche | ich habe meine ausbildung im krankenhaus gemacht |
    die kunden waren zufriedener und kamen wieder | ich habe berichte für die leitung geschrieben |
    im lager bin ich stapler gefahren | wir mussten bis weihnachten liefern und das haben wir geschafft |
    ich habe die rechnungen geprüft bevor sie bezahlt wurden | es hat drei statt sechs monate gedauert |
    ich habe den führerschein | in Hamburg | ich habe veranstaltungen für bis zu dreihundert gäste organisiert |
    die buchhaltung habe ich mit datev gemacht | ich habe kindern mathe beigebracht |
    ich habe das telefon bedient und termine für die ärzte vergeben |
    also hauptsächlich habe ich gekocht und auch eingekauft | bei dem projekt ging es um den umzug der daten |
    fließend | jeden tag | ich habe als helfer angefangen und wurde schichtleiter |
    ich bin gegangen weil der laden zugemacht hat | zu fünft | wir hatten weniger fehler | zimmer geputzt | keine |
    nur ich | schuhe verkauft | ich habe eine neue liste für den bestand eingeführt damit nichts verloren geht |
    bis zu vierzig anrufe am tag | ich wurde befördert | niemand außer mir | nur wir zwei | ein kollege und ich |
    wir waren acht in der abteilung | ich hatte kein team | seit zweitausendfünfzehn | letzten sommer |
    bis ende des jahres | ungefähr zwei jahre | das hat etwa sechs wochen gedauert | jeden montag |
    im schnitt fünfzig am tag | weniger als vorher, vielleicht zehn statt dreißig |
    der umsatz ist um ein fünftel gestiegen | das hat uns zwei stunden am tag gespart | die fehlerquote ist gesunken |
    die kunden mussten weniger warten | der chef war sehr zufrieden |
    daraus wurde nichts weil die firma zugemacht hat | wir haben drei neue kunden gewonnen |
    genau weiß ich es nicht aber so um die vierzig | schwer zu sagen aber vielleicht fünfzehn prozent |
    mit photoshop und ein bisschen illustrator | meistens python | in einer werkstatt im norden der stadt |
    bei einer bäckerei namens Müller | das war ein kleiner familienbetrieb | in teilzeit | als lehrling |
    da habe ich ein praktikum gemacht | ich habe einen bachelor in wirtschaft |
    ich habe die prüfung mit gut bestanden | muttersprache | das spreche ich zu hause |
    gut genug um mit kunden zu reden | ich lese ständig englische anleitungen |
    ich habe mit den lieferanten gesprochen | ich habe dafür gesorgt dass alles pünktlich war |
    ich habe den dienstplan geschrieben | ich habe den chef vertreten |
    ich hatte die verantwortung für die spätschicht | ich habe mich um schwierige kunden gekümmert |
    ich habe die rechner für neue leute eingerichtet | pakete gepackt | ich habe gäste bedient und kassiert |
    ich habe jeden monat den bestand gezählt | ich habe den neuen gezeigt wie es geht |
    mails beantwortet und angebote geschrieben | blutdruck gemessen und medikamente ausgegeben |
    ich habe fliesen gelegt und wände verputzt | ich habe zwei kinder betreut |
    ich habe die kosten für papier gesenkt | ich habe das programm getestet bevor es zum kunden ging |
    ich habe mit lieferanten verhandelt und bessere preise bekommen |
    also im grunde rede ich mit leuten die probleme mit ihrer rechnung haben und suche eine lösung |
    äh ich glaube es waren so zwanzig leute vielleicht mehr | meine aufgabe war dass die maschinen laufen |
    wir sind an einem wochenende mit dem ganzen büro umgezogen |
    zuerst habe ich eine liste gemacht und dann alle angerufen | ich arbeite immer noch da |
    ich kümmere mich um die seiten in den sozialen medien | ich führe den kalender von drei direktoren |
    ich mache die lohnabrechnung für sechzig leute | dadurch muss niemand mehr etwas doppelt eingeben |
    das schwierigste war der zeitdruck | was ich gemacht habe war alle bestellungen in eine tabelle zu schreiben |
    weil die kunden es schneller wollten | hundertzwanzigtausend | drei bis vier | viele, ich würde sagen fünfzig |
    die hälfte davon | der ganze laden | da muss man schnell sein, wir hatten zweihundert essen in der stunde |
    ich bin für den einkauf zuständig | die zeit sank um zehn prozent | wir haben zwei tage gespart | zwölf |
    etwa zehn jahre | seit 2015 | im juni 2012 | von juni 2012 bis august 2015 | bis letzten sommer |
    ich habe die küche geführt wenn der chef weg war | ich habe neubauten verkabelt und fehler gesucht |
    ich habe küchen eingebaut | ich bin die linie 48 gefahren | haare geschnitten und zwei lehrlinge ausgebildet |
    wir betreuen achtzehn bewohner in jeder schicht | es gab weniger stürze und die angehörigen waren zufriedener |
    die übergabe dauert jetzt nur noch zehn minuten | ich habe die bücher von vierzig firmen geführt |
    handbücher übersetzt | bäume gepflanzt und parks gepflegt | ich war der einzige elektriker auf der baustelle |
    ich habe passagiere eingecheckt | rohre geschweißt | statt fünf beschwerden in der woche nur noch eine |
    meistens spanisch | ich gebe abends töpferkurse | die gäste gaben uns vier komma acht sterne |
    ich habe den ersthelferschein | wir waren zu sechst und ich hatte die leitung | ich habe hochzeitskleider genäht |
    kein paket ging verloren | das habe ich von meinem vater gelernt | weil die alte maschine ständig ausfiel |
    ich hatte ein budget von zwei millionen | mit word excel und einem buchungssystem |
    das mache ich seit acht jahren | ungefähr die hälfte | nur im sommer | auch am wochenende |
    ich musste verärgerte kunden beruhigen | ich habe neuen kollegen die kasse erklärt |
    das projekt war zwei wochen früher fertig | jeden morgen hatten wir eine besprechung mit den pflegekräften |
    ich habe den laden morgens aufgemacht und abends abgeschlossen | ich habe plakate entworfen |
    ein team von neun leuten | ich war kassiererin und später stellvertretende filialleiterin |
    seitdem keine beschwerden mehr | ja das habe ich jede woche gemacht | ich habe zimmer gebucht und storniert |
    ich habe die tourenplanung gemacht | neunhundert gäste am tag | und abends an der bar geholfen |
    und auch noch die bestellungen gemacht | und am wochenende die kasse | dazu noch zwei aushilfen |
    vormittags küche, nachmittags service | danach ging alles schneller | es wurde besser |
    was besser wurde war die stimmung | was ich gemacht habe war die planung | das erste projekt war früher fertig |
    die besprechungen wurden kürzer | schwer zu sagen, vielleicht hundert | ich schätze mal sechzig |
    so um die zwanzig | mal mehr mal weniger, im schnitt dreißig | meistens nachts | halbtags |
    seit letztem frühjahr | bis corona | von achtundneunzig bis zweitausendvier | das mache ich heute noch |
    immer dasselbe team | nur mein bruder und ich | die ganze abteilung, gut dreißig leute |
    daheim war ich krankenschwester | pizza ausgefahren | lkw gefahren, fernverkehr |
    seit sechs jahren mache ich nägel | ich war am telefon | die buchhaltung gemacht | die theke geführt |
    pferde versorgt und den stall gemacht | kindern schwimmen beigebracht | rechner repariert |
    briefe für den chef geschrieben | deshalb haben wir das zertifikat bekommen | dafür gab es eine prämie |
    das hat uns eine stelle gespart | weniger abfall und weniger überstunden | danach hat sich keiner mehr beschwert |
    etwa ein drittel weniger | von zwei tagen auf einen halben | wir waren nie mehr zu spät | alles war pünktlich |
    mein system benutzen sie heute noch | zu hause türkisch und in der arbeit deutsch | fürs telefon reicht es |
    lesen und schreiben kann ich es, sprechen nicht so gut | staplerschein und führerschein c |
    ich habe eine lehre als tischler gemacht | verbände gewechselt und spritzen gegeben | heizungen eingebaut |
    innen und außen gestrichen | zehn jahre gemauert | ware kommissioniert | an der druckmaschine | post sortiert |
    frühschicht am band | ehrenamtliche angelernt | ich habe die bezahlseite programmiert |
    pläne für küchen gezeichnet | reklamationen bearbeitet | ich habe die regale aufgefüllt |
    dann wurde ich vorarbeiterin | weil sie mir vertraut haben | samstags das doppelte |
    ich musste den laden allein zumachen | speiseplan geschrieben und den bestand geprüft |
    je nach saison fünf bis fünfzehn | nein, unfälle gab es keine | keine beschwerden |
    die eltern waren sehr zufrieden | die kinder haben sich gefreut | ich habe da geputzt |
    ich war für alles zuständig was mit der ware zu tun hatte | betten gemacht und essen verteilt |
    das war im sommer zweitausendzwölf | im märz angefangen und im oktober aufgehört |
    deutsch ist meine muttersprache | englisch geht so | im jahr darauf haben wir es nochmal gemacht |
    wieder war ich für die nachtschicht zuständig | ich habe konten für kunden eröffnet |
    um sechs habe ich den laden geöffnet | ich habe die kasse abgeschlossen | besucher durch die fabrik geführt |
    ich habe den lehrlingen gezeigt wie man das messer hält | lebensläufe für leute im jobcenter geschrieben |
    ich habe die anleitung für die maschine geschrieben | zweitausend euro im monat gespart |
    alte dateien gelöscht und das archiv sortiert | reifen und öl gewechselt | jeden tag die betten gemacht |
    etiketten und speisekarten gedruckt | jeden abend die daten heruntergeladen und geprüft |
    kunden beim anprobieren geholfen | fragen von touristen beantwortet | flüge und hotels für die chefs gebucht |
    termine für drei direktoren gemacht | falsche bestellungen storniert | möbel getragen |
    nach einem jahr wurde ich teamleiter | das logo und die speisekarte entworfen | verlorene pakete gesucht |
    patienten angerufen und an termine erinnert | gekellnert | bis zu zehn tische bedient |
    rechnungen per mail verschickt | zähler abgelesen | vor weihnachten waren wir fertig |
    wir haben das jahr mit gewinn beendet | den müll rausgebracht und den hof gekehrt |
    um beschwerden habe ich mich gekümmert | ich habe übernommen als sie krank war | gerüste aufgebaut |
    nachts die runden gemacht | kürzere touren für die fahrer | kürzere wartezeiten für alle |
    weniger besprechungen und bessere pläne | bessere bewertungen von den gästen | geholfen hat der neue plan |
    die größte änderung war das neue programm | daneben habe ich den garten gepflegt |
    am nächsten tag war es immer fertig | später wurde ich vorarbeiter | später hatten wir einen größeren wagen |
    erst war ich helfer dann fahrer | genaue zahlen habe ich nicht, aber viel mehr als vorher |
    genau kann ich es nicht sagen, aber ziemlich viele | weiß ich nicht genau, vielleicht zweihundert |
    keine ahnung genau, so um die fünfzig | mit ärzten und angehörigen gesprochen | mit lieferanten telefoniert |
    den neuen erklärt wie es geht | hemden gebügelt | verträge aufgesetzt | bewerber ausgesucht | videos geschnitten |
    fotos von häusern gemacht | alle läden hatten danach das gleiche design |
    die rechtschreibung der artikel geprüft | fehler in den rechnungen korrigiert |
    die unterlagen in ordnung gehalten | unsere bewertung bei der prüfung stieg von sechzig auf achtzig |
    das habe ich ganz allein gemacht | von anfang bis ende alles selbst | ich habe dort angefangen und bin geblieben |
    und die schlüssel natürlich | und mein bruder auch | plus ein azubi | plus zwei aushilfen |
    polnisch, englisch, etwas deutsch | arabisch und französisch | türkisch und deutsch |
    englisch, ein bisschen spanisch | elf fahrer und ein chef | die leute haben besser gegessen |
    ich bin elektriker, ich mache leitungen | ich war koch und auch putzen | französisch hatte ich in der schule |
    ja gut, die leute sind halt wieder gekommen | die leute sind wieder gekommen | vier, mit mir fünf |
    telefon, rechnungen, alles mögliche | so um die vierzig | seit zweitausendacht |
    na ja die Patienten mussten nicht mehr so lang warten |
    ich hab hauptsächlich Mauern hochgezogen, Garagen, Anbauten, so was halt |
    vorher hatten wir drei Beschwerden die Woche und dann fast keine mehr | nur mein Bruder und ich |
    erst Kasse, dann Bäckertheke | fünf nee sechs mit dem Azubi | letzten September |
    den Dienstplan hab immer ich gemacht weil's sonst keiner wollte |
    ach du liebe Zeit das muss vierundneunzig gewesen sein | ich mache Zimmer sauber, Bad, Bett, alles |
    wir haben bestimmt zwanzigtausend Euro beim Material gespart | war nur ein Ferienjob |
    ich bin Siebeneinhalbtonner gefahren, meistens Stuttgart Ulm und zurück |
    die Kinder haben auf einmal gern gelesen | Sieben Mitarbeiter, zwei Externe. |
    ich hab meine Mutter gepflegt, vier Jahre lang | Telefon halt |
    die Neuen eingearbeitet, denen alles gezeigt und nach zwei Wochen geguckt ob's sitzt | SAP und Excel |
    der Bestand hat endlich gestimmt | von Mai bis äh bis Weihnachten | Heizungen repariert |
    freitags hatten wir sechzig Essen und waren zu zweit in der Küche |
    ich hab morgens aufgeschlossen und abends die Kasse gemacht |
    es ist ein ganzes Jahr keiner verunglückt, das ist auf dem Bau schon was | im Klinikum Kassel |
    die Leute beruhigt wenn der Flug ausgefallen ist | ich hab halt das Lager umgeräumt damit man mal was findet |
    studiert hab ich nicht, ich hab's dreißig Jahre lang gemacht | das Audit lief ohne Abweichungen durch |
    Praktikum beim Tierarzt, da durfte ich dann samstags weiter kommen | Deutsch, Türkisch und ein bisschen Englisch |
    ungefähr ein Drittel schneller | Haare schneiden, färben, früher auch Dauerwelle |
    zehn, mit dem Nachtdienst zehn | mein Chef war weg und da hab ich den Laden halt geschmissen |
    drei Jahre und ein paar Zerquetschte | verputzen, fliesen, bissel trockenbau |
    die Stammkunden haben nach mir gefragt | Einarbeitung von zehn auf vier Tage verkürzt. |
    Babysitten bei zwei Familien in unserer Straße | in meine Land ich war Lehrerin für Mathe |
    eine halbe Million im Jahr | früher ging da der ganze Tag drauf und danach waren wir mittags fertig |
    angefangen als Aushilfe, aufgehört als Schichtleiterin |
    am liebsten hab ich mit den Bewohnern Kreuzworträtsel gemacht | Büros putzen, abends ab sechs |
    Montag bis Donnerstag und manchmal samstags | zahnmedizinische Fachangestellte, bevor die Kinder kamen |
    zweihundert Pakete am Tag, vor Weihnachten mehr | den Staplerschein hab ich da gemacht |
    die neue Turnhalle in Fulda, da ist die ganze Vorderseite von mir |
    meine Chefin meinte die Übergaben wären klarer geworden | Flyer entworfen und selber in die Briefkästen gesteckt |
    die Stimmung würd ich sagen, es waren weniger krank | bei Aldi |
    öh erst Verpackung, dann Retouren, dann Qualitätskontrolle | was mit Tieren |
    Führerschein Klasse B und ein eigenes Auto | fünfzehn Kinder und ich |
    ich habe übersetzt für Arzt wenn russische Patient kommt |
    wir haben dann den Auftrag von der Stadt gekriegt |
    die Buchhaltung in der Werkstatt von meinem Mann, zweiundzwanzig Jahre |
    CNC Fräse programmiert, Werkzeuge eingerichtet, Erstteil gemessen | das war ein kleines Café mit sechs Tischen |
    Mitarbeiterin des Monats bin ich mal geworden | am dritten Januar, da lag noch Schnee |
    mittwochs bin ich ehrenamtlich bei der Tafel | Klassensprecher war ich, zweimal |
    viertausend Bäume haben wir in dem Winter gepflanzt | Lohnabrechnung für achtzig Leute und immer pünktlich |
    meistens Demenzkranke | Geländer und Tore geschweißt | die Schlange war kürzer |
    erst die Filiale in Bochum und dann noch Herne dazu | Java, ein bisschen Python, viel SQL |
    Blutdruck, Medikamente, Verbände, Doku, Pause eher selten | die haben das Werk zugemacht, deswegen |
    mir ist ein Fehler in den Rechnungen aufgefallen der da schon Monate drin war |
    je nach Saison zwanzig bis dreißig | eigentlich Mädchen für alles |
    ich hab mit einer anderen Mutter die Hausaufgabenbetreuung gemacht | Realschulabschluss mit zwei Komma eins |
    Erdbeeren gepflückt, später ich Vorarbeiter für zwölf Leute | zuhören kann ich gut |
    wir fahren die Touren jetzt anders und ähm der Sprit ist zehn Prozent weniger |
    anderthalb Jahre bin ich jetzt da | Küchen montieren | das Buchungssystem hab ich eingeführt |
    Kleinkindern das Schwimmen beigebracht |
    nach der Probezeit haben sie mich behalten, so schlecht kann's nicht gewesen sein |
    Instagram für den Laden, von zweihundert auf fünftausend Follower | Ordner im Stadion und bei Konzerten |
    das Jahr wo mein Enkel geboren ist, also sechzehn | dem Küchenchef |
    Blumen gesteckt für Hochzeiten und Beerdigungen |
    am Empfang waren wir vier Frauen und ich hab die Schulungen gemacht | Bagger kann ich und Radlader auch |
    Briefe getippt für drei Anwälte |
    neue Karte geschrieben und danach haben wir nur noch halb so viel weggeschmissen |
    Vollzeit, achtunddreißig Komma fünf | Fahrräder repariert und weiterverkauft, in der Garage von meinem Vater |
    die haben alle ihre Prüfung bestanden, jeder einzelne | im Frühjahr betriebsbedingt gekündigt |
    Schiffe lackiert in Danzig, neun Jahre |
    da war so eine ältere Dame, der hab ich gezeigt wie man mailt, die schreibt jetzt täglich |
    Ersthelferin bin ich auch | jeden Sonntagabend Inventur |
    die Maschine stand dauernd, ich hab sie mal richtig geschmiert und dann lief sie |
    mit den Lieferanten bessere Konditionen ausgehandelt | weil ich näher bei der Familie sein wollte |
    Schwerpunkt Grundschule, vor allem Mathe. | Teller getragen, was soll ich sagen, Teller getragen |
    elfhundert Leute an einem Wochenende auf die neue Software umgestellt |
    offiziell war ich keine Leitung, aber nachts sind alle zu mir gekommen | den hab ich, der ist aber abgelaufen |
    den habe ich noch | hab ich, ja | hab ich | hab ich nicht | nö hab ich nicht | nein hab ich nicht |
    nein, hatte ich nie | ja, hab ich gemacht | ja den Schein hab ich | weniger Retouren | um die Hälfte weniger |
    halb so viele | doppelt so schnell | doppelt so viel | das Doppelte | zwölf Mann |
    sechs waren wir, mit mir sieben | sechs und ich | fünf plus ich | und ein bisschen Türkisch | es ging schneller |
    ging dann schneller | die Kunden waren zufrieden | keiner hat mehr gemeckert | hat sich keiner mehr beschwert |
    von Frühjahr bis Herbst | fast das ganze Jahr 2018 | bis die zugemacht haben | bis sie geschlossen haben |
    den Schein mach ich gerade | mach ich gerade | so etwas brauchte ich nie | das brauchte ich nie |
    hab ich nie gebraucht | und Latein | es ging alles schneller | die Eltern kamen öfter |
    der Chef hatte es im Rücken | die Kunden kamen zurück | ich bin nach der Elternzeit zurückgekommen |
    so achtzig Leute am Vormittag | achtzig Leute am Vormittag | am Vormittag so hundert |
    abends waren es hundert Gäste | Dienstplan, Mehl bestellt, Streit geschlichtet | Dienstplan gemacht und bestellt |
    geputzt, verkauft, abgeschlossen | Elternzeit | familiäre Gründe | meinen Vater gepflegt |
    da hab ich meinen Vater gepflegt | ich war ein Jahr auf Reisen | 2019 zertifiziert |
    Planung, Einarbeitung, Lager | und Autofahren kann ich auch | kenn ich nicht | kenne ich nicht |
    hab ich nie gehört | da war ich krank | da war ich krankgeschrieben | weniger Beschwerden |
    die Beschwerden gingen zurück | nein, das habe ich nicht benutzt | nein, nie benutzt |
    ja, in meiner letzten Stelle | ja, seit Jahren | zwischen zwei Stellen | Word Excel und SAP |
    aufgeschlossen, kassiert, abgeschlossen | Messer | Kochmesser und Thermometer | auf die Kinder aufgepasst |
    auf die Zwillinge aufgepasst | da hab ich gejobbt | Kasse, Kühlschränke, aufschließen`,
  yes: `ja lass so | lass es so |
    das reicht | reicht so | das genügt so |
    ja so klingt das nach mir | jetzt haben Sie's | so bin ich das | ja das bin ich | genau, jetzt passt's |
    kann man so sagen | so kann man das sagen | entschuldigung, ja, genau so | sorry, ja, passt | tschuldigung, ja, so passt es | na gut, dann lassen Sie es drin | ach ja, kommt rein | ja | ja bitte | ja speichern | genau | stimmt | richtig | passt | passt so | ja das ist richtig | jawohl |
    in ordnung | einverstanden | ja gerne | klar | so ist es | kannst du so lassen | das können Sie speichern |
    ja mach das | gut so | okay speichern Sie das | auf jeden fall | perfekt | ja so hab ich das gemeint | jo | jep |
    schreiben Sie das so auf | so lassen | alles richtig | sicher | natürlich | von mir aus | ja doch | sehr gut |
    korrekt | mhm | das haben Sie richtig verstanden | nehmen wir so | ja das ist gut so | ja klingt richtig |
    ja dürfen Sie | rein damit | ja behalten | machen Sie das | genau das meinte ich | das ist gut so wie es ist |
    damit bin ich zufrieden | nichts hinzuzufügen | okay ja | na klar | ja speichern bitte | ich denke schon |
    sehr schön | das reicht so | keine änderungen | kommt hin | nein das ist gut so, speichern | ganz genau |
    selbstverständlich | gerne | super speichern | meinetwegen | ich würde sagen ja | schön gesagt | das haut hin |
    können wir so machen | freilich | aber ja | das stimmt so | ja das können Sie so übernehmen | jawoll |
    passt schon | ja das sind alle | ja gern, das können Sie so aufschreiben | ja speichern Sie das | okay |
    ja so ist das richtig | ja genau so | das trifft es | klar doch | ja machen Sie mal | übernehmen Sie das |
    ja danke | das ist richtig so | gerne so | ja so war das | hundertprozentig | können Sie so lassen |
    haben Sie richtig verstanden | ja klar speichern | das war's genau | prima so | ja das ist korrekt | tun Sie das |
    ja ja | na gut ja | so stimmt's | ja das passt | ja das stimmt | stimmt genau | ja so war's | so war das |
    ja prima | ja gut | gut | ja alles richtig | ja ist gut | ist gut so | passt perfekt | ja eh | eh klar |
    ja freilich | na sicher | ja sicher | sicher doch | bitte speichern | dann speichern Sie das |
    ja schreiben Sie das auf | können Sie so machen | ja machen wir so | ja nehmen Sie das so | haargenau |
    wunderbar | ja wunderbar | okay passt | ja okay | ist recht | ja bitte speichern Sie das | ganz richtig |
    ja richtig | das ist korrekt | ja hab ich gesagt | ja so in etwa | so in etwa | ungefähr so ja |
    kommt ungefähr hin | schreibst das auf bitte | ja das passt, behalten | ja das stimmt soweit | stimmt soweit |
    soweit richtig | so passt das | ja so passt das | super | toll | prima | ja super | sehr schön ja | jup |
    stimmt jetzt | jetzt stimmt es | ja passt | ja so ist es | mhm genau so | das kann man so lassen | passt scho |
    ja ja das ist schon richtig | besser hätt ich's nicht sagen können | ja bitte so übernehmen |
    so hab ich das gemeint | ähm ja doch das stimmt | hört sich gut an | da hab ich nix dran auszusetzen | eben |
    ja ist richtig so danke | Ja, das trifft es. | exakt | so und nicht anders | das haben Sie schön gesagt |
    nee nee das ist gut so | von mir aus gerne | kannste so schreiben | ja gut is |
    stimmt alles ja auch das mit den Zahlen | so war's | geht klar | na also jetzt haben wir's | sehr gut getroffen |
    ich bin zufrieden damit | joa kann man so sagen | genau so wars | genau so war's | so wars | ok | ok passt |
    ok speichern | ok gut | so isses | joa | jo passt | ja mei passt scho | jap | können Sie lassen |
    kann so bleiben | ja das kann man so lassen | ja klar doch | genau so hab ich das gesagt | ja hört sich gut an |
    trifft es genau | von mir aus gern | logisch | na logo | aber sicher | aber gern | richtig erkannt |
    gut verstanden | Sie haben das richtig verstanden | so kann man das sagen | so würde ich das auch sagen |
    kann man so schreiben | können Sie so schreiben | schreiben Sie das so | schreiben Sie das so hin |
    schreib das so hin | ja schreib das hin | ja rein damit | gekauft | super passt | klasse | top | tiptop |
    perfekt danke | wunderbar so | ausgezeichnet | ja ja passt | ja ja stimmt schon | stimmt schon | stimmt so |
    ja stimmt so | alles gut | alles gut so | alles klar speichern | alles klar | geht in Ordnung | ist in Ordnung |
    ja ist in Ordnung | ist mir recht | mir recht | ja sowieso | ja eben | jo genau | hm ja | hm ja gut | na gut |
    na schön | mhm ja | ja bin ich zufrieden | bin zufrieden | damit bin ich einverstanden | keine Einwände |
    nichts dagegen | ja das ist richtig so | das ist alles richtig | ja das war alles richtig | sehr wohl | nun gut |
    na gut dann so | k | das wär's | das wärs | das wär alles | mehr war's nicht | das war's so | jou | jau |
    jo ist gut | das reicht schon | ja vielen Dank | ja bitte danke | ja herzlichen Dank`,
  no: `nein sonst nichts |
    nein | nee | nein das stimmt nicht | falsch | das habe ich nicht gesagt | nicht speichern | lieber nicht |
    nicht ganz | nö | bloß nicht | so nicht | das ist falsch | Sie haben mich falsch verstanden | vergessen Sie das |
    löschen Sie das wieder | ich sag's nochmal | nochmal von vorn | das war anders gemeint |
    das will ich anders sagen | auf keinen fall | das stimmt so nicht | nein das bitte nicht aufschreiben | quatsch |
    nein nicht | bitte nicht | das wäre mir nicht recht | das gefällt mir nicht | halt das ist falsch |
    eigentlich nicht | da haben Sie was verwechselt | niemals | das ist nicht wahr | das hab ich so nie gesagt |
    fangen wir nochmal an | weg damit | das kam falsch rüber | ich nehme das zurück | besser nicht | nein danke |
    das stimmt nicht | nein das ist falsch | nein bitte nicht | nein so habe ich das nicht gesagt |
    nein das war nicht gemeint | löschen Sie die antwort wieder | ich will das anders sagen | stimmt so nicht |
    nein lassen wir das | nein nein | nein das ist nicht richtig | nein falsch | nein noch nicht | noch nicht |
    nicht so | so war das nicht | so war es nicht | da haben Sie sich verhört | nein nicht speichern | das nicht |
    nein löschen | nein das streichen wir | bitte noch nicht speichern | das habe ich nie gesagt | na, so nicht |
    nein nicht für immer | nein nur jetzt nicht | stimmt nicht | das hab ich so nicht gesagt | nein nein nein |
    ne das ist nicht richtig | da haben Sie mich falsch verstanden | so war das aber nicht | äh nein |
    um Gottes willen nein | das bin doch nicht ich | nein ist nicht gut so | nee das klingt komisch |
    auf keinen Fall | da stimmt was nicht | leider nein | Nein, bitte nicht speichern. | das ist ja totaler Unsinn |
    ach was | nix da | wie kommen Sie denn darauf, nein | eher nicht | das gefällt mir so nicht |
    du hast dich verhört | fast aber nein | mit Verlaub, das ist verkehrt | ganz falsch | das ist Quatsch |
    so stimmt das nicht | nee so nicht | nee das war anders | das war anders | nein anders |
    das haben Sie falsch verstanden | sicher nicht | bestimmt nicht | ganz bestimmt nicht |
    das würde ich nicht sagen | das würde ich anders sagen`,
  correction: `nein es waren zwanzig nicht dreißig | nicht fünf sondern sechs | ich meinte die andere firma |
    machen Sie vierzig daraus | entschuldigung ich meinte zweitausendneunzehn | es waren eigentlich drei jahre |
    moment es waren vier leute | schreiben Sie teamleiter statt chef | und noch dass ich das allein gemacht habe |
    ergänzen Sie bitte dass wir früher fertig waren | das letzte können Sie weglassen | das schreibt man mit k |
    fast aber es waren zehn prozent | ja aber das war im frühjahr | streichen Sie das wort vielleicht |
    Berlin nicht Bern | ach nein doch acht | ändern Sie die zahl auf zwölf |
    außerdem war das für einen großen kunden | nee, es waren neunhundert, nicht achthundert | nein warte, dreißig |
    halt, es waren zwanzig | nein, dreizehn nicht zwölf | ach quatsch, zweitausendachtzehn |
    entschuldigung, sechs monate | ich meinte Bremen | ich meine neun | nicht fünf, sechs | sagen wir lieber zehn |
    doch, aber erst seit mai | ach und die wochenenden auch | und schreiben Sie noch dazu dass ich allein war |
    fast, es waren zehn prozent | ja aber im frühling | nein, das war die andere firma |
    ja, und es gab keine unfälle | nein, wir haben die kosten gesenkt | eigentlich waren es drei wochen |
    stimmt nicht ganz, es waren vier | ergänzen Sie noch die nachtschichten | ich habe mich versprochen, es war 2017 |
    nein, fünfzehn | ach nein, es waren zwei jahre | entschuldigung, fünfzehn | ach halt, andersrum |
    nicht das hotel, das restaurant | ich meinte das restaurant | sagen wir neun |
    und eins noch, ich habe auch bestellt | zehn, nicht zwei | vierzig, nicht vierzehn | eigentlich war es im märz |
    ach so, und eine köchin hatten wir auch | ich habe zehn gesagt | genauer gesagt sechs |
    schreiben Sie lieber grundkenntnisse | schreiben Sie besser teamleiterin | sagen Sie lieber aushilfe |
    nein dreißig nicht dreizehn | das zweite, Entschuldigung | nicht Hamburg, Homburg |
    nee ich war Stellvertreterin nicht Leiterin | es waren vier Stationen | ach halt, zweitausendsieben war das |
    fast, aber in Teilzeit | Meier mit e i | doch nicht März sondern Mai |
    das war meine Kollegin, ich hab nur geholfen | ich sagte Maurer nicht Maler |
    stimmt bis auf die Firma, die heißt Krüger | nein nicht Krankenhaus, Altenheim | zwei Jahre, nicht zwei Monate |
    also eigentlich eher so fünfzehn Leute | ja aber nachts, nicht tagsüber | andersrum, erst Lager dann Büro |
    ich bin nicht gekündigt worden, ich hab selber gekündigt | das muss Gabelstapler heißen |
    Korrektur: 2016 bis 2019. | nein ich Köchin, nicht Kellnerin | die Kosten sind runtergegangen nicht rauf |
    lass das mit dem Preis weg, den hat mein Chef gekriegt | nur die vierte Klasse, nicht die ganze Schule |
    quatsch, ich mein natürlich Donnerstag | da fehlt noch der Herr Yilmaz, wir waren zu dritt | Euro, nicht Prozent |
    nee warte, das Hotel davor war das | das war wöchentlich und nicht täglich |
    ich hab eine Ausbildung, kein Studium | halb richtig, die Rechnungen ja, die Mahnungen nein |
    Schichtleitung muss da stehen statt Schichtarbeit |
    ach so nein, das ist der neue Betrieb, im alten waren wir acht | Sie haben Stunden gesagt, es waren Minuten |
    nicht arbeitslos, in Elternzeit | der Ort schreibt sich mit th hinten | bloß einer, ein einziger Lehrling |
    nein also doch die erste Fassung | Moment, Ende Juni hab ich aufgehört, nicht Anfang |
    ich hab's nicht geleitet, ich war halt dabei | ach was, hundert waren das bestimmt | das waren eher hundert |
    eher hundert`,
  repeat: `wie bitte | können Sie das wiederholen | nochmal bitte | was war die frage | was haben Sie gesagt |
    ich habe Sie nicht verstanden | wie war die frage | sagen Sie das noch mal | hä | bitte noch einmal | was | wie |
    das hab ich akustisch nicht verstanden | was haben Sie gefragt | können Sie die frage nochmal stellen |
    ich hab gerade nicht zugehört | können Sie langsamer sprechen | lesen Sie mir das nochmal vor |
    noch einmal bitte | nochmal | das habe ich nicht gehört | was haben Sie verstanden | was haben Sie gerade gesagt |
    bitte nochmal | lesen Sie mal vor | was haben Sie aufgeschrieben | was steht da jetzt | sagen Sie das nochmal |
    noch mal bitte | können Sie die Frage wiederholen | bitte langsam, mein Deutsch nicht so gut | sag das noch mal |
    die Verbindung war weg, was war das | ich hör schlecht, ein bisschen lauter noch mal | wie war die Frage gleich |
    was kam nach dem Komma | der Kleine hat geschrien, ich hab nix mitgekriegt | Bitte wiederholen. |
    ein zweites Mal für mich alte Frau`,
  later: `nächste frage | später | das machen wir später | weiter | nächste bitte |
    können wir weitermachen mit der nächsten | da muss ich erst nachschauen | das sage ich Ihnen beim nächsten mal |
    lassen wir das erstmal offen | fragen Sie mich das später nochmal | die nächste | überspringen wir das erstmal |
    jetzt nicht, lieber morgen | da muss ich meinen alten chef fragen | kommen wir später darauf zurück |
    eine andere frage bitte | weiß ich nicht | keine ahnung | ich weiß es nicht | das weiß ich nicht mehr |
    da fällt mir nichts ein | kann ich nicht sagen | keinen schimmer | ich kann mich nicht erinnern |
    das ist zu lange her | hab ich vergessen | da bin ich überfragt | bin mir nicht sicher |
    das haben wir nie gemessen | dazu habe ich keine zahl | puh keine ahnung | schwer zu sagen | da müsste ich raten |
    ehrlich gesagt weiß ich das nicht mehr | das ist mir entfallen | mein kopf ist leer | kann ich so nicht sagen |
    was weiß ich | gar keine ahnung ehrlich | dazu gibt es nichts zu sagen | das weiß ich leider nicht |
    da muss ich nachsehen | da müsste ich zu hause nachschauen | fällt mir gerade nicht ein |
    ich erinnere mich nicht | die nächste bitte | das lassen wir erstmal offen | fragen Sie mich das ein andermal |
    das hab ich nicht im kopf | dazu fällt mir nichts ein | später bitte | können wir das später machen |
    überspringen | die überspringen wir | lassen wir die aus | nächste | weiter bitte | nächste frage bitte |
    weiß nicht | weiß ich grad nicht | kann mich nicht erinnern | das weiß ich beim besten willen nicht |
    fragen Sie was anderes | da muss ich meine frau fragen | da müsste ich in meine unterlagen schauen |
    das daten habe ich nicht hier | gehen wir weiter | okay weiter | okay nächste frage | gut, die nächste |
    ja weiter zur nächsten | das weiß ich jetzt auswendig nicht | auswendig weiß ich das nicht |
    das weiß ich grad nicht genau | keine Ahnung | überspringen bitte | das möcht ich lieber nicht sagen |
    nächste Frage | das ist zu lange her, das weiß ich nicht mehr | das ist privat | mir fällt grad nix ein |
    kein Plan | können wir da später noch mal drauf zurückkommen | puh | das hat bei uns nie einer gemessen |
    weiß nich | Keine Angabe. | da müsste ich nachschauen | über die Firma will ich nicht reden |
    fragen Sie mich was Leichteres | ich steh grad auf dem Schlauch | eine Zahl hab ich dafür nicht |
    lass das Feld leer | darauf hab ich keine Antwort | ich nicht wissen, andere Frage bitte | lassen wir das |
    genug vom Krankenhaus | können wir über was anderes reden | weiter im Text |
    zu der Stelle fällt mir nichts mehr ein | nächstes Thema | reicht jetzt damit | das langweilt mich |
    hör auf mit meinem Chef | machen wir lieber was anderes | mehr gibt's da nicht zu erzählen | Schwamm drüber |
    wollen wir mal mit dem Rest weitermachen | dazu bitte keine Fragen mehr | den Punkt können wir abhaken |
    ich glaub die Bäckerei haben wir jetzt durch | Themawechsel | Das stellen wir zurück. |
    gut, Schluss mit dem Kapitel | die Frage lassen wir mal | die lassen wir mal aus | das hat nie einer gemessen |
    das hat bei uns keiner gezählt | das hat keiner aufgeschrieben | Zahlen hab ich da keine`,
  skip: `das trifft auf mich nicht zu | die frage können Sie weglassen | das will ich nicht beantworten |
    fragen Sie mich das nicht mehr | die frage passt nicht zu mir | das geht Sie nichts an | die frage streichen |
    das hat mit mir nichts zu tun | das habe ich nie gemacht lassen Sie das weg | darüber möchte ich nicht reden |
    die frage ist unsinnig | das ist für mich nicht wichtig, weg damit | dazu sage ich nichts |
    das passt glaube ich nicht zu mir | das will ich nicht im lebenslauf haben | das ist zu persönlich |
    das war jemand anders, nicht ich | lassen Sie das einfach weg | da habe ich nie gearbeitet |
    das gehört nicht zu mir | lassen Sie das weg | dazu möchte ich nichts sagen | das geht niemanden was an |
    fragen Sie mich das nie wieder | überspringen Sie die frage ganz | das sag ich nicht | das behalte ich für mich`,
  before: `zurück zur vorigen frage | können wir nochmal zurück | die frage davor | ich möchte meine letzte antwort ändern |
    eine frage zurück | zur ersten antwort möchte ich noch was sagen | nochmal zur letzten frage |
    kann ich das von vorhin noch ändern | zurück zur letzten frage | die vorige frage nochmal |
    ich will meine letzte antwort ändern | ich möchte bei der letzten antwort noch was ändern`,
  goOn: `da bin ich wieder | so ich bin wieder da |
    machen wir weiter | weiter mit den fragen | wo waren wir | ich bin bereit | fangen wir an | es kann losgehen |
    zurück zu den fragen | bin wieder da | fragen Sie | stellen Sie die nächste offene frage | legen Sie los |
    ich höre | so jetzt können wir | also weiter im text | weiter geht's | so, weiter | machen Sie weiter |
    ich bin wieder da | fangen Sie schon an | ja ja fangen Sie schon an | was kommt als nächstes |
    was wollen Sie noch wissen | so jetzt bin ich so weit | wo waren wir stehen geblieben | und was noch | was noch |
    sonst noch was | also gut, weiter | gut, machen wir weiter | bitte fahren Sie fort | ich bin jetzt so weit |
    also fragen Sie | ich würde gern mit den Fragen beginnen | ich möchte mit den Fragen anfangen |
    können wir mit den Fragen anfangen | lesen Sie mir die nächste Frage vor | stellen Sie mir die nächste Frage |
    dann die nächste Frage | und was kommt jetzt | und jetzt`,
  wait: `moment | einen moment bitte | warten Sie kurz | sekunde | ich muss kurz überlegen | lassen Sie mich nachdenken |
    augenblick | hm | ähm | ich schau schnell nach | moment ich hole meine unterlagen | kleinen moment |
    ich bin gleich wieder da | warte mal | ich brauche eine kurze pause | wo war ich | da muss ich nachdenken |
    es klingelt gerade, moment | mal überlegen | ich muss kurz ans telefon | moment mal | einen augenblick |
    ich überlege | lassen Sie mich überlegen | es hat geklingelt, moment | ich muss kurz meine brille holen |
    gleich, ich denke noch nach | äh | kleinen moment bitte | moment bitte | gleich | sofort | kurz warten |
    ich muss nachdenken | warten Sie mal | mein telefon klingelt, moment | ich hole nur schnell einen stift |
    augenblick bitte | Moment | kleinen Augenblick bitte | Sekunde | da muss ich kurz überlegen |
    bleiben Sie dran, es klingelt | ich hol nur schnell einen Stift | zwei Minuten, ich muss nach den Kindern gucken |
    nicht so schnell | bin gleich wieder da | halt stopp | lass mich ausreden | ich such noch den Zettel |
    ich muss erst den Herd ausmachen | nicht weggehen | kannst du mal Pause machen |
    Einen Moment, ich habe einen Anruf auf der anderen Leitung. | immer mit der Ruhe | wart a bissl`,
  others: `nicht jetzt schatz ich telefoniere | stell das auf den tisch | mach bitte die tür zu | komm mal her |
    das essen ist im ofen | mama wo sind meine schlüssel | aus jetzt, hör auf zu bellen | ich komme gleich schatz |
    nein du kriegst keine süßigkeiten | mach den fernseher leiser | der kaffee ist fertig | lass die katze in ruhe |
    zieh deine schuhe an | legen Sie das paket einfach hin | ich bin gerade am telefon | frag deinen vater |
    sei mal leise ich rede gerade | wer ist an der tür | hast du den hund gefüttert | zwei kaffee bitte |
    ist hier noch frei | geh draußen spielen | was willst du essen | hast du deine hausaufgaben gemacht |
    ich ruf dich zurück | das war mein sohn | das war die klingel | das galt nicht Ihnen |
    ich habe mit meinem mann gesprochen | die kinder sind da | der zug kommt | entschuldigung für den lärm |
    das baby weint | das ist nur das radio | bring den müll raus | liebling ich hab gerade zu tun |
    kannst du mal an die tür gehen | nein nicht Sie | stell es in den flur | ich arbeite, geh in dein zimmer |
    komm da runter | was machst du da | gib mir mal das salz | hallo oma ich ruf dich später an |
    sag ihm ich bin nicht da | ich nehme die suppe | wo hast du die fernbedienung hingelegt |
    wer hat das licht angelassen | hast du hunger | wir haben keine milch mehr | dein bus ist da | vorsicht heiß |
    hört auf ihr zwei | er schläft | warte draußen auf mich | halt das mal kurz |
    ich bin gleich fertig, noch fünf minuten | nein danke wir kaufen nichts | gesundheit |
    das ist nur die waschmaschine | entschuldigung ist das das richtige gleis | ja komm rein | sitz | braver hund |
    lass das | ja mama ich komme gleich | der hund will schon wieder raus | nimm mal den topf vom herd |
    geh in dein zimmer | das liegt im kühlschrank | zweites regal links | der ist gerade nicht da |
    sag ihm ich rufe zurück | nein nicht Sie odalie | entschuldigung ich habe mit meiner tochter gesprochen |
    schatz machst du mal auf | ben lass das | legen Sie es vor die tür | ich rede gerade mit der katze |
    was hast du gesagt papa | mach die musik leiser | zwei minuten noch liebling | die nachbarn bohren schon wieder |
    leg das hin das geht kaputt | ich rede mit dem computer | das essen ist da | halt mal das baby |
    mach das fenster zu | wo ist die fernbedienung | das war der briefträger | der wasserkocher pfeift |
    einmal zum bahnhof bitte | nicht mit vollem mund | gib mir mal das handtuch | warst du schon mit dem hund |
    oma fragt ob du zum essen bleibst | entschuldigung, das galt meinem mann | nicht Sie | ja schatz, gleich |
    mama telefoniert | komm sofort da runter | hört jetzt auf | wo hast du die schlüssel | essen steht auf dem tisch |
    sag papa ich hab zu tun | machst du bitte auf | ist nur der nachbar | komm rein, ist offen |
    stell es auf den stuhl | nicht anfassen, heiß | bring mir mal ein glas wasser | wer ist denn da |
    der ist im garten | oh es schneit | pst | guter hund | runter vom sofa | jetzt gibt's keine kekse |
    danke schatz, stell es hin | der bus hat schon wieder verspätung | da ist gerade jemand reingekommen |
    leon, lass deine schwester in ruhe | ich komm gleich zu dir | hast du abgeschlossen |
    mach die musik aus ich telefoniere | hör auf mit dem ball | da ist mein enkel an der tür | der klempner ist da |
    da ist jemand an der tür, entschuldigung | leg das messer weg | lena leg das weg | leg das bitte hin |
    handy weg beim essen | kevin handy weg | Leon lass das | nee nicht du, ich telefonier grad |
    runter vom Sofa Bello | das schüttet ja wie aus Eimern | wo hab ich denn meine Brille |
    Essen steht im Ofen Schatz | mach mal die Tür zu es zieht | wer klingelt denn jetzt |
    ich red mit dem Computer Mama | oh die Milch kocht über | aua heiß | kannst du den Fernseher leiser machen |
    noch fünf Minuten dann Zähne putzen | vor dem Abendbrot gibt's keine Schokolade | feiner Hund, sitz |
    hat die Katze schon was gekriegt | scheiß Stau | frag den Papa | wann fährt dein Zug |
    nicht weinen, komm mal her | einen Cappuccino bitte | die fragt mich grad nach dem Krankenhaus Dieter |
    hör auf deine Schwester zu hauen | jetzt ist der Kaffee kalt | Gesundheit | schau mal der Himmel |
    hast du dein Turnzeug | stellen Sie's einfach vor die Tür, danke | Ruhe da hinten | wo ist jetzt der Brief hin |
    ja ich komm gleich runter Sabine | ist das die Kleine die schreit | lass den Hund nicht raus |
    wie bitte Schatz was willst du | ist das warm hier drin | gib mal das Salz rüber | Schuhe aus |
    das hätt ich gestern machen sollen | sag ihm ich ruf zurück | na toll jetzt hab ich alles verschüttet |
    Entschuldigung ist hier noch frei | häng mal die Wäsche raus es regnet nicht mehr | die nächste muss ich raus |
    hm hm hm hm | jetzt lad schon du blödes Ding | nicht auf den Teppich | wir haben keine Butter mehr | servus Toni |
    wer hat denn das Licht angelassen | erst Hausaufgaben dann Tablet | Thomas mach mal die Tür zu |
    Oma, ich telefoniere | jetzt klingelt es auch noch | der Bus war so laut | Entschuldigung, der Laster |
    draußen wird gebohrt | heute ist es aber heiß | mein Kaffee ist kalt | es regnet schon wieder | mein Mann ruft |
    meine Tochter ruft mich gerade`,
  trouble: `der ton ist schlecht | Sie sind ganz abgehackt | mein mikrofon ist kaputt | ich höre Sie kaum |
    Sie sind zu leise | es hallt | die verbindung ist schlecht | ich sehe nichts auf dem bildschirm |
    die seite hängt | mein akku ist gleich leer | das funktioniert nicht | Sie reden zu schnell |
    unterbrechen Sie mich nicht | lassen Sie mich ausreden | seien Sie still | kann ich auch tippen |
    das haben Sie mich schon gefragt | das habe ich doch schon gesagt | ich verstehe Sie schlecht |
    Sie sind sehr laut | es knackt | mein kopfhörer geht nicht | das internet ist langsam hier |
    Ihre frage war abgeschnitten | der bildschirm ist schwarz | Sie hören mir nicht zu | Sie verstehen mich nicht |
    lassen Sie mich reden | ruhe | warten Sie bis ich fertig bin | ich war noch nicht fertig | Sie wiederholen sich |
    ich tippe lieber | Sie sind schlecht zu hören | das ist ganz leise | sprechen Sie lauter | langsamer bitte |
    die frage war abgeschnitten | das habe ich schon gesagt | das nervt | so ein mist | das ist zeitverschwendung |
    kann ich das auch schreiben | Sie verstehen mich überhaupt nicht | immer dieselbe frage |
    ich kann Sie nicht hören | die leitung ist schlecht | Sie sprechen zu schnell | Sie haben mich unterbrochen |
    lassen Sie mich mal reden | darf ich das schreiben | ich schreibe das lieber | das habe ich schon beantwortet |
    wie oft soll ich das noch sagen | schon wieder diese frage | ach kommen Sie | das ist doch lächerlich |
    ich war noch nicht fertig mit Reden | so ein Käse`,
  hello: `kann ich einfach losreden | muss ich jetzt einfach reden | läuft das schon |
    hallo | hören Sie mich | sind Sie noch da | guten tag | guten morgen | hallo ist da jemand | bin ich zu hören |
    geht das mikrofon | können Sie mich hören | grüß gott | servus | moin | guten abend | test test | hallo hallo |
    hallo odalie | hallo hören Sie mich | verstehen Sie mich | hallo ja ich höre Sie | ich höre Sie gut | ja hallo |
    hört mich jemand | hallo, hört mich jemand | kann mich wer hören | hallo hier ist peter |
    guten tag mein name ist müller | hallo odalie ich bin's | hallöchen | huhu | tach | guten Morgen | grüß Gott |
    hi Odalie | servus da bin ich wieder | Guten Tag, mein Name ist Schneider. | na wie geht's | schönen guten Abend`,
  pleasantry: `wie geht es Ihnen | wie geht's | freut mich | schön Sie kennenzulernen | Sie haben eine nette stimme |
    wie war Ihr tag | Sie sind lustig | Sie sind aber nett`,
  thanks: `danke | vielen dank | danke schön | das hat mir geholfen | super danke | besten dank | danke das ist nett |
    ganz lieb von Ihnen | herzlichen dank | toll gemacht | merci | vielen Dank | dankeschön das war lieb |
    super danke dir | das hat mir echt geholfen | ich dank Ihnen recht herzlich | du bist ein Schatz |
    Besten Dank für die Hilfe. | tausend Dank | das ist aber nett von Ihnen | thx | vergelt's Gott |
    toll gemacht Odalie | danke für Geduld mit mir`,
  feelings: `ich hab so die nase voll von schichten | ich bin so müde heute | ich kann die nachtschicht nicht mehr sehen | mir reicht es mit den wochenenden | ich bin nervös | ich habe meine arbeit verloren | ich bin so müde | das ist mir peinlich |
    ich finde nie wieder eine stelle | ich kann das nicht gut | ich rede nicht gern über mich |
    ich bin etwas gestresst | es war ein schweres jahr | ich komme mir dumm vor | ich hab kopfweh |
    das fällt mir schwer | ich hab keine lust mehr | mein deutsch ist nicht so gut | ich bin aufgeregt |
    ich hab etwas angst vor dem gespräch | ich fühle mich alt |
    ich habe schon so viele bewerbungen geschickt | mein chef war furchtbar zu mir | das macht mich traurig |
    mir wurde gekündigt | mit einer maschine zu reden ist komisch | ich hab schlechte laune |
    ich bin ein bisschen aufgeregt | ich bin seit einem jahr arbeitslos | ich habe das noch nie gemacht |
    ich kann doch nichts besonderes | ich habe ja nur geputzt | mit computern habe ich es nicht so |
    seit mein mann tot ist ist es schwer | ich bin ganz aufgeregt | ich bin etwas nervös | mir ist das peinlich |
    ich kann so was nicht gut`,
  explain: `wie meinen Sie das | ich verstehe die frage nicht | was meinen Sie damit | haben Sie ein beispiel |
    warum wollen Sie das wissen | was soll ich da sagen | wozu brauchen Sie das | wie genau muss das sein |
    reicht eine ungefähre zahl | welche stelle meinen Sie | meinen Sie meinen letzten job | können Sie das erklären |
    was heißt das | zum beispiel | ist das wichtig | kapier ich nicht | was genau wollen Sie hören |
    zählen praktika auch | geht es um mich oder ums team | können Sie das einfacher sagen | was bedeutet das wort |
    meinen Sie die letzte stelle | wollen Sie eine zahl hören | reicht eine schätzung | was genau möchten Sie wissen |
    wozu ist das gut | ist das denn wichtig | wie bitte meinen Sie das | das verstehe ich nicht | versteh ich nicht |
    was genau soll ich sagen | meinen Sie pro tag oder pro woche | muss es eine zahl sein |
    und wenn ich es nicht genau weiß | was ist damit gemeint | wollen Sie das genaue datum oder nur das jahr |
    meinen Sie wie lange ich da war | meinen Sie die letzte arbeit | was meinen Sie mit Ergebnis | wie jetzt |
    wozu wollen Sie das wissen | ist das für einen Putzjob wichtig | welche Stelle meinst du denn |
    muss ich das beantworten | darf man das überhaupt fragen | was denn zum Beispiel | das Team oder die ganze Firma |
    ich verstehe Frage nicht | besser für wen | zählen die Aushilfen mit | meinen Sie heute oder damals |
    was hat das denn damit zu tun | ich weiß nicht worauf Sie hinauswollen | reicht auch eine ungefähre Zahl |
    was sagen denn andere da so | gilt Enkel hüten auch als Arbeit | ist das nicht Angeberei | wer liest das am Ende |
    Verantwortung, was heißt das auf einfach | haben Sie mich das nicht eben schon gefragt |
    und wenn nichts dabei rausgekommen ist | das Datum vom Vertrag oder der erste Arbeitstag |
    Ist das eine Pflichtangabe? | ich weiß gar nicht was ich sagen soll zu dir | ich komm nicht weiter |
    muss ich den Monat wissen | muss ich das genau wissen | muss das genau sein | reicht ungefähr |
    reicht auch ungefähr | darf ich schätzen | kann ich schätzen | was ist wenn ich das nicht genau weiß |
    zählt das auch | gilt das auch | zählt Teilzeit | pro Tag oder pro Woche | insgesamt oder auf einmal |
    um welche Stelle geht es | geht es um die Bäckerei | meinen Sie jetzt die Schule oder die Firma |
    wie zum Beispiel | was wollen Sie da hören | was sagt man da so | was heißt das denn | was ist das denn |
    nie gehört, was ist das | wofür steht das`,
  howLong: `wie viele fragen sind es noch | wie lange dauert das noch | sind wir bald fertig | wie viel zeit haben wir |
    kommt noch viel | ist das die letzte frage | wie spät ist es | wie lange noch | wann sind wir durch |
    wie viele noch | wie viele fragen kommen noch | wie viel zeit haben wir noch | dauert das lange |
    ich hab nur kurz Zeit | ich habe nicht viel Zeit | ich hab's eilig | ich habe nur zehn Minuten`,
  isSaved: `haben Sie das gespeichert | ist das gespeichert | haben Sie das | haben Sie das notiert | ist das drin |
    hat das geklappt | haben Sie alles mitbekommen | wurde das gespeichert | ist meine antwort gespeichert |
    haben Sie alles`,
  who: `sind Sie ein echter mensch | wer sind Sie | rede ich mit einem roboter | sind Sie ein computer | wie heißen Sie |
    ist das eine aufnahme | bist du eine ki | wer hat Sie gemacht | woher kommen Sie | wie alt sind Sie |
    wer bist du | bist du ein Roboter | red ich hier mit einem echten Menschen | wie heißt du noch mal |
    wo kommst du her | wie alt bist du eigentlich | wer hat dich gebaut | du klingst wie meine Nichte, bist du echt |
    bist du so eine KI | schläfst du auch mal`,
  privacy: `wird das aufgenommen | wer hört das | speichern Sie meine stimme | was passiert mit meinen daten |
    bleibt das unter uns | sieht das mein chef | wer kann das lesen | ist das sicher | hört da jemand mit |
    geben Sie das weiter | nehmen Sie das auf | wer hört hier alles mit | lauschst du die ganze Zeit |
    verkauft ihr meine Daten | kriegt mein Chef das mit | was passiert nachher mit meiner Stimme |
    Wo werden meine Daten gespeichert? | siehst du mich | was passiert mit den Antworten | wer liest das |
    wer liest meine Antworten | liegt das auf Ihren Servern | wo liegt das dann`,
  begin: `hallo ich brauche einen Lebenslauf | ich möchte meinen Lebenslauf machen | guten Tag meine Tochter sagt, Sie helfen beim Lebenslauf |
    ich muss bis morgen einen Lebenslauf haben | ich soll hier einen Lebenslauf machen | ich will mich bewerben und brauche einen Lebenslauf |
    können Sie mir beim Lebenslauf helfen | ich hab noch nie einen Lebenslauf geschrieben | wie geht das hier mit dem Lebenslauf |
    ich wollte mal schauen, wie das mit dem Lebenslauf geht | servus ich bräuchte einen Lebenslauf | fangen wir mit dem Lebenslauf an |
    ich habe zehn Minuten für meinen Lebenslauf | mein alter Lebenslauf taugt nichts mehr | das Amt will einen Lebenslauf von mir |
    moin ich brauch was für meine Bewerbung | ich möchte heute den Lebenslauf fertig kriegen | mir wurde gesagt, hier geht das mit dem Lebenslauf |
    ich bin zum ersten Mal hier und brauche Hilfe beim Lebenslauf | es geht um meinen Lebenslauf`,
  doubt: `bin ich mit sechzig zu alt dafür | bin ich da nicht zu alt | ich weiß nicht, ob ich da der Richtige bin |
    in meinem Alter nimmt mich keiner mehr | mit über fünfzig will mich doch niemand | das klingt ein bisschen übertrieben oder | das ist mir zu dick aufgetragen | ich glaub nicht, dass ich da gut genug bin | so jemanden stellt doch keiner ein |
    nehmen die mich überhaupt | lohnt sich das überhaupt | soll ich mich da überhaupt bewerben | sieht das nicht komisch aus | bin ich dafür nicht zu alt |
    wer will denn so jemanden wie mich | ist das nicht ein bisschen wenig | ich hab keinen Abschluss, ist das schlimm | ich hab nicht die Hälfte von dem, was die wollen |
    klingt das nicht angeberisch | das interessiert doch niemanden | mein Deutsch ist nicht so gut, nehmen die mich da | hab ich da eine Chance |
    ist das nicht peinlich im Lebenslauf | das ist doch nichts Besonderes oder |
    schreckt das die nicht ab | reicht das denn`,
  abilities: `was können Sie | hilfe | wie funktioniert das | was kann ich Sie fragen | können Sie mir helfen |
    was können Sie noch | wofür sind Sie da | was muss ich machen | wobei können Sie mir helfen |
    was kannst du | Hilfe | wie funktioniert das hier | was hab ich für Möglichkeiten |
    was muss ich jetzt machen | mein Enkel hat mir das eingerichtet, wofür ist das | erklär mir das mal |
    und wie geht's jetzt weiter | was darf ich dich denn alles fragen | ich kann nicht mit Computern, helfen Sie mir |
    wo fang ich an | sonst noch was was du draufhast | sag mir mal ein Beispiel was man sagen kann | bitte helfen, ich kenne App nicht | wozu bist du denn gut |
    Befehle auflisten.`,
  offTopic: `wie ist das wetter | erzählen Sie einen witz | wer hat gewonnen | was halten Sie vom kanzler | mögen Sie musik |
    bestellen Sie eine pizza | was ist die hauptstadt von frankreich | es regnet hier | es ist so heiß heute |
    haben Sie die nachrichten gesehen | schönes wetter heute | licht an | stimmt es, dass das zuerst ein computer liest | was ist der mindestlohn |
    können Sie meine bank anrufen | übersetzen Sie mir einen brief | welcher tag ist heute | was gibt es heute zu essen |
    können Sie nicht einfach was schönes schreiben | wer ist bundeskanzler | wie komme ich zum bahnhof |
    was läuft heute im fernsehen | rufen Sie meine tochter an | darf mein alter chef schlecht über mich reden`,
  jobs: `guck mal nach was im Büro | schau mal, ob es was als Fahrer gibt |
    such mir was ohne Schichtarbeit | hast du was in der Nähe für mich | suchen Sie mir was mit weniger Stunden |
    merken Sie mir die zweite stelle | heben Sie mir den ersten job auf | speichern Sie die stelle für mich | finden Sie eine stelle für mich | gibt es jobs für mich | welche stellen passen zu mir |
    können Sie mich bewerben | haben Sie stellenangebote | ich suche arbeit im verkauf | was würde ich da verdienen |
    finden Sie mir einen job | gibt es stellen in der nähe | wer sucht fahrer | welche arbeit könnte ich bekommen |
    such mir einen Job | gibt's Stellen in der Pflege hier in der Nähe | ich such was in Teilzeit in Leipzig |
    wird irgendwo ein Maurer gebraucht | was könnt ich denn mit meiner Erfahrung machen | Stellenangebote Rezeption |
    kann man auch was von daheim arbeiten | ich brauch was wo ich nicht den ganzen Tag stehen muss |
    Ausbildungsplätze als Kfz Mechatroniker, schau mal | nur vormittags, was gibt's da |
    hast du was das besser bezahlt ist als fünfzehn die Stunde | wer stellt hier grad ein |
    Projektleitung, remote, ab achtzigtausend, zeigen Sie mir was |
    ich will arbeiten, egal was, Küche, putzen, alles gut | vielleicht irgendwas mit Kindern |
    guck mal ob das Klinikum Leute sucht | höchstens zehn Kilometer weg, ich hab kein Auto |
    sind seit gestern neue dazugekommen | mal was anderes, draußen an der frischen Luft |
    brauchen die beim Lidl noch wen | ein Nebenjob am Wochenende für Schüler |
    findet man mit zweiundsechzig noch was | Lagerarbeit aber bitte keine Nachtschicht |
    was geht denn ohne Abschluss | such noch mal aber in Nürnberg |
    ich würd gern ein bisschen was dazuverdienen, Minijob oder so | welche Firmen suchen Schweißer |
    ich müsste sofort anfangen können, was ist da frei | Hotel wo man Thai oder Englisch spricht, gibt es Arbeit |
    Buchhalterin, Köln, hybrid | gibts Jobs für Heizungsbauer | gibt's Arbeit für Maler | haben Sie Stellen für mich |
    Lagerarbeit ohne Nachtschicht gesucht | Arbeit im Lager, aber keine Nachtschicht | was mit Kindern vielleicht |
    suche was in Teilzeit | Putzstelle in der Nähe | irgendwas im Büro, halbtags`,
  letter: `schreiben Sie ein anschreiben | hilfe beim bewerbungsschreiben | schreiben Sie mir ein anschreiben |
    ich brauche ein anschreiben | was ist mit dem anschreiben | helfen Sie mir beim bewerbungsschreiben |
    ein motivationsschreiben bitte | hilfst du auch beim Anschreiben oder nur beim Lebenslauf`,
  goodbye: `auf wiederhören | tschüss | das war's für heute | ich muss jetzt los | hören wir auf | bis bald |
    auf wiedersehen | legen Sie bitte auf | schluss für heute | schönen tag noch | ich bin fertig |
    machen wir schluss | ich muss weg | bis morgen | ciao | das reicht für heute | anruf beenden | das war's |
    danke tschüss | ich muss jetzt auflegen | ich muss jetzt zur arbeit | ich muss meinen sohn abholen |
    mein bus kommt, tschüss | wir können hier aufhören | danke für ihre hilfe, tschüss | ich bin für heute fertig |
    machen wir morgen weiter, tschüss | schluss jetzt | auf wiedersehen und danke | das war alles danke |
    danke, tschüss | okay danke und tschüss | das reicht jetzt | ich muss los | ich muss aufhören |
    ich habe einen termin, tschüss | lassen wir es dabei | belassen wir es für heute dabei |
    beenden Sie das gespräch | ich bin müde, hören wir auf | bis zum nächsten mal | ich melde mich wieder | pfiat di |
    super danke schönen tag noch | danke das war's dann | also dann tschüss | auf Wiederhören | leg bitte auf |
    das war's für heute, ciao | Gespräch beenden | so ich muss zur Schicht | bis morgen dann |
    ich muss die Kinder abholen | mach's gut | lassen wir's für heute, ich bin fix und fertig |
    du kannst jetzt gehen | gute Nacht | ich jetzt Schluss machen | mein Akku ist gleich leer, also tschau |
    wir sind fertig, wiedersehen | ich leg jetzt auf | am Wochenende meld ich mich wieder | Verbindung trennen. |
    schönen Feierabend | heute mag ich nicht mehr reden | schalt dich aus | da kommt mein Bus, ich bin weg |
    mehr brauch ich nicht, schönen Tag noch | das wars, vielen Dank und tschüss | das war's, danke, tschüss |
    das wars für heute | das war's dann | das wars dann für heute | so, das war alles, auf Wiederhören | Wiederhören |
    Wiederhörn | danke und tschüss | vielen Dank und tschüss | ade | tschau | bis dann | bis demnächst | ich leg auf |
    ich hör jetzt auf | ich mach Feierabend | ich muss jetzt weg | servus dann, bis bald | schönen Abend noch |
    machen Sie's gut | vielen Dank, das war alles | das war alles | danke, das war alles | das war alles für heute`,
  show: `mach meinen Lebenslauf auf | machen Sie mal den Lebenslauf auf | mach ihn mal auf | kannst du die Bewerbung aufmachen |
    zeigen Sie mir meinen lebenslauf | lebenslauf öffnen | kann ich meinen lebenslauf sehen |
    öffnen Sie den englischen | ich möchte den entwurf sehen | wie sieht mein lebenslauf jetzt aus |
    holen Sie den lebenslauf auf den bildschirm | zeig mal den lebenslauf |
    ich will mir das ansehen | lebenslauf zeigen | öffnen Sie meinen [englischen] lebenslauf |
    zeigen Sie mir den [für personaler] | ich würde gern erst meinen lebenslauf sehen |
    kann ich den lebenslauf mal sehen | machen Sie mal den lebenslauf auf |
    ich möchte zuerst meinen lebenslauf ansehen | können wir den lebenslauf zusammen anschauen |
    zeigen Sie meinen lebenslauf | kann ich ihn sehen | zeigen Sie mal | ich möchte den lebenslauf sehen |
    erst will ich den lebenslauf sehen | wie schaut der lebenslauf jetzt aus | lebenslauf bitte öffnen |
    machen Sie den lebenslauf auf | zeig mir dann meinen lebenslauf | dann zeig mir meinen lebenslauf |
    zeig mal meinen lebenslauf | zeig mir bitte den lebenslauf | lass mal den lebenslauf sehen |
    kannst du mir den lebenslauf zeigen | zeig mir meinen Lebenslauf | ich möchte den Lebenslauf anschauen |
    tu den Lebenslauf mal drauf damit meine Tochter gucken kann`,
  showDraft: `den entwurf zeigen | zeigen Sie den nochmal | holen Sie den entwurf wieder her | den entwurf nochmal zeigen |
    die vorschau bitte | entwurf öffnen | den entwurf wieder auf den bildschirm | zeig mal was du draus gemacht hast |
    zeigen Sie was Sie daraus gemacht haben | kann ich das auf dem Bildschirm sehen | Vorschau anzeigen |
    wie sieht das gedruckt aus, zeig mal`,
  write: `erst mal auf {Deutsch/Englisch} bitte | {auf Deutsch/auf Englisch} zuerst, {Englisch/das andere} später |
    schreiben Sie mir einen lebenslauf | machen Sie einen neuen lebenslauf | lebenslauf erstellen |
    schreiben Sie den lebenslauf auf englisch | schreiben Sie meinen lebenslauf mit den antworten neu |
    ich brauche einen neuen lebenslauf | bringen Sie meinen lebenslauf auf den neuesten stand |
    einen lebenslauf aus meinen angaben machen | schreiben Sie mir einen [schön gestalteten] lebenslauf |
    ein lebenslauf [für bewerbungssysteme] bitte | können Sie mir einen lebenslauf machen |
    bitte einen lebenslauf schreiben | erstellen Sie mir einen lebenslauf`,
  rewriteAll: `schreiben Sie meine lebensläufe mit den antworten neu | alle lebensläufe neu schreiben |
    nehmen Sie meine antworten in die lebensläufe auf | nach dem gespräch bitte alle lebensläufe neu schreiben |
    kommen meine antworten in die lebensläufe`,
  saveDraft: `entwurf speichern | speichern Sie den lebenslauf | diese fassung behalten | lebenslauf so speichern |
    der lebenslauf gefällt mir, speichern | ich möchte den entwurf behalten | die änderungen am lebenslauf sichern |
    speichern Sie die neue fassung | speichern | speichern Sie das | speichern Sie es | speichern Sie ihn |
    das so speichern | okay speichern | den lebenslauf bitte speichern | der ist gut so, speichern |
    so kann der lebenslauf bleiben, speichern | sichern Sie den entwurf | speichern Sie den | lebenslauf speichern |
    speichern Sie jetzt | die version behalten | okay, speichern Sie den lebenslauf | sieht gut aus, speichern |
    speicher das | bitte sichern | die Fassung behalten wir | kommt so in den Lebenslauf |
    nicht dass das verloren geht, heb's auf | notier dir das | schreib's rein | Änderungen speichern. |
    ich will das behalten was wir grad gemacht haben | leg das ab | merk dir das für die Bewerbung |
    ist das schon gespeichert, sonst mach das bitte | abspeichern | tu das mal da rein |
    halten Sie das bitte so fest`,
  undo: `rückgängig | machen Sie das rückgängig | nehmen Sie das zurück | die letzte änderung zurücknehmen |
    das war vorher besser | wie es vorher war | stellen Sie das alte wieder her | zurück zur alten fassung |
    änderung zurück | doch lieber wie vorher | rückgängig machen | das bitte zurück | ups nein wieder rein damit |
    nein das wollte ich nicht ändern | machen Sie das wieder wie vorher | das alte war besser |
    der satz soll doch drin bleiben | zurücknehmen bitte | das war ein fehler, zurück | nein, rückgängig |
    das wieder zurück | bitte wieder ändern | das alte gefiel mir besser | vorher war es besser |
    machen Sie die letzte änderung rückgängig | mach das wieder wie vorher | zurück | das alte war schöner |
    nee nimm das wieder raus | ups das wollt ich nicht | die letzte Änderung zurücknehmen bitte |
    hol den gelöschten Satz wieder her | vergiss was ich gesagt hab und stell's zurück |
    das war ein Versehen, wiederherstellen | ich will meine alte Zusammenfassung wiederhaben | einen Schritt zurück |
    strg z | vorher war's besser | Letzten Schritt widerrufen. | oh Gott wo ist mein Text, ich will den wieder |
    verwirf das eben | so wie heute früh soll es wieder sein | doch nicht kürzen, lass es wie es war |
    bitte alte Text zurück`,
  redo: `wiederherstellen | die änderung doch wieder rein | doch die neue fassung | doch wieder so |
    die änderung nochmal machen | wiederholen Sie die änderung | doch die änderung behalten`,
  original: `zurück zum original | das original wiederherstellen | alles wieder wie am anfang | alle änderungen verwerfen |
    die erste fassung bitte zurück`,
  hide: `entwurf schließen | schließen Sie den lebenslauf | machen Sie das wieder zu | weg vom bildschirm damit |
    blenden Sie das aus | ich habe genug gesehen, machen Sie ihn zu`,
  hideDesigns: `die designs schließen | designs schließen | vorlagen zumachen | die auswahl der designs schließen |
    keine designs mehr`,
  download: `als pdf herunterladen | ich brauche das als datei | kann ich den lebenslauf runterladen | geben Sie mir das pdf |
    ich will den lebenslauf ausdrucken | lebenslauf exportieren | die pdf bitte | als pdf bitte |
    ich möchte ihn ausdrucken | geben Sie mir die datei | laden Sie die pdf herunter | ich hätte gern die pdf`,
  shorter: `der Text {oben/da} ist {mir zu lang/viel zu lang}, {kürzen Sie den/machen Sie ihn kürzer} | das ist {ein bisschen/etwas} lang |
    machen Sie es kürzer | machen Sie meine [zusammenfassung] kürzer | das [profil] kürzen | das ist zu lang |
    die [zusammenfassung] ist zu lang | kürzen Sie den satz über [die nachtschicht] | der [erste] satz ist zu lang |
    es muss auf eine seite passen | können Sie den [zweiten] punkt kürzen | etwas kürzer bitte |
    fassen Sie sich beim [profil] kürzer | kürzer | zusammenfassung kürzen | kürzen |
    können Sie das etwas kürzer machen | die zeile kürzer | das profil ist zu lang |
    es ist mehr als eine seite, kürzen Sie es | der ist ja viel zu lang | das ist mir zu lang | viel zu lang |
    mach die Zusammenfassung kürzer | das ist viel zu lang, das liest doch kein Mensch | alles auf eine Seite |
    zwei Sätze reichen für das Profil`,
  stronger: `das [profil] stärker machen | das klingt schwach | lassen Sie die [zusammenfassung] besser klingen |
    den satz über [den verkauf] überzeugender | machen Sie das [profil] besser | das darf selbstbewusster klingen |
    können Sie die [erste] zeile verbessern | es soll selbstbewusster klingen |
    das mit der Teamfähigkeit ist so langweilig, mach da was | aus dem Absatz was Knackigeres machen bitte`,
  plainer: `das {ist/klingt} {schön, aber ein bisschen steif/mir zu geschwollen/zu förmlich}, {ich bin eher locker/so rede ich nicht} |
    einfacher formulieren | sagen Sie das in einfachen worten | die [zusammenfassung] ist zu kompliziert |
    weniger geschwollen bitte | das [profil] schlichter | machen Sie das einfacher |
    das klingt zu geschwollen, schreib's so wie ich rede |
    bisschen bescheidener bitte, ich klinge ja wie ein Angeber |
    schreib das mit der Baustelle so dass es auch ein Laie kapiert | einfacher bitte | weniger hochgestochen |
    nicht so geschwollen | einfacher formulieren bitte | sag das normaler`,
  fix: `korrigieren Sie die rechtschreibung | da ist ein tippfehler im [profil] | fehler korrigieren |
    prüfen Sie die grammatik | in der zeile über [schulungen] ist ein schreibfehler |
    können Sie die fehler im lebenslauf verbessern | bitte meine Fehler korrigieren, ich schreibe schlecht |
    bei Edeka ist ein Tippfehler`,
  reword: `formulieren Sie das um | den [ersten] satz anders formulieren | schreiben Sie den satz über [die bäckerei] neu |
    den abschnitt [berufserfahrung] neu schreiben | das klingt komisch, schreiben Sie es anders |
    sagen Sie das anders | der satz gefällt mir nicht, bitte umformulieren | das klingt hölzern |
    der Anfang dürfte ruhig freundlicher sein | der erste Satz gefällt mir nicht | geht das etwas förmlicher |
    gib mir mal eine andere Variante vom Einstieg`,
  compose: `schreiben Sie ein neues [profil] | ich brauche eine [zusammenfassung] | eine neue [überschrift] bitte |
    schreiben Sie mir eine [zusammenfassung] | fügen Sie ein [profil] hinzu |
    können Sie eine [einleitung] für den lebenslauf schreiben`,
  remove: `und {dynamisch/belastbar/zuverlässig} raus, {das schreibt jeder/das sagt doch keiner} |
    das Wort {dynamisch/motiviert} raus | nehmen Sie "{dynamisch/zuverlässig}" raus |
    ohne den teil mit meinem chef | löschen Sie die zeile über [schach] | den satz mit [dem rücken] rausnehmen |
    die [letzte] zeile löschen | den abschnitt [hobbys] löschen | nehmen Sie das raus |
    streichen Sie den [dritten] punkt | der satz über [meinen chef] muss weg | das mit [der bundeswehr] bitte raus |
    entfernen Sie den abschnitt [referenzen] | die zeile mit [der schule] weglassen | ohne den letzten satz |
    das mit meinem chef lassen Sie weg | die zeile raus | löschen Sie die zeile | das raus |
    den letzten satz löschen | den satz über [hunde] raus | können Sie [mein alter] rausnehmen | [hobbys] löschen |
    [die bundeswehr] will ich da nicht drin haben | Hobbys weg | streich den letzten Satz |
    das Jahr wo ich krank war lässt du weg | die Grundschule braucht keiner mehr, ich bin dreiundfünfzig |
    das Türkische lassen Sie lieber weg | Hobbys raus | die Hobbys raus | den letzten Satz raus`,
  replace: `ändern Sie [vier leute] in [fünf leute] | ersetzen Sie im lebenslauf [leiter] durch [teamleiter] |
    ändern Sie die überschrift in [pflegefachkraft] | im lebenslauf soll [Bremen] statt [Hamburg] stehen |
    aus [2019] bitte [2018] machen im lebenslauf | korrigieren Sie [Maier] zu [Mayer] |
    statt leiter bitte teamleiter | statt Kellnerin lieber Servicekraft |
    Teamleiter heißt das, nicht Gruppenführer, änder das | nicht ich habe geholfen gehabt, sondern ich half`,
  edit: `neue adresse: Hauptstraße 3 | ich habe eine neue handynummer | neue anschrift | meine letzte stelle nach oben | meine neue telefonnummer eintragen | die reihenfolge der stellen ändern |
    übersetzen Sie den lebenslauf | eine kenntnis hinzufügen | die neue adresse rein | einen abschnitt für kurse |
    meine zertifikate sollen auch rein | den namen fett | die ausbildung weiter nach oben |
    das Wort leidenschaftlich muss raus | die Pflegestelle soll ganz nach oben |
    schreib noch rein dass ich Polnisch kann | mein Nachname hat zwei t | beim Lager bitte Stichpunkte |
    ich hab eine neue Handynummer, hinten vier vier sieben | mein Alter soll da nirgends stehen |
    bitte mit Sie formulieren | könnten Sie den Staplerschein noch aufnehmen |
    tausch mal die zweite und die dritte Stelle | Ersetze „zuständig für“ durch aktive Verben. |
    ein Satz zu unserer Auszeichnung wär noch schön | ich bin umgezogen, jetzt Mühlweg zwölf |
    übersetz das Ganze ins Englische | bei der Lücke neunzehn schreibst du Kindererziehung |
    mehr vom Kochen, weniger vom Spülen | überall noch die Jahreszahlen dazu |
    die Überschrift ist doof, nenn's Berufserfahrung | das Altenheim gehört vor die Klinik | da müssen Zahlen rein |
    pass das auf die Stelle am Flughafen an | die zwei Putzstellen kannst du zusammenfassen | Foto raus |
    bei Kenntnisse noch Photoshop | mein Ehrenamt hätt ich auch gern drin |
    die Berufsbezeichnung muss wie im Vertrag sein, Pflegefachfrau | den Namen größer | die Überschrift fett |
    meinen Namen bitte fett | die Adresse hat sich geändert | neue Telefonnummer eintragen |
    die zweite Stelle nach oben | Führerschein noch dazu in den Lebenslauf | alles ins Englische übersetzen`,
  design: `zeigen Sie mir andere designs | ich möchte ein anderes layout | gibt es etwas moderneres | andere vorlage |
    geht das auch in blau | das sieht nicht gut aus | größere schrift bitte | zeigen Sie die designs |
    nehmen Sie das design [fjord] | die vorlage [blaupause] bitte | welche designs gibt es |
    ich will ein anderes aussehen | machen Sie ihn moderner | haben Sie was mit foto | ein anderes design |
    das [klassische] design bitte | kann der schöner aussehen`,
  spacing: `ränder schmaler | mehr abstand zwischen den zeilen | die ränder breiter | die ränder kleiner machen |
    weniger platz zwischen den abschnitten | größere abstände zwischen den abschnitten | die zeilen stehen zu eng |
    schmalere ränder bitte | mehr zeilenabstand | das sieht gedrängt aus`,
  read: `{ja/bitte}, lesen Sie {es mir/mir das/mir den} {vor/mal vor}, {ich hab keine Brille da/ich seh das so schlecht/meine Brille liegt im Auto} |
    lesen Sie mir den entwurf vor | lesen Sie mir meinen lebenslauf vor | was steht in meinem lebenslauf |
    welche abschnitte hat er | vorlesen bitte | was steht da drin | lesen Sie mir die [zusammenfassung] vor |
    die [letzte] zeile vorlesen | was steht im [profil] | lesen Sie den teil über [die küche] vor | lies mal vor |
    können Sie mir das Profil vorlesen | ich hab keine Brille auf, lies du | lass hören |
    einmal alles von vorn vorlesen | wie klingt das mit der Bäckerei jetzt | sag mir was du geschrieben hast |
    nur den letzten Absatz laut bitte | was hast du bis jetzt von mir aufgeschrieben |
    Bitte die Kenntnisse vorlesen. | na dann trag mal vor | kannst du den Text sprechen, ich koch nebenher |
    was steht unter Ausbildung | bitte du lesen, ich hören`,
  book: `ich möchte einen termin am dienstag | können wir morgen um zehn nochmal reden | buchen Sie einen termin |
    machen wir einen termin für nächste woche | tragen Sie mich für montag um neun ein |
    können Sie mich am donnerstag anrufen | lassen Sie uns am freitag sprechen | einen termin vereinbaren |
    rufen Sie mich morgen nachmittag an | reservieren Sie mir eine zeit | mittwoch um drei würde passen |
    buchen Sie einen termin am [dienstag um drei] | können wir uns [donnerstag um halb drei] treffen |
    [freitag vormittag] hätte ich zeit | ginge [montag um neun] |
    ich möchte [morgen nachmittag] nochmal mit Ihnen reden | buchen Sie den | buchen Sie das | den nehme ich |
    einen termin [am fünften um zehn] | wie wäre es mit [mittwoch um vier] | dann eben [montag] |
    machen Sie mir einen termin für [donnerstagnachmittag] | sprechen wir uns [nächsten freitag um zwölf] |
    können wir uns [am montag] treffen | können wir [morgen um neun] sprechen | reden wir [am freitag] nochmal |
    ich möchte einen termin buchen | einen termin bitte für [dienstag] | ich hätte gern einen termin |
    tragen Sie mich [donnerstag um zwei] ein | noch ein termin [nächste woche] | geht [freitag um halb elf] |
    wie wäre [donnerstag] | sagen wir [montag um drei] | [dienstag] wäre gut | machen wir [am zehnten] einen termin |
    können wir [in zwei tagen] nochmal reden | ich brauch einen Termin |
    kann ich morgen um zehn mit einem echten Menschen reden | Dienstagnachmittag hätt ich gern ein Gespräch |
    ist Freitag halb vier noch was frei | trag mich für dreiviertel neun ein |
    irgendwann nach der Schicht, um zwei hab ich aus | nächste Woche mal | geht der vierzehnte Mai |
    kann mich heut Abend so gegen sieben jemand anrufen | Donnerstag 16:30 Uhr passt. |
    so bald wie möglich einen Beratungstermin bitte | gleich Montag früh | buch mir ein Telefonat zwölf Uhr mittags |
    nicht morgen, übermorgen, vormittags | wenn die Kinder in der Schule sind, also zwischen neun und zwölf |
    Mittwoch in einer Woche um elf | kann ich am dritten vorbeikommen | in einer halben Stunde, geht das |
    Samstag so um fünf rum | ich möchte sprechen mit jemand wegen meine Papiere, morgen gut |
    Vereinbaren Sie 30 Minuten am 2.6. um 14 Uhr. | wie wär's heute Abend |
    nächsten Donnerstag zwanzig nach vier wenn's recht ist | noch vor Monatsende will ich mit dem Coach reden |
    mir passt's in der Mittagspause am besten, Tag egal | sagen wir Mittwoch, äh nee Donnerstag um eins |
    am Freitag ist mein Vorstellungsgespräch, vorher müsst ich wen sprechen | mach was aus für nach Ostern |
    so früh wie's geht, ich bin eh um fünf wach | zehn vor sechs heute |
    den Achtuhrtermin am Montag nehm ich | viertel drei am Mittwoch | in vierzehn Tagen, selbe Uhrzeit wie jetzt |
    montags oder dienstags, nur nie vor zehn |
    ich würd den Lebenslauf gern mit einem Berater durchgehen, ginge Sonntag |
    der letzte Freitag im Juni, neun Uhr dreißig | könnten Sie mich um fünfzehn Uhr noch reinschieben |
    in einer Stunde wär ideal | reservier mir den Vormittag vom einundzwanzigsten | Termin Dienstag 10 Uhr |
    Termin am Montag um neun | Termin Freitag 14 Uhr bitte | einen Termin am Mittwoch bitte |
    in vierzehn Tagen um dieselbe Zeit | in zwei Wochen gleiche Uhrzeit | nächste Woche gleiche Zeit`,
  move: `verschieben Sie meinen termin auf mittwoch | geht es eine stunde später |
    am dienstag kann ich nicht, geht donnerstag | termin verlegen | können wir uns früher treffen |
    den termin auf freitag ändern | mir ist am montag was dazwischengekommen, anderer tag bitte |
    termin um eine woche verschieben | den termin vorziehen | verlegen Sie unseren termin auf [freitag um zehn] |
    können wir den termin verschieben | ich schaffe es nicht zu unserem termin, geht es [an einem anderen tag] |
    den termin eine stunde nach hinten | können wir statt dessen [am donnerstag] reden | ich muss umbuchen |
    können wir das auf [freitag] verschieben | ich muss meinen termin verschieben | geht das [eine stunde später] |
    legen Sie den termin auf [nächsten montag] | mir ist was dazwischengekommen, können wir den termin ändern |
    der termin [am donnerstag] muss später sein | geht's auch eine Stunde später |
    verschieb meinen Termin auf Freitag | ich brauch eine andere Uhrzeit | das Telefonat lieber erst nächste Woche |
    Dienstag klappt nicht mehr, wie sieht's Mittwoch aus | könnt ich schon um neun kommen statt um elf |
    Termin verlegen bitte | die haben meinen Dienst getauscht, können wir nachmittags machen |
    tausch den Montag gegen einen Donnerstag | ich verspäte mich, fangen wir viertel nach an |
    leg das auf den achtzehnten, Uhrzeit bleibt | lässt sich das vorziehen |
    erst nach meinem Urlaub, schieb das so lang | bitte Termin ändern, nicht zwei, vier Uhr |
    da hab ich Zahnarzt, such mir für das Gespräch was anderes | doch lieber Mittwoch | lieber Mittwoch`,
  cancel: `sagen Sie meinen termin ab | ich brauche den termin nicht mehr | termin absagen | termin stornieren |
    am freitag kann ich nicht kommen, bitte absagen | termin löschen | den termin morgen streichen |
    ich muss unser treffen absagen | sagen Sie den termin ab | ich muss absagen | ich muss den termin leider absagen |
    den termin [am donnerstag] bitte streichen | den termin brauche ich nicht | löschen Sie den termin |
    das treffen fällt aus | stornieren Sie unseren termin | den termin absagen bitte |
    bitte sagen Sie meinen termin ab | ich muss leider absagen | ich kann nicht kommen, bitte absagen |
    ich will den termin nicht mehr | sag den Termin ab | ich kann am Donnerstag nicht | morgen komm ich nicht |
    das Gespräch fällt aus | den Anruf brauch ich nicht mehr | die Kleine ist krank, ich muss absagen |
    lösch den Montag um zehn | richten Sie bitte aus dass ich nicht komme |
    ich hab schon eine Stelle, der Termin hat sich erledigt | Freitag wird leider doch nix, streichen |
    nehmen Sie mich für drei Uhr von der Liste | kann man für heute noch stornieren |
    Bitte beide Termine diese Woche absagen. | da hab ich mich verklickt, den Termin wollt ich gar nicht, weg damit |
    kein Termin, ich nicht kommen`,
  times: `wann haben Sie zeit | welche zeiten haben Sie am montag | haben Sie morgen zeit | wann geht es bei Ihnen |
    ist am nachmittag was frei | welche tage gehen | wann könnten wir reden | was ist nächste woche noch frei |
    wann sind Sie [am dienstag] frei | welche zeiten sind frei | was geht [am freitag] |
    haben Sie [nächste woche] zeit | gibt es [vormittags] freie zeiten | wann passt es Ihnen |
    wann können wir uns treffen | wann hätten Sie zeit | welcher tag passt Ihnen | geht es [am freitag] |
    haben Sie [nachmittags] was frei`,
  meetings: `wann ist mein termin | habe ich einen termin | welche termine habe ich | wann sprechen wir uns wieder |
    um wie viel uhr war unser termin | ist der termin morgen oder freitag | wann ist unser nächster termin |
    habe ich was mit Ihnen ausgemacht | um wie viel uhr ist mein termin | zeigen Sie meine termine |
    ist schon ein termin gebucht | mach mal den Kalender auf | ich würd gern meine Termine sehen |
    bitte zeigen Kalender`,
  score: `wie viele punkte hat mein lebenslauf | wie gut ist mein lebenslauf | was hat die prüfung ergeben |
    ist mein lebenslauf besser geworden | was soll ich verbessern | was stimmt an meinem lebenslauf nicht |
    wie ist mein wert | was sagt der check | wie viele punkte habe ich | kommt mein lebenslauf durch die software |
    wie gut ist mein lebenslauf denn | wie war das ergebnis vom check | sagen Sie mir meinen Wert |
    wie hat mein Lebenslauf abgeschnitten`,
  aboutMe: `was wissen Sie über mich | was habe ich bestätigt | lesen Sie mir meine nachweise vor |
    welche angaben haben Sie von mir | was haben Sie alles über mich gespeichert`,
  search: `was habe ich über meine letzte stelle gesagt | haben Sie etwas zu excel |
    suchen Sie was ich zum verkauf geschrieben habe | habe ich den führerschein erwähnt |
    lesen Sie mir meine antwort zum team vor | was steht in meinen unterlagen über die ausbildung |
    suchen Sie nach [lager] | was habe ich über [excel] gesagt | haben Sie was über [meine zeit in Köln] |
    wo erwähne ich [erste hilfe] | habe ich Ihnen von [der ausbildung] erzählt | schauen Sie nach [stapler] |
    was habe ich zum [verkauf] geschrieben | steht irgendwo was über [schulungen] |
    finden Sie [kundendienst] in meinen unterlagen | habe ich den Führerschein irgendwo erwähnt |
    steht da was von Excel | hab ich Polnisch angegeben | wo steht das mit dem Praktikum`,
  resumes: `welche lebensläufe habe ich | wie viele lebensläufe gibt es | ist mein lebenslauf schon fertig |
    sind die lebensläufe fertig | welche lebensläufe sind gespeichert`,
  documents: `zeigen Sie mir meine dokumente | öffnen Sie meine unterlagen | wo sind meine dateien |
    wo finde ich meine unterlagen | alle dokumente zeigen | wo seh ich meine Bewerbungen |
    schauen wir mal ins Anschreiben rein | wie komm ich zu meinen Unterlagen | bring mich zu den Briefen`,
  account: `öffnen Sie meine einstellungen | mein konto zeigen | ich will mein passwort ändern |
    wo kann ich meine e-mail-adresse ändern | wo sind die einstellungen | wie ändere ich die sprache |
    Einstellungen öffnen | da wo man das Passwort ändert, da will ich hin | Konto öffnen.`,
  tailored: `zeigen Sie den angepassten lebenslauf für [nordwind] | meine angepassten lebensläufe öffnen |
    den lebenslauf den Sie für [das krankenhaus] angepasst haben | welche angepassten lebensläufe gibt es`,
  mail: `schicken Sie mir das per mail | schreiben Sie mir eine e-mail | mailen Sie mir eine zusammenfassung |
    das bitte als mail an mich | schicken Sie mir [die offenen fragen] |
    schreiben Sie mir eine mail mit [einer zusammenfassung] | mailen Sie mir [meine antworten] |
    [das] bitte per e-mail | schicken Sie mir [was wir besprochen haben] per mail`,
  screen: `was ist auf meinem bildschirm | was sehen Sie auf meinem bildschirm | was ist das für eine seite |
    sehen Sie meinen bildschirm | schauen Sie mal auf den bildschirm`,
  press: `drücken Sie auf [weiter] | klicken Sie auf [fortfahren] | den knopf [hochladen] drücken |
    klicken Sie für mich [speichern] | tippen Sie auf [anmelden]`,
  assist: `helfen Sie mir beim [nächsten schritt] | helfen Sie mir beim [ausfüllen] |
    können Sie [das hochladen] für mich machen | zeigen Sie mir wie man [eine datei hochlädt] |
    machen Sie [diese seite] für mich | geh zu den Jobs | zurück zur Startseite |
    die Seite mit den Nachrichten bitte | ganz an den Anfang | meine Profilseite | wechsel zum Bewerbungstraining |
    hol die gemerkten Stellen her | blend die Liste noch mal ein | eine Seite zurück | Stellenseite bitte |
    wo ist mein Foto, mach das auf | spring zu den Kenntnissen | ich find das Menü nicht, kannst du's aufmachen |
    nächste Seite | blenden Sie die Liste wieder ein | klappen Sie das mal auf | holen Sie die Liste noch mal her`,
};
