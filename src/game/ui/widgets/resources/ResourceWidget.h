#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IResourcesUIService;
class IResourceUIModel;

/// An amount of a resource beside its icon.
class ResourceWidget : public BaseWidgetOf<IResourceUIModel> {
public:
    static void Describe(Type<ResourceWidget>& type);

    /// Only a cost shows it.
    virtual void SetAffordability(bool hasEnough) {}

protected:
    void RefreshInternal() override;
    virtual void RefreshAmount();
    virtual void RefreshIcon();
    virtual void RefreshBigIcon();

    Ref<Label> _amountLabel;
    Ref<Image> _icon;
    Ref<Image> _bigIcon;
};

/// A cost, whose colour says whether the player can pay it.
class ResourceCostWidget : public ResourceWidget {
public:
    static void Describe(Type<ResourceCostWidget>& type);

    void SetAffordability(bool hasEnough) override;

protected:
    void RefreshAmount() override;
    void RefreshIcon() override;
    void RefreshBigIcon() override;

private:
    void ApplyAmountColor();
    void FallBackToDefaultIcon(const Ref<Image>& image) const;

    Inject<IResourcesUIService> _resourcesUIService;
    Color _enoughResourcesColor;
    Color _notEnoughResourcesColor;
    bool _hasEnough = true;
};

class ResourceWidgetsPool : public WidgetPool<ResourceWidget, IResourceUIModel> {
public:
    void SetAffordability(bool hasEnough);
};

} // namespace game
