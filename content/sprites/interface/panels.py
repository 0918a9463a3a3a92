"""What lies behind buttons, texts and pictures: panels, rows, plates, bars, tiles."""
from kit import *

Well, Plate, Paper, Row = '#241343', '#43297A', COLORS['cream'].lit, '#FFDDAE'


def panel(width, height, color='purple', paper=Paper, radius=44, margin=16, head=0, lip=14, ink=9):
    tone, bend = tones(color), radius - 10
    inside = box(ink + margin, ink + margin + head, width - 2 * (ink + margin),
                 height - 2 * (ink + margin) - lip - head, radius - margin)
    return (outlined(box(ink / 2, ink / 2, width - ink, height - ink, radius), tone.shade, ink)
            + fill(box(ink, ink, width - 2 * ink, height - 2 * ink - lip, radius - ink / 2), tone.lit)
            + line(f'M{ink + 6},{ink + radius}a{bend},{bend} 0 0 1 {bend},{-bend}H{width - ink - 6 - bend}'
                   f'a{bend},{bend} 0 0 1 {bend},{bend}', 6, tone.rim)
            + outlined(inside, paper, 6))


def plate(width, height, color=Plate, radius=99, ink=7):
    return outlined(box(ink / 2, ink / 2, width - ink, height - ink, radius), color, ink)


for name, color in (('panel', 'purple'), ('panel-blue', 'blue'), ('panel-yellow', 'yellow')):
    save(name, panel(160, 170, color), (0, 0, 160, 170), borders=(64, 64, 64, 64))
save('panel-titled', panel(160, 280, head=76), (0, 0, 160, 280), borders=(64, 140, 64, 64))
save('panel-dark', panel(160, 170, 'purple', Plate), (0, 0, 160, 170), borders=(64, 64, 64, 64))

# Rows and cards, which lie on a panel.
for name, color in (('row', Row), ('row-done', '#BDE98A'), ('row-dark', Plate), ('row-locked', COLORS['off'].rim)):
    save(name, plate(120, 120, color, 26, 6), (0, 0, 120, 120), borders=(34, 34, 34, 34))

# Plates for words and numbers over a picture.
for name, color in (('plate', Plate), ('plate-red', lit('red')), ('plate-purple', shade('purple')),
                    ('plate-blue', shade('blue')), ('plate-green', shade('green')), ('plate-cream', Paper)):
    save(name, plate(120, 60, color), (0, 0, 120, 60), borders=(31, 30, 31, 30))

# Plates for two lines, or for something large. A plate is scaled as a whole, so a high one has an outline of its own.
for name, color in (('plate-high', Plate), ('plate-high-cream', Paper)):
    save(name, plate(140, 120, color), (0, 0, 140, 120), borders=(61, 60, 61, 60))

# A bar consists of its back and a fill, of which the game shows only a part.
save('bar-back', plate(96, 48, Well, ink=8), (0, 0, 96, 48), borders=(26, 24, 26, 24))
for color in ('blue', 'red', 'green', 'orange', 'yellow', 'cream'):
    tone = tones(color)
    light = '' if color == 'cream' else line('M14,8H66', 4, tone.rim)
    save(f'bar-{color}', fill(box(0, 0, 80, 32, 16), tone.lit if color == 'cream' else tone.shade)
         + fill(box(0, 0, 80, 25, 12.5), tone.lit) + light, (0, 0, 80, 32), borders=(18, 16, 18, 16))

save('bar-white',  # A fill to which the game gives the colour of a team.
     fill(box(0, 0, 80, 32, 16), '#AAB0C8') + fill(box(0, 0, 80, 25, 12.5), '#E4E6F0') + line('M14,8H66', 4, '#FFFFFF'),
     (0, 0, 80, 32), borders=(18, 16, 18, 16))

# Switches, the stick for driving, and the dots that count the pages of a list.
for name, color in (('switch-on', 'green'), ('switch-off', 'off')):
    save(name, outlined(box(4, 14, 160, 76, 38), shade(color), 8) + fill(box(8, 26, 152, 60, 30), lit(color)), (0, 0, 168, 104))
save('stick', plate(360, 164) + line('M58,58L34,82L58,106M302,58L326,82L302,106', 14, '#B79BEF'), (0, 0, 360, 164))
save('page', dot(14, 14, 11, Plate, ink=5), (0, 0, 28, 28))
save('page-current', dot(14, 14, 11, 'yellow', ink=5), (0, 0, 28, 28))
save('pip', outlined(box(3, 3, 22, 14, 5), 'yellow', 5), (0, 0, 28, 20))

# Tiles behind the icons of weapons. The colour shows how rare a weapon is. The slot is for the weapon bar.
for color in ('blue', 'purple', 'yellow', 'off'):
    save(f'tile-{color}', outlined(box(3, 3, 120, 120, 22), shade(color), 6) + fill(box(6, 6, 114, 100, 19), lit(color)),
         (0, 0, 126, 126), borders=(30, 30, 30, 40))
save('tile-ring', line(box(8, 8, 126, 126, 26), 18) + line(box(8, 8, 126, 126, 26), 8, 'yellow'), (-4, -4, 150, 150),
     borders=(40, 40, 40, 40))

# Round portraits: blue for the player's team, red for the opponents.
for color in ('blue', 'red', 'yellow'):
    inner = ring(0, 0, 56, 5, 'yellow') if color == 'blue' else ''
    save(f'badge-{color}', dot(0, 0, 61, color, ink=7) + inner + dot(0, 0, 50, '#CDEBEF'), (-68, -68, 136, 136), pivot=(0, 0))

# A speech bubble for hints. Its tail is a separate drawing, so that it can be at any edge.
save('bubble', cel(box(6, 6, 148, 128, 34), 'cream', ink=8, shade=10, rim=0), (0, 0, 160, 140), borders=(46, 46, 46, 50))
save('bubble-tail', fill('M-26,-14L0,34L26,-14z', 'cream') + line('M-26,-6L0,34L26,-6', 8), (-34, -20, 68, 62), pivot=(0, -8))
save('shade', f'<rect width="16" height="16" fill="{INK}"/>', (0, 0, 16, 16), borders=(4, 4, 4, 4))
