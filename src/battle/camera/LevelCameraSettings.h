#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// The bounds and scales of the battle camera on a ground. A larger scale shows more of the battle: at 8 the
/// screen is as wide as nine tanks.
class LevelCameraSettings {
    FIELDS(LevelCameraSettings, void, size, isMoving, startScale, minScale, maxScale, minUserZoomScale,
           maxUserZoomScale, cameraZoomCoeff, fastSwipeSpeedActivate, scaleRangeOnBounce, endNotZoomOutScale,
           maxNotZoomOutMinY, maxNotZoomOutMaxY, minY, maxY, minX, maxX, tankOnScreenPositionY, minSwipeY,
           maxSwipeY, minSwipeX, maxSwipeX)

public:
    float size = 0;         ///< Never read.
    bool isMoving = false;  ///< Never read.
    float startScale = 8;   ///< Scale of the camera at the start of a battle.
    float minScale = 8;     ///< Scale of the camera at the farthest distance.
    float maxScale = 5;     ///< Scale of the camera at the nearest distance.
    /// A pinch can take the camera up to this scale. If isEnableBounceOnZoom is true, the camera then springs
    /// back to minScale.
    float minUserZoomScale = 10;
    float maxUserZoomScale = 5;
    /// Change of the camera's scale for each unit of a pinch, on a screen that is 1080 high.
    float cameraZoomCoeff = 0.01f;
    float fastSwipeSpeedActivate = 0;  ///< Never read.
    /// Widens the range of scales at both ends: the farthest scale is minScale plus this, and the nearest is
    /// below maxScale.
    float scaleRangeOnBounce = 2;
    float endNotZoomOutScale = 0;  ///< Never read.
    float maxNotZoomOutMinY = 0;   ///< Never read.
    float maxNotZoomOutMaxY = 0;   ///< Never read.

    // Bounds for the middle of the camera.
    float minY = 1650;
    float maxY = 4200;
    float minX = -8000;
    float maxX = 7900;

    /// The middle of the camera is this many screen heights above a tank at which it looks.
    float tankOnScreenPositionY = 0.1;

    // Bounds within which swipes can push the camera. The camera springs back afterwards.
    float minSwipeY = 1350;
    float maxSwipeY = 4700;
    float minSwipeX = -9000;
    float maxSwipeX = 8900;
};

}
