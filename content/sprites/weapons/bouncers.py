"""Weapons that bounce, and grenades."""
from weapon import *

# Squeaky Bone: a rubber bone with the marks of teeth.
bone = ('M-36,14C-54,18 -60,-2 -48,-8C-58,-24 -36,-34 -28,-18L28,-18C36,-34 58,-24 48,-8C60,-2 54,18 36,14'
        'C28,26 30,24 20,14L8,15L0,6L-10,15L-20,14C-30,24 -28,26 -36,14z')
weapon('SillyBalls', piece(bone, 'orange', shade=12) + line('M-30,-8H10', 6, rim('orange')), -36, 1.06,
       before=line('M40,38q10,2 14,-8M48,50q16,0 20,-16', 6, 'yellow'))

# Flying Onion: an onion with goggles, and peel behind it.
peel = (piece('M-30,-20C-50,-26 -60,-14 -72,-18C-66,-4 -54,0 -40,-2z', 'cream', ink=6, shade=4)
        + piece('M-32,14C-48,12 -58,24 -68,20C-64,34 -46,36 -32,28z', 'cream', ink=6, shade=4))
weapon('BouncingBomb',
       peel
       + piece('M0,-44C8,-44 8,-36 12,-32C40,-28 52,-8 48,14C44,38 22,46 4,46C-18,46 -38,34 -40,10'
               'C-42,-12 -26,-28 -10,-32C-8,-38 -6,-44 0,-44z',
               'purple', shade=12,
               over=line('M-12,-30C-30,0 -20,30 -8,46M14,-30C20,0 18,30 10,46', 4, shade('purple')))
       + piece('M-2,-42C-14,-52 -10,-62 -6,-64L0,-52L10,-66C18,-60 12,-48 4,-42z', 'green', ink=6, shade=4)
       + line('M-40,0H46', 15)
       + line('M-40,0H46', 5, 'wood')
       + dot(2, 2, 16, '#CDEBEF', ink=7)
       + dot(32, 2, 14, '#CDEBEF', ink=7)
       + line('M-6,-2L2,-8M26,-2L32,-7', 4, '#FFFFFF'),
       0)

# Treasure Hunt: a spade with a scarf.
spade = (outlined('M-16,-62H16L8,-42H-8z', 'wood', 9)
         + fill('M-7,-56H7L3,-48H-3z', INK)
         + line('M0,-42V-6', 18)
         + line('M0,-42V-6', 7, 'wood')
         + piece('M-32,-8Q-32,-14 -26,-14H26Q32,-14 32,-8V22C32,44 12,50 0,62C-12,50 -32,44 -32,22z', 'steel',
                 shade=12,
                 over=line('M0,-14V22', 5, shade('steel')) + line('M-22,-2V18', 5, '#FFFFFF')))
scarf = (piece('M-36,-24C-12,-14 12,-14 36,-24V-6C12,4 -12,4 -36,-6z', 'red', ink=6, shade=4)
         + piece('M32,-20L56,-32L50,-14L62,-4L34,-6z', 'red', ink=6, shade=4)
         + dots([(-20, -12), (0, -8), (20, -12)], 3.5, '#FFFFFF'))
weapon('MegaDigger', spade + scarf, 26, 0.92, shot=at(0, 0, spade + scarf, -90))

# Salad Bowl
weapon('Shredders',
       leaf(-34, -18, -70, 1.3)
       + leaf(-8, -24, -60, 1.4, 'green')
       + leaf(30, -16, -10, 1.2)
       + piece(oval(14, -28, 17), 'red', shade=6)
       + fill(star(14, -38, 9, 0.4), 'leaf')
       + piece(oval(-16, -18, 14), 'cream', ink=6, shade=4, over=ring(-16, -18, 9, 5, 'pink'))
       + piece('M-54,-8H54C52,28 30,48 0,48C-30,48 -52,28 -54,-8z', 'wood', shade=14,
               over=line('M-40,14Q0,26 40,14', 5, shade('wood'))),
       0, leaf=leaf(-20, 10, 0, 1.2),
       tomato=piece(oval(0, 0, 18), 'red', shade=6) + fill(star(0, -12, 10, 0.4), 'leaf'))

