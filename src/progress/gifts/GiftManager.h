#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/gifts/GiftInfo.h"

namespace GameFlow {

/// Gives the player a gift every day. The first one is ready six hours after the first start.
class GiftManager : public SingletonComponent<GiftManager> {
    FIELDS(GiftManager, SingletonComponent<GiftManager>, giftSequence)

public:
    static constexpr int MINUT_FIRST_GIFT = 360;
    static constexpr int DAYS_BETWEEN_GIFT = 1;
    static constexpr int GIFT_COUNT = 15;  ///< The most gifts that a sequence of daily gifts can have.
    static constexpr int HALLOWEEN_GIFT_COUNT = 5;

    std::vector<SequenceFields> giftSequence;  ///< The first one is for days without an event.

    inline static Event<const GiftInfo&> OnEventGiftClaimed;

    const SequenceFields& GetGiftSequence() const;  ///< The current sequence.
    /// Returns what the player gets: coins in place of any other gift if no weapon is left to upgrade.
    GiftInfo GetGiftInfoByIndex(int index) const;

    // Index of the next daily gift. GIFT_COUNT if the current event has no more gifts.
    int GetCurrentGiftNumber() const;
    void SetCurrentGiftNumber(int number);

    bool IsGiftAvailable() const { return GetCurrentGiftNumber() < GIFT_COUNT && GetGiftTimeNeed() == 0; }
    bool IsHalloweenGiftAvailable() const {
        return GetCurrentGiftNumber() < HALLOWEEN_GIFT_COUNT && IsGiftAvailable();
    }
    double GetGiftTimeNeed() const;  ///< Returns the seconds until the next daily gift, or 0 if it is ready.

    void OnCreate() override;
    void OnEnable() override;

private:
    int GetNumberInSequence(int number) const;
    void GiftCell_OnGiftClaimed(const GiftInfo& currentInfo);
    void Pay(const GiftInfo& info);
    void PlayEndSoundAndGoToMenu();
};

}
