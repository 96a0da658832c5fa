#pragma once

#include "game/features/minigames/MinigameMenuFinishLaunchEvent.h"
#include "game/features/tutorials/ITutorialEventsListener.h"
#include "game/features/tutorials/TutorialsController.h"
#include "game/park/selection/SelectSystem.h"

namespace game {

class BiGameEventUseCases;
class CallFactory;
class CarController;
class FilteredInputModule;
class GalvoraUISystem;
class IAnalyticsProvider;
class IGameDynamicModel;
class SaveSystem;

/// How far the player is through one tutorial.
class Tutorial : public virtual Object {
public:
    static void Describe(Type<Tutorial>& type);

    bool IsCompleted() const { return LastCompletedStep >= Steps; }
    /// Its key on the device and on the server.
    std::string ProgressId() const { return EnumName(Id); }

    ETutorial Id = ETutorial::None;
    int Steps = 0;
    int LastCompletedStep = 0;
};

/// Guides the player through what is new. It keeps each tutorial's progress and decides which one plays; the tutorials
/// themselves are graphs under the scene's `TutorialsController`. Its locks also keep the park still during the start
/// and an evolution.
class TutorialSystem : public ITutorialEventsListener {
public:
    struct Settings {
        static void Describe(Type<Settings>& type);

        Array<Ref<Tutorial>> Tutorials; ///< When several are due, the first one starts.
    };

    static void Describe(Type<TutorialSystem>& type);

    void OnInject() override;
    /// Runs at every load of the park. Only the first asks what the server knows.
    void Initialize();
    /// Empty in a scene without tutorials.
    Ref<TutorialsController> Controller() const;
    FilteredInputModule& Input() const;

    // ---- Progress (TutorialSystemProgress.cpp). A tutorial without a record is never completed. ----

    void LoadFromDisk();
    void LoadFromDisk(ETutorial id);
    Ref<Tutorial> FindTutorial(ETutorial id) const;
    bool IsCompleted(ETutorial id) const;
    bool AreAllStepsCompleted(ETutorial id) const { return IsCompleted(id); }
    bool IsStepCompleted(ETutorial id, int step) const;
    bool ArePreviousTutorialsCompleted(ETutorial id) const;
    int FindCheckpoint(ETutorial id) const;
    /// The step that the server knows of.
    int FindProgress(ETutorial id) const { return FindProgress(EnumName(id)); }
    int FindProgress(const std::string& progressId) const;
    int GetIslandLastTimeVisitedOnLoad(const std::string& islandId) const;

    /// Stores and reports it. The server hears only of the last one.
    void CompleteStep(ETutorial id, int step);
    void Complete(ETutorial id);

    // ---- Starting and finishing. Asking whether one is due completes it if the player has outgrown it. ----

    bool AreTutorialSystemActive() const { return _tutorialsActive; }
    /// While this is off no tutorial starts.
    void SetTutorialActive(bool isActive) { _tutorialsActive = isActive; }
    bool IsAnyTutorialRunning() const override;
    /// The very first tutorial, during which the park runs at a pace of its own.
    bool IsBasicTutorialPlaying() const;

    bool ShouldStartTutorial(ETutorial id, bool ingnoreTutorialsActive = false);
    bool ShouldStartAnyTutorial();
    /// One of those that take the place of the greetings when the player arrives.
    bool ShouldStartAnyEntryTutorial();

    /// The first that is due, if any. In the player's own time, only what explains the open menu.
    void StartTutorial();
    void StartTutorial(ETutorial id);
    bool TryStartTutorial(ETutorial id);
    bool TryStartFollowUpTutorials(ETutorial finished);
    void TryToStartMoneyRelatedTutorial();
    void TryStartMinigameTutorials();
    /// Completes it, and starts whichever is next.
    void FinishTutorial(ETutorial id);

    // ---- What the graphs do (TutorialSystemStaging.cpp) ----

    /// Leaves only the control of that name clickable; the park can be neither tapped nor moved.
    void LockInput(const std::string& allowedElementName);
    /// No control is clickable, and in the park only what is of one type.
    void LockInputToGeneratorType(SelectController::eType type);
    void UnlockInput();

    /// Also holds the player to the dialog.
    void ShowDialog(const std::string& messageKey, const std::string& sheet, const std::string& messageIcon,
                    TutorialDialog::Character character, TutorialDialog::Face face, const Action<>& onLineDispatched);
    void HideDialog(const Action<>& onFinished);
    void ShowUiPointer(Node& element, float offsetX, float offsetY, bool shouldFlip);
    void HideUiPointer();
    void ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished = {}, Vec3 rotation = {});
    void HideWorldPointer(const Action<>& onFinished = {});
    void ShowBlackCover(float duration, const Action<>& onFinished);
    void HideBlackCover(float duration, const Action<>& onFinished);

