/*
 * Runs the life of the piggy bank, whose phase is worked out from three timestamps instead of
 * being stored. After a reset it fills; reaching the minimum opens a validity period in which it
 * can be bought and still grow; a claim or the end of that period starts a cooldown, after which
 * it is reset. No timer drives this: a due reset happens when CheckBankState runs, directly or
 * through IsBankActive. InitBank must come before LoadPersistentData, which writes into the model
 * that it creates. Income, claims and resets are reported to the events emitter, which saves them.
 */
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankAvailabilityService.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/offers/piggy_bank/PiggyBankEventsEmitter.h"
#include "game/features/offers/piggy_bank/PiggyBankParticlesUseCases.h"
#include "game/features/offers/piggy_bank/PiggyBankPersistenceService.h"
#include "game/features/offers/piggy_bank/PiggyBankStaticModel.h"
#include "game/features/offers/piggy_bank/PiggyBankUseCases.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

// Defined here and not in a header, so other code reaches it only through IPiggyBankSystem.
class PiggyBankSystem : public IPiggyBankSystem {
public:
    static void Describe(Type<PiggyBankSystem>& type);

    Ref<IPiggyBankModel> Model() const override { return _model; }
    void Initialize() override { InitBank(); }
    void Dispose() override { _model = nullptr; }
    void InitBank() override;

    void CheckBankState() override;
    int GetBankRemainingTime() const override;
    std::string GetBankRemainingTimeFormatted() const override;

    double GetIncomeToAdd() const override;
    void AddIncome() override;
    void ClaimAccumulatedIncome() override;
    void ResetBank() override;

    bool IsBankActive() override;
    // Looks at the amount alone; whether the bank is on offer now is for IsBankActive to say.
    bool CanBeClaimed() const override { return HasBank() && _model->accumulatedAmount >= Rules().MinimumAmount(); }

    Ref<InAppStaticModel> GetInAppByIndex(int index) const override;
    int GetPrizeByIndex(int index) const override;
    int GetMultiplierByIndex(int index) const override { return Rules().Multipliers()[index]; }

    int OwedGems() const override { return _owedGems; }
    void SetOwedGems(int gems) override { _owedGems = gems; }

    void LoadPersistentData(const PiggyBankPersistentModel& record) override;
    Ref<PiggyBankPersistentModel> GeneratePersistentData() const override;

private:
    bool HasBank() const { return _model && _model->staticModel; }
    const IPiggyBankStaticModel& Rules() const { return *_model->staticModel; }
    int Now() const { return _serverTime->GetServerTimestamp(); }
    int EndOfValidity() const {
        return _model->lastStartValidityTimestamp + TimeUtils::HoursToSeconds(Rules().ValidityHours());
    }

    Inject<MarketGameStaticModel> _staticModel;
    Inject<ServerTimeController> _serverTime;
    Inject<IPiggyBankAvailabilityService> _availabilityService;
    Inject<IPiggyBankEventsEmitter> _eventsEmitter;

    Ref<PiggyBankModel> _model;
    int _owedGems = 0;
};

void PiggyBankInstaller::InstallBindings(Container& container) {
    container.Bind<IPiggyBankAvailabilityService>().To<PiggyBankAvailabilityService>();
    container.Bind<IPiggyBankSystem>().To<PiggyBankSystem>();
    container.Bind<PiggyBankPersistenceService>();
    container.Bind<IPiggyBankEventsEmitter>().To<PiggyBankEventsEmitter>();
    container.Bind<PiggyBankParticlesUseCases>();
    container.Bind<PiggyBankUseCases>();
    container.Bind<PiggyBankClaimService>();
}

DESCRIBE(PiggyBankPersistentModel) {
    FIELDS(bankId, amount, level, lastResetTimestamp, lastStartValidityTimestamp, lastClaimTimestamp, owedGems);
}

DESCRIBE(PiggyBankSystem) {
    INJECT(_staticModel, _serverTime, _availabilityService, _eventsEmitter);
}

void PiggyBankSystem::InitBank() {
    _model = New<PiggyBankModel>();
    _model->staticModel = _staticModel->GetPiggyBank(BankId);
    _model->id = BankId;
    // With the start of validity still 0, this makes the new bank count as filling.
    _model->lastResetTimestamp = Now();
    _owedGems = 0;
}

