#pragma once

#include "engine/core/Json.h"
#include "game/Game.h"

namespace game {

/// The campaign that the install came from has moved the player to another test group.
struct TestABChangedByCampaingEvent {};

/// Tells the server which advertising campaign brought this player, and joins that campaign's A/B test if it has one.
class IAppsFlyerTestAbCampaignService : public virtual Object {
public:
    /// Nothing, like the campaign, until the conversion data have come.
    virtual std::optional<std::string> Status() const = 0;
    virtual bool IsCampaignUser() const = 0;
    virtual std::optional<std::string> Campaign() const = 0;
    virtual bool ShouldChangeTestAbDynamically() const = 0;
    virtual std::string TestAbAssociatedToCampaign() const = 0;

    /// Throws when the status or the campaign is neither a text nor null.
    virtual void SetConversionData(const Map<std::string, Json>& conversionData) = 0;

    /// Does nothing before the login has brought the user's statistics.
    virtual void TrySendCampaignData() = 0;
};

} // namespace game
