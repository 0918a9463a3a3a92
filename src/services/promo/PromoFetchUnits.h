#pragma once

#include "foundation/AssetSingleton.h"

#include <vector>

namespace GameFlow {

/// What the player is asked to do on a page of the game in a social network.
NAMED_ENUM(QJPromoType, int, Like = 0, Comment = 1, Subscription = 2)

/// When the player may be asked to do that.
NAMED_ENUM(QJPromoPlacementType, int, PeriodicalShow = 0, ElementOpen = 1)

struct QJPromoFetcherUnit {
    FIELDS(QJPromoFetcherUnit, void, promoURL, promoType, placement)

    std::string promoURL;
    QJPromoType promoType = QJPromoType::Like;
    QJPromoPlacementType placement = QJPromoPlacementType::PeriodicalShow;
};

/// The game's pages in social networks, in the order in which the player is asked to open them.
struct PromoFetchUnits : AssetSingleton<PromoFetchUnits> {
    FIELDS(PromoFetchUnits, void, promoUnits)

    std::vector<QJPromoFetcherUnit> promoUnits;
};

}
