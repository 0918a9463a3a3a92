#pragma once

#include "foundation/AssetSingleton.h"

#include <vector>

namespace GameFlow {

/// What a page of ours asks of the player.
NAMED_ENUM(QJPromoType, int, Like = 0, Comment = 1, Subscription = 2)

/// When it may ask.
NAMED_ENUM(QJPromoPlacementType, int, PeriodicalShow = 0, ElementOpen = 1)

struct QJPromoFetcherUnit {
    FIELDS(QJPromoFetcherUnit, void, promoURL, promoType, placement)

    std::string promoURL;
    QJPromoType promoType = QJPromoType::Like;
    QJPromoPlacementType placement = QJPromoPlacementType::PeriodicalShow;
};

/// Our pages in the order in which the player sees them.
struct PromoFetchUnits : AssetSingleton<PromoFetchUnits> {
    FIELDS(PromoFetchUnits, void, promoUnits)

    std::vector<QJPromoFetcherUnit> promoUnits;
};

}
