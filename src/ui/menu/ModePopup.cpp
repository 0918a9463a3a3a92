/*
 * Frames the opening and closing of a mode popup with advertisements. Show opens the window, lets
 * the subclass fill it through Prepare and then requests an advertisement; Hide restores the story
 * tank at once but closes the window only in the advertisement's callback.
 */
#include "ui/menu/ModePopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(ModePopup)

void ModePopup::Show(const std::string& showReason) {
    Popup::Show(showReason);
    Prepare();
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ModeSelect);
}

void ModePopup::OnBack() {
    Hide(AnalyticsKeys::PopupResultHideClickClose);
}

// Selects the tank of the story again. This doesn't change the tanks of a match that is starting.
void ModePopup::Hide(const std::string& result) {
    VXWrapper::SelectStoryModeTank();
    // The callback can run after Hide has returned, so it holds its own copy of result and checks
    // that the popup still exists.
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ModeClose,
                                                          [popup = Ref<ModePopup>(this), result](auto) {
                                                              if (!popup)
                                                                  return;
                                                              popup->PlayHideAnimation();
                                                              // Names the base version explicitly, since the
                                                              // virtual Hide would request another advertisement
                                                              // instead of closing.
                                                              popup->Popup::Hide(result);
                                                          });
}

}
