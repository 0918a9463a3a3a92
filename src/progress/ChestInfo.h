#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
DECLARE_ENUM(RouletteChestType)

/// What the player can do with a chest in the shop: buy it for gems, open it, or (GetNow) get a free one.
NAMED_ENUM(ChestScrollItemType, int, None = 0, ForGems = 1, AvailableToOpen = 2, GetNow = 3)

/// A kind of chest as the shop lists it. ContentManager.yaml contains all of them.
class ChestInfo {
    FIELDS(ChestInfo, void, type, isFree, marketable, gemPriceForOne, gemPriceForMany, countInPack)

public:
    ChestsType type{};
    bool isFree = false;
    /// Whether the shop sells the chest. If not, players can still open those that they have.
    bool marketable = false;
    int gemPriceForOne = 0;
    int gemPriceForMany = 0;
    int countInPack = 0;

    std::string GetName() const;
    std::string GetIconName() const;
    std::string GetSkeletonDataAsset() const { return GetIconName(); }

    /// If this chest has no type yet, derives the type from how the player got the chest.
    void SetChestTypeFromRouletteType(RouletteChestType chestType);

    int GetCountAvailable() const;  ///< How many chests of this kind the player has.
    ChestScrollItemType GetChestAvailibility() const;
    void AddChests(int count, const std::string& activityType, const std::string& source) const;

    /// Returns "chest" or "chests" in the player's language, for a label beside "x3".
    static std::string GetCountWord(int count);
    static std::string AnalyticsName(ChestsType type);
};

}
