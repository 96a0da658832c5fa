#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class ITokenEntityController;
class MarketButton;
class ParallaxEffect;
class SpecialRideTokensBarWidget;

/// The event's ride, and its tokens.
class IRideBannerInfoUIModel : public virtual Object {
public:
    virtual Ref<Sprite> RideImage() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string RewardRideId() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;

    // The tokens that it has, and those that its next level takes.
    virtual int TokensCurrentLevel() const = 0;
    virtual int TotalTokensCurrentLevel() const = 0;
    virtual bool IsMaxed() const = 0;
};

/// That of the running event.
class RideBannerInfoUIModel : public IRideBannerInfoUIModel, public RotatingEventUIModel {
public:
    explicit RideBannerInfoUIModel(const Ref<ITokenEntityController>& tokenEntity);

    Ref<Sprite> RideImage() const override;
    std::string Name() const override;
    std::string RewardRideId() const override { return CurrentRideId(); }
    Ref<Sprite> TokenIcon() const override;
    int TokensCurrentLevel() const override;
    int TotalTokensCurrentLevel() const override;
    bool IsMaxed() const override;

private:
    Ref<ITokenEntityController> _tokenEntityController;
};

/// Hears the banner's button.
class IRideBannerInfoWidgetEventsListener : public virtual Object {
public:
    virtual void OnRideInfoButtonClicked(const std::string& rideId) = 0;
};

/// The banner at the head of the progress menu.
class RideBannerInfoWidget : public BaseWidgetOf<IRideBannerInfoUIModel, IRideBannerInfoWidgetEventsListener> {
public:
    static void Describe(Type<RideBannerInfoWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Image> _rideImage;
    Ref<Label> _nameLabel;
    Ref<MarketButton> _button;
    Ref<SpecialRideTokensBarWidget> _progressBarWidget;
    Ref<ParallaxEffect> _backgroundPattern;
};

} // namespace game
