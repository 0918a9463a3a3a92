"""What nobody has found yet below Echo Canyon."""
from earth import *

earth = Earth('#F58F3C', '#5A2372')

# Tanks are older than thought: this one had a tail.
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
earth.bury('fossil-tank', ribs + spine + wheels
           + piece('M146,-140C150,-166 196,-168 206,-142L262,-134V-150H280V-96H262V-110L206,-106C190,-92 150,-96 146,-140z',
                   'cream', ink=7, shade=9)
           + dot(178, -136, 9, INK) + line('M212,-120H256', 5, '#E5BE98')
           + piece('M-24,-58C-40,-112 62,-112 50,-58z', 'cream', ink=7, shade=8,
                   over=line('M-4,-64V-90M16,-62V-96M34,-64V-88', 6, '#E5BE98')),
           (-224, -176, 516, 262), 0.5)

# Something very large has put its teeth in water.
teeth = ''.join(f'l9,{d}l9,{-d}' for d in (20, 26, 26, 26, 20))
earth.bury('dinosaur-dentures', fill('M-66,-60H66L56,84Q0,96 -56,84z', '#8FE0F0', 0.75)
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
           (-84, -98, 168, 196), 0.35)

# A gopher takes off its helmet only here.
earth.bury('gopher-bed',
           earth.hollow('M-170,10C-174,-70 -110,-96 -10,-92C110,-96 176,-70 170,10C166,78 90,82 0,82C-90,82 -166,78 -170,10z',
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
           (-180, -104, 360, 192), 0.6)

# Where a cactus really gets its water.
earth.hang('echo-canyon-root',
           root('M-90,0C-70,-9 -50,-9 -30,0S10,9 30,0S70,-9 90,0S130,9 150,0S190,-9 210,0', 20, 'rock'), 120, 54)
earth.bury('cactus-straw', root('M0,-176C0,-150 -14,-140 -10,-110', 20, 'rock')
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
           (-94, -200, 188, 304), 0.45)

# It listens for the echo.
earth.bury('listening-shell',
           piece(oval(0, 0, 62), 'rock', ink=7, shade=12,
                 over=line('M52,26C30,60 -46,52 -44,0C-42,-40 28,-46 32,-4C34,26 -16,32 -16,4C-16,-10 6,-14 8,0', 9,
                           '#9E5560'))
           + line('M-56,-34C-40,-92 44,-92 58,-32', 20) + line('M-56,-34C-40,-92 44,-92 58,-32', 8, 'red')
           + piece(box(-76, -40, 26, 52, 11), 'red', ink=6) + piece(box(50, -40, 26, 52, 11), 'red', ink=6),
           (-90, -96, 180, 168), 0.4)


# A treasure, safe from thieves: each chest holds a smaller one, and the last a button.
def chest(x, y, size):
    return at(x, y,
              piece('M-60,-30L-70,-74C-40,-100 40,-100 70,-74L60,-30z', 'wood', ink=6 / size, shade=8,
                    stripes=[('M-12,-110H12V0H-12z', 'yellow')])
              + fill('M-60,-30H60V-6H-60z', '#33205F')
              + piece(box(-62, -12, 124, 60, 7), 'wood', ink=6 / size, shade=9,
                      stripes=[('M-50,-20H-34V60H-50zM34,-20H50V60H34z', 'yellow')]),
              scale=size)


earth.bury('chest-in-chest', chest(0, 20, 1.3)
           + chest(0, -16, 0.72)
           + chest(0, -36, 0.38)
           + dot(0, -52, 8, 'red', ink=4)
           + dots([(-2, -52), (3, -52)], 1.5, 'cream'),
           (-110, -120, 220, 212), 0.55)

# The fire inside of the earth, switched on since the beginning.
earth.bury('lava-lamp', glow(0, -20, 130)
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
           (-134, -154, 352, 308), 0.8, 0.3)

earth.tunnel('echo-canyon-tunnel')
earth.bury('lost-bone',
           piece('M-34,-6C-38,-22 -60,-16 -52,0C-60,16 -38,22 -34,6H34C38,22 60,16 52,0C60,-16 38,-22 34,-6z', 'cream',
                 ink=6, shade=5),
           (-64, -28, 128, 56), 0.35)
earth.bury('lost-cap', piece(cog(0, 0, 25, 14, 0.14), 'red', ink=5, shade=5)
           + dot(0, 0, 14, shade('red'))
           + fill(star(0, 0, 10), 'cream'), (-30, -30, 60, 60), 0.35)
