#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(DecalType)
class Decal;
class Tweener;

/// A mark that a weapon has left on the ground. It fades over some rounds and goes back to its pool then.
class DecalRoot : public Component {
    FIELDS(DecalRoot, Component, type, staticDecals, roundCountWithoutChangeAlpha, roundCountWithChangeAlpha,
           timeForChangingAlfa, factureDecals, factureDecalsRoundCountWithoutChangeAlpha,
           factureDecalsRoundCountWithChangeAlpha, factureDecalTimeForChangingAlpha, tweenersForResetOnShow,
           effects, effectRoundCount)

public:
    DecalType type{};

    std::vector<Ref<Decal>> staticDecals;   ///< Fade step by step,
    int roundCountWithoutChangeAlpha = 2;   ///< after so many rounds,
    int roundCountWithChangeAlpha = 3;      ///< in so many steps
    float timeForChangingAlfa = 1;          ///< of so many seconds.
    std::vector<Ref<Decal>> factureDecals;  ///< Vanish all at once, after both counts.
    int factureDecalsRoundCountWithoutChangeAlpha = 2;
    int factureDecalsRoundCountWithChangeAlpha = 3;
    float factureDecalTimeForChangingAlpha = 1;
    std::vector<Ref<Tweener>> tweenersForResetOnShow;  ///< Run as long as it is shown.
    std::vector<Ref<SceneObject>> effects;             ///< Smoke and the like,
    int effectRoundCount = 1;                          ///< for so many rounds after the first.

    int GetStartRound() const { return _startRound; }
    const Vec3& GetScaleOnStart() const { return _scaleOnStart; }

    /// Another mark would have come here: this one lives as long as that would have.
    void ResetStartRound();

    /// Called in each new round.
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
