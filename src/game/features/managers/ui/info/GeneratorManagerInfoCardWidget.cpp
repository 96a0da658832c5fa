/*
 * Draws a manager's card in one of three states and supplies the model behind it. The widget's
 * refresh asks the model for its state, and the matching state class then fills its own images and
 * labels. The model stores none of these values: it reads level and fragments from the manager,
 * and picture and rarity from the service, so a refresh shows the current ones.
 */
#include "game/features/managers/ui/info/GeneratorManagerInfoCardWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"

namespace game {

namespace {

using CardState = IGeneratorManagerInfoCardUIModel::eState;

class GeneratorManagerInfoCardBaseState : public StateWidget<IGeneratorManagerInfoCardUIModel> {
public:
    static void Describe(Type<GeneratorManagerInfoCardBaseState>& type) { FIELDS(_icon); }

    void Refresh() override { _icon->SetSprite(_model->Icon()); }

private:
    Ref<Image> _icon;
};

// What a manager has only once unlocked: a level and fragments. The picture comes from the base
// state.
class GeneratorManagerInfoCardHiredState : public GeneratorManagerInfoCardBaseState {
public:
    static void Describe(Type<GeneratorManagerInfoCardHiredState>& type) {
        FIELDS(_levelLabel, _fragmentImage, _fragmentsLabel);
    }

    void Refresh() override {
        GeneratorManagerInfoCardBaseState::Refresh();
        // Level 3 of 10 gives " 3/10". The leading space is part of the value that goes into the
        // localized text.
        const std::string levels = Format(" {0:N0}/{1:N0}", _model->Level(), _model->MaxLevel());
        _levelLabel->SetText(Localization::GetFormatted("UI_LEVEL_DOT", levels));
        _fragmentImage->SetSprite(_model->RaritySettings()->FragmentIcon);
        _fragmentsLabel->SetText(Format("{0:N0}", _model->Fragments()));
    }

private:
    Ref<Label> _levelLabel;
    Ref<Image> _fragmentImage;
    Ref<Label> _fragmentsLabel;
};

// A locked card shows the picture alone, so it derives straight from the base state. The other two
// share the hired content and differ only in the state they answer to.
class GeneratorManagerInfoCardLockedState : public StateFor<GeneratorManagerInfoCardBaseState, CardState::LOCKED> {};
class GeneratorManagerInfoCardUnlockedState : public StateFor<GeneratorManagerInfoCardHiredState, CardState::UNLOCKED> {
};
class GeneratorManagerInfoCardMaxState : public StateFor<GeneratorManagerInfoCardHiredState, CardState::MAX> {};

} // namespace

REGISTER(GeneratorManagerInfoCardBaseState);
REGISTER(GeneratorManagerInfoCardHiredState);
REGISTER(GeneratorManagerInfoCardLockedState);
REGISTER(GeneratorManagerInfoCardUnlockedState);
REGISTER(GeneratorManagerInfoCardMaxState);
REGISTER(GeneratorManagerInfoCardWidget);

int GeneratorManagerInfoCardUIModel::Level() const {
    return Manager().Level();
}

int GeneratorManagerInfoCardUIModel::MaxLevel() const {
    return Manager().CurrentMaxLevel();
}

int GeneratorManagerInfoCardUIModel::Fragments() const {
    return Manager().Fragments();
}

Ref<Sprite> GeneratorManagerInfoCardUIModel::Icon() const {
    return _service->GetManagerIcon(_id);
}

IGeneratorManagerInfoCardUIModel::eState GeneratorManagerInfoCardUIModel::State() const {
    // This test comes first, so that a locked manager is never taken for a finished one, even if
    // both levels are equal.
    if (!Manager().IsUnlocked()) {
        return eState::LOCKED;
    }
    // The limit is the manager's current one. At level 10 with a limit of 10 the card is MAX; if
    // the limit rises to 20, the same level gives UNLOCKED again.
    return Level() == MaxLevel() ? eState::MAX : eState::UNLOCKED;
}

Ref<GeneratorManagerRaritySettings> GeneratorManagerInfoCardUIModel::RaritySettings() const {
    return _service->GetRaritySettings(_id);
}

} // namespace game
