#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"

#include <string>

namespace GameFlow {

NAMED_ENUM(InitializationStatus, int, None = 0, Success = 1, Failed = 2, Warning = 3)

/// A service from outside the game that takes time to start, such as advertising.
class IInitializable {
public:
    virtual ~IInitializable() = default;

    virtual std::string GetServiceName() const = 0;
    virtual void SetUserConsent(bool isConsentAvailable) = 0;
    virtual void Initialize() = 0;

    /// If true, PreInitialize is called on the main thread, and then Initialize on a thread of its own.
    virtual bool IsAsyncInitializationEnabled() const { return false; }
    virtual void PreInitialize() {}

    /// Raised by the service when it has started or failed. That may happen on any thread.
    engine::Event<IInitializable&, InitializationStatus> OnServiceInitialized;
};

}
