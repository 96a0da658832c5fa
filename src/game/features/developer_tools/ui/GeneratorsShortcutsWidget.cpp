/*
 * Raises the regular facilities of the current island at no cost, either to their next visual
 * level or as far as they go. Both buttons walk the list from GetRegularGenerators and end in
 * LevelUpForFree, which asks the market for the levels at a price of zero. The way to the maximum
 * also raises the manager associated with each facility, before the facility itself.
 */
#include "engine/ui/controls/Button.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "platform/device/Preferences.h"

namespace game {

/// Raises every facility of the island but the premium rides, for nothing. The market still refuses what is locked.
class GeneratorsShortcutsWidget : public BaseWidget {
public:
    static void Describe(Type<GeneratorsShortcutsWidget>& type);

protected:
    void SubscribeToEventsInternal() override;

private:
    void LevelUpToNextVisual();
    void MaxAllGenerators();
    void MaxLevelGenerator(const std::string& generatorId);
    void MaxLevelGeneratorManager(const std::string& managerId);
    void LevelUpGenerator(const GeneratorModelBase& generator, int levels);

    List<Ref<GeneratorModelBase>> GetRegularGenerators() const;
    void LevelUpForFree(const GeneratorModelBase& generator, int levels);

    Inject<MarketSystem> _marketSystem;
    Inject<IGeneratorManagersSystem> _generatorManagersSystem;
    Ref<Button> _levelUpToNextVisualButton;
    Ref<Button> _levelUpToMaxButton;
};

namespace {

/// Spares the tester the show of a first build.
void MarkAsBuiltBefore(const GeneratorModelBase& generator) {
    platform::Preferences::SetInt("ANALYTICS/SHOPS/IS_BUILT/" + generator.TemplateId(), 1);
}

// A parking is limited by the employees that can be bought, anything else by its maximum level. At
// level 120 of 500 the result is 380, and at the limit it is 0, so callers check for a positive
// number.
int MissingLevels(const GeneratorModelBase& generator) {
    return (generator.IsParking() ? generator.MaxBuyableEmployees() : generator.MaxLevel()) - generator.Level();
}

} // namespace

DESCRIBE(GeneratorsShortcutsWidget) {
    INJECT(_marketSystem, _generatorManagersSystem);
    FIELDS(_levelUpToNextVisualButton, _levelUpToMaxButton);
}

void GeneratorsShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_levelUpToNextVisualButton->onClick, {this, &GeneratorsShortcutsWidget::LevelUpToNextVisual});
    Listen(_levelUpToMaxButton->onClick, {this, &GeneratorsShortcutsWidget::MaxAllGenerators});
}

void GeneratorsShortcutsWidget::LevelUpToNextVisual() {
    for (const Ref<GeneratorModelBase>& generator : GetRegularGenerators()) {
        MarkAsBuiltBefore(*generator);
        const auto& visualLevels = generator->StaticModel()->bonus_at_level;
        // Finds the first level strictly above the current one, which is the nearest as long as
        // the list ascends. With {10, 25, 50} and level 25 it picks 50 and adds 25 levels; at
        // level 50 nothing is found and the facility is left alone.
        const int next = visualLevels.FindIndex([&](int level) { return level > generator->Level(); });
        if (next >= 0) {
            LevelUpForFree(*generator, visualLevels[next] - generator->Level());
        }
    }
}

void GeneratorsShortcutsWidget::MaxAllGenerators() {
    for (const Ref<GeneratorModelBase>& generator : GetRegularGenerators()) {
        MaxLevelGenerator(generator->TemplateId());
    }
}

void GeneratorsShortcutsWidget::MaxLevelGenerator(const std::string& generatorId) {
    const Ref<GeneratorModelBase> generator = _marketSystem->GetGeneratorModel(generatorId);
    // An unknown id counts as nothing missing. A facility already at its limit is skipped together
    // with its manager.
    const int missing = generator ? MissingLevels(*generator) : 0;
    if (missing > 0) {
        MaxLevelGeneratorManager(generator->StaticModel()->generator_manager_associated);
        LevelUpGenerator(*generator, missing);
    }
}

void GeneratorsShortcutsWidget::MaxLevelGeneratorManager(const std::string& managerId) {
    // A facility without an associated manager has an empty id here, and neither that nor a failed
    // lookup enters the loop.
    const Ref<IGeneratorManagerController> manager =
        managerId.empty() ? nullptr : _generatorManagersSystem->Find(managerId);
    // Ends when the model reports that no further level is possible, so it relies on LevelUp
    // getting the manager there.
    while (manager && manager->Model()->CanLevelUp()) {
        manager->LevelUp();
    }
}

void GeneratorsShortcutsWidget::LevelUpGenerator(const GeneratorModelBase& generator, int levels) {
    MarkAsBuiltBefore(generator);
    // Caps the request, so a caller may ask for more levels than are left.
    const int possible = std::min(levels, MissingLevels(generator));
    if (generator.IsParking()) {
        // A parking is raised in single steps. The count is fixed before the loop, so the rising
        // level does not shorten it: 4 of 12 employees makes eight calls.
        for (int step = 0; step < possible; ++step) {
            LevelUpForFree(generator, 1);
        }
    } else if (possible > 0) {
        LevelUpForFree(generator, possible);
    }
}

// Collects the models into a list of its own, so callers can raise levels without iterating over
// the island's controllers meanwhile. Needs a current island.
List<Ref<GeneratorModelBase>> GeneratorsShortcutsWidget::GetRegularGenerators() const {
    List<Ref<GeneratorModelBase>> generators;
    for (const auto& [id, controller] : _marketSystem->CurrentIslandModel()->generatorControllers) {
        // Premium rides are told apart by the type of their controller, not by their model.
        if (!controller.As<GeneratorControllerPremium>()) {
            generators.Add(controller->Model());
        }
    }
    return generators;
}

// The zero price takes effect because `setPrice` is true. The outcome is not examined, so a
// facility that the market refuses does not stop the callers' loops.
void GeneratorsShortcutsWidget::LevelUpForFree(const GeneratorModelBase& generator, int levels) {
    _marketSystem->TryToLevelUpGenerator(generator.TemplateId(), /*shouldUpdateVisuals=*/true, /*setPrice=*/true,
                                         /*priceToSet=*/0, levels, /*refreshPathfinding=*/true);
}

} // namespace game
