#pragma once

#include "engine/container/Installer.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class FirstMatchTutorialController;
class LevelTutorial;

/// Lets the parts of the lesson find their match. It has to be its first component.
class LevelTutorialInstaller : public engine::LocalInstaller {
    FIELDS(LevelTutorialInstaller, engine::LocalInstaller, levelTutorial, tutorialController)

public:
    Ref<LevelTutorial> levelTutorial;
    Ref<FirstMatchTutorialController> tutorialController;

private:
    void InstallBindings(engine::Container& container) override;
};

}
