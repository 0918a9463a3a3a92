#pragma once

#include "battle/Level.h"
#include "battle/match/TournamentReports.h"
#include "battle/TournamentInfo.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// A match of a tournament: two tanks of the player, one after the other, fight against waves of enemies.
/// When a tank or a wave is beaten, the camera shows where the next one arrives, except before the last wave.
class LevelTournamentWave : public Level {
    FIELDS(LevelTournamentWave, Level)

public:
    inline static Event<int> OnWaveCreate;  ///< Raised when a wave arrives. Passes its number, from 1 on.
    inline static Event<> OnPlayerTankCreate;
    /// Raised when an enemy's health changes. Passes the health of the whole wave, from 0 to 1.
    inline static Event<float> OnGeneralTankHealthChange;

    const TournamentInfo& GetTournamentInfo() const { return _tournamentInfo; }
    int GetCurrentWave() const override { return _currentWave; }
    const TournamentWaveInfo& GetWave() const;

    // Whether a dead tank was the last one of its team in the whole tournament. Only then does the camera
    // show the wreck.
    bool IsLastPlayerTank(const Tank& tank) const;
    bool IsLastEnemyTank(const Tank& tank) const;

    /// Returns the name of a tournament in analytics reports.
    static std::string GetTournamentNumberStr(int number);
    static std::string GetWaveNumberStr(int number) { return GetTournamentNumberStr(number); }

    void FillListTankTypes() override;
    void TakeWeapon(const Team& team) override;
    void OnTankDeath(Tank& tank) override;
    bool CanOfferRevive(const Tank& tank) const override;
    std::string GetReviveVideo() const override;
    void ShowPostDeathPopup() override;
    void CheckOnLevelEnd(float delay) override;
    void FinishActions() override;

    BattleFinish GetBattleFinish(const std::string& finishReason) const override;
    void SendUseReviveEvent(bool withGems) override;
    void SendCloseReviveEvent() override;

    void OnEnable() override;
    void OnDisable() override;

protected:
    void ChangeLevelStateOldNew(LevelState previous, LevelState state) override;

private:
    void CreatePlayerTank();
    void CreateWave();
    void CreateEnemy(const TournamentTankInfo& info, int number);
    Tank& AddTank(TankType type, const std::string& driverId, bool isEnemy);
    void Enter(Tank& tank, EffectType arrival);
    void ForceTankUpdatePosition() const;
    const WeaponGeneral* ChooseWeapon(Tank& tank) const;
    const TournamentTankInfo& GetInfo(const Tank& enemy) const;

    bool IsLastWave() const;
    void EndWave(float delay);
    Task<> CallPlayerTank();
    Task<> CallWave();
    Task<> LookAtArrival(float x) const;

    void Tank_OnHealthChanged(Tank& tank, bool isRight, float health);

    TournamentInfo _tournamentInfo;
    std::vector<TankType> _playerTankTypes;
    int _currentWave = 0;
    int _currentPlayerTank = 0;           // Number of the player's tanks that have arrived so far.
    int _currentDeathTank = 0;            // Number of enemies that have died since the wave arrived.
    int _currentTankDeathPopupCount = 0;  // How often the player was offered to revive the current tank.
    bool _isPlayerTankComing = false;
    bool _isWaveComing = false;
    TournamentReports _tournamentReports{*this};
};

}
