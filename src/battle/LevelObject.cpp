#include "battle/LevelObject.h"

namespace GameFlow {

COMPONENT(LevelObject)

}
