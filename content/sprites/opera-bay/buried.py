"""Scenes and lost things in the soil of Opera Bay."""
from earth import *


# A mole in a deckchair, below a lamp with a face like the sun.
bury('mole-sunbath',
           hollow('M-186,10C-190,-74 -110,-112 0,-112C110,-112 190,-74 186,10C182,86 100,94 0,94C-100,94 -182,86 -186,10z',
                        glow(70, -66, 96))
           + line('M70,-112V-92', 6)
           + piece(box(58, -94, 24, 16, 4), 'steel', ink=5)
           + dot(70, -58, 22, 'yellow', ink=6)
           + line('M62,-56l5,-8l6,8l5,-8', 4, 'orange')
           + line('M-116,78L-40,6M60,78L-20,30M-132,-26L-60,42L84,42', 17)
           + line('M-116,78L-40,6M60,78L-20,30', 6, 'wood')
           + line('M-132,-26L-60,42L84,42', 7, 'red')
           + piece('M-110,-34C-84,-46 -60,-20 -36,6C0,2 40,10 64,24C74,32 68,42 56,42H-54C-80,26 -116,-6 -110,-34z',
                   'rubber', ink=6, shade=8)
           + piece('M-136,-42C-140,-76 -96,-90 -72,-68L-48,-52C-56,-34 -84,-22 -104,-24C-122,-24 -134,-30 -136,-42z',
                   'rubber', ink=6, shade=6)
           + dot(-46, -54, 8, 'pink', ink=5)
           + line('M-112,-64L-70,-58', 6)
           + piece('M-102,-66H-82V-54Q-92,-46 -102,-56zM-80,-64H-62V-54Q-70,-46 -80,-54z', 'blue', ink=5, shade=2)
           + line('M56,24L72,4M64,28L84,12', 12) + line('M56,24L72,4M64,28L84,12', 4, 'pink')
           + piece('M108,40H140L134,80H114z', 'orange', ink=6, shade=6)
           + line('M126,42L142,14', 6)
           + piece('M118,22Q142,-4 164,24z', 'pink', ink=5, shade=3),
           (-200, -122, 400, 226))

# A worm with diving goggles and a snorkel.
hang('opera-bay-snorkel', fill(f'M-13,0H13V{ROPE}H-13z', INK) + fill(f'M-7,0H7V{ROPE}H-7z', 'cream')
     + ''.join(fill(f'M-7,{y}H7V{y + 30}H-7z', 'red') for y in range(0, ROPE, 60)), 30)
bury('diving-worm', line('M0,-110V-14Q0,18 -30,18', 26)
           + line('M0,-112V-14Q0,18 -30,18', 14, 'cream')
           + line('M0,-100V-70M0,-40V-14', 14, 'red', dash='30')
           + tube('M-44,4C-70,30 -96,30 -104,60C-112,92 -60,100 -40,84C-20,70 10,70 30,92', 26, 'pink', ink=5)
           + dot(-52, 2, 25, 'pink', ink=6)
           + line('M-80,-4H-24', 10, 'teal')
           + piece(box(-74, -22, 46, 32, 13), 'teal', ink=6, shade=3)
           + dots([(-60, -6), (-44, -6)], 5, '#FFFFFF')
           + dots([(-59, -5), (-43, -5)], 2.5),
           (-124, -110, 170, 220))


# A pearl that sings in its shell, and snails that listen.
def snail(x, color):
    return at(x, 40,
              piece('M-40,22C-44,8 -20,6 0,8C20,8 24,-18 34,-26C48,-26 50,-4 44,10C40,22 20,24 -40,22z', 'cream', ink=5,
                    shade=4)
              + piece(oval(-8, -8, 26), color, ink=6, shade=7,
                      over=line('M8,-2C2,12 -24,8 -20,-10C-16,-22 2,-18 0,-6', 5, shade(color)))
              + line('M34,-28L30,-44M42,-28L46,-44', 5)
              + dots([(30, -46), (46, -46)], 4.5))


shell = ''.join(line(f'M0,30L{x},{y}', 5, shade('pink')) for x,
                y in ((-76, -24), (-44, -54), (0, -66), (44, -54), (76, -24)))
