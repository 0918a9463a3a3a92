/*
 * Holds just the COMPONENT entry of ButtonBase, without any methods.
 */
#include "ui/framework/buttons/ButtonBase.h"

namespace GameFlow {

COMPONENT(ButtonBase)

}
