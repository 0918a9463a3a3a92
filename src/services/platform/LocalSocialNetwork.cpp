/*
 * Records social network calls in the Journal under "facebook" and keeps one piece of state,
 * whether Initialize was called. Events and purchases share Write, which joins their fixed values
 * with the caller's parameters.
 */
#include "services/platform/ISocialNetwork.h"

namespace GameFlow {

using engine::Journal;

namespace {

/// Writes all calls to the Journal and sends nothing.
class LocalSocialNetwork : public ISocialNetwork {
public:
    bool IsInitialized() const override { return _isInitialized; }
    void Initialize(std::function<void()> onInitialized) override {
        Journal::Write("facebook", "Initialize");
        // Must be set before the callback, which may ask IsInitialized at once and would otherwise
        // get false.
        _isInitialized = true;
        onInitialized();
    }
    void ActivateApp() override { Journal::Write("facebook", "ActivateApp"); }

    void LogAppEvent(const std::string& name, float valueToSum,
                     const AnalyticsParameters& parameters) override {
        Write(name, {{"valueToSum", valueToSum}}, parameters);
    }
    void LogPurchase(float amount, const std::string& currency,
                     const AnalyticsParameters& parameters) override {
        Write("LogPurchase", {{"amount", amount}, {"currency", currency}}, parameters);
    }

private:
    static void Write(const std::string& call, AnalyticsParameters arguments,
                      const AnalyticsParameters& parameters) {
        // The arguments are a copy, so they can be extended freely. A parameter named "amount"
        // replaces the fixed amount of LogPurchase.
        for (const auto& [name, value] : parameters)
            arguments[name] = value;
        Journal::Write("facebook", call, arguments);
    }

    bool _isInitialized = false;
};

}

std::shared_ptr<ISocialNetwork> ISocialNetwork::Create() {
    return std::make_shared<LocalSocialNetwork>();
}

}
