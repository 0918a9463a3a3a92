/*
 * Gives other code one place to reach the managers, each through a getter that returns a
 * reference. Most getters use Find, which keeps a Ref and asks the class for its instance again
 * when that Ref is null. AudioController and GarageChangesHandler use FindPlain, which takes them
 * from the scene's container once in each run of the game. SoundManager is reached through
 * AudioManager.
 */
#include "gameflow/CachedManagers.h"

#include "battle/BonusManager.h"
#include "battle/EffectManager.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"
#include "engine/core/Loop.h"
#include "foundation/audio/AudioController.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/GameRun.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"
#include "online/WebsocketsManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/CurrencyConverterManager.h"
#include "progress/events/EventsManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/gifts/GiftManager.h"
#include "progress/missions/AchivementsManager.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/StoryManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/framework/UiManager.h"

namespace GameFlow {

namespace {

/// The one that was found last time, or the living one.
template<typename T>
T& Find() {
    // Each T has its own static, because each instantiation of the template is a separate
    // function. The Ref becomes null when its object is destroyed, and the next call then fetches
    // the new instance.
    static Ref<T> cached;
    if (!cached)
        cached = T::Instance();
    // Callers do better to ask again than to keep this reference, which dangles once the manager
    // is destroyed.
    return *cached;
}

/// Who is no component lives in the container of the scene, and so as long as this run of the game.
template<typename T>
T& FindPlain() {
    // A bare pointer can't tell that its object is gone, so the number of the run is remembered
    // with it.
    static T* cached = nullptr;
    static int run = 0;
    const int currentRun = GetGameRun();
    // The exchange stores the current run and returns the one before. If the pointer dates from
    // run 1 and the game is in run 2, it returns 1, and the object is fetched anew; the next call
    // gets 2 and keeps the pointer. The exchange has to stand before the test for null: the other
    // way round, the first call would skip it, and the second would fetch again.
    if (std::exchange(run, currentRun) != currentRun || !cached) {
        engine::Container& container = engine::Loop::Get().GetScene().GetContainer();
        container.BindSingle<T>();
        cached = &container.Get<T>();
    }
    return *cached;
}

}

// A new manager needs a getter like this one if its class has Instance(), or one with FindPlain if
// it lives in the container.
AchivementsManager& CachedManagers::GetAchivementsManager() {
    return Find<AchivementsManager>();
}

AnalyticsManager& CachedManagers::GetAnalyticsManager() {
    return Find<AnalyticsManager>();
}

AudioController& CachedManagers::GetAudioController() {
    return FindPlain<AudioController>();
}

AudioManager& CachedManagers::GetAudioManager() {
    return Find<AudioManager>();
}

BonusManager& CachedManagers::GetBonusManager() {
    return Find<BonusManager>();
}

CharacterManager& CachedManagers::GetCharacterManager() {
    return Find<CharacterManager>();
}

ContentManager& CachedManagers::GetContentManager() {
    return Find<ContentManager>();
}

CurrencyConverterManager& CachedManagers::GetCurrencyConverterManager() {
    return Find<CurrencyConverterManager>();
}

EffectManager& CachedManagers::GetEffectManager() {
    return Find<EffectManager>();
}

EffectsOnTerrainManager& CachedManagers::GetEffectsOnTerrainManager() {
    return Find<EffectsOnTerrainManager>();
}

EventsManager& CachedManagers::GetEventsManager() {
    return Find<EventsManager>();
}

GameManager& CachedManagers::GetGameManager() {
    return Find<GameManager>();
}

GarageChangesHandler& CachedManagers::GetGarageChangesHandler() {
    return FindPlain<GarageChangesHandler>();
}

GiftManager& CachedManagers::GetGiftManager() {
    return Find<GiftManager>();
}

GUIManager& CachedManagers::GetGUIManager() {
    return Find<GUIManager>();
}

GUIScreenManager& CachedManagers::GetGUIScreenManager() {
    return Find<GUIScreenManager>();
}

LevelManager& CachedManagers::GetLevelManager() {
    return Find<LevelManager>();
}

NotificationManager& CachedManagers::GetNotificationManager() {
    return Find<NotificationManager>();
}

ObjectsOnTerrainManager& CachedManagers::GetObjectsOnTerrainManager() {
    return Find<ObjectsOnTerrainManager>();
}

ProgressManager& CachedManagers::GetProgressManager() {
    return Find<ProgressManager>();
}

ProposalManager& CachedManagers::GetProposalManager() {
    return Find<ProposalManager>();
}

RouletteManager& CachedManagers::GetRouletteManager() {
    return Find<RouletteManager>();
}

// Has no cache of its own, so it follows a change of the AudioManager at once.
SoundManager& CachedManagers::GetSoundManager() {
    return GetAudioManager().GetSoundManager();
}

StoryManager& CachedManagers::GetStoryManager() {
    return Find<StoryManager>();
}

TerrainManager& CachedManagers::GetTerrainManager() {
    return Find<TerrainManager>();
}

// Not to be confused with UIManager, which shows views and differs only in the case of one letter.
UiManager& CachedManagers::GetUiManager() {
    return Find<UiManager>();
}

VibrationManager& CachedManagers::GetVibrationManager() {
    return Find<VibrationManager>();
}

WebsocketsManager& CachedManagers::GetWebsocketsManager() {
    return Find<WebsocketsManager>();
}

WeaponLevelUpgradeManager& CachedManagers::GetWeaponLevelUpgradeManager() {
    return Find<WeaponLevelUpgradeManager>();
}

}
