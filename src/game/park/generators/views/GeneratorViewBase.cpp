#include "game/park/generators/views/GeneratorViewBase.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/text/WorldLabel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/generators/employees/EmployeeCabin.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/vault/GeneratorVaultReadyView.h"
#include "game/park/generators/views/AmusementAnimation.h"
#include "game/park/generators/views/GeneratorQueueVisualModel.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/generators/views/TemplateSearch.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/vault/GeneratorVaultBarWidget.h"
#include "game/park/view/MarketVisualModel.h"
#include "game/park/view/VisualCollectionLoader.h"
#include "game/park/visitors/people/Man.h"

namespace game {

namespace {

// How long a run takes when the template cannot say, in seconds.
constexpr float TutorialRunTime = 1.5f;
constexpr float RunTimeWithoutTemplate = 1;
constexpr float TurnTimeWithoutAnimation = 10;

void PlayIfPresent(const Ref<ParticleSystem>& particles) {
    if (particles) {
        particles->Play();
    }
}

/// 12 in "SECURITY12_B"; 0 in a text without digits.
int FirstNumberIn(std::string_view text) {
    constexpr std::string_view Digits = "0123456789";
    text.remove_prefix(std::min(text.find_first_of(Digits), text.size()));
    return ParseInt(text.substr(0, text.find_first_not_of(Digits))).value_or(0);
}

} // namespace

DESCRIBE(GeneratorViewBase) {
    INJECT(_container, _marketSystem, _tutorialSystem);
    FIELDS(generatorStaticId, templateFolder, templatePrefix, test_suffix);
}

// ---- The template ----

void GeneratorViewBase::Init(const Ref<GeneratorModelBase>& model) {
    DeleteLastVisual();
    _model = model;
    _currentQueueIndex = NoQueue;
    _loader = _container->Create<VisualCollectionLoader>(templateFolder, templatePrefix, GetNode());
    RefreshVisuals(true);
}

bool GeneratorViewBase::RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals) {
    if (!_model || !_loader || (_model->IsAttractionRide() && _model->IsLockedByEvolution())) {
        return false;
    }

    const bool isFirstLoad = !_visualElement;
    const std::string suffix = std::to_string(_model->CurrentIndexTemplate());
    const bool isInScene = !isFirstLoad && _loader->IsCurrentVisualInScene(suffix);
    const bool isChanging = changeVisuals && !isInScene;
    if (isChanging) {
        beforeRefreshVisuals();
        ChangeTemplate(suffix);
    }
    if (isChanging || _model->Level() == _model->LevelForCurrentTier()) {
        OnAfterVisualRefresh(_visualElement, isFirstLoad);
    }

    RefreshEmployees(isChanging);
    RefreshManager();
    RefreshTicketOffice();
    if (_visualModel) {
        _visualModel->ShowTrims(_model->Level());
    }
    RefreshPremiumBonusSpeedParticles();
    const bool hasQueueChanged = RefreshQueue();
    RefreshUsage();
    RefreshVaultBar();
    return !isInScene || hasQueueChanged;
}

void GeneratorViewBase::ChangeTemplate(const std::string& suffix) {
    const std::string previousName = _visualElement ? _visualElement->Name() : "nothing";
    DeleteLastVisual();
    LoadTemplate(suffix);
    if (!_visualModel) {
        Debug::LogWarningFormat("No template was found for stage {} of {}", suffix, Id());
        return;
    }
    Debug::Log("Changed visual from " + previousName + " to " + _visualElement->Name());

    RefreshIndexLabel();
    SetActiveIfPresent(_visualModel->generatorManager, true);
    if (_model->IsBoosted()) {
        StartBoost();
    }
}

void GeneratorViewBase::LoadTemplate(const std::string& suffix) {
    _visualElement = _loader->TryLoad(suffix).instance;
    _visualModel = _visualElement ? _visualElement->GetComponent<GeneratorVisualModel>() : nullptr;
    if (_visualModel) {
        if (const auto island = GetNode().GetComponentInParent<MarketVisualModel>()) {
            island->UseOwnModels(*_visualElement);
        }
        _visualModel->RefreshReferences();
    }
}

void GeneratorViewBase::OnAfterVisualRefresh(const Ref<Node>&, bool isFirstLoad) {
    if (!isFirstLoad) {
        PlayUpdateVisualParticles();
    }
    InitializeVaultWidgets();
}

