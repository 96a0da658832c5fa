/*
 * Tries out the actions of which tutorials are made. A small graph is written as text, given to
 * the controller of one tutorial in place of its own, and played until its trial state is left;
 * the state that follows tells which event the actions raised, or that they simply ended. Other
 * tests look at what the actions leave behind, such as input locks, the camera and visitors. One
 * more completes a tutorial and counts what is reported.
 */
#include "backend/LocalServer.h"
#include "engine/core/Content.h"
#include "engine/core/Text.h"
#include "engine/graphs/StateMachine.h"
#include "engine/render/Camera.h"
#include "engine/ui/UISpace.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/tutorials/TutorialController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "platform/kits/KitLog.h"
#include "support/TutorialTest.h"

namespace game {
namespace {

using enum ETutorial;

class TutorialActions : public support::TutorialTest {
protected:
    // Starts with no tutorial of the game's own, so that none runs beside the trials.
    void SetUp() override { LaunchWithOnly({}); }

    /// Plays the actions as one state of a tutorial, and answers how that state was left.
    std::string Outcome(const std::string& actions) {
        // A new name for each trial, so that two graphs are never provided under the same path.
        const std::string name = fmt::format("Trial{}", ++_trials);
        // The actions go where the empty braces are. The nodes declare the variables that actions
        // fill in or read. When all actions have ended the graph moves on to Finished, while an
        // event named Yes, No or Missing takes it to the state of that name.
        Content::Provide("graphs/" + name + ".xml", fmt::format(R"(
            <Graph>
              <Node name="Found"/> <Node name="SpecialClient"/> <Node name="SHOOTING_GALLERY_SHOP"/>
              <State name="Stuck" next="Finished">{}</State>
              <State name="Finished"/> <State name="Yes"/> <State name="No"/> <State name="Missing"/>
              <On event="Yes" to="Yes"/> <On event="No" to="No"/> <On event="Missing" to="Missing"/>
            </Graph>)",
                                                                actions));
        StateMachine& graph = *Tutorials().Controller()->FindController(FinishBasic)->StateMachine;
        graph.SetGraphName(name);
        Tutorials().StartTutorial(FinishBasic);
        player->Wait(0.1);
        // The result of the wait is ignored on purpose: after five seconds a graph that hangs is
        // still in Stuck, and that name is returned and fails the comparison.
        player->WaitUntil([&] { return graph.ActiveStateName() != "Stuck"; }, 5);
        return graph.ActiveStateName();
    }

