/*
 * Registers the component, whose fields are all in the header.
 */
#include "legacy/ShopOldManager.h"

namespace GameFlow {

COMPONENT(ShopOldManager)

}
