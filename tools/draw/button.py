"""Functions for drawing buttons. A button stands on a lip. If pressed, it sinks; if disabled, it is grey and low."""
from kit import *

Lip = 14
States = {'normal': 0, 'pressed': Lip - 4, 'disabled': Lip - 6}  # How far a button has sunk in each state.


def slab(width, height, color, state, radius, lip=Lip, ink=8):
    tone = tones('off' if state == 'disabled' else color)
    sunk = round(States[state] * lip / Lip)
    face = box(ink, ink + sunk, width - 2 * ink, height - 2 * ink - lip, radius - ink / 2)
    parts = [outlined(box(ink / 2, ink / 2 + sunk, width - ink, height - ink - sunk, radius), tone.shade, ink),
             fill(face, tone.lit)]
    if state == 'normal':
        bend = radius - ink / 2 - 4
        parts.append(line(f'M{ink + 5},{ink + bend + 6:g}a{bend:g},{bend:g} 0 0 1 {bend:g},{-bend:g}'
                          f'H{width - ink - 5 - bend:g}a{bend:g},{bend:g} 0 0 1 {bend:g},{bend:g}', 6, tone.rim))
    if state == 'pressed':
        parts.append(fill(face, tone.shade, 0.45))
    return '\n'.join(parts)


def disc(size, color, state='normal', lip=Lip, ink=9):
    tone = tones('off' if state == 'disabled' else color)
    sunk = round(States[state] * lip / Lip)
    radius, middle = (size - ink) / 2, size / 2 + sunk
    around_it = f'a{radius:g},{radius:g} 0 0 1'
    parts = [outlined(f'M{ink / 2:g},{middle:g}{around_it} {2 * radius:g},0v{lip - sunk}{around_it} {-2 * radius:g},0z',
                      tone.shade, ink),
             dot(size / 2, middle, radius - ink / 2 + 0.5, tone.lit)]
    if state == 'normal':
        bend = radius - ink / 2 - 7
        parts.append(line(f'M{size / 2 - bend * 0.94:.4g},{middle - bend * 0.34:.4g}'
                          f'A{bend:g},{bend:g} 0 0 1 {size / 2 + bend * 0.94:.4g},{middle - bend * 0.34:.4g}', 7, tone.rim))
    if state == 'pressed':
        parts.append(dot(size / 2, middle, radius - ink / 2 + 0.5, tone.shade, opacity=0.45))
    return '\n'.join(parts)
