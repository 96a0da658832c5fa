/*
 * Joins the research tables to the player's records and answers for the bonuses they give.
 * Initialize builds the applicators and type controllers, then one controller per research, shared
 * between the map by id and the controller of its type. A refresh hands the player's records to
 * those shared controllers and then runs the type's applicator, if it has one. The multiplier and
 * active state queries go through the type controllers, so they need a refresh first, while
 * IsResearchActive asks the dynamic model directly.
 */
#include "game/features/figures/PremiumResearchSystem.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/figures/ResearchApplicators.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

List<std::string> IdsOf(const List<Ref<PremiumResearchStaticModel>>& researches) {
    return researches.Select([](const auto& research) { return research->id; });
}

} // namespace

DESCRIBE(PremiumResearchSystem) {
    INJECT(_container, _gameStaticModel, _gameDynamicModel, _rotatingEventsService);
}

// The type controllers must exist before the research controllers, because
// CreateResearchControllers looks each type up to register its researches. Making the type
// controllers anew also drops the researches they held from an earlier call.
void PremiumResearchSystem::Initialize() {
    CreateApplicators();
    CreateTypeControllers();
    CreateResearchControllers();
}

void PremiumResearchSystem::CreateApplicators() {
    using enum eResearchType;
    // A type left out of this map can still give a multiplier; a refresh then updates its level
    // but does nothing to the park.
    _applicators = {
        {SHOP_SPEED_MULT, _container->Create<ApplicatorShopSpeed>()},
        {SHOP_EARNING_MULT, _container->Create<ApplicatorShopEarnings>()},
        {NO_ADS, _container->Create<ApplicatorNoAds>()},
        {SHOP_ENTRANCE_EARNING_MULT, _container->Create<ApplicatorShopEntranceEarnings>()},
        {EVENT_SHOP_ENTRANCE_EARNING_MULT, _container->Create<ApplicatorEventShopEntranceEarnings>()},
        {PREMIUM_GENERATOR_BUFF_BONUSES, _container->Create<ApplicatorPremiumResearchGenerator>()},
    };
}

void PremiumResearchSystem::CreateTypeControllers() {
    using enum eResearchType;
    using Rule = ResearchMultiplierController::eMultiplierType;
    // Each type gets a controller object of its own, since a controller keeps the researches of a
    // single type. If two types shared one, FindResearch could return a research of the other
    // type.
    const auto perLevel = [&](Rule rule, std::initializer_list<eResearchType> types) {
        for (eResearchType type : types) {
            _researchTypes.Set(type, _container->Create<ResearchMultiplierController>(rule));
        }
    };

    // The bonus is the level times the bonus per level, used as it is: 2 per level at level 3
    // gives 6.
    perLevel(Rule::DEFAULT,
             {QUALITY_SEAL, BLACK_FRIDAY, SAINT_VALENTINE, FAST_TICKETS, DOUBLE_GACHAPON, ORDER_STAR_CAPACITY});
    // The bonus is added to 1: 0.25 per level at level 2 gives a multiplier of 1.5.
    perLevel(Rule::INCREASE, {FAMILY_MULT, CLIENTS_SPEED, CASHIER_SPEED_MULT, EVOLUTION_MULT, VIP_REWARD_BONUS_MULT,
                              SHOP_EARNING_MULT, PROFITS_MULT, MONEY_VAN_MULT, OFFLINE_DURATION});
    // The bonus is taken from 1: 0.25 per level at level 2 gives a multiplier of 0.5.
    perLevel(Rule::DECREASE, {SHOP_SPEED_MULT, SALARY_COST_MULT, CASHIER_COST_MULT, SHOP_COST_MULT, EMPLOYEE_COST_MULT,
                              EVOLUTION_COST_MULT});
    // Fractions of the bonus are dropped, so 0.5 per level gives 1 at level 2 and still 1 at level
    // 3.
    perLevel(Rule::FLOOR, {MAX_VIDEO_POWER_UP, VIDEO_POWER_UP});
    // These read the bonus listed for the level instead of multiplying by the level: a listed 0.2
    // gives 1.2, whatever the number of the level.
    for (eResearchType type : {ROTATING_EVENT_PRESTIGE_MULTIPLIER, ROTATING_EVENT_PRESTIGE_POINTS_MULTIPLIER}) {
        _researchTypes.Set(type, _container->Create<ResearchInLevelController>(Rule::INCREASE));
    }
    // The value listed for the level is the result itself, with nothing added to it.
    _researchTypes.Set(PREMIUM_CAR, _container->Create<ResearchInLevelController>(Rule::DEFAULT));
    // No multiplier rule is needed here, but the types must still be registered: without a
    // controller, GetResearchActiveState and HasResearch would answer false even for an owned
    // research.
    for (eResearchType type : {GENERAL_MANAGER, EVENT_GENERAL_MANAGER, NO_ADS}) {
        _researchTypes.Set(type, _container->Create<ResearchTypeController>());
    }
}

