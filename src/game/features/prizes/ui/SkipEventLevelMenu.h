#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class ISkipEventLevelMenuUIModel;
class ISkipEventLevelMenuUIService;
class ParallaxEffect;

/// Offers the points that are missing to the next prize of the season pass or of the rotating event, for gems.
class SkipEventLevelMenu : public MarketMenu {
public:
    static void Describe(Type<SkipEventLevelMenu>& type);

    void SetData(const Ref<ISkipEventLevelMenuUIModel>& model);
    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void OnBuyClicked();

    Inject<ISkipEventLevelMenuUIService> _service;

    Ref<Label> _pointsLabel;
    Ref<Image> _pointsImage;
    Ref<Label> _levelLabel;
    Ref<Label> _descriptionLabel;
    Ref<BuyButtonBasic> _buyButton;
    Ref<ParallaxEffect> _parallaxEffect;

    Ref<ISkipEventLevelMenuUIModel> _model;
};

} // namespace game
