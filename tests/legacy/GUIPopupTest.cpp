/*
 * Checks the order in which a popup tells that it hides, and when touches are enabled again. The
 * fixture shows a popup from a template and waits until it stands; Note then records its state at
 * the moment of each call.
 */
#include "app/ShowTemplate.h"
#include "gameflow/GUIManager.h"
#include "tests/GameTest.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {
namespace {

class GUIPopupTest : public GameTest {
protected:
    GUIPopupTest() {
        app::ShowTemplate(game, "NoNetworkPopup");
        popup = game.GetRoot().FindInChildren<GUIPopup>();
        Advance(60);
    }
    // The event is static and outlives the test, while its listener captures this.
    ~GUIPopupTest() override { GUIPopup::OnHideActivePopup.RemoveAll(this); }

    void Note(const std::string& what) {
        heard.push_back(what + (popup->GetOwner().IsActiveSelf() ? ", there" : ", gone") +
                        (GUIManager::Instance().IsInputEnabled() ? ", touches" : ""));
    }

    Ref<GUIPopup> popup;
    Lines heard;
};

TEST_F(GUIPopupTest, TouchesWorkAgainAfterAllListenersWereCalled) {
    popup->OnHide.Add(
        this, [this](GUIPopup&) { Note("hides"); });
    GUIPopup::OnHideActivePopup.Add(
        this, [this](GUIPopup&) { Note("is hidden"); });
    popup->Hide([this](GUIControl&) { Note("calls back"); });
    Advance(60);
    Note("later");
    // The popup is still active for the first two calls and gone for the third. Touches return
    // only after that.
    EXPECT_EQ(heard, (Lines{"hides, there", "calls back, there", "is hidden, gone", "later, gone, touches"}));
}

TEST_F(GUIPopupTest, APopupShownAgainWhileItDisappearsStays) {
    popup->Hide();
    // Interrupts the hide midway, so its end must not deactivate the popup later.
    Advance(6);
    popup->Show();
    Advance(60);
    EXPECT_TRUE(popup->GetOwner().IsActiveSelf());
    EXPECT_TRUE(popup->IsShown());
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
}

TEST_F(GUIPopupTest, BelowAnInactiveObjectItBlocksNoTouches) {
    popup->HideImmediately();
    popup->GetOwner().GetParent()->SetActive(false);
    popup->Show();
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
}

}
}
