/*
 * Shows the ride of an event with its name, level and token progress. The model finds the ride's
 * token entity by id once its services are injected, and builds the progress bar's model on that
 * same entity. The widget sets name and bar when it gets data, and updates level, lock and
 * progress on refresh.
 */
#include "game/features/legendary_rides/ui/LegendaryRideEventWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(LegendaryRideEventWidgetUIModel) {
    INJECT(_rotatingEventUIService, _tokenEntitySystem, _diContainer);
}

void LegendaryRideEventWidgetUIModel::OnInject() {
    // Needs the injected token system, so it cannot be done in the constructor. The controller
    // must be set before the next line, which passes it to the bar's model.
    _tokenEntityController = _tokenEntitySystem->Get(_rideId);
    _progressBarModel = _diContainer->Create<LegendaryRideProgressBarWidgetModel>(_tokenEntityController);
}

std::string LegendaryRideEventWidgetUIModel::RideName() const {
    return _rotatingEventUIService->GetRideName(_rideId);
}

int LegendaryRideEventWidgetUIModel::RideLevel() const {
    return _tokenEntityController->Model()->Level();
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
    // Set with the data only; a refresh does not touch the name.
    _rideNameLabel->SetText(model->RideName());
}

void LegendaryRideEventWidget::RefreshInternal() {
    // Levels are whole numbers, so this test and the next are opposites: level 0 shows the locked
    // content, level 1 the unlocked, never both.
    _unlockedContent->SetActive(_model->RideLevel() > 0);
    _lockedContent->SetActive(_model->RideLevel() < 1);
    _rideLevelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->RideLevel()));
    _progressBarWidget->Refresh();
}

} // namespace game
