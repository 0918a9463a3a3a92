/*
 * Plays the part of the mediation with a card drawn by AdvertisingEditorCanvas, and writes many of
 * the calls to the journal. Loading and starting succeed, but the answers are put off until after
 * the call, as IAdMediation::Listener demands. Show leads through ShowCard to the canvas, whose
 * OnEditorAdHide event comes back to OnCardHide and from there to the listener. SetListener must
 * have been called for a kind before its first Load or Show.
 */
#include "ads/AdModule.h"
#include "ads/mediation/IAdMediation.h"
#include "ads/simulation/AdvertisingEditorCanvas.h"
#include "engine/core/Wait.h"
#include "engine/device/Journal.h"
#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

namespace {

/// Shows a placeholder instead of real advertisements.
class LocalAdMediation : public IAdMediation {
public:
    // The event belongs to the canvas class and not to one card, so a single subscription serves
    // every card. The destructor has to remove it.
    LocalAdMediation() { AdvertisingEditorCanvas::OnEditorAdHide.Add(this, &LocalAdMediation::OnCardHide); }
    ~LocalAdMediation() override {
        AdvertisingEditorCanvas::OnEditorAdHide.RemoveAll(this);
        // Waiting answers hold a pointer to this object, so they must not run after it is gone.
        _answers.Cancel();
    }

    void Start(const std::string&, bool, std::function<void(bool)> onStarted) override {
        Journal::Write("ads", "Start");
        AnswerLater([onStarted = std::move(onStarted)] { onStarted(true); });
    }

    void SetHasUserConsent(bool hasUserConsent) override {
        Journal::Write("ads", "SetHasUserConsent", {{"consent", int(hasUserConsent)}});
    }
    void SetIsAgeRestrictedUser(bool) override {}
    void SetDoNotSell(bool) override {}

    void SetCreativeDebuggerEnabled(bool) override {}

    // Keeps only a pointer, so the listener must live as long as answers or cards may still reach
    // it. A second call for the same kind replaces the first listener.
    void SetListener(AdModule module, Listener& listener) override { _listeners[module] = &listener; }

    void Load(AdModule module, const std::string&) override {
        Write("Load", module);
        // The listener is looked up when the answer runs, not when Load is called. If there is
        // none by then, at() throws.
        AnswerLater([this, module] { _listeners.at(module)->OnLoaded(OwnAd); });
    }

    void Show(AdModule module, const std::string&, const std::string& placement) override {
        Journal::Write("ads", "Show", {{"kind", std::string(NameOf(module))}, {"placement", placement}});
        AnswerLater([this, module] { ShowCard(*_listeners.at(module)); });
    }

    // No banner is drawn, so there is nothing for HideBanner to remove.
    void PlaceBanner(const std::string&, const BannerPlace&) override {}
    void HideBanner(const std::string&) override { Write("Hide", AdModule::Banner); }
    void SetExtraParameter(AdModule, const std::string&, const std::string&, const std::string&) override {}
    std::string GetCountryCode() const override { return {}; }
    std::string GetUserSegment() const override { return {}; }
    bool IsTablet() const override { return false; }
    void ShowMediationDebugger() override { Journal::Write("ads", "ShowMediationDebugger"); }

private:
    // Names only the network, the creative and the format. The revenue stays at its default of 0.
    inline static const Ad OwnAd = {"house", "opera-night", "card"};

    static void Write(const char* call, AdModule module) {
        Journal::Write("ads", call, {{"kind", std::string(NameOf(module))}});
    }

    // A delay of 0 still takes the answer out of the current call. The token collects the pending
    // answers, so that the destructor can cancel them together.
    void AnswerLater(std::function<void()> answer) { _answers.Add(engine::After(0, std::move(answer))); }

    // Every kind of advertisement gets the same card for rewarded videos, with a duration of 5.
    static void ShowCard(Listener& listener) {
        constexpr VideoSettings Video = {.fullScreenAdDuration = 5, .shouldUseUnscaledDeltaTime = true};
        AdvertisingEditorCanvas::ResourceSceneObject().ShowRewardedVideo(
            "", Video, {.hotKeys = {}}, [&listener] { listener.OnDisplayed(); });
    }

    // The reward comes only when the advertisement has closed, because it covers the game.
    void OnCardHide(AdModule module, AdActionResultType result) {
        Listener& listener = *_listeners.at(module);
        // OnRewarded comes before OnHidden, so a listener already knows about the reward when it
        // hears that the advertisement has closed. With any other result, only OnHidden is called.
        if (result == AdActionResultType::Watched)
            listener.OnRewarded(OwnAd);
        listener.OnHidden(OwnAd);
    }

    std::map<AdModule, Listener*> _listeners;
    engine::CancelToken _answers;
};

}

// Each call makes a separate object with its own listeners.
std::shared_ptr<IAdMediation> IAdMediation::Create() {
    return std::make_shared<LocalAdMediation>();
}

}
