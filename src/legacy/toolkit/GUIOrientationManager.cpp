/*
 * Compares the sides of the screen in each frame and raises OnDeviceOrientationChanged when the
 * longer one changes. The current type is static, so GetCurrentRotationType also works without a
 * manager and then looks at the screen itself.
 */
#include "legacy/toolkit/GUIOrientationManager.h"

#include "engine/Game.h"

namespace GameFlow {

COMPONENT(GUIOrientationManager)

namespace {

GUILayouterRotationType SeeRotationType() {
    const Vec2 screen = Game::Get().screen.size;
    return screen.x > screen.y ? GUILayouterRotationType::Landscape : GUILayouterRotationType::Portrait;
}

}

void GUIOrientationManager::OnCreate() {
    SingletonComponent::OnCreate();
    OnFrame();
}

void GUIOrientationManager::OnFrame() {
    const GUILayouterRotationType type = SeeRotationType();
    // Compares with the type last seen, not the current one, so a type set by RotateToLandscape
    // stays until the screen itself turns. The first call reports in any case, since
    // SeeRotationType never returns Both.
    if (std::exchange(_seenRotationType, type) != type)
        Rotate(type);
}

GUILayouterRotationType GUIOrientationManager::GetCurrentRotationType() {
    if (_currentRotationType == GUILayouterRotationType::Both)
        _currentRotationType = SeeRotationType();
    return _currentRotationType;
}

SizeHelperSettings GUIOrientationManager::GetCachedSizeHelperSettings() {
    SizeHelperSettings settings = SizeHelperSettings::Instance();
    const bool isWide = settings.baseWidth > settings.baseHeight;
    // In portrait, a base of 1136 x 640 becomes 640 x 1136, in this copy only.
    if (isWide != (GetCurrentRotationType() == GUILayouterRotationType::Landscape))
        std::swap(settings.baseWidth, settings.baseHeight);
    return settings;
}

void GUIOrientationManager::Rotate(GUILayouterRotationType type) {
    _currentRotationType = type;
    OnDeviceOrientationChanged(type);
}

}
