#pragma once

#include "engine/container/Installer.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class FirstMatchTutorialController;
class LevelTutorial;

/// Registers the tutorial match, so that its parts can find it. Has to be the first component of the match.
class LevelTutorialInstaller : public engine::LocalInstaller {
    FIELDS(LevelTutorialInstaller, engine::LocalInstaller, levelTutorial, tutorialController)

public:
    Ref<LevelTutorial> levelTutorial;
    Ref<FirstMatchTutorialController> tutorialController;

private:
    void InstallBindings(engine::Container& container) override;
};

}
