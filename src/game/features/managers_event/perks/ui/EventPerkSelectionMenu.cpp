/*
 * Runs the choice of a perk as a chain of tween sequences. Showing the menu fetches a model from
 * the service, deals its cards into slots and unlocks them once all are dealt. A tap on a card
 * arrives in OnPerkSelected, which moves it to the selection slot and sends the others away.
 * Return brings them all back to the places kept in _assignedSlots, while confirm passes the claim
 * to the service and hides the menu. Each stage replaces the sequence of the one before.
 */
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIModel.h"
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIService.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

/// How far the cards that were not picked fly to the sides, beyond the picked one's place.
constexpr float FlyOutDistance = 300;

} // namespace

DESCRIBE(EventPerkSelectionMenu) {
    INJECT(_menuService);
    FIELDS(_cardSlotHandlers, _cardOrigin, _cardSelectionSlot, _passLevelLabel, _deckButton, _confirmButton,
           _returnButton, _selectionButtons, _selectedCardShine, _videoButton, _soundName);
    FIELDS(_cardShowDelay, _cardShowDuration, _cardShowEase, _cardShowInterval, _cardSelectionDuration,
           _cardFadeOutDuration);
    PARTS(_cardsPool);
}

Sequence GalvoraUISystem::ShowEventPerkSelectionMenu(const std::string& eventId, const std::string& eventRewardId) {
    EventPerkSelectionMenu& menu = GetMenu<EventPerkSelectionMenu>();
    // Has to precede ShowMenu, because PreShow fetches the model with these ids.
    menu.SetEventData(eventId, eventRewardId);
    return ShowMenu(menu);
}

void EventPerkSelectionMenu::SetEventData(const std::string& eventId, const std::string& eventRewardId) {
    _eventId = eventId;
    _eventRewardId = eventRewardId;
}

// Takes the same two steps as PreShow and PostShow, but with the caller's model, so the service is
// not asked for one.
void EventPerkSelectionMenu::Preview(const Ref<IEventPerkSelectionMenuUIModel>& model) {
    Prepare(model);
    DealCards();
}

void EventPerkSelectionMenu::Refresh() {
    // There is no model while no perks are on offer. The label is then blank and the video button
    // hidden.
    _passLevelLabel->SetText(_model ? NumberUtils::ToReadableValue(_model->EventGoal()) : "");
    _videoButton->GetNode().SetActive(_model && _model->CanReRoll());
}

void EventPerkSelectionMenu::OnPerkSelected(const std::string& perkId) {
    _selectedPerkId = perkId;
    // Locks the cards at once, so that a second tap cannot change the pick while they move.
    SetCardsInteractable(false);
    // The fade is appended first, and the moves of the cards are joined to it, so everything
    // starts together.
    const Sequence sequence = NewCardsSequence().Append(Tweens::Fade(*_selectionButtons, 1, _cardSelectionDuration));
    for (const Ref<PerkCardWidget>& card : _cardsPool->Widgets()) {
        if (card->Model()->PerkId() == perkId) {
            MoveToSelectionSlot(sequence, *card);
        } else {
            FlyOut(sequence, *card);
        }
    }
    // The buttons take clicks only after the moves and fades have ended.
    sequence.AppendCallback({this, [this] { _selectionButtons->SetBlocksRaycasts(true); }});
}

void EventPerkSelectionMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _cardsPool->SetListener(this);
    _videoButton->Initialize();
}

void EventPerkSelectionMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_deckButton->onClick, {this, [this] { _menuService->ShowDeck(); }});
    Listen(_confirmButton->onClick, {this, &EventPerkSelectionMenu::OnConfirmClicked});
    Listen(_returnButton->onClick, {this, &EventPerkSelectionMenu::OnReturnClicked});
    Listen(_videoButton->OnClick(), {this, &EventPerkSelectionMenu::OnReRollClicked});
}

void EventPerkSelectionMenu::PreShow() {
    MarketMenu::PreShow();
    // Clears the last visit and sets the texts before the menu appears. The deal waits for
    // PostShow, so the player sees it from the start.
    Prepare(_menuService->GetMenuModel(_eventId, _eventRewardId));
}

void EventPerkSelectionMenu::PostShow() {
    MarketMenu::PostShow();
    DealCards();
}

void EventPerkSelectionMenu::PreHide() {
    MarketMenu::PreHide();
    // Without this the tweens and their callbacks would run on while the menu is going away.
    _cardsSequence.Kill();
}

void EventPerkSelectionMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _videoButton->Tick(deltaTime);
}

void EventPerkSelectionMenu::Prepare(const Ref<IEventPerkSelectionMenuUIModel>& model) {
    // Undoes what an earlier pick may have left: the chosen id, the visible buttons and the shine.
    _selectedPerkId.clear();
    _selectionButtons->SetAlpha(0);
    _selectionButtons->SetBlocksRaycasts(false);
    _selectedCardShine->SetAlpha(0);
    _cardsPool->DespawnWidgets();
    _model = model;
    Refresh();
}

void EventPerkSelectionMenu::ResetCard(PerkCardWidget& card) const {
    // A pooled card may come back faded out by FlyOut or scaled for the selection slot, so each
    // property that the tweens touch is set again.
    card.SetInteractable(false);
    card.CanvasGroup().SetAlpha(1);
    card.GetNode().SetPosition(_cardOrigin->Position());
    card.GetNode().SetRotation(NoRotation);
    card.GetNode().SetLocalScale(Vec3(1));
}

