/*
 * Draws the four challenge buttons and leads into their scenes. ShowModes gives each its own
 * check, generally from hidden through locked to open, and hands the outcome to WorldMapMode.Show.
 * The click handlers bound in BindModes check again, since a lock or a status can change after
 * drawing. Whatever passes ends in ChangeSceneAfterDiveEffect, which plays the sinking, waits,
 * fades to dark and only then changes the scene; dives chosen beside a city take the same way with
 * their ids.
 */
using System.Collections;
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr.FIERCE_STATUS;

namespace Veltrane.Client;

// The challenges below the map: the camera sinks into the sea, and darkness hides the change.
public sealed partial class ZVCUIWorldMap
{
    /// <summary>
    /// Used twice, for the wait and then for the fade, so the change comes about half a second
    /// after the click.
    /// </summary>
    const float SecondsToSink = 0.25f;

    readonly FrameTimer everySecond = new();
    /// <summary>
    /// Holds the sinking only while it waits, and is null again once the fade has begun.
    /// </summary>
    Routine? m_crtChangeSceneAfterFadeout;

    public WorldMapMode m_Dive = null!;
    public WorldMapMode m_Shadow = null!;
    public WorldMapMode m_Fierce = null!;
    public WorldMapMode m_Trim = null!;

    static ZVCFierceBattleSupportDataMgr? Hunt => Manager.GetZVCFierceBattleSupportDataMgr();

    /// <summary>The running week of trims.</summary>
    static ZVMTrimIntervalTemplet? Trims => ZVMTrimIntervalTemplet.Find(ZVCSynchronizedTime.ServiceTime);

    void BindModes()
    {
        ZVCUtil.SetBindFunction(m_Dive.m_csbtnButton, () => EnterIfUnlocked(ContentsType.DIVE));
        ZVCUtil.SetBindFunction(m_Shadow.m_csbtnButton, () => EnterIfUnlocked(ContentsType.SHADOW_PALACE));
        ZVCUtil.SetBindFunction(m_Fierce.m_csbtnButton, EnterHunt);
        ZVCUtil.SetBindFunction(m_Trim.m_csbtnButton, EnterTrims);
    }

    void ShowModes()
    {
        ShowDive();
        ShowPalace();
        ShowHunt();
        ShowTrims();
    }

    void ShowDive()
    {
        if (IsLocked(ContentsType.DIVE, out var reason))
        {
            m_Dive.Show(reason, isLocked: true);
        }
        else
        {
            // A dive that belongs to an event doesn't count here, so this button isn't marked as
            // running because of one.
            var isDiving = User?.m_DiveGameData is { Floor.Templet.IsEventDive: false };
            m_Dive.Show(ZVCDiveManager.GetCurrNormalDiveTemplet(out _)?.Get_STAGE_NAME_SUB() ?? "", isRunning: isDiving);
        }
    }

    void ShowPalace()
    {
        // The order matters: a palace without its tag is hidden outright, a locked one gives its
        // reason, and a palace already begun takes precedence over the count of tickets.
        if (!ZVMContentsVersionManager.HasTag(ZVMConst.ShadowPalace.ShadowPlaceTag))
        {
            m_Shadow.Object.Hide();
        }
        else if (IsLocked(ContentsType.SHADOW_PALACE, out var reason))
        {
            m_Shadow.Show(reason, isLocked: true);
        }
        else if (ZVMShadowPalaceManager.GetPalaceTemplet(User?.m_ShadowPalace.currentPalaceId ?? 0) is { } palace)
        {
            m_Shadow.Show(ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_NAME", palace.PALACE_NUM_UI), isRunning: true);
        }
        else
        {
            var key = ZVMItemManager.GetItemMiscTempletByID(ZVMMain.IMI_SHADOW_TICKET);
            var held = User?.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_SHADOW_TICKET) ?? 0;
            m_Shadow.Show(key is null ? "" : ZVCStringTable.GetString("SI_DP_SHADOW_BUTTON_TICKET_VIEW", key.GetItemName(), held));
        }
    }

    void ShowHunt()
    {
        // A missing manager or a missing templet both count as unusable, which hides the button.
        var status = Hunt is { FierceTemplet: not null } hunt ? hunt.GetStatus() : FS_UNUSABLE;
        if (status == FS_UNUSABLE)
        {
            m_Fierce.Object.Hide();
        }
        else if (status == FS_LOCKED)
        {
            // The status can be locked for two reasons. If the player hasn't unlocked the content,
            // that message is shown, otherwise the general one for the hunt. EnterHunt makes the
            // same distinction on a click.
            var isEarly = IsLocked(ContentsType.FIERCE, out var reason);
            m_Fierce.Show(isEarly ? reason : ZVCStringTable.GetString("SI_CONTENTS_UNLOCK_FIERCE"), isLocked: true);
        }
        else
        {
            // Any status but FS_UNUSABLE can only have come from a manager, which is why Hunt is
            // not null here. Outside FS_ACTIVATE the picture is paled but the time still shown.
            m_Fierce.Show(Hunt!.GetLeftTimeString(), isAsleep: status != FS_ACTIVATE, hasNews: ZVCAlarmManager.CheckFierceRedDot());
        }
    }