void PiggyBankSystem::CheckBankState() {
    if (!HasBank()) {
        return;
    }
    // An unsold bank rests from the end of its validity, a sold one from its claim. With 48 hours
    // of validity and 24 of cooldown, a bank that reached its minimum at hour 10 resets from hour
    // 82, or from hour 44 if it was bought at hour 20.
    const bool isUnsold = _model->AwaitsPurchase();
    const int restStart = isUnsold ? EndOfValidity() : _model->lastClaimTimestamp;
    const int lastEvent = isUnsold ? _model->lastStartValidityTimestamp : _model->lastClaimTimestamp;
    // The second condition prevents repeated resets: a bank that has neither reached its minimum
    // nor been claimed since the last reset is left alone, however long ago that was.
    if (Now() >= restStart + TimeUtils::HoursToSeconds(Rules().CooldownHours()) &&
        _model->lastResetTimestamp < lastEvent) {
        ResetBank();
    }
}

int PiggyBankSystem::GetBankRemainingTime() const {
    return HasBank() && _model->AwaitsPurchase() ? std::max(EndOfValidity() - Now(), 0) : 0;
}

std::string PiggyBankSystem::GetBankRemainingTimeFormatted() const {
    return ToCountdown(GetBankRemainingTime());
}

// The room left, but at most one video's prize: 490 of 500 with a prize of 20 gives 10.
double PiggyBankSystem::GetIncomeToAdd() const {
    return HasBank() ? Clamp(_model->MaxAmountWithExtra() - _model->accumulatedAmount, 0, Rules().PrizePerVideo()) : 0;
}

void PiggyBankSystem::AddIncome() {
    if (!HasBank()) {
        return;
    }
    // IsBankActive may first reset a bank that has rested, so the income then counts toward the
    // new cycle.
    if (IsBankActive()) {
        _model->accumulatedAmount += Rules().PrizePerVideo();
    }
    // The first income to reach the minimum starts the validity; later ones find IsFilling false
    // and do not extend it.
    if (CanBeClaimed() && _model->IsFilling()) {
        _model->lastStartValidityTimestamp = Now();
    }
    _model->accumulatedAmount = std::min(_model->accumulatedAmount, _model->MaxAmountWithExtra());
    _eventsEmitter->OnTokensAdded(Rules().PrizePerVideo());
}

void PiggyBankSystem::ClaimAccumulatedIncome() {
    if (!HasBank()) {
        return;
    }
    _model->accumulatedAmount = 0;
    _model->LevelUp();
    // Ends AwaitsPurchase and starts the cooldown.
    _model->lastClaimTimestamp = Now();
    _eventsEmitter->OnAccumulatedIncomeClaimed();
}

void PiggyBankSystem::ResetBank() {
    if (!_model) {
        return;
    }
    _model->accumulatedAmount = 0;
    _model->lastResetTimestamp = Now();
    // Zero lies before the new reset, so IsFilling holds again. The level and the last claim are
    // kept.
    _model->lastStartValidityTimestamp = 0;
    _eventsEmitter->OnBankReset();
}

bool PiggyBankSystem::IsBankActive() {
    if (!_model || !_availabilityService->IsAvailable(_model->staticModel)) {
        return false;
    }
    // Asking can change the bank: a due reset happens here, so that the answer is about the new
    // cycle.
    CheckBankState();
    return _model->IsFilling() || GetBankRemainingTime() > 0;
}

Ref<InAppStaticModel> PiggyBankSystem::GetInAppByIndex(int index) const {
    if (!HasBank() || !Rules().InApps().HasIndex(index)) {
        return nullptr;
    }
    return _staticModel->GetInApp(Rules().InApps()[index]);
}

int PiggyBankSystem::GetPrizeByIndex(int index) const {
    return HasBank() ? _model->accumulatedAmount * GetMultiplierByIndex(index) : 0;
}

void PiggyBankSystem::LoadPersistentData(const PiggyBankPersistentModel& record) {
    // A record without an id was written before there was a piggy bank; its zeros would never let one start.
    if (!_model || record.bankId.empty()) {
        return;
    }
    // The rules are not part of the record; they stay as InitBank set them.
    _model->id = record.bankId;
    _model->accumulatedAmount = record.amount;
    _model->currentLevel = record.level;
    _model->lastResetTimestamp = record.lastResetTimestamp;
    _model->lastStartValidityTimestamp = record.lastStartValidityTimestamp;
    _model->lastClaimTimestamp = record.lastClaimTimestamp;
    _owedGems = record.owedGems;
}

Ref<PiggyBankPersistentModel> PiggyBankSystem::GeneratePersistentData() const {
    const auto record = New<PiggyBankPersistentModel>();
    if (_model) {
        record->bankId = _model->id;
        record->amount = _model->accumulatedAmount;
        record->level = _model->currentLevel;
        record->lastResetTimestamp = _model->lastResetTimestamp;
        record->lastStartValidityTimestamp = _model->lastStartValidityTimestamp;
        record->lastClaimTimestamp = _model->lastClaimTimestamp;
        record->owedGems = _owedGems;
    }
    return record;
}

} // namespace game
