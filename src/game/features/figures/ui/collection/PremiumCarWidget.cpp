/*
 * Replaces the bonus text and some colours of a figure's widget with those of premium cars. Each
 * override calls its parent first, so that its own values are the last to be set.
 */
#include "game/features/figures/ui/collection/PremiumCarWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/figures/PremiumResearchSystem.h"

namespace game {

REGISTER(PremiumCarWidget);

void PremiumCarWidget::RefreshData() {
    EpicResearchWidget::RefreshData();
    _bonusLabel->SetText(ToText(_premiumResearchSystem->FindController(_staticModel->id)->GetBonusInLevel(Level())));
    // Overrides the base class's choice between a locked and an unlocked circle.
    _levelCircle->SetColor(_colorLibrary->GetAssociatedColor("premiumCarsUnlockedLevelBackground"));
}

void PremiumCarWidget::SetColorsAsPurchased() {
    EpicResearchWidget::SetColorsAsPurchased();
    _bonusLabel->SetColor(_colorLibrary->GetAssociatedColor("premiumCarsUnlockedPassengersLabel"));
}

} // namespace game