void PremiumResearchSystem::CreateResearchControllers() {
    _researchControllers.Clear();
    for (const Ref<PremiumResearchStaticModel>& research : StaticModels()) {
        // The same object goes into both maps, so a record set through the type controller is also
        // seen through FindController.
        const Ref<PremiumResearchController> controller = _container->Create<PremiumResearchController>(research);
        _researchControllers.Set(research->id, controller);
        // A research of a type without a controller is still kept by id, so it can be found and
        // refreshed, but the queries by type don't see it.
        if (const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(research->Type())) {
            typeController->AddResearch(controller);
        }
    }
}

// Goes through the player's records and not the tables, so a research without a record is neither
// updated nor applied.
void PremiumResearchSystem::RefreshAll() {
    for (const Ref<PremiumResearchDynamicModel>& owned : _gameDynamicModel->premiumResearches.Values()) {
        RefreshResearch(owned->templateId);
    }
}

void PremiumResearchSystem::RefreshResearch(const std::string& templateId) {
    const Ref<PremiumResearchDynamicModel> owned = _gameDynamicModel->GetPremiumResearch(templateId);
    if (!owned) {
        Debug::LogError("Research with id " + templateId + " not found in dynamic data");
        return;
    }
    const Ref<PremiumResearchController> controller = FindController(owned->templateId);
    if (!controller) {
        return; // The player owns a research that the tables no longer have.
    }

    // The type controller finds the shared controller by template id and gives it the record. The
    // other branch serves types that have no type controller. Either way this comes before the
    // applicator, so a query made while it runs already meets the new record.
    if (const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(controller->Type())) {
        typeController->RefreshResearch(owned);
    } else {
        controller->SetDynamicModel(owned);
    }
    // Runs at each refresh and whatever the level in the record, so an applicator must bear being
    // repeated.
    if (const Ref<ApplicatorBase> applicator = _applicators.GetOr(controller->Type())) {
        applicator->Apply(*owned, *controller->StaticModel());
    }
}

// A type without a controller gives 1, which leaves a product unchanged, so callers can multiply
// without checking. The level defaults to the marker for the player's own level.
double PremiumResearchSystem::GetResearchMultiplier(eResearchType type, const std::string& shopId,
                                                    bool simulateNextLevel, int level, bool secondaryBonus) const {
    const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(type);
    return typeController ? typeController->GetMultiplier(shopId, simulateNextLevel, level, secondaryBonus) : 1;
}

double PremiumResearchSystem::GetCurrentLevelResearchMultiplier(eResearchType type, const std::string& shopId) const {
    return GetResearchMultiplier(type, shopId, false);
}

// Also works before the first level is gained: from level 0 it previews level 1, so an increase of
// 0.1 per level gives 1.1.
double PremiumResearchSystem::GetNextLevelResearchMultiplier(eResearchType type, const std::string& shopId) const {
    return GetResearchMultiplier(type, shopId, true);
}

// Adds up all researches of the type instead of picking one by shop. The 1 for an unknown type
// equals the sum's starting value.
double PremiumResearchSystem::GetResearchSecondaryAccumulatedBonus(eResearchType type) const {
    const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(type);
    return typeController ? typeController->GetActiveResearchesAccumulatedBonus(true) : 1;
}

