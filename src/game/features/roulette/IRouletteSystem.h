#pragma once

#include "game/Game.h"

namespace game {

class IRouletteRewardStaticModel;
class IRouletteTierStaticModel;

/// What the save keeps of the roulette. Times are the server's seconds, or 0 for never.
class RoulettePersistentModel : public virtual Object {
public:
    static void Describe(Type<RoulettePersistentModel>& type);

    int currentTierIndex = 0;
    int lastSpinTimestamp = 0;
    int lastResetTimestamp = 0;
    bool hasPaidSpin = false;
};

/// The daily wheel of prizes. Each tier is spun once a day, in the table's order, and the first look after midnight
/// UTC starts it over, unless a spin is still owed or being paid for.
class IRouletteSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Reset() = 0;

    /// After the day's last spin the index equals the total, and the id stays the last tier's.
    virtual std::string CurrentTierId() const = 0;
    virtual int CurrentTierIndex() const = 0;
    virtual int TotalTierIndex() const = 0;
    virtual int LastSpinTimestamp() const = 0;

    virtual bool IsAvailable() = 0;
    bool CanSpin() { return IsAvailable(); }
    /// -1 while a spin is available.
    virtual int GetSecondsToNextSpin() = 0;
    /// The current tier's price in one way to pay; 0 for one that it lacks.
    virtual float GetActivationCost(const std::string& resourceId) = 0;

    /// The caller has taken the payment. False also while the last spin waits for the server.
    virtual bool TryLaunchSpin() = 0;
    /// A spin has been paid for that the server has not granted, so it may be tried again for nothing.
    virtual bool HasPaidSpin() const = 0;

    virtual Ref<IRouletteTierStaticModel> GetTierTemplate(const std::string& id) const = 0;
    /// Skips the ids that are unknown.
    virtual List<Ref<IRouletteRewardStaticModel>> GetRewardsTemplate(const List<std::string>& ids) const = 0;
    virtual Ref<IRouletteTierStaticModel> GetCurrentTierTemplate() const = 0;
    virtual List<Ref<IRouletteRewardStaticModel>> GetCurrentRewardsTemplate() const = 0;

    virtual Ref<RoulettePersistentModel> GeneratePersistentModel() = 0;
    virtual void LoadPersistentModel(const Ref<RoulettePersistentModel>& record) = 0;
};

/// Binds the roulette.
struct RouletteModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
