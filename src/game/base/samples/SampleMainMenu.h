#pragma once

#include "game/base/frameworks/menus/BasicMenu.h"

namespace game {
class VideoAdSystem;
} // namespace game

namespace game::basic {

/// A sample of a main menu, with a rewarded video. The park's is `game::MainMenu`.
class MainMenu : public BasicMenu {
public:
    static void Describe(Type<MainMenu>& type);

    void OnVideoButtonClick();
    void OnSalesButtonClick() {}

private:
    Inject<VideoAdSystem> _videoAdSystem;
};

} // namespace game::basic