bury('pearl-soprano',
           hollow('M-240,14C-244,-70 -130,-136 20,-136C150,-136 240,-80 236,14C232,86 120,88 0,88C-120,88 -236,86 -240,14z',
                                         fill('M120,-140L196,70H12z', '#FFE08A', 0.2)
                                         + dot(104, 60, 92, '#FFE08A', opacity=0.1))
           + at(104, 4,
                piece('M0,34C-60,30 -104,-2 -96,-36C-84,-48 -80,-64 -56,-66C-44,-84 -20,-86 0,-84C20,-86 44,-84 56,-66C80,-64 84,-48 96,-36C104,-2 60,30 0,34z',
                      'pink', ink=7, shade=8, over=shell)
                + dot(0, -2, 32, 'white', ink=6)
                + line('M-18,-10q6,-7 12,0M6,-10q6,-7 12,0', 5)
                + piece(oval(0, 12, 8, 10), 'red', ink=5, shade=1)
                + piece('M-94,24C-60,40 60,40 94,24C90,60 50,74 0,74C-50,74 -90,60 -94,24z', 'pink', ink=7, shade=10))
           + snail(-70, 'teal') + snail(-160, 'orange')
           + ''.join(line(f'M{x},{y}v-30l18,-6v28', 6, 'yellow')
                     + dots([(x - 5, y + 1), (x + 13, y - 7)], 8, 'yellow') for x,
                     y in ((-30, -56), (-96, -36), (-148, -60))),
           (-250, -146, 500, 242))

# A skeleton whose bones are the keys of a xylophone.
bones = ''.join(line(f'M{x},{-h}V{h}', 20)
                + line(f'M{x},{-h}V{h}', 9, 'cream') for x,
                h in ((-66, 52), (-36, 48), (-6, 42), (24, 34), (54, 25), (82, 16)))
bury('fish-xylophone', at(0, 0, line('M-100,0H118', 17) + line('M-100,0H118', 7, 'cream') + bones
                                + piece('M112,0L156,-40Q144,0 156,40z', 'cream', ink=6, shade=6)
                                + piece('M-92,-44C-130,-50 -166,-20 -176,6C-160,34 -124,46 -92,40z', 'cream', ink=7,
                                        shade=9)
                                + dot(-128, -10, 9)
                                + line('M-170,10L-146,12', 6)
                                + line('M-30,-92L10,-46M64,-92L34,-40', 13)
                                + line('M-30,-92L10,-46M64,-92L34,-40', 5, 'wood')
                                + dot(12, -44, 12, 'red', ink=5)
                                + dot(32, -38, 12, 'blue', ink=5), -8),
           (-196, -116, 370, 192))

# The cellar of a sandcastle, where a crab is king.
bury('castle-cellar', hollow('M-132,92C-150,0 -120,-96 -10,-100C110,-104 150,-10 134,92z', glow(0, -20, 80))
           + piece('M-58,88V-34L-40,-48L-22,-34V-10H22V-34L40,-48L58,-34V88z', 'purple', ink=6, shade=9)
           + line('M-34,40C-70,40 -80,10 -64,-6M34,40C70,40 80,10 64,-6', 14)
           + line('M-34,40C-70,40 -80,10 -64,-6M34,40C70,40 80,10 64,-6', 5, 'red')
           + piece('M-76,4C-92,-14 -78,-34 -62,-32L-66,-18L-52,-20C-50,-2 -62,8 -76,4z', 'red', ink=5, shade=4)
           + piece('M76,4C92,-14 78,-34 62,-32L66,-18L52,-20C50,-2 62,8 76,4z', 'red', ink=5, shade=4)
           + line('M-14,20V2M14,20V2', 6)
           + eyes(0, 0, 28, 9, (0, 2))
           + piece('M-44,40C-44,8 44,8 44,40C44,72 -44,72 -44,40z', 'red', ink=6, shade=9,
                   over=line('M-12,44q12,8 24,0', 5))
           + piece('M-22,-14L-28,-40L-12,-28L0,-46L12,-28L28,-40L22,-14z', 'yellow', ink=5, shade=5),
           (-150, -106, 300, 204))


