// When the tutorials of the park's first minutes are due. Only the scene names these classes.

#include "game/features/tutorials/ManualVaults.h"
#include "game/features/tutorials/conditions/TutorialConditions.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

class TutorialBasicConditions : public TutorialConditions {
    bool ShouldStart() const override { return true; }

    bool ShouldBeCompleted() const override {
        // Either sign shows that the player is not new: an evolution above 0, or a recorded
        // earlier visit to the current island. A recorded time of 0 counts as no visit.
        return Evolution() > 0 ||
               _tutorialSystem->GetIslandLastTimeVisitedOnLoad(_marketSystem->CurrentIslandModel()->id) > 0;
    }
};
REGISTER(TutorialBasicConditions);

class TutorialUpgradeShopConditions : public TutorialConditions {
    // Asks only that no other tutorial is playing, so that these early steps do not overlap.
    bool ShouldStart() const override { return !IsAnyTutorialPlaying(); }

    bool ShouldBeCompleted() const override {
        const Ref<GeneratorModelBase> generator = _marketSystem->FindModel("SHOOTING_GALLERY");
        // A park without this ride counts as done, and that test must precede Level(). On
        // evolution 0 with the ride present, level 2 still leaves the tutorial open and level 3
        // completes it.
        return Evolution() != 0 || !generator || generator->Level() > 2;
    }
};
REGISTER(TutorialUpgradeShopConditions);

class TutorialGeneratorVaultConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // The search for a ride comes last, so it runs only when nothing else stands in the way.
        // FocusOnFirstGeneratorVaultBarAction repeats the same search, so the two agree as long as
        // the park has not changed in between.
        return TestABUtils::GeneratorVault() && !_uiSystem->CurrentMenu() && IsIdle() && !IsAnimatingInauguration() &&
               !IsOnEventIsland() && FindFirstRideWithManualVault(*_marketSystem);
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialGeneratorVaultConditions);

class TutorialUpgradeParkingConditions : public TutorialConditions {
    bool ShouldStart() const override { return !IsAnyTutorialPlaying(); }

    bool ShouldBeCompleted() const override {
        const Ref<GeneratorModelBase> generator = _marketSystem->FindModel("PARKING");
        // Either improvement will do: a second employee at level 1, or level 2 with a single
        // employee. With one employee at level 1 it stays open.
        return Evolution() != 0 || !generator || generator->TotalEmployees() > 1 || generator->Level() > 1;
    }
};
REGISTER(TutorialUpgradeParkingConditions);

class TutorialUpgradeCheckoutConditions : public TutorialConditions {
    bool ShouldStart() const override { return !IsAnyTutorialPlaying(); }

    bool ShouldBeCompleted() const override {
        const Ref<GeneratorModelBase> generator = _marketSystem->FindModel("SECURITY2");
        // The first level is enough here, where the parking needs level 2 or another employee and
        // the shooting gallery level 3.
        return Evolution() != 0 || !generator || generator->Level() > 0;
    }
};
REGISTER(TutorialUpgradeCheckoutConditions);

class TutorialQuestsConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // Chained to ETutorial::UpgradeCheckout: this one is not due until that has been
        // completed.
        return !IsAnyTutorialPlaying() && _tutorialSystem->IsCompleted(ETutorial::UpgradeCheckout);
    }

    bool ShouldBeCompleted() const override {
        // Three separate signs that the player is past this stage: a later island unlocked, an
        // evolution made, or ETutorial::FinishBasic completed. One of them suffices.
        return _marketSystem->GetLastNonEventIslandUnlockedId() != MainIsland || Evolution() != 0 ||
               _tutorialSystem->IsCompleted(ETutorial::FinishBasic);
    }
};
REGISTER(TutorialQuestsConditions);

class TutorialFinishBasicConditions : public TutorialConditions {
    bool ShouldStart() const override { return !IsAnyTutorialPlaying(); }

    bool ShouldBeCompleted() const override { return Evolution() > 0; }
};
REGISTER(TutorialFinishBasicConditions);

/// For the second ride.
class TutorialBuildBakeryConditions : public TutorialConditions {
    bool ShouldStart() const override {
        return CheckBasicTutorialRequirements() && IsOn(MainIsland) && _marketSystem->CanBuildBakery();
    }

    bool ShouldBeCompleted() const override {
        const Ref<GeneratorModelBase> generator = _marketSystem->FindModel("FERRIS_WHEEL");
        // Done as soon as the ride has a level. A missing model also counts as done, which keeps
        // Level() from being called on nothing.
        return !generator || generator->Level() > 0;
    }
};
REGISTER(TutorialBuildBakeryConditions);

/// The ride whose menu is open has reached a level at which it must be rebuilt.
class TutorialConstructionMilestoneConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // Empty when no menu is open or when the open one is not a RideMenu. It is tested below
        // before RideId() is asked of it.
        const Ref<RideMenu> menu = _uiSystem->CurrentMenu().As<RideMenu>();
        if (!TestABUtils::ConstructionTime() || !menu || !IsIdle() || IsAnimatingInauguration() || IsOnEventIsland()) {
            return false;
        }
        const Ref<GeneratorModelBase> ride = _marketSystem->FindModel(menu->RideId());
        // Asks only about the very next level: for a ride at level 24 the range is 24 to 25. A
        // negative answer means that nothing blocks that step. A rebuilding already in progress
        // rules the tutorial out.
        return ride && !_marketSystem->IsConstructionMilestoneInProgress(ride->id) &&
               ride->GetBlockingConstructionMilestoneLevel(ride->Level(), ride->Level() + 1) >= 0;
    }

    bool ShouldBeCompleted() const override { return false; }
};
REGISTER(TutorialConstructionMilestoneConditions);

/// For a tutorial that is no longer played.
class TutorialObsoleteConditions : public TutorialConditions {
    bool ShouldStart() const override { return false; }

    bool ShouldBeCompleted() const override { return true; }
};
REGISTER(TutorialObsoleteConditions);

} // namespace game
