#pragma once

#include "game/features/rewards/ui/GachaPrizeView.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

/// A popup that shows the resources and the character that a gacha has given.
class GachaPanel : public PopupMenu {
public:
    static void Describe(Type<GachaPanel>& type);

    /// Prizes of other kinds are not shown.
    void Setup(const GachaPrizes& prizes);
    void OnShow();

    /// Adds something to do at the next closing.
    void OnClose(const Action<>& action) { _closeActions.Add(action); }
    void OnClose();

protected:
    void OnCreate() override;

private:
    Ref<IconGachaView> _iconViewTemplate;
    Ref<CharacterGachaView> _characterViewTemplate;
    Ref<Node> _iconsGrid;
    Ref<Node> _characterPlaceholder;
    Ref<Node> _previewCamera;
    List<Ref<GachaPrizeView>> _views;
    List<Action<>> _closeActions;
};

} // namespace game
