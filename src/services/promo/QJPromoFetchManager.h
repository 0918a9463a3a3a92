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

    /// Sets where the list of the game's pages in social networks comes from. Without a provider, it is read
    /// from settings/PromoFetchUnits.yaml.
    static void Initialize(std::unique_ptr<IPromoFetchUnitsProvider> provider = nullptr);

    static const QJPromoFetcherUnit& PromoFetcherActiveUnit(std::string_view placement, QJPromo priority);

    /// Notes whether the player has opened or skipped the page in a social network that
    /// PromoFetcherActiveUnit returned last. A skipped page comes again.
    static void VisitActiveUnit(QJPromoVisitType visit, std::string_view placement, QJPromo priority);

    /// Converts the name of an occasion for asking the player to open a page, such as "element_open", to its
    /// enumeration value. For an unknown name, logs a warning and returns PeriodicalShow.
    static QJPromoPlacementType GetPlacementType(std::string_view placement);

private:
    inline static std::unique_ptr<IPromoFetchUnitsProvider> _unitsProvider =
        std::make_unique<OfflinePromoFetchUnitsProvider>();
    inline static QJPromoFetcherUnit _activePromo;
};

}
