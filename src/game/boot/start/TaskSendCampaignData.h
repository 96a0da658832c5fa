#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class IAppsFlyerTestAbCampaignService;

/// Has the campaign that brought the player reported, without waiting for the answer.
class TaskSendCampaignData : public Task {
public:
    static void Describe(Type<TaskSendCampaignData>& type);

private:
    void DoStart() override;

    Inject<IAppsFlyerTestAbCampaignService> _campaignService;
};

} // namespace game
