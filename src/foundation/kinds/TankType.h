#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of tanks. Saved progress holds the numbers, so they never change.
NAMED_ENUM(TankType, int, None = 0, Abrams = 1, AbramsEnemy = 2, Koalitsia = 3, Buratino = 4, German = 5,
           Flame = 6, Seige = 7, Arta = 8, Mark7 = 9, Maco = 10, Rocket = 11, T34 = 12, Tiger = 13,
           Pinky = 14, Atomic = 15, Toxic = 16, Dubstep = 17, Mark1 = 18, Mountain = 19, Halloween = 20)

}
