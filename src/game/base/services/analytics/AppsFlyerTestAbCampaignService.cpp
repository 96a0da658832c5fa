/*
 * Decides what to tell the server about the campaign behind an install. SetConversionData stores
 * the status and campaign, and TrySendCampaignData works from those two stored texts, so the data
 * must come first. It sends at most one call per attempt: an assignment to the campaign's A/B test
 * when the player has no test yet, or else the campaign alone. The shortcuts component runs
 * made-up data through the same two steps.
 */
#include "game/base/services/analytics/AppsFlyerTestAbCampaignService.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {

namespace {

constexpr const char* StatusKey = "af_status";
constexpr const char* CampaignKey = "campaign";
constexpr const char* OrganicStatus = "Organic";

/// A missing key leaves the text as it is, and null takes it away.
void ReadText(const Map<std::string, Json>& data, const std::string& key, std::optional<std::string>& text) {
    const Json* value = data.Find(key);
    if (!value) {
        return;
    }
    // The type is checked before anything is assigned, so a number or an object throws and leaves
    // the earlier text in place.
    if (!value->IsText() && !value->IsNull()) {
        throw Error("The conversion data's \"{}\" is not a text", key);
    }
    text = value->IsText() ? std::optional(value->AsText()) : std::nullopt;
}

} // namespace

DESCRIBE(AppsFlyerTestAbCampaignService) {
    INJECT(_userModel, _dynamicModel, _callFactory, _messageBus);
}

bool AppsFlyerTestAbCampaignService::IsCampaignUser() const {
    // An absent status also differs from "Organic" and gives true, which is why ShouldSetCampaign
    // asks for a campaign name as well.
    return _status != OrganicStatus;
}

bool AppsFlyerTestAbCampaignService::ShouldSetCampaign() const {
    return IsCampaignUser() && _campaign && !_campaign->empty();
}

bool AppsFlyerTestAbCampaignService::ShouldChangeTestAbDynamically() const {
    return ShouldSetCampaign() && _userModel->test_ab_current.empty() && !TestAbAssociatedToCampaign().empty();
}

std::string AppsFlyerTestAbCampaignService::TestAbAssociatedToCampaign() const {
    // The campaign's name is itself the key: a campaign "spring" looks up the variable "spring",
    // and an empty answer means that no test belongs to it.
    return _campaign ? _dynamicModel->GetVariableString(*_campaign) : "";
}

void AppsFlyerTestAbCampaignService::SetConversionData(const Map<std::string, Json>& conversionData) {
    Log::Info("**************************    APPS FLYER CONVERSION DATA RECEIVED    *****************************");
    Log::Info(" DICTIONARY ");
    for (const auto& [key, value] : conversionData) {
        Log::Info(fmt::format(" - key : {0} - value : {1} ", key, value.IsText() ? value.AsText() : value.ToString()));
    }
    ReadText(conversionData, StatusKey, _status);
    // Read second, so a campaign of the wrong type throws when the new status is already stored.
    ReadText(conversionData, CampaignKey, _campaign);
}

void AppsFlyerTestAbCampaignService::TrySendCampaignData() {
    if (_dynamicModel->GetStatisticsCount() == 0) {
        return;
    }
    if (ShouldChangeTestAbDynamically()) {
        const auto call = _callFactory->Create<CallAssignClientSideABTest>();
        call->SetAbTest(TestAbAssociatedToCampaign());
        // The assignment carries the campaign too, so the other branch is not needed for a player
        // who joins a test.
        call->SetCampaign(*_campaign);
        call->Call({this, &AppsFlyerTestAbCampaignService::OnTestAbChanged},
                   [] { Debug::LogError("Failed changing test ab"); });
    } else if (ShouldSetCampaign()) {
        const auto call = _callFactory->Create<CallSetCampaign>();
        call->SetCampaign(*_campaign);
        call->Call(nullptr, [] { Debug::LogError("Failed setting campaign"); });
    }
}

void AppsFlyerTestAbCampaignService::OnTestAbChanged() {
    try {
        // Listeners run inside this call; an Error from one of them is logged here and does not
        // travel back into the server call.
        _messageBus->Notify(TestABChangedByCampaingEvent{});
    } catch (const Error& error) {
        Debug::LogErrorFormat("Error catched on AppsFlyer Campaign Service. Error: {}StackTrace: {}", error.what(),
                              error.Trace());
    }
}

DESCRIBE(AppsFlyerCampaignShortcuts) {
    INJECT(_campaignService);
    FIELDS(_campaignName);
    METHODS(ForceCampaign);
}

void AppsFlyerCampaignShortcuts::ForceCampaign() {
    if (_campaignName.empty()) {
        return;
    }
    _campaignService->SetConversionData({{StatusKey, "Non-Organic"}, {CampaignKey, _campaignName}});
    _campaignService->TrySendCampaignData();
}

} // namespace game
