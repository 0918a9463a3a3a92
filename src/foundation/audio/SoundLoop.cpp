/*
 * Ties a playing sound to the lifetime of an object, by remembering the player and its play count
 * at the start.
 */
#include "foundation/audio/SoundLoop.h"

#include "foundation/audio/SoundManager.h"

namespace GameFlow {

SoundLoop::SoundLoop(const std::string& key, std::optional<Vec3> position)
    : SoundLoop(position ? SoundManager::Instance().PlayAudioWithKey(key, *position)
                         : SoundManager::Instance().PlayAudioWithKey(key)) {}

SoundLoop::SoundLoop(AudioSourceWrapper* player)
    : _player(player), _play(player ? player->GetPlayCount() : 0) {}

SoundLoop::~SoundLoop() {
    if (_player && _player->IsLoop())
        Stop();
}

void SoundLoop::Stop() {
    // The player may have been reused. If the count was 7 here, a new sound has raised it to 9,
    // once in Initialize and once in Play, and must not be stopped.
    if (_player && _player->GetPlayCount() == _play)
        _player->End();
    _player = nullptr;
}

}
