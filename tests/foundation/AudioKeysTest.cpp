/*
 * Takes the quoted keys out of the source text of a header and asks the SoundManager for each of
 * them, so a key without a sound fails the test by name.
 */
#include "foundation/audio/AudioKeys.h"

#include "tests/EngineTest.h"

#include "engine/audio/Audio.h"
#include "engine/core/Templates.h"
#include "engine/device/Store.h"
#include "foundation/audio/SoundManager.h"
#include "tools/Folders.h"

#include <fstream>

namespace GameFlow {

// Reads the keys from the text of AudioKeys.h.
TEST(AudioKeysTest, EachKeyHasASound) {
    engine::LogCapture log;
    engine::Loop loop;
    engine::Store store;
    engine::Audio audio(engine::ContentFolder / "sounds", engine::AudioOutput::Nowhere);
    engine::Templates templates(engine::ContentFolder / "templates");
    engine::Instantiate(templates.Get("AudioManager"), loop.GetScene().GetRoot());

    std::ifstream header(engine::ContentFolder.parent_path() / "src/foundation/audio/AudioKeys.h");
    std::string text;
    // Skips everything up to the line with the struct, so that earlier quotes, as in an include,
    // aren't taken for keys.
    while (text.find("struct Music") == std::string::npos && std::getline(header, text)) {
    }
    int count = 0;
    // The first read skips to an opening quote and the second takes the text up to the closing
    // one.
    for (std::string key; std::getline(header, text, '"') && std::getline(header, key, '"'); ++count)
        EXPECT_TRUE(SoundManager::Instance().ContainsSound(key)) << key;
    // Without this, the test would pass if the header couldn't be opened.
    EXPECT_GT(count, 200);
}

}
