#pragma once

#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace engine {
class Button;
}

namespace game {

class GalvoraUISystem;
class UINavigationSystem;

/// A research that is no figure. A premium car that comes alone leads to the collection of cars.
class ResearchRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<ResearchRewardWidget>& type);

    void SetAsQueueReward() override;
    void SetAsUniqueReward() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnCollectionButtonClicked();
    void ShowVehicles();

    Inject<UINavigationSystem> _uiNavigationSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<Button> _collectionButton;
};

} // namespace game
