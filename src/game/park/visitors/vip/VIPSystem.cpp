/*
 * Times the investors' visits, draws their rewards and pays them out. Tick counts up to the next
 * delay and then creates a helicopter with one passenger, whose money is set at once or whose gems
 * are asked of the server. A claim marks the vehicle, pays each passenger and then lets the
 * vehicle leave or offer again. Server answers may come late, so each is checked against the
 * current passengers. Cars have their own map, and a helicopter is not created while that map
 * holds one.
 */
#include "game/park/visitors/vip/VIPSystem.h"

#include "engine/ui/RectTransform.h"
#include "game/base/frameworks/assertions/IAssertionSystem.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/CallFactory.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vip/CarVIPController.h"
#include "game/park/visitors/vip/InvestorCalls.h"
#include "game/park/visitors/vip/PeopleVIPController.h"
#include "game/park/visitors/vip/VIPHelicopter.h"
#include "game/park/visitors/vip/VIPRewards.h"
#include "game/park/visitors/vip/VIPTemplates.h"
#include "game/ui/GalvoraUISystem.h"

#include <cmath>

namespace game {
namespace {

using RewardType = PeopleModel::RewardType;

// Averages the bounds of the middle tier. With 3 tiers the index is 1, so bounds of 10 and 20
// there give 15; with 4 tiers it is 2, the upper of the two middle ones. Both lists need an entry
// at that index.
float MiddleOf(const MoneyVanStaticModel& vipTemplate, const List<float>& lows, const List<float>& highs) {
    const int tier = vipTemplate.probabilities.Count() / 2;
    return (lows[tier] + highs[tier]) / 2;
}

} // namespace

DESCRIBE(VIPSystem) {
    INJECT(_container, _marketSystem, _staticModel, _uiSystem, _callFactory, _videoAdSystem, _tutorialSystem,
           _assertionSystem, _bonusesSystem, _researchesSystem, _premiumResearchSystem, _noAdsSaleController,
           _noAdsItemsService, _rewards);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

// Looked up anew on each call, so the figures follow the current island.
const MoneyVanStaticModel& VIPSystem::Template() const {
    return VIPTemplates::Find(*_staticModel, *_marketSystem->CurrentIslandModel());
}

void VIPSystem::Init() {
    DestroyHelicopter();
    InitialVIPSpawnDelay = Template().initialVehicleSpawnDelay;
    Debug::Log("INITIAL_TIME_VIP: " + ToText(InitialVIPSpawnDelay));
    NextVIPSpawnDelay = InitialVIPSpawnDelay - GetSpawnDelayReduction();
}

// The reduction is a share of the initial delay, and the same seconds also come off later waits.
// With an initial delay of 200 and a bonus of 0.1 it is 20 seconds: the first wait becomes 180,
// and a later draw of 120 becomes 100.
float VIPSystem::GetSpawnDelayReduction() const {
    return InitialVIPSpawnDelay * _researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_MORE_INVESTORS);
}

void VIPSystem::Tick(float deltaTime) {
    if (!IsVIPZoneAvailable()) {
        return;
    }
    ElapsedTimeSinceLastVIPSpawn += deltaTime;
    if (CanSpawnVIPCar()) {
        CreateHelicopter();
    }
}

// A refusal leaves the elapsed time as it is, so once the wait is over the visit starts on the
// first tick at which the other conditions hold too.
bool VIPSystem::CanSpawnVIPCar() const {
    if (ElapsedTimeSinceLastVIPSpawn < NextVIPSpawnDelay || !_cars.IsEmpty()) {
        return false;
    }
    return _videoAdSystem->IsVideoAvailable() && _tutorialSystem->IsCompleted(ETutorial::FinishBasic) &&
           _marketSystem->UserMeetRequirements(Template().requirement_parameters, Template().requirement_values);
}

void VIPSystem::CreateHelicopter() {
    const Ref<VIPHelicopter> helicopter = _gameplayPool->Provide<VIPHelicopter>("VIPHelicopter");
    helicopter->GetNode().SetPosition(_marketSystem->VIPSpawnPoint()->Position());
    helicopter->Initialize();
    // An investor still registered under this id is taken aboard with the reward it has, instead
    // of drawing a new one.
    helicopter->AddPassenger(IsVIPPerson(HelicopterPassengerId) ? FindPerson(HelicopterPassengerId)
                                                                : CreatePerson(HelicopterPassengerId));
    helicopter->PlayFlyInAnimation();
    _currentHelicopter = helicopter;
}

double VIPSystem::GetCurrentHelicopterMoneyReward(bool fromVideo) const {
    const double reward = _currentHelicopter ? _currentHelicopter->MoneyRewardAmount() : 0;
    return fromVideo ? reward : MoneyWithoutVideo(reward);
}

float VIPSystem::NoVideoDivisor() const {
    return Template().noVideoDivisor;
}

// With a divisor of 3, a reward of 900 pays 300 without the video. A divisor of 0 or less leaves
// the reward whole, which also avoids a division by zero.
double VIPSystem::MoneyWithoutVideo(double reward) const {
    return NoVideoDivisor() > 0 ? reward / NoVideoDivisor() : reward;
}

void VIPSystem::ClaimHelicopterReward(bool fromVideo) {
    if (_currentHelicopter) {
        ClaimReward(*_currentHelicopter, fromVideo);
    }
}

void VIPSystem::ClaimReward(InvestorVehicle& vehicle, bool fromVideo) {
    if (!vehicle.CanBeClaimed()) {
        return;
    }

    // Marked before anything is paid, so a second claim is refused while the server has yet to
    // answer.
    vehicle.BeginClaim();
    for (const Ref<PeopleVIPController>& person : vehicle.Passengers()) {
        // The weak reference alone is not enough: a pooled helicopter can outlive its visit, and
        // DestroyHelicopter empties its passenger list, which the second check notices.
        const auto onClaimed = [vehicle = Weak<InvestorVehicle>(vehicle), person](bool isPaid) {
            // The player may have left the island, and the vehicle with it, before the server answered.
            if (!vehicle || !vehicle->Passengers().Contains(person)) {
                return;
            }
            if (isPaid) {
                vehicle->Leave();
            } else {
                vehicle->Offer();
            }
        };
        ClaimClientReward(person, fromVideo, {this, onClaimed});
    }
}

void VIPSystem::ClaimClientReward(const Ref<PeopleVIPController>& person, bool fromVideo,
                                  const Action<bool>& onFinished) {
    if (!person) {
        _assertionSystem->IsTrue(false, "No VIP person found when claiming the VIP car rewards");
        return;
    }

    // Gems finish when the server answers, money at once, so onFinished may run before this method
    // returns. The video matters only for money.
    if (person->Gems() > 0) {
        ClaimGems(person->Gems(), onFinished);
    } else {
        ClaimMoney(person->Money(), fromVideo);
        onFinished(true);
    }
}

void VIPSystem::ClaimMoney(double amount, bool fromVideo) {
    if (!fromVideo && NoVideoDivisor() <= 0) {
        Debug::LogError("Money divisor on template id " + Template().id + " is equal or less than 0");
    }
    _rewards->PayMoney(fromVideo ? amount : MoneyWithoutVideo(amount), _uiSystem->UIContainer().GetNode());
}

void VIPSystem::ClaimGems(int gems, const Action<bool>& onFinished) {
    // The gem count is captured by value, so the payment is still reported when the investor has
    // been removed in the meantime.
    const auto onPaid = [this, gems, onFinished] {
        onFinished(true);
        _rewards->ReportGems(gems, VIPRewards::Offer::Helicopter, _uiSystem->UIContainer().GetNode());
    };
    const auto onFailed = [this, onFinished] {
        _rewards->ReportRefusedGems();
        onFinished(false);
    };
    _callFactory->Create<CallVIPGemsClaim>()->Call({this, onPaid}, {this, onFailed});
}

void VIPSystem::MakeHelicopterLeave() {
    // A second call during the flight out would start another wait, and its DestroyHelicopter
    // could then hit the next helicopter, as that method removes whichever is current.
    if (_currentHelicopter && !_currentHelicopter->IsLeaving()) {
        _currentHelicopter->PlayFlyOutAnimation({this, &VIPSystem::DestroyHelicopter});
    }
}

void VIPSystem::DestroyHelicopter() {
    // The field is emptied first, so a repeated call finds nothing to do. The passengers are taken
    // out before the helicopter goes back to the pool.
    const Ref<VIPHelicopter> helicopter = std::exchange(_currentHelicopter, nullptr);
    if (!helicopter) {
        return;
    }
    for (const Ref<PeopleVIPController>& person : helicopter->TakePassengers()) {
        RemovePerson(person->GetId());
    }
    _gameplayPool->unloadObject(helicopter->GetNode());
}

// The multiplier counts seconds of production: 50 per second times 120 gives 6000 before the
// bonuses.
double VIPSystem::CalculateMoneyReward(float multiplier) const {
    return MoneyRewardFrom(_marketSystem->CurrentIslandModel()->TotalProductionPerSecond() * multiplier);
}

// An estimate for a typical investor. It leaves out the VIP bonuses and the welcome factor that
// SetMoneyReward applies.
double VIPSystem::GetMiddleVipMoneyReward() const {
    const double perMinute =
        _marketSystem->CurrentIslandModel()->TotalProductionPerMinuteWithoutDraftBoostersWithoutVideo();
    return MoneyRewardFrom(perMinute / TimeUtils::SECONDS_IN_MINUTE * GetMiddleVipMoneyMultiplier());
}

// The research bonus is added first and the no-ads factor multiplies the sum: 1000 with a bonus of
// 0.2 and a factor of 1.5 gives 1800.
double VIPSystem::MoneyRewardFrom(double money) const {
    const bool skipsAds = _noAdsSaleController->SkipAds() || _noAdsItemsService->IsAnyNoAdsItemActive();
    return (skipsAds ? Template().noAdsMultiplier : 1) *
           (money + money * _researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_VALIOUS_PRIZES));
}

