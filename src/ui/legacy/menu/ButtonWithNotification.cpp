/*
 * Holds only the COMPONENT line, as the class's method is inline.
 */
#include "ui/legacy/menu/ButtonWithNotification.h"

namespace GameFlow {

COMPONENT(ButtonWithNotification)

}
