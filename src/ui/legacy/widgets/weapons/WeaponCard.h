#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct GUIWeapon;
class GUIButton;
class SimpleButton;
class TweenScale;

/// A weapon on a page of the old arsenal. A rare weapon shines while it is chosen, an epic one all the time.
class WeaponCard : public Component {
    FIELDS(WeaponCard, Component, cardButton, upgradeButton, chosenSprite, shineSprite, weaponIcon,
           weaponNameLabel, upgradeCardTweenScale, fxTransform)

public:
    inline static Event<WeaponCard&> OnCardClick;  ///< Raised when a card was chosen.

    Ref<GUIButton> cardButton;
    Ref<SimpleButton> upgradeButton;
    Ref<SceneObject> chosenSprite;
    Ref<SceneObject> shineSprite;
    Ref<Sprite> weaponIcon;
    Ref<Text> weaponNameLabel;
    Ref<TweenScale> upgradeCardTweenScale;
    Ref<SceneObject> fxTransform;

    void Init(const GUIWeapon& weapon);
    const GUIWeapon* CachedWeaponInfo() const { return _cachedWeaponInfo; }

    void ChooseCard(bool isChoose);
    bool IsChoose() const { return _isChoose; }

    void OnCreate() override;

private:
    void Rest();

    const GUIWeapon* _cachedWeaponInfo = nullptr;
    bool _isChoose = false;
    Ref<SceneObject> _fxIdle;
};

}
