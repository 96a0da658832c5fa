/*
 * Declares the card widget, the model interface it reads and the model that implements it for a
 * manager id. The widget itself only picks a state; the state widgets do the drawing.
 */
#pragma once

#include "game/features/managers/ui/GeneratorManagerUIModelBase.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GeneratorManagerRaritySettings;

class IGeneratorManagerInfoCardUIModel : public virtual Object {
public:
    // Each value needs a state widget made for it, and its name in the list below the interface.
    enum class eState { LOCKED, UNLOCKED, MAX };

    virtual int Level() const = 0;
    virtual int MaxLevel() const = 0;
    virtual int Fragments() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual eState State() const = 0;
    virtual Ref<GeneratorManagerRaritySettings> RaritySettings() const = 0;
};
ENUM_NAMES(IGeneratorManagerInfoCardUIModel::eState, LOCKED, UNLOCKED, MAX);

class GeneratorManagerInfoCardUIModel : public IGeneratorManagerInfoCardUIModel, public GeneratorManagerUIModelBase {
public:
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    // Not part of the interface, so only code that holds this concrete class can ask for the id.
    const std::string& Id() const { return _id; }
    int Level() const override;
    int MaxLevel() const override;
    int Fragments() const override;
    Ref<Sprite> Icon() const override;
    eState State() const override;
    Ref<GeneratorManagerRaritySettings> RaritySettings() const override;
};

/// A compact card of a manager: the picture, the level and the fragments.
class GeneratorManagerInfoCardWidget : public WidgetWithStates<IGeneratorManagerInfoCardUIModel> {
protected:
    // The state is chosen anew on each refresh, so a card moves from LOCKED to UNLOCKED once the
    // manager is unlocked and the card is refreshed.
    void RefreshInternal() override { SetState(_model->State()); }
};

} // namespace game
