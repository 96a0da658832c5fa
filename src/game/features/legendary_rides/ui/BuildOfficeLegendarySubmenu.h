/*
 * Declares the build office page that joins the slot strip, the list of rides and the blocked
 * content. It implements the listener interfaces of all three and of the single slots, so their
 * clicks end in one object, which answers them through the menu service. The protected overrides
 * split the work into setup, new data, refresh and the moment before showing.
 */
#pragma once

#include "game/features/legendary_rides/ui/BuildLegendaryRideWidget.h"
#include "game/features/legendary_rides/ui/LegendaryAssignWidget.h"
#include "game/features/legendary_rides/ui/LegendarySubMenuBlockedContentWidget.h"
#include "game/park/ui/build_office/IBuildOfficeMenuUIService.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

/// The build office's page of the token rides and their slots.
class BuildOfficeLegendarySubmenu : public SubMenuView<IBuildOfficeLegendarySubmenuUIModel>,
                                    public ILegendaryAssignWidgetEventsListener,
                                    public ILegendaryAssignSlotWidgetEventsListener,
                                    public IBuildLegendaryRideWidgetEventsListener,
                                    public ILegendarySubMenuBlockedContentEventListener {
public:
    static void Describe(Type<BuildOfficeLegendarySubmenu>& type);

    // Passed through the strip, which finds the slot's widget by its id.
    void PlayAssignedFX(const std::string& slotId) { _legendaryAssignWidget->PlayAssignedFX(slotId); }

    // The slot listener declares this pure, so it needs a body here; a swap click has no effect on
    // this page.
    void OnLegendarySwapSlotButtonClicked(const std::string& slotId) override {}
    void OnLegendaryRemoveFromSlotButtonClicked(const std::string& slotId) override;
    void OnLegendaryRideAssignButtonClicked(const std::string& rideId) override;
    void OnLegendaryRideInfoButtonClicked(const std::string& rideId) override;
    void OnSearchButtonClicked() override;

protected:
    void InitializeInternal() override;
    void SetDataInternal(const Ref<IBuildOfficeLegendarySubmenuUIModel>& model) override;
    void RefreshInternal() override;
    void PreShow() override;

private:
    // Injected, unlike the references below, which Describe names as fields and parts of the
    // layout.
    Inject<IBuildOfficeMenuUIService> _menuService;
    Ref<LegendaryAssignWidget> _legendaryAssignWidget;
    Ref<BuildLegendaryRideWidgetPool> _buildLegendaryRideWidgetPool;
    Ref<ScrollRect> _scrollView;
    Ref<LegendarySubMenuBlockedContentWidget> _blockedContent;
    // Active only inside an event island, where the strip is hidden.
    Ref<Node> _insideEventScrollFill;
};

} // namespace game
