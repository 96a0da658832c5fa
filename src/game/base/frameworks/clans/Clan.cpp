/*
 * Maps clans and their members to and from JSON and looks up details in a clan's record. Members
 * are stored as an object keyed by user id, and reading creates each one through an injected
 * factory. A Clan holds no data of its own, so AssociateWith must supply a record before its
 * accessors are used.
 */
#include "game/base/frameworks/clans/Clan.h"

#include "game/base/kernel/scenes/InjectionSystem.h"

namespace game {

DESCRIBE(IClanMember) {
    FIELDS(nick, elo, level);
}

DESCRIBE(ClanMember) {
    type.Property("Id", &ClanMember::Id, &ClanMember::SetId);
}

DESCRIBE(ClanMemberJsonCreationConverter) {
    INJECT(_memberFactory);
}

Json WriteJson(const ClanMembers& members) {
    Json json = Json::MakeObject();
    for (const auto& [id, member] : members) {
        json.Set(id, WriteObject(*member));
    }
    return json;
}

void ReadJson(const Json& json, ClanMembers& members) {
    // A null value leaves the members already held as they are.
    if (json.IsNull()) {
        return;
    }
    const Ref<Container> scene = InjectionSystem::CurrentContainer();
    // Without a current scene, the application's container supplies the converter.
    const auto converter = (scene ? *scene : Container::App()).Resolve<ClanMemberJsonCreationConverter>();
    ClanMembers read;
    for (const auto& [id, record] : json.Members()) {
        const Ref<IClanMember> member = converter->Create();
        member->SetId(id);
        ReadObject(record, *member);
        read.Set(id, member);
    }
    // The map is replaced as a whole, so members absent from the JSON disappear, and an exception
    // thrown while reading leaves the old map intact.
    members = std::move(read);
}

DESCRIBE(ClanDynamicModel) {
    FIELDS(id, name, description, leaderId, members, visuals, score, maxMembers, countryCode, membersCount);
}

Ref<IClanMember> Clan::Leader() const {
    for (const Ref<IClanMember>& member : Members()) {
        if (member->Id() == _data->leaderId) {
            return member;
        }
    }
    return nullptr;
}

std::optional<std::string> Clan::GetVisualValue(const std::string& element) const {
    return _data->visuals.Contains(element) ? std::optional(_data->visuals.At(element)) : std::nullopt;
}

} // namespace game
