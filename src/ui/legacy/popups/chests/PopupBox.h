#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class BoxPopup;

/// The box in a BoxPopup, with its animations and effects.
class PopupBox : public Component {
    FIELDS(PopupBox, Component, boxAnimation, openFxTransform, cardsInitialTransform, leftSparksTransform,
           rightSparksTransform)

public:
    Ref<SkeletonAnimation> boxAnimation;
    Ref<SceneObject> openFxTransform;
    Ref<SceneObject> cardsInitialTransform;  ///< The position from which the cards leave the box.
    Ref<SceneObject> leftSparksTransform;
    Ref<SceneObject> rightSparksTransform;

    void SetBoxPopup(GameFlow::BoxPopup& popup);
    void Open(bool isNeedAdditionalCards);

    void OnEnable() override;
    void OnStart() override;

private:
    void BoxAnimation_OnNotice(const Notice& notice);
    void PlayEffectFor(const std::string& event);

    Ref<GameFlow::BoxPopup> _boxPopup;
    Ref<SceneObject> _fxIdle;
};

}
