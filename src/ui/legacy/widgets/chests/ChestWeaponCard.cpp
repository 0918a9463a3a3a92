/*
 * Dresses a card for one weapon, sends it flying to its place, and turns it over once. InitAndShow
 * sets the pictures first and then starts the tweens and the trail after a common delay. A tap or
 * an outside caller then goes through SetOpened, which shows the front and switches the button
 * off.
 */
#include "ui/legacy/widgets/chests/ChestWeaponCard.h"

#include "battle/EffectManager.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/GUIControl.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(ChestWeaponCard)

void ChestWeaponCard::OnCreate() {
    cardButton->onClick.Add(
        this, [this] { SetOpened(true); });
}

void ChestWeaponCard::InitAndShow(const GUIWeapon& weapon, const Vec3& endPosition, float delay,
                                  bool isAdditional) {
    topPackSprite->SetDrawing(isAdditional ? PACK_TOP_ADDITIONAL_NAME : PACK_TOP_REGULAR_NAME);
    shadowPackSprite->SetDrawing(isAdditional ? PACK_SHADOW_ADDITIONAL_NAME : PACK_SHADOW_REGULAR_NAME);
    bottomPackSprite->SetDrawing(isAdditional ? PACK_BOTTOM_ADDITIONAL_NAME : PACK_BOTTOM_REGULAR_NAME);
    weaponIconSprite->SetDrawing(weapon.GetWeaponIconName());
    weaponNameLabel->SetText(weapon.GetWeaponNameLocalization());
    // Without the rare picture, the name is moved by 5 layout pixels. A common card gets a rare
    // drawing below as well, but its object is inactive.
    const bool isRare = weapon.priority != WeaponPriority::None;
    weaponNameLabel->GetOwner().Get<Rectangle>().SetOffset({0, isRare ? 0 : -5 * LayoutPixel});
    rareSprite->GetOwner().SetActive(isRare);
    rareSprite->SetDrawing(weapon.priority == WeaponPriority::Epic ? CARD_PRIORITY_EPIC_SPRITE_NAME
                                                                   : CARD_PRIORITY_RARE_SPRITE_NAME);
    showTweenHorizontal->endPosition = endPosition;
    // All three tweens get the same delay, so that the parts of the flight stay in step.
    for (Tweener* tween : std::initializer_list<Tweener*>{showTweenHorizontal.Get(), showTweenVertical.Get(),
                                                          scaleTween.Get()})
        tween->Restart(delay);
    // The trail waits as long as the tweens do. The card may be destroyed in the meantime, hence
    // the check.
    After(delay, [this] {
        if (!IsDestroyed())
            EffectManager::Instance().PlayEffectWith(EffectType::ChestCardTrail, weaponIconSprite->GetOwner(),
                                                     {}, 5);
    });
}

void ChestWeaponCard::SetOpened(bool isOpened) {
    // The new state is stored in any case, but only a change from false to true goes on. A second
    // call with true finds true stored and returns, so the opening effect isn't repeated. False
    // changes nothing but the flag.
    if (std::exchange(_isOpened, isOpened) == isOpened || !isOpened)
        return;
    openControl->Show();
    cardButton->SetEnabled(false);
    EffectManager::Instance().PlayEffectWith(EffectType::ChestCardOpen, shadowPackSprite->GetOwner(), {}, 2);
}

}
