// When the tutorials of the managers and the orders are due. Only the scene names these classes.

#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/tutorials/conditions/TutorialConditions.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// For the tutorials about the shooting gallery's manager.
class FirstManagerConditions : public TutorialConditions {
public:
    static void Describe(Type<FirstManagerConditions>& type) { INJECT(_managersSystem, _managersUseCases); }

protected:
    static constexpr const char* FIRST_MANAGER = "MANAGER_NATE_NUTS";

    Ref<IGeneratorManagerModel> Manager() const {
        const Ref<IGeneratorManagerController> manager = _managersSystem->Find(FIRST_MANAGER);
        return manager ? manager->Model() : nullptr;
    }

    bool IsAboveLevel(int level) const { return Manager() && Manager()->Level() > level; }

    /// He has just been hired, his next level would take gems, and no other menu than that one is open. Away from his
    /// island his card has no button.
    bool NeedsGemsInOrOutside(const std::string& menuName) const {
        const Ref<MarketMenu> menu = _uiSystem->CurrentMenu();
        return TestABUtils::NewFTUE() && IsIdle() && IsOn(MainIsland) &&
               (!menu || menu->GetNode().Name() == menuName) && Manager() && Manager()->Level() == 1 &&
               _managersUseCases->GetGemsCostToLevelUp(FIRST_MANAGER) > 0;
    }

    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<GeneratorManagersUseCases> _managersUseCases;
};
REGISTER(FirstManagerConditions);

class TutorialManagerV3RewardConditions : public FirstManagerConditions {
    bool ShouldStart() const override {
        if (!CheckBasicTutorialRequirements() || IsOnEventIsland()) {
            return false;
        }
        return !IsOn(MainIsland) || _marketSystem->GetStatistic("REACHLEVEL_FERRIS_WHEEL") >=
                                        _marketSystem->GameDynamicModel()->GetVariableDouble(
                                            FERRIS_WHEEL_LEVEL_VARIABLE_NAME, FERRIS_WHEEL_LEVEL_VARIABLE_DEFAULT);
    }

    bool ShouldBeCompleted() const override {
        return _managersSystem->Managers().Any([](const Ref<IGeneratorManagerController>& manager) {
            return manager->Model()->Fragments() > 0 || manager->Model()->Level() > 0;
        });
    }

    static constexpr const char* FERRIS_WHEEL_LEVEL_VARIABLE_NAME = "tutorial_manager_ferris_level";
    static constexpr double FERRIS_WHEEL_LEVEL_VARIABLE_DEFAULT = 150;
};
REGISTER(TutorialManagerV3RewardConditions);

class TutorialManagerV3LevelUpConditions : public FirstManagerConditions {
    bool ShouldStart() const override {
        const Ref<IGeneratorManagerModel> manager = Manager();
        return CheckBasicTutorialRequirements() && IsOn(MainIsland) && manager && manager->Level() == 0 &&
               manager->Fragments() > 0 && manager->CanLevelUp();
    }

    /// Whoever has gone on to the next island has outgrown it, and the roulette opens all the same.
    bool ShouldBeCompleted() const override {
        return IsAboveLevel(0) || _marketSystem->GetLastNonEventIslandUnlockedId() != MainIsland;
    }
};
REGISTER(TutorialManagerV3LevelUpConditions);

class TutorialManagerLevelUpGiveGemsConditions : public FirstManagerConditions {
    bool ShouldStart() const override { return NeedsGemsInOrOutside("RideMenu"); }

    bool ShouldBeCompleted() const override { return TestABUtils::NewFTUE() && IsAboveLevel(1); }
};
REGISTER(TutorialManagerLevelUpGiveGemsConditions);

class TutorialManagerLevelUpSpendGemsConditions : public FirstManagerConditions {
    bool ShouldStart() const override { return NeedsGemsInOrOutside("PurchaseResourcesMenu"); }

    bool ShouldBeCompleted() const override { return IsAboveLevel(1); }
};
REGISTER(TutorialManagerLevelUpSpendGemsConditions);

class TutorialOrdersConditions : public TutorialConditions {
public:
    static void Describe(Type<TutorialOrdersConditions>& type) { INJECT(_orderSystem); }

private:
    bool ShouldStart() const override {
        return TestABUtils::Orders() && CheckBasicTutorialRequirements() && !IsOnEventIsland() &&
               _orderSystem->IsActive();
    }

    /// The player has taken an order without being shown how.
    bool ShouldBeCompleted() const override {
        return _orderSystem->IsAnyOrderInProgress() || _orderSystem->IsInCooldown();
    }

    Inject<IOrderSystem> _orderSystem;
};
REGISTER(TutorialOrdersConditions);

} // namespace game
