"""Plants, props and animals of Opera Bay."""
from ground import *

fronds = ''.join(at(104, 70, cel('M0,-7C28,-50 84,-46 106,-4C76,-16 40,-6 0,12z', 'leaf', ink=8, shade=9), turn)
                 for turn in (-156, -26, -182, 2, -104, 34, 146))
prop('palm',
     cel('M92,70H116C132,140 108,220 98,292H62C82,220 104,150 92,70z', 'wood', ink=9, rim=0, shade=0, aside=-10,
         over=line('M70,110H130M70,150H130M60,190H130M50,230H120M50,264H120', 4, shade('wood')))
     + fronds
     + dot(92, 82, 13, 'wood', ink=7)
     + dot(116, 84, 13, 'wood', ink=7),
     (80, 288), (210, 298))
prop('agave',
     ''.join(at(70, 96, cel('M-13,0C-16,-34 -6,-64 0,-84C6,-64 16,-34 13,0z', 'teal', ink=8, shade=0, aside=-6), turn)
             for turn in (-72, 72, -46, 46, -20, 20, 0)),
     (70, 98), (140, 104))

deckchair = (line('M20,100L112,10M30,16L120,100', 20)
             + line('M20,100L112,10M30,16L120,100', 7, 'wood')
             + cel('M104,4L120,14C96,44 74,72 34,64L26,50C60,56 84,34 104,4z', 'red', ink=8, shade=6,
                   stripes=[('M100,0L116,8L96,40L82,28zM62,44L76,58L54,74L44,52z', 'cream')]))
prop('deckchair', deckchair, (70, 104), (140, 108), pieces=[(deckchair, 70, 56)])

stand = (cel('M12,96H148L140,180H20z', 'teal', ink=9, shade=12,
             stripes=[('M40,90H66L62,190H42zM96,90H122L120,190H98z', 'cream')])
         + cel(box(2, 84, 156, 20, 7), 'cream', ink=8, shade=5))
big_cone = (cel('M58,40H102L80,90z', 'wood', ink=8, rim=0, shade=0,
                over=line('M56,44L88,84M76,38L98,62M104,44L72,84M84,38L62,62', 4, shade('wood')))
            + cel('M48,44C40,8 120,8 112,44C104,54 96,42 90,50C82,58 76,44 70,50C62,54 54,54 48,44z', 'pink', ink=8,
                  shade=8)
            + dot(82, 8, 9, 'red', ink=6))
prop('ice-stand', stand + at(0, 0, big_cone), (80, 178), (160, 184), pieces=[(big_cone, 80, 46), (stand, 80, 136)])

flag = line('M80,60V2', 7) + cel('M82,0C96,-8 104,8 122,0V26C104,34 96,18 82,26z', 'red', ink=7, rim=3, shade=5)
castle = (cel('M10,130V70H24V58H40V70H52V130zM108,130V70H120V58H136V70H150V130z', 'yellow', ink=9, shade=10)
          + cel('M46,130V50H58V38H72V50H88V38H102V50H114V130z', 'yellow', ink=9, shade=12)
          + fill('M68,130V100Q80,84 92,100V130z', INK)
          + dots([(30, 96), (130, 96)], 6, shade('yellow')))
prop('sandcastle', flag + castle, (80, 130), (160, 136), pieces=[(flag, 94, 26), (castle, 80, 90)])

# A pelican with a towel, and a penguin with a rubber ring.
animal('pelican',
       body=(cel('M24,74L0,60C22,50 50,48 70,52C100,36 136,44 146,66C148,96 110,110 82,104C54,100 34,90 24,74z',
                 'white', ink=9, shade=14)
             + cel('M44,66C70,50 108,56 118,72C100,90 64,88 44,66z', 'steel', ink=7, rim=4, shade=6),
             (96, 118)),
       head=(line('M0,10C16,0 -2,-24 14,-40', 30)
             + line('M0,10C16,0 -2,-24 14,-40', 14, '#FFFFFF')
             + cel('M-4,-44C-4,-66 34,-66 36,-44C36,-30 -2,-28 -4,-44z', 'white', ink=8, rim=4, shade=5)
             + cel('M30,-50L96,-36C92,-10 50,-6 32,-34z', 'orange', ink=8, shade=9)
             + cel('M50,-46L62,-62L88,-50L84,-38z', 'blue', ink=6, rim=3, shade=3,
                   stripes=[('M62,-70H70L74,-36H66z', 'cream')])
             + dot(18, -48, 5),
             (0, 8)),
       leg=(line('M0,-8V16M-4,18H14', 7, 'orange'), (0, -4)))
animal('beach-penguin',
       body=(cel('M58,112C44,60 62,10 98,10C134,10 152,60 138,112C120,122 76,122 58,112z', 'rubber', ink=9, shade=10,
                 over=fill(oval(104, 82, 34, 50), 'cream')
                      + fill('M70,44C72,20 96,24 100,40C104,24 130,22 130,44C130,60 70,60 70,44z', 'cream'))
             + dots([(88, 42), (114, 42)], 5)
             + cel('M90,50H114L102,62z', 'orange', ink=6, rim=2, shade=3)
             + cel('M40,88C40,68 156,68 156,88C156,112 40,112 40,88z', 'red', ink=9, shade=8,
                   stripes=[('M62,60H82L78,120H60zM114,60H134L138,120H118z', 'cream')]),
             (98, 118)),
       wing=(cel('M0,0C-18,8 -30,30 -30,46C-14,46 4,28 10,10z', 'rubber', ink=8, rim=3, shade=5), (2, 4)),
       leg=(cel('M-14,4C-12,-8 14,-8 22,6z', 'orange', ink=7, rim=3, shade=3), (0, 0)))
