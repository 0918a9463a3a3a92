"""Almost Shark: a huge back fin, tied on with a rope and a bow."""
from tank import *

hull = ('M14,150C60,130 120,138 200,134L330,126C380,124 424,142 446,172C430,214 390,238 340,244L90,246C50,240 24,200 14,150z')
fin = 'M232,142C226,70 176,-30 44,-108C66,-40 66,30 76,142z'

tank('almost-shark', 'blue', trunnion=(228, 100),
     track='M110,222L320,222A50,50 0 0 1 322,322L108,322A50,50 0 0 1 110,222z',
     hull=under('M90,236H350L330,264Q210,250 104,264z')
          + cel(hull, 'blue', shade=24,
                over=fill('M0,196C120,216 320,206 460,166V260H0z', 'cream')
                     + fill('M0,222C120,240 320,234 460,190V260H0z', shade('cream')))
          + line('M250,166q8,20 0,38M270,164q8,20 0,38M290,162q8,20 0,38', 7)
          + rivets((60, 164), (120, 160)),
     tower=cel(box(62, 118, 200, 34, 14), 'steel', ink=9, shade=9)
           + cel(oval(228, 104, 30), 'steel', ink=9)
           + dot(228, 104, 9),
     fin=(cel(fin, 'steel', shade=0, aside=-24, rim=6,
              over=line('M132,30Q150,70 152,112M164,60Q176,90 178,120', 6, shade('steel'))),
          (160, 136)),
     # The rope that holds the fin. It looks far too thin for that.
     rope=(line('M66,96Q150,120 236,90', 17)
           + line('M66,96Q150,120 236,90', 7, 'cream')
           + at(112, 106,
                cel('M0,0C-30,-26 -50,-4 -34,8C-22,14 -8,8 0,0zM0,0C30,-26 50,-4 34,8C22,14 8,8 0,0z', 'cream', ink=7,
                    rim=2, shade=4)
                + line('M-2,2L-18,34M2,2L14,36', 14)
                + line('M-2,2L-18,34M2,2L14,36', 5, 'cream')
                + dot(0, 0, 8, 'cream', ink=6)),
           (160, 120)),
     barrel=cel('M220,76H296Q316,76 320,58L376,68Q372,128 318,128H220z', 'blue', shade=16)
            + cel('M312,34L386,46L380,78L306,66z', 'yellow', ink=9, shade=10)
            + at(350, 44, fill(oval(0, 0, 32, 8), INK), 9),
     wheel=wheel('steel', bolts=5))
