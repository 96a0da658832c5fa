#pragma once

#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"

namespace game {

/// The table of the token entities.
class ITokenEntityStaticModelsRepository : public virtual Object {
public:
    virtual List<std::string> AllIds() const = 0;

    /// Empty for an unknown id.
    virtual Ref<ITokenEntityStaticModel> Get(const std::string& id) const = 0;
};

/// Makes the model of an entity over what the server has told of it.
class ITokenEntityModelFactory : public virtual Object {
public:
    virtual Ref<ITokenEntityModel> Create(const std::string& id) = 0;
};

/// Asks the server for a level. Either callback is given the id.
class ITokenEntityRemoteService : public virtual Object {
public:
    using Reply = const Action<std::string>&;

    virtual void LevelUp(const std::string& id, Reply onSuccess, Reply onError) = 0;

    /// Pays gems for the tokens that are missing.
    virtual void PremiumLevelUp(const std::string& id, Reply onSuccess, Reply onError) = 0;
};

/// Is told of the levels that the game has asked for.
class ITokenEntitySystemEventsEmitter : public virtual Object {
public:
    virtual void OnEntityLevelUp(ITokenEntityController& entity) = 0;
};

/// Would price the resources of a level in gems. Nothing implements it, as no level costs any.
class ITokenEntityCurrencyConversionService : public virtual Object {
public:
    virtual int ConverRequiredMoneyToGems(const std::string& id) const = 0;
};

/// Binds these over the plain rows of the table.
struct TokenEntityServicesInstaller {
    static void InstallBindings(Container& container);
};

/// Binds these to the park, whose rows also have a kind.
struct TokenEntitiesServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
