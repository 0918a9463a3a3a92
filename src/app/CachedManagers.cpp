/*
 * Defines the getters that CachedManagers.h declares. A macro writes them all, and each asks the
 * manager's own class for its Instance(), so no state is kept here. The long list of headers is
 * needed because calling Instance() takes the complete class, while CachedManagers.h merely
 * declares the names.
 */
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

// The argument serves twice, as the type and, joined by ##, as part of the method's name:
// GETTER(LevelManager) defines GetLevelManager(), which returns LevelManager::Instance(). It must
// therefore be a plain class name without a namespace.
#define GETTER(Manager)                       \
    Manager& CachedManagers::Get##Manager() { \
        return Manager::Instance();           \
    }

// A new manager needs its header above, a line here and a declaration in CachedManagers.h. Without
// the declaration this file doesn't compile; without the line here, the first caller fails to
// link. That also holds for GetDebugManager when DEBUG_TARGET isn't defined, so its callers need
// the same #ifdef.
GETTER(AccountManager)
GETTER(AchivementsManager)
GETTER(AnalyticsManager)
GETTER(AudioController)
GETTER(AudioManager)
GETTER(BonusManager)
GETTER(CardsManager)
GETTER(CharacterManager)
GETTER(ContentManager)
GETTER(CurrencyConverterManager)
#ifdef DEBUG_TARGET
GETTER(DebugManager)
#endif
GETTER(EffectManager)
GETTER(EffectsOnTerrainManager)
GETTER(EventsManager)
GETTER(GameManager)
GETTER(GarageBoxManager)
GETTER(GarageChangesHandler)
GETTER(GiftManager)
GETTER(GUIManager)
GETTER(GUIScreenManager)
GETTER(LevelManager)
GETTER(LocalizationManager)
GETTER(MultiplayerManager)
GETTER(NotificationManager)
GETTER(ObjectsOnTerrainManager)
GETTER(ProgressManager)
GETTER(ProposalManager)
GETTER(RouletteManager)
GETTER(ServerMapManager)
GETTER(SkinManager)
GETTER(SocialManager)
GETTER(SoundManager)
GETTER(SpriteCollectionsManager)
GETTER(StoryManager)
GETTER(TerrainManager)
GETTER(UiManager)
GETTER(VibrationManager)
GETTER(WeaponLevelUpgradeManager)
GETTER(WebsocketsManager)

}
