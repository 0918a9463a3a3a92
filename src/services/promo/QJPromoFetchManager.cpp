/*
 * Remembers the page that was last offered, so that a later visit can be marked in the provider.
 * PromoFetcherActiveUnit must therefore come before VisitActiveUnit.
 */
#include "services/promo/QJPromoFetchManager.h"

#include "foundation/CustomDebug.h"

namespace GameFlow {

void QJPromoFetchManager::Initialize(std::unique_ptr<IPromoFetchUnitsProvider> provider) {
    _unitsProvider = provider ? std::move(provider) : std::make_unique<OfflinePromoFetchUnitsProvider>();
}

const QJPromoFetcherUnit& QJPromoFetchManager::PromoFetcherActiveUnit(std::string_view placement, QJPromo) {
    // The unit is copied, and the returned reference leads to this shared copy: the next call
    // overwrites what an earlier caller still holds.
    return _activePromo = _unitsProvider->GetUnvisitedPromo(GetPlacementType(placement));
}

void QJPromoFetchManager::VisitActiveUnit(QJPromoVisitType visit, std::string_view, QJPromo) {
    if (visit == QJPromoVisitType::Opened)
        _unitsProvider->SetLinkVisitedStatus(_activePromo.promoURL, true);
}

QJPromoPlacementType QJPromoFetchManager::GetPlacementType(std::string_view placement) {
    if (placement == PLACEMENT_ELEMENT_OPEN)
        return QJPromoPlacementType::ElementOpen;
    if (placement != PLACEMENT_PERIODICAL_SHOW)
        CustomDebug::LogWarning("Wrong placement name " + std::string(placement));
    return QJPromoPlacementType::PeriodicalShow;
}

}
