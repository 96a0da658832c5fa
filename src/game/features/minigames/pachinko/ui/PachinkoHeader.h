#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IResourcesUIService;
class ResourceWidget;

/// A header with the general tickets and the pachinko's, for a layout without the minigame's menu.
class PachinkoHeader : public BaseWidget {
public:
    static void Describe(Type<PachinkoHeader>& type);

    Sequence Show();
    Sequence Hide();
    void Refresh();

private:
    void ShowBalance(ResourceWidget& widget, eResource resource) const;

    Inject<IResourcesUIService> _resourcesUIService;
    Ref<Node> content;
    float showDuration = 0.5f;
    Ease showEase = Ease::OutBack;
    float hideDuration = 0.5f;
    Ease hideEase = Ease::InBack;
    Ref<ResourceWidget> softCurrencyWidget;
    Ref<ResourceWidget> hardCurrencyWidget;
};

} // namespace game
