/*
 * Shows one tank of a row, with its opacity, size and player marks set from values that the caller
 * passes in. ShowIcon stores whether the tank is bought and Initialize derives AlphaOffset;
 * SetAlpha reads both, so they belong before it. SetCircleScale also resizes the marks, and the
 * two public flags about the choice decide which ones.
 */
#include "ui/legacy/widgets/people/TankScrollItem.h"

#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "legacy/toolkit/GUIControl.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankScrollItem)

void TankScrollItem::Initialize() {
    // The share of opacity that a locked tank loses. With an alpha of 128 it is 1 - 128/255, about
    // 0.5.
    AlphaOffset = 1 - float(disabledColor.alpha) / 255;
}

void TankScrollItem::ShowIcon(bool isBought) {
    IsBought = isBought;
    tankSpriteUnlocked->isGrey = !isBought;
    tankSpriteUnlocked->color = isBought ? Color() : disabledColor;
    // The tween has to end at the opacity just set, or a locked tank would become fully opaque
    // when it finishes.
    tweenIconColor->endColor.alpha = tankSpriteUnlocked->color.alpha;
}

Color TankScrollItem::GetElementColorWithDifferAlpha(const Drawable& element, float alpha) {
    return element.color.WithAlpha(alpha);
}

void TankScrollItem::SetAlpha(float alpha) {
    const auto fade = [](Drawable* element, float opacity) {
        if (element)
            element->color = GetElementColorWithDifferAlpha(*element, opacity);
    };
    // A bought tank takes alpha as it is, up to 1. A locked one loses AlphaOffset: with an offset
    // of 0.5, an alpha of 0.9 gives 0.4.
    fade(tankSpriteUnlocked.Get(), alpha < 0 ? 0 : std::min(IsBought ? 1 : alpha - AlphaOffset, alpha));
    for (const auto& sprite : {circle, background, firstPlayer, secondPlayer, bothPlayers})
        fade(sprite.Get(), alpha);
    // The tournament marks appear in the last fifth of the range: 0.8 gives 0, 0.9 gives 0.5 and 1
    // gives 1.
    const float late = alpha > 0.8f ? alpha * 5 - 4 : 0;
    fade(firstPlayerTournament.Get(), late);
    fade(secondPlayerTournament.Get(), late);
    fade(firstPlayerTournamentLabel.Get(), late);
    fade(secondPlayerTournamentLabel.Get(), late);
}

void TankScrollItem::SetScale(float scale) {
    GetTransform().SetScale({scale, scale, scale});
}

void TankScrollItem::SetCircleScale(float scale) {
    circle->GetTransform().SetScale({scale, scale, scale});
    // At a circle scale of 1 the mark gets objectScale.x. With an objectScale.x of 0.7, a scale of
    // 1.2 gives 0.9, and from 1.3 on the mark stays at 1.
    const float markScale = std::clamp(scale - (1 - objectScale.x), 0.0f, 1.0f);
    const auto resize = [markScale](SceneObject* mark) {
        if (mark)
            mark->transform.SetScale({markScale, markScale, markScale});
    };
    // Once the first player has chosen, that mark keeps its size, and the marks that the second
    // choice can use follow the circle instead.
    if (IsFirstPlayerChoosed) {
        resize(IsChoosedTournament ? secondPlayerTournamentObject.Get() : &secondPlayer->GetOwner());
        resize(&bothPlayers->GetOwner());
    } else {
        resize(IsChoosedTournament ? firstPlayerTournamentObject.Get() : &firstPlayer->GetOwner());
    }
}

void TankScrollItem::SetFirstPlayerDefaultScale() {
    firstPlayer->GetTransform().SetScale(Vec3::From(objectScale, 1));
}

void TankScrollItem::Show() {
    // Hidden without an animation, so that an upgrade control left open earlier isn't seen while
    // the item appears.
    HideUpgradeControlImmediately();
    scaleControl->Show();
    control->Show();
}

void TankScrollItem::Hide() {
    cellScale->SetBeginState();
    for (const auto& part : {upgradeTankControl, scaleControl, control})
        part->Hide();
}

void TankScrollItem::ShowUpgradeCotrlol() {
    upgradeTankControl->Show();
}

void TankScrollItem::HideUpgradeControlImmediately() {
    upgradeTankControl->HideImmediately();
}

}
