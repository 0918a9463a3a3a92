#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// Makes a new ground three times as wide as in the game, so that no end is in the way of a shot, a drive or
/// the camera.
inline void Widen(TerrainBase& ground) {
    ground.leftBorder = -10400;
    ground.rightBorder = 10300;
    ground.bottomLimitDestroy = 990;
    ground.topLimitDestroy = 3000;
    LevelCameraSettings& camera = ground.horizontalLevelCameraSettings;
    camera.minX = -7000;
    camera.maxX = 6900;
    camera.minSwipeX = -7400;
    camera.maxSwipeX = 7300;
}

}
