namespace Veltrane.Client;

// In the raid modes a panel about the boss stands at the right for as long as nobody of the deck is selected.
public sealed partial class ZVCUIDeckViewer
{
    public SceneObject m_objDeckViewSideRaidParent = null!;

    /// <summary>Where the way into the battle stands, as in other modes.</summary>
    public SceneObject m_objRaidButtons = null!;

    ZVCUIRaidRightSide? m_ZVCUIRaidRightSide;
    ZVCUIGuildCoopRaidRightSide? m_ZVCUIGuildCoopRaidRightSide;

    public void OnClickRaidAttck(long raidUID, List<int> _Buffs, int reqItemID, int reqItemCount, bool bIsTryAssist)
    {
        if (!Bill.Check((reqItemID, reqItemCount)))
        {
            return;
        }

        ZVC_SCEN_RAID_READY.Current?.SetLastDeckIndex(m_SelectDeckIndex);
        if (Mode != DeckViewerMode.GuildCoopBoss)
        {
            ZVCPacketSender.Send_ZVMPacket_RAID_GAME_LOAD_REQ(raidUID, m_SelectDeckIndex.m_iIndex, _Buffs, bIsTryAssist);
        }
        else if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(ZVCGuildCoopManager.CanStartBoss()))
        {
            var stageID = ZVCGuildCoopManager.m_cGuildRaidTemplet?.stageId ?? 0;
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ(stageID, m_SelectDeckIndex.m_iIndex);
        }
    }

    /// <summary>False when the raid is not known.</summary>
    bool SetUpRaidPanel()
    {
        CloseRaidPanel();
        ShowRaidPanel(IsRaidMode(Mode));
        if (Mode == DeckViewerMode.GuildCoopBoss)
        {
            SetUpGuildBossPanel();
        }

        if (Mode != DeckViewerMode.PrepareRaid)
        {
            return true;
        }

        var (raids, raidUID) = (ZVCScenManager.GetScenManager()?.GetZVCRaidDataMgr(), m_ViewerOptions.raidUID);
        if (raids?.Find(raidUID) is null)
        {
            Log.Error("raidData is null");
            return false;
        }

        m_ZVCUIRaidRightSide = ZVCUIRaidRightSide.OpenInstance(m_objDeckViewSideRaidParent, OnClickRaidAttck);
        m_ZVCUIRaidRightSide?.PutButtonsInto(m_objRaidButtons);
        m_ZVCUIRaidRightSide?.SetUI(
            raidUID,
            ZVCUIRaidRightSide.ZVC_RAID_SUB_MENU_TYPE.NRSMT_SUPPORT_EQUIP,
            raids.CheckCompletableRaid(raidUID)
                ? ZVCUIRaidRightSide.ZVC_RAID_SUB_BUTTON_TYPE.NRSBT_EXIT
                : ZVCUIRaidRightSide.ZVC_RAID_SUB_BUTTON_TYPE.NRSBT_ATTACK
        );
        return true;
    }

    void SetUpGuildBossPanel()
    {
        m_ZVCUIGuildCoopRaidRightSide = ZVCUIGuildCoopRaidRightSide.OpenInstance(m_objDeckViewSideRaidParent, OnClickRaidAttck);
        m_ZVCUIGuildCoopRaidRightSide?.PutButtonsInto(m_objRaidButtons);
        m_ZVCUIGuildCoopRaidRightSide?.Open();
        var boss = ZVCGuildCoopManager.m_cGuildRaidTemplet;
        m_ZVCUIGuildCoopRaidRightSide?.SetUI(boss?.seasonRaidGroup ?? 0, boss?.stageId ?? 0);
    }

    void CloseRaidPanel()
    {
        m_ZVCUIGuildCoopRaidRightSide?.CloseInstance();
        m_ZVCUIGuildCoopRaidRightSide = null;
        m_ZVCUIRaidRightSide?.CloseInstance();
        m_ZVCUIRaidRightSide = null;
        ShowRaidPanel(false);
    }

    void ShowRaidPanel(bool isShown) => m_objDeckViewSideRaidParent.SetActive(isShown);

    void LeaveRaidPanel()
    {
        if (IsRaidMode(Mode))
        {
            ShowRaidPanel(false);
            m_ZVCDeckViewSide.Open(m_ViewerOptions, bInit: false, bUseCost: false);
        }
    }

    void CloseEmptyRaidSide()
    {
        if (IsRaidMode(Mode) && !Illust.hasUnitData() && !UnitList.IsOpen)
        {
            OnClickCloseBtnOfDeckViewSide();
        }
    }

    void OnClickCloseBtnOfDeckViewSide()
    {
        Illust.ResetObj();
        ShowRaidPanel(IsRaidMode(Mode));
        SelectDeckViewUnit(NoSlot);
    }
}
