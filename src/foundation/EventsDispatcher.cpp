/*
 * Invokes COMPONENT for EventsDispatcher, whose Call methods are defined in the header.
 */
#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(EventsDispatcher)

}