    void PauseSystems();
    void ResumeSystems();

    /// Sends for one when none is on its way.
    Ref<CarController> GetCarGoingToParking();

    void LockCamera();
    void UnlockCamera();
    void LockCameraOnElement(Node& sceneObject);
    void UnlockCameraFromSceneElement() { UnlockCamera(); }
    void MoveCamera(Vec3 focusPoint, float duration, const Action<>& onFinish = {});

    // ---- What the park tells it (TutorialSystemEvents.cpp) ----

    void OnPeopleSpawnedFromCar(const PeopleSpawnedFromCarEvent& event) override;
    void OnPeoplePayInCheckout(const PeoplePayInCheckoutEvent& event) override;
    void OnMenuOpent(const MenuOpentEvent& event) override;
    void OnMenuClosed(const MenuClosedEvent& event) override;
    void OnProductUpgraded(const ProductUpgradedEvent& event) override;
    void OnParkingUpgraded(const ParkingUpgradedEvent& event) override;
    void OnEmployeeHire(const HireEmployeeEvent& event) override;
    void OnMoneyVanClaimed(const MoneyVanClaimedEvent& event) override;
    void OnMoneyAdded(const MoneyAddedEvent& event) override;
    void OnShopBuild(const ShopBuildEvent& event) override;
    void OnPeopleStartsBuyingProduct(const PeopleBuyProductStartedEvent& event) override;
    void OnPeopleBuysTicket(const PeopleBuyTicketEvent& event) override;
    void OnPeopleFinishesBuyingProduct(const PeopleBuyProductFinishedEvent& event) override;
    void OnPeopleCheckoutStarted(const PeopleCheckoutStartedEvent& event) override;
    void OnPeopleCheckoutFinished(const PeopleCheckoutFinishedEvent& event) override;
    void OnRadioTabSelected(const RadioTabSelectedEvent& event) override;
    void OnGrandRewardsTabSelected(const GrandRewardsTabSelectedEvent& event) override;
    void OnDorodeDavuraRewardClaimed(const DorodeDavuraRewardClaimEvent& event) override;
    void OnIslandTabSelected(const IslandTabSelectedEvent& event) override;
    void OnShopTabSelected(const ShopTabSelectedEvent& event) override;
    void OnChangeIsland(const ChangeIslandEvent& event) override;
    void OnCampaignPurchased(const CampaignPurchasedEvent& event) override;
    void OnEvolutionTutorialFinished(const EvolutionTutorialFinishedEvent& event) override;
    void OnPopupOpened(const PopUpOpenedEvent& event) override;
    void OnPopupClosed(const PopUpClosedEvent& event) override;
    void OnMenusSettled(const MenusSettledEvent& event);
    void OnDraftBoosterClicked(const FreeDraftClickedEvent& event) override;
    void OnButtonClicked(const ButtonClickedEvent& event) override;
    void OnPermanentResearchUpgradeClicked(const PermanentResearchUpgradeClickedEvent& event) override;
    void OnParkingMarketingUpgraded(const ParkingMarketingUpgradedEvent& event) override;
    void OnSubMenuMenuOpened(const SubMenuOpenedEvent& event);
    void OnMinigameMenuFinishLaunch(const MinigameMenuFinishLaunchEvent& event);
    void OnOrderStarsAdded(const OrderStarsAddedEvent& event);
    void OnOrderStarted(const OrderStartedEvent& event);
    void OnOrderFinished(const OrderFinishedEvent& event);
    void OnOrderClaimed(const OrderClaimedEvent& event);

    /// A tutorial has ended, and no other is due.
    Event<> OnCurrentTutorialFinished;

private:
    void SyncWithServer();
    void CompleteFinishedTutorials();
    bool ShouldBeCompleted(ETutorial id) const;
    void ReportFinish(const Tutorial& tutorial);
    void ReportStep(const Tutorial& tutorial, int step);
    void SendProgress(const Tutorial& tutorial);
    Ref<Tutorial> FindDueTutorial();
    Routine StartNextAfterPlay();
    bool TryStartFirstOf(const List<ETutorial>& ids);
    void Send(const std::string& eventName);
    void SendWithLevel(const std::string& eventName, int level);

    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<CallFactory> _callFactory;
    Inject<IAnalyticsProvider> _analytics;
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    Inject<SelectSystem> _selectSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<FilteredInputModule> _input;

    Settings _settings;
    mutable Weak<TutorialsController> _controller;
    bool _tutorialsActive = false;
    bool _isSynchronized = false;
    RoutineHandle _play; ///< The player's own time after a tutorial.
};

/// Holds the list of tutorials, and binds their system.
class TutorialInstaller : public virtual Object {
public:
    static void Describe(Type<TutorialInstaller>& type);
    static void InstallBindings(Container& container);

    TutorialSystem::Settings settings;
};

} // namespace game