void GeneratorViewBase::Tick(float deltaTime) {
    if (_visualModel && _visualModel->generatorVaultBarWidget && _vaultBarWidgetModel) {
        _visualModel->generatorVaultBarWidget->Tick(deltaTime);
    }
}

void GeneratorViewBase::DeleteLastVisual() {
    if (!_visualElement) {
        return;
    }
    for (const Ref<Man>& visitor : _visualElement->GetComponentsInChildren<Man>(Inactive::Include)) {
        visitor->ResetToParent();
    }
    _loader->Unload();
    _visualElement = nullptr;
    _visualModel = nullptr;
}

void GeneratorViewBase::Reset() {
    DeleteLastVisual();
}

std::string GeneratorViewBase::GetVisualTemplate() const {
    return _model->CurrentLevelTemplate();
}

void GeneratorViewBase::RefreshEmployees(bool isForced) {
    for (int index = 0; index < GetMaxEmployees(); ++index) {
        const bool isBought = index < _model->TotalEmployees();
        SetActiveIfPresent(GetEmployeeSceneObject(index), isBought);
        if (isForced || !isBought) {
            UnactivateObjects(index);
        }
    }
}

void GeneratorViewBase::RefreshManager() {
    if (_visualModel && _model->IsAttractionRide() && !_model->IsLockedByEvolution()) {
        SetActiveIfPresent(_visualModel->manager, false);
    }
}

void GeneratorViewBase::RefreshIndexLabel() {
    if (_model->IsEntrance() && _visualModel->indexLabel) {
        _visualModel->indexLabel->SetText(ToDotSeparated(FirstNumberIn(_model->id)));
    }
}

void GeneratorViewBase::RefreshTicketOffice() {
    if (_visualModel) {
        SetActiveIfPresent(_visualModel->ticketOffice, true);
        SetActiveIfPresent(_visualModel->ticketOfficeGold, false);
    }
}

bool GeneratorViewBase::RefreshQueue() {
    const Ref<GeneratorQueueVisualModel> current = GetCurrentQueue();
    if (!current) {
        return false;
    }
    for (const Ref<GeneratorQueueVisualModel>& queue : _visualModel->queues) {
        queue->GetNode().SetActive(queue == current);
    }
    const int previousIndex = std::exchange(_currentQueueIndex, CurrentQueueIndex());
    return previousIndex != _currentQueueIndex;
}

int GeneratorViewBase::CurrentQueueIndex() const {
    return std::min(_model->CurrentQueueIndexTemplate(), _visualModel->queues.Count() - 1);
}

// ---- Cabins ----

int GeneratorViewBase::GetMaxEmployees() const {
    return _visualModel ? _visualModel->employees.Count() : 0;
}

Vec3 GeneratorViewBase::GetEmployeePosition(int index) const {
    const Ref<Node> spot = GetEmployeeSceneObject(std::max(0, std::min(index, GetMaxEmployees() - 1)));
    return spot ? spot->Position() : Vec3();
}

Ref<Node> GeneratorViewBase::GetEmployeeSceneObject(int index) const {
    return _visualModel && _visualModel->employees.HasIndex(index) ? _visualModel->employees[index] : nullptr;
}

Ref<EmployeeCabin> GeneratorViewBase::FindCabin(int employeeIndex) const {
    const Ref<Node> spot = GetEmployeeSceneObject(employeeIndex);
    return spot ? spot->GetComponent<EmployeeCabin>() : nullptr;
}

Ref<Node> GeneratorViewBase::TryGetCustomerSeat(int employeeIndex, int seatIndex) {
    const Ref<EmployeeCabin> cabin = FindCabin(employeeIndex);
    if (!cabin || !cabin->seats.HasIndex(seatIndex) || !cabin->seats[seatIndex]) {
        return nullptr;
    }
    cabin->ActivateObject(seatIndex);
    return cabin->seats[seatIndex];
}

void GeneratorViewBase::UnactivateObjects(int employeeIndex) {
    if (!_visualModel) {
        Debug::LogWarning("Visual model or employees are null on Unactivate Objects");
    } else if (const Ref<EmployeeCabin> cabin = FindCabin(employeeIndex)) {
        cabin->UnactivateObjects();
    } else {
        Debug::LogWarningFormat("Cabin dictionary doesnt contain key {0} on Unactivate Objects", employeeIndex);
    }
}

void GeneratorViewBase::ForceActivateAllCabins() {
    for (int index = 0; index < MAX_CABINS && FindCabin(index); ++index) {
        FindCabin(index)->ActivateAllObjects();
    }
}

