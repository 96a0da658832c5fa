/*
 * Declares the base for popups that offer a booster: subclasses call Present with a type, and the
 * stored type later tells the closing actions what to dismiss.
 */
#pragma once

#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/videos/ui/WatchVideoPopup.h"

namespace game {

class BoostersSystem;

/// Presents a booster from its record. Closing it dismisses the booster.
class BoosterVideoPopup : public WatchVideoPopup {
public:
    static void Describe(Type<BoosterVideoPopup>& type);

protected:
    std::string PopupAnalyticSource() const override { return "Booster"; }
    void OnClosePopupActions() override;
    void Present(BoosterType type);

    Inject<BoostersSystem> _boostersSystem;
    // Stays None until Present runs, so closing before that would pass None on.
    BoosterType _boosterType = BoosterType::None;
    Ref<BoosterStaticModel> _boosterStaticModel;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _icon;
    Ref<Image> _bonusIcon;
};

} // namespace game
