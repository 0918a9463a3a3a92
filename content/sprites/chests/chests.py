"""The four chests. Each stands at y = 200, with its middle at x = 120. They differ in their outlines as well as their
colours."""
import skeleton
from kit import *

AREA = (-60, -120, 360, 360)


def chest(kind, body, lid, lock, inside='#3B2A63', lid_pivot=(120, 92), lock_pivot=(120, 90), **more):
    mouth = outlined('M20,94L32,52H208L220,94z', inside, 10)
    for part, drawing, pivot in (('body', body, (120, 200)), ('inside', mouth, (120, 200)), ('lid', lid, lid_pivot),
                                 ('lock', lock, lock_pivot)):
        save(f'chest-{kind}-{part}', drawing, AREA, pivot)
    for part, (drawing, pivot) in more.items():
        save(f'chest-{kind}-{part}', drawing, AREA, pivot)


def keyhole(x, y):
    return fill(f'M{x},{y - 9}a9,9 0 0 1 5,16l3,12h-16l3,-12a9,9 0 0 1 5,-16z', INK)


# Free chest: a biscuit tin, tied up with string.
biscuit = dot(0, 0, 25, 'wood', ink=6) + dots([(-9, -7), (8, -9), (0, 3), (-9, 11), (11, 9)], 3, shade('wood'))
bow = (piece('M0,0C-34,-34 -62,-12 -48,4C-40,14 -18,10 0,0z', 'red', ink=8, shade=8)
       + piece('M0,0C34,-34 62,-12 48,4C40,14 18,10 0,0z', 'red', ink=8, shade=8)
       + piece('M-4,2L-30,36L-14,38L4,10zM4,2L30,34L16,40L-2,10z', 'red', ink=7, shade=5)
       + piece(oval(0, 0, 13), 'red', ink=8, shade=6))
chest('free',
      cel('M26,92H214V178Q214,200 192,200H48Q26,200 26,178z', 'blue', shade=20,
          over=fill('M0,112H240V172H0z', 'cream')
               + fill('M0,166H240V172H0z', shade('cream'))
               + line('M120,80V210', 9, 'red')
               + line('M0,112H240M0,172H240', 5))
      + at(72, 142, biscuit)
      + at(168, 142, biscuit, 40),
      cel(box(14, 44, 212, 52, 18), 'blue', shade=14,
          over=line('M120,30V110', 9, 'red') + line('M36,60H80', 7, rim('blue'))),
      at(120, 42, bow), lid_pivot=(120, 80), lock_pivot=(120, 44))

# Simple chest: made of wood.
chest('simple',
      cel('M20,92H220L212,186Q210,200 196,200H44Q30,200 28,186z', 'wood', shade=20,
          over=line('M26,126H214M28,160H212', 5, shade('wood'))
               + fill('M44,80H76L78,210H50zM164,80H196L190,210H162z', 'yellow')
               + fill('M48,172H78V210H50zM162,172H192L190,210H162z', shade('yellow'))
               + line('M44,90L50,200M76,90L78,200M164,90L162,200M196,90L190,200', 6)),
      cel('M12,94C8,30 40,12 74,12H166C200,12 232,30 228,94z', 'wood', shade=12,
          over=line('M14,58H226', 5, shade('wood'))
               + fill('M38,0H72L70,100H34zM168,0H202L206,100H170z', 'yellow')
               + line('M42,14L36,94M74,10L72,94M166,10L168,94M198,14L204,94', 6)
               + line('M86,26H150', 6, rim('wood'))),
      cel(box(94, 76, 52, 54, 14), 'yellow', ink=9, shade=10) + keyhole(120, 99))

# Gold chest: so full that it bulges, and held by a belt.
chest('gold',
      cel('M10,94C-14,130 4,200 44,200H196C236,200 254,130 230,94z', 'yellow', shade=22,
          over=line('M8,124Q120,152 232,124M10,164Q120,190 230,164', 5, shade('yellow'))
               + dots([(30, 108), (210, 108), (46, 184), (194, 184)], 6)),
      cel('M6,96C-10,20 40,0 74,-2Q120,-14 166,-2C200,0 250,20 234,96Q120,120 6,96z', 'yellow', shade=14,
          over=line('M30,40Q50,14 90,10', 8, '#FFFFFF') + dots([(24, 82), (216, 82)], 6)),
      cel('M98,-14H142L146,204H94z', 'red', ink=9, shade=0, aside=-9, rim=0,
          over=dots([(120, 10), (120, 34), (120, 140), (120, 164)], 5))
      + cel(box(82, 60, 76, 58, 14), 'steel', ink=9, shade=10)
      + outlined(box(100, 76, 40, 26, 6), 'red', 7)
      + line('M120,89H150', 9, 'steel'),
      lid_pivot=(120, 96), lock_pivot=(120, 96))


# Crystal chest: crystals have grown through its lid like a crown.
def crystal(x, y, turn, size, color):
    return at(x, y,
              cel('M-18,14V-30L0,-58L18,-30V14z', color, ink=9 / size, rim=0, shade=0,
                  over=fill('M-30,-70H-6V20H-30z', rim(color)) + fill('M8,-70H30V20H8z', shade(color))),
              turn, size)


crown = (crystal(36, 46, -34, 1.0, 'teal')
         + crystal(204, 46, 34, 1.0, 'teal')
         + crystal(74, 24, -16, 1.2, 'pink')
         + crystal(166, 24, 16, 1.2, 'pink')
         + crystal(120, 20, 0, 1.5, 'teal'))
chest('crystal',
      cel('M20,92H220L206,178L188,200H52L34,178z', 'purple', shade=22,
          over=fill('M120,92L60,200H0V92z', rim('purple'), 0.22)
               + line('M34,178H206', 5, shade('purple'))
               + fill('M20,92H220V108H20z', 'steel'))
      + crystal(40, 200, -50, 0.6, 'teal')
      + crystal(198, 202, 44, 0.7, 'pink'),
      crown
      + cel('M12,94L26,44L62,20H178L214,44L228,94z', 'purple', shade=12,
            over=fill('M62,20L26,44L12,94H70z', rim('purple'), 0.25) + fill('M12,78H228V94H12z', 'steel')),
      cel('M120,62L150,92L120,130L90,92z', 'teal', ink=9, shade=0, rim=0,
          over=fill('M120,62L90,92L120,92z', rim('teal')) + fill('M120,92H150L120,130z', shade('teal'))),
      lock_pivot=(120, 94))

for kind in ('free', 'simple', 'gold', 'crystal'):
    save(f'chest-{kind}', skeleton.pose(f'chest-{kind}'), (-50, -110, 340, 350), (120, 200), density=0.7)
save('glow',
     dot(0, 0, 190, '#FFF8C4', opacity=0.35) + dot(0, 0, 130, '#FFF8C4', opacity=0.5),
     (-200, -200, 400, 400), density=0.4)
