#pragma once

#include "game/Game.h"

namespace game {

class EmployeeCabin;
class GeneratorModelBase;
class GeneratorQueueVisualModel;
class GeneratorVisualModel;
class IGeneratorManagerAutomatizationArrowWidgetUIModel;
class IGeneratorVaultBarWidgetModel;
class MarketSystem;
class TutorialSystem;
class VisualCollectionLoader;

/// Shows one building in its zone. It loads the template of the building's stage, and knows where everything in it
/// is. It changes no game state, and skips whatever the template lacks.
class GeneratorViewBase : public Component {
public:
    static constexpr int MAX_CABINS = 32;

    static void Describe(Type<GeneratorViewBase>& type);

    // The template.
    virtual void Init(const Ref<GeneratorModelBase>& model);
    /// True when the stage is not the one that was shown, or the queue changed. The action runs before a swap.
    bool RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals = {});
    void Tick(float deltaTime);
    /// The visitors in it stay in the park.
    virtual void DeleteLastVisual();
    virtual void Reset();
    /// Shows the cabins that have been bought; when forced, with all their seats free.
    void RefreshEmployees(bool isForced = false);
    void RefreshTicketOffice();
    void RefreshManager();
    virtual void RefreshUsage() {}
    virtual std::string GetVisualTemplate() const;

    const std::string& Id() const { return generatorStaticId; }
    const Ref<GeneratorModelBase>& GetModel() const { return _model; }
    const Ref<Node>& VisualElement() const { return _visualElement; }
    const Ref<GeneratorVisualModel>& VisualModel() const { return _visualModel; }

    // Cabins, stalls and counters.
    int GetMaxEmployees() const;
    Vec3 GetEmployeePosition(int index) const;
    Ref<Node> GetEmployeeSceneObject(int index) const;
    /// Also shows the seat as taken. Empty when the cabin has no such seat.
    Ref<Node> TryGetCustomerSeat(int employeeIndex, int seatIndex);
    /// Shows all the seats of a cabin as free.
    void UnactivateObjects(int employeeIndex);
    void ForceActivateAllCabins();

    // Where visitors go.
    Ref<GeneratorQueueVisualModel> GetCurrentQueue() const;
    Vec3 GetCostumerPosition(int employeeIndex) const;
    Vec3 GetLeaveCabinPosition() const;
    /// Visitors then vanish at the entry point and come out at the exit point.
    bool NeedsTeleport() const { return static_cast<bool>(GetExitPoint()); }
    Ref<Node> GetEntryPoint() const;
    Ref<Node> GetExitPoint() const;

    // Where figures and widgets stand.
    Ref<Node> GetGeneratorManagerPivot() const;
    Ref<Node> GetAnimationPosition() const;
    Ref<Node> GetUnderConstructionPivot() const;
    std::optional<Vec3> GetProgressWidgetPosition() const;
    std::optional<Vec3> GetProgressWidgetPositionForEmployee(int index) const;

    // Effects.
    virtual void PlayLevelUpParticles();
    virtual void PlayUpdateVisualParticles();
    virtual void PlayCabinBuiltParticles(int cabinIndex);
    virtual void StartBoost();
    virtual void FinishBoost();
    void RefreshPremiumBonusSpeedParticles();

    // The ride's motion.
    float GetAmusementAnimationDuration(bool simulateNextLevel = false) const;
    void PlayAmusementAnimations(float duration);
    /// Both leave the ride as it stood before its first run.
    void StopAllAnimations();
    void ResetAnimations();

    // The vault.
    void SetVaultBarWidgetModel(const Ref<IGeneratorVaultBarWidgetModel>& model);
    void SetVaultArrowWidgetModel(const Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel>& model);
    void RefreshVaultBar();
    /// Shows or hides the bar and the arrow.
    void SetIsVaultVisible(bool isVisible);
    void ShowVaultReadyAlert();
    void HideVaultReadyAlert();

    // A preview of the stage `test_suffix`, which starts by itself when no game runs.
    void EditorLoadVisual();
    void EditorUnloadVisual();

    std::string generatorStaticId; ///< Its zone.
    std::string templateFolder;
    std::string templatePrefix;
    std::string test_suffix = "1";

protected:
    void OnStart() override;
    virtual void OnAfterVisualRefresh(const Ref<Node>& visual, bool isFirstLoad);

    Inject<MarketSystem> _marketSystem;

    Ref<GeneratorModelBase> _model;
    Ref<Node> _visualElement;
    Ref<GeneratorVisualModel> _visualModel;

private:
    static constexpr int NoQueue = -1;

    void ChangeTemplate(const std::string& suffix);
    void LoadTemplate(const std::string& suffix);
    void RefreshIndexLabel();
    bool RefreshQueue();
    void InitializeVaultWidgets();
    int CurrentQueueIndex() const;
    Ref<EmployeeCabin> FindCabin(int employeeIndex) const;

    Inject<Container> _container;
    Inject<TutorialSystem> _tutorialSystem;

    Ref<VisualCollectionLoader> _loader;
    int _currentQueueIndex = NoQueue;

    bool _isVaultVisible = false;
    bool _isVaultAlertShown = false;
    Weak<IGeneratorVaultBarWidgetModel> _vaultBarWidgetModel;
    Weak<IGeneratorManagerAutomatizationArrowWidgetUIModel> _vaultArrowWidgetModel;
};

} // namespace game
