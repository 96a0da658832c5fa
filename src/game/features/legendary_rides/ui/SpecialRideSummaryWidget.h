#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class SpecialRideTokensBarWidget;

/// A legendary ride's picture, name and tokens, and its story and level where the layout has a place for them.
class SpecialRideSummaryWidget : public BaseWidgetOf<ISpecialRideUIModel> {
public:
    static void Describe(Type<SpecialRideSummaryWidget>& type);

    void Show(const Ref<ISpecialRideUIModel>& ride);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _rideImage;
    Ref<Label> _nameLabel;
    Ref<Label> _descLabel;
    Ref<Label> _levelLabel;
    Ref<SpecialRideTokensBarWidget> _progressBarWidget;
};

} // namespace game
