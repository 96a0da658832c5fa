#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

/// What a prestige will bring.
class IStellarPrestigeConfirmationMenuUIModel : public virtual Object {
public:
    virtual double StarsToObtain() const = 0;
    virtual double BonusToObtain() const = 0;
    std::string Info() const;
};

/// Serves the question before a prestige.
class IStellarPrestigeConfirmationMenuUIService : public virtual Object {
public:
    virtual Ref<IStellarPrestigeConfirmationMenuUIModel> GetMenuUIModel() const = 0;

    /// Closes the menu, and then calls back.
    virtual void DoStellarPrestige(const Action<>& onConfirm) = 0;
};

/// Asks whether the player really wants to start the island again.
class StellarPrestigeConfirmationMenu : public PopupMenu {
public:
    static void Describe(Type<StellarPrestigeConfirmationMenu>& type);

    void SetData(const Action<>& onConfirm) { _onConfirm = onConfirm.Weakly(); }
    void Refresh() override;
    void OnAndroidBackButtonClicked() override {}

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    Inject<IStellarPrestigeConfirmationMenuUIService> _menuService;
    Ref<GalvoraButton> _confirmButton;
    Ref<Label> _infoLabel;
    Action<> _onConfirm;
    Ref<IStellarPrestigeConfirmationMenuUIModel> _model;
};

} // namespace game
