"""Plants, props and animals of Lantern Street."""
from ground import *


def lantern(x, y, size=1.0):
    return at(x, y,
              line('M0,-34V-24', 6)
              + cel(oval(0, 0, 28, 24), 'red', ink=8, rim=4, shade=8,
                    over=line('M-12,-26Q-20,0 -12,26M12,-26Q20,0 12,26', 4, shade('red')))
              + outlined(box(-13, -29, 26, 9, 3), 'yellow', 5)
              + outlined(box(-13, 20, 26, 9, 3), 'yellow', 5)
              + line('M0,30V44', 6, 'yellow'),
              scale=size)


# A string of lanterns between two poles. The poles reach into the ground, so that they fit on slopes, too.
pole = cel('M-8,0H8V270H-8z', 'wood', ink=9, rim=0, shade=0, aside=-5)
prop('lantern-string',
     at(14, 10, pole)
     + at(226, 10, pole)
     + line('M14,20Q120,70 226,20', 7)
     + lantern(62, 76)
     + lantern(120, 90)
     + lantern(178, 76),
     (120, 196), (240, 260),
     pieces=[(lantern(62, 76), 62, 76), (lantern(120, 90), 120, 90), (lantern(178, 76), 178, 76)])

cart_roof = cel('M0,40Q90,-14 180,40L170,58H10z', 'red', ink=9, shade=10,
                stripes=[('M40,0H70L62,70H34zM110,0H140L146,70H118z', 'cream')])
cart_body = (cel('M14,98H166L158,152H22z', 'wood', ink=9, shade=12, over=line('M0,116H180', 6, 'yellow'))
             + dot(52, 160, 24, 'rubber', ink=8)
             + dot(128, 160, 24, 'rubber', ink=8)
             + dots([(52, 160), (128, 160)], 8, 'yellow'))
noodles = (cel('M60,72H120Q116,98 90,98T60,72z', 'blue', ink=8, shade=6)
           + line('M70,72q6,-18 12,0q6,-20 12,0q6,-18 14,0', 14)
           + line('M70,72q6,-18 12,0q6,-20 12,0q6,-18 14,0', 6, rim('yellow')))
prop('noodle-cart',
     line('M22,50V98M158,50V98', 14) + line('M22,50V98M158,50V98', 4, 'wood') + noodles + cart_body + cart_roof,
     (90, 184), (180, 188),
     pieces=[(cart_roof, 90, 30), (cart_body, 90, 130), (noodles, 90, 84)])

def basket(y):
    return cel(box(10, y, 120, 36, 10), 'wood', ink=9, shade=9,
               over=line(f'M0,{y + 18}H140M34,{y}V{y + 36}M70,{y}V{y + 36}M106,{y}V{y + 36}', 4, shade('wood')))


lid = cel('M8,40C20,4 120,4 132,40z', 'wood', ink=9, shade=8) + outlined(box(60, 2, 20, 14, 5), 'wood', 7)
prop('steamer-baskets',
     basket(112) + basket(76) + basket(40) + lid,
     (70, 148), (140, 150),
     pieces=[(lid, 70, 24), (basket(76), 70, 94), (basket(112), 70, 130)])

# Bamboo in a tub, and a tree with leaves like golden fans.
def cane(x, top, lean):
    return at(x, 190,
              cel(f'M-8,0V{top - 190}H8V0z', 'leaf', ink=8, rim=0, shade=0, aside=-5,
                  over=''.join(line(f'M-12,{y}H12', 4, shade('leaf')) for y in range(top - 160, 0, 40))),
              lean)


def blade(x, y, turn):
    return at(x, y, cel('M0,0C14,-14 44,-14 60,0C44,10 14,10 0,0z', 'leaf', ink=6, rim=3, shade=4), turn)


prop('bamboo',
     cane(44, 30, -6)
     + cane(88, 44, 7)
     + cane(66, 6, 1)
     + blade(64, 40, -30)
     + blade(68, 62, 20)
     + blade(40, 70, 200)
     + blade(94, 84, -16)
     + blade(60, 24, 210)
     + cel('M20,180H112L104,236H28z', 'blue', ink=9, shade=12, over=fill('M0,196H130V206H0z', 'cream')),
     (66, 232), (140, 240))
fans = ''.join(at(x, y,
                  fill('M0,0C-18,-4 -16,-22 -8,-22Q-4,-14 0,-20Q4,-14 8,-22C16,-22 18,-4 0,0z', rim('yellow')),
                  turn)
               for x, y, turn in ((50, 110, -20), (96, 76, 10), (148, 90, 30), (104, 130, -8), (170, 128, 16)))
crown = ('M36,150C-4,146 -2,100 30,92C26,48 78,30 102,54C122,14 186,28 186,72C222,78 224,130 188,140'
         'C172,164 140,160 122,150C98,168 58,166 36,150z')
prop('golden-tree',
     cel('M92,290C100,250 98,200 94,150H128C124,200 126,250 140,290z', 'wood', ink=9, rim=0, shade=0, aside=-12)
     + cel(crown, 'yellow', ink=9, shade=22, over=fans),
     (116, 288), (220, 300))

# A cat with a fish, and ducks.
animal('cat',
       body=(cel('M36,96C26,60 52,50 84,56C110,52 142,54 146,80C146,100 130,106 112,104H60C46,106 38,104 36,96z',
                 'orange', ink=9, shade=14,
                 stripes=[('M64,40H74L78,78H70zM88,40H98L100,74H92zM112,40H122L120,76H112z', shade('orange'))]),
             (96, 118)),
       head=(cel('M-26,-8L-22,-42L-4,-28H14L32,-42L36,-8C36,14 22,22 5,22C-12,22 -26,14 -26,-8z', 'orange', ink=8,
                 shade=8)
             + eye(-6, -8, 8, (1, 1))
             + eye(18, -8, 8, (1, 1))
             + piece('M0,4H12L6,10z', 'pink', ink=4, rim=0, shade=0)
             + piece('M-30,14C-20,2 20,2 30,14L44,4V26L30,18C20,28 -20,28 -30,14z', 'blue', ink=7, rim=3, shade=4)
             + dot(-18, 12, 3),
             (-18, 4)),
       leg=(cel(box(-9, -8, 18, 34, 8), 'orange', ink=8, rim=3, shade=6), (0, 0)),
       tail=(line('M0,0C-30,-4 -34,-40 -16,-54', 26) + line('M0,0C-30,-4 -34,-40 -16,-54', 11, 'orange'), (0, 0)))


def duck(color):
    return (cel('M-36,0L-60,-22C-44,-30 -20,-28 -6,-22C-2,-30 2,-36 4,-44C4,-72 44,-72 44,-44C44,-26 40,-20 40,-8'
                'C40,12 20,20 0,20C-20,20 -32,14 -36,0z',
                color, ink=8, shade=10)
            + cel('M40,-50L64,-44L40,-36z', 'orange', ink=7, rim=3, shade=4)
            + dot(28, -50, 5)
            + cel('M-26,-8C-10,-20 10,-16 14,-4C8,10 -16,10 -26,-8z', color, ink=6, rim=3, shade=5))


animal('duck',
       body=(at(132, 90, duck('white'), scale=0.9), (132, 118)),
       head=(at(0, 0, duck('yellow'), scale=0.5), (0, 12)),
       leg=(line('M0,-8V10M-4,12H10', 7, 'orange'), (0, 0)))
