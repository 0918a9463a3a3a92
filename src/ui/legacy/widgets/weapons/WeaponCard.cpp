/*
 * Shows a weapon as a card that can be chosen, with an idle effect that depends on its priority.
 * Init must come before ChooseCard, which reads the stored weapon; that weapon has to outlive the
 * card.
 */
#include "ui/legacy/widgets/weapons/WeaponCard.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenScale.h"
#include "legacy/toolkit/GUIButton.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(WeaponCard)

void WeaponCard::OnCreate() {
    cardButton->onDown.Add(
        this,
        [this] {
            upgradeCardTweenScale->SetEnabled(false);
            upgradeCardTweenScale->ResetTween();
        });
}

void WeaponCard::Init(const GUIWeapon& weapon) {
    _cachedWeaponInfo = &weapon;
    weaponIcon->SetDrawing(weapon.GetWeaponIconName());
    weaponNameLabel->SetText(weapon.GetWeaponNameLocalization());
}

void WeaponCard::ChooseCard(bool isChoose) {
    _isChoose = isChoose;
    chosenSprite->SetActive(isChoose);
    shineSprite->SetActive(isChoose);
    if (!isChoose)
        return Rest();
    // The check for a running effect keeps a second choice of the same card from stacking another
    // one.
    if (_cachedWeaponInfo->priority == WeaponPriority::Rare && !_fxIdle)
        _fxIdle = EffectManager::Instance().PlayEffectWith(EffectType::ArsenalIdle, *fxTransform);
    OnCardClick(*this);
}

void WeaponCard::Rest() {
    // Only an epic card gets an effect while it rests. If one already runs, a rare card drops it,
    // and an epic card keeps it with its resting size and place.
    if (!_fxIdle) {
        if (_cachedWeaponInfo->priority == WeaponPriority::Epic)
            _fxIdle = EffectManager::Instance().PlayEffectWith(EffectType::ArsenalRareIdle, *fxTransform);
        return;
    }
    if (_cachedWeaponInfo->priority == WeaponPriority::Rare)
        return _fxIdle->Destroy();
    _fxIdle->transform.SetScale({0.9f, 0.9f, 0.9f});
    _fxIdle->transform.SetPosition({0, 15, 0});
}

}
