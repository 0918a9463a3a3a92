/*
 * Defines the component LevelVsAI, which adds no behaviour of its own to Level.
 */
#include "battle/LevelVsAI.h"

namespace GameFlow {

COMPONENT(LevelVsAI)

}
