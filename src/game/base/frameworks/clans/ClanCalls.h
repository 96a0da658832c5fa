#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// A clan's look: values by the ids of its elements.
using ClanVisuals = Map<std::string, std::string>;

/// A call about one clan.
class CallAboutClan : public CallSessionBinded {
public:
    void SetClanId(const std::string& clanId) { AddParameter("clanId", clanId); }

protected:
    using CallSessionBinded::CallSessionBinded;
};

/// A call that answers with a choice of clans.
class CallListClans : public CallSessionBinded {
public:
    static void Describe(Type<CallListClans>& type);

    Array<std::string> clanIds;

protected:
    explicit CallListClans(std::string command) : CallSessionBinded(std::move(command), FillsDynamicData) {}
};

/// Founds a clan.
class CallCreateClan : public CallAboutClan {
public:
    CallCreateClan() : CallAboutClan("Clan/CreateClan", FillsPlayerAndDynamicData) {}

    void SetClanName(const std::string& name) { AddParameter("name", name); }
    void SetClanDescription(const std::string& description) { AddParameter("description", description); }
    void SetClanVisuals(const ClanVisuals& visuals);
};

/// Searches by name.
class CallFindClan : public CallListClans {
public:
    CallFindClan() : CallListClans("Clan/FindClan") {}

    void SetFuzzyName(const std::string& fuzzyName) { AddParameter("fuzzyName", fuzzyName); }
};

/// Asks for clans that would suit the player.
class CallFindClanSuggestions : public CallListClans {
public:
    CallFindClanSuggestions() : CallListClans("Clan/FindSuggestions") {}
};

/// Asks for all about a clan.
class CallGetClanInfo : public CallAboutClan {
public:
    CallGetClanInfo() : CallAboutClan("Clan/GetClanInfo", FillsDynamicData) {}
};

/// Joins a clan.
class CallJoinClan : public CallAboutClan {
public:
    CallJoinClan() : CallAboutClan("Clan/JoinClan", FillsPlayerAndDynamicData) {}
};

/// Leaves a clan.
class CallLeaveClan : public CallAboutClan {
public:
    CallLeaveClan() : CallAboutClan("Clan/LeaveClan", FillsPlayerAndDynamicData) {}
};

/// Expels a member.
class CallKickPlayerFromClan : public CallAboutClan {
public:
    CallKickPlayerFromClan() : CallAboutClan("Clan/KickPlayer", FillsDynamicData) {}

    void SetMemberId(const std::string& memberId) { AddParameter("memberId", memberId); }
};

/// Changes whichever of its description and look is set, of the player's clan.
class CallUpdateClanDetails : public CallSessionBinded {
public:
    CallUpdateClanDetails() : CallSessionBinded("Clan/UpdateClanVisuals", FillsDynamicData) {}

    void SetDescription(const std::string& description) { AddParameter("description", description); }
    void SetVisuals(const ClanVisuals& visuals);
};

} // namespace game
