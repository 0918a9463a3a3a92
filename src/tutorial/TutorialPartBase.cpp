#include "tutorial/TutorialPartBase.h"

#include "tutorial/FirstMatchTutorialPart.h"
#include "tutorial/MenuTutorialPart.h"

namespace GameFlow {

using MenuPart = TutorialPartBase<MenuTutorialPart>;
COMPONENT(MenuPart)

using FirstMatchPart = TutorialPartBase<FirstMatchTutorialPart>;
COMPONENT(FirstMatchPart)

}
