#pragma once

#include "services/promo/PromoFetchUnitsProvider.h"

#include <memory>
#include <string_view>

namespace GameFlow {

NAMED_ENUM(QJPromoVisitType, int, Opened = 0, Skipped = 1)
NAMED_ENUM(QJPromo, int, PriorityPromo = 0)

/// Chooses which of our pages the player is asked to visit next.
class QJPromoFetchManager {
public:
    static constexpr std::string_view PLACEMENT_PERIODICAL_SHOW = "periodical_show";
    static constexpr std::string_view PLACEMENT_ELEMENT_OPEN = "element_open";

    /// Without one it reads the pages from the content.
    static void Initialize(std::unique_ptr<IPromoFetchUnitsProvider> provider = nullptr);

    static const QJPromoFetcherUnit& PromoFetcherActiveUnit(std::string_view placement, QJPromo priority);

    /// The player has opened the page that was handed out last. One that was skipped comes again.
    static void VisitActiveUnit(QJPromoVisitType visit, std::string_view placement, QJPromo priority);

    /// An unknown name counts as the first one.
    static QJPromoPlacementType GetPlacementType(std::string_view placement);

private:
    inline static std::unique_ptr<IPromoFetchUnitsProvider> _unitsProvider =
        std::make_unique<OfflinePromoFetchUnitsProvider>();
    inline static QJPromoFetcherUnit _activePromo;
};

}
