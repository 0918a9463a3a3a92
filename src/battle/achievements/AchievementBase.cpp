/*
 * Keeps the state of an achievement in CustomPlayerPrefs, under its id plus a postfix for each
 * value. The object itself holds only the type, the id and the steps, so objects with the same id
 * share their progress.
 */
#include "battle/achievements/AchievementBase.h"

#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "services/platform/IGameServices.h"

namespace GameFlow {

namespace {

constexpr const char* STATUS_POSTFIX = "_Completed";
constexpr const char* PROGRESS_POSTFIX = "_Progress";
constexpr const char* SHOWN_POSTFIX = "_Shown";

}

AchievementBase::AchievementBase(AchivementType type, std::string id, int stepsCount)
    : _currentType(type), _achievementID(std::move(id)), _stepsCount(stepsCount) {}

// If isReached is false, a result that is already saved stays. The type remains None and the
// number of steps 1.
AchievementBase::AchievementBase(std::string id, bool isReached) : _achievementID(std::move(id)) {
    if (isReached)
        SetReached();
}

float AchievementBase::GetProgress() const {
    return CustomPlayerPrefs::GetFloat(_achievementID + PROGRESS_POSTFIX);
}

void AchievementBase::SetProgress(float progress) {
    CustomPlayerPrefs::SetFloat(_achievementID + PROGRESS_POSTFIX, progress);
}

// Isn't limited to 100: 3 of 8 steps give 37.5, and 12 of 8 give 150.
double AchievementBase::GetProgressInPercent() const {
    return double(GetProgress()) / _stepsCount * 100;
}

void AchievementBase::ChangeProgress(float progress) {
    if (progress >= GetProgress())
        SetProgress(progress);
}

bool AchievementBase::IsReached() const {
    return CustomPlayerPrefs::GetBool(_achievementID + STATUS_POSTFIX);
}

void AchievementBase::SetReached() {
    CustomPlayerPrefs::SetBool(_achievementID + STATUS_POSTFIX, true);
}

bool AchievementBase::IsShown() const {
    return CustomPlayerPrefs::GetBool(_achievementID + SHOWN_POSTFIX);
}

// The service may answer after the destruction of this object, so the callback uses only the key.
void AchievementBase::ForceShow(IGameServices& platform) {
    if (IsShown())
        return;
    // Reports 100 percent whatever the saved progress is. The key is set only after the service
    // confirms, so a failed report is repeated by the next call.
    platform.ReportProgress(_achievementID, 100, [key = _achievementID + SHOWN_POSTFIX](bool isKnown) {
        CustomDebug::Log(isKnown ? "force show system popup^^^^" : "force show system popup failed^^^^");
        if (isKnown)
            CustomPlayerPrefs::SetBool(key, true);
    });
}

}
