#pragma once

#include "game/Game.h"

namespace game {

/// Each is both the id and the type of a booster.
struct OrderBoosterConstants {
    static constexpr const char* SPEED_BOOSTER_ID = "ORDER_SPEED";
    static constexpr const char* STAR_BOOSTER_ID = "STAR_INCREASE";
    static constexpr const char* FULL_STARS_BOOSTER_ID = "FULL_STARS";
};

/// What the save keeps of a running booster.
class OrderBoosterPersistentModel : public virtual Object {
public:
    static void Describe(Type<OrderBoosterPersistentModel>& type);

    std::string id;
    float timeLeft = 0;
};

class OrderBoostersPersistentModel : public virtual Object {
public:
    static void Describe(Type<OrderBoostersPersistentModel>& type);

    Map<std::string, Ref<OrderBoosterPersistentModel>> boosters;
};

/// A booster as the table has it.
class IOrderBoosterStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    /// In seconds.
    virtual float Duration() const = 0;
    /// In gems.
    virtual double Cost() const = 0;
    virtual std::string Type() const = 0;
    virtual float Value() const = 0;
    /// The threshold at which buying it would be pointless.
    virtual float BlockValue() const = 0;
};

/// The clock of a running booster.
class IOrderBoosterModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual float TimeLeft() const = 0;
    virtual void SetTimeLeft(float seconds) = 0;
    virtual Ref<IOrderBoosterStaticModel> StaticModel() const = 0;
    /// The part that is still to run.
    virtual float Progress() const = 0;
};

/// A running booster.
class IOrderBoosterController : public virtual Object {
public:
    virtual Ref<IOrderBoosterModel> Model() const = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float seconds) = 0;
    virtual void Start() = 0;
    virtual void Finish() = 0;
    virtual void LoadPersistentData(const OrderBoosterPersistentModel& record) = 0;
};

/// The timed helps for the orders. Of each, at most one runs.
class IOrderBoosterSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    /// A booster that the table no longer has is dropped.
    virtual void LoadPersistentData(const Ref<OrderBoostersPersistentModel>& record) = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline(int seconds) = 0;
    virtual void Dispose() = 0;
    virtual Ref<OrderBoostersPersistentModel> GeneratePersistentData() = 0;

    virtual Ref<IOrderBoosterStaticModel> FindOrderBoosterStaticModel(const std::string& id) const = 0;
    virtual List<Ref<IOrderBoosterStaticModel>> FindOrderBoosterStaticModels() const = 0;

    /// Empty when it is unknown, or runs already.
    virtual Ref<IOrderBoosterController> CreateBooster(const std::string& id) = 0;
    virtual Ref<IOrderBoosterController> FindOrderBoosterController(const std::string& id) const = 0;
    virtual void DestroyBooster(const std::string& id) = 0;
};

/// Binds the boosters of the orders.
struct OrderBoostersModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
