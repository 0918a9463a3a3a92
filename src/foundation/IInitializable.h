#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"

#include <string>

namespace GameFlow {

NAMED_ENUM(InitializationStatus, int, None = 0, Success = 1, Failed = 2, Warning = 3)

/// An outside service that takes its time to start, such as advertising.
class IInitializable {
public:
    virtual ~IInitializable() = default;

    virtual std::string GetServiceName() const = 0;
    virtual void SetUserConsent(bool isConsentAvailable) = 0;
    virtual void Initialize() = 0;

    /// Whether Initialize runs on a thread of its own, after PreInitialize on the main one.
    virtual bool IsAsyncInitializationEnabled() const { return false; }
    virtual void PreInitialize() {}

    /// The service raises this once it has started or failed, on whatever thread.
    engine::Event<IInitializable&, InitializationStatus> OnServiceInitialized;
};

}
