"""Plates for words of praise in a battle, and the emojis that players send each other. The words are texts, which the
game puts on the bone "word" of a skeleton."""
from kit import *

AREA = (-420, -220, 840, 440)


def part(name, body):
    save(f'praise-{name}', body, AREA, (0, 0), density=0.65)


def plate(color):
    return cel('M-268,-66H268Q294,-66 294,-40V40Q294,66 268,66H-268Q-294,66 -294,40V-40Q-294,-66 -268,-66z', color,
               ink=11, rim=7, shade=18)


part('burst', at(0, 0, outlined(star(0, 0, 390, 0.74, 18), rim('yellow'), 12), scale=(1, 0.52)))
part('red', plate('red'))
part('purple', plate('purple'))
part('green', plate('green'))
part('wood', plate('wood'))
part('dented',
     cel('M-268,-66H-60L-26,-34L8,-60L30,-66H268Q294,-66 294,-40V40Q294,66 268,66H40L-2,44L-40,66H-268'
         'Q-294,66 -294,40V-40Q-294,-66 -268,-66z',
         'red', ink=11, rim=7, shade=18))
part('plaster', plaster(0, 0, 0, 3.2))
part('target',
     ''.join(dot(0, 0, r, c, ink=9 if r == 62 else 0)
             for r, c in ((62, 'red'), (44, '#FFFFFF'), (26, 'red'), (9, '#FFFFFF'))))
part('arrow',
     line('M-8,0H150', 24)
     + line('M-8,0H150', 8, 'wood')
     + cel('M120,-6L152,-32H182L158,0L182,32H152L120,6z', 'yellow', ink=8, rim=4, shade=6))
part('cymbal',
     cel(oval(0, 0, 40, 110), 'yellow', ink=10, rim=6, shade=0, aside=-12)
     + fill(oval(-4, 0, 12, 30), shade('yellow'))
     + cel(oval(30, 0, 16, 22), 'red', ink=8, rim=4, shade=6))
part('nut',
     cel('M-62,10C-70,-60 -20,-76 0,-74C20,-76 70,-60 62,10C50,60 20,72 0,72C-20,72 -50,60 -62,10z', 'wood', ink=10,
         shade=18,
         over=line('M0,-80V80M-36,-40Q-20,0 -34,40M36,-40Q20,0 34,40', 6, shade('wood')))
     + lamp(-22, -4, 20, 'wood', 22)
     + lamp(24, -2, 24, 'wood', -22))
part('hat1',
     cel('M-34,0L-28,-62H28L34,0z', 'blue', ink=9, rim=5, shade=8, over=line('M-50,-14H50', 10, 'red'))
     + cel(box(-58, -8, 116, 18, 9), 'blue', ink=9, rim=4, shade=5))
part('hat2',
     cel('M-46,4C-44,-60 44,-60 46,4z', 'red', ink=9, rim=5, shade=10)
     + cel('M30,-6Q84,-10 92,10H30z', 'red', ink=9, rim=4, shade=4)
     + dot(0, -46, 9, 'yellow', ink=6))
part('hat3',
     cel('M-40,4C-30,-30 -14,-66 10,-84C14,-50 30,-20 40,4z', 'purple', ink=9, rim=5, shade=8)
     + cel(oval(0, 4, 66, 13), 'purple', ink=9, rim=4, shade=4))

# Emojis: a pair of headlights in a bubble. Their lids show the mood.
save('emoji-bubble',
     cel('M0,-100C66,-100 104,-62 104,-6C104,46 70,84 24,90L0,126L-24,90C-70,84 -104,46 -104,-6'
         'C-104,-62 -66,-100 0,-100z',
         'cream', ink=11, rim=7, shade=16),
     (-120, -116, 240, 258), (0, 126))
save('emoji-drop',
     piece('M0,-24C12,-6 15,2 15,9A15,15 0 0 1 -15,9C-15,2 -12,-6 0,-24z', 'rubber', ink=7, shade=5),
     (-30, -36, 60, 72), (0, 0))


def face(name, left, right, extra=''):
    body = at(-40, 0, left, scale=0.94) + at(44, 2, right, scale=1.06)
    save(f'emoji-{name}',
         cel(oval(0, 0, 96), 'cream', ink=10, rim=6, shade=14) + body + extra,
         (-110, -110, 220, 220), (0, 0), density=0.7)


def look(lid, left, right):
    return [glass(38) + at(0, 0, cover(38, lid), turn) for turn in (left, right)]


face('fun', *[shut_lamp(38, 'blue', laughing=True)] * 2)
face('angry', *look('blue', 35, -35))
face('sad', *look('blue', -20, 20),
     at(-56, 52, piece('M0,-24C12,-6 15,2 15,9A15,15 0 0 1 -15,9C-15,2 -12,-6 0,-24z', 'rubber', ink=7, shade=5)))
face('happy', shut_lamp(38, 'blue'), look('blue', 5, 5)[0], at(70, -62, piece(star(0, 0, 24), 'yellow', ink=7, rim=3, shade=4)))
