#include "battle/terrain/Grave.h"

namespace GameFlow {

COMPONENT(Grave)

}
