#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/EmojiAnimationType.h"

namespace GameFlow {

class AdvancedAnimatedUiWidget;
class SimpleButton;

/// Four faces to tease an opponent far away, behind a button of their own.
class EmojiPanel : public Component {
    FIELDS(EmojiPanel, Component, emojiPanel, emojiButton, angryEmojiButton, ggEmojiButton, funEmojiButton,
           sadEmojiButton, emojiButtonsPanel, emojiLeftParent, emojiRightParent)

public:
    Ref<SceneObject> emojiPanel;
    Ref<SimpleButton> emojiButton;  ///< Opens and closes the choice.
    Ref<SimpleButton> angryEmojiButton;
    Ref<SimpleButton> ggEmojiButton;
    Ref<SimpleButton> funEmojiButton;
    Ref<SimpleButton> sadEmojiButton;
    Ref<AdvancedAnimatedUiWidget> emojiButtonsPanel;

    // Where an emoji appears whose tank is outside of the screen.
    Ref<SceneObject> emojiLeftParent;
    Ref<SceneObject> emojiRightParent;

    /// Unless this returns true, a face only closes the choice. Not set: every face is sent.
    std::function<bool()> isHeard;

    /// Only online there is somebody to tease.
    void SetVisible(bool isVisible) const;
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
