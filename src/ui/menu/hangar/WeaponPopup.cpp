/*
 * Fills the popup that describes a weapon, with the cards and the gain of its next level and the
 * tank level that it requires. Show reads the current progress once and passes the numbers to
 * ShowCards and DescribeGain. Nothing here listens for changes, so new progress appears at the
 * next Show.
 */
#include "ui/menu/hangar/WeaponPopup.h"

#include "battle/weapons/base/WeaponLevelGain.h"
#include "foundation/LocalizationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/chests/UpgradeCard.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponPopup)

namespace {

constexpr int TopLevel = 6;

}

void WeaponPopup::Show(WeaponType type) {
    const ContentManager& content = ContentManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    const GUIWeapon& about = *content.GetWeaponByType(type);
    // This is the next level, not the current one: a weapon of level 3 asks for the cards and the
    // gain of level 4.
    const int level = progress.GetWeaponLevel(type) + 1;
    Popup::Show(AnalyticsKeys::PopupShowReasonOpenHangar);
    SetHeaderText(about.GetWeaponNameLocalization());
    card->Show(about, 0);
    description->SetText(about.GetWeaponDescriptionLocalization());
    ShowCards(progress.GetWeaponCardsCount(type), about.GetWeaponUpgradeInfoByLevel(level).EnoughCardCount);
    // A weapon of level 6 would get 7 here, so the star is hidden and its text is left alone.
    nextStar->SetActive(level <= TopLevel);
    if (level <= TopLevel)
        gain->SetText(
            LocalizationManager::LocalizedFormat("ui.hangar.gain.next", {DescribeGain(type, level)}));
    const TankType owner = content.GetTankTypeByWeaponType(type);
    // The result is used without a test for the end, so the weapon must be in its owner's list.
    const int wanted =
        std::ranges::find(content.WeaponInfosForTankType(owner), type, &WeaponInfo::weaponType)->minTankLevel;
    offer->SetActive(progress.GetTankLevel(owner) < wanted);
    medal->SetDrawing(content.GetRankIconByLevel(wanted));
}

// Nobody needs cards for the best of its kind.
void WeaponPopup::ShowCards(int count, int needed) {
    cards->SetActive(needed > 0);
    cardsLabel->SetText(std::to_string(count) + "/" + std::to_string(needed));
    // The lower limit of 1 avoids a division by zero, and the upper one stops the bar at full: 5
    // of 20 gives 0.25, and 30 of 20 gives 1.
    cardsBar->SetShare(std::min(1.0f, float(count) / float(std::max(needed, 1))));
    cardsBar->SetDrawing(count >= needed ? "bar-green" : "bar-blue");
}

// All of them grow with their stars, at least to look at.
std::string WeaponPopup::DescribeGain(WeaponType weapon, int level) {
    const WeaponLevelGain gain = WeaponLevelGain::Find(weapon, level);
    // A number of pieces wins over a percentage. If both are zero, the text below has no number
    // and follows the first flag that is set.
    if (const int number = gain.pieces ? gain.pieces : gain.percent)
        return LocalizationManager::LocalizedFormat(
            gain.pieces ? "ui.hangar.gain.pieces" : "ui.hangar.gain.damage", {std::to_string(number)});
    return LocalizationManager::LocalizedStringOrSource(gain.hasMorePieces   ? "ui.hangar.gain.more"
                                                        : gain.hasMoreDamage ? "ui.hangar.gain.stronger"
                                                        : gain.staysLonger   ? "ui.hangar.gain.longer"
                                                                             : "ui.hangar.gain.larger");
}

}
