/*
 * Puts the prestige figures on the HUD button and opens the stellar prestige menu on a click. The
 * model turns the prestige service's numbers into text on each call, so a redraw is enough to
 * bring the button up to date.
 */
#include "game/features/prestige/ui/StellarPrestigeButtonWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(StellarPrestigeButtonWidgetUIModel) {
    INJECT(_prestigeService);
}

DESCRIBE(StellarPrestigeButtonWidget) {
    INJECT(_uiSystem, _diContainer);
    FIELDS(_amount, _totalAmount, _multiplier, _progressBar);
    PARTS(_button, _parallaxEffect);
}

std::string StellarPrestigeButtonWidgetUIModel::Multiplier() const {
    // The service gives a factor, of which only the part above 1 is a gain: 1.25 leaves 0.25,
    // shown as 25 percent.
    return "+" + ToPercentage(_prestigeService->GetPrestigeMultiplier() - 1);
}

std::string StellarPrestigeButtonWidgetUIModel::TotalAmount() const {
    return NumberUtils::ToReadableValue(_prestigeService->GetCurrentPrestigePoints());
}

std::string StellarPrestigeButtonWidgetUIModel::Amount() const {
    // These are the points that the money accumulated so far would bring, as opposed to the points
    // already held above.
    return NumberUtils::ToReadableValue(_prestigeService->GetPrestigePointsForCurrentMoneyAccumulated());
}

float StellarPrestigeButtonWidgetUIModel::Progress() const {
    return _prestigeService->GetCurrentPrestigePointProgress();
}

void StellarPrestigeButtonWidget::SetDataAuto() {
    // The model is made once and kept, since it holds no figures that could go stale. It must
    // exist before the redraw, which reads it without a check.
    if (!_model) {
        SetData(_diContainer->Create<StellarPrestigeButtonWidgetUIModel>());
    }
    Refresh();
}

GalvoraButton& StellarPrestigeButtonWidget::AccessButton() const {
    return *_button;
}

void StellarPrestigeButtonWidget::OnAccessButtonClicked() {
    _uiSystem->ShowStellarPrestigeMenu();
}

void StellarPrestigeButtonWidget::RefreshInternal() {
    _multiplier->SetText(_model->Multiplier());
    _totalAmount->SetText(_model->TotalAmount());
    _amount->SetText(_model->Amount());
    _progressBar->SetValue(_model->Progress());
}

} // namespace game