bool PremiumResearchSystem::GetResearchActiveState(eResearchType type, const std::string& shopId) const {
    const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(type);
    return typeController && typeController->GetResearchActiveState(shopId);
}

bool PremiumResearchSystem::GetResearchActiveStateForCurrentEvent(eResearchType type, const std::string& shopId) const {
    const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(type);
    const std::string eventId = typeController ? typeController->GetActiveResearchEventID(shopId) : std::string();
    // The event id is empty when the research is inactive or belongs to no event. Testing that
    // first keeps an empty id from matching, and means the current event is looked up only when
    // there is something to compare.
    return !eventId.empty() && eventId == _rotatingEventsService->eventController()->model->data->id;
}

bool PremiumResearchSystem::HasResearch(eResearchType type, const std::string& shopId) const {
    const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(type);
    const Ref<PremiumResearchController> research = typeController ? typeController->FindResearch(shopId) : nullptr;
    // Only the presence of a record counts; the level and the current island are not looked at.
    return research && research->DynamicModel();
}

// The controller learns of a record only through a refresh, so ask this after RefreshAll.
bool PremiumResearchSystem::HasPremiumResearch(const std::string& templateId) const {
    const Ref<PremiumResearchController> research = FindController(templateId);
    return research && research->CurrentLevel() > 0;
}

bool PremiumResearchSystem::IsResearchActive(const std::string& templateId) const {
    const Ref<PremiumResearchDynamicModel> owned = _gameDynamicModel->GetPremiumResearch(templateId);
    return owned && owned->level > 0;
}

Ref<PremiumResearchController> PremiumResearchSystem::FindController(const std::string& templateId) const {
    return _researchControllers.GetOr(templateId);
}

// Unlike the queries above, which quietly fall back, this logs a missing type. It still returns
// null then, so the caller has to check.
Ref<ResearchTypeController> PremiumResearchSystem::GetResearchTypeController(eResearchType type) const {
    const Ref<ResearchTypeController> typeController = _researchTypes.GetOr(type);
    if (!typeController) {
        Debug::LogErrorFormat("Couldn't find ResearchTypeController for {0}", EnumName(type));
    }
    return typeController;
}

// Builds a new list of interface references, so changing the list leaves the system's own map as
// it was.
List<Ref<IPremiumResearchController>> PremiumResearchSystem::Controllers() const {
    List<Ref<IPremiumResearchController>> controllers;
    controllers.AddRange(_researchControllers.Values());
    return controllers;
}

List<Ref<PremiumResearchStaticModel>> PremiumResearchSystem::StaticModels() const {
    return _gameStaticModel->premiumResearches.Values();
}

Ref<PremiumResearchStaticModel> PremiumResearchSystem::GetResearchStaticModel(const std::string& templateId) const {
    return _gameStaticModel->premiumResearches.GetOr(templateId);
}

// Searches the tables one by one and returns the first match, or null if no research is sold under
// that id.
Ref<PremiumResearchStaticModel> PremiumResearchSystem::GetResearchStaticModelByInApp(const std::string& inAppId) const {
    return StaticModels().FindOrDefault([&](const auto& research) { return research->in_app == inAppId; });
}

// Prices sit in a table of their own under the same template id, so a research can exist while
// this returns null.
Ref<PremiumResearchPricingStaticModel>
PremiumResearchSystem::GetResearchPricingStaticModel(const std::string& templateId) const {
    return _gameStaticModel->premiumResearchesPricing.GetOr(templateId);
}

List<std::string> PremiumResearchSystem::GetResearchesTemplateIds() const {
    return IdsOf(StaticModels());
}

List<std::string> PremiumResearchSystem::GetResearchTemplatesIDsByType(eResearchType type) const {
    return IdsOf(StaticModels().Where([&](const auto& research) { return research->Type() == type; }));
}

List<std::string> PremiumResearchSystem::GetResearchTemplatesIDsByCategory(eResearchCategory category,
                                                                           const std::string& shopId) const {
    return IdsOf(StaticModels().Where([&](const auto& research) {
        // An empty shop id switches the shop filter off; otherwise the research must list that
        // shop.
        return research->Category() == category && (shopId.empty() || research->shop.Contains(shopId));
    }));
}

} // namespace game
