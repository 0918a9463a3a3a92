#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of tanks. The names and numbers are saved, so they must never change.
NAMED_ENUM(TankType, int, None = 0, Abrams = 1, Koalitsia = 3, AbramsEnemy = 2, Mark1 = 18, T34 = 12,
           Mark7 = 9, German = 5, Pinky = 14, Flame = 6, Maco = 10, Buratino = 4, Seige = 7, Arta = 8,
           Toxic = 16, Tiger = 13, Rocket = 11, Mountain = 19, Halloween = 20, Atomic = 15, Dubstep = 17)

}
