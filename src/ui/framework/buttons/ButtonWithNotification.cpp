/*
 * Holds just the COMPONENT entry of ButtonWithNotification, without any methods.
 */
#include "ui/framework/buttons/ButtonWithNotification.h"

namespace GameFlow {

COMPONENT(ButtonWithNotification)

}
