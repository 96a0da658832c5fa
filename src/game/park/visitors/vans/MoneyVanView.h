#pragma once

#include "game/ui/widgets/base/DisplayerBase.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class AudioSystem;
class CarAnimatorBinder;
class MoneyVanStaticModel;

/// One van's visit.
class MoneyVanModel : public virtual Object {
public:
    MoneyVanModel(int id, float multiplier) : Id(id), Multiplier(multiplier) {}

    int Id = 0;
    float Multiplier = 0; ///< The seconds of the island's production that it brings.
    Ref<MoneyVanStaticModel> Template;
};

/// One of an island's places for a food van, shown while a van is there. It can be tapped while the van stands still.
class MoneyVanView : public DisplayerBase<MoneyVanModel> {
public:
    static void Describe(Type<MoneyVanView>& type);

    void GoToParkingSlot(const Action<>& onFinished = {});
    void FinishTravelToParkingSlotInstantly();
    void LeaveParkingSlot(const Action<>& onFinished = {});

    bool IsInteractable() const { return _isInteractable; }
    void OnMouseDown();

    Ref<Node> VisualElement() const;
    Vec3 VisualWorldPoint() const;

    Action<MoneyVanView&> OnClicked;

protected:
    void InitializeInternal() override;
    void ShowInternal(const Ref<MoneyVanModel>& van) override { _isInteractable = true; }

private:
    void OnParkedInFinished();
    void OnParkedOutFinished() { OnParkOutFinishedAction(); }

    Inject<AudioSystem> audioSystem;

    Ref<CarAnimatorBinder> animatorBinder;
    Ref<ParticleSystem> clickedFx;

    bool _isInteractable = false;
    Action<> OnParkInFinishedAction;
    Action<> OnParkOutFinishedAction;
};

} // namespace game
