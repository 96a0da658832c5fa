#include "game/features/prizes/ui/TierPrizesWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

REGISTER(PrizeSeparator);
REGISTER(PrizeSeparatorPool);

DESCRIBE(PrizeGoalWidgetPool) {
    FIELDS(_showPrizeSeparator);
    OPTIONAL_PARTS(_prizeSeparatorPool);
}

DESCRIBE(TierPrizesWidget) {
    PARTS(_prizeWidgetPool);
}

void PrizeGoalWidgetPool::ShowPrizes(float showFrecuency, int instantShowUntilIndex) {
    _sequence.Kill();
    _sequence = NewSequence().SetLink(*this);
    for (int index = 0; index < _widgets.Count(); ++index) {
        const Ref<PrizeGoalWidget> goal = _widgets[index];
        if (index <= instantShowUntilIndex) {
            goal->VisibilityAnimation()->ShowInstantly();
            continue;
        }
        const auto reveal = [goal] {
            if (goal->IsActiveAndEnabled()) {
                goal->VisibilityAnimation()->Show();
            }
        };
        _sequence.AppendCallback({this, reveal}).AppendInterval(showFrecuency);
    }
}

std::string PrizeGoalWidgetPool::GetSceneObjectType(const Ref<IPrizeGoalWidgetUIModel>& goal) const {
    return EnumName(goal->Prize()->Type());
}

void PrizeGoalWidgetPool::SpawnWidgetInternal(PrizeGoalWidget& spawnedWidget) {
    WidgetMultiTypePool::SpawnWidgetInternal(spawnedWidget);
    if (_showPrizeSeparator && _prizeSeparatorPool && _widgets.Count() < _models.Count()) {
        _prizeSeparatorPool->SpawnWidget(0);
    }
}

void PrizeGoalWidgetPool::DespawnWidgetsInternal() {
    _sequence.Kill();
    if (_prizeSeparatorPool) {
        _prizeSeparatorPool->DespawnWidgets();
    }
}

void TierPrizesWidget::SetListener(const Ref<IPrizeGoalWidgetEventsListener>& listener) {
    _prizeWidgetPool->SetListener(listener);
}

void TierPrizesWidget::SpawnWidgets() {
    _prizeWidgetPool->SpawnWidgets(_model->Prizes());
}

void TierPrizesWidget::DespawnWidgets() {
    _prizeWidgetPool->DespawnWidgets();
}

void TierPrizesWidget::ShowPrizes(float showFrecuency, int instantShowUntilIndex) {
    _prizeWidgetPool->ShowPrizes(showFrecuency, instantShowUntilIndex);
}

void TierPrizesWidget::ShowPrizesInstantly() {
    ShowPrizes(0, Widgets().Count());
}

const List<Ref<PrizeGoalWidget>>& TierPrizesWidget::Widgets() const {
    return _prizeWidgetPool->Widgets();
}

List<Ref<RectTransform>> TierPrizesWidget::GetPrizesPositions() const {
    return Widgets().Select(
        [](const Ref<PrizeGoalWidget>& goal) { return goal->GetNode().GetComponent<RectTransform>(); });
}

Ref<PrizeGoalWidget> TierPrizesWidget::GetNextPrizeFromReference(double referenceValue) const {
    return Widgets().FindOrDefault([&](const auto& goal) { return goal->Model()->GoalValue() > referenceValue; });
}

Ref<PrizeGoalWidget> TierPrizesWidget::GetNextClaimablePrize() const {
    return Widgets().FindOrDefault(
        [](const auto& goal) { return goal->Model()->State() == IPrizeGoalWidgetUIModel::eState::CLAIMABLE; });
}

void TierPrizesWidget::RefreshInternal() {
    _prizeWidgetPool->RefreshWidgets();
}

} // namespace game
