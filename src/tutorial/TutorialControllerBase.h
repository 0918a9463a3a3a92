#pragma once

#include "foundation/SignalWaitExtensions.h"
#include "tutorial/TutorialPartBase.h"

namespace GameFlow {

/// Shows the parts of a tutorial one after another. TPart is the enumeration of the parts. TSignal reports
/// that the player has completed a part.
template<typename TPart, typename TSignal>
class TutorialControllerBase : public Component {
    friend const Type& TypeOf(const TutorialControllerBase*) { return Type::Of<Component>(); }

public:
    using Part = Ref<TutorialPartBase<TPart>>;

    std::vector<Part> tutorialParts;
    /// Parts that are shown after all tutorialParts, again and again.
    std::vector<Part> additionalLoopTutorialParts;

    /// Index of the current part in tutorialParts.
    int GetCurrentPartIndex() const { return currentPartIndex; }

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }

protected:
    /// Shows all parts one after another, until the token is cancelled. Hides each part when it is completed,
    /// except for the first part, which closes by itself.
    Task<> Show(CancelToken token = {}) {
        for (; currentPartIndex < int(tutorialParts.size()); ++currentPartIndex) {
            const Part part = tutorialParts[std::size_t(currentPartIndex)];
            co_await ShowUntilCompleted(part, token);
            if (currentPartIndex != 0)
                part->Hide();
        }
        for (const std::size_t count = additionalLoopTutorialParts.size(); count > 0;
             ++currentAdditionalPartIndex) {
            const Part part = additionalLoopTutorialParts[std::size_t(currentAdditionalPartIndex) % count];
            co_await ShowUntilCompleted(part, token);
            part->Hide();
        }
    }

    Task<> ShowUntilCompleted(Part part, CancelToken token = {}) {
        part->Show();
        const auto isOfPart = [wanted = part->tutorialPart](const TSignal& signal) {
            return signal.completedPartType == wanted;
        };
        co_await SignalWaitExtensions::WaitForSignalAsync<TSignal>(*_signalBus, isOfPart, token);
    }

    SignalBus* _signalBus = nullptr;
    int currentPartIndex = 0;
    int currentAdditionalPartIndex = 0;
};

}
