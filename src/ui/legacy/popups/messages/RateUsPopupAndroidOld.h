#pragma once

#include "ui/legacy/popups/messages/RateUsPopupOld.h"

#include <array>

namespace GameFlow {

class TweenColor;
class Tweener;

/// Asks for stars, and gives gems for any number of them. Four stars or more open the app store.
class RateUsPopupAndroidOld : public RateUsPopupOld {
    FIELDS(RateUsPopupAndroidOld, RateUsPopupOld, tanks, stars, description, rewardValue, gemsCell, okSprite,
           gemsCount)

public:
    Ref<SkeletonAnimation> tanks;
    std::vector<Ref<SimpleButton>> stars;  ///< Buttons with a star, which a TweenColor lights.
    Ref<Text> description;
    Ref<Text> rewardValue;
    Ref<SceneObject> gemsCell;  ///< The place from which the gems fly.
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
    void Leave();  ///< Closes the popup, and lets gems fly over the menu.

    int _rate = 0;  // The chosen number of stars, or 0 if the player hasn't chosen yet.
};

}
