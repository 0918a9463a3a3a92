#pragma once

#include "services/promo/PromoFetchUnits.h"

#include <string>

namespace GameFlow {

/// Provides the game's pages in social networks, and remembers which ones the player has opened.
class IPromoFetchUnitsProvider {
public:
    virtual ~IPromoFetchUnitsProvider() = default;

    virtual const std::vector<QJPromoFetcherUnit>& GetUnits() const = 0;

    /// Returns the placement's first page that the player hasn't opened, or an empty unit if it has no pages.
    /// If all were opened, marks them as unopened and begins again.
    virtual QJPromoFetcherUnit GetUnvisitedPromo(QJPromoPlacementType placement) = 0;
    virtual void MarkPromosAsUnvisited(QJPromoPlacementType placement) = 0;
    virtual void SetLinkVisitedStatus(const std::string& link, bool isVisited) = 0;
    virtual bool WasLinkVisited(const std::string& link) const = 0;
};

/// Reads the pages from settings/PromoFetchUnits.yaml, and saves on the device which ones were opened.
class OfflinePromoFetchUnitsProvider : public IPromoFetchUnitsProvider {
public:
    const std::vector<QJPromoFetcherUnit>& GetUnits() const override;
    QJPromoFetcherUnit GetUnvisitedPromo(QJPromoPlacementType placement) override;
    void MarkPromosAsUnvisited(QJPromoPlacementType placement) override;
    void SetLinkVisitedStatus(const std::string& link, bool isVisited) override;
    bool WasLinkVisited(const std::string& link) const override;

private:
    const QJPromoFetcherUnit* FindUnvisited(QJPromoPlacementType placement) const;
};

}
