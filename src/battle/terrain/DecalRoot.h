#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(DecalType)
class Decal;
class Tweener;

/// A weapon's mark on the ground. The mark fades over some turns, and then returns to its pool.
class DecalRoot : public Component {
    FIELDS(DecalRoot, Component, type, staticDecals, roundCountWithoutChangeAlpha, roundCountWithChangeAlpha,
           timeForChangingAlfa, factureDecals, factureDecalsRoundCountWithoutChangeAlpha,
           factureDecalsRoundCountWithChangeAlpha, factureDecalTimeForChangingAlpha, tweenersForResetOnShow,
           effects, effectRoundCount)

public:
    DecalType type{};

    // Pictures that fade in several steps.
    std::vector<Ref<Decal>> staticDecals;
    int roundCountWithoutChangeAlpha = 2;  ///< Turns before the first step.
    int roundCountWithChangeAlpha = 3;     ///< Number of steps, one a turn.
    float timeForChangingAlfa = 1;         ///< Seconds that a step takes.

    // Pictures that fade in one step, after as many turns as the next two numbers add up to.
    std::vector<Ref<Decal>> factureDecals;
    int factureDecalsRoundCountWithoutChangeAlpha = 2;
    int factureDecalsRoundCountWithChangeAlpha = 3;
    float factureDecalTimeForChangingAlpha = 1;

    std::vector<Ref<Tweener>> tweenersForResetOnShow;  ///< Run while the mark is shown.
    std::vector<Ref<SceneObject>> effects;             ///< Smoke and the like over the mark.
    /// The effects are shown in the turn of the shot, and in this many turns after it.
    int effectRoundCount = 1;

    int GetStartRound() const { return _startRound; }
    const Vec3& GetScaleOnStart() const { return _scaleOnStart; }

    /// Makes the mark as young as a new one. Called instead of adding a similar mark at the same place.
    void ResetStartRound();

    /// Fades the mark if it is old enough. Called in each new turn.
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
