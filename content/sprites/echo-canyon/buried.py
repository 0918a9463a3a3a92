"""Scenes and lost things in the soil of Echo Canyon."""
from earth import *


# The fossil of a tank with a tail.
wheels = ''.join(dot(x, 44, 32, 'cream', ink=7)
                 + ring(x, 44, 17, 6, '#E5BE98')
                 + dot(x, 44, 6, '#E5BE98') for x in (-104, -32, 40, 112))
ribs = ''.join(line(f'M{x},-34C{x - 30},-20 {x - 26},6 {x - 8},14', 17)
               + line(f'M{x},-34C{x - 30},-20 {x - 26},6 {x - 8},14', 7, 'cream')
               for x in (-84, -44, -4, 36, 76))
spine = ''.join(at(x, y, piece(box(-14, -12, 28, 24, 9), 'cream', ink=6, shade=4), turn)
                for x, y,
                turn in ((-196, -2, -34), (-172, -18, -30), (-146, -32, -18), (-116, -40, -8), (-84, -44, 0),
                         (-52, -46, 0), (-20, -46, 0), (12, -46, 0),
                                   (44, -46, -4), (76, -52, -16), (102, -66, -34), (122, -86, -40), (144, -104, -30)))
bury('fossil-tank', ribs + spine + wheels
           + piece('M146,-140C150,-166 196,-168 206,-142L262,-134V-150H280V-96H262V-110L206,-106C190,-92 150,-96 146,-140z',
                   'cream', ink=7, shade=9)
           + dot(178, -136, 9, INK) + line('M212,-120H256', 5, '#E5BE98')
           + piece('M-24,-58C-40,-112 62,-112 50,-58z', 'cream', ink=7, shade=8,
                   over=line('M-4,-64V-90M16,-62V-96M34,-64V-88', 6, '#E5BE98')),
           (-224, -176, 516, 262))

# The dentures of a dinosaur in a glass of water.
teeth = ''.join(f'l9,{d}l9,{-d}' for d in (20, 26, 26, 26, 20))
bury('dinosaur-dentures', fill('M-66,-60H66L56,84Q0,96 -56,84z', '#8FE0F0', 0.75)
           + piece('M-46,-2C-50,-34 50,-34 46,-2'
                   + 'l-9,22l-9,-22l-9,26l-9,-26l-10,26l-10,-26l-9,26l-9,-26l-9,22l-9,-22z', 'white', ink=6,
                   stripes=[('M-60,-50H60V-8H-60z', 'pink')])
           + piece('M-46,52C-50,82 50,82 46,52'
                   + 'l-9,-22l-9,22l-9,-26l-9,26l-10,-26l-10,26l-9,-26l-9,26l-9,-22l-9,22z', 'white', ink=6,
                   stripes=[('M-60,56H60V100H-60z', 'pink')])
           + line('M-74,-88L-58,82Q0,96 58,82L74,-88', 7)
           + line('M-66,-58Q0,-48 66,-58', 5, '#FFFFFF', 0.8)
           + line('M50,-40L42,50', 7, '#FFFFFF', 0.5)
           + dots([(-30, -42), (22, -46)], 5, '#FFFFFF'),
           (-84, -98, 168, 196))

# A gopher in bed. Its helmet hangs on the bedpost.
bury('gopher-bed',
           hollow('M-170,10C-174,-70 -110,-96 -10,-92C110,-96 176,-70 170,10C166,78 90,82 0,82C-90,82 -166,78 -170,10z',
                        glow(112, -20, 62))
           + line('M112,58V8', 8)
           + piece('M88,10L100,-22H124L136,10z', 'yellow', ink=6, shade=5)
           + piece(box(78, 44, 68, 34, 6), 'wood', ink=6)
           + line('M-58,-66V-50', 6) + piece('M-92,-26C-92,-62 -26,-62 -26,-26L-16,-22H-100z', 'green', ink=6, shade=7)
           + piece(box(-142, -4, 18, 84, 8), 'wood', ink=6)
           + piece(box(46, 22, 18, 58, 8), 'wood', ink=6)
           + piece(box(-132, 40, 186, 22, 5), 'wood', ink=6)
           + piece(box(-124, 12, 62, 32, 14), 'white', ink=6)
           + piece('M-114,22C-116,-10 -70,-18 -56,4C-46,10 -44,24 -54,34H-106z', 'orange', ink=6, shade=7)
           + dot(-50, 16, 7, INK)
           + line('M-84,8q7,7 14,0', 5)
           + piece(box(-62, 28, 11, 13, 2), 'white', ink=4)
           + dot(-100, -4, 9, 'orange', ink=5)
           + piece('M-72,44C-60,14 10,2 50,30V52H-72z', 'blue', ink=6,
                   stripes=[('M-40,-10H-20V60H-40zM6,-10H26V60H6z', 'cream')]),
           (-180, -104, 360, 192))

