#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Task.h"

#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

/// Whether the law wants the player to be asked about personal advertising.
NAMED_ENUM(ConsentStatus, int, Unknown = 0, NotRequired = 1, Required = 2, Obtained = 3)

struct ConsentError {
    int code = 0;
    std::string message;
};

/// The company whose form asks players about personal advertising, where the law wants it. Create says who it
/// is.
class IConsentPlatform {
public:
    using Error = std::optional<ConsentError>;  // Nothing if all went well.

    virtual ~IConsentPlatform() = default;

    /// Whether its library answers there. We hear of it on the main thread in any case.
    virtual void RaiseCallbacksOnMainThread(bool) {}

    virtual ConsentStatus GetStatus() const = 0;
    virtual engine::Task<Error> UpdateInformation(bool isUnderAge) = 0;
    virtual engine::Task<Error> ShowFormIfRequired() = 0;
    virtual engine::Task<Error> ShowPrivacyOptionsForm() = 0;

    static std::shared_ptr<IConsentPlatform> Create();
};

}
