#pragma once

#include "game/base/frameworks/clans/Clan.h"
#include "game/base/frameworks/clans/ClanCalls.h"

namespace game {

/// How an operation has ended. The server may answer with codes that have no name here.
enum class EClanOperationError {
    ServerUnknownError = -1,
    ServerException = 3,
    None = 1700,
    InvalidName,
    NameAlreadyInUse,
    NotEnoughLevel,
    NotEnoughResources,
    AlreadyInClan,
    ExitDelayNotExpired,
    NotInClan,
    NotEnoughPermissions,
    NoClanFound,
    MemberLimitReached,
};

/// Clans, for games that have them. An operation answers its handler once: at once when a local rule refuses it or the
/// cache serves it, else when the server has replied. It returns false when a local rule refuses it.
class IClanSystem : public virtual Object {
public:
    using Handler = Action<EClanOperationError>;
    using ClanHandler = Action<Ref<IClan>, EClanOperationError>;
    using ClansHandler = Action<List<Ref<IClan>>, EClanOperationError>;

    virtual bool Create(const std::string& name, const std::string& description, const ClanVisuals& visuals,
                        const ClanHandler& handler) = 0;
    virtual bool Find(const std::string& fuzzyName, const ClansHandler& handler) = 0;
    virtual bool FindSuggestions(const ClansHandler& handler) = 0;
    virtual bool GetClan(const std::string& clanId, const ClanHandler& handler) = 0;
    virtual bool Join(const std::string& clanId, const ClanHandler& handler) = 0;
    virtual bool Leave(const std::string& clanId, const Handler& handler) = 0;
    /// Returns false in any case.
    virtual bool KickPlayer(const std::string& clanId, const std::string& userId, const Handler& handler) = 0;
    /// An empty description stays as it is.
    virtual bool UpdateDetails(const std::string& description, const std::optional<ClanVisuals>& visuals,
                               const ClanHandler& handler) = 0;
    bool UpdateDescription(const std::string& description, const ClanHandler& handler) {
        return UpdateDetails(description, std::nullopt, handler);
    }
    bool UpdateVisuals(const ClanVisuals& visuals, const ClanHandler& handler) {
        return UpdateDetails("", visuals, handler);
    }

    virtual bool CanKickPlayers() const = 0;
    virtual bool IsMember() const = 0;
    virtual bool IsMember(const std::string& memberId, const std::string& clanId) const = 0;
    virtual bool IsLeader() const = 0;
    virtual bool IsLeader(const std::string& memberId, const std::string& clanId) const = 0;
    virtual bool CanJoin() const = 0;
    virtual bool CanCreate() const = 0;
    /// The seconds to wait after leaving or being expelled; below 1 once they have passed.
    virtual int CalculateRemainigTimeToJoin() const = 0;
    /// Makes models for the clans that are new in the dynamic model.
    virtual void RefreshWarehouses() = 0;
};

} // namespace game
