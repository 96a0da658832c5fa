#pragma once

#include "game/features/season_pass/ui/classic/SeasonPassMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IUISeasonPassBonusService;

/// Says whether the player has bought what improves the open tab, and leads to the offers.
class SeasonPassPurchasesWidget : public BaseWidget {
public:
    static void Describe(Type<SeasonPassPurchasesWidget>& type);

    void Refresh(SeasonPassMenu::Tab tab);

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IUISeasonPassBonusService> _seasonPassBonusService;

    Ref<MarketButton> _button;
    Ref<Node> _notPurchasedContent;
    Ref<Node> _x2Content;
    Ref<Node> _premiumContent;
};

} // namespace game
