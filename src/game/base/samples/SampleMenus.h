#pragma once

#include "game/base/frameworks/menus/BasicMenu.h"

namespace game {

class VideoAdSystem;

/// Shows one of the sample menus at a time.
class SampleMenuSwitch : public Component {
public:
    static void Describe(Type<SampleMenuSwitch>& type);

    void ShowNext();

protected:
    void OnStart() override { Show(); }

private:
    void Show();

    List<Ref<BasicMenu>> _menus;
    int _shown = 0;
};

/// The place for a game's notices. It has none of its own.
class UINotificationController : public Component {};

/// The place for a game's developer panel. It draws nothing of its own.
class GameTemplateMenu : public Component {};

namespace basic {

/// A sample of a main menu, with a rewarded video. The park's is `game::MainMenu`.
class MainMenu : public BasicMenu {
public:
    static void Describe(Type<MainMenu>& type);

    void OnVideoButtonClick();
    void OnSalesButtonClick() {}

private:
    Inject<VideoAdSystem> _videoAdSystem;
};

} // namespace basic

} // namespace game
