#pragma once

#include "services/promo/PromoFetchUnitsProvider.h"

#include <memory>
#include <string_view>

namespace GameFlow {

NAMED_ENUM(QJPromoVisitType, int, Opened = 0, Skipped = 1)
NAMED_ENUM(QJPromo, int, PriorityPromo = 0)

/// Chooses the game's page in a social network that the player is asked to open next.
class QJPromoFetchManager {
public:
    static constexpr std::string_view PLACEMENT_PERIODICAL_SHOW = "periodical_show";
    static constexpr std::string_view PLACEMENT_ELEMENT_OPEN = "element_open";

    /// Sets where the list of pages comes from. The default is settings/PromoFetchUnits.yaml.
    static void Initialize(std::unique_ptr<IPromoFetchUnitsProvider> provider = nullptr);

    // The priority is ignored, and VisitActiveUnit also ignores the placement.
    static const QJPromoFetcherUnit& PromoFetcherActiveUnit(std::string_view placement, QJPromo priority);

    /// Notes what the player did with the page of PromoFetcherActiveUnit. A skipped page comes again.
    static void VisitActiveUnit(QJPromoVisitType visit, std::string_view placement, QJPromo priority);

    /// Converts a name like "element_open". For unknown ones, logs a warning and returns PeriodicalShow.
    static QJPromoPlacementType GetPlacementType(std::string_view placement);

private:
    inline static std::unique_ptr<IPromoFetchUnitsProvider> _unitsProvider =
        std::make_unique<OfflinePromoFetchUnitsProvider>();
    inline static QJPromoFetcherUnit _activePromo;
};

}
