/*
 * Pairs a small icon-and-amount widget with the model it reads and the pool that supplies such
 * widgets.
 */
#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class IManagerTokensInfoWidgetModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    // Already text, so any formatting of the number is up to the model; the widget sets it on the
    // label unchanged.
    virtual std::string Amount() const = 0;
};

/// How many tokens of one manager the player lacks.
class ManagerTokensInfoWidget : public BaseWidgetOf<IManagerTokensInfoWidgetModel> {
public:
    static void Describe(Type<ManagerTokensInfoWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _amount;
};

class ManagerTokensInfoWidgetsPool : public WidgetPool<ManagerTokensInfoWidget, IManagerTokensInfoWidgetModel> {};

} // namespace game
