#pragma once

#include "game/kernel/tasks/Task.h"

namespace game::services {
class IAppsFlyerTestAbCampaignService;
}

namespace game::kernel {

/// Has the campaign that brought the player reported, without waiting for the answer.
class TaskSendCampaignData : public Task {
public:
    static void Describe(Type<TaskSendCampaignData>& type);

private:
    void DoStart() override;

    Inject<IAppsFlyerTestAbCampaignService> _campaignService;
};

} // namespace game::kernel
