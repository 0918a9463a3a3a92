/*
 * Takes over the prizes of the current roulette manager at creation, sets its own slot numbers,
 * and overrides how prizes are named in reports.
 */
#include "unused/menu/RouletteManagerOld.h"

#include "foundation/extensions/StringExtension.h"
#include "progress/GUITank.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(RouletteManagerOld)

void RouletteManagerOld::OnCreate() {
    Register();
    // The current manager must be filled by now, because its contents are read just once.
    const RouletteManager& current = RouletteManager::Instance();
    rewardsTypes = current.rewardsTypes;
    infosByType = current.infosByType;
    totalSlots = TOTAL_SLOTS;
    winnerSlotNumber = WINNER_SLOR_NUMBER;
}

std::string RouletteManagerOld::MakeReportedName(const std::string& text) {
    const std::size_t end = text.find('\r');
    std::string name;
    // Without '\r', or with one at the very start, the whole text is used. "Big\rShot" gives
    // "big", but '\n' is only a gap: "Big\nShot" gives "big_shot".
    for (const char letter : text.substr(0, end == 0 ? text.npos : end)) {
        const bool isGap = letter == '_' || std::isspace(static_cast<unsigned char>(letter));
        if (!isGap)
            name += letter;
        else if (!name.empty() && name.back() != '_')
            name += '_';
    }
    // A run of gaps adds a single '_', so at most one can trail.
    if (name.ends_with('_'))
        name.pop_back();
    return StringExtension::ToLower(name);
}

RouletteManager::CardsReport RouletteManagerOld::GetCardsReport(const RouletteReward& reward) const {
    return {RouletteManager::GetCardsReport(reward).activity, reward.IsTankCards() ? " " : "", ""};
}

std::string RouletteManagerOld::GetReportedName(const GUITank& tank) const {
    return MakeReportedName(tank.GetTankNameLocalization());
}

std::string RouletteManagerOld::GetReportedName(const GUIWeapon& weapon) const {
    return MakeReportedName(weapon.GetWeaponNameLocalization());
}

}
