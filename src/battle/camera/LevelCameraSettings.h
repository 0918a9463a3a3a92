#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How far the battle camera may go on a ground. A larger scale shows more of the battle.
class LevelCameraSettings {
    FIELDS(LevelCameraSettings, void, size, isMoving, startScale, minScale, maxScale, minUserZoomScale,
           maxUserZoomScale, cameraZoomCoeff, fastSwipeSpeedActivate, scaleRangeOnBounce, endNotZoomOutScale,
           maxNotZoomOutMinY, maxNotZoomOutMaxY, minY, maxY, minX, maxX, tankOnScreenPositionY, minSwipeY,
           maxSwipeY, minSwipeX, maxSwipeX)

public:
    float size = 0;
    bool isMoving = false;
    float startScale = 0;  ///< When a battle begins.
    float minScale = 0;    ///< The farthest away.
    float maxScale = 0;    ///< The closest.
    float minUserZoomScale = 0;
    float maxUserZoomScale = 0;
    float cameraZoomCoeff = 0;  ///< Scale for each pixel between two fingers.
    float fastSwipeSpeedActivate = 0;
    float scaleRangeOnBounce = 0;  ///< Fingers may overshoot the scale by so much.
    float endNotZoomOutScale = 0;
    float maxNotZoomOutMinY = 0;
    float maxNotZoomOutMaxY = 0;

    // Where its centre may be.
    float minY = 0;
    float maxY = 0;
    float minX = 0;
    float maxX = 0;

    float tankOnScreenPositionY = 0;  ///< The centre is so many screen heights above a tank it looks at.

    // Where fingers may push it for a moment.
    float minSwipeY = 0;
    float maxSwipeY = 0;
    float minSwipeX = 0;
    float maxSwipeX = 0;
};

}