void EventPerkSelectionMenu::SetCardsInteractable(bool isInteractable) {
    for (const Ref<PerkCardWidget>& card : _cardsPool->Widgets()) {
        card->SetInteractable(isInteractable);
    }
}

Sequence EventPerkSelectionMenu::NewCardsSequence() {
    _cardsSequence.Kill();
    _cardsSequence = NewSequence().SetLink(*this);
    // The caller extends the same sequence that is stored here, so a later Kill also stops what
    // was added after this call.
    return _cardsSequence;
}

void EventPerkSelectionMenu::DealCards() {
    if (!_model) {
        return;
    }
    _audioSystem->Play(_soundName);
    _deckButton->SetInteractable(false);
    _cardsPool->ShowWidgets(_model->PerkModels());
    _assignedSlots.Clear();

    const Sequence sequence = NewCardsSequence().AppendInterval(_cardShowDelay);
    // One layout is drawn at random for the whole deal. It must have at least as many children as
    // there are cards.
    const Node& slots = *_cardSlotHandlers[Random::Range(0, _cardSlotHandlers.Count())];
    for (const Ref<PerkCardWidget>& card : _cardsPool->Widgets()) {
        // The size of the map serves as the index: with two cards placed, the third gets child 2.
        // This counts on distinct perk ids, since a repeated id would not make the map grow.
        const Vec3 slot = slots.Children()[_assignedSlots.Count()]->Position();
        _assignedSlots.Set(card->Model()->PerkId(), slot);
        ResetCard(*card);
        // Appended, so the cards fly one after another. With the default times the third card
        // leaves after 0.25 + 2 × (0.75 + 0.5) = 2.75 seconds, and a deal of three lasts 4.
        sequence.Append(Tweens::Move(card->GetNode(), slot, _cardShowDuration).SetEase(_cardShowEase))
            .AppendInterval(_cardShowInterval);
    }
    // Picking is possible only when the last card has landed, so a tap cannot cut the deal short.
    sequence.AppendCallback({this, [this] { SetCardsInteractable(true); }})
        .OnComplete({this, [this] { _deckButton->SetInteractable(true); }});
}

void EventPerkSelectionMenu::MoveToSelectionSlot(const Sequence& sequence, PerkCardWidget& card) const {
    // Later siblings are drawn on top, so the picked card passes over the others.
    card.GetNode().SetAsLastSibling();
    sequence.Join(Tweens::Move(card.GetNode(), _cardSelectionSlot->Position(), _cardSelectionDuration))
        .Join(Tweens::Scale(card.GetNode(), _cardSelectionSlot->LocalScale(), _cardSelectionDuration))
        .Join(Tweens::Fade(*_selectedCardShine, 1, _cardSelectionDuration));
}

void EventPerkSelectionMenu::FlyOut(const Sequence& sequence, PerkCardWidget& card) const {
    const float middle = _cardSelectionSlot->Position().x;
    // A card exactly in the middle counts as left.
    const float side = card.GetNode().Position().x > middle ? 1 : -1;
    // The target is a local x, the same distance to either side of the parent's origin. If middle
    // is 500, a card at 700 goes to 800 and a card at 300 goes to -800.
    sequence.Join(Tweens::LocalMoveX(card.GetNode(), side * (middle + FlyOutDistance), _cardFadeOutDuration))
        .Join(Tweens::Fade(card.CanvasGroup(), 0, _cardFadeOutDuration));
}

void EventPerkSelectionMenu::OnReturnClicked() {
    _selectedPerkId.clear();
    // Stops clicks before the fade begins, or confirm could be pressed with the pick already
    // cleared.
    _selectionButtons->SetBlocksRaycasts(false);
    const Sequence sequence = NewCardsSequence()
                                  .Append(Tweens::Fade(*_selectionButtons, 0, _cardSelectionDuration))
                                  .Join(Tweens::Fade(*_selectedCardShine, 0, _cardSelectionDuration));
    // Goes over all the cards, as the picked one has to shrink back and the others have to
    // reappear. Tweens for what already has its final value do no harm.
    for (const Ref<PerkCardWidget>& card : _cardsPool->Widgets()) {
        const Vec3 slot = _assignedSlots.GetOr(card->Model()->PerkId(), Vec3(0));
        sequence.Join(Tweens::Move(card->GetNode(), slot, _cardSelectionDuration))
            .Join(Tweens::Scale(card->GetNode(), 1.0f, _cardSelectionDuration))
            .Join(Tweens::Fade(card->CanvasGroup(), 1, _cardSelectionDuration));
    }
    sequence.AppendCallback({this, [this] { SetCardsInteractable(true); }});
}

void EventPerkSelectionMenu::OnConfirmClicked() {
    if (_selectedPerkId.empty()) {
        Debug::LogError("#UI# Trying to claim a perk, but no one is selected!");
        return;
    }
    // A chosen id means that a card was tapped, so there is a model here. The menu hides without
    // waiting for the server, whose answer the service handles.
    _menuService->ClaimPerk(_model->EventId(), _model->EventRewardId(), _selectedPerkId);
    UiSystem->HideMenu(*this);
}

void EventPerkSelectionMenu::OnReRollClicked() {
    const auto dealAgain = [this] {
        // The offer has changed, so the model is fetched again. Prepare also removes the old cards
        // before the new deal.
        Prepare(_menuService->GetMenuModel(_eventId, _eventRewardId));
        DealCards();
    };
    // The video button is hidden without a model, so one is set when this click arrives. The cards
    // stay as they are unless the video earns the new deal.
    _menuService->VideoReRoll(_model->EventId(), _model->EventRewardId(), {this, dealAgain});
}

} // namespace game
