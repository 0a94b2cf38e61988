using static Veltrane.Model.ZVMShipBuildTemplet;

namespace Veltrane.Client;

/// <summary>The ships that can be built: the newly unlocked first, then those within the player's means.</summary>
[ScreenLayout("ab_ui_zvm_ui_hangar", "ZVM_UI_HANGAR_BUILD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIHangarBuild : SingleScreen<ZVCUIHangarBuild>
{
    const string EventTabOpenTag = "TAG_HANGAR_BUILD_TYPE_EVENT";

    List<(ZVMShipBuildTemplet Build, Standing Standing)> m_lstShipBuild = [];
    CellPool<ZVCUIHangarBuildSlot> cells = null!;
    ShipUITabType m_CurShipTabType;

    public LoopingList m_LoopScroll = null!;
    public ZVCUIHangarBuildSlot m_pfbSlot = null!;
    public ZVCUIComToggle m_tglHideOwned = null!;
    public ZVCUIComToggle m_tglNormal = null!;
    public ZVCUIComToggle m_tglEvent = null!;
    public ZVCUIComStateButton m_btnCollection = null!;
    public SceneObject m_objNoShips = null!;

    /// <summary>Away while she asks the question in the popup.</summary>
    public SceneObject m_objNPC = null!;
    public ZVCUINPCHangarDaVivAva m_NPC = null!;

    /// <summary>In the order of the list.</summary>
    enum Standing
    {
        New,
        Buildable,
        BuildableOwned,
        Short,
        ShortOwned,
        Locked,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_DP_HANGAR_BUILD");

    public override string GuideTempletID => "ARTICLE_SHIP_MAKE";

    /// <summary>Where it is stored that the player has seen a ship as new.</summary>
    public static string SeenKey(long userUID, int shipID) => $"SHIP_BUILD_SLOT_CHECK_{userUID}_{shipID}";

    public void Open()
    {
        ChangeTab(ShipUITabType.SHIP_NORMAL);
        UIOpened();
        m_NPC.PlayAni(NPC_ACTION_TYPE.START);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.HangerBuild);
    }

    /// <param name="bSlotUpdate">The list goes back to its top.</param>
    public void UpdateUI(bool bSlotUpdate)
    {
        SrotingBuildList();
        m_LoopScroll.Show(m_lstShipBuild.Count, bSlotUpdate);
        m_objNoShips.SetActive(m_lstShipBuild.Count == 0);
    }

    /// <summary>The ship's slot, for tutorials. The list scrolls to it.</summary>
    public ZVCUIHangarBuildSlot? GetSlot(int shipID)
    {
        m_LoopScroll.JumpTo(m_lstShipBuild.FindIndex(entry => entry.Build.m_ShipID == shipID));
        return cells.Shown.FirstOrDefault(slot => slot.ShipID == shipID);
    }

    public override void RefreshPrices() => UpdateUI(bSlotUpdate: false);

    protected override void InitUI()
    {
        cells = new(
            m_LoopScroll,
            m_pfbSlot,
            (slot, index) => slot.SetData(m_lstShipBuild[index].Build, m_lstShipBuild[index].Standing == Standing.New),
            slot => slot.Init(m_objNPC.Hide, m_objNPC.Show)
        );
        m_LoopScroll.PrepareCells();
        m_NPC.Init();
        m_tglEvent.Object.SetActive(ZVMOpenTagManager.IsOpened(EventTabOpenTag));
        ZVCUtil.SetScrollHotKey(m_LoopScroll, this);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglHideOwned, _ => UpdateUI(bSlotUpdate: true));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglNormal, _ => ChangeTab(ShipUITabType.SHIP_NORMAL));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglEvent, _ => ChangeTab(ShipUITabType.SHIP_EVENT));
        ZVCUtil.SetBindFunction(
            m_btnCollection,
            static () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_SHIP, "")
        );
    }

    protected override void OnFrame()
    {
        if (Input.IsPressed(Key.Q) || (Input.IsPressed(Key.W) && m_tglEvent.Object.ActiveSelf))
        {
            ChangeTab(Input.IsPressed(Key.Q) ? ShipUITabType.SHIP_NORMAL : ShipUITabType.SHIP_EVENT);
        }
    }

    static Standing StandingOf(ZVMUserData user, ZVMShipBuildTemplet build)
    {
        var isOwned = ZVCUIHangarBuildSlot.IsOwned(user, build.m_ShipID);
        return !ZVMShipManager.CanUnlockShip(user, build) ? Standing.Locked
            : !isOwned && IsFirstCheck(user.m_UserUID, build.m_ShipID) ? Standing.New
            : ZVCUIHangarBuildSlot.IsAffordable(build) ? (isOwned ? Standing.BuildableOwned : Standing.Buildable)
            : (isOwned ? Standing.ShortOwned : Standing.Short);
    }

    static bool IsFirstCheck(long userUID, int shipID)
    {
        var isFirst = !StoredSettings.Store.Has(SeenKey(userUID, shipID));
        StoredSettings.Store.SetInt(SeenKey(userUID, shipID), 0);
        return isFirst;
    }

    void ChangeTab(ShipUITabType tab)
    {
        m_CurShipTabType = tab;
        (tab == ShipUITabType.SHIP_NORMAL ? m_tglNormal : m_tglEvent).Select(true, bForce: true);
        UpdateUI(bSlotUpdate: true);
    }

    void SrotingBuildList()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        m_lstShipBuild =
        [
            .. from build in ZVMTempletContainer<ZVMShipBuildTemplet>.Values
            where build.m_BuildUnlockType != BuildUnlockType.BUT_UNABLE && build.m_ShipType == m_CurShipTabType
            let kind = ZVMUnitTempletBase.Find(build.m_ShipID)
            where kind is { CollectionEnableByTag: true }
            let standing = StandingOf(user, build)
            where !(m_tglHideOwned.m_bSelect && standing is Standing.BuildableOwned or Standing.ShortOwned)
            orderby standing, kind.m_ZVM_UNIT_GRADE descending, kind.m_ZVM_UNIT_STYLE_TYPE, build.m_ShipID
            select (build, standing),
        ];
    }
}
