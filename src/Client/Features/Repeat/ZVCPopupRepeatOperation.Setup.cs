/*
 * ShowSetup stores the stage and begins with a count of 1; the buttons then all go through
 * SetRepeatCount, which keeps the count within Most and refreshes count, stock, cost and lock
 * together. OnClickStart either explains why nothing can start or starts the repeat in the way the
 * present scene needs: a dungeon about to begin, a battle under way, or a warfare map before or
 * during play. The stage must be set before Held, Most or SetRepeatCount is used.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// Choosing how often, and starting.
public sealed partial class ZVCPopupRepeatOperation
{
    ZVMStageTemplet chosen = null!;
    /// <summary>
    /// Below 1 means that not even one battle is possible.
    /// </summary>
    long m_RepeatCount;

    public SceneObject m_objRepeatCount = null!;
    public Label m_lbRepeatCount = null!;
    public ZVCUIComStateButton m_csbtnReset = null!;
    public ZVCUIComStateButton m_csbtnMax = null!;

    /// <summary>Buttons that add a number each.</summary>
    public List<ZVCUIComStateButton> m_lstAdd = [];

    public SceneObject m_objHaving = null!;
    public Label m_lbHavingCount = null!;
    public ZVCUIComStateButton m_csbtnStart = null!;

    long Held => Operations.User?.m_InventoryData.GetCountMiscItem(chosen.m_StageReqItemID) ?? 0;

    /// <summary>What is free gives nothing, and so is fought once.</summary>
    long Most => Math.Min(chosen.EntryCost() > 0 ? Held / chosen.EntryCost() : 1, Math.Max(0, chosen.EntriesLeft() ?? int.MaxValue));

    public void CloseAndStartWithCurrOption()
    {
        if (IsOpen)
        {
            // Started before closing, because closing runs the caller's onClose.
            Repeat.Start(chosen, m_RepeatCount);
            CloseWithPowerSaveChoice();
        }
    }

    void InitSetup()
    {
        // A locked button must still report clicks, or OnClickStart could not tell the player what
        // is missing.
        m_csbtnStart.m_bGetCallbackWhileLocked = true;
        Bind(m_csbtnStart, OnClickStart, HotkeyEventType.Confirm);
        Bind(m_csbtnReset, () => SetRepeatCount(1));
        Bind(m_csbtnMax, () => SetRepeatCount(Most));
        m_lstAdd.ForEach(button => Bind(button, () => SetRepeatCount(m_RepeatCount + button.m_DataInt)));
    }

    public override void OnCompanyBuffUpdate(ZVMUserData userData)
    {
        if (m_csbtnStart.Object.IsActive)
        {
            // Applies the present count again, so that a changed entry cost reaches limit and
            // labels; the count can fall by this but not rise.
            SetRepeatCount(m_RepeatCount);
        }
    }

    void ShowSetup(ZVMStageTemplet stage)
    {
        chosen = stage;
        (m_lbEPTitle.Text, m_lbEPName.Text) = (stage.EpisodeTemplet.GetEpisodeTitle(), stage.NumberAndName);
        m_Rewards.Show([]);
        SetRepeatCount(1);
    }

    void SetRepeatCount(long wanted)
    {
        // Holding 50 at a cost of 12 with 3 entries left, Most is min(4, 3) = 3, so a wish for 10
        // becomes 3.
        m_RepeatCount = Math.Min(wanted, Most);
        var isNone = m_RepeatCount < 1;
        m_lbRepeatCount.Text = GetString(
            isNone ? "SI_DP_REPEAT_OPERATION_RED_COLOR_REPEAT_COUNT_ONE_PARAM" : "SI_DP_REPEAT_OPERATION_REPEAT_COUNT_ONE_PARAM",
            m_RepeatCount
        );
        (m_lbHavingCount.Text, m_lbHavingCount.Color) = ($"{Held:N0}", isNone ? Palette.Harm : Palette.Text);
        m_csbtnStart.SetLock(isNone);
        // At a count of 0 the price of one battle is shown.
        ShowCost(chosen.m_StageReqItemID, "SI_DP_REPEAT_OPERATION_COST_COUNT", chosen.EntryCost() * Math.Max(1, m_RepeatCount));
    }

    void OnClickStart()
    {
        if (!IsOpen)
        {
            return;
        }

        if (m_RepeatCount < 1)
        {
            Prompts.Say(Held < chosen.EntryCost() ? "SI_DP_REPEAT_OPERATION_COST_MORE_REQUIRED" : "SI_DP_ENTER_LIMIT_OVER");
        }
        else if (Operations.Manager.GetNowScenID() == ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY)
        {
            CloseAndStartWithCurrOption();
            // The repeat is already set up at this point, so a failed start has to cancel it and
            // undo the power saving that closing may have switched on.
            if (!Operations.Manager.Get_SCEN_DUNGEON_ATK_READY()!.StartByRepeatOperation())
            {
                Repeat.OnClickCancel();
                Operations.Manager.GetZVCPowerSaveMode().SetEnable(false);
            }
        }
        else if (BattleStage.IsRunning && BattleStage.Game is { } game)
        {
            CloseAndStartWithCurrOption();
            ZVCRepeatOperaion.PlayAutomatically(game);
        }
        else if (ZVCWarfareGame.OpenedInstance is { IsShowingPlay: false } map)
        {
            // Here the map is started first; if it refuses, no repeat begins and the popup stays
            // open.
            if (map.OnClickGameStart(bRepeatOperation: true))
            {
                CloseAndStartWithCurrOption();
            }
        }
        else if (ZVCWarfareGame.OpenedInstance is { } running)
        {
            CloseAndStartWithCurrOption();
            if (!ZVCWarfareGame.IsAutoWarfare())
            {
                running.m_ZVCWarfareGameHUD.SendAutoReq(bAuto: true);
            }
        }
    }
}
