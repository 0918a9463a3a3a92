/*
 * Takes popups through their life in UiManager: creation by Get, showing, hiding, and then
 * destruction or reuse. Listeners hear of a change at once, while the stack and the visibility may
 * follow some frames later, so the order of calls and frames matters. A frame lasts a sixtieth of
 * a second here. Unless keepCached is set, a popup is destroyed after its hide animation, and a
 * plain reference to it must not be used any longer.
 */
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/windows/UiManager.h"
#include "samples/TeaPopup.h"
#include "tests/GameTest.h"

namespace GameFlow {
namespace {

/// A second popup besides TeaPopup.
class Saucer : public Popup {
    FIELDS(Saucer, Popup)
};
COMPONENT(Saucer)

/// A component that records which events about popups are sent to analytics.
class Listener : public Component {
    FIELDS(Listener, Component)

public:
    void OnPopupShow(WidgetType, const std::string& name, const std::string& reason) {
        heard.push_back("show " + name + " " + reason);
    }
    // The reason is the one given to Show and the result the one given to Hide, as in "hide tea
    // thirst close".
    void OnPopupHide(WidgetType, const std::string& name, const std::string& reason,
                     const std::string& result) {
        heard.push_back("hide " + name + " " + reason + " " + result);
    }
    Lines heard;
};
COMPONENT(Listener)

class WidgetStackTest : public GameTest {
protected:
    WidgetStackTest() {
        manager.OnPopupShow.Add(&listener, &Listener::OnPopupShow);
        manager.OnPopupHide.Add(&listener, &Listener::OnPopupHide);
    }

    UiManager& manager = UiManager::Instance();
    Listener& listener = game.GetRoot().Add<Listener>();
};

TEST_F(WidgetStackTest, APopupReportsAtOnceAndIsSeenATenthOfASecondLater) {
    TeaPopup& tea = manager.Get<TeaPopup>();
    EXPECT_FALSE(tea.canvas->IsEnabled()) << "a new window is invisible until Show is called";
    EXPECT_EQ(&manager.Get<TeaPopup>(), &tea);

    tea.Show("thirst");
    EXPECT_EQ(listener.heard, Lines{"show tea thirst"});
    // A tenth of a second is 6 frames, so the popup is invisible after 5 and visible after 8.
    Advance(5);
    EXPECT_FALSE(tea.canvas->IsEnabled());
    Advance(3);
    EXPECT_TRUE(tea.canvas->IsEnabled());
    EXPECT_EQ(manager.CurrentWidget(), &tea);
}

TEST_F(WidgetStackTest, AHiddenPopupStaysOnTheStackUntilItsAnimationHasEnded) {
    const Ref<TeaPopup> tea = manager.Get<TeaPopup>();
    tea->Show("thirst");
    Advance(30);
    tea->Hide("close");
    EXPECT_EQ(listener.heard.back(), "hide tea thirst close");
    // Touches end at once, although the popup stays the current widget until its animation is
    // over.
    EXPECT_FALSE(tea->raycaster->takesTouches);
    EXPECT_EQ(manager.CurrentWidget(), tea.Get());
    Advance(15);
    EXPECT_EQ(manager.CurrentWidget(), nullptr);
    EXPECT_FALSE(tea);
    EXPECT_FALSE(manager.IsWidgetCreated<TeaPopup>());
    EXPECT_NE(&manager.Get<TeaPopup>(), tea.Get());
}

TEST_F(WidgetStackTest, TheWindowShownLastIsOnTop) {
    TeaPopup& tea = manager.Get<TeaPopup>();
    SceneObject& windows = *tea.GetOwner().GetParent();
    // Saucer has no template, so Get can't create it. It is added by hand beside the other window.
    Saucer& saucer = windows.AddChild("Saucer").Add<Saucer>();
    tea.keepCached = saucer.keepCached = true;
    manager.UpdateWidgetStuck(tea, true);
    manager.UpdateWidgetStuck(saucer, true);
    // Tea is on the stack already. Showing it again must bring it back above the saucer, and its
    // object becomes the last child.
    manager.UpdateWidgetStuck(tea, true);
    EXPECT_EQ(manager.CurrentWidget(), &tea);
    EXPECT_EQ(windows.GetChildren().back().get(), &tea.GetOwner());
    manager.CloseCurrentWidget();
    Advance(15);
    EXPECT_TRUE(manager.IsWidgetCreated<TeaPopup>()) << "keepCached is set";
    // keepCached only prevents the destruction after hiding; DestroyWidget removes the window all
    // the same.
    manager.DestroyWidget<TeaPopup>();
    EXPECT_FALSE(manager.IsWidgetCreated<TeaPopup>());
}

TEST_F(WidgetStackTest, TheLastOfSeveralQuickCallsCounts) {
    TeaPopup& tea = manager.Get<TeaPopup>();
    // Without this the popup would be destroyed after Hide, and the reference used below would
    // dangle.
    tea.keepCached = true;
    tea.Show("thirst");
    tea.Hide("close");
    Advance(30);
    EXPECT_FALSE(tea.canvas->IsEnabled()) << "Hide came before the popup was visible";
    tea.Show("thirst");
    EXPECT_TRUE(tea.canvas->IsEnabled()) << "only the first time takes a tenth of a second";
    tea.Hide("close");
    Advance(2);
    // The rest of the hide animation must neither disable the canvas nor leave it half
    // transparent, so alpha has to be 1 again at the end.
    tea.Show("more thirst");
    Advance(30);
    EXPECT_TRUE(tea.canvas->IsEnabled()) << "Show came during the hide animation";
    EXPECT_EQ(tea.raycaster->alpha, 1);
}

TEST_F(WidgetStackTest, AWindowThatWasDestroyedIsCreatedAgain) {
    manager.Get<TeaPopup>().GetOwner().Destroy();
    // The window is gone after this frame without any call to the manager, so Get has to notice
    // that and create another one.
    Advance(1);
    TeaPopup& tea = manager.Get<TeaPopup>();
    tea.Show("thirst");
    Advance(30);
    EXPECT_TRUE(tea.canvas->IsEnabled());
    EXPECT_THROW(manager.Get<Saucer>(), std::out_of_range) << "Saucer has no template";
    EXPECT_EQ(errors, Lines{});
}

}
}
