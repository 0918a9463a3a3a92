/*
 * Shows and hides a splash view through UIManager, and follows it until it is destroyed, kept for
 * later use or closed by the end of the loading. The fixture binds its own LoadingsManager, so
 * that a test can report progress by hand, and collects the reasons sent with OnPopupShow. Hiding
 * takes some frames, so a test has to advance before it looks at the result.
 */
#include "engine/ui/Slider.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/loading/LoadingsManager.h"
#include "tests/GameTest.h"
#include "ui/start/SplashLoader.h"

namespace GameFlow {
namespace {

class ViewTest : public GameTest {
protected:
    ViewTest() {
        game.loop.GetScene().GetContainer().Bind(loadings);
        views.OnPopupShow.Add(this, &ViewTest::Hear);
    }
    // This runs before the members are destroyed, so no later event can reach Hear when its list
    // is gone.
    ~ViewTest() override { views.OnPopupShow.Remove(this, &ViewTest::Hear); }

    void Hear(WidgetType, const std::string&, const std::string& reason) { heard.push_back(reason); }

    SplashLoader* FindSplash() const {
        // Inactive views are included, so null means that there is no such view, not merely that
        // it is hidden.
        return views.GetOwner().FindInChildren<SplashLoader>(Inactive::Include);
    }

    LoadingsManager loadings;
    UIManager& views = UIManager::Instance();
    Lines heard;
};

TEST_F(ViewTest, AViewIsCreatedOnceAndDestroyedWhenItIsHidden) {
    views.HideView<SplashLoader>("close");
    EXPECT_FALSE(FindSplash()) << "there is nothing to hide";
    views.ShowView<SplashLoader>("first");
    const Ref<SplashLoader> splash = FindSplash();
    splash->widgetType = WidgetType::Window;
    views.ShowView<SplashLoader>("second");
    EXPECT_EQ(views.GetOwner().FindAllInChildren<SplashLoader>().size(), 1);
    EXPECT_EQ(heard, Lines{"first"}) << "showing a shown view isn't reported";

    views.HideView<SplashLoader>("close");
    views.HideView<SplashLoader>("close again");
    EXPECT_TRUE(views.IsViewShown<SplashLoader>()) << "the hide animation is still running";
    Advance(30);
    EXPECT_FALSE(views.IsViewShown<SplashLoader>());
    EXPECT_FALSE(splash);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ViewTest, AViewWithKeepCachedIsUsedAgain) {
    views.ShowView<SplashLoader>("first");
    const Ref<SplashLoader> splash = FindSplash();
    splash->keepCached = true;
    views.HideView<SplashLoader>("close");
    Advance(30);
    // The hidden view is still the same object, and the next ShowView activates it again.
    EXPECT_EQ(views.IsViewCached<SplashLoader>(), splash.Get());
    ASSERT_TRUE(splash);
    views.ShowView<SplashLoader>("second");
    EXPECT_TRUE(splash->IsActive());
}

TEST_F(ViewTest, TheSplashFollowsTheLoadingAndClosesAtItsEnd) {
    views.ShowView<SplashLoader>("load_game");
    // The address of the test is the key of this loading. Both reports need the same key, or they
    // would count as two loadings and the average would stay below 1.
    loadings.OnLoadProgress(0.5f, this);
    Advance(30);
    EXPECT_NEAR(FindSplash()->loaderProgressBar->GetValue(), 0.5, 0.001);
    loadings.OnLoadProgress(1, this);
    Advance(90);
    // Full progress is enough to close the splash; the test doesn't call HideView.
    EXPECT_FALSE(FindSplash());
    EXPECT_EQ(errors, Lines{});
}

}
}
