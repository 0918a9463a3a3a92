#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GlobalMapView;

/// Shows where the player is in the story: the levels of one or two lands, and the next one under clouds.
class GlobalMapController : public SingletonComponent<GlobalMapController> {
    FIELDS(GlobalMapController, SingletonComponent<GlobalMapController>, view, mapObject,
           disableCloudsDistance, cloudsAnimationDelay)

public:
    Ref<GlobalMapView> view;
    Ref<SceneObject> mapObject;
    float disableCloudsDistance = 0.3f;  ///< The share of the map at whose beginning it does not stretch.
    float cloudsAnimationDelay = 0.8f;   ///< Seconds until the tank drives into a land that was just reached.

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

    /// The tank drives on if the player has seen the level before last time.
    virtual void Show();
    virtual void Hide();

private:
    void ShowLevels();
    void OnMapScrolled();
    Task<> OpenNextLevelAsync(int level, bool isNewLand);

    std::optional<Task<>> _move;
};

}
