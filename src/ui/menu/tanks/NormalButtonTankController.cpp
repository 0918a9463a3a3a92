/*
 * Supplies the COMPONENT definition of a button that adds no behaviour.
 */
#include "ui/menu/tanks/NormalButtonTankController.h"

namespace GameFlow {

COMPONENT(NormalButtonTankController)

}
