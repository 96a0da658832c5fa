#pragma once

#include "game/features/shop/ui/SpinShopWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GeneratorManagersUISettings;
class IManagersPackConfirmationPopupService;
class ManagerSpinUIModel;

/// A pack of managers' cards: for gems, or for a video. While the next video is awaited, gems buy several packs at
/// once.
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
    Inject<IManagersPackConfirmationPopupService> _packService;
    Ref<Label> _nameLabel;
    Ref<Node> _buyContent;
    Ref<Node> _videoContent;
    Ref<Node> _videoRefreshContent;
    Ref<BuyButtonBasic> _severalButton;
    Ref<Label> _timeLabel;
    List<Ref<Label>> _counterLabels;
};

} // namespace game