float VIPSystem::GetMiddleVipMoneyMultiplier() const {
    return MiddleOf(Template(), Template().minAmount, Template().maxAmount);
}

// Leaves out the research reduction that is taken off the real waits.
float VIPSystem::GetMiddleVipMoneyDelay() const {
    return MiddleOf(Template(), Template().minSpawnDelay, Template().maxSpawnDelay);
}

Ref<PeopleVIPController> VIPSystem::CreatePerson(int id) {
    const MoneyVanStaticModel& vipTemplate = Template();
    const int tier = VIPTemplates::SelectRandomRewardTier(vipTemplate);
    const Ref<PeopleModel> model = New<PeopleModel>(id);
    // With a cashProbability of 70, a draw up to and including 70 means money and a higher one
    // gems.
    model->reward =
        vipTemplate.cashProbability >= static_cast<float>(Random::Range(0, 100)) ? RewardType::Money : RewardType::Gems;

    const Ref<PeopleVIPController> person =
        _container->Create<PeopleVIPController>(model, _gameplayPool->Provide<PeopleVIPView>("PeopleVIPView"));
    person->Initialize();
    // Must come before the gems are requested, because SetGemsReward looks the investor up here
    // and drops the answer if it finds none.
    _people.Set(id, person);
    newestVIPClientId = id;

    // The next wait starts when the investor is created, not when it leaves. Its length comes from
    // the same tier as the reward.
    ElapsedTimeSinceLastVIPSpawn = 0;
    NextVIPSpawnDelay =
        Random::Range(vipTemplate.minSpawnDelay[tier], vipTemplate.maxSpawnDelay[tier]) - GetSpawnDelayReduction();

    if (model->reward == RewardType::Gems) {
        RequestGemsReward(model, tier);
    } else {
        SetMoneyReward(*model, tier);
    }
    return person;
}

