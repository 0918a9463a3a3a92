/*
 * Answers the shop's questions about one kind of chest, using its type as the key for texts, icons
 * and the player's stock. The stock itself is kept by ProgressManager, so counts read here are
 * current and AddChests changes nothing in this object.
 */
#include "progress/ChestInfo.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/LocalizationManager.h"
#include "progress/ChestsType.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"

namespace GameFlow {

std::string ChestInfo::GetName() const {
    return LocalizationManager::LocalizedStringOrSource("chest." + std::string(NameOf(type)) + ".name");
}

std::string ChestInfo::GetIconName() const {
    return "chest-" + StringExtension::ToLower(NameOf(type));
}

void ChestInfo::SetChestTypeFromRouletteType(RouletteChestType chestType) {
    // A type that is already set wins, so a second call has no effect.
    if (type == ChestsType::None)
        type = RouletteManager::GetChestTypeFromRouletteType(chestType);
}

int ChestInfo::GetCountAvailable() const {
    return ProgressManager::Instance().GetChestsCountByType(type);
}

ChestScrollItemType ChestInfo::GetChestAvailibility() const {
    // Checked before the stock, so a free chest is GetNow even if the player has some of its kind.
    if (isFree)
        return ChestScrollItemType::GetNow;
    return GetCountAvailable() > 0 ? ChestScrollItemType::AvailableToOpen : ChestScrollItemType::ForGems;
}

void ChestInfo::AddChests(int count, const std::string& activityType, const std::string& source) const {
    ProgressManager::Instance().AddChestsCountByType(type, count, activityType, "chest", source);
}

std::string ChestInfo::GetCountWord(int count) {
    // Only exactly 1 takes the singular; 0 takes the plural text.
    return LocalizationManager::LocalizedStringOrSource(count == 1 ? "ui.screen.chestshop.item.chest.one"
                                                                   : "ui.screen.chestshop.item.chests.many");
}

std::string ChestInfo::AnalyticsName(ChestsType type) {
    switch (type) {
        case ChestsType::Free:
            return "免费";
        case ChestsType::Simple:
            return "heroic";
        case ChestsType::Gold:
            return "epic";
        case ChestsType::Crystal:
            return "legendary";
        default:
            // None, OrdinaryGold and Silver have no report name and end here.
            return {};
    }
}

}
