#pragma once

#include "foundation/SignalWaitExtensions.h"
#include "tutorial/TutorialPartBase.h"

namespace GameFlow {

/// Shows the parts of a tutorial in order. TPart enumerates them, and TSignal reports a completed part.
template<typename TPart, typename TSignal>
class TutorialControllerBase : public Component {
    friend const Type& TypeOf(const TutorialControllerBase*) { return Type::Of<Component>(); }

public:
    using Part = Ref<TutorialPartBase<TPart>>;

    std::vector<Part> tutorialParts;
    std::vector<Part> additionalLoopTutorialParts;  ///< Shown after all tutorialParts, again and again.

    int GetCurrentPartIndex() const { return currentPartIndex; }  ///< In tutorialParts.

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }

protected:
    /// Hides each completed part, except for the first, which closes itself. Ends if the token is cancelled.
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
