"""Scenes and lost things in the soil of Lantern Street."""
from earth import *



# An underground train with moles.
def window(x, passenger):
    return (fill(box(x, -40, 62, 46, 10), '#FFE08A')
            + at(x + 28, 4, passenger, scale=0.62)
            + line(box(x, -40, 62, 46, 10), 6))


def rider(over='', color='rubber'):
    return (piece('M-34,10C-40,-40 -20,-54 0,-54C20,-54 40,-40 34,10z', color, ink=8, shade=4)
            + piece(oval(0, -22, 15, 11), 'cream', ink=0, rim=0, shade=0)
            + dot(0, -28, 7, 'pink') + dots([(-14, -36), (14, -36)], 4, '#FFFFFF') + over)


paper = piece('M-34,-14H34V12H-34z', 'cream', ink=7, shade=3)
hat = piece('M-30,-44H30V-52H18V-76H-18V-52H-30z', 'blue', ink=7, shade=4)
bury('mole-train',
           hollow('M-330,70V-20C-330,-100 -280,-104 -200,-104H220C300,-104 330,-90 330,-20V70z',
                        fill('M270,-10L340,-44V60L270,26z', '#FFE08A', 0.35))
           + line('M-330,72H330', 14, '#B4AACB') + ''.join(line(f'M{x},84v8', 16, 'wood') for x in range(-300, 320, 50))
           + ''.join(dot(x, 54, 17, 'steel', ink=6) + dot(x, 54, 5) for x in (-262, -208, -92, -38, 66, 118, 212, 252))
           + line('M-26,36H30', 12)
           + piece('M-296,-44Q-296,-74 -266,-74H-50Q-22,-74 -22,-44V46H-296z', 'teal', ink=7, shade=14,
                   stripes=[('M-320,14H0V26H-320z', 'cream')])
           + piece('M26,-44Q26,-74 56,-74H214C262,-74 286,-20 288,46H26z', 'teal', ink=7, shade=14,
                   stripes=[('M0,14H320V26H0z', 'cream')])
           + window(-278, rider(paper)) + window(-190, rider(hat)) + window(-102, rider())
           + window(46, rider(color='wood')) + window(130, rider(paper))
           + piece('M214,-44H238Q258,-20 262,4H214z', Tones('#FFF8B8', '#FFE08A', '#FFE08A'), ink=6, shade=0)
           + dot(276, 26, 9, 'yellow', ink=5),
           (-336, -108, 672, 204))


# An army of clay ducks. One looks the other way.
def duck(x, y, flip=False):
    return at(x, y,
              piece('M-40,-6C-46,34 -30,46 0,46C34,46 44,28 40,2C24,14 10,10 6,0H-14C-24,10 -34,8 -40,2z', 'rock',
                    ink=6, shade=9)
              + piece('M-12,12C-30,-4 -26,-48 4,-48C30,-48 36,-16 24,4C14,16 0,18 -12,12z', 'rock', ink=6, shade=7)
              + piece('M26,-32L50,-24L26,-14z', 'orange', ink=5, shade=3)
              + dot(10, -28, 4.5)
              + piece('M-20,-34C-20,-62 26,-62 30,-36z', 'rock', ink=5, shade=5)
              + piece(oval(4, -62, 8), 'rock', ink=5, shade=3), flip=flip)


bury('clay-ducks', hollow('M-250,78V-20C-250,-84 -210,-90 -160,-90H160C210,-90 250,-84 250,-20V78z')
           + duck(-190, 32) + duck(-95, 32) + duck(0, 32) + duck(95, 32, True) + duck(190, 32),
           (-256, -96, 512, 182))

# Noodles that grow as the roots of bamboo, and a bowl below them.
hang('lantern-street-bamboo', fill(f'M-16,0H16V{ROPE}H-16z', INK) + fill(f'M-10,0H10V{ROPE}H-10z', 'leaf') + fill(f'M3,0H10V{ROPE}H3z', shade('leaf'))
     + ''.join(line(f'M-12,{y}H12', 8) + line(f'M-8,{y + 8}H6', 4, rim('leaf')) for y in range(20, ROPE, 80)), 36)
noodles = ''.join(line(path, 14) + line(path, 6, 'yellow') for path in
                  ('M0,-100C-60,-70 -80,-40 -50,10', 'M0,-100C-30,-60 -40,-30 -22,10', 'M0,-100C10,-60 -6,-30 6,10',
                   'M0,-100C40,-70 50,-30 34,10', 'M0,-100C70,-80 84,-40 58,10'))
bury('noodle-roots', fill('M-16,-150H16V-104H-16z', INK)
           + fill('M-10,-152H10V-104H-10z', 'leaf')
           + noodles
           + piece(box(-20, -112, 40, 18, 8), 'leaf', ink=6)
           + line('M60,6L118,-92M76,12L138,-78', 13) + line('M60,6L118,-92M76,12L138,-78', 5, 'wood')
           + piece('M-92,4H92C92,50 56,76 34,78V90H-34V78C-56,76 -92,50 -92,4z', 'blue', ink=7, shade=11,
                   stripes=[('M-100,20H100V32H-100z', 'cream')]),
           (-104, -150, 254, 248))

