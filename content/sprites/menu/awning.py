"""The striped awning that covers the screen while the game changes to another one."""
from kit import *

Width, Drop, Round = 120, 40, 60  # The measures of a stripe, which ends in a half circle.


def hem(x, color):
    path = f'M{x},-20V{Drop}a{Round},{Round} 0 0 0 {Width},0V-20z'
    return fill(path, shade(color)) + fill(f'M{x},-20V{Drop - 14}a{Round},{Round} 0 0 0 {Width},0V-20z', lit(color))


cloth = ''.join(fill(f'M{x},0h{Width}v120h-{Width}z', lit(color)) for x, color in ((0, 'red'), (Width, 'cream')))
save('awning', cloth, (0, 0, 2 * Width, 120), repeats=True)

edge = ''.join(f'M{x},{Drop}a{Round},{Round} 0 0 0 {Width},0' for x in (0, Width))
save('awning-hem', hem(0, 'red') + hem(Width, 'cream') + line(edge, 9), (0, 0, 2 * Width, Drop + Round + 8), repeats=True)
