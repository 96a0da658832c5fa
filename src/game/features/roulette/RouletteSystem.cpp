/*
 * Runs a daily series of wheels, with one successful spin on the current wheel leading to the
 * next. TryLaunchSpin marks the spin as paid and sends a claim; the answer comes back through
 * OnSpinSucceed or OnSpinFailed, which update the state and then emit an event. ApplyDailyReset
 * runs on every tick and also before availability and prices are answered, so these don't have to
 * wait for a tick. The persistent model carries the tier index, both timestamps and the paid flag
 * across sessions, but not a claim in progress.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/server/Errand.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"
#include "game/features/roulette/RouletteAvailabilityService.h"
#include "game/features/roulette/RouletteEventsEmitter.h"
#include "game/features/roulette/RouletteRewardsClaimService.h"
#include "game/features/roulette/RouletteStaticModelsRepository.h"

namespace game {

class RouletteSystem : public IRouletteSystem {
public:
    static void Describe(Type<RouletteSystem>& type);

    void Initialize() override { ApplyDailyReset(); }
    void Dispose() override {}
    void Tick(float deltaTime) override { ApplyDailyReset(); }
    void Reset() override;

    std::string CurrentTierId() const override;
    int CurrentTierIndex() const override { return currentTierIndex; }
    int TotalTierIndex() const override { return _repository->GetRouletteTiers().Count(); }
    int LastSpinTimestamp() const override { return lastSpinTimestamp; }
    bool IsAvailable() override;
    int GetSecondsToNextSpin() override;
    float GetActivationCost(const std::string& resourceId) override;
    bool TryLaunchSpin() override;
    bool HasPaidSpin() const override { return hasPaidSpin; }

    Ref<IRouletteTierStaticModel> GetTierTemplate(const std::string& id) const override {
        return _repository->GetRouletteTier(id);
    }
    List<Ref<IRouletteRewardStaticModel>> GetRewardsTemplate(const List<std::string>& ids) const override;
    Ref<IRouletteTierStaticModel> GetCurrentTierTemplate() const override { return GetTierTemplate(CurrentTierId()); }
    List<Ref<IRouletteRewardStaticModel>> GetCurrentRewardsTemplate() const override;

    Ref<RoulettePersistentModel> GeneratePersistentModel() override;
    void LoadPersistentModel(const Ref<RoulettePersistentModel>& record) override;

private:
    void ApplyDailyReset();
    void OnSpinSucceed(const std::string& rewardId, const List<Ref<GachaPrizesModel>>& prizes);
    void OnSpinFailed(int errorCode);
    // The upper bound is the count and not the last index: with 5 wheels, 0 to 4 are wheels still
    // to spin and 5 means that the day's spins are used up.
    void SetTierIndex(int index) { currentTierIndex = Clamp(index, 0, TotalTierIndex()); }

    Inject<IRouletteStaticModelsRepository> _repository;
    Inject<IRouletteAvailabilityService> _availabilityService;
    Inject<IRouletteRewardsClaimService> _claimService;
    Inject<IRouletteEventsEmitter> _eventsEmitter;
    Inject<ITimeProvider> _timeProvider;

    int currentTierIndex = 0;
    int lastSpinTimestamp = 0;
    // Zero means not set yet; ApplyDailyReset then fills it in.
    int lastResetTimestamp = 0;
    // Raised when a claim is launched and lowered by OnSpinSucceed. OnSpinFailed leaves it up, so
    // the spin can be retried.
    bool hasPaidSpin = false;
    bool _isClaiming = false; ///< The server has yet to answer.
};

namespace {

struct RouletteDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IRouletteSystem>().To<RouletteSystem>(); }
};

struct RouletteServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IRouletteStaticModelsRepository>().To<RouletteStaticModelsRepository>();
        container.Bind<IRouletteRewardsClaimService>().To<RouletteRewardsClaimService>();
        container.Bind<IRouletteEventsEmitter>().To<RouletteEventsEmitter>();
        container.Bind<IRouletteAvailabilityService>().To<RouletteAvailabilityService>();
    }
};

struct RouletteUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<PurchaseSpinRouletteUseCases>(); }
};

} // namespace

// ITimeProvider, which RouletteSystem also injects, isn't bound here and has to be in the
// container from elsewhere.
void RouletteModuleInstaller::InstallBindings(Container& container) {
    container.Install<RouletteDomainInstaller>();
    container.Install<RouletteServicesInstaller>();
    container.Install<RouletteUseCasesInstaller>();
}

// A new saved field has to be added here and in both GeneratePersistentModel and
// LoadPersistentModel.
DESCRIBE(RoulettePersistentModel) {
    FIELDS(currentTierIndex, lastSpinTimestamp, lastResetTimestamp, hasPaidSpin);
}

DESCRIBE(RouletteSystem) {
    INJECT(_repository, _availabilityService, _claimService, _eventsEmitter, _timeProvider);
}

void RouletteSystem::ApplyDailyReset() {
    const int now = _timeProvider->Time();
    // Without a stamp, the last spin stands in for it. If that spin was yesterday, the check below
    // resets in this same call; with no spin either, the day counts from now.
    if (lastResetTimestamp == 0) {
        lastResetTimestamp = lastSpinTimestamp > 0 ? lastSpinTimestamp : now;
    }
    // A spin that has been paid for is owed on its own wheel, also after midnight. A payment under way is an errand.
    const bool isOwedSpin = (hasPaidSpin || Errand::IsExchangeUnderWay()) && currentTierIndex < TotalTierIndex();
    if (!isOwedSpin && _availabilityService->HasDayChanged(lastResetTimestamp, now)) {
        Reset();
    }
    // Clamps again without a reset too, so an index beyond a tier table that has become shorter
    // comes back to its count.
    SetTierIndex(currentTierIndex);
}

// The stamp is renewed before the event: a listener that asks IsAvailable in response runs
// ApplyDailyReset again, and the old stamp would start another reset.
void RouletteSystem::Reset() {
    currentTierIndex = 0;
    lastResetTimestamp = _timeProvider->Time();
    _eventsEmitter->OnReset();
}

std::string RouletteSystem::CurrentTierId() const {
    return ArrayUtils::SafeGet(_repository->GetRouletteTiers(), currentTierIndex);
}

bool RouletteSystem::IsAvailable() {
    ApplyDailyReset();
    return _availabilityService->HasAvailableTier(currentTierIndex, TotalTierIndex());
}

// Measures to midnight of the provider's date: at 22:00:00 the next date is two hours ahead, which
// gives 7200. IsAvailable runs first, so a day that has just changed is reset before the wait is
// worked out.
int RouletteSystem::GetSecondsToNextSpin() {
    if (IsAvailable()) {
        return -1;
    }
    const DateTime now = DateTime::FromUnixSeconds(_timeProvider->Time());
    return ToInt((now.Date().AddDays(1) - now).TotalSeconds());
}

float RouletteSystem::GetActivationCost(const std::string& resourceId) {
    ApplyDailyReset();
    const Ref<IRouletteTierStaticModel> tier = GetCurrentTierTemplate();
    if (!tier) {
        return 0;
    }
    const List<float> amounts = tier->ResourceAmountActivationCost();
    // A resource that the tier doesn't list, or that has no matching amount, gives 0, so a caller
    // can't tell it from a price of zero.
    const int index = tier->ResourceNameActivationCost().IndexOf(resourceId);
    return amounts.HasIndex(index) ? amounts[index] : 0;
}

bool RouletteSystem::TryLaunchSpin() {
    // IsAvailable is asked before CurrentTierId because it may reset the day and so change the
    // current tier.
    if (_isClaiming || !IsAvailable() || CurrentTierId().empty()) {
        return false;
    }
    // Both flags go up before the claim is sent, so that an answer arriving within the call isn't
    // overwritten afterwards.
    hasPaidSpin = true;
    _isClaiming = true;
    _claimService->ClaimReward(CurrentTierId(), {this, &RouletteSystem::OnSpinSucceed},
                               {this, &RouletteSystem::OnSpinFailed});
    return true;
}

// The state moves on before the event, so listeners already see the next tier. If the spin was
// owed from yesterday, the reset it held back can follow at a later ApplyDailyReset.
void RouletteSystem::OnSpinSucceed(const std::string& rewardId, const List<Ref<GachaPrizesModel>>& prizes) {
    _isClaiming = false;
    hasPaidSpin = false;
    lastSpinTimestamp = _timeProvider->Time();
    SetTierIndex(currentTierIndex + 1);
    _eventsEmitter->OnRouletteSpinSucceed(rewardId, prizes);
}

void RouletteSystem::OnSpinFailed(int errorCode) {
    _isClaiming = false;
    _eventsEmitter->OnRouletteSpinFailed(errorCode);
}

// Unknown ids are skipped, so the result may be shorter than ids and positions in the two need not
// match.
List<Ref<IRouletteRewardStaticModel>> RouletteSystem::GetRewardsTemplate(const List<std::string>& ids) const {
    List<Ref<IRouletteRewardStaticModel>> rewards;
    for (const std::string& id : ids) {
        if (const Ref<IRouletteRewardStaticModel> reward = _repository->GetRouletteReward(id)) {
            rewards.Add(reward);
        }
    }
    return rewards;
}

List<Ref<IRouletteRewardStaticModel>> RouletteSystem::GetCurrentRewardsTemplate() const {
    const Ref<IRouletteTierStaticModel> tier = GetCurrentTierTemplate();
    return GetRewardsTemplate(tier ? tier->RewardIds() : List<std::string>());
}

Ref<RoulettePersistentModel> RouletteSystem::GeneratePersistentModel() {
    const auto record = New<RoulettePersistentModel>();
    record->currentTierIndex = currentTierIndex;
    record->lastSpinTimestamp = lastSpinTimestamp;
    record->lastResetTimestamp = lastResetTimestamp;
    record->hasPaidSpin = hasPaidSpin;
    return record;
}

// A null record loads like a newly made one. Whether the day has changed since the save is left to
// the next ApplyDailyReset.
void RouletteSystem::LoadPersistentModel(const Ref<RoulettePersistentModel>& record) {
    const Ref<RoulettePersistentModel> saved = record ? record : New<RoulettePersistentModel>();
    SetTierIndex(saved->currentTierIndex);
    lastSpinTimestamp = saved->lastSpinTimestamp;
    lastResetTimestamp = saved->lastResetTimestamp;
    hasPaidSpin = saved->hasPaidSpin;
}

} // namespace game
