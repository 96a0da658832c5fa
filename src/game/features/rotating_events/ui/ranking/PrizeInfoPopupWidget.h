#pragma once

#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace engine {
class Label;
class RectTransform;
} // namespace engine

namespace game {

class IPrizeUIModel;

/// What a prize of the ranking is.
class IPrizeInfoPopupWidgetUIModel : public virtual Object {
public:
    virtual std::string Title() const = 0;
    virtual std::string Info() const = 0;
};

/// Its name and amount, in its colour.
class PrizeInfoPopupWidgetUIModel : public IPrizeInfoPopupWidgetUIModel {
public:
    explicit PrizeInfoPopupWidgetUIModel(const Ref<IPrizeUIModel>& reward);

    std::string Title() const override;
    std::string Info() const override;

private:
    Ref<IPrizeUIModel> _reward;
};

/// Explains the prizes of a ranking's rows.
class IPrizeInfoSource : public virtual Object {
public:
    virtual Ref<IPrizeInfoPopupWidgetUIModel> GetPrizeInfoModel(const Ref<IPrizeUIModel>& prize) const = 0;
};

/// Tells what a prize is. It opens towards the middle of the screen.
class PrizeInfoPopupWidget : public InfoPopupWidget<IPrizeInfoPopupWidgetUIModel> {
public:
    static void Describe(Type<PrizeInfoPopupWidget>& type);

    using InfoPopup::SetPosition;
    void SetPosition(Vec3 position, std::optional<Vec2> screenOffsetPos) override;

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _infoLabel;
    Ref<RectTransform> _arrow;
    float _arrowOffsetFromBorder = 135;
};

} // namespace game
