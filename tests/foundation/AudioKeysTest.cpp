#include "foundation/audio/AudioKeys.h"

#include "tests/EngineTest.h"

#include "engine/audio/Audio.h"
#include "engine/core/Templates.h"
#include "engine/device/Store.h"
#include "foundation/audio/SoundManager.h"
#include "tools/Folders.h"

#include <fstream>
#include <regex>

namespace GameFlow {

// The header is read as text, so that no list has to repeat it.
TEST(AudioKeysTest, EachKeyHasASound) {
    engine::LogCapture log;
    engine::Loop loop;
    engine::Store store;
    engine::Audio audio(engine::ContentFolder / "sounds", engine::AudioOutput::Nowhere);
    engine::Templates templates(engine::ContentFolder / "templates");
    engine::Instantiate(templates.Get("AudioManager"), loop.GetScene().GetRoot());

    std::ifstream header(engine::ContentFolder.parent_path() / "src/foundation/audio/AudioKeys.h");
    const std::string text{std::istreambuf_iterator(header), {}};
    const std::string keys = text.substr(text.find("struct Music"));
    const std::regex quoted("\"([^\"]+)\"");
    int count = 0;
    for (std::sregex_iterator key(keys.begin(), keys.end(), quoted); key != std::sregex_iterator(); ++key) {
        EXPECT_TRUE(SoundManager::Instance().ContainsSound((*key)[1])) << (*key)[1];
        ++count;
    }
    EXPECT_GT(count, 200);
}

}
