#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Vec3.h"

#include <algorithm>

namespace engine {
class Camera;
class Drawable;
class ParticleEffect;
class Rectangle;
class SceneObject;
class Sprite;
class Text;
}

namespace GameFlow {

class ColorQuad;
class GradientQuad;
class GUIGrid;
class SpriteFromTexture;

/// The factor by which something is scaled. TwoFactor scales x with the factor of the width and y with that
/// of the height, MirrorTwoFactor the other way round. OnlyWidhtFactor scales only x, and OnlyHeightFactor
/// only y.
NAMED_ENUM(SizeFactor, int, One = 0, MaxFactor = 1, MinFactor = 2, TwoFactor = 3, HeightFactor = 4,
           WidthFactor = 5, MirrorTwoFactor = 6, OnlyWidhtFactor = 7, OnlyHeightFactor = 8)

NAMED_ENUM(RoundFloatEnum, int, DontRoundFloat = -1, RoundToInteger = 0, RoundTo1DiginAfterPoint = 1,
           RoundTo2DiginAfterPoint = 2, RoundTo3DiginAfterPoint = 3, RoundTo4DiginAfterPoint = 4)

/// Which sides of an object become as long as those of the screen.
NAMED_ENUM(Fit, int, DontFit = 0, Height = 1, Width = 2, Full = 3)

/// Scales positions and sizes from the screen for which they were designed to the current one.
class SizeHelper {
public:
    /// Width and height of the screen, each divided by that in SizeHelperSettings. Calculated once a game.
    static engine::Vec2 GetFactors();
    static float GetWidthFactor() { return GetFactors().x; }
    static float GetHeightFactor() { return GetFactors().y; }
    static float GetMaxFactor() { return std::max(GetFactors().x, GetFactors().y); }
    static float GetMinFactor() { return std::min(GetFactors().x, GetFactors().y); }
    static float GetFactor() { return GetFactors().y / GetFactors().x; }

    static engine::Vec3 RecalculateByFactor(const engine::Vec3& vector, SizeFactor factor);  ///< Keeps z.
    static engine::Vec3 RecalculatePosition(const engine::Vec3& position, SizeFactor factor,
                                            RoundFloatEnum rounding);

    /// Factors that treat width and height differently, such as TwoFactor, leave a single length as it is.
    static float RecalculateValue(float value, SizeFactor factor);

    /// Makes the sides that the parameter fit names as long as the screen, or half as long if half is true.
    static engine::Vec2 RecalculateByFit(engine::Vec2 size, Fit fit, bool half);

    // Halves are rounded away from zero.
    static float RoundFloat(float value, RoundFloatEnum rounding);
    static engine::Vec2 RoundVector2(engine::Vec2 vector, RoundFloatEnum rounding);
    static engine::Vec3 RoundVector3(const engine::Vec3& vector, RoundFloatEnum rounding);

    // Adapt an object or component to the screen. Do nothing if it is null.
    static void RecalculatePosition(engine::SceneObject* object, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateScale(engine::SceneObject* object, SizeFactor factor, RoundFloatEnum rounding,
                                 Fit fit = Fit::DontFit);
    static void RecalculateFOV(engine::Camera* camera, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateGrid(GUIGrid* grid, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateSizeParticleSystem(engine::ParticleEffect* effect, SizeFactor factor,
                                              RoundFloatEnum rounding);
    static void RecalculateSizeColorQuad(ColorQuad* quad, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateSizeGradientQuad(GradientQuad* quad, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateSizeSprite(engine::Drawable* sprite, SizeFactor factor, RoundFloatEnum rounding,
                                      Fit fit = Fit::DontFit);
    static void RecalculateSizeSpriteFromTexture(SpriteFromTexture* sprite, SizeFactor factor,
                                                 RoundFloatEnum rounding, Fit fit = Fit::DontFit);
    /// The borders keep their size.
    static void RecalculateSizeSlicedSprite(engine::Sprite* sprite, SizeFactor factor,
                                            RoundFloatEnum rounding);
    static void RecalculateSizeText(engine::Text* text, SizeFactor factor, RoundFloatEnum rounding);

    // The area outside of which children are cut off, and the area that takes touches.
    static void RecalculateMask(engine::Rectangle* mask, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateCollider(engine::Rectangle* rectangle, SizeFactor factor, RoundFloatEnum rounding,
                                    Fit fit = Fit::DontFit);
};

}
