"""Plants, props and animals of Wobbly Wharf."""
from ground import *


def crate_of_fish(x, y):
    fish = ''.join(at(x + a, y - 14,
                      cel('M-8,26C-18,4 -8,-20 0,-26C8,-20 18,4 8,26L16,38H-16z', 'blue', ink=7, rim=3, shade=6)
                      + dot(1, -10, 4),
                      turn)
                   for a, turn in ((26, -14), (52, 6), (78, 18)))
    return (fish
            + cel(box(x, y, 104, 56, 6), 'wood', ink=9, shade=10,
                  over=line(f'M{x},{y + 18}h104M{x},{y + 38}h104', 5, shade('wood'))))


prop('fish-crates',
     crate_of_fish(10, 96) + crate_of_fish(120, 96) + crate_of_fish(62, 34),
     (118, 148), (234, 152),
     pieces=[(crate_of_fish(62, 34), 114, 52), (crate_of_fish(10, 96), 62, 114), (crate_of_fish(120, 96), 172, 114)])

buoy = (cel('M60,6H76L92,96H44z', 'red', ink=9, shade=10, stripes=[('M0,34H140V58H0z', 'cream')])
        + cel(oval(68, 108, 58, 22), 'red', ink=9, shade=9)
        + cel('M56,-8C56,-24 80,-24 80,-8L86,8H50z', 'yellow', ink=8, rim=3, shade=5))
prop('buoy', buoy, (68, 126), (136, 130), pieces=[(buoy, 68, 60)])


def barrel(x, y):
    return cel(f'M{x + 6},{y}H{x + 62}Q{x + 76},{y + 36} {x + 62},{y + 74}H{x + 6}Q{x - 8},{y + 36} {x + 6},{y}z',
               'wood', ink=9, shade=12,
               over=line(f'M{x - 10},{y + 16}h90M{x - 10},{y + 56}h90', 8, 'steel'))


prop('barrels',
     barrel(14, 84) + barrel(92, 84) + barrel(52, 8),
     (84, 156), (170, 160),
     pieces=[(barrel(52, 8), 86, 45), (barrel(14, 84), 48, 121), (barrel(92, 84), 126, 121)])

fronds = ''.join(at(90, 70, cel('M0,-6C24,-44 72,-40 92,-4C66,-14 34,-6 0,10z', 'leaf', ink=8, shade=8), turn)
                 for turn in (-150, -30, -176, -4, -100, 30, 150))
prop('barrel-palm',
     cel('M80,72H100C108,130 104,180 106,210H74C82,180 78,130 80,72z', 'wood', ink=9, rim=0, shade=0, aside=-8,
         over=line('M70,110H110M70,140H110M70,170H110', 4, shade('wood')))
     + fronds
     + barrel(56, 196),
     (90, 266), (190, 272))
prop('reeds',
     ''.join(line(f'M{x},110Q{x + d / 2},60 {x + d},{y}', 15)
             + line(f'M{x},110Q{x + d / 2},60 {x + d},{y}', 5, 'leaf')
             + at(x + d, y, cel(box(-9, -34, 18, 42, 9), 'wood', ink=7, rim=3, shade=5), d * 0.7)
             for x, d, y in ((26, -12, 44), (46, 2, 24), (66, 14, 50)))
     + cel('M4,114C10,90 20,96 28,104C36,84 52,84 58,104C66,92 78,92 88,114z', 'leaf', ink=7, rim=3, shade=6),
     (46, 112), (94, 116))

animal('seagull',
       body=(cel('M30,66L4,54C24,46 44,44 60,46C90,30 128,36 144,62C140,92 104,102 78,96C54,92 38,80 30,66z', 'white',
                 ink=9, shade=12),
             (96, 118)),
       wing=(cel('M0,0C-20,-10 -60,-8 -84,10C-60,30 -14,30 8,14z', 'steel', ink=8, rim=4, shade=7), (0, 6)),
       head=(cel('M-20,14C-24,-14 -6,-32 12,-30C32,-28 36,-8 28,8C18,22 -8,26 -20,14z', 'white', ink=8, shade=7)
             + cel('M30,-14L64,-6L30,6z', 'yellow', ink=7, rim=3, shade=4)
             + dot(14, -12, 5),
             (-4, 14)),
       leg=(line('M0,-8V18M-4,20H14', 7, 'orange'), (0, -4)))
animal('crab',
       body=(cel('M30,84C30,44 166,44 166,84C166,112 136,118 98,118C60,118 30,112 30,84z', 'red', ink=9, shade=14,
                 over=dots([(70, 96), (126, 96), (98, 104)], 5, shade('red')))
             + line('M76,58V34M122,58V34', 10)
             + eye(76, 30, 12, (2, 2))
             + eye(122, 30, 12, (2, 2))
             + line('M84,86Q98,94 112,86', 6),
             (98, 118)),
       claw=(line('M0,0L26,-16', 18)
             + line('M0,0L26,-16', 8, 'red')
             + cel('M20,-10C14,-42 40,-58 60,-46L46,-30L66,-28C66,-8 36,2 20,-10z', 'red', ink=8, shade=6),
             (0, 0)),
       leg=(line('M0,0L10,14L6,26', 14) + line('M0,0L10,14L6,24', 5, 'red'), (0, 0)))
