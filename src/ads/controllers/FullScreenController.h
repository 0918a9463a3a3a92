#pragma once

#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

/// Shows films that fill the screen, one at a time. Each kind has its own names for that.
template<typename Module>
class FullScreenController : public AdvertisingController<Module> {
public:
    using Callback = AdvertisingControllerBase::Callback;

protected:
    using AdvertisingController<Module>::AdvertisingController;

    /// The first callback hears how it ended, the second one only that a service was asked to show one.
    void Show(const std::string& placement, Callback callback, const Callback& analyticsCallback = {}) {
        Module* module = this->FindAvailable();
        if (!this->BeginFullScreen(placement, std::move(callback), module))
            return;
        Begin(*module, placement);
        if (analyticsCallback)
            analyticsCallback(AdActionResultType::Watched);
    }

private:
    virtual void Begin(Module& module, const std::string& placement) const = 0;
};

}
