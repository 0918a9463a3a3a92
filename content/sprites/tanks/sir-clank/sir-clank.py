"""Sir Clank: a knight's helmet with a red plume."""
from tank import *

hull = ('M20,262C14,200 30,150 84,142L312,136C366,134 410,156 430,196L424,250C420,268 392,268 388,250C384,236 372,232 352,232'
        'L90,236C66,236 58,246 54,262C50,276 24,276 20,262z')
crest = cel('M0,-38L34,-30C36,6 22,32 0,44C-22,32 -36,6 -34,-30z', 'yellow', shade=12,
            stripes=[('M-40,-4H40V14H-40z', 'red'), ('M-8,-50H8V50H-8z', 'red')])
bolts = [(186, 110), (208, 112), (230, 114), (197, 128), (219, 130)]

tank('sir-clank', 'purple', trunnion=(214, 84),
     track='M76,218L350,218A52,52 0 0 1 350,322L76,322A52,52 0 0 1 76,218z',
     hull=under('M40,230H400L384,262C340,248 100,250 62,268z')
          + cel(hull, 'purple', shade=22, over=line('M58,186C140,176 300,174 384,184', 6, shade('purple')))
          + at(206, 206, crest, scale=0.86)
          + rivets((58, 212), (112, 208), (300, 206)),
     tower=cel('M78,150L82,74C86,36 120,16 160,16C204,16 236,40 238,78L244,150z', 'steel', shade=22)
           + line('M158,18V148', 7)
           + line('M80,112H156', 6)
           + outlined('M172,58L244,64V84L172,78z', INK, 8)
           + dots(bolts, 5),
     plume=(cel('M156,20C140,-20 92,-34 52,-10C66,-10 66,-4 58,4C40,6 28,22 30,44C44,30 58,34 62,42'
                'C84,24 120,20 150,34z',
                'red', ink=9, shade=12),
            (152, 24)),
     visor=(cel('M160,50L248,56Q256,76 250,98L162,90z', 'steel', ink=9, rim=4, shade=10) + line('M178,68L238,73', 8),
            (166, 64)),
     barrel=cel('M206,50L310,58V110L206,118z', 'purple', shade=18)
            + cel('M302,34L334,40C346,44 346,124 334,128L302,134C292,134 292,34 302,34z', 'yellow', shade=24)
            + muzzle(335, 84, 30),
     wheel=wheel('steel', bolts=3, hub='yellow'))
