/*
 * Opens and closes the emoji buttons and sends the chosen emoji. All four buttons end in Send,
 * which passes the emoji both to the opponent and to listeners in this game.
 */
#include "ui/battle/EmojiPanel.h"

#include "battle/Level.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/AdvancedAnimatedUiWidget.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(EmojiPanel)

void EmojiPanel::OnEnable() {
    Listen(emojiButton->onClick, &EmojiPanel::EmojiButton_OnClick);
    Listen(funEmojiButton->onClick, &EmojiPanel::SendFun);
    Listen(ggEmojiButton->onClick, &EmojiPanel::SendGG);
    Listen(sadEmojiButton->onClick, &EmojiPanel::SendSad);
    Listen(angryEmojiButton->onClick, &EmojiPanel::SendAngry);
}

void EmojiPanel::SetVisible(bool isVisible) const {
    // Outside of online matches this hides the panel, even if true is passed.
    emojiPanel->SetActive(isVisible && LevelManager::Instance().currentLevelType == LevelType::Multiplayer);
}

void EmojiPanel::EmojiButton_OnClick() {
    if (_isEmojiPanelActive)
        return Close();
    _isEmojiPanelActive = true;
    emojiButtonsPanel->Show();
}

void EmojiPanel::Close() {
    // Clears the flag and hides the buttons only if they were open, so repeated calls do nothing.
    if (std::exchange(_isEmojiPanelActive, false))
        emojiButtonsPanel->Hide();
}

void EmojiPanel::Send(EmojiAnimationType type) {
    // Comes first, so the buttons close even when nothing is sent.
    Close();
    if (canSend && !canSend())
        return;
    const Level* level = LevelManager::Instance().GetLevel();
    const Tank* player = level ? level->GetPlayerTank() : nullptr;
    if (!player)
        return;
    EmojiMessage message;
    message.DriverID = player->DriverID;
    message.EmojiType = int(type);
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::Emoji, message);
    // Reports the emoji locally, with the same DriverID as in the message.
    EventsDispatcher::Instance().CallEmojiButtonPressedEvent(type, player->DriverID);
}

}
