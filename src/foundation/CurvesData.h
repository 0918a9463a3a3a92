#pragma once

#include "engine/animation/Curve.h"

namespace GameFlow {

/// A curve that designers draw and code asks for by its name.
struct CurvesData {
    FIELDS(CurvesData, void, id, points)

    std::string id;
    std::vector<engine::Curve::Point> points;
};

}
