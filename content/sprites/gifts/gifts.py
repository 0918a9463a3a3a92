"""Drawings for missions, daily gifts and the gift of the story."""
from kit import *

PAPER = '#FFDDAE'

# A flat disc of light behind a chest, to which the window gives a colour.
save('gift-disc', dot(0, 0, 168, '#FFFFFF'), (-168, -168, 336, 336), density=1.2)

# The paper behind the gift of one day, 236 wide, and the paper's point towards the next day.
save('gift-day', outlined(box(-118, -118, 236, 236, 30), PAPER), (-122, -122, 244, 244), (0, 0))
save('gift-nose', fill('M-7,-22H2L20,0L2,22H-7z', PAPER) + line('M0,-22L20,0L0,22', 7), (-8, -28, 34, 56), (0, 0))
save('gift-today',
     line(box(-121, -121, 242, 242, 34), 20) + line(box(-121, -121, 242, 242, 34), 10, 'yellow'),
     (-134, -134, 268, 268), (0, 0))

# The strips of colour above the gift of a day.
for color in ('blue', 'orange', 'purple'):
    top = 'M4,62V31a27,27 0 0 1 27,-27H213a27,27 0 0 1 27,27V62z'
    save(f'gift-head-{color}', outlined(top, color) + fill('M8,52H236V59H8z', shade(color)) + line('M33,14H211', 6, rim(color)),
         (0, 0, 244, 66), (122, 2))

# A biscuit, which the gopher has found in a tin.
save('gift-biscuit', cel('M-34,-16A38,38 0 1 0 20,-32Q22,-14 4,-16Q6,0 -12,-4Q-18,-18 -34,-16z', 'wood', ink=7, rim=3, shade=7)
     + dots([(-14, 14), (10, 8), (2, 26), (24, -6)], 5), (-48, -44, 96, 92), (0, 0))

# A puff of steam from the kettle in NotificationsPopup.
save('gift-puff', dot(0, 0, 26, 'cream', ink=7), (-32, -32, 64, 64))

# A stage for the gift, in the shape of a level on the story map, and two eyes inside the gift.
save('gift-stage',
     outlined('M-236,0a236,92 0 0 1 472,0v46a236,92 0 0 1 -472,0z', shade('blue'), 11)
     + fill(oval(0, 0, 231, 87), 'blue')
     + line(oval(0, 0, 170, 66), 5, shade('blue'), 0.55)
     + line('M-210.6,-27.9A224,82 0 0 1 210.6,-27.9', 6, rim('blue')),
     (-246, -100, 492, 250), (0, 0))


def peeking(x, radius, tilt):
    """A headlight that looks out of the dark."""
    name = new_id()
    lid = (f'<g transform="rotate({tilt} {x} -24)">'
           + fill(f'M{x - 40},-70h80v38h-80z', 'purple')
           + line(f'M{x - 40},-32h80', 7)
           + '</g>')
    return (f'<clipPath id="{name}"><circle cx="{x}" cy="-24" r="{radius}"/></clipPath>' + dot(x, -24, radius, 'yellow')
            + f'<g clip-path="url(#{name})">{lid}</g>' + dot(x + 5, -16, 7, '#FFFFFF') + ring(x, -24, radius, 7))


save('gift-eyes', outlined('M-118,14L-112,-62H112L118,14z', '#241343', 9) + peeking(-36, 29, 8) + peeking(34, 29, -8),
     (-126, -70, 252, 92), (0, 0))
