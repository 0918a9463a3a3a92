#include "ui/menu/messages/PopupWithAdditionalButton.h"

#include "ui/framework/buttons/ButtonBase.h"

namespace GameFlow {

COMPONENT(PopupWithAdditionalButton)

}
