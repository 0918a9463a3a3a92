"""Weapons with rays, which hit what stands in their line."""
from weapon import *

# Sprinkler
jets = (line('M-20,-22C-34,-46 -52,-44 -60,-34M20,-22C34,-46 52,-44 60,-34', 17)
        + line('M-20,-22C-34,-46 -52,-44 -60,-34M20,-22C34,-46 52,-44 60,-34', 7, 'blue'))
sprinkler = (line('M-24,-18H24', 20)
             + line('M-24,-18H24', 8, 'yellow')
             + piece('M-12,-26H12V26H-12z', 'yellow', shade=0, aside=-6)
             + dot(0, -30, 11, 'yellow', ink=6)
             + piece(box(-32, 22, 64, 20, 8), 'yellow', shade=6))
weapon('SpinnerShot',
       jets
       + sprinkler
       + piece('M-56,50C-48,34 -40,40 -34,46C-16,36 16,36 34,46C40,40 48,34 56,50Q0,60 -56,50z', 'green', ink=6,
               shade=5),
       0, shot=sprinkler)

# Lighthouse
tower = (piece('M-22,-26H22L32,52H-32z', 'cream', shade=0, aside=-8,
               stripes=[('M-40,-12H40V8H-40zM-40,28H40V48H-40z', 'red')])
         + piece(box(-30, -34, 60, 12, 5), 'red', ink=6, shade=4)
         + outlined(box(-16, -54, 32, 22, 3), 'yellow', 6)
         + piece('M-22,-50L0,-68L22,-50z', 'red', ink=6, shade=4))
weapon('DeadZone', fill('M14,-44L70,-62V-22z', rim('yellow'), 0.9) + tower, 0, 0.94, shot=at(0, 0, tower, scale=0.9))

# Laser Pointer: the paw of a cat, and a red dot.
paw = (piece('M-24,-60H24V-8C40,4 38,34 20,40C8,46 -8,46 -20,40C-38,34 -40,4 -24,-8z', 'orange', shade=9,
             stripes=[('M-40,-50H40V-40H-40zM-40,-28H40V-18H-40z', shade('orange'))])
       + piece(oval(0, 14, 13, 10), 'pink', ink=5, shade=3)
       + ''.join(dot(x, y, 6, 'pink', ink=5) for x, y in ((-18, 24), (0, 32), (18, 24))))
weapon('Railgun', paw, 36, 0.94,
       before=dot(-42, 46, 15, 'red', opacity=0.4) + dot(-42, 46, 8, 'red', ink=5),
       shot=dot(0, 0, 26, 'red', opacity=0.4) + dot(0, 0, 13, 'red', ink=6))
arm = (piece('M-22,-400H22V-8C38,4 36,34 19,40C8,46 -8,46 -19,40C-36,34 -38,4 -22,-8z', 'orange', ink=5, shade=6,
             stripes=[(''.join(f'M-40,{y}H40v12H-40z' for y in range(-380, -20, 28)), shade('orange'))])
       + piece(oval(0, 14, 13, 10), 'pink', ink=4, shade=3)
       + ''.join(dot(x, y, 6, 'pink', ink=4) for x, y in ((-18, 24), (0, 32), (18, 24))))
# The projectile is the whole arm of the cat, because the paw comes from high above.
save('shot-Railgun-paw', arm, (-45, -330, 90, 380), pivot=(0, 40), density=2)

# Flying Saucer: a tea cup on a saucer.
cup = (piece('M-30,-24H30C30,8 18,20 0,20C-18,20 -30,8 -30,-24z', 'teal', shade=10,
             over=fill('M-40,-8H40V0H-40z', 'yellow'))
       + outlined(oval(0, -24, 30, 9), 'wood', 6))
saucer = piece(oval(0, 26, 58, 15), 'cream', shade=6)
weapon('Probe',
       line('M30,-16C56,-20 52,12 24,10', 17)
       + line('M30,-16C56,-20 52,12 24,10', 6, 'teal')
       + saucer
       + at(0, 2, cup),
       -8,
       before=at(-10, -36, steam(0, 0, 0.9)) + at(12, -40, steam(0, 0, 0.9)),
       shot=line('M30,-16C56,-20 52,12 24,10', 17) + line('M30,-16C56,-20 52,12 24,10', 6, 'teal') + at(0, 2, cup),
       saucer=at(0, -24, saucer))

# Jump Cables: a clamp.
clamp = (piece('M-52,-26L2,-16L52,-22V-8L34,-4L10,2L-52,-10z', 'red', shade=6)
         + piece('M-52,26L2,16L52,22V8L34,4L10,-2L-52,10z', 'red', shade=6)
         + line('M36,-6L32,0L36,6M46,-8L42,0L46,8', 5, 'steel')
         + dot(0, 0, 12, 'yellow', ink=6))
weapon('StaticLink',
       line('M-50,-18C-76,-18 -70,20 -50,18', 14) + clamp,
       UP, 0.94,
       before=at(52, -34, piece('M6,-20L-11,4H0L-6,20L13,-6H2L10,-20z', 'yellow', ink=5, rim=0, shade=0), 10),
       shot=clamp)

