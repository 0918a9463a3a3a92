"""Things that the player owns and collects, and small signs for states such as "locked"."""
from kit import *

Area = (-20, -20, 140, 140)


def coin(x=50, y=50):
    return (cel(oval(x, y, 44), 'yellow', ink=8, rim=4, shade=8, over=ring(x, y, 27, 6, shade('yellow')))
            + fill(star(x, y + 1, 19), 'orange') + line(f'M{x - 26},{y - 20}Q{x - 18},{y - 32} {x - 6},{y - 34}', 6, '#FFFFFF'))


def gem():
    tone = tones('purple')
    return cel('M24,14H76L96,42L50,92L4,42z', 'purple', ink=8, rim=0, shade=0, over=fill('M24,14H76L66,40H34z', tone.rim)
               + fill('M66,40H96L50,92z', tone.shade) + fill('M0,40H34L50,92z', '#8B45E0') + fill('M24,10L34,40L0,44z', '#C88BFF')
               + line('M14,30L24,18', 5, '#FFFFFF'))


def small_coin(x, y, turn=0):
    return at(x, y, coin(), turn, 0.62, origin=(50, 50))


save('coin', coin(), Area, pivot=(50, 50))
save('gem', gem(), Area, pivot=(50, 50))
save('star', cel(star(50, 52, 44, 0.54), 'yellow', ink=9, rim=4, shade=10), Area, pivot=(50, 50))
save('star-empty', outlined(star(50, 52, 44, 0.54), 'rubber', 9).replace(lit('rubber'), shade('rubber')), Area, pivot=(50, 50))

# Coins, from the smallest amount to the largest: a stack, a heap, a bucket and a safe. Then gems in the same order.
save('coins-1',
     ''.join(cel(f'M{14 + x},{y}a36,15 0 0 1 72,0v12a36,15 0 0 1 -72,0z', 'yellow', ink=7, rim=3, shade=7,
                 over=fill(oval(50 + x, y, 30, 10), tones('yellow').rim, 0.7))
             for x, y in ((0, 76), (5, 60), (-3, 44), (3, 28)))
     + fill(star(53, 28, 11), 'orange'),
     Area, pivot=(50, 50))
save('coins-2', small_coin(28, 42, -14) + small_coin(74, 36, 10) + small_coin(50, 26) + small_coin(18, 72, 20)
     + small_coin(82, 70, -16) + small_coin(50, 68, 6), Area, pivot=(50, 50))
bucket = cel('M12,42H88L80,88Q78,96 68,96H32Q22,96 20,88z', 'blue', ink=8, rim=4, shade=12,
             over=fill('M0,56H100V66H0z', tones('cream').lit))
save('coins-3', line('M14,44C14,-6 86,-6 86,44', 17) + line('M14,44C14,-6 86,-6 86,44', 5, 'steel')
     + small_coin(30, 34, -20) + small_coin(70, 32, 16) + small_coin(50, 24) + bucket, Area, pivot=(50, 50))
safe = (cel('M14,86H30V98H14zM70,86H86V98H70z', 'rubber', ink=7, rim=0, shade=5)
        + cel('M6,38Q6,30 14,30H86Q94,30 94,38V84Q94,92 86,92H14Q6,92 6,84z', 'steel', ink=8, rim=4, shade=12)
        + line('M20,44H80V78H20z', 5, 'rubber')
        + ''.join(line(f'M50,61L{50 + x},{61 + y}', 12) for x, y in ((0, -20), (18, 10), (-18, 10)))
        + ''.join(line(f'M50,61L{50 + x},{61 + y}', 4, 'yellow') for x, y in ((0, -20), (18, 10), (-18, 10)))
        + dot(50, 61, 9, lit('yellow'), 5))
save('coins-4', small_coin(24, 24, -16) + small_coin(76, 24, 14) + small_coin(50, 16) + safe, Area, pivot=(50, 50))
save('gems-1', at(32, 58, gem(), -12, 0.6, origin=(50, 50)) + at(68, 42, gem(), 10, 0.7, origin=(50, 50)), Area, pivot=(50, 50))
save('gems-2',
     ''.join(at(x, y, gem(), turn, 0.52, origin=(50, 50))
             for x, y, turn in ((28, 34, -16), (72, 32, 14), (50, 22, 0), (22, 72, 10), (78, 72, -12), (50, 64, 4))),
     Area, pivot=(50, 50))