void VIPSystem::RequestGemsReward(const Ref<PeopleModel>& person, int tier) {
    const Ref<CallCalculateVIPGems> call = _callFactory->Create<CallCalculateVIPGems>();
    // The callback holds its own call weakly, since a strong reference could make the two keep
    // each other alive. A failed call counts as 0 gems, which turns the reward into money.
    const auto onAnswer = [this, person, tier, answer = Weak<CallCalculateVIPGems>(call)] {
        SetGemsReward(*person, tier, answer->prizeGems);
    };
    call->Call({this, onAnswer}, {this, [this, person, tier] { SetGemsReward(*person, tier, 0); }});
}

void VIPSystem::SetGemsReward(PeopleModel& person, int tier, int gems) {
    const Ref<PeopleVIPController> investor = FindPerson(person.id);
    // Ids are used again, so a late answer may find a newer investor under the same id. Comparing
    // the models drops it.
    if (!investor || investor->GetModel() != &person) {
        return;
    }

    if (gems >= 1) {
        person.vipRewardAmount = gems;
    } else {
        // Changing the type makes Gems() answer 0 and Money() read the amount, so the investor has
        // a known reward even without gems.
        person.reward = RewardType::MoneyFromMissingGems;
        SetMoneyReward(person, tier);
    }
    // A helicopter that landed before the answer has shown no offer yet, so it is asked again. One
    // still in the air shows nothing now and offers on landing.
    if (_currentHelicopter && _currentHelicopter->Passengers().Contains(investor)) {
        _currentHelicopter->Offer();
    }
}

