#pragma once

#include "game/features/legendary_rides/ui/TokensProgressBarWidget.h"

namespace engine {
class Image;
class Sprite;
} // namespace engine

namespace game {

class IQuestRelatedRotatingEventUIService;
class ParallaxEffect;
class SelectableTokenColorSettings;

/// The tokens of a legendary ride, with their icon and colours.
class LegendaryRideProgressBarWidgetModel : public TokensProgressBarUIModel {
public:
    static void Describe(Type<LegendaryRideProgressBarWidgetModel>& type);

    using TokensProgressBarUIModel::TokensProgressBarUIModel;

    Ref<Sprite> RideIcon() const;

    /// Empty for a token that has none.
    Ref<SelectableTokenColorSettings> ColorSettings() const;

private:
    Inject<IQuestRelatedRotatingEventUIService> _questRotatingEventUIService;
};

/// The bar of those tokens.
class LegendaryRideProgressBarWidget : public TokensProgressBarWidget {
public:
    static void Describe(Type<LegendaryRideProgressBarWidget>& type);

protected:
    using TokensProgressBarWidget::RefreshInternal;

    void SetDataInternal(const Ref<IProgressBarLabelModel>& model) override;
    void RefreshInternal() override;

private:
    Ref<Image> _background;
    Ref<Image> _rideIcon;
    Ref<ParallaxEffect> _parallaxEffect;
};

} // namespace game
