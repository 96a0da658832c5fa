/*
 * Draws a legendary ride's skin card, whose state depends on whether the skin is obtained, not
 * obtained or formerly obtained. The three states share one Refresh, which copies the picture and
 * description from the model.
 */
#include "game/features/legendary_rides/ui/SpecialRideSkinWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

/// A skin's picture and what it is.
class SpecialRideSkinBaseState : public StateWidget<ISpecialRideSkinUIModel> {
public:
    static void Describe(Type<SpecialRideSkinBaseState>& type) { FIELDS(_image, _descLabel); }

    void Refresh() override {
        _image->SetSprite(_model->SkinIcon());
        _descLabel->SetText(_model->SkinDescription());
    }

private:
    Ref<Image> _image;
    Ref<Label> _descLabel;
};
REGISTER(SpecialRideSkinBaseState);

using enum eSpecialRideGrantState;
// The three states add no code of their own, so a change to the base's Refresh reaches each of
// them.
class SpecialRideSkinObtainedState : public StateFor<SpecialRideSkinBaseState, OBTAINED> {};
class SpecialRideSkinNotObtainedState : public StateFor<SpecialRideSkinBaseState, NOT_OBTAINED> {};
class SpecialRideSkinFormerlyObtainedState : public StateFor<SpecialRideSkinBaseState, FORMERLY_OBTAINED> {};

REGISTER(SpecialRideSkinObtainedState);
REGISTER(SpecialRideSkinNotObtainedState);
REGISTER(SpecialRideSkinFormerlyObtainedState);
REGISTER(SpecialRideSkinWidget);
REGISTER(SpecialRideSkinWidgetsPool);

} // namespace game
