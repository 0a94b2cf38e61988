/*
 * Shows one raid, looked up by its id in the raid manager each time it is needed. Open stores the
 * id and calls SetUI, which fills the city, the boss, the participants and the right side panel.
 * After that OnFrame looks once a second whether the raid has ended: if so, SetUI builds all of it
 * again, otherwise UpdateUI refreshes only the support and end states. The support button asks for
 * confirmation and then sends the coop request.
 */
using static Veltrane.Client.ZVCUIRaidRightSide;

namespace Veltrane.Client;

/// <summary>One raid boss, the city that it threatens, and who has hit it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_RAID", "ZVM_UI_WORLD_MAP_RAID", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIRaid : SingleScreen<ZVCUIRaid>
{
    public Image m_imgCityExp = null!;
    public Label m_lbCityLevel = null!;
    public Label m_lbCityName = null!;
    public SceneObject m_objSupportParent = null!;
    public SceneObject m_objSupportREQNotYet = null!;
    public ZVCUIComStateButton m_csbtnSupportREQ = null!;
    public SceneObject m_objSupportREQOnGoing = null!;
    public LoopingList m_lvsrSupportUser = null!;
    public ZVCUIRaidSupportUserSlot m_pfbSupportUser = null!;
    public SceneObject m_objSupport = null!;
    public SceneObject m_objNone = null!;
    public ZVCUICharacterView m_ZVCUICharacterViewBoss = null!;
    public SceneObject m_objRaidFail = null!;
    public ZVCUIRaidRightSide m_ZVCUIRaidRightSide = null!;

    long m_RaidUID;
    /// <summary>
    /// In the time of Time.Now; it starts at 0, so the first frame already updates.
    /// </summary>
    double m_fNextUpdateTime;
    /// <summary>
    /// Null until SetUI has succeeded once; the base class's list serves until then.
    /// </summary>
    IReadOnlyList<int>? m_lstUpsideMenuResource;

    /// <summary>Whether the raid is shown as over: its time may run out while the screen is open.</summary>
    bool shownAsOver;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_RAID");

    public override string GuideTempletID => "ARTICLE_RAID_INFO";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => m_lstUpsideMenuResource ?? base.UpsideMenuShowResourceList;

    static ZVCRaidDataMgr Raids => ZVCScenManager.GetScenManager()!.GetZVCRaidDataMgr();

    /// <summary>
    /// Wider than lost or won: a solo raid whose tries are used up counts too.
    /// </summary>
    bool IsOver => Raids.CheckCompletableRaid(m_RaidUID);

    /// <summary>
    /// Looked up on each read, because a new raid list puts new objects in place of the held ones.
    /// </summary>
    ZVMRaidDetailData? Raid => Raids.Find(m_RaidUID);

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_WORLDMAP);

    public void Open(long raidUID)
    {
        // The id must stand before SetUI runs, since Raid and IsOver search by it.
        m_RaidUID = raidUID;
        Object.Show();
        if (!SetUI())
        {
            Log.Error("SetUI Failed!!");
            Object.Hide();
            return;
        }

        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.RaidReady);
    }

    /// <returns>False when the raid cannot be shown.</returns>
    public bool SetUI()
    {
        // The raid, its stage and its city must all be known. Nothing has been changed yet when
        // one is missing, so the screen keeps what it showed.
        if (
            Raid is not { } raid
            || ZVMRaidTemplet.Find(raid.stageID) is not { } stage
            || ZVMWorldMapManager.GetCityTemplet(raid.cityID) is not { } city
        )
        {
            return false;
        }

        var hasGone = ZVCSynchronizedTime.IsFinished(raid.expireDate);
        m_objSupportParent.SetActive(stage.DungeonTempletBase?.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_RAID);
        // Time alone does not make a failure: a boss that was beaten before the raid expired
        // leaves this hidden.
        m_objRaidFail.SetActive(hasGone && raid.curHP > 0);
        SetCity(city, raid.userUID);
        if (ZVMDungeonManager.GetDungeonTemplet(stage.m_DungeonID) is { } dungeon)
        {
            m_ZVCUICharacterViewBoss.SetCharacterIllust(dungeon.m_BossUnitStrID);
        }

        // Remembered so that OnFrame can tell when the state flips; the panel's button below is
        // chosen from the same value.
        shownAsOver = IsOver;
        UpdateUI(isEverySecond: false);
        m_ZVCUIRaidRightSide.SetUI(
            m_RaidUID,
            ZVC_RAID_SUB_MENU_TYPE.NRSMT_REMAIN_TIME,
            shownAsOver ? ZVC_RAID_SUB_BUTTON_TYPE.NRSBT_EXIT : ZVC_RAID_SUB_BUTTON_TYPE.NRSBT_READY
        );
        m_lstUpsideMenuResource = RaidMoney.Of(raid);
        return true;
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnSupportREQ, OnClickSupportREQ);
        _ = new CellPool<ZVCUIRaidSupportUserSlot>(m_lvsrSupportUser, m_pfbSupportUser, FillRow, static row => row.Init());
        m_ZVCUICharacterViewBoss.Init();
        m_ZVCUIRaidRightSide.Init(null);
    }

    protected override void OnFrame()
    {
        if (Time.Now >= m_fNextUpdateTime)
        {
            m_fNextUpdateTime = Time.Now + 1;
            // While the state holds, the light update is enough. When it flips, the panel needs
            // its exit button and the failure mark may be due, which only SetUI sets.
            if (IsOver == shownAsOver)
            {
                UpdateUI(isEverySecond: true);
            }
            else
            {
                SetUI();
            }
        }
    }

    /// <summary>Of others' cities, no more than the name is known.</summary>
    void SetCity(ZVMWorldMapCityTemplet city, long owner)
    {
        var own =
            ZVCScenManager.CurrentUserData() is { } user && user.m_UserUID == owner ? user.m_WorldmapData.GetCityData(city.m_ID) : null;
        var needed = own is null ? 0 : ZVMWorldMapManager.GetCityExpTable(own.level)?.m_ExpRequired ?? 0;
        // With 30 of 120 points the bar stands at 0.25. A level without a required amount shows a
        // full bar, and somebody else's city an empty one.
        m_imgCityExp.FillAmount =
            own is null ? 0
            : needed > 0 ? (float)own.exp / needed
            : 1;
        m_lbCityLevel.Text = own is null ? "" : ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", own.level);
        m_lbCityName.Text = city.GetName();
    }

    void UpdateUI(bool isEverySecond)
    {
        if (Raid is not { } raid)
        {
            return;
        }

        // Solo tries are left out here, unlike in IsOver: with the tries used up but the boss
        // alive and time left, the boss is not turned grey.
        var isOver = raid.curHP <= 0 || ZVCSynchronizedTime.IsFinished(raid.expireDate);
        m_objSupportREQNotYet.SetActive(!raid.isCoop && !isOver);
        m_objSupportREQOnGoing.SetActive(raid.isCoop);
        m_objSupport.SetActive(raid.isCoop && !isOver);
        // Skipped on the tick of every second, as showing the list again starts it from its first
        // row and would undo the player's scrolling.
        if (raid.isCoop && !isEverySecond)
        {
            // Sorted before the rows are filled, because FillRow takes a fighter's rank from the
            // position in the list.
            raid.SortJoinDataByDamage();
            m_lvsrSupportUser.Show(raid.raidJoinDataList.Count, fromFirst: true);
            m_objNone.SetActive(raid.raidJoinDataList.Count == 0);
        }

        if (isOver)
        {
            m_ZVCUICharacterViewBoss.PlayEffect(ZVCUICharacterView.EffectType.Gray);
            m_ZVCUICharacterViewBoss.SetVFX(false);
        }
    }

    void FillRow(ZVCUIRaidSupportUserSlot row, int index)
    {
        if (Raid is { } raid && raid.raidJoinDataList.ElementAtOrDefault(index) is { } fighter)
        {
            // Ranks count from 1, so the row at index 0 shows rank 1.
            row.SetUI(raid, fighter, index + 1);
        }
    }

    void OnClickSupportREQ() =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCStringTable.GetString("SI_DP_WARNING"),
            ZVCStringTable.GetString("SI_DP_RAID_COOP_REQ_WARNING"),
            () =>
            {
                // Asked again on confirming, since coop may have been turned on while the box was
                // open.
                if (!Raids.CheckRaidCoopOn(m_RaidUID))
                {
                    ZVCPacketSender.Send_ZVMPacket_RAID_SET_COOP_REQ(m_RaidUID);
                }
            }
        );
}
