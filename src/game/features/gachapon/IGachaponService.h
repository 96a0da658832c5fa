#pragma once

#include "game/Game.h"

namespace game {

/// What the save keeps of the gachapon. Its tickets are saved among the currencies.
class GachaponPersistentData : public virtual Object {
public:
    static void Describe(Type<GachaponPersistentData>& type);

    float lastGenerationTime = 0; ///< The seconds that have passed towards the next tickets.
};

/// The capsule machine. Its tickets come back over time, up to a maximum, and the server draws its prizes.
class IGachaponService : public virtual Object {
public:
    virtual bool HasRewardsMultiplierBonus() const = 0;
    virtual double RewardsMultiplierBonus() const = 0;

    virtual int MaxGachaponTickets() const = 0;
    virtual int GachaponTicketsGeneratedNext() const = 0;
    /// In seconds. The clock stands still while the machine is full.
    virtual float TimeLeftTicketsGeneration() const = 0;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    /// Also catches up with a whole absence.
    virtual void Tick(float deltaTime) = 0;

    virtual int GetLaunchCost() const = 0;
    /// Free of charge: the use case takes the price. Without an id it is the player's next spin. `onAnswer` hears
    /// whether it has won before the menu does.
    virtual void LaunchSpin(const std::string& spinId = {}, const Action<bool>& onAnswer = {}) = 0;

    virtual Ref<GachaponPersistentData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<GachaponPersistentData>& record) = 0;
};

/// Binds the gachapon machine.
struct GachaponModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
