/*
 * Runs loading steps through the bootstrap, and records the order of their starts, the progress
 * and the final event. AddStep has to come before Load, which hands the collected steps to the
 * service. Load advances a fixed number of frames and doesn't wait for steps that take longer.
 */
#include "tests/EngineTest.h"

#include "engine/container/Subject.h"
#include "foundation/kinds/ApplicationEvent.h"
#include "gameflow/loading/BaseLoadingStep.h"
#include "gameflow/loading/GameBootstrap.h"
#include "gameflow/loading/GameLoadingService.h"
#include "gameflow/loading/LoadingsManager.h"

namespace GameFlow {

/// A loading step that takes some frames, or fails.
class TestStep : public BaseLoadingStep {
    FIELDS(TestStep, BaseLoadingStep)

public:
    int frames = 0;
    bool fails = false;
    // This must be set before the step runs, because LoadStepInternal uses it unchecked. AddStep
    // does so.
    engine::Lines* order = nullptr;

protected:
    Task<> LoadStepInternal() override {
        // The name is noted before the first wait, so the list holds the order of the starts, not
        // of the ends.
        order->push_back(GetOwner().name);
        for (int i = 0; i < frames; ++i)
            co_await NextFrame();
        if (fails)
            throw std::runtime_error("no tea");
    }
};
COMPONENT(TestStep)

class LoadingTest : public engine::EngineTest {
protected:
    TestStep& AddStep(const std::string& name, int weight, LoadingPolicy policy, int frames = 0) {
        TestStep& step = root.AddChild(name).Add<TestStep>();
        step.stepWeight = weight;
        step.loadingPolicy = policy;
        step.frames = frames;
        step.order = &order;
        steps.emplace_back(step);
        return step;
    }

    /// Runs all loading steps, and stores the progress that the splash screen would show.
    void Load(int frameCount) {
        GameLoadingService service(steps);
        GameBootstrap bootstrap(service, loadings, events);
        // Both subscriptions come before Initialize, or the first progress value, 0, could be
        // missed.
        loadings.OnChangeProgress.Add(
            this, [this](float value) { progress.push_back(value); });
        events.Subscribe(this, [this](ApplicationEvent event) {
            // Every event overwrites the flag, so the last one decides.
            isFinished = event == ApplicationEvent::ApplicationLoadingFinish;
        });
        bootstrap.Initialize();
        Advance(frameCount);
    }

    std::vector<Ref<BaseLoadingStep>> steps;
    LoadingsManager loadings;
    Subject<ApplicationEvent> events;
    engine::Lines order;
    std::vector<float> progress;
    bool isFinished = false;
};

TEST_F(LoadingTest, StepsRunByTheirPolicyAndCountByTheirWeight) {
    AddStep("A", 2, LoadingPolicy::Sync, 3);
    AddStep("B", 1, LoadingPolicy::Async, 1);
    AddStep("C", 5, LoadingPolicy::Forgotten, 100);
    AddStep("D", 1, LoadingPolicy::Sync);
    // Async and forgotten steps start first, then the sync ones one after another. The forgotten C
    // is left out of the progress, so the whole weight is 2 + 1 + 1 = 4: B brings it to 1/4, A to
    // 3/4 and D to 1. Loading ends within 10 frames although C needs 100.
    Load(10);
    EXPECT_EQ(order, (engine::Lines{"B", "C", "A", "D"}));
    EXPECT_EQ(progress, (std::vector<float>{0, 0.25, 0.75, 1}));
    EXPECT_TRUE(isFinished);
}

TEST_F(LoadingTest, AFailedStepIsLoggedAndLoadingGoesOn) {
    AddStep("A", 1, LoadingPolicy::Sync).fails = true;
    AddStep("B", 1, LoadingPolicy::Sync);
    Load(10);
    // A failed step counts as done, or the progress would stop below 1. The message names the
    // class of the step, not its object "A".
    EXPECT_EQ(progress.back(), 1);
    EXPECT_TRUE(isFinished);
    EXPECT_EQ(errors, engine::Lines{"The game starts without TestStep: no tea"});
}

TEST_F(LoadingTest, TheProgressIsTheAverageOfEverythingThatIsLoading) {
    loadings.OnChangeProgress.Add(this, [this](float value) { progress.push_back(value); });
    // Only the addresses matter, as keys of two loadings. The averages are 0.5, (0.5 + 0) / 2 =
    // 0.25, (1 + 0) / 2 = 0.5 and (1 + 1) / 2 = 1.
    const int first = 1, second = 2;
    loadings.OnLoadProgress(0.5, &first);
    loadings.OnLoadProgress(0, &second);
    loadings.OnLoadProgress(1, &first);
    loadings.OnLoadProgress(1, &second);
    EXPECT_EQ(progress, (std::vector<float>{0.5, 0.25, 0.5, 1}));
}

}