    void ShowFierceTime()
    {
        // Only the text is renewed, so the marks stay as ShowHunt set them. FS_LOCKED is left out
        // because the label then holds the reason for the lock, which a time would overwrite.
        if (m_Fierce.Object.ActiveSelf && Hunt?.GetStatus() is FS_WAIT or FS_ACTIVATE or FS_REWARD or FS_COMPLETE)
        {
            m_Fierce.m_lbState.Text = Hunt!.GetLeftTimeString();
        }
    }

    void ShowTrims()
    {
        if (!ZVCUITrimUtility.OpenTagEnabled)
        {
            m_Trim.Object.Hide();
        }
        else if (IsLocked(ContentsType.DIMENSION_TRIM, out var reason))
        {
            m_Trim.Show(reason, isLocked: true);
        }
        else if (Trims is { } week)
        {
            m_Trim.Show(ZVCStringTable.GetString("SI_PF_WORLD_MAP_TRIM_BUTTON_COUNT", ZVCUITrimUtility.GetRemainEnterCount(week)));
        }
        else
        {
            // Unlocked but without a running week, the button looks locked and has no text; a
            // click then explains it through EnterTrims.
            m_Trim.Show("", isLocked: true);
        }
    }

    /// <summary>
    /// The reason is filled only when the content is locked and is an empty string otherwise, never
    /// null.
    /// </summary>
    static bool IsLocked(ContentsType content, out string reason)
    {
        var isLocked = !ZVCContentManager.IsContentsUnlocked(content);
        reason = isLocked ? ZVCContentManager.GetLockedMessage(content) : "";
        return isLocked;
    }

    void EnterIfUnlocked(ContentsType content)
    {
        if (IsLocked(content, out _))
        {
            ZVCContentManager.ShowLockedMessagePopup(content);
        }
        else
        {
            ChangeSceneAfterDiveEffect(content);
        }
    }

    void EnterHunt()
    {
        var status = Hunt?.GetStatus() ?? FS_UNUSABLE;
        if (status == FS_LOCKED && IsLocked(ContentsType.FIERCE, out _))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.FIERCE);
        }
        else if (status == FS_LOCKED)
        {
            Prompts.Say("SI_CONTENTS_UNLOCK_FIERCE");
        }
        else if (status != FS_UNUSABLE && !Hunt!.IsCanAccessFierce())
        {
            ZVCUIPopupFierceBattleEnd.Instance?.Open();
        }
        else if (status != FS_UNUSABLE)
        {
            ChangeSceneAfterDiveEffect(ContentsType.FIERCE);
        }
    }

    void EnterTrims()
    {
        if (!ZVCUITrimUtility.OpenTagEnabled)
        {
            return;
        }

        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.DIMENSION_TRIM))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.DIMENSION_TRIM);
        }
        else if (Trims is null)
        {
            Prompts.Tell("SI_PF_TRIM_DUNGEON_START_POPUP_INTERVAL_TEXT");
        }
        else if (ZVCTrimManager.TrimModeState is not null)
        {
            Prompts.Ask("SI_DP_TRIM_MAIN_PLAYING_TEXT", static () => ZVCTrimManager.ProcessTrim());
        }
        else
        {
            ChangeSceneAfterDiveEffect(ContentsType.DIMENSION_TRIM);
        }
    }

    /// <summary>
    /// The button for dives passes neither id, so both are 0; SelectDive passes the city and the
    /// stage of its event.
    /// </summary>
    void ChangeSceneAfterDiveEffect(ContentsType content, int cityID = 0, int eventDiveID = 0)
    {
        var scene = content switch
        {
            ContentsType.DIVE => ZVM_SCEN_ID.NSI_DIVE_READY,
            ContentsType.SHADOW_PALACE => ZVM_SCEN_ID.NSI_SHADOW_PALACE,
            ContentsType.FIERCE => ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT,
            _ => ZVM_SCEN_ID.NSI_TRIM,
        };
        // A second choice during the wait replaces the first, so the two don't both fade and
        // change the scene.
        m_crtChangeSceneAfterFadeout?.Stop();
        m_UIWorldmapBack.m_amtorWorldmapBack.Play("ZVM_UI_WORLD_MAP_RENEWAL_DIVEINTRO");
        m_crtChangeSceneAfterFadeout = StartRoutine(Sink());

        IEnumerator Sink()
        {
            yield return Wait.Seconds(SecondsToSink);
            ZVCUIFadeInOut.FadeOut(SecondsToSink, Enter);
            m_crtChangeSceneAfterFadeout = null;
        }

        void Enter()
        {
            // The screen is already dark at this point, so the scene change is told not to fade
            // out a second time.
            Manager.SetSkipScenChangeFadeOutEffect(true);
            // Dives go through OpenDiveSearch because it takes the city and the event's dive
            // along, which ScenChangeFade has no room for.
            if (content == ContentsType.DIVE)
            {
                ZVC_SCEN_WORLDMAP.OpenDiveSearch(cityID, eventDiveID);
            }
            else
            {
                Manager.ScenChangeFade(scene);
            }
        }
    }
}
