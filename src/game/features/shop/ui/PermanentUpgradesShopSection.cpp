/*
 * Gathers the lasting purchases placed under its node and refreshes them together with a title
 * chosen by island. The widgets are collected once at initialization, so one added to the node
 * later is not picked up.
 */
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/shop/ui/OwnableShopWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

/// The island's general manager and seal, and whatever else lasts for good.
class PermanentUpgradesShopSection : public ShopSectionWidget {
public:
    static void Describe(Type<PermanentUpgradesShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::PERMANENT_UPGRADES; }
    Label& GetTitleLabel() const { return *_titleLabel; }

protected:
    void InitializeInternal() override {
        // Inactive nodes are included because some widgets switch themselves off when they have no
        // offer; left out here, they could not be refreshed back into view.
        _widgets = GetNode().GetComponentsInChildren<OwnableShopWidget>(Inactive::Include);
        for (const Ref<OwnableShopWidget>& widget : _widgets) {
            AddPart(*widget);
        }
    }

    void RefreshInternal() override {
        _titleLabel->SetText(
            Localization::Get("UI_PERMANENT_UPGRADES_TITLE_" + ToUpper(_marketSystem->CurrentIslandModel()->id)));
        _eventEnd->SetActive(_marketSystem->IsCurrentIslandEventIsland());
        // Hidden widgets are refreshed too, since their own Refresh decides whether they show.
        for (const Ref<OwnableShopWidget>& widget : _widgets) {
            widget->Refresh();
        }
    }

private:
    Inject<MarketSystem> _marketSystem;
    Ref<Label> _titleLabel;
    Ref<Node> _eventEnd; ///< What lasts for good elsewhere ends with the event.
    List<Ref<OwnableShopWidget>> _widgets;
};

DESCRIBE(PermanentUpgradesShopSection) {
    INJECT(_marketSystem);
    FIELDS(_titleLabel, _eventEnd);
}

} // namespace game
