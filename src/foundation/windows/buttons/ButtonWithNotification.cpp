/*
 * Holds just the COMPONENT entry of ButtonWithNotification and adds no behaviour.
 */
#include "foundation/windows/buttons/ButtonWithNotification.h"

namespace GameFlow {

COMPONENT(ButtonWithNotification)

}
