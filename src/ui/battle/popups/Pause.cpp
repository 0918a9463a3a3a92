/*
 * Carries out what the pause popup asks for: the ads when it closes, and the question whether to
 * leave.
 */
#include "ui/battle/popups/Pause.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/Level.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

void Pause::ShowBannerOnHide() const {
    // There may be no level, and then only the banner is skipped. The interstitial is requested
    // either way.
    if (const Level* level = LevelManager::Instance().GetLevel())
        level->ShowBanner();
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::PauseClose);
}

void Pause::ShowConfirmationPopup() const {
    UiManager::Instance().Get<ConfirmationPopup>().Show(AnalyticsKeys::PopupShowReasonLeaveGame);
}

}
