/*
 * Sends money vans into the park and pays for those that are clicked. Initialize prepares the pool
 * of views and draws the first van; Tick counts down and calls SpawnVan, which brings the van and
 * draws the tier and delay of the next. A click pays the reward and sends the van off, and
 * DestroyVan then frees its view for another. vansPool and vansUsage run in parallel by index,
 * while views and models hold the vans in the park by id.
 */
#include "game/park/visitors/vans/MoneyVanSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/vans/MoneyVanStaticModel.h"

namespace game {
namespace {

constexpr int FirstVanId = 1;

/// Outlives the park, so that only the very first van is early or late.
struct NextVan {
    int ID = FirstVanId;
};

} // namespace

DESCRIBE(MoneyVanSystem) {
    INJECT(_container, gameStaticModelProvider, premiumResearchSystem, researchesSystem, bonusesSystem,
           currenciesSystem, currencyRewardsUseCases, _marketSystem, MessageBus, _tutorialSystem);
}

void MoneyVanSystem::Initialize() {
    vansPool = _marketSystem->View()->GetMoneyVanViews();
    if (vansPool.IsEmpty()) {
        Debug::LogErrorFormat("Market view ({}) should have van views associated",
                              _marketSystem->View()->GetNode().Name());
    }
    // One flag for each view, at the same index as in vansPool; FreeView below needs the list at
    // its full length.
    vansUsage.Resize(vansPool.Count());
    views.Clear();
    models.Clear();
    // Has to be loaded before PrepareNextVanSpawn, which reads the tables from it.
    _template = gameStaticModelProvider->GetMoneyVan("VANS");

    for (const Ref<MoneyVanView>& view : vansPool) {
        InjectSubtree(*_container, view->GetNode());
        view->Initialize();
        view->OnClicked = Action<MoneyVanView&>(this, &MoneyVanSystem::OnMoneyVanClicked).Weakly();
        FreeView(*view);
    }
    PrepareNextVanSpawn();
}

void MoneyVanSystem::Tick(float deltaTime) {
    // The countdown stands still while all views are taken or the basic tutorial is unfinished,
    // and resumes where it stopped.
    if (!HasAvailableView() || !_tutorialSystem->IsCompleted(ETutorial::FinishBasic)) {
        return;
    }
    timeRemainingForVan -= deltaTime;
    if (timeRemainingForVan < 0) {
        SpawnVan();
    }
}

// The van is created before the next one is prepared, because PrepareNextVanSpawn overwrites
// nextVanTier and checks whether an id has been given out yet. It runs even if no view was free,
// so the countdown starts anew in either case.
Ref<MoneyVanView> MoneyVanSystem::SpawnVan() {
    const Ref<MoneyVanView> view = CreateVan(nextVanTier);
    if (view) {
        view->GoToParkingSlot();
    }
    PrepareNextVanSpawn();
    return view;
}

Ref<MoneyVanView> MoneyVanSystem::CreateVan(int tier) {
    // The id is used up even when no view turns out to be free, so ids may have gaps.
    const Ref<MoneyVanModel> van = New<MoneyVanModel>(GenerateNewId(), CalculateRandomMultiplier(tier));
    const Ref<MoneyVanView> view = FindAvailableView();
    if (!view) {
        return nullptr;
    }

    UseView(*view);
    view->Show(van);
    models.Add(van->Id, van);
    views.Add(van->Id, view);
    return view;
}

void MoneyVanSystem::OnMoneyVanClicked(MoneyVanView& view) {
    const double amount = CalculateReward(*view.Model());
    // The id is copied for the callback, which runs after the van has left and needs neither the
    // view nor its model to find it.
    const int id = view.Model()->Id;

    _lastMoneyVanClicked = view;
    _marketSystem->AddToStatistic(QuestConstants::TRUCKS_COLLECTED, 1);
    currenciesSystem->Add(CurrencyIds::Money, amount, {"MONEY_VAN"}, {}, false, "FOOD_TRUCK");
    view.LeaveParkingSlot({this, [this, id] { DestroyVan(id); }});

    currencyRewardsUseCases->ShowCurrencyReward(CurrencyIds::Money, amount, view.VisualElement());
    MessageBus->Notify(MoneyVanClaimedEvent{view});
}

double MoneyVanSystem::CalculateReward(const MoneyVanModel& van) const {
    double amount = _marketSystem->CurrentIslandModel()->TotalProductionPerSecond() * van.Multiplier *
                    premiumResearchSystem->GetCurrentLevelResearchMultiplier(eResearchType::MONEY_VAN_MULT);
    amount += amount * researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_GOURMET_FOOD);
    return amount * GetMultiplierFromBonuses();
}

