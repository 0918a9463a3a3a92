"""Drawings that only the opening film shows."""
from kit import *

# A cup of tea on a saucer, which stands at 0, 0.
save('tea-cup',
     piece('M-84,-26Q0,0 84,-26Q76,6 44,8H-44Q-76,6 -84,-26z', 'cream')
     + line('M40,-62C78,-68 76,-22 34,-28', 17) + line('M40,-62C78,-68 76,-22 34,-28', 6, 'blue')
     + cel('M-50,-84H50Q48,-10 14,-6H-14Q-48,-10 -50,-84z', 'blue', ink=7, rim=3, shade=9,
           stripes=[('M-60,-56H60V-42H-60z', 'cream')])
     + outlined(oval(0, -84, 50, 13), '#C9713A'),
     area=(-92, -106, 184, 120), pivot=(0, 0))

# A sugar cube, which the tanks in the film fire.
save('sugar-cube',
     cel('M-24,-20L2,-32L28,-20V14L2,28L-24,14z', 'white', ink=7, rim=0, shade=0)
     + fill('M-20,-17L2,-7V23L-20,12z', '#E6EBFF') + line('M-21,-18L2,-7L25,-18M2,-7V25', 4, '#B9C3EA')
     + dots([(-12, 0), (-6, 10), (12, -2), (16, 8)], 2),
     area=(-34, -38, 70, 74), pivot=(0, 0))
