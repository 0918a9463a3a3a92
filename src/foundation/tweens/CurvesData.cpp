#include "foundation/tweens/CurvesData.h"

namespace GameFlow {

const std::vector<engine::Curve::Point> StraightCurve = {{0, 0, 0, 1}, {1, 1, 1, 0}};

}
