#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Task.h"

#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

/// Whether the law requires a question about personalized advertising. Obtained: the player has answered.
NAMED_ENUM(ConsentStatus, int, Unknown = 0, NotRequired = 1, Required = 2, Obtained = 3)

struct ConsentError {
    int code = 0;
    std::string message;
};

/// The company whose form asks players about personalized advertising, where the law requires it.
class IConsentPlatform {
public:
    // Empty if the request has succeeded.
    using Error = std::optional<ConsentError>;

    virtual ~IConsentPlatform() = default;

    /// Sets whether the library calls back on the main thread. The tasks below continue there in any case.
    virtual void RaiseCallbacksOnMainThread(bool) {}

    virtual ConsentStatus GetStatus() const = 0;
    virtual engine::Task<Error> UpdateInformation(bool isUnderAge) = 0;
    virtual engine::Task<Error> ShowFormIfRequired() = 0;
    virtual engine::Task<Error> ShowPrivacyOptionsForm() = 0;

    static std::shared_ptr<IConsentPlatform> Create();
};

}
