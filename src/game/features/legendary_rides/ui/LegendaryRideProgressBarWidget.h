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
class SelectableTokenColorUISettings;

/// The tokens of a legendary ride, with their icon and colours.
class ILegendaryRideProgressBarWidgetModel : public virtual Object {
public:
    virtual Ref<Sprite> RideIcon() const = 0;

    /// Empty for a token that has none.
    virtual Ref<SelectableTokenColorSettings> ColorSettings() const = 0;
};

/// Those of a token entity.
class LegendaryRideProgressBarWidgetModel : public TokensProgressBarUIModel,
                                            public ILegendaryRideProgressBarWidgetModel {
public:
    static void Describe(Type<LegendaryRideProgressBarWidgetModel>& type);

    using TokensProgressBarUIModel::TokensProgressBarUIModel;

    Ref<Sprite> RideIcon() const override;
    Ref<SelectableTokenColorSettings> ColorSettings() const override;

private:
    Inject<SelectableTokenColorUISettings> _tokenColorUISettings;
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
    Ref<ILegendaryRideProgressBarWidgetModel> _rideProgressBarModel;
};

} // namespace game
