"""Drawings for the window in which new players agree to the terms: two documents, and a tank that reads them."""
from kit import *


def lens(x, y, radius):
    return (dot(x, y, radius, '#CBFFF0', opacity=0.16) + ring(x, y, radius, 19) + ring(x, y, radius, 8, 'red')
            + line(f'M{x - radius * 0.5:g},{y - radius * 0.1:g}Q{x - radius * 0.42:g},{y - radius * 0.5:g}'
                   f' {x - radius * 0.05:g},{y - radius * 0.56:g}', 6, '#FFFFFF'))


# Glasses over both headlights. Their pivot is the middle of the nearer lens.
save('reading-glasses', line('M-44,-8Q-70,-20 -92,-14', 19) + line('M-44,-8Q-70,-20 -92,-14', 8, 'red')
     + lens(37, -21, 32) + lens(0, 0, 44), (-110, -90, 210, 160), (0, 0))

# The terms: a paper with a seal. The privacy policy is a paper with a shield.
save('menu-terms', piece('M24,4H78L104,30V124H24z', 'cream') + line('M40,36H66M40,56H88M40,76H88', 7, shade('cream'))
     + outlined('M78,4V30H104z', shade('cream'), 6) + piece('M70,98L62,126L76,119L84,128L92,119L106,126L98,98z', 'red', 6, 0, 5)
     + piece(oval(84, 92, 20), 'red', 6, 3, 6), (-8, -8, 144, 144), (64, 64))

# The sign on buttons that open the browser.
save('icon-browser', line('M-4,-20H-22V22H20V4M4,-24H24V-4M22,-22L-2,2', 10, '#FFFFFF'), (-36, -36, 72, 72))

# The logo of the maker of the game: a bottle top.
save('maker-logo', piece(cog(0, 0, 66, 14, 0.07), 'red', 8, 5, 9) + dot(0, -3, 46, '#FFF0D3', ink=6)
     + at(3, -2, inside('wait'), scale=0.68, origin=(50, 50)), (-74, -74, 148, 148))