// ---- Places ----

Ref<GeneratorQueueVisualModel> GeneratorViewBase::GetCurrentQueue() const {
    return _visualModel && !_visualModel->queues.IsEmpty() ? _visualModel->queues[CurrentQueueIndex()] : nullptr;
}

Vec3 GeneratorViewBase::GetCostumerPosition(int employeeIndex) const {
    if (!_model) {
        Debug::LogError("Customer position can't be found, generator model is null");
        return {};
    }

    if (!_visualModel) {
        Debug::LogError("VisualModel of generator is null " + Id());
    } else if (const List<Ref<Node>>& points = _visualModel->pointCustomer; points.IsEmpty()) {
        Debug::LogError("Customer position can't be found at " + Id());
    } else if (const Ref<Node>& point = points[employeeIndex % points.Count()]) {
        return point->Position();
    } else {
        Debug::LogErrorFormat("Customer position can't be found at {0} for index {1}", Id(), employeeIndex);
    }
    return GetNode().Position();
}

Vec3 GeneratorViewBase::GetLeaveCabinPosition() const {
    if (const Ref<GeneratorQueueVisualModel> queue = GetCurrentQueue(); queue && queue->leaveCabinPosition) {
        return queue->leaveCabinPosition->Position();
    }
    if (_visualModel && _visualModel->leaveCabinPosition) {
        return _visualModel->leaveCabinPosition->Position();
    }
    return GetNode().Position();
}

Ref<Node> GeneratorViewBase::GetEntryPoint() const {
    return _visualModel ? _visualModel->entryPoint : nullptr;
}

Ref<Node> GeneratorViewBase::GetExitPoint() const {
    return _visualModel ? _visualModel->exitPoint : nullptr;
}

Ref<Node> GeneratorViewBase::GetGeneratorManagerPivot() const {
    if (_visualModel && _visualModel->generatorManager) {
        return _visualModel->generatorManager;
    }
    return _visualModel && _visualModel->manager ? _visualModel->manager : Ref<Node>(GetNode());
}

Ref<Node> GeneratorViewBase::GetAnimationPosition() const {
    if (_visualModel && _visualModel->buyAnimationPosition) {
        return _visualModel->buyAnimationPosition;
    }
    return GetUnderConstructionPivot() ? nullptr : GetEmployeeSceneObject(0);
}

Ref<Node> GeneratorViewBase::GetUnderConstructionPivot() const {
    return _visualModel ? _visualModel->underConstructionPopupPosition : nullptr;
}

std::optional<Vec3> GeneratorViewBase::GetProgressWidgetPosition() const {
    if (!_visualModel || !_visualModel->progressWidgetPosition) {
        return std::nullopt;
    }
    return _visualModel->progressWidgetPosition->Position();
}

std::optional<Vec3> GeneratorViewBase::GetProgressWidgetPositionForEmployee(int index) const {
    const Ref<Node> spot = GetEmployeeSceneObject(index);
    const Ref<Node> point = spot ? spot->Find("ProgressWidgetPosition") : nullptr;
    return point ? point->Position() : GetProgressWidgetPosition();
}

// ---- Effects ----

void GeneratorViewBase::PlayLevelUpParticles() {
    if (_visualModel) {
        PlayIfPresent(_visualModel->levelUpParticle);
    }
}

void GeneratorViewBase::PlayUpdateVisualParticles() {
    if (_visualModel) {
        PlayIfPresent(_visualModel->updateVisualParticle);
    }
}

void GeneratorViewBase::PlayCabinBuiltParticles(int cabinIndex) {
    const Ref<EmployeeCabin> cabin = FindCabin(cabinIndex);
    if (cabin && cabin->buildParticle) {
        cabin->PlayBuildParticle();
    } else {
        PlayLevelUpParticles();
    }
}

void GeneratorViewBase::StartBoost() {
    if (_visualModel) {
        PlayIfPresent(_visualModel->boostParticles);
    }
}

void GeneratorViewBase::FinishBoost() {
    if (_visualModel && _visualModel->boostParticles) {
        _visualModel->boostParticles->Stop();
    }
}

void GeneratorViewBase::RefreshPremiumBonusSpeedParticles() {
    if (_visualModel) {
        SetActiveIfPresent(_visualModel->speedParticles, _model->IsPremiumBonusSpeedUnlocked());
    }
}

// ---- The ride's motion ----

