#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GlobalMapView;

/// Shows where the player is in the story: the levels of one or two lands, and the next one under clouds.
class GlobalMapController : public SingletonComponent<GlobalMapController> {
    FIELDS(GlobalMapController, SingletonComponent<GlobalMapController>, view, mapObject,
           cloudsAnimationDelay)

public:
    Ref<GlobalMapView> view;
    Ref<SceneObject> mapObject;
    float cloudsAnimationDelay = 0.8f;  ///< Seconds until the tank drives into a land that was just reached.

    void OnCreate() override;

    /// The tank drives on if the player has seen the level before last time.
    virtual void Show();
    virtual void Hide();

private:
    void ShowLevels();
    Task<> OpenNextLevelAsync(int level, bool isNewLand);

    std::optional<Task<>> _move;
};

}
