/*
 * Plays the chest's animations and effects and passes the steps of opening on to the BoxPopup.
 * SetBoxPopup has to come before Open, which uses that popup at once. After Open, notices from the
 * skeleton animation drive the rest: its named events start effects and move the cards, and the
 * end of "opening" resets the popup's scale control.
 */
#include "ui/legacy/popups/chests/PopupBox.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "ui/legacy/popups/chests/BoxPopup.h"

namespace GameFlow {

COMPONENT(PopupBox)

void PopupBox::SetBoxPopup(GameFlow::BoxPopup& popup) {
    _boxPopup = popup;
}

void PopupBox::OnEnable() {
    Listen(boxAnimation->OnNotice, &PopupBox::BoxAnimation_OnNotice);
}

void PopupBox::OnStart() {
    boxAnimation->GetSkeleton().Play("idle", {.loop = true});
    // No duration is passed here, so the effect is kept in _fxIdle and destroyed when the box
    // opens.
    _fxIdle = EffectManager::Instance().PlayEffectWith(EffectType::ChestRegularIdle, *openFxTransform,
                                                       {0, -40 * LayoutPixel, 0});
}

void PopupBox::Open(bool isNeedAdditionalCards) {
    boxAnimation->GetSkeleton().Play("opening");
    _boxPopup->InitializeCards(*cardsInitialTransform, isNeedAdditionalCards);
}

void PopupBox::BoxAnimation_OnNotice(const Notice& notice) {
    if (notice.kind == Notice::Event)
        PlayEffectFor(notice.event);
    else if (notice.kind == Notice::Completed && notice.animation == "opening" && _boxPopup)
        _boxPopup->ResetScaleControl();
}

void PopupBox::PlayEffectFor(const std::string& event) {
    constexpr float EffectSeconds = 2;
    EffectManager& effects = EffectManager::Instance();
    if (event == "Locker_left")
        effects.PlayEffectWith(EffectType::ChestSparksLeft, *leftSparksTransform, {}, EffectSeconds);
    if (event == "Locker_right")
        effects.PlayEffectWith(EffectType::ChestSparksRight, *rightSparksTransform, {}, EffectSeconds);
    if (event != "Open")
        return;
    effects.PlayEffectWith(EffectType::ChestOpenGreen, *openFxTransform, {}, EffectSeconds);
    if (_fxIdle)
        _fxIdle->Destroy();
    // The cards change their parent one second after the "Open" event, halfway through the 2
    // seconds given to the opening effect.
    After(1, [this] {
        if (!IsDestroyed() && _boxPopup)
            _boxPopup->ChangeCardsParent();
    });
}

}