# The root of a cactus drinks from a mug with a straw.
hang('echo-canyon-root', root(winding(14), 20, 'rock'), 70)
bury('cactus-straw', root('M0,-176C0,-150 -14,-140 -10,-110', 20, 'rock')
           + knot(0, -176, 'rock')
           + root('M-6,-150C30,-140 50,-150 72,-128', 10, 'rock')
           + root('M-8,-136C-40,-126 -60,-140 -80,-116', 10, 'rock')
           + line('M-10,-106L6,40', 21)
           + line('M-10,-106L6,40', 10, 'cream')
           + line('M-10,-106L6,40', 10, 'red', dash='12 12')
           + piece(box(-44, -30, 88, 124, 14), 'teal', ink=7, shade=10,
                   stripes=[('M-60,8Q0,-10 60,8V54Q0,72 -60,54z', 'cream')], over=dot(0, 30, 17, 'orange'))
           + piece(oval(0, -30, 44, 11), 'steel', ink=6, shade=3)
           + line('M-10,-106L0,-28', 21)
           + line('M-10,-106L0,-28', 10, 'cream')
           + line('M-10,-106L0,-28', 10, 'red', dash='12 12'),
           (-94, -200, 188, 304))

# A fossil shell with headphones.
bury('listening-shell',
           piece(oval(0, 0, 62), 'rock', ink=7, shade=12,
                 over=line('M52,26C30,60 -46,52 -44,0C-42,-40 28,-46 32,-4C34,26 -16,32 -16,4C-16,-10 6,-14 8,0', 9,
                           '#9E5560'))
           + line('M-56,-34C-40,-92 44,-92 58,-32', 20) + line('M-56,-34C-40,-92 44,-92 58,-32', 8, 'red')
           + piece(box(-76, -40, 26, 52, 11), 'red', ink=6) + piece(box(50, -40, 26, 52, 11), 'red', ink=6),
           (-90, -96, 180, 168))

# A snake with a baby's rattle.
bury('rattle-snake', tube('M84,56C140,60 150,10 122,-14', 20, 'leaf', ink=6)
     + piece(oval(0, 58, 112, 27), 'leaf', ink=7, shade=9, over=line('M-70,44l14,30M-30,38l10,44M30,38l-10,44M70,44l-14,30', 8, 'yellow'))
     + piece(oval(0, 26, 86, 25), 'leaf', ink=7, shade=9, over=line('M-50,10l12,30M-14,4l4,44M26,4l-6,44M58,12l-12,30', 8, 'yellow'))
     + piece(oval(0, -4, 62, 23), 'leaf', ink=7, shade=8, over=line('M-30,-20l8,34M8,-24l-2,44M40,-16l-10,30', 8, 'yellow'))
     + piece('M-52,-34C-56,-66 40,-72 48,-38C50,-18 -46,-12 -52,-34z', 'leaf', ink=7, shade=7)
     + shut_eyes(-14, -42, 34) + dot(-44, -28, 13, 'pink', ink=5) + ring(-58, -24, 9, 11) + ring(-58, -24, 9, 5, 'cream')
     + line('M122,-14L114,-36', 16) + line('M122,-14L114,-36', 7, 'cream')
     + piece(oval(106, -58, 25), 'red', ink=6, shade=6, stripes=[('M70,-66H140V-50H70z', 'cream')]),
     (-128, -94, 290, 188))

# A lava lamp with a plug.
bury('lava-lamp', glow(0, -20, 130)
           + piece('M-46,-112H46L84,66H-84z', Tones('#FFB0D8', '#B8459A', '#8A2F86'), ink=7, shade=10,
                   over=fill('M-84,70C-60,20 -30,44 0,40C30,36 56,16 84,70z'
                             + oval(-16, -8, 24, 28)
                             + oval(26, -50, 17, 21)
                             + oval(-14, -84, 10, 12), 'orange')
                   + fill(oval(-20, -16, 10, 12) + oval(22, -56, 7, 9), 'yellow'))
           + piece('M-50,-108L-36,-146H36L50,-108z', 'steel', ink=7, shade=7)
           + piece('M-88,62H88L60,104L92,146H-92L-60,104z', 'steel', ink=7, shade=10)
           + line('M92,138C130,150 140,120 176,132', 9)
           + piece('M174,118h26v8h12v12h-12v8h-26z', 'cream', ink=5, shade=4),
           (-134, -154, 352, 308))

bury('lost-bone',
           piece('M-34,-6C-38,-22 -60,-16 -52,0C-60,16 -38,22 -34,6H34C38,22 60,16 52,0C60,-16 38,-22 34,-6z', 'cream',
                 ink=6, shade=5),
           (-64, -28, 128, 56))
bury('lost-horseshoe', line('M-20,26C-44,-34 44,-34 20,26', 24) + line('M-20,26C-44,-34 44,-34 20,26', 13, 'steel')
     + dots([(-25, 8), (-19, -12), (0, -20), (19, -12), (25, 8)], 3), (-46, -36, 92, 76))
bury('lost-hat', piece('M-34,4C-34,-40 -16,-44 0,-32C16,-44 34,-40 34,4z', 'wood', ink=6, shade=6, stripes=[('M-50,-10H50V-1H-50z', 'red')])
     + piece('M-70,-10C-50,8 50,8 70,-10C66,18 40,24 0,24C-40,24 -66,18 -70,-10z', 'wood', ink=6, shade=6), (-78, -48, 156, 80))
