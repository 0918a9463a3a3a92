"""Rare scenes in the soil. Only one match in ten has one of them, on any ground."""
from earth import *


# Moles that watch a match of two tanks on television.
def small_tank(x, y, color, flip=False):
    return at(x, y, line('M4,-16L18,-24', 6, color) + fill('M-10,-12Q0,-26 10,-12z', color) + fill(box(-17, -13, 34, 11, 5), color)
              + dots([(-10, 0), (0, 0), (10, 0)], 4.5), flip=flip)


popcorn = (dots([(-12, -26), (0, -31), (12, -26), (-5, -22), (7, -21)], 8, 'cream')
           + piece('M-20,-20H20L14,16H-14z', 'red', ink=5, shade=3, stripes=[('M-8,-30H4V20H-6z', 'cream')]))
bury('mole-cinema',
     hollow('M-330,30C-340,-80 -200,-150 0,-150C210,-150 340,-80 330,30C324,124 170,130 0,130C-170,130 -324,124 -330,30z',
            fill('M96,-40L-330,-110V120L96,50z', '#8FE0F0', 0.16))
     + piece('M-276,70V-30C-276,-66 -244,-66 -236,-50H-30C-22,-66 10,-66 10,-30V70z', 'purple', ink=8, shade=12)
     + mole(-202, 22, scale=1.05) + mole(-66, 22, color='wood', scale=1.05)
     + mole(-134, 26, piece('M-32,-44C-30,-66 30,-66 32,-44L42,-39H-32z', 'blue', ink=5, shade=4), scale=1.05)
     + piece(box(-252, 20, 238, 50, 16), 'purple', ink=7, shade=12)
     + piece(box(-292, -6, 42, 98, 18), 'purple', ink=7, shade=8) + piece(box(-16, -6, 42, 98, 18), 'purple', ink=7, shade=8)
     + at(-134, 46, popcorn)
     + line('M180,-68L156,-108M180,-68L212,-112', 11) + line('M180,-68L156,-108M180,-68L212,-112', 4, 'steel')
     + line('M120,60L108,106M244,60L256,106', 17) + line('M120,60L108,106M244,60L256,106', 7, 'wood') + piece(box(84, -72, 196, 142, 22), 'wood', ink=8, shade=12)
     + fill(box(98, -58, 138, 112, 16), '#A4DEDD') + dot(167, -30, 13, '#FFF8C4')
     + fill('M98,26C126,2 146,34 170,30C196,26 208,6 236,14V40Q236,54 220,54H114Q98,54 98,40z', 'green')
     + small_tank(122, 8, 'blue') + small_tank(212, 6, 'red', True) + line('M138,-12Q166,-34 190,-16', 4, '#FFFFFF', dash='5 7')
     + line(box(98, -58, 138, 112, 16), 7) + dots([(258, -40), (258, -16)], 8, 'yellow') + line('M248,14h20M248,26h20M248,38h20', 5),
     (-340, -156, 680, 292))

# A flying saucer with a parking ticket.
bury('parked-saucer',
     dot(0, 10, 150, '#CBFFF0', opacity=0.14)
     + line('M-70,40L-104,94M70,40L104,94', 20) + line('M-70,40L-104,94M70,40L104,94', 8, 'steel')
     + piece(box(-128, 88, 48, 16, 7), 'steel', ink=6, shade=4) + piece(box(80, 88, 48, 16, 7), 'steel', ink=6, shade=4)
     + piece('M-74,-16C-74,-110 74,-110 74,-16z', Tones('#FFFFFF', '#BDF3F0', '#7FD0D8'), ink=7, shade=8)
     + piece('M-30,-14C-44,-70 44,-70 30,-14z', 'green', ink=6, shade=6) + shut_eyes(0, -40, 26) + line('M-5,-24h10', 5)
     + line('M-10,-58L-18,-78M10,-58L18,-78', 5) + dots([(-18, -80), (18, -80)], 5, 'green')
     + piece('M-190,16C-150,-30 150,-30 190,16C150,66 -150,66 -190,16z', 'steel', ink=8, shade=16,
             stripes=[('M-200,8Q0,34 200,8V20Q0,48 -200,20z', 'purple')])
     + ''.join(dot(x, y, 9, color, ink=5) for x, y, color in ((-120, 26, 'yellow'), (-62, 35, 'red'), (62, 35, 'red'), (120, 26, 'yellow')))
     + at(8, 8, piece('M-26,-18H26V20H-26z', 'cream', ink=5, shade=3) + line('M-16,-8H16M-16,2H6', 4, '#8A7FA8') + line('M8,12l6,5l10,-12', 4, 'red'), -8)
     + line('M-34,-8L30,0', 7)
     + line('M232,104V-4', 17) + line('M232,104V-4', 7, 'steel')
     + piece('M204,-4V-44C204,-76 260,-76 260,-44V-4z', 'blue', ink=7, shade=8) + fill('M214,-32C214,-60 250,-60 250,-32z', 'cream')
     + line('M232,-34L220,-44', 5, 'red') + piece(box(216, -24, 32, 11, 4), 'red', ink=4, shade=1),
     (-200, -146, 470, 262))


# Worms that worship a great teapot.
def pilgrim(x, flip=False):
    return at(x, 96, tube('M-40,0C-20,4 -10,-8 -6,-24C0,-44 20,-46 30,-28', 17, 'pink', ink=5) + shut_eyes(30, -26, 13, 4), flip=flip)


rays = ''.join(fill(polygon((0, -30), around(0, -30, 260, angle), around(0, -30, 260, angle + 13)), '#FFF8C4', 0.2) for angle in range(-186, 20, 26))
bury('great-teapot',
     hollow('M-300,30C-310,-110 -170,-190 0,-190C170,-190 310,-110 300,30C294,124 150,130 0,130C-150,130 -294,124 -300,30z', rays + dot(0, -30, 118, '#FFF8C4', opacity=0.25))
     + piece('M-92,70H92L108,106H-108z', 'cream', ink=7, shade=8) + piece(box(-74, 44, 148, 30, 6), 'cream', ink=7, shade=8)
     + line('M-62,-40C-124,-58 -124,22 -56,14', 27) + line('M-62,-40C-124,-58 -124,22 -56,14', 13, 'yellow')
     + piece('M52,-6C92,-8 82,-60 116,-70L132,-52C108,-38 112,22 56,28z', 'yellow', ink=7, shade=7)
     + piece('M-72,-20C-72,-84 72,-84 72,-20C72,26 50,46 0,46C-50,46 -72,26 -72,-20z', 'yellow', ink=8, shade=14,
             over=line('M-48,-30C-44,-50 -30,-58 -14,-60', 8, rim('yellow')))
     + piece('M-46,-64C-40,-92 40,-92 46,-64z', 'yellow', ink=7, shade=6) + dot(0, -96, 12, 'red', ink=6)
     + piece('M0,-2C-30,-26 -16,-42 0,-28C16,-42 30,-26 0,-2z', 'red', ink=5, shade=3)
     + pilgrim(-214) + pilgrim(-138) + pilgrim(214, True) + pilgrim(138, True),
     (-310, -196, 620, 332))
