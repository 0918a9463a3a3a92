#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EmojiAnimationType)
class Tank;
class TweenScale;

/// The emoji that a player shows over the tank. The emoji has the face of the tank. A tank shows only one
/// emoji at a time.
class EmojiSkeletonAnimation : public Component {
    FIELDS(EmojiSkeletonAnimation, Component, skeletonGraphic, tweenScale, funDataAsset, happyDataAsset,
           sadDataAsset, angryDataAsset)

public:
    static constexpr auto FUN_ANIMATION_NAME = "smile_fun";
    static constexpr auto GG_ANIMATION_NAME = "smile_happy";
    static constexpr auto SAD_ANIMATION_NAME = "smile_sad";
    static constexpr auto ANGRY_ANIMATION_NAME = "smile_angry";

    Ref<SkeletonAnimation> skeletonGraphic;
    Ref<TweenScale> tweenScale;

    // The animated figure for each emoji, drawn with the face of the tank.
    std::string funDataAsset = "emoji";
    std::string happyDataAsset = "emoji";
    std::string sadDataAsset = "emoji";
    std::string angryDataAsset = "emoji";

    Ref<GameFlow::Tank> Tank;

    /// Shows an emoji over the tank, or at the edge of the screen if the tank is outside. Does nothing while
    /// another emoji is shown. Ignores driverID.
    void EmojiButtonPressed(EmojiAnimationType animationType, const std::string& driverID);
    bool IsEmojiShowing() const { return _isEmojiShowing; }
    EmojiAnimationType GetCurrentAnimationType() const { return _currentAnimationType; }

    void OnEnable() override;
    void OnDestroy() override;

private:
    void Place();
    float StartAnimation(EmojiAnimationType type);  // Returns the length of the animation in seconds.
    void Hide();

    EmojiAnimationType _currentAnimationType{};
    bool _isEmojiShowing = false;
};

}
