// Answers to applications, one a line, by what they do. A subject stands in brackets, " / " for a new line.
import type { Examples } from "./english";

/**
 * Holds sample German replies as plain data, grouped under the keys of the Examples type, which
 * the compiler checks. Every block opens with a line break and ends without one, so splitting on
 * line breaks gives an empty first entry. A wrapped answer would count as two, and a backtick
 * would end the string. Grouping follows what the reply asks or settles, not its tone: a job that
 * is gone but comes with "Passt Freitag um 14 Uhr?" sits under invites, a slot already taken under
 * asksForTime, and a refusal withdrawn as a mistake under saysNothing.
 */
export const german: Examples = {
  refuses: `
Vielen Dank für Ihre Bewerbung und die Zeit, die Sie sich genommen haben. Nach Durchsicht aller Unterlagen haben wir uns für eine andere Person entschieden.
Hallo Herr Brandt, schön, dass Sie am Donnerstag da waren. Mir sind leider die Hände gebunden, die Zentrale will jemanden mit Meisterbrief.
Du, tut mir echt leid, wir haben schon wen gefunden. Viel Glück dir!
Sie haben uns im Gespräch sehr gut gefallen, das ganze Team hat von Ihnen geschwärmt. Am Ende ist die Wahl auf eine Kollegin gefallen, die schon eine Küche geleitet hat.
[Statusänderung Ihrer Bewerbung] Ihre Bewerbung als Lagermitarbeiter (Ref. 88213) wird nicht weiter berücksichtigt.
Sehr geehrte Bewerberin, die Auswahlkommission hat getagt. Sie sind nicht in die engere Wahl gekommen.
Es war denkbar knapp zwischen zwei Leuten, und es ist anders ausgegangen. Bewerben Sie sich nächstes Jahr bitte wieder.
Uns haben über 400 Bewerbungen erreicht, viele davon ausgezeichnet. Ihre war leider nicht unter den ausgewählten.
Passt leider nicht, danke trotzdem.
Die Stelle ist schon weg.
Die Stelle wurde intern besetzt. Wir danken Ihnen für Ihr Interesse an unserem Haus.
Ich habe leider keine guten Nachrichten für Sie. Die Schulleitung hat jemand anderen eingestellt.
Ihr Lebenslauf ist beeindruckend, das macht diese Mail nicht leichter. Wir brauchen jemanden, der am Montag anfangen kann, und das können Sie nicht.
Der Kunde hat sich anders entschieden, daraus wird also nichts.
Rückmeldung vom Kunden: sympathisch, aber überqualifiziert. Er möchte nicht weitermachen.
Leider müssen wir Ihnen eine Absage erteilen.
Wir bedauern, Ihnen keinen positiven Bescheid geben zu können.
Wir haben uns entschlossen, das Verfahren mit anderen Bewerbern fortzusetzen, würden Ihre Daten aber gern in unserem Talentpool behalten.
Nach reiflicher Überlegung können wir Ihnen die ausgeschriebene Stelle nicht anbieten.
Wir sind zu dem Schluss gekommen, dass Ihr Profil nicht ausreichend mit den Anforderungen übereinstimmt.
Der Chef hat den Job seinem Neffen gegeben, da kann ich nichts machen.
Die Mittel für die Stelle sind letzte Woche gestrichen worden, es wird also niemand eingestellt. Es tut mir sehr leid, Sie wären meine erste Wahl gewesen.
Das Stellenbesetzungsverfahren wurde aufgehoben. Ihre Bewerbung hat sich damit erledigt.
Im Test waren Sie gut, andere waren besser, und wir haben nur einen Platz.
Vielen Dank für Ihre Teilnahme am Auswahltag. Einen Ausbildungsplatz können wir Ihnen in diesem Jahr nicht anbieten.
Sie haben die erforderliche Punktzahl nicht erreicht und nehmen daher am weiteren Verfahren nicht teil.
Ohne Führerschein geht es bei uns auf der Tour nicht, deshalb muss ich Ihnen absagen.
Wir brauchen eine examinierte Kraft, und die Anerkennung liegt bei Ihnen noch nicht vor. Melden Sie sich gern, wenn Sie sie haben.
Ich sage es lieber gleich: Diesmal wird es nichts.
Ich wollte es Ihnen persönlich sagen, bevor der offizielle Brief kommt. Die andere Kandidatin hat den Zuschlag bekommen.
Alle hier fanden Sie im Umgang mit den Kindern wunderbar. Trotzdem haben wir die Stelle an jemanden mit abgeschlossener Erzieherausbildung vergeben.
Wir mochten Sie sehr. Den anderen mochten wir ein klein wenig mehr. Bleiben Sie uns gewogen!
Ihre Qualifikation entspricht nicht dem Anforderungsprofil der Stelle.
Der Ausschuss hat beraten und wird Sie nicht zum Vorstellungsgespräch einladen.
Aufgrund der Vielzahl qualifizierter Bewerbungen können wir Sie leider nicht zu einem Gespräch einladen.
[Ihre Bewerbung bei Zahnarztpraxis Hellwig] Danke für Ihr Interesse. Wir haben inzwischen eine neue Kollegin am Empfang.
Hallo, hat sich erledigt, wir haben jemanden. Danke trotzdem.
Die von Ihnen angestrebte Position ist inzwischen vergeben.
Wir hätten Sie gern auf dem Hof gehabt, aber nach der Ernte können wir uns keine weitere Kraft leisten.
Danke für Ihre Mappe. Ihr Stil ist nicht ganz das, was wir suchen. Wir wünschen Ihnen viel Erfolg.
Fachlich sind Sie stark, menschlich passt es aus unserer Sicht nicht ganz.
Für Ihren weiteren beruflichen Weg wünschen wir Ihnen alles Gute und viel Erfolg.
Nehmen Sie es nicht persönlich, es gab einen Platz und sechzig Leute wollten ihn. Diesmal waren es nicht Sie.
Die Gespräche sind abgeschlossen, und der Vertrag mit einem anderen Bewerber ist unterschrieben.
Wir stellen vorerst doch niemanden ein. Im Laden ist zu wenig los.
Zum jetzigen Zeitpunkt können wir Ihre Bewerbung nicht weiterverfolgen, da fünf Jahre Erfahrung im Einkauf vorausgesetzt werden.
Ihre Bewerbung wurde abgelehnt.
[Neuigkeiten zu deiner Bewerbung] Hi Jonas, danke für dein Interesse an Corvane. Wir gehen mit Leuten weiter, deren Erfahrung näher an der Rolle liegt.
Der Elternrat wünschte sich jemanden mit Erfahrung in der Förderpädagogik. Für Ihre Probestunde soll ich Ihnen herzlich danken.
Unser Gespräch war nett, und von Motoren verstehen Sie was. Ich brauche aber einen, der schweißen kann, also lassen wir es dabei.
Wir sehen von einer Einstellung ab. Ihre Unterlagen werden nach sechs Monaten vernichtet.
Nach Abwägung aller Gesichtspunkte kann Ihre Bewerbung keine Berücksichtigung finden.
Schweren Herzens muss ich Ihnen sagen, dass wir Sie nicht nehmen können. Das Geld reicht nur für eine Teilzeitkraft.
Sie waren unsere Nummer zwei. Nummer eins hat heute früh zugesagt.
Wir suchen jemanden mit mehr Erfahrung im Verkauf, daher kommen wir diesmal nicht zusammen.
Bezugnehmend auf das Gespräch vom 3. Mai teile ich Ihnen mit, dass die Auswahl nicht auf Sie gefallen ist.
Wir haben lange überlegt. Ein anderer hat den Staplerschein und Sie nicht, das gab den Ausschlag.
Wir können nur Bewerbungen von Personen mit Wohnsitz im Kanton annehmen und senden Ihnen Ihre Unterlagen zurück.
Das Kuratorium hat am Ende einen anderen Weg eingeschlagen.
Das Team sieht Ihre Stärken eher woanders. Alles Gute für die Zukunft.
Hiermit teilen wir Ihnen mit, dass Sie im Auswahlverfahren für die Stelle einer Sachbearbeitung nicht berücksichtigt werden konnten.
Ich bin ungern der Überbringer schlechter Nachrichten, aber die Leitung hat jemanden von der Zeitarbeit genommen.
Das mit der Hausmeisterwohnung und dem Job klappt doch nicht. Der Eigentümer hat es sich anders überlegt.
Ihre Bewerbung erfüllt die formalen Voraussetzungen nicht und war daher auszuschließen.
Wunderbares Anschreiben, wir haben alle gelacht! Im Ensemble ist diese Spielzeit leider kein Platz mehr.
Unsere Versicherung verlangt ein Mindestalter von 23 Jahren, deshalb müssen wir Nein sagen.
[AW: Bäcker] haben jetzt einen, sorry
Von meiner Seite ist es ein Nein. War trotzdem schön, Sie kennenzulernen.
Die andere Dame hat das schon mal gemacht, da lag es nahe, sie zu nehmen. Alles Liebe für Sie.
Wir sehen viel Potenzial bei Ihnen, haben aber derzeit keine passende Stelle.
Wir hätten gern Sie beide genommen, bewilligt wurde aber nur eine Stelle, und die hat Frau Marek bekommen.
[Ihre Bewerbung als Gärtnergehilfe] Sehr geehrter Herr Holl, / haben Sie vielen Dank, dass Sie uns letzten Mittwoch auf dem Gut besucht haben. Meine Frau und ich hatten den Eindruck, dass Sie ein gutes Gespür für Rosen haben. Nach längerem Überlegen haben wir den Platz einem jungen Mann gegeben, der den Sachkundenachweis schon hat. Ich hoffe, Sie finden bald etwas. / Ihr Edmund von Fahr
[Ergebnis Ihrer Bewerbung, Kennziffer 4471] Sehr geehrte Damen und Herren, / auf Ihre Bewerbung um die oben genannte Stelle nehme ich Bezug. Das Auswahlverfahren ist abgeschlossen. Ihre Bewerbung konnte dabei nicht berücksichtigt werden. Von Rückfragen bitte ich abzusehen. / Im Auftrag, Meier
Hey Lena! / Also, ich hab mit allen gesprochen, und es tut mir echt leid, aber wir können dich nicht an Bord holen. Du bist super talentiert, und die Aufgabe hast du schön gelöst. Am Ende brauchen wir jemanden, der schon mal Zahlungen gebaut hat. Lass uns in Kontakt bleiben. / Josh
[AW: Spülhilfe] Hallo, danke für die Nachricht. Die Stelle haben wir letzte Woche vergeben. Viel Erfolg weiterhin.
[Neues zu deiner Bewerbung] Hi Marek, / vielen Dank für die Zeit, die du dir für uns genommen hast. Wir wissen, wie viel Aufwand so ein Prozess ist. Die Entscheidung ist uns nicht leichtgefallen, aber wir gehen mit einer anderen Person weiter. Gern behalten wir dein Profil und melden uns, wenn etwas passt. / Dein Talent Team
Liebe Frau Adam, / am Montagabend hat die Schulkonferenz getagt. Ihre Zeugnisse sind hervorragend, und die Kinder haben Sie sofort ins Herz geschlossen. Gewählt wurde dennoch eine Kollegin mit mehr Erfahrung in der Schuleingangsphase. Es tut mir leid, dass ich Ihnen nichts Besseres schreiben kann. / Helene Marx, Schulleiterin
Hi Dan, heute früh kam die Rückmeldung vom Kunden. Die haben sich für jemanden mit SAP entschieden. Schade, du warst im Gespräch echt stark. Ich habe noch zwei andere Sachen in der Pipeline und ruf dich an. / Chris
Wir danken Ihnen für Ihr Interesse an unserem Traineeprogramm. Leider können wir Ihnen in diesem Jahr keinen Platz anbieten. Das Niveau der Bewerbungen war außergewöhnlich hoch.
Sehr geehrter Herr Kunz, / Ihr Schreiben vom 4. März lag dem Kirchenvorstand vor. Dieser hat beschlossen, die Küsterstelle bis auf Weiteres nicht zu besetzen. / Das Pfarramt
[Bewerbung nicht erfolgreich] Diese E-Mail wurde automatisch versendet. Nach Prüfung Ihrer Angaben können wir Sie für die Stelle als Zusteller nicht berücksichtigen, da Sie eine oder mehrere Grundvoraussetzungen nicht erfüllen. Eine erneute Bewerbung ist nach 6 Monaten möglich.
Ihre Gedichte habe ich zweimal gelesen, den Lebenslauf einmal. Beides wunderbar. Es geht dieses Jahr trotzdem nicht, die Förderung fiel nur halb so hoch aus wie beantragt. Verzeihen Sie mir.
Grüezi Herr Kälin, / nach dem Probetag vom Sonntag habe ich mit dem Service geredet. Sie lernen schnell, wir brauchen aber jemanden, der vom ersten Tag an eine Station allein macht, und darum verfolgen wir es nicht weiter. Das Geld für den Tag liegt an der Bar. / Toni
[Ihre Initiativbewerbung] Sehr geehrter Herr Yilmaz, / über Ihre Anfrage haben wir uns gefreut. Zurzeit sind bei uns alle Stellen besetzt, und daran wird sich bis zum Herbst auch nichts ändern. Schauen Sie gern gelegentlich auf unsere Homepage.
Hallo Frau Stein, ich mache es kurz: Wir haben uns gestern Abend zusammengesetzt und uns gegen eine Zusammenarbeit entschieden. Das lag nicht an Ihrer Arbeit, eher an den Fahrzeiten.
Das Bezirksamt hat die Stelle zum 1. Juni mit einer Bewerberin aus dem eigenen Haus besetzt. Ihre Unterlagen erhalten Sie auf dem Postweg zurück.
Moin, nee, das wird nix, wir fahren jetzt doch mit zwei Mann raus statt mit drei. Schade, hätte gepasst.
Liebe Hanna, du warst eine von dreien im Finale, und es hat wahnsinnig Spaß gemacht mit dir. Unterm Strich hat Tarek bei der Statik die Nase vorn gehabt.
Vielen Dank für das offene Gespräch. Wir haben gemerkt, dass Sie eigentlich etwas anderes suchen als das, was wir bieten können. Deshalb möchten wir das Verfahren an dieser Stelle beenden.
Leider hat es nicht gereicht. Für die Zulassung wären 60 Punkte nötig gewesen.
[Absage] Wir haben Ihre Bewerbung sorgfältig geprüft und können Ihnen leider keine Zusage geben.
Die Kinder fragen schon nach Ihnen! Umso schwerer fällt mir dieser Satz: Der Träger besteht auf einer staatlich anerkannten Erzieherin, und die sind Sie nun mal nicht.
Der Mandant hat die Suche gestoppt. Damit ist auch Ihre Kandidatur hinfällig.
Ihre Gehaltsvorstellung liegt deutlich über unserem Rahmen, sodass wir von weiteren Gesprächen Abstand nehmen.
Tut mir leid, aber für die Saison sind wir komplett.
Nach dem Schnuppertag waren wir uns im Team nicht ganz einig. Am Ende haben wir gesagt, wir lassen es lieber.
Wir können Sie im laufenden Verfahren nicht weiter berücksichtigen. Diese Entscheidung stellt keine Wertung Ihrer Person dar.
Sie haben sicher gemerkt, dass es beim Probesingen um die hohen Lagen ging. Da war eine andere Stimme schlicht sicherer. Bleiben Sie dran!
Ich muss leider einen Rückzieher machen. Meine Tochter steigt nun doch in den Betrieb ein, und für zwei reicht die Arbeit nicht.
Wir hätten Ihnen gern eine erfreulichere Mitteilung gemacht.
Das Verfahren endet für Sie an dieser Stelle. Gegen diesen Bescheid kann binnen eines Monats Widerspruch erhoben werden.
Die Gruppe hat jemand anderen gewählt. Danke für den schönen Abend und die Suppe!
Wir wünschen Ihnen, dass Sie bald einen Arbeitgeber finden, der besser zu Ihnen passt.
Leider ist die Stelle bereits besetzt.
Wir haben uns gegen Ihre Bewerbung entschieden.
Leider müssen wir Ihnen mitteilen, dass wir Sie nicht berücksichtigen können.
Nach sorgfältiger Prüfung haben wir uns für einen anderen Bewerber entschieden.
Leider können wir Ihnen die Stelle nicht anbieten.
Wir bedauern, Ihnen mitteilen zu müssen, dass Ihre Bewerbung nicht erfolgreich war.
Es tut mir leid, wir haben uns für eine andere Kandidatin entschieden.
Ihre Bewerbung wurde nicht ausgewählt.
Wir können Ihre Bewerbung derzeit nicht weiterverfolgen.
Leider passt Ihr Profil nicht zu den Anforderungen der Stelle.
Wir haben uns für jemanden entschieden, dessen Erfahrung besser passt.
Leider können wir Sie nicht zum Vorstellungsgespräch einladen.
Ich muss Ihnen leider absagen.
Wir müssen Ihnen heute leider eine Absage schicken.
Sie sind leider nicht in der nächsten Runde.
Die Stelle gibt es nicht mehr.
Die Position ist nicht mehr verfügbar.
Die Entscheidung ist uns schwergefallen, gefallen ist sie zugunsten eines Mitbewerbers.
Wir stellen diesen Sommer nun doch niemanden ein.
Im Moment haben wir nichts frei, tut mir leid.
Derzeit haben wir keine Stelle, die zu Ihrem Profil passt.
Wir behalten Ihre Unterlagen sechs Monate, falls etwas Passendes frei wird.
Der Kunde hat abgelehnt.
Dem Kunden fehlte die praktische Erfahrung, er möchte nicht weitergehen.
Das wird leider nichts.
Guter Versuch, aber nein.
Sie waren richtig gut, gesucht wurde aber jemand mit eigenem Transporter.
Sie sind knapp Zweiter geworden.
Jemand anderes hat einfach noch etwas besser gepasst.
Die Voraussetzungen für die Ausbildung erfüllen Sie nicht.
Ohne gültigen Nachweis dürfen wir Sie nicht beschäftigen.
Wir wünschen Ihnen für Ihre weitere Suche viel Erfolg.
Für Ihre berufliche Zukunft alles Gute.
Von einer Einladung sehen wir ab.
Die Auswahlkommission hat Sie nicht vorgeschlagen.
Ich hätte gern bessere Nachrichten gehabt. Die Stelle geht an jemanden aus dem eigenen Haus.
Wir nehmen jetzt doch keinen dazu.
Es bricht mir das Herz, aber die Antwort ist nein.
Mein Partner will doch noch niemanden einstellen, wir lassen es vorerst.
Wir haben die Stelle anderweitig vergeben.
Ihre Bewerbung können wir nicht berücksichtigen.
Wir konnten uns leider nicht für Sie entscheiden.
Wir haben uns für einen anderen Bewerber entschieden und wünschen Ihnen für die Zukunft alles Gute.
Leider müssen wir Ihnen mitteilen, dass wir Sie nicht berücksichtigen können. Wir wünschen Ihnen alles Gute.
Hallo Rosa, / was für ein Vormittag! Die Hunde waren hin und weg. Meine Tierärztin besteht aber auf jemandem mit Ausbildung in der Pflege, und auf sie muss ich hören. Als Hundefriseurin wären Sie großartig, haben Sie daran mal gedacht? / Jana
Sehr geehrter Herr Idowu, / der Vorstand hat gestern Abend getagt. Seine Wahl fiel auf eine Person aus der Region, die die Mieter bereits kennt. Für Ihre offenen und klugen Antworten danke ich Ihnen. / Ellen Schau, Vorsitzende
[Ihre Bewerbung im Fahrdienst] Der betriebsärztliche Dienst hat mitgeteilt, dass die Anforderungen an das Sehvermögen nicht erfüllt sind. Wir können das Verfahren daher nicht fortführen.
Morgen Peter. Der Chef hat einen von der Zeitarbeit genommen. Tut mir echt leid für dich. Ich meld mich, wenn sich was tut.
Im Lehrerzimmer haben wir lange über Sie gesprochen. An einer größeren Schule wären Sie goldrichtig. Wir brauchen jemanden für Musik, das geht vor.
Ist nicht das, was ich suche, sorry.
Nein, tut mir leid.
Danke, aber nein.
Da muss ich passen.
Hallo Yuki, bei deinen Entwürfen stand im Studio zehn Minuten lang alles still. Unterschrieben haben wir am Ende mit einer Kollegin, die auch animieren kann.
Der Verlag hat Ihr Schreiben geprüft und kann Ihnen das Lektorat nicht übertragen. Den Vorzug erhielt Herr Doll.
Das Ministerium hat Ihren Vorgang zurückgegeben. Ohne Staatsangehörigkeit ist eine Ernennung in dieser Laufbahn ausgeschlossen.
Die Agentur hat angerufen. Es ist die andere geworden. Ich weiß, ich weiß. Kopf hoch, am Freitag ist woanders ein Casting, ich schick dir alles.
Unser Kassenwart hat gerechnet, es reicht nur für einen von Ihnen. Wir haben uns auf Abdul geeinigt, weil er sich auch um die Heizung kümmern kann.
Ich habe Ihnen eine ehrliche Antwort versprochen: Ich sehe Sie nicht in diesem Team. Ihre Stärke ist die Forschung, hier geht es um Verkauf.
[AW: Bewerbung] Servus, hab jetzt den Buben vom Nachbarn genommen. Nix für ungut. Heinz Pröll
[Ihre Bewerbung als MFA] Liebe Frau Sommer, / Sie haben bei uns allen einen ganz wunderbaren Eindruck hinterlassen, und die Kinder im Wartezimmer haben Sie sofort ins Herz geschlossen. Am Ende hat eine ehemalige Kollegin gefragt, ob sie zurückkommen darf, und da konnte ich nicht Nein sagen. / Ich wünsche Ihnen von Herzen eine Praxis, in der Sie sich wohlfühlen. / Ihre Annegret Wieland
[Ihre Bewerbung bei der Lindhorst Versicherung] Guten Tag Herr Petrov, / leider müssen wir Ihnen mitteilen, dass wir Sie im weiteren Auswahlverfahren nicht berücksichtigen können. Bitte sehen Sie darin keine Wertung Ihrer Person. Ihre Daten werden nach sechs Monaten gelöscht.
[Re: Praktikum Tonstudio] Yo Finn, mega Demo! Aber wir sind bis Herbst komplett voll mit Praktis. Bleib dran, ey.
[Haushaltshilfe] Guten Tag Frau Nowak, / meine Mutter möchte nun doch lieber alles alleine machen. Sie wissen ja, wie sie ist. Danke, dass Sie sich die Zeit genommen haben, der Kuchen war hervorragend. / Gudrun Heitkamp
[Stelle Hausmeister] Sehr geehrter Herr Dietz, der Schulträger hat die Hausmeisterstelle zum Jahresende gestrichen. Ihre Mappe liegt zur Abholung im Sekretariat. Freundliche Grüße, i. A. Lorenz
[Büglerin] Hallo Frau Krause, danke fürs Probebügeln. Sehr ordentlich, aber es dauert mir zu lang, hier müssen 40 Hemden die Stunde raus. Alles Gute. A. Demir
[Status Ihrer Bewerbung: abgeschlossen] Hallo Kevin, / danke für dein Interesse an Mobilux. Wir haben uns für andere Bewerberinnen und Bewerber entschieden. Schau gern wieder auf unserer Karriereseite vorbei! / Dein Mobilux Recruiting-Team
[Ihre Initiativbewerbung] Sehr geehrte Frau Baumann, / haben Sie vielen Dank für Ihre Initiativbewerbung. Ihre Zeugnisse sind beeindruckend. Derzeit sind bei uns jedoch alle Arbeitsplätze in der Buchhaltung besetzt, und das wird auf absehbare Zeit auch so bleiben. / Mit freundlichen Grüßen / Claudia Reiter
[Assistenz der Galerieleitung] Liebe Frau Richter, unser Gespräch über Gabriele Münter klingt noch nach. Für die Assistenz habe ich mich nun mit einer jungen Dame verabredet, die Französisch und Japanisch spricht. Bitte kommen Sie zur Vernissage im März, als mein Gast. Ihre M.-L. v. Thalen
[AW: Schrauber] Du, im Winter is bei mir tote Hose. Da brauch ich keinen.
[Ergebnis deines Online-Tests] Hallo Emre, / danke, dass du an unserem Online-Test teilgenommen hast. Die erforderliche Punktzahl wurde nicht erreicht. Eine erneute Teilnahme ist im nächsten Ausbildungsjahr möglich.
[Absage] Sehr geehrte Damen und Herren, / hiermit erhalten Sie Ihre Unterlagen zu unserer Entlastung zurück. / Grote Hotels, Personalabteilung
[Rückmeldung vom Kunden] Hi Tobias, schade, schade: Der Kunde besetzt die Teamleitung intern. Fachlich gab es nur Lob für dich. Ich habe dich für zwei ähnliche Sachen im Hinterkopf. Guten Rutsch! Britta
[Ihre Anfrage] Sehr geehrter Herr Lenz, mit 71 Jahren bilde ich niemanden mehr aus. Versuchen Sie es bei Kollege Abt in Pforzheim, und grüßen Sie ihn von mir. W. Zeller
[Rückmeldung zu Ihrer Bewerbung als Disponent] Guten Tag, / die Stelle, auf die Sie sich beworben haben, ist inzwischen besetzt. Ihre Bewerbung wurde daher geschlossen. Für diese Nachricht ist keine Antwort erforderlich.
[Ihre Bewerbung als juristischer Mitarbeiter] Sehr geehrter Herr Bühler / Besten Dank für das angenehme Gespräch in Zürich. Nach reiflicher Überlegung sind wir zum Schluss gekommen, dass Ihre Stärken in einer grösseren Kanzlei besser zur Geltung kämen. / Freundliche Grüsse / Felix Amrein
[Babysitter] Hallo Greta, Oma zieht jetzt in die Einliegerwohnung, damit hat sich das mit dem Babysitten erledigt. Du kriegst noch 15 Euro von uns! Moni
[Mechatroniker] Hallo, Sie wollen 3.800, ich kann 3.100. Da kommen wir nicht zusammen. Eickhoff
[Probetag] Liebe Jasmin, danke für den Probetag. Du warst freundlich zu jedem Kunden. Das Team hatte trotzdem das Gefühl, dass es nicht ganz rund läuft, und darauf höre ich. Katrin Dressler
[Helfer für die Imkerei] Hallo Nele, die Milben haben mir im Herbst die Hälfte der Völker genommen. Da gibt es im Frühjahr kaum was zu tun, was ich nicht selber schaffe. Ein Glas Honig schick ich dir trotzdem. Tilo
[Ihre Bewerbung als Elektroniker für Betriebstechnik] Sehr geehrter Herr Celik, / wir danken Ihnen für Ihr Interesse. Unsere Wahl ist auf einen anderen Bewerber gefallen. Für Ihren weiteren beruflichen Weg wünschen wir Ihnen alles Gute und viel Erfolg. / Stadtwerke Altenfurt GmbH
[Nähprobe] Liebe Frau Abdi, Ihre Knopflöcher sind besser als meine, und ich mache das seit vierzig Jahren. Leider gibt die Kasse keinen zweiten Lohn her, mein Steuerberater hat mir das gestern schwarz auf weiß gezeigt. Margot Stein
[job] stelle weg
[Ihre Bewerbung als Laborleiterin] Sehr geehrte Frau Dr. Pavlović, / für die ausführlichen Gespräche und Ihren exzellenten Vortrag möchte ich Ihnen im Namen des gesamten Gremiums danken. Selten haben wir so angeregt diskutiert. / Die Geschäftsführung hat sich gestern für eine Kandidatin entschieden, die bereits einen Standort mit GMP-Zulassung aufgebaut hat. / Es würde mich freuen, Sie im Frühjahr auf unserem Symposium zu begrüßen. / Mit besten Grüßen / Carsten Möhring
[Assessment Center Fluglotse] Sehr geehrte Teilnehmerin, sehr geehrter Teilnehmer, / Sie haben die Auswahltests der Stufe 2 nicht bestanden. Eine Wiederholung ist nach den geltenden Bestimmungen ausgeschlossen.
[Nachhilfe Mathe] Hallo Timo, Paul hat eine 2 geschrieben!!! Damit brauchen wir wohl erstmal keine Nachhilfe mehr. Danke fürs Angebot, Silke Ostermann
[Re: Möbelpacker] Moin. Nach dem Probetag: fleißig biste, aber das Klavier... Versicherung zahlt, wir lassen es dabei. Rico
[Verkostung gestern] Hallo Frau Albers, das war ein schöner Abend mit Ihnen, und Ihre Nase ist erstaunlich. Im Außendienst brauche ich allerdings jemanden, der schon Gastronomen kennt. Ich habe deshalb Herrn Petry zugesagt. / Herzlich, S. Krohn
[Minijob Kasse - Filiale Lüneburg] Hallo Lara, für die Filiale Lüneburg sind aktuell alle Minijobs vergeben. Wir haben deine Bewerbung geschlossen. Du kannst dich jederzeit für eine andere Filiale bewerben.
[Azubi] Hallo Marvin, Berufsschule sagt 31 Fehltage. Das ist mir zu viel. Kriegst du das in den Griff, kannst du nächstes Jahr noch mal fragen. Tietjen
[Saisonstelle Réception] Liebe Frau Jansen / Herzlichen Dank für Ihre charmante Bewerbung. Unsere Gäste sprechen überwiegend Italienisch, weshalb wir uns für eine Tessinerin entschieden haben. Vielleicht sehen wir Sie einmal als Gast bei uns, das würde uns freuen. / Herzliche Grüsse aus dem Schnee / Verena Caduff
[Jugendreferent] Lieber Ruben, der Kirchenvorstand hat am Montag abgestimmt, 5 zu 4, und es wurde die Bewerberin aus Celle. Ich hatte für dich die Hand gehoben. Lass uns telefonieren, wenn du magst. Gerd
[Update zu deiner Bewerbung 💌] Hi Alexandra, / vielen Dank, dass du uns einen Einblick in deinen Werdegang gegeben hast! Uns haben unglaublich viele tolle Bewerbungen erreicht, und diesmal hat es für dich nicht ganz gereicht. Lass den Kopf nicht hängen! / Dein People & Culture Team
[Friseur] Bruder du schneidest gut aber Kollege von Bielefeld hat eigene Kunden mitgebracht verstehst du. Komm mal auf Tee
[Ausschreibung Sachbearbeitung Wohngeld] Sehr geehrte Frau Hübner, / das Auswahlverfahren ist abgeschlossen. Es ist beabsichtigt, die Stelle mit einer Mitbewerberin zu besetzen. Gegen diese Entscheidung können Sie innerhalb von zwei Wochen schriftlich Einwände vorbringen. / Im Auftrag / Zöllner
[Gespräch am 30.12. entfällt] Sehr geehrter Herr Rieger, unsere bisherige Mitarbeiterin hat ihre Kündigung zurückgenommen. Damit entfällt unser Gespräch am Mittwoch. Ich bitte Sie um Entschuldigung für die kurzfristige Nachricht. N. Pfaff
[deine Bewerbung] Liebe Pia, / ich mach's kurz, weil ich lange Mails selbst nicht mag: Es wird Jonathan. Er kennt unsere Sorten, du kennst dafür die halbe Welt, und die solltest du dir auch weiter anschauen. / Henrike
[Anzeige nicht mehr verfügbar] Der Arbeitgeber "Pension Seeblick" hat die Anzeige "Zimmermädchen/Roomboy" gelöscht. Ihre Bewerbung wird nicht mehr bearbeitet.
[Volontariat] Sehr geehrter Herr Castillo, Ihr Essay über Webstühle war das Klügste, was mir in diesem Verfahren begegnet ist. Das Volontariat setzt jedoch eine abgeschlossene Promotion voraus, und daran hält die Stiftung eisern fest. Schreiben Sie Ihre Dissertation zu Ende! I. Wallraff
[Baggerfahrer] Tach. Deine Deutsch ist noch zu wenig für Funk auf Baustelle, ist Sicherheit. Mach Kurs, dann komm wieder. Gruß Lothar
[Re: Arbeit] Hab die Preise gesehn fürs Altmetall? Ich stell niemand ein, ich bin froh wenn ich selber bleib.
[Ihre Bewerbung: Stelle anderweitig vergeben] Sehr geehrte Frau Schmidt, die von Ihnen gewünschte Stelle auf der Station 4b wurde anderweitig vergeben. Gern nehmen wir Sie in unseren Bewerberpool auf. Ihre Einwilligung können Sie im Portal erteilen.
[Deine Bewerbung als Segelmacherin] Liebe Merle, / deine Arbeitsproben liegen noch immer auf meinem Tisch, weil jeder, der reinkommt, sie anfassen will. / Trotzdem muss ich dir schreiben, dass es dieses Mal Kai geworden ist. Er hat seine Lehre hier gemacht und wollte nach Hause. / Sollte sich im Sommer etwas auftun, rufe ich dich an. Und wenn du ein Zeugnis von mir brauchst, schreibe ich dir eins. / Frauke
[Re: Kosmetikerin] Hey Süße, hab lang überlegt. Zwei Kabinen, drei Mädels, das geht sich nicht aus. Fühl dich gedrückt! Vani
[Empfang] Hallo Frau Jahn, wir machen den Empfang jetzt mit einem Tablet. Ja, ich weiß. Grüße, Kurz
[Bewerbung 0099213] Ihr Status wurde geändert: ABGELEHNT.
[Ihre Bewerbung vom 2. Dezember] Sehr geehrte Frau Winter, wir kommen zurück auf Ihre o. g. Bewerbung und bedauern, Ihnen keinen günstigeren Bescheid geben zu können. Hochachtungsvoll, Lotz
[AW: AW: Kursleitung] Jo Dennis, das mit dem Mindestlohn war dir ja zu wenig, und mehr geht nicht. Also viel Erfolg woanders, kein Stress. Kevin
[Stelle Querflöte] Liebe Frau Sato, / Ihr Debussy hat uns den Atem geraubt, und das sage ich nach dreißig Jahren Probespielen. Zum neuen Halbjahr haben sich nur vier Kinder für Querflöte angemeldet, und die schafft unsere Kollegin nebenher. / Jutta Engelhardt
[Fliesenleger] Hallo. Habe Fotos von Bad gesehen. Fugen sind krumm. Danke trotzdem.
[MTR-Stelle] Lieber Herr Brückner, Sie wären fachlich meine erste Wahl gewesen. Die vier Nachtdienste im Monat sind für Sie als alleinerziehenden Vater aber nicht zu machen, das haben Sie selbst gesagt, und ich kann sie niemand anderem aufbürden. So schwer es mir fällt, wir lassen es. Elif Korkmaz
[Werkstattplatz] Hallo Ron, du suchst eine Vollzeitstelle, ich habe nur einen halben Tag in der Woche. Ich will dich da nicht mit reinziehen. Wiebke
Die Stelle ist leider nicht mehr verfügbar. Schauen Sie gern nach unseren anderen Angeboten.`,
  invites: `
Können Sie am Dienstag um 15 Uhr vorbeikommen? Bringen Sie Ihre Messer mit.
Wir freuen uns, Sie am 14. Juni um 10.30 Uhr zu einem Vorstellungsgespräch in Raum 2.04 einzuladen.
Sie sind in der engeren Auswahl! Bitte buchen Sie Ihren Termin über den folgenden Link.
Hi Sam, starker Lebenslauf. Lust auf einen Kaffee am Freitag, um über den Job zu reden?
Als Nächstes steht ein halbstündiges Videogespräch mit unserer Teamleitung an. Hier ist der Link für Mittwoch, 12 Uhr.
Kommen Sie morgen nach vier einfach im Laden vorbei, dann schnacken wir.
Wir würden Sie gern am Samstag von 7 bis 11 Uhr zum Probearbeiten dahaben.
[Einladung zum Vorstellungsgespräch: Pflegefachkraft Station 6] Bitte bringen Sie Ihren Ausweis und die Berufsurkunde mit.
Herzlichen Glückwunsch, Sie haben es ins Assessment-Center am 2. und 3. September geschafft.
Gute Nachrichten, der Kunde will Sie kennenlernen! Er schlägt Montag, 9 Uhr bei ihm im Büro vor.
Ihre Lehrprobe findet am Donnerstag in der dritten Stunde in der 8b statt. Das Gespräch schließt sich um 11 Uhr an.
Bitte absolvieren Sie den Online-Test innerhalb von fünf Tagen. Er ist der nächste Schritt im Verfahren.
Ich würde gern mehr über Ihre Arbeit hören. Telefonieren wir am Montag um 17 Uhr?
Ich rufe Sie morgen gegen zehn für ein erstes Gespräch an.
Unser Küchenchef möchte Sie treffen. Geht Mittwoch um 14 Uhr?
Wir müssen Ihren Termin verschieben. Ginge statt Dienstag auch Donnerstag, 11 Uhr?
Leider ist Frau Dr. Paul erkrankt, Ihr Vorstellungsgespräch findet daher erst am 9. Mai statt, gleiche Zeit, gleicher Ort.
Sie sind in der Endrunde. Die Kommission erwartet Sie am 20. März.
Auf Ihre Bewerbung als Bibliothekarin lädt Sie die Stadt zu einem Auswahlgespräch ins Rathaus ein.
Hospitieren Sie doch einen Vormittag bei uns in der Kita, dann lernen wir uns kennen.
Danke für deine Bewerbung! Wir würden gern kurz mit dir sprechen. Such dir einfach einen Termin in meinem Kalender aus.
Sie haben uns überzeugt, und wir möchten Sie gern zu einem zweiten Gespräch wiedersehen.
Ihr Termin am Freitag, 8. August, 9.15 Uhr ist bestätigt. Melden Sie sich bitte am Empfang.
Ihre Bewerbung ist uns unter mehr als 200 aufgefallen. Wir freuen uns darauf, Sie nächste Woche persönlich kennenzulernen.
Falls Sie noch suchen, kommen Sie am Sonntag vor dem Gottesdienst vorbei und sprechen Sie mit dem Pfarrer.
Kommen Sie am Donnerstagabend zur Probe und spielen Sie das Programm mit. Es ist ein Vorspiel, aber ein freundliches.
Treffen wir uns. Meine Werkstatt, Montag, 8 Uhr.
Sie sind eine Runde weiter! Es folgt ein zeitversetztes Videointerview, das Sie bis Sonntag aufnehmen können.
Gerne möchten wir Ihre Bewerbung am 11. Oktober um 13 Uhr persönlich mit Ihnen besprechen.
Hätten Sie am Donnerstagnachmittag Zeit für ein lockeres Gespräch über Teams?
So, Sie klingen nach jemandem, den ich brauchen kann. Montag um halb sieben am Hof, dann zeig ich Ihnen alles.
Die Berufungskommission bittet Sie am 5. Dezember zu einem Vortrag von 20 Minuten mit anschließender Aussprache.
Anbei der Ablauf Ihres Gesprächstags. Fahrtkosten werden erstattet.
Ihr Telefoninterview mit Karin aus der Personalabteilung wurde eingeplant.
Können Sie am Mittwoch um 8 kurz reinschauen, bevor wir öffnen?
Wir bitten Sie, am 17. eine kurze Präsentation vor dem Team zu halten.
Unsere Geschäftsführerin möchte Sie am Donnerstag beim Mittagessen kennenlernen.
Ich habe Ihren Lebenslauf meinem Mann gezeigt, wir wollen Sie beide sehen. Samstag um zehn im Stall?
Für Sie wurde ein Gesprächstermin reserviert. Bitte im Portal zusagen oder absagen.
[So geht es weiter] Vielen Dank für Ihre Bewerbung bei Lumora. Wir möchten den Prozess gern mit Ihnen fortsetzen und laden Sie zu einem Erstgespräch ein.
Du bist zum Schnuppertag in unserer Backstube am 23. dabei. Los geht's um 3 Uhr früh, sorry!
Die Stelle ist zwar vergeben, aber wir haben eine ähnliche und würden gern mit Ihnen darüber sprechen. Passt Freitag um 14 Uhr?
[Vorstellungsgespräch Pflegehilfskraft, Station Ulme] Sehr geehrte Frau Jost, / vielen Dank für Ihre Bewerbung. Gern möchten wir Sie persönlich kennenlernen. Das Gespräch findet am Donnerstag, 19. Februar, um 14.15 Uhr im Schulungszentrum statt. Bitte bringen Sie Ihren Ausweis mit. Sollten Sie verhindert sein, rufen Sie bitte Schwester Doris an.
Moin Ahmed, / deine Bewerbung ist mir aufgefallen, vor allem das mit den Bootsmotoren. Kannst du Freitag gegen 9 auf die Werft kommen? Ich zeig dir, was wir machen, und dann sehen wir, ob es passt. / Bill
[Nächster Schritt: Gespräch mit unserer CTO] Hey Nadia, / war toll gestern mit dir! Alle wollen dich in der nächsten Runde sehen. Das ist ein Call von 45 Minuten mit Petra, unserer CTO. Einladung für Dienstag 16 Uhr ist raus, sag Bescheid, falls das nicht hinhaut.
Sehr geehrte Bewerberin, / Sie haben die erste Stufe des Auswahlverfahrens bestanden. Die schriftliche Prüfung findet am 6. Juni um 9.00 Uhr in der Sporthalle der Polizeiakademie statt. Einlass nur mit diesem Schreiben und Personalausweis.
So, klingt gut. Kommen Sie Montag. Fragen Sie nach Sigrid.
Hallo Greta, Ihr Video hat uns sehr gefallen. Der Regisseur möchte Sie am Samstagvormittag um 11 mit zwei unserer Schauspieler lesen hören, Probebühne über der Bücherei. Text anbei.
[Wir möchten Sie kennenlernen!] Herzlichen Glückwunsch! Ihr Profil passt zu dem, was wir suchen. Wählen Sie über den Link einen Termin für Ihr erstes Interview. Der Link ist 72 Stunden gültig. Bitte antworten Sie nicht auf diese E-Mail.
Sehr geehrter Herr Ott, / leider ist die Kollegin, mit der Sie am Donnerstag sprechen sollten, kurzfristig verhindert. Ginge es auch am Freitag um dieselbe Zeit? Bitte entschuldigen Sie die Umstände. / Margarete Lang, Praxismanagement
[Ihre Bewerbung als Chorleiter] Lieber Herr Sommer, wir proben mittwochs um 19 Uhr im Gemeindesaal. Leiten Sie doch am 12. einmal eine Stunde an, danach setzen wir uns mit dem Vorstand zusammen.
Hallo Mira, wir haben uns über deine Bewerbung gefreut und möchten dich gern am Telefon kennenlernen. Hier kannst du dir was aussuchen: termin.example/jo
Sie werden hiermit zum Eignungstest am 4. Mai, 8.00 Uhr, in die Aula der Berufsschule geladen. Dauer etwa drei Stunden.
Grüß Gott, schaun S' am Samstag nach der Brotzeit bei uns in der Schreinerei vorbei, dann redn mia.
Das klingt sehr interessant. Ich bin am Donnerstag in Köln, wollen wir uns um eins im Café Central zusammensetzen?
Wir sehen uns am Dienstag, 7. Juli, um zehn nach neun. Dabei sind außer mir noch Frau Celik und der Betriebsrat.
[Terminänderung] Ihr Vorstellungsgespräch beginnt erst um 15 Uhr. Der Raum bleibt gleich.
Damit wir sehen, wie Sie arbeiten, bekommen Sie von uns eine kleine Aufgabe. Sie haben eine Woche Zeit, im Anschluss sprechen wir darüber.
Die Chefärztin hat Ihre Unterlagen gelesen und erwartet Sie am Montag um 13 Uhr in ihrem Büro.
Der Kunde möchte Sie sprechen: Montag 11 Uhr, Zoom. Wenn Sie mögen, gehen wir vorher alles einmal durch.
Am Freitag ist Teamfrühstück. Kommen Sie dazu, dann lernen Sie gleich alle kennen!
Sie haben die Vorauswahl geschafft. Eine Kollegin ruft Sie am Donnerstag zwischen 14 und 16 Uhr an, um alles Weitere zu besprechen.
Wir möchten Sie gern zu einem Vorstellungsgespräch einladen.
Gern laden wir Sie zu einem Kennenlernen ein.
Ihr Vorstellungsgespräch ist am Montag um 10 Uhr.
Bitte kommen Sie am Mittwoch um 14 Uhr zum Gespräch in unser Büro.
Können wir am Donnerstag um 16 Uhr sprechen?
Passt Ihnen nächsten Dienstag um 11 Uhr?
Ich würde Sie gern morgen Vormittag kurz anrufen.
Wollen Sie sich den Betrieb am Samstag mal ansehen?
Schön, Sie sind in der nächsten Runde.
Lassen Sie uns am Montag telefonieren.
Lass uns morgen kurz telefonieren, so gegen zehn?
Mögen Sie mal auf einen Kaffee vorbeikommen?
Wir würden uns freuen, Sie an einem Probetag bei uns zu sehen.
Lernen Sie das Team am Freitag ab fünf kennen.
Das Interview findet online statt. Der Link gilt am 3. Juni um 14 Uhr.
Erinnerung: Morgen um 9.30 Uhr ist Ihr Vorstellungsgespräch.
Das zweite Gespräch führt die Geschäftsführung am 22.
Ich freue mich, Sie am Donnerstag kennenzulernen.
Ich freue mich auf unser Gespräch am Dienstag!
Wegen des Streiks verlegen wir Ihr Gespräch auf Mittwoch.
Wir laden Sie zu einem Online-Test ein.
Für die Theke haben wir jemand anderen genommen, ich würde Sie aber gern wegen des Cafés sehen. Kommen Sie Donnerstag um 15 Uhr.
Leider konnte ich Ihren Anruf nicht annehmen. Machen wir das Gespräch lieber am Montag.
Die anderen Bewerber kommen am Montag. Sie sind am Dienstag um zehn dran.
Montag ist leider voll. Wie wäre es mit Dienstag um zwei für das Gespräch?
Schade, dass wir uns heute verpasst haben. Probieren wir es morgen um neun noch einmal.
Eine Stelle habe ich noch nicht für Sie, kommen Sie am Freitag trotzdem vorbei, dann reden wir über das Frühjahr.
Sie standen nicht auf der ersten Liste, nun ist jemand abgesprungen: Können Sie am Mittwoch zum Gespräch kommen?
Vielen Dank für Ihre Unterlagen. Gern laden wir Sie zum Vorstellungsgespräch ein.
Hallo Herr Weber, kommen Sie doch am Donnerstag um 14 Uhr zum Probearbeiten in unsere Werkstatt.
Leider hat es mit dem Termin am Montag nicht geklappt. Können wir das Gespräch auf Mittwoch, 10 Uhr verschieben?
Liebe Frau Ferber, / die Gemeinde würde Sie gern einmal hören. Spielen Sie am 8. den Zehnuhrgottesdienst? Danach trinken der Pfarrer und ich mit Ihnen Tee.
[Bitte wählen: Termin für Ihr Gespräch] Für Mittwoch sind noch drei Zeiten frei. Suchen Sie sich bis heute Abend im Portal eine aus.
Hey, Dan von der Kletterhalle. Klingst super. Kannst du sichern? Komm Dienstag nach sechs und zeig's mir.
Ihr Lebenslauf liegt vor mir, die Hälfte habe ich angestrichen. Ich bin heute bis acht im Büro, rufen Sie mich an.
Der nächste Teil der Auswahl ist ein Rollenspiel mit einer Pflegerin. Es findet am 21. um halb zwei in Haus C statt.
Zuerst schicken wir allen einen kurzen Fragebogen und ein Rätsel. Bis Sonntagabend haben Sie Zeit, Ihre Antworten online abzugeben.
Würden Sie uns am Freitag beim Essen mit der Jury Gesellschaft leisten? Es gibt Fragen zu Ihrem Entwurf.
Gummistiefel einpacken, um sieben an der Schleuse. Wir gehen die Runde zusammen und schauen, wie wir miteinander auskommen.
[Re: Aushilfe] Hey Lena, komm doch Freitag gegen drei einfach vorbei, dann trinken wir einen Kaffee und ich zeig dir alles :)
[Bitte wählen Sie Ihren Gesprächstermin] Guten Tag Nadja Wolff, / die Firma Kröger Medizintechnik möchte Sie kennenlernen. Folgende Termine stehen zur Auswahl: / - 05.01.2027, 09:00 Uhr / - 05.01.2027, 13:30 Uhr / - 07.01.2027, 10:00 Uhr / Bitte buchen Sie über Ihr Bewerberkonto.
[Vorstellungsgespräch Wiss. Mitarbeiter/in, Institut für Hydrologie] Sehr geehrter Herr Tran, / gerne laden wir Sie zu einem Vorstellungsgespräch am 12. Januar 2027 um 14 Uhr in Raum B 207 ein. Bitte bereiten Sie einen fünfzehnminütigen Vortrag zu Ihrer Masterarbeit vor. / Reisekosten können leider nicht erstattet werden. / Mit freundlichen Grüßen / U. Sander
[Melken] Kannst Mittwoch früh mal mitmelken, 5 Uhr. Gummistiefel hab ich. Dann sehn wir weiter.
[Hospitation] Guten Tag Herr Mbaye, / wir würden uns freuen, wenn Sie am 8. Januar einen Frühdienst auf Wohnbereich 2 begleiten. Beginn ist 6.30 Uhr, Dienstkleidung bekommen Sie von uns. Danach setzen wir uns mit der Pflegedienstleitung zusammen. / Ines Kaltenbach
[Terminverschiebung] Hallo Herr Jankowski, / Dienstag klappt bei mir nicht, Kunde im Haus. Geht bei Ihnen auch Donnerstag, 16 Uhr? Treffpunkt bleibt das Tor 3. / Hartwig
[Kennenlernen?] Liebe Sophia, dein Anschreiben hat uns alle zum Lachen gebracht. Hast du am 6.1. Zeit, einen Vormittag mit uns im Wald zu verbringen? Matschhose nicht vergessen! Miriam und die Regenwürmer
[Telefonat morgen] Hallo Herr Schuster, ich rufe Sie morgen zwischen 10 und 11 an, dann gehen wir Ihren Lebenslauf kurz durch. Falls das nicht passt, bitte melden.
[Vorsprechen Kostümassistenz (ohne Vorsprechen)] Hi Mats, hättest du am 4. Januar Lust, dir den Fundus anzuschauen und mir ein paar Entwürfe mitzubringen? Bühneneingang, klingeln, warten, nochmal klingeln. Lotte
[Ihr Gespräch am 7. Januar] Sehr geehrter Herr Lindemann, / Herr Dr. Hofrichter erwartet Sie am Donnerstag, dem 7. Januar, um 8.15 Uhr in seinem Dienstzimmer. Im Anschluss können Sie in einer 9. Klasse hospitieren. / Mit freundlichem Gruß / Petra Kling
[Liftwart Wintersaison] Griaß di Lukas, mia brauchen dringend Leut. Kannst morgen um 9 zur Talstation kommen? Frag nach der Dani. Wennst gleich Skischuhe mitbringst, fahren wir eine Runde.
[Einladung zum schriftlichen Auswahlverfahren] Sehr geehrte Bewerberin, / Sie werden hiermit zum schriftlichen Teil des Auswahlverfahrens am 19.01.2027 um 08:30 Uhr in Wilhelmsfehn, Deichstraße 4, eingeladen. Ein amtlicher Lichtbildausweis ist mitzuführen. Bei Nichterscheinen gilt Ihre Bewerbung als zurückgezogen.
[Let's talk] Moin Katha, cooles GitHub-Profil! Bock auf einen Remote-Kaffee mit mir und Svenja? Dienstag 11 Uhr, Link kommt im Kalender. Kein Anzug, Katze im Bild erwünscht.
[schnuppern] Kimmst am Montag schnuppern? 7 Uhr, Jause mitnehmen. Emil
[Leider, leider] Liebe Frau Simon, leider hat die Bahn mir am Mittwoch einen Strich durch die Rechnung gemacht, und Sie saßen umsonst im Foyer. Das tut mir furchtbar leid! Darf ich Sie am 5. Januar um 12 Uhr zum Mittagessen einladen? Dann holen wir unser Gespräch nach. Ute Rademacher
[Busfahrer] Guten Tag Herr Mazur, / Unterlagen sehen gut aus. Können wir am Samstag eine Probefahrt machen? Ich dachte an 10 Uhr ab Betriebshof. Führerschein und Fahrerkarte bitte mitbringen. / Detlef Ahrens
[Re: Ich liebe Hunde] Haha süß! Komm Dienstag um 14 Uhr, da ist der Neufundländer dran, danach weißt du ob du den Job willst ;)
[Kennenlernen bei Molitor Hörakustik] Sehr geehrte Frau Blum, / Ihre Bewerbung hat mich neugierig gemacht. Hätten Sie am Montag, dem 11. Januar, gegen 17 Uhr Zeit für ein persönliches Gespräch in unserer Filiale am Markt? / Parkplätze finden Sie im Hof. / Freundliche Grüße / Kirsten Molitor
[Erinnerung: Ihr Termin morgen, 10:30 Uhr] Guten Tag Frau Costa, wir erinnern Sie an Ihr Vorstellungsgespräch am 28.12.2026 um 10:30 Uhr, Werkstraße 12, Pforte Süd. Bitte planen Sie 10 Minuten für die Anmeldung ein.
[Saison 27] Moin Jule, lass mal schnacken! Bin ab 2. Januar jeden Nachmittag in der Werkstatt am Deich, komm rum, Tee ist immer da.
[Ordinationsassistenz] Sehr geehrte Frau Magister, / ich würde Sie gern kennenlernen. Am 5. Jänner ist ab 13 Uhr die Ordination geschlossen, da hätten wir Ruhe. Passt Ihnen das? / Dr. Gruber
[2. Runde] Hallo Herr Ebert, der Chef will Sie auch noch sehen. Mittwoch 14.30, gleicher Ort. Dauert nicht lang. Pannwitz
[Tour mitfahren] Hallo Herr Sahin, wollen Sie am Dienstag die Frühtour mit mir fahren? Treffpunkt 5:45 an der Tankstelle. Dann merken Sie gleich, ob das was für Sie ist. LG Paulina
[Glückwunsch, du bist eine Runde weiter!] Hallo Fabian, / du hast unseren Online-Test geschafft! Als Nächstes lernst du uns beim Auswahltag kennen: 16. Januar, 9 bis 15 Uhr, Werk Zwickau. Bitte bestätige deine Teilnahme bis zum 6. Januar.
[Kurz telefonieren?] Hi Herr Franke, wann kann ich Sie morgen am besten erreichen? Würde gern 10 Minuten mit Ihnen über die Monteurstelle sprechen. Tobias Rehm
[Klosterküche] Liebe Frau Vogel, kommen Sie am Samstag nach der Vesper an die Pforte. Wir kochen zusammen eine Suppe und sprechen über alles Weitere. Gott segne Sie. Sr. Clementia
[klettern] Wetter soll Freitag halten. 8 Uhr Stadtpark, große Buche. Seil hab ich. Zeig mal was du kannst.
[Stellenausschreibung 112/26, Einladung] Sehr geehrter Herr Fofana, / im Rahmen des o. g. Auswahlverfahrens lade ich Sie zu einem strukturierten Interview am 13.01.2027, 11:00 Uhr, Zimmer 318, ein. Dem Gremium gehören auch der Personalrat und die Gleichstellungsbeauftragte an. / Bitte bestätigen Sie den Termin schriftlich. / Im Auftrag / Tönnies
[Verlegung unseres Gesprächs] Sehr geehrte Frau Mertens, / aufgrund der Zugausfälle schlage ich vor, dass wir unser Gespräch am Montag per Video führen. Die Uhrzeit bleibt bei 15 Uhr. Den Zugangslink finden Sie anbei. / Mit freundlichen Grüßen / Constanze Riedel
[Re: Teilzeit im Laden] Wie schön, dass du schreibst! Magst du am Donnerstag nach Ladenschluss kurz reinschauen? So um halb sieben. Ella
[Ihre Bewerbung als Einkäuferin] Liebe Frau Ferrari, wir haben vierzig Bewerbungen gelesen und möchten vier Menschen treffen. Sie sind einer davon. Können Sie am 9. Januar zu uns nach Witzenhausen kommen? Wir holen Sie gern am Bahnhof ab. Thekla Baumgart`,
  asksForTime: `
Wann hätten Sie nächste Woche Zeit für ein Telefonat?
Welche Tage passen Ihnen für ein Vorstellungsgespräch am besten?
Nennen Sie mir doch zwei, drei Zeiten, zu denen ich Sie anrufen kann.
Bitte teilen Sie uns mit, wann Sie in der ersten Maihälfte verfügbar sind.
Bist du nächste Woche da? Würde gern kurz über den Job reden, sag einfach wann.
Wir möchten Sie gern kennenlernen. Schicken Sie uns bitte ein paar Terminvorschläge.
Wie sieht es bei Ihnen in den nächsten Tagen aus? Unser Gründer möchte mit Ihnen sprechen.
Sagen Sie Bescheid, wann Sie vorbeikommen könnten.
Bitte geben Sie an, welchen der folgenden Termine Sie wahrnehmen können: 3., 5. oder 9. Juni.
Wann erreiche ich Sie telefonisch?
Die Kommission möchte einen Termin mit Ihnen vereinbaren. Welche Zeiten sind für Sie günstig?
Passt es Ihnen vormittags oder nachmittags besser?
Bitte antworten Sie mit Ihrem Wunschtermin.
Der Kunde ist interessiert. Wann können Sie ihn diese oder nächste Woche treffen?
Sagen Sie mir, welcher Abend Ihnen passt, ich stelle Kaffee hin.
Ich habe versucht, Sie anzurufen, aber niemand ging ran. Wann passt es?
An welchem Tag könnten Sie nächste Woche zum Probearbeiten kommen?
Bevor wir das Gespräch festmachen: An welchen Tagen arbeiten Sie zurzeit?
Zur Terminabstimmung bitten wir um Rückmeldung, wann es Ihnen möglich ist.
Für ein kurzes Kennenlernen bräuchten wir bis Freitag Ihre möglichen Termine.
Guten Tag, danke für Ihre Bewerbung bei uns in der Praxis. Frau Dr. Roos möchte vorher kurz mit Ihnen telefonieren. Wann erreicht man Sie am besten, mittags oder nach Feierabend?
Sehr geehrte Frau Kowalska, wir würden Sie sehr gern kennenlernen. Nennen Sie mir bitte drei Tage in der Woche ab dem 8. Juni, an denen Sie nach Kassel kommen könnten. Die Fahrtkosten übernehmen wir.
[AW: Bewerbung] Tom hier von der Werkstatt. Hab deine Mail gesehen. Wann kannst du mal rumkommen?
Wann passt es Ihnen denn diese Woche? Ich bin jeden Nachmittag da.
[Terminfindung] Unsere Gespräche finden am 11., 12. und 13. Mai statt. Welcher Tag wäre Ihnen recht?
Hallo Femi, ich leite das Team und würde gern kurz mit dir quatschen. Wie sieht dein Donnerstag aus?
Die Rektorin möchte Sie treffen und richtet sich ganz nach Ihnen. Machen Sie gern einen Vorschlag.
Wann haben Sie Zeit für ein Gespräch?
Welcher Tag passt Ihnen am besten?
Bitte sagen Sie mir, wann wir telefonieren können.
Können Sie mir Ihre freien Zeiten für nächste Woche schicken?
Welcher dieser Termine passt Ihnen?
Wann könnten Sie denn mal kommen?
Haben Sie diese Woche Zeit für ein kurzes Telefonat?
Wann haben Sie Zeit für ein Telefonat?
Bei uns stellt meine Frau ein, und die ist nur vormittags da. An welchem Vormittag ginge es?
[Terminabstimmung] Frau Hall hat mich gebeten, ein Gespräch mit Ihnen zu vereinbaren. Was passt Ihnen zwischen dem 3. und dem 7.?
Der Termin um 14 Uhr ist leider nicht mehr verfügbar. Bitte wählen Sie einen anderen.
Diese Uhrzeit ist gerade vergeben worden. Bitte suchen Sie sich eine andere aus.
Ihr Wunschtermin wurde schon von einer anderen Bewerberin gebucht. Bitte wählen Sie einen neuen Termin aus der Liste.
Den Donnerstag hat sich leider schon jemand anderes genommen. Welcher andere Tag passt Ihnen?
Der von Ihnen gewählte Gesprächstermin ist leider belegt. Unten finden Sie die übrigen.
Das Zeitfenster ist nicht mehr frei. Hier können Sie ein neues buchen.
Beim Mittwoch war ein anderer Bewerber schneller. Nehmen Sie einfach einen anderen Termin.
[Terminbuchung nicht möglich] Der gewünschte Termin ist inzwischen vergeben. Bitte buchen Sie erneut.
Um zehn ist leider schon besetzt. Die anderen Zeiten sind noch frei, suchen Sie sich eine aus.`,
  asksForPapers: `
Könnten Sie uns noch Kopien Ihrer Zeugnisse schicken?
In Ihrer Mail fehlte der Lebenslauf. Hängen Sie ihn bitte noch einmal an?
Bitte laden Sie zur Vervollständigung Ihrer Bewerbung Ihre Arbeitserlaubnis hoch.
Wir bräuchten noch zwei Referenzen, bevor wir weitermachen.
Der Anhang lässt sich nicht öffnen. Können Sie ihn als PDF senden?
Bitte reichen Sie die Berufsurkunde und einen Scan Ihres Diploms nach.
Haben Sie ein paar Fotos von Ihren Arbeiten für mich?
Die Schulleitung hätte gern eine Beurteilung Ihrer letzten Schule.
Bitte füllen Sie den beigefügten Bewerbungsbogen aus und senden Sie ihn bis 30. Juni zurück. Ein Lebenslauf allein genügt nicht.
Schicken Sie mir den Führerschein, Vorder- und Rückseite, dann passt alles.
In Ihren Unterlagen fehlt das Anschreiben. Bitte ergänzen Sie es im Portal.
Wir benötigen ein erweitertes Führungszeugnis, nicht älter als drei Monate.
Gibt es eine Arbeitsmappe, die Sie uns zeigen können?
Für die Personalakte brauchen wir Ihre Steuernummer und die Bankverbindung.
Um Ihre Bewerbung bearbeiten zu können, fehlt uns noch der Nachweis über die Prüfung.
Ihre Bewerbung ist unvollständig. Es fehlen: Schulzeugnis, Lichtbild.
Können Sie mir Namen und Nummern von zwei Leuten geben, die mit Ihnen gearbeitet haben?
Bitte unterschreiben Sie die Einwilligung im Anhang und schicken Sie sie zurück.
Wir bitten um Nachreichung eines Nachweises über die Masernimpfung.
Ohne Ihr Abschlusszeugnis können wir nicht weiter prüfen. Bitte schicken Sie es uns.
Sehr geehrter Herr Baptist, / vielen Dank für Ihre Bewerbung bei der Stadtbücherei. Damit wir sie dem Gremium vorlegen können, benötigen wir noch eine Kopie Ihres Diploms sowie zwei Referenzen. Bitte reichen Sie diese bis zum 14. Mai ein.
Hi Zoe, sieht alles super aus, nur eins: Vom Lebenslauf kam bloß Seite eins an. Schickst du ihn noch mal komplett? Danke dir
[Bitte handeln: Ihre Bewerbung ist unvollständig] Sie haben eine Bewerbung als Betreuungskraft begonnen. Laden Sie zum Abschluss Ihr Führungszeugnis und den Aufenthaltstitel hoch.
Hallo Ida, schickst du mir bei Gelegenheit deine Zeugnisse? Ohne die darf ich dich nicht anlegen.
Auf Seite 4 fehlt Ihre Unterschrift. Bitte lassen Sie uns das unterschriebene Blatt binnen sieben Tagen zukommen.
Schöne Bewerbung! Gibt es von Ihnen auch Aufnahmen? Ein Handyvideo reicht.
Zur Prüfung Ihrer Identität bitten wir um eine Ausweiskopie und eine Meldebescheinigung.
Der Link zu Ihrer Mappe funktioniert nicht. Mögen Sie mir die Bilder direkt mailen?
Bitte senden Sie uns Ihren Lebenslauf.
Könnten Sie uns Ihre Referenzen schicken?
Bitte schicken Sie eine Kopie Ihres Ausweises und der Arbeitserlaubnis.
Wir brauchen noch Ihre Zeugnisse.
Ihrer Mail war kein Anhang beigefügt.
Bitte weisen Sie Ihre Ausbildung nach.
Die Datei ist beschädigt. Bitte noch einmal senden.
Schicken Sie mir auch ein kurzes Anschreiben?
Ohne Ihre Unterschrift können wir die Bewerbung nicht bearbeiten. Bitte unterschreiben Sie Seite 3 und schicken Sie sie zurück.
Ihr Zeugnis haben wir in den Unterlagen nicht gefunden. Haben Sie es vergessen?
Bitte schicken Sie uns noch Ihre Zeugnisse.
Hi Mo, bei uns ist alles fertig bis auf eins, die Schule will deine Noten sehen. Bekomme ich die diese Woche?
Von Ihrem Formular kam nur die erste Seite an. Wir bitten um die übrigen Seiten.`,
  asks: `
Was haben Sie sich beim Gehalt vorgestellt?
Wie lange ist Ihre Kündigungsfrist?
Kurze Frage: Haben Sie ein Auto?
Käme für Sie auch Teilzeit infrage, so 25 Stunden?
Sprechen Sie etwas Polnisch? Die halbe Mannschaft kommt von dort.
Bevor wir weitermachen, was war denn 2021 los? Da ist eine Lücke im Lebenslauf.
Wären Sie bereit, nach Leipzig umzuziehen?
Können Sie nachts und jedes zweite Wochenende arbeiten?
Ab wann könnten Sie anfangen?
Haben Sie noch Interesse an der Stelle?
Meinten Sie die Stelle in Bremen oder die in Oldenburg? In Ihrem Brief stehen beide.
Haben Sie schon mit Schafen gearbeitet oder nur mit Rindern?
Sind Sie gegen Masern geimpft? Das ist auf der Station Pflicht.
Was genau haben Sie denn bei der Gemeinde gemacht? Schreiben Sie mir kurz.
Wäre eine Befristung bis Dezember für Sie in Ordnung?
Man muss bei uns 25 Kilo heben können. Geht das bei Ihnen?
Dürfen wir Ihre Bewerbung an unsere Schwesterfirma in Linz weitergeben?
Für welche unserer drei Filialen interessieren Sie sich?
Wie sind Sie auf uns aufmerksam geworden? Und brauchen Sie ein Visum?
Wir hätten noch eine andere Stelle in der Buchhaltung, die besser passen könnte. Wäre das etwas für Sie?
Bitte beantworten Sie uns die folgenden Fragen, damit wir Ihre Bewerbung einschätzen können.
Bitte nennen Sie uns Ihren frühestmöglichen Eintrittstermin und Ihre Gehaltsvorstellung.
Kennen Sie sich mit Excel so gut aus, dass Sie einen Dienstplan bauen können?
Mir ist nicht klar geworden, ob Sie eine Lehre oder eine feste Stelle suchen. Was denn nun?
Wir arbeiten von 6 bis 14 Uhr. Kommen Sie ohne Auto so früh her?
Hallo Peter, danke für Ihren netten Brief. Bevor ich mit dem Träger rede: Haben Sie schon mit Kindern mit Allergien gearbeitet, und wäre der Frühdienst für Sie in Ordnung? / Herzlich, Judith, Kita Kleine Eichen
Hi, hab deinen Lebenslauf von Sarah. Was nimmst du am Tag, und wie lange läuft dein Projekt noch?
Danke für Ihre Bewerbung als Nachtportier. Es sind vier Nächte am Stück, dann drei frei, bei 14,80 die Stunde. Ist das für Sie okay?
[Frage zu Ihrer Bewerbung] Sehr geehrte Frau Roth, im Formular haben Sie sowohl Vollzeit als auch Teilzeit angekreuzt. Was wäre Ihnen lieber?
Eins noch, bevor ich das weitergebe: Beim letzten Betrieb waren Sie nur zwei Monate. Woran lag's?
Danke für die Nachricht. Wollen Sie lieber früh oder spät arbeiten?
Hallo! Dürfen Sie in der Schweiz arbeiten, oder brauchen Sie eine Bewilligung?
Bei uns klingelt den ganzen Tag das Telefon. Wie gehen Sie damit um, wenn drei Leute gleichzeitig etwas wollen?
Haben Sie schon einmal an einer Kasse gesessen?
Wie weit haben Sie es bis Freising, und wäre ab und zu ein Sonntag drin?
Wir könnten Ihnen statt der Leitung eine Stellvertretung vorschlagen, etwas geringer bezahlt. Was halten Sie davon?
Haben Sie Angst vor Hunden? Bei uns laufen zwei durchs Büro.
Was sind Ihre Gehaltsvorstellungen?
Welche Kündigungsfrist haben Sie?
Wann können Sie anfangen?
Haben Sie einen Führerschein?
Haben Sie Erfahrung mit Kindern?
Suchen Sie Vollzeit oder Teilzeit?
Auf welche Stelle bewerben Sie sich?
Warum möchten Sie wechseln?
Können Sie mir etwas mehr über Ihre letzte Arbeit erzählen?
Sind Sie schwindelfrei?
Was verdienen Sie zurzeit?
Wohnen Sie in der Nähe?
Wie viele Stunden könnten Sie arbeiten?
Wäre ein Vertrag über sechs Monate für Sie in Ordnung?
Können Sie für vierzig Leute kochen?
Haben Sie schon einmal ein Team geleitet?
Was haben Sie zwischen 2018 und 2020 gemacht?
Wie gut ist Ihr Französisch?
Rauchen Sie?
Wären 2.800 brutto für Sie okay?
Diese Stelle ist leider weg. Im Lager hätten wir aber etwas Ähnliches. Soll ich Sie dafür vorschlagen?
Als Leitung können wir Sie nicht nehmen, in Celle fehlt uns aber eine Stellvertretung. Hätten Sie daran Interesse?
Die Vollzeitstelle ist leider vergeben. Kämen für Sie auch zwei Tage in der Woche infrage?
Für den Vertrieb müssen wir Ihnen absagen. Meine Kollegin vom Service hat aber Ihren Lebenslauf gelesen und fragt, ob Sie stattdessen mit ihr sprechen möchten.
Ich verstehe Ihren Brief nicht ganz. Welche Arbeit suchen Sie denn?
Was meinen Sie mit Saisonarbeit in Ihrer Mail?
20 Euro die Stunde können wir nicht zahlen. Ginge es auch für 18?
Leider können wir nur befristet einstellen. Wäre das ein Problem?
In Kassel haben wir nichts mehr. Wäre Göttingen zu weit?
Sie schreiben, dass Sie keine Schichten möchten. Gilt das auch für einen Spätdienst im Monat?
Könnten Sie uns bitte Ihre Kündigungsfrist mitteilen?
Hallo Iwan, eins fragen mein Partner und ich uns ständig: Warum mit Ihrem Studium an eine Tankstelle?
Werden Sie seekrank?
Können Sie technische Zeichnungen lesen, oder müsste Ihnen das jemand beibringen?
Wir haben auch an Feiertagen offen. Wäre das mit Ihren Kindern ein Problem?
Stimmt es, dass Sie noch nie in einem Krankenhaus gearbeitet haben? Und welche Station würde Sie reizen?
Danke dafür. Haben Sie ein Gewerbe, oder müssten wir Sie anmelden?`,
  offersJob: `
Wir freuen uns, Ihnen die Stelle anbieten zu können!
Sie haben den Job! Der Vertrag kommt mit der Post.
Die Kommission war sich einig. Wir möchten Sie ab September als Konrektorin gewinnen.
Als Sie zur Tür hereinkamen, war es uns allen klar. Wenn Sie wollen, gehört die Stelle Ihnen.
Anbei erhalten Sie Ihren Arbeitsvertrag. Bitte senden Sie ihn bis Freitag unterschrieben zurück.
Herzlichen Glückwunsch! Gern bestätige ich Ihre Einstellung als Pflegehelferin.
Der Kunde hat ein Angebot gemacht: 42.000 plus Auto. Soll ich zusagen?
Willkommen im Team! Ihr erster Tag ist der 1. August.
Du fängst Montag an. Feste Schuhe mitbringen.
Wir würden Sie gern einstellen. Gehalt und Stunden wie besprochen.
Vorbehaltlich der Zustimmung des Personalrats sollen Sie die Stelle als Techniker erhalten.
Gute Nachricht, der Chef hat Ja gesagt. Wir wollen Sie.
Unter 80 Bewerbungen hat uns Ihre am meisten überzeugt, und wir möchten mit Ihnen arbeiten.
Der Probetag lief super, wir würden Sie gern behalten. Können Sie zum Ersten anfangen?
Ihr Profil passt hervorragend zu uns, wir haben großes Interesse.
Ihre Erfahrung gefällt uns sehr, genau so jemanden suchen wir.
Ich freue mich, Ihnen mitzuteilen, dass Sie für das Volontariat angenommen sind.
Der Gemeinderat hat Ihrer Anstellung zugestimmt. Der Vertrag liegt zur Unterschrift bereit.
Eigentlich wollten wir den anderen nehmen, der hat aber abgesagt, also gehört der Platz Ihnen.
[Stellenzusage] Sehr geehrter Herr Samer, / aufgrund des Gesprächs vom Montag freuen wir uns, Ihnen die unbefristete Stelle als Bibliotheksassistent anzubieten, vorbehaltlich der ärztlichen Untersuchung. Bitte bestätigen Sie uns schriftlich, dass Sie annehmen.
Ella!! Es ist ein Ja! Das ganze Team hat abgestimmt, und du hast haushoch gewonnen. Vertrag kommt, Freitag wird angestoßen. / Kim
Hallo Robert, gerade mit dem Kunden telefoniert, die wollen dich. 51.000, Start am 4. Soll ich für dich zusagen?
Sehr geehrte Frau Dr. Ines, / der Senat hat Ihrer Berufung mit Wirkung zum 1. Oktober zugestimmt. Das förmliche Schreiben geht Ihnen gesondert zu.
Hallo Gregor, wir würden uns riesig freuen, wenn du bei uns anfängst. 17 Euro die Stunde, Dienstag bis Samstag. Sag ja!
[Glückwunsch!] Wir bieten dir die Stelle als Junior Designer an. Alles Weitere steht im Brief, bis Montag hast du Bedenkzeit.
Sie waren mit Abstand die Beste. Wir möchten, dass Sie die Stelle übernehmen.
Über Sie mussten wir keine zehn Sekunden reden. Wann können Sie einziehen? Die Wohnung gehört zur Stelle.
Sie sind unsere neue Schwimmlehrerin! Schlüssel und Trikot liegen am Empfang.
So einen Werdegang haben wir lange gesucht. Wir sind begeistert.
Wir möchten Ihnen die Stelle anbieten.
Ich freue mich, Ihnen die Stelle zuzusagen.
Glückwunsch, Sie haben die Stelle!
Willkommen an Bord!
Wir wollen dich im Team.
Wir würden gern mit Ihnen zusammenarbeiten.
Sie sind angenommen.
Im Anhang ist Ihr Arbeitsvertrag.
Bitte unterschreiben Sie den Vertrag und schicken Sie ihn zurück.
Wir bieten 16 Euro die Stunde. Schlagen Sie ein?
Wir haben uns entschieden, Sie einzustellen.
Sie waren mit Abstand der Beste, die Stelle ist Ihre.
Wir möchten, dass Sie am 1. März anfangen.
Wann können Sie anfangen? Wir würden uns riesig freuen.
Du hast den Job.
Alle hier freuen sich auf die Arbeit mit Ihnen.
Ihr Lebenslauf hat uns sehr beeindruckt.
Genau so jemanden wie Sie brauchen wir.
Gern bestätigen wir Ihnen den Ausbildungsplatz.
Ich habe den Vertrag fertig, kommen Sie zum Unterschreiben vorbei.
Wir sind mit Ihren Bedingungen einverstanden. Willkommen in der Firma.
Sie haben Ja gesagt! Die Rolle gehört dir.
Wir haben uns gegen die anderen und für Sie entschieden.
Kein anderer Bewerber kam an Sie heran.
Der andere Bewerber hat zurückgezogen, die Stelle gehört also Ihnen, wenn Sie noch wollen.
Sie haben sich gegen vierzig andere durchgesetzt. Gratuliere!
Nach Ihnen mussten wir niemanden mehr sehen. Wann unterschreiben Sie?
Die anderen waren gut. Sie waren besser, und wir möchten, dass Sie im Mai anfangen.
Allen anderen haben wir abgesagt. Wir wollen Sie.
Ihr Profil gefällt uns sehr.
Wir haben uns für Sie entschieden.
Unsere Wahl ist auf Sie gefallen.
Niemand hat uns so gefallen wie Sie, wir nehmen Sie!
Wir haben uns entschieden: für dich!
Guten Abend Zara, der Regisseur redet nur noch von Ihrem Vorsprechen. Sie sind unsere Julia. Die Proben beginnen am 2., der Vertrag liegt bei Ihrer Agentin.
Sehr geehrter Herr Lund, / der Rat hat abgestimmt. Ab 1. Juli sind Sie unser neuer Hafenmeister, sofern Sie annehmen. Die Bedingungen liegen bei.
Die wollen dich! 39.000, Betriebsrente, jeden zweiten Freitag frei. Was sage ich denen?
Ich habe eine Nacht darüber geschlafen und möchte den Laden mit Ihnen führen. Halbes Jahr auf Probe, dann reden wir neu über Geld. Einverstanden?
Am 5. geht's los. Die Arbeitskleidung liegt im Spind, frag nach Bea.
[Ihre neue Stelle] Alle Prüfungen sind abgeschlossen. Ihr Eintritt ist der 12. Oktober, Ihre Vorgesetzte ist Frau Rau.
[Passt!] Liebe Mira, mein Mann und ich sind uns einig: Wir möchten dich gern als Servicekraft haben. Zimmer im Haus ist frei, Start wäre der 7. Jänner. Sag uns bis Silvester Bescheid, ja? Karin
[Zusage Bauzeichner] Sehr geehrter Herr Haddad, / wir freuen uns, Ihnen die Stelle als Bauzeichner zum 01.02.2027 anbieten zu können. Der Arbeitsvertrag geht Ihnen mit der Post zu. Bitte senden Sie uns ein Exemplar unterschrieben zurück. / R. Stoll
[Willkommen im Team!] Liebe Frau Otto, ich habe gerade mit meiner Kollegin gesprochen und wir sind begeistert. Ab 1. Februar, 30 Stunden, freitags frei wie gewünscht. Sagen Sie bitte Ja! Ihre Leyla Şahin
[Ihr Arbeitsvertrag liegt bereit] Sehr geehrter Herr Nguyen, Ihr Arbeitsvertrag als Fachkraft für Lagerlogistik steht zur digitalen Unterschrift bereit. Beginn: 15.01.2027. Der Link ist 10 Tage gültig.
[Lehrstelle] Lieber Jakob, die Lehrstelle gehört dir. Richt deinen Eltern aus, sie sollen am Samstag zum Unterschreiben mitkommen. Semmeln gibts gratis. Georg
[sie können anfangen] Guten Tag Frau Ivanova, Sie können am 4.1. anfangen, 5 Uhr früh, Objekt Rathaus. Stundenlohn nach Tarif. Bitte Ausweis, Steuer-ID und Krankenkasse mitbringen. Lorenz
[Angebot Junior Consultant] Liebe Frau Okoye, / die Entscheidung ist gefallen, und sie ist auf Sie gefallen! Wir bieten Ihnen den Einstieg zum 1. März mit einem Jahresgehalt von 52.000 Euro und 30 Tagen Urlaub an. / Lassen Sie sich das Wochenende über Zeit. Wenn Sie noch verhandeln möchten, rufen Sie mich an, das erwarte ich sogar. / Herzlich / Beate Northoff
[Unsere neue Hofhilfe] Liebe Annika, die Ziegen haben dich sofort gemocht, und wir auch. Wenn du willst, kannst du im März bei uns anfangen, Zimmer und Essen inklusive. Sag einfach Bescheid. Renate & Kurt
[Willkommen bei Grünmarkt, Selin!] Du hast den Job! Dein Start in der Filiale Celle ist am 11. Januar. Fülle bitte bis dahin den Personalbogen in der App aus.`,
  confirmsReceipt: `
Ihre Bewerbung ist bei uns eingegangen. Wir melden uns.
Vielen Dank für Ihre Bewerbung bei Nordwind. Unser Team prüft Ihre Unterlagen und kommt bei Interesse auf Sie zu.
[Eingangsbestätigung] Dies ist eine automatisch erzeugte Nachricht. Bitte antworten Sie nicht darauf.
Ihre Bewerbung wurde von Harms Lebensmittel angesehen.
[Deine Bewerbung wurde an Merz & Pichler gesendet] Viel Erfolg! Hier sind inzwischen ähnliche Jobs.
Ein Arbeitgeber hat sich Ihren Lebenslauf angesehen.
Mail ist da, danke. Lese ich diese Woche.
Danke für Ihre Bewerbung, wir melden uns, sobald wir alle durchgesehen haben.
Hiermit bestätigen wir den Eingang Ihrer Unterlagen. Ihr Aktenzeichen lautet 2026-114.
Ihre Bewerbung hat uns gut erreicht. Wenn Sie in die engere Wahl kommen, hören Sie bis zum 12. Mai von uns.
Sollten Sie innerhalb von vier Wochen nichts von uns hören, betrachten Sie Ihre Bewerbung bitte als nicht erfolgreich.
Danke für Ihr Interesse an unserer Klinik. Jede Bewerbung wird von einem Menschen gelesen. Sie hören in jedem Fall von uns.
Ihre Daten wurden vollständig übermittelt. Den Stand können Sie jederzeit in Ihrem Bewerberkonto einsehen.
Alles klar, hab's bekommen. Ich zeig's dem Chef.
Der Recruiter hat Ihre Bewerbung heute geöffnet.
Ihr Status hat sich von „Eingereicht“ auf „In Prüfung“ geändert.
Danke! Wir lesen jede Bewerbung genau. Passt Ihr Profil, laden wir Sie zu einem Gespräch ein.
Ihre Nachricht ist im Personalamt eingegangen und wurde an die zuständige Abteilung weitergeleitet.
Zu Ihrer Anfrage wurde das Ticket 48213 angelegt.
Vielen Dank für Ihren Brief, der heute angekommen ist. Ich habe ihn an Frau Grün weitergegeben, die bei uns einstellt.
Ihre Bewerbung liegt uns vor. Wegen der großen Zahl können wir nur denen antworten, die wir einladen.
Sie haben sich erfolgreich als Data Analyst beworben. Wie geht es weiter? Wir prüfen, wir sprechen, wir entscheiden.
Ihre Bewerbung liegt jetzt beim Fachbereich.
Guten Tag, danke für Ihre Nachricht an die Alte Mühle. Wir beantworten alle Mails innerhalb von zwei Tagen.
Bewerbungsschluss ist der 30. April. Die Gespräche finden in der zweiten Maiwoche statt, wer eingeladen wird, erfährt es bis dahin.
Bitte antworten Sie nicht auf diese Nachricht, das Postfach wird nicht gelesen.
Ihr Lebenslauf wurde in unsere Datenbank aufgenommen.
Ihre Referenz ist eingetroffen. Danke, dass Sie die fehlenden Unterlagen nachgereicht haben.
Danke, die Unterlagen sind jetzt vollständig.
Servus, Ihr Lebenslauf ist da, ich schau am Wochenende rein.
Bestätigung: Sie haben sich am 12. März als Schichtleiter beworben.
Ihre Bewerbung wird geprüft. Sie müssen nichts weiter tun.
Wir haben Ihre Bewerbung um die Hausmeisterstelle zu den Akten genommen. Der Ausschuss tagt am 20.
Wir schauen es uns an und geben Bescheid.
Ihr Profil wurde diese Woche dreimal von Arbeitgebern aufgerufen.
[Wir haben deine Bewerbung erhalten] Hi Chidi, / danke für deine Bewerbung als Support Engineer bei Brackwell. Unser Team schaut sie sich in Ruhe an. Wenn deine Erfahrung passt, melden wir uns für ein Kennenlernen. Bitte antworte nicht auf diese Mail.
[Ihre Bewerbung wurde angesehen] Gute Neuigkeiten, Daniel! Karl & Söhne hat Ihre Bewerbung als Tischler angesehen. Bleiben Sie dran: Hier sind 8 ähnliche Jobs.
Sehr geehrte Frau Lindner, / ich bestätige, dass Ihre Bewerbung um die Stelle der Standesbeamtin am 2. April hier eingegangen ist. Sie wurde der Findungskommission zugeleitet. / Dekanat
Hallo, danke für deine Nachricht an den Krummen Löffel! Wir versuchen, allen innerhalb einer Woche zu antworten. Geht es um eine Reservierung, ruf bitte an.
Danke Milli, ist angekommen! Unsere Susi macht die Pläne, die guckt drauf, wenn sie vom Großmarkt zurück ist.
[Eingangsbestätigung, bitte nicht antworten] Vielen Dank für Ihre Bewerbung bei der Stadt Wexheim. Ihre Vorgangsnummer lautet 99213. Sollten Sie sechs Wochen nach Ablauf der Frist nichts von uns gehört haben, konnte Ihre Bewerbung nicht berücksichtigt werden.
Danke fürs Zuschicken. Ich lese das in Ruhe im Zug und melde mich.
Das Recruiting von Eichlinie hat Ihren Lebenslauf heruntergeladen.
Besten Dank für die Unterlagen. Ihre Akte ist damit vollständig und wird dem Ausschuss vorgelegt.
Prima, danke. Ich habe Sie notiert.
[Hotel Ferris hat Ihr Profil besucht] Ihr Profil fällt auf. Schalten Sie Benachrichtigungen ein, damit Ihnen kein Besuch entgeht.
Schön, dass Sie bei uns arbeiten möchten! So geht es weiter: Erst liest das Recruiting Ihre Bewerbung, dann der Fachbereich. Das kann bis zu drei Wochen dauern.
Wir haben Ihre Bewerbung an den Arbeitgeber weitergeleitet und sagen Bescheid, wenn es etwas Neues gibt.
Von dieser Adresse werden nur Benachrichtigungen versendet. Ihre Bewerbung wurde heute um 14.02 Uhr erfasst.
Vielen Dank für Ihre Bewerbung. Wir prüfen Ihre Unterlagen und melden uns in Kürze.
Wir haben Ihre Bewerbung erhalten.
Ihre Bewerbung wurde erfolgreich übermittelt.
Hiermit bestätigen wir den Eingang Ihrer Bewerbung.
Wir sehen uns Ihre Bewerbung an und melden uns bald.
Danke für Ihre E-Mail. Wir antworten so schnell wie möglich.
Danke, wir melden uns.
Danke für den Lebenslauf, ich schaue ihn mir an.
Sie hören innerhalb von zwei Wochen von uns.
Wenn Ihr Profil passt, melden wir uns für ein Gespräch.
Wir melden uns nur bei Bewerbern, die in die engere Wahl kommen.
Ihre Bewerbung wird bearbeitet.
Ein Arbeitgeber hat Ihre Bewerbung angesehen.
Ihr Lebenslauf wurde von einem Recruiter geöffnet.
Ihre Bewerbung wurde gelesen.
Danke für Ihr Interesse an einer Mitarbeit.
Ich habe Ihre Mail an die Chefin weitergegeben.
Ihre Nachricht wurde an die zuständige Stelle weitergeleitet.
Sie haben sich als Reinigungskraft bei Blank GmbH beworben. Hier sehen Sie den Stand.
Ihr Anliegen wurde erfasst.
Sollten wir Sie nicht berücksichtigen können, teilen wir Ihnen das schriftlich mit.
Nicht berücksichtigte Bewerber werden im Juni benachrichtigt.
Leider können wir nicht jede Bewerbung persönlich beantworten.
Falls es nicht klappt, sagen wir Ihnen Bescheid.
Bitte haben Sie Verständnis, dass wir am Telefon keine Auskunft über den Stand geben können.
Sobald die Stelle besetzt ist, werden alle übrigen Bewerber informiert.
Ihre Bewerbung ist eingegangen. Wir freuen uns über Ihr Interesse.
Ihre Bewerbung ist bei uns eingegangen. Sollten wir Sie zum Vorstellungsgespräch einladen, melden wir uns.
Hallo Nelli, ist gut angekommen, danke. Ich drucke immer alle aus und lese sie sonntags beim Tee.
[Brock & Tal hat Ihren Lebenslauf geöffnet] Diese Woche hat ein Arbeitgeber Ihren Lebenslauf geöffnet. Mehr Kenntnisse im Profil erhöhen Ihre Chancen.
Ihre Bewerbung steht jetzt auf „In Prüfung“. In Ihrem Profil können Sie sie jederzeit zurückziehen.
Vielen Dank für Ihre Anfrage wegen einer Arbeit im Zoo. Sie liegt beim Revierleiter, der alle Briefe selbst beantwortet.
[Eingangsbestätigung Ihrer Bewerbung (Kennziffer 2026-4471)] Sehr geehrte Frau Yilmaz, / vielen Dank für Ihre Bewerbung als Sachbearbeiterin Einkauf. Ihre Unterlagen sind bei uns eingegangen und werden nun sorgfältig geprüft. Bitte haben Sie dafür etwas Geduld. / Diese Nachricht wurde automatisch erstellt.
[Re: Ausbildung Buchhändlerin] Liebe Johanna, dein Brief ist da, und was für ein schöner! Ich lese ihn heute Abend in Ruhe. Elke W.
[Mesnerstelle] Grüß Gott Herr Maier, Ihre Unterlagen habe ich dem Herrn Pfarrer hingelegt. Vergelt's Gott, Rosi Huber
[Danke!] Super, deine Kurzbewerbung ist angekommen! Wir schauen drüber und melden uns innerhalb von 5 Werktagen per WhatsApp oder Mail.
[Ihre Bewerbung, Kennziffer 211/26] Ihre Bewerbung ist fristgerecht eingegangen. Mit einer Entscheidung ist frühestens sechs Wochen nach Ende der Bewerbungsfrist zu rechnen. Bewerbungskosten werden nicht erstattet.
[Ihre Unterlagen] Sehr geehrter Herr Konrad, Ihre Bewerbungsmappe ist heute per Post bei mir angekommen, der Umschlag war leider etwas feucht, aber alles ist lesbar. Freundliche Grüße, Hannelore Pfister
[Ihre Anfrage über unser Kontaktformular] Vielen Dank für Ihre Nachricht mit dem Betreff "Bewerbung als Tierpfleger". Wir haben sie an die zuständige Abteilung weitergeleitet.
[Re: Aushilfe Bücherei] Liebe Frau Thaler, Post ist da, danke! Ich hefte alles zusammen und lege es dem Bürgermeister vor. Ihre Resi Moser
[Ahoi und danke für deine Bewerbung!] Deine Unterlagen sind sicher im Hafen angekommen. Unser Crewing-Team meldet sich spätestens in drei Wochen bei dir.
[Re: Stelle als Käserin] Grüezi Frau Lang, Ihr Mail habe ich bekommen, merci. Mein Mann schaut es an, wenn die Käse gewendet sind. Ruth Käser
[Ihre Registrierung als Tagesmutter] Ihre Registrierung wurde gespeichert. Eine Sachbearbeiterin prüft Ihre Angaben und das Führungszeugnis. Vorgangsnummer: TM-3305.`,
  delays: `
Entschuldigen Sie, dass Sie warten müssen. Wir brauchen noch zwei Wochen für die Entscheidung.
Immer noch nichts entschieden, sorry! Der Chef ist weg. Ich hab dich nicht vergessen.
Wegen der Feiertage dauert das Verfahren länger als geplant. Bis Monatsende erhalten Sie Nachricht.
Leider sind mehr Bewerbungen eingegangen als erwartet, unsere Antwort dauert daher etwas länger.
Nur kurz zur Info: Wir sind noch am Sichten.
Wir haben noch niemanden für die Gespräche ausgewählt. Sie hören nächste Woche von uns.
Bitte haben Sie noch etwas Geduld, das Budget muss erst freigegeben werden.
Die Gespräche mussten auf Juni verschoben werden. Wir melden uns mit einem neuen Termin.
Der Kunde hat sich noch nicht gerührt. Ich hake morgen noch mal nach.
Sie sind weiter im Rennen. Wir brauchen noch ein paar Tage.
Die Entscheidung ist vertagt, bis der Gemeinderat im September zusammentritt.
Danke fürs Nachfragen. Von meiner Seite gibt es nichts Neues, sobald ich mehr weiß, melde ich mich.
Entschuldigung für die Funkstille. Zwei von uns waren krank, alles hat sich verzögert.
Wir sind in den Sommerferien und sehen alle Bewerbungen zu Schulbeginn durch.
Die Besetzung ruht momentan, wir würden Sie aber gern im Verfahren behalten.
Es hakt noch beim Papierkram. Gedulden Sie sich bitte noch ein wenig.
Kann ich noch nicht sagen. Fragen Sie nach Ostern noch mal.
Letzte Woche ist unser System ausgefallen, die Sichtung der Bewerbungen verspätet sich.
Wir wollten Ihnen bis heute Bescheid geben, brauchen aber noch bis Freitag.
Über Ihre Bewerbung ist noch nicht entschieden. Wir bitten Sie um Geduld.
Steht noch nicht fest, am Donnerstag kommt noch jemand zum Gespräch.
Normalerweise antworten wir in zehn Tagen, sind aber gerade im Rückstand.
Die Abteilungsleiterin ist bis zum 15. im Urlaub und entscheidet danach.
Sehr geehrte Bewerberin, sehr geehrter Bewerber, / das Auswahlverfahren ist noch nicht abgeschlossen. Aufgrund von Erkrankungen in der Kommission ist mit einer Entscheidung erst in der zweiten Junihälfte zu rechnen. Wir bitten um Verständnis und danken für Ihre Geduld.
Hey, sorry, dass ich mich so lange nicht gemeldet hab! Hier ist gerade Land unter. Du bist weiterhin ganz oben auf der Liste, ich brauch nur noch das Okay fürs Budget. Nächste Woche weiß ich mehr.
Hi Iris, vom Kunden habe ich leider noch nichts gehört. Er trifft noch zwei Leute. Sobald sich etwas tut, sage ich Bescheid.
Guten Morgen! Der Inhaber ist noch in Spanien, vorher können wir nichts entscheiden. Halten Sie durch.
Die Vorauswahl sollte heute fertig sein. Wegen einer technischen Störung verlängern wir die Frist, Sie hören also eine Woche später von uns als angekündigt.
[Zwischenstand] Ihre Bewerbung ist weiterhin aktiv. Das Team braucht mehr Zeit, um alle zu sichten.
Ich weiß, ich hatte Freitag gesagt. Die Woche ist völlig aus dem Ruder gelaufen. Reicht Ihnen auch Dienstag?
Ein Ergebnis liegt noch nicht vor. Zwei Mitglieder der Kommission sind verreist und kommen nach Pfingsten wieder.
Bis April gilt bei uns ein Einstellungsstopp, vorher bewegt sich nichts. Im Frühjahr würde ich gern wieder auf Sie zukommen, wenn Sie dann noch suchen.
Wir brauchen noch etwas Zeit für die Entscheidung.
Wir sichten noch und melden uns nächste Woche.
Bitte entschuldigen Sie die Verzögerung.
Die Entscheidung dauert länger als erwartet.
Wir haben uns noch nicht entschieden.
Bitte haben Sie Geduld, wir melden uns, sobald es etwas Neues gibt.
Die Gespräche sind verschoben, einen neuen Termin schicken wir Ihnen.
Ich habe leider noch keine Antwort für Sie.
Wir hinken mit den Bewerbungen hinterher.
Das dauert noch ein, zwei Wochen.
Ihre Bewerbung ist weiterhin im Auswahlverfahren.
Beim Kunden hängt es gerade.
Wir führen noch Gespräche.
Die Stelle ist bisher nicht besetzt.
Es ist noch niemand ausgewählt worden.
Nein, abgesagt haben wir Ihnen nicht, es dauert einfach.
Wir sprechen noch mit anderen Kandidaten und haben uns auf niemanden festgelegt.
Die Stelle ist weiter offen, und Sie sind noch dabei.
Sagen können wir noch nichts, die anderen Bewerber kommen erst nächste Woche.
Es tut mir leid, dass ich Ihnen heute keine Antwort geben kann.
Die Kommission konnte sich nicht einigen und tagt am Donnerstag noch einmal.
Noch sind nicht alle Gespräche geführt, bitte deuten Sie unser Schweigen nicht falsch.
Sehr geehrter Herr Grant, / durch eine Neuordnung des Referats verlängert sich das Besetzungsverfahren. Ihre Bewerbung bleibt Teil davon. Wir hoffen, Ihnen in vier Wochen Näheres sagen zu können.
Hab noch Geduld, Kim, bei uns stand der Keller unter Wasser, seit Montag hat niemand eine Bewerbung angeschaut.
Wer das entscheidet, liegt im Krankenhaus, darum steht alles still. Das sage ich Ihnen lieber, als Sie rätseln zu lassen.
Vergessen sind Sie nicht. In zwei Wochen wissen wir, wo wir stehen.
[Stellenausschreibung Nr. 58/2026 - Zwischennachricht] Sehr geehrter Herr Klose, / das Auswahlverfahren für die o. g. Stelle konnte aufgrund der noch ausstehenden Beteiligung des Personalrats bislang nicht abgeschlossen werden. Wir kommen unaufgefordert auf Sie zu und bitten, von Rückfragen abzusehen. / Im Auftrag / Meinhardt
[dauert noch] Moin Ole, Auftrag aus Dänemark hängt, und ohne den weiß ich nicht, ob ich einen zweiten Mann brauch. Ich meld mich, wenn ich was weiß. Peer
[Rangliste Einstellungstermin April 2027] Die Rangliste wird voraussichtlich in der dritten Kalenderwoche im Bewerberportal veröffentlicht. Telefonische Auskünfte können vorab nicht erteilt werden.
[Unser Termin am 29.] Liebe Frau Engel, mich hat die Grippe erwischt, ich muss unser Gespräch am Dienstag leider absagen. Einen neuen Termin schicke ich Ihnen, sobald ich wieder auf den Beinen bin. Sabine Fuchs
[Kurzer Zwischenstand] Hallo Herr Wegner, wir sind mit den Gesprächen noch nicht ganz durch. Bis Mitte Januar wissen wir mehr. Danke für die Geduld und schöne Feiertage! Jens Petersen
[Stelle im Sozialdienst] Liebe Frau Martens, / der Kostenträger hat die Refinanzierung der Stelle noch nicht bestätigt, deshalb können wir zurzeit keine Zusage machen und auch niemandem absagen. Ich weiß, dass das unbefriedigend ist. Sobald der Bescheid da ist, rufe ich Sie an. / Anja Feldkamp
[Ihre Bewerbung (2026-4471) ist weiterhin in Prüfung] Sehr geehrte Frau Yilmaz, die Prüfung Ihrer Bewerbung nimmt mehr Zeit in Anspruch als vorgesehen. Wir bitten um Ihr Verständnis.
[Re: Re: Nachfrage] Herr Simonis, ich hab gesagt ich melde mich, und ich melde mich auch. Noch ist nix entschieden. Gärtner
[Bauhof] Lieber Stefan, der Gemeinderat hat die Sache auf die Sitzung im Februar vertagt. Vorher geht da gar nix. Alois Huber
[Einstellungsverfahren zum 01.02.2027] Die Einstellungsangebote werden in diesem Jahr erst ab dem 14. Januar versandt. Bitte sehen Sie bis dahin von Anfragen zum Bearbeitungsstand ab.
[Floristin] Liebe Anni, vor Dreikönig komm ich nicht zum Denken, die Leut wollen alle Glücksklee. Danach setz ich mich hin und les alles in Ruhe. Liesel
[Gespräch morgen fällt aus :(] Hi Yara, unser halbes Team liegt flach, wir müssen morgen absagen. Neuer Termin folgt, versprochen! Nik
[Update Projektleiter Köln] Hallo Frau Brinkmann, der Kunde hat das Budget für Q1 noch nicht frei. Heißt für uns: abwarten. Ich halte Sie auf dem Laufenden, versprochen. Gregor Thelen`,
  isAway: `
[Automatische Antwort: Bewerbung] Ich bin bis zum 12. August nicht im Büro und lese keine Mails.
Bin im Urlaub, ab dem 3. wieder da. Wenn es eilt, rufen Sie im Laden an.
[Abwesenheitsnotiz] Danke für Ihre Nachricht. Ich bin in Elternzeit. Bitte wenden Sie sich an Frau Bell.
Ich arbeite nicht mehr bei Fendt & Söhne. Bitte schreiben Sie an jobs@fendt.example.
Das Sekretariat ist in den Herbstferien geschlossen und ab Montag, 4. November wieder besetzt.
Ich bin auf Dienstreise und antworte nach meiner Rückkehr.
Danke für Ihre Mail. Ich bin diese Woche nicht am Platz und melde mich danach.
Zwischen Weihnachten und Neujahr haben wir zu. Ihre Nachricht wird nicht weitergeleitet.
Ich arbeite nur dienstags und donnerstags, eine Antwort kann also dauern.
Bin krank. Mein Kollege Raj vertritt mich.
Ich bin zurzeit auf einer Tagung und nur eingeschränkt erreichbar.
Bin dann mal weg! Montag wieder da.
Ich habe das Unternehmen verlassen. Ihre Mail wird nicht gelesen.
Vom 1. bis 21. Juli habe ich Betriebsferien.
Die Praxis ist heute geschlossen. Im Notfall wählen Sie die 112.
[Automatische Antwort: Bewerbung Schulbegleitung] Vielen Dank für Ihre E-Mail. Die Schule ist während der Sommerferien geschlossen und ab 3. September wieder erreichbar. Nachrichten werden in dieser Zeit nicht gelesen.
[Abwesend: Bewerbung] Ich bin bis Montag, den 16., unterwegs und habe kaum Netz. Wenn es nicht warten kann, versuchen Sie es bei Becky in der Zentrale.
Danke für die Mail! Ich bin bis zum 22. auf Hochzeitsreise, der Laptop bleibt daheim.
[Auto: AW: Lehrerstelle] Ich arbeite in Teilzeit und bin freitags nicht im Haus.
Wegen des Schnees bleibt das Büro heute zu. Wir kümmern uns um Ihr Anliegen, sobald wir wieder da sind.
Herr Haines ist seit März im Ruhestand. Anfragen richten Sie bitte an empfang@haines.example.
Ich bin nicht im Büro.
Ich bin bis Montag im Urlaub.
Ich bin zurzeit nicht da und antworte nach meiner Rückkehr.
Unser Büro ist bis zum 2. Januar geschlossen.
Ich bin in Mutterschutz. Bitte wenden Sie sich an meine Kollegin.
Ich bin nicht mehr in der Firma tätig.
Dies ist eine automatische Antwort. Ich bin diese Woche abwesend.
Heute habe ich frei.
Der Laden ist wegen Inventur bis Mittwoch zu.
Am 9. bin ich wieder am Schreibtisch.
Ich kann Ihre Mail gerade nicht beantworten, weil ich im Urlaub bin.
I am out of the office until Monday.
Ich bin im Urlaub und ab Montag wieder erreichbar.
[Unterwegs] Dienstag wieder da. Per SMS geht es schneller.
Ich bin den ganzen Tag bei Gericht und lese Mails erst heute Abend.
[Abwesenheitsnotiz: Bewerbung Steuerfachangestellter] Vielen Dank für Ihre Nachricht. Ich bin vom 23.12.2026 bis 06.01.2027 nicht im Büro. Ihre E-Mail wird nicht weitergeleitet. In dringenden Fällen wenden Sie sich bitte an Frau Roth.
[Re: Lehrstelle] Bin bis Dreikönig auf Hallig Hooge, hier gibts kaum Netz. Mappe guck ich mir danach an.
[Betriebsferien] Liebe Bewerberinnen und Bewerber, vom 24.12. bis 08.01. haben wir Betriebsferien. Ihre Nachricht wird danach bearbeitet. Frohes Fest!
[Re: Portfolio Illustration] Hallo, bin im Mutterschutz und ab Mai wieder da. Für Jobs bitte an meinen Kollegen Nils schreiben: nils@bach-grafik.example. Corinna
[Automatische Antwort: Ihre Stellenanzeige BTA] Ich befinde mich derzeit in Elternzeit. Ihre Nachricht wird nicht gelesen. Bewerbungen richten Sie bitte an bewerbung@amend-labor.example.
[Re: Fahrlehrer] Sitz grad im Flieger nach Teneriffa. Am 11. wieder da. Pit`,
  advertises: `
[12 neue Jobs für Sie] Neue Stellen zu Ihrer Suche: Fahrer, Kommissionierer, Packer. Jetzt bewerben!
[Ihr Newsletter] Lesen Sie unsere fünf Tipps für einen besseren Lebenslauf.
Werden Sie Premium-Mitglied und lassen Sie sich von mehr Recruitern finden.
Wie zufrieden waren Sie mit unserem Bewerbungsverfahren? Die Umfrage dauert zwei Minuten.
Ihr Passwort wurde geändert. Waren Sie das nicht, wenden Sie sich an den Support.
Bitte bestätigen Sie Ihre E-Mail-Adresse, um Ihr Konto zu aktivieren.
Nur dieses Wochenende: 50 % auf alle Gartenmöbel!
Wir haben unsere Datenschutzerklärung aktualisiert.
Im Anhang finden Sie Ihre Rechnung für März.
Ihr Paket ist unterwegs.
Wer sich auf diese Stelle beworben hat, sah sich auch diese Angebote an.
Jemand möchte sich mit Ihnen vernetzen. Sehen Sie nach, wer es ist.
Melden Sie sich zu unserem kostenlosen Webinar an: So glänzen Sie im Vorstellungsgespräch.
Erinnerung: Ihr Abo endet in drei Tagen.
Sie haben einen neuen Follower.
Einladung zum Tag der offenen Tür: Besuchen Sie uns auf der Jobmesse, Halle 4. Alle sind willkommen.
Empfohlen für Sie: Verkäufer bei Parkmarkt, Kassiererin bei Jolly. Alle Jobs ansehen.
Vervollständigen Sie Ihr Profil, damit Arbeitgeber auf Sie aufmerksam werden.
Verdienen Sie 3000 Euro die Woche von zu Hause, ohne Vorkenntnisse. Jetzt antworten.
Würden Sie uns Freunden weiterempfehlen?
Ihr Bestätigungscode lautet 449201.
Unser Sommerschlussverkauf hat begonnen. Sie erhalten diese Mail, weil Sie sich angemeldet haben.
[Daniel, 14 neue Jobs in Leipzig] Tischler, Zimmerer, Bauleiter und mehr. Mit einem Klick bewerben. Sie erhalten diese E-Mail, weil Sie einen Suchauftrag angelegt haben. Abmelden.
[Wie waren wir?] Sie haben sich vor Kurzem bei uns beworben. Erzählen Sie uns in einer kurzen Umfrage davon und gewinnen Sie einen Gutschein.
[Fallen Sie auf] Personaler schauen sich einen Lebenslauf 7 Sekunden an. Lassen Sie Ihren von Profis schreiben, jetzt 30 % günstiger.
[Ihre Karrierepost der Woche] Drei Gewohnheiten von Menschen, die eingestellt werden. Außerdem: Was ziehe ich zum Gespräch an?
Ein Recruiter möchte Kontakt aufnehmen! Schalten Sie Nachrichten mit der Gold-Mitgliedschaft frei.
[Zahlung fehlgeschlagen] Ihr Monatsbeitrag konnte nicht abgebucht werden. Aktualisieren Sie Ihre Karte.
Neu in Ihrer Nähe: Barista, Empfang, Reinigung nachts. Wer sucht gerade?
Sie wurden in die Gruppe Jobs in Franken eingeladen. 1.204 Mitglieder.
Danke für Ihre Bestellung. Ihre neuen Schuhe kommen am Donnerstag.
[Letzte Chance] Heute Abend startet unser Kurs zur Gehaltsverhandlung. Platz sichern.
Ihre Rechnung ist da.
Ihr Termin beim Zahnarzt ist am Dienstag um 9 Uhr.
Ihre Bücher sind am Freitag fällig.
Danke für Ihren Einkauf!
Alles Gute zum Geburtstag! Hier ist ein kleines Geschenk.
Ihre Sendung wurde zugestellt.
Jemand hat sich mit einem neuen Gerät angemeldet.
Setzen Sie Ihr Passwort über diesen Link zurück.
Ihr Probemonat endet bald.
Wir haben unsere Geschäftsbedingungen geändert.
Die Black Week hat begonnen.
Das Konzert findet im großen Saal statt.
Ihr Tisch für zwei am Samstag ist reserviert.
Stimmen Sie ab: Wer wird Arbeitgeber des Jahres?
Im Herbst starten neue Kurse. Jetzt anmelden und 20 Prozent sparen.
Sie haben 3 ungelesene Nachrichten von Recruitern.
Sehen Sie mit Premium, wer Ihr Profil besucht hat.
Diese Jobs könnten Ihnen gefallen: Pflegekraft, Betreuer, Fahrer.
Ihr Suchauftrag: Fahrer in Halle.
Laden Sie unseren Ratgeber zum perfekten Lebenslauf herunter.
Erinnerung an die Miete für April.
Ihr Flug wurde gestrichen.
Ihre Bestellung konnte nicht bearbeitet werden.
Der Elternabend findet am Donnerstag um 18 Uhr statt.
Gewinnen Sie eine Reise für zwei!
Senken Sie jetzt Ihre Stromkosten.
Wir vermissen Sie! Kommen Sie zurück und sparen Sie 10 Euro.
Ihr Abonnement wurde verlängert.
Bitte aktualisieren Sie Ihre Zahlungsdaten.
Unsere Frühlingskarte ist da.
[So überzeugen Sie im nächsten Gespräch] Unsere Coaches haben 10.000 Menschen geholfen. Erste Stunde kostenlos, nur bis Mitternacht.
Was wollen Arbeitgeber wirklich? Das hören Sie in unserem neuen Podcast.
Ihr Outfit fürs Vorstellungsgespräch liegt noch im Warenkorb. Jetzt ohne Versandkosten bestellen.
Sie haben sich Kellner in Bremen angesehen. Heute kamen 14 ähnliche Stellen dazu.
Bewerten Sie Ihr Gespräch bei Hobbs & Co und helfen Sie anderen.`,
  isReturned: `
Ihre Nachricht konnte nicht zugestellt werden. Die eingegebene Adresse wurde nicht gefunden.
[Unzustellbar: Bewerbung] Fehler bei der Nachrichtenzustellung an folgende Empfänger.
Das Postfach des Empfängers ist voll. Ihre Mail wurde zurückgewiesen.
Diese Adresse gibt es nicht mehr, Ihre Nachricht kam als unzustellbar zurück.
Ihre Nachricht wurde abgelehnt, da sie größer ist als erlaubt.
[Mail delivery failed: returning message to sender] Der Empfänger wurde vom Server abgewiesen, es handelt sich um einen dauerhaften Fehler.
Das Postfach existiert nicht oder ist deaktiviert.`,
  forbids: `
Bitte kontaktieren Sie uns nicht mehr.
Schreiben Sie mir nicht mehr.
Nehmen Sie mich von der Liste und senden Sie nichts mehr an diese Adresse.
Wir möchten keine weiteren Nachrichten von Ihnen erhalten.
Bitte sehen Sie von weiteren Initiativbewerbungen an diese Adresse ab.
Ich habe Sie schon einmal gebeten, meinen Mitarbeitern nicht zu schreiben. Lassen Sie das bitte.
Löschen Sie meine Adresse. Ich will keine Bewerbungen mehr.
Schreiben Sie mir nie wieder.
Bitte streichen Sie uns aus Ihrem Verteiler.
Hören Sie auf, mir das zu schicken.
Wir bitten Sie, von weiteren Bewerbungen abzusehen.
Bewerbungen per Mail wünschen wir nicht.
Schreiben Sie bitte nicht mehr an meine private Adresse.
Bitte senden Sie uns keine weiteren E-Mails.`,
  saysNothing: `
Ok.
Danke, notiert.
Danke für die Info.
Wer ist da bitte?
Siehe unten.
Haha, sehr gut! Grüßen Sie Ihre Mutter.
Danke für die Fotos vom Hund.
Ich leite das an Lisa weiter.
Siehe Anhang.
Gruß, Peter
Ja.
Das ist für mich in Ordnung.
Mal sehen.
Schön, wieder von Ihnen zu hören. Das ist ja Jahre her!
Danke für den Hinweis.
Mach ich.
Ich verstehe leider nicht, was Sie meinen.
Sollte das an mich gehen?
Verstehe.
Super, danke!
Okay, vielen Dank.
Danke für Ihre Nachricht.
Guten Morgen!
Entschuldigung, falsche Adresse.
Dafür bin ich nicht zuständig.
Perfekt.
Klingt gut.
Schönes Wochenende.
Test
Danke für die Rückmeldung.
Da komme ich nicht mit.
Ich weiß nicht, worum es geht.
Danke.
Wunderbar, danke!
Ach so.
So ein Zufall, mein Bruder wohnt auch dort.
Unsere Absage von letzter Woche war ein Irrtum. Sie sind weiter dabei.
Bitte betrachten Sie die Absage als gegenstandslos, sie ging versehentlich an Sie.
Die Absage war nicht für Sie bestimmt. Bitte entschuldigen Sie.
Sie haben aus Versehen eine Absage von uns bekommen. Ihre Bewerbung läuft weiter.`,
};
