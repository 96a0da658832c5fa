#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/scene/Assets.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "platform/window/OffscreenContext.h"

namespace engine {
namespace {

Ref<Node> Show(const std::string& pieces) {
    const Ref<Node> canvas = Instantiate(Assets::ParsePrefab("<Canvas>" + pieces + "</Canvas>"));
    Engine::Current().Step();
    return canvas;
}

/// The colours of some pieces on black, at points counted in units from the middle of the screen.
std::vector<uint32_t> ColorsOf(const std::string& pieces, const std::vector<Vec2>& points) {
    constexpr float PixelsPerUnit = 0.1f;
    Screen::SetSize(108, 192);
    const Ref<Node> canvas = Show(R"(<Image anchor="stretch" color="#000"/>)" + pieces);
    Engine::Current().Run(0.3); // Particles start small.
    platform::OffscreenContext::Require();
    const Bitmap picture = Renderer().TakePicture();
    DestroyNow(*canvas);

    std::vector<uint32_t> colors;
    for (const Vec2 point : points) {
        const Vec2 place = Screen::Size() / 2.0f + Vec2(point.x, -point.y) * PixelsPerUnit;
        const Bitmap::Pixel pixel = picture.At(ToInt(place.x), ToInt(place.y));
        colors.push_back(pixel.r << 16 | pixel.g << 8 | pixel.b);
    }
    return colors;
}

TEST(Graphics, ComeOutAsTheirSettingsSay) {
    constexpr uint32_t Red = 0xFF0000;
    constexpr uint32_t Blue = 0x0000FF;
    constexpr uint32_t Black = 0;
    const std::string veil = R"(<Image size="2000" color="#F00"/>)";
    const std::vector<Vec2> points{{100, 100}, {-100, 100}, {180, -180}, {300, 0}};
    const std::pair<std::string, std::vector<uint32_t>> cases[] = {
        {R"(<Image size="400" color="#F00" fillFrom="FromLeft" fillAmount="0.5"/>)", {Black, Red, Black, Black}},
        {R"(<Image size="400" color="#F00" fillFrom="Clockwise" fillAmount="0.6"/>)", {Red, Black, Red, Black}},
        {R"(<Image size="400" color="#F00" fillFrom="Anticlockwise" fillAmount="0.3"/>)", {Black, Red, Black, Black}},
        {R"(<RectMask size="400">)" + veil + "</RectMask>", {Red, Red, Red, Black}},
        {R"(<Mask size="400" maskShape="circle">)" + veil + "</Mask>", {Red, Red, Black, Black}},
        {R"(<Mask size="400" maskShape="circle" cutsOut="true">)" + veil + "</Mask>", {Black, Black, Red, Red}},
        {R"(<CanvasGroup alpha="0.2"><Image size="400"/></CanvasGroup>)", {0x333333, 0x333333, 0x333333, Black}},
        {R"(<Image size="400" color="#00F" grey="true"/>)", {0x4A4A4A, 0x4A4A4A, 0x4A4A4A, Black}},
        {R"(<Canvas overridesSorting="true" sortingOrder="1"><Image size="400" color="#00F"/></Canvas>)" + veil,
         {Blue, Blue, Blue, Red}},
        {R"(<UIParticles as="ParticleSystem" burst="1" playOnEnable="true" speed="0" startSize="400"
                         startColor="#00F"/><Image size="100" offset="100 100" color="#F00"/>)",
         {Red, Blue, Black, Black}},
    };
    for (const auto& [pieces, colors] : cases) {
        EXPECT_EQ(ColorsOf(pieces, points), colors) << pieces;
    }
}

TEST(Image, ReportsAMissingSpriteOnce) {
    const Ref<Image> icon = Show(R"(<Icon sprite="icon_star"/>)")->GetComponentInChildren<Image>();
    icon->SetSpriteByName("icon_of_nothing");
    icon->SetSpriteByName("icon_of_nothing");
    EXPECT_FALSE(icon->GetSprite());
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("icon_of_nothing")));
}

TEST(Label, FollowsTheLanguageUntilItIsGivenAText) {
    Content::Provide("texts/test.json", R"({"$table": "TEST", "OPEN": {"en": "Open", "es": "Abierto"}})");
    const Ref<Label> label = Show(R"(<Text key="TEST:OPEN"/>)")->GetComponentInChildren<Label>();
    Localization::SwitchLanguage(LanguageCode::ES);
    EXPECT_EQ(label->Text(), "Abierto");

    label->SetText("12");
    Localization::SwitchLanguage(LanguageCode::EN);
    EXPECT_EQ(label->Text(), "12");
}

TEST(Label, MakesItsColumnGrowAndCostsNothingWhileItStaysTheSame) {
    const Ref<Node> column = Show(R"(<Column width="300" fit="Height"><Text text="Short"/></Column>)")->Find("Column");
    const Ref<Label> label = column->GetComponentInChildren<Label>();
    const float oneLine = column->GetComponent<RectTransform>()->Height();
    label->SetText("Long enough to take two lines");
    Engine::Current().Step();
    EXPECT_GE(column->GetComponent<RectTransform>()->Height(), 2 * oneLine);
    EXPECT_FALSE(label->IsClipped());

    const auto work = [] { return std::pair(TextBlock::ShapingCount(), Layout::RebuildCount()); };
    const auto before = work();
    label->SetText("Long enough to take two lines");
    Engine::Current().Step();
    EXPECT_FALSE(label->IsClipped());
    EXPECT_EQ(work(), before);
}

/// Stands for a game's menu that is made of the kit's pieces.
class TicketBooth : public Component {
public:
    static void Describe(Type<TicketBooth>& type);

    Ref<Label> title;
    Ref<Label> price;
    Ref<Button> close;
};

DESCRIBE(TicketBooth) {
    FIELDS(title, price, close);
}

/// The frames ask for the game's button, which the engine's tests do not have.
class MarketButton : public Component {};
REGISTER(MarketButton);

TEST(Kit, HandsItsInnerNodesToTheMenuAroundThem) {
    const Ref<TicketBooth> booth = Show(R"(
        <Popup as="TicketBooth" title="Tickets" titleField="title" closeField="close">
          <ListRow><PriceButton price="5" priceField="price"/></ListRow>
        </Popup>)")
                                       ->GetComponentInChildren<TicketBooth>();
    EXPECT_EQ(booth->title->Text(), "Tickets");
    EXPECT_EQ(booth->price->GetNode().Path(), "Canvas/Popup/Window/Body/ListRow/PriceButton/Face/Cost/Price");
    EXPECT_EQ(booth->close->GetNode().Name(), "BackButton");
}

TEST(Kit, ClipsNoTextOfItsSamplesOnAnyScreen) {
    for (const glm::ivec2 size : {glm::ivec2(540, 960), {1080, 2400}, {1536, 2048}}) {
        Screen::SetSize(size.x, size.y);
        const Ref<Node> canvas = Show("<SampleHud/><SampleSheet/><SamplePopup/><SampleScreen/>");
        for (const Ref<Label>& label : canvas->GetComponentsInChildren<Label>()) {
            EXPECT_FALSE(label->IsClipped()) << label->GetNode().Path();
        }
        DestroyNow(*canvas);
    }
}

} // namespace
} // namespace engine
