/*
 * Lists articles bought in the game and passes a tap's article id on to the UI service. The
 * section must be set as the pool's listener before a widget can report a tap.
 */
#pragma once

#include "game/features/shop/ui/InGameShopWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"

namespace game {

/// The articles whose rows name this section.
class InGameShopSection : public SimpleShopSection, public IInGameShopWidgetListener {
public:
    static void Describe(Type<InGameShopSection>& type);

    void OnBuyButtonClicked(const std::string& inGameId) override { _uiService->PurchaseInGame(inGameId); }

protected:
    void InitializeInternal() override { _widgetsPool->SetListener(this); }
    void RefreshInternal() override;
    void OnSecondElapsedInternal() override;

private:
    Ref<InGameShopWidgetsPool> _widgetsPool;
};

} // namespace game
