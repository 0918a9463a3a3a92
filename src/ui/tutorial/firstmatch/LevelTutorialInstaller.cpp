/*
 * Hands the objects behind two references to the given container; both are dereferenced, so both
 * must be set by then.
 */
#include "ui/tutorial/firstmatch/LevelTutorialInstaller.h"

#include "engine/container/Container.h"
#include "ui/tutorial/firstmatch/FirstMatchTutorialController.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(LevelTutorialInstaller)

void LevelTutorialInstaller::InstallBindings(engine::Container& container) {
    container.Bind(*levelTutorial);
    container.Bind(*tutorialController);
}

}
