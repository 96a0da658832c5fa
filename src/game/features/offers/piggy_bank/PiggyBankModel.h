#pragma once

#include "game/Game.h"

namespace game {

class IPiggyBankStaticModel;

/// The piggy bank as it stands. Its timestamps are seconds of the server's clock.
class IPiggyBankModel : public virtual Object {
public:
    /// Empty when the tables have no piggy bank.
    virtual Ref<IPiggyBankStaticModel> StaticModel() const = 0;
    virtual const std::string& Id() const = 0;
    virtual int AccumulatedAmount() const = 0;
    virtual int LastClaimTimestamp() const = 0;
    virtual int LastResetTimestamp() const = 0;
    /// When the minimum was reached; older than the reset until it has been.
    virtual int LastStartValidityTimestamp() const = 0;
    virtual int Level() const = 0;
    virtual int MaxLevel() const = 0;
    virtual int MaxAmountWithExtra() const = 0;
    virtual bool IsFull() const = 0;
    /// How many gems more it holds than at its first level.
    virtual int GetExtraGems() const = 0;
    virtual int GetExtraGemsForLevel(int level) const = 0;
};

/// Only the piggy bank's system writes to it.
class PiggyBankModel : public IPiggyBankModel {
public:
    Ref<IPiggyBankStaticModel> StaticModel() const override { return staticModel; }
    const std::string& Id() const override { return id; }
    int AccumulatedAmount() const override { return accumulatedAmount; }
    int LastClaimTimestamp() const override { return lastClaimTimestamp; }
    int LastResetTimestamp() const override { return lastResetTimestamp; }
    int LastStartValidityTimestamp() const override { return lastStartValidityTimestamp; }
    int Level() const override { return currentLevel; }
    int MaxLevel() const override;
    int MaxAmountWithExtra() const override;
    bool IsFull() const override { return accumulatedAmount >= MaxAmountWithExtra(); }
    int GetExtraGems() const override { return GetExtraGemsForLevel(currentLevel); }
    int GetExtraGemsForLevel(int level) const override;

    /// The minimum has not been reached since the last reset.
    bool IsFilling() const { return lastStartValidityTimestamp < lastResetTimestamp; }
    /// It has reached its minimum and has not been bought since.
    bool AwaitsPurchase() const { return lastClaimTimestamp < lastStartValidityTimestamp; }
    void LevelUp() { currentLevel = std::min(currentLevel + 1, MaxLevel()); }

    Ref<IPiggyBankStaticModel> staticModel;
    std::string id;
    int accumulatedAmount = 0;
    int lastResetTimestamp = 0;
    int lastStartValidityTimestamp = 0;
    int lastClaimTimestamp = 0;
    int currentLevel = 0;
};

} // namespace game
