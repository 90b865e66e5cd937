import type { english } from "./en";

export const german: Readonly<Record<keyof typeof english, string>> = {
  answer: `ich habe ein team von fünf leuten geleitet | etwa dreißig prozent | wir haben die wartezeit halbiert |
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
    ich habe die tourenplanung gemacht | neunhundert gäste am tag`,
  yes: `ja | ja bitte | ja speichern | genau | stimmt | richtig | passt | passt so | ja das ist richtig | jawohl |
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
    ja ja | na gut ja | so stimmt's`,
  no: `nein | nee | nein das stimmt nicht | falsch | das habe ich nicht gesagt | nicht speichern | lieber nicht |
    nicht ganz | nö | bloß nicht | so nicht | das ist falsch | Sie haben mich falsch verstanden | vergessen Sie das |
    löschen Sie das wieder | ich sag's nochmal | nochmal von vorn | das war anders gemeint |
    das will ich anders sagen | auf keinen fall | das stimmt so nicht | nein das bitte nicht aufschreiben | quatsch |
    nein nicht | bitte nicht | das wäre mir nicht recht | das gefällt mir nicht | halt das ist falsch |
    eigentlich nicht | da haben Sie was verwechselt | niemals | das ist nicht wahr | das hab ich so nie gesagt |
    fangen wir nochmal an | weg damit | das kam falsch rüber | ich nehme das zurück | besser nicht | nein danke |
    das stimmt nicht | nein das ist falsch | nein bitte nicht | nein so habe ich das nicht gesagt |
    nein das war nicht gemeint | löschen Sie die antwort wieder | ich will das anders sagen | stimmt so nicht |
    nein lassen wir das`,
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
    stimmt nicht ganz, es waren vier | ergänzen Sie noch die nachtschichten | ich habe mich versprochen, es war 2017`,
  repeat: `wie bitte | können Sie das wiederholen | nochmal bitte | was war die frage | was haben Sie gesagt |
    ich habe Sie nicht verstanden | wie war die frage | sagen Sie das noch mal | hä | bitte noch einmal | was | wie |
    das hab ich akustisch nicht verstanden | was haben Sie gefragt | können Sie die frage nochmal stellen |
    ich hab gerade nicht zugehört | können Sie langsamer sprechen | lesen Sie mir das nochmal vor |
    noch einmal bitte | nochmal | das habe ich nicht gehört | was haben Sie verstanden`,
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
    das hab ich nicht im kopf | dazu fällt mir nichts ein`,
  skip: `das trifft auf mich nicht zu | die frage können Sie weglassen | das will ich nicht beantworten |
    fragen Sie mich das nicht mehr | die frage passt nicht zu mir | das geht Sie nichts an | das ist privat |
    die frage streichen | das hat mit mir nichts zu tun | das habe ich nie gemacht lassen Sie das weg |
    darüber möchte ich nicht reden | die frage ist unsinnig | das ist für mich nicht wichtig, weg damit |
    dazu sage ich nichts | das passt glaube ich nicht zu mir | das will ich nicht im lebenslauf haben |
    das ist zu persönlich | das war jemand anders, nicht ich | lassen Sie das einfach weg |
    da habe ich nie gearbeitet | das gehört nicht zu mir | lassen Sie das weg | dazu möchte ich nichts sagen |
    das geht niemanden was an | fragen Sie mich das nie wieder | überspringen Sie die frage ganz`,
  before: `zurück zur vorigen frage | können wir nochmal zurück | die frage davor | ich möchte meine letzte antwort ändern |
    eine frage zurück | zur ersten antwort möchte ich noch was sagen | nochmal zur letzten frage |
    kann ich das von vorhin noch ändern | zurück zur letzten frage | die vorige frage nochmal |
    ich will meine letzte antwort ändern | ich möchte bei der letzten antwort noch was ändern`,
  goOn: `machen wir weiter | weiter mit den fragen | wo waren wir | ich bin bereit | fangen wir an | es kann losgehen |
    zurück zu den fragen | bin wieder da | fragen Sie | stellen Sie die nächste offene frage | legen Sie los |
    ich höre | so jetzt können wir | also weiter im text | weiter geht's | so, weiter | machen Sie weiter |
    ich bin wieder da | fangen Sie schon an | ja ja fangen Sie schon an | was kommt als nächstes |
    was wollen Sie noch wissen | so jetzt bin ich so weit | wo waren wir stehen geblieben`,
  wait: `moment | einen moment bitte | warten Sie kurz | sekunde | ich muss kurz überlegen | lassen Sie mich nachdenken |
    augenblick | hm | ähm | ich schau schnell nach | moment ich hole meine unterlagen | kleinen moment |
    ich bin gleich wieder da | warte mal | ich brauche eine kurze pause | wo war ich | da muss ich nachdenken |
    es klingelt gerade, moment | mal überlegen | ich muss kurz ans telefon | moment mal | einen augenblick |
    ich überlege | lassen Sie mich überlegen | es hat geklingelt, moment | ich muss kurz meine brille holen |
    gleich, ich denke noch nach | äh | kleinen moment bitte`,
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
    oma fragt ob du zum essen bleibst`,
  trouble: `der ton ist schlecht | Sie sind ganz abgehackt | mein mikrofon ist kaputt | ich höre Sie kaum |
    Sie sind zu leise | es hallt | die verbindung ist schlecht | ich sehe nichts auf dem bildschirm |
    die seite hängt | mein akku ist gleich leer | das funktioniert nicht | Sie reden zu schnell |
    unterbrechen Sie mich nicht | lassen Sie mich ausreden | seien Sie still | kann ich auch tippen |
    das haben Sie mich schon gefragt | das habe ich doch schon gesagt | ich verstehe Sie schlecht |
    Sie sind sehr laut | es knackt | mein kopfhörer geht nicht | das internet ist langsam hier |
    Ihre frage war abgeschnitten | der bildschirm ist schwarz | Sie hören mir nicht zu | Sie verstehen mich nicht |
    lassen Sie mich reden | ruhe | warten Sie bis ich fertig bin | ich war noch nicht fertig | Sie wiederholen sich |
    ich tippe lieber | Sie sind schlecht zu hören | das ist ganz leise | sprechen Sie lauter | langsamer bitte |
    nicht so schnell | die frage war abgeschnitten | das habe ich schon gesagt | das nervt | so ein mist |
    das ist zeitverschwendung | kann ich das auch schreiben | Sie verstehen mich überhaupt nicht |
    immer dieselbe frage`,
  hello: `hallo | hören Sie mich | sind Sie noch da | guten tag | guten morgen | hallo ist da jemand | bin ich zu hören |
    geht das mikrofon | können Sie mich hören | grüß gott | moin | guten abend | test test | hallo hallo |
    hallo odalie | hallo hören Sie mich | verstehen Sie mich`,
  pleasantry: `wie geht es Ihnen | wie geht's | freut mich | schön Sie kennenzulernen | Sie haben eine nette stimme |
    wie war Ihr tag | Sie sind lustig | Sie sind aber nett`,
  thanks: `danke | vielen dank | danke schön | das hat mir geholfen | super danke | besten dank | danke das ist nett |
    ganz lieb von Ihnen | herzlichen dank | toll gemacht | merci`,
  feelings: `ich bin nervös | ich habe meine arbeit verloren | ich bin so müde | das ist mir peinlich |
    ich finde nie wieder eine stelle | ich kann das nicht gut | ich rede nicht gern über mich |
    ich bin etwas gestresst | es war ein schweres jahr | ich komme mir dumm vor | ich hab kopfweh |
    das fällt mir schwer | ich hab keine lust mehr | mein deutsch ist nicht so gut | ich bin aufgeregt |
    ich hab etwas angst vor dem gespräch | ich fühle mich alt | mich nimmt doch keiner |
    ich habe schon so viele bewerbungen geschickt | mein chef war furchtbar zu mir | das macht mich traurig |
    mir wurde gekündigt | mit einer maschine zu reden ist komisch | ich hab schlechte laune`,
  explain: `wie meinen Sie das | ich verstehe die frage nicht | was meinen Sie damit | haben Sie ein beispiel |
    warum wollen Sie das wissen | was soll ich da sagen | wozu brauchen Sie das | wie genau muss das sein |
    reicht eine ungefähre zahl | welche stelle meinen Sie | meinen Sie meinen letzten job | können Sie das erklären |
    was heißt das | zum beispiel | ist das wichtig | kapier ich nicht | was genau wollen Sie hören |
    zählen praktika auch | geht es um mich oder ums team | können Sie das einfacher sagen | was bedeutet das wort |
    meinen Sie die letzte stelle | wollen Sie eine zahl hören | reicht eine schätzung | was genau möchten Sie wissen |
    wozu ist das gut | ist das denn wichtig`,
  howLong: `wie viele fragen sind es noch | wie lange dauert das noch | sind wir bald fertig | wie viel zeit haben wir |
    kommt noch viel | ist das die letzte frage | wie spät ist es | wie lange noch | wann sind wir durch |
    wie viele noch | wie viele fragen kommen noch | wie viel zeit haben wir noch | dauert das lange`,
  isSaved: `haben Sie das gespeichert | ist das gespeichert | haben Sie das | haben Sie das notiert | ist das drin |
    hat das geklappt | was haben Sie aufgeschrieben | haben Sie alles mitbekommen | wurde das gespeichert |
    ist meine antwort gespeichert | haben Sie alles`,
  who: `sind Sie ein echter mensch | wer sind Sie | rede ich mit einem roboter | sind Sie ein computer | wie heißen Sie |
    ist das eine aufnahme | bist du eine ki | wer hat Sie gemacht | woher kommen Sie | wie alt sind Sie`,
  privacy: `wird das aufgenommen | wer hört das | speichern Sie meine stimme | was passiert mit meinen daten |
    bleibt das unter uns | sieht das mein chef | wer kann das lesen | ist das sicher | hört da jemand mit |
    geben Sie das weiter | nehmen Sie das auf`,
  abilities: `was können Sie | hilfe | wie funktioniert das | was kann ich Sie fragen | können Sie mir helfen |
    was können Sie noch | wofür sind Sie da | was muss ich machen | wobei können Sie mir helfen`,
  offTopic: `wie ist das wetter | erzählen Sie einen witz | wer hat gewonnen | was halten Sie vom kanzler | mögen Sie musik |
    bestellen Sie eine pizza | was ist die hauptstadt von frankreich | es regnet hier | es ist so heiß heute |
    haben Sie die nachrichten gesehen | schönes wetter heute | licht an | wie viel gehalt soll ich verlangen |
    brauche ich ein foto | stimmt es, dass das zuerst ein computer liest | was ist der mindestlohn |
    können Sie meine bank anrufen | übersetzen Sie mir einen brief | muss ich mein alter angeben |
    was ziehe ich zum gespräch an | welcher tag ist heute | was gibt es heute zu essen |
    können Sie nicht einfach was schönes schreiben`,
  jobs: `finden Sie eine stelle für mich | gibt es jobs für mich | welche stellen passen zu mir |
    können Sie mich bewerben | haben Sie stellenangebote | ich suche arbeit im verkauf | was würde ich da verdienen |
    finden Sie mir einen job | gibt es stellen in der nähe | wer sucht fahrer | welche arbeit könnte ich bekommen`,
  letter: `schreiben Sie ein anschreiben | hilfe beim bewerbungsschreiben | schreiben Sie mir ein anschreiben |
    ich brauche ein anschreiben | was ist mit dem anschreiben | helfen Sie mir beim bewerbungsschreiben |
    ein motivationsschreiben bitte`,
  goodbye: `auf wiederhören | tschüss | das war's für heute | ich muss jetzt los | hören wir auf | bis bald |
    auf wiedersehen | legen Sie bitte auf | schluss für heute | schönen tag noch | ich bin fertig |
    machen wir schluss | ich muss weg | bis morgen | ciao | das reicht für heute | anruf beenden | das war's |
    danke tschüss | ich muss jetzt auflegen | ich muss jetzt zur arbeit | ich muss meinen sohn abholen |
    mein bus kommt, tschüss | wir können hier aufhören | danke für ihre hilfe, tschüss | ich bin für heute fertig |
    machen wir morgen weiter, tschüss | schluss jetzt | servus | auf wiedersehen und danke`,
  show: `zeigen Sie mir meinen lebenslauf | lebenslauf öffnen | kann ich meinen lebenslauf sehen |
    öffnen Sie den englischen | ich möchte den entwurf sehen | wie sieht mein lebenslauf jetzt aus |
    holen Sie den lebenslauf auf den bildschirm | zeig mal den lebenslauf | öffnen Sie meine dokumente |
    ich will mir das ansehen | lebenslauf zeigen | öffnen Sie meinen [englischen] lebenslauf |
    zeigen Sie mir den [für personaler] | ich würde gern erst meinen lebenslauf sehen |
    kann ich den lebenslauf mal sehen | machen Sie mal den lebenslauf auf |
    ich möchte zuerst meinen lebenslauf ansehen | können wir den lebenslauf zusammen anschauen`,
  showDraft: `den entwurf zeigen | zeigen Sie den nochmal | holen Sie den entwurf wieder her | den entwurf nochmal zeigen |
    die vorschau bitte | entwurf öffnen | den entwurf wieder auf den bildschirm`,
  write: `schreiben Sie mir einen lebenslauf | machen Sie einen neuen lebenslauf | lebenslauf erstellen |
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
    so kann der lebenslauf bleiben, speichern | sichern Sie den entwurf`,
  undo: `rückgängig | machen Sie das rückgängig | nehmen Sie das zurück | die letzte änderung zurücknehmen |
    das war vorher besser | wie es vorher war | stellen Sie das alte wieder her | zurück zur alten fassung |
    änderung zurück | doch lieber wie vorher | rückgängig machen | das bitte zurück | ups nein wieder rein damit |
    nein das wollte ich nicht ändern | machen Sie das wieder wie vorher | das alte war besser |
    der satz soll doch drin bleiben | zurücknehmen bitte | das war ein fehler, zurück`,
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
  shorter: `machen Sie es kürzer | machen Sie meine [zusammenfassung] kürzer | das [profil] kürzen | das ist zu lang |
    die [zusammenfassung] ist zu lang | kürzen Sie den satz über [die nachtschicht] | der [erste] satz ist zu lang |
    es muss auf eine seite passen | können Sie den [zweiten] punkt kürzen | etwas kürzer bitte |
    fassen Sie sich beim [profil] kürzer | kürzer`,
  stronger: `das [profil] stärker machen | das klingt schwach | lassen Sie die [zusammenfassung] besser klingen |
    den satz über [den verkauf] überzeugender | machen Sie das [profil] besser | das darf selbstbewusster klingen |
    können Sie die [erste] zeile verbessern`,
  plainer: `einfacher formulieren | sagen Sie das in einfachen worten | die [zusammenfassung] ist zu kompliziert |
    weniger geschwollen bitte | das [profil] schlichter | machen Sie das einfacher`,
  fix: `korrigieren Sie die rechtschreibung | da ist ein tippfehler im [profil] | fehler korrigieren |
    prüfen Sie die grammatik | in der zeile über [schulungen] ist ein schreibfehler |
    können Sie die fehler im lebenslauf verbessern`,
  reword: `formulieren Sie das um | den [ersten] satz anders formulieren | schreiben Sie den satz über [die bäckerei] neu |
    den abschnitt [berufserfahrung] neu schreiben | das klingt komisch, schreiben Sie es anders |
    sagen Sie das anders | der satz gefällt mir nicht, bitte umformulieren | das klingt hölzern`,
  compose: `schreiben Sie ein neues [profil] | ich brauche eine [zusammenfassung] | eine neue [überschrift] bitte |
    schreiben Sie mir eine [zusammenfassung] | fügen Sie ein [profil] hinzu |
    können Sie eine [einleitung] für den lebenslauf schreiben`,
  remove: `ohne den teil mit meinem chef | löschen Sie die zeile über [schach] | den satz mit [dem rücken] rausnehmen |
    die [letzte] zeile löschen | den abschnitt [hobbys] löschen | nehmen Sie das raus |
    streichen Sie den [dritten] punkt | der satz über [meinen chef] muss weg | das mit [der bundeswehr] bitte raus |
    entfernen Sie den abschnitt [referenzen] | die zeile mit [der schule] weglassen | ohne den letzten satz |
    das mit meinem chef lassen Sie weg`,
  replace: `ändern Sie [vier leute] in [fünf leute] | ersetzen Sie im lebenslauf [leiter] durch [teamleiter] |
    ändern Sie die überschrift in [pflegefachkraft] | im lebenslauf soll [Bremen] statt [Hamburg] stehen |
    aus [2019] bitte [2018] machen im lebenslauf | korrigieren Sie [Maier] zu [Mayer] |
    statt leiter bitte teamleiter`,
  design: `zeigen Sie mir andere designs | ich möchte ein anderes layout | gibt es etwas moderneres | andere vorlage |
    geht das auch in blau | das sieht nicht gut aus | größere schrift bitte | zeigen Sie die designs |
    nehmen Sie das design [fjord] | die vorlage [blaupause] bitte | welche designs gibt es |
    ich will ein anderes aussehen | machen Sie ihn moderner | haben Sie was mit foto | ein anderes design |
    das [klassische] design bitte | kann der schöner aussehen`,
  spacing: `ränder schmaler | mehr abstand zwischen den zeilen | die ränder breiter | die ränder kleiner machen |
    weniger platz zwischen den abschnitten | größere abstände zwischen den abschnitten | die zeilen stehen zu eng |
    schmalere ränder bitte | mehr zeilenabstand | das sieht gedrängt aus`,
  read: `lesen Sie mir den entwurf vor | lesen Sie mir meinen lebenslauf vor | was steht in meinem lebenslauf |
    welche abschnitte hat er | vorlesen bitte | was steht da drin`,
  book: `ich möchte einen termin am dienstag | können wir morgen um zehn nochmal reden | buchen Sie einen termin |
    machen wir einen termin für nächste woche | tragen Sie mich für montag um neun ein |
    können Sie mich am donnerstag anrufen | lassen Sie uns am freitag sprechen | einen termin vereinbaren |
    rufen Sie mich morgen nachmittag an | reservieren Sie mir eine zeit | mittwoch um drei würde passen |
    buchen Sie einen termin am [dienstag um drei] | können wir uns [donnerstag um halb drei] treffen |
    [freitag vormittag] hätte ich zeit | ginge [montag um neun] |
    ich möchte [morgen nachmittag] nochmal mit Ihnen reden | buchen Sie den | buchen Sie das | den nehme ich |
    einen termin [am fünften um zehn] | wie wäre es mit [mittwoch um vier] | dann eben [montag] |
    machen Sie mir einen termin für [donnerstagnachmittag] | sprechen wir uns [nächsten freitag um zwölf]`,
  move: `verschieben Sie meinen termin auf mittwoch | geht es eine stunde später |
    am dienstag kann ich nicht, geht donnerstag | termin verlegen | können wir uns früher treffen |
    den termin auf freitag ändern | mir ist am montag was dazwischengekommen, anderer tag bitte |
    termin um eine woche verschieben | den termin vorziehen | verlegen Sie unseren termin auf [freitag um zehn] |
    können wir den termin verschieben | ich schaffe es nicht zu unserem termin, geht es [an einem anderen tag] |
    den termin eine stunde nach hinten | können wir statt dessen [am donnerstag] reden | ich muss umbuchen`,
  cancel: `sagen Sie meinen termin ab | ich brauche den termin nicht mehr | termin absagen | termin stornieren |
    am freitag kann ich nicht kommen, bitte absagen | termin löschen | den termin morgen streichen |
    ich muss unser treffen absagen | sagen Sie den termin ab | ich muss absagen | ich muss den termin leider absagen |
    den termin [am donnerstag] bitte streichen | den termin brauche ich nicht | löschen Sie den termin |
    das treffen fällt aus | stornieren Sie unseren termin`,
  times: `wann haben Sie zeit | welche zeiten haben Sie am montag | haben Sie morgen zeit | wann geht es bei Ihnen |
    ist am nachmittag was frei | welche tage gehen | wann könnten wir reden | was ist nächste woche noch frei |
    wann sind Sie [am dienstag] frei | welche zeiten sind frei | was geht [am freitag] |
    haben Sie [nächste woche] zeit | gibt es [vormittags] freie zeiten | wann passt es Ihnen`,
  meetings: `wann ist mein termin | habe ich einen termin | welche termine habe ich | wann sprechen wir uns wieder |
    um wie viel uhr war unser termin | ist der termin morgen oder freitag | wann ist unser nächster termin |
    habe ich was mit Ihnen ausgemacht | um wie viel uhr ist mein termin | zeigen Sie meine termine |
    ist schon ein termin gebucht`,
  score: `wie viele punkte hat mein lebenslauf | wie gut ist mein lebenslauf | was hat die prüfung ergeben |
    ist mein lebenslauf besser geworden | was soll ich verbessern | was stimmt an meinem lebenslauf nicht |
    wie ist mein wert | was sagt der check | wie viele punkte habe ich | kommt mein lebenslauf durch die software |
    wie gut ist mein lebenslauf denn | wie war das ergebnis vom check`,
  aboutMe: `was wissen Sie über mich | was habe ich bestätigt | lesen Sie mir meine nachweise vor |
    welche angaben haben Sie von mir | was haben Sie alles über mich gespeichert`,
  search: `was habe ich über meine letzte stelle gesagt | haben Sie etwas zu excel |
    suchen Sie was ich zum verkauf geschrieben habe | habe ich den führerschein erwähnt |
    lesen Sie mir meine antwort zum team vor | was steht in meinen unterlagen über die ausbildung |
    suchen Sie nach [lager] | was habe ich über [excel] gesagt | haben Sie was über [meine zeit in Köln] |
    wo erwähne ich [erste hilfe] | habe ich Ihnen von [der ausbildung] erzählt | schauen Sie nach [stapler] |
    was habe ich zum [verkauf] geschrieben | steht irgendwo was über [schulungen] |
    finden Sie [kundendienst] in meinen unterlagen`,
  resumes: `welche lebensläufe habe ich | wie viele lebensläufe gibt es | ist mein lebenslauf schon fertig |
    sind die lebensläufe fertig | welche lebensläufe sind gespeichert`,
  documents: `zeigen Sie mir meine dokumente | öffnen Sie meine unterlagen | wo sind meine dateien |
    wo finde ich meine unterlagen | alle dokumente zeigen`,
  account: `öffnen Sie meine einstellungen | mein konto zeigen | ich will mein passwort ändern |
    wo kann ich meine e-mail-adresse ändern | wo sind die einstellungen | wie ändere ich die sprache`,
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
    machen Sie [diese seite] für mich`,
};
