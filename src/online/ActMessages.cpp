#include "online/ActMessages.h"

#include "foundation/kinds/BackgroundType.h"
#include "foundation/kinds/EmojiAnimationType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/MovingState.h"
#include "foundation/kinds/WeaponType.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace GameFlow {

namespace {

// No honest game comes near any of these.
constexpr float Farthest = 100'000;  // Units.
constexpr int HighestLevel = 100;
constexpr int MostRounds = 10'000;
constexpr int MostHealth = 100'000;
constexpr std::size_t MostPoints = 4'000;
constexpr std::size_t MostThings = 200;
constexpr std::size_t LongestName = 200;

bool IsWithin(double value, double least, double most) {
    return value >= least && value <= most;
}

bool IsPlace(const Vec3& place) {
    return IsWithin(place.x, -Farthest, Farthest) && IsWithin(place.y, -Farthest, Farthest) &&
           IsWithin(place.z, -Farthest, Farthest);
}

bool IsAngle(float degrees) {
    return IsWithin(degrees, -3600, 3600);
}

bool IsRound(int number) {
    return IsWithin(number, 0, MostRounds);
}

bool IsName(const std::string& name) {
    return !name.empty() && name.size() <= LongestName;
}

template<typename Enum>
bool IsNamed(int value) {
    return !NameOf(Enum(value)).empty();
}

}

Quaternion Quaternion::FromAngle(float degrees) {
    const double half = degrees * std::numbers::pi / 360;
    return {0, 0, float(std::sin(half)), float(std::cos(half))};
}

float Quaternion::ToAngle() const {
    const double degrees = std::atan2(double(z), double(w)) * 360 / std::numbers::pi;
    return float(degrees < 0 ? degrees + 360 : degrees);
}

bool BarrelTransformMessage::IsSound() const {
    return IsName(DriverID) && IsAngle(Angle);
}

bool FireMessage::IsSound() const {
    return IsWithin(WeaponDragRatio, 0, 1) && IsAngle(WeaponAngle) && IsAngle(BarrelAngle) &&
           WeaponType != int(GameFlow::WeaponType::None) && IsNamed<GameFlow::WeaponType>(WeaponType) &&
           IsWithin(WeaponLevel, 0, HighestLevel) && IsName(DriverID) && IsPlace(Position) &&
           IsRound(RoundNumber);
}

bool TapActivationMessage::IsSound() const {
    return IsName(DriverID) && IsPlace(WeaponPosition) && IsAngle(WeaponAngle) &&
           IsWithin(WeaponVelocity, -Farthest, Farthest);
}

bool TimeMessage::IsSound() const {
    return IsWithin(currentTimerTime, 0, 3600) && IsRound(roundNumber);
}

bool EmojiMessage::IsSound() const {
    return IsName(DriverID) && IsNamed<EmojiAnimationType>(EmojiType);
}

// The ground begins at 0, and each point lies to the right of the one before.
bool MapInfoMessage::IsSound() const {
    const std::vector<Vec2>& points = KeyFramePropertiesForCurve;
    return BackgroundType != int(GameFlow::BackgroundType::None) &&
           IsNamed<GameFlow::BackgroundType>(BackgroundType) &&
           IsWithin(double(points.size()), 2, MostThings) && std::ranges::is_sorted(points, {}, &Vec2::x) &&
           std::ranges::all_of(
               points, [](Vec2 point) { return IsWithin(point.x, 0, 3) && IsWithin(point.y, -1, 2); });
}

bool BoxInfoMessage::IsSound() const {
    return ID >= 0 && IsPlace(Position) && (!driverID || driverID->size() <= LongestName);
}

bool GetBoxInfoMessage::IsSound() const {
    return ID >= 0 && IsName(driverID);
}

bool MovementStateChangeMessage::IsSound() const {
    return IsName(DriverID) && IsNamed<MovingState>(MovingStateType) && IsPlace(Position) &&
           IsAngle(Rotation.z);
}

std::string MovementStateChangeMessage::ToString() const {
    const auto write = [](const Vec3& value) {
        return "(" + std::to_string(value.x) + ", " + std::to_string(value.y) + ", " +
               std::to_string(value.z) + ")";
    };
    return "DriverID: " + DriverID + ", MovingStateType: " + std::to_string(MovingStateType) +
           ", Position: " + write(Position) + ", Rotation: " + std::to_string(eulerAngleZ) +
           ", IsFliped: " + (IsFliped ? "True" : "False");
}

bool GeneralFireMessage::IsSound() const {
    return FireMessage.IsSound() && IsPlace(MasterPosition);
}

bool TankHealthPointsMessage::IsSound() const {
    return IsName(DriverID) && IsWithin(healthPoints, 0, MostHealth);
}

bool ShootingInfoMessage::IsSound() const {
    return IsName(DriverID) && IsName(WeaponNameKey);
}

bool SyncMessage::IsSound() const {
    const auto isTank = [](const MultiplayerTankInfo& tank) {
        return IsName(tank.DriverID) && IsPlace(tank.TankTransform.Position) &&
               IsAngle(tank.TankTransform.EulerAngles.z) && IsWithin(tank.HP, 0, MostHealth) &&
               IsWithin(tank.Fuel, 0, Farthest);
    };
    const auto isPoint = [](Vec2 point) { return IsPlace(Vec3::From(point)); };
    const auto isEffect = [](const MultiplayerEffectOnTerrainInfo& effect) {
        return IsRound(effect.StartRound) && IsPlace(effect.Position);
    };
    return RandomSeeds.size() == 50 && IsWithin(double(StartTerrainPoints.size()), 4, MostPoints) &&
           std::ranges::all_of(StartTerrainPoints, isPoint) && TanksInfo.size() <= MostThings &&
           std::ranges::all_of(TanksInfo, isTank) && TimeMessage.IsSound() &&
           IsTargetingState(GameFlow::LevelState(LevelState)) && IsRound(RoundNumber) && CounterID >= 0 &&
           BonusCounterID >= 0 && MapInfo.IsSound() && EffectOnTerrainInfos.size() <= MostThings &&
           std::ranges::all_of(EffectOnTerrainInfos, isEffect) && BonusBoxes.size() <= MostThings &&
           std::ranges::all_of(BonusBoxes, &BoxInfoMessage::IsSound);
}

}
