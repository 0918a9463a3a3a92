#include "app/ShowTemplate.h"
#include "battle/achievements/AchivementsManager.h"
#include "engine/core/Texts.h"
#include "engine/render/Art.h"
#include "engine/render/TextLayout.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Rectangle.h"
#include "foundation/GameFlow.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "services/consent/UserConsentManager.h"
#include "tests/GameTest.h"
#include "tests/ui/FindWindows.h"
#include "ui/chests/GetWeaponPopup.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/menu/missions/DailyMissionCell.h"
#include "ui/result/ResultPopup.h"

#include <array>
#include <map>
#include <ranges>

namespace GameFlow {
namespace {

constexpr float LeastGap = 13.5f;
constexpr float SmallestText = 21;

std::vector<std::string> FindLanguages() {
    return Texts(ContentFolder / "texts").GetLanguages();
}

/// Checks the distance between frames (such as panels and buttons), and the size and the place of texts in
/// all windows, in all languages, on the narrowest and on the widest screen. Also finds buttons that do
/// nothing.
class WindowLookTest : public GameTest,
                       public testing::WithParamInterface<std::tuple<std::string, std::string>> {
protected:
    void SetUp() override {
        const std::string language = std::get<1>(GetParam());
        if (LacksFontFor(language))
            GTEST_SKIP() << MissingFont;
        game.texts.SetLanguage(language);
    }

    template<typename T>
    static const T& Read(const Component& component, const char* field) {
        return component.GetType().FindField(field)->In<T>(&component);
    }

    static Rect GetArea(const SceneObject& object) {
        const auto* rectangle = object.Find<Rectangle>();
        return rectangle ? object.transform.GetWorldMatrix() * rectangle->GetArea() : Rect{};
    }

    /// Returns the visible part of an object's area, in units of the screen.
    static Rect GetShownArea(const SceneObject& object) { return GetShownPart(object, GetArea(object)); }

    static Rect GetShownPart(const SceneObject& object, Rect area) {
        for (const SceneObject* around = object.GetParent(); around; around = around->GetParent()) {
            const auto* rectangle = around->Find<Rectangle>();
            const auto* group = around->Find<CanvasGroup>();
            if (rectangle && rectangle->clips)
                area = area.GetCommon(GetArea(*around));
            if (group && group->alpha == 0)
                return {};
        }
        return area;
    }

    static std::string GetPath(const SceneObject& object) {
        std::string path = object.name;
        for (const SceneObject* around = object.GetParent(); around->GetParent();
             around = around->GetParent())
            path = around->name + "/" + path;
        return path;
    }

    const TextStyle& GetStyle(const Text& text) {
        return game.art.GetTextStyle(Read<TextStyleName>(text, "style"));
    }

    TextLayout LayOut(const Text& text) {
        const TextStyle& style = GetStyle(text);
        const bool wraps = Read<bool>(text, "wraps");
        const auto* rectangle = text.GetOwner().Find<Rectangle>();
        const Vec2 room = rectangle ? rectangle->GetSize() : Vec2{};
        return {game.art.translate(text.GetText()),
                game.art.GetFont(style.font),
                style,
                {std::max(room.x - 2 * style.outline, 0.0f), wraps ? room.y : 0, wraps}};
    }

    std::string Describe(const Text& text) {
        return GetPath(text.GetOwner()) + " '" + game.art.translate(text.GetText()) + "'";
    }

    float GetShownSize(const Text& text) {
        return GetStyle(text).size * LayOut(text).GetScale() * text.GetTransform().GetWorldScale().y;
    }

    /// Returns the area of the visible letters, without their outline.
    Rect GetShownLetters(const Text& text) {
        const auto* rectangle = text.GetOwner().Find<Rectangle>();
        if (!rectangle)
            return {};
        const Rect room = rectangle->GetArea();
        const Vec2 size = LayOut(text).GetSize();
        const float spare = room.width - size.x;
        const Align align = Read<Align>(text, "align");
        const float left = align == Align::Left ? 0 : align == Align::Right ? spare : spare / 2;
        const Rect letters{room.x + left, room.GetCenter().y - size.y / 2, size.x, size.y};
        return GetShownPart(text.GetOwner(), text.GetTransform().GetWorldMatrix() * letters);
    }

    /// Returns the visible texts whose letters would be lower than a millimetre on a device.
    Lines FindSmallTexts() {
        Lines found;
        for (const Text* text : _window->FindAllInChildren<Text>()) {
            const float size = GetShownSize(*text);
            if (size < SmallestText && !GetShownArea(text->GetOwner()).IsEmpty())
                found.push_back(Describe(*text) + " " + std::to_string(size));
        }
        return found;
    }

    /// Returns the visible buttons that do nothing when they are touched.
    Lines FindDeadButtons() {
        Lines found;
        const auto check = [&](const SceneObject& button, const engine::AnyEvent& event) {
            if (event.IsEmpty() && !GetShownArea(button).IsEmpty())
                found.push_back(GetPath(button));
        };
        for (const auto* button : _window->FindAllInChildren<ButtonBase>()) {
            const auto* advanced = button->GetOwner().Find<AdvancedButton>();
            if (!advanced || advanced->onDown.IsEmpty())
                check(button->GetOwner(), button->onClick);
        }
        for (const auto* button : _window->FindAllInChildren<NormalButton>())
            check(button->GetOwner(), button->OnClickButton);
        for (const auto* button : _window->FindAllInChildren<Button>())
            if (!button->GetOwner().Find<ButtonBase>())
                check(button->GetOwner(), button->OnClick);
        return found;
    }

    /// Returns the texts that lie across the edge of a frame. A text may do so if a drawing between the two,
    /// such as a ribbon, is large enough for the whole text.
    Lines FindCrossingTexts() {
        Lines found;
        std::vector<const Sprite*> behind;
        for (const Drawable* drawable : _window->FindAllInChildren<Drawable>())
            if (const auto* sprite = dynamic_cast<const Sprite*>(drawable))
                behind.push_back(sprite);
            else if (const auto* text = dynamic_cast<const Text*>(drawable))
                if (const Sprite* frame = FindCrossedFrame(GetShownLetters(*text), behind))
                    found.push_back(Describe(*text) + " crosses " + GetPath(frame->GetOwner()));
        return found;
    }

    /// Returns the visible area of a drawing, without its transparent margins.
    Rect GetShownDrawing(const Sprite& sprite) {
        const auto* rectangle = sprite.GetOwner().Find<Rectangle>();
        if (!rectangle || sprite.GetDrawingName().empty())
            return {};
        const Drawing& drawing = game.art.GetDrawing(sprite.GetDrawingName());
        const Rect& box = drawing.box;
        Rect area = rectangle->GetArea();
        if (drawing.borders == Edges{}) {
            const Vec2 size = box.GetSize() * std::min(area.width / box.width, area.height / box.height);
            area = {area.GetCenter().x - size.x / 2, area.GetCenter().y - size.y / 2, size.x, size.y};
        } else {
            const Rect& frame = drawing.frame;
            area.x += box.x - frame.x;
            area.y += frame.GetEndY() - box.GetEndY();
            area.width -= frame.width - box.width;
            area.height -= frame.height - box.height;
        }
        return GetShownPart(sprite.GetOwner(), sprite.GetTransform().GetWorldMatrix() * area);
    }

    /// Returns the frame that ends behind the letters, or null if a drawing in front of it covers its edge.
    const Sprite* FindCrossedFrame(const Rect& letters, const std::vector<const Sprite*>& behind) {
        for (const Sprite* sprite : behind | std::views::reverse) {
            const Rect common = GetShownDrawing(*sprite).GetCommon(letters);
            if (common.IsEmpty())
                continue;
            if (common.width > letters.width - 1 && common.height > letters.height - 1)
                return nullptr;
            if (IsFrame(sprite->GetDrawingName()))
                return sprite;
        }
        return nullptr;
    }

    /// Returns pairs of frames that are too close to each other, with their distance.
    std::map<std::string, float> FindCrampedFrames() {
        std::vector<std::pair<const SceneObject*, Rect>> frames;
        for (const Sprite* sprite : _window->FindAllInChildren<Sprite>()) {
            const Rect area = GetShownArea(sprite->GetOwner());
            if (IsFrame(Read<DrawingName>(*sprite, "drawing")) && !area.IsEmpty())
                frames.emplace_back(&sprite->GetOwner(), area);
        }
        std::map<std::string, float> found;
        for (std::size_t i = 0; i < frames.size(); ++i)
            for (std::size_t k = 0; k < i; ++k)
                if (const float gap = GetGap(frames[i].second, frames[k].second); gap > -6 && gap < LeastGap)
                    found[GetPath(*frames[i].first) + " and " + GetPath(*frames[k].first)] = gap;
        return found;
    }

    /// Whether a drawing is a frame, which has an outline of its own.
    static bool IsFrame(const std::string& drawing) {
        return std::ranges::any_of(
            std::array{"panel", "row", "plate", "bar-back", "tile", "button", "card"},
            [&](const char* kind) { return drawing.starts_with(kind); });
    }

    /// The distance between two areas; below 0 if they overlap.
    static float GetGap(const Rect& a, const Rect& b) {
        return std::max({a.x - b.GetEndX(), b.x - a.GetEndX(), a.y - b.GetEndY(), b.y - a.GetEndY()});
    }

    void Open(const std::string& name) {
        const bool isPrize = name == "RoulettePopup" || name == "GetWeaponPopup";
        if (name == "GDPRWindow")  // Its texts are set when the game opens it.
            UserConsentManager::Instance().ShowGdprWithoutConsentWithLanguage(std::get<1>(GetParam()));
        else
            app::ShowTemplate(game, isPrize ? "ChestTrial.Many" : name);
        if (isPrize)
            WinCards(name == "GetWeaponPopup");
        Advance(90);
        for (const Rectangle* rectangle : game.GetRoot().FindAllInChildren<Rectangle>())
            if (rectangle->GetOwner().name == name)
                _window = &rectangle->GetOwner();
        ASSERT_TRUE(_window);
    }

private:
    /// Opens several chests until the first prize, cards, is shown. If areTaken, these fly to their weapon.
    void WinCards(bool areTaken) {
        Advance(600);
        if (!areTaken)
            return;
        UiManager::Instance().Get<RoulettePopup>().claimMultipleButton->onClick();
        Advance(150);
        // Stops the tasks that would close the window.
        UiManager::Instance().Get<GetWeaponPopup>().StopTasks();
    }

    const SceneObject* _window = nullptr;
};

/// ResultPopup shows other texts each time, so this test tries all of them.
class ResultLookTest : public WindowLookTest {};

TEST_P(ResultLookTest, AllRemarksAndQuotesFit) {
    game.screen.size = {1440, 1080};
    Open(std::get<0>(GetParam()));
    const ResultPopup& result = *game.GetRoot().FindInChildren<ResultPopup>();
    const auto check = [&](Text& label, const std::vector<std::string>& lines) {
        for (const std::string& line : lines) {
            label.SetText(line);
            Advance(1);
            EXPECT_EQ(FindSmallTexts(), Lines{});
            EXPECT_EQ(FindCrossingTexts(), Lines{});
        }
    };
    check(*result.remarkLabel, result.victoryRemarks);
    check(*result.remarkLabel, result.defeatRemarks);
    check(*result.quoteLabel, result.beatenQuotes);
    check(*result.quoteLabel, result.proudQuotes);
}

INSTANTIATE_TEST_SUITE_P(Language, ResultLookTest,
                         testing::Combine(testing::Values(std::string("ResultPopup")),
                                          testing::ValuesIn(FindLanguages())),
                         [](const auto& shown) { return std::get<1>(shown.param); });

/// DailyMissionsPopup shows other missions each day, so this test tries all of them.
class MissionLookTest : public WindowLookTest {};

TEST_P(MissionLookTest, AFulfilledMissionFitsBesideItsButton) {
    Open(std::get<0>(GetParam()));
    DailyMissionCell& cell = *game.GetRoot().FindInChildren<DailyMissionCell>();
    for (const auto& original : AchivementsManager::Instance().missionPlusBases) {
        DailyMissionBase& mission = Instantiate(*original, game.GetRoot());
        mission.Generate(0);
        mission.DailyMissionBase::SetValue(1e6);
        cell.SetCell(mission, 0);
        Advance(1);
        EXPECT_EQ(FindSmallTexts(), Lines{});
        EXPECT_EQ(FindCrossingTexts(), Lines{});
    }
}

INSTANTIATE_TEST_SUITE_P(Language, MissionLookTest,
                         testing::Combine(testing::Values(std::string("DailyMissionsPopup")),
                                          testing::ValuesIn(FindLanguages())),
                         [](const auto& shown) { return std::get<1>(shown.param); });

TEST_P(WindowLookTest, FramesKeepTheirDistanceAndTextsTheirSize) {
    Open(std::get<0>(GetParam()));
    if (HasFatalFailure())
        return;
    EXPECT_EQ(FindDeadButtons(), Lines{});
    for (const Vec2 size : {Vec2{1920, 1080}, {1440, 1080}, {2520, 1080}}) {
        game.screen.size = size;
        Advance(40);
        auto cramped = FindCrampedFrames();
        // Some frames grow for a moment, so only those that are too close at both moments count.
        Advance(40);
        const auto later = FindCrampedFrames();
        std::erase_if(cramped, [&](const auto& pair) { return !later.contains(pair.first); });
        EXPECT_EQ(cramped, (std::map<std::string, float>())) << size.x;
        EXPECT_EQ(FindSmallTexts(), Lines{}) << size.x;
        EXPECT_EQ(FindCrossingTexts(), Lines{}) << size.x;
    }
}

INSTANTIATE_TEST_SUITE_P(Window, WindowLookTest,
                         testing::Combine(testing::ValuesIn(FindWindows()),
                                          testing::ValuesIn(FindLanguages())),
                         [](const auto& shown) {
                             return std::get<0>(shown.param) + "_" + std::get<1>(shown.param);
                         });

}
}
