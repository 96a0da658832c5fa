/*
 * Fills an offer's card and keeps its strip of rewards moving. New data sets the icon, places the
 * big reward and hands the list to the pool; a refresh then updates price and rewards while the
 * offer is active. The tick counts idle time, and once enough has passed it plays one trip to the
 * end and back.
 */
#include "game/features/shop/ui/ShopOfferWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {
// Counted from zero, so this is the third place.
constexpr int PlaceOfBigReward = 2;
} // namespace

REGISTER(RewardShopOfferWidgetPool);

DESCRIBE(RewardShopOfferWidget) {
    FIELDS(_sceneObjectType, _quantityLabel);
    OPTIONAL_FIELDS(_icon);
}

void RewardShopOfferWidget::RefreshInternal() {
    GetNode().SetActive(_model->HasRewards());
    if (_icon) {
        _icon->SetSprite(_model->Icon());
    }
    _quantityLabel->SetText(_model->Quantity());
}

DESCRIBE(ShopOfferWidget) {
    OPTIONAL_FIELDS(_icon);
    FIELDS(_priceLabel, _scroll, _waitTimeForScrollSequence, _scrollMovementDuration, _animationEase);
    PARTS(_button, _rewardWidgets);
}

void ShopOfferWidget::KillSequence() {
    // The strip stays where it was stopped, and the full wait must pass before it moves by itself
    // again.
    _scrollMovementSequence.Kill();
    _timeWithoutScrollMovement = 0;
}

void ShopOfferWidget::SubscribeToEventsInternal() {
    const auto report = [this] {
        if (_listener) {
            _listener->OnOfferClicked(*this);
        }
    };
    Listen(_button->onClick, {this, report});
    // A drag by the player starts the wait afresh, as does movement made by the sequence.
    Listen(_scroll->onValueChanged, {this, [this](Vec2) { _timeWithoutScrollMovement = 0; }});
}

void ShopOfferWidget::SetDataInternal(const Ref<IShopOfferWidgetModel>& model) {
    if (_icon) {
        _icon->SetSprite(model->Icon());
    }
    List<Ref<IRewardShopOfferWidgetModel>> rewards = model->Rewards();
    const int big = rewards.FindIndex(
        [](const auto& reward) { return reward->TemplateType() == IRewardShopOfferWidgetModel::eTemplateType::BIG; });
    if (big >= 0) {
        const Ref<IRewardShopOfferWidgetModel> reward = rewards[big];
        rewards.RemoveAt(big);
        // Regular rewards A, B, C and a big one D become A, B, D, C. With A alone beside it, the
        // minimum of 2 and 1 puts the big one last. Just the first big reward found is moved.
        rewards.Insert(std::min(PlaceOfBigReward, rewards.Count()), reward);
    }
    _rewardWidgets->ShowWidgets(rewards);
}

void ShopOfferWidget::RefreshInternal() {
    GetNode().SetActive(_model->IsOfferActive());
    if (_model->IsOfferActive()) {
        _priceLabel->SetText(_model->Price());
        _rewardWidgets->RefreshWidgets();
    }
}

void ShopOfferWidget::TickInternal(float deltaTime) {
    // Idle time does not build up during the trip, so the wait begins after it ends.
    if (_scrollMovementSequence.IsPlaying()) {
        return;
    }
    _timeWithoutScrollMovement += deltaTime;
    if (_timeWithoutScrollMovement < _waitTimeForScrollSequence) {
        return;
    }
    _timeWithoutScrollMovement = 0;

    const auto move = [this](float to, float seconds) {
        const auto get = [this] { return _scroll->HorizontalNormalizedPosition(); };
        const auto set = [this](float position) { _scroll->SetHorizontalNormalizedPosition(position); };
        return Tweens::To(*this, get, set, to, seconds).SetEase(_animationEase);
    };
    // The first leg is shortened to keep its speed: from 0.25, with a duration of 3, it takes 2.25
    // seconds, and the way back takes 3. The clamp keeps a strip pulled past its ends from giving
    // a negative or overlong time.
    const float left = 1 - Clamp(_scroll->HorizontalNormalizedPosition(), 0.0f, 1.0f);
    _scrollMovementSequence =
        NewSequence().Append(move(1, _scrollMovementDuration * left)).Append(move(0, _scrollMovementDuration));
}

} // namespace game