# Mad Meatball
weapon('Boulder',
       piece('M-46,6C-54,-20 -30,-44 -6,-42C16,-52 46,-34 48,-6C56,18 38,46 8,46C-18,54 -44,36 -46,6z', 'wood',
             shade=14)
       + dots([(-26, 26), (30, 20), (34, -6), (-30, -8)], 4, shade('wood'))
       + piece('M-36,-26C-20,-50 22,-50 38,-24C30,-14 26,-24 16,-20C12,-8 2,-12 -4,-20C-12,-12 -22,-14 -24,-22'
               'C-30,-18 -34,-20 -36,-26z',
               'red', ink=6, shade=5)
       + tube('M-14,-44C-24,-62 6,-62 2,-46C0,-34 20,-34 22,-50', 7, 'cream', ink=5)
       + eyes(2, 6, 30, 10, (2, 2))
       + brows(2, -6, 30, 5)
       + line('M-10,28Q2,20 16,28', 6),
       0)

# Jumpy Frog
frog = (piece('M-30,16C-56,14 -60,38 -44,46H-22z', 'green', shade=6)
        + piece('M30,16C56,14 60,38 44,46H22z', 'green', shade=6)
        + piece('M-40,4C-40,-22 40,-22 40,4C44,34 24,44 0,44C-24,44 -44,34 -40,4z', 'green', shade=10,
                over=fill(oval(0, 34, 26, 18), 'yellow'))
        + piece(oval(-20, -22, 15), 'green', ink=6, shade=0)
        + piece(oval(20, -22, 15), 'green', ink=6, shade=0)
        + dot(-20, -22, 8, '#FFFFFF', ink=4)
        + dot(20, -22, 8, '#FFFFFF', ink=4)
        + dots([(-18, -21), (22, -21)], 4)
        + line('M-26,4Q0,20 26,4', 6)
        + dots([(-28, 8), (28, 8)], 4, 'pink')
        + piece('M-22,36L-30,50H-8zM22,36L30,50H8z', 'green', ink=6, shade=3))
weapon('Bounsplode', frog, -6)

# Land Dolphin
weapon('InverseBouncer',
       piece('M-46,30C-60,22 -66,34 -64,42L-44,40L-36,58C-26,52 -30,38 -36,32z', 'blue', shade=5)
       + piece('M-44,34C-46,-10 -14,-42 20,-38C30,-36 36,-28 42,-22L62,-14C64,-6 52,-4 42,-6C30,2 -10,-4 -36,40z',
               'blue', shade=8,
               over=fill('M60,-16C40,-6 10,0 -34,44L-20,20C0,-6 30,-12 60,-16z', 'cream'))
       + piece('M-6,-34C-14,-54 -28,-56 -34,-54C-30,-44 -28,-34 -22,-24z', 'blue', ink=6, shade=4)
       + piece('M8,0C6,20 -6,28 -12,28C-14,16 -10,6 -4,0z', 'blue', ink=6, shade=4)
       + dot(30, -22, 5.5)
       + dot(31, -24, 2, '#FFFFFF')
       + line('M44,-8Q50,-6 56,-9', 4),
       0, 1.02,
       before=dot(40, 28, 7, 'teal', ink=5) + dot(20, 44, 5, 'teal', ink=5))

# Pinball
weapon('Rampage',
       piece(oval(0, 0, 48), 'steel', shade=14)
       + line('M-30,-18Q-22,-34 -4,-38', 9, '#FFFFFF')
       + piece(star(4, 4, 26), 'red', ink=6, rim=2, shade=4),
       12,
       before=line('M-64,30L-48,22M-66,6L-56,4M-52,52L-42,42', 7, 'yellow'))