    // Tells whether an action has put an object into this variable.
    static bool Holds(const std::string& variable) {
        return static_cast<bool>(Tutorials().Controller()->GetSceneObjectReference(variable));
    }

private:
    int _trials = 0;
};

TEST_F(TutorialActions, NoneLeavesItsGraphHanging) {
    // Pairs of actions and the state they must lead to. Many of them name things that do not
    // exist, because a missing button or ride must not stop a tutorial either. An unknown variant,
    // for example, answers No, and a tap asked for on "Nothing" ends in Missing.
    const std::pair<const char*, const char*> trials[] = {
        {R"(<ShowBlackCover Duration="0.2"/>)", "Finished"},
        {R"(<HideBlackCover Duration="0.2"/> <HideDialog/> <HideUiPointer/> <RefreshVariables/>)", "Finished"},
        {R"(<ShowUiPointerOverElement ElementName="Nothing"/> <ShowWorldPointerOverFindElement ElementName="Nothing"/>)",
         "Finished"},
        {R"(<ShowWorldPointerOverElement SceneElement="$SHOOTING_GALLERY_SHOP"/>)", "Finished"},
        {R"(<MoveCameraOverElement SceneObject="$Found"/> <LockCameraOnElement SceneObject="$Found"/>)", "Finished"},
        {R"(<GiveDiscoveryPointsForConstructionStart GeneratorId="SHOOTING_GALLERY"/>)", "Finished"},
        {R"(<ShowClientSaleFullScreen clientSaleId="NOTHING"/> <FindFirstGeneratorTokenSlot/> <FindGeneratorTokenSlot/>)",
         "Finished"},
        {R"(<IsTestAbVariantActive VariantName="generator_vault" YesEvent="Yes" NoEvent="No"/>)", "Yes"},
        {R"(<IsTestAbVariantActive VariantName="unheard_of" YesEvent="Yes" NoEvent="No"/>)", "No"},
        {R"(<HasEnteredRotatingEvent Yes="Yes" No="No"/>)", "No"},
        {R"(<CheckToggleButtonState ToggleButtonName="SettingsButton" ErrorEvent="Missing"/>)", "Missing"},
        {R"(<FocusOnFirstGeneratorVaultBarAction successEvent="Yes" failEvent="No"/>)", "No"},
        {R"(<OpenGeneratorVaultInfoMenu finishEvent="Yes"/>)", "Yes"},
        {R"(<CheckUserNick HasNickEvent="Yes" HasNotNickEvent="No"/>)", "No"},
        {R"(<ShouldExplainManagerAutomatizationAction yesEvent="Yes" noEvent="No"/>)", "Yes"},
        {R"(<ShouldCloseShopToEndGeneratorManagerTutorial yesEvent="Yes" noEvent="No"/>)", "No"},
        {R"(<StartTutorial Tutorial="Basic"/> <RequestReview/> <PauseCarsSpawning/> <ResumeCarsSpawning/>)",
         "Finished"},
        {R"(<WaitForVaultBarToFillAction generatorId="NOTHING" successEvent="Yes" failEvent="No"/>)", "No"},
        {R"(<ShowFocusOnElement elementName="BuildingPlot" sizeDelta="300 300" followElement="true"/>)", "Finished"},
        {R"(<ShowFocusOnElement elementName="SettingsButton"/> <ShowFocusOnElement elementName="Nothing"/>)",
         "Finished"},
        {R"(<HideFocusOnElement/> <CameraZoom zoom="0.5"/> <ShowQuestsWidget visible="true"/>)", "Finished"},
        {R"(<ShowQuestsWidget/> <HideHeaderMenu duration="0.1" waitForAnimation="true"/> <HideMainMenu/>)", "Finished"},
        {R"(<ShowHeaderMenu duration="0.1" waitForAnimation="true"/> <ShowMainMenuWithWait/>)", "Finished"},
        {R"(<FocusOnUIElementWidgetAction visible="true" elementName="SettingsButton"/>)", "Finished"},
        {R"(<FocusOnUIElementWidgetAction/> <HideCurrentMenu waitForAnimation="true"/> <HideAllMenus/>)", "Finished"},
        {R"(<IsCurrentMenu menuName="SettingsMenu" yesEvent="Yes" noEvent="No"/>)", "No"},
        {R"(<ShouldOpenMenuForManagerLevelUpGiveGems yesEvent="Yes" noEvent="No"/>)", "Yes"},
        {R"(<AskForTap control="Nothing"/>)", "Missing"},
        {R"(<AskForBuilding building="$Found"/>)", "Missing"},
    };
    // All trials run in one launch, so each finds the park as the one before left it. EXPECT lets
    // the rest go on after a failure, and the message names the actions at fault.
    for (const auto& [actions, outcome] : trials) {
        EXPECT_EQ(Outcome(actions), outcome) << actions;
    }
}

TEST_F(TutorialActions, TheFrameStaysOverAThingInTheParkWhileTheViewMoves) {
    Outcome(R"(<ShowFocusOnElement elementName="BuildingPlot" sizeDelta="300 300" followElement="true"/>)");
    // Moves the view after the frame has been placed. A frame that was placed only once would stay
    // behind.
    Service<CameraMovementController>()->FocusOnWorldPointAnimated(Vec3(0), 0.2f);
    player->Wait(1);
    Picture("FramedPlot");
    const Node& frame = *Scenes::FindNode("FocusOnElementWidget")->FindDescendant("Frame");
    const Vec2 plot = Camera::Main()->WorldToScreenPoint(Scenes::FindNode("BuildingPlot")->Position());
    // Compares the middle of the frame with the point at which the plot now appears, both on the
    // screen, and allows a distance of less than one.
    EXPECT_LT(glm::distance(UISpace::ScreenRect(*frame.GetComponent<RectTransform>()).Center(), plot), 1);
}

TEST_F(TutorialActions, TheLocksLeaveOnlyWhatTheyName) {
    // One control may be left, and nothing in the park. The steps below build on each other, since
    // a lock outlasts the graph that set it.
    Outcome(R"(<LockInputToElement ElementName="SettingsButton"/>)");
    EXPECT_EQ(player->Controls().Count(), 1);
    EXPECT_TRUE(player->CanTap("SettingsButton"));
    EXPECT_TRUE(player->Objects().IsEmpty());

    Outcome(R"(<FindGeneratorBuild generatorBuild="$Found"/> <MoveCamera FocusPoint="0 0 10" Duration="0.1"/>)");
    EXPECT_TRUE(Holds("Found"));

    // The opposite case: no control is left, and in the park the gallery can still be tapped.
    Outcome(R"(<MoveCameraOverElement SceneObject="$SHOOTING_GALLERY_SHOP" Duration="0.1"/>
               <LockInputToGenerator GeneratorType="ZONE"/>)");
    EXPECT_TRUE(player->Controls().IsEmpty());
    EXPECT_TRUE(player->CanTap(Gallery));

    // The input is freed while the camera is locked, which shows that the two locks do not depend
    // on each other.
    Outcome(R"(<UnlockInput/> <LockCamera/> <SetTimescale timeScale="2"/>)");
    EXPECT_TRUE(player->CanTap("SettingsButton"));
    EXPECT_TRUE(Tutorials().Controller()->IsCameraLocked());
    EXPECT_EQ(Time::Scale(), 2);

    Outcome(R"(<UnlockCamera/> <UnlockCameraFromSceneElement/>)");
    EXPECT_FALSE(Tutorials().Controller()->IsCameraLocked());
}

TEST_F(TutorialActions, EachStepIsReportedOnceAndOnlyTheLastToTheServer) {
    // The fixture has already launched without tutorials, so the game is started anew with the one
    // that is needed here.
    StartAfresh();
    LaunchWithOnly({FinishEvolution});
    const auto finishes = [] {
        // The closing quote belongs to the text, so an event whose name merely begins like this is
        // not counted.
        return platform::KitLog::Lines(R"(analytics.LogEvent ["DESIGN:Tutorial:FinishEvolution:Finish")").Count();
    };
    const int calls = player->Server().CountOf("Progress/Set");
    Tutorials().CompleteStep(FinishEvolution, 1);
    player->Wait(1);
    // The step before the last is not sent, so the server has counted no further call.
    EXPECT_EQ(player->Server().CountOf("Progress/Set"), calls);

    Relaunch();
    // The server was not told of that step, so the restart leads back to the beginning.
    EXPECT_EQ(Tutorials().FindCheckpoint(FinishEvolution), 0) << "the last step is played again";
    Tutorials().Complete(FinishEvolution);
    // Completed twice on purpose: the progress stays at 2 and the finish is logged once.
    Tutorials().Complete(FinishEvolution);
    player->Wait(1);
    EXPECT_EQ(Tutorials().FindProgress(FinishEvolution), 2);
    EXPECT_EQ(finishes(), 1);
}

TEST_F(TutorialActions, VisitorsComeOnCueAndAFullParkSkipsThem) {
    const char* cue =
        R"(<CreatePeopleWithStar quantity="1" stars="2" peopleCreated="$Found"/> <SpawnSpecialManagersClientAction/>
                         <CreatePeople quantity="2" originPoint="0 0 5"/> <ForceSpawnClientPair/>)";
    PeopleSystem& people = *Service<PeopleSystem>();
    EXPECT_EQ(Outcome(cue), "Finished");
    EXPECT_TRUE(Holds("Found") && Holds("SpecialClient"));
    // One visitor with stars, one special client, two people and a pair make six. More are
    // allowed, since others may come by themselves.
    EXPECT_GE(people.ActivePeopleCount(), 6);

    // Paused so that nobody leaves while the loop below adds visitors until the park takes no
    // more.
    Service<GameplaySystem>()->Pause();
    while (people.CreateNormalClient()) {
    }
    // The same cue cannot create anybody now. It has to end all the same, with both variables
    // empty, or a tutorial would hang in a full park.
    EXPECT_EQ(Outcome(cue), "Finished");
    EXPECT_FALSE(Holds("Found") || Holds("SpecialClient"));
}

} // namespace
} // namespace game
