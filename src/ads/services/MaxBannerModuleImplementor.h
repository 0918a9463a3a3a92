#pragma once

#include "ads/services/MaxModuleImplementor.h"
#include "ads/services/QJMaxSettings.h"

namespace GameFlow {

/// The strips of the mediation, which change by themselves as long as they are on the screen.
class MaxBannerModuleImplementor : public MaxModuleImplementor {
public:
    MaxBannerModuleImplementor(const QJMaxSettings& settings, const std::string& slotId,
                               IAdMediation& mediation, IPreBid& preBid);

    void Show(const std::string& placement) override;
    void Hide() override;
};

}