# An octopus with an ice cream in each arm.
def arm(x, y, bend, color):
    path = f'M{x * 0.32:.0f},30C{x * 0.6:.0f},{70 + bend} {x},{60 + bend} {x},{y}'
    return (tube(path, 20, 'purple', ink=6)
            + at(x, y, piece('M-15,-12H15L0,30z', 'wood', ink=5, shade=4)
                 + piece('M-20,-10C-24,-42 24,-42 20,-10z', color, ink=5, shade=5)))


bury('ice-octopus', arm(-190, 0, 34, 'pink')
           + arm(190, 4, 34, 'teal')
           + arm(-138, -40, 16, 'cream')
           + arm(138, -44, 16, 'pink')
           + arm(-92, 30, 40, 'teal')
           + arm(92, 34, 40, 'cream')
           + ''.join(tube(f'M{side * 30},40C{side * 34},84 {side * 6},96 {side * 10},70', 16, 'purple',
                          ink=6) for side in (-1, 1))
           + piece('M-66,40C-84,-20 -70,-110 0,-110C70,-110 84,-20 66,40C50,60 -50,60 -66,40z', 'purple', ink=8,
                   shade=14)
           + eyes(0, -22, 52, 14, (-4, -2))
           + line('M-14,14q14,-10 28,0', 6)
           + dots([(-24, -78), (6, -88), (30, -70)], 7, shade('purple')),
           (-222, -124, 444, 240))

bury('lost-shell',
     piece('M0,26C-34,20 -42,-8 -30,-22C-20,-34 20,-34 30,-22C42,-8 34,20 0,26z', 'pink', ink=6, shade=6,
           over=line('M0,26L-20,-24M0,26V-30M0,26L20,-24', 4, shade('pink'))), (-46, -38, 92, 72))
bury('lost-flipper', piece('M-16,-52C-20,-70 22,-70 18,-50L16,-20L44,44Q30,60 18,50Q4,64 -10,52Q-26,60 -36,46L-18,-18z', 'teal', ink=6, shade=7,
                           over=line('M-2,-10L-12,36M6,-10L20,34', 5, shade('teal'))), (-48, -76, 104, 142))

# A whale that sings bass.
bury('whale-bass',
     hollow('M-290,30C-300,-70 -180,-130 0,-130C190,-130 300,-70 290,30C284,118 150,124 0,124C-150,124 -284,118 -290,30z', glow(-196, -30, 70))
     + piece('M196,16C220,-20 232,-60 270,-66C266,-44 262,-34 254,-26C268,-22 280,-12 282,4C254,8 232,24 214,46z', 'blue', ink=7, shade=7)
     + piece('M-196,24C-200,-70 -110,-104 -20,-100C90,-96 160,-40 222,14C214,66 110,100 -20,100C-130,100 -192,80 -196,24z', 'blue', ink=8, shade=14,
             stripes=[('M-230,44Q-60,84 180,60L60,130H-230z', 'cream')], over=line('M-170,72Q-100,92 -30,92M-150,60Q-80,78 0,78', 5, '#E5BE98'))
     + line('M-192,30Q-130,52 -84,16', 7) + line('M-116,-16q13,10 26,0', 6)
     + piece('M-40,56C-10,54 26,74 20,106C-10,110 -36,90 -40,56z', 'blue', ink=6, shade=6)
     + piece('M-166,72L-196,54V96zM-166,72L-136,54V96z', 'red', ink=6, shade=4) + dot(-166, 74, 9, 'red', ink=5)
     + line('M-246,100V20M-266,102H-226', 8, 'steel') + piece('M-276,-12L-218,-26L-208,16L-266,30z', 'cream', ink=6, shade=4)
     + line('M-262,0L-226,-9M-258,12L-222,3', 4, '#8A7FA8'),
     (-300, -136, 600, 266))
bury('lost-spade', line('M0,-4V-56M-18,-58H18', 18) + line('M0,-4V-56M-18,-58H18', 8, 'yellow')
     + piece('M-28,-6H28V26C28,48 14,60 0,64C-14,60 -28,48 -28,26z', 'red', ink=6, shade=8), (-38, -74, 76, 146))
