#pragma once

#include "game/base/server/CallBase.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"

namespace game {

class CallFactory;

/// Asks the server for a level. Either callback is given the id.
class ITokenEntityRemoteService : public virtual Object {
public:
    using Reply = const Action<std::string>&;

    virtual void LevelUp(const std::string& id, Reply onSuccess, Reply onError) = 0;

    /// Pays gems for the tokens that are missing.
    virtual void PremiumLevelUp(const std::string& id, Reply onSuccess, Reply onError) = 0;
};

/// Turns an entity's tokens into its next level.
class CallLevelUpTokenEntity : public CallBase {
public:
    enum ErrorCode { INVALID_STATIC_ID = 2401, MAX_LEVEL = 2403, NOT_ENOUGH_RESOURCES = 2404 };

    CallLevelUpTokenEntity()
        : CallBase("/TokenEntity/LevelUp", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}
};

/// The same, with gems for the tokens that are missing.
class CallBuyLevelUpTokenEntity : public CallBase {
public:
    CallBuyLevelUpTokenEntity()
        : CallBase("/TokenEntity/BuyLevelUp", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    /// The server then refuses to charge any other.
    void SetPrice(int price);
};

/// Sends those two calls.
class TokenEntityRemoteService : public ITokenEntityRemoteService {
public:
    static void Describe(Type<TokenEntityRemoteService>& type);

    void LevelUp(const std::string& id, Reply onSuccess, Reply onError) override;
    void PremiumLevelUp(const std::string& id, Reply onSuccess, Reply onError) override;

private:
    void Send(CallBase& call, const std::string& id, Reply onSuccess, Reply onError);

    Inject<CallFactory> _callFactory;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
};

} // namespace game
