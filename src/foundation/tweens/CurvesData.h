#pragma once

#include "engine/animation/Curve.h"

#include <string>
#include <vector>

namespace GameFlow {

/// From 0 to 1 in the same time, at one speed.
extern const std::vector<engine::Curve::Point> StraightCurve;

/// A curve drawn by a designer, and the name by which the game asks for it.
struct CurvesData {
    FIELDS(CurvesData, void, id, curve)

    std::string id = "<enter id>";
    std::vector<engine::Curve::Point> curve = StraightCurve;
};

}
