"""Plants, props and animals of Oops Valley."""
from ground import *

# A tree in bandages.
crown = ('M40,150C0,150 -6,104 30,92C22,50 76,30 100,54C120,14 184,26 186,70C222,74 226,128 190,138'
         'C176,164 140,160 124,150C100,168 60,166 40,150z')
prop('bandaged-tree',
     cel('M88,290C96,250 94,200 92,150H130C128,200 130,250 142,290z', 'wood', ink=9, rim=0, shade=0, aside=-12)
     + cel('M84,196L138,184L140,206L86,218zM84,230L140,220L142,240L86,252z', 'cream', ink=6, rim=2, shade=3)
     + cel(crown, 'leaf', ink=9, shade=24)
     + line('M60,84Q70,66 88,66', 6, rim('leaf'))
     + plaster(150, 92, -24, 1.2),
     (114, 288), (230, 300))

cone = (cel('M34,6H54L82,104H6z', 'orange', ink=9, shade=10, stripes=[('M0,36H90V58H0z', 'cream')])
        + cel(box(-8, 98, 104, 18, 7), 'orange', ink=8, shade=5))
prop('traffic-cones', at(70, 0, cone) + at(0, 12, cone), (80, 126), (170, 130),
     pieces=[(at(70, 0, cone), 114, 60), (at(0, 12, cone), 44, 72)])

# A melon on a chair. Only the chair breaks.
melon = cel(oval(60, 34, 48, 34), 'green', ink=9, shade=14,
            over=line('M36,0Q22,34 36,70M60,-2V72M84,0Q98,34 84,70', 6, shade('green')))
chair = (cel('M6,66H114L108,86H12z', 'wood', ink=8, shade=6)
         + line('M20,86L12,150M100,86L108,150M30,86L28,150M90,86L92,150', 18)
         + line('M20,86L12,148M100,86L108,148', 6, 'wood'))
prop('melon-chair', chair + melon, (60, 152), (120, 156), pieces=[(melon, 60, 34), (chair, 60, 110)])

# A plywood tank. From behind, only its planks are seen.
front = (cel('M10,120L24,70H70V40H128V70H186L200,120z', 'red', ink=9, shade=10)
         + cel('M128,46L196,34V52L128,64z', 'red', ink=8, shade=5)
         + cel(box(6, 112, 200, 40, 20), 'rubber', ink=9, shade=8)
         + dots([(36, 132), (72, 132), (108, 132), (144, 132), (180, 132)], 10, 'yellow')
         + line('M40,86H60M92,56H110', 5, shade('red')))
planks = (cel('M10,120L24,70H70V40H128V70H186L200,120z', 'wood', ink=9, shade=10,
              over=line('M0,88H220M0,104H220M60,56H140', 4, shade('wood')))
          + cel(box(6, 112, 200, 40, 20), 'wood', ink=9, shade=8)
          + line('M60,160L40,60M150,160L130,60', 12)
          + line('M60,160L40,60M150,160L130,60', 4, rim('wood')))
prop('plywood-tank', front, (106, 152), (210, 156), pieces=[(planks, 106, 96)])

prop('dandelions',
     ''.join(line(f'M{x},70Q{x + 4},50 {x + d},{y + 14}', 8, 'leaf')
             + dot(x + d, y, 15, color, ink=7)
             + dot(x + d, y, 6, inner)
             for x, d, y, color, inner in ((20, -6, 22, 'yellow', 'orange'), (44, 6, 8, '#FFFFFF', 'cream'),
                                           (64, 12, 28, 'yellow', 'orange')))
     + cel('M2,74C10,58 20,58 26,66C34,54 50,54 54,66C62,56 76,60 84,74z', 'leaf', ink=7, rim=3, shade=5),
     (42, 72), (90, 78))

# A sheep with a plaster, and a hedgehog with a start number.
wool = ('M40,96C16,98 14,70 32,66C24,40 54,28 68,42C76,20 112,20 118,42C138,30 160,48 148,66C168,72 162,98 142,96'
        'C134,112 112,110 106,102C96,114 78,112 74,102C64,112 44,108 40,96z')
animal('sheep',
       body=(cel(wool, 'white', ink=9, shade=18), (96, 118)),
       head=(cel('M-14,-14C-10,-30 22,-30 28,-14C36,4 26,22 12,22C-2,22 -14,6 -14,-14z', 'rubber', ink=8, shade=6)
             + cel('M-18,-14C-26,-34 4,-40 12,-30C22,-38 34,-28 28,-16z', 'white', ink=7, rim=2, shade=4)
             + piece('M-12,-8L-32,-2L-16,6z', 'rubber', ink=7, shade=3)
             + dot(6, -4, 7, '#FFFFFF', ink=4)
             + dot(22, -4, 6, '#FFFFFF', ink=4)
             + dots([(8, -3), (23, -3)], 3),
             (0, 0)),
       leg=(cel(box(-8, -6, 16, 32, 6), 'rubber', ink=8, rim=3, shade=5), (0, 0)))
spines = polygon(*(point
                   for i in range(13)
                   for point in (around(90, 104, 76 if i % 12 else 64, 180 + i * 13.5),
                                 around(90, 104, 56, 180 + (i + 0.5) * 13.5))),
                 (150, 112), (30, 112))
animal('hedgehog',
       body=(cel(spines, 'wood', ink=8, shade=14)
             + at(84, 84, outlined(box(-20, -15, 40, 30, 5), '#FFFFFF', 6) + line('M-7,-7H7L-1,8', 6, 'red'), -6),
             (90, 118)),
       head=(cel('M-22,-20C-4,-30 14,-16 34,4C30,14 4,18 -18,14z', 'cream', ink=8, shade=6)
             + dot(34, 4, 7)
             + dot(8, -6, 4.5),
             (0, 0)),
       leg=(cel(box(-9, -4, 18, 18, 7), 'cream', ink=7, rim=2, shade=4), (0, 0)))
