#include "game/features/evolution/ui/IncrementalEvolutionConditionWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(IncrementalEvolutionConditionWidget) {
    INJECT(_marketSystem, _navigationSystem);
    FIELDS(_descLabel, _goToButton);
}

REGISTER(IncrementalEvolutionConditionsWidgetsPool);

void IncrementalEvolutionConditionWidget::InitializeInternal() {
    _goToButton->Initialize();
}

void IncrementalEvolutionConditionWidget::DisposeInternal() {
    _goToButton->Dispose();
}

void IncrementalEvolutionConditionWidget::SubscribeToEventsInternal() {
    _goToButton->onClick.Add(
        {this, [this] { _navigationSystem->NavigateToQuestObjective(_model.NavigationType, _model.NavigationId); }});
}

void IncrementalEvolutionConditionWidget::UnSubscribeToEventsInternal() {
    _goToButton->onClick.Clear();
}

void IncrementalEvolutionConditionWidget::RefreshInternal() {
    _goToButton->SetInteractable(!_model.NavigationType.empty() && !_model.NavigationId.empty());
    _descLabel->SetText(_marketSystem->GetStatisticDescription(_model.ParameterId, _model.RequiredValue));
}

void IncrementalEvolutionConditionsWidgetsPool::ShowConditions(const List<MarketSystem::ConditionModel>& conditions) {
    GetNode().SetActive(!conditions.IsEmpty());
    ShowWidgets(conditions);
}

} // namespace game