float MoneyVanSystem::GetMultiplierFromBonuses() const {
    return 1 + bonusesSystem->GetGlobalBonus(BonusesConstants::FOOD_INCOME_MULTIPLIER_BONUS_ID);
}

// The view is looked up and freed before its entry is removed, since the id leads to it only
// through that map.
void MoneyVanSystem::DestroyVan(int id) {
    if (const Ref<MoneyVanView> view = FindView(id)) {
        FreeView(*view);
    }
    views.Remove(id);
    models.Remove(id);
}

// The tier is drawn together with the delay and kept, so the wait and the later amount belong to
// the same tier. Research shortens the delay only: 100 seconds with a bonus of 0.25 become 75, and
// an initial delay of 30 is then added in full, for 105.
void MoneyVanSystem::PrepareNextVanSpawn() {
    nextVanTier = CalculateRandomTier();
    const float delay = CalculateRandomSpawnDelay(nextVanTier);
    timeRemainingForVan = delay - delay * researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_MORE_FOOD);
    if (PerRun<NextVan>().ID == FirstVanId) {
        timeRemainingForVan += _template->initialVehicleSpawnDelay;
    }
}

int MoneyVanSystem::CalculateRandomTier() const {
    return TierOfDraw(_template->probabilities, Random::Range(0.0f, 100.0f));
}

// Adds up the percentages and takes the first tier whose sum reaches the draw. With 70, 25 and 5,
// a draw of 80 passes 70 and stops at 95, which is tier 1; a draw of exactly 70 is still tier 0.
// If the sums fall short of the draw, the last tier is taken. The table must have an entry, or the
// result is -1.
int MoneyVanSystem::TierOfDraw(const List<float>& probabilities, float draw) {
    float sum = 0;
    const int tier = probabilities.FindIndex([&](float probability) { return draw <= (sum += probability); });
    return tier >= 0 ? tier : probabilities.Count() - 1;
}

float MoneyVanSystem::CalculateRandomSpawnDelay(int tier) const {
    return Random::Range(_template->minSpawnDelay[tier], _template->maxSpawnDelay[tier]);
}

float MoneyVanSystem::CalculateRandomMultiplier(int tier) const {
    return Random::Range(_template->minAmount[tier], _template->maxAmount[tier]);
}

int MoneyVanSystem::GenerateNewId() {
    return PerRun<NextVan>().ID++;
}

Ref<MoneyVanView> MoneyVanSystem::GetFirstUsedView() const {
    return views.IsEmpty() ? nullptr : views.Values().First();
}

Ref<MoneyVanView> MoneyVanSystem::GetRandomUnusedView() const {
    return vansPool.IsEmpty() ? nullptr : vansPool.First();
}

Ref<MoneyVanView> MoneyVanSystem::FindAvailableView() const {
    return HasAvailableView() ? vansPool[vansUsage.IndexOf(false)] : nullptr;
}

// Keeps the flag and the node's visibility in step. The view has to come from vansPool, as its
// place there is the index of its flag.
void MoneyVanSystem::SetIsInUse(MoneyVanView& view, bool isInUse) {
    vansUsage[vansPool.IndexOf(&view)] = isInUse;
    view.GetNode().SetActive(isInUse);
}

} // namespace game
