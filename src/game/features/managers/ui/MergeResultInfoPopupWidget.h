#pragma once

#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace game {

class GachaponRewardWidget;
class GalvoraButton;

/// A bubble with the card of a manager who has been won.
class MergeResultInfoPopupWidget : public InfoPopupWidget<IGachaponRewardUIModel> {
public:
    static void Describe(Type<MergeResultInfoPopupWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void RefreshInternal() override;

private:
    Ref<GachaponRewardWidget> _rewardWidget;
    Ref<GalvoraButton> _closeButton;
};

} // namespace game
