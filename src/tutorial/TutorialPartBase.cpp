#include "tutorial/TutorialPartBase.h"

#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "foundation/kinds/MenuTutorialPart.h"

namespace GameFlow {

using MenuPart = TutorialPartBase<MenuTutorialPart>;
COMPONENT(MenuPart)

using FirstMatchPart = TutorialPartBase<FirstMatchTutorialPart>;
COMPONENT(FirstMatchPart)

}
