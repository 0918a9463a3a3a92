#include "app/CachedManagers.h"

#include "battle/achievements/AchivementsManager.h"
#include "battle/BonusManager.h"
#include "battle/EffectManager.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/SkinManager.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"
#include "foundation/assets/SpriteCollectionsManager.h"
#include "foundation/audio/AudioController.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "online/AccountManager.h"
#include "online/ServerMapManager.h"
#include "online/SocialManager.h"
#include "progress/CardsManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/CurrencyConverterManager.h"
#include "progress/events/EventsManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/gifts/GarageBoxManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/StoryManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsManager.h"

#ifdef DEBUG_TARGET
#include "devtools/panel/DebugManager.h"
#endif

namespace GameFlow {

AccountManager& CachedManagers::GetAccountManager() {
    return AccountManager::Instance();
}

AchivementsManager& CachedManagers::GetAchivementsManager() {
    return AchivementsManager::Instance();
}

AnalyticsManager& CachedManagers::GetAnalyticsManager() {
    return AnalyticsManager::Instance();
}

AudioController& CachedManagers::GetAudioController() {
    return AudioController::Instance();
}

AudioManager& CachedManagers::GetAudioManager() {
    return AudioManager::Instance();
}

BonusManager& CachedManagers::GetBonusManager() {
    return BonusManager::Instance();
}

CardsManager& CachedManagers::GetCardsManager() {
    return CardsManager::Instance();
}

CharacterManager& CachedManagers::GetCharacterManager() {
    return CharacterManager::Instance();
}

ContentManager& CachedManagers::GetContentManager() {
    return ContentManager::Instance();
}

CurrencyConverterManager& CachedManagers::GetCurrencyConverterManager() {
    return CurrencyConverterManager::Instance();
}

#ifdef DEBUG_TARGET
DebugManager& CachedManagers::GetDebugManager() {
    return DebugManager::Instance();
}
#endif

EffectManager& CachedManagers::GetEffectManager() {
    return EffectManager::Instance();
}

EffectsOnTerrainManager& CachedManagers::GetEffectsOnTerrainManager() {
    return EffectsOnTerrainManager::Instance();
}

EventsManager& CachedManagers::GetEventsManager() {
    return EventsManager::Instance();
}

GameManager& CachedManagers::GetGameManager() {
    return GameManager::Instance();
}

GarageBoxManager& CachedManagers::GetGarageBoxManager() {
    return GarageBoxManager::Instance();
}

GarageChangesHandler& CachedManagers::GetGarageChangesHandler() {
    return GarageChangesHandler::Instance();
}

GiftManager& CachedManagers::GetGiftManager() {
    return GiftManager::Instance();
}

GUIManager& CachedManagers::GetGUIManager() {
    return GUIManager::Instance();
}

GUIScreenManager& CachedManagers::GetGUIScreenManager() {
    return GUIScreenManager::Instance();
}

LevelManager& CachedManagers::GetLevelManager() {
    return LevelManager::Instance();
}

LocalizationManager& CachedManagers::GetLocalizationManager() {
    return LocalizationManager::Instance();
}

MultiplayerManager& CachedManagers::GetMultiplayerManager() {
    return MultiplayerManager::Instance();
}

NotificationManager& CachedManagers::GetNotificationManager() {
    return NotificationManager::Instance();
}

ObjectsOnTerrainManager& CachedManagers::GetObjectsOnTerrainManager() {
    return ObjectsOnTerrainManager::Instance();
}

ProgressManager& CachedManagers::GetProgressManager() {
    return ProgressManager::Instance();
}

ProposalManager& CachedManagers::GetProposalManager() {
    return ProposalManager::Instance();
}

RouletteManager& CachedManagers::GetRouletteManager() {
    return RouletteManager::Instance();
}

ServerMapManager& CachedManagers::GetServerMapManager() {
    return ServerMapManager::Instance();
}

SkinManager& CachedManagers::GetSkinManager() {
    return SkinManager::Instance();
}

SocialManager& CachedManagers::GetSocialManager() {
    return SocialManager::Instance();
}

SoundManager& CachedManagers::GetSoundManager() {
    return SoundManager::Instance();
}

SpriteCollectionsManager& CachedManagers::GetSpriteCollectionsManager() {
    return SpriteCollectionsManager::Instance();
}

StoryManager& CachedManagers::GetStoryManager() {
    return StoryManager::Instance();
}

TerrainManager& CachedManagers::GetTerrainManager() {
    return TerrainManager::Instance();
}

UiManager& CachedManagers::GetUiManager() {
    return UiManager::Instance();
}

VibrationManager& CachedManagers::GetVibrationManager() {
    return VibrationManager::Instance();
}

WeaponLevelUpgradeManager& CachedManagers::GetWeaponLevelUpgradeManager() {
    return WeaponLevelUpgradeManager::Instance();
}

WebsocketsManager& CachedManagers::GetWebsocketsManager() {
    return WebsocketsManager::Instance();
}

}
