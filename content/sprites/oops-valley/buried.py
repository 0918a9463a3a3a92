"""Scenes and lost things in the soil of Oops Valley."""
from earth import *



def cup(x, y, color='cream'):
    return (line(f'M{x + 12},{y - 13}q12,2 0,10', 5)
            + piece(f'M{x - 13},{y - 18}h26q0,18 -13,18q-13,0 -13,-18z', color, ink=5, shade=4))


pot = (line('M-30,-30C-58,-34 -58,2 -26,-4', 16) + line('M-30,-30C-58,-34 -58,2 -26,-4', 6, 'red')
       + piece('M24,-16C44,-16 40,-40 58,-44L64,-36C52,-26 52,0 24,0z', 'red', ink=6)
       + piece('M-34,-20C-34,-48 34,-48 34,-20C34,0 24,6 0,6C-24,6 -34,0 -34,-20z', 'red', ink=6, shade=9,
               stripes=[('M-60,-24H60V-12H-60z', 'cream')])
       + piece('M-18,-40Q0,-54 18,-40z', 'yellow', ink=6) + dot(0, -52, 6, 'yellow', ink=5))
bury('worm-tea',
           hollow('M-196,20C-196,-60 -120,-112 0,-112C120,-112 200,-66 196,20C194,84 110,98 0,98C-110,98 -196,90 -196,20z',
                        glow(0, -64, 84))
           + line('M0,-112V-86', 5) + piece('M-22,-70Q0,-104 22,-70z', 'yellow', ink=6, shade=3)
           + worm('M-150,92C-166,40 -100,50 -106,4C-108,-10 -106,-20 -98,-28', (-96, -30))
           + piece('M-122,-44H-74V-50H-84V-76H-112V-50H-122z', 'purple', ink=5, shade=3)
           + worm('M156,92C170,50 112,50 112,10C112,-4 108,-14 98,-20', (96, -22), look=(-1.5, 1))
           + line('M-40,92L-26,40M40,92L26,40', 8)
           + at(0, 28, pot) + cup(-52, 34) + cup(64, 34)
           + piece('M-84,34H84L92,60Q80,70 69,60Q58,70 46,60Q34,70 23,60Q12,70 0,60Q-12,70 -23,60Q-34,70 -46,60Q-58,70 -69,60'
                   'Q-80,70 -92,60z', 'cream', ink=6),
           (-210, -124, 420, 236))

bury('spoon-bone',
           at(0, 0,
              piece('M-70,-7C-72,-26 -98,-20 -92,0C-98,20 -72,26 -70,7L36,6C50,32 108,30 108,0C108,-30 50,-32 36,-6z',
                                        'cream', ink=6, shade=6)
                                        + piece(oval(74, -2, 24, 15), Tones('#E5BE98', '#FFF0D3', '#FFF0D3'), ink=0),
                                        -24),
           (-120, -80, 240, 160))

bury('sleeping-bomb',
           hollow('M-150,10C-150,-60 -90,-84 0,-84C90,-84 150,-60 150,10C150,70 90,78 0,78C-90,78 -150,70 -150,10z')
           + piece(box(-134, 16, 96, 46, 20), 'white', ink=6)
           + piece('M-96,-2C-96,-40 -60,-56 -22,-56C30,-56 60,-30 84,-4L122,-34V50L84,30C60,56 -10,62 -40,58C-76,54 -96,32 -96,-2z',
                   'steel', ink=7, shade=12)
           + line('M-76,4q12,10 24,0M-76,-14l20,4', 6)
           + piece('M-92,-22C-90,-60 -50,-76 -18,-60C-20,-50 -22,-40 -26,-32C-50,-40 -74,-36 -92,-22z', 'blue', ink=6,
                   shade=5)
           + piece('M-88,-40C-112,-50 -124,-30 -126,-10L-114,-8C-110,-24 -104,-30 -92,-24z', 'blue', ink=5)
           + dot(-120, -2, 10, 'cream', ink=5)
           + piece('M-34,10C0,-12 60,-8 106,14C112,40 106,66 100,68H-40C-46,50 -44,26 -34,10z', 'pink', ink=6,
                   stripes=[('M-60,30H140V42H-60zM-60,54H140V66H-60z', 'cream')]),
           (-160, -94, 320, 184))

# Roots that knit a scarf.
stitches = ''.join(f'M-20,{y}l10,8l10,-8l10,8l10,-8' for y in range(8, 140, 16))
hang('oops-valley-root', root(winding(14)), 76)
bury('knitting-roots', root('M-2,-330C-4,-240 -50,-190 -74,-134C-84,-104 -70,-60 -44,-44', 20)
           + root('M2,-330C4,-240 60,-190 82,-140C94,-104 78,-62 48,-44', 20)
           + root('M-42,-204C-70,-190 -96,-214 -124,-196', 11) + root('M46,-212C80,-200 96,-226 124,-214', 11)
           + knot(0, -306, radius=26)
           + cel('M-28,0H28V142L18,152L10,142L0,152L-10,142L-18,152L-28,142z', 'yellow', ink=6, rim=0, shade=0,
                 stripes=[(f'M-40,{y}H40V{y + 24}H-40z', 'red') for y in range(22, 140, 48)],
                 over=line(stitches, 3, '#DB522B', 0.5))
           + line('M-84,-76L34,6M84,-76L-34,6', 13) + line('M-84,-76L34,6M84,-76L-34,6', 4, 'steel')
           + dot(-84, -76, 8, 'red', ink=5) + dot(84, -76, 8, 'red', ink=5)
           + line('M24,2C80,20 56,80 88,110', 8) + line('M24,2C80,20 56,80 88,110', 3, 'yellow')
           + dot(98, 122, 30, 'yellow', ink=6)
           + line('M78,110q20,-12 42,2M74,126q24,-10 50,2M82,140q16,-6 34,0', 4, 'orange'),
           (-140, -330, 280, 500))

