#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/GUITimer.h"
#include "progress/UpgradeCardInfo.h"

#include <functional>

namespace GameFlow {

/// Offers cards for tanks and weapons in the shop, and sells them. New offers replace the old ones every few
/// hours.
///
///     CardsManager& cards = CardsManager::Instance();
///     cards.TryGetUpgradeCard(cards.GetUpgradeCardInfos().front(), [this](CardState) { Refresh(); });
class CardsManager : public SingletonComponent<CardsManager> {
    FIELDS(CardsManager, SingletonComponent<CardsManager>, tankUpgradeChance, weaponUpgradeChance,
           tankUpgradePriceInCoins, tankUpgradePriceInGems, tankUpgradeCardsCount, tankUpgradeByCoinsChance,
           weaponUpgradePriceInCoins, weaponUpgradePriceInGems, weaponUpgradeCardsCount,
           weaponUpgradeByCoinsChance, totalUpgradeCardsCount, videoUpgradeCardsCount)

public:
    inline static Event<> OnNewCardsGenerated;
    inline static Event<> OnCardsStatesChanged;  ///< Raised when an offer was sold or has become useless.
    inline static Event<> OnCardsReceived;
    inline static Event<CardState> OnTooExpensive;

    // Relative chances of offers for tanks and for weapons.
    float tankUpgradeChance = 25;
    float weaponUpgradeChance = 75;

    // Prices, numbers of cards, and the chance from 0 to 1 that an offer costs coins instead of gems.
    int tankUpgradePriceInCoins = 100;
    int tankUpgradePriceInGems = 100;
    int tankUpgradeCardsCount = 5;
    float tankUpgradeByCoinsChance = 0.5;
    int weaponUpgradePriceInCoins = 100;
    int weaponUpgradePriceInGems = 100;
    int weaponUpgradeCardsCount = 5;
    float weaponUpgradeByCoinsChance = 0.5;

    int totalUpgradeCardsCount = 5;
    /// This many first offers of each set are for tanks if possible, and cost gems. Their state is ByVideo.
    int videoUpgradeCardsCount = 1;

    /// Returns the price of an offer: in coins if its state is ByCoins, otherwise in gems.
    int GetPrice(const UpgradeCardInfo& info) const;
    int GetCardsCount(UpgradeLevelType type) const;

    std::vector<UpgradeCardInfo> GetUpgradeCardInfos() const;
    int GetCurrentCardsTimerInSeconds() const { return int(_cardsTimer.GetTimerInSeconds()); }
    /// Whether new offers will come. They don't if the player's tanks and weapons need no more cards.
    bool IsCardsTimerActive() const { return _cardsTimer.IsTimerActive(); }

    /// Whether there are offers of cards that the player has not seen.
    bool IsCardsNotificationNeeded() const;
    void SetIsCardsNotificationNeeded(bool isNeeded);

    /// Buys the cards of an offer and calls back. If the player can't pay, raises OnTooExpensive instead.
    void TryGetUpgradeCard(const UpgradeCardInfo& info, const std::function<void(CardState)>& callback);

    /// Gives the player the cards of an offer that has been paid. No caller sets isAfterAd.
    void ClaimReward(const UpgradeCardInfo& info, const std::function<void(CardState)>& callback,
                     bool isAfterAd = false);
    UpgradeCardInfo ClaimedUpgradeCardInfo;  ///< The offer whose cards the player has received most recently.

    void GenerateNewCards();
    void CheckCardsStates();  ///< Ends offers whose cards the player can't use any more.

    void OnEnable() override;
    void OnFrame() override;

private:
    float GetSecondsOfSet() const;  ///< Seconds for which a set of offers is valid.
    void Save(const std::vector<UpgradeCardInfo>& infos) const;

    /// Continues the countdown of the current offers, or replaces them if their time is over.
    void StartTimer();
    std::vector<UpgradeCardInfo> DrawCards() const;
    CardState DrawPrice(UpgradeLevelType type, int index) const;
    bool IsOfUse(const UpgradeCardInfo& info) const;
    void GetReward() const;

    GUITimer _cardsTimer;
};

}
