#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/EmojiAnimationType.h"

namespace GameFlow {

class AdvancedAnimatedUiWidget;
class SimpleButton;

/// Lets the player send one of four emojis to the opponent in an online match.
class EmojiPanel : public Component {
    FIELDS(EmojiPanel, Component, emojiPanel, emojiButton, angryEmojiButton, ggEmojiButton, funEmojiButton,
           sadEmojiButton, emojiButtonsPanel, emojiLeftParent, emojiRightParent)

public:
    Ref<SceneObject> emojiPanel;
    Ref<SimpleButton> emojiButton;  ///< Opens and closes the panel with the four emojis.
    Ref<SimpleButton> angryEmojiButton;
    Ref<SimpleButton> ggEmojiButton;
    Ref<SimpleButton> funEmojiButton;
    Ref<SimpleButton> sadEmojiButton;
    Ref<AdvancedAnimatedUiWidget> emojiButtonsPanel;

    // Places at the edges of the screen for the emoji of a tank that is outside of the screen.
    Ref<SceneObject> emojiLeftParent;
    Ref<SceneObject> emojiRightParent;

    std::function<bool()> canSend;  ///< Whether emojis may be sent. If not set, they may.

    void SetVisible(bool isVisible) const;  ///< Shows the emoji button, but only in online matches.
    void Close();

    void OnEnable() override;

private:
    void EmojiButton_OnClick();
    void SendFun() { Send(EmojiAnimationType::Fun); }
    void SendGG() { Send(EmojiAnimationType::GG); }
    void SendSad() { Send(EmojiAnimationType::Sad); }
    void SendAngry() { Send(EmojiAnimationType::Angry); }
    void Send(EmojiAnimationType type);

    bool _isEmojiPanelActive = false;
};

}