# Heavy Unicorn
mane = piece('M-4,-50C-30,-50 -52,-30 -50,-4C-48,12 -56,20 -58,32C-42,34 -34,26 -30,18C-34,34 -42,44 -42,54'
             'C-20,54 -6,40 -4,24z',
             'pink', rim=3, shade=0,
             over= fill('M-4,-30C-24,-34 -36,-20 -34,-2C-32,16 -44,24 -50,34L-34,36C-20,20 -20,2 -18,-8z', 'yellow')
                  + fill('M-2,-18C-14,-18 -20,-8 -18,6C-16,26 -28,40 -34,56L-2,56z', 'teal')
                  + line('M-4,-30C-24,-34 -36,-20 -34,-2C-32,16 -44,24 -50,34M-2,-18C-14,-18 -20,-8 -18,6'
                         'C-16,26 -28,40 -34,56',
                         4))
weapon('Unicorn',
       mane
       + piece('M10,-38L36,-62L28,-28z', 'yellow', ink=6, rim=2, shade=0,
               over=line('M14,-46L28,-36M24,-54L34,-46', 4, shade('yellow')))
       + piece('M-8,-34V-56L10,-42z', 'white', ink=6, rim=0, shade=3)
       + piece('M-16,56C-8,40 -14,28 -16,10C-18,-18 -8,-38 12,-38C30,-38 36,-24 40,-10C44,0 58,8 58,20'
               'C58,32 46,38 34,34C26,32 22,28 16,28C18,38 22,48 26,56z',
               'white', shade=10,
               over=fill('M40,-4C62,2 66,36 40,40C32,34 36,24 40,20C44,12 40,4 40,-4z', rim('pink')))
       + dot(18, -8, 8)
       + dot(15, -11, 3, '#FFFFFF')
       + dot(48, 16, 3.5)
       + line('M34,27Q40,29 44,27', 4)
       + piece('M-6,-40C2,-50 20,-44 18,-28C10,-30 6,-22 -2,-20C-10,-24 -10,-34 -6,-40z', 'pink', ink=6, rim=2,
               shade=4),
       0)

# ---------- grenades ----------

# Shaken Soda
can = (piece('M-26,-36H26L30,-28V32L26,42H-26L-30,32V-28z', 'red', shade=0,
             over=fill('M-40,4C-10,-14 10,14 40,-4V14C10,30 -10,4 -40,22z', '#FFFFFF')
                  + fill('M14,-40H40V50H14z', shade('red'), 0.55)
                  + fill('M-40,-44H40V-28H-40zM-40,32H40V50H-40z', 'steel'))
       + line('M-30,-28H30M-30,32H30', 5)
       + line('M-26,4L-14,10L-24,18', 5))
weapon('Grenade', can, 18, 1.0,
       before=dot(14, -52, 11, '#FFFFFF', ink=6)
              + dot(34, -44, 13, '#FFFFFF', ink=6)
              + dot(24, -60, 8, '#FFFFFF', ink=6)
              + dot(25, -48, 9, '#FFFFFF'))

# Old Socks
sock = piece('M-20,-50H18V4C18,12 24,18 36,24C50,32 48,52 28,52H-2C-16,52 -22,42 -22,28z', 'purple', shade=10,
             stripes=[('M-30,-34H30V-22H-30zM-30,-10H30V2H-30z', 'cream'), ('M24,10L60,20V60H22z', 'green')])
weapon('Poison', sock + line('M-20,-38H18', 5), -6,
       before=at(-36, -6, line('M0,10q-9,-10 0,-20t0,-20', 7, 'green'))
              + at(44, -10, line('M0,10q-9,-10 0,-20t0,-20', 7, 'green')),
       shot=piece(oval(0, 0, 34), 'purple', shade=8, stripes=[('M-40,-20L40,0V12L-40,-8z', 'cream')])
            + piece('M-30,10C-34,-8 10,-16 30,0C36,20 -10,34 -30,10z', 'purple', ink=6, shade=5,
                    stripes=[('M-40,2L40,10V18L-40,12z', 'cream')]))

