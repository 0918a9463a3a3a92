/*
 * Picks the next page to show from the PromoFetchUnits asset and keeps a visited mark for each
 * link in CustomPlayerPrefs.
 */
#include "services/promo/PromoFetchUnitsProvider.h"

#include "foundation/CustomPlayerPrefs.h"

#include <algorithm>

namespace GameFlow {

const std::vector<QJPromoFetcherUnit>& OfflinePromoFetchUnitsProvider::GetUnits() const {
    return PromoFetchUnits::Instance().promoUnits;
}

const QJPromoFetcherUnit* OfflinePromoFetchUnitsProvider::FindUnvisited(
    QJPromoPlacementType placement) const {
    const auto found = std::ranges::find_if(GetUnits(), [&](const QJPromoFetcherUnit& unit) {
        return unit.placement == placement && !WasLinkVisited(unit.promoURL);
    });
    // Points into the asset's own list, so the pointer holds only while that list stays unchanged.
    return found == GetUnits().end() ? nullptr : &*found;
}

QJPromoFetcherUnit OfflinePromoFetchUnitsProvider::GetUnvisitedPromo(QJPromoPlacementType placement) {
    const QJPromoFetcherUnit* unit = FindUnvisited(placement);
    if (!unit) {
        // With pages A and B both visited, the first search finds nothing, the marks are cleared
        // and the second search returns A. It fails again only if the placement has no pages.
        MarkPromosAsUnvisited(placement);
        unit = FindUnvisited(placement);
    }
    return unit ? *unit : QJPromoFetcherUnit();
}

void OfflinePromoFetchUnitsProvider::MarkPromosAsUnvisited(QJPromoPlacementType placement) {
    for (const QJPromoFetcherUnit& unit : GetUnits())
        if (unit.placement == placement)
            SetLinkVisitedStatus(unit.promoURL, false);
}

void OfflinePromoFetchUnitsProvider::SetLinkVisitedStatus(const std::string& link, bool isVisited) {
    // The link itself is the key, so units with the same link share one mark, even across
    // placements.
    CustomPlayerPrefs::SetBool(link, isVisited);
}

bool OfflinePromoFetchUnitsProvider::WasLinkVisited(const std::string& link) const {
    return CustomPlayerPrefs::GetBool(link);
}

}
