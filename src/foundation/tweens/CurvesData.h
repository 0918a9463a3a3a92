#pragma once

#include "engine/animation/Curve.h"

#include <string>
#include <vector>

namespace GameFlow {

/// The curve of a constant speed: a straight line from 0 to 1.
extern const engine::Curve StraightCurve;

/// A curve from the settings, and the id by which code finds it.
struct CurvesData {
    FIELDS(CurvesData, void, id, curve)

    CurvesData() = default;
    CurvesData(std::string id, engine::Curve curve) : id(std::move(id)), curve(std::move(curve)) {}

    // The first and the last point of the curve.
    const engine::Curve::Point& GetBegin() const { return curve.GetPoints().front(); }
    const engine::Curve::Point& GetEnd() const { return curve.GetPoints().back(); }

    std::string id = "<enter id>";
    engine::Curve curve = StraightCurve;
};

}
