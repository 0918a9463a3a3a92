#pragma once

#include "engine/core/Enum.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

DECLARE_ENUM(TankType)
class SpriteProgressBar;

/// A player's result in a match.
struct ResultInfo {
    TankType tankType{};
    std::string playerNickname = {};
    float gamePointsValue = 0;
    bool isExplode = false;  ///< If true, the tank was destroyed.
};

/// Base of both result slots. Shows the player, and a bar with the points.
class ResultSlotBase : public Component {
    FIELDS(ResultSlotBase, Component, tankSprite, barSprite, progressBarSprite, progressBarCurve,
           progressBarTime, pointsValueLabel, pointsValueTween, damageTween, playerNicknameLabel,
           explodeColor, mostValuablePlayerTween)

public:
    Ref<Sprite> tankSprite;
    Ref<SceneObject> barSprite;  ///< The object that contains the whole bar.
    Ref<SpriteProgressBar> progressBarSprite;
    Curve progressBarCurve = StraightCurve;
    float progressBarTime = 1;  ///< Seconds in which the bar fills.
    Ref<Text> pointsValueLabel;
    Ref<TweenColor> pointsValueTween;
    Ref<TweenColor> damageTween;
    Ref<Text> playerNicknameLabel;
    Color explodeColor = {90, 80, 110, 255};
    Ref<TweenScale> mostValuablePlayerTween;

protected:
    void ShowPlayer(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer);

    /// Fills the bar from 0 to the player's share of the highest points.
    Task<> FillBar();

    void ShowFate(bool isAnimated);
    void ShowFullBar();

private:
    float GetShare() const;

    ResultInfo _cachedResultInfo;
    float _cachedMaxPointsValue = 0;
    bool _isMVP = false;
};

/// A result slot whose background grows before the bar fills.
class ResultSlot : public ResultSlotBase {
    FIELDS(ResultSlot, ResultSlotBase, backSprite, backSpriteStartDimensions, backSpriteEndDimensions,
           barSpriteStartDimensions, barSpriteEndDimensions, barBackSprite, barBackDimensionsOffset,
           progressBarColor, curve, duration, padPositionTween)

public:
    Ref<engine::Rectangle> backSprite;
    Vec2 backSpriteStartDimensions;
    Vec2 backSpriteEndDimensions;
    Vec2 barSpriteStartDimensions;
    Vec2 barSpriteEndDimensions;
    Ref<engine::Rectangle> barBackSprite;  ///< The background of the bar.
    float barBackDimensionsOffset = 16;    ///< How much larger the background is than the bar, in units.
    Ref<TweenColor> progressBarColor;      ///< The tween with which the bar fades in.
    Curve curve = StraightCurve;
    float duration = 0.4f;
    Ref<TweenPosition> padPositionTween;  ///< The tween that moves the slot into the window.

    void Init(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer);

private:
    void SetGrowth(float share) const;
    Task<> ShowRoutine();
};

/// A result slot for upright screens. On other screens the bar is full at once.
class ResultSlotPortrait : public ResultSlotBase {
    FIELDS(ResultSlotPortrait, ResultSlotBase, progressBarActivationTime)

public:
    float progressBarActivationTime = 0.5f;

    void Init(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer);

private:
    Task<> ShowRoutine();
};

}
