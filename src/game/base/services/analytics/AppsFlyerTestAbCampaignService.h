/*
 * Holds the two texts on which the campaign decisions rest, so the questions about them can be
 * asked again without new data. The component beside it reaches the service through its interface
 * alone.
 */
#pragma once

#include "game/base/services/analytics/IAppsFlyerTestAbCampaignService.h"

namespace game {

class CallFactory;
class IGameDynamicModel;
class IMessageBus;
class UserModel;

/// Keeps the install's status and campaign. It remembers no attempt, so each one decides anew.
class AppsFlyerTestAbCampaignService : public IAppsFlyerTestAbCampaignService {
public:
    static void Describe(Type<AppsFlyerTestAbCampaignService>& type);

    std::optional<std::string> Status() const override { return _status; }
    bool IsCampaignUser() const override;
    std::optional<std::string> Campaign() const override { return _campaign; }
    bool ShouldChangeTestAbDynamically() const override;
    std::string TestAbAssociatedToCampaign() const override;
    void SetConversionData(const Map<std::string, Json>& conversionData) override;
    void TrySendCampaignData() override;

private:
    // Both kinds of server call depend on this, since a test assignment also has to name a
    // campaign.
    bool ShouldSetCampaign() const;
    void OnTestAbChanged();

    Inject<UserModel> _userModel;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<CallFactory> _callFactory;
    Inject<IMessageBus> _messageBus;
    // Has no value until conversion data bring one, and loses it again when they hold null.
    std::optional<std::string> _status;
    std::optional<std::string> _campaign;
};

/// Lets a developer pretend that a campaign brought the player.
class AppsFlyerCampaignShortcuts : public Component {
public:
    static void Describe(Type<AppsFlyerCampaignShortcuts>& type);

    void ForceCampaign();

private:
    Inject<IAppsFlyerTestAbCampaignService> _campaignService;
    // Comes from outside through `FIELDS`; while it is empty, ForceCampaign does nothing.
    std::string _campaignName;
};

} // namespace game
