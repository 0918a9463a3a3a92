"""Plants, props and animals of Echo Canyon."""
from ground import *

# An umbrella tree: three flat pads on a leaning trunk.
prop('umbrella-tree',
     cel('M58,294C76,262 74,236 82,206C62,196 50,190 38,180L48,164C62,172 76,178 90,182C100,154 112,124 130,98'
         'L156,110C142,134 132,156 126,178C142,172 156,162 168,150L182,164'
         'C164,184 142,196 120,204C114,236 116,266 128,294z',
         'wood', ink=9, rim=0, shade=0, aside=-12)
     + cel('M14,176C-10,170 -6,140 18,140C24,122 50,120 60,136C84,130 94,160 72,170C60,184 26,184 14,176z', 'leaf',
           ink=9)
     + cel('M148,160C124,156 128,126 150,128C156,108 190,106 198,124C226,120 236,150 212,160'
           'C198,172 164,170 148,160z',
           'leaf', ink=9)
     + cel('M62,116C28,114 30,74 62,74C62,42 104,30 122,50C142,22 190,34 190,64C224,62 232,104 198,112'
           'C178,130 150,122 138,116C118,132 80,130 62,116z',
           'leaf', ink=9, shade=22)
     + line('M82,78Q90,62 106,62M150,58Q164,52 172,64', 6, rim('leaf')),
     (92, 288))

flower = cel('M80,20C62,20 58,2 70,0C72,-12 88,-12 90,0C104,2 98,20 80,20z', 'pink', ink=7, rim=3, shade=4)
cactus = cel('M58,200L60,120C40,122 18,116 18,88V66C18,48 42,48 42,66V80C42,92 50,94 60,94V40C60,10 100,10 100,40'
             'V118C112,118 118,114 118,102V84C118,66 142,66 142,84V108C142,134 122,142 100,142L102,200z',
             'leaf', ink=9, rim=0, shade=0, aside=-12,
             over=line('M74,44V190M88,52V190', 5, shade('leaf')) + line('M70,34Q72,24 80,23', 6, rim('leaf')))
prop('cactus', cactus + flower, (80, 200), (160, 210), pieces=[(cactus, 80, 110), (flower, 80, 6)])


def tyre(turn=0):
    return cel(box(16, 0, 128, 44, 20), 'rubber', ink=9, shade=10,
               over=''.join(line(f'M{34 + 19 * i},2l6,14M{34 + 19 * i},42l6,-14', 6) for i in range(6)))


prop('tyre-stack',
     at(0, 112, tyre()) + at(8, 70, tyre()) + at(-4, 28, tyre()),
     (80, 156), (160, 164),
     pieces=[(at(0, 112, tyre()), 80, 134), (at(8, 70, tyre()), 88, 92), (at(-4, 28, tyre()), 76, 50)])

sign = cel('M10,18H120L146,40L120,62H10z', 'wood', ink=9, shade=8, over=line('M28,40H92M78,28L94,40L78,52', 7, 'cream'))
post = cel('M62,50H82L86,190H58z', 'wood', ink=9, rim=0, shade=0, aside=-8)
prop('signpost', post + sign, (72, 186), (160, 190), pieces=[(sign, 76, 40), (post, 72, 120)])

prop('rock',
     cel('M120,112L128,72L160,58L188,78L196,112z', 'rock', ink=9, shade=0,
         over=fill('M150,50L172,84L166,120H210V50z', shade('rock')))
     + cel('M10,112L18,56L52,20L100,14L132,46L142,112z', 'rock', ink=9, rim=6, shade=0,
           over=fill('M96,0L112,52L98,82L110,130H170L160,0z', shade('rock'))
                + fill('M52,18L100,12L112,52L66,58z', rim('rock'))
                + line('M40,78L56,88L52,104', 5, shade('rock'))),
     (100, 112), (206, 122))
prop('grass-tuft',
     cel('M4,44C8,30 4,18 0,8C14,14 20,24 22,34C24,20 26,8 36,0C38,14 36,24 36,34C42,24 50,18 62,16'
         'C56,26 52,36 54,44z',
         'leaf', ink=7, rim=3, shade=10),
     (31, 44), (62, 50))

# A gopher with a helmet, down to its chest.
animal('gopher',
       body=(piece('M58,128V62C58,26 134,26 134,62V128z', 'wood', ink=8, rim=0, shade=0,
                   over=fill('M72,128C72,96 84,88 96,88C110,88 118,96 118,128z', 'cream'))
             + piece('M70,78C70,64 84,62 98,66C110,62 124,64 124,78C124,90 110,92 98,90C84,92 70,90 70,78z', 'cream',
                     ink=6, rim=0, shade=4)
             + outlined('M90,89h7v12h-7zM98,89h7v12h-7z', '#FFFFFF', 4)
             + fill(oval(98, 70, 8, 6), INK)
             + dot(82, 56, 11, '#FFFFFF', ink=5)
             + dot(112, 56, 11, '#FFFFFF', ink=5)
             + dots([(86, 57), (116, 57)], 4.5),
             (96, 126)),
       helmet=(cel('M50,44C50,0 142,0 142,44C114,36 78,36 50,44z', 'green', ink=8, rim=4, shade=8), (96, 40)),
       paw=(piece(oval(0, 0, 11, 9), 'wood', ink=6, shade=3), (0, 0)))

animal('tortoise',
       body=(cel('M34,96C34,30 150,30 156,96z', 'leaf', ink=9, shade=16,
                 over=line('M66,52L78,96M100,44V96M132,54L120,96M40,76Q96,62 152,76', 5, shade('leaf')))
             + cel(box(26, 88, 138, 18, 9), 'yellow', ink=8, rim=3, shade=5),
             (96, 118)),
       head=(piece('M0,12C-6,-4 4,-26 24,-26C44,-26 50,-8 42,2C34,10 20,4 16,18z', 'green', ink=8, shade=6)
             + dot(28, -12, 5)
             + line('M34,-4Q40,-4 44,-8', 4),
             (2, 14)),
       leg=(piece('M-12,-6H12L14,22H-14z', 'green', ink=8, shade=6), (0, 0)))
