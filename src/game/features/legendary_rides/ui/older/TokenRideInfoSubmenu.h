#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GalvoraButton;
class GeneratorStatWidgetPool;
class IGeneratorStatWidgetUIModel;
class ITokenRideBonusesInfoWidgetUIModel;
class TokenRideBonusesInfoWidget;

/// A ride that stands in a slot.
class ITokenRideInfoWidgetUIModel : public virtual ISpecialRideUIModel {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual List<Ref<IGeneratorStatWidgetUIModel>> StatsModels() const = 0;
};

class ITokenRideInfoSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual Ref<ITokenRideInfoWidgetUIModel> TokenRideInfo() const = 0;
    virtual Ref<ITokenRideBonusesInfoWidgetUIModel> TokenRideBonusesInfo() const = 0;
};

class ITokenRideInfoSubmenuListener : public ISubMenuListener {
public:
    virtual void RemoveTokenRide() = 0;
};

/// The ride's name, story and figures, and the button that takes it out of its slot.
class TokenRideInfoWidget : public BaseWidgetOf<ITokenRideInfoWidgetUIModel, ITokenRideInfoSubmenuListener> {
public:
    static void Describe(Type<TokenRideInfoWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _levelLabel;
    Ref<Label> _nameLabel;
    Ref<Label> _descLabel;
    Ref<GeneratorStatWidgetPool> _statsWidgetPool;
    Ref<GalvoraButton> _removeButton;
};

/// The one page of a placed ride's menu.
class TokenRideInfoSubmenu
    : public SubMenuViewWithListener<ITokenRideInfoSubmenuUIModel, ITokenRideInfoSubmenuListener> {
public:
    static void Describe(Type<TokenRideInfoSubmenu>& type);

protected:
    void SetDataInternal(const Ref<ITokenRideInfoSubmenuUIModel>& model) override;
    void RefreshInternal() override;

private:
    Ref<TokenRideInfoWidget> _infoWidget;
    Ref<TokenRideBonusesInfoWidget> _bonusesInfoWidget;
};

} // namespace game
