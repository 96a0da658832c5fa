#pragma once

#include "game/Game.h"

namespace game {

/// One icon in the VIP campaign's row of watched videos.
class CampaignVideoRewardWidget : public Component {
public:
    static void Describe(Type<CampaignVideoRewardWidget>& type);

    void SetState(bool active);

private:
    Ref<Node> _active;
    Ref<Node> _unactive;
};

} // namespace game
