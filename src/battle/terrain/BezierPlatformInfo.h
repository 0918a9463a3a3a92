#pragma once

#include "battle/terrain/BezierControlPointMode.h"
#include "engine/core/Type.h"
#include "engine/core/Vec3.h"

#include <string>
#include <vector>

namespace GameFlow {

/// The position and angle of a decal on a BezierPlatform.
struct DecalTransform {
    FIELDS(DecalTransform, void, position, angle)

    engine::Vec2 position;
    float angle = 0;
};

/// The saved data of a BezierPlatform.
struct BezierPlatformInfo {
    FIELDS(BezierPlatformInfo, void, textureName, stepPerPoint, basePoints, modes, platformType, hasStands,
           distanceBetweenStands, firstStandHeight, standPositions, hasDecals, distanceBetweenDecals,
           decalsTransforms)

    std::string textureName;
    int stepPerPoint = 0;
    std::vector<engine::Vec2> basePoints;  ///< Control points of the platform's line.
    std::vector<BezierControlPointMode> modes;
    int platformType = 0;

    // Posts (stands) below the platform, and decals on it. There are none if the distance between them is 0.
    bool hasStands = false;
    float distanceBetweenStands = 0;
    float firstStandHeight = 0;
    std::vector<engine::Vec3> standPositions;
    bool hasDecals = false;
    float distanceBetweenDecals = 0;
    std::vector<DecalTransform> decalsTransforms;
};

/// The saved data of a BezierGround, which matches don't use.
struct BezierGroundTopInfo {
    FIELDS(BezierGroundTopInfo, void, platformInfo, groundTopTextureName, groundTopBasePoints, groundTopModes)

    std::string platformInfo;
    std::string groundTopTextureName;
    std::vector<engine::Vec2> groundTopBasePoints;
    std::vector<BezierControlPointMode> groundTopModes;
};

}
