// How a tutorial's graph shows the rides' vaults. Only graphs name these classes.

#include "game/features/tutorials/ManualVaults.h"
#include "game/features/tutorials/actions/TutorialAction.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultReadyView.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/ui/vault/GeneratorVaultBarWidget.h"
#include "game/ui/GalvoraUISystem.h"

namespace game::actions {

// Shared by the two actions that shorten a vault's remaining time, so the player waits equally
// long in both.
constexpr float SecondsToFill = 2;

/// Looks at the first vault that has to be emptied by hand, and has it all but full.
class FocusOnFirstGeneratorVaultBarAction : public TutorialAction {
public:
    static void Describe(Type<FocusOnFirstGeneratorVaultBarAction>& type) {
        FIELDS(generatorId, successEvent, failEvent);
    }

private:
    void OnEnter() override {
        // The search may find no ride, so the visual is looked up only when there is one. The
        // single test that follows then covers a missing ride, a missing visual and a missing
        // widget.
        const Ref<GeneratorControllerCommon> ride = FindFirstRideWithManualVault(*_marketSystem);
        const Ref<GeneratorVisualModel> visual = ride ? ride->View()->VisualModel() : nullptr;
        if (!visual || !visual->generatorVaultBarWidget) {
            SendEvent(failEvent);
            // Leaves before the camera, the timer or generatorId has been touched, so a failed
            // search changes nothing but the graph's state.
            return;
        }
        TutorialSystem->LockCameraOnElement(visual->generatorVaultBarWidget->GetNode());
        ride->VaultSubController()->SetRemainingTime(SecondsToFill);
        // Stored before successEvent goes out, so that a state entered through that event can
        // already read the id.
        generatorId.SetValue(ride->Model()->id);
        SendEvent(successEvent);
    }

    GraphText generatorId;
    GraphEvent successEvent;
    GraphEvent failEvent;
};
REGISTER(FocusOnFirstGeneratorVaultBarAction);

/// So that the player sees a manager empty it.
class FillVaultSoon : public InstantTutorialAction {
public:
    static void Describe(Type<FillVaultSoon>& type) { FIELDS(generatorId); }

private:
    void Run() override {
        // An id that leads to no such ride is passed over in silence. The step still finishes,
        // because InstantTutorialAction calls Finish after Run whatever happened here.
        if (const auto ride = _marketSystem->FindController(generatorId.Value()).As<GeneratorControllerCommon>()) {
            ride->VaultSubController()->SetRemainingTime(SecondsToFill);
        }
    }

    GraphText generatorId;
};
REGISTER(FillVaultSoon);

// Looks the ride up by its id at every update instead of keeping hold of it, so a ride that can no
// longer be found leads to failEvent. While the vault is still filling no event is sent, and the
// action goes on waiting.
class WaitForVaultBarToFillAction : public TutorialAction {
public:
    static void Describe(Type<WaitForVaultBarToFillAction>& type) { FIELDS(generatorId, successEvent, failEvent); }

private:
    // Checks on entry too, so a vault that is already full is reported without waiting for the
    // next update.
    void OnEnter() override { OnUpdate(); }

    void OnUpdate() override {
        const auto ride = _marketSystem->FindController(generatorId.Value()).As<GeneratorControllerCommon>();
        if (!ride) {
            SendEvent(failEvent);
        } else if (ride->VaultSubController()->CanBeCollected()) {
            SendEvent(successEvent);
        }
    }

    GraphText generatorId;
    GraphEvent successEvent;
    GraphEvent failEvent;
};
REGISTER(WaitForVaultBarToFillAction);

/// Points at a full vault. Its state is left on "Shop/Vault/Collect".
class WaitForVaultToBeClickedAction : public TutorialAction {
public:
    static void Describe(Type<WaitForVaultToBeClickedAction>& type) {
        INJECT(_selectSystem);
        FIELDS(generatorId, failEvent);
    }

private:
    void OnEnter() override {
        const auto ride = _marketSystem->FindController(generatorId.Value()).As<GeneratorControllerCommon>();
        const Ref<GeneratorVisualModel> visual = ride ? ride->View()->VisualModel() : nullptr;
        // The view is needed for its position, so the pointer and the filter are set only once it
        // is known to exist.
        if (!visual || !visual->generatorVaultReadyView) {
            SendEvent(failEvent);
            return;
        }
        TutorialSystem->ShowWorldPointer(visual->generatorVaultReadyView->GetNode().Position());
        // Drops any earlier filter first, so that the one for vaults does not depend on what was
        // selectable before.
        _selectSystem->Unfilter();
        _selectSystem->Filter(SelectController::eType::GENERATOR_VAULT);
    }

    Inject<SelectSystem> _selectSystem;
    GraphText generatorId;
    GraphEvent failEvent;
};
REGISTER(WaitForVaultToBeClickedAction);

// Sends finishEvent straight after asking for the menu. It does not wait for the player to read or
// close it.
class OpenGeneratorVaultInfoMenu : public TutorialAction {
public:
    static void Describe(Type<OpenGeneratorVaultInfoMenu>& type) { FIELDS(finishEvent); }

private:
    void OnEnter() override {
        _uiSystem->ShowGeneratorVaultInfoMenu();
        SendEvent(finishEvent);
    }

    GraphEvent finishEvent;
};
REGISTER(OpenGeneratorVaultInfoMenu);

} // namespace game::actions
