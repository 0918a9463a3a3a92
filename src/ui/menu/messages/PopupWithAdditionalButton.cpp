#include "ui/menu/messages/PopupWithAdditionalButton.h"

#include "foundation/windows/buttons/ButtonBase.h"

namespace GameFlow {

COMPONENT(PopupWithAdditionalButton)

}
