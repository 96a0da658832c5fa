#include "game/park/ui/statistics/RideStatsWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/LegendaryRideBonusWidget.h"
#include "game/park/ui/ride/PremiumRideBonusWidget.h"
#include "game/park/ui/statistics/StandardRideStatsStatesWidget.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(RideStatsWidget) {
    FIELDS(_cardLayout);
}

REGISTER(RideStatsWidgetPool);

std::string RideStatsWidgetPool::GetSceneObjectType(const Ref<IRideStatsWidgetUIModel>& ride) const {
    return EnumName(ride->CardLayout());
}

DESCRIBE(RideStatsHeading) {
    FIELDS(_icon, _name, _level, _searchButton);
}

void RideStatsHeading::RefreshHeading(const IRideStatsWidgetUIModel& ride) const {
    _name->SetText(ride.Name());
    _level->SetText(ride.Level());
    _icon->SetSprite(ride.Icon());
}

void RideStatsHeading::RequestSearch(const IRideStatsWidgetUIModel& ride,
                                     const Ref<IRideStatsWidgetEventsListener>& listener) {
    if (!listener) {
        return;
    }
    const bool isLegendary = ride.CardLayout() == IRideStatsWidgetUIModel::eCardLayout::LEGENDARY;
    listener->OnSearchButtonClicked(isLegendary ? GENERATOR_TOKEN_NAVIGATION : GENERATOR_NAVIGATION, ride.TemplateId());
}

void RideStatsCommonWidget::InitializeInternal() {
    _searchButton->Initialize();
}

void RideStatsCommonWidget::DisposeInternal() {
    _searchButton->Dispose();
}

void RideStatsCommonWidget::SubscribeToEventsInternal() {
    _searchButton->onClick.Add({this, &RideStatsCommonWidget::OnSearchButtonClicked});
}

void RideStatsCommonWidget::UnSubscribeToEventsInternal() {
    _searchButton->onClick.Remove({this, &RideStatsCommonWidget::OnSearchButtonClicked});
}

// The premium card.

DESCRIBE(PremiumRideStatsWidget) {
    FIELDS(_bonusWidgetPool);
}

void PremiumRideStatsWidget::InitializeInternal() {
    RideStatsCommonWidget::InitializeInternal();
    _bonusWidgetPool->Initialize();
}

void PremiumRideStatsWidget::DisposeInternal() {
    RideStatsCommonWidget::DisposeInternal();
    _bonusWidgetPool->Dispose();
}

void PremiumRideStatsWidget::RefreshInternal() {
    RideStatsCommonWidget::RefreshInternal();
    _bonusWidgetPool->ShowWidgets(_model.Cast<IPremiumRideStatsWidgetUIModel>()->Bonuses());
}

// The legendary card.

DESCRIBE(LegendaryRideStatsWidget) {
    FIELDS(_globalBonusWidgetPool, _specificBonusWidgetPool);
}

void LegendaryRideStatsWidget::InitializeInternal() {
    RideStatsCommonWidget::InitializeInternal();
    _globalBonusWidgetPool->Initialize();
    _specificBonusWidgetPool->Initialize();
}

void LegendaryRideStatsWidget::DisposeInternal() {
    RideStatsCommonWidget::DisposeInternal();
    _globalBonusWidgetPool->Dispose();
    _specificBonusWidgetPool->Dispose();
}

void LegendaryRideStatsWidget::SetDataInternal(const Ref<IRideStatsWidgetUIModel>& model) {
    _areBonusesBound = false;
}

void LegendaryRideStatsWidget::RefreshInternal() {
    RideStatsCommonWidget::RefreshInternal();
    if (_areBonusesBound) {
        _globalBonusWidgetPool->RefreshWidgets();
        _specificBonusWidgetPool->RefreshWidgets();
        return;
    }
    const Ref<ILegendaryRideStatsWidgetUIModel> ride = _model.Cast<ILegendaryRideStatsWidgetUIModel>();
    _globalBonusWidgetPool->ShowWidgets(ride->GlobalBonuses());
    _specificBonusWidgetPool->ShowWidgets(ride->SpecificBonuses());
    _areBonusesBound = true;
}

// The standard card.

DESCRIBE(StandardRideStatsWidget) {
    FIELDS(_statesWidget);
}

void StandardRideStatsWidget::InitializeInternal() {
    _statesWidget->Initialize();
}

void StandardRideStatsWidget::DisposeInternal() {
    _statesWidget->Dispose();
}

void StandardRideStatsWidget::SubscribeToEventsInternal() {
    _statesWidget->SubscribeToEvents();
}

void StandardRideStatsWidget::UnSubscribeToEventsInternal() {
    _statesWidget->UnSubscribeToEvents();
}

void StandardRideStatsWidget::TickInternal(float deltaTime) {
    _statesWidget->Tick(deltaTime);
}

void StandardRideStatsWidget::SetDataInternal(const Ref<IRideStatsWidgetUIModel>& model) {
    _statesWidget->SetData(model.Cast<IStandardRideStatsWidgetUIModel>());
}

void StandardRideStatsWidget::SetListenerInternal(const Ref<IRideStatsWidgetEventsListener>& listener) {
    _statesWidget->SetListener(listener);
}

void StandardRideStatsWidget::RefreshInternal() {
    _statesWidget->Refresh();
}

} // namespace game
