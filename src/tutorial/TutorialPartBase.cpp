/*
 * Passes the tutorial part class of each tutorial to COMPONENT, under an alias without template
 * brackets.
 */
#include "tutorial/TutorialPartBase.h"

#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "foundation/kinds/MenuTutorialPart.h"

namespace GameFlow {

using MenuPartBase = TutorialPartBase<MenuTutorialPart>;
COMPONENT(MenuPartBase)

using FirstMatchPartBase = TutorialPartBase<FirstMatchTutorialPart>;
COMPONENT(FirstMatchPartBase)

}
