#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/GUITimer.h"
#include "progress/UpgradeCardInfo.h"

#include <functional>

namespace GameFlow {

/// Offers some cards in the shop, other ones every few hours, and sells them:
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
    inline static Event<> OnCardsStatesChanged;  ///< Some offers are of no use any more.
    inline static Event<> OnCardsReceived;       ///< The player has bought some, and wants to see them.
    inline static Event<CardState> OnTooExpensive;

    // How often each kind is offered, compared to the other.
    float tankUpgradeChance = 25;
    float weaponUpgradeChance = 75;

    int tankUpgradePriceInCoins = 100;
    int tankUpgradePriceInGems = 100;
    int tankUpgradeCardsCount = 5;
    float tankUpgradeByCoinsChance = 0.5;  ///< From 0 to 1.
    int weaponUpgradePriceInCoins = 100;
    int weaponUpgradePriceInGems = 100;
    int weaponUpgradeCardsCount = 5;
    float weaponUpgradeByCoinsChance = 0.5;

    int totalUpgradeCardsCount = 5;
    int videoUpgradeCardsCount = 1;  ///< So many begin the set; if possible, they are for tanks.

    int GetPrice(const UpgradeCardInfo& info) const;  ///< In the currency of its state.
    int GetCardsCount(UpgradeLevelType type) const;

    std::vector<UpgradeCardInfo> GetUpgradeCardInfos() const;
    int GetCurrentCardsTimerInSeconds() const { return int(_cardsTimer.GetTimerInSeconds()); }

    /// There are offers that the player has not seen.
    bool IsCardsNotificationNeeded() const;
    void SetIsCardsNotificationNeeded(bool isNeeded);

    /// Buys an offer and calls back, or does neither.
    void TryGetUpgradeCard(const UpgradeCardInfo& info, const std::function<void(CardState)>& callback);

    /// Gives the player the cards of an offer that is paid.
    void ClaimReward(const UpgradeCardInfo& info, const std::function<void(CardState)>& callback,
                     bool isAfterAd = false);
    UpgradeCardInfo ClaimedUpgradeCardInfo;  ///< The last one.

    void GenerateNewCards();
    void CheckCardsStates();  ///< Ends offers that are of no use any more.

    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

private:
    float GetSecondsOfSet() const;  ///< How long the offers stay.
    void Save(const std::vector<UpgradeCardInfo>& infos) const;

    /// Looks at the clock: the game may have been asleep for hours.
    void StartTimer();
    std::vector<UpgradeCardInfo> DrawCards() const;
    CardState DrawPrice(UpgradeLevelType type, int index) const;
    bool IsOfUse(const UpgradeCardInfo& info) const;
    void GetReward() const;

    GUITimer _cardsTimer;
};

}
