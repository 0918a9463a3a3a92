/*
 * Contains just the component macro, since the class adds no behaviour to Level.
 */
#include "battle/LevelPlayerAndOneAiVsTwoAI.h"

namespace GameFlow {

COMPONENT(LevelPlayerAndOneAiVsTwoAI)

}
