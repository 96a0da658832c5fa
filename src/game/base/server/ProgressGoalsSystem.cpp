/*
 * Turns progress reports into server calls. A report has its call made by the factory, fills in
 * its values and hands it on with Call. Goals and completed events share one layout of optional
 * details, in which the first player tag comes from the user model and the other three from the
 * caller.
 */
#include "game/base/server/ProgressGoalsSystem.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ProgressCalls.h"

namespace game {
namespace {

// The list position decides the tag's number, counted from 1. An empty tag is skipped but still
// uses up its number: {"a", "", "c", ""} sets tag 1 to "a" and tag 3 to "c", and leaves 2 and 4
// unset.
void SetDetails(CallGoalReport& call, const std::string& extraData, const List<std::string>& tags) {
    if (!extraData.empty()) {
        call.SetExtraBody(extraData);
    }
    for (int index = 0; index < tags.Count(); ++index) {
        if (!tags[index].empty()) {
            call.SetPlayerTag(index + 1, tags[index]);
        }
    }
}

} // namespace

DESCRIBE(ProgressGoalsSystem) {
    INJECT(callFactory, _player);
}

// The empty texts leave the details out, but tag 1 is still sent if the player has one.
void ProgressGoalsSystem::SendGoal(const std::string& goalId) {
    SendGoalWithExtraData(goalId, "", "", "", "", nullptr, nullptr);
}

void ProgressGoalsSystem::SendGoalWithExtraData(const std::string& goalId, const std::string& extraData,
                                                const std::string& tag2, const std::string& tag3,
                                                const std::string& tag4, CallAction onSuccess, CallAction onFail) {
    const Ref<CallProgressGoalReached> call = callFactory->Create<CallProgressGoalReached>();
    call->SetGoal(goalId);
    // The tag is read from the model at the moment of sending, so a later change to it does not
    // reach this call.
    SetDetails(*call, extraData, {_player->player_tag_1(), tag2, tag3, tag4});
    call->Call(onSuccess, onFail);
}

void ProgressGoalsSystem::SendNoAdsConverted() {
    callFactory->Create<CallNoAdsConverted>()->Call();
}

void ProgressGoalsSystem::SendAdViewed(double revenue, const std::string& extra_info) {
    const Ref<CallAdViewed> call = callFactory->Create<CallAdViewed>();
    call->SetRevenue(revenue);
    call->SetExtraInfo(extra_info);
    call->Call();
}

void ProgressGoalsSystem::SendEventCompletedWithExtraData(const std::string& eventId, const std::string& extraData,
                                                          const std::string& tag2, const std::string& tag3,
                                                          const std::string& tag4, CallAction onSuccess,
                                                          CallAction onFail) {
    const Ref<CallEventGoalCompleted> call = callFactory->Create<CallEventGoalCompleted>();
    call->SetEvent(eventId);
    SetDetails(*call, extraData, {_player->player_tag_1(), tag2, tag3, tag4});
    call->Call(onSuccess, onFail);
}

void ProgressGoalsDomainInstaller::InstallBindings(Container& container) {
    container.Bind<IProgressGoalsSystem>().To<ProgressGoalsSystem>();
}

} // namespace game
