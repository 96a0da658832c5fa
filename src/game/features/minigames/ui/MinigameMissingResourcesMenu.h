/*
 * Declares the popup shown when tickets run out. It is both a menu and the listener of its shop
 * widgets, so clicks on the packs arrive here and leave through the injected service.
 */
#pragma once

#include "game/features/shop/ui/InGameShopSection.h"
#include "game/features/shop/ui/InGameShopWidget.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class IMinigameMissingResourcesMenuUIModel;
class IMinigameMissingResourcesMenuUIService;
class MinigameRankingListWidget;

/// Offers packs of tickets for gems.
class MinigameMissingResourcesMenu : public PopupMenu, public InGameShopWidget::Listener {
public:
    static void Describe(Type<MinigameMissingResourcesMenu>& type);

    // Stores the id and nothing more; the content changes at the next PreShow.
    void SetData(const std::string& minigameId) { _minigameId = minigameId; }
    void Refresh() override;
    void OnBuyButtonClicked(const std::string& inGameId) override;

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshTimeLeft();

    Inject<IMinigameMissingResourcesMenuUIService> _menuService;
    Ref<InGameShopWidgetsPool> _inGameShopWidgetsPool;
    Ref<MinigameRankingListWidget> _rankingListWidget;
    Ref<Label> _timeLeftLabel;
    Ref<Image> _minigameImage;
    std::string _minigameId;
    // Replaced in each PreShow. Refresh and the countdown read it directly, so they need PreShow
    // to have run.
    Ref<IMinigameMissingResourcesMenuUIModel> _model;
};

} // namespace game
