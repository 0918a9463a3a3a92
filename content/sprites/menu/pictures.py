"""Icons for menus. Each is 128 wide and shows one thing in three colours."""
from kit import *


def icon(name, *parts):
    save(f'menu-{name}', '\n'.join(parts), (-8, -8, 144, 144), pivot=(64, 64))


def dome(x, y, color, tilt, flip=False, scale=1.0):
    """The top of a tank that looks over an edge."""
    return at(x, y, piece('M-36,36C-46,-50 46,-50 36,36z', color, rim=4, shade=6)
              + at(0, 0, lamp(-4, 12, 16, color, tilt) + lamp(30, 14, 21, color, tilt), scale=0.82), flip=flip, scale=scale)


def cup(color='yellow', tea='wood'):
    """A trophy in the shape of a tea cup."""
    return '\n'.join([line('M28,36C2,34 8,74 38,74M100,36C126,34 120,74 90,74', 19),
                      line('M28,36C2,34 8,74 38,74M100,36C126,34 120,74 90,74', 7, color),
                      piece('M54,82H74L78,100L92,104L94,116H34L36,104L50,100z', color, shade=6),
                      piece('M22,24H106C106,66 90,90 64,90C38,90 22,66 22,24z', color, shade=12, rim=0),
                      outlined(oval(64, 24, 42, 11), shade(tea), 7),
                      fill(star(64, 58, 17), '#FFFFFF')])


def phone(x, y, turn, screen):
    return at(x, y, piece(box(-25, -42, 50, 84, 11), 'rubber', shade=5) + outlined(box(-16, -31, 32, 56, 4), screen, 4), turn)


# Icons for the main menu.
icon('settings', piece(cog(64, 64, 56, 8), 'cream'), dot(64, 64, 18, shade('blue'), ink=7))
icon('missions',
     piece('M24,20L104,16C110,16 112,20 112,26L114,108C114,114 110,116 104,116L26,118C20,118 18,114 18,108L16,28'
           'C16,22 18,20 24,20z',
           'wood'),
     outlined('M28,34L102,31L104,104L30,106z', 'cream', 5),
     piece('M44,10L84,8L88,30L42,32z', 'steel', ink=6, shade=4),
     line('M38,54l7,8l13,-15M38,82l7,8l13,-15', 8, shade('green')),
     line('M70,56L92,55M70,85L92,84', 8))
icon('gift', piece('M20,58H108L102,112Q101,118 94,118H34Q27,118 26,112z', 'pink', over=fill('M54,50H74V122H54z', 'yellow')),
     piece('M12,40Q12,34 18,34H110Q116,34 116,40L114,60H14z', 'pink', shade=5, over=fill('M52,30H76V64H52z', 'yellow')),
     piece('M62,34C30,36 22,8 40,8C52,8 60,20 62,34z', 'yellow', ink=6, shade=4),
     piece('M66,34C98,36 106,8 88,8C76,8 68,20 66,34z', 'yellow', ink=6, shade=4))
icon('cup', cup())
icon('online',
     piece(oval(64, 64, 52), 'blue', shade=10,
           over=fill('M18,40C30,20 56,8 66,20C74,30 52,36 56,48C60,60 40,56 38,70C36,84 12,70 18,40z'
                     'M78,56C92,44 122,52 122,66C118,92 98,108 88,100C76,92 92,82 82,76C74,72 70,62 78,56z',
                     'green')
                + line('M28,36Q38,24 50,20', 6, rim('blue'))),
     piece('M74,10L46,66H64L52,118L92,54H72L90,14z', 'yellow', rim=0, shade=0))
icon('friends', dome(99, 76, 'red', 14, True, 0.84), dome(29, 76, 'blue', 14, False, 0.84),
     piece(star(64, 26, 20), 'yellow', ink=6, rim=2, shade=3))
icon('shop',
     piece('M22,58H106L104,114H24z', 'wood',
           over=fill('M36,70H62V120H36z', INK) + outlined('M72,70H96V94H72z', rim('yellow'), 5)),
     piece('M22,14H106L120,56C120,72 100,74 99,60C98,74 78,74 78,60C76,74 52,74 50,60C50,74 30,74 29,60'
           'C28,74 8,72 8,56z',
           'cream',
           stripes=[('M40,8H56L50,80H28zM72,8H88L100,80H78z', 'red')]))
icon('hangar', outlined('M10,118V66C10,26 34,8 64,8C94,8 118,26 118,66V118z', 'yellow'),
     line('M18,118V66C18,32 38,16 64,16C90,16 110,32 110,66V118', 12, dash='13 13'),
     outlined('M26,118V68C26,40 42,25 64,25C86,25 102,40 102,68V118z', '#35449A', 6), dome(58, 82, 'blue', 18, scale=0.98))

