/*
 * Gives the rest of the game access to its managers without including their headers, which keeps
 * changes in one manager from recompiling every user of another. The getters are defined in
 * CachedManagers.cpp and hold nothing themselves. The two references at the end work differently:
 * they are plain shared fields that have to be assigned before use.
 */
#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lists all managers of the game. Each is created when it is first used, as with Instance():
///
///     CachedManagers::GetLevelManager().CreateLevel();
class CachedManagers {
public:
    // The word class also declares the type, in the namespace GameFlow and not inside
    // CachedManagers. A caller that uses the returned manager must still include that manager's
    // header, as the type is incomplete here.
    static class AccountManager& GetAccountManager();
    static class AchivementsManager& GetAchivementsManager();
    static class AnalyticsManager& GetAnalyticsManager();
    static class AudioController& GetAudioController();
    static class AudioManager& GetAudioManager();
    static class BonusManager& GetBonusManager();
    static class CardsManager& GetCardsManager();
    static class CharacterManager& GetCharacterManager();
    static class ContentManager& GetContentManager();
    static class CurrencyConverterManager& GetCurrencyConverterManager();
    static class DebugManager& GetDebugManager();  ///< Doesn't exist in the players' version.
    static class EffectManager& GetEffectManager();
    static class EffectsOnTerrainManager& GetEffectsOnTerrainManager();
    static class EventsManager& GetEventsManager();
    static class GameManager& GetGameManager();
    static class GarageBoxManager& GetGarageBoxManager();
    static class GarageChangesHandler& GetGarageChangesHandler();
    static class GiftManager& GetGiftManager();
    static class GUIManager& GetGUIManager();
    static class GUIScreenManager& GetGUIScreenManager();
    static class LevelManager& GetLevelManager();
    static class LocalizationManager& GetLocalizationManager();
    static class MultiplayerManager& GetMultiplayerManager();
    static class NotificationManager& GetNotificationManager();
    static class ObjectsOnTerrainManager& GetObjectsOnTerrainManager();
    static class ProgressManager& GetProgressManager();
    static class ProposalManager& GetProposalManager();
    static class RouletteManager& GetRouletteManager();
    static class ServerMapManager& GetServerMapManager();
    static class SkinManager& GetSkinManager();
    static class SocialManager& GetSocialManager();
    static class SoundManager& GetSoundManager();
    static class SpriteCollectionsManager& GetSpriteCollectionsManager();
    static class StoryManager& GetStoryManager();
    static class TerrainManager& GetTerrainManager();
    // UiManager, GUIManager and GUIScreenManager are separate classes, so take care which getter
    // you call.
    static class UiManager& GetUiManager();
    static class VibrationManager& GetVibrationManager();
    static class WeaponLevelUpgradeManager& GetWeaponLevelUpgradeManager();
    static class WebsocketsManager& GetWebsocketsManager();

    // These two managers are null until the installers have run.
    inline static Ref<class CustomAdvertisingManager> AdvertisingManager;
    // UIManager is another class than the UiManager above; the names differ only in case. As an
    // inline static field it needs no definition in a .cpp file, and all files share the same one.
    inline static Ref<class UIManager> NewUiManager;
};

}
