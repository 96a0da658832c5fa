/*
 * Declares what the roulette reads from its static tables, as interfaces with one implementation
 * apiece. Callers ask the repository for a list of ids or for a single tier or reward, and get an
 * object that holds a reference to the table's record. A tier names its rewards by id, so a wheel
 * is put together in two steps: the tier first, then its RewardIds through GetRouletteReward.
 */
#pragma once

#include "game/Game.h"

namespace game {

// Forward declarations are enough here, because the records are held by Ref and their fields are
// read in the .cpp file.
class GameRouletteRewardStaticModel;
class GameRouletteTierStaticModel;
class MarketGameStaticModel;

/// One wheel: its rewards in their order, and the ways to pay for it with their prices.
class IRouletteTierStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual List<std::string> RewardIds() const = 0;
    // Pairs by index with ResourceAmountActivationCost, so the two lists have to keep the same
    // order.
    virtual List<std::string> ResourceNameActivationCost() const = 0;
    virtual List<float> ResourceAmountActivationCost() const = 0;
};

class RouletteTierStaticModel : public IRouletteTierStaticModel {
public:
    // The record must not be null, as the getters don't test it; the repository does so before it
    // constructs a wrapper.
    explicit RouletteTierStaticModel(Ref<GameRouletteTierStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override;
    List<std::string> RewardIds() const override;
    List<std::string> ResourceNameActivationCost() const override;
    List<float> ResourceAmountActivationCost() const override;

private:
    Ref<GameRouletteTierStaticModel> _record;
};

/// One slice of a wheel.
class IRouletteRewardStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Type() const = 0;
    virtual std::string InternalId() const = 0;
    virtual float Amount() const = 0;
    /// Its chance, against the others on its wheel.
    virtual float Weight() const = 0;
    virtual std::string BaseColor() const = 0;
    virtual std::string GradientColor() const = 0;
    virtual std::string FrameColor() const = 0;
};

class RouletteRewardStaticModel : public IRouletteRewardStaticModel {
public:
    // Needs a record that isn't null, as RouletteTierStaticModel does.
    explicit RouletteRewardStaticModel(Ref<GameRouletteRewardStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override;
    std::string Type() const override;
    std::string InternalId() const override;
    float Amount() const override;
    float Weight() const override;
    std::string BaseColor() const override;
    std::string GradientColor() const override;
    std::string FrameColor() const override;

private:
    Ref<GameRouletteRewardStaticModel> _record;
};

/// The roulette's tables. An unknown id gives nothing.
class IRouletteStaticModelsRepository : public virtual Object {
public:
    virtual Ref<IRouletteTierStaticModel> GetRouletteTier(const std::string& id) const = 0;
    virtual Ref<IRouletteRewardStaticModel> GetRouletteReward(const std::string& id) const = 0;
    // The number of ids is also the number of spins in a day, through
    // RouletteSystem::TotalTierIndex.
    virtual List<std::string> GetRouletteTiers() const = 0;
    virtual List<std::string> GetRouletteRewards() const = 0;
};

class RouletteStaticModelsRepository : public IRouletteStaticModelsRepository {
public:
    static void Describe(Type<RouletteStaticModelsRepository>& type);

    Ref<IRouletteTierStaticModel> GetRouletteTier(const std::string& id) const override;
    Ref<IRouletteRewardStaticModel> GetRouletteReward(const std::string& id) const override;
    List<std::string> GetRouletteTiers() const override;
    List<std::string> GetRouletteRewards() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
