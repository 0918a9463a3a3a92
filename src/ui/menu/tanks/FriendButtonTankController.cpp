/*
 * Supplies the COMPONENT definition of a button whose methods are all inline.
 */
#include "ui/menu/tanks/FriendButtonTankController.h"

namespace GameFlow {

COMPONENT(FriendButtonTankController)

}