# Rainbow Burp: a cloud.
cloud = 'M-44,30C-62,26 -58,0 -42,0C-44,-30 -12,-44 6,-26C20,-40 46,-28 42,-6C60,-4 60,28 42,30z'
weapon('RainbowBlast',
       piece(cloud, 'white', shade=12)
       + shut_eyes(0, -6, 34, 7)
       + dots([(-28, 8), (28, 8)], 8, 'pink')
       + fill(oval(0, 14, 9, 10), INK),
       0,
       before=''.join(line(f'M12,{16 + i * 6}Q40,{20 + i * 6} 66,{46 + i * 7}', 7, c)
                      for i, c in enumerate(('red', 'yellow', 'green', 'blue'))))

# High Note: a singer.
singer = (piece('M-40,56C-40,12 -26,-2 0,-2C26,-2 40,12 40,56z', 'green', shade=10,
                over=line('M-10,6L0,22L10,6', 5, 'yellow'))
          + piece('M-28,10C-44,4 -58,-10 -62,-24L-50,-30C-44,-18 -34,-10 -20,-4z', 'green', ink=6, shade=4)
          + piece('M28,10C44,4 58,-10 62,-24L50,-30C44,-18 34,-10 20,-4z', 'green', ink=6, shade=4)
          + piece('M-28,-24C-34,-66 34,-66 28,-24C30,-8 20,-4 20,-4H-20C-20,-4 -30,-8 -28,-24z', 'yellow', shade=6)
          + outlined(oval(0, -22, 20, 21), '#FFD3B0', 6)
          + shut_eyes(0, -30, 18, 5)
          + fill(oval(0, -14, 8, 10), INK)
          + fill(oval(0, -9, 5, 3.5), 'red'))
note = (line('M-6,10V-22L14,-28V4', 12)
        + line('M-6,10V-22L14,-28V4', 4, 'yellow')
        + dot(-12, 12, 8, 'yellow', ink=5)
        + dot(8, 6, 8, 'yellow', ink=5))
weapon('SoundWave', singer, 0, 0.98, before=at(50, -46, note, 10, 0.7), shot=at(0, 0, note, scale=1.4),
       wave=line('M-30,-70Q20,0 -30,70', 24) + line('M-30,-70Q20,0 -30,70', 11, 'yellow'))

# Copy Machine
copier = (piece('M-48,-6H48V40Q48,48 40,48H-40Q-48,48 -48,40z', 'steel', shade=12)
          + outlined('M-34,18H34V28H-34z', INK, 4)
          + piece('M-28,20H28L34,42H-34z', 'cream', ink=5, shade=4)
          + dot(34, 4, 5, 'green', ink=4)
          + piece(box(-54, -18, 108, 16, 6), 'steel', ink=6, shade=4)
          + fill('M-46,-22H46L40,-30H-44z', rim('green')))
weapon('Irradiation',
       copier
       + at(-50, -22, piece('M0,0L98,-22L102,-8L2,10z', 'steel', ink=6, shade=3))
       + line('M-30,-32L-36,-46M0,-40V-58M28,-46L36,-60', 7, 'green'),
       0, 0.96,
       shot=copier + piece(box(-50, -34, 100, 14, 5), 'steel', ink=6, shade=4))

# Last Dance: a disco ball.
def mirror_ball():
    tiles, colors = '', ('pink', '#EAF3FF', 'blue', '#B7C6EE', 'yellow', '#EAF3FF', 'teal', 'purple', '#B7C6EE')
    rows = (-42, -20, 2, 24, 42)
    for j, (top, bottom) in enumerate(zip(rows, rows[1:])):
        for i in range(5):
            edge = [(max(0, 42 * 42 - y * y) ** 0.5 * sin((share - 0.5) * pi), y)
                    for y, share in ((top, i / 5), (top, (i + 1) / 5), (bottom, (i + 1) / 5), (bottom, i / 5))]
            tiles += fill(polygon(*edge), colors[(i * 3 + j * 4) % 9])
    grid = (''.join(line(f'M-44,{y}Q0,{y + 6} 44,{y}', 3.5) for y in rows[1:4])
            + ''.join(line(f'M0,-44C{x},-30 {x},30 0,44', 3.5) for x in (-47, -17, 17, 47)))
    return (piece(oval(0, 0, 45), 'steel', rim=0, shade=0,
                  over=tiles + grid + fill('M-50,10C-30,36 30,40 50,4L50,60L-50,60z', INK, 0.28))
            + piece('M-12,-52H12L16,-38H-16z', 'yellow', ink=6, shade=3))


weapon('DiscoBall',
       line('M0,-46V-64', 7) + at(0, 6, mirror_ball()),
       before=sparkle(-30, -22, 15, '#FFFFFF', 5)
              + sparkle(42, -30, 12, rim('yellow'), 5)
              + sparkle(38, 40, 10, '#FFFFFF', 5),
       shot=mirror_ball(),
       propeller=line('M-60,0H60', 17) + line('M-58,0H-8M8,0H58', 7, 'steel') + dot(0, 0, 9, 'yellow', ink=6))
