#pragma once

#include "game/features/shop/ui/InGameShopSection.h"
#include "game/features/shop/ui/InGameShopWidget.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class IShopUIService;
class PremiumMarketTestABButton;

/// For a player without tickets: the day's free ones for a video, or more for gems.
class GachaponTicketsVideoPopup : public PopupMenu, public IInGameShopWidgetListener {
public:
    static void Describe(Type<GachaponTicketsVideoPopup>& type);

    /// Until the day's video has been watched.
    bool IsAvailableToShow() const;

    void OnBuyButtonClicked(const std::string& articleId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void OnVideoButtonClicked();

    Inject<IShopUIService> shopUIService;
    std::string inGameId;        ///< The article that the video pays.
    std::string offeredInGameId; ///< The article for gems.
    Ref<InGameShopWidget> inGameShopWidget;
    Ref<Label> videoAmountLabel;
    Ref<PremiumMarketTestABButton> videoButton;
};

} // namespace game
