/*
 * Fills one dropdown with the islands and another with the evolutions of the chosen one, then
 * takes the tester there at the press of a button. A change of island refills the second list, so
 * the level read on the press belongs to the island shown. The button changes the island, forces
 * the purchase and saves, in that order.
 */
#include "game/boot/saves/SaveSystem.h"
#include "game/features/developer_tools/ui/ShortcutControls.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// Takes the tester to any evolution of any island, without its conditions and its price.
class IslandsShortcutsWidget : public BaseWidget {
public:
    static void Describe(Type<IslandsShortcutsWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnIslandSelected(int index);
    void ShowLevels();
    void GoToIsland();

    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;

    Ref<Dropdown> _island;
    Ref<Dropdown> _level;
    Ref<Button> _goButton;
    int _currentIsland = 0; ///< The one whose evolutions are listed.
};

DESCRIBE(IslandsShortcutsWidget) {
    INJECT(_gameStaticModel, _marketSystem, _saveSystem);
    FIELDS(_island, _level, _goButton);
}

void IslandsShortcutsWidget::InitializeInternal() {
    Refill(*_island, _gameStaticModel->islandModels.Keys());
    // Lists the first island's evolutions directly, without waiting for the dropdown to report a
    // change. The table must hold at least one island.
    OnIslandSelected(0);
}

void IslandsShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_island->onValueChanged, {this, &IslandsShortcutsWidget::OnIslandSelected});
    Listen(_goButton->onClick, {this, &IslandsShortcutsWidget::GoToIsland});
}

void IslandsShortcutsWidget::OnIslandSelected(int index) {
    _currentIsland = index;
    ShowLevels();
}

void IslandsShortcutsWidget::ShowLevels() {
    // The dropdown was filled from Keys(), so its index finds the same island here only while keys
    // and entries share one order.
    const IslandStaticModel& island = *_gameStaticModel->islandModels.EntryAt(_currentIsland).value;
    List<std::string> levels;
    for (int level = 0; level < island.evolutions.Count(); ++level) {
        // An island with three evolutions gives "0", "1" and "2", so the position in the dropdown
        // is also the evolution's index that GoToIsland buys.
        levels.Add(std::to_string(level));
    }
    Refill(*_level, levels);
}

void IslandsShortcutsWidget::GoToIsland() {
    const std::string islandId = _island->Options()[_island->Value()];
    _marketSystem->ChangeIsland(islandId, /*sameSession=*/true);
    _marketSystem->BuyEvolution(_level->Value(), /*forceBuy=*/true, islandId);
    _saveSystem->Save(); // The journey loads the island from the save, which must have the evolution by then.
}

} // namespace game
