#pragma once

#include "engine/animation/Curve.h"
#include "engine/core/Enum.h"

namespace GameFlow {

/// The names of TerrainCurves. Templates may contain further ones, which have only a number.
NAMED_ENUM(TerrainCurveType, int, TutorialCurve1 = 0, TutorialCurve2 = 1, Molehill = 2, Bathtub = 3,
           Ripples = 4, Slide = 5, Sugarloaf = 6, Camel = 7, Gorge = 8, Stairs = 9, Lookout = 10, Saucer = 11)

/// Hills that a designer has drawn. Each point is the top of a hill, the bottom of a valley or the edge of a
/// plain. x goes from 0 to 1 across the ground. Height 1 is that of the highest possible hill.
struct TerrainCurve {
    FIELDS(TerrainCurve, void, type, points, LeftTankPosition, RightTankPosition)

    TerrainCurveType type = TerrainCurveType::TutorialCurve1;
    engine::Curve points;

    // Never read: tanks start at the borders of the ground.
    engine::Vec2 LeftTankPosition;
    engine::Vec2 RightTankPosition;
};

}
