/*
 * Contains just the component macro; the class adds no behaviour to its base.
 */
#include "battle/LevelPlayerAndTwoAIVsThreeAI.h"

namespace GameFlow {

COMPONENT(LevelPlayerAndTwoAIVsThreeAI)

}
