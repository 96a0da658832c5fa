/*
 * Shows each unmet condition as a line of text with a button that leads to its objective. The pool
 * creates the list of these widgets from the market's condition models.
 */
#include "game/features/evolution/ui/IncrementalEvolutionConditionWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(IncrementalEvolutionConditionWidget) {
    INJECT(_marketSystem, _navigationSystem);
    FIELDS(_descLabel);
    PARTS(_goToButton);
}

REGISTER(IncrementalEvolutionConditionsWidgetsPool);

void IncrementalEvolutionConditionWidget::SubscribeToEventsInternal() {
    Listen(_goToButton->onClick,
           {this, [this] { _navigationSystem->NavigateToQuestObjective(_model.NavigationType, _model.NavigationId); }});
}

void IncrementalEvolutionConditionWidget::RefreshInternal() {
    // Navigation needs both a type and an id. If either is empty, the button stays visible but
    // cannot be tapped.
    _goToButton->SetInteractable(!_model.NavigationType.empty() && !_model.NavigationId.empty());
    _descLabel->SetText(_marketSystem->GetStatisticDescription(_model.ParameterId, _model.RequiredValue));
}

void IncrementalEvolutionConditionsWidgetsPool::ShowConditions(const List<MarketSystem::ConditionModel>& conditions) {
    // Deactivates the whole node for an empty list, and activates it again when conditions return.
    GetNode().SetActive(!conditions.IsEmpty());
    ShowWidgets(conditions);
}

} // namespace game
