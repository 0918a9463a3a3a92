#pragma once

#include "ads/AdActionResultType.h"
#include "engine/container/Subject.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/ApplicationEvent.h"

#include <functional>

namespace GameFlow {

class AdvertisementCard;

/// Whoever wants to show an advertisement asks here, and always gets an answer:
///
///     CustomAdvertisingManager::Instance().ShowVideo("Revive_Popup", [this](AdActionResultType result) {
///         if (result == AdActionResultType::Watched) ...
///
/// The answer comes when the player has seen the advertisement, or two frames later if there is none; only
/// without a network it comes at once. Whoever asks from a window holds it by a Ref.
class CustomAdvertisingManager : public SingletonComponent<CustomAdvertisingManager> {
    FIELDS(CustomAdvertisingManager, SingletonComponent<CustomAdvertisingManager>, card)

public:
    Template<AdvertisementCard> card;  ///< Takes the place of films.

    using Callback = std::function<void(AdActionResultType)>;

    void ShowVideo(const std::string& placement, Callback callback = {});

    /// None is ever shown in this game, but the answer comes all the same.
    void ShowInterstitial(const std::string& placement, Callback callback = {});

    // Whether a banner may be seen at present.
    void ShowBanner();
    void HideBanner();

private:
    void Construct(Observable<ApplicationEvent>* applicationEvents);
    Task<> AnswerLater(std::string event, AdActionResultType result, Callback callback);
    static void Answer(AdActionResultType result, const Callback& callback);
};

}
