#pragma once

#include "engine/scene/Scene.h"
#include "game/base/frameworks/clans/IClanSystem.h"
#include "game/base/kernel/collections/ExpirablePartialUniqueList.h"

namespace game {

class CallFactory;
class Character;
class GameSettings;
class IAnalyticsProvider;
class IGameDynamicModel;
class IGameStaticModel;
class ServerTimeController;
class UserController;
class UserModel;

/// Checks the local rules, asks the server, and reports each outcome to the analytics.
class ClanSystem : public IClanSystem, public IInitializable {
public:
    static void Describe(Type<ClanSystem>& type);

    void Initialize() override;

    bool Create(const std::string& name, const std::string& description, const ClanVisuals& visuals,
                const ClanHandler& handler) override;
    bool Find(const std::string& fuzzyName, const ClansHandler& handler) override;
    bool FindSuggestions(const ClansHandler& handler) override;
    bool GetClan(const std::string& clanId, const ClanHandler& handler) override;
    bool Join(const std::string& clanId, const ClanHandler& handler) override;
    bool Leave(const std::string& clanId, const Handler& handler) override;
    bool KickPlayer(const std::string& clanId, const std::string& userId, const Handler& handler) override;
    bool UpdateDetails(const std::string& description, const std::optional<ClanVisuals>& visuals,
                       const ClanHandler& handler) override;

    bool CanKickPlayers() const override { return IsLeader(); }
    bool IsMember() const override;
    bool IsMember(const std::string& memberId, const std::string& clanId) const override;
    bool IsLeader() const override;
    bool IsLeader(const std::string& memberId, const std::string& clanId) const override;
    bool CanJoin() const override;
    bool CanCreate() const override;
    int CalculateRemainigTimeToJoin() const override;
    void RefreshWarehouses() override;

    /// How the analytics hear of an operation.
    struct Operation;

private:
    using Parameters = Map<std::string, std::string>;
    using Fail = std::function<void(EClanOperationError)>;

    // What the local rules have against an operation; `None` when nothing.
    EClanOperationError ObjectionToCreate() const;
    EClanOperationError ObjectionToJoin() const;
    EClanOperationError ObjectionToManage() const;

    /// Reports a failure, and passes it on to the handler.
    template <class... Result>
    Fail Failure(const Operation& operation, const Action<Result...>& handler);
    /// Sends the call unless there is an objection. The warehouse is up to date when `onOk` runs.
    bool Send(CallBase& call, EClanOperationError objection, const Fail& fail, const std::function<void()>& onOk);
    bool AskForClans(CallListClans& call, const Operation& operation, const Parameters& parameters,
                     const ClansHandler& handler);
    bool AskForClan(CallAboutClan& call, EClanOperationError objection, const Operation& operation,
                    const std::string& clanId, const ClanHandler& handler);
    void Report(const Operation& operation, const Parameters& parameters = {});
    void ReportCreationCost();
    /// Notes how much of the clan has just been learnt. Empty for one that is not in the warehouse.
    Ref<IClan> RefreshClanCache(const std::string& clanId, bool isComplete);
    bool IsDataValid(const std::string& clanId) const;

    Inject<UserModel> _userModel;
    Inject<UserController> _userController;
    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<GameSettings> _gameSettings;
    Inject<IGameStaticModel> _gameStaticModel;
    Inject<IWarehouse<Character>> _characters;
    Inject<ServerTimeController> _serverTime;
    Inject<ClanWarehouse> _clans;
    Inject<Clan::Factory> _clanFactory;
    Inject<CallFactory> _callFactory;
    Inject<IAnalyticsProvider> _analyticsProvider;
    std::optional<ExpirablePartialUniqueList<std::string>> _cachedClanInfo;
};

/// Binds the clans.
class DiClanSystemInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
