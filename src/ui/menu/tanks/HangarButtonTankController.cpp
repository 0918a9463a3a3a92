#include "ui/menu/tanks/HangarButtonTankController.h"

namespace GameFlow {

COMPONENT(HangarButtonTankController)

}
