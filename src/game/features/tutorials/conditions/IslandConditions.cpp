// When the tutorials of evolutions and islands are due. Only the scene names these classes.

#include "game/features/tutorials/conditions/TutorialConditions.h"
#include "game/park/currencies/ICurrenciesSystem.h"

namespace game {

// The first evolution and the second island each have two tutorials: one for the list of expansions, and one for the
// world map.

class TutorialEvolutionConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // The WorldMap test is the only difference from TutorialNewEvolutionConditions, so at most
        // one of the two is due. Keep the remaining tests alike in both.
        return !TestABUtils::WorldMap() && CheckBasicTutorialRequirements() && IsOn(MainIsland) &&
               _marketSystem->CanEvolveMarket();
    }

    // Does not ask about WorldMap, so the first evolution completes this tutorial and its
    // counterpart alike, whichever of them was shown.
    bool ShouldBeCompleted() const override { return Evolution() > 0; }
};
REGISTER(TutorialEvolutionConditions);

class TutorialNewEvolutionConditions : public TutorialConditions {
    bool ShouldStart() const override {
        return TestABUtils::WorldMap() && CheckBasicTutorialRequirements() && IsOn(MainIsland) &&
               _marketSystem->CanEvolveMarket();
    }

    bool ShouldBeCompleted() const override { return Evolution() > 0; }
};
REGISTER(TutorialNewEvolutionConditions);

class TutorialFinishEvolutionConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // Due from evolution 1 and done from evolution 2, which leaves evolution 1 as the only one
        // at which it is due and still open.
        return !TestABUtils::WorldMap() && CheckBasicTutorialRequirements() && IsOn(MainIsland) && Evolution() > 0;
    }

    bool ShouldBeCompleted() const override { return Evolution() > 1; }
};
REGISTER(TutorialFinishEvolutionConditions);

class TutorialNewFinishEvolutionConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // Same range as TutorialFinishEvolutionConditions, for players who have the world map.
        return TestABUtils::WorldMap() && CheckBasicTutorialRequirements() && IsOn(MainIsland) && Evolution() > 0;
    }

    bool ShouldBeCompleted() const override { return Evolution() > 1; }
};
REGISTER(TutorialNewFinishEvolutionConditions);

class SecondIslandConditions : public TutorialConditions {
public:
    static void Describe(Type<SecondIslandConditions>& type) { INJECT(_currenciesSystem); }

protected:
    // A visit to the second island is what counts, not its purchase. Both tutorials derived from
    // this class share the rule, so either is done after that visit.
    bool ShouldBeCompleted() const override { return HasVisited(WaterIsland); }

    // The player must stand on the main island, have reached its last evolution, hold the price
    // and have the next island unlocked. The price is asked for by index 1 and the unlocking by
    // WaterIsland, so the two must go on meaning the same island.
    bool CanBuyIt() const {
        return CheckBasicTutorialRequirements() && IsOn(MainIsland) &&
               _marketSystem->CurrentIslandModel()->LastEvolutionReached() &&
               _currenciesSystem->HasAmount(_marketSystem->GetIslandParkCost(1)) &&
               _marketSystem->IsIslandUnlocked(WaterIsland);
    }

    Inject<ICurrenciesSystem> _currenciesSystem;
};
REGISTER(SecondIslandConditions);

class TutorialNewParkConditions : public SecondIslandConditions {
    // Splits the shared rule by WorldMap; TutoriaNewFranchiseConditions takes the other half.
    bool ShouldStart() const override { return !TestABUtils::WorldMap() && CanBuyIt(); }
};
REGISTER(TutorialNewParkConditions);

class TutoriaNewFranchiseConditions : public SecondIslandConditions {
    bool ShouldStart() const override { return TestABUtils::WorldMap() && CanBuyIt(); }
};
REGISTER(TutoriaNewFranchiseConditions);

class TutorialFinishNewFranchiseConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // The match is exact, so a player who comes to the island at a later evolution is not
        // shown it.
        return TestABUtils::WorldMap() && CheckBasicTutorialRequirements() && IsOn(WaterIsland) &&
               Evolution() == DueEvolution;
    }

    bool ShouldBeCompleted() const override {
        // Reads the island's own model, so it can answer while the player is elsewhere.
        // HasReachedIsland is asked first, before the model is used.
        return _marketSystem->HasReachedIsland(WaterIsland) &&
               _marketSystem->GetIslandModel(WaterIsland)->evolution > DueEvolution;
    }

    // Used for both ends: at evolution 2 the tutorial is due, and from 3 on it is completed. Below
    // 2 it is neither.
    static constexpr int DueEvolution = 2;
};
REGISTER(TutorialFinishNewFranchiseConditions);

} // namespace game
