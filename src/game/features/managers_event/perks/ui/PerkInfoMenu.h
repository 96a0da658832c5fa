#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class IPerkInfoMenuService;
class PerkCardWidget;

/// One card of the deck, from close up.
class PerkInfoMenu : public MarketMenu {
public:
    static void Describe(Type<PerkInfoMenu>& type);

    void SetData(const std::string& perkId);

private:
    Inject<IPerkInfoMenuService> _menuService;
    Ref<PerkCardWidget> _cardWidget;
};

} // namespace game
