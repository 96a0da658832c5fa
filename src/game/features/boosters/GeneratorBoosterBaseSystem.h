#pragma once

#include "game/features/boosters/TimedBooster.h"

namespace game {

class GeneratorModelBase;
class IResearchesSystem;

/// A booster that speeds up all buildings of one kind for a while. It is offered only when visitors wait at one.
class GeneratorBoosterBaseSystem : public TimedBooster {
public:
    /// The first wait is the longest that there can be.
    void Initialize() override;
    void Tick(float deltaTime) override;
    Ref<game::BoosterStaticModel> BoosterStaticModel() const override { return _record; }

    bool CanBoost() const override;
    void Boost() override;
    bool IsBoosterActive() const override { return _remainingTime > 0; }
    float BoosterRemainingTime() const { return _remainingTime; }

protected:
    virtual bool IsOfItsKind(const GeneratorModelBase& generator) const = 0;
    virtual bool IsCrowded(const GeneratorModelBase& generator) const = 0;
    virtual float GetBoostDuration() const { return static_cast<float>(_record->min_value); }

private:
    List<Ref<GeneratorModelBase>> GetBuiltGenerators() const;
    void BoostImplementation();

    Ref<game::BoosterStaticModel> _record;
    float _remainingTime = 0;
};

/// Makes the rides run twice as fast.
class ShopsBoosterSystem : public GeneratorBoosterBaseSystem {
public:
    game::BoosterType BoosterType() const override { return BoosterType::Attractions; }

protected:
    bool IsOfItsKind(const GeneratorModelBase& generator) const override;
    bool IsCrowded(const GeneratorModelBase& generator) const override;
};

/// Lets visitors through the entrances without a stop.
class CheckoutsBoosterSystem : public GeneratorBoosterBaseSystem {
public:
    static void Describe(Type<CheckoutsBoosterSystem>& type);

    game::BoosterType BoosterType() const override { return BoosterType::Entrances; }

protected:
    bool IsOfItsKind(const GeneratorModelBase& generator) const override;
    bool IsCrowded(const GeneratorModelBase& generator) const override;
    float GetBoostDuration() const override;

private:
    Inject<IResearchesSystem> _researchesSystem;
};

} // namespace game
