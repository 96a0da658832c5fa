/*
 * Slides a header in and out along its local Y axis and fills its two counters from the resources
 * service. The node is active from the start of Show until the end of Hide's tween, so the slide
 * can be seen both ways.
 */
#include "game/features/minigames/pachinko/ui/PachinkoHeader.h"

#include "engine/tween/Tweens.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/resources/ResourceWidget.h"

namespace game {
namespace {

// Local Y at which the content rests when hidden; 0 is its shown place.
constexpr float HiddenY = 500;

} // namespace

DESCRIBE(PachinkoHeader) {
    INJECT(_resourcesUIService);
    FIELDS(content, showDuration, showEase, hideDuration, hideEase);
    PARTS(softCurrencyWidget, hardCurrencyWidget);
}

Sequence PachinkoHeader::Show() {
    // Has to come first, since content under an inactive node would not be seen moving.
    GetNode().SetActive(true);
    return NewSequence().Append(Tweens::LocalMoveY(*content, 0, showDuration).SetEase(showEase));
}

Sequence PachinkoHeader::Hide() {
    return NewSequence()
        .Append(Tweens::LocalMoveY(*content, HiddenY, hideDuration).SetEase(hideEase))
        .AppendCallback({this, [this] { GetNode().SetActive(false); }});
}

void PachinkoHeader::Refresh() {
    ShowBalance(*softCurrencyWidget, eResource::MINIGAMES_TICKETS);
    ShowBalance(*hardCurrencyWidget, eResource::PACHINKO_TICKETS);
}

void PachinkoHeader::ShowBalance(ResourceWidget& widget, eResource resource) const {
    // The amount passed in is the one held at this moment.
    widget.SetData(_resourcesUIService->GetResourceUIModel(resource, _resourcesUIService->GetResourceAmount(resource)));
    widget.Refresh();
}

} // namespace game
