#pragma once

#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class RectTransform;
}

namespace game {

class IShopUIService;

/// One block of the shop's long page. It shows only while the shop has it.
class ShopSectionWidget : public BaseWidget {
public:
    static void Describe(Type<ShopSectionWidget>& type);

    virtual eShopSection ShopSection() const = 0;
    RectTransform& Rect() const;

    void Refresh();
    void OnSecondElapsed();

protected:
    virtual void RefreshInternal() {}
    virtual void OnSecondElapsedInternal() {}

    Inject<IShopUIService> _uiService;
};

using ShopSections = List<Ref<ShopSectionWidget>>;

/// A section whose prefab says which one it is. Without a subclass, the prefab is all of it.
class SimpleShopSection : public ShopSectionWidget {
public:
    static void Describe(Type<SimpleShopSection>& type);

    eShopSection ShopSection() const override { return _shopSection; }

private:
    eShopSection _shopSection = eShopSection::NONE;
};

} // namespace game
