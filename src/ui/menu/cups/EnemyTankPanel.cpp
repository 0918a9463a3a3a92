#include "ui/menu/cups/EnemyTankPanel.h"

namespace GameFlow {

COMPONENT(EnemyTankPanel)

}