save('gems-3',
     line('M14,44C14,-6 86,-6 86,44', 17)
     + line('M14,44C14,-6 86,-6 86,44', 5, 'steel')
     + ''.join(at(x, y, gem(), turn, 0.5, origin=(50, 50))
               for x, y, turn in ((28, 36, -18), (72, 34, 16), (50, 26, 0)))
     + bucket.replace(lit('blue'), lit('pink')).replace(shade('blue'),
                                                        shade('pink')).replace(rim('blue'), rim('pink')),
     Area, pivot=(50, 50))

# Signs for the properties of a tank.
save('shield', cel('M50,6C64,16 78,20 92,20C94,56 82,80 50,94C18,80 6,56 8,20C22,20 36,16 50,6z', 'blue', ink=8, rim=4, shade=0,
                   over=fill('M50,0H100V100H50z', shade('blue'))), Area, pivot=(50, 50))
save('fuel',
     cel('M14,30H44V18H62V30L78,38V92H14z', 'orange', ink=8, rim=4, shade=10,
         over=line('M30,50L62,78M62,50L30,78', 7, shade('orange')))
     + line('M18,28V14H38', 7),
     Area, pivot=(46, 50))
save('heart',
     cel('M50,90C10,62 2,42 8,26C16,6 40,8 50,26C60,8 84,6 92,26C98,42 90,62 50,90z', 'red', ink=8, rim=4, shade=12),
     Area, pivot=(50, 50))
save('power',
     cel(star(50, 50, 46, 0.6, 9, -80), 'orange', ink=8, rim=4, shade=8)
     + fill(star(50, 50, 26, 0.6, 9, -80), tones('yellow').rim),
     Area, pivot=(50, 50))
save('speed',
     cel(oval(50, 52, 42), 'cream', ink=8, rim=3, shade=8,
         over=line('M18,52A32,32 0 0 1 66,24', 9, 'green') + line('M68,25A32,32 0 0 1 82,52', 9, 'red'))
     + line('M50,54L68,34', 8)
     + dot(50, 54, 8, 'red', ink=5),
     Area, pivot=(50, 50))

# Signs for states, such as locked and open.
save('lock', line('M36,38V26a14,14 0 0 1 28,0V38', 20) + line('M36,38V26a14,14 0 0 1 28,0V38', 8, 'steel')
     + cel(box(22, 38, 56, 44, 11), 'yellow', ink=8, rim=3, shade=8) + dot(50, 60, 6), (16, -2, 68, 90), pivot=(50, 50))
new = cel(oval(0, 0, 27), 'red', ink=8, rim=4, shade=7)
save('badge-new', new + line('M0,-12V2', 9, '#FFFFFF') + dot(0, 13, 5, '#FFFFFF'), (-34, -34, 68, 68))
save('badge-empty', new, (-34, -34, 68, 68))
save('badge-first', cel(oval(0, 0, 27), 'blue', ink=8, rim=4, shade=7), (-34, -34, 68, 68))
save('badge-done', dot(0, 0, 22, 'green', ink=7) + line('M-9,0L-2,8L10,-8', 7, '#FFFFFF'), (-27, -27, 54, 54))
save('badge-up',
     cel(oval(0, 0, 27), 'green', ink=8, rim=4, shade=7) + line('M0,13V-11M-11,-1L0,-12L11,-1', 7, '#FFFFFF'),
     (-34, -34, 68, 68))
save('plaster', plaster(0, 0), (-42, -22, 84, 44))

# Shown while the player has to wait: a tea bag swings in a cup.
save('wait', cel('M14,40H78V70Q78,92 58,92H34Q14,92 14,70z', 'cream', ink=8, rim=0, shade=10, over=fill('M0,40H90V54H0z', 'wood'))
     + line('M80,50H86a10,11 0 0 1 0,24H76', 8) + line('M46,42L36,14', 4), (0, 0, 104, 100), pivot=(46, 50))