# A worm that lives in a rubber boot.
bury('boot-house', piece('M-58,-92H26V0C30,24 96,16 104,62V84H-58z', 'green', ink=7, shade=11)
           + piece(box(-66, -104, 100, 24, 10), 'green', ink=6)
           + piece(box(-62, 74, 172, 20, 8), 'rubber', ink=6)
           + piece('M-36,76V32Q-36,12 -18,12Q0,12 0,32V76z', 'red', ink=6, shade=5)
           + dot(-8, 48, 4, 'yellow')
           + piece(oval(-16, -40, 20), Tones('#FFF8B8', '#FFE08A', '#FFE08A'), ink=6, shade=0)
           + line('M-16,-60V-20M-36,-40H4', 5)
           + piece(oval(60, 52, 13), Tones('#FFF8B8', '#FFE08A', '#FFE08A'), ink=5, shade=0)
           + piece(box(-10, -132, 22, 34, 4), 'rock', ink=6)
           + worm('M-40,-88C-44,-106 -34,-114 -38,-124', (-38, -128), 17),
           (-78, -146, 200, 250))

# A dragon asleep, in slippers.
bury('dragon-nap',
           hollow('M-260,24C-266,-70 -140,-110 0,-110C150,-110 266,-70 260,24C254,98 120,100 0,100C-120,100 -254,98 -260,24z')
           + ''.join(piece(f'M{x - 22},{y}L{x},{y - 50}L{x + 22},{y}z', 'yellow', ink=6, shade=5) for x,
                     y in ((-66, -18), (-16, -40), (42, -46), (98, -32)))
           + piece('M-120,84C-130,0 -70,-56 20,-58C130,-58 196,0 186,84z', 'leaf', ink=8, shade=13,
                   over=''.join(line(f'M{x},{y}q14,14 28,0', 5, shade('leaf')) for x,
                                y in ((-30, -20), (20, -26), (70, -14), (-6, 10), (46, 10), (100, 16))))
           + tube('M176,72C236,70 232,20 206,16', 22, 'leaf', ink=7)
           + piece('M206,28L184,6L218,-10z', 'yellow', ink=6, shade=4)
           + piece('M-214,66C-220,28 -186,14 -150,20C-134,-4 -92,2 -84,34C-76,70 -100,86 -130,86H-190C-204,86 -212,78 -214,66z',
                   'leaf', ink=7, shade=9)
           + line('M-138,40q10,9 20,0', 6)
           + dots([(-198, 50), (-184, 46)], 4.5)
           + piece('M-126,8L-112,-30L-98,8z', 'cream', ink=6, shade=4)
           + piece('M20,92C14,64 60,58 70,72H96V92z', 'pink', ink=6, shade=6)
           + dot(40, 66, 9, 'cream', ink=5)
           + piece('M110,92C104,64 150,58 160,72H186V92z', 'pink', ink=6, shade=6)
           + dot(130, 66, 9, 'cream', ink=5)
           + ''.join(dot(x, y, r, 'cream', opacity=0.7) for x, y,
                     r in ((-214, 22, 7), (-222, -2, 10), (-206, -30, 14))),
           (-266, -116, 532, 222))

# A mole that takes a bath in a tea cup.
bury('tea-bath',
     hollow('M-186,10C-190,-90 -110,-140 0,-140C110,-140 190,-90 186,10C182,104 100,120 0,120C-100,120 -182,104 -186,10z', glow(0, -60, 100))
     + ''.join(line(f'M{x},-60q-12,-14 0,-26t0,-26', 6, '#FFFFFF', 0.5) for x in (-78, 62, 88))
     + mole(-8, -14, piece('M-34,-46C-34,-74 34,-76 36,-46Q0,-62 -34,-46z', 'pink', ink=6, shade=4)
            + line('M-20,-34q6,-6 12,0M8,-34q6,-6 12,0', 5), scale=1.2)
     + tube('M-48,0C-66,-10 -76,-18 -90,-14', 15, 'rubber', ink=6) + tube('M36,0C56,-10 66,-18 80,-14', 15, 'rubber', ink=6)
     + line('M112,20C160,16 160,72 100,64', 24) + line('M112,20C160,16 160,72 100,64', 11, 'blue')
     + piece('M-120,-6H120C120,70 70,104 0,104C-70,104 -120,70 -120,-6z', 'white', ink=8, shade=14,
             stripes=[('M-140,22H140V44H-140z', 'blue')])
     + line('M-70,-4C-80,10 -84,24 -82,40', 4) + piece('M-100,40H-64V76H-100z', 'yellow', ink=5, shade=4) + dot(-82, 58, 7, 'leaf'),
     (-196, -146, 392, 272))

bury('lost-fan', piece('M0,34L-58,-14C-34,-48 34,-48 58,-14z', 'red', ink=6, shade=0, over=line('M0,34L-34,-38M0,34L-12,-46M0,34L12,-46M0,34L34,-38', 4, shade('red'))
                       + line('M-52,-18C-30,-44 30,-44 52,-18', 6, 'yellow')) + line('M0,34v10', 8), (-68, -52, 136, 106))
bury('lost-cup', line('M26,-10q24,2 4,24', 14) + line('M26,-10q24,2 4,24', 5, 'blue')
           + piece('M-32,-24H32C32,10 18,28 0,28C-18,28 -32,10 -32,-24z', 'white', ink=6, shade=6,
                   stripes=[('M-40,-8H40V2H-40z', 'blue')]),
           (-40, -32, 90, 66))
bury('lost-slipper', piece('M-56,22C-66,-20 -30,-40 2,-6Q30,8 58,6Q64,24 52,26H-50z', 'teal', ink=6, shade=6)
     + fill('M4,0Q30,12 56,10L50,18H8z', DARK.lit) + dot(-28, -20, 11, 'yellow', ink=5), (-74, -44, 148, 80))
