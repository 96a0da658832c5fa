/*
 * Fills the cards of the statistics. The pool picks a card by the name of the ride's layout, and
 * the card then draws itself from the model. The premium and legendary cards share the heading and
 * the search button and add pools of bonuses. The standard card passes its data, listener and
 * refresh on to a widget with states.
 */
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
    // This must equal the SceneObjectType() of the wanted card, which is made from the same enum:
    // a PREMIUM ride looks for "PREMIUM".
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
    // The navigation type tells the listener which kind of ride the id belongs to. The id sent is
    // the template's, not the one from Id().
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
    Listen(_searchButton->onClick, {this, &RideStatsCommonWidget::OnSearchButtonClicked});
}

// The premium card.

DESCRIBE(PremiumRideStatsWidget) {
    PARTS(_bonusWidgetPool);
}

void PremiumRideStatsWidget::RefreshInternal() {
    RideStatsCommonWidget::RefreshInternal();
    // The bonuses are read anew at each refresh, unlike those of the legendary card.
    _bonusWidgetPool->ShowWidgets(_model.Cast<IPremiumRideStatsWidgetUIModel>()->Bonuses());
}

// The legendary card.

DESCRIBE(LegendaryRideStatsWidget) {
    PARTS(_globalBonusWidgetPool, _specificBonusWidgetPool);
}

void LegendaryRideStatsWidget::SetDataInternal(const Ref<IRideStatsWidgetUIModel>& model) {
    // The card may be given another ride. Without this reset the next refresh would keep the rows
    // of the previous one.
    _areBonusesBound = false;
}

void LegendaryRideStatsWidget::RefreshInternal() {
    RideStatsCommonWidget::RefreshInternal();
    // Only the first refresh after new data asks the model for bonuses. Later ones redraw the
    // existing rows, so a changed list shows only once the data is set again.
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
    PARTS(_statesWidget);
}

void StandardRideStatsWidget::SetDataInternal(const Ref<IRideStatsWidgetUIModel>& model) {
    // The states widget works with the standard interface, so the general model is cast here, and
    // later refreshes need only reach that widget.
    _statesWidget->SetData(model.Cast<IStandardRideStatsWidgetUIModel>());
}

void StandardRideStatsWidget::SetListenerInternal(const Ref<IRideStatsWidgetEventsListener>& listener) {
    _statesWidget->SetListener(listener);
}

void StandardRideStatsWidget::RefreshInternal() {
    _statesWidget->Refresh();
}

} // namespace game
