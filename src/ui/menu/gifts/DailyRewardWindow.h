#pragma once

#include "foundation/windows/Popup.h"

namespace engine {
class Grid;
class ParticleEffect;
}

namespace GameFlow {

class DailyRewardButton;
struct GiftInfo;

/// The gifts of fifteen days, one of which can be taken today. It closes by itself when that has happened.
class DailyRewardWindow : public Popup {
    FIELDS(DailyRewardWindow, Popup, giftPrefab, buttonsGrid, delayBeforeHide, delayBetweenCells)

public:
    Template<DailyRewardButton> giftPrefab;
    Ref<Grid> buttonsGrid;
    float delayBeforeHide = 1;        ///< Seconds.
    float delayBetweenCells = 0.03f;  ///< They pop in one after the other.

    void CreateAllGifts();                                      ///< Anew, as they are today.
    void PlayGiftEffect(const Ref<ParticleEffect>& particles);  ///< A moment later.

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
