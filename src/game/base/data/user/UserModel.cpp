/*
 * Describes how the user's record is read from a reply and written back. Plain fields are simply
 * listed, resources and trophies pass through methods that convert them, and a further group keeps
 * its old value when the reply holds null. The getters at the end derive lists and a tag from the
 * raw strings on each call, so there is no second copy to keep in step.
 */
#include "game/base/data/user/UserModel.h"

namespace game {

namespace {

// An empty text means no ids and gives an empty list, while "3,7" gives "3" and "7".
List<std::string> SplitIds(const std::string& ids) {
    return ids.empty() ? List<std::string>() : Split(ids, ',');
}

} // namespace

DESCRIBE(UserModel::SocialNetworkData) {
    FIELDS(id, social_network, real_name, email, extra);
}

DESCRIBE(UserModel) {
    FIELDS(funnel, id_user, clanId, clanName, clanVisuals, clanLeaveDate, clanExpelDate, nick, device, data,
           last_attack_recieved, shield_until, country, elo, social_network_data, isfirstSessionOfDay, first_session,
           arena_rank, competitionTime);
    // The record holds plain numbers by name and the model holds observable balances, so this pair
    // of methods converts between them.
    type.Property("resources", &UserModel::ResourceAmounts, &UserModel::SetResources);
    // No getter is given, so the trophies are read but not written.
    type.Property("trophies", nullptr, &UserModel::ReadTrophies);
    // The key is stated apart from the member because the two can differ, as with `AdSet` and
    // "af_adset".
    KeptWhenNull<&UserModel::_statues>(type, "statues");
    KeptWhenNull<&UserModel::data_save_time>(type, "data_save_time");
    KeptWhenNull<&UserModel::video_reward_time>(type, "video_reward_time");
    KeptWhenNull<&UserModel::video_reward_steps>(type, "video_reward_steps");
    KeptWhenNull<&UserModel::rotating_event_id>(type, "rotating_event_id");
    KeptWhenNull<&UserModel::test_ab_current>(type, "test_ab_current");
    KeptWhenNull<&UserModel::test_ab_current_variant>(type, "test_ab_current_variant");
    KeptWhenNull<&UserModel::test_ab_data_variant>(type, "test_ab_data_variant");
    KeptWhenNull<&UserModel::eliteIdCompeting>(type, "eliteIdCompeting");
    KeptWhenNull<&UserModel::rotating_events_claimed_rewards>(type, "rotating_events_claimed_rewards");
    KeptWhenNull<&UserModel::rotating_events_claimed_premium_rewards>(type, "rotating_events_claimed_premium_rewards");
    KeptWhenNull<&UserModel::lastCompetitionClaim>(type, "lastCompetitionClaim");
    KeptWhenNull<&UserModel::lastTierClaim>(type, "lastTierClaim");
    KeptWhenNull<&UserModel::seasonFreePrizeIndex>(type, "seasonFreePrizeIndex");
    KeptWhenNull<&UserModel::seasonPremiumPrizeIndex>(type, "seasonPremiumPrizeIndex");
    KeptWhenNull<&UserModel::seasonClaimedTimestamp>(type, "seasonClaimedTimestamp");
    KeptWhenNull<&UserModel::AfAdsetId>(type, "af_adset_id");
    KeptWhenNull<&UserModel::IsRetargeting>(type, "is_retargeting");
    KeptWhenNull<&UserModel::ServerAppsflyerId>(type, "appsflyer_id");
    KeptWhenNull<&UserModel::MediaSource>(type, "media_source");
    KeptWhenNull<&UserModel::Campaign>(type, "campaign");
    KeptWhenNull<&UserModel::AdSet>(type, "af_adset");
    KeptWhenNull<&UserModel::AfChannel>(type, "af_channel");
    KeptWhenNull<&UserModel::AfAdType>(type, "af_ad_type");
    KeptWhenNull<&UserModel::AdvertisingId>(type, "advertising_id");
}

// The member is a template argument, so each key gets its own reader and writer without storing
// which member it belongs to.
template <auto member>
void UserModel::KeptWhenNull(Type<UserModel>& type, const char* key) {
    type.Property(key, &UserModel::WriteMember<member>, &UserModel::ReadUnlessNull<member>);
}

template <auto member>
Json UserModel::WriteMember() const {
    return ToJson(this->*member);
}

template <auto member>
void UserModel::ReadUnlessNull(const Json& json) {
    if (!json.IsNull()) {
        // The type of `this->*member` is a reference, which has to be stripped to name the type
        // that is read.
        this->*member = FromJson<std::remove_reference_t<decltype(this->*member)>>(json);
    }
}

void UserModel::SetResources(const Map<std::string, int>& amounts) {
    for (const auto& [name, amount] : amounts) {
        // An existing `UserResource` is reused, since a new one would leave the subscribers on an
        // object that no longer changes. If gold stands at 5, a reply with gold 8 and wood 2
        // updates gold in place and adds wood.
        if (!_resources.Contains(name)) {
            _resources.Add(name, New<UserResource>());
        }
        _resources.At(name)->SetValue(amount);
    }
}

Map<std::string, int> UserModel::ResourceAmounts() const {
    Map<std::string, int> amounts;
    for (const auto& [name, resource] : _resources) {
        amounts.Add(name, resource->Value());
    }
    return amounts;
}

void UserModel::SetEncodedTrophies(const Map<std::string, std::string>& groups) {
    // Unlike the balances, the trophies are replaced as a whole: a group that the new data lacks
    // disappears.
    trophies.Clear();
    for (const auto& [group, text] : groups) {
        // Each group's value is itself JSON text and needs a second parse. The text {"a": 3} under
        // "x" becomes the entry "a" with 3 in the group "x".
        trophies.Add(group, FromJson<Map<std::string, int>>(Json::Parse(text, "trophies")));
    }
}

void UserModel::ReadTrophies(const Json& json) {
    // Null leaves the trophies alone, while an empty map clears them.
    if (!json.IsNull()) {
        SetEncodedTrophies(FromJson<Map<std::string, std::string>>(json));
    }
}

List<std::string> UserModel::RotatingEventsClaimedRewards() const {
    return SplitIds(rotating_events_claimed_rewards);
}

List<std::string> UserModel::RotatingEventsClaimedPremiumRewards() const {
    return SplitIds(rotating_events_claimed_premium_rewards);
}

std::string UserModel::player_tag_1() const {
    // Both halves must be known: test "a" with variant "b" gives "a/b", but "a" alone gives
    // "default".
    if (test_ab_current.empty() || test_ab_current_variant.empty()) {
        return "default";
    }
    return test_ab_current + "/" + test_ab_current_variant;
}

} // namespace game
