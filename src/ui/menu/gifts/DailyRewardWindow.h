#pragma once

#include "foundation/windows/Popup.h"

namespace engine {
class Grid;
class ParticleEffect;
}

namespace GameFlow {

class DailyRewardButton;
struct GiftInfo;

/// A window with the gifts of fifteen days. The player takes one a day, and then the window closes itself.
class DailyRewardWindow : public Popup {
    FIELDS(DailyRewardWindow, Popup, giftPrefab, buttonsGrid, delayBeforeHide, delayBetweenCells)

public:
    Template<DailyRewardButton> giftPrefab;
    Ref<Grid> buttonsGrid;
    float delayBeforeHide = 1;        ///< Seconds from taking a gift until the window closes.
    float delayBetweenCells = 0.03f;  ///< Seconds between the appearance of two gifts.

    void CreateAllGifts();  ///< Creates all gifts anew, in their current state.
    void PlayGiftEffect(const Ref<ParticleEffect>& particles);  ///< After 0.3 seconds. Not called.

    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;

private:
    void CreateGift(int number);
    void PopIn();
    void GiftCell_GiftClaimed(const GiftInfo& info);

    std::vector<Ref<DailyRewardButton>> _giftCellsArray;
    bool _isLeaving = false;
};

}
