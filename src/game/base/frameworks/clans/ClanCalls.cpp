/*
 * Registers the concrete clan calls for creation by the container and packs a clan's look into one
 * JSON object, with element ids as keys, to be sent as a single parameter.
 */
#include "game/base/frameworks/clans/ClanCalls.h"

namespace game {

namespace {

Json AsObject(const ClanVisuals& visuals) {
    Json json = Json::MakeObject();
    for (const auto& [element, value] : visuals) {
        json.Set(element, value);
    }
    return json;
}

} // namespace

DESCRIBE(CallListClans) {
    FIELDS(clanIds);
}

REGISTER(CallCreateClan);
REGISTER(CallFindClan);
REGISTER(CallFindClanSuggestions);
REGISTER(CallGetClanInfo);
REGISTER(CallJoinClan);
REGISTER(CallLeaveClan);
REGISTER(CallKickPlayerFromClan);
REGISTER(CallUpdateClanDetails);

void CallCreateClan::SetClanVisuals(const ClanVisuals& visuals) {
    AddParameter("visuals", AsObject(visuals));
}

// Optional: if this is not called, the request carries no "visuals" parameter.
void CallUpdateClanDetails::SetVisuals(const ClanVisuals& visuals) {
    AddParameter("visuals", AsObject(visuals));
}

} // namespace game
