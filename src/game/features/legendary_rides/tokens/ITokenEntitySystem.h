#pragma once

#include "game/Game.h"

namespace game {

/// The kinds of token entity.
struct TokenEntitiesConstants {
    static constexpr const char* TYPE_RIDE = "ride";
};

/// The authored side of a token entity. Entry i of each table is the price of leaving level i, and none is empty.
class ITokenEntityStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual bool AutoLevelUp() const = 0;
    virtual const List<int>& LevelUpTokens() const = 0;
    virtual const List<Array<std::string>>& LevelUpResources() const = 0;
    virtual const List<Array<int>>& LevelUpResourcesAmounts() const = 0;
    virtual const std::string& LeftoverTokensResource() const = 0;
    virtual int LeftoverTokensResourceAmount() const = 0;
    virtual int MaxLevel() const = 0;
    virtual int TokenToGems() const = 0;
};

/// What the park's records of token entities add.
class IGalvoraTokenEntityStaticModel : public virtual Object {
public:
    virtual const std::string& EntityType() const = 0;
};

/// The state of a token entity, as the server last told it. At level 0 it is locked.
class ITokenEntityModel : public virtual Object {
public:
    virtual Ref<ITokenEntityStaticModel> StaticModel() const = 0;
    virtual int Level() const = 0;

    /// Those collected towards the next level.
    virtual int Tokens() const = 0;
    virtual bool IsAtMaxLevel() const = 0;
    virtual float GetCurrentProgress() const = 0;

    // All the tokens from the current level to another, and those of them that are still missing. A level that has
    // been reached gives the least integer, and one past the last the greatest.
    virtual int TokensRequiredForLevel(int level) const = 0;
    virtual int TokensNeededToReach(int level) const = 0;

    virtual List<std::string> GetResourcesRequiredForLevel(int level) const = 0;
    virtual List<int> GetResourcesAmountsRequiredForLevel(int level) const = 0;
};

/// One token entity.
class ITokenEntityController : public virtual Object {
public:
    virtual Ref<ITokenEntityModel> Model() const = 0;
    virtual bool CanLevelUp() const = 0;

    /// Where it stood before a grant that it has already received.
    virtual void CalculatePreviousData(int tokensReceived, int& previousLevel, int& previousAmount) const = 0;
};

/// Everything that levels up with tokens of its own, which the server grants and counts.
class ITokenEntitySystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual Ref<ITokenEntityController> Get(const std::string& id) const = 0;

    /// Without a predicate, all of them.
    virtual List<Ref<ITokenEntityController>>
    Find(const Callback<bool(ITokenEntityController&)>& predicate = {}) const = 0;

    /// Either callback is given the id.
    virtual void LevelUp(const std::string& id, const Action<std::string>& onSuccess,
                         const Action<std::string>& onError) = 0;

    /// Notes every entity's tokens and level, for the presentation of a reward to start from.
    virtual void CacheTokenEntityValues() = 0;
};

/// Binds the system alone, for a composition that brings its own services.
struct TokenEntityModuleInstaller {
    static void InstallBindings(Container& container);
};

/// Binds the token entities.
struct TokenEntitiesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