void VIPSystem::SetMoneyReward(PeopleModel& person, int tier) {
    const MoneyVanStaticModel& vipTemplate = Template();
    // The two bonuses are added and the sum multiplies the draw: a draw of 100 with 1 and 0.5
    // gives 150, and a welcome factor of 2 makes it 300. A sum of 0 would leave no money.
    const double bonus =
        _bonusesSystem->GetGlobalBonus(BonusesConstants::VIP_BONUS) +
        _premiumResearchSystem->GetCurrentLevelResearchMultiplier(eResearchType::VIP_REWARD_BONUS_MULT);
    const bool isAmongFirst =
        _marketSystem->GetStatistic(QuestConstants::INVESTOR_JONHSON_VIDEOS_WATCHED) < vipTemplate.initial_better_vips;
    // The lower limit of 1 keeps a small table value from making the first investors poorer than
    // later ones.
    const float welcome = isAmongFirst ? std::max(1.0f, vipTemplate.better_vips_multiplier) : 1;

    person.rewardVIPMoneyMultiplier =
        VIPTemplates::SelectRandomMoneyMultiplier(vipTemplate, tier) * static_cast<float>(bonus) * welcome;
    person.vipRewardAmount = std::floor(CalculateMoneyReward(person.rewardVIPMoneyMultiplier));
}

void VIPSystem::ExitMarket(int id) {
    if (const Ref<PeopleVIPController> person = FindPerson(id)) {
        person->GoToExit();
    }
}

void VIPSystem::RemovePerson(int id) {
    // The reference is held past the removal from the map, as the view is reached through it. The
    // view may already be gone.
    const Ref<PeopleVIPController> person = FindPerson(id);
    _people.Remove(id);
    if (person && person->View()) {
        _gameplayPool->unloadObject(person->View()->GetNode());
    }
}

// While the car stays in the map, CanSpawnVIPCar refuses new helicopters.
Ref<CarVIPController> VIPSystem::CreateCar(int id) {
    newestVIPCarId = id;
    return _cars.Add(
        id, _container->Create<CarVIPController>(New<CarModel>(id), _gameplayPool->Provide<CarVIPView>("CarVIPView")));
}

void VIPSystem::ForceParkVIPCars() {
    for (const Ref<CarVIPController>& car : _cars.Values()) {
        car->ForcePark();
    }
}

void VIPSystem::RemoveCar(int id) {
    const Ref<CarVIPController> car = FindCar(id);
    // The passengers are listed only in the car's model, so they are removed while the car is
    // still at hand.
    if (car && car->Model()) {
        for (const Ref<IPeopleController>& person : car->Model()->peopleInside) {
            RemovePerson(person->GetId());
        }
    }
    _cars.Remove(id);
}

} // namespace game
