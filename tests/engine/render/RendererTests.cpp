/*
 * Renders small scenes off screen and checks single pixels of the result. The fixture sets up two
 * glowing or plain models, a square screen and a camera that looks straight down on 20 by 20 units
 * over a blue background. SeenAt takes a new picture at each call, so a test can change the scene
 * and look again at the same place. The last test reads the renderer's statistics instead of its
 * pixels.
 */
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/render/Camera.h"
#include "engine/render/ImageEffect.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/render/cameras/Skybox.h"
#include "engine/render/gl/Gl.h"
#include "engine/render/models/Model.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "platform/window/OffscreenContext.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

constexpr Bitmap::Pixel Red{255, 0, 0, 255};
constexpr Bitmap::Pixel Blue{0, 0, 255, 255};

class Drawing : public testing::Test {
protected:
    void SetUp() override {
        Content::Provide("models/fixture.xml", R"(<Models>
            <Model name="cube"><Box size="2" color="#FF0000" glow="1"/></Model>
            <Model name="floor"><Flat size="40" color="#FFFFFF"/></Model></Models>)");
        Screen::SetSize(100, 100);
        _camera = Add(R"(<Camera position="0 50 0" rotation="90 0 0" orthographicSize="10" background="#0000FF"/>)")
                      ->GetComponent<Camera>();
        // The renderer needs a current graphics context, so it is held in an optional and built
        // after this call.
        platform::OffscreenContext::Require();
        _renderer.emplace();
    }

    static Ref<Node> Add(const std::string& xml) { return Instantiate(Assets::ParsePrefab(xml)); }

    Bitmap::Pixel SeenAt(Vec3 world) {
        Vec3 screen = _camera->WorldToScreenPoint(world);
        // Screen points count from the bottom and bitmap rows from the top, hence the flip. At 5
        // pixels a unit, (-5, 0, 5) is screen point (25, 75) and so row 24.
        return _renderer->TakePicture().At(ToInt(screen.x), Screen::Height() - 1 - ToInt(screen.y));
    }

    Ref<Camera> _camera;
    std::optional<Renderer> _renderer;
};

TEST_F(Drawing, AnImageEffectChangesItsCamerasWholePicture) {
    struct Filter : ImageEffect {
        Ref<Material> GetMaterial() const override { return material; }
        Ref<Material> material = New<Material>();
    };
    Add(R"(<Node model="cube" position="-5 0 5"/>)");
    const Ref<Filter> filter = _camera->GetNode().AddComponent<Filter>();
    EXPECT_EQ(SeenAt({-5, 0, 5}), Red);

    filter->material->grey = 1;
    filter->material->color = Color::Rgb(0x00FF00);
    // Grey takes about 0.299 of red and 0.114 of blue, so 255 becomes 76 and 29, and the green
    // tint keeps just that channel. The second point is bare background, which shows that the
    // effect covers the whole picture.
    EXPECT_EQ(SeenAt({-5, 0, 5}), (Bitmap::Pixel{0, 76, 0, 255}));
    EXPECT_EQ(SeenAt({5, 0, -5}), (Bitmap::Pixel{0, 29, 0, 255}));
}

TEST_F(Drawing, ASkyKeepsItsSizeInAWideViewAndIsRepeatedToBothSides) {
    Content::Provide("sprites/fixture.json", R"({"red_and_blue": {"size": [10, 20], "layers": [
        {"rect": [10, 20], "fill": "#FF0000"}, {"rect": [5, 20], "at": [2.5, 0], "fill": "#0000FF"}]}})");
    const Ref<SkyboxMaterial> sky = New<SkyboxMaterial>();
    sky->sprite = Sprite::Load("red_and_blue");
    Skybox::SetCurrentMaterial(sky);
    _camera->GetNode().AddComponent<Skybox>();
    Screen::SetSize(250, 100);

    const Bitmap picture = _renderer->TakePicture();
    for (int copy = 0; copy < 5; ++copy) {
        // The sprite is half as wide as high, so at a height of 100 it is 50 wide and fits five
        // times into 250. Pixels 12 and 37 are the middles of its red and blue halves.
        EXPECT_EQ(picture.At(50 * copy + 12, 50), Red) << copy;
        EXPECT_EQ(picture.At(50 * copy + 37, 50), Blue) << copy;
    }
}

