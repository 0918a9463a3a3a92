/*
 * Holds just the COMPONENT entry of ButtonBase; touches are forwarded inline in the header.
 */
#include "foundation/windows/buttons/ButtonBase.h"

namespace GameFlow {

COMPONENT(ButtonBase)

}
