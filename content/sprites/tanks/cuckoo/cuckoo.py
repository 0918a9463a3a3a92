"""Cuckoo: a cuckoo clock with a steep, wide roof, and a pine cone that swings behind it."""
from tank import *

hull = 'M22,232L18,166Q20,138 50,136L340,128C392,128 424,160 424,196L416,232Q220,246 22,232z'
logs = ''.join(dot(x, y, 17, 'wood', ink=7) + ring(x, y, 8, 3, shade('wood'))
               for x, y in ((60, 206), (98, 208), (136, 209), (174, 210), (212, 210), (250, 210), (288, 209),
                            (326, 207)))

tank('cuckoo', 'green', trunnion=(204, 92), track='M62,214L372,214A52,52 0 0 1 372,322L66,322A54,54 0 0 1 62,214z',
     hull=under('M30,226H414L400,262Q220,246 44,262z')
          + cel(hull, 'green', shade=20, over=line('M30,180Q200,170 400,178', 6, shade('green')))
          + logs,
     tower=cel('M84,34H238V146H84z', 'wood', shade=20, over=line('M80,66H240M80,116H240', 5, shade('wood')))
           + cel('M160,-84L292,44L268,62L160,-40L52,62L28,44z', 'green', shade=10, rim=6)
           + cel('M118,34L160,-6L202,34z', 'wood', ink=0, rim=0, shade=0)
           + cel(oval(204, 92, 38), 'cream', ink=9, shade=10)
           + dots([around(204, 92, 28, 30 * i) for i in range(12)], 3.5),
     barrel=cel('M206,62L306,58V126H206z', 'wood', shade=18, over=line('M236,50V136M268,50V136', 6, shade('wood')))
            + cel('M296,44L330,42C346,42 346,142 330,142L296,140C286,140 286,44 296,44z', 'cream', shade=22)
            + muzzle(332, 92, 34),
     hand=(line('M204,92L204,68', 8) + dot(204, 92, 7, 'red', ink=5), (204, 92)),
     door=(cel('M140,40V12Q160,-14 180,12V40z', 'green', ink=8, rim=4, shade=5) + dot(172, 24, 4), (140, 30)),
     bird=(cel('M132,28C132,6 154,0 164,4C170,-16 200,-14 200,6C200,26 184,36 164,36C148,36 134,36 132,28z', 'blue',
               ink=8, rim=4, shade=7)
           + cel('M196,-2L222,6L196,14z', 'yellow', ink=7, rim=3, shade=3)
           + dot(186, 2, 5),
           (150, 30)),
     cone=line('M0,0V16', 6)
          + cel('M-16,14C-28,30 -20,62 0,70C20,62 28,30 16,14z', 'wood', ink=8, rim=4, shade=8,
                over=line('M-26,28Q0,40 26,28M-26,46Q0,58 26,46', 4, shade('wood'))),
     wheel=wheel('cream', bolts=4))
