/*
 * Runs the panel's buttons: ready leads to the squads, attack hands the order to the panel's
 * owner, and exit asks the server for the result. SetUI picks the button through ShowButtons, and
 * UpdateBtns, called once a second, switches to exit when the raid can be completed. The raid and
 * its stage are looked up anew at each step.
 */
using static Veltrane.Client.ZVCUIRaidRightSide.ZVC_RAID_SUB_BUTTON_TYPE;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The way on. Of the three buttons one is shown; a raid that ends meanwhile leaves only the last.
public sealed partial class ZVCUIRaidRightSide
{
    /// <summary>They stand where the screen around the panel has its main action.</summary>
    public SceneObject m_objButtons = null!;

    /// <summary>
    /// Ready, attack and the count of tries may be absent from a layout; the exit button has to be
    /// in each.
    /// </summary>
    public ZVCUIComStateButton? m_csbtnReady;
    public ZVCUIComStateButton? m_csbtnClear;
    public ZVCUIComStateButton m_csbtnExit = null!;
    public SceneObject? m_objRemainCount;
    public Label? m_lbRemainCount;

    public void PutButtonsInto(SceneObject place) => m_objButtons.SetParent(place, keepWorld: false);

    /// <summary>
    /// PutButtonsInto may have moved the buttons out of the panel, where they would not go with it,
    /// so they are destroyed by hand.
    /// </summary>
    protected override void OnDestroyed() => m_objButtons.Destroy();

    void InitButtons()
    {
        ZVCUtil.SetBindFunction(m_csbtnReady, OnClickReadyBtn);
        ZVCUtil.SetBindFunction(m_csbtnClear, OnClickAttackBtn);
        ZVCUtil.SetBindFunction(m_csbtnExit, OnClickExitBtn);
    }

    void ShowButtons(ZVMRaidDetailData raid, ZVMRaidTemplet stage, ZVC_RAID_SUB_BUTTON_TYPE type)
    {
        ZVCUtil.SetGameobjectActive(m_csbtnReady?.Object, type == NRSBT_READY);
        ZVCUtil.SetGameobjectActive(m_csbtnClear?.Object, type == NRSBT_ATTACK);
        m_csbtnExit.Object.SetActive(type == NRSBT_EXIT);
        ZVCUtil.SetGameobjectActive(m_objRemainCount, type != NRSBT_EXIT);
        ZVCUtil.SetLabelText(m_lbRemainCount, ZVCStringTable.GetString("SI_DP_RAID_REMAIN_COUNT_ONE_PARAM", TriesLeft(raid, stage)));
    }

    /// <summary>
    /// With 3 tries allowed and 1 used, 2 are left. A player who has not joined has all 3, and a
    /// count above the limit gives 0 rather than a negative number.
    /// </summary>
    int TriesLeft(ZVMRaidDetailData raid, ZVMRaidTemplet stage) =>
        Math.Max(0, stage.RaidTryCount - (raid.FindJoinData(User?.m_UserUID ?? 0)?.tryCount ?? 0));

    void UpdateBtns()
    {
        // Works one way only: a raid that is still open leaves the button that SetUI chose.
        if (Raid is { } raid && GetRaidTemplet() is { } stage && Raids.CheckCompletableRaid(m_RaidUID))
        {
            ShowButtons(raid, stage, NRSBT_EXIT);
        }
    }

    void OnClickReadyBtn()
    {
        // Tries are checked before the common start conditions, so a player without tries is not
        // first asked to make room in the inventory.
        if (Raid is { } raid && GetRaidTemplet() is { } stage && TriesLeft(raid, stage) == 0)
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_RAID_EXCEEDED_TRY_COUNT);
            return;
        }

        var full = ZVCUtil.CheckCommonStartCond(User);
        if (full != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCUtil.OnExpandInventoryPopup(full);
            return;
        }

        var manager = ZVCScenManager.GetScenManager()!;
        // The raid has to be set before the scene changes, so that the ready scene has it when it
        // starts.
        manager.Get_ZVC_SCEN_RAID_READY()?.SetRaidUID(m_RaidUID);
        manager.Get_ZVC_SCEN_RAID_READY()?.SetGuildRaid(false);
        manager.ScenChangeFade(NSI_RAID_READY);
    }

    /// <summary>
    /// Support ids count from 1: with the first and third toggles chosen, [1, 3] is passed. The
    /// cost includes them, and the last argument says that this is no assist.
    /// </summary>
    void OnClickAttackBtn() =>
        dOnClickAttackBtn?.Invoke(m_RaidUID, ChosenSupport(), GetRaidTemplet()?.StageReqItemID ?? 0, GetCostByCurrSetting(), false);

    /// <summary>The wait box keeps a second press off, and goes with any answer.</summary>
    void OnClickExitBtn()
    {
        if (!ZVMPopUpBox.IsOpenedWaitBox())
        {
            ZVCPacketSender.Send_ZVMPacket_RAID_RESULT_ACCEPT_REQ(m_RaidUID);
        }
    }
}
