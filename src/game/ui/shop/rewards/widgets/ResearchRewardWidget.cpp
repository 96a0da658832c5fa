/*
 * Adds a collection button to a reward widget, which leads to the vehicles page of the parking
 * menu. Whether the button is visible depends on which of the two setters ran last: a queue reward
 * hides it, a unique reward shows it for a premium car. A click hides the menus, starts navigation
 * to the parking and hands over ShowVehicles as the callback that picks the page.
 */
#include "game/ui/shop/rewards/widgets/ResearchRewardWidget.h"

#include "engine/ui/controls/Button.h"
#include "game/park/generators/research/PremiumResearchStaticModel.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/facilities/parking/ParkingMenu.h"
#include "game/ui/hud/navigation/UINavigationSystem.h"

namespace game::ui {

DESCRIBE(ResearchRewardWidget) {
    INJECT(_uiNavigationSystem, _uiSystem);
    FIELDS(_collectionButton);
}

void ResearchRewardWidget::SubscribeToEventsInternal() {
    RewardWidget::SubscribeToEventsInternal();
    _collectionButton->onClick.Add({this, &ResearchRewardWidget::OnCollectionButtonClicked});
}

void ResearchRewardWidget::UnSubscribeToEventsInternal() {
    RewardWidget::UnSubscribeToEventsInternal();
    _collectionButton->onClick.Remove({this, &ResearchRewardWidget::OnCollectionButtonClicked});
}

void ResearchRewardWidget::SetAsQueueReward() {
    _collectionButton->GetNode().SetActive(false);
}

void ResearchRewardWidget::SetAsUniqueReward() {
    // Needs _model to be set already and to be an IResearchRewardUIModel, because the result of
    // the cast is used at once.
    const bool isCar = _model.Cast<IResearchRewardUIModel>()->ResearchType() == eResearchType::PREMIUM_CAR;
    _collectionButton->GetNode().SetActive(isCar);
}

void ResearchRewardWidget::OnCollectionButtonClicked() {
    _uiSystem->HideAllMenus();
    _uiNavigationSystem->NavigateToQuestObjective("PARKING", "", {this, &ResearchRewardWidget::ShowVehicles});
}

void ResearchRewardWidget::ShowVehicles() {
    // When no ParkingMenu is found, the callback ends without doing anything.
    if (const Ref<ParkingMenu> menu = _uiSystem->FindMenu<ParkingMenu>()) {
        menu->SelectSubmenu(ParkingMenu::eSubmenu::VEHICLES);
    }
}

} // namespace game::ui
