/*
 * Listens to taps on the shade of a popup and turns those that land on the story battle button of
 * the main menu into a click of it. This works only for a popup shown with the proposal reason.
 */
#include "ui/menu/missions/ForwardTapsToPlay.h"

#include "engine/ui/Rectangle.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/PopupShade.h"
#include "foundation/windows/UiManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/MainMenuWindow.h"

namespace GameFlow {

COMPONENT(ForwardTapsToPlay)

void ForwardTapsToPlay::OnCreate() {
    GetOwner().Get<PopupShade>().OnTap.Add(this, &ForwardTapsToPlay::PressPlay);
}

void ForwardTapsToPlay::PressPlay(const Touch& touch) const {
    if (GetOwner().GetInParents<Popup>().ShowReason != AnalyticsKeys::PopupShowReasonProposal)
        return;
    // Without a created and active menu, play stays null and the tap has no effect.
    const MainMenuWindow* menu = UiManager::Instance().IsWidgetCreated<MainMenuWindow>();
    const NormalButton* play = menu && menu->IsActive() ? menu->buttonStoryBattle.Get() : nullptr;
    if (play && play->GetOwner().Get<Rectangle>().Contains(touch.position))
        play->OnClickButton();
}

}
