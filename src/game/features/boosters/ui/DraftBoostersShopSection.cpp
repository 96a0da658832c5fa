/*
 * Gathers three blocks of the shop into one section and shows it while at least one of them is
 * visible. Each refresh rebuilds the two submenus, which set their own visibility, and then
 * derives that of the section from the result.
 */
#include "game/features/boosters/ui/DraftBoostersSubmenu.h"
#include "game/features/boosters/ui/GalvoraBoostersSubmenu.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/UIComponent.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

/// The shop's boosters: the draft, those of the park, and the time warps.
class DraftBoostersShopSection : public ShopSectionWidget {
public:
    static void Describe(Type<DraftBoostersShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::BOOSTERS; }

protected:
    void DisposeInternal() override { _galvoraBoostersSubmenu->Dispose(); }
    // Only the countdown changes from one second to the next, so the cards are not rebuilt here.
    void OnSecondElapsedInternal() override { _incomeBoosterSubmenu->RefreshRerollTimer(); }

    void RefreshInternal() override {
        _incomeBoosterSubmenu->RefreshWidgets();
        _galvoraBoostersSubmenu->RefreshWidgets();
        const List<Ref<Component>> blocks{_incomeBoosterSubmenu, _galvoraBoostersSubmenu, _timeWarpsSection};
        // Asks for each block's own flag, because one that took parents into account would stay
        // false once this node was hidden.
        GetNode().SetActive(blocks.Any([](const auto& block) { return block->GetNode().IsActiveSelf(); }));
    }

private:
    Ref<DraftBoostersSubmenu> _incomeBoosterSubmenu;
    Ref<GalvoraBoostersSubmenu> _galvoraBoostersSubmenu;
    Ref<ShopSectionWidget> _timeWarpsSection; ///< A section in its own right, which the shop drives.
};

DESCRIBE(DraftBoostersShopSection) {
    FIELDS(_galvoraBoostersSubmenu, _timeWarpsSection);
    PARTS(_incomeBoosterSubmenu);
}

} // namespace game
