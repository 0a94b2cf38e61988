/*
 * Works on one module at a time through requests to the server. A click checks what can be checked
 * here and sends a packet; the outcome appears when CandidateChanged, OnCandidateRemoved or
 * OnUnitUpdate is called and Refresh redraws from the ship record and the user's candidate. The
 * candidate in the user data therefore has to be up to date before those calls. Leaving a module
 * goes through Leave, which keeps the next step in afterDiscard until the discard is reported.
 */
namespace Veltrane.Client;

/// <summary>
/// A ship's command modules: opens them, and for the selected one locks sockets and draws new options. A draw waits on the server until the
/// player takes it, and whoever leaves the module drops it first.
/// </summary>
[ScreenLayout("ab_ui_zvm_ui_ship_info", "ZVM_UI_POPUP_SHIP_MODULE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupShipCommandModule : SingleScreen<ZVCPopupShipCommandModule>
{
    /// <summary>
    /// ElementAtOrDefault gives null for -1, so None can go into the list lookups below without a
    /// check of its own.
    /// </summary>
    const int None = -1;

    ZVMUnitData m_curShipData = new();
    int m_curSelectedModuleIndex = None;
    /// <summary>
    /// The module whose opening was last requested. ShowModuleOpenFx uses it once and clears it, so
    /// a second call plays nothing.
    /// </summary>
    int m_curOpenModuleIndex = None;
    Action? afterDiscard;

    public Image m_imgShip = null!;
    public Label m_lbShipName = null!;
    public List<ZVCPopupShipCommandModuleSlot> m_lstModuleSlot = [];
    public ModuleSteps m_ModuleSteps = null!;

    /// <summary>By socket: lit for one that the next draw changes.</summary>
    public List<Label> m_lstTargetSocket = [];
    public SceneObject m_objDetail = null!;
    public SceneObject m_objHint = null!;
    public List<ZVCUIItemCostSlot> m_lstCostSlot = [];
    public ZVCUIComStateButton m_btnReroll = null!;
    public ZVCUIComStateButton m_btnConfirm = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_SHIP_COMMAND_MODULE");

    public override string GuideTempletID => "ARTICLE_SHIP_COMMANDMODULE";

    /// <summary>
    /// Uses the costs of the first module, whichever is selected. An item that both a draw and a
    /// lock cost is listed once, and without draw costs the default list is shown.
    /// </summary>
    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        ZVMShipManager.GetModuleTemplet(m_curShipData, 0) is { ModuleReqItems.Count: > 0 } row
            ? [.. row.ModuleReqItems.Concat(row.ModuleLockItems).OfType<MiscItemUnit>().Select(static item => item.ItemId).Distinct()]
            : DEFAULT_RESOURCE_LIST;

    /// <summary>
    /// Looks at the user's candidate without asking which ship it belongs to.
    /// </summary>
    public static bool IsCandidatePending => ZVCScenManager.CurrentUserData()?.m_ShipCmdModuleCandidate is { shipUid: > 0 };

    ZVMShipCmdModule? Selected => m_curShipData.ShipCommandModule.ElementAtOrDefault(m_curSelectedModuleIndex);

    List<(int ItemID, int Count)> RerollPrice =>
        [
            .. ZVMShipManager
                .GetModuleTemplet(m_curShipData, m_curSelectedModuleIndex)
                ?.ModuleReqItems.Select(static item => (item.ItemId, (int)item.Count))
                ?? [],
        ];

    public void Open(ZVMUnitData shipData, int reservedModuleIndex = None)
    {
        if (!ZVMShipManager.HasZVMShipCommandModuleTemplet(shipData))
        {
            Object.Hide();
            return;
        }

        (m_curShipData, m_curOpenModuleIndex, afterDiscard) = (shipData, None, null);
        m_imgShip.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, shipData);
        m_lbShipName.Text = ZVMUnitTempletBase.Find(shipData.m_UnitID)?.GetUnitName() ?? "";
        Select(reservedModuleIndex);
        UIOpened();
    }

    public void ShowModuleOpenFx()
    {
        m_lstModuleSlot.ElementAtOrDefault(m_curOpenModuleIndex)?.ShowOpenFx();
        m_curOpenModuleIndex = None;
    }

    public void CandidateChanged()
    {
        // The candidate decides the effect: still pending means options were drawn, gone means
        // they were kept.
        m_lstModuleSlot.ElementAtOrDefault(m_curSelectedModuleIndex)?.ShowFx(isKept: !IsCandidatePending);
        Refresh();
    }

    public void OnCandidateRemoved()
    {
        Refresh();
        // The stored step is cleared before it runs, so it cannot run twice and may itself store
        // another.
        var next = afterDiscard;
        afterDiscard = null;
        next?.Invoke();
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (unitData is not null && uid == m_curShipData.m_UnitUID)
        {
            m_curShipData = unitData;
            Refresh();
        }
    }

    public override void RefreshPrices() => Refresh();

    public override void OnBackButton()
    {
        // Back works in two stages: first from the selected module to none, then out of the
        // screen.
        if (m_curSelectedModuleIndex == None)
        {
            base.OnBackButton();
        }
        else
        {
            Leave(() => Select(None));
        }
    }

    public override bool OnHomeButton()
    {
        if (IsCandidatePending && m_curSelectedModuleIndex != None)
        {
            // The scene change has to wait for the discard, so it becomes the stored step and the
            // method returns false.
            Leave(static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true));
            return false;
        }

        return true;
    }

    protected override void InitUI()
    {
        // Opening goes straight to its handler, but selecting passes through Leave, so a pending
        // draw is dropped before the index changes.
        m_lstModuleSlot.ForEach(module => module.Init(OnClickOpen, index => Leave(() => Select(index))));
        ZVCUtil.SetBindFunction(m_btnReroll, OnClickReroll);
        ZVCUtil.SetBindFunction(
            m_btnConfirm,
            () => ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ(m_curShipData.m_UnitUID, m_curSelectedModuleIndex)
        );
    }

    void Select(int moduleIndex)
    {
        // Fetched before the index is overwritten, because this slot still has to play its closing
        // motion.
        var left = m_lstModuleSlot.ElementAtOrDefault(m_curSelectedModuleIndex);
        m_curSelectedModuleIndex = moduleIndex;
        Refresh();
        left?.m_Ani?.Play("02_TO_01");
        m_lstModuleSlot.ElementAtOrDefault(moduleIndex)?.m_Ani?.Play("01_TO_02");
    }

    void Refresh()
    {
        foreach (var (index, module) in m_lstModuleSlot.Index())
        {
            module.SetData(m_curShipData, index, m_curSelectedModuleIndex);
        }

        foreach (var (index, mark) in m_lstTargetSocket.Index())
        {
            mark.Color = Selected?.slots.ElementAtOrDefault(index) is { isLock: false } ? Palette.Info : Palette.Line;
        }

        m_ModuleSteps.SetData(m_curShipData.ShipCommandModule.Count);
        m_objDetail.SetActive(Selected is not null);
        m_objHint.SetActive(Selected is null);
        Bill.Show(m_lstCostSlot, RerollPrice);
        // Null fails the pattern too, so the button is locked without a selected module as well as
        // without a free socket.
        m_btnReroll.SetLock(Selected is not { HasFreeSocket: true });
        m_btnConfirm.SetLock(!IsCandidatePending);
    }

    /// <summary>
    /// With nothing pending, the step runs at once. Otherwise it is stored only when the player
    /// agrees, and it runs from OnCandidateRemoved; a player who declines stays where they are.
    /// </summary>
    internal void Leave(Action go)
    {
        if (!IsCandidatePending)
        {
            go();
            return;
        }

        Prompts.AskForGood(
            "SI_DP_SHIP_COMMANDMODULE_EXIT_CONFIRM",
            () =>
            {
                afterDiscard = go;
                ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ();
            }
        );
    }

    /// <summary>Whether the ship is away. If so, tells the player.</summary>
    bool IsShipAway()
    {
        // Any code other than NEC_OK counts as a refusal, and the code itself is what the player
        // is shown.
        var refusal = ZVMShipManager.CanModuleOptionChange(m_curShipData);
        if (refusal != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }

        return refusal != ZVM_ERROR_CODE.NEC_OK;
    }

    void OnClickOpen(int moduleIndex)
    {
        // A ship with two modules passes for indices 0 and 1, and is refused for 2.
        if (moduleIndex >= m_curShipData.ShipCommandModule.Count)
        {
            Prompts.Say("SI_PF_SHIP_COMMAND_MODULE_SLOT_NOT_OPEN");
        }
        else if (!IsShipAway())
        {
            // Set before the request goes out, so that the reply finds the slot to play its effect
            // on.
            m_curOpenModuleIndex = moduleIndex;
            ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ(m_curShipData.m_UnitUID, moduleIndex);
        }
    }

    void OnClickReroll()
    {
        if (Selected is not { HasFreeSocket: true })
        {
            Prompts.Say("SI_PF_SHIP_COMMAND_MODULE_SLOT_ALL_LOCK");
        }
        else if (!Bill.CanPay(RerollPrice))
        {
            // Cost is checked before the ship's state, so a player who is short of items is
            // offered those first.
            Bill.OfferMissing(RerollPrice);
        }
        else if (!IsShipAway())
        {
            ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ(m_curShipData.m_UnitUID, m_curSelectedModuleIndex);
        }
    }
}
