/*
 * Needs no methods here, since the behaviour comes from Touchable.
 */
#include "engine/ui/TouchBlocker.h"

namespace engine {

COMPONENT(TouchBlocker)

}
