/*
 * Answers consent questions without a form: the status is fixed, and the three requests go through
 * Answer, which notes the call in the Journal and reports no error.
 */
#include "engine/device/Journal.h"
#include "services/platform/IConsentPlatform.h"

namespace GameFlow {

using engine::Task;

namespace {

/// Never asks the player: advertising on this computer isn't personalized.
class LocalConsentPlatform : public IConsentPlatform {
public:
    ConsentStatus GetStatus() const override { return ConsentStatus::NotRequired; }
    Task<Error> UpdateInformation(bool) override { return Answer("UpdateInformation"); }
    Task<Error> ShowFormIfRequired() override { return Answer("ShowFormIfRequired"); }
    Task<Error> ShowPrivacyOptionsForm() override { return Answer("ShowPrivacyOptionsForm"); }

private:
    // The empty result stands for success, so callers that wait for a form go on as if it had been
    // handled.
    static Task<Error> Answer(const char* call) {
        engine::Journal::Write("consent", call);
        co_return std::nullopt;
    }
};

}

std::shared_ptr<IConsentPlatform> IConsentPlatform::Create() {
    return std::make_shared<LocalConsentPlatform>();
}

}
