#pragma once

#include "game/ui/core/menus/MarketMenu.h"

namespace game::ui {

/// The HUD, which lies under all menus.
class MainMenu : public MarketMenu {
public:
    void SetupNoAdsOffer();
    void HideVipRewardWidget();
    void RefreshRotatingEventProgress();
    void RefreshTravelButton();
    void RefreshPiggyBankButton();
    void RefreshArcadeAccessWidget();
    void RefreshQuestsBoard();
    void RefreshProfitsWorldViewWidget();

    // Where rewards land.
    Node& GachaponTicketsTarget() const;
    Node& PiggyBankTarget() const;
    Node& ArcadeTicketsTarget() const;
    Node& QuestsBoardTarget() const;
};

} // namespace game::ui
