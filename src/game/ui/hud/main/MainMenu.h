#pragma once

#include "game/ui/core/menus/MarketMenu.h"

namespace game::ui {

/// The HUD, which lies under all menus.
class MainMenu : public MarketMenu {
public:
    void SetOneShotPopup(bool canShow);
    void SetCanShowFinishIslandReward(bool canShow);
    void SetCanShowQuestPopup(bool canShow);
    bool TryShowFinishIslandRewardMenu();
    void RefreshClientSales();
    void SetupNoAdsOffer();
    void ShowVipRewardWidget();
    void HideVipRewardWidget();
    void RefreshRotatingEventProgress();
    void RefreshTravelButton();
    void RefreshPrestigeButton();
    void RefreshPiggyBankButton();
    void RefreshArcadeAccessWidget();
    void RefreshQuestsBoard();
    void RefreshQuestWidget(const std::string& questId);
    void RefreshProfitsWorldViewWidget();

    // Where rewards land.
    Node& GachaponTicketsTarget() const;
    Node& PiggyBankTarget() const;
    Node& ArcadeTicketsTarget() const;
    Node& QuestsBoardTarget() const;

    /// Empty while the board has no card in progress for the quest.
    Ref<Node> GetQuestProgressPosition(const std::string& questId) const;

    /// Empty while the board has no card for the quest.
    Ref<Node> GetQuestWidgetPosition(const std::string& questId) const;
};

} // namespace game::ui
