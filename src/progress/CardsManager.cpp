#include "progress/CardsManager.h"

#include "engine/core/Time.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/GameEvents.h"
#include "foundation/Saved.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsKeys.h"

namespace GameFlow {

COMPONENT(CardsManager)

namespace {

constexpr const char* CardsKey = "cards_generation_list";

Saved<DateTime> LastCardsGenerationDate{"last_cards_generation_date"};
Saved<bool> IsNotificationNeeded{"is_cards_notification_needed"};

template<typename T>
T TakeRandom(std::vector<T>& items) {
    const T item = ArrayExtension::RandomObject(items);
    items.erase(std::ranges::find(items, item));
    return item;
}

}

void CardsManager::OnEnable() {
    Listen(GameEvents::OnGameLoaded, &CardsManager::StartTimer);
    Listen(GameEvents::OnGameReturned, &CardsManager::StartTimer);
    Listen(ProgressManager::OnWeaponUpgraded, [this](int) { CheckCardsStates(); });
    Listen(ProgressManager::OnWeaponCardsChanged, &CardsManager::CheckCardsStates);
    Listen(ProgressManager::OnTankCardsCountChanged, [this](TankType) { CheckCardsStates(); });
    // A new tank and the weapons of a new tank level need cards, even if nothing else does any more. The new
    // tank counts as bought only after the event.
    Listen(ProgressManager::OnTankAdded, [this](TankType) { Run(After(0, [this] { StartTimer(); })); });
    Listen(
        ProgressManager::OnTankUpgraded,
        [this](int) {
            CheckCardsStates();
            StartTimer();
        });
    Listen(_cardsTimer.OnTimerChanged, [this](int seconds) {
        if (seconds == 0)
            GenerateNewCards();
    });
}

void CardsManager::OnFrame() {
    _cardsTimer.UpdateTimer(Time::RealDelta());
}

float CardsManager::GetSecondsOfSet() const {
    return float(ProgressManager::Instance().GetInGameAbTestData().hoursToGenerateNewCards) * 3600;
}

void CardsManager::StartTimer() {
    const double left = ProposalManager::GetTimeNeed(GetSecondsOfSet(), LastCardsGenerationDate);
    if (left <= 0)
        GenerateNewCards();
    else
        _cardsTimer.InitializeTimer(float(left), !GetUpgradeCardInfos().empty());
}

bool CardsManager::IsCardsNotificationNeeded() const {
    return IsNotificationNeeded;
}

void CardsManager::SetIsCardsNotificationNeeded(bool isNeeded) {
    IsNotificationNeeded = isNeeded;
}

std::vector<UpgradeCardInfo> CardsManager::GetUpgradeCardInfos() const {
    const ContentManager& content = ContentManager::Instance();
    const auto isUnknown = [&](const UpgradeCardInfo& info) {
        return info.IsTank() ? !content.GetTankByType(info.tankType)
                             : !content.GetWeaponByType(info.weaponType);
    };
    try {
        auto infos = CustomPlayerPrefs::GetObjectValue<std::vector<UpgradeCardInfo>>(CardsKey);
        std::erase_if(infos, isUnknown);
        return infos;
    } catch (const std::exception& error) {
        ReportDamagedValue(CardsKey, error);
        return {};
    }
}

void CardsManager::Save(const std::vector<UpgradeCardInfo>& infos) const {
    CustomPlayerPrefs::SetObjectValue(CardsKey, infos);
}

// If no cards can be offered, the old offers stay and the timer doesn't start again.
void CardsManager::GenerateNewCards() {
    const std::vector<UpgradeCardInfo> infos = DrawCards();
    if (!infos.empty()) {
        _cardsTimer.InitializeTimer(GetSecondsOfSet(), true);
        IsNotificationNeeded = true;
        LastCardsGenerationDate = ProposalManager::DateTimeNowWithOffSet();
        Save(infos);
    }
    OnNewCardsGenerated();
}

// Draws from tanks below the highest level and their weapons. A weapon of several tanks may be drawn twice.
std::vector<UpgradeCardInfo> CardsManager::DrawCards() const {
    const ProgressManager& progress = ProgressManager::Instance();
    std::vector<TankType> tanks;
    std::vector<WeaponType> weapons;
    for (const TankType type : progress.GetOpenedTanks()) {
        if (ContentManager::Instance().GetTankByType(type)->IsMaxLevel())
            continue;
        if (IsOfUse({.upgradeType = UpgradeLevelType::UpgradeTank, .tankType = type}))
            tanks.push_back(type);
        for (const WeaponInfo& weapon : ContentManager::Instance().WeaponInfosForTankType(type))
            if (progress.GetTankLevel(type) >= weapon.minTankLevel &&
                IsOfUse({.weaponType = weapon.weaponType}))
                weapons.push_back(weapon.weaponType);
    }

    std::vector<UpgradeCardInfo> infos;
    const float tankPercent = tankUpgradeChance / (tankUpgradeChance + weaponUpgradeChance);
    for (int i = 0; i < totalUpgradeCardsCount; ++i) {
        UpgradeCardInfo info;
        if (!tanks.empty() && (Random::Value() < tankPercent || i < videoUpgradeCardsCount)) {
            info.upgradeType = UpgradeLevelType::UpgradeTank;
            info.tankType = TakeRandom(tanks);
        } else if (!weapons.empty()) {
            info.weaponType = TakeRandom(weapons);
        } else {
            break;
        }
        info.cardState = DrawPrice(info.upgradeType, i);
        infos.push_back(info);
    }
    return infos;
}

CardState CardsManager::DrawPrice(UpgradeLevelType type, int index) const {
    if (index < videoUpgradeCardsCount)
        return CardState::ByVideo;
    const float chance =
        type == UpgradeLevelType::UpgradeTank ? tankUpgradeByCoinsChance : weaponUpgradeByCoinsChance;
    return Random::Value() < chance ? CardState::ByCoins : CardState::ByGems;
}

bool CardsManager::IsOfUse(const UpgradeCardInfo& info) const {
    const ContentManager& content = ContentManager::Instance();
    if (info.IsTank())
        return content.GetTankByType(info.tankType)->GetEnoughCardsForRemainingUpgrade() > 0;
    const GUIWeapon* weapon = content.GetWeaponByType(info.weaponType);
    return weapon && weapon->GetEnoughCardsForRemainingUpgrade() > 0;
}

void CardsManager::CheckCardsStates() {
    std::vector<UpgradeCardInfo> infos = GetUpgradeCardInfos();
    bool isChanged = false;
    for (UpgradeCardInfo& info : infos)
        if (info.cardState != CardState::Claimed && !IsOfUse(info)) {
            info.cardState = CardState::Claimed;
            isChanged = true;
        }
    if (!isChanged)
        return;
    Save(infos);
    OnCardsStatesChanged();
}

int CardsManager::GetCardsCount(UpgradeLevelType type) const {
    return type == UpgradeLevelType::UpgradeTank ? tankUpgradeCardsCount : weaponUpgradeCardsCount;
}

int CardsManager::GetPrice(const UpgradeCardInfo& info) const {
    if (info.cardState == CardState::ByCoins)
        return info.IsTank() ? tankUpgradePriceInCoins : weaponUpgradePriceInCoins;
    return info.IsTank() ? tankUpgradePriceInGems : weaponUpgradePriceInGems;
}

void CardsManager::TryGetUpgradeCard(const UpgradeCardInfo& info,
                                     const std::function<void(CardState)>& callback) {
    if (info.cardState == CardState::None || info.cardState == CardState::Claimed)
        return;
    ProgressManager& progress = ProgressManager::Instance();
    const bool isByCoins = info.cardState == CardState::ByCoins;
    const int price = GetPrice(info);
    if ((isByCoins ? progress.Coins : progress.Gems) < price)
        return OnTooExpensive(info.cardState);
    const std::string purchaseId =
        StringExtension::PascalToSnakeCase(info.IsTank() ? NameOf(info.tankType) : NameOf(info.weaponType));
    const auto pay = isByCoins ? &ProgressManager::AddCoins : &ProgressManager::AddGems;
    (progress.*pay)(-price, AnalyticsKeys::BUY, AnalyticsKeys::CARDS_SHOP, purchaseId,
                    GetCardsCount(info.upgradeType));
    ClaimReward(info, callback);
}

// Called in the frame of the payment. Progress is saved once a frame, so a crash can't take only the coins.
void CardsManager::ClaimReward(const UpgradeCardInfo& info, const std::function<void(CardState)>& callback,
                               bool isAfterAd) {
    std::vector<UpgradeCardInfo> infos = GetUpgradeCardInfos();
    for (UpgradeCardInfo& other : infos)
        if (other.IsSameCard(info))
            other.cardState = CardState::Claimed;
    Save(infos);
    ClaimedUpgradeCardInfo = info;
    ClaimedUpgradeCardInfo.cardState = CardState::Claimed;
    GetReward();
    if (callback)
        callback(CardState::Claimed);
    OnCardsStatesChanged();  // Other offers of the same cards have ended too.
    ProgressManager& progress = ProgressManager::Instance();
    progress.IsWeaponOpenPopupShowedFromRoulette = false;
    progress.IsWeaponOpenPopupShowedAfterAd = isAfterAd;
    OnCardsReceived();
}

void CardsManager::GetReward() const {
    ProgressManager& progress = ProgressManager::Instance();
    const UpgradeCardInfo& info = ClaimedUpgradeCardInfo;
    TankType tank = info.tankType;
    if (info.IsTank()) {
        progress.SetTankCardsCount(tank, progress.GetTankCardsCount(tank) + tankUpgradeCardsCount,
                                   "buy/cards_shop", "tank_card", "shop");
    } else {
        const int cards = progress.GetWeaponCardsCount(info.weaponType) + weaponUpgradeCardsCount;
        progress.SetWeaponCardsCount(info.weaponType, cards, "buy/cards_shop", "weapon_card", "shop");
        tank = ContentManager::Instance().GetTankTypeByWeaponType(info.weaponType);
    }
    progress.SetTankUpgradeNotification(true, tank);
}

}
