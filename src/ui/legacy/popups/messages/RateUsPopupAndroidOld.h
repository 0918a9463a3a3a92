#pragma once

#include "ui/legacy/popups/messages/RateUsPopupOld.h"

#include <array>

namespace GameFlow {

class TweenColor;
class Tweener;

/// Asks for stars, and pays gems for any answer. Who gives at least four is led to the store.
class RateUsPopupAndroidOld : public RateUsPopupOld {
    FIELDS(RateUsPopupAndroidOld, RateUsPopupOld, tanks, stars, description, rewardValue, gemsCell, okSprite,
           gemsCount)

public:
    Ref<SkeletonAnimation> tanks;
    std::vector<Ref<SimpleButton>> stars;  ///< Each with a TweenColor that lights it.
    Ref<Text> description;
    Ref<Text> rewardValue;
    Ref<SceneObject> gemsCell;  ///< Where the gems come from.
    Ref<SceneObject> okSprite;
    int gemsCount = 10;

    void OnCreate() override;
    void OnEnable() override;

protected:
    void RateButton_OnClick() override;

private:
    void Star_OnClick(int index);
    std::vector<Tweener*> GetButtonTweens() const;
    TweenColor& GetLight(std::size_t star) const;
    void Leave();  ///< More gems rain over the menu.

    int _rate = 0;  // Stars; 0 before the player has chosen.
};

}
