#include "engine/audio/Audio.h"
#include "engine/audio/AudioSource.h"
#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Row.h"
#include "samples/Sample.h"

namespace samples {

// When the file has been read, the AudioSource may be gone, because the player has left the sample.
static Task<> Play(Ref<AudioSource> source, std::string name) {
    const AudioClip* clip = co_await Audio::Get().Load(name);
    if (source)
        source->Play(*clip);
}

static const Sample sample("Play a sound", [](SceneObject& stage) {
    stage.Add<Canvas>();
    stage.Add<Column>();
    AudioSource& source = stage.Add<AudioSource>();
    for (const std::string name : {"victory", "miss"}) {
        SceneObject& button = Instantiate(Game::Get().templates.Get("TextButton"), stage);
        button.FindChild("Label")->Find<Text>()->SetText(name);
        button.Find<Button>()->OnClick.Add(&source, [&source, name](Button&) { Play(source, name); });
    }
});

}
