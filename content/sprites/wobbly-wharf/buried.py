"""Scenes and lost things in the soil of Wobbly Wharf."""
from earth import *


# A post of the pier, in a rubber boot.
hang('wobbly-wharf-post', fill(f'M-28,0H28V{ROPE}H-28z', INK) + fill(f'M-21,0H21V{ROPE}H-21z', 'wood') + fill(f'M8,0H21V{ROPE}H8z', shade('wood'))
     + ''.join(line(f'M-6,{y}v50M4,{y + 80}v50M-14,{y + 60}v40', 4, '#944D38') for y in range(10, ROPE - 140, 150)), 60)
bury('post-boot', fill('M-28,-90H28V0H-28z', INK)
           + fill('M-21,-92H21V0H-21z', 'wood')
           + fill('M8,-92H21V0H8z', shade('wood'))
           + piece('M-36,-50H36V22C40,36 84,32 90,62V78H-36z', 'yellow', ink=7, shade=9,
                   over=fill('M-50,64H100V90H-50z', 'orange')
                   + line('M-22,-26V20', 6, rim('yellow')))
           + piece(box(-42, -62, 84, 20, 8), 'yellow', ink=6),
           (-50, -90, 150, 176))

# A chain with the plug of the harbour.
hang('wobbly-wharf-chain', ''.join(ring(0, y, 11, 13) + ring(0, y, 11, 6, 'steel') for y in range(0, ROPE + 48, 48))
     + ''.join(line(f'M0,{y - 9}V{y + 9}', 15) + line(f'M0,{y - 9}V{y + 9}', 7, 'steel') for y in range(24, ROPE, 48)), 40)
bury('harbour-plug', piece('M-130,34H130V56H-130z', 'steel', ink=6, shade=5)
           + piece('M-100,52H100L80,76H-80z', 'steel', ink=6, shade=5)
           + ring(0, -42, 15, 17) + ring(0, -42, 15, 8, 'steel')
           + piece('M-66,8C-60,-30 60,-30 66,8z', 'rubber', ink=7, shade=8)
           + piece('M-84,6H84L72,40H-72z', 'rubber', ink=7, shade=9)
           + ''.join(line(f'M{x},92v{y}', 7, '#8FE0F0') for x, y in ((-30, 10), (6, 22), (40, 8))),
           (-140, -72, 280, 200))


# An eel with a lamp.
bury('eel-lamp', tube('M-80,0C-30,44 0,-44 50,0C100,44 130,-40 176,-8', 40, 'teal', ink=7)
     + line('M-60,-6l16,18M-24,6l18,-14M14,-22l14,16M62,-8l14,20M102,10l18,-14', 5, rim('teal'))
     + line('M176,-8C214,10 214,50 186,60', 11) + line('M176,-8C214,10 214,50 186,60', 4, 'cream')
     + piece('M188,46L160,50V74L188,78z', 'cream', ink=5, shade=4) + line('M158,56H144M158,68H144', 7)
     + dot(-168, -6, 76, '#FFE08A', opacity=0.3) + dot(-168, -6, 50, '#FFE08A', opacity=0.4)
     + piece('M-128,-20C-116,-52 -56,-46 -50,-8C-50,30 -110,36 -128,12z', 'teal', ink=7, shade=9)
     + eye(-92, -18, 9, (-2, 1)) + line('M-104,-40L-82,-32', 6)
     + piece(box(-146, -18, 26, 28, 6), 'steel', ink=6, shade=4)
     + piece('M-144,-24C-158,-40 -206,-32 -204,-4C-206,24 -158,32 -144,16z', 'yellow', ink=6, shade=6) + line('M-150,-8l-12,-6l-2,12l-12,-6', 4, 'orange'),
     (-250, -88, 470, 172))


# Fish in bed.
def sleeper(x, color, over=''):
    return at(x, 0, piece('M-24,20C-30,-20 -16,-44 0,-44C16,-44 30,-20 24,20z', color, ink=6, shade=6)
              + line('M-15,-14q5,5 10,0M5,-14q5,5 10,0', 4.5)
              + line('M-4,2h8', 5) + over)


bury('sardine-beds', piece(box(-140, -56, 280, 122, 30), 'steel', ink=8, shade=10)
           + fill(box(-124, -44, 248, 96, 20), '#5B4A8A')
           + piece(box(-118, -40, 236, 34, 12), 'white', ink=5)
           + sleeper(-84, 'blue')
           + sleeper(-28, 'teal', piece('M-24,-26C-16,-56 12,-58 22,-28z', 'red', ink=5)
                     + line('M10,-48L34,-40', 9)
                     + line('M10,-48L34,-40', 3, 'red')
                     + dot(38, -36, 7, 'cream', ink=4))
           + sleeper(28, 'blue', line('M-22,-16H22', 13) + line('M-20,-16H20', 7, 'pink')) + sleeper(84, 'blue')
           + piece('M-124,2Q-62,-8 0,2T124,2V46Q124,54 110,54H-110Q-124,54 -124,46z', 'red', ink=6, shade=7,
                   stripes=[('M-140,18H140V32H-140z', 'cream')])
           + piece('M140,-46C190,-60 196,-10 160,-12C150,-14 150,-28 160,-28', 'steel', ink=7, shade=4),
           (-150, -70, 346, 142))

