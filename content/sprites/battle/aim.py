"""Signs for aiming, and signs above tanks. The white ones get a colour that shows the power of the shot."""
from kit import *

# The dots of the trajectory. Those of the previous shot are paler.
save('aim-dot', dot(0, 0, 10, '#FFFFFF', ink=6), (-14, -14, 28, 28), (0, 0))

# An arc around the tank, which turns with the barrel and grows with the power. In the drawing, its middle points up.
arc = 'M{:.4g},{:.4g}A250,250 0 0 1 {:.4g},{:.4g}'.format(*around(0, 0, 250, -118), *around(0, 0, 250, -62))
save('aim-arc', line(arc, 30, '#FFFFFF'), (-150, -320, 300, 120), (0, -250), density=0.6)
save('aim-arc-ink', line(arc, 62), (-150, -320, 300, 120), (0, -250), density=0.6)

save('aim-ring', ring(0, 0, 250, 6, '#FFFFFF', 0.6), (-260, -260, 520, 520), (0, 0), density=0.4)

# A speech bubble with three dots, which is shown above a tank whose player or bot is thinking.
save('wait-dots',
     cel('M0,-60C50,-60 84,-38 84,-6C84,26 52,42 16,44L0,70L-16,44C-52,42 -84,26 -84,-6C-84,-38 -50,-60 0,-60z',
         'cream', ink=9, rim=5, shade=10)
     + dots([(-36, -8), (0, -8), (36, -8)], 10),
     (-96, -72, 192, 152), (0, 70))
