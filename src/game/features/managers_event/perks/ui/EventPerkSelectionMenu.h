#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/features/managers_event/perks/ui/PerkCardWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class CanvasGroup;
class Label;
} // namespace engine

namespace game {

class IEventPerkSelectionMenuUIModel;
class IEventPerkSelectionMenuUIService;
class MarketButton;
class PremiumMarketTestABButton;

/// Deals the perks on offer as cards. The player picks one and then confirms it or returns to the others. Closing the
/// menu keeps the cards for the next time.
class EventPerkSelectionMenu : public MarketMenu, public IPerkCardWidgetEventsListener {
public:
    static void Describe(Type<EventPerkSelectionMenu>& type);

    /// Comes before it is shown.
    void SetEventData(const std::string& eventId, const std::string& eventRewardId);
    /// For previews: deals the cards of this model.
    void Preview(const Ref<IEventPerkSelectionMenuUIModel>& model);
    void Refresh() override;

    void OnPerkSelected(const std::string& perkId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;
    void TickInternal(float deltaTime) override;

private:
    void Prepare(const Ref<IEventPerkSelectionMenuUIModel>& model);
    void ResetCard(PerkCardWidget& card) const;
    void SetCardsInteractable(bool isInteractable);
    /// Replaces whatever was moving the cards.
    Sequence NewCardsSequence();

    void DealCards();
    void MoveToSelectionSlot(const Sequence& sequence, PerkCardWidget& card) const;
    void FlyOut(const Sequence& sequence, PerkCardWidget& card) const;

    void OnReturnClicked();
    void OnConfirmClicked();
    void OnReRollClicked();

    Inject<IEventPerkSelectionMenuUIService> _menuService;

    List<Ref<Node>> _cardSlotHandlers; ///< Ways to lay out the cards, each with a child for each card.
    Ref<Node> _cardOrigin;
    Ref<Node> _cardSelectionSlot;
    Ref<PerkCardWidgetsPool> _cardsPool;
    Ref<Label> _passLevelLabel;
    Ref<MarketButton> _deckButton;
    Ref<MarketButton> _confirmButton;
    Ref<MarketButton> _returnButton;
    Ref<CanvasGroup> _selectionButtons;
    Ref<CanvasGroup> _selectedCardShine;
    Ref<PremiumMarketTestABButton> _videoButton;
    std::string _soundName;

    // Times are in seconds.
    float _cardShowDelay = 0.25f;
    float _cardShowDuration = 0.75f;
    Ease _cardShowEase = Ease::OutCubic;
    float _cardShowInterval = 0.5f;
    float _cardSelectionDuration = 0.3f;
    float _cardFadeOutDuration = 0.2f;

    Ref<IEventPerkSelectionMenuUIModel> _model;
    std::string _eventId;
    std::string _eventRewardId;
    std::string _selectedPerkId;
    Map<std::string, Vec3> _assignedSlots; ///< Where each perk's card was dealt to.
    Sequence _cardsSequence;
};

} // namespace game
