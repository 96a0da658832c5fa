#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;
class IBonusesSystem;
class IGlobalsSystem;
class PeopleModel;

/// A bonus that a visitor has from being a ride's fan.
struct PeopleBonusModel {
    static constexpr int UnlimitedUses = -1;

    bool HasLimitedUses() const { return RemainingUses != UnlimitedUses; }
    void UseBonus();

    std::string _bonusId;
    std::string _ownerId;
    std::string _sourceId;
    int RemainingUses = UnlimitedUses;
};

/// The bonuses of one visitor.
class IPeopleBonusesService : public virtual Object {
public:
    /// The owner under which the bonuses system knows the visitor.
    virtual const std::string& UniqueID() const = 0;

    /// Takes on what a token ride gives its fans.
    virtual void AddBonusesFromGenerator(const GeneratorModelBase& generator) = 0;
    virtual void RemoveUseFromLimitedBonuses() = 0;

    /// For when the visitor is gone.
    virtual void RemoveAllBonuses() = 0;

    virtual float GetMovementSpeedBonus() const = 0;
    virtual float GetTicketPriceBonus() const = 0;
};

/// Keeps a visitor's bonuses in the bonuses system.
class PeopleBonusesService : public IPeopleBonusesService {
public:
    static constexpr const char* PEOPLE_ID_FORMAT = "PEOPLE_{0}";

    static void Describe(Type<PeopleBonusesService>& type);

    explicit PeopleBonusesService(const Ref<PeopleModel>& people);

    const std::string& UniqueID() const override { return _uniqueId; }
    void AddBonusesFromGenerator(const GeneratorModelBase& generator) override;
    void AddAsLocalBonus(const std::string& sourceId, const std::string& bonusId, float value);
    void RemoveUseFromLimitedBonuses() override;
    void RemoveAllBonuses() override;
    float GetMovementSpeedBonus() const override;
    float GetTicketPriceBonus() const override;

private:
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<IGlobalsSystem> _globalsSystem;

    Ref<PeopleModel> _people;
    std::string _uniqueId;
    List<PeopleBonusModel> _bonuses;
};

/// Makes each visitor's bonuses service.
class IPeopleBonusesServiceFactory : public virtual Object {
public:
    virtual Ref<IPeopleBonusesService> Create(const Ref<PeopleModel>& people) = 0;
};

/// Makes them with the container.
class PeopleBonusesServiceFactory : public IPeopleBonusesServiceFactory {
public:
    static void Describe(Type<PeopleBonusesServiceFactory>& type);

    Ref<IPeopleBonusesService> Create(const Ref<PeopleModel>& people) override;

private:
    Inject<Container> _container;
};

} // namespace game
