#include "game/features/legendary_rides/ui/LegendaryRideEventWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

Ref<IProgressBarLabelModel> LegendaryRideEventWidgetUIModel::ProgressBarModel() const {
    return _diContainer->Create<LegendaryRideProgressBarWidgetModel>(TokenEntity());
}

DESCRIBE(LegendaryRideEventWidget) {
    FIELDS(_rideNameLabel, _rideLevelLabel, _unlockedContent, _lockedContent);
    PARTS(_progressBarWidget, _rideInfoButton);
}

void LegendaryRideEventWidget::SubscribeToEventsInternal() {
    Listen(_rideInfoButton->onClick, {this, [this] { _listener->OnRideInfoButtonClicked(_model->RideId()); }});
}

void LegendaryRideEventWidget::SetDataInternal(const Ref<ILegendaryRideEventWidgetUIModel>& model) {
    _progressBarWidget->SetData(model->ProgressBarModel());
    _rideNameLabel->SetText(model->RideName());
}

void LegendaryRideEventWidget::RefreshInternal() {
    _unlockedContent->SetActive(_model->Level() > 0);
    _lockedContent->SetActive(_model->Level() < 1);
    _rideLevelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));
    _progressBarWidget->Refresh();
}

} // namespace game
