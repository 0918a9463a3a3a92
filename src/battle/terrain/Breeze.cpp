#include "battle/terrain/Breeze.h"

#include "battle/Level.h"
#include "gameflow/LevelManager.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Breeze)

void Breeze::OnFrame() {
    const Level* match = LevelManager::Instance().GetLevel();
    const float wind = match ? match->windVelocity : 0;
    ParticleEffect& particles = GetOwner().Get<ParticleEffect>();
    particles.gravity.x = wind * speed * particles.drag;
    particles.rate = std::abs(wind) * rate;
    particles.Play();  // Starts the particle effect again, because it ends when there is no wind.
}

}
