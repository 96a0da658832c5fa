#pragma once

#include "game/features/offers/piggy_bank/PiggyBankModel.h"

namespace game {

class InAppStaticModel;

/// What the save keeps of the piggy bank.
class PiggyBankPersistentModel : public virtual Object {
public:
    static void Describe(Type<PiggyBankPersistentModel>& type);

    std::string bankId;
    int amount = 0;
    int level = 0;
    int lastResetTimestamp = 0;
    int lastStartValidityTimestamp = 0;
    int lastClaimTimestamp = 0;
    int owedGems = 0;
};

/// A jar of gems that videos fill. Once it holds its minimum it is on offer for some hours. Bought or not, it then
/// rests and starts over empty; each purchase makes it larger.
class IPiggyBankSystem : public virtual Object {
public:
    /// Of its row in the tables, and of its gems in the display cache.
    static constexpr const char* BankId = "PIGGY_BANK";

    virtual Ref<IPiggyBankModel> Model() const = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void InitBank() = 0;

    /// Starts the next cycle when the rest is over.
    virtual void CheckBankState() = 0;
    /// The seconds for which it is still on offer.
    virtual int GetBankRemainingTime() const = 0;
    virtual std::string GetBankRemainingTimeFormatted() const = 0;

    /// The gems that the next video would add.
    virtual double GetIncomeToAdd() const = 0;
    /// Adds the gems of one video.
    virtual void AddIncome() = 0;
    /// Empties it and raises its level. It grants nothing: see `PiggyBankClaimService`.
    virtual void ClaimAccumulatedIncome() = 0;
    virtual void ResetBank() = 0;

    /// Whether it is filling or on offer. Checks its state first.
    virtual bool IsBankActive() = 0;
    virtual bool CanBeClaimed() const = 0;

    /// The ways to buy it; the first is the menu's. An index without a pack gives none.
    virtual Ref<InAppStaticModel> GetInAppByIndex(int index) const = 0;
    virtual int GetPrizeByIndex(int index) const = 0;
    virtual int GetMultiplierByIndex(int index) const = 0;

    /// The gems that were paid for, and that the server has not confirmed yet.
    virtual int OwedGems() const = 0;
    virtual void SetOwedGems(int gems) = 0;

    virtual void LoadPersistentData(const PiggyBankPersistentModel& record) = 0;
    virtual Ref<PiggyBankPersistentModel> GeneratePersistentData() const = 0;
};

/// Binds the piggy bank and what saves it.
struct PiggyBankInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
