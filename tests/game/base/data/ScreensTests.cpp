/*
 * Opens the two loading screen prefabs against a kernel that is bound but idle, and checks what
 * they display and how they come and go. The fixture binds the kernel first, because Open builds a
 * screen out of the same global container. The tests then change the shared park model and advance
 * the engine by hand, so labels and sliders are read after a frame has run.
 */
#include "engine/scene/Assets.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "support/ConnectedClient.h"

#include <gmock/gmock.h>

namespace game {
namespace {

/// The two screens with a kernel that is not running.
class LoadingScreens : public testing::Test {
protected:
    LoadingScreens() {
        const auto kernel = New<Kernel>();
        kernel->settings = New<KernelSettings>();
        // The fixture keeps the very model that the kernel's settings list, so a test moves the
        // bar by writing to _park.
        kernel->settings->scenes.Add(_park)->id = 1;
        Container::App().BindInstance(kernel);
    }

    static Ref<LoadingScreen> Open(const std::string& prefab) {
        return Instantiate(Assets::Load<LoadingScreen>(prefab), nullptr, Container::App());
    }

    support::ConnectedClient _client;
    Ref<SceneModel> _park = New<SceneModel>();
};

TEST_F(LoadingScreens, TheSplashShowsTheVersionTheUserAndTheParksProgress) {
    const Ref<LoadingScreen> splash = Open("Splash");
    _client.Get<IGameStaticModel>()->SetLocalUserId("user-5");
    _park->loadProgress = 0.5f;
    Engine::Current().Step();

    const auto texts =
        splash->GetNode().GetComponentsInChildren<Label>().Select([](const auto& label) { return label->Text(); });
    EXPECT_THAT(texts, testing::IsSupersetOf({"v0.1", "user-5"}));
    EXPECT_EQ(splash->GetNode().GetComponentInChildren<Slider>()->Value(), 0.5f);

    // As the kernel does when the park has been entered, while the splash still fades.
    _park->loadProgress = 0;
    // The progress falls from 0.5 to 0 here, yet the bar must stay at 0.5.
    Engine::Current().Step();
    EXPECT_EQ(splash->GetNode().GetComponentInChildren<Slider>()->Value(), 0.5f);
}

TEST_F(LoadingScreens, EachAppearsAndDisappears) {
    for (const char* prefab : {"Splash", "LoadingScreen"}) {
        const Ref<LoadingScreen> screen = Open(prefab);
        screen->Show();
        Engine::Current().Run(0.5);
        EXPECT_TRUE(screen->GetNode().IsActiveSelf()) << prefab;
        screen->Hide();
        Engine::Current().Run(1.2);
        EXPECT_FALSE(screen->GetNode().IsActiveSelf()) << prefab;
    }
}

} // namespace
} // namespace game
