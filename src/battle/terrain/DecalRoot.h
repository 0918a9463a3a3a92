#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(DecalType)
class Decal;
class Tweener;

/// A mark that a weapon has left on the ground. The mark fades over some rounds, and then returns to its
/// pool.
class DecalRoot : public Component {
    FIELDS(DecalRoot, Component, type, staticDecals, roundCountWithoutChangeAlpha, roundCountWithChangeAlpha,
           timeForChangingAlfa, factureDecals, factureDecalsRoundCountWithoutChangeAlpha,
           factureDecalsRoundCountWithChangeAlpha, factureDecalTimeForChangingAlpha, tweenersForResetOnShow,
           effects, effectRoundCount)

public:
    DecalType type{};

    /// Pictures of the weapon's mark on the ground, which fade in several steps.
    std::vector<Ref<Decal>> staticDecals;
    int roundCountWithoutChangeAlpha = 2;  ///< Rounds before the staticDecals begin to fade.
    int roundCountWithChangeAlpha = 3;     ///< Number of steps in which the staticDecals fade, one a round.
    float timeForChangingAlfa = 1;         ///< Seconds in which the staticDecals fade by one step.
    /// Pictures of the weapon's mark on the ground, which fade in one step, after as many rounds as the two
    /// factureDecalsRoundCount fields add up to.
    std::vector<Ref<Decal>> factureDecals;
    int factureDecalsRoundCountWithoutChangeAlpha = 2;
    int factureDecalsRoundCountWithChangeAlpha = 3;
    float factureDecalTimeForChangingAlpha = 1;
    /// Animations that run while the mark on the ground is shown.
    std::vector<Ref<Tweener>> tweenersForResetOnShow;
    std::vector<Ref<SceneObject>> effects;  ///< Smoke and the like over the mark on the ground.
    /// The smoke and other effects over the mark are shown in the round in which a weapon leaves the mark,
    /// and in this many rounds after it.
    int effectRoundCount = 1;

    int GetStartRound() const { return _startRound; }
    const Vec3& GetScaleOnStart() const { return _scaleOnStart; }

    /// Makes the mark as young as a new one. Called instead of adding a similar mark at the same place.
    void ResetStartRound();

    /// Fades the mark if it is old enough. Called in each new round.
    void RoundChangeUpdateDacal(int roundNumber);

    void OnCreate() override { _scaleOnStart = GetTransform().GetScale(); }
    void OnEnable() override;
    void OnDisable() override;

private:
    using Callback = std::function<void()>;

    void RotateDecals();
    void ResetTweeners();
    void DisableEffects();
    void SetNewAlpha(const Callback& callback);
    void SetNewAlfa(Decal& decal, const Callback& callback) const;
    void SetNewAlphaForFactures(const Callback& callback);
    void CheckLifeDecals(int roundNumber);

    int _startRound = 0;
    Vec3 _scaleOnStart;
};

}
