/*
 * Checks sprites all the way from their JSON description to painted pixels. Content::Provide puts
 * a description in place, Sprite::Load finds a sprite by name, and PaintSprite paints its recipe
 * at a given scale. Further tests cover how a sprite is sliced over a rectangle, how large a
 * picture is made for a drawing scale, and how pictures are packed into atlas pages.
 */
#include "engine/core/Content.h"
#include "engine/core/Log.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/sprites/SpritePainter.h"

namespace engine {
namespace {

using testing::AllOf;
using testing::HasSubstr;
using testing::ThrowsMessage;

// Packs the four channels with red in the highest byte, so that expectations read like the colours
// in the JSON with the alpha added: opaque #FF0000 is 0xFF0000FF.
uint32_t RgbaAt(const Pixmap& picture, int x, int y) {
    const uint8_t* pixel = picture.At(x, y);
    return pixel[0] << 24 | pixel[1] << 16 | pixel[2] << 8 | pixel[3];
}

TEST(Sprite, IsComposedFromATemplateAndItsParameters) {
    Content::Provide("sprites/test.json", R"({
        "$test_rim": "#0000FF",
        "_test_tile": {"size": 40, "$face": "#FFFFFF", "layers": [
            {"rect": [20, 20], "fill": "$face", "outline": [4, "$test_rim"]},
            {"ellipse": 8, "at": [5, -5], "blend": "Erase"}]},
        "test_red": {"like": "_test_tile", "$face": "#FF0000"},
        "test_alias": "test_red"})");
    // The alias leads to test_red, which takes its layers from _test_tile but replaces $face. At
    // scale 1 a unit is a pixel, so the centred 20 x 20 rect covers 10 to 30 on both axes.
    const Pixmap picture = PaintSprite(Sprite::Load("test_alias")->Recipe(), 1);
    EXPECT_EQ(RgbaAt(picture, 15, 25), 0xFF0000FFu);
    // Two pixels outside the rect lies the outline, in the colour that the file shares as
    // $test_rim.
    EXPECT_EQ(RgbaAt(picture, 8, 20), 0x0000FFFFu);
    // The erasing ellipse is centred at 20 + 5, 20 - 5. The red sample above is its mirror image,
    // so a flipped axis would fail both checks.
    EXPECT_EQ(RgbaAt(picture, 25, 15), 0u);
    EXPECT_EQ(RgbaAt(picture, 2, 20), 0u);
}

TEST(Sprite, NamesThePlaceOfAMistake) {
    Content::Provide("sprites/test.json", R"({
        "test_key": {"size": 8, "layers": [{"rect": 4, "colour": "#FFF"}]},
        "test_shade": {"size": 8, "layers": [{"rect": 4, "fill": "#FFF paler 1"}]},
        "test_circle": {"size": 8, "layers": [{"sprite": "test_circle"}]},
        "test_like": {"like": "test_like"},
        "test_parameter": {"size": "$nothing"},
        "test_empty": {"size": 8, "layers": [{"fill": "#FFF"}]}})");
    const std::pair<const char*, const char*> cases[] = {{"test_key", "colour"},         {"test_shade", "paler"},
                                                         {"test_circle", "itself"},      {"test_like", "like"},
                                                         {"test_parameter", "$nothing"}, {"test_empty", "exactly one"}};
    int line = 1;
    for (const auto& [name, complaint] : cases) {
        const std::string place = fmt::format("sprites/test.json:{}", ++line);
        EXPECT_THAT([name] { Sprite::Load(name); },
                    ThrowsMessage<ContentError>(AllOf(HasSubstr(place), HasSubstr(complaint))));
    }
    EXPECT_THROW(Sprite::Load("test_absent"), ContentError);
}

TEST(Sprite, KeepsItsCornersRoundWhereThereIsNoRoomForThem) {
    const Ref<Sprite> capsule = Sprite::Load("capsule");
    EXPECT_EQ(capsule->SlicedOver({0, 0, 600, 300}).positions[1], Vec2(64, 64));
    // Two corners of 64 do not fit into a height of 40, so they shrink to 20, half the height. The
    // width shrinks with it although there is room, or the corner would become an oval.
    EXPECT_EQ(capsule->SlicedOver({0, 0, 600, 40}).positions[1], Vec2(20, 20));
}

TEST(Sprite, IsPaintedAsFinelyAsItIsDrawn) {
    const Ref<Sprite> circle = Sprite::Load("circle");
    const Slices slices = circle->StretchedOver({0, 0, 128, 128});
    EXPECT_EQ(circle->PictureFor(slices, 0.5f).Width(), 64);
    // A scale of 3 needs 128 * 3 = 384 pixels and gets 512, which also serves a scale of 4, so
    // both share one picture.
    EXPECT_EQ(circle->PictureFor(slices, 3).Width(), 512);
    EXPECT_EQ(circle->PictureFor(slices, 3).Id(), circle->PictureFor(slices, 4).Id());
}

TEST(Sprite, EveryOneInTheContentCanBePainted) {
    for (const std::string& name : Sprite::AllNames()) {
        const SpriteRecipe& recipe = Sprite::Load(name)->Recipe();
        // The scale makes every sprite 16 pixels wide, whatever its own size.
        EXPECT_NO_THROW(PaintSprite(recipe, 16 / recipe.size.x)) << name;
    }
}

TEST(FlatAtlas, NeverLetsPicturesOverlapAndOpensPagesAsNeeded) {
    FlatAtlas atlas;
    for (int i = 0; i < 60; ++i) {
        // Widths run from 20 to 719 and heights from 10 to 509 in a fixed but mixed order, so each
        // run packs the same pictures.
        const int width = 20 + i * 97 % 700;
        const int height = 10 + i * 61 % 500;
        atlas.Place(Pixmap(width, height, std::vector<uint8_t>(width * height * Pixmap::Channels)));
    }
    const std::vector<AtlasUpload> placed = atlas.TakeUploads();
    EXPECT_GT(std::ranges::max(placed, {}, &AtlasUpload::page).page, 0);
    for (const AtlasUpload& a : placed) {
        EXPECT_LE(std::max(a.x + a.width, a.y + a.height), FlatAtlas::PagePixels);
        for (const AtlasUpload& b : placed) {
            // Touching edges count as apart, because a picture covers x up to but not including x
            // + width.
            const bool isApart =
                a.x >= b.x + b.width || b.x >= a.x + a.width || a.y >= b.y + b.height || b.y >= a.y + a.height;
            EXPECT_TRUE(&a == &b || a.page != b.page || isApart);
        }
    }
}

} // namespace
} // namespace engine
