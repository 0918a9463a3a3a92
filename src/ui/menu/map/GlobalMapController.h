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

    /// Shows the map. The tank drives to the next level if the map showed another one last time, or if a
    /// match has ended since.
    virtual void Show();
    virtual void Hide();

    /// Adds a piece of the map with its levels on the right, and lets its clouds roll off if wanted.
    void AddChunk(int index, bool withAnimation);

    /// Lets the map stretch beyond its ends, unless its beginning is in view. Takes the share of the map that
    /// lies left of the screen.
    void CheckElasticMovement(float position);

private:
    void ShowLevels();
    void OnMapScrolled();
    Task<> OpenNextLevelAsync(int level, bool isNewLand);

    std::optional<Task<>> _move;
};

}
