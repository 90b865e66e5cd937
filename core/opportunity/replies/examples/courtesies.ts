// What stands around the answer in any mail, and says nothing about it.
export const courtesies = {
  english: `
Dear Ms Weber,
Dear Mr Brown,
Hello Anna,
Hi there,
Good morning,
I hope you are well.
Thank you for your application.
Thank you for applying for the position of clerk.
Thank you for your interest in our company.
Thanks for getting in touch.
Thank you for taking the time to talk to us.
It was nice to meet you.
We have read your application with interest.
We have received your application.
We have now looked at all applications.
I am writing about your recent application.
If you have any questions, please do not hesitate to contact us.
Please get in touch if you need anything.
Kind regards
Best wishes, Tom
Many thanks
Yours sincerely
Human Resources Department
Sent from my phone
This message is confidential and intended for the addressee only.
Registered office: 12 High Street, Leeds. Tel. 0113 555 0199
We are an equal opportunities employer.
Follow us on social media.`,
  german: `
Sehr geehrte Frau Weber,
Sehr geehrter Herr Braun,
Hallo Anna,
Guten Tag,
Liebe Frau Yilmaz,
ich hoffe, es geht Ihnen gut.
vielen Dank für Ihre Bewerbung.
vielen Dank für Ihre Bewerbung um die Stelle als Sachbearbeiterin.
vielen Dank für Ihr Interesse an unserem Unternehmen.
danke für deine Nachricht.
Danke, dass Sie sich die Zeit für uns genommen haben.
es war schön, Sie kennenzulernen.
Ihre Unterlagen haben wir mit Interesse gelesen.
Ihre Bewerbung ist bei uns eingegangen.
Wir haben nun alle Bewerbungen durchgesehen.
ich schreibe Ihnen wegen Ihrer Bewerbung.
Bei Fragen können Sie sich jederzeit an uns wenden.
Melden Sie sich gern, wenn noch etwas unklar ist.
Mit freundlichen Grüßen
Viele Grüße, Tom
Herzliche Grüße
Freundliche Grüsse
Personalabteilung
Von meinem Handy gesendet
Diese E-Mail ist vertraulich und nur für den Empfänger bestimmt.
Sitz der Gesellschaft: Leipzig. Geschäftsführer: T. Braun. Tel. 0341 555 0199
Aus Gründen der Lesbarkeit verwenden wir nur eine Form.
Folgen Sie uns in den sozialen Medien.`,
  thai: `
เรียนคุณสมชาย
สวัสดีค่ะ
สวัสดีครับคุณแอน
เรียน ผู้สมัคร
หวังว่าคุณสบายดีนะคะ
ขอบคุณสำหรับใบสมัครของคุณ
ขอบคุณที่สมัครงานในตำแหน่งพนักงานธุรการ
ขอบคุณที่ให้ความสนใจร่วมงานกับบริษัทของเรา
ขอบคุณที่ติดต่อมานะคะ
ขอบคุณที่สละเวลามาคุยกับเรา
ยินดีที่ได้พบคุณ
เราได้อ่านใบสมัครของคุณด้วยความสนใจ
เราได้รับใบสมัครของคุณแล้ว
เราดูใบสมัครครบทุกคนแล้ว
หากมีข้อสงสัย กรุณาติดต่อเรา
ขอแสดงความนับถือ
ด้วยความเคารพ
ฝ่ายทรัพยากรบุคคล
ส่งจากโทรศัพท์มือถือ
ข้อความนี้เป็นความลับสำหรับผู้รับเท่านั้น
โทร 02 555 0199`,
} as const;
