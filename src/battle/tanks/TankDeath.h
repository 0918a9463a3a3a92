#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Grave;
class Tank;

/// The death of a tank: it shakes, explodes and loses its hatch, and a tombstone lands on the wreck.
class TankDeath : public Component {
    FIELDS(TankDeath, Component, tankBody, tankTower, backgroundSprite, graveTemplate,
           beforeDeathTankShakeCurve, forceRandomMin, forceRandomMax, torqueRandomMin, torqueRandomMax)

public:
    Ref<SceneObject> tankBody;          ///< The wreck. Hidden until the tank explodes.
    Ref<SceneObject> tankTower;         ///< The hatch that flies off. Hidden until the tank explodes.
    Ref<SceneObject> backgroundSprite;  ///< A drawing behind the tank. No template has one.
    Template<Grave> graveTemplate;
    /// How the tank shakes before it explodes: a movement to the side and back, which is repeated.
    Curve beforeDeathTankShakeCurve;
    // Ranges of the random force and torque with which the hatch flies off.
    float forceRandomMin = 50000;
    float forceRandomMax = 70000;
    float torqueRandomMin = 1000000;
    float torqueRandomMax = 2000000;

    void StartShake();
    Task<> PlayDeathEffect();

    void ShowWreck();

    void OnStart() override;

    /// Whether the camera shows the death of this tank. In a tournament, only the last one of each team.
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
