/*
 * Adds a button to the basic reward, offered only for a premium car that is shown alone. A click
 * closes the menus and starts the navigation to the parking, with a callback that opens the
 * submenu of vehicles.
 */
#include "game/features/rewards/ui/widgets/ResearchRewardWidget.h"

#include "engine/ui/controls/Button.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/ui/parking/ParkingMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(ResearchRewardWidget) {
    INJECT(_uiNavigationSystem, _uiSystem);
    FIELDS(_collectionButton);
}

void ResearchRewardWidget::SubscribeToEventsInternal() {
    RewardWidget::SubscribeToEventsInternal();
    Listen(_collectionButton->onClick, {this, &ResearchRewardWidget::OnCollectionButtonClicked});
}

void ResearchRewardWidget::SetAsQueueReward() {
    _collectionButton->GetNode().SetActive(false);
}

// Sets the button both ways, as an earlier reward may have left it hidden or shown.
void ResearchRewardWidget::SetAsUniqueReward() {
    const bool isCar = _model.Cast<IResearchRewardUIModel>()->ResearchType() == eResearchType::PREMIUM_CAR;
    _collectionButton->GetNode().SetActive(isCar);
}

void ResearchRewardWidget::OnCollectionButtonClicked() {
    _uiSystem->HideAllMenus();
    _uiNavigationSystem->NavigateToQuestObjective("PARKING", "", {this, &ResearchRewardWidget::ShowVehicles});
}

void ResearchRewardWidget::ShowVehicles() {
    // When no ParkingMenu is found, no submenu is chosen.
    if (const Ref<ParkingMenu> menu = _uiSystem->FindMenu<ParkingMenu>()) {
        menu->SelectSubmenu(ParkingMenu::eSubmenu::VEHICLES);
    }
}

} // namespace game
