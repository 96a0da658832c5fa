#pragma once

#include "game/features/shop/ui/SpinShopWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GeneratorManagersUISettings;
class ManagerSpinUIModel;

/// A pack of managers' cards: for gems, for a video, or waiting for its next video.
class ManagerShopWidget : public SpinShopWidget {
public:
    static void Describe(Type<ManagerShopWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    void OnBuyWithoutResourcesButtonClicked() override { OnBuyButtonClicked(); }

private:
    ManagerSpinUIModel& Pack() const;

    Inject<GeneratorManagersUISettings> _generatorManagersUISettings;
    Ref<Label> _nameLabel;
    Ref<Node> _buyContent;
    Ref<Node> _videoContent;
    Ref<Node> _videoRefreshContent;
    Ref<Label> _timeLabel;
    List<Ref<Label>> _counterLabels;
};

} // namespace game
