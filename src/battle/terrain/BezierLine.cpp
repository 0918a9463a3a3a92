/*
 * Applies the component macro to BezierLine and defines no methods.
 */
#include "battle/terrain/BezierLine.h"

namespace GameFlow {

COMPONENT(BezierLine)

}