# A crab that reads in an armchair, inside a barrel.
bury('crab-home', piece('M-160,-70H130Q178,0 130,76H-160Q-190,0 -160,-70z', 'wood', ink=8, shade=10)
           + fill('M-146,-52H122Q158,0 122,58H-146Q-170,0 -146,-52z', '#4A2B58')
           + glow(96, -16, 56) + line('M96,56V-10', 7) + piece('M72,-10L84,-40H108L120,-10z', 'yellow', ink=6, shade=5)
           + piece('M-90,-30C-90,-58 10,-58 10,-30V30H-90z', 'purple', ink=6, shade=8)
           + piece(box(-104, -6, 26, 62, 11), 'purple', ink=6)
           + piece(box(-2, -6, 26, 62, 11), 'purple', ink=6)
           + line('M-58,-14V-34M-26,-14V-34', 7) + eye(-58, -36, 8, (2, 2)) + eye(-26, -36, 8, (2, 2))
           + piece('M-80,14C-80,-24 -4,-24 -4,14C-4,40 -80,40 -80,14z', 'red', ink=6, shade=8)
           + piece('M-34,2L18,-8V26L-34,38z', 'cream', ink=5, shade=3) + line('M-24,12L8,6M-24,22L8,16', 4, '#8A7FA8')
           + line('M-130,-70Q-150,0 -130,76M120,-70Q150,0 120,76', 9, 'steel'),
           (-190, -82, 360, 170))

# A ship in a bottle, with its anchor.
bury('bottle-ship',
           at(0, 0, line('M150,0C190,6 196,60 190,92', 10) + line('M150,0C190,6 196,60 190,92', 4, 'cream')
                             + piece('M-120,-52H62C86,-52 92,-20 120,-20H160V20H120C92,20 86,52 62,52H-120Q-140,52 -140,32V-32Q-140,-52 -120,-52z',
                                     Tones('#D8FFF0', '#6FB8A4', '#4E9A90'), ink=7, shade=9)
                             + line('M-34,10V-38', 6)
                             + piece('M-28,-36L20,2H-28z', 'cream', ink=5, shade=3)
                             + piece('M-40,-30V2H-74z', 'cream', ink=5, shade=3)
                             + piece('M-92,10H36L18,36H-74z', 'red', ink=6, shade=5)
                             + line('M-118,-34H30', 6, '#FFFFFF', 0.6)
                             + line('M190,84V132M166,112Q190,150 214,112M176,96H204', 16)
                             + line('M190,84V132M166,112Q190,150 214,112M176,96H204', 6, 'steel'), -4),
           (-152, -70, 386, 226))

bury('lost-submarine', line('M-20,-90V-136H18', 18)
           + line('M-20,-90V-136H18', 7, 'red')
           + piece('M-60,-40L-50,-96H34L46,-40z', 'red', ink=7, shade=8)
           + piece('M-176,0L-214,-44V44z', 'blue', ink=7, shade=8) + dot(-190, 0, 12, 'steel', ink=6)
           + piece('M-180,0C-176,-50 -90,-60 10,-60C120,-60 190,-40 190,0C190,40 120,62 10,62C-90,62 -176,50 -180,0z',
                   'red', ink=8, shade=16, stripes=[('M-300,20H300V34H-300z', 'cream')])
           + ''.join(dot(x, -4, 27, 'steel', ink=6) + dot(x, -4, 18, '#5B4A8A') for x in (-86, -12, 62))
           + eyes(-12, -6, 17, 7, (2, 2))
           + at(62, -4, piece('M-14,12V-10H14V12z', 'cream', ink=4, shade=2) + line('M-8,-4L0,4L8,-6', 3, 'red'))
           + dot(148, -6, 14, '#FFE08A', ink=6),
           (-222, -150, 420, 220))

bury('lost-hook', line('M0,-34V14Q0,34 -16,34Q-30,34 -28,18', 16)
           + line('M0,-34V14Q0,34 -16,34Q-30,34 -28,18', 6, 'steel')
           + ring(0, -40, 7, 11)
           + ring(0, -40, 7, 4, 'steel'), (-44, -58, 64, 106))
bury('lost-fishbone',
           at(0, 0, line('M-24,0H40M-10,-16V16M6,-13V13M22,-9V9', 12)
              + line('M-24,0H40M-10,-16V16M6,-13V13M22,-9V9', 4, 'cream')
                               + piece('M-24,-17C-44,-16 -56,-6 -60,4C-50,16 -40,18 -24,17z', 'cream', ink=5, shade=4)
                               + piece('M38,0L58,-16V16z', 'cream', ink=5, shade=3)
                               + dot(-38, -3, 4)),
                               (-66, -26, 132, 52))
bury('lost-anchor', line('M0,-34V50M-22,-20H22M-44,20C-38,46 -20,52 0,52C20,52 38,46 44,20', 19)
     + line('M0,-34V50M-22,-20H22M-44,20C-38,46 -20,52 0,52C20,52 38,46 44,20', 8, 'steel')
     + ring(0, -46, 10, 14) + ring(0, -46, 10, 5, 'steel'), (-58, -68, 116, 134))