# Glow Worms: a jam jar full of lights.
weapon('Uranium',
       piece('M-30,-28C-42,-20 -42,-14 -42,-6V36Q-42,50 -28,50H28Q42,50 42,36V-6C42,-14 42,-20 30,-28z', '#BDEBD0',
             rim=0, shade=0,
             over=fill('M-44,20H44V60H-44z', '#8FD6B0')
                  + ''.join(dot(x, y, r + 7, rim('green'), opacity=0.6) + dot(x, y, r, 'yellow', ink=4)
                            for x, y, r in ((-20, 6, 7), (14, -4, 6), (22, 28, 8), (-8, 32, 6), (-24, 34, 5),
                                            (2, 14, 6)))
                  + line('M-32,-8V24', 7, '#FFFFFF'))
       + piece(box(-34, -48, 68, 22, 7), 'steel', shade=6),
       12,
       light=dot(0, 0, 22, rim('green'), opacity=0.55) + dot(0, 0, 11, 'yellow', ink=5))

# Bad Drummer: a drum.
drum = (line('M-48,-48L20,-6M48,-48L-20,-6', 18)
        + line('M-48,-48L20,-6M48,-48L-20,-6', 6, 'wood')
        + dots([(-48, -48), (48, -48)], 10)
        + dots([(-48, -48), (48, -48)], 6, 'cream'))
weapon('DubstepGrenade',
       drum
       + piece('M-46,-6V30C-46,56 46,56 46,30V-6z', 'teal', shade=8,
               over=line('M-46,4L-28,40L-10,12L8,44L26,10L46,38', 5, 'yellow'))
       + piece(oval(0, -6, 46, 17), 'cream', shade=4),
       0,
       shot=piece('M-46,-16V20C-46,46 46,46 46,20V-16z', 'teal', shade=8,
                  over=line('M-46,-6L-28,30L-10,2L8,34L26,0L46,28', 5, 'yellow'))
            + piece(oval(0, -16, 46, 17), 'cream', shade=4))

# Soda Machine
weapon('GrenadeLauncher',
       piece(box(-36, -56, 72, 112, 10), 'blue', shade=10)
       + outlined(box(-25, -44, 34, 56, 5), '#CDEBEF', 5)
       + ''.join(outlined(box(x, y, 12, 16, 3), c, 3.5)
                 for x, y, c in ((-22, -40, 'red'), (-6, -40, 'yellow'), (-22, -19, 'green'), (-6, -19, 'red')))
       + line('M-25,-20H9', 4)
       + dots([(22, -34), (22, -20)], 5, 'yellow')
       + line('M18,0H27', 5)
       + fill(box(-24, 26, 40, 20, 4), INK)
       + piece('M-26,22H18L24,36H-20z', 'steel', ink=5, rim=2, shade=3),
       8,
       shot=at(0, 0, inside('coin'), scale=0.7, origin=(50, 50)),
       fall=at(0, 0,
               piece(box(-36, -56, 72, 112, 10), 'blue', shade=10)
               + outlined(box(-25, -44, 34, 56, 5), '#CDEBEF', 5)
               + ''.join(outlined(box(x, y, 12, 16, 3), c, 3.5)
                         for x, y, c in ((-22, -40, 'red'), (-6, -40, 'yellow'), (-22, -19, 'green'),
                                         (-6, -19, 'red')))
               + fill(box(-24, 24, 40, 20, 4), INK)),
       can=can)

# Little Planet: a planet with moons.
ring_back = 'M-58,18C-70,6 -20,-22 20,-30C50,-34 62,-26 56,-16'
weapon('AtomShot',
       piece(oval(0, 0, 36), 'purple', shade=10,
             stripes=[('M-40,-14Q0,-4 40,-18V-8Q0,6 -40,-4z', 'pink'), ('M-40,12Q0,20 40,8V14Q0,28 -40,20z', 'pink')])
       + line('M-34,-8C-62,10 -64,24 -46,24C-10,24 58,-4 58,-18C58,-28 42,-26 32,-22', 17)
       + line('M-34,-8C-62,10 -64,24 -46,24C-10,24 58,-4 58,-18C58,-28 42,-26 32,-22', 7, 'yellow'),
       0,
       before=piece(oval(-38, -42, 12), 'teal', ink=6, shade=4) + piece(oval(42, 42, 9), 'cream', ink=6, shade=3),
       moon=piece(oval(0, 0, 16), 'teal', shade=5))
