#pragma once

#include "engine/animation/Curve.h"

#include <string>
#include <vector>

namespace GameFlow {

/// From 0 to 1 in the same time, at one speed.
extern const engine::Curve StraightCurve;

/// A curve drawn by a designer, and the name by which the game asks for it.
struct CurvesData {
    FIELDS(CurvesData, void, id, curve)

    CurvesData() = default;
    CurvesData(std::string id, engine::Curve curve) : id(std::move(id)), curve(std::move(curve)) {}

    // Its first and last point.
    const engine::Curve::Point& GetBegin() const { return curve.GetPoints().front(); }
    const engine::Curve::Point& GetEnd() const { return curve.GetPoints().back(); }

    std::string id = "<enter id>";
    engine::Curve curve = StraightCurve;
};

}
