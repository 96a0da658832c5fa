#pragma once

#include "engine/tween/Tween.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidget.h"
#include "game/features/world_map/ui/islands/WorldMapIslandsWidget.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Camera;
class CanvasGroup;
class Image;
class Label;
} // namespace engine

namespace game {

class BrandBonusWidget;
class IslandCompletedRewardInfoPopup;
class IWorldMapMenuUIModel;
class IWorldMapMenuUIService;

/// The panels over the globe: the strip of islands, the page of one evolution and the brand bonus. The globe is loaded
/// behind a curtain when it opens, and unloaded when it has closed.
class WorldMapMenu : public MarketMenu,
                     public IWorldMapEvolutionWidgetEventsListener,
                     public IWorldMapIslandsWidgetEventsListener,
                     public IWorldMapIslandWidgetEventsListener {
public:
    static void Describe(Type<WorldMapMenu>& type);

    void SetData(const std::string& focusEvolutionId);
    void Refresh() override;
    const std::string& FocusEvolutionId() const { return _focusEvolutionId; }
    const std::string& SelectedIslandId() const { return _selectedIslandId; }

    void SelectIsland(const std::string& islandId, bool instantly);
    void SelectEvolution(const std::string& evolutionId) override;
    void OnIslandButtonClicked(const std::string& islandId) override { SelectIsland(islandId, false); }
    void EnterIsland(const std::string& islandId) override;
    void InaugurateEvolution() override;
    void InaugurateIsland() override;
    void ShowRewardInfo(const Ref<Node>& showPoint) override;
    void HideRewardInfo() override;
    /// Closing would cut the flight that opens a park.
    bool CanClose() const override;
    bool ShowsHeader() const override { return _hasOpened; }
    bool HideCameraOnShow() const override { return _isAwayFromPark; }

    // For an inauguration the panels leave, and the globe stays.
    void FocusOnWorld();
    void FocusOnWorldInstantly();
    void ExitWorldFocus();

    void SetNewIslandWindowVisuals(const std::string& islandId);
    Sequence ShowNewIslandWindow();
    Sequence HideNewIslandWindow();
    float NewIslandWindowStayDuration() const { return _newIslandWindowStayDuration; }

protected:
    void InitializeInternal() override;
    void PreShow() override;
    Sequence ShowInternal() override { return NewSequence(); }
    void PreHide() override;
    Sequence HideInternal() override;
    void PostHide() override;

private:
    Routine Open();
    Routine FadeCurtain(float alpha);
    void StopOpening();
    void ReturnToPark();

    Inject<IWorldMapMenuUIService> _menuService;
    Inject<Camera> _parkCamera;

    Ref<BrandBonusWidget> _brandBonusWidget;
    Ref<WorldMapEvolutionWidget> _worldMapEvolutionWidget;
    Ref<WorldMapIslandsWidget> _worldMapIslandsWidget;
    Ref<IslandCompletedRewardInfoPopup> _islandCompletedRewardInfoPopup;
    Ref<CanvasGroup> _worldLoadingFadeGroup;

    Ref<CanvasGroup> _newIslandFadeGroup;
    Ref<Image> _newIslandBackground;
    Ref<Image> _newIslandGradient;
    Ref<Image> _newIslandIllustration;
    Ref<Image> _newIslandIcon;
    Ref<Image> _newIslandIconBackground;
    Ref<Label> _newIslandNameLabel;
    float _newIslandWindowStayDuration = 1;
    float _newIslandWindowFadeDuration = 0.2f;

    Ref<IWorldMapMenuUIModel> Model;
    std::string _focusEvolutionId;
    std::string _selectedIslandId;
    RoutineHandle _opening;
    bool _isAwayFromPark = false; ///< From the fall of the curtain on.
    bool _hasOpened = false;      ///< The curtain is up.
    bool _isFocusedOnWorld = false;
};

} // namespace game
