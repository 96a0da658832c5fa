// The questions at which a tutorial's graph branches. Only graphs name these classes.

#include "engine/core/Text.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/tutorials/actions/TutorialAction.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/tabs/ShopTabToggleButton.h"

namespace game::actions {

// Reads a variable of the game's dynamic model as text and branches on it. A variable that is not
// there is read as "False", so an unknown name leads to `NoEvent`.
class IsTestAbVariantActive : public TutorialAction {
public:
    static void Describe(Type<IsTestAbVariantActive>& type) { FIELDS(VariantName, YesEvent, NoEvent); }

private:
    void OnEnter() override {
        const std::string value = _marketSystem->GameDynamicModel()->GetVariableString(VariantName.Value(), "False");
        // Trimmed first, so that spaces around a configured value do not reach the parser.
        SendEvent(TestABUtils::ParseStringToBool(Trim(value)) ? YesEvent : NoEvent);
        Finish();
    }

    GraphText VariantName;
    GraphEvent YesEvent;
    GraphEvent NoEvent;
};
REGISTER(IsTestAbVariantActive);

// Yes needs two things: the generator vault test is on, and the manager unlocks automation at the
// current level. The test is asked first, so while it is off the UI service is not called.
class IsAutomationReady : public TutorialAction {
public:
    static void Describe(Type<IsAutomationReady>& type) {
        INJECT(_uiService);
        FIELDS(ManagerId, YesEvent, NoEvent);
    }

private:
    void OnEnter() override {
        const bool isReady =
            TestABUtils::GeneratorVault() && _uiService->UnlocksAutomationOnCurrentLevel(ManagerId.Value());
        SendEvent(isReady ? YesEvent : NoEvent);
        Finish();
    }

    Inject<IGeneratorManagersUIService> _uiService;
    GraphText ManagerId;
    GraphEvent YesEvent;
    GraphEvent NoEvent;
};
REGISTER(IsAutomationReady);

/// Yes only for a manager who is still to be hired, and whose cards are there.
class CanManagerBeHired : public TutorialAction {
public:
    static void Describe(Type<CanManagerBeHired>& type) {
        INJECT(_managersSystem, _managersUseCases);
        FIELDS(managerId, yesEvent, noEvent);
    }

private:
    // The order of the conditions matters: the manager is looked up and tested for null before the
    // level is read, and `CanLevelUp` is asked last. Level 0 stands for not yet hired, so a
    // manager at level 1 gives No even when the next level could be bought.
    void OnEnter() override {
        const Ref<IGeneratorManagerController> manager = _managersSystem->Find(managerId.Value());
        const bool isWaiting =
            manager && manager->Model()->Level() == 0 && _managersUseCases->CanLevelUp(managerId.Value());
        SendEvent(isWaiting ? yesEvent : noEvent);
    }

    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<GeneratorManagersUseCases> _managersUseCases;
    GraphText managerId;
    GraphEvent yesEvent;
    GraphEvent noEvent;
};
REGISTER(CanManagerBeHired);

// Looks only at the quest group that the quest system gives for the island. One quest there with a
// reward to claim is enough for Yes.
class IsAnyQuestFinished : public TutorialAction {
public:
    static void Describe(Type<IsAnyQuestFinished>& type) {
        INJECT(_questSystem);
        FIELDS(yesEvent, noEvent);
    }

private:
    void OnEnter() override {
        SendEvent(_questSystem->HasQuestToClaim(_questSystem->GetIslandQuestGroup()) ? yesEvent : noEvent);
    }

    Inject<MarketQuestSystem> _questSystem;
    GraphEvent yesEvent;
    GraphEvent noEvent;
};
REGISTER(IsAnyQuestFinished);

// Branches three ways: selected, unselected, or an error when the button cannot be read. A graph
// should connect `ErrorEvent` too, because a missing element and an element without the component
// both end there.
class CheckToggleButtonState : public TutorialAction {
public:
    static void Describe(Type<CheckToggleButtonState>& type) {
        FIELDS(ToggleButtonName, IsSelectedEvent, IsUnselectedEvent, ErrorEvent);
    }

private:
    void OnEnter() override {
        const Ref<Node> element = FindElement(ToggleButtonName.Value());
        const Ref<ShopTabToggleButton> button = element ? element->GetComponent<ShopTabToggleButton>() : nullptr;
        if (button) {
            SendEvent(button->IsToggled() ? IsSelectedEvent : IsUnselectedEvent);
            // Leaves here so that `ErrorEvent` is not sent after a proper answer.
            return;
        }
        // Logs only when the element exists but has no `ShopTabToggleButton`, which tells a wrong
        // name apart from a wrong kind of element.
        if (element) {
            Debug::Log("Unable to find ShopTabToggleButton with name " + ToggleButtonName.Value());
        }
        SendEvent(ErrorEvent);
    }

    GraphText ToggleButtonName;
    GraphEvent IsSelectedEvent;
    GraphEvent IsUnselectedEvent;
    GraphEvent ErrorEvent;
};
REGISTER(CheckToggleButtonState);

// A user counts as unnamed while the nick is exactly "guest". The comparison minds the case, so
// "Guest" is taken for a chosen nick.
class CheckUserNick : public TutorialAction {
public:
    static void Describe(Type<CheckUserNick>& type) {
        INJECT(_userModel);
        FIELDS(HasNickEvent, HasNotNickEvent);
    }

private:
    void OnEnter() override {
        SendEvent(_userModel->nick.Value() == "guest" ? HasNotNickEvent : HasNickEvent);
        Finish();
    }

    Inject<UserModel> _userModel;
    GraphEvent HasNickEvent;
    GraphEvent HasNotNickEvent;
};
REGISTER(CheckUserNick);

// Yes when the island "eventQuest" is in the model and has a visit time above zero. An island that
// is present but was not visited, with a time of 0, gives No, as does one that is absent.
class HasEnteredRotatingEvent : public TutorialAction {
public:
    static void Describe(Type<HasEnteredRotatingEvent>& type) { FIELDS(Yes, No); }

private:
    void OnEnter() override {
        const Ref<IslandModel> island = _marketSystem->Model()->islands.GetOr("eventQuest");
        // The island is tested first, since the lookup may give null.
        SendEvent(island && island->lastTimeVisited > 0 ? Yes : No);
    }

    GraphEvent Yes;
    GraphEvent No;
};
REGISTER(HasEnteredRotatingEvent);

// The answer hangs on another tutorial: Yes once `ManagerV4LevelUp` is completed, No until then.
class ShouldExplainManagerAutomatizationAction : public TutorialAction {
public:
    static void Describe(Type<ShouldExplainManagerAutomatizationAction>& type) { FIELDS(yesEvent, noEvent); }

private:
    void OnEnter() override {
        SendEvent(TutorialSystem->IsCompleted(ETutorial::ManagerV4LevelUp) ? yesEvent : noEvent);
    }

    GraphEvent yesEvent;
    GraphEvent noEvent;
};
REGISTER(ShouldExplainManagerAutomatizationAction);

// Depends on nothing but the `NewFTUE` test, not on whether the shop is open at the moment.
class ShouldCloseShopToEndGeneratorManagerTutorial : public TutorialAction {
public:
    static void Describe(Type<ShouldCloseShopToEndGeneratorManagerTutorial>& type) { FIELDS(yesEvent, noEvent); }

private:
    void OnEnter() override { SendEvent(TestABUtils::NewFTUE() ? yesEvent : noEvent); }

    GraphEvent yesEvent;
    GraphEvent noEvent;
};
REGISTER(ShouldCloseShopToEndGeneratorManagerTutorial);

} // namespace game::actions
