#pragma once

#include "services/promo/PromoFetchUnits.h"

#include <string>

namespace GameFlow {

/// Knows our pages, and which of them the player has opened.
class IPromoFetchUnitsProvider {
public:
    virtual ~IPromoFetchUnitsProvider() = default;

    virtual const std::vector<QJPromoFetcherUnit>& GetUnits() const = 0;

    /// The first one that was not opened yet; when all were, it begins anew. Empty if there is none at all.
    virtual QJPromoFetcherUnit GetUnvisitedPromo(QJPromoPlacementType placement) = 0;
    virtual void MarkPromosAsUnvisited(QJPromoPlacementType placement) = 0;
    virtual void SetLinkVisitedStatus(const std::string& link, bool isVisited) = 0;
    virtual bool WasLinkVisited(const std::string& link) const = 0;
};

/// Reads the pages from the content, and notes on the phone which were opened.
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
