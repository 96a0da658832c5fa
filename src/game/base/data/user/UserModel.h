#pragma once

#include "engine/core/Observable.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// The balance of one of the user's resources.
class UserResource : public Object, public Observable<int> {};

/// The local user, as the "player" of the server's replies fills it.
class UserModel : public IModel {
public:
    /// An account of a social network that is linked to the user.
    struct SocialNetworkData : Object {
        static void Describe(Type<SocialNetworkData>& type);

        std::string id;
        std::string social_network;
        std::string real_name;
        std::string email;
        std::string extra;
    };

    static void Describe(Type<UserModel>& type);

    /// Only the server names the user, so setting the id does nothing.
    std::string Id() const override { return id_user; }
    void SetId(const std::string& id) override {}

    /// The balances by name. Each lives as long as the model, so subscriptions survive every reply.
    const Map<std::string, Ref<UserResource>>& Resources() const { return _resources; }

    /// Sets the balances that are named, and leaves the others.
    void SetResources(const Map<std::string, int>& amounts);

    const Map<std::string, int>& Statues() const { return _statues; }
    void SetStatues(const Map<std::string, int>& statues) { _statues = statues; }

    /// Fills `trophies` from a JSON text for each group.
    void SetEncodedTrophies(const Map<std::string, std::string>& groups);

    const std::string& LastAttackRecieved() const { return last_attack_recieved; }
    const std::string& ShieldUntil() const { return shield_until; }
    bool IsUserModelLinked() const { return !social_network_data.IsEmpty(); }
    List<std::string> RotatingEventsClaimedRewards() const;
    List<std::string> RotatingEventsClaimedPremiumRewards() const;

    /// The user's A/B test and variant as "test/variant", or "default".
    std::string player_tag_1() const;

    int funnel = -1; ///< An index into the funnels' names; -1 for none.
    std::string id_user;
    std::string clanId;
    std::string clanName;
    Map<std::string, std::string> clanVisuals;
    int clanLeaveDate = 0;
    int clanExpelDate = 0;
    Observable<std::string> nick;
    std::string device;
    std::string data;
    std::string last_attack_recieved;
    std::string shield_until;
    std::string country;
    Observable<int> elo;
    Map<std::string, Ref<SocialNetworkData>> social_network_data;
    bool isfirstSessionOfDay = false;
    int first_session = 0; ///< In the server's seconds.
    std::string arena_rank = "notRanked";
    int competitionTime = 0;
    Map<std::string, Map<std::string, int>> trophies;

    // The tutorial's local state, of which the server knows nothing.
    bool isTutorialRunning = false;
    std::string currentTutorialId;

    // A reply that gives null for one of the following leaves it as it is.
    int data_save_time = 0;
    int video_reward_time = 0;
    int video_reward_steps = 0;
    std::string rotating_event_id;
    std::string test_ab_current;
    std::string test_ab_current_variant;
    std::string test_ab_data_variant;
    std::string eliteIdCompeting;
    std::string rotating_events_claimed_rewards; ///< Ids separated by commas.
    std::string rotating_events_claimed_premium_rewards;
    int lastCompetitionClaim = 0;
    int lastTierClaim = 0;
    int seasonFreePrizeIndex = 0;
    int seasonPremiumPrizeIndex = 0;
    int seasonClaimedTimestamp = 0;

    // Where the install came from, as the server resolved it. Null leaves these as they are too.
    std::string AfAdsetId;
    std::string IsRetargeting;
    std::string ServerAppsflyerId;
    std::string MediaSource;
    std::string Campaign;
    std::string AdSet;
    std::string AfChannel;
    std::string AfAdType;
    std::string AdvertisingId;

private:
    template <auto member>
    static void KeptWhenNull(Type<UserModel>& type, const char* key);
    template <auto member>
    Json WriteMember() const;
    template <auto member>
    void ReadUnlessNull(const Json& json);

    Map<std::string, int> ResourceAmounts() const;
    void ReadTrophies(const Json& json);

    Map<std::string, Ref<UserResource>> _resources;
    Map<std::string, int> _statues;
};

} // namespace game
