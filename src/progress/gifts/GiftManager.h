#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/gifts/GiftInfo.h"

namespace GameFlow {

/// Has a gift for every day on which the player comes. The first is ready some hours after the first start.
class GiftManager : public SingletonComponent<GiftManager> {
    FIELDS(GiftManager, SingletonComponent<GiftManager>, giftSequence)

public:
    static constexpr int MINUT_FIRST_GIFT = 360;
    static constexpr int DAYS_BETWEEN_GIFT = 1;
    static constexpr int GIFT_COUNT = 15;  ///< At most.
    static constexpr int HALLOWEEN_GIFT_COUNT = 5;

    std::vector<SequenceFields> giftSequence;  ///< First that of every day.

    inline static Event<const GiftInfo&> OnEventGiftClaimed;  ///< Raised by the cells of an event's gifts.

    const SequenceFields& GetGiftSequence() const;  ///< Of today.
    const GiftInfo& GetGiftInfoByIndex(int index) const { return GetGiftSequence().Info.at(index); }

    // Which of them comes next. Behind the last one comes the first.
    int GetCurrentGiftNumber() const;
    void SetCurrentGiftNumber(int number);

    bool IsGiftAvailable() const { return GetGiftTimeNeed() == 0; }
    bool IsHalloweenGiftAvailable() const {
        return GetCurrentGiftNumber() < HALLOWEEN_GIFT_COUNT && IsGiftAvailable();
    }
    double GetGiftTimeNeed() const;  ///< Seconds until the next one, or 0.

    void OnCreate() override;
    void OnEnable() override;

private:
    int GetNumberInSequence(int number) const;
    void GiftCell_OnGiftClaimed(const GiftInfo& currentInfo);
    void Pay(const GiftInfo& info);
    void PlayEndSoundAndGoToMenu();
};

}