float GeneratorViewBase::GetAmusementAnimationDuration(bool simulateNextLevel) const {
    if (_tutorialSystem->IsBasicTutorialPlaying()) {
        return TutorialRunTime;
    }
    if (!_visualModel) {
        return RunTimeWithoutTemplate;
    }
    const List<Ref<AmusementAnimation>>& animations = _visualModel->amusementAnimations;
    const float turnTime = animations.IsEmpty() ? TurnTimeWithoutAnimation : animations.First()->Length();
    return turnTime * static_cast<float>(_visualModel->turnsAmount) / _model->GetAnimationSpeed(simulateNextLevel);
}

void GeneratorViewBase::PlayAmusementAnimations(float duration) {
    if (!_visualModel) {
        Debug::LogError("No visual mode for generator view. Unable to PlayAmusementAnimations.");
        return;
    }
    for (const Ref<AmusementAnimation>& animation : _visualModel->amusementAnimations) {
        animation->Play(_model->GetAnimationSpeed(), duration);
    }
}

void GeneratorViewBase::StopAllAnimations() {
    if (!_visualModel) {
        return;
    }
    for (const Ref<AmusementAnimation>& animation : _visualModel->amusementAnimations) {
        animation->StopAndRewind();
    }
}

void GeneratorViewBase::ResetAnimations() {
    StopAllAnimations();
}

// ---- The vault ----

void GeneratorViewBase::SetVaultBarWidgetModel(const Ref<IGeneratorVaultBarWidgetModel>& model) {
    if (model) {
        _vaultBarWidgetModel = model;
        InitializeVaultWidgets();
    }
}

void GeneratorViewBase::SetVaultArrowWidgetModel(const Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel>& model) {
    if (model) {
        _vaultArrowWidgetModel = model;
        InitializeVaultWidgets();
    }
}

void GeneratorViewBase::InitializeVaultWidgets() {
    if (!_visualModel) {
        return;
    }
    if (const auto& bar = _visualModel->generatorVaultBarWidget) {
        bar->Initialize();
        bar->SetData(_vaultBarWidgetModel);
        bar->HideInstantly();
    }
    if (const auto& arrow = _visualModel->generatorVaultArrowWidget) {
        arrow->Initialize();
        arrow->SetData(_vaultArrowWidgetModel);
        arrow->GetNode().SetActive(false);
    }
    if (const auto& readyView = _visualModel->generatorVaultReadyView) {
        readyView->Initialize(_model->id);
    }
    HideVaultReadyAlert();
}

void GeneratorViewBase::RefreshVaultBar() {
    if (!_visualModel || !_isVaultVisible) {
        return;
    }
    if (const auto& bar = _visualModel->generatorVaultBarWidget; bar && _vaultBarWidgetModel) {
        bar->Show();
        bar->Refresh();
    }
    if (const auto& arrow = _visualModel->generatorVaultArrowWidget; arrow && _vaultArrowWidgetModel) {
        // The alert takes the arrow's place.
        arrow->GetNode().SetActive(!_isVaultAlertShown);
        if (!_isVaultAlertShown) {
            arrow->Refresh();
        }
    }
}

void GeneratorViewBase::SetIsVaultVisible(bool isVisible) {
    const bool wasVisible = std::exchange(_isVaultVisible, isVisible);
    if (!_visualModel || isVisible || !wasVisible) {
        return;
    }
    if (const auto& bar = _visualModel->generatorVaultBarWidget) {
        bar->HideInstantly();
    }
    if (const auto& arrow = _visualModel->generatorVaultArrowWidget) {
        arrow->GetNode().SetActive(false);
    }
}

void GeneratorViewBase::ShowVaultReadyAlert() {
    if (_visualModel && _visualModel->generatorVaultReadyView) {
        _visualModel->generatorVaultReadyView->Show();
        _isVaultAlertShown = true;
    }
}

void GeneratorViewBase::HideVaultReadyAlert() {
    if (_visualModel && _visualModel->generatorVaultReadyView) {
        _visualModel->generatorVaultReadyView->Hide();
    }
    _isVaultAlertShown = false;
}

// ---- Preview ----

void GeneratorViewBase::OnStart() {
    if (!_container) {
        EditorLoadVisual();
    }
}

void GeneratorViewBase::EditorLoadVisual() {
    _loader = New<VisualCollectionLoader>(templateFolder, templatePrefix, GetNode());
    LoadTemplate(test_suffix);
}

void GeneratorViewBase::EditorUnloadVisual() {
    DeleteLastVisual();
}

} // namespace game
