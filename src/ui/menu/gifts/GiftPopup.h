#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace engine {
struct Notice;
}

namespace GameFlow {

class NormalButton;
class SimpleButton;

/// A popup with the gift after every fifth level of the story. A touch opens the gift and leads to the chest
/// that the map has shown for this level.
class GiftPopup : public BasePopup {
    FIELDS(GiftPopup, BasePopup, buttonGetGift, touchAnywhere, animationGift, gift, backgroundPopup,
           panelObject, levelLabel)

public:
    static constexpr const char* StartAnimation = "animation3";
    static constexpr const char* OpenAnimation = "animation2";

    Ref<NormalButton> buttonGetGift;
    Ref<SimpleButton> touchAnywhere;  ///< Invisible, as large as the screen. Does the same as buttonGetGift.
    Ref<SkeletonAnimation> animationGift;
    Ref<SceneObject> gift;  ///< Grows when it is opened.

    // Parts of the popup that disappear when the gift is opened.
    Ref<SceneObject> backgroundPopup;
    Ref<SceneObject> panelObject;
    Ref<Text> levelLabel;

    void OnCreate() override;
    Task<> OnShow(std::string showReason) override;

private:
    void GiftAnimation_State_End();
    void OnGetGift();
    Task<> ActivateOpenAnimation();

    int _indexAudio = 0;
    bool _isOpening = false;
};

}
