/*
 * Derives a weapon's text keys, icon name and analytics name from the name of its type, and
 * compares its upgrade table with the level and cards in ProgressManager. The table has one row
 * fewer than the weapon has levels, and both the maximum level and the count of remaining cards
 * allow for that.
 */
#include "progress/GUIWeapon.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/LocalizationManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

std::string GUIWeapon::GetWeaponName() const {
    return "weapon." + std::string(NameOf(type)) + ".name";
}

std::string GUIWeapon::GetWeaponNameLocalization() const {
    return LocalizationManager::LocalizedStringOrSource(GetWeaponName());
}

std::string GUIWeapon::GetWeaponDescriptionLocalization() const {
    return LocalizationManager::LocalizedStringOrSource("weapon." + std::string(NameOf(type)) +
                                                        ".description");
}

std::string GUIWeapon::GetWeaponIconName() const {
    return "weapon-" + std::string(NameOf(type));
}

std::string GUIWeapon::GetNameForAnalytics(WeaponType type) {
    return StringExtension::ToLower(NameOf(type));
}

bool GUIWeapon::IsMaxLevel() const {
    return ProgressManager::Instance().GetWeaponLevel(type) >= GetMaxAvailableLevel();
}

// Subtracts 1 because row 0 of the table contains the upgrade from level 1.
int GUIWeapon::GetEnoughCardsForRemainingUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // At level 3 the count starts at row 2, the upgrade from level 3 to 4. Cards that the player
    // already holds are then taken off.
    return CountCards(enoughCardsForLevel, progress.GetWeaponLevel(type) - 1) -
           progress.GetWeaponCardsCount(type);
}

}
