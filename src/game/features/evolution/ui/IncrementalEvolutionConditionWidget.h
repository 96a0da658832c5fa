#pragma once

#include "game/park/market/MarketSystem.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraButton;
class UINavigationSystem;

/// An unmet condition of an evolution or an island, with a button that leads to where it is met.
class IncrementalEvolutionConditionWidget : public BaseWidgetOf<ByValue<MarketSystem::ConditionModel>> {
public:
    static void Describe(Type<IncrementalEvolutionConditionWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<UINavigationSystem> _navigationSystem;
    Ref<Label> _descLabel;
    Ref<GalvoraButton> _goToButton;
};

/// The list of them.
class IncrementalEvolutionConditionsWidgetsPool
    : public WidgetPool<IncrementalEvolutionConditionWidget, ByValue<MarketSystem::ConditionModel>> {
public:
    /// Hides itself when there are none.
    void ShowConditions(const List<MarketSystem::ConditionModel>& conditions);
};

} // namespace game
