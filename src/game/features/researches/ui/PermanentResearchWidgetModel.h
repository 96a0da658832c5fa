/*
 * Gives a research's row what it shows, as ready texts, localization keys and flags. The model
 * keeps no copies: each getter reads the controller afresh, so a row that is refreshed after a
 * purchase shows the new level. Whether the research is unlocked depends on another research, so
 * that question goes to the system instead.
 */
#pragma once

#include "game/features/researches/IResearchesSystem.h"

namespace game {

/// The texts of the researches' menu.
struct ResearchesUIConstants {
    static constexpr const char* DEFAULT_LOCALIZATION_SHEET = "RESEARCHES";
    static constexpr const char* RESEARCH_NAME_KEY_SUFFIX = "_TITLE";
    static constexpr const char* RESEARCH_DESC_KEY_SUFFIX = "_DESC";
    // Shown as it stands, not looked up as a key.
    static constexpr const char* LOCKED_STATE_DESCRIPTION = "???";
    // Looked up without naming a sheet, unlike the names and descriptions, which come from the
    // researches' own.
    static constexpr const char* MAX_LEVEL_LABEL_KEY = "UI_MAX_REACHED";
    static constexpr const char* FREE_COST_LABEL_KEY = "UI_FREE";
};

/// A permanent research, as its row shows it.
class IPermanentResearchWidgetModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string NameKey() const = 0;
    virtual std::string IconName() const = 0;
    virtual int Level() const = 0;
    virtual std::string DescriptionKey() const = 0;

    /// "+25%" or "x2".
    virtual std::string CurrentBonusFormatted() const = 0;
    virtual std::string NextBonusFormatted() const = 0;

    /// In gems.
    virtual double LevelUpCost() const = 0;
    virtual bool IsAtMaxLevel() const = 0;
    virtual eGameResearchType ResearchType() const = 0;
    virtual bool IsUnlocked() const = 0;
};

/// Reads one research from its controller.
class PermanentResearchWidgetModel : public IPermanentResearchWidgetModel {
public:
    static void Describe(Type<PermanentResearchWidgetModel>& type);

    explicit PermanentResearchWidgetModel(const Ref<IResearchController>& research) : _research(research) {}

    std::string Id() const override { return Record()->Id(); }
    // The id is the stem of the key: "speed" would give "speed_TITLE", and its description
    // "speed_DESC". A new research needs both in the sheet.
    std::string NameKey() const override { return Id() + ResearchesUIConstants::RESEARCH_NAME_KEY_SUFFIX; }
    std::string IconName() const override { return Record()->Icon(); }
    int Level() const override { return _research->Model()->Level(); }
    std::string DescriptionKey() const override { return Id() + ResearchesUIConstants::RESEARCH_DESC_KEY_SUFFIX; }
    std::string CurrentBonusFormatted() const override { return FormatBonus(_research->Bonus()); }
    // Past the last level there is no next bonus, and the controller then answers with the current
    // one.
    std::string NextBonusFormatted() const override { return FormatBonus(_research->GetBonusForLevel(Level() + 1)); }
    double LevelUpCost() const override { return _research->GetLevelUpCost(); }
    bool IsAtMaxLevel() const override { return _research->Model()->IsAtMaxLevel(); }
    eGameResearchType ResearchType() const override { return Record()->ResearchType(); }
    bool IsUnlocked() const override { return _researchesSystem->IsRequirementFulfilled(Id()); }

private:
    Ref<IResearchStaticModel> Record() const { return _research->Model()->Static(); }
    std::string FormatBonus(float bonus) const;

    Inject<IResearchesSystem> _researchesSystem;
    // Held for the model's whole life. When the system is initialized anew it makes other
    // controllers, so the model has to be built again to follow them.
    Ref<IResearchController> _research;
};

} // namespace game
