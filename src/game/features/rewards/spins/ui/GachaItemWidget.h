#pragma once

#include "game/features/rewards/spins/ui/GachaItemWidgetUIModel.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// Shows one kind of thing in a pack. Its layout may leave any piece out.
class GachaItemWidget : public BaseWidgetOf<IGachaItemWidgetUIModel>, public IMultiTypePoolElement {
public:
    static void Describe(Type<GachaItemWidget>& type);

    std::string SceneObjectType() const override { return EnumName(_itemType); }

protected:
    void RefreshInternal() override;
    virtual std::string TitleText() const { return _model->Title(); }

private:
    SaleItemType _itemType = SaleItemType::none;
    Ref<Image> _titleImage;
    Ref<Label> _titleLabel;
    List<Ref<Image>> _previewImages;
    Ref<Label> _infoLabel;
};

/// The same for time warps.
class TimeWarpGachaItemWidget : public GachaItemWidget {
protected:
    std::string TitleText() const override { return "+" + _model->Title(); }
};

/// The contents of a pack. A kind without a template of its own gets that of "none".
class GachaItemWidgetPool : public WidgetMultiTypePool<GachaItemWidget, IGachaItemWidgetUIModel> {
protected:
    std::string GetSceneObjectType(const Ref<IGachaItemWidgetUIModel>& model) const override;
};

} // namespace game
