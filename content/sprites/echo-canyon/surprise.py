"""The waves of the echo in Echo Canyon."""
from ground import *

actor('echo-wave',
      line('M-70,-56Q-112,0 -70,56M70,-56Q112,0 70,56', 15, '#FFFDF2')
      + line('M-86,-46Q-116,0 -86,46M86,-46Q116,0 86,46', 6, '#B5628F'))
