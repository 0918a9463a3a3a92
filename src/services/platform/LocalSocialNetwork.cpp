#include "services/platform/ISocialNetwork.h"

namespace GameFlow {

using engine::Journal;

namespace {

/// Notes everything in the Journal and sends nothing.
class LocalSocialNetwork : public ISocialNetwork {
public:
    bool IsInitialized() const override { return _isInitialized; }
    void Initialize(std::function<void()> onInitialized) override {
        Journal::Write("facebook", "Initialize");
        _isInitialized = true;
        onInitialized();
    }
    void ActivateApp() override { Journal::Write("facebook", "ActivateApp"); }

    void LogAppEvent(const std::string& name, float valueToSum,
                     const AnalyticsParameters& parameters) override {
        AnalyticsParameters arguments = parameters;
        arguments["valueToSum"] = valueToSum;
        Journal::Write("facebook", name, arguments);
    }
    void LogPurchase(float amount, const std::string& currency,
                     const AnalyticsParameters& parameters) override {
        AnalyticsParameters arguments = parameters;
        arguments.insert({{"amount", amount}, {"currency", currency}});
        Journal::Write("facebook", "LogPurchase", arguments);
    }

private:
    bool _isInitialized = false;
};

}

std::shared_ptr<ISocialNetwork> ISocialNetwork::Create() {
    return std::make_shared<LocalSocialNetwork>();
}

}
