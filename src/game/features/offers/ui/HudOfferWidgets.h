#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// The HUD's buttons for the client's sales.
class ClientSaleButtonsContainer : public BaseWidgetOf<Object> {
public:
    void SetupClientSales() {}
};

// The HUD's offers of permanent purchases, and the marks of those that the player owns.
class NoAdsMainMenuWidget : public BaseWidgetOf<Object> {};
class QualitySealMainMenuWidget : public BaseWidgetOf<Object> {};
class GeneralManagerMainMenuWidget : public BaseWidgetOf<Object> {};
class NoAdsQualitySealComboMainMenuWidget : public BaseWidgetOf<Object> {};
class NoAdsManagerWidget : public BaseWidgetOf<Object> {};
class PermanentBoostWidget : public BaseWidgetOf<Object> {};

} // namespace game
