#pragma once

#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// A prize's picture and amount.
class PrizeWidget : public BaseWidgetOf<IPrizeUIModel>, public IMultiTypePoolElement {
public:
    static void Describe(Type<PrizeWidget>& type);

    std::string SceneObjectType() const override { return EnumName(_prizeType); }

protected:
    void RefreshInternal() override;
    virtual void RefreshRewardIcon();
    virtual void RefreshPrizeAmount();

    Ref<Image> _prizeImage;
    Ref<Label> _prizeAmountLabel;

private:
    ePrizeType _prizeType = ePrizeType::UNKOWN;
};

/// Prizes, each in the template of its kind, or else in the one for `UNKOWN`.
class PrizeWidgetPool : public WidgetMultiTypePool<PrizeWidget, IPrizeUIModel> {
protected:
    std::string GetSceneObjectType(const Ref<IPrizeUIModel>& prize) const override;
};

} // namespace game
