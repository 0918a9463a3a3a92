#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How far the battle camera may go on a ground. A larger scale shows more of the battle: at 8 the screen is
/// 3840 units wide, and a tank takes a ninth of it.
class LevelCameraSettings {
    FIELDS(LevelCameraSettings, void, size, isMoving, startScale, minScale, maxScale, minUserZoomScale,
           maxUserZoomScale, cameraZoomCoeff, fastSwipeSpeedActivate, scaleRangeOnBounce, endNotZoomOutScale,
           maxNotZoomOutMinY, maxNotZoomOutMaxY, minY, maxY, minX, maxX, tankOnScreenPositionY, minSwipeY,
           maxSwipeY, minSwipeX, maxSwipeX)

public:
    float size = 0;
    bool isMoving = false;
    float startScale = 8;         ///< When a battle begins.
    float minScale = 8;           ///< The farthest away.
    float maxScale = 5;           ///< The closest.
    float minUserZoomScale = 10;  ///< The farthest for fingers, and to see all tanks at once.
    float maxUserZoomScale = 5;
    float cameraZoomCoeff = 0.01f;  ///< Scale for a pinch of one unit, on a screen that is 1080 high.
    float fastSwipeSpeedActivate = 0;
    float scaleRangeOnBounce = 2;  ///< Fingers may overshoot the scale by so much.
    float endNotZoomOutScale = 0;
    float maxNotZoomOutMinY = 0;
    float maxNotZoomOutMaxY = 0;

    // Where its centre may be.
    float minY = 1650;
    float maxY = 4200;
    float minX = -8000;
    float maxX = 7900;

    float tankOnScreenPositionY = 0.1;  ///< The centre is so many screen heights above a tank it looks at.

    // Where fingers may push it for a moment.
    float minSwipeY = 1350;
    float maxSwipeY = 4700;
    float minSwipeX = -9000;
    float maxSwipeX = 8900;
};

}
