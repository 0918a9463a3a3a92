#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Grave;
class Tank;

/// The end of a tank: it trembles, bursts, throws its tower and leaves a wreck, on which its tombstone lands.
class TankDeath : public Component {
    FIELDS(TankDeath, Component, tankBody, tankTower, graveTemplate, forceRandomMin, forceRandomMax,
           torqueRandomMin, torqueRandomMax)

public:
    Ref<SceneObject> tankBody;   ///< The wreck, hidden until then,
    Ref<SceneObject> tankTower;  ///< and the tower, which has a body of its own.
    Template<Grave> graveTemplate;
    float forceRandomMin = 50000;
    float forceRandomMax = 70000;
    float torqueRandomMin = 1000000;
    float torqueRandomMax = 2000000;

    void StartShake();
    Task<> PlayDeathEffect();

    /// For a tank that was dead already when a player comes back to a match.
    void SetDeathOnStart();

    void OnStart() override;

    /// In a tournament the camera only looks at the last one of a side.
    static bool IsWatched(const Tank& tank);

private:
    void Explode(Tank& tank);
    void ShowWreck();
    void ForceTankTower();

    Ref<Grave> _grave;
};

}
