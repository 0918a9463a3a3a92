#pragma once

#include "ads/controllers/AdvertisingController.h"

namespace GameFlow {

/// Shows one film at a time, and tells whoever asked for it how it ended.
class FullScreenAdController : public AdvertisingController {
public:
    using AdvertisingController::AdvertisingController;

    /// Whether a service was asked to show one. If none has any, the answer comes at once.
    bool Show(const std::string& placement, Callback callback);
};

}
