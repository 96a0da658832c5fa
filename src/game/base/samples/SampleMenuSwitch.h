#pragma once

#include "game/base/frameworks/menus/BasicMenu.h"

namespace game {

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

} // namespace game
