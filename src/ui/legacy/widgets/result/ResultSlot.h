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

struct ResultInfo {
    TankType tankType{};
    std::string playerNickname = {};
    float gamePointsValue = 0;
    bool isExplode = false;  ///< If true, the tank was destroyed.
};

/// Shows how a player did in a match: the tank, the name, and a progress bar of the points.
class ResultSlotBase : public Component {
    FIELDS(ResultSlotBase, Component, tankSprite, barSprite, progressBarSprite, progressBarCurve,
           progressBarTime, pointsValueLabel, pointsValueTween, damageTween, playerNicknameLabel,
           explodeColor, mostValuablePlayerTween)

public:
    Ref<Sprite> tankSprite;
    Ref<SceneObject> barSprite;  ///< Contains the whole progress bar.
    Ref<SpriteProgressBar> progressBarSprite;
    Curve progressBarCurve = StraightCurve;
    float progressBarTime = 1;  ///< Seconds in which the progress bar fills.
    Ref<Text> pointsValueLabel;
    Ref<TweenColor> pointsValueTween;
    Ref<TweenColor> damageTween;
    Ref<Text> playerNicknameLabel;
    Color explodeColor = {90, 80, 110, 255};
    Ref<TweenScale> mostValuablePlayerTween;

protected:
    void ShowPlayer(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer);

    /// Lets the progress bar grow from 0 to the player's points. The bar is full at maxPointsValue points.
    Task<> FillBar();

    void ShowFate(bool isAnimated);
    void ShowFullBar();

private:
    float GetShare() const;

    ResultInfo _cachedResultInfo;
    float _cachedMaxPointsValue = 0;
    bool _isMVP = false;
};

/// The background grows before the progress bar fills.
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
    Ref<engine::Rectangle> barBackSprite;
    /// How much larger barBackSprite is than the progress bar, in units.
    float barBackDimensionsOffset = 16;
    Ref<TweenColor> progressBarColor;  ///< The progress bar fades in with this tween.
    Curve curve = StraightCurve;
    float duration = 0.4f;
    Ref<TweenPosition> padPositionTween;  ///< Moves the whole row of the player into the window.

    void Init(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer);

private:
    void SetGrowth(float share) const;
    Task<> ShowRoutine();
};

/// For upright screens. On wide ones, everything appears without an animation.
class ResultSlotPortrait : public ResultSlotBase {
    FIELDS(ResultSlotPortrait, ResultSlotBase, progressBarActivationTime)

public:
    float progressBarActivationTime = 0.5f;

    void Init(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer);

private:
    Task<> ShowRoutine();
};

}
