#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class GachaPrizesModel;
class IDailyPrize;
class MarketGameDynamicModel;
class MarketGameStaticModel;

class DailyPrizesSettings : public virtual Object {
public:
    static void Describe(Type<DailyPrizesSettings>& type);

    std::string questGroupId;
};

/// Hears how the claim of a day has ended.
class IDailyPrizesEventListener : public virtual Object {
public:
    virtual void OnDailyPrizeClaimed(const std::string& id, const List<Ref<GachaPrizesModel>>& prizes) = 0;
    virtual void OnDailyPrizeClaimFailed(const std::string& id) = 0;
};

/// The calendar of prizes for coming back. Which day is reached is the server's to say.
class IDailyPrizesSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    /// In the order of their days.
    virtual List<Ref<IDailyPrize>> GetPrizes() const = 0;
    /// The listener hears how it ends.
    virtual void ClaimPrize(const std::string& id) = 0;
    virtual void Dispose() = 0;
};

class DailyPrizesSystem : public IDailyPrizesSystem {
public:
    static void Describe(Type<DailyPrizesSystem>& type);

    void Initialize() override;
    List<Ref<IDailyPrize>> GetPrizes() const override;
    void ClaimPrize(const std::string& id) override;
    void Dispose() override;

private:
    Ref<IDailyPrize> Create(const std::string& questId) const;

    Inject<DailyPrizesSettings> _settings;
    Inject<IDailyPrizesEventListener> _dispatcher;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<CallFactory> _callFactory;
};

} // namespace game
