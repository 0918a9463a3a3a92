#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "ui/menu/prompts/RateUsPopup.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class SimpleButton;

/// A popup that asks for a rating in stars, and pays gems for any answer. Five stars also open the store.
class AndroidRateUsPopup : public RateUsPopup {
    FIELDS(AndroidRateUsPopup, RateUsPopup, rateButton, gemsVfx, tanks, starsButtons, description,
           rewardValue, okSprite, gemsCount)

public:
    struct StarButtonRefs {
        FIELDS(StarButtonRefs, void, button, showAnimation, hideAnimation)

        Ref<SimpleButton> button;
        Ref<SingleTweenAnimation> showAnimation;
        Ref<SingleTweenAnimation> hideAnimation;
        bool IsActive = false;
    };

    Ref<SimpleButton> rateButton;
    Ref<ParticleEffect> gemsVfx;
    Ref<SkeletonAnimation> tanks;
    std::vector<StarButtonRefs> starsButtons;
    Ref<Text> description;
    Ref<Text> rewardValue;
    Ref<SceneObject> okSprite;  ///< Appears when the player has chosen a number of stars.
    int gemsCount = 10;

    void OnCreate() override;

private:
    void Star_OnClick(int index);
    void RateButton_OnClick();
    Task<> SayThankYou();

    int _rate = 0;
    bool _isRate = false;
};

}
