#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class PermanentResearchesMenuController;

/// The list of the upgrades of the whole park that gems buy.
class PermanentResearchesMenu : public MarketMenu {
public:
    static void Describe(Type<PermanentResearchesMenu>& type);

protected:
    void PreShow() override;

private:
    Ref<PermanentResearchesMenuController> _controller;
    Ref<ScrollRect> _list;
};

} // namespace game
