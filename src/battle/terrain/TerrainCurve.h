#pragma once

#include "engine/animation/Curve.h"
#include "engine/core/Enum.h"

namespace GameFlow {

/// Hills that a designer has drawn. Templates may use further numbers.
NAMED_ENUM(TerrainCurveType, int, TutorialCurve1 = 0, TutorialCurve2 = 1, Beginner1 = 2, Beginner2 = 3,
           General1 = 4, General2 = 5)

/// From the left end of a ground at time 0 to its right end at 1, as shares of its lowest and highest place.
struct TerrainCurve {
    FIELDS(TerrainCurve, void, type, points)

    TerrainCurveType type = TerrainCurveType::TutorialCurve1;
    std::vector<engine::Curve::Point> points;
};

}
