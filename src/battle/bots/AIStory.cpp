#include "battle/bots/AIStory.h"

namespace GameFlow {

COMPONENT(AIStory)

}
