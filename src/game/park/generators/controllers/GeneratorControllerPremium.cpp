/*
 * Runs a ride without visitors as a repeating show: a timer counts down in Tick, and when it runs
 * out at a level above zero the animation and the employees start again. Init and BuildOrLevelUp
 * both go through Activate, which gives the model a bonuses service made for this controller and
 * starts a run at once. Reset takes the bonuses back before the base class resets.
 */
#include "game/park/generators/controllers/GeneratorControllerPremium.h"

#include "game/features/offers/premium_rides/ui/UIGeneratorPremiumModel.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/park/generators/bonuses/GeneratorBonusesService.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GeneratorControllerPremium) {
    INJECT(_marketGameStaticModel, _generatorBonusesServiceFactory);
}

void GeneratorControllerPremium::Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) {
    GeneratorControllerBase::Init(model, view);
    _animationTimer = 0;
    if (Level() > 0) {
        Activate();
    }
    _uiModel = _container->Create<UIGeneratorPremiumModel>(Model()->StaticModel());
    _uiModel->AssociateInApp(GetAssociatedInApp());
    _view->ForceActivateAllCabins();
    RefreshGenerator();
}

void GeneratorControllerPremium::Tick(float deltaTime) {
    RefreshBoost(deltaTime);
    _animationTimer -= deltaTime;
    if (_animationTimer <= 0 && Level() > 0) {
        PlayAnimation();
    }
}

void GeneratorControllerPremium::Reset() {
    // Its bonuses hold only where it stands.
    if (const Ref<IGeneratorBonusesService>& bonuses = Model()->BonusesService()) {
        // Activate is what sets the service here, so a ride that never got above level zero may
        // have none to clear.
        bonuses->RemoveBonuses();
    }
    GeneratorControllerBase::Reset();
}

bool GeneratorControllerPremium::BuildOrLevelUp(bool changeVisuals) {
    const bool hasChanged = GeneratorControllerBase::BuildOrLevelUp(changeVisuals);
    // The test is on the level, not on hasChanged, so a call that leaves the looks alone still
    // renews the service and restarts the show.
    if (Level() > 0) {
        Activate();
    }
    return hasChanged;
}

bool GeneratorControllerPremium::RefreshVisuals(bool changeVisuals, const Action<>&) {
    const bool hasChanged = GeneratorControllerBase::RefreshVisuals(
        changeVisuals, {this, &GeneratorControllerPremium::BeforeRefreshVisuals});
    RefreshGenerator();
    RefreshEmployees();
    return hasChanged;
}

void GeneratorControllerPremium::Activate() {
    Model()->SetBonusesService(_generatorBonusesServiceFactory->Create(*this));
    PlayAnimation();
}

Ref<GeneratorModelPremium> GeneratorControllerPremium::Model() const {
    return _model.As<GeneratorModelPremium>();
}

Ref<GalvoraInAppStaticModel> GeneratorControllerPremium::GetAssociatedInApp() const {
    return _marketGameStaticModel->GetInApp(Model()->StaticModel()->associated_in_app).As<GalvoraInAppStaticModel>();
}

float GeneratorControllerPremium::AnimationDuration() const {
    return _model->amusementAnimationDuration + SecondsBetweenShowRuns;
}

int GeneratorControllerPremium::Level() const {
    return _model->CurrentIndexTemplate();
}

void GeneratorControllerPremium::OnBoostStarted() {
    _model->remainingTimeToLeaveCabin = -RIDE_FINISH_DELAY;
    ForceEndProducingNow(true);
}

const GeneratorStaticModelCommonWithBonuses& GeneratorControllerPremium::BonusesRecord() const {
    return *Model()->StaticModel();
}

void GeneratorControllerPremium::PlayAnimation() {
    PlayAmusementAnimation();
    StartAllEmployees();
    // Set afresh rather than added to what is left, so the overshoot of a late frame is dropped: a
    // timer at -0.02 restarts from the full duration, not from 0.02 less.
    _animationTimer = AnimationDuration();
}

void GeneratorControllerPremium::BeforeRefreshVisuals() {
    if (_model->IsAttractionRide()) {
        ForceEndProducingNow(true);
    }
}

} // namespace game