TEST_F(Drawing, BatchedSceneryFollowsEveryChange) {
    Ref<Node> cube = Add(R"(<Node model="cube" position="-5 0 5"/>)");
    EXPECT_EQ(SeenAt({-5, 0, 5}), Red);

    // The picture above has already drawn the cube at its old place, so a batch kept from then
    // would still show it there.
    cube->SetPosition({5, 0, -5});
    EXPECT_EQ(SeenAt({-5, 0, 5}), Blue);
    EXPECT_EQ(SeenAt({5, 0, -5}), Red);

    Ref<Material> grey = New<Material>();
    grey->SetFloat("grey", 1);
    cube->GetComponent<Model>()->SetMaterial(grey);
    EXPECT_EQ(SeenAt({5, 0, -5}).r, SeenAt({5, 0, -5}).g);

    cube->SetActive(false);
    EXPECT_EQ(SeenAt({5, 0, -5}), Blue);
}

TEST_F(Drawing, StillAndMovingThingsThrowShadows) {
    Add(R"(<Node model="floor"/>)");
    Ref<Node> cube = Add(R"(<Node model="cube" position="0 4 0"/>)");
    // Lies outside the cube's own outline as seen from above, so a dark pixel here is shadow on
    // the floor and not the cube.
    const Vec3 shadow(-2.3f, 0, 3.3f);
    const Vec3 step(6, 0, 0);
    EXPECT_LT(SeenAt(shadow).r, 200);
    EXPECT_GT(SeenAt(shadow + step).r, 245);

    cube->SetPosition(cube->Position() + step);
    // The shadow must have left its old place and moved by the same step as the cube.
    EXPECT_GT(SeenAt(shadow).r, 245);
    EXPECT_LT(SeenAt(shadow + step).r, 200);
}

TEST_F(Drawing, ACameraDrawsItsLayersIntoItsTexture) {
    Add(R"(<Node model="cube" layer="Figures"/>)");
    _camera->SetLayers(LayerMask::Of("Default"));
    Ref<Camera> figures = Add(R"(<Camera position="0 1 -9" orthographic="false" layers="Figures"
                                         targetTexture="{'width': 32, 'height': 16}"/>)")
                              ->GetComponent<Camera>();

    // The cube's layer is left out of the main camera, and the second camera draws into its own
    // texture, so the screen shows just the background.
    EXPECT_EQ(SeenAt({0, 0, 0}), Blue);
    ASSERT_NE(figures->TargetTexture()->Colors(), nullptr);
    EXPECT_EQ(figures->TargetTexture()->Colors()->Width(), 32);

    // Without a texture the second camera draws to the screen, where its view of the cube now
    // covers the middle.
    figures->SetTargetTexture(nullptr);
    EXPECT_EQ(SeenAt({0, 0, 0}), Red);
}

TEST_F(Drawing, DrawCallsDoNotGrowWithTheCrowdAndWhatIsOutOfViewIsFree) {
    // Adds to the visitors already there, so the second call draws 360 of them. They cycle through
    // three models whatever the count, which is why the number of draw calls can stay the same.
    auto statsWithMore = [&](int count, float x) {
        for (int i = 0; i < count; ++i) {
            Add(fmt::format(R"(<Node model="visitor_{}" position="{} 0 0"/>)", 1 + i % 3, x));
        }
        _renderer->DrawFrame();
        return _renderer->Stats();
    };
    RenderStats few = statsWithMore(60, 0);
    RenderStats many = statsWithMore(300, 0);

    EXPECT_EQ(many.drawCalls, few.drawCalls);
    EXPECT_GT(many.triangles, few.triangles);
    // The view ends at x 10, so visitors at 500 must add no triangles.
    EXPECT_EQ(statsWithMore(60, 500).triangles, many.triangles);
}

} // namespace
