/*
 * Presents one ride, and the reward that offers its tokens, to the widget in which the player
 * chooses. Level, tokens and state are read from the token entity at each call, so they follow its
 * progress. The UI service supplies name, sprites and bonuses by ride id, while the colours are
 * looked up by the reward's token id.
 */
#include "game/features/rotating_events/ui/end/RideSelectableTokenWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/SelectableTokenColorUISettings.h"
#include "game/features/legendary_rides/ui/TokensProgressBarWidget.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

namespace {

constexpr int ShownBonuses = 2;

} // namespace

DESCRIBE(RideSelectableTokenWidgetUIModel) {
    INJECT(_colorSettings);
}

RideSelectableTokenWidgetUIModel::RideSelectableTokenWidgetUIModel(std::string rideId,
                                                                   const Ref<ITokenEntityController>& tokenEntity,
                                                                   const Ref<RotatingEventRewardStaticModel>& reward)
    : _rideId(std::move(rideId)), _tokenEntity(tokenEntity), _reward(reward) {}

// The reward's internalId names the token, and its id names the reward itself; the two are not
// interchangeable.
std::string RideSelectableTokenWidgetUIModel::TokenId() const {
    return _reward->internalId;
}

std::string RideSelectableTokenWidgetUIModel::RewardId() const {
    return _reward->id;
}

RideSelectableTokenWidgetUIModel::eState RideSelectableTokenWidgetUIModel::State() const {
    // Level 0 with 0 tokens is NEW; level 0 with 3 tokens, or level 1 with none, is UNLOCKED.
    return Level() < 1 && _tokenEntity->Model()->Tokens() < 1 ? eState::NEW : eState::UNLOCKED;
}

std::string RideSelectableTokenWidgetUIModel::Name() const {
    return _uiService->GetRideName(_rideId);
}

bool RideSelectableTokenWidgetUIModel::IsMaxed() const {
    return _tokenEntity->Model()->IsAtMaxLevel();
}

int RideSelectableTokenWidgetUIModel::Level() const {
    return _tokenEntity->Model()->Level();
}

List<Ref<ISpecialRideBonusUIModel>> RideSelectableTokenWidgetUIModel::BonusModels() const {
    // The service is asked with a level counted from 0: level 3 asks for 2. Level 0 would give -1,
    // so it is raised to 0.
    List<Ref<ISpecialRideBonusUIModel>> bonuses =
        _uiService->GetSpecialRideBonusUIModels(_rideId, std::max(0, Level() - 1));
    // The minimum makes this only ever shorten the list: five bonuses become two, but a single one
    // stays single.
    bonuses.Resize(std::min(bonuses.Count(), ShownBonuses));
    return bonuses;
}

int RideSelectableTokenWidgetUIModel::SelectableTokensAmount() const {
    return _reward->amount;
}

Color RideSelectableTokenWidgetUIModel::LabelColor() const {
    return State() == eState::NEW ? Color::Rgb(0xFFFFFF) : Colors().labelColor;
}

Color RideSelectableTokenWidgetUIModel::ProgressBarBackgroundColor() const {
    return Colors().progressBarBackgroundColor;
}

Color RideSelectableTokenWidgetUIModel::ProgressBarStripesColor() const {
    return Colors().progressBarStripesColor;
}

Ref<Sprite> RideSelectableTokenWidgetUIModel::TokenIcon() const {
    return _uiService->GetEventTokenSprite(_rideId);
}

Ref<Sprite> RideSelectableTokenWidgetUIModel::TokenIllustration() const {
    return _uiService->GetEventRideSprite(_rideId);
}

Ref<IProgressBarLabelModel> RideSelectableTokenWidgetUIModel::ProgressBarModel() const {
    return New<TokensProgressBarUIModel>(_tokenEntity);
}

const SelectableTokenColorSettings& RideSelectableTokenWidgetUIModel::Colors() const {
    // Dereferenced directly, so each token offered needs an entry in the colour settings.
    return *_colorSettings->GetSelectableTokenColorSettings(TokenId());
}

} // namespace game