# A tank with cobwebs and a medal, which has won a game of hide and seek.
web = line('M-104,-62L-170,-8M-104,-62L-150,-24M-158,-18q10,2 8,14M-140,-32q14,4 12,18', 3, '#FFFFFF', 0.7)
bury('hidden-tank', piece('M-150,58C-176,58 -176,4 -150,4H130C160,4 160,58 130,58z', 'rubber', ink=8, shade=10)
           + ''.join(dot(x, 32, 19, 'rock', ink=6) + dot(x, 32, 6) for x in (-132, -78, -22, 34, 88, 126)[:5])
           + tube('M70,-66L172,-92', 24, 'leaf', ink=7) + piece(box(160, -114, 26, 42, 8), 'leaf', ink=7)
           + piece('M-160,8L-140,-38H112L150,8z', 'leaf', ink=8, shade=12)
           + piece('M-90,-38C-90,-104 84,-104 84,-38z', 'leaf', ink=8, shade=12,
                   over=line('M-40,-84q20,-10 40,-2', 6, '#E9F98F'))
           + glow(118, -16, 40) + lamp(118, -16, 17, 'leaf', 6)
           + web
           + piece('M-48,-84C-56,-116 8,-116 0,-84z', 'red', ink=6, over=dots([(-36, -98), (-16, -100)], 5, 'cream'))
           + piece(box(-32, -86, 16, 22, 5), 'cream', ink=6)
           + line('M-8,-34L4,-10L18,-34', 9, 'red') + dot(4, -2, 15, 'yellow', ink=5) + fill(star(4, -2, 9), 'orange'),
           (-190, -130, 390, 206))

# A lost sock with a worm.
bury('lost-sock',
           piece('M-30,-74H24V0C24,14 70,16 74,44C76,66 54,72 30,70C-4,68 -30,52 -30,20z', 'teal', ink=7, shade=8,
                              stripes=[('M-50,-50H50V-34H-50zM-50,-18H50V-2H-50z', 'yellow')])
           + piece(box(-36, -86, 66, 22, 9), 'cream', ink=6)
           + worm('M52,46C62,30 84,34 90,14', (92, 10), 13),
           (-50, -100, 170, 186))

# A very old worm with glasses.
bury('old-worm',
           tube('M-270,40C-220,70 -190,20 -140,10C-80,-4 -60,60 0,56C60,52 70,-10 130,-6C190,0 190,44 236,30', 62,
                'pink', ink=7)
           + line('M-150,-14q-8,26 2,48M-84,8q-16,18 -10,44M-4,30q-6,26 4,50M66,2q8,26 30,38M132,-30q-10,24 0,48', 6,
                  shade('pink'))
           + dot(250, 14, 44, 'pink', ink=7) + fill(oval(250, 8, 36, 32), 'pink')
           + ring(236, 12, 15, 6)
           + ring(272, 12, 15, 6)
           + line('M251,12h6M230,14q6,6 12,0M266,14q6,6 12,0M244,38q10,7 20,0', 5)
           + dot(240, -46, 18, 'white', ink=6)
           + piece('M206,-6C200,-50 296,-54 294,-4C276,-22 226,-24 206,-6z', 'white', ink=6, shade=5),
           (-310, -80, 620, 180))

# The tunnel that leads down to the worms.
hang('worm-tunnel', line(winding(20), 30, DARK.shade) + line(winding(20), 24, DARK.lit), 70)

# A worm whose parachute has opened too late.
ropes = ''.join(line(f'M{x},-36L{x * 0.12:.0f},48', 4, 'cream') for x in (-92, -46, 0, 46, 92))
bury('late-parachute',
     hollow('M-130,0C-140,-100 -70,-130 0,-130C70,-130 140,-100 130,0C126,90 80,124 0,124C-80,124 -126,90 -130,0z')
     + ropes + worm('M-14,104C-34,92 10,88 2,62C0,56 -2,50 0,44', (0, 42), 18)
     + piece('M-18,30C-20,12 20,12 20,30z', 'yellow', ink=5, shade=3) + line('M-16,32H18', 5)
     + piece('M-104,-34C-100,-124 100,-124 104,-34Q86,-50 62,-34Q46,-50 22,-34Q0,-50 -22,-34Q-46,-50 -62,-34Q-86,-50 -104,-34z', 'red',
             ink=7, shade=9, stripes=[('M-62,-30Q-60,-90 0,-110Q-26,-80 -22,-30zM62,-30Q60,-90 0,-110Q26,-80 22,-30z', 'cream')])
     + piece('M34,60L84,46L92,84L42,98z', 'cream', ink=5, shade=3) + line('M48,68L76,60M50,78L80,70', 4, '#8A7FA8'),
     (-140, -136, 280, 266))

bury('lost-fork', line('M0,54V0', 18) + line('M-18,-44V-20Q-18,0 0,0Q18,0 18,-20V-40M0,-46V0', 17)
     + line('M0,54V0', 8, 'steel') + line('M-18,-44V-20Q-18,0 0,0Q18,0 18,-20V-40M0,-46V0', 6, 'steel'), (-32, -60, 64, 128))