# Icons for the kinds of matches.
icon('story',
     piece('M8,28L44,14L84,28L120,14V100L84,114L44,100L8,114z', 'cream', shade=8,
           over=fill('M44,0H84V128H44z', shade('cream'), 0.45)),
     line('M24,88Q40,60 58,74T96,52', 8, 'orange', dash='11 9'),
     piece('M88,54C70,34 78,14 94,14C110,14 118,34 100,54L94,62z', 'red', ink=6, shade=4),
     dot(94, 32, 6, '#FFFFFF'))
icon('duel', phone(42, 64, -10, 'blue'), phone(86, 64, 10, 'red'),
     piece('M70,30L48,70H62L54,102L84,58H68L80,32z', 'yellow', ink=6, rim=0, shade=0))
icon('tournament',
     at(64, 58, cup(), scale=0.8, origin=(64, 64)),
     piece('M10,112Q64,76 118,112L110,122Q64,94 18,122z', 'green', ink=6, shade=3))

# Icons for cards, chests and offers.
icon('cards',
     at(44, 70, piece(box(-28, -42, 56, 84, 10), 'purple'), -14),
     at(82, 66, piece(box(-28, -42, 56, 84, 10), 'cream', shade=6) + fill(star(0, 0, 20), 'blue'), 10))
icon('upgrade', piece('M64,8L112,58H86V86H42V58H16z', 'green', shade=10), piece(box(42, 94, 44, 22, 6), 'green', shade=6))
icon('video',
     piece(box(8, 40, 112, 72, 14), 'purple', shade=8),
     fill('M52,58L82,76L52,94z', '#FFFFFF'),
     piece('M10,38L112,12L116,28L14,54z', 'cream', ink=6, shade=3,
           stripes=[('M30,30L46,26L54,48L38,52zM64,22L80,18L88,40L72,44z', 'rubber')]))
icon('clock', dot(64, 68, 46, 'cream', ink=8), line('M64,42V70L82,80', 9),
     piece('M20,30A24,20 0 0 1 50,14zM108,30A24,20 0 0 0 78,14z', 'red', ink=6, shade=3),
     line('M32,106L24,118M96,106L104,118', 9))

# Icons for the settings.
icon('sound', piece('M12,46H36L66,20V108L36,82H12z', 'blue'), line('M82,44Q96,64 82,84M98,30Q122,64 98,98', 9))
icon('music', line('M46,92V30L104,16V78', 21), line('M46,92V30L104,16V78', 8, 'purple'),
     piece(oval(33, 94, 19, 16), 'purple', shade=5),
     piece(oval(91, 80, 19, 16), 'purple', shade=5))
icon('vibration', phone(64, 64, 0, 'teal'), line('M22,44V84M106,44V84M6,54V74M122,54V74', 8))
icon('bell', line('M64,10V22', 12), dot(64, 104, 12, 'yellow', ink=7),
     piece('M64,18C92,18 98,42 98,62C98,80 106,86 114,96H14C22,86 30,80 30,62C30,42 36,18 64,18z', 'yellow'))
icon('help', piece(oval(64, 64, 50), 'teal'),
     line('M48,50A16,16 0 1 1 70,66Q64,70 64,78', 12, '#FFFFFF'),
     dot(64, 94, 8, '#FFFFFF'))
icon('mail', piece(box(10, 28, 108, 78, 10), 'cream'), line('M16,36L64,74L112,36', 7),
     piece(oval(64, 78, 13), 'red', ink=5, shade=3))
icon('privacy',
     piece('M24,10H82L106,34V118H24z', 'cream'),
     line('M42,46H88M42,64H88M42,82H66', 7, shade('cream')),
     at(88, 92, inside('shield'), scale=0.5, origin=(50, 50)))

# Icons for messages that something is missing.
icon('no-network',
     line('M14,50Q64,6 114,50M34,72Q64,46 94,72', 21),
     line('M14,50Q64,6 114,50M34,72Q64,46 94,72', 9, 'blue'),
     dot(64, 98, 12, 'blue', ink=7), line('M26,16L104,108', 21), line('M26,16L104,108', 9, 'red'))

# Icons for missions.
icon('damage', at(64, 64, inside('power'), scale=1.2, origin=(50, 50)))
icon('beaten', dome(64, 76, 'red', -4, scale=1.2), plaster(70, 42, -14, 1.1))
icon('miles', piece('M40,116L56,14H72L88,116z', 'rubber', shade=0, rim=0), line('M64,24V36M64,48V64M64,80V102', 7, 'cream'),
     piece('M96,20H118V42H96z', 'green', ink=6, shade=3), line('M96,20V70', 7))
icon('crate',
     piece(box(18, 30, 92, 84, 8), 'wood', over=line('M18,52H110M18,92H110', 6)),
     piece(star(64, 72, 26), 'yellow', ink=6, rim=2, shade=4))
icon('shots', dot(40, 84, 26, 'rubber', ink=7), dot(32, 74, 7, rim('rubber')),
     line('M62,62Q84,28 112,30', 8, dash='4 15').replace('butt', 'round'),
     piece(star(104, 34, 20, 0.6, 8), 'orange', ink=6, shade=3))
