/*
 * Shows a premium ride on a sale tile, in two steps. Setting the data looks the ride up by the
 * record's id and fills in its texts and bonuses. The animation waits for OnContentsShown, since
 * only then can the tile count its neighbours in the pack.
 */
#include "game/features/offers/sales/ui/items/PremiumGeneratorItemWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/ui/BuffBonusViews.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PremiumGeneratorItemWidget) {
    INJECT(_marketSystem);
    OPTIONAL_FIELDS(_buffBonusViews, _descriptionLabel, _simulationContainer, _simulationAnimator);
}

void PremiumGeneratorItemWidget::Initialize() {
    if (_buffBonusViews) {
        _buffBonusViews->Initialize();
    }
}

void PremiumGeneratorItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // Null when the id's controller is not a premium one; by then the icon is set, and the texts
    // stay as they are.
    const auto ride = _marketSystem->FindController(_saleItemStaticModel->id).As<GeneratorControllerPremium>();
    if (!ride) {
        return;
    }
    ShowTexts({}, ride->UIModel()->Name());
    if (_descriptionLabel) {
        _descriptionLabel->SetText(ride->UIModel()->Description());
    }
    if (_buffBonusViews) {
        _buffBonusViews->SetData(ride->UIModel());
        _buffBonusViews->Refresh();
    }
}

void PremiumGeneratorItemWidget::OnContentsShown() {
    if (!_simulationAnimator) {
        return;
    }
    // The count includes this tile, so 1 means that it has no neighbours.
    const bool isAlone = GetNode().Parent()->GetComponentsInChildren<SaleItemWidget>().Count() == 1;
    _simulationContainer->SetActive(isAlone);
    if (isAlone) {
        const std::string& rideId = _saleItemStaticModel->id;
        // Clears triggers left pending by an earlier ride, so that only this one's fires.
        _simulationAnimator->ResetAllTriggers();
        _simulationAnimator->SetTrigger(rideId.empty() ? "idle" : ToLower(rideId));
    }
}

} // namespace game
