// What people say to her, by what they want with it. Of "{a van/a bus}" each choice stands in one sentence at least.
export const german = {
  elsewhere: `
    {ich hab/ich habe/i hob/ich han} {ein Vorstellungsgespräch/einen Schnuppertag/Probearbeiten/ein Gespräch} {bei Frau Kranz/beim Bäcker/in der Kita} {am Montag um zehn/am 12. um halb vier/nächsten Donnerstag} |
    {trag/schreib/notier} {das/den Termin} {bitte /mal /}{ein/auf/in den Kalender}, {sonst vergess ich's/danke/} |
    {kannst du/können Sie} {mir das aufschreiben/den Termin notieren/mich daran erinnern} |
    {nein, /}nicht mit {dir/Ihnen}, mit {dem Chef/Frau Kranz/der Firma} |
    ich {will/möchte} keinen Termin mit {dir/Ihnen}, {der ist beim Arbeitgeber/ich geh zum Meister} |
    der {Meister/Chef/Herr Yildiz} will mich {Dienstag um zwei/am neunten/Freitag früh} {sehen/sprechen}, {halt das fest/schreib das auf} |
    haben Sie {mein Gespräch/den Termin dort} {notiert/eingetragen} |
    {verschieb/änder} den Termin {bei denen/in der Praxis} auf {drei/Viertel nach vier} |
    {das muss irgendwo stehen/merk dir das}, {ich soll am Mittwoch hin/Montag um acht fang ich zur Probe an} |
    {am Zyschtig/am Mittwuch/am Pfinztag} {muess i/muass i} {zum Chef/zu de Frau Moser} {, schriib das uf/, schreib des auf/} |
    {das Telefonat/der Videocall} ist mit {der Personalabteilung/der Vermittlerin}, nicht mit Odalie |
    {Probetag/Vorstellungsgespräch} {am 7. um neun/nächste Woche Dienstag}, {bitte vormerken/trag ein}`,
  law: `wie {lang/lange} ist {meine/mini/mei} {Kündigungsfrist/Kündigungsfrischt/Probezeit} |
    muss ich {dem Chef/der Chefin} {sagen, wofür ich frei brauche/vom Gespräch erzählen/Bescheid geben} |
    {darf der/dürfen die} {mich kündigen/mir den Urlaub streichen/mich sonntags einteilen} |
    {steht mir/krieg ich} {Urlaubsgeld/Krankengeld/eine Abfindung/Arbeitslosengeld} {zu/} |
    ist das {erlaubt/legal}, {zwei Jobs/so wenig zu zahlen} |
    im Vertrag steht {gesetzliche Frist/nichts von Überstunden}, was heißt das |
    wie viel {Steuern/netto} {zahl ich/bleibt mir} |
    brauch ich {einen Krankenschein/eine Arbeitserlaubnis/einen Anwalt} |
    soll ich {kündigen/dort bleiben/zuerst kündigen} | welche {Stelle/Firma} würdest du nehmen |
    ist das {eine gute Firma/ein guter Arbeitgeber} |
    {mein Rücken/das Knie} tut weh, {soll ich zum Arzt/darf ich heben} | wie hoch ist der Mindestlohn |
    bis wann muss ich {kündigen/Bescheid sagen} | muss der Probetag bezahlt werden |
    {wie lange/wann} muss ich {vorher/spätestens} {kündigen/Bescheid geben} |
    darf ich {Überstunden ablehnen/während der Probezeit gehen} |
    {kann/darf} {der Chef/die Firma} mich {einfach so/von heute auf morgen} {rausschmeißen/rauswerfen/kündigen}`,
  missing: `{wo ist/wo bleibt} {der Rest/was ich erzählt habe/meine alte Stelle} |
    {was ich erzählt habe/die Hälfte/das mit den Azubis} {steht nicht drin/fehlt/ist nicht dabei} |
    warum {ist er so kurz/steht da fast nichts/fehlt die Werkstatt} |
    da steht {ja nichts/kein Wort} von {meiner Arbeit/den Maschinen} |
    du hast {die Hälfte/den Meisterbrief} {vergessen/weggelassen} | ich hab doch {so viel/von den Kunden} erzählt |
    der ist ja fast leer | {da steht nichts/es fehlt was} {über meinen Meister/von den Kursen/vom Stapler} |
    {warum/wieso} {fehlt/steht} {der Preis/meine letzte Stelle} {nicht drin/da nicht/}`,
  answer: `ich bin Maurer | ich bin gelernte Köchin | ich bin Busfahrer | ich bin Verkäuferin im Supermarkt |
    ich bin Elektriker | ich bin Krankenschwester | ich bin Erzieherin in einer Kita | ich bin Tischler von Beruf |
    ich bin Bäcker | ich bin Sekretärin | ich habe ein team von fünf leuten geleitet | etwa dreißig prozent |
    wir haben die wartezeit halbiert | ich habe jeden tag mit excel und word gearbeitet | das war zweitausendneunzehn |
    vier | niemand, ich war allein | ich habe neue kollegen eingearbeitet |
    ich war für die kasse und die bestellungen verantwortlich | von märz bis oktober |
    ungefähr zweihundert kunden in der woche | wir haben mehr verkauft als im jahr davor |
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
    die kunden mussten weniger warten | der chef war sehr zufrieden | daraus wurde nichts weil die firma zugemacht hat |
    wir haben drei neue kunden gewonnen | genau weiß ich es nicht aber so um die vierzig |
    schwer zu sagen aber vielleicht fünfzehn prozent | mit photoshop und ein bisschen illustrator | meistens python |
    in einer werkstatt im norden der stadt | bei einer bäckerei namens Müller | das war ein kleiner familienbetrieb |
    in teilzeit | als lehrling | da habe ich ein praktikum gemacht | ich habe einen bachelor in wirtschaft |
    ich habe die prüfung mit gut bestanden | muttersprache | das spreche ich zu hause |
    gut genug um mit kunden zu reden | ich lese ständig englische anleitungen |
    ich habe mit den lieferanten gesprochen | ich habe dafür gesorgt dass alles pünktlich war |
    ich habe den dienstplan geschrieben | ich habe den chef vertreten |
    ich hatte die verantwortung für die spätschicht | ich habe mich um schwierige kunden gekümmert |
    ich habe die rechner für neue leute eingerichtet | pakete gepackt | ich habe gäste bedient und kassiert |
    ich habe jeden monat den bestand gezählt | ich habe den neuen gezeigt wie es geht |
    mails beantwortet und angebote geschrieben | blutdruck gemessen und medikamente ausgegeben |
    ich habe fliesen gelegt und wände verputzt | ich habe zwei kinder betreut | ich habe die kosten für papier gesenkt |
    ich habe das programm getestet bevor es zum kunden ging |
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
    ich hatte ein budget von zwei millionen | mit word excel und einem buchungssystem | das mache ich seit acht jahren |
    ungefähr die hälfte | nur im sommer | auch am wochenende | ich musste verärgerte kunden beruhigen |
    ich habe neuen kollegen die kasse erklärt | das projekt war zwei wochen früher fertig |
    jeden morgen hatten wir eine besprechung mit den pflegekräften |
    ich habe den laden morgens aufgemacht und abends abgeschlossen | ich habe plakate entworfen |
    ein team von neun leuten | ich war kassiererin und später stellvertretende filialleiterin |
    seitdem keine beschwerden mehr | ja das habe ich jede woche gemacht | ich habe zimmer gebucht und storniert |
    ich habe die tourenplanung gemacht | neunhundert gäste am tag | und abends an der bar geholfen |
    und auch noch die bestellungen gemacht | und am wochenende die kasse | dazu noch zwei aushilfen |
    vormittags küche, nachmittags service | danach ging alles schneller | es wurde besser |
    was besser wurde war die stimmung | was ich gemacht habe war die planung | das erste projekt war früher fertig |
    die besprechungen wurden kürzer | schwer zu sagen, vielleicht hundert | ich schätze mal sechzig |
    so um die zwanzig | mal mehr mal weniger, im schnitt dreißig | meistens nachts | halbtags | seit letztem frühjahr |
    bis corona | von achtundneunzig bis zweitausendvier | das mache ich heute noch | immer dasselbe team |
    nur mein bruder und ich | die ganze abteilung, gut dreißig leute | daheim war ich krankenschwester |
    pizza ausgefahren | lkw gefahren, fernverkehr | seit sechs jahren mache ich nägel | ich war am telefon |
    die buchhaltung gemacht | die theke geführt | pferde versorgt und den stall gemacht |
    kindern schwimmen beigebracht | rechner repariert | briefe für den chef geschrieben |
    deshalb haben wir das zertifikat bekommen | dafür gab es eine prämie | das hat uns eine stelle gespart |
    weniger abfall und weniger überstunden | danach hat sich keiner mehr beschwert | etwa ein drittel weniger |
    von zwei tagen auf einen halben | wir waren nie mehr zu spät | alles war pünktlich |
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
    das war im sommer zweitausendzwölf | im märz angefangen und im oktober aufgehört | deutsch ist meine muttersprache |
    englisch geht so | im jahr darauf haben wir es nochmal gemacht | wieder war ich für die nachtschicht zuständig |
    ich habe konten für kunden eröffnet | um sechs habe ich den laden geöffnet | ich habe die kasse abgeschlossen |
    besucher durch die fabrik geführt | ich habe den lehrlingen gezeigt wie man das messer hält |
    lebensläufe für leute im jobcenter geschrieben | ich habe die anleitung für die maschine geschrieben |
    zweitausend euro im monat gespart | alte dateien gelöscht und das archiv sortiert | reifen und öl gewechselt |
    jeden tag die betten gemacht | etiketten und speisekarten gedruckt |
    jeden abend die daten heruntergeladen und geprüft | kunden beim anprobieren geholfen |
    fragen von touristen beantwortet | flüge und hotels für die chefs gebucht | termine für drei direktoren gemacht |
    falsche bestellungen storniert | möbel getragen | nach einem jahr wurde ich teamleiter |
    das logo und die speisekarte entworfen | verlorene pakete gesucht | patienten angerufen und an termine erinnert |
    gekellnert | bis zu zehn tische bedient | rechnungen per mail verschickt | zähler abgelesen |
    vor weihnachten waren wir fertig | wir haben das jahr mit gewinn beendet |
    den müll rausgebracht und den hof gekehrt | um beschwerden habe ich mich gekümmert |
    ich habe übernommen als sie krank war | gerüste aufgebaut | nachts die runden gemacht |
    kürzere touren für die fahrer | kürzere wartezeiten für alle | weniger besprechungen und bessere pläne |
    bessere bewertungen von den gästen | geholfen hat der neue plan | die größte änderung war das neue programm |
    daneben habe ich den garten gepflegt | am nächsten tag war es immer fertig | später wurde ich vorarbeiter |
    später hatten wir einen größeren wagen | erst war ich helfer dann fahrer |
    genaue zahlen habe ich nicht, aber viel mehr als vorher | genau kann ich es nicht sagen, aber ziemlich viele |
    weiß ich nicht genau, vielleicht zweihundert | keine ahnung genau, so um die fünfzig |
    mit ärzten und angehörigen gesprochen | mit lieferanten telefoniert | den neuen erklärt wie es geht |
    hemden gebügelt | verträge aufgesetzt | bewerber ausgesucht | videos geschnitten | fotos von häusern gemacht |
    alle läden hatten danach das gleiche design | die rechtschreibung der artikel geprüft |
    fehler in den rechnungen korrigiert | die unterlagen in ordnung gehalten |
    unsere bewertung bei der prüfung stieg von sechzig auf achtzig | das habe ich ganz allein gemacht |
    von anfang bis ende alles selbst | ich habe dort angefangen und bin geblieben | und die schlüssel natürlich |
    und mein bruder auch | plus ein azubi | plus zwei aushilfen | polnisch, englisch, etwas deutsch |
    arabisch und französisch | türkisch und deutsch | englisch, ein bisschen spanisch | elf fahrer und ein chef |
    die leute haben besser gegessen | ich bin elektriker, ich mache leitungen | ich war koch und auch putzen |
    französisch hatte ich in der schule | ja gut, die leute sind halt wieder gekommen | die leute sind wieder gekommen |
    vier, mit mir fünf | telefon, rechnungen, alles mögliche | so um die vierzig | seit zweitausendacht |
    na ja die Patienten mussten nicht mehr so lang warten |
    ich hab hauptsächlich Mauern hochgezogen, Garagen, Anbauten, so was halt |
    vorher hatten wir drei Beschwerden die Woche und dann fast keine mehr | nur mein Bruder und ich |
    erst Kasse, dann Bäckertheke | fünf nee sechs mit dem Azubi | letzten September |
    den Dienstplan hab immer ich gemacht weil's sonst keiner wollte |
    ach du liebe Zeit das muss vierundneunzig gewesen sein | ich mache Zimmer sauber, Bad, Bett, alles |
    wir haben bestimmt zwanzigtausend Euro beim Material gespart | war nur ein Ferienjob |
    ich bin Siebeneinhalbtonner gefahren, meistens Stuttgart Ulm und zurück | die Kinder haben auf einmal gern gelesen |
    Sieben Mitarbeiter, zwei Externe. | ich hab meine Mutter gepflegt, vier Jahre lang | Telefon halt |
    die Neuen eingearbeitet, denen alles gezeigt und nach zwei Wochen geguckt ob's sitzt | SAP und Excel |
    der Bestand hat endlich gestimmt | von Mai bis äh bis Weihnachten | Heizungen repariert |
    freitags hatten wir sechzig Essen und waren zu zweit in der Küche |
    ich hab morgens aufgeschlossen und abends die Kasse gemacht |
    es ist ein ganzes Jahr keiner verunglückt, das ist auf dem Bau schon was | im Klinikum Kassel |
    die Leute beruhigt wenn der Flug ausgefallen ist | ich hab halt das Lager umgeräumt damit man mal was findet |
    studiert hab ich nicht, ich hab's dreißig Jahre lang gemacht | das Audit lief ohne Abweichungen durch |
    Praktikum beim Tierarzt, da durfte ich dann samstags weiter kommen | Deutsch, Türkisch und ein bisschen Englisch |
    ungefähr ein Drittel schneller | Haare schneiden, färben, früher auch Dauerwelle | zehn, mit dem Nachtdienst zehn |
    mein Chef war weg und da hab ich den Laden halt geschmissen | drei Jahre und ein paar Zerquetschte |
    verputzen, fliesen, bissel trockenbau | die Stammkunden haben nach mir gefragt |
    Einarbeitung von zehn auf vier Tage verkürzt. | Babysitten bei zwei Familien in unserer Straße |
    in meine Land ich war Lehrerin für Mathe | eine halbe Million im Jahr |
    früher ging da der ganze Tag drauf und danach waren wir mittags fertig |
    angefangen als Aushilfe, aufgehört als Schichtleiterin |
    am liebsten hab ich mit den Bewohnern Kreuzworträtsel gemacht | Büros putzen, abends ab sechs |
    Montag bis Donnerstag und manchmal samstags | zahnmedizinische Fachangestellte, bevor die Kinder kamen |
    zweihundert Pakete am Tag, vor Weihnachten mehr | den Staplerschein hab ich da gemacht |
    die neue Turnhalle in Fulda, da ist die ganze Vorderseite von mir |
    meine Chefin meinte die Übergaben wären klarer geworden | Flyer entworfen und selber in die Briefkästen gesteckt |
    die Stimmung würd ich sagen, es waren weniger krank | bei Aldi |
    öh erst Verpackung, dann Retouren, dann Qualitätskontrolle | was mit Tieren |
    Führerschein Klasse B und ein eigenes Auto | fünfzehn Kinder und ich |
    ich habe übersetzt für Arzt wenn russische Patient kommt | wir haben dann den Auftrag von der Stadt gekriegt |
    die Buchhaltung in der Werkstatt von meinem Mann, zweiundzwanzig Jahre |
    CNC Fräse programmiert, Werkzeuge eingerichtet, Erstteil gemessen | das war ein kleines Café mit sechs Tischen |
    Mitarbeiterin des Monats bin ich mal geworden | am dritten Januar, da lag noch Schnee |
    mittwochs bin ich ehrenamtlich bei der Tafel | Klassensprecher war ich, zweimal |
    viertausend Bäume haben wir in dem Winter gepflanzt | Lohnabrechnung für achtzig Leute und immer pünktlich |
    meistens Demenzkranke | Geländer und Tore geschweißt | die Schlange war kürzer |
    erst die Filiale in Bochum und dann noch Herne dazu | Java, ein bisschen Python, viel SQL |
    Blutdruck, Medikamente, Verbände, Doku, Pause eher selten | die haben das Werk zugemacht, deswegen |
    mir ist ein Fehler in den Rechnungen aufgefallen der da schon Monate drin war | je nach Saison zwanzig bis dreißig |
    eigentlich Mädchen für alles | ich hab mit einer anderen Mutter die Hausaufgabenbetreuung gemacht |
    Realschulabschluss mit zwei Komma eins | Erdbeeren gepflückt, später ich Vorarbeiter für zwölf Leute |
    zuhören kann ich gut | wir fahren die Touren jetzt anders und ähm der Sprit ist zehn Prozent weniger |
    anderthalb Jahre bin ich jetzt da | Küchen montieren | das Buchungssystem hab ich eingeführt |
    Kleinkindern das Schwimmen beigebracht |
    nach der Probezeit haben sie mich behalten, so schlecht kann's nicht gewesen sein |
    Instagram für den Laden, von zweihundert auf fünftausend Follower | Ordner im Stadion und bei Konzerten |
    das Jahr wo mein Enkel geboren ist, also sechzehn | dem Küchenchef |
    Blumen gesteckt für Hochzeiten und Beerdigungen |
    am Empfang waren wir vier Frauen und ich hab die Schulungen gemacht | Bagger kann ich und Radlader auch |
    Briefe getippt für drei Anwälte | neue Karte geschrieben und danach haben wir nur noch halb so viel weggeschmissen |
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
    halb so viele | doppelt so schnell | doppelt so viel | das Doppelte | zwölf Mann | sechs waren wir, mit mir sieben |
    sechs und ich | fünf plus ich | und ein bisschen Türkisch | es ging schneller | ging dann schneller |
    die Kunden waren zufrieden | keiner hat mehr gemeckert | hat sich keiner mehr beschwert | von Frühjahr bis Herbst |
    fast das ganze Jahr 2018 | bis die zugemacht haben | bis sie geschlossen haben | den Schein mach ich gerade |
    mach ich gerade | so etwas brauchte ich nie | das brauchte ich nie | hab ich nie gebraucht | und Latein |
    es ging alles schneller | die Eltern kamen öfter | der Chef hatte es im Rücken | die Kunden kamen zurück |
    ich bin nach der Elternzeit zurückgekommen | so achtzig Leute am Vormittag | achtzig Leute am Vormittag |
    am Vormittag so hundert | abends waren es hundert Gäste | Dienstplan, Mehl bestellt, Streit geschlichtet |
    Dienstplan gemacht und bestellt | geputzt, verkauft, abgeschlossen | Elternzeit | familiäre Gründe |
    meinen Vater gepflegt | da hab ich meinen Vater gepflegt | ich war ein Jahr auf Reisen | 2019 zertifiziert |
    Planung, Einarbeitung, Lager | und Autofahren kann ich auch | kenn ich nicht | kenne ich nicht |
    hab ich nie gehört | da war ich krank | da war ich krankgeschrieben | weniger Beschwerden |
    die Beschwerden gingen zurück | nein, das habe ich nicht benutzt | nein, nie benutzt |
    ja, in meiner letzten Stelle | ja, seit Jahren | zwischen zwei Stellen | Word Excel und SAP |
    aufgeschlossen, kassiert, abgeschlossen | Messer | Kochmesser und Thermometer | auf die Kinder aufgepasst |
    auf die Zwillinge aufgepasst | da hab ich gejobbt | Kasse, Kühlschränke, aufschließen |
    nein es waren zwanzig nicht dreißig | nicht fünf sondern sechs | ich meinte die andere firma |
    machen Sie vierzig daraus | entschuldigung ich meinte zweitausendneunzehn | es waren eigentlich drei jahre |
    moment es waren vier leute | schreiben Sie teamleiter statt chef | und noch dass ich das allein gemacht habe |
    ergänzen Sie bitte dass wir früher fertig waren | das letzte können Sie weglassen | das schreibt man mit k |
    fast aber es waren zehn prozent | ja aber das war im frühjahr | streichen Sie das wort vielleicht |
    Berlin nicht Bern | ach nein doch acht | ändern Sie die zahl auf zwölf | außerdem war das für einen großen kunden |
    nee, es waren neunhundert, nicht achthundert | nein warte, dreißig | halt, es waren zwanzig |
    nein, dreizehn nicht zwölf | ach quatsch, zweitausendachtzehn | entschuldigung, sechs monate | ich meinte Bremen |
    ich meine neun | nicht fünf, sechs | sagen wir lieber zehn | doch, aber erst seit mai |
    ach und die wochenenden auch | und schreiben Sie noch dazu dass ich allein war | fast, es waren zehn prozent |
    ja aber im frühling | nein, das war die andere firma | ja, und es gab keine unfälle |
    nein, wir haben die kosten gesenkt | eigentlich waren es drei wochen | stimmt nicht ganz, es waren vier |
    ergänzen Sie noch die nachtschichten | ich habe mich versprochen, es war 2017 | nein, fünfzehn |
    ach nein, es waren zwei jahre | entschuldigung, fünfzehn | ach halt, andersrum | nicht das hotel, das restaurant |
    ich meinte das restaurant | sagen wir neun | und eins noch, ich habe auch bestellt | zehn, nicht zwei |
    vierzig, nicht vierzehn | eigentlich war es im märz | ach so, und eine köchin hatten wir auch |
    ich habe zehn gesagt | genauer gesagt sechs | schreiben Sie lieber grundkenntnisse |
    schreiben Sie besser teamleiterin | sagen Sie lieber aushilfe | nein dreißig nicht dreizehn |
    das zweite, Entschuldigung | nicht Hamburg, Homburg | nee ich war Stellvertreterin nicht Leiterin |
    es waren vier Stationen | ach halt, zweitausendsieben war das | fast, aber in Teilzeit | Meier mit e i |
    doch nicht März sondern Mai | das war meine Kollegin, ich hab nur geholfen | ich sagte Maurer nicht Maler |
    stimmt bis auf die Firma, die heißt Krüger | nein nicht Krankenhaus, Altenheim | zwei Jahre, nicht zwei Monate |
    also eigentlich eher so fünfzehn Leute | ja aber nachts, nicht tagsüber | andersrum, erst Lager dann Büro |
    ich bin nicht gekündigt worden, ich hab selber gekündigt | das muss Gabelstapler heißen |
    Korrektur: 2016 bis 2019. | nein ich Köchin, nicht Kellnerin | die Kosten sind runtergegangen nicht rauf |
    lass das mit dem Preis weg, den hat mein Chef gekriegt | nur die vierte Klasse, nicht die ganze Schule |
    quatsch, ich mein natürlich Donnerstag | da fehlt noch der Herr Yilmaz, wir waren zu dritt | Euro, nicht Prozent |
    nee warte, das Hotel davor war das | das war wöchentlich und nicht täglich | ich hab eine Ausbildung, kein Studium |
    halb richtig, die Rechnungen ja, die Mahnungen nein | Schichtleitung muss da stehen statt Schichtarbeit |
    ach so nein, das ist der neue Betrieb, im alten waren wir acht | Sie haben Stunden gesagt, es waren Minuten |
    nicht arbeitslos, in Elternzeit | der Ort schreibt sich mit th hinten | bloß einer, ein einziger Lehrling |
    nein also doch die erste Fassung | Moment, Ende Juni hab ich aufgehört, nicht Anfang |
    ich hab's nicht geleitet, ich war halt dabei | ach was, hundert waren das bestimmt | das waren eher hundert |
    eher hundert |
    {Güterzüge/Reisebus/Paketdienst}, meistens {nachts/Langstrecke}, {Kassel Hamburg/Wien Graz} {und zurück/und heim} |
    bei mir ist {nie/noch nie} {etwas beschädigt worden/was weggekommen/jemand gestürzt} |
    {Aufsicht/Führungen/Kasse} im {Museum/Zoo/Theater}, und ich erkläre {den Leuten gern die Bilder/alles} |
    wir hatten {Schweine/Kühe/einen Laden}, {achthundert Stück/zwanzig Tische}, und ich hab {die Bücher gemacht/gekocht für alle} |
    {späti/kiosk/imbiss} bei {meim onkel/meinen Eltern}, {kasse und regale/grill und spülen} |
    {Linie drei/Stapler/Kasse zwei} und {Schulbus/Lager/Info}, {Frühschicht/im Wechsel} |
    {Wismut/Opel/Quelle}, {unter Tage/am Band/im Versand}, bis die dichtgemacht haben |
    {Dipl. Pflegefachfrau HF/MPA/Kauffrau EFZ}, {Chirurgie/Hausarztpraxis/Verkauf}, {80%/Vollzeit} |
    {KISIM/Orbis/Medistar}, {Perfusor/EKG/Ultraschall}, {VAC/Excel} |
    hab ne {checkliste/Tabelle/Anleitung} gemacht, seither {vergisst niemand mehr was/läuft's/fragt keiner mehr} |
    {kein Kind/kein Gast/keine Lieferung} zu spät {gekommen/gewesen}, {fast keins/das war mir wichtig} |
    {Oberkellner/Rezeptionist/Hausdame} im {Vier-Sterne-Haus/Gasthof/Wellnesshotel}, {siebzig Plätze/im Winter immer voll/vierzig Betten} |
    {die Gäst/die Leit} {kommen jedes Jahr wieder/fragen nach mir/san zfriedn} |
    {mit die Lehrbuam/mit der Chefin/mit'm Koch} san ma {neun/sechs/vier} |
    ich {putzen/waschen/kochen} {Zimmer und Büro/Wäsche für Hotel/für vierzig Kinder}, {alles muss sauber/mit Plan/jeden Tag} |
    in {Syrien/der Ukraine/Polen} ich war {Lehrerin/Krankenschwester/Ingenieur}, {sechs Jahre/bis zum Krieg} |
    {Maschine für Boden/Wagen/Staubsauger}, {und Wagen/und Desinfektion/und Leiter} |
    seit der {Lehr/Lehre/Schule}, also {fünfundneunzig/zweitausendeins} |
    {Instagram/TikTok/den Newsletter} {betreut/gemacht}, {doppelt so viele Follower/drei Posts die Woche} |
    {Tor auf/Tiere füttern/Regale zählen}, {Tor zu/ausmisten/nachbestellen}, {jeden Morgen/so was halt} |
    {MAG/Autogen/E-Hand}, {WIG/Löten/E-Hand}, {nur zur Not/das auch/bisschen} |
    {Heizungsbauer/Fahrradmechaniker/Elektriker} {Kundendienst/offiziell heißt das anders/im Notdienst} {halt/eben}, ich {fahr raus wenn's irgendwo kalt ist/mach die Räder wieder flott} |
    da muss {keiner/niemand} mehr {zweimal fahren/doppelt schreiben/suchen/fragen} |
    {Doctolib/Turbomed/BMD} und {Excel/Blut abnehmen/Terminplanung}, {falls das zählt/natürlich/und halt Telefon} |
    {Werft/Bergwerk/Stahlwerk}. {Zweitausendelf bis Oktober/Zwanzig Jahre/Bis die zugemacht haben}, dann war Schluss. |
    {Schiffbauer/Dreher/Bäcker}, {Neptunwerft/im Kombinat/bei meinem Vater}, {noch zu Ostzeiten/siebenundachtzig bis neunundachtzig} |
    dazwischen {alles Mögliche/Holland und Norwegen/Zeitarbeit}, {Montage/mal zwei Jahre nix/immer woanders} |
    {hier/da} steht {gültig bis März siebenundzwanzig/Prüfung 2014/neunhundertsechs} {na guck/auf dem Schein} |
    {Balayage/Strähnen/Locken}, {weil ich selber welche hab/das kann ich gut/das mögen die Kundinnen} |
    ich {schneide/tu/mach} {halt gern Haare/viel Farbe/meistens waschen} |
    ich {bin seit August fertig/hab im Sommer ausgelernt/bin jetzt Gesellin}, {nicht mehr Lernende/mit EFZ} |
    {i hob/i bin/mir ham} {im Gasthaus g'arbeitet/dreißig Jahr beim Lagerhaus/zu dritt die Kuchl g'macht} |
    {ich han/mir händ} {im Spital gschaffet/zwölf Jahr verchauft/s Lager gmacht} |
    {die wartezeit/der Abschluss/das telefon} {war immer so drei wochen/hat ständig geklingelt} und {letztes jahr war's eine/jetzt steht es still} |
    {mit Chef/mit ihm/mit mir} {fünf/sechs/drei} {zusammen/halt} |
    ich hab gesagt {lass uns das gleich machen/wir schreiben das auf} {wenn die Leute da stehen/dann weiß es jeder} |
    {Friseurin/Maler/Fliesenleger/Metzger} {bin ich/von Beruf/gelernt}, {seit zwölf Jahren/bei meinem Onkel/mit Meisterbrief} |
    ich {schneide/färbe/föhne} {Haare/hauptsächlich Damen/und berate}, {samstags auch Hochzeiten/im Salon in der Altstadt} |
    {Dachdecker/Maurer/Zimmermann/Gerüstbauer}, {immer auf Montage/eigene Kolonne/im Sommer zwölf Stunden} |
    {Lkw/Sattelzug/Sprinter/Linienbus} fahr ich, {nachts meistens/Nahverkehr/seit achtundneunzig} |
    {neunzig/achtzig/hundertfünfzig} {Stopps/Pakete/Lieferungen} am Tag, {vor Weihnachten mehr/wenn kein Stau ist} |
    {Altenpflegerin/Pflegehelfer/Krankenschwester} {auf der Inneren/im Heim/ambulant}, {Früh und Spät/nur Nächte/siebzig Prozent} |
    ich {wasche/lagere/füttere} die {Bewohner/Leute} und {schreib alles auf/stell die Tabletten/rede mit den Angehörigen} |
    {Erzieherin/Kinderpflegerin/Tagesmutter}, {Krippe/Vorschulkinder/fünf Kinder bei mir zu Hause} |
    {Verkäuferin/Kassiererin/Filialleiterin} {im Supermarkt/bei einer Bäckerei/in der Drogerie}, {Kasse und Regale/Frühdienst ab fünf/acht Leute unter mir} |
    {Koch/Beikoch/Spüler} {in der Kantine/im Hotel/beim Italiener}, {dreihundert Essen am Tag/kalte Küche/erst abends} |
    {Staplerfahrer/Lagerist/Kommissionierer}, {Wareneingang und Versand/Hochregal/Schmalgang} |
    {MAG und WIG/Elektrode/Autogen} {schweiß ich/kann ich/mit Prüfung}, {Rohre meistens/Edelstahl/bis zehn Millimeter} |
    {Drehen und Fräsen/CNC/Kanten und Stanzen}, {Heidenhain/Siemens Steuerung/kleine Serien} |
    {SAP und Excel/DATEV/Lexware/Word halt} {jeden Tag/fürs Einbuchen/und so ein eigenes Programm von der Firma} |
    {die Kaffeemaschine/die Kasse/der Konvektomat} und {das Kassensystem/der Spüler/so ein Tablet} |
    {Akkuschrauber/Flex/Kreissäge/Laser} und {was man halt so braucht/das übliche Werkzeug/die Leiter} |
    {Photoshop/InDesign/AutoCAD/ArchiCAD} {täglich/hauptsächlich/für die Pläne} |
    {Java/Python/React} {und Datenbanken/im Team mit sechs Leuten/für den Webshop} |
    {Reklamationen/Fehler/Ausschuss/Beschwerden} sind {weniger geworden/um die Hälfte runter/fast weg} {seitdem/danach/dadurch} |
    früher {drei Tage/eine Woche/vierzig Minuten}, {jetzt/heute/danach} {einer/zwei Tage/zehn} |
    {vorher/am Anfang} waren es {zehn/dreißig/fünf} {im Monat/pro Schicht/die Woche}, jetzt {zwei oder drei/kaum noch was/vielleicht eine} |
    es {ging schneller/lief ruhiger/war weniger Stress} {danach/für alle/in der Schicht} |
    {keiner/niemand} {musste mehr warten/hat sich mehr verletzt/hat mehr gemeckert} |
    die {Gäste/Eltern/Kunden/Patienten} waren {zufriedener/froh/begeistert} {und kamen wieder/und haben es gesagt} |
    {wir haben/ich hab} {die Prüfung geschafft/den ersten Platz gemacht/null Unfälle gehabt} {letztes Jahr/zweimal hintereinander} |
    ich {lerne die Neuen an/zeig den Azubis alles/hab die Lehrlinge gehabt}, {drei im Jahr/an der Maschine/bis zur Prüfung} |
    {zu dritt/zu fünft/acht Leute/ein Dutzend} {und der Chef/auf Station/mit den Aushilfen/im Sommer mehr} |
    {nur ich/ich allein/ich} und {ein Kollege/mein Schwager/die Chefin} |
    {kommt drauf an/unterschiedlich}, {zwischen zehn und fünfzehn/im Winter fünf/am Wochenende das Doppelte} |
    {seit/ab} {achtundneunzig/zweitausendvierzehn/letztem Mai} {bis jetzt/und immer noch da/bis die zugemacht haben} |
    {zweitausenddrei/einundneunzig/zwanzig zwanzig} bis {zweitausendneun/neunundneunzig/zweiundzwanzig} |
    {elf/sechs/zweieinhalb/fast zwanzig} Jahre {jetzt/insgesamt/im März} |
    davor {war ich beim Bund/hab ich in einer Bäckerei gearbeitet/war ich auf dem Bau/Kellnern und so} |
    und davor {Zeitarbeit/die Post/ein Callcenter} {zwei/fünf/neun} Jahre |
    {sechs/zehn} Jahre {die Kinder großgezogen/daheim bei den Kleinen}, {dann halbtags in der Schule/und die Buchhaltung für meinen Mann} |
    ich hab {meinen Vater/die Oma/meine Schwiegermutter} gepflegt, {drei Jahre lang/rund um die Uhr/mit Lifter und allem} |
    {ehrenamtlich/freiwillig} bei der {Tafel/Feuerwehr/Kirche/Wasserwacht}, {jeden Dienstag/seit ich sechzehn bin/als Gruppenführer} |
    {Gelnägel/Fußpflege/Wimpern}, {fünfzehn Kundinnen die Woche/erst im Studio dann zu Hause} |
    ich {nähe/kürze/ändere} {Brautkleider/Vorhänge/Hosen} {auf der Industriemaschine/für einen Laden} |
    ich {melke/füttere/schere} die {Kühe/Ziegen/Schafe} und {mach die Zäune/fahr Traktor} |
    {Spargel stechen/Erdbeeren/Weinlese/Fisch ausnehmen}, {Akkord/ich war immer die Schnellste/jede Saison} |
    {Wachdienst/Türsteher/Pforte}, {mit Sachkundeprüfung/nachts im Krankenhaus/auf Festivals} |
    {Telefonhotline/Kundenservice/Reklamation}, {siebzig Anrufe am Tag/für einen Stromanbieter} |
    {Empfang/Rezeption/Anmeldung} {im Hotel/beim Tierarzt/in der Praxis}, {Telefon, Termine, Post/Check in und Rechnungen} |
    ich {schreibe/sortiere/buche} {die Briefe/die Rechnungen/die Reisen} für {drei Chefs/die ganze Abteilung} |
    {Laborantin/PTA/Optikerin}, {Proben/Rezepte/Brillen anpassen} den ganzen Tag |
    ich {prüfe/messe/eiche} die {Teile/Pumpen/Geräte} und {schreib das Protokoll/trag es ein} |
    {Briefträger/Müllabfuhr/Hausmeister}, {ab vier Uhr früh/zwölf Kilometer zu Fuß/drei Schulen} |
    {Makler/Autoverkäufer/Handyladen}, {Vermietung/Gebrauchte/bester der Filiale} |
    {Gärtner/Landschaftsbau/Baumpfleger}, {Rasen, Hecken, Pflaster/mit Kettensägenschein} |
    ich {plane die Touren/schreibe den Dienstplan/mach die Bestellungen}, {für dreißig Autos/für die ganze Station/damit nie was fehlt} |
    {Polnisch/Türkisch/Arabisch} zu Hause und {Deutsch/bisschen Englisch} {auf der Arbeit/mit den Kunden} |
    {Realschule/Hauptschule/Fachabi/Quali} {und dann Lehre/neunundneunzig/mit zwei Komma drei} |
    {Lehre als/Ausbildung zum/Umschulung zum} {Schlosser/Bürokaufmann/Elektriker/Bäcker}, {drei Jahre/bei Siemens/zu Ostzeiten/IHK} |
    {Staplerschein/Führerschein B/CE/Ersthelfer/Kranschein} {hab ich/seit 2009/noch gültig/alles da} |
    ich bin {aufgestiegen/Schichtleiter geworden/Stellvertreter geworden} {nach einem Jahr/weil der andere ging} |
    ich hab {den Fehler/das Leck/die falsche Rechnung} gefunden {bevor es teuer wurde/den sonst keiner sah} |
    {alles Mögliche/von allem was}, {putzen, kochen, einkaufen/streichen, Rohre, Schlösser/Kasse, Regale, Lieferung} |
    {na ja/also/ähm} {hauptsächlich/meistens} {telefonieren/schleppen/stehen/mit Leuten reden} {halt/ehrlich gesagt} |
    {ja hab ich/ja, das auch/hab ich gemacht}, {in der letzten Firma/jeden Freitag/zwei Sommer lang} |
    {nein, nie/nee, das war der Chef/gar nicht}, {ich hab nur geholfen/dafür gab es jemanden} |
    {Stationsleitung/Bauleiter/Teamleiterin/Vorarbeiter}, {elf Leute unter mir/zwei Standorte/ein Jahr kommissarisch} |
    ich {nehme Blut ab/wechsle Verbände/mache EKG} {auf Station/in der Praxis} |
    {Hebamme/Sanitäter/Physio}, {Examen sechsundneunzig/ungefähr zweihundert Geburten/im Rettungswagen} |
    {Gitarre/Fahrschule/Schwimmkurse}, {dreißig Schüler/fast alle bestehen gleich} |
    {Monatsabschluss/Lohnabrechnung/Mahnwesen}, {in vier Tagen/für achtzig Leute/allein} |
    wir sind {umgezogen/gewachsen/zusammengelegt worden} und ich hab {alles geplant/das Lager gemacht/die Leute eingestellt} |
    die {Warteliste/Schlange/Rückstände} {wurde kürzer/waren bis Frühling weg/ging von sechs Wochen auf zwei} |
    {Zugbegleiter/Flugbegleiterin/Matrose}, {Langstrecke/Nachtzug/Rheinschiff} |
    ich {repariere/zerlege/warte} {Heizungen/Getriebe/Nähmaschinen/Aufzüge} |
    die Firma {hieß/heißt} {Krause und Sohn/Bäckerei Lenz/Nordmetall} {in Kiel/am Hafen/gibt's nicht mehr} |
    {Praktikum/Ferienjob/Probearbeiten} {im Kindergarten/in der Werkstatt/beim Amt}, {die wollten mich behalten/sechs Wochen} |
    {Linux/Docker/Netzwerke}, {mit Bereitschaft/vierzig Server/für eine Bank} |
    ich {leite/betreue/führe} {sechs Filialen/die Nachtschicht/eine Station mit zwanzig Betten/den Service} |
    {ne/na/nei} {mit ihm zusammen fünf/umgekehrt/andersrum} | {b m d/s a p} mit {b wie berta/s wie siegfried} |
    halt, das mit {Oktober/dem Jahr} stimmt nicht, {letzter Tag war der dreißigste September/es war vorher} |
    {das war/es war/muss heißen} {einundzwanzig/siebenundneunzig/doch März} {wenn ich überlege/nicht zweiundzwanzig/glaub ich} |
    {ach/äh/oh} nein {Moment/halt/warte}, {vier/sechzehn/neunzig} |
    {sagen wir/mach/machen Sie} {sieben/fünfundvierzig/zwei Jahre} {draus/lieber} |
    nicht {zwei/dreißig/hundert}, {drei/vierzig/zweihundert} |
    {hab ich falsch gesagt/verkehrt/Quatsch}, es {sind neun/war Freitag/ist Essen} |
    ich {war nicht der Chef/war nicht die Leitung/hab das nicht geleitet}, {ich hab geholfen/nur Vertretung/da war einer drüber} |
    die {Firma/Straße/Schule} schreibt man {mit zwei T/mit K/mit Bindestrich} |
    das mit {dem Preis/dem Chef/dem Urlaub} {kann weg/stimmt nicht/war jemand anders} |
    {Sie haben/du hast} {die Nachtschicht/die Bestellungen/den zweiten Laden} {vergessen/weggelassen} |
    {und/ach ja und} {die Bestellungen/den Schlüsseldienst/bisschen Büro} {auch noch/hab ich auch gemacht} |
    {ja aber/fast, aber/stimmt, nur} {am Wochenende/es war Mai/mit einer Kollegin} |
    {eine Lehre kein Studium/wöchentlich nicht monatlich/Teilzeit nicht Vollzeit} |
    {Imkerei/Fischzucht/Mosterei} {hatten wir daheim/im Nebenerwerb}, {vierzig Völker/da hab ich alles gemacht} |
    ich hab {Brillen/Hörgeräte} angepasst und {den Leuten erklärt, wie man sie pflegt/Reparaturen gemacht} |
    Bestatter, da {redet man viel mit den Angehörigen/braucht man Ruhe} |
    {Schornsteine gekehrt/Heizungen gemessen}, {vierhundert Haushalte im Bezirk/bei jedem Wetter} |
    ich war Schöffin {am Amtsgericht/fünf Jahre lang} |
    {am Theater/beim Film} hab ich {Kostüme genäht/das Licht gefahren/Requisiten gebaut} |
    Dolmetscherin {bei Gericht/fürs Jugendamt}, {Farsi und Deutsch/meist Arabisch} |
    ich steuere {den Turmdrehkran/die Fähre über die Elbe} |
    {Klavierstimmer/Orgelbauer} bin ich, {hört man nicht oft/das machen nicht viele} |
    im Tierheim {Käfige sauber gemacht/Hunde ausgeführt}, {jeden Samstag/erst als Ehrenamt} |
    ich hab Drohnen geflogen für {Vermessungen/Dachinspektionen} |
    wir haben {Asphalt eingebaut/Leitplanken montiert}, {nachts auf der A7/bei vierzig Grad} |
    ich hab die {Gleise kontrolliert/Weichen geschmiert} bei der {Bahn/Straßenbahn} |
    {Baumwolle/Reis} hab ich {angebaut/geerntet} in meiner Heimat |
    {beim Steuerberater/in der Kanzlei} {Belege sortiert/die Akten geführt} |
    ich kümmere mich um {die Fristen/den Posteingang}, damit {nichts liegen bleibt/keiner klagt} |
    Schadensfälle bearbeitet, {so vierzig die Woche/Auto und Hausrat} |
    ich hab den {Kundenstamm/Umsatz} {von null aufgebaut/verdoppelt in drei Jahren} |
    {Solaranlagen/Wärmepumpen} {montier ich/bau ich ein}, {zwei Dächer die Woche/mit meinem Bruder} |
    im Labor {Wasserproben untersucht/Zellen gezüchtet} |
    ich hab {einen Podcast geschnitten/Hochzeiten fotografiert}, {dreißig im Jahr/auf eigene Rechnung} |
    {Nachhilfe/Deutschkurse} gegeben, {zuletzt für Geflüchtete/online und vor Ort} |
    {Rettungsschwimmer/Bademeister} {im Freibad/an der Ostsee}, {drei Sommer/zwei Leute rausgeholt} |
    ich hab in der {Wäscherei/Großbäckerei} {am Band gestanden/die Maschinen gefüttert} |
    {Parkett geschliffen/Teppich verlegt}, {Schulen und Büros/allein oder zu zweit} |
    bei uns {im Hort/in der Förderschule} sind {zwölf Kinder/lauter Rabauken}, ich {bastle mit denen/mach Mittagessen} |
    ich hab {Protokolle geschrieben/Einladungen verschickt} für den {Gemeinderat/Vorstand} |
    {Schichtübergaben/Besprechungen} hab {ich geleitet/ich verkürzt auf zehn Minuten} |
    ich hab {die Texte gekürzt/die Überschriften gemacht} {bei der Zeitung/für den Verein} |
    ich hab Termine {vergeben/koordiniert} für {drei Ärzte/die Monteure} |
    die {Speisekarte hab ich neu geschrieben/Regale hab ich neu sortiert} |
    gelöscht haben wir {Wohnungsbrände/einen Lkw auf der Autobahn}, {ich war am Schlauch/ich war Maschinist} |
    ich hab {Lebensläufe gelesen/Bewerber eingeladen} {in der Personalabteilung/für meine Chefin} |
    {Fotos/Bilder} hab ich {bearbeitet/retuschiert} {für Kataloge/im Studio} |
    {E-Mails beantwortet/Anrufe weitergeleitet}, {den lieben langen Tag/auf Deutsch und Französisch} |
    {Fünf Mann/Zwei Teams} {und ich vorneweg/hab ich eingeteilt} |
    {achtzig Kilo/zwei Tonnen} {Teig am Tag/pro Schicht} |
    {im Akkord/im Dreischichtbetrieb}, {das geht auf die Knochen/zwölf Jahre} |
    {Zwischen Weihnachten und Neujahr/Im August} war {am meisten los/immer zu} |
    {die Oberärztin/der Pfarrer/der Bürgermeister} {hat mich gelobt dafür/hat das übernommen} |
    {es gab/wir hatten} {eine Auszeichnung/weniger Krankmeldungen} {deswegen/im Jahr drauf} |
    {kein einziger/nicht ein} {Unfall/Rückruf} in {sechs Jahren/der ganzen Zeit} |
    {statt vier Stunden brauchten wir nur noch eine/anstatt einer Woche waren's nur noch zwei Tage} |
    die Warteliste {war auf einmal leer/hat sich halbiert} |
    {dreimal so viel/ein Viertel mehr} {Spenden/Anmeldungen} {als vorher/als im Vorjahr} |
    {ich hab/hab} {das Abendgymnasium/den Meister} {nachgeholt/neben der Arbeit gemacht} |
    mein {Bachelor/Examen} ist {in Sozialer Arbeit/von 2011} |
    {Schweißerpass/Sachkunde nach 34a/Jagdschein} {hab ich auch/ist noch gültig} |
    ein Fernkurs war das, {anderthalb Jahre/mit Zertifikat} |
    angelernt bin ich, {nicht gelernt/aber seit zwanzig Jahren dabei} |
    {bei der Bundeswehr/beim Zivildienst} {war ich Sanitäter/hab ich den Lkw-Schein gemacht} |
    Kassenwart {im Kleingartenverein/beim Sportverein}, {neun Jahre/ohne eine Beanstandung} |
    mein {Mann und ich/Bruder und ich} {hatten einen Imbiss/haben einen Hof gepachtet}, {bis zur Pandemie/elf Jahre} |
    ich bin {mit sechzehn/gleich nach der Schule} {in die Fabrik/auf See} |
    {Wien, dann Salzburg/Erst Rostock, dann Kiel} |
    {das hab ich/so was hab ich} {jeden Tag gemacht/mir selber beigebracht} |
    {das war/das ist} {ein Familienbetrieb/eine Klitsche mit vier Leuten/ein Konzern} |
    {hauptsächlich/zu achtzig Prozent} {Stammkunden/Büroarbeit} | {ein paar/zwei, drei} {Wochenenden/Stunden} im Monat |
    ich hab {denen das Programm erklärt/eine Schulung gehalten}, {fünfzehn Leute/zweimal im Jahr} |
    die {Lieferscheine/Stundenzettel} hab ich {abgetippt/kontrolliert} |
    bei Beschwerden {bin ich gerufen worden/hab ich erst mal zugehört} |
    {wir haben/man hat} {das System umgestellt/auf digital umgestellt} und {ich hab die Daten übertragen/ich war die Ansprechpartnerin} |
    ich hab den {Einkauf/Versand} {neu aufgezogen/übernommen}, {wie der Kollege in Rente ging/als keiner wollte} |
    {i bin/i war} {Kellnerin gwesn/bei da Müllabfuhr} | {ich bi/i bi} {Köchin gsi/bim Coop gsi} |
    ich {habe gearbeitet/arbeiten} {in Fabrik für Schuhe/bei Familie als Nanny/auf Schiff} |
    {mein Arbeit war/meine Aufgabe war} {Kartons packen/Fisch schneiden} |
    {Zustellerin/Kurierfahrer} {mit dem Lastenrad/auf Minijobbasis} |
    ich hab {Patientinnen aufgeklärt/Narkosen überwacht} {im OP/in der Tagesklinik} |
    {Stadtführungen/Weinproben} mach ich, {auf Englisch auch/bis dreißig Leute} |
    {Datenbanken gepflegt/Testfälle geschrieben/Tickets abgearbeitet}, {agil und so/in einem Team in drei Ländern} |
    {Ladungssicherung/Gefahrgut} {gehört dazu/hab ich gelernt} |
    {Hecken schneiden/Schnee räumen}, {was halt anfällt/je nach Jahreszeit} |
    {zwei Schwangerschaftsvertretungen/eine Krankheitsvertretung} {hab ich gemacht/war das} |
    {zum Schluss/am Ende} {war ich Filialleiter/hatte ich drei Läden} |
    {Anfang der Neunziger/kurz nach der Wende} {ging das los/hab ich da angefangen} |
    {das Team/die Gruppe} {war bunt gemischt/bestand aus sieben Leuten} |
    {weil/also weil} {die Gäste immer reklamiert haben/es zu lange gedauert hat} |
    {mit Outlook/über eine App} {lief alles/haben wir das geplant} |
    ich hab {Angebote verglichen/neu verhandelt}, {das hat zwölftausend gespart/dann wurd's billiger} |
    {die Kita/das Altenheim} hat {vier Gruppen/neunzig Plätze} |
    ich hab {Kabel gezogen/Schaltschränke verdrahtet}, {Neubau/auf Messen in ganz Europa} |
    {morgens/um vier} {Teig machen/Zeitungen austragen}, {mittags war Schluss/dann in die Uni} |
    {die Azubis/die Neuen} haben {bei mir gelernt/alle bestanden} |
    ich {hab gejobbt/war Werkstudent} {bei einer Versicherung/neben dem Studium} |
    {Eventtechnik/Bühnenbau}, {Festivals und Kongresse/da hab ich Licht gemacht} |
    {Tätowierer/Piercerin}, {eigenes Studio/sechs Jahre} |
    ich war {Küster/Gemeindesekretärin} {in einer kleinen Gemeinde/und hab die Konzerte organisiert} |
    {Pferde beschlagen/Reitstunden gegeben}, {am Gestüt/bei uns im Dorf} |
    {Sattler/Schuhmacher} {hab ich gelernt/ist mein Beruf}, {das gibt's kaum noch/bei meinem Großvater} |
    {Geschirr gebrannt/Schmuck gemacht} und {auf Märkten verkauft/online verkauft} |
    {Wohngruppe/Frauenhaus}, {ich war Bezugsbetreuerin/Nachtbereitschaft} |
    {Schuldnerberatung/Streetwork} {hab ich gemacht/war mein Bereich}, {so fünfzig Klienten/in Neukölln} |
    {Bohrinsel/Offshore}, {zwei Wochen drauf, zwei Wochen frei/als Elektriker} |
    ich hab {Sitzungen vorbereitet/Reisen gebucht und umgebucht} {für den Geschäftsführer/für zwölf Außendienstler} |
    ich hab {die Webseite gestaltet/Plakate entworfen} {für die Kirchengemeinde/nebenher} |
    {Videos/Schulbücher} hab ich {übersetzt/untertitelt} |
    {da gab's/da hatten wir} {keinen Chef, wir waren gleich/viel Wechsel beim Personal} |
    {etwa/zirka} {jeden zweiten Tag/einmal im Quartal} | {Minimum/gut und gern} {zweihundert/fünfzig am Tag} |
    {ein Jahr und vier Monate/knapp sieben Jahre} {waren das/ungefähr} |
    {gemessen/gezählt} {hat das die Zentrale/haben wir's mit Strichliste}, {minus zwölf Prozent/vorher neunzig, nachher fünfzig} |
    {selbstständig/freiberuflich} {war ich da/seit drei Jahren} |
    ich {bin weg/bin da gegangen}, weil {mein Vertrag auslief/wir umgezogen sind} |
    {die Arbeit selber hat mir Spaß gemacht/am meisten mochte ich den Kontakt mit den Leuten} |
    {Lesen und Schreiben/Pünktlich sein} {hab ich denen beigebracht/war da das Wichtigste} |
    {Bilanzen/Steuererklärungen} {erstell ich/hab ich vorbereitet}, {Mittelstand vor allem/rund sechzig Mandanten} |
    {Wände gestrichen/Böden gewischt/Wäsche gebügelt} {im Schichtdienst/für die halbe Straße/bis abends um zehn} |
    {Zum Einstieg war ich/Offiziell war ich} {Hilfskraft/Sachbearbeiterin}, {dann kam der Rest dazu/in der Praxis hab ich alles gemacht} |
    {das/so eine Station} {sind vierundzwanzig Betten/lief mit drei Leuten pro Schicht} |
    {ein Kollege/die Kollegin} und ich {haben uns das geteilt/waren abwechselnd dran} |
    {Absagen geschrieben/Verträge vorbereitet/Reisekosten abgerechnet}, {Personalbüro halt/tausend Vorgänge im Jahr} |
    ich hab {den Kunden zugehört/die Nerven behalten}, {deshalb haben die mich an die Info gestellt/auch wenn's voll war} |
    {Fenster/Türen/Treppen} {eingebaut/eingemessen}, {Altbau vor allem/Holz und Kunststoff} |
    {Hotelfach/Landwirtin/Mechatroniker}, {ausgelernt 2017/mit Auszeichnung} |
    {Oktoberfest/Weihnachtsmarkt/Skihütte}, {jede Saison/zehn Maß auf einmal} |
    {die Anlage stand dauernd still, dann hab ich einen Wartungsplan gemacht/das Lager war ein Chaos, ich hab's sortiert} |
    {Geduld/Rechnen} {kann ich gut/braucht man da viel} |
    {zwei Lehrlinge/vier Praktikantinnen} {hatte ich unter mir/hab ich ausgebildet} |
    {bis heute/noch immer} {mach ich das/hängt mein Plan dort an der Wand} |
    {am Flughafen Koffer verladen, sechs Jahre lang/im Hafen Container gelöscht, bei Wind und Wetter} |
    {Termine, Rezepte, Telefon/Sitzungen, Protokolle, Reisen/Anmeldungen, Schlüssel, Beschwerden} |
    {Bestellungen, Retouren, Inventur/Ablage, Briefe, Post/Dienstpläne, Urlaub, Krankmeldungen} |
    {stopp/halt/warte mal}, {da hab ich mich vertan/das war Blödsinn}, es waren {drei Jahre/sieben Leute} |
    {vertippt/verschrieben}, {2018 statt 2008/ich meinte Mai} |
    da ist ein Fehler, ich war {Vize und nicht Chef/Aushilfe, nicht fest angestellt} |
    das war nicht {in Köln/im Lager}, das war {in Koblenz/in der Produktion} |
    Sie haben {zwanzig/dreißig} geschrieben, {richtig ist zwölf/es sind aber dreizehn} |
    nicht ich, {mein Kollege hat das gemacht/die ganze Schicht hat das gemacht} |
    da fehlt noch, dass ich {die Azubis betreut hab/auch die Kasse hatte} |
    ach, und {das Wichtigste hab ich vergessen/was ich noch vergessen hab}, ich war {auch im Betriebsrat/Sicherheitsbeauftragter} |
    schreib lieber {ungefähr/etwa} davor, ganz genau weiß ich's nicht |
    das stimmt fast, nur {die Firma hieß anders/der Ort ist falsch} |
    die Firma heißt {Bäcker Huber, nicht Hubert/Schenk mit k} | das Wort heißt Estrich, nicht Strich |
    das mit den Prozent bitte weglassen, das war geschätzt | ich hab mich verzählt, es waren {elf/fünf} |
    Moment, das bring ich durcheinander, {erst war Linz, dann Graz/die Lehre war vorher} |
    nicht Monate, Wochen mein ich | sag nicht geleitet, sag {mitgeholfen/unterstützt} | lass das letzte Wort weg |
    streich das mit dem Streit, der Rest {passt/ist gut} |
    ja schon, aber {das ging nur ein halbes Jahr/nur in Teilzeit} |
    stimmt so weit, bloß die Zahl nicht, es waren {acht/vierzig} | nein nicht Kita, Hort |
    nicht Lkw fahren, Lkw beladen | ich hab gesagt {fünfzehn/sechzig}, nicht {fünfzig/sechzehn} |
    schreib auch noch dazu, dass ich das {freiwillig gemacht hab/zwei Mal gewonnen hab} |
    mein Nachname ist falsch geschrieben, {mit ck/mit ß} | naa, des warn {drei/vier} und ned fünf |
    Entschuldigung falsch gesagt, ich war Helfer, nicht Meister | korrigiere, es war {Herbst/im Jahr davor} |
    mach aus dem Chef bitte {Vorarbeiter/Schichtführer} | genau genommen war es {eine Umschulung/ein Praktikum} |
    Sie haben mich falsch verstanden, ich {fahre keine Busse, ich repariere sie/verkaufe nicht, ich kaufe ein} |
    doch nicht 2015, {das war ein Jahr später/2014 war das} |
    {nein/ach was}, {das war der andere Betrieb/es waren nur sechs} |
    {ich korrigiere mich/ich muss mich verbessern}, {es waren vierzehn/das war im Februar} |
    {eigentlich war ich nur Aushilfe, nicht Angestellte/besser gesagt waren es zwei Teams, nicht eins} |
    {geleitet/organisiert} {ist zu viel gesagt, ich hab geholfen/klingt zu groß, sagen Sie unterstützt} |
    {Experte ist/fließend ist} {übertrieben, schreib Grundkenntnisse/zu hoch gegriffen, sag ganz gut} |
    {dreimal die Woche, Verzeihung/vier Tage, Tschuldigung/alle zwei Monate, Entschuldigung/im Juni, pardon} |
    {sechsmal im Jahr, hab mich versprochen/nur einmal am Tag, sorry/täglich, Entschuldigung, nicht wöchentlich} |
    {so/etwa/öppe/vielleicht} {zehn/fünfzig/drei/zweihundert} {am Tag/in der Woche/i dr Wuche/im Monat}{, im Sommer mehr/, je nachdem/} |
    {jeden Tag/jeden Morgen/zweimal die Woche/ständig}{, das ist mein Beruf/, so ist das halt/} |
    {wir haben/da sind} {vierzig/so neunzig} {Gäste/Hunde/Patienten/Kunden} {am Tag/in der Saison} |
    {wir haben/ich hab} {einen Preis bekommen/die Prüfung bestanden/nie einen Unfall gehabt/die Azubis eingearbeitet} {2021/drei Jahre hintereinander/} |
    das {hab ich/han i} {in der Werkstatt/beim Bund/bim Vater} {gelernt/glehrt} |
    ja, {an den Maschinen/fünf Jahre lang/auf dem Schiff} | von {Mai 2014/2009} bis {Juni 2018/letztes Jahr/heute} |
    ich habe {Mails/E-Mails/die Post/Nachrichten} {beantwortet/geschrieben/sortiert/bearbeitet} |
    {vor allem/meistens} {Mails und Telefon/E-Mails und Briefe} | {Kunden/Lieferanten} hab ich {angemailt/per Mail geantwortet}`,
  yes: `ja lass so | lass es so | das reicht | reicht so | das genügt so | ja so klingt das nach mir |
    jetzt haben Sie's | so bin ich das | ja das bin ich | genau, jetzt passt's | kann man so sagen |
    so kann man das sagen | entschuldigung, ja, genau so | sorry, ja, passt | tschuldigung, ja, so passt es |
    na gut, dann lassen Sie es drin | ach ja, kommt rein | ja | ja bitte | ja speichern | genau | stimmt | richtig |
    passt | passt so | ja das ist richtig | jawohl | in ordnung | einverstanden | ja gerne | klar | so ist es |
    kannst du so lassen | das können Sie speichern | ja mach das | gut so | okay speichern Sie das | auf jeden fall |
    perfekt | ja so hab ich das gemeint | jo | jep | schreiben Sie das so auf | so lassen | alles richtig | sicher |
    natürlich | von mir aus | ja doch | sehr gut | korrekt | mhm | das haben Sie richtig verstanden | nehmen wir so |
    ja das ist gut so | ja klingt richtig | ja dürfen Sie | rein damit | ja behalten | machen Sie das |
    genau das meinte ich | das ist gut so wie es ist | damit bin ich zufrieden | nichts hinzuzufügen | okay ja |
    na klar | ja speichern bitte | ich denke schon | sehr schön | das reicht so | keine änderungen | kommt hin |
    nein das ist gut so, speichern | ganz genau | selbstverständlich | gerne | super speichern | meinetwegen |
    ich würde sagen ja | schön gesagt | das haut hin | können wir so machen | freilich | aber ja | das stimmt so |
    ja das können Sie so übernehmen | jawoll | passt schon | ja das sind alle |
    ja gern, das können Sie so aufschreiben | ja speichern Sie das | okay | ja so ist das richtig | ja genau so |
    das trifft es | klar doch | ja machen Sie mal | übernehmen Sie das | ja danke | das ist richtig so | gerne so |
    ja so war das | hundertprozentig | können Sie so lassen | haben Sie richtig verstanden | ja klar speichern |
    das war's genau | prima so | ja das ist korrekt | tun Sie das | ja ja | na gut ja | so stimmt's | ja das passt |
    ja das stimmt | stimmt genau | ja so war's | so war das | ja prima | ja gut | gut | ja alles richtig | ja ist gut |
    ist gut so | passt perfekt | ja eh | eh klar | ja freilich | na sicher | ja sicher | sicher doch | bitte speichern |
    dann speichern Sie das | ja schreiben Sie das auf | können Sie so machen | ja machen wir so | ja nehmen Sie das so |
    haargenau | wunderbar | ja wunderbar | okay passt | ja okay | ist recht | ja bitte speichern Sie das |
    ganz richtig | ja richtig | das ist korrekt | ja hab ich gesagt | ja so in etwa | so in etwa | ungefähr so ja |
    kommt ungefähr hin | schreibst das auf bitte | ja das passt, behalten | ja das stimmt soweit | stimmt soweit |
    soweit richtig | so passt das | ja so passt das | super | toll | prima | ja super | sehr schön ja | jup |
    stimmt jetzt | jetzt stimmt es | ja passt | ja so ist es | mhm genau so | das kann man so lassen | passt scho |
    ja ja das ist schon richtig | besser hätt ich's nicht sagen können | ja bitte so übernehmen |
    so hab ich das gemeint | ähm ja doch das stimmt | hört sich gut an | da hab ich nix dran auszusetzen | eben |
    ja ist richtig so danke | Ja, das trifft es. | exakt | so und nicht anders | das haben Sie schön gesagt |
    nee nee das ist gut so | von mir aus gerne | kannste so schreiben | ja gut is |
    stimmt alles ja auch das mit den Zahlen | so war's | geht klar | na also jetzt haben wir's | sehr gut getroffen |
    ich bin zufrieden damit | joa kann man so sagen | genau so wars | genau so war's | so wars | ok | ok passt |
    ok speichern | ok gut | so isses | joa | jo passt | ja mei passt scho | jap | können Sie lassen | kann so bleiben |
    ja das kann man so lassen | ja klar doch | genau so hab ich das gesagt | ja hört sich gut an | trifft es genau |
    von mir aus gern | logisch | na logo | aber sicher | aber gern | richtig erkannt | gut verstanden |
    Sie haben das richtig verstanden | so würde ich das auch sagen | kann man so schreiben | können Sie so schreiben |
    schreiben Sie das so | schreiben Sie das so hin | schreib das so hin | ja schreib das hin | ja rein damit |
    gekauft | super passt | klasse | top | tiptop | perfekt danke | wunderbar so | ausgezeichnet | ja ja passt |
    ja ja stimmt schon | stimmt schon | stimmt so | ja stimmt so | alles gut | alles gut so | alles klar speichern |
    alles klar | geht in Ordnung | ist in Ordnung | ja ist in Ordnung | ist mir recht | mir recht | ja sowieso |
    ja eben | jo genau | hm ja | hm ja gut | na gut | na schön | mhm ja | ja bin ich zufrieden | bin zufrieden |
    damit bin ich einverstanden | keine Einwände | nichts dagegen | ja das ist richtig so | das ist alles richtig |
    ja das war alles richtig | sehr wohl | nun gut | na gut dann so | k | das wär's | das wärs | das wär alles |
    mehr war's nicht | das war's so | jou | jau | jo ist gut | das reicht schon | ja vielen Dank | ja bitte danke |
    ja herzlichen Dank | {ja/gut/okay}, {tun Sie das rein/das passt/schreiben Sie das rein/so stimmt's} |
    {ja/jo}, {machen Sie das/nehmen Sie das so} | {ja genau/genau}, {mit y/mit th/so schreibt man es} |
    {ja/jawohl} das können Sie so {nehmen/aufschreiben/lassen} | {perfekt/bestens/einwandfrei}, {weiter so/nehmen wir} |
    {ja/jo} {des passt scho/genau des/eh/mei} | {ja richtig/ja gut/stimmt so} {danke/bitte} |
    {das ist/so ist es/das passt} {gut/richtig/so} {ja/danke} |
    {jo/jau/ja/jep} {stimmt/so lassen/schreiben Sie's hin/mach das} | {ja/jawohl} {so war das/klingt gut/schreib das} |
    {perfekt/super/genau} {danke/ja/so isses} | {können Sie/kannst du} {so speichern/so lassen/so schreiben} |
    {nu/jo/joa/ja/jup/jep/jawoll/eh} |
    {ja/jo/nu/joa} {genau/klar/bitte/eh/passt/passt scho/man/gern/mach/mach das/mach ma/speicher ab/guet/freilich/sicher/stimmt so} |
    {passt/basst/stimmt/genau/richtig/safe/geht klar/läuft} {so/scho/, speichern/, danke/} |
    {das chasch so näh/das kannst du so nehmen/so kannste das lassen/kannste so speichern} |
    {mach/mach ma/mach mal/schreib/schreib ihn/leg los/nur zu/los} |
    {ja eh, bitte/na klar/na freilich/aber sicher/logisch/unbedingt} |
    {sehr gern/ja, schreiben wir einen/ja, mach einen} |
    {jau/allns klor/läuft/jo mei, ja/das stimmt so/dat stimmt/so ist das/haut hin/aber gern/nur zu}`,
  no: `nein sonst nichts | nein | nee | nein das stimmt nicht | falsch | das habe ich nicht gesagt | nicht speichern |
    lieber nicht | nicht ganz | nö | bloß nicht | so nicht | das ist falsch | Sie haben mich falsch verstanden |
    vergessen Sie das | löschen Sie das wieder | ich sag's nochmal | nochmal von vorn | das war anders gemeint |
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
    um Gottes willen nein | das bin doch nicht ich | nein ist nicht gut so | nee das klingt komisch | auf keinen Fall |
    da stimmt was nicht | leider nein | Nein, bitte nicht speichern. | das ist ja totaler Unsinn | ach was | nix da |
    wie kommen Sie denn darauf, nein | eher nicht | das gefällt mir so nicht | du hast dich verhört | fast aber nein |
    mit Verlaub, das ist verkehrt | ganz falsch | das ist Quatsch | so stimmt das nicht | nee so nicht |
    nee das war anders | das war anders | nein anders | das haben Sie falsch verstanden | sicher nicht |
    bestimmt nicht | ganz bestimmt nicht | das würde ich nicht sagen | das würde ich anders sagen |
    {nein/nee/nö} {stimmt nicht/so nicht/hab ich nicht gesagt/nicht speichern} | {na/nei} {so nicht/das stimmt nid} |
    das {hab ich so nicht gesagt/ist falsch/ist Quatsch} |
    {nein/ne}, {das klingt gar nicht nach mir/da ist was falsch angekommen} |
    {so hab ich/so hätt ich} das {nicht gemeint/nie formuliert} | {das ist/das war} {völlig daneben/so nicht richtig} |
    {auf gar keinen Fall/unter keinen Umständen} | {nee du/nein du}, {so nicht/lieber nicht} | das kannst du vergessen |
    {nein bitte/bitte} nicht {aufschreiben/übernehmen} | da hast du {mich falsch verstanden/was durcheinandergebracht} |
    das passt so {nicht/gar nicht} | na, {des stimmt ned/so is des ned} | nei, {das stimmt nöd/so nöd} | nicht richtig |
    {nee/nä/nei/naa/na/nö/ne} {, /}{um Himmels willen/lass das/das stimmt nicht/das isch falsch/des passt ned/danke/} |
    {lösch/vergiss/streich/schmeiß} {das/es/des} {weg/wieder/} | {nicht/ni/ned/nid} {speichern/aufschreiben/notieren} |
    {das ist/das war/des is} {keine Antwort/nur so dahergeredet/nicht für den Lebenslauf/alles durcheinander/Quatsch} |
    {lass das weg/lass gut sein damit/weg damit}`,
  repeat: `wie bitte | können Sie das wiederholen | nochmal bitte | was war die frage | was haben Sie gesagt |
    ich habe Sie nicht verstanden | wie war die frage | sagen Sie das noch mal | hä | bitte noch einmal | was | wie |
    das hab ich akustisch nicht verstanden | was haben Sie gefragt | können Sie die frage nochmal stellen |
    ich hab gerade nicht zugehört | können Sie langsamer sprechen | lesen Sie mir das nochmal vor | noch einmal bitte |
    nochmal | das habe ich nicht gehört | was haben Sie verstanden | was haben Sie gerade gesagt | bitte nochmal |
    lesen Sie mal vor | was haben Sie aufgeschrieben | was steht da jetzt | sagen Sie das nochmal | noch mal bitte |
    können Sie die Frage wiederholen | bitte langsam, mein Deutsch nicht so gut | sag das noch mal |
    die Verbindung war weg, was war das | ich hör schlecht, ein bisschen lauter noch mal | wie war die Frage gleich |
    was kam nach dem Komma | der Kleine hat geschrien, ich hab nix mitgekriegt | Bitte wiederholen. |
    ein zweites Mal für mich alte Frau |
    {sorry/Tschuldigung}, {ich war kurz weg/da fuhr ein Zug}, {was war das/was sagten Sie} |
    {sag/frag} {das noch mal/noch einmal bitte} | die Frage {hab ich verpasst/ging unter}, noch mal bitte |
    kannst du {die Frage/das} wiederholen | wie war das gleich wieder | was wolltest du wissen |
    ich hab nur die Hälfte gehört | hab ich nicht mitgekriegt | noch mal langsam zum Mitschreiben |
    was hast du grad gefragt | bitte wiederholen Frage | was hast gsagt | wie meinten, ich hör so schlecht |
    und noch mal von vorn die Frage | lies mir noch mal vor, was du dir notiert hast |
    was hast du da jetzt von mir aufgeschrieben | den letzten Satz hab ich nicht verstanden, noch mal`,
  next: `nächste frage | später | das machen wir später | weiter | nächste bitte |
    können wir weitermachen mit der nächsten | da muss ich erst nachschauen | das sage ich Ihnen beim nächsten mal |
    lassen wir das erstmal offen | fragen Sie mich das später nochmal | die nächste | überspringen wir das erstmal |
    jetzt nicht, lieber morgen | da muss ich meinen alten chef fragen | kommen wir später darauf zurück |
    eine andere frage bitte | weiß ich nicht | keine ahnung | ich weiß es nicht | das weiß ich nicht mehr |
    da fällt mir nichts ein | kann ich nicht sagen | keinen schimmer | ich kann mich nicht erinnern |
    das ist zu lange her | hab ich vergessen | da bin ich überfragt | bin mir nicht sicher |
    das haben wir nie gemessen | dazu habe ich keine zahl | puh keine ahnung | schwer zu sagen | da müsste ich raten |
    ehrlich gesagt weiß ich das nicht mehr | das ist mir entfallen | mein kopf ist leer | kann ich so nicht sagen |
    was weiß ich | gar keine ahnung ehrlich | dazu gibt es nichts zu sagen | das weiß ich leider nicht |
    da muss ich nachsehen | da müsste ich zu hause nachschauen | fällt mir gerade nicht ein | ich erinnere mich nicht |
    die nächste bitte | das lassen wir erstmal offen | fragen Sie mich das ein andermal | das hab ich nicht im kopf |
    dazu fällt mir nichts ein | später bitte | können wir das später machen | überspringen | die überspringen wir |
    lassen wir die aus | nächste | weiter bitte | nächste frage bitte | weiß nicht | weiß ich grad nicht |
    kann mich nicht erinnern | das weiß ich beim besten willen nicht | fragen Sie was anderes |
    da muss ich meine frau fragen | da müsste ich in meine unterlagen schauen | das daten habe ich nicht hier |
    gehen wir weiter | okay weiter | okay nächste frage | gut, die nächste | ja weiter zur nächsten |
    das weiß ich jetzt auswendig nicht | auswendig weiß ich das nicht | das weiß ich grad nicht genau | keine Ahnung |
    überspringen bitte | das möcht ich lieber nicht sagen | nächste Frage |
    das ist zu lange her, das weiß ich nicht mehr | das ist privat | mir fällt grad nix ein | kein Plan |
    können wir da später noch mal drauf zurückkommen | puh | das hat bei uns nie einer gemessen | weiß nich |
    Keine Angabe. | da müsste ich nachschauen | über die Firma will ich nicht reden | fragen Sie mich was Leichteres |
    ich steh grad auf dem Schlauch | eine Zahl hab ich dafür nicht | lass das Feld leer | darauf hab ich keine Antwort |
    ich nicht wissen, andere Frage bitte | lassen wir das | genug vom Krankenhaus | können wir über was anderes reden |
    weiter im Text | zu der Stelle fällt mir nichts mehr ein | nächstes Thema | reicht jetzt damit |
    das langweilt mich | hör auf mit meinem Chef | machen wir lieber was anderes | mehr gibt's da nicht zu erzählen |
    Schwamm drüber | wollen wir mal mit dem Rest weitermachen | dazu bitte keine Fragen mehr |
    den Punkt können wir abhaken | ich glaub die Bäckerei haben wir jetzt durch | Themawechsel |
    Das stellen wir zurück. | gut, Schluss mit dem Kapitel | die Frage lassen wir mal | die lassen wir mal aus |
    das hat nie einer gemessen | das hat bei uns keiner gezählt | das hat keiner aufgeschrieben |
    Zahlen hab ich da keine | das trifft auf mich nicht zu | die frage können Sie weglassen |
    das will ich nicht beantworten | fragen Sie mich das nicht mehr | die frage passt nicht zu mir |
    das geht Sie nichts an | die frage streichen | das hat mit mir nichts zu tun |
    das habe ich nie gemacht lassen Sie das weg | darüber möchte ich nicht reden | die frage ist unsinnig |
    das ist für mich nicht wichtig, weg damit | dazu sage ich nichts | das passt glaube ich nicht zu mir |
    das will ich nicht im lebenslauf haben | das ist zu persönlich | das war jemand anders, nicht ich |
    lassen Sie das einfach weg | da habe ich nie gearbeitet | das gehört nicht zu mir | lassen Sie das weg |
    dazu möchte ich nichts sagen | das geht niemanden was an | fragen Sie mich das nie wieder |
    überspringen Sie die frage ganz | das sag ich nicht | das behalte ich für mich | {kp/ka/kein plan/keinen schimmer} |
    {frag mich/mach} {was leichteres/weiter/die nächste} |
    {weiss nöd/kei ahnig/weiß net}, {nächsti frag/wiiter/nächste} |
    {da fällt mir/dazu fällt mir} {nix ein/grad nix ein} |
    {puh/hm/tja}, {das hab ich nie gezählt/da hab ich nie drüber nachgedacht/weiß ich nicht} |
    {glaub ich/muss ich gucken/da schau ich nach}, {die Scheine sind abgelaufen/wo sind die Papiere} |
    {können wir das/lassen wir das} {überspringen/später machen/erst mal} |
    {da fällt mir/mir kommt} {gerade nichts ein/jetzt nichts/auf Anhieb nichts} |
    da muss ich {nachschauen/meine Frau fragen/in die Papiere gucken} |
    {keine Ahnung/weiß nicht/weiter}, {frag was anderes/nächste Frage/lass mal} |
    {weiß ich/das weiß ich} {grad nicht/nicht mehr} |
    {das/die Frage} {hat doch nix mit mir zu tun/passt überhaupt nicht zu meiner Arbeit}, {weg damit/streichen} |
    {frag mich das bitte nie mehr/das brauchen Sie nicht noch mal fragen} | da red ich nicht drüber, {nie/Punkt} |
    das ist meine Sache | nimm die Frage raus, {so was hatte ich nie/das gab's bei uns nicht} |
    ich möchte diese Frage nicht beantworten, auch später nicht |
    die Frage kannst du {dauerhaft streichen/für immer löschen} | das geht zu weit, die Frage will ich nicht |
    bitte diese Frage löschen | bei mir gibt's keine Projekte, die Frage kann weg |
    ich hatte nie ein Team, {lass die Frage weg/also streich das} | das möchte ich nicht angeben |
    solche Fragen beantworte ich nicht | ist nicht relevant für mich, bitte entfernen | die Frage ist mir zu intim |
    will ich nicht sagen, frag auch nicht wieder | so ein Schmarrn, die Frage kannst streichen |
    das betrifft mich gar nicht | so was fragt man nicht | lösch die Frage, das war nicht ich |
    {da hab ich/da hätt ich} {jetzt keine Antwort drauf/so spontan nix} |
    {das müsst ich/muss ich erst} {nachrechnen/im Kalender nachgucken} |
    {die Zahl/das Datum} {hab ich nicht parat/weiß ich nicht auswendig} | frag mich {morgen/nachher} noch mal |
    {heb die Frage auf/die Frage parken wir} | {boah/oh je}, {das ist ewig her/da fragst du mich was} |
    da komm ich jetzt nicht drauf | hat bei uns niemand gezählt | ich überleg mir das {in Ruhe/bis morgen} |
    mach mal mit was anderem weiter | woher soll ich das wissen | das liegt mir auf der Zunge, ich komm nicht drauf |
    nächster Punkt | die Frage ist mir grad zu schwer | des woaß i jetz ned |
    weiss ich jetzt nicht, machen wir andere Frage | dazu muss ich erst meine Kollegin fragen | ich passe |
    kann ich das nachreichen | das reiche ich nach |
    {keine Ahnung/weiß ich nicht/fällt mir nichts ein}, {weiter/die nächste/nächste Frage} |
    {weiter/nächste/und jetzt/die nächste bitte}`,
  back: `zurück zur vorigen frage | können wir nochmal zurück | die frage davor |
    ich möchte meine letzte antwort ändern | eine frage zurück | zur ersten antwort möchte ich noch was sagen |
    nochmal zur letzten frage | kann ich das von vorhin noch ändern | zurück zur letzten frage |
    die vorige frage nochmal | ich will meine letzte antwort ändern |
    ich möchte bei der letzten antwort noch was ändern | {geh/gehen wir} {noch mal eine zurück/zur Frage von eben} |
    zu dem von vorhin {fällt mir noch was ein/wollt ich noch was sagen} |
    kann ich {bei der Frage davor was ändern/meine Antwort von eben ändern} |
    noch mal zurück, da {hab ich was vergessen/war ich zu schnell} |
    bei der vorletzten Frage {hab ich Mist erzählt/möchte ich was nachtragen} | spring mal zurück zur letzten Frage |
    die Frage vor dieser, da weiß ich's jetzt | jetzt ist mir die Antwort zur vorigen Frage eingefallen |
    ich will die letzte Frage noch mal beantworten | zurück zur Frage mit {dem Team/der Zahl} |
    können wir die vorherige Frage noch mal aufmachen | was ich vorhin gesagt hab, will ich ändern | eins zurück bitte |
    bitte eine Frage zurück, ich habe falsch gesagt | nomal zrugg zur letschte Frag | die vorherige bitte |
    lass uns zur letzten Antwort zurückgehen`,
  goOn: `da bin ich wieder | so ich bin wieder da | machen wir weiter | weiter mit den fragen | wo waren wir |
    ich bin bereit | fangen wir an | es kann losgehen | zurück zu den fragen | bin wieder da | fragen Sie |
    stellen Sie die nächste offene frage | legen Sie los | ich höre | so jetzt können wir | also weiter im text |
    weiter geht's | so, weiter | machen Sie weiter | ich bin wieder da | fangen Sie schon an |
    ja ja fangen Sie schon an | was kommt als nächstes | was wollen Sie noch wissen | so jetzt bin ich so weit |
    wo waren wir stehen geblieben | und was noch | was noch | sonst noch was | also gut, weiter |
    gut, machen wir weiter | bitte fahren Sie fort | ich bin jetzt so weit | also fragen Sie |
    ich würde gern mit den Fragen beginnen | ich möchte mit den Fragen anfangen | können wir mit den Fragen anfangen |
    lesen Sie mir die nächste Frage vor | stellen Sie mir die nächste Frage | dann die nächste Frage |
    und was kommt jetzt | und jetzt | {so/gut}, {wo machen wir weiter/wo sind wir stehengeblieben} |
    {die Kinder schlafen/der Besuch ist weg}, {jetzt kann's weitergehen/jetzt hab ich Zeit} |
    hab den Zettel gefunden, weiter geht's | {schieß/leg} los mit den Fragen |
    stell mir ruhig {die nächste/noch eine Frage} | Kaffee ist da, wir können | was willst du als Nächstes wissen |
    ich bin ganz Ohr | machen wir da weiter, wo wir {gestern/letztes Mal} waren | na dann mal los |
    was fehlt denn noch | was brauchst du noch von mir | bin so weit, frag | okay, kannst weiterfragen |
    bitte weiter mit Frage | von mir aus können wir anfangen | auf geht's | pack ma's | fangen wir mit den Fragen an |
    gut, dann fragen Sie mal | was gibt's noch zu klären | die nächste Frage bitte, ich bin bereit |
    bin wieder am Apparat | so, Telefon ist aus, weiter | wie geht's jetzt weiter mit den Fragen |
    frag mich einfach was`,
  wait: `moment | einen moment bitte | warten Sie kurz | sekunde | ich muss kurz überlegen |
    lassen Sie mich nachdenken | augenblick | hm | ähm | ich schau schnell nach | moment ich hole meine unterlagen |
    kleinen moment | ich bin gleich wieder da | warte mal | ich brauche eine kurze pause | wo war ich |
    da muss ich nachdenken | es klingelt gerade, moment | mal überlegen | ich muss kurz ans telefon | moment mal |
    einen augenblick | ich überlege | lassen Sie mich überlegen | es hat geklingelt, moment |
    ich muss kurz meine brille holen | gleich, ich denke noch nach | äh | kleinen moment bitte | moment bitte | gleich |
    sofort | kurz warten | ich muss nachdenken | warten Sie mal | mein telefon klingelt, moment |
    ich hole nur schnell einen stift | augenblick bitte | Moment | kleinen Augenblick bitte | Sekunde |
    da muss ich kurz überlegen | bleiben Sie dran, es klingelt | ich hol nur schnell einen Stift |
    zwei Minuten, ich muss nach den Kindern gucken | nicht so schnell | bin gleich wieder da | halt stopp |
    lass mich ausreden | ich such noch den Zettel | ich muss erst den Herd ausmachen | nicht weggehen |
    kannst du mal Pause machen | Einen Moment, ich habe einen Anruf auf der anderen Leitung. | immer mit der Ruhe |
    wart a bissl | nicht jetzt schatz ich telefoniere | stell das auf den tisch | mach bitte die tür zu | komm mal her |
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
    handy weg beim essen | kevin handy weg | Leon lass das | nee nicht du, ich telefonier grad | runter vom Sofa Bello |
    das schüttet ja wie aus Eimern | wo hab ich denn meine Brille | Essen steht im Ofen Schatz |
    mach mal die Tür zu es zieht | wer klingelt denn jetzt | ich red mit dem Computer Mama | oh die Milch kocht über |
    aua heiß | kannst du den Fernseher leiser machen | noch fünf Minuten dann Zähne putzen |
    vor dem Abendbrot gibt's keine Schokolade | feiner Hund, sitz | hat die Katze schon was gekriegt | scheiß Stau |
    frag den Papa | wann fährt dein Zug | nicht weinen, komm mal her | einen Cappuccino bitte |
    die fragt mich grad nach dem Krankenhaus Dieter | hör auf deine Schwester zu hauen | jetzt ist der Kaffee kalt |
    Gesundheit | schau mal der Himmel | hast du dein Turnzeug | stellen Sie's einfach vor die Tür, danke |
    Ruhe da hinten | wo ist jetzt der Brief hin | ja ich komm gleich runter Sabine | ist das die Kleine die schreit |
    lass den Hund nicht raus | wie bitte Schatz was willst du | ist das warm hier drin | gib mal das Salz rüber |
    Schuhe aus | das hätt ich gestern machen sollen | sag ihm ich ruf zurück | na toll jetzt hab ich alles verschüttet |
    Entschuldigung ist hier noch frei | häng mal die Wäsche raus es regnet nicht mehr | die nächste muss ich raus |
    hm hm hm hm | jetzt lad schon du blödes Ding | nicht auf den Teppich | wir haben keine Butter mehr | servus Toni |
    wer hat denn das Licht angelassen | erst Hausaufgaben dann Tablet | Thomas mach mal die Tür zu |
    Oma, ich telefoniere | jetzt klingelt es auch noch | der Bus war so laut | Entschuldigung, der Laster |
    draußen wird gebohrt | heute ist es aber heiß | mein Kaffee ist kalt | es regnet schon wieder | mein Mann ruft |
    meine Tochter ruft mich gerade | {Marko/Sabine/Papa}, {Pfanne brennt/Kundschaft/das Wasser läuft über}! |
    {Brigitte/Jürgen/Mutti}, {der Postbote/das Telefon/die Milch kocht über}! |
    {zwei Bier/drei Kaffee/ein Schnitzel} {und a Schnitzel/und eine Suppe} für {die Sechs/Tisch vier/draußen} |
    {Ahmed/Leni/Opa}, {nicht schreien/lass den Hund/setz dich hin}, {Mama spricht/ich telefoniere} |
    {der Nächste bitte/hier unterschreiben/wir haben zu} | {grüß dich Franz/servus Resi}, {bin glei da/stell's hin} |
    {kevin/emir/Seraina}, {nicht den zwölfer den vierzehner/nicht in den mund/hast du meine schere} |
    {nee/nein/ja}, {der Kaffee ist alle/das ist noch nicht fertig/morgen ab zwölf}, {ich fahr nachher los/sorry/komm später wieder} |
    {mama telefoniert grad/papa redet grad}, {das essen steht im rohr/geh spielen} |
    {gell/geh} {Oma/Schorsch}, {hol mir d'Brilln/mach's Fenster zua} |
    {Mama/Papa/Jonas/Ayşe/Schatz}, {wo ist die Fernbedienung/dein Handy klingelt/da ist jemand an der Tür} |
    {runter da/aus/lass das}, {Bello/du Spinner/das ist nicht deins} |
    {mach/macht} {die Tür/das Fenster/den Ofen} {zu/auf/aus} {bitte/es ist kalt} |
    {zieh/räum/häng} {die Jacke an/deinen Teller weg/die Tasche auf} {jetzt/bitte} |
    {wann/wo} {musst du zum Zahnarzt/kommt dein Zug/ist die Oma}, {Schatz/Lukas} |
    {ja/nee}, {Tisch vier/der blaue/der Wagen steht hinten}, {Kollege/Uwe} |
    {Morgen/Servus/Mahlzeit} {Peter/Sandra/Kollege}, {das Paket liegt im Flur/ich telefoniere/bin gleich da} |
    {willst du/wer will} {Kaffee/Nudeln/noch ein Brot} | {nicht hauen/hör auf/nicht aufs Sofa/spuck das aus} |
    {macht/das sind} {vier achtzig/zwölf Euro} {bitte/zusammen}, {mit Karte/brauchen Sie eine Tüte} |
    {das Baby/der Kleine/sie} {weint/hat Hunger/schläft endlich} | {mach/dreh} {den Fernseher/das Radio} {leiser/aus} |
    {Essen/Abendbrot} {ist fertig/steht im Kühlschrank/um sechs} |
    {der Bus/der Klempner/die Post} {ist da/kommt wieder zu spät} | {haben wir noch/hol mal} {Milch/Windeln/Brot} |
    {anne/baba/mamo}, {ich telefoniere gerade/gleich} | {Gesundheit/Vorsicht/pass auf die Stufe auf} |
    {hast du/sind} {deine Hausaufgaben gemacht/die Zähne geputzt} |
    ich {bring das nachher/hol die Kinder ab/komm gleich runter}, {Schatz/Mama} |
    {Moment/halt/wart mal}, {es klingelt/der Hund muss raus/ich hol die Brille/ich guck nach} |
    {eine Sekunde/zwei Minuten/kleinen Moment} {bitte/noch} | {hoppla/sorry}, {Handy runtergefallen/das war der Hund} |
    ich {überlege/denk nach/such} {noch/kurz} |
    {hast du/wer hat} {meinen Schlüssel gesehen/den Müll rausgebracht}, {Schatz/Micha} |
    {nimm/tu} {die Füße vom Tisch/den Finger aus der Nase} |
    {ich komm gleich/zwei Minuten noch}, {Mäuschen/Papa redet noch} | hier bitte, der Rest ist für Sie |
    {einmal/zweimal} {Pommes rot-weiß/Currywurst} {zum Mitnehmen/bitte} |
    {die Waschmaschine/der Trockner} {ist durch/piept} |
    {Oskar/Mia}, {das ist Papas Telefon/iss deine Banane/lass die Katze los} |
    {nächster Halt/an der Ampel} {müssen wir raus/links} |
    {psst/leise}, {das Baby schläft/ich hab jemanden am Apparat} |
    {wo willst du/wo wollt ihr} denn {hin/schon wieder hin} |
    {den Kassenzettel/eine Tüte} {brauch ich nicht/bitte noch} | {hier/da} ist {aber nicht der Parkplatz/besetzt} |
    {hat es/hat's} {geschmeckt/wehgetan}, {Schätzchen/Bub} | {die Oma/der Opa} {schläft/kommt zum Kaffee} |
    {Mensch/Mann}, {pass doch auf/fahr doch} | {sag Tante Inge Hallo/gib Pfötchen} |
    {wie viel/was} macht das {zusammen/dann} | ach, {der Nachbar mäht schon wieder/jetzt regnet's rein} |
    {Frau Doktor/Herr Meier}, {ich bin gleich bei Ihnen/Zimmer drei ist frei} |
    {stell/stellt} {die Kiste ins Lager/die Räder in den Keller}, {danke/ja} | {zu mir/bei Fuß}, {Rocky/Luna} |
    {Kinder/Jungs}, {Schuhe aus/nicht so laut} | {gib her/lass mal sehen}, {du Schlingel/Opa} |
    {die Nudeln/die Kartoffeln} {sind gleich fertig/kochen über} |
    {wir sehen uns nachher, Schatz, ich telefoniere noch/gleich, Mama, ich bin am Telefon} | {Rechnung/Zahlen} bitte |
    {der Hund muss raus/die Katze kotzt} | {bleib/bleiben Sie} {mal kurz dran/in der Leitung} |
    {lass/lassen Sie} mich {mal rechnen/kurz nachzählen} |
    {ich hol/ich such} {schnell die Lesebrille/eben das Zeugnis} |
    {der Postbote/die Nachbarin} klingelt, {bin gleich zurück/Moment} | {Sekündchen/Momentchen} |
    das muss ich mir erst durch den Kopf gehen lassen | wart, ich geh mal raus, hier ist's laut |
    ich muss kurz die Herdplatte runterdrehen | langsam, ich denk noch | ich schreib mir das eben auf |
    gib mir eine Minute | wart gschwind | kurze Pause bitte | ich muss mal eben aufs Klo |
    nicht auflegen, ich komm wieder | hab's gleich | bitte warten, ich suche Papier | lassen Sie mir einen Augenblick |
    ich muss das Auto einparken, Sekunde | einen Schluck Wasser, dann |
    {wart/warte/Moment/Sekunde} {, /}{die Katze/das Baby schreit/es klingelt/mein Bus kommt/der Hund/ich muss kurz weg} |
    {das war nur/das ist bloß} {die Tür/der Wind/mein Mann} | {Lena, Schuhe an/Minka, raus da/Jonas, nicht jetzt}`,
  trouble: `der ton ist schlecht | Sie sind ganz abgehackt | mein mikrofon ist kaputt | ich höre Sie kaum |
    Sie sind zu leise | es hallt | die verbindung ist schlecht | ich sehe nichts auf dem bildschirm | die seite hängt |
    mein akku ist gleich leer | das funktioniert nicht | Sie reden zu schnell | unterbrechen Sie mich nicht |
    lassen Sie mich ausreden | seien Sie still | kann ich auch tippen | das haben Sie mich schon gefragt |
    das habe ich doch schon gesagt | ich verstehe Sie schlecht | Sie sind sehr laut | es knackt |
    mein kopfhörer geht nicht | das internet ist langsam hier | Ihre frage war abgeschnitten |
    der bildschirm ist schwarz | Sie hören mir nicht zu | Sie verstehen mich nicht | lassen Sie mich reden | ruhe |
    warten Sie bis ich fertig bin | ich war noch nicht fertig | Sie wiederholen sich | ich tippe lieber |
    Sie sind schlecht zu hören | das ist ganz leise | sprechen Sie lauter | langsamer bitte |
    die frage war abgeschnitten | das habe ich schon gesagt | das nervt | so ein mist | das ist zeitverschwendung |
    kann ich das auch schreiben | Sie verstehen mich überhaupt nicht | immer dieselbe frage | ich kann Sie nicht hören |
    die leitung ist schlecht | Sie sprechen zu schnell | Sie haben mich unterbrochen | lassen Sie mich mal reden |
    darf ich das schreiben | ich schreibe das lieber | das habe ich schon beantwortet |
    wie oft soll ich das noch sagen | schon wieder diese frage | ach kommen Sie | das ist doch lächerlich |
    ich war noch nicht fertig mit Reden | so ein Käse | {du redest mir/Sie reden mir} dauernd {dazwischen/rein} |
    {jetzt hängt's/es lädt und lädt} | ich hör {ein Echo/nur Rauschen} |
    {hab ich doch gerade/das hab ich dir schon dreimal} gesagt | deine Stimme {ist weg/bricht ab} |
    das ist doch {Mist/zum Haareraufen} | der Bildschirm ist eingefroren |
    {lass mich/lassen Sie mich} doch erst mal fertig erzählen | ich hab keinen Empfang hier |
    du verstehst mich immer falsch | der Lautsprecher geht nicht | ich seh da gar keinen Knopf | das Ding spinnt |
    so wird das nix mit uns | du bist viel zu laut | dreh mal die Lautstärke hoch | kann ich es lieber eintippen |
    das ist jetzt die gleiche Frage wie eben | du hörst nicht zu | bitte langsam reden, ich komme nicht mit |
    die App stürzt dauernd ab | das dauert ewig, bis du antwortest | mein WLAN ist so schlecht | jetzt war der Ton weg |
    das klappt ja hinten und vorne nicht`,
  hello: `kann ich einfach losreden | muss ich jetzt einfach reden | läuft das schon | hallo | hören Sie mich |
    sind Sie noch da | guten tag | guten morgen | hallo ist da jemand | bin ich zu hören | geht das mikrofon |
    können Sie mich hören | grüß gott | servus | moin | guten abend | test test | hallo hallo | hallo odalie |
    hallo hören Sie mich | verstehen Sie mich | hallo ja ich höre Sie | ich höre Sie gut | ja hallo | hört mich jemand |
    hallo, hört mich jemand | kann mich wer hören | hallo hier ist peter | guten tag mein name ist müller |
    hallo odalie ich bin's | hallöchen | huhu | tach | guten Morgen | grüß Gott | hi Odalie | servus da bin ich wieder |
    Guten Tag, mein Name ist Schneider. | na wie geht's | schönen guten Abend | wie geht es Ihnen | wie geht's |
    freut mich | schön Sie kennenzulernen | Sie haben eine nette stimme | wie war Ihr tag | Sie sind lustig |
    Sie sind aber nett | {na/und}, {wie läuft's bei dir/alles klar bei dir} |
    {schön/nett}, {dass du da bist/mit dir zu plaudern} | hast du auch mal Feierabend, du Arme |
    du hast ja eine angenehme Stimme | das macht ja richtig Spaß mit dir | freut mich, Odalie |
    mit Ihnen kann man reden | du bist ja lieb | hattest du ein schönes Wochenende | ich hoffe, es geht Ihnen gut |
    du bist aber geduldig | angenehm | du bist ja auf Zack | wie ist das werte Befinden | hübscher Name, Odalie |
    gut geschlafen | du bist witzig | Sie machen das prima, wissen Sie das | ich mag dich |
    du bist ja freundlicher als die vom Amt | lustig bist du | ganz meinerseits |
    {hallo/servus/moin/grüezi/tach/hey/heyy} {, /}{ich bin/da isch/i bin/hier ist} {der Karl/die Resi/Fatma/dr Res} {, was geht/, grüß Gott/} |
    {meine Tochter/eine Freundin/das Amt/mein Kollege} {hat mir das gezeigt/hat gesagt, ich soll anrufen/schickt mich} |
    {ist da/sind Sie/bist du} {Odalie/die Computerfrau} |
    ich hab noch nie mit {einer Maschine/so einem Programm} geredet |
    {schön/freut mich}, {Sie kennenzulernen/dich kennenzulernen} | {was geht/wie läufts/na, alles klar} |
    {moin/moin moin}, {Hinrich hier/hier is Antje} | mien {Deern/Jung} seggt, ik schall anropen |
    {guten Abend/guten Morgen/hallo}{, Odalie/}. mein Name ist {Amina/Paul/Gerda/Milan} |
    {mein Name ist/ich heiße} {Ruth/Oleg/Maja} | {mein Name ist/ich heiße} {Ines/Jörg}, {hallo/guten Tag} |
    {guete Morge/guete Tag/guten Morgen}, {de Ueli/d Vreni/die Anna} {am Apparat/isch da/hier}`,
  thanks: `danke | vielen dank | danke schön | das hat mir geholfen | super danke | besten dank | danke das ist nett |
    ganz lieb von Ihnen | herzlichen dank | toll gemacht | merci | vielen Dank | dankeschön das war lieb |
    super danke dir | das hat mir echt geholfen | ich dank Ihnen recht herzlich | du bist ein Schatz |
    Besten Dank für die Hilfe. | tausend Dank | das ist aber nett von Ihnen | thx | vergelt's Gott |
    toll gemacht Odalie | danke für Geduld mit mir`,
  feelings: `ich hab so die nase voll von schichten | ich bin so müde heute |
    ich kann die nachtschicht nicht mehr sehen | mir reicht es mit den wochenenden | ich bin nervös |
    ich habe meine arbeit verloren | ich bin so müde | das ist mir peinlich | ich finde nie wieder eine stelle |
    ich kann das nicht gut | ich rede nicht gern über mich | ich bin etwas gestresst | es war ein schweres jahr |
    ich komme mir dumm vor | ich hab kopfweh | das fällt mir schwer | ich hab keine lust mehr |
    mein deutsch ist nicht so gut | ich bin aufgeregt | ich hab etwas angst vor dem gespräch | ich fühle mich alt |
    ich habe schon so viele bewerbungen geschickt | mein chef war furchtbar zu mir | das macht mich traurig |
    mir wurde gekündigt | mit einer maschine zu reden ist komisch | ich hab schlechte laune |
    ich bin ein bisschen aufgeregt | ich bin seit einem jahr arbeitslos | ich habe das noch nie gemacht |
    ich kann doch nichts besonderes | ich habe ja nur geputzt | mit computern habe ich es nicht so |
    seit mein mann tot ist ist es schwer | ich bin ganz aufgeregt | ich bin etwas nervös | mir ist das peinlich |
    ich kann so was nicht gut | {okay/so}, jetzt {gehts mir schon besser/bin ich ruhiger} |
    {ich bin/bin} {mega nervös/voll aufgeregt} |
    ich bin {fix und fertig/total nervös/ganz schön müde/bisschen traurig} {heute/von dem allen/deswegen} |
    das war {ein furchtbares Jahr/eine schlimme Woche/echt hart} |
    {mir fehlt/ich vermisse} {die Arbeit/die alte Truppe} |
    {jetzt geht's mir/ich fühl mich} {besser/schon leichter/blöd} |
    {ich hasse/ich mag} {es, über mich zu reden/das nicht} | {ich könnt heulen/mir wird das alles zu viel} |
    ich hab {Schiss/solche Angst}, {dass ich mich blamier/dass das wieder nix wird} |
    {schon die zwanzigste Absage/wieder eine Absage}, das zieht runter | mir {zittern die Hände/klopft das Herz} |
    ich bin so froh, {dass das vorbei ist/dass mir wer hilft} | ich schäm mich ein bisschen |
    das macht mich ganz wuschig | ich fühl mich so nutzlos ohne Arbeit | daheim fällt mir die Decke auf den Kopf |
    ich bin stolz drauf, muss ich sagen | ach, das waren schöne Zeiten | ich hab schlecht geschlafen |
    das frustriert mich total | bin heut nicht gut drauf | ich trau mir das nicht zu | mir geht's grad nicht so gut |
    ich bin ein bisschen durcheinander | ich freu mich schon richtig | seit der Kündigung bin ich ganz unten |
    ich bin traurig, viel Heimweh | jetzt hab ich wieder Hoffnung | das nervt mich so, diese Bewerberei |
    mein Deutsch {ist nicht so gut/nicht gut}, {Entschuldigung/sorry} | ich spreche nicht gut Deutsch |
    ich bin {nervös/schlecht} mit {Computern/so was}`,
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
    um welche Stelle geht es | geht es um die Bäckerei | meinen Sie jetzt die Schule oder die Firma | wie zum Beispiel |
    was wollen Sie da hören | was sagt man da so | was heißt das denn | was ist das denn | nie gehört, was ist das |
    wofür steht das | was meinen Sie {jetzt damit/damit genau}, so {Kurse/Abendschule/Scheine} |
    was {meinst du/meinen Sie}, {Messer/Programme/den Herd} |
    {was/wie} {meinen Sie/meinst du} {damit/mit erreicht/mit Werkzeug} |
    {meinen Sie/meinst du} {bei der Arbeit/die letzte Firma/was ich jeden Tag nehme} |
    {versteh ich/kapier ich} {nicht/die Frage nicht} | {was ist/was soll} {ein Erfolg/das heißen} |
    {was für/welche} {Sachen/Geräte} {meinen Sie/wollen Sie hören} |
    {was wär denn eine gute Antwort/wie sähe denn so eine Antwort aus} |
    {auf was/worauf} {zielt die Frage ab/willst du raus} |
    ich {steh auf der Leitung/kapier's nicht}, {was willst du wissen/wie ist das gemeint} |
    was ist denn {eine Kennzahl/ein Erfolg} in der Pflege | {wozu/für was} {muss man das wissen/ist die Zahl gut} |
    reicht es, wenn ich {grob schätze/nur das Jahr sage} | von welcher {Firma/Zeit} reden wir gerade |
    meinst du {nur mich/uns alle} | soll ich {alles aufzählen/nur das Wichtigste sagen} | gib mir mal ein Beispiel |
    wie ausführlich willst du das | was verstehst du unter {Verantwortung/Ergebnis} | muss das auf den Tag genau sein |
    spielt das eine Rolle | zählen {Praktikanten/Lehrlinge} als Team | was soll denn da besser geworden sein |
    ist das eine Fangfrage | in der Putzkolonne gibt's doch keine Ergebnisse, was soll ich sagen |
    meinen Sie am Anfang oder am Schluss | das ist mir zu abstrakt, geht's einfacher |
    bitte andere Wörter, ich nicht verstehen die Frage | was meinsch demit | wie moanst des |
    warum fragst du nach Zahlen | darf die Antwort auch kurz sein | und wenn das mehrere waren, welche nehm ich |
    sagt man da den Titel oder was man gemacht hat | was bringt das für die Bewerbung, wenn ich das sage`,
  howLong: `wie viele fragen sind es noch | wie lange dauert das noch | sind wir bald fertig | wie viel zeit haben wir |
    kommt noch viel | ist das die letzte frage | wie spät ist es | wie lange noch | wann sind wir durch |
    wie viele noch | wie viele fragen kommen noch | wie viel zeit haben wir noch | dauert das lange |
    ich hab nur kurz Zeit | ich habe nicht viel Zeit | ich hab's eilig | ich habe nur zehn Minuten |
    {geht das/dauert das} {noch lang/länger als eine Stunde} | {wie viel/was} kommt denn noch {alles/an Fragen} |
    ich muss um {fünf/drei} weg, {schaffen wir das/reicht das} | haben wir's bald | ist das jetzt die letzte |
    schaffen wir das heute noch | wie weit sind wir | wie viele Minuten brauchen wir noch | sind's noch viele |
    die Hälfte haben wir aber, oder | mein Bus geht in zehn Minuten, reicht die Zeit |
    wie lang braucht man da insgesamt | wann bin ich fertig damit | noch viel Frage | ich hab nicht ewig Zeit |
    ist es noch weit bis zum Ende | {was ist/welche Fragen sind} noch offen | was {brauchst du/brauchen Sie} noch von mir |
    {ist/wäre} noch {was/etwas} offen | was steht noch aus`,
  isSaved: `haben Sie das gespeichert | ist das gespeichert | haben Sie das | haben Sie das notiert | ist das drin |
    hat das geklappt | haben Sie alles mitbekommen | wurde das gespeichert | ist meine antwort gespeichert |
    haben Sie alles | {ist das jetzt/hast du das} {irgendwo festgehalten/aufgeschrieben} |
    nicht dass {alles weg ist/das verloren geht}, {ist das gesichert/hast du das} | hast du mitgeschrieben |
    steht das jetzt drin | wenn ich auflege, ist {dann alles weg/das dann noch da} |
    sind meine Antworten von gestern noch da | hat er das jetzt gespeichert |
    muss ich noch auf Speichern drücken oder ist das schon drin | ist alles angekommen, was ich gesagt hab |
    ging das durch | bleibt das erhalten, wenn ich zumache | haben Sie sich das gemerkt |
    hast du die letzte Antwort noch mitgekriegt | wurde das übernommen | hast du alles notiert, was ich gesagt hab |
    ist meine Arbeit von vorhin noch da | hast du das alles aufgenommen in den Lebenslauf`,
  who: `sind Sie ein echter mensch | wer sind Sie | rede ich mit einem roboter | sind Sie ein computer |
    wie heißen Sie | ist das eine aufnahme | bist du eine ki | wer hat Sie gemacht | woher kommen Sie |
    wie alt sind Sie | wer bist du | bist du ein Roboter | red ich hier mit einem echten Menschen |
    wie heißt du noch mal | wo kommst du her | wie alt bist du eigentlich | wer hat dich gebaut |
    du klingst wie meine Nichte, bist du echt | bist du so eine KI | schläfst du auch mal |
    {bist du/sind Sie} {aus Fleisch und Blut/eine vom Amt} |
    {mit wem/mit was} {red ich da eigentlich/hab ich das Vergnügen} | bist du ein Programm | sitzt da ein Mensch |
    welche Firma steckt hinter dir | wie ist Ihr Name | von wo rufst du an | bist du vom Jobcenter |
    ist das eine Computerstimme | du bist nicht echt, oder | sind Sie die gleiche wie gestern | bist du eine Frau |
    wie war der Name | wer spricht da | bisch du en Mensch | hast du Familie`,
  privacy: `wird das aufgenommen | wer hört das | speichern Sie meine stimme | was passiert mit meinen daten |
    bleibt das unter uns | sieht das mein chef | wer kann das lesen | ist das sicher | hört da jemand mit |
    geben Sie das weiter | nehmen Sie das auf | wer hört hier alles mit | lauschst du die ganze Zeit |
    verkauft ihr meine Daten | kriegt mein Chef das mit | was passiert nachher mit meiner Stimme |
    Wo werden meine Daten gespeichert? | siehst du mich | was passiert mit den Antworten | wer liest das |
    wer liest meine Antworten | liegt das auf Ihren Servern | wo liegt das dann |
    {kriegt/erfährt} das {Jobcenter/mein Mann} {mit/davon}, was ich hier sage |
    wo {landet das alles/bleiben die Daten} | kann {das jeder lesen/da jemand mitlesen} |
    löscht ihr das {irgendwann/hinterher wieder} | ist mein Gespräch geheim | was macht ihr mit dem, was ich erzähle |
    darf ich hier offen reden oder hört wer zu | gebt ihr meine Nummer weiter | krieg ich dann Werbung |
    kann ich meine Daten löschen lassen | wird meine Stimme gespeichert | hört mein Chef das irgendwie |
    läuft da ein Band mit | sieht die Firma, was ich dir sage | ist das mit dem Datenschutz in Ordnung |
    meine Daten sind sicher bei euch | wer kommt an meine Daten ran | wie lange hebt ihr das auf | geht das an Google |
    ist die Kamera an | ich hab Angst wegen Datenklau, ist das hier sicher`,
  write: `hallo ich brauche einen Lebenslauf | ich möchte meinen Lebenslauf machen |
    guten Tag meine Tochter sagt, Sie helfen beim Lebenslauf | ich muss bis morgen einen Lebenslauf haben |
    ich soll hier einen Lebenslauf machen | ich will mich bewerben und brauche einen Lebenslauf |
    können Sie mir beim Lebenslauf helfen | ich hab noch nie einen Lebenslauf geschrieben |
    wie geht das hier mit dem Lebenslauf | ich wollte mal schauen, wie das mit dem Lebenslauf geht |
    servus ich bräuchte einen Lebenslauf | fangen wir mit dem Lebenslauf an |
    ich habe zehn Minuten für meinen Lebenslauf | mein alter Lebenslauf taugt nichts mehr |
    das Amt will einen Lebenslauf von mir | moin ich brauch was für meine Bewerbung |
    ich möchte heute den Lebenslauf fertig kriegen | mir wurde gesagt, hier geht das mit dem Lebenslauf |
    ich bin zum ersten Mal hier und brauche Hilfe beim Lebenslauf | es geht um meinen Lebenslauf |
    erst mal auf {Deutsch/Englisch} bitte | {auf Deutsch/auf Englisch} zuerst, {Englisch/das andere} später |
    schreiben Sie mir einen lebenslauf | machen Sie einen neuen lebenslauf | lebenslauf erstellen |
    schreiben Sie den lebenslauf auf englisch | schreiben Sie meinen lebenslauf mit den antworten neu |
    ich brauche einen neuen lebenslauf | bringen Sie meinen lebenslauf auf den neuesten stand |
    einen lebenslauf aus meinen angaben machen | schreiben Sie mir einen schön gestalteten lebenslauf |
    ein lebenslauf für bewerbungssysteme bitte | können Sie mir einen lebenslauf machen |
    bitte einen lebenslauf schreiben | erstellen Sie mir einen lebenslauf |
    schreiben Sie meine lebensläufe mit den antworten neu | alle lebensläufe neu schreiben |
    nehmen Sie meine antworten in die lebensläufe auf | nach dem gespräch bitte alle lebensläufe neu schreiben |
    kommen meine antworten in die lebensläufe |
    {mein Chef/der Betrieb/unser Laden} {sperrt zu/macht dicht/hört auf}, und ich {brauche/brauch} {einen Lebenslauf/eine Bewerbung} |
    ich habe {noch nie/seit zwanzig Jahren nicht} {einen/einen Lebenslauf} geschrieben |
    ich war {zwei Jahre/lange} {zu Hause/weg} und will {wieder arbeiten/wieder anfangen}, {dafür brauch ich einen Lebenslauf/können Sie mir helfen} |
    {yo/hey} {brauch/ich brauch} {lebenslauf/bewerbung} für {ausbildung/praktikum/ferienjob} |
    {hoi zäme/sali/hoi}, {chasch mir mit em cv helfe/ich bruche en Lebenslauf/ich möcht mich bewerbe} |
    ich {soll/will} mich bewerben, {weiß aber nicht wie das heute geht/hab aber lange keinen Lebenslauf gemacht} |
    {griaß di/grüß Gott/servus}, {i bräucht an neichn Lebenslauf/i brauch a Bewerbung} |
    {hallo/guten Tag}, ich will {Bewerbung machen/Lebenslauf schreiben}, {kannst du helfen/bitte helfen} |
    {Moin/Servus/Grüezi/Hoi}. {Meine Tochter/Mein Berater} sagt, ich soll {mit dir reden/hier anrufen/das mal probieren}. |
    {ich soll hier/ich wollt} {was für meinen Lebenslauf machen/einmal schauen wie das geht/einen Lebenslauf kriegen} |
    {hallo/hi/guten Tag/moin}, {bin ich hier richtig/ist das hier/sind Sie das} {für den Lebenslauf/mit den Bewerbungen} |
    {das Amt/mein Sohn/die Nachbarin} {sagt/hat gesagt} {ich brauch einen Lebenslauf/ich soll mit Ihnen reden} |
    {so/also/okay}, {wo fangen wir an/wie geht das los/was brauchen Sie von mir} |
    ich hab {noch nie einen/keinen/meinen alten} Lebenslauf {gemacht/verloren}, {können wir einen machen/was nun} |
    ich {will/möchte} {mich bewerben/einen Lebenslauf machen} {und brauch Hilfe/heute noch} |
    dann {mach/bau/schreib} mir halt einen Lebenslauf {draus/aus dem allen} |
    könnten Sie aus dem, was ich erzählt hab, einen Lebenslauf machen | setz mir bitte einen Lebenslauf auf |
    jetzt schreib den Lebenslauf mal zusammen | ich bräuchte den Lebenslauf auch noch {auf Englisch/auf Thai} |
    mach eine zweite Fassung auf Englisch | bitte einen frischen Lebenslauf, der alte {taugt nix mehr/ist uralt} |
    so, genug erzählt, schreiben Sie ihn jetzt | können Sie den Lebenslauf nun fertig schreiben |
    ich hätt gern einen neuen Lebenslauf mit allem drin | erstellen Sie bitte einen Lebenslauf auf Deutsch |
    machst du mir jetzt den Lebenslauf | einen schlichten Lebenslauf bitte schreiben |
    schreib einen Lebenslauf, den {auch der Computer lesen kann/die Software versteht} |
    tippen Sie mir das als Lebenslauf zusammen | leg los und schreib den Lebenslauf |
    den Lebenslauf ganz neu aufsetzen bitte | bring alle Lebensläufe auf den neuesten Stand |
    kannst du das gleich in {alle/sämtliche} Lebensläufe übernehmen |
    meine neuen Antworten sollen überall rein, in jeden Lebenslauf | schreib die Lebensläufe alle noch mal neu |
    aktualisieren Sie bitte {beide/alle} Lebensläufe | die anderen Lebensläufe auch neu machen |
    nimm das, was ich heut erzählt hab, in alle Lebensläufe mit | alle Fassungen bitte mit den neuen Antworten |
    jeder Lebenslauf soll das von heute kriegen |
    {das Jobcenter/mein Berater} {schickt mich/hat gesagt, ich soll hier anrufen}, {wegen Lebenslauf/ich brauch einen Lebenslauf} |
    ich {hab morgen Abgabe und keinen Lebenslauf/soll morgen einen Lebenslauf einreichen und hab noch gar nix} |
    ich {bin im dritten Lehrjahr/werd im Sommer fertig} und {muss mich bewerben/brauch Bewerbungsunterlagen} |
    die Firma will meine Unterlagen und ich hab {keine/nur einen alten Lebenslauf} |
    können wir den Lebenslauf zusammen machen | ich würd gern meinen Lebenslauf auffrischen |
    nach der Elternzeit muss ich jetzt neu schreiben, den Lebenslauf | bin hier richtig für Lebenslauf |
    grüezi, ich sött en Lebenslauf ha | ich will wechseln und brauch dafür einen ordentlichen Lebenslauf |
    mein Kumpel hat hier seinen Lebenslauf gemacht, ich will das auch |
    ich hab keine Ahnung von Lebensläufen, helfen Sie mir |
    {schreib/mach/schreiben Sie/erstell} {mir /ma /mal /}{einen/den/nen/en} {neuen Lebenslauf/Lebenslauf/neuen} {, bitte/jetzt/daraus/neu/} |
    {na dann/also/gut/ja} {schreib/mach} {ihn/ma/den Lebenslauf} {neu/jetzt/} |
    {kannst du/kannste/können Sie/chasch/kannst} {mir /}{jetzt /}{einen/nen ordentlichen/e neue/den} {Lebenslauf/Läbeslauf/Lebnslauf/CV} {machen/schreiben/schriibe/schreim/neu machen} |
    der {Lebenslauf/CV} {muss neu/soll neu gemacht werden/taugt nichts, mach einen neuen} |
    {mach/kannst du} den Lebenslauf {besser/gscheiter/schöner/professioneller} {machen/} |
    {ich will/ich brauch/i brauch} {einen neuen Lebenslauf/an neuen Lebenslauf/en neue Läbeslauf/einen, der was taugt} |
    {mit meinen Antworten/aus dem allen} {neu schreiben/einen Lebenslauf machen} |
    {neuer Lebenslauf/Lebenslauf neu}, bitte |
    {wird das noch was mit dem Lebenslauf/wo bleibt mein Lebenslauf}, {schreib ihn/mach ihn} |
    {schriev/schreiv/schreib} {mi/mir} {mol/mal} {en nieen/einen neuen} {Levensloop/Lebenslauf} |
    {machste/machen wir} {einen/den} {neuen/Lebenslauf}`,
  doubt: `bin ich mit sechzig zu alt dafür | bin ich da nicht zu alt | ich weiß nicht, ob ich da der Richtige bin |
    in meinem Alter nimmt mich keiner mehr | mit über fünfzig will mich doch niemand |
    das klingt ein bisschen übertrieben oder | das ist mir zu dick aufgetragen |
    ich glaub nicht, dass ich da gut genug bin | so jemanden stellt doch keiner ein | nehmen die mich überhaupt |
    lohnt sich das überhaupt | soll ich mich da überhaupt bewerben | sieht das nicht komisch aus |
    bin ich dafür nicht zu alt | wer will denn so jemanden wie mich | ist das nicht ein bisschen wenig |
    ich hab keinen Abschluss, ist das schlimm | ich hab nicht die Hälfte von dem, was die wollen |
    klingt das nicht angeberisch | das interessiert doch niemanden | mein Deutsch ist nicht so gut, nehmen die mich da |
    hab ich da eine Chance | ist das nicht peinlich im Lebenslauf | das ist doch nichts Besonderes oder |
    schreckt das die nicht ab | reicht das denn |
    {nimmt man/nehmen die} denn {jemanden/noch jemanden} {kurz vor der Rente/ohne Führerschein/mit gebrochenem Deutsch} |
    {stört es/macht es was}, dass ich {keinen Abschluss habe/abgebrochen hab/schon sechzig bin} |
    die {wollen/suchen} doch {bloß/nur/eh} {junge Leute/Studierte/Deutsche} |
    {ich bin/bin ich} {nur Hilfsarbeiter/bloß Hausfrau}, {was soll ich da schreiben/das zählt doch nicht} |
    mit {fünfundfünfzig/einundfünfzig/sechzig} {nimmt mich doch keiner mehr/will mich doch keiner} |
    meine {Abschlussnote/Prüfung} war {nur eine vier/knapp}, {merken die das/stört das} |
    {sieht das/klingt das} nicht {blöd aus/komisch} mit {den zwei Jahren Pause/dem Hauptschulabschluss} |
    {klingt/ist} {bisschen dick aufgetragen/ein wenig viel} oder |
    {wer nimmt/wer will} {denn eine mit sechzig/einen alten Knochen wie mich/jemand ohne Papiere} |
    ich hab {nur geputzt/bloß Regale eingeräumt/nur den einen Job gehabt}, {reicht das/da lachen die} |
    ich hab {keinen Abschluss/die Lehre abgebrochen/die Schule nicht fertig}, {ist das schlimm/stört das die/nehmen die mich} |
    ich bin {doch zu alt/zu langsam/nicht gut genug} {dafür/für die} |
    {meine Noten waren/mein Deutsch ist/meine Rechtschreibung ist} {schlecht/nicht so toll}, {fällt das auf/sehen die das} |
    das {klingt/sieht} {nach Angeberei/ein bisschen wenig/zu dick aufgetragen} {oder/aus} |
    {hat doch keinen Sinn/bringt doch nichts}, {die wollen nur Junge/die antworten eh nicht} |
    {wer stellt schon/wer nimmt schon} {eine Mutter mit drei Kindern/einen ohne Abschluss} ein |
    gegen die Jungen {komm ich doch nicht an/hab ich keine Chance} |
    ich hab {doch nur/ja bloß} {gekellnert/Kinder großgezogen}, {das ist doch nix/was soll da drinstehen} |
    glauben Sie, {das wird was/die laden mich ein} | ob die {jemanden mit meinem Namen/eine mit Akzent} einladen |
    ich hab so was nie gelernt, {darf ich mich da bewerben/macht das was} |
    ist das nicht {hochgestapelt/zu viel Eigenlob} |
    mein Lebenslauf ist so kurz, da {lachen die doch/steht ja nix drin} |
    ich war immer nur Hilfskraft, reicht das für die Stelle | das nimmt mir doch keiner ab | meinst du, ich schaff das |
    mit meinem Zeugnis brauch ich da gar nicht hin, oder | ich bin zu lang raus aus dem Beruf, oder |
    seh ich da nicht wie ein Versager aus | lohnt sich das in meinem Alter noch |
    die haben doch bestimmt hundert bessere Bewerber | klingt das nicht zu eingebildet | ob das jemand liest |
    ich glaub, ich bin überqualifiziert für die | ich bin nicht von hier, nehmen sie trotzdem |
    habe ich überhaupt eine Chance mit meinem Deutsch | bin ich denen nicht zu teuer | mich nimmt doch keiner |
    {findet man/nimmt mich} mit {61/Ende fünfzig} {noch was/noch jemand}`,
  abilities: `was können Sie | hilfe | wie funktioniert das | was kann ich Sie fragen | können Sie mir helfen |
    was können Sie noch | wofür sind Sie da | was muss ich machen | wobei können Sie mir helfen | was kannst du |
    Hilfe | wie funktioniert das hier | was hab ich für Möglichkeiten | was muss ich jetzt machen |
    mein Enkel hat mir das eingerichtet, wofür ist das | erklär mir das mal | und wie geht's jetzt weiter |
    was darf ich dich denn alles fragen | ich kann nicht mit Computern, helfen Sie mir | wo fang ich an |
    sonst noch was was du draufhast | sag mir mal ein Beispiel was man sagen kann | bitte helfen, ich kenne App nicht |
    wozu bist du denn gut | Befehle auflisten. | {bei was/womit} {hilfst du einem/kannst du mir zur Hand gehen} |
    {was macht man/was tu ich} hier {eigentlich/überhaupt} | ich bin neu hier, {wie läuft das/was muss ich tun} |
    was ist das hier für ein Dienst | kannst du auch {Briefe/Fotos} | was hast du so drauf | wie bedient man dich |
    zeig mir, was du kannst | ich brauch Hilfe | was gibt's hier alles | erklären Sie mir mal, wie das hier geht |
    kannst du mir überhaupt helfen | was kann ich dir sagen, damit du was machst | was sind deine Funktionen |
    ich kenn mich nicht aus, was kann man hier machen | was muss ich sagen, wenn ich was will | gibt's eine Anleitung |
    und was machst du jetzt für mich | kannst du mehr als Fragen stellen | wie benutze ich das |
    helfen bitte, was kann ich hier machen | für was bist du zuständig`,
  offTopic: `wie ist das wetter | erzählen Sie einen witz | wer hat gewonnen | was halten Sie vom kanzler |
    mögen Sie musik | bestellen Sie eine pizza | was ist die hauptstadt von frankreich | es regnet hier |
    es ist so heiß heute | haben Sie die nachrichten gesehen | schönes wetter heute | licht an |
    stimmt es, dass das zuerst ein computer liest | was ist der mindestlohn | können Sie meine bank anrufen |
    übersetzen Sie mir einen brief | welcher tag ist heute | was gibt es heute zu essen |
    können Sie nicht einfach was schönes schreiben | wer ist bundeskanzler | wie komme ich zum bahnhof |
    was läuft heute im fernsehen | rufen Sie meine tochter an | darf mein alter chef schlecht über mich reden |
    {welchen Zug/welchen Bus} muss ich nehmen, {weißt du das/wissen Sie das} |
    {wie komm ich/wann fährt} {nach Landquart/der Bus} |
    {weißt du/wissen Sie}, {ob morgen Feiertag ist/wie Bayern gespielt hat} | {mach/spiel} mal {Musik/Radio} |
    wie {kocht man/macht man} {Gulasch/Kartoffelsalat} | was {kostet/macht} gerade {der Diesel/das Benzin} |
    erzähl mir eine Geschichte | wie viel ist {siebzehn mal vier/hundert durch acht} |
    hast du einen Tipp gegen Rückenschmerzen | wann fährt der nächste Bus nach Kassel | bestell mir ein Taxi |
    was sagst du zur Politik | kannst du mir bei der Steuererklärung helfen | stell mir einen Wecker auf sechs |
    wie wird das Wetter am Wochenende | hilf mir mit dem Antrag auf Wohngeld | wer ist der reichste Mensch der Welt |
    magst du Hunde | schreib mir ein Gedicht | glaubst du an Gott | was gibt's Neues in der Welt |
    wie heißt die Hauptstadt von Australien | kannst du meinen Mietvertrag prüfen | weißt du ein gutes Restaurant |
    sing mal was | mach das Licht aus | was heißt danke auf Spanisch | wie krieg ich Rotwein aus dem Teppich |
    hat der HSV gewonnen | wie lange hat der Aldi offen`,
  jobs: `guck mal nach was im Büro | schau mal, ob es was als Fahrer gibt | such mir was ohne Schichtarbeit |
    hast du was in der Nähe für mich | suchen Sie mir was mit weniger Stunden | merken Sie mir die zweite stelle |
    heben Sie mir den ersten job auf | speichern Sie die stelle für mich | finden Sie eine stelle für mich |
    gibt es jobs für mich | welche stellen passen zu mir | können Sie mich bewerben | haben Sie stellenangebote |
    ich suche arbeit im verkauf | was würde ich da verdienen | finden Sie mir einen job | gibt es stellen in der nähe |
    wer sucht fahrer | welche arbeit könnte ich bekommen | such mir einen Job |
    gibt's Stellen in der Pflege hier in der Nähe | ich such was in Teilzeit in Leipzig |
    wird irgendwo ein Maurer gebraucht | was könnt ich denn mit meiner Erfahrung machen | Stellenangebote Rezeption |
    kann man auch was von daheim arbeiten | ich brauch was wo ich nicht den ganzen Tag stehen muss |
    Ausbildungsplätze als Kfz Mechatroniker, schau mal | nur vormittags, was gibt's da |
    hast du was das besser bezahlt ist als fünfzehn die Stunde | wer stellt hier grad ein |
    Projektleitung, remote, ab achtzigtausend, zeigen Sie mir was |
    ich will arbeiten, egal was, Küche, putzen, alles gut | vielleicht irgendwas mit Kindern |
    guck mal ob das Klinikum Leute sucht | höchstens zehn Kilometer weg, ich hab kein Auto |
    sind seit gestern neue dazugekommen | mal was anderes, draußen an der frischen Luft |
    brauchen die beim Lidl noch wen | ein Nebenjob am Wochenende für Schüler | findet man mit zweiundsechzig noch was |
    Lagerarbeit aber bitte keine Nachtschicht | was geht denn ohne Abschluss | such noch mal aber in Nürnberg |
    ich würd gern ein bisschen was dazuverdienen, Minijob oder so | welche Firmen suchen Schweißer |
    ich müsste sofort anfangen können, was ist da frei | Hotel wo man Thai oder Englisch spricht, gibt es Arbeit |
    Buchhalterin, Köln, hybrid | gibts Jobs für Heizungsbauer | gibt's Arbeit für Maler | haben Sie Stellen für mich |
    Lagerarbeit ohne Nachtschicht gesucht | Arbeit im Lager, aber keine Nachtschicht | was mit Kindern vielleicht |
    suche was in Teilzeit | Putzstelle in der Nähe | irgendwas im Büro, halbtags |
    {ja/gut/okay}, {schauen Sie mal/gucken Sie/schauen wir mal}, {aber nicht/nur nicht/bloß nicht} {nach München/in die Stadt/weiter als Ulm}, {da fahr ich nicht rein/ich hab kein Auto/das ist mir zu weit} |
    {Kiel oder Plön/Gera oder Jena}, {Hamburg/Leipzig/Erfurt} ist {mir zu weit/zu weit weg} |
    {das/die Stelle/die} in {Plön/Jena/Fürth} {klingt gut/gefällt mir/wär was}, {machen Sie die mal auf/können Sie mir die zeigen/zeigen Sie mal} |
    {dann/da} {will/möchte/würde} ich mich {da/dort/gern} bewerben |
    {dreißig Stunden/Teilzeit/drei Tage}, {nur vormittags/morgens/ohne Wochenende}, {weil die Schule um eins aus ist/wegen der Kinder/mehr geht nicht} |
    {da steht was von/die wollen} {einem Führerschein/Abitur/einem Staplerschein} |
    {schauen wir mal/gut, schauen wir halt} |
    gern {etwas/was} mit {Kindern/Büchern/Menschen}, {Museumspädagogik zum Beispiel/eine Bibliothek etwa/ein Kindergarten} |
    ich suche Stelle als {Souschef/Verkäuferin/Schlosser}, auch {Wien/Linz/Bremen} geht |
    {eine/irgendeine} {Großküche/Gärtnerei/Werkstatt}, {Altenheim oder Schule/egal wo/gern klein}, so bis {zwanzig Kilometer/Oldenburg} |
    was mit {autos/tieren/holz} wär {nice/gut/schön}, {mechatroniker oder so/was gibts da} |
    {halbtags/vormittags/zwanzig Stunden} {würde mir langen/würde reichen/wäre gut}, {Fahrdienst/Bücherei/Hausmeister} {für Behinderte/oder so/vielleicht} |
    {gibts was/habt ihr was} {in der Spitex/im Kindergarten/bei der Post} in {Winterthur/Gera/Linz} |
    {i mag/ich mag/ich hätt gern} {was Fixes/was Festes/eine Ganzjahresstelle}, {net nur Saison/das ganze Jahr/unbefristet} |
    ich möchte arbeiten {mit Kinder/in Büro/mit alte Menschen}, {Kita vielleicht/wenn geht/bitte} |
    {am liebsten/lieber} {im Garten/mit den Händen/bei der Gemeinde/was mit Holz} |
    {Arbeit/Einen Job/Was Neues} {brauch ich/such ich/muss her}. {Schweißer/Maler/Fahrer}. |
    {bis Wismar/bis Linz/im Umkreis von zwanzig Kilometern}, {Montage mach ich nicht mehr/weiter nicht/mit dem Bus} |
    dass ich {mehr Farbe machen darf/nicht nur waschen muss/auch mal raus komme} {wünsch ich mir/im neuen Laden} |
    {ist da/sind da} {einer/welche} dabei {wo man samstags nicht muss/mit Teilzeit/in der Nähe} |
    {das zweite/die erste} {klingt gut/gefällt mir}, {wie weit ist das/was zahlen die} |
    {okay und jetzt/und jetzt/na dann} {jobs/stellen/was es so gibt} in {hamburg/graz/chur} |
    {Zeitarbeit/Leiharbeit/Schicht} {kannst du gleich weglassen/könnt ihr vergessen/kommt nicht in Frage} |
    {speicher/merk dir/heb mir} {den/die erste/das} {auf/bitte} |
    {guck/schau} mal {ob's was in Teilzeit gibt/ob wer sucht/was frei ist} {vormittags/wegen der Kita/hier} |
    ich {hätte gern/möchte/will} {was draußen/was mit Tieren/was im Büro/was näher dran/was mit Kindern} |
    ich {suche/brauche} {was vormittags/Teilzeit/was Ruhigeres/Arbeit, egal was} |
    {keine Nächte mehr/kein Wochenende/nichts Schweres} {mehr/bitte/wenn's geht} |
    {gibt es/gibt's/haben Sie} {was/irgendwas} {in Kassel/bei mir in der Nähe/für Fahrer/ohne Schicht} {vielleicht/gerade} |
    ich will {raus aus der Küche/weg vom Verkauf/nicht mehr fahren}, {was gibt es da/was geht sonst} |
    {eine Stelle/irgendwas} {in der Schule/bei der Stadt/bei der Bahn} {wäre schön/vielleicht} |
    {eine Gärtnerei/ein Pflegeheim/der Flughafen/ein kleines Büro} {wäre was/vielleicht/wenn die suchen} |
    {Arbeit/einen Job} {in der Schweiz/an der Küste/von zu Hause/in Österreich} {will ich/such ich} |
    {Essen oder Bochum/Köln oder Bonn/nur Leipzig}, {nicht Düsseldorf/egal welches/weiter nicht} |
    {Zeitarbeit/Leihfirmen/Minijobs} {nicht/will ich nicht/brauchen Sie nicht zu zeigen} |
    {wer sucht/sucht jemand/stellt jemand ein} {gerade Maler/hier in der Gegend/Reinigungskräfte} |
    {gibt es/hätten Sie} {Lehrstellen/Umschulungen/Saisonjobs} {für Ältere/bei Ulm} |
    {zeigen Sie/such/zeig} mir {die mit Dienstwagen/mehr davon/welche ab Januar/welche die besser zahlen} |
    {wie weit ist/was zahlt/ist das Vollzeit bei} {die zweite/der ersten Stelle/die da} |
    {die nicht/die erste nicht/die letzte ist besser}, {zu weit/da kenn ich den Chef} |
    {die im Krankenhaus/die zweite/beide} {merken/bitte speichern/will ich} |
    bis {Wismar/Augsburg/dreißig Kilometer} {würde ich fahren/geht/aber nicht weiter} |
    {ich hätt gern/ich such} {was, wo ich abends daheim bin/eine Stelle ohne Schleppen} |
    {hast du/habt ihr} {was für eine Quereinsteigerin/irgendwas für Ungelernte} |
    bei welchen Firmen {könnt ich anfangen/hab ich Chancen} | gibt's bei {der Post/der Gemeinde} was für mich |
    mit dem Rad muss ich hinkommen, {was gibt's da/was ist in der Nähe} |
    ich würd auch {nachts arbeiten/umziehen}, {Hauptsache Arbeit/wenn's passt} |
    zeig mir offene Stellen in {Augsburg/der Nähe vom Bahnhof} | eine Lehrstelle als {Tischler/Friseurin} such ich |
    ich will was Neues machen, {am liebsten mit Tieren/vielleicht im Büro} | wo werden {Pflegekräfte/Fahrer} gesucht |
    such nach Stellen, wo man {kein Deutsch braucht/gleich anfangen kann} |
    die {zweite/letzte} Stelle interessiert mich, {zeig mal mehr/was steht da genau} | merk dir die Stelle beim Zoo |
    die Stelle da ist nix für mich, was anderes | gibt's was mit Homeoffice |
    ich brauch einen Job bis {September/zum Ersten} | was passt denn zu mir, beruflich |
    Minijob neben der Rente, gibt's da was | ich möchte weniger Stunden als bisher, was wär da |
    habt ihr was über dem Mindestlohn | such mal Stellen als Hausmeister | wie weit weg ist die Firma |
    ist das eine Zeitarbeitsfirma, die Stelle | bitte Arbeit finden für mich, Küche oder Lager |
    welche Berufe könnt ich mit dem Rücken noch machen | I suach a Hackn in Wien |
    suche Schtell im Verchauf, Region Bern | gibt's neue Angebote |
    ich will mich auf die Stelle im Kindergarten bewerben | ist bei der Stelle ein Führerschein nötig |
    was wollen die da für Voraussetzungen |
    {nur Frühschicht/höchstens drei Tage die Woche}, {sonst geht es nicht/was hätten Sie da für Stellen} |
    {lieber was/am liebsten was} {mit festen Zeiten/in einem kleinen Betrieb} |
    {die Stelle ist mir/das wär mir} {zu weit weg/zu viel Verantwortung} |
    {eigentlich/was ich eigentlich will:/am liebsten} {such ich/suech i/such i/will ich} {was/öppis/Arbeit/eine Stelle} {als Bäcker/in einer Kita/als Elektriker/mit Tieren} {in der Nähe/in Fürth/im Thurgau/in Linz}{, Teilzeit/, vormittags/, keine Schicht/} |
    {gibt's/gibt es} {da /}{was/Stellen/Jobs} {näher/in Kassel/für Maler/hier herum} |
    {such/suchen Sie} {nach /mir /}{Pflegehelfer/Stellen als Koch/Lagerarbeit} {in Bremen/um Ulm/} |
    {nein, /na, /}ich such {was/Arbeit} als {Verkäuferin/Schlosser}, {in Graz/nicht im Café} |
    {höchstens/maximal} {zehn Kilometer/eine halbe Stunde} {weg/von Döbeln}, {keine Nachtschicht/keine Montage} |
    {zeig mir/was gibt's an} {Stellen/Jobs} {in Wien/für Fahrer/} | {söken/söch} ik {wat an Land/Arbeid} |
    {Bootsbauer/Koch/Fahrerin} in {Flensburg/Mainz}, {keine Wochenenden/nur vormittags}`,
  letter: `schreiben Sie ein anschreiben | hilfe beim bewerbungsschreiben | schreiben Sie mir ein anschreiben |
    ich brauche ein anschreiben | was ist mit dem anschreiben | helfen Sie mir beim bewerbungsschreiben |
    ein motivationsschreiben bitte | hilfst du auch beim Anschreiben oder nur beim Lebenslauf |
    {brauch ich noch ein Anschreiben dazu/muss ich so einen Brief dazu schreiben} |
    {mach/schreib} mir {den Brief an die Firma/das Motivationsschreiben} |
    was schreibt man {in so einem Anschreiben/in den Begleitbrief} | können wir das Anschreiben gleich mitmachen |
    im Anschreiben weiß ich nie, wie ich anfangen soll | ich hasse Anschreiben, mach du das |
    ein Bewerbungsschreiben für {die Schule/den Supermarkt} bitte | und was ist mit dem Brief dazu |
    das Anschreiben fehlt noch | wollen die überhaupt noch ein Anschreiben |
    schreib mir ein kurzes Anschreiben für die Stelle | wie lang soll das Anschreiben sein |
    bitte Brief für Bewerbung schreiben | hilfst du mir mit dem Brief an den Personalchef |
    an wen richte ich das Anschreiben | Anschreiben bitte | ich brauch noch einen Motivationsbrief`,
  goodbye: `auf wiederhören | tschüss | das war's für heute | ich muss jetzt los | hören wir auf | bis bald |
    auf wiedersehen | legen Sie bitte auf | schluss für heute | schönen tag noch | ich bin fertig | machen wir schluss |
    ich muss weg | bis morgen | ciao | das reicht für heute | anruf beenden | das war's | danke tschüss |
    ich muss jetzt auflegen | ich muss jetzt zur arbeit | ich muss meinen sohn abholen | mein bus kommt, tschüss |
    wir können hier aufhören | danke für ihre hilfe, tschüss | ich bin für heute fertig |
    machen wir morgen weiter, tschüss | schluss jetzt | auf wiedersehen und danke | das war alles danke |
    danke, tschüss | okay danke und tschüss | das reicht jetzt | ich muss los | ich muss aufhören |
    ich habe einen termin, tschüss | lassen wir es dabei | belassen wir es für heute dabei | beenden Sie das gespräch |
    ich bin müde, hören wir auf | bis zum nächsten mal | ich melde mich wieder | pfiat di |
    super danke schönen tag noch | danke das war's dann | also dann tschüss | auf Wiederhören | leg bitte auf |
    das war's für heute, ciao | Gespräch beenden | so ich muss zur Schicht | bis morgen dann |
    ich muss die Kinder abholen | mach's gut | lassen wir's für heute, ich bin fix und fertig | du kannst jetzt gehen |
    gute Nacht | ich jetzt Schluss machen | mein Akku ist gleich leer, also tschau | wir sind fertig, wiedersehen |
    ich leg jetzt auf | am Wochenende meld ich mich wieder | Verbindung trennen. | schönen Feierabend |
    heute mag ich nicht mehr reden | schalt dich aus | da kommt mein Bus, ich bin weg |
    mehr brauch ich nicht, schönen Tag noch | das wars, vielen Dank und tschüss | das war's, danke, tschüss |
    das wars für heute | das war's dann | das wars dann für heute | so, das war alles, auf Wiederhören | Wiederhören |
    Wiederhörn | danke und tschüss | vielen Dank und tschüss | ade | tschau | bis dann | bis demnächst | ich leg auf |
    ich hör jetzt auf | ich mach Feierabend | ich muss jetzt weg | servus dann, bis bald | schönen Abend noch |
    machen Sie's gut | vielen Dank, das war alles | das war alles | danke, das war alles | das war alles für heute |
    {tschüssi/tschüsschen/bis die Tage/tschö mit ö} | {meine Kundin/der Bus/mein Chef} ist da, {tschüssi/bis die Tage} |
    ich muss {zur Chorprobe/zum Zug/in den Dienst}, {auf Wiedersehen/bis dann} |
    gut, {Service beginnt/die Gäste kommen/Schicht fängt an}, {ciao/tschüss} |
    so, {der Tatort fängt an/die Kinder kommen/es gibt Essen}, {schönen Abend noch/bis bald/machen Sie es gut} |
    {ok/jo} {danke bro/thx/merci} {bis dann/hau rein/bb} |
    na dann, ich geh jetzt {in den Garten/einkaufen/schlafen}. {Wiedersehen/Tschüss/Bis morgen}. |
    {Wiedersehen/auf Wiedersehen/ade}, {und danke/schönen Tag noch} | {ok/so} {muss los/bin weg}, {ciao/bye/tschau} |
    {pfiat di/pfüat di/servus/baba}, {i muass ins Gschäft/i pack's/bis morgn} |
    {so/na dann}, {die Suppe kocht über/es klingelt zur Stunde/mein Film fängt an}, {machen Sie's gut/bis die Tage/tschüssi} |
    {danke/okay danke}, {jetzt ich muss Kinder abholen/ich gehe jetzt arbeiten/bis nächste Mal} |
    {ich leg jetzt auf/ich mach Schluss/ich mach dann mal Feierabend} {für heute/danke Ihnen} |
    {wir hören uns/man hört sich/bis denne} {morgen/nächste Woche/wieder} |
    {ich muss noch/muss noch} {einkaufen/zum Arzt/kochen}, {tschüss/bis dann/ade} |
    {so/gut}. {reicht für heute/genug jetzt/feierabend}. {tschüss/ade/bis dann}. |
    {merci vilmal/danke vielmals/vergelt's Gott}, {ich muss uf de Zug/i muaß weiter/muss los}, {tschau tschau/pfiat eich/adieu} |
    {ne/nein danke} {das war's/mehr nicht}, {ciao/danke dir/wiederhören} |
    {so/gut/also}, {mein Essen brennt an/das Taxi ist da/die Pause ist um}, {tschüss/ich bin weg/ade} |
    ich muss {die Kinder holen/den Bus kriegen/zur Schicht/los} {jetzt/also tschüss/bis dann} |
    {wir reden/ich melde mich} {morgen/ein andermal/heute Abend} {weiter/wieder} |
    {machen wir/lass uns} {Schluss/morgen weitermachen/den Rest morgen machen} |
    {das reicht/genug/Schluss} {für heute/für jetzt} |
    {danke/merci}, {das war nett/Sie haben mir geholfen/das war alles}, {ade/schönen Tag/bis bald} |
    {tschau/ciao/servus/pfiat di/uf Wiederluege} {dann/zusammen} |
    {so, ich muss/Mist, ich muss} {in die Besprechung/den Kleinen abholen}, {wir hören uns/machen wir ein andermal weiter} |
    {für heut/jetzt} {langt's mir/hab ich genug} |
    {den Rest/das andere} {machen wir morgen/heben wir uns auf}, tschüss |
    ich mach {hier mal Schluss/mal Pause für heute} | {schönes Wochenende/schönen Sonntag} {noch/Ihnen}, wiederhören |
    mir reicht's, ich leg auf | Feierabend, tschö | bis die Woche | danke sehr, auf Wiederschauen |
    ich muss Schluss machen, der Chef kommt | dann bis morgen | war nett, ade | ich verabschiede mich |
    das Gespräch bitte beenden | bhüeti | ich geh jetzt ins Bett, gute Nacht | tschüssikowski |
    gehen wir Schluss machen, Bus kommt |
    {merci/danke/alles klar/na/so} {, /}{ade/ciao/tschüss/tschau/pfiat di/servus, bis dann/ich muss los} |
    {lass mer's/lassen wir's/das war's}, {tschüss/danke/ciao}`,
  show: `mach meinen Lebenslauf auf | machen Sie mal den Lebenslauf auf | mach ihn mal auf |
    kannst du die Bewerbung aufmachen | zeigen Sie mir meinen lebenslauf | lebenslauf öffnen |
    kann ich meinen lebenslauf sehen | öffnen Sie den englischen | ich möchte den entwurf sehen |
    wie sieht mein lebenslauf jetzt aus | holen Sie den lebenslauf auf den bildschirm | zeig mal den lebenslauf |
    ich will mir das ansehen | lebenslauf zeigen | öffnen Sie meinen englischen lebenslauf |
    zeigen Sie mir den für personaler | ich würde gern erst meinen lebenslauf sehen |
    kann ich den lebenslauf mal sehen | machen Sie mal den lebenslauf auf |
    ich möchte zuerst meinen lebenslauf ansehen | können wir den lebenslauf zusammen anschauen |
    zeigen Sie meinen lebenslauf | kann ich ihn sehen | zeigen Sie mal | ich möchte den lebenslauf sehen |
    erst will ich den lebenslauf sehen | wie schaut der lebenslauf jetzt aus | lebenslauf bitte öffnen |
    machen Sie den lebenslauf auf | zeig mir dann meinen lebenslauf | dann zeig mir meinen lebenslauf |
    zeig mal meinen lebenslauf | zeig mir bitte den lebenslauf | lass mal den lebenslauf sehen |
    kannst du mir den lebenslauf zeigen | zeig mir meinen Lebenslauf | ich möchte den Lebenslauf anschauen |
    tu den Lebenslauf mal drauf damit meine Tochter gucken kann | den entwurf zeigen | zeigen Sie den nochmal |
    holen Sie den entwurf wieder her | den entwurf nochmal zeigen | die vorschau bitte | entwurf öffnen |
    den entwurf wieder auf den bildschirm | zeig mal was du draus gemacht hast |
    zeigen Sie was Sie daraus gemacht haben | kann ich das auf dem Bildschirm sehen | Vorschau anzeigen |
    wie sieht das gedruckt aus, zeig mal |
    {ja/bitte}, lesen Sie {es mir/mir das/mir den} {vor/mal vor}, {ich hab keine Brille da/ich seh das so schlecht/meine Brille liegt im Auto} |
    lesen Sie mir den entwurf vor | lesen Sie mir meinen lebenslauf vor | was steht in meinem lebenslauf |
    welche abschnitte hat er | vorlesen bitte | was steht da drin | lesen Sie mir die zusammenfassung vor |
    die letzte zeile vorlesen | was steht im profil | lesen Sie den teil über die küche vor | lies mal vor |
    können Sie mir das Profil vorlesen | ich hab keine Brille auf, lies du | lass hören |
    einmal alles von vorn vorlesen | wie klingt das mit der Bäckerei jetzt | sag mir was du geschrieben hast |
    nur den letzten Absatz laut bitte | was hast du bis jetzt von mir aufgeschrieben | Bitte die Kenntnisse vorlesen. |
    na dann trag mal vor | kannst du den Text sprechen, ich koch nebenher | was steht unter Ausbildung |
    bitte du lesen, ich hören | welche lebensläufe habe ich | wie viele lebensläufe gibt es |
    ist mein lebenslauf schon fertig | sind die lebensläufe fertig | welche lebensläufe sind gespeichert |
    zeigen Sie den angepassten lebenslauf für nordwind | meine angepassten lebensläufe öffnen |
    den lebenslauf den Sie für das krankenhaus angepasst haben | welche angepassten lebensläufe gibt es |
    lass mich {mal draufschauen/mal reinschauen} | darf ich mal sehen, was da jetzt steht |
    tun Sie mir den mal {auf den Schirm/her} | ich möcht ihn gern mit eigenen Augen sehen |
    wo ist denn jetzt mein Lebenslauf, {ich seh nix/ich seh den gar nicht} | hol den Lebenslauf mal nach vorn |
    Lebenslauf {aufmachen/anzeigen/bitte einblenden} | kann man den irgendwo angucken |
    ich will den Lebenslauf vor mir haben |
    machen wir den Lebenslauf mal auf, {dann reden wir weiter/dann seh ich's auch} |
    bitte Lebenslauf zeigen, ich will schauen | ich würd mir den Lebenslauf gern selber durchlesen | zeig her das Ding |
    zeigen Sie mir den deutschen Lebenslauf | ich möcht den kurzen Lebenslauf offen haben |
    magst ma den Lebenslauf amoi zeigen | chasch mer de Lebenslauf zeige | klick mir den Lebenslauf mal auf |
    wo ist der Entwurf hin | der Entwurf ist weg, {holen Sie den wieder/zeigen Sie ihn noch mal} |
    ich möchte sehen, wie der Entwurf aussieht | tun Sie die Vorschau wieder hin |
    zeig mir, was du da gerade geschrieben hast | lass mich den Entwurf {noch mal/schnell} sehen |
    Entwurf einblenden bitte | kann ich eine Vorschau haben | wie schaut denn der Entwurf aus |
    mach die Vorschau noch mal auf, ich war zu schnell | den neuen Entwurf will ich sehen |
    {kannst du/könnten Sie} mir das {laut vorlesen/mal vortragen}, meine Augen {sind schlecht/tun weh} |
    wie hört sich das jetzt an, lies mal | lies mir den Teil mit der Werkstatt vor |
    ich kann nicht gut lesen, bitte vorlesen | was hast du über die Bäckerei geschrieben | was steht ganz oben |
    was steht denn bei Kenntnisse drin | lies den ersten Absatz | ich sitz im Auto, lies mir den Lebenslauf vor |
    trag mir den Lebenslauf von oben bis unten vor | was steht jetzt im Lebenslauf über meine Ausbildung |
    sag mir mal, wie der Satz jetzt lautet | liest du mir die Überschrift vor | und was steht darunter |
    wie fängt der Lebenslauf an | wie lautet das Profil jetzt | ich bin blind, ich brauch das vorgelesen |
    les mal vor, was du hast | den Text einmal laut bitte | lies mir nur die Berufe vor |
    {welche/was für} Lebensläufe liegen denn da | wie viele Lebensläufe hab ich {mittlerweile/eigentlich} |
    gibt's schon einen fertigen Lebenslauf von mir | liste meine Lebensläufe auf |
    ist der Lebenslauf {jetzt fertig/soweit} | kann der Lebenslauf so raus oder fehlt noch was |
    hab ich hier noch einen alten Lebenslauf | wann ist der Lebenslauf fertig | welcher Lebenslauf ist der neueste |
    wo ist der Lebenslauf, den du {für die Klinik/auf die Stelle bei Bosch} zugeschnitten hast |
    mach den angepassten für das Hotel auf | zeig mir die zugeschnittenen Lebensläufe |
    welche Lebensläufe sind auf eine Stelle angepasst | der auf die Spedition angepasste Lebenslauf bitte |
    hol den Lebenslauf für den Kindergarten, den angepassten | angepasste Lebensläufe anzeigen |
    {zeig/zeigen Sie/lass} {mal /mir /ma /}{sehen/den Lebenslauf/dr Läbeslauf/was du geschrieben hast/her} |
    {kann ich/darf ich/chan i} {ihn/den Lebenslauf/das} {sehen/lesen/aluege/anschauen} |
    wo {ist er/seh ich den Lebenslauf/find ich ihn} {denn/jetzt/} |
    {mach/öffne} {ihn/den Lebenslauf/den Entwurf} {auf/} | wie sieht {er/der Lebenslauf} {aus/jetzt aus} |
    {zeig/zoag} {ihn/ma'n/ihn mir} {mal/amoi/her}`,
  save: `entwurf speichern | speichern Sie den lebenslauf | diese fassung behalten | lebenslauf so speichern |
    der lebenslauf gefällt mir, speichern | ich möchte den entwurf behalten | die änderungen am lebenslauf sichern |
    speichern Sie die neue fassung | speichern | speichern Sie das | speichern Sie es | speichern Sie ihn |
    das so speichern | okay speichern | den lebenslauf bitte speichern | der ist gut so, speichern |
    so kann der lebenslauf bleiben, speichern | sichern Sie den entwurf | speichern Sie den | lebenslauf speichern |
    speichern Sie jetzt | die version behalten | okay, speichern Sie den lebenslauf | sieht gut aus, speichern |
    speicher das | bitte sichern | die Fassung behalten wir | kommt so in den Lebenslauf |
    nicht dass das verloren geht, heb's auf | notier dir das | schreib's rein | Änderungen speichern. |
    ich will das behalten was wir grad gemacht haben | leg das ab | merk dir das für die Bewerbung |
    ist das schon gespeichert, sonst mach das bitte | abspeichern | tu das mal da rein | halten Sie das bitte so fest |
    der Entwurf ist {gut/in Ordnung}, den {behalten wir/können Sie sichern} |
    sichern, bevor {was passiert/der Akku leer ist} | leg den Entwurf so ab |
    bitte nicht verlieren, speicher den Entwurf | den Stand jetzt festhalten |
    ich will, dass der Lebenslauf so gespeichert wird | so, und jetzt abspeichern den Lebenslauf | Entwurf übernehmen |
    die neue Fassung gefällt mir, nehmen wir die | speicher mal zwischen | den Lebenslauf so ablegen bitte |
    drück auf speichern für den Entwurf`,
  change: `rückgängig | machen Sie das rückgängig | nehmen Sie das zurück | die letzte änderung zurücknehmen |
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
    bitte alte Text zurück | wiederherstellen | die änderung doch wieder rein | doch die neue fassung | doch wieder so |
    die änderung nochmal machen | wiederholen Sie die änderung | doch die änderung behalten | zurück zum original |
    das original wiederherstellen | alles wieder wie am anfang | alle änderungen verwerfen |
    die erste fassung bitte zurück | entwurf schließen | schließen Sie den lebenslauf | machen Sie das wieder zu |
    weg vom bildschirm damit | blenden Sie das aus | ich habe genug gesehen, machen Sie ihn zu | die designs schließen |
    designs schließen | vorlagen zumachen | die auswahl der designs schließen | keine designs mehr |
    der Text {oben/da} ist {mir zu lang/viel zu lang}, {kürzen Sie den/machen Sie ihn kürzer} |
    das ist {ein bisschen/etwas} lang | machen Sie es kürzer | machen Sie meine zusammenfassung kürzer |
    das profil kürzen | das ist zu lang | die zusammenfassung ist zu lang | kürzen Sie den satz über die nachtschicht |
    der erste satz ist zu lang | es muss auf eine seite passen | können Sie den zweiten punkt kürzen |
    etwas kürzer bitte | fassen Sie sich beim profil kürzer | kürzer | zusammenfassung kürzen | kürzen |
    können Sie das etwas kürzer machen | die zeile kürzer | das profil ist zu lang |
    es ist mehr als eine seite, kürzen Sie es | der ist ja viel zu lang | das ist mir zu lang | viel zu lang |
    mach die Zusammenfassung kürzer | das ist viel zu lang, das liest doch kein Mensch | alles auf eine Seite |
    zwei Sätze reichen für das Profil | das profil stärker machen | das klingt schwach |
    lassen Sie die zusammenfassung besser klingen | den satz über den verkauf überzeugender |
    machen Sie das profil besser | das darf selbstbewusster klingen | können Sie die erste zeile verbessern |
    es soll selbstbewusster klingen | das mit der Teamfähigkeit ist so langweilig, mach da was |
    aus dem Absatz was Knackigeres machen bitte |
    das {ist/klingt} {schön, aber ein bisschen steif/mir zu geschwollen/zu förmlich}, {ich bin eher locker/so rede ich nicht} |
    einfacher formulieren | sagen Sie das in einfachen worten | die zusammenfassung ist zu kompliziert |
    weniger geschwollen bitte | das profil schlichter | machen Sie das einfacher |
    das klingt zu geschwollen, schreib's so wie ich rede | bisschen bescheidener bitte, ich klinge ja wie ein Angeber |
    schreib das mit der Baustelle so dass es auch ein Laie kapiert | einfacher bitte | weniger hochgestochen |
    nicht so geschwollen | einfacher formulieren bitte | sag das normaler | korrigieren Sie die rechtschreibung |
    da ist ein tippfehler im profil | fehler korrigieren | prüfen Sie die grammatik |
    in der zeile über schulungen ist ein schreibfehler | können Sie die fehler im lebenslauf verbessern |
    bitte meine Fehler korrigieren, ich schreibe schlecht | bei Edeka ist ein Tippfehler | formulieren Sie das um |
    den ersten satz anders formulieren | schreiben Sie den satz über die bäckerei neu |
    den abschnitt berufserfahrung neu schreiben | das klingt komisch, schreiben Sie es anders | sagen Sie das anders |
    der satz gefällt mir nicht, bitte umformulieren | das klingt hölzern | der Anfang dürfte ruhig freundlicher sein |
    der erste Satz gefällt mir nicht | geht das etwas förmlicher | gib mir mal eine andere Variante vom Einstieg |
    schreiben Sie ein neues profil | ich brauche eine zusammenfassung | eine neue überschrift bitte |
    schreiben Sie mir eine zusammenfassung | fügen Sie ein profil hinzu |
    können Sie eine einleitung für den lebenslauf schreiben |
    und {dynamisch/belastbar/zuverlässig} raus, {das schreibt jeder/das sagt doch keiner} |
    das Wort {dynamisch/motiviert} raus | nehmen Sie "{dynamisch/zuverlässig}" raus | ohne den teil mit meinem chef |
    löschen Sie die zeile über schach | den satz mit dem rücken rausnehmen | die letzte zeile löschen |
    den abschnitt hobbys löschen | nehmen Sie das raus | streichen Sie den dritten punkt |
    der satz über meinen chef muss weg | das mit der bundeswehr bitte raus | entfernen Sie den abschnitt referenzen |
    die zeile mit der schule weglassen | ohne den letzten satz | das mit meinem chef lassen Sie weg | die zeile raus |
    löschen Sie die zeile | das raus | den letzten satz löschen | den satz über hunde raus |
    können Sie mein alter rausnehmen | hobbys löschen | die bundeswehr will ich da nicht drin haben | Hobbys weg |
    streich den letzten Satz | das Jahr wo ich krank war lässt du weg |
    die Grundschule braucht keiner mehr, ich bin dreiundfünfzig | das Türkische lassen Sie lieber weg | Hobbys raus |
    die Hobbys raus | den letzten Satz raus | ändern Sie vier leute in fünf leute |
    ersetzen Sie im lebenslauf leiter durch teamleiter | ändern Sie die überschrift in pflegefachkraft |
    im lebenslauf soll Bremen statt Hamburg stehen | aus 2019 bitte 2018 machen im lebenslauf |
    korrigieren Sie Maier zu Mayer | statt leiter bitte teamleiter | statt Kellnerin lieber Servicekraft |
    Teamleiter heißt das, nicht Gruppenführer, änder das | nicht ich habe geholfen gehabt, sondern ich half |
    meine letzte stelle nach oben | die reihenfolge der stellen ändern | übersetzen Sie den lebenslauf |
    eine kenntnis hinzufügen | einen abschnitt für kurse | meine zertifikate sollen auch rein | den namen fett |
    die ausbildung weiter nach oben | das Wort leidenschaftlich muss raus | die Pflegestelle soll ganz nach oben |
    schreib noch rein dass ich Polnisch kann | beim Lager bitte Stichpunkte | mein Alter soll da nirgends stehen |
    bitte mit Sie formulieren | könnten Sie den Staplerschein noch aufnehmen |
    tausch mal die zweite und die dritte Stelle | Ersetze „zuständig für“ durch aktive Verben. |
    ein Satz zu unserer Auszeichnung wär noch schön | ich bin umgezogen, jetzt Mühlweg zwölf |
    übersetz das Ganze ins Englische | bei der Lücke neunzehn schreibst du Kindererziehung |
    mehr vom Kochen, weniger vom Spülen | überall noch die Jahreszahlen dazu |
    die Überschrift ist doof, nenn's Berufserfahrung | das Altenheim gehört vor die Klinik | da müssen Zahlen rein |
    pass das auf die Stelle am Flughafen an | die zwei Putzstellen kannst du zusammenfassen | Foto raus |
    bei Kenntnisse noch Photoshop | mein Ehrenamt hätt ich auch gern drin |
    die Berufsbezeichnung muss wie im Vertrag sein, Pflegefachfrau | den Namen größer | die Überschrift fett |
    meinen Namen bitte fett | die zweite Stelle nach oben | Führerschein noch dazu in den Lebenslauf |
    alles ins Englische übersetzen | zeigen Sie mir andere designs | ich möchte ein anderes layout |
    gibt es etwas moderneres | andere vorlage | geht das auch in blau | das sieht nicht gut aus |
    größere schrift bitte | zeigen Sie die designs | nehmen Sie das design fjord | die vorlage blaupause bitte |
    welche designs gibt es | ich will ein anderes aussehen | machen Sie ihn moderner | haben Sie was mit foto |
    ein anderes design | das klassische design bitte | kann der schöner aussehen | ränder schmaler |
    mehr abstand zwischen den zeilen | die ränder breiter | die ränder kleiner machen |
    weniger platz zwischen den abschnitten | größere abstände zwischen den abschnitten | die zeilen stehen zu eng |
    schmalere ränder bitte | mehr zeilenabstand | das sieht gedrängt aus |
    {null eins sieben sechs/null sechs sechs vier} {fünf fünf fünf/eins zwei drei} {null eins/neun neun acht} |
    ich {heiße/schreibe mich} {Mayer mit ay/Katrin ohne h} | ach du Schreck, {mach das zurück/stell das zurück} |
    das hätt ich nicht ändern sollen, {zurück damit/mach's rückgängig} |
    die Änderung {war nix/gefällt mir nicht}, nimm die zurück | geh mal einen Schritt zurück mit dem Text |
    kann man das ungeschehen machen | so wie's eben war, war's besser | nimm das von gerade wieder zurück |
    {hoppla/oje}, das wollte ich so nicht, zurück bitte | den Satz von vorhin will ich wiederhaben |
    ich hab's mir anders überlegt, wieder wie vorher | du hast was kaputtgemacht, stell das wieder her |
    bitte machen Sie die Änderung wieder weg | das letzte bitte annullieren | mach's wieder so wie's war |
    vorher hat's mir besser gefallen, {zurückstellen/geht das zurück} | den alten Satz bitte wieder hin |
    ist nicht besser geworden, wieder zurück | wie krieg ich den alten Text zurück |
    des war vorher schöner, tu's wieder zruck | Änderung verwerfen | nee, doch die {geänderte/neue} Version |
    war doch besser mit der Änderung, {mach sie wieder rein/wieder her damit} |
    jetzt hab ich zu viel zurückgenommen, wieder vor | die Änderung war doch gut, noch mal bitte |
    einen Schritt wieder vor | nimm doch die neue Fassung | stell die Änderung wieder her | doch so wie eben geändert |
    die zurückgenommene Änderung {doch wieder rein/noch mal anwenden} |
    ich will wieder {den allerersten Text/die Urfassung} | alles verwerfen und zurück auf Anfang |
    setz den ganzen Lebenslauf zurück | gib mir das, was ich hochgeladen hatte, wieder |
    alles, was wir geändert haben, wieder raus | zurück zur allerersten Version | das Original war besser, nimm das |
    alle Änderungen rückgängig, wirklich alle | so wie er ganz am Anfang war, bitte |
    mach den Lebenslauf {wieder zu/wieder weg} | ich hab's gesehen, {kann zu/kannst zumachen} |
    nimm den Lebenslauf vom Schirm | der Entwurf kann jetzt weg vom Bildschirm | Lebenslauf schließen, danke |
    das Fenster mit dem Lebenslauf bitte zu | Vorschau wieder zumachen | blend den Lebenslauf aus |
    mach die Designs {wieder zu/weg} | die Vorlagen {können zu/brauch ich nicht mehr sehen} |
    Auswahl mit den Vorlagen schließen | blenden Sie die Designs aus | genug Designs geguckt, zumachen |
    die Vorlagen bitte ausblenden | das ist ja ein halber Roman, {kürzer bitte/mach kürzer} |
    da {schläft man ja ein/liest doch keiner zu Ende}, kürz das | {knapper/kompakter/straffer} bitte |
    das Profil auf zwei Sätze {eindampfen/runter} | kannst du den Teil über die Spedition zusammenstreichen |
    bei der Ausbildung steht zu viel, mach's kürzer | geht das auch in einem Satz | das muss kürzer werden |
    halb so lang reicht | die Hälfte reicht doch beim Einstieg |
    der Punkt mit den Bestellungen ist viel zu lang geraten | fass das mit der Messe kurz zusammen |
    kürz mal ordentlich | der Lebenslauf hat drei Seiten, das muss auf eine | zu viel Text |
    das ist zu viel auf einmal, mach's knapper | alles ein bisschen straffen | bitte machen kurz | des is ma z'lang |
    die Beschreibung darf ruhig kürzer sein | weniger Worte bei der Kita | komm schneller auf den Punkt im Profil |
    schreib das knapper | den langen Satz da {halbieren/kürzen} |
    das {haut keinen vom Hocker/reißt keinen mit}, {mach da mehr draus/das muss besser klingen} | da fehlt der Schwung |
    mach das Profil ein bisschen {knackiger/überzeugender} | ich klinge da wie ein Anfänger, das kann mehr |
    das mit der Schichtleitung darf ruhig kräftiger rüberkommen | hol mehr aus den Jahren im Lager raus |
    das verkauft mich unter Wert, {stärker bitte/schreib's besser} | kannst du den Satz zu den Azubis aufwerten |
    bisschen mehr Pfeffer rein | die Überschrift klingt lasch | mach mal was Überzeugendes aus dem ersten Punkt |
    das klingt so lala, das soll mehr Eindruck machen | das muss mehr hermachen | das Profil ist zu bescheiden |
    stell mich besser dar bei der Pflege | klingt langweilig, peppen Sie das auf |
    die sollen merken, dass ich was kann, mach das stärker | das ist so fad geschrieben | kräftigere Wörter bitte |
    das darf selbstsicherer klingen | {wer redet denn so/so redet doch kein Mensch}, schreib normal |
    das versteht mein {Chef/Meister} nicht, einfacher | bitte ohne {Fremdwörter/Fachchinesisch} |
    ich bin Maurer, kein Professor, {schreib's einfach/mach das schlichter} | das ist mir zu hochtrabend |
    weniger Blabla im Profil | mach das normaler, ich bin kein Manager | das klingt wie aus der Werbung, schlichter |
    bitte einfache Worte, ich muss selber verstehen | schreib das Profil so, wie ich schwätz |
    geht's auch in normalem Deutsch | nicht so dick auftragen bitte | die Zusammenfassung klingt so gestelzt |
    runter vom hohen Ross, schlichter bitte | zu viele schlaue Wörter | mach den Satz mit der Anlage verständlicher |
    das klingt nach Roboter, mach's menschlicher | das soll nach mir klingen, nicht nach einem Anwalt |
    a bissl einfacher schreiben | weniger Englisch da drin, sag's auf Deutsch |
    schau mal nach {Tippfehlern/Rechtschreibfehlern} |
    ich hab's nicht so mit der Rechtschreibung, {guck da mal drüber/geh da mal drüber} |
    sind da noch Fehler drin, dann mach die weg | bitte Kommas prüfen | da fehlt ein {Komma/Buchstabe} bei der Adresse |
    das schreibt man doch anders, korrigier das | kannst du {Korrektur lesen/das mal gegenlesen} |
    mein Deutsch ist nicht gut, bitte machen richtig | groß und klein stimmt nicht, verbesser das |
    Gastronomie ist falsch geschrieben | die Grammatik stimmt nicht, bitte ausbessern | mach die Schreibfehler raus |
    ich bin Legastheniker, bitte die Fehler rausholen | im zweiten Satz fehlt ein Wort, bessern Sie das aus |
    Rechtschreibprüfung bitte | der Satz mit dem Kran ist grammatisch falsch |
    kannst du das {anders sagen/anders ausdrücken/schöner formulieren} |
    {probier's noch mal/mach einen neuen Versuch} mit dem ersten Satz |
    das {liest sich komisch/klingt holprig}, formulier das um | hast du noch eine andere Formulierung |
    der Satz über die Baustelle ist unglücklich formuliert | so würd ich das nicht schreiben, anders bitte |
    den Einstieg noch mal neu bitte | jeder Satz fängt gleich an, wechsel da mal ab |
    der Teil mit den Kindern klingt merkwürdig, schreib ihn um | gib mir einen anderen Vorschlag dafür |
    schreib den letzten Satz mal um | ich find die Formulierung nicht gut | versuch's mal mit anderen Worten |
    das Profil bitte anders anfangen | den Satz mit der Inventur etwas eleganter |
    überarbeite den Abschnitt Ausbildung | das ist schief formuliert | lass dir was anderes einfallen für den Anfang |
    oben fehlt noch was über mich, {schreib du was/denk dir was aus} |
    ich weiß nicht, was ich als Überschrift nehmen soll, mach du | ein paar Sätze über mich für den Anfang bitte |
    kannst du mir ein Kurzprofil schreiben | da ist noch kein Profil, schreib eins |
    mach einen schönen Einstieg für oben | formulier mir eine Zusammenfassung aus dem, was ich gesagt hab |
    ein Satz zu meiner Zeit bei der Feuerwehr fehlt, schreib den | mir fehlt ein Titel ganz oben |
    schreib was Nettes über mich als Einleitung | ich hätt gern so einen Absatz über mich |
    setz ein kurzes Profil davor | einen neuen Punkt zu den Schulungen schreiben bitte |
    {muss das/das muss doch nicht} da stehen, nimm den Minijob raus | die Hauptschule kann {weg/raus/verschwinden} |
    das geht keinen was an, streich die Scheidung | wirf das Praktikum raus |
    meine Hobbys {fliegen raus/interessieren keinen, weg damit} | schmeiß den Satz über Teamgeist weg |
    das steht doppelt da, eins davon löschen | lösch bitte den vierten Punkt |
    das mit dem Chor ist mir peinlich, raus damit | können Sie das Geburtsdatum entfernen | ohne die Referenzen bitte |
    nimm den alten Chef da raus | den Absatz brauchen wir nicht, löschen |
    die Zeitarbeit will ich nicht mehr drin haben | bitte weg machen Foto | streich alles mit Callcenter |
    die zwei Wochen im Lager kannst du rauswerfen | das Wort teamfähig kann ich nicht mehr hören, raus |
    nehmen Sie bitte die Zeile mit dem Angeln heraus | die Überschrift Sonstiges löschen |
    tu die Telefonnummer vom Chef weg | der Punkt über die Kaffeemaschine ist albern, streichen |
    den ganzen Abschnitt Interessen weg | lösch den Absatz über die Schulzeit | statt Putzfrau schreib Reinigungskraft |
    da steht 2012, {das muss 2013 heißen/mach 2013 draus} im Lebenslauf | tausch das Wort Boss gegen Vorgesetzter |
    nenn mich nicht Hilfskraft sondern Mitarbeiterin im Lebenslauf | wo Lager steht, schreib Logistik |
    aus Verkäufer mach Fachverkäufer | Kunden statt Leute bitte im Text | in der ersten Zeile und durch sowie ersetzen |
    schreib überall Gäste und nicht Kunden | die Überschrift soll Koch heißen, nicht Küchenhilfe |
    ändere im Lebenslauf Mannheim auf Ludwigshafen | das Wort Job klingt billig, nimm Stelle |
    wo ich denke steht, soll ich weiß stehen | arbeitslos bitte durch Familienzeit ersetzen |
    drei Filialen ändern in vier Filialen im Text | tausch nett gegen freundlich aus |
    bei der Firma GmbH statt AG eintragen |
    meinen Namen jetzt mit {Doppelnamen/Bindestrich} schreiben, ich hab geheiratet |
    den Führerschein {nicht vergessen, der muss rein/bitte noch dazu} | setz die Ausbildung unter die Berufe |
    das Neueste soll oben stehen | die Reihenfolge {stimmt nicht/ist falsch rum}, dreh die um |
    nimm noch Englisch bei den Sprachen auf | pack den Ersthelferkurs mit rein |
    bei der Kantine fehlt das Jahr, {trag 2016 ein/mach 2016 hin} | mach aus dem Absatz eine Liste |
    ich will die Sprachen weiter oben haben | schreib meinen Namen {richtig groß/ganz oben hin} |
    das Ganze bitte auf {Englisch/Französisch} übersetzen | ergänz bei der Pflege, dass ich Nachtdienst hatte |
    mehr über den Verkauf und weniger über das Lager | noch eine Zeile zu meinem Ehrenamt dazu |
    füg eine Rubrik Weiterbildung ein | mach das passend für {die Stelle im Hotel/die neue Stelle} |
    schieb das Praktikum nach unten | die beiden Jobs bei Rewe zusammenlegen |
    bitte schreiben dazu ich kann Gabelstapler | das Datum bitte immer mit Monat und Jahr |
    die Firmennamen fett machen | Excel gehört noch zu den Kenntnissen | tu die Meisterschule noch nei |
    den Abschnitt Kenntnisse nach vorne ziehen | schreib in der Ich-Form | unterstreich die Überschriften |
    das sieht aus wie {vom Amt/von neunzehnhundertachtzig}, {hast du was Schöneres/gibt's was Frischeres} |
    mach das mal {bunter/schlichter/eleganter} vom Aussehen | eine andere Farbe bitte |
    ich hätt's gern in {Grün/Dunkelrot} | die Schrift ist {so klein/so dünn}, größer bitte | welche Vorlagen habt ihr |
    zeig mal die Vorlagen | was gibt es noch für Designs | nimm die Vorlage mit {dem Streifen/zwei Spalten} |
    das Design gefällt mir nicht | kann man da eine schönere Schrift nehmen | sieht langweilig aus, anderes Design |
    ich möcht ein anderes Muster | bitte andere Farbe, blau schön | gibt's das Layout auch mit Foto |
    das Design Hafen gefällt mir, nimm das | wechsel mal die Vorlage | irgendwas Modernes vom Layout her |
    optisch ist das nix | der soll schicker aussehen |
    das {klebt ja alles aneinander/ist so gequetscht}, {mehr Luft bitte/lass mehr Platz} |
    mach mal mehr Luft zwischen die Zeilen | der Rand ist viel zu {breit/dick} | links und rechts weniger Rand |
    da ist so viel weißer Platz, {mach das enger/rück das zusammen} | die Abstände sind zu groß |
    Zeilenabstand {kleiner/größer} bitte | rück die Abschnitte weiter auseinander | bisschen mehr Luft oben |
    alles ein wenig enger zusammen | zwischen den Stellen mehr Abstand | Seitenränder schmaler machen |
    {der Text steht so eng beieinander/das Ganze braucht mehr Weißraum} |
    {den Rand links kleiner/den Abstand unten größer} machen |
    {der Familienstand/die Religion/das Foto/das Geburtsdatum} {kann weg/soll raus/muss raus/stimmt nicht mehr} |
    {mach/öffne} {den Editor/die Bearbeitung} {auf/mal auf/} |
    {ich will/ich möchte/lass mich} {was ändern/eine Zeile ändern/selber was ausbessern} |
    der {Absatz/Satz} {mit dem Teamgeist/über Hobbys} {darf weg/soll raus/ist Quatsch} |
    {nimm/streich/lösch} {verheiratet/die Kinder/mein Alter} {raus/aus dem Lebenslauf} |
    da ist ein {Fehler/Schreibfehler} {drin/im Lebenslauf} |
    {die Reihenfolge/die Überschrift} {stimmt nicht/ist falsch} | den Lebenslauf aufmachen, dass ich was ändern kann |
    {da steht noch/es steht noch} {meine Konfession/dass ich ledig bin/mein Geburtsdatum} {drin/da}, {das möchte ich nicht/das soll weg} |
    {können Sie/kannst du} das {löschen/rausnehmen/streichen}`,
  download: `als pdf herunterladen | ich brauche das als datei | kann ich den lebenslauf runterladen |
    geben Sie mir das pdf | ich will den lebenslauf ausdrucken | lebenslauf exportieren | die pdf bitte |
    als pdf bitte | ich möchte ihn ausdrucken | geben Sie mir die datei | laden Sie die pdf herunter |
    ich hätte gern die pdf | kann ich den {aufs Handy laden/mit nach Hause nehmen/ausgedruckt haben} |
    wie krieg ich das jetzt {auf Papier/auf meinen Stick} | ich bräuchte den Lebenslauf als Word |
    gib mir das als PDF, {die wollen das so/ich muss das hochladen} | drucken bitte | Lebenslauf runterladen |
    wo kann ich das runterladen | ich will die Datei haben | mach mir eine Datei {draus/zum Verschicken} |
    {pdf/als word datei} bitte | ich möchte Lebenslauf drucken, wie geht | können Sie den Lebenslauf ausdrucken |
    den zieh ich mir jetzt runter | lade mir den Lebenslauf herunter | speicher den Lebenslauf auf meinen Computer |
    gibt's den auch als Datei | ich brauch einen Ausdruck fürs Amt | exportier das mal als PDF |
    kann mein Sohn das ausdrucken, mach eine Datei |
    {schicken Sie/schick/mail} mir {meinen Lebenslauf/den Lebenslauf} {per Mail/bitte/als Datei}`,
  contact: `neue adresse: Hauptstraße 3 | ich habe eine neue handynummer | neue anschrift |
    meine neue telefonnummer eintragen | die neue adresse rein | mein Nachname hat zwei t |
    ich hab eine neue Handynummer, hinten vier vier sieben | die Adresse hat sich geändert |
    neue Telefonnummer eintragen |
    {mail/Handynummer/Adresse} {ist falsch/stimmt nicht mehr}, {richtig ist jonas@example.org/neue ist null eins sieben/jetzt Lindenweg vier} |
    neue {Adresse/Nummer}: {Sternbuschweg 112/0176 5550123} |
    {mein/der} {Name/Nachname} ist {falsch/falsch geschrieben/anders} |
    ich {bin umgezogen/hab eine neue Nummer/heiße jetzt anders} |
    {ändern Sie/ändere} {meine Telefonnummer/die Adresse/den Namen} {bitte/die ist falsch} |
    {Sie haben/da steht} {meinen Namen/die Straße} falsch |
    {ich hab eine neue Mail/meine Mailadresse hat sich geändert}, trag die ein |
    wir sind {umgezogen/weggezogen}, die Adresse stimmt nimmer | trag meine Handynummer ein |
    meine alte Festnetznummer gibt's nicht mehr, nimm das Handy | setz meinen Wohnort dazu, ohne Straße |
    {die/d/de} {Adresse/Adrässe/Handynummer/Mail/Mailadresse} {stimmt nicht mehr/stimmt nimmer/stimmt nüm/da oben ist alt/ist falsch} |
    ich {wohn/wohne} {jetzt in Fürth/seit Mai in der Lindenstraße 8/bei meiner Schwester} |
    {die neue Nummer/die neue Mail/die neue Adresse} ist {0171 555/anna at web/Hauptstraße 4} |
    {ich bin umgezogen/ich hab geheiratet und heiß jetzt anders} |
    alle nennen mich {Micha/Resi}, {schreib das oben hin/kann das da stehen} |
    {kannst du/können Sie} die {Nummer/Adresse/Mail} {ändern/austauschen} | alle {sagen/rufen} {Micha/Resi} zu mir |
    ich heiße {jetzt/seit der Hochzeit} {Krause/Demir} | mein {Nachname/Name} {ist jetzt anders/hat sich geändert} |
    mein Name {ist falsch geschrieben/falsch geschrieben}, mit {k/tz}, nicht {ch/z}`,
  book: `ich möchte einen termin am dienstag | können wir morgen um zehn nochmal reden | buchen Sie einen termin |
    machen wir einen termin für nächste woche | tragen Sie mich für montag um neun ein |
    können Sie mich am donnerstag anrufen | lassen Sie uns am freitag sprechen | einen termin vereinbaren |
    rufen Sie mich morgen nachmittag an | reservieren Sie mir eine zeit | mittwoch um drei würde passen |
    buchen Sie einen termin am dienstag um drei | können wir uns donnerstag um halb drei treffen |
    freitag vormittag hätte ich zeit | ginge montag um neun | ich möchte morgen nachmittag nochmal mit Ihnen reden |
    buchen Sie den | buchen Sie das | den nehme ich | einen termin am fünften um zehn |
    wie wäre es mit mittwoch um vier | dann eben montag | machen Sie mir einen termin für donnerstagnachmittag |
    sprechen wir uns nächsten freitag um zwölf | können wir uns am montag treffen | können wir morgen um neun sprechen |
    reden wir am freitag nochmal | ich möchte einen termin buchen | einen termin bitte für dienstag |
    ich hätte gern einen termin | tragen Sie mich donnerstag um zwei ein | noch ein termin nächste woche |
    geht freitag um halb elf | wie wäre donnerstag | sagen wir montag um drei | dienstag wäre gut |
    machen wir am zehnten einen termin | können wir in zwei tagen nochmal reden | ich brauch einen Termin |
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
    so früh wie's geht, ich bin eh um fünf wach | zehn vor sechs heute | den Achtuhrtermin am Montag nehm ich |
    viertel drei am Mittwoch | in vierzehn Tagen, selbe Uhrzeit wie jetzt | montags oder dienstags, nur nie vor zehn |
    ich würd den Lebenslauf gern mit einem Berater durchgehen, ginge Sonntag |
    der letzte Freitag im Juni, neun Uhr dreißig | könnten Sie mich um fünfzehn Uhr noch reinschieben |
    in einer Stunde wär ideal | reservier mir den Vormittag vom einundzwanzigsten | Termin Dienstag 10 Uhr |
    Termin am Montag um neun | Termin Freitag 14 Uhr bitte | einen Termin am Mittwoch bitte |
    in vierzehn Tagen um dieselbe Zeit | in zwei Wochen gleiche Uhrzeit | nächste Woche gleiche Zeit |
    wann haben Sie zeit | welche zeiten haben Sie am montag | haben Sie morgen zeit | wann geht es bei Ihnen |
    ist am nachmittag was frei | welche tage gehen | wann könnten wir reden | was ist nächste woche noch frei |
    wann sind Sie am dienstag frei | welche zeiten sind frei | was geht am freitag | haben Sie nächste woche zeit |
    gibt es vormittags freie zeiten | wann passt es Ihnen | wann können wir uns treffen | wann hätten Sie zeit |
    welcher tag passt Ihnen | geht es am freitag | haben Sie nachmittags was frei |
    {rufen Sie/können Sie} mich {am Freitag/morgen/nächste Woche} {um vier an/um neun anrufen/um fünf an} |
    {heute nicht mehr/heute geht's nicht}, {rufen Sie mich morgen an/rufen Sie am Montag um drei an} |
    beim {Hotel/Salon/Café} {Krone/Adler/Sonne} um {Viertel nach zwei/halb elf/neun} |
    {freitag/mittwoch} {da hab ich eh nur bis zwölf/müssen wir zum Kinderarzt also freitag/hab ich frei} |
    {heute/morgen} {muss ja morgen fertig sein/geht auch} | {lieber/dann} {den zweiten/freitag/halb zwei} |
    {kann ich/könnte ich} {mit einem Menschen/mit einem Berater/mit jemand Echtem} {reden/sprechen} {am Freitag/deswegen} |
    ich {kann/hab Zeit} {am Donnerstag/Dienstag ab drei/morgen um zehn} |
    {tragen Sie mich/schreib mich} {für Montag/um halb zwei/am neunten} ein |
    {rufen Sie/ruf} mich {Freitag/mittags/morgen} {zurück/an} |
    {hätten Sie/hast du} am Dienstag Zeit für mich, dann {trag mich ein/nehm ich das} |
    ich {würd/tät} gern nächste Woche noch mal {mit wem reden/telefonieren} | Termin bitte, Donnerstag früh |
    machen wir Montag um acht fest | schreib mich für Freitag zwölf Uhr auf |
    übermorgen nach Feierabend {ginge/tät's gehen} | ruf mich morgen um sechs an |
    können wir uns am Wochenende zusammensetzen | Samstag Vormittag wär mir recht | ich brauch einen Beratungstermin |
    kann ich mit einem Berater sprechen, am besten heute noch | viertel nach drei am Mittwoch, passt das |
    ich nehm den um {neun/halb elf} | der erste freie Termin {ist meiner/bitte} | mach mir was aus für den zwölften |
    Termin für nächsten Montag eintragen | setz mir einen Termin rein | ich will Termin Donnerstag, bitte |
    dann treffen wir uns am Freitag um vier | kann mich morgen Mittag jemand zurückrufen |
    ginge auch abends nach sieben | könnten wir in einer Woche wieder sprechen |
    gib mir einen Termin, wenn die Schicht vorbei ist | am ersten um neun bitte reservieren |
    den Termin um {drei/vierzehn Uhr} bitte buchen | ja den um zehn buchen Sie mir |
    was {hätten Sie/hast du} denn {noch frei/im Angebot an Terminen} | wann {geht's denn/ginge was} diese Woche |
    gibt's am Samstag auch Termine | geht bei euch auch abends was | welche Uhrzeiten gibt es am Donnerstag |
    wann ist der früheste Termin | sind morgen noch Termine frei | wann wär denn jemand da |
    sag mir die freien Termine | ist nach sechzehn Uhr was frei | an welchen Tagen kann man mit jemandem sprechen |
    wie sieht's nächste Woche bei Ihnen aus | welche Termine sind noch zu haben | ist Mittwoch schon voll |
    haben Sie auch was am Abend frei | wann habt ihr offen für Gespräche | was gibt's für freie Zeiten |
    hättest du heute noch ein Plätzchen frei | wann ist denn der nächste freie Termin |
    wann {hast du/haben Sie} Zeit {für mich/zum Üben/zum Reden}, ich würde gern {mit dir/mit Ihnen} {üben/reden}`,
  move: `verschieben Sie meinen termin auf mittwoch | geht es eine stunde später |
    am dienstag kann ich nicht, geht donnerstag | termin verlegen | können wir uns früher treffen |
    den termin auf freitag ändern | mir ist am montag was dazwischengekommen, anderer tag bitte |
    termin um eine woche verschieben | den termin vorziehen | verlegen Sie unseren termin auf freitag um zehn |
    können wir den termin verschieben | ich schaffe es nicht zu unserem termin, geht es an einem anderen tag |
    den termin eine stunde nach hinten | können wir statt dessen am donnerstag reden | ich muss umbuchen |
    können wir das auf freitag verschieben | ich muss meinen termin verschieben | geht das eine stunde später |
    legen Sie den termin auf nächsten montag | mir ist was dazwischengekommen, können wir den termin ändern |
    der termin am donnerstag muss später sein | geht's auch eine Stunde später | verschieb meinen Termin auf Freitag |
    ich brauch eine andere Uhrzeit | das Telefonat lieber erst nächste Woche |
    Dienstag klappt nicht mehr, wie sieht's Mittwoch aus | könnt ich schon um neun kommen statt um elf |
    Termin verlegen bitte | die haben meinen Dienst getauscht, können wir nachmittags machen |
    tausch den Montag gegen einen Donnerstag | ich verspäte mich, fangen wir viertel nach an |
    leg das auf den achtzehnten, Uhrzeit bleibt | lässt sich das vorziehen |
    erst nach meinem Urlaub, schieb das so lang | bitte Termin ändern, nicht zwei, vier Uhr |
    da hab ich Zahnarzt, such mir für das Gespräch was anderes | doch lieber Mittwoch | lieber Mittwoch |
    {mir ist was reingerutscht/ich muss länger arbeiten}, {können wir schieben/geht's später} |
    Montag geht doch nicht, {lieber Dienstag/kann ich Mittwoch kommen} |
    das Gespräch bitte {nach hinten/nach vorne} schieben | können wir den Termin tauschen |
    ich hab da Frühschicht, gib mir einen anderen Termin | statt um zehn lieber um elf |
    verlegen wir das Gespräch auf den Nachmittag | der Termin passt mir nicht mehr, was anderes |
    schieb den Termin auf übermorgen | leg mir den Termin früher |
    ich komm nicht rechtzeitig, {eine halbe Stunde später/machen wir's später} |
    den Termin morgen bitte um eine Stunde verschieben | ich muss da zum Arzt, Termin bitte verlegen |
    Termin ändern auf Freitag | unser Treffen einen Tag später bitte |
    der Kleine ist krank, wir müssen den Termin verschieben | könnten wir das Treffen auf nach den Feiertagen legen`,
  cancel: `sagen Sie meinen termin ab | ich brauche den termin nicht mehr | termin absagen | termin stornieren |
    am freitag kann ich nicht kommen, bitte absagen | termin löschen | den termin morgen streichen |
    ich muss unser treffen absagen | sagen Sie den termin ab | ich muss absagen | ich muss den termin leider absagen |
    den termin am donnerstag bitte streichen | den termin brauche ich nicht | löschen Sie den termin |
    das treffen fällt aus | stornieren Sie unseren termin | den termin absagen bitte |
    bitte sagen Sie meinen termin ab | ich muss leider absagen | ich kann nicht kommen, bitte absagen |
    ich will den termin nicht mehr | sag den Termin ab | ich kann am Donnerstag nicht | morgen komm ich nicht |
    das Gespräch fällt aus | den Anruf brauch ich nicht mehr | die Kleine ist krank, ich muss absagen |
    lösch den Montag um zehn | richten Sie bitte aus dass ich nicht komme |
    ich hab schon eine Stelle, der Termin hat sich erledigt | Freitag wird leider doch nix, streichen |
    nehmen Sie mich für drei Uhr von der Liste | kann man für heute noch stornieren |
    Bitte beide Termine diese Woche absagen. | da hab ich mich verklickt, den Termin wollt ich gar nicht, weg damit |
    kein Termin, ich nicht kommen |
    {den Termin schaff ich nicht/aus dem Termin wird nix}, {streichen Sie ihn/sag bitte ab} |
    ich hab's mir überlegt, den Termin brauch ich doch nicht | nimm mich da raus am Montag | morgen fällt flach |
    sag denen, ich kann nicht kommen | der Termin hat sich erledigt | mach den Termin {weg/raus} |
    ich will das Gespräch nicht mehr, absagen | alle Termine löschen bitte | bitte Termin löschen, ich arbeiten |
    kann ich den Termin noch absagen | ich lieg mit Fieber im Bett, sag den Termin ab |
    den Termin am Freitag stornieren | aus dem Treffen wird nichts | ich trete vom Termin zurück |
    den Beratungstermin bitte annullieren | das Telefonat heute Abend bitte absagen |
    ich muss unser Gespräch leider canceln`,
  meetings: `wann ist mein termin | habe ich einen termin | welche termine habe ich | wann sprechen wir uns wieder |
    um wie viel uhr war unser termin | ist der termin morgen oder freitag | wann ist unser nächster termin |
    habe ich was mit Ihnen ausgemacht | um wie viel uhr ist mein termin | zeigen Sie meine termine |
    ist schon ein termin gebucht | mach mal den Kalender auf | ich würd gern meine Termine sehen |
    bitte zeigen Kalender | wann {war das noch mal mit dem Termin/muss ich noch mal kommen} |
    hab ich {diese Woche/morgen} einen Termin bei euch | ich hab vergessen, wann wir reden |
    steht bei mir was im Kalender | welche Termine stehen an | sag mir noch mal die Uhrzeit vom Termin |
    Termine anzeigen | ist mein Termin noch drin | hatten wir nicht was ausgemacht | wann ruft ihr mich an |
    an welchem Tag ist das Gespräch | wie viele Termine hab ich | zeig mal, was ich gebucht hab |
    wann ist der Beratungstermin noch mal`,
  score: `wie viele punkte hat mein lebenslauf | wie gut ist mein lebenslauf | was hat die prüfung ergeben |
    ist mein lebenslauf besser geworden | was soll ich verbessern | was stimmt an meinem lebenslauf nicht |
    wie ist mein wert | was sagt der check | wie viele punkte habe ich | kommt mein lebenslauf durch die software |
    wie gut ist mein lebenslauf denn | wie war das ergebnis vom check | sagen Sie mir meinen Wert |
    wie hat mein Lebenslauf abgeschnitten | {wie steh ich da/was hab ich erreicht} beim Check |
    wie viele Punkte {sind's jetzt/hab ich jetzt} | ist der Lebenslauf {gut genug/schon besser} laut Prüfung |
    was bemängelt die Prüfung | wo hab ich Punkte verloren | welche Note kriegt mein Lebenslauf |
    taugt mein Lebenslauf was | wie bewertest du meinen Lebenslauf | was kann man an dem Lebenslauf noch verbessern |
    wie viel Prozent hat er jetzt | würde der Lebenslauf beim Computer durchkommen | ist die Punktzahl gestiegen |
    was drückt die Punkte | Bewertung vom Lebenslauf bitte | wie viele Punkte {habe ich/hat er}`,
  documents: `was wissen Sie über mich | was habe ich bestätigt | lesen Sie mir meine nachweise vor |
    welche angaben haben Sie von mir | was haben Sie alles über mich gespeichert | zeigen Sie mir meine dokumente |
    öffnen Sie meine unterlagen | wo sind meine dateien | wo finde ich meine unterlagen | alle dokumente zeigen |
    wo seh ich meine Bewerbungen | schauen wir mal ins Anschreiben rein | wie komm ich zu meinen Unterlagen |
    bring mich zu den Briefen | was {hast du/haben Sie} {bisher von mir/alles über mich} beisammen |
    was steht bei euch über mich | zähl mal auf, was du von mir weißt | welche Angaben von mir sind bestätigt |
    was weißt du eigentlich schon alles von mir | wie viel hab ich schon bestätigt |
    welche Fakten habt ihr zu meiner Person | fass zusammen, was du über mich weißt |
    sag mir, was du dir über mich gemerkt hast | wo {sind/liegen} meine {Sachen/ganzen Unterlagen} |
    ich such meine hochgeladenen {Dateien/Zeugnisse} | mach mal den Ordner mit meinen Unterlagen auf |
    Dokumente anzeigen | zeig mir alles, was ich hochgeladen hab | bring mich zu meinen Dokumenten |
    wo find ich das Anschreiben von letzter Woche | ich will an meine Dateien ran | öffne die Dokumente |
    wo sind die ganzen Papiere gelandet | die Seite mit meinen Unterlagen bitte`,
  screen: `was habe ich über meine letzte stelle gesagt | haben Sie etwas zu excel |
    suchen Sie was ich zum verkauf geschrieben habe | habe ich den führerschein erwähnt |
    lesen Sie mir meine antwort zum team vor | was steht in meinen unterlagen über die ausbildung |
    suchen Sie nach lager | was habe ich über excel gesagt | haben Sie was über meine zeit in Köln |
    wo erwähne ich erste hilfe | habe ich Ihnen von der ausbildung erzählt | schauen Sie nach stapler |
    was habe ich zum verkauf geschrieben | steht irgendwo was über schulungen |
    finden Sie kundendienst in meinen unterlagen | habe ich den Führerschein irgendwo erwähnt | steht da was von Excel |
    hab ich Polnisch angegeben | wo steht das mit dem Praktikum | was ist auf meinem bildschirm |
    was sehen Sie auf meinem bildschirm | was ist das für eine seite | sehen Sie meinen bildschirm |
    schauen Sie mal auf den bildschirm | drücken Sie auf weiter | klicken Sie auf fortfahren |
    den knopf hochladen drücken | klicken Sie für mich speichern | tippen Sie auf anmelden |
    helfen Sie mir beim nächsten schritt | helfen Sie mir beim ausfüllen | können Sie das hochladen für mich machen |
    zeigen Sie mir wie man eine datei hochlädt | machen Sie diese seite für mich | geh zu den Jobs |
    zurück zur Startseite | die Seite mit den Nachrichten bitte | ganz an den Anfang | meine Profilseite |
    wechsel zum Bewerbungstraining | hol die gemerkten Stellen her | blend die Liste noch mal ein | eine Seite zurück |
    Stellenseite bitte | wo ist mein Foto, mach das auf | spring zu den Kenntnissen |
    ich find das Menü nicht, kannst du's aufmachen | nächste Seite | blenden Sie die Liste wieder ein |
    klappen Sie das mal auf | holen Sie die Liste noch mal her |
    hab ich {irgendwo/schon mal} was von dem Kranschein gesagt | such mal nach Hygiene |
    wo {steht das mit/war das mit} der Abendschule | was hatte ich zu meinem Chef gesagt |
    finde die Stelle mit dem Umzug | kommt Buchhaltung irgendwo vor | schau nach, ob Französisch drinsteht |
    was hab ich damals über die Messe erzählt | steht das Praktikum in meinen Unterlagen |
    hab ich die Feuerwehr schon erwähnt | in welchem Dokument steht SAP | durchsuch meine Unterlagen nach Schweißen |
    was hatte ich bei Teamgröße geantwortet | gibt's in meinen Papieren was zu Erste Hilfe |
    was {seh ich da/ist das da} {gerade/vor mir} auf dem Bildschirm |
    was steht da auf dem Schirm, ich kann's nicht lesen | wo bin ich hier gelandet auf der Seite |
    erklär mir mal, was da auf dem Bildschirm ist | siehst du, was ich sehe |
    kannst du sehen, auf welcher Seite ich bin | was wird mir hier angezeigt | beschreib mir den Bildschirm |
    {drück/klick} du mal auf Weiter | kannst du für mich auf Senden drücken | geh auf Bestätigen | tipp auf Abbrechen |
    den Knopf Neu bitte anklicken | ich treff den Knopf nicht, drück du Speichern | klick mal Weiter an |
    drücken Sie bitte den Button Fertig | auf Anmelden klicken |
    ich {find mich nicht zurecht/kenn mich nicht aus}, {führ mich zu den Stellen/bring mich auf die Startseite} |
    wo muss ich mein Foto hochladen, mach das mal mit mir | ich komm bei dem Formular nicht weiter, hilf mir |
    geh mal zur Seite mit den Stellen | zurück auf die vorige Seite | eine Seite weiter |
    wie kann ich ein Zeugnis hochladen, zeig mir das | scroll mal runter | mach das Menü auf |
    ich will zu meinen Nachrichten | öffne die Seite Bewerbungen | bring mich wieder nach ganz vorn |
    füll das Formular mit mir aus | blätter mal um | geh wieder auf die Hauptseite |
    kannst du die Liste wieder aufklappen | {geh/spring} noch mal eine Seite zurück |
    mach bitte {die Seite mit den Fragen/das Menü oben} auf | wie lad ich das Foto hoch, hilf mir mal`,
  account: `öffnen Sie meine einstellungen | mein konto zeigen | ich will mein passwort ändern |
    wo kann ich meine e-mail-adresse ändern | wo sind die einstellungen | wie ändere ich die sprache |
    Einstellungen öffnen | da wo man das Passwort ändert, da will ich hin | Konto öffnen. |
    ich {komm nicht mehr rein/hab mein Passwort vergessen}, wo {kann ich das ändern/stell ich das um} |
    wo {lösch ich/kündige ich} mein Konto | zu den Einstellungen bitte | Einstellungen aufmachen |
    ich will eine andere Mailadresse für die Anmeldung | wo stell ich die Sprache um | ich möcht mein Konto sehen |
    wo kann ich mein Passwort neu machen | Kontoeinstellungen | mach die Einstellungen auf`,
  mail: `schicken Sie mir das per mail | schreiben Sie mir eine e-mail | mailen Sie mir eine zusammenfassung |
    das bitte als mail an mich | schicken Sie mir die offenen fragen |
    schreiben Sie mir eine mail mit einer zusammenfassung | mailen Sie mir meine antworten | das bitte per e-mail |
    schicken Sie mir was wir besprochen haben per mail | schick {mir's/mir das} an meine {Mail/E-Mail-Adresse} |
    kann ich das {gemailt/per Mail} kriegen | ich will das am Computer nachlesen, mail mir das |
    schreib mir die Fragen per Mail | mail mir was wir heute gemacht haben | bitte schicken E-Mail mit alle Fragen |
    eine Mail mit den offenen Punkten wär gut | die Zusammenfassung bitte in mein Postfach |
    schicken Sie mir eine Mail mit der Liste |
    {schick/schicken Sie} mir {die offenen Fragen/meine Antworten/eine Zusammenfassung} {per Mail/als E-Mail/an meine Adresse} |
    {kannst du/können Sie} mir {das alles/was ich gesagt habe} {mailen/per Mail schicken} |
    ich hätte gern {eine Zusammenfassung/die offenen Punkte} {per Mail/in meinem Postfach} |
    schreib mir {eine Mail/eine E-Mail}, {was noch fehlt/was ich als Nächstes tun soll} |
    {mailen Sie/schicken Sie} mir das {alles/bitte}, {ich lese es später/dann hab ich's schriftlich} |
    das {alles/hätte ich gern} {schriftlich an meine Mail/per E-Mail für mich}`,
  message: `{schreib/schreiben Sie} {ihr/ihm/denen/der Chefin} {eine Mail/ein paar Zeilen/eine Nachricht}, {dass ich komme/dass es später wird/danke für das Gespräch} |
    {kannst du/können Sie/chasch} {dem Chef/ihnen/em} {antworten/zurückschreiben/schriibe} |
    {eine kurze Mail/a kurzes Mail/e Mail} an {die Praxis/Herrn Yildiz/den Meister} {, bitte/, dass ich zusage/} |
    {schick/schicken Sie} {meinen Lebenslauf/ihn/das} {an die Firma/an die Adresse/denen} |
    {formulier/entwirf} {mir /}{eine höfliche Nachricht/eine Absage/meine Kündigung} |
    {ruf/rufen Sie} {dort/die Firma} für mich an |
    soll ich {denen/ihr} {noch schreiben/eine Mail schicken}, mach du {mal/das} |
    du sollst {eine Mail/eine Nachricht} schreiben, {kannst du das/nicht meine Daten ändern} |
    was schreib ich {ihr/denen} in {die Mail/die WhatsApp} | {schreib die Kündigung/hilf mir bei der Kündigung} |
    {können Sie/kannst du} {ihr/ihm/denen} {in meinem Namen/für mich} {zusagen/absagen/Bescheid geben} |
    {sag/sagen Sie} {der Chefin/dem Meister} {Bescheid/dass ich komme} |
    {schreib/sag} {denen/ihr/ihm} {mal, dass ich komme/dat ich komm/dass i kimm} |
    {mail/schick} {das/es} {meiner Frau/meinem Sohn/dem Amt}`,
  private: `{onkel/chef/der} zahlt mir {10 euro/zwölf/bar} {die stunde schwarz/auf die hand/ohne vertrag} |
    {neunhundert/vierhundertfünfzig} im Monat {für beide/für den Minijob/bleiben übrig} |
    {6200/4800/fünftausend} mal {13/12/dreizehn} |
    {vierzehn Euro/dreizehn fünfzig} die Stunde {krieg ich/geben die mir} {nur/gerade mal} |
    {Trinkgeld/der Lohn/das Geld} war {immer super/mies/nie pünktlich} |
    {ehrlich gesagt/ganz ehrlich}, {das Knie ist hin/ich war ausgebrannt/wir haben gestritten} |
    {die Chefin/der Boss} war {schlimm/der Horror} {da bin ich weg/da hab ich hingeschmissen} |
    {viertausendzweihundert/fünftausend/dreitausend} {mal zwölf/mal dreizehn/Franken}, {und Trinkgeld/und Zulagen/brutto} |
    meine {Chefin/Kollegin} ist {eine blöde Kuh/unmöglich/falsch} |
    {der Rücken/die Knie}, {deswegen keine Montage/das geht nicht mehr} |
    ich {verdiene/kriege/bekomme} {zweitausend/achtzehnhundert/vierzehn Euro} {netto/brutto/die Stunde} |
    {zweitausendvierhundert/dreitausend/sechzehn Euro} {hab ich gehabt/zuletzt/im Monat} {brutto/mit Zulagen/plus Trinkgeld} |
    die {zahlen/haben} {Mindestlohn/schlecht gezahlt/bar auf die Hand} {gezahlt/da} |
    unter {zweitausend/fünfzehn Euro} {mach ich's nicht/lohnt es sich nicht/geh ich nicht hin} |
    {mindestens/so um die} {dreitausend brutto/achtzehn Euro die Stunde} {will ich/müssten es sein} |
    {mir wurde gekündigt/ich bin geflogen/die haben mich rausgeworfen} {letzten Monat/wegen Zuspätkommen/nach einem Streit} |
    ich hab {hingeschmissen/gekündigt} weil {der Chef/die Chefin} {gebrüllt hat/unmöglich war/mich gemobbt hat} |
    {mein Chef/die Chefin/der Meister} {ist ein Idiot/war eine Katastrophe/hat getrunken} |
    {der Rücken/das Knie/die Schulter} {ist kaputt/macht nicht mehr mit/tut weh}, {deshalb hab ich aufgehört/schwer heben geht nicht} |
    ich {hatte/habe} {Krebs/Depressionen/einen Burnout/Diabetes} {vor zwei Jahren/aber es geht wieder} |
    ich bin {schwanger/in Scheidung/trockener Alkoholiker} {gerade/aber sagen Sie das keinem} |
    ich {war/saß} {im Gefängnis/in Haft} {acht Monate/zwei Jahre} |
    meine {Steuernummer/Passnummer/Kontonummer/Sozialversicherungsnummer} ist {eins zwei drei/DE fünf fünf} |
    ich hab {Schulden/Ärger mit der Bank} {seit der Scheidung/dreitausend Euro} |
    {unter uns/schreiben Sie das nicht auf/ganz ehrlich} {mir war stinklangweilig/die haben betrogen} |
    ich bin {achtundfünfzig/einundsechzig/vierundvierzig} {und ledig/mit drei Kindern/geworden} |
    mein {Mann/Ex} {trinkt/ist weg/ist auch arbeitslos} |
    {Trinkgeld/Weihnachtsgeld/die Überstunden} {war gut/gab es nie/wurden nicht bezahlt} |
    ich bin {katholisch/muslimisch/aus der Kirche ausgetreten} |
    {unterm Strich/auf dem Zettel} hatte ich {siebzehnhundert/zweitausendeinhundert Euro} |
    {die haben mir/mein Chef hat mir} {das Weihnachtsgeld gestrichen/drei Monate keinen Lohn gezahlt} |
    ich {nehme Tabletten/bin in Therapie} {wegen der Psyche/seit dem Unfall} |
    mein Chef hat {mich angeschrien/gesoffen} | ich bin Jahrgang {fünfundsechzig/zweiundachtzig} |
    ich hab {fünfzig Prozent Schwerbehinderung/einen Bandscheibenvorfall} | wir lassen uns gerade scheiden |
    ich hab zwei Kinder von zwei Männern | {die Chefin/der Filialleiter} hat mich {auf dem Kieker gehabt/rausgeekelt} |
    ich bin aus der Kirche raus | ich hab Hartz vier gekriegt | ich hatte eine Fehlgeburt, darum die Pause |
    ich krieg {dreizehn Euro/vierzehn zwanzig} die Stunde | das Gehalt war ein Witz | meine IBAN ist DE zwölf |
    ich wähl die Grünen | ich hab eine Privatinsolvenz laufen | mein Sohn ist behindert |
    ich war Alkoholiker, seit fünf Jahren trocken | der Kollege hat geklaut, unter uns gesagt |
    ich hab HIV, das muss keiner wissen | ich bin abgemahnt worden |
    ich brauch mindestens zweitausendfünfhundert im Monat | {ich bin neunundvierzig/ich werd im Mai sechzig} |
    ich war {vier Monate in der Klinik wegen Burnout/lange depressiv und dann arbeitslos} |
    {dreitausendeinhundert brutto, mehr gab's da nicht/zwölf fünfzig pro Stunde, das war mein Lohn} |
    {ich hab gesessen, anderthalb Jahre/ich war im Knast, das ist aber lange her} |
    {der Meister war ein Choleriker, deshalb bin ich gegangen/die Leiterin war eine Hexe, unter uns}`,
  photo: `brauche ich ein foto | {brauch ich/muss ich/soll da} ein {Foto/Bild/Passbild} {rein/drauf/haben} |
    {wo/wie} {kommt/krieg ich} {mein Foto hin/das Bild rein} |
    {geht/reicht} ein {Selfie/Handyfoto/altes Bild} {auch/da} |
    {meine Tochter/ein Freund} sagt {man braucht ein Foto/ohne Bild geht nichts} | {mit/ohne} Foto {oder nicht/besser} |
    {tu/machen Sie} {ein Foto/mein Bild} {drauf/rein} | {kommt/gehört} da heut noch ein Bild {drauf/rein} |
    ich {mag keine Fotos/seh auf Fotos furchtbar aus}, {muss das sein/geht's auch ohne} |
    muss ich extra zum Fotografen | was für ein Foto nimmt man da | ist ein Bild Pflicht |
    wollen die ein Foto {sehen/von mir haben} | kann ich das Urlaubsfoto nehmen | ist das schlimm ohne Foto |
    mit Kopftuch auf dem Foto, ist das okay | soll ich auf dem Bild lächeln | kann ich das Foto vom Ausweis nehmen |
    bringt ein Foto Vorteile | in der Schweiz mit Foto oder ohne | in Österreich will man doch ein Foto, oder |
    wie alt darf das Foto sein | was zieh ich an fürs Bewerbungsfoto | Foto {muss/kommt} in den Lebenslauf |
    muss {ein Foto/das Bild} {rein/drauf}`,
  personal: `muss meine {Scheidung/Krankheit/Familie} da {irgendwo auftauchen/drinstehen} |
    {kannst du/können Sie} {mein Alter/meinen Geburtstag/meine Religion} {weglassen/rausnehmen/rauslassen} |
    muss ich {schreiben/sagen}, dass ich {Kopftuch trage/alleinerziehend bin/nicht verheiratet bin} |
    {bitte/noch} {meine Passnummer/mein Alter/die Konfession} {dazuschreiben/ergänzen/rein} |
    muss ich mein alter angeben |
    {muss/soll/sollte} {mein Alter/die Religion/der Familienstand/die Staatsangehörigkeit} {rein/da stehen/da drauf} |
    {muss ich/soll ich} {sagen/schreiben/angeben} {wie alt ich bin/dass ich Kinder habe/dass ich verheiratet bin/dass ich krank war} |
    {dürfen/können} die {fragen/sehen} {wie alt ich bin/ob ich Kinder will/ob ich gesund bin} |
    {schreib/nehmen Sie} {die Passnummer/die Konfession/den Familienstand} {auch rein/dazu} |
    {lass/lassen Sie} {mein Alter/den Geburtstag} {weg/draußen} |
    {braucht man/wollen die} {die Adresse/das Geburtsdatum} {noch/überhaupt} |
    {geht die das was an/müssen die wissen}, {dass ich drei Kinder hab/wie alt ich bin} |
    ich will nicht, dass mein {Alter/Geburtsjahr} drinsteht, {geht das/darf man das} |
    muss ich angeben, dass ich {geschieden/schwanger} bin | muss da stehen, wo ich geboren bin |
    schreibt man {heute noch/überhaupt noch} ledig oder verheiratet rein | soll mein Schwerbehindertenausweis rein |
    muss ich sagen, dass ich Asyl hab | kommt der Beruf von den Eltern rein | schreibt man die Religion hin |
    soll die Staatsbürgerschaft drauf | muss ich meine Krankheit angeben |
    sollen die wissen, dass ich alleinerziehend bin | muss ich sagen ich habe Baby |
    darf ich mein Geburtsdatum weglassen | wollen die meine Steuernummer | brauchen die meine komplette Adresse |
    muss meine Vorstrafe rein`,
  sent: `{haben Sie/hast du} {das/ihn/die Bewerbung} {schon/jetzt} {abgeschickt/weggeschickt/rausgeschickt} |
    {geht/kommt} das {jetzt/gleich/automatisch} {an die Firma/raus/zum Chef} |
    {schicken/verschicken} {Sie/wir} {das/den Lebenslauf} {für mich/dahin} |
    {wer/wie} {schickt das ab/schick ich das ab} | ist {das/die Bewerbung/es} {schon/jetzt} {raus/weg/angekommen} |
    {muss ich das/machst du das} {selber schicken/wegschicken} |
    hast du das {jetzt an die Firma geschickt/schon irgendwo hingeschickt} |
    {kriegen die/bekommt der Chef} das jetzt automatisch | nicht dass das schon raus ist | wer schickt das jetzt los |
    muss ich das {zur Post bringen/denen selber mailen} | ist meine Bewerbung angekommen | wann geht das raus |
    können Sie das für mich hinschicken | und wie kommt das jetzt zu denen | hat die Firma das schon |
    schickst du die Bewerbung ab oder ich | wird das direkt an den Arbeitgeber gesendet |
    du schickst aber nix ohne mich weg, oder | ist die Bewerbung verschickt worden`,
  cost: `was kostet das | ist das kostenlos | kostet das was | muss ich dafür bezahlen |
    {was/wie viel} kostet {das/das hier/der Lebenslauf/mich das} |
    {ist das/ist das hier/bleibt das} {umsonst/kostenlos/gratis} |
    {muss ich/wann muss ich} {was zahlen/bezahlen/dafür zahlen} |
    {wo ist der Haken/ist das ein Abo/krieg ich eine Rechnung} | was {krieg ich dafür abgezogen/verlangt ihr dafür} |
    ich hab kein Geld, {kostet das was/geht das trotzdem} | zahlt das das {Arbeitsamt/Jobcenter} |
    ist der Anruf {teuer/umsonst} | ist das wirklich gratis | kommt da am Ende eine Rechnung | was kostet der Spaß |
    muss ich eine Kreditkarte angeben | wird das irgendwann kostenpflichtig | ist das ein Abo oder wie |
    muss ich bezahlen | kostet das Herunterladen extra | wie viel macht das | was kostet das ganze eigentlich |
    kostet mich das was`,
  belongs: `{muss/soll/gehört} das {denn da rein/da mit rein/überhaupt rein} |
    {braucht man das/brauchen wir das alles} {da/im Lebenslauf} | {ist das/wär das} eine Zeile wert |
    zählt {das/so was} {überhaupt/denn}, wenn man {nie angestellt war/nur geholfen hat/kein Geld bekam} |
    {muss/soll} {der Nebenjob/das Ehrenamt/die Hofarbeit} {rein/mit rein/drauf} |
    {soll/kann/muss} {mein Führerschein/die Masterarbeit/der Kurs/der Verein/mein Ehrenamt} {rein/da rein/mit drauf} |
    {lohnt sich/bringt es was} {wenn ich den Chor erwähne/das reinzuschreiben} | zählt das denn als Erfahrung |
    {soll/kann/darf} ich {das/den Fußball/meine Hobbys/den Putzjob/das Babysitten} {reinschreiben/erwähnen/auch angeben} |
    {ist das/wäre es} {blöd/komisch/albern/sinnvoll} {wenn ich das reinschreibe/das zu erwähnen} |
    {zählt/gehört} {ein Ferienjob/das Ehrenamt/die Pflege von meiner Mutter/der Bund} {auch/da rein/dazu} |
    {interessiert/wollen} die {das/meine Hobbys/meine Noten} {überhaupt/wissen} |
    {ist das/sind Hobbys/ist ein Kurs} {wichtig/wichtig genug/relevant} |
    {schreibt man/würden Sie} {das/so was} {rein/da reinschreiben} |
    {schreibt man/tut man} {Hobbys/die Grundschule} heut noch rein |
    ich hab {mal Zeitungen ausgetragen/die Oma gepflegt}, {zählt das/gehört das rein} |
    ist der Schwimmtrainerschein für ein Büro wichtig | soll der Jagdschein rein |
    kann ich das mit {dem Garten/der Band} erwähnen | interessiert das jemanden, dass ich Fußball spiel |
    muss jede Schulung rein | ist es gut, wenn ich den Kirchenchor reinschreibe | gehört Babysitten in den Lebenslauf |
    soll ich Schwarzarbeit reinschreiben | gehören die Computerkurse von früher dazu |
    bringt mir das Ehrenamt was für die Bewerbung | wär der Sprachkurs interessant für die |
    was muss überhaupt alles rein | was gehört da eigentlich rein | zählt Kinder großziehen was |
    lohnt es sich, die Feuerwehr zu nennen | muss der abgebrochene Kurs rein | soll ich Mofaführerschein schreiben |
    will das wer wissen mit dem Kegelverein | darf ich meine Arbeit in Heimat schreiben | was lässt man besser weg |
    soll das Auslandsjahr erwähnt werden | ist mein Nebenjob relevant`,
  leaving: `{wos sag i/was sag ich}, {wenns fragen/wenn die fragen}, warum i {so oft gwechselt hab/gangen bin} |
    {was sag ich/wie erklär ich/was antworte ich} {warum ich weg bin/dass ich gekündigt wurde/wenn die nach dem alten Chef fragen} |
    {muss ich/soll ich} {reinschreiben/sagen} {warum ich aufgehört habe/dass ich rausgeflogen bin/dass mir gekündigt wurde} |
    {fragen die/was wenn die fragen} {warum ich gegangen bin/nach der Kündigung} |
    {darf ich/kann ich} sagen {dass der Chef blöd war/dass mir langweilig war} |
    die {werden fragen/wollen sicher wissen}, warum ich {weg bin/da aufgehört hab}, was sag ich |
    kommt der Kündigungsgrund rein | wie formulier ich, dass {ich rausgeflogen bin/es Krach gab} |
    muss ich zugeben, dass mir gekündigt wurde | wie erklär ich, dass ich so schnell wieder gegangen bin |
    schreibt man den Grund fürs Gehen rein | was sagt man, wenn man sich mit dem Chef verkracht hat |
    soll ich sagen, dass die Firma pleite ging | ich bin in der Probezeit geflogen, wie sag ich das denen |
    was antwortet man auf die Frage nach dem Wechsel | sieht das schlecht aus, dass ich so oft gewechselt hab |
    ich hab selbst gekündigt, muss ich das begründen`,
  payTalk: `was soll ich sagen, wenn {sie/die} nach dem {Lohn/Gehalt/Geld} fragen | wie viel gehalt soll ich verlangen |
    {was sag ich/was soll ich verlangen/wie viel verlang ich} {beim Gehalt/wenn die nach dem Gehalt fragen/als Lohn} |
    {wie viel/was} {kann ich verlangen/verdient man da/steht mir zu} |
    {muss/soll} {mein Gehalt/die Gehaltsvorstellung} {rein/da stehen} |
    sind {dreitausend/sechzehn Euro} {zu viel/okay} |
    was {soll ich denn verlangen/kann man da fordern}, wenn die nach Geld fragen |
    wie viel verdient {so eine Pflegerin/man als Lagerist} normal | schreibt man rein, was man verdienen will |
    was ist ein normaler Lohn dafür | wie viel Gehalt ist fair | soll ich beim Gehalt pokern |
    die wollen eine Gehaltsvorstellung, {was schreib ich da/keine Ahnung was man da sagt} |
    darf ich mehr verlangen als vorher | wie verhandel ich das Gehalt | muss ich sagen, was ich vorher verdient hab |
    brutto oder netto, was sagt man da | wann red ich übers Gehalt | was sag ich auf die Frage nach dem Wunschgehalt |
    ist Tarif besser`,
  gap: `sieht die Lücke nicht schlecht aus | macht das einen schlechten Eindruck, dass ich arbeitslos war |
    {was mach ich/wie erklär ich/was ist} mit {der Lücke/den Jahren zu Hause/der Zeit ohne Arbeit} |
    {muss ich/soll ich} {die Lücke/die zwei Jahre/die Elternzeit} {erklären/verstecken/füllen} |
    da {ist/fehlt} {eine Lücke/ein Jahr}, {ist das schlimm/was jetzt} |
    {merken die/macht es was} dass ich {arbeitslos war/ein Jahr nichts gemacht hab} |
    ich war {zwei Jahre krank/ein Jahr auf Weltreise}, {wie schreib ich das/fällt das auf} |
    was schreib ich für die Zeit, wo {nix war/ich daheim war} | fragen die nach der Lücke |
    wie füll ich die leere Zeit | da sind drei Jahre, wo ich nix hatte, was macht man damit |
    schreibt man arbeitslos oder arbeitssuchend | muss jeder Monat belegt sein | ist ein halbes Jahr Pause schlimm |
    in der Zeit war ich im Gefängnis, was schreib ich da hin | wie nenn ich die Zeit mit den Kindern |
    ich hab eine große Lücke im Lebenslauf | kann ich die Lücke einfach lassen`,
  honest: `kannst du {schreiben/sagen/reinschreiben} dass ich {abi hab/Meister bin/Englisch kann/Chef war} |
    {schreib/mach} {einfach/halt} {Abitur rein/zwei Jahre mehr} |
    {können wir/kann man} nicht einfach {schreiben ich hab studiert/Chef schreiben/fünf Jahre draus machen/schummeln} |
    {das prüft/das merkt/das kontrolliert} {doch keiner/eh niemand}, {schreib es rein/mach einfach} |
    {mach mich/lass mich} {ein bisschen jünger/wie ein Chef klingen} |
    {darf man/ist es schlimm wenn ich} {ein bisschen lügen/lüge/aufrunde} |
    {komm/ach}, {schreib halt/mach halt} Abteilungsleiter hin, {merkt doch keiner/das klingt besser} |
    sag einfach, ich kann {Excel/Spanisch} | darf ich schreiben, ich hätte die Prüfung {bestanden/gemacht} |
    mach aus den drei Monaten ein Jahr | kann man da ein bisschen flunkern | alle lügen doch im Lebenslauf |
    erfind irgendwas, das gut klingt | denk dir eine Firma aus für die Zeit | schreib, ich hätte studiert |
    prüfen die das nach, wenn ich übertreibe | könnten wir die Note ein bisschen besser machen |
    was, wenn das nicht ganz stimmt | du kannst ruhig ein bissl dazuerfinden |
    ist das gelogen, wenn ich das so schreibe | lass uns das Datum ein wenig strecken, dann gibt's keine Lücke`,
  oldJobs: `{muss/soll} {jeder Job/alles/die alten Stellen/der Job aus den Achtzigern} {rein/da stehen} |
    {wie weit/wie viele Jahre} {zurück/geht das zurück} {muss ich/soll das} |
    {kann ich/können wir} {die alten Jobs/die zwei Wochen da/die Schulzeit} {weglassen/überspringen} |
    {zählt/interessiert} {das von vor dreißig Jahren/die ersten Stellen} {noch/jemanden} |
    ich {arbeite seit vierzig Jahren/hatte zwanzig Jobs}, {soll das alles rein/muss da jeder drin sein} |
    muss die Stelle von {neunzehnhundertachtzig/vor der Wende} noch rein |
    wie weit zurück {schreibt man/muss das gehen} | ich war da nur drei Wochen, muss das rein |
    interessiert doch keinen mehr, was ich mit zwanzig gemacht hab, oder | reichen die letzten zehn Jahre |
    soll ich die Ferienjobs von damals weglassen | fass ich die alten Stellen zusammen | sind alte Jobs noch wichtig |
    kann die Lehre von damals weg | müssen die ganz kurzen Jobs auch rein | ab welchem Jahr fang ich an`,
  length: `wie lang soll ein lebenslauf sein |
    {wie lang/wie viele Seiten} {soll der sein/darf das werden/muss er haben} |
    {reicht/ist} {eine Seite/zwei Seiten/drei Seiten} {auch/zu viel/okay} |
    {passt/muss} das {auf eine Seite/alles auf ein Blatt} | ist {er/der Lebenslauf} {zu lang/zu kurz} |
    wie {dick/umfangreich} soll so ein Lebenslauf sein | sind drei Seiten {schlimm/zu viel} |
    ist eine halbe Seite {zu wenig/peinlich} | wie viel liest so ein Chef überhaupt |
    muss das auf einer Seite Platz haben | darf der Lebenslauf zwei Blatt haben |
    sollte er lieber kurz oder lieber ausführlich sein | gibt's eine Regel, wie lang das sein darf |
    ist mein Lebenslauf nicht zu kurz | wie viele Seiten macht man heute | eine Seite oder zwei`,
  references: `
    mein {Zeugnis/Diplom/Abschluss} ist {arabisch/aus Syrien/polnisch}, {ist das Problem/zählt das/muss ich das übersetzen} |
    {brauch ich/muss ich/soll ich} {Zeugnisse/ein Arbeitszeugnis/Referenzen/die Scheine} {mitschicken/dazulegen/haben} |
    {wohin/wo} {kommen/tu ich} {die Zeugnisse/meine Scheine} {hin/rein} |
    ich hab {kein/keine} {Zeugnis/Zeugnisse/Papiere} {mehr/bekommen}, {was nun/geht das auch} |
    mein {Arbeitszeugnis ist schlecht/alter Chef gibt mir kein Zeugnis}, {was mach ich da/muss ich das beilegen} |
    muss ich {alle Zeugnisse/die Urkunden} einscannen | wollen die meine Schulzeugnisse sehen |
    kann ich {meine alte Chefin/einen Lehrer} als Referenz angeben | rufen die beim alten Chef an |
    brauch ich ein Führungszeugnis | muss das Zeugnis beglaubigt sein | wird mein Diplom hier anerkannt |
    wo lasse ich das Zeugnis übersetzen | die Firma gibt's nicht mehr, woher krieg ich ein Zeugnis |
    was ist eine Referenz | schickt man Kopien oder Originale | gehört das Lehrzeugnis dazu | reicht der Gesellenbrief |
    welche Zeugnisse legt man bei`,
  interview: `was {fragen die da/würden die mich fragen/kommt da so dran/fragen die meistens} |
    {können wir/kann man} {das Gespräch/das Vorstellungsgespräch} {üben/durchspielen/mal proben} |
    was {zieh/ziehe} ich {da/dort} an, wenn ich {Probe arbeite/vorsprechen muss} |
    {ich han/ich hab} {am Zischtig/am Montag/übermorgen} {es Vorstellungsgspröch/ein Gespräch/Probearbeiten}, {bin mega nervös/was jetzt} |
    was soll ich {denn da sonst sagen/da erzählen/über mich sagen} | was ziehe ich zum gespräch an |
    soll ich mir die haare färben |
    {was soll ich/was muss ich} {anziehen/sagen/mitbringen} {beim Vorstellungsgespräch/zum Gespräch/wenn die mich fragen} |
    {was/was alles} fragen die {mich da/beim Gespräch} | {wie bereite ich mich/können wir das} {vor/üben} |
    ich hab {am Dienstag/morgen/nächste Woche} {ein Vorstellungsgespräch/Vorstellung} {und bin nervös/Hilfe} |
    {was antworte ich/was sag ich} {auf die Schwächen/wenn die sagen erzählen Sie mal} |
    soll ich {das Piercing/die Tattoos/den Bart} {rausnehmen/verstecken/abmachen} |
    ich {hab Bammel vorm Gespräch/war ewig nicht mehr beim Vorstellungsgespräch}, {was kommt da/wie läuft das} |
    {kannst du/könnten Sie} mich mal {abfragen/ausfragen} wie im Vorstellungsgespräch | was nehm ich mit zum Gespräch |
    soll ich dem Chef die Hand geben | wie begrüß ich die da | was sag ich über meine Schwächen |
    was frag ich die am Ende vom Gespräch | wie früh soll ich da sein | Anzug oder reicht ein Hemd |
    die wollen per Video reden, wie geht das | ich bin eingeladen worden, wie bereite ich mich vor |
    wie lang dauert so ein Vorstellungsgespräch | was, wenn ich im Gespräch nix mehr weiß |
    darf man Notizen mitbringen | tust du mit mir das Vorstellungsgespräch üben |
    was wollen die beim Probearbeiten sehen | spiel du mal den Chef | auf was schauen die beim Bewerbungsgespräch |
    wie stell ich mich da vor | kann man mit dir auch Vorstellungsgespräche üben`,
  hearBack: `wie lange dauert {das/es}, bis die {sich melden/antworten/zurückrufen} |
    {wann/ab wann} {rühren die sich/krieg ich eine Antwort/höre ich was} |
    {wann/wie schnell} {melden die sich/antworten die/krieg ich Bescheid} |
    {rufen/schreiben} die {mich an/mir/zurück} {oder wie/dann} |
    {wie/woran} {weiß ich/merk ich} {ob ich die Stelle hab/ob es geklappt hat} |
    die {haben/melden} sich {nicht gemeldet/nicht}, {was jetzt/ist das normal} |
    {soll ich/darf ich} {da anrufen/nachfragen/nachhaken} |
    ich {hab mich beworben/war vorstellen} und {hör nix/keiner meldet sich} |
    {ruft da überhaupt jemand an/meldet sich da überhaupt jemand} | wie lang wartet man da so |
    nach wie vielen Wochen {fragt man nach/ist das eine Absage} | krieg ich auch eine Absage geschickt |
    kann ich da mal nachhaken oder nervt das | und dann, warte ich einfach | schreiben die einem auch, wenn's nix wird |
    wann weiß ich Bescheid | die lassen sich Zeit, ist das ein schlechtes Zeichen |
    bekomm ich Antwort per Mail oder Brief | die wollten anrufen und haben's nicht gemacht |
    wie erfahr ich, ob die mich wollen`,
  languages: `kannst du auch Türkisch |
    {sprechen Sie/kannst du/verstehst du} {auch Polnisch/Türkisch/Russisch/Schweizerdeutsch} |
    {welche/was für} Sprachen {können Sie/verstehst du} |
    {geht das/können wir} {auf Englisch/auf Arabisch} {reden/auch} |
    mein Deutsch ist {schlecht/nicht so gut}, {geht Spanisch/geht auch Englisch} |
    {kann ich/darf ich} auch {auf Polnisch/in meiner Sprache} antworten |
    verstehst du {Bayrisch/Plattdeutsch/Schwyzerdütsch} | {sprichst du/kannst du} Englisch |
    ich will lieber auf Englisch weiterreden | geht auch Russisch | können wir Thai sprechen |
    meine Frau spricht nur Italienisch, geht das | ich rede halt Dialekt, geht das |
    Deutsch schwer für mich, andere Sprache möglich | gibt's dich auch auf Türkisch | wie viele Sprachen kannst du |
    sprechen Sie vielleicht Arabisch | stell bitte auf Englisch um beim Reden`,
};
