#pragma once

#include "game/features/managers_event/perks/ui/PerkCardWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class IPerksCollectionMenuService;

/// The deck: a card for each perk that the player holds.
class PerksCollectionMenu : public MarketMenu, public IPerkCardWidgetEventsListener {
public:
    static void Describe(Type<PerksCollectionMenu>& type);

    void OnPerkSelected(const std::string& perkId) override;

protected:
    void InitializeInternal() override;
    void PreShow() override;

private:
    Inject<IPerksCollectionMenuService> _menuService;
    Ref<PerkCardWidgetsPool> _cardsPool;
    Ref<Node> _emptyTab;
    Ref<Node> _footerTab;
};

} // namespace game
