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

/// The factor by which something is scaled: that of the width, that of the height, or the larger or smaller
/// one of the two. TwoFactor scales x with the factor of the width and y with that of the height, and
/// MirrorTwoFactor the other way round. OnlyWidhtFactor scales only x, with the factor of the width, and
/// OnlyHeightFactor only y, with that of the height.
NAMED_ENUM(SizeFactor, int, One = 0, MaxFactor = 1, MinFactor = 2, TwoFactor = 3, HeightFactor = 4,
           WidthFactor = 5, MirrorTwoFactor = 6, OnlyWidhtFactor = 7, OnlyHeightFactor = 8)

/// How many digits after the decimal point remain when a number is rounded.
NAMED_ENUM(RoundFloatEnum, int, DontRoundFloat = -1, RoundToInteger = 0, RoundTo1DiginAfterPoint = 1,
           RoundTo2DiginAfterPoint = 2, RoundTo3DiginAfterPoint = 3, RoundTo4DiginAfterPoint = 4)

/// Which sides of an object become as long as those of the screen.
NAMED_ENUM(Fit, int, DontFit = 0, Height = 1, Width = 2, Full = 3)

/// Scales positions and sizes from the screen for which they were designed (SizeHelperSettings) to the
/// current one.
class SizeHelper {
public:
    /// Returns the width and height of the current screen, each divided by that of the screen for which the
    /// older interface was designed. Calculates them only in the first call of each game.
    static engine::Vec2 GetFactors();
    static float GetWidthFactor() { return GetFactors().x; }
    static float GetHeightFactor() { return GetFactors().y; }
    static float GetMaxFactor() { return std::max(GetFactors().x, GetFactors().y); }
    static float GetMinFactor() { return std::min(GetFactors().x, GetFactors().y); }
    static float GetFactor() { return GetFactors().y / GetFactors().x; }

    /// Scales x and y from the screen for which they were designed to the current one. z stays as it is.
    static engine::Vec3 RecalculateByFactor(const engine::Vec3& vector, SizeFactor factor);
    static engine::Vec3 RecalculatePosition(const engine::Vec3& position, SizeFactor factor,
                                            RoundFloatEnum rounding);

    /// Scales a length from the screen for which it was designed to the current one. Factors that treat width
    /// and height differently, such as TwoFactor, don't suit a single length and leave it as it is.
    static float RecalculateValue(float value, SizeFactor factor);

    /// Returns the size of an object, but with the width, the height or both of the screen, as fit says. If
    /// half is true, the sides taken from the screen are halved.
    static engine::Vec2 RecalculateByFit(engine::Vec2 size, Fit fit, bool half);

    // These functions round numbers. Halves are rounded away from zero.
    static float RoundFloat(float value, RoundFloatEnum rounding);
    static engine::Vec2 RoundVector2(engine::Vec2 vector, RoundFloatEnum rounding);
    static engine::Vec3 RoundVector3(const engine::Vec3& vector, RoundFloatEnum rounding);

    // These functions adapt an object or component to the current screen, and do nothing if it is null.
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
    /// Changes the size of a sprite with borders. The borders keep their size.
    static void RecalculateSizeSlicedSprite(engine::Sprite* sprite, SizeFactor factor,
                                            RoundFloatEnum rounding);
    static void RecalculateSizeText(engine::Text* text, SizeFactor factor, RoundFloatEnum rounding);

    // These functions change the area outside of which children are cut off, and the area that takes touches.
    static void RecalculateMask(engine::Rectangle* mask, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateCollider(engine::Rectangle* rectangle, SizeFactor factor, RoundFloatEnum rounding,
                                    Fit fit = Fit::DontFit);
};

}
