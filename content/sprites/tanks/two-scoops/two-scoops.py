"""Two Scoops: two scoops of ice cream in a cup."""
from tank import *

hull = 'M26,238L20,160H426L418,204Q410,238 380,240L60,244Q30,244 26,238z'


def scoop(color):
    return (cel('M-56,26C-70,-58 70,-58 56,26C46,42 34,24 24,34C12,48 4,28 -8,36C-20,46 -28,26 -38,34'
                'C-46,40 -54,38 -56,26z',
                color, shade=14)
            + line('M-34,-6Q-28,-24 -10,-28', 7, rim(color))
            + ''.join(line(f'M{x},{y}l{a},{b}', 5, c)
                      for x, y, a, b, c in ((10, -18, 7, 4, 'yellow'), (28, 0, 2, 8, 'teal'),
                                            (-14, 6, 8, -2, 'yellow'))))


tank('two-scoops', 'steel', trunnion=(224, 98),
     belly=belly('M40,220H398V282Q220,292 50,282z'),
     hull=cel(hull, 'steel', shade=18, stripes=[('M0,196H440V212H0z', 'pink')])
          + cel('M10,170V146Q10,132 30,132L396,124Q430,124 434,150V170Q412,184 392,168T350,168T308,168T266,168'
                'T224,168T182,168T140,168T98,168T56,168T10,170z',
                'cream', shade=12)
          + cel(box(196, 182, 44, 24, 7), 'steel', ink=8, rim=3, shade=5),
     tower=cel('M76,60H240L222,146H94z', 'pink', shade=18,
               stripes=[('M104,50H126L136,150H116zM152,50H174L170,150H154zM200,50H224L206,150H190z', 'cream')])
           + cel(box(66, 50, 184, 20, 9), 'pink', ink=9, shade=6),
     mantlet=cel(oval(0, 0, 30), 'steel', ink=9) + dot(0, 0, 9),
     barrel=cel('M216,66H330Q344,66 344,98T330,130H216z', 'wood', shade=18,
                over=line('M230,60L262,136M256,60L288,136M282,60L314,136M308,60L340,136', 5, shade('wood')))
            + cel(oval(334, 98, 13, 33), 'cream', ink=8, shade=8)
            + fill(oval(336, 98, 6, 20), INK),
     scoop1=scoop('pink'), scoop2=scoop('cream'),
     wafer=cel('M-13,10L-20,-100H14L13,10z', 'wood', ink=9, rim=4, shade=0, aside=-5,
               over=line('M-26,-80L20,-50M-26,-46L20,-16M20,-86L-26,-56M20,-52L-26,-22', 4, shade('wood'))),
     cherry=dot(0, 0, 13, 'red', ink=7) + dot(-4, -4, 3, '#FFFFFF'),
     tyre=tyre('pink', knobs=10, hub='cream'))
