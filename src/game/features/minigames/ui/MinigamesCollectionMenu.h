/*
 * Declares the popup that lists the minigames, the card for one of them and the pool that holds
 * the cards. The popup passes the pool a list of card models, and each card draws itself from its
 * own.
 */
#pragma once

#include "game/features/minigames/ui/MinigamesCollectionMenuUIService.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
class ScrollRect;
}

namespace game {

/// The card of one game.
class MinigameCollectionWidget : public BaseWidgetOf<IMinigameCollectionWidgetUIModel> {
public:
    static void Describe(Type<MinigameCollectionWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _illustrationImage;
    Ref<Label> _nameLabel;
    Ref<Label> _descLabel;
};

// Adds nothing to the base. It gives this pairing of card and model a type of its own, which the
// menu can hold and the source file can register.
class MinigameCollectionWidgetPool : public WidgetPool<MinigameCollectionWidget, IMinigameCollectionWidgetUIModel> {};

/// Lists all of the arcade's games, whether they run or not.
class MinigamesCollectionMenu : public PopupMenu {
public:
    static void Describe(Type<MinigamesCollectionMenu>& type);

    void Refresh() override;

protected:
    void PreShow() override;

private:
    Inject<IMinigamesCollectionMenuUIService> _menuService;
    Ref<MinigameCollectionWidgetPool> _minigameCollectionWidgetPool;
    Ref<ScrollRect> _scrollRect;
    // Null until the first PreShow, and replaced each time the menu is shown.
    Ref<IMinigamesCollectionMenuUIModel> _model;
};

} // namespace game
