/*
 * Runs the paid swap of a pass quest, from the question to the callback that removes the quest.
 * SetData stores the quest, the callback and the priced product, and the later steps read them
 * from there. Accepting closes the popup, checks that the swap still makes sense and that the gems
 * suffice, and then starts the purchase. Only a successful purchase reaches OnPaid, which reports
 * the spending and calls back.
 */
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/season_pass/ui/classic/IBaseQuestModel.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

/// Asks whether to pay gems for another quest in the place of one of the pass's.
class RemoveTemporaryQuestPopup : public PopupMenu {
public:
    static void Describe(Type<RemoveTemporaryQuestPopup>& type);

    /// `onRemoveQuest` is given the quest once the gems are paid.
    void SetData(const Ref<IBaseQuestModel>& model, const Action<const std::string&>& onRemoveQuest) {
        _model = model;
        _onRemoveQuest = onRemoveQuest;
        // The product is kept because its amount is used four more times: as the price shown, in
        // the gem check, in the offer of more gems and in the analytics event.
        _ingame =
            _staticModel->GetInGame(SeasonPassConstants::SKIP_TEMPORARY_QUEST_INGAME).Cast<GalvoraInGameStaticModel>();
        _icon->SetSprite(model->Icon());
        // Drops the space before the slash, so "3 /10" is shown as "3/10". A space after the slash
        // would stay.
        _questProgressLabel->SetText(Replace(model->VisualProgress(), " /", "/"));
        _questProgressSlider->SetNormalizedValue(model->Progress());
        _priceLabel->SetText(std::to_string(_ingame->amount));
    }

private:
    static constexpr const char* PurchaseContext = "SEASON_PASS_PURGE_QUEST";

    void SubscribeToEventsInternal() override {
        PopupMenu::SubscribeToEventsInternal();
        // The routine is started on the UI system and not on the popup, because it must go on
        // after its first step has closed the popup.
        Listen(_acceptButton->onClick, {this, [this] { engine::StartRoutine(*UiSystem, CloseAndPay()); }});
    }

    Routine CloseAndPay() {
        // Waits until the popup is closed, so that no error or shop popup opens on top of it. The
        // quest is looked up only afterwards, to judge its state at the moment of paying.
        co_await UiSystem->CloseMenu(this);
        const Ref<MarketQuestDynamicModel> quest = _questsHelper->GetQuestDynamicModel(_model->Id());
        if (!_seasonPassSystem->IsAnySeasonPassEventActive() || quest->is_claimed.Value()) {
            // The pass or the quest has run out while the player was deciding.
            co_return;
        }
        // With a price of 50 and 49 gems the player is sent to buy more and nothing is purchased.
        // The swap does not resume by itself afterwards.
        if (!_resourcesUIService->HasEnoughResource(eResource::GEMS, _ingame->amount)) {
            UiSystem->Popups->ShowBuyTokensPopup(_ingame->amount);
            co_return;
        }
        const auto showError = [this] {
            UiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION");
        };
        // The purchase is labelled with the quest's template id, whereas the callback in OnPaid
        // receives the id of the quest itself.
        _inGameAdapter->Purchase(_ingame, {PurchaseContext, quest->template_id},
                                 {this, &RemoveTemporaryQuestPopup::OnPaid}, {this, showError});
    }

    void OnPaid() {
        // The pass may be gone by the time the payment succeeds. Then only the analytics event is
        // skipped, since it needs the pass's id; the paid removal is still carried out.
        if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
            _analytics->SendEvent(DesignEvent(pass->Model()->DynamicModel()->id, {},
                                              {"SpendHC", PurchaseContext, "DELETE_MISSION"},
                                              static_cast<float>(_ingame->amount)));
        }
        _onRemoveQuest(_model->Id());
    }

    Inject<IAnalyticsProvider> _analytics;
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<MarketQuestsHelper> _questsHelper;

    Ref<Image> _icon;
    Ref<Label> _questProgressLabel;
    Ref<Slider> _questProgressSlider;
    Ref<Label> _priceLabel;
    Ref<MarketButton> _acceptButton;

    Ref<GalvoraInGameStaticModel> _ingame;
    Ref<IBaseQuestModel> _model;
    Action<const std::string&> _onRemoveQuest;
};

DESCRIBE(RemoveTemporaryQuestPopup) {
    INJECT(_analytics, _inGameAdapter, _staticModel, _resourcesUIService, _seasonPassSystem, _questsHelper);
    FIELDS(_icon, _questProgressLabel, _questProgressSlider, _priceLabel, _acceptButton);
}

void PopupsSystem::ShowRemoveTemporaryQuestPopup(const Ref<IBaseQuestModel>& model,
                                                 const Action<const std::string&>& onRemoveQuest) {
    RemoveTemporaryQuestPopup& popup = _uiSystem->GetMenu<RemoveTemporaryQuestPopup>();
    // The data goes in before the popup is shown, so that it opens with this quest's icon,
    // progress and price.
    popup.SetData(model, onRemoveQuest);
    ShowPopup(popup);
}

} // namespace game
