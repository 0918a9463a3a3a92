/*
 * Holds the component entry of BezierLine, whose behaviour comes from BezierPlatform.
 */
#include "unused/battle/BezierLine.h"

namespace GameFlow {

COMPONENT(BezierLine)

}
