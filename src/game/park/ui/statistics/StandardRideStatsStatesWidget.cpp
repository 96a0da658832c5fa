/*
 * Shows a standard ride's card in one of two states, default or under construction. The outer
 * widget picks the state from the model on each refresh, plays the change and hands the listener
 * down to the state widgets. The base state fills in the heading, income, tickets and tags, and
 * owns the search button's life cycle. The construction state adds a progress bar, which it
 * refreshes on every tick as well.
 */
#include "game/park/ui/statistics/StandardRideStatsStatesWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

REGISTER(StandardRideStatsStateAnimationData);

DESCRIBE(StandardRideStatsStatesWidget) {
    FIELDS(_stateAnimationData);
}

void StandardRideStatsStatesWidget::SetListenerInternal(const Ref<IRideStatsWidgetEventsListener>& listener) {
    // Inactive nodes are included because a state that is switched off at this moment would
    // otherwise miss the listener, and its search button would have nobody to report to once the
    // state is shown.
    for (const auto& state : GetNode().GetComponentsInChildren<StandardRideStatsBaseState>(Inactive::Include)) {
        state->SetListener(listener);
    }
}

void StandardRideStatsStatesWidget::RefreshInternal() {
    using eState = IStandardRideStatsWidgetUIModel::eState;
    // The state is derived again on every refresh, so a card leaves the construction state at the
    // first refresh after the model stops reporting construction.
    SetState(_model->IsConstructionInProgress() ? eState::CONSTRUCTION_IN_PROGRESS : eState::DEFAULT);
}

void StandardRideStatsStatesWidget::OnStateChanged() {
    // The current state is dereferenced and so must already be set here, while the previous one is
    // passed on as it is.
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

DESCRIBE(StandardRideStatsBaseState) {
    FIELDS(_incomeBonifiedLabel, _incomeNotBonifiedLabel, _ticketsLabel, _bestTag, _lessTag, _incomeValueBonified,
           _incomeValueNotBonified);
}

void StandardRideStatsBaseState::InitializeInternal() {
    _searchButton->Initialize();
}

void StandardRideStatsBaseState::DisposeInternal() {
    _searchButton->Dispose();
}

void StandardRideStatsBaseState::SubscribeToEventsInternal() {
    Listen(_searchButton->onClick, {this, &StandardRideStatsBaseState::OnSearchButtonClicked});
}

void StandardRideStatsBaseState::Refresh() {
    RefreshHeading(*_model);

    const std::string income = ToShortUnitWithUnits(_model->IncomeValue());
    const bool isBonified = _model->IsBonified();
    // Both labels receive the same text, and the two nodes toggled below decide which one is seen.
    // Exactly one of those nodes is active after a refresh, because they get opposite values.
    _incomeBonifiedLabel->SetText(income);
    _incomeNotBonifiedLabel->SetText(income);
    _incomeValueBonified->SetActive(isBonified);
    _incomeValueNotBonified->SetActive(!isBonified);

    _ticketsLabel->SetText(_model->Tickets());
    // The two tags are set independently, so nothing here stops both from showing if the model
    // answers yes to both.
    _bestTag->SetActive(_model->IsBest());
    _lessTag->SetActive(_model->IsLessProfitable());
}

REGISTER(StandardRideStatsDefaultState);

DESCRIBE(StandardRideStatsConstructionInProgressState) {
    PARTS(_barPattern);
    PARTS(_progressBarWidget);
}

void StandardRideStatsConstructionInProgressState::Refresh() {
    StandardRideStatsBaseState::Refresh();
    RefreshProgressBar();
}

void StandardRideStatsConstructionInProgressState::TickInternal(float deltaTime) {
    // Only the bar is updated per tick. Income, tickets and tags wait for the next full Refresh.
    RefreshProgressBar();
}

void StandardRideStatsConstructionInProgressState::RefreshProgressBar() {
    // The bar's model is asked for again each time, and must be set before the bar is refreshed so
    // that the bar draws from the current one.
    _progressBarWidget->SetData(_model->ConstructionProgressBarModel());
    _progressBarWidget->Refresh();
}

} // namespace game
