#pragma once

#include "game/Game.h"

namespace game {

class IPiggyBankStaticModel;

/// The piggy bank, which fills as the player plays.
class IPiggyBankSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual bool IsBankActive() const = 0;

    /// Adds the gems of one video.
    virtual void AddIncome() = 0;
    virtual int GetIncomeToAdd() const = 0;
    virtual bool CanBeClaimed() const = 0;
    virtual int AccumulatedAmount() const = 0;
    virtual Ref<IPiggyBankStaticModel> StaticModel() const = 0;
    virtual void CheckState() = 0;
    virtual int RemainingTime() const = 0;
    virtual int MaxAmountWithExtra() const = 0;
};

/// Binds the piggy bank and what saves it.
struct PiggyBankInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
