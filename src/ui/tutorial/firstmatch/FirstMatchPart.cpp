/*
 * Gives the parts of the tutorial match their shared helpers: waiting for a state of the match,
 * showing a hint popup until it is closed, and announcing that a part is complete. State changes
 * and completion both travel over _signalBus.
 */
#include "ui/tutorial/firstmatch/FirstMatchPart.h"

#include "ads/CustomAdvertisingManager.h"
#include "engine/core/Next.h"
#include "foundation/Signals.h"
#include "foundation/SignalWaitExtensions.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/battle/GameWindow.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"
#include "ui/tutorial/firstmatch/TutorPopup.h"

namespace GameFlow {

COMPONENT(FirstMatchPart)

Task<> FirstMatchPart::WaitForState(LevelState state) const {
    // The signal tells only of changes, so the current state has to be checked first. Otherwise
    // the wait would last until the match enters that state again.
    if (levelTutorial->GetCurrentLevelState() != state)
        co_await SignalWaitExtensions::WaitForSignalAsync<LevelStateChangedSignal>(
            *_signalBus, [state](const LevelStateChangedSignal& signal) { return signal.newState == state; });
}

Task<> FirstMatchPart::ShowHint(Hint hint, std::function<void()> onShown) {
    const bool isAim = hint == Hint::Aim;
    const Ref<BasePopup> view =
        co_await UIManager::Instance().ShowView<TutorPopup>(isAim ? "show_tutor_aim" : "show_tutor_move");
    TutorPopup& popup = dynamic_cast<TutorPopup&>(*view);
    if (isAim)
        popup.ShowShootTutor();
    else
        popup.ShowMoveTutor();
    CustomAdvertisingManager::Instance().HideBanner();
    // Called before the wait below, so the caller's action runs while the popup is still open.
    onShown();
    co_await Next(popup.buttonClosePopup->OnClickButton);
}

GameWindow& FirstMatchPart::GetWindow() {
    return UiManager::Instance().Get<GameWindow>();
}

void FirstMatchPart::Complete() const {
    _signalBus->Fire(FirstMatchTutorialPartCompletedSignal{tutorialPart});
}

void FirstMatchPart::Report(int step) {
    AnalyticsManager::Instance().SendTutorialEvent(step);
}

}
