/*
 * Adds a token's icon and colours to the general token progress bar. The model looks both up by
 * the id of the token entity's static model. The widget applies them when it gets data, while
 * refreshing only updates progress and the maxed look.
 */
#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/SelectableTokenColorUISettings.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(LegendaryRideProgressBarWidgetModel) {
    INJECT(_tokenColorUISettings, _questRotatingEventUIService);
}

Ref<Sprite> LegendaryRideProgressBarWidgetModel::RideIcon() const {
    return _questRotatingEventUIService->GetEventTokenSprite(_tokenEntity->Model()->StaticModel()->Id());
}

Ref<SelectableTokenColorSettings> LegendaryRideProgressBarWidgetModel::ColorSettings() const {
    return _tokenColorUISettings->GetSelectableTokenColorSettings(_tokenEntity->Model()->StaticModel()->Id());
}

DESCRIBE(LegendaryRideProgressBarWidget) {
    FIELDS(_background, _rideIcon);
    PARTS(_parallaxEffect);
}

void LegendaryRideProgressBarWidget::SetDataInternal(const Ref<IProgressBarLabelModel>& model) {
    // The bar's data arrives as a general label model, but it must also implement the ride
    // interface, since the result of the cast is used at once.
    _rideProgressBarModel = model.Cast<ILegendaryRideProgressBarWidgetModel>();
    _rideIcon->SetSprite(_rideProgressBarModel->RideIcon());
    // Colours are optional: without settings, the background and stripes keep the colours they
    // already have.
    if (const Ref<SelectableTokenColorSettings> colors = _rideProgressBarModel->ColorSettings()) {
        _background->SetColor(colors->progressBarBackgroundColor);
        _parallaxEffect->ChangeColor(colors->progressBarStripesColor);
    }
}

void LegendaryRideProgressBarWidget::RefreshInternal() {
    RefreshFromModel();
    // Needs a TokensProgressBarUIModel to ask whether the bar is maxed.
    // LegendaryRideProgressBarWidgetModel derives from that and from the ride interface, so it
    // meets both casts in this class.
    SetAsMaxed(_model.Cast<TokensProgressBarUIModel>()->IsMaxed());
}

} // namespace game
