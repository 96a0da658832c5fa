/*
 * Registers the main menu and lets others call it, though its refreshes change nothing and the
 * flags it is handed are not stored. Methods that return a node by reference give the menu's own
 * node, while those that return a Ref give null. The service bound beside it answers false to each
 * question of what to show.
 */
#include "game/ui/hud/main/MainMenu.h"

#include "game/ui/core/installers/UIServices.h"
#include "game/ui/hud/IMainMenuUIService.h"

namespace game::ui {

namespace {

class PendingMainMenuUIService : public IMainMenuUIService {
public:
    bool ShouldShowDiscoveryPoints() const override { return false; }
    bool ShouldShowPrestigeCoins() const override { return false; }
    bool ShouldShowArcadeCenter() const override { return false; }
};

} // namespace

BIND_UI_SERVICE(IMainMenuUIService, PendingMainMenuUIService);
REGISTER(MainMenu);

void MainMenu::SetOneShotPopup(bool canShow) {}
void MainMenu::SetCanShowFinishIslandReward(bool canShow) {}
void MainMenu::SetCanShowQuestPopup(bool canShow) {}
// False tells the caller that no menu was opened, so there is none to wait for.
bool MainMenu::TryShowFinishIslandRewardMenu() {
    return false;
}
void MainMenu::RefreshClientSales() {}
void MainMenu::SetupNoAdsOffer() {}
void MainMenu::HideVipRewardWidget() {}
void MainMenu::RefreshRotatingEventProgress() {}
void MainMenu::RefreshTravelButton() {}

void MainMenu::RefreshPrestigeButton() {}

// Null whatever the quest, so callers must check it before they use the position.
Ref<Node> MainMenu::GetQuestWidgetPosition(const std::string& questId) const {
    return nullptr;
}
void MainMenu::RefreshPiggyBankButton() {}
void MainMenu::RefreshArcadeAccessWidget() {}
void MainMenu::RefreshQuestsBoard() {}
void MainMenu::RefreshProfitsWorldViewWidget() {}
// A reference cannot be null, so the menu's own node is the target. The three targets below give
// that same node.
Node& MainMenu::GachaponTicketsTarget() const {
    return GetNode();
}
Node& MainMenu::PiggyBankTarget() const {
    return GetNode();
}
Node& MainMenu::ArcadeTicketsTarget() const {
    return GetNode();
}
Node& MainMenu::QuestsBoardTarget() const {
    return GetNode();
}

void MainMenu::RefreshQuestWidget(const std::string& questId) {}

Ref<Node> MainMenu::GetQuestProgressPosition(const std::string& questId) const {
    return nullptr;
}

void MainMenu::ShowVipRewardWidget() {}

} // namespace game::ui
