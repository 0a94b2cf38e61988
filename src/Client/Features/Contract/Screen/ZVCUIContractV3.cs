/*
 * Runs the recruitment screen around m_Selected, the contract whose banner is on show. Open shows
 * the screen, builds the foldable list, selects a banner and only then registers the screen as
 * opened. The buttons bound in InitUI read m_Selected at the moment of the click, so they follow
 * the selection without being bound again. Redraws are layered: OnContractCompleteAck renews the
 * banner, child UI and red dots, ResetContractUI adds the upside menu, and RefreshPrices adds the
 * shop package.
 */
namespace Veltrane.Client;

/// <summary>The contracts that are open, the chosen one's banner, and the ways to try it.</summary>
[ScreenLayout(ASSET_BUNDLE_NAME, "ZVM_UI_CONTRACT_V2", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIContractV3 : SingleScreen<ZVCUIContractV3>
{
    public const string ASSET_BUNDLE_NAME = "AB_UI_ZVM_UI_CONTRACT_V2";

    /// <summary>
    /// Fallback for the upside menu when the selected contract yields neither rewards nor prices to
    /// show.
    /// </summary>
    static readonly int[] PlainResources =
    [
        ZVMMain.IMI_ITEM_MISC_CONTRACT_DOC_1,
        ZVMMain.IMI_ITEM_MISC_CONTRACT_DOC_CLASSIFIED,
        ZVMMain.IMI_QUARTZ,
    ];

    /// <summary>
    /// Keeps OnFrame from rewriting the remaining time on each frame.
    /// </summary>
    readonly FrameTimer everySecond = new();

    public ZVCUIComStateButton m_btnContractPool = null!;
    public ZVCUIComStateButton m_btnShopShortcut = null!;
    public ZVCUIComStateButton m_btnSelectContract = null!;
    public ZVCUIComStateButton m_btnConfirmation = null!;
    public ZVCUIComStateButton m_btnConfirmationInfo = null!;
    public ZVCUIComStateButton m_csbtnToolTip = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_CONTRACT;
    public override string GuideTempletID => "ARTICLE_SYSTEM_CONTRACT";
    /// <summary>
    /// Built anew on each read, so the menu follows m_Selected, but a changed selection shows only
    /// once the menu is asked to update.
    /// </summary>
    public override IReadOnlyList<int> UpsideMenuShowResourceList => BuildUpsideMenuResources();

    /// <summary>
    /// Looked up on each use and not stored, because Current hands out an empty stand-by manager
    /// while there is no scene manager.
    /// </summary>
    static ZVCContractDataMgr Counters => ZVCContractDataMgr.Current;

    public void Open(string reservedOpenID = "")
    {
        Object.Show();
        BuildFoldableList();
        SelectRecruitBanner(reservedOpenID);
        UpdateTabRedDot();
        UIOpened();
        // Comes last, when a banner is already selected and the screen counts as opened.
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Contract);
    }

    public void ResetContractUI()
    {
        OnContractCompleteAck();
        UpdateUpsideMenu();
    }

    public void OnContractCompleteAck()
    {
        RefreshBanner();
        UpdateChildUI();
        UpdateTabRedDot();
    }

    public override void OnBackButton()
    {
        base.OnBackButton();
        // Leaving the screen also leaves its scene, so the player lands in the home scene.
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
    }

    public override void RefreshPrices()
    {
        ResetContractUI();
        UpdateShopPackageItem();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnContractPool, OnClickPool);
        ZVCUtil.SetBindFunction(
            m_btnShopShortcut,
            static () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, "TAB_EXCHANGE_TASK_PLANET")
        );
        ZVCUtil.SetBindFunction(m_btnSelectContract, OnClickSelectContract);
        // The cast gives null for a selectable contract or an empty selection, and the popup is
        // then opened with null.
        ZVCUtil.SetBindFunction(m_btnConfirmation, () => ZVCPopupContractConfirmation.Instance?.Open(m_Selected as ContractTempletV2));
        ZVCUtil.SetBindFunction(
            m_csbtnToolTip,
            static () =>
                ZVCPopupOKCancel.OpenOKBox(
                    ZVCUtilString.GET_STRING_CONTRACT_CLOSE_TOOLTIP_TITLE,
                    ZVCUtilString.GET_STRING_CONTRACT_CLOSE_TOOLTIP_DESC
                )
        );
        // Listens to the press itself and not to a click, since the tooltip is placed at the press
        // position.
        m_btnConfirmationInfo.PointerDown.Add(static press =>
            ZVCUITooltip.Instance?.Open(
                ZVCUtilString.GET_STRING_CONTRACT_CONFIRM_TOOLTIP_TITLE,
                ZVCUtilString.GET_STRING_CONTRACT_CONFIRM_TOOLTIP_DESC,
                press.Position
            )
        );
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            UpdateRemainTime();
        }
    }

    protected override void OnDestroyed()
    {
        // The sub UIs were loaded as asset instances, which are handed back to the resource
        // manager here along with the screen.
        foreach (var (_, instance) in m_dicSubUI.Values)
        {
            ZVCAssetResourceManager.CloseInstance(instance);
        }
    }

    /// <summary>
    /// Lists rewards first, then prices. With a reward of item 7 and prices 0, 3 and 5 the result
    /// is 7, 5, 3.
    /// </summary>
    List<int> BuildUpsideMenuResources()
    {
        // Stays null unless a ContractTempletV2 is selected, and the spread below then adds
        // nothing.
        var earned = (m_Selected as ContractTempletV2)?.m_ResultRewards.Where(static extra =>
            extra is { RewardType: ZVM_REWARD_TYPE.RT_MISC, Count: > 0 }
        );
        // Except drops the two unwanted ids and any duplicates. False sorts before true, so the
        // package medal goes to the end and the other ids run from high to low.
        var prices = (m_Selected?.GetPriceItemIDSet() ?? [])
            .Except([0, ZVMMain.IMI_SPECIAL_CONTRACT_POINT])
            .OrderBy(static id => id == ZVMMain.IMI_PACKAGE_MEDAL)
            .ThenByDescending(static id => id);
        List<int> shown = [.. earned?.Select(static extra => extra.ItemID) ?? [], .. prices];
        // The fallback is copied into a new list, so a caller that alters the result can't alter
        // the shared array.
        return shown.Count > 0 ? shown : [.. PlainResources];
    }

    void OnClickPool()
    {
        if (m_Selected is not ContractTempletV2 contract)
        {
            return;
        }

        // The screen can stay open past the contract's end, so the time is checked at the click.
        // After the end the player is told the end date and no rates are opened.
        if (contract.IsAvailableTime(ZVCSynchronizedTime.ServiceTime))
        {
            ZVCUIContractPopupRateV2.Instance?.Open(contract);
        }
        else
        {
            var end = ZVCUtilString.GetDateString(contract.GetDateEnd());
            Prompts.TellText(ZVCStringTable.GetString("SI_DP_CONTRACT_POPUP_RATE_EVENT_TIME_OVER_01", end));
        }
    }

    void OnClickSelectContract()
    {
        if (m_Selected is not SelectableContractTemplet contract)
        {
            return;
        }

        // Above zero a pool has already been drawn for this contract, and the held state is shown
        // again. Zero, which also comes back when the held state belongs to another contract,
        // leads to a question first, because agreeing sends the request that changes the pool.
        if (Counters.GetSelectableContractChangeCnt(contract.Key) > 0)
        {
            ZVCUIContractSelection.Instance?.Open(Counters.GetSelectableContractState());
        }
        else
        {
            Prompts.AskText(
                ZVCStringTable.GetString("SI_DP_SELECTABLE_CONTRACT_DESC", contract.GetContractName(), contract.m_UnitPoolChangeCount),
                () => ZVCPacketSender.Send_ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ(contract.Key)
            );
        }
    }
}
