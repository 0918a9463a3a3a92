/*
 * Defines the straight line that a new CurvesData starts with.
 */
#include "foundation/tweens/CurvesData.h"

namespace GameFlow {

const engine::Curve StraightCurve = {{0, 0, 0, 1}, {1, 1, 1, 0}};

}
