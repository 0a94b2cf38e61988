/*
 * Plays the steps that belong to a single screen, such as the episode list, forge, hangar,
 * inventory or lobby. PlayScreenStep sorts them by event type: most take their object from
 * TargetOf and then capture the click or merely highlight it. The contract, lobby and base steps
 * first check the current scene and then switch its banner or tab, and the squad steps go to
 * PlayDeckStep. Those squad steps are recognised by a range of enum values, so the order of
 * GameEventType matters here. Null says that the type is not handled, false that the step could
 * not be played.
 */
using static Veltrane.Client.GameEventType;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The steps that point at something on one screen. Where that screen is not open they are passed over.
public static partial class ZVCGameEventManager
{
    /// <summary>
    /// May be null, which is why its users go on with "?.".
    /// </summary>
    static ZVCScenManager? Scenes => ZVCScenManager.GetScenManager();

    /// <summary>Null for a step of another kind.</summary>
    static bool? PlayScreenStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            TUTORIAL_HIGHLIGHT_MAINSTREAM => HandOver(ZVC_SCEN_OPERATION.SetTutorialMainstreamGuide, step),
            TUTORIAL_HIGHLIGHT_EPISODE => HandOver(ZVC_SCEN_EPISODE.SetTutorialMainstreamGuide, step),
            TUTORIAL_TOUCH_DAILY
            or TUTORIAL_TOUCH_STAGE
            or TUTORIAL_TOUCH_ACT
            or TUTORIAL_CLICK_VELTRANECASE
            or TUTORIAL_CLICK_VELTRANECASELIST
            or TUTORIAL_TOUCH_ENHANCE_USE_SLOT
            or TUTORIAL_TOUCH_SKILL_LEVELUP_ICON
            or TUTORIAL_TOUCH_BACK_BUTTON
            or TUTORIAL_CLICK_FORGE_CRAFT_SLOT
            or TUTORIAL_CLICK_FORGE_CRAFT_MOLD
            or TUTORIAL_CLICK_HANGAR_BUILD_SLOT
            or TUTORIAL_SELECT_UNITLIST_UNIT
            or TUTORIAL_SELECT_UNITLIST_SHIP
            or TUTORIAL_SELECT_ITEMLIST_EQUIP
            or REARM_UNITLIST_UNIT
            or EXTRACT_SLOT_SELECT
            or EXTRACT_UNITLIST_UNIT => SetButtonClickSteal(TargetOf(step), step),
            TUTORIAL_HIGHLIGHT_VELTRANECASE
            or TUTORIAL_HIGHLIGHT_VELTRANECASELIST
            or TUTORIAL_HIGHLIGHT_ACHIEVEMENT_SLOT
            or TUTORIAL_HIGHLIGHT_FORGE_CRAFT_SLOT
            or TUTORIAL_HIGHLIGHT_FORGE_CRAFT_MOLD
            or TUTORIAL_HIGHLIGHT_HANGAR_BUILD_SLOT => Highlight(TargetOf(step), step),
            TUTORIAL_CLICK_ACHIEVEMENT_SLOT => TargetOf(step) is var slot
                && (IsEnableTouch(slot) ? SetButtonClickSteal(slot, step) : Highlight(slot, step)),
            >= TUTORIAL_UNLOCK_DECK_BUTTON and <= TUTORIAL_SELECT_DECKVIEWERLIST_SLOTTYPE => ZVCUIDeckViewer.OpenedInstance is { } squads
                && PlayDeckStep(squads, step),
            TUTORIAL_CONTRACT_FIND_BANNER => IsIn(NSI_CONTRACT)
                && ContractTempletBase.Find(step.StringValue) is not null
                && AtOnce(() => Scenes?.GET_SCEN_CONTRACT()?.SelectRecruitBanner(step.StringValue)),
            LOBBY_MENU_TAB => IsIn(NSI_HOME)
                && WithName<ZVCUILobbyMenu.MenuTab>(step, static tab => Scenes?.Get_SCEN_HOME()?.SetLobbyMenuTab(tab)),
            BASE_MENU_TYPE => IsIn(NSI_BASE)
                && WithName<ZVCUIBaseSceneMenu.BaseSceneMenuType>(step, static menu => Scenes?.Get_SCEN_BASE()?.SetBaseMenuType(menu)),
            _ => null,
        };

    /// <summary>
    /// Leaves the whole guide to the scene, which must call the action it receives to end the step.
    /// Returning true tells the caller that the step is under way, so if the scene never calls
    /// back, the step stays until something else ends it.
    /// </summary>
    static bool HandOver(Action<ZVCGameEventTemplet, Action> guide, ZVCGameEventTemplet step)
    {
        // The action is bound to the present step, so a late or repeated call cannot end the one
        // that follows.
        guide(step, Completion());
        return true;
    }

    /// <summary>The object that the step points at. Lists scroll to it.</summary>
    static SceneObject? TargetOf(ZVCGameEventTemplet step)
    {
        // What the number selects depends on the type: a stage, an act, a slot or a unit. The part
        // narrows the target to a piece of a slot, and where it is empty the whole slot is meant.
        var (number, part) = (step.Value, step.StringValue);
        // The order of the last two arms matters. EXTRACT_UNITLIST_UNIT gives null while no unit
        // list is open, and otherwise falls through to the final arm, which also serves
        // EXTRACT_SLOT_SELECT. A new type that PlayScreenStep sends here needs an arm of its own,
        // or it would be given an extract slot as well. In the achievement arm a part that is not
        // found falls back to the whole mission slot.
        return step.EventType switch
        {
            TUTORIAL_TOUCH_DAILY => ZVC_SCEN_OPERATION.GetDailyRect(),
            TUTORIAL_TOUCH_STAGE => ZVC_SCEN_EPISODE.GetStageSlot(number),
            TUTORIAL_TOUCH_ACT => ZVC_SCEN_EPISODE.GetActSlot(number),
            TUTORIAL_HIGHLIGHT_VELTRANECASE or TUTORIAL_CLICK_VELTRANECASE => ZVC_SCEN_EPISODE.GetVeltraneCaseSlot(number),
            TUTORIAL_HIGHLIGHT_VELTRANECASELIST or TUTORIAL_CLICK_VELTRANECASELIST => PartOf(
                ZVC_SCEN_EPISODE.GetVeltraneCaseListItem(number),
                static slot => slot.GetBtnRect()
            ),
            TUTORIAL_TOUCH_ENHANCE_USE_SLOT => ZVCUILab.OpenedInstance?.GetEnhanceItemSlotRect(number),
            TUTORIAL_TOUCH_SKILL_LEVELUP_ICON => ZVCUIManager.GetOpenedUIByType<ZVCUIUnitInfo>()?.GetSkillLevelSlotRect(number),
            TUTORIAL_TOUCH_BACK_BUTTON => ZVCUIManager.ZVCUIUpsideMenu?.btnBackButton.Object,
            TUTORIAL_HIGHLIGHT_ACHIEVEMENT_SLOT or TUTORIAL_CLICK_ACHIEVEMENT_SLOT =>
                ZVCUIMissionAchievement.OpenedInstance?.GetRectTransformSlot(number) is { } mission
                    ? (part.Length > 0 ? mission.Find(part) : null) ?? mission
                    : null,
            TUTORIAL_HIGHLIGHT_FORGE_CRAFT_SLOT or TUTORIAL_CLICK_FORGE_CRAFT_SLOT => PartOf(
                ZVCUIForgeCraft.OpenedInstance?.GetSlot(number),
                static slot => slot.GetButtonRect()
            ),
            TUTORIAL_HIGHLIGHT_FORGE_CRAFT_MOLD or TUTORIAL_CLICK_FORGE_CRAFT_MOLD => PartOf(
                ZVCUIForgeCraftMold.OpenedInstance?.GetMoldSlot(number),
                static slot => slot.GetButtonRect()
            ),
            TUTORIAL_HIGHLIGHT_HANGAR_BUILD_SLOT or TUTORIAL_CLICK_HANGAR_BUILD_SLOT => PartOf(
                ZVCUIHangarBuild.OpenedInstance?.GetSlot(number),
                slot => slot.GetRect(part) ?? slot.Object
            ),
            TUTORIAL_SELECT_UNITLIST_UNIT or TUTORIAL_SELECT_UNITLIST_SHIP => FindInPicker(step),
            TUTORIAL_SELECT_ITEMLIST_EQUIP => FindInInventory(step),
            REARM_UNITLIST_UNIT => ZVCUIRearmament.OpenedInstance?.GetRearmSlotRectTransform(number),
            EXTRACT_UNITLIST_UNIT when ZVCUIManager.GetOpenedUIByType<ZVCUIUnitSelectList>() is null => null,
            _ => ZVCUIRearmament.OpenedInstance?.GetExtractSlotRectTransform(number),
        };

        // A missing slot gives null and an empty part gives the slot's own object. Otherwise the
        // function passed in chooses. For the case list and the forge slots that function does not
        // read the text, so whatever non-empty part is given selects the button; the hangar looks
        // the part up by its text.
        SceneObject? PartOf<T>(T? slot, Func<T, SceneObject?> named)
            where T : Component => slot is null || part.Length == 0 ? slot?.Object : named(slot);
    }
}
