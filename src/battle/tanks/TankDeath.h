#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Grave;
class Tank;

/// The end of a tank: it trembles, bursts, loses its hatch, has a last joke, and its tombstone lands on the
/// wreck.
class TankDeath : public Component {
    FIELDS(TankDeath, Component, tankBody, tankTower, backgroundSprite, graveTemplate,
           beforeDeathTankShakeCurve, forceRandomMin, forceRandomMax, torqueRandomMin, torqueRandomMax)

public:
    // They join in at the end only:
    Ref<SceneObject> tankBody;          ///< What the tank then lies on,
    Ref<SceneObject> tankTower;         ///< and what flies off.
    Ref<SceneObject> backgroundSprite;  ///< Something behind the tank that is gone then.
    Template<Grave> graveTemplate;
    Curve beforeDeathTankShakeCurve;  ///< To the side and back, again and again.
    float forceRandomMin = 50000;
    float forceRandomMax = 70000;
    float torqueRandomMin = 1000000;
    float torqueRandomMax = 2000000;

    void StartShake();
    Task<> PlayDeathEffect();

    void ShowWreck();

    void OnStart() override;

    /// In a tournament the camera only looks at the last one of a side.
    static bool IsWatched(const Tank& tank);

private:
    void Shake();
    void Explode(Tank& tank);
    void ShowEffects() const;
    void ViewWreck(const Tank& tank) const;
    void DigGrave();
    void ForceTankTower();

    Ref<Grave> _grave;
};

}
