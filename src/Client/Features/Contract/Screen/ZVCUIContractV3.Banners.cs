/*
 * Keeps the tabs in step with the contracts that are open, and shows the chosen one. GetListed
 * picks the contracts and BuildFoldableList makes tabs of them; a choice by tab, by string id or
 * after a refresh ends in the private SelectRecruitBanner, which records it and then updates
 * texts, tries, banner and package. RefreshBanner rebuilds the tabs when the listed contracts have
 * changed. The choice is shared through m_Selected with the code that offers the tries.
 */
namespace Veltrane.Client;

// The list of contracts, and the banner of the chosen one.
public sealed partial class ZVCUIContractV3
{
    const string m_ShopPackageActiveTag = "CLASSIFIED_CONTRACT_BUY_BUTTON";

    /// <summary>
    /// Banners by contract key, kept so that a second visit merely switches them on. One that
    /// failed to load is stored as null and is not tried again.
    /// </summary>
    readonly Dictionary<int, (ZVCUIContractBanner? Banner, ZVCAssetInstanceData? Instance)> m_dicSubUI = [];
    List<ContractTempletBase> m_lstListed = [];
    ContractTempletBase? m_Selected;

    /// <summary>The contract that the player looks at, or has looked at until it ended.</summary>
    public string ChosenID { get; private set; } = "";

    public ZVCUIComFoldableList m_flTabs = null!;
    public SceneObject m_trBannerParent = null!;
    public Label m_lbSubTitle = null!;
    public Label m_lbContractInfo = null!;
    public SceneObject m_objRemainTime = null!;
    public Label m_lbRemainTime = null!;
    public ZVCUIComShopItem? m_ShopItem;

    /// <summary>A contract that is not open leads to the first banner.</summary>
    public void SelectRecruitBanner(string contractStrID) =>
        SelectRecruitBanner(m_lstListed.Find(contract => contract.ContractStrID == contractStrID) ?? FirstBanner());

    static bool IsListed(ContractTempletBase contract)
    {
        if (!ZVCSynchronizedTime.IsEventTime(contract.EventIntervalTemplet) || !Counters.CheckOpenCond(contract))
        {
            return false;
        }

        // Looked up after the time and the conditions, so a missing category is logged just for
        // contracts that would otherwise be listed.
        var category = ZVCContractCategoryTemplet.Find(contract.Category);
        if (category is null)
        {
            Log.Error($"ContractCategoryTemplet is null - id : {contract.Category}");
        }

        // False for a missing category too, which is why BuildFoldableList may take the category
        // of a listed contract as not null.
        return category is { m_Type: not ZVCContractCategoryTemplet.TabType.Hidden };
    }

    static List<ContractTempletBase> GetListed() => [.. ZVMTempletContainer<ContractTempletBase>.Values.Where(IsListed)];

    /// <summary>
    /// Once the reset time has passed, the counters are out of date and the templet decides: a
    /// contract that grants free tries and is in its free days has some again. Until then the
    /// remaining count decides.
    /// </summary>
    static bool HasFreeTry(ContractTempletBase contract) =>
        ZVCSynchronizedTime.IsFinished(Counters.GetNextResetTime(contract.Key))
            ? contract is ContractTempletV2 { m_FreeTryCnt: > 0, IsInFreeDays: true }
            : Counters.GetRemainFreeChangeCnt(contract.Key) > 0 && Counters.CheckOpenCond(contract);

    /// <summary>
    /// An empty key hides the label, and callers use that to drop a line that does not apply.
    /// </summary>
    static void ShowText(Label label, string key, params object?[] arguments)
    {
        label.Object.SetActive(key.Length > 0);
        label.Text = key.Length > 0 ? ZVCStringTable.GetString(key, arguments) : "";
    }

    /// <summary>
    /// Tuples compare part by part: priority 5 with key 10 beats priority 3 with key 99, and at
    /// equal priority the higher key wins. An empty list gives null.
    /// </summary>
    ContractTempletBase? FirstBanner() => m_lstListed.MaxBy(static contract => (contract.Priority, contract.Key));

    void BuildFoldableList()
    {
        m_lstListed = GetListed();
        // Contracts share categories, so Distinct leaves one major entry for each; the contracts
        // hang below it by the same category key.
        var categories = m_lstListed.Select(static contract => ZVCContractCategoryTemplet.Find(contract.Category)!).Distinct();
        m_flTabs.BuildList(
            [
                .. categories.Select(static category => new ZVCUIComFoldableList.Element(
                    category.Key,
                    category.IDX,
                    category.IDX,
                    isMajor: true
                )),
                .. m_lstListed.Select(static contract => new ZVCUIComFoldableList.Element(
                    contract.Category,
                    contract.Key,
                    contract.Order,
                    isMajor: false
                )),
            ],
            (_, id) => SelectRecruitBanner(ContractTempletBase.FindBase(id))
        );
    }

    void SelectRecruitBanner(ContractTempletBase? contract)
    {
        // Null comes from FirstBanner when nothing is listed. The screen then keeps its last
        // choice, m_Selected included.
        if (contract is null)
        {
            return;
        }

        (m_Selected, ChosenID) = (contract, contract.ContractStrID);
        m_flTabs.SelectMinorSlot(contract.Category, contract.Key);
        (m_flTabs.GetMajorSlot(contract.Category) as ZVCUIContractListSlot)?.SetImage(contract.ImageName);
        ShowText(m_lbSubTitle, contract.ContractBannerNameID, contract.PickUps.FirstOrDefault()?.GetUnitName() ?? "");
        ShowText(m_lbContractInfo, contract.ContractBannerDescID);
        // This call, UpdateChildUI and UpdateShopPackageItem read m_Selected instead of the
        // parameter, so the choice must be recorded before them.
        UpdateRemainTime();
        UpdateChildUI();
        ShowBanner(contract);
        UpdateShopPackageItem();
        UpdateUpsideMenu();
    }

    void ShowBanner(ContractTempletBase contract)
    {
        if (!m_dicSubUI.ContainsKey(contract.Key))
        {
            var instance = ZVCAssetResourceManager.OpenInstance<Layout>(
                contract.MainBannerName,
                contract.MainBannerName,
                false,
                m_trBannerParent
            );
            var banner = instance?.m_Instant?.GetComponent<ZVCUIContractBanner>();
            if (banner is null)
            {
                Log.Warn($"prefab is null - {contract.MainBannerName}/{contract.MainBannerName}");
            }

            // The loop below finds the banner to show by this id, so it has to be set first.
            banner?.ContractID = contract.Key;
            banner?.SetActiveEventTag(false);
            banner?.SetEnableAnimator(true);
            banner?.Object.FillParent();
            m_dicSubUI[contract.Key] = (banner, instance);
        }

        // Walks all banners made so far, so that the one shown before goes off as this one comes
        // on.
        foreach (var (banner, _) in m_dicSubUI.Values)
        {
            banner?.Object.SetActive(banner.ContractID == contract.Key);
        }
    }

    /// <summary>Contracts come and go with what the player does, and with the calendar.</summary>
    void RefreshBanner()
    {
        // Compares contents and order. When both are the same, the tabs, the choice and an open
        // question are left alone.
        if (m_lstListed.SequenceEqual(GetListed()))
        {
            return;
        }

        BuildFoldableList();
        // The tabs have just been built anew, so a choice that is still listed must be selected in
        // them again.
        if (m_Selected is not null && m_lstListed.Contains(m_Selected))
        {
            SelectRecruitBanner(m_Selected);
        }
        else
        {
            // An open question may concern the contract that has ended, so it is closed before
            // another one is chosen.
            ZVCPopupResourceConfirmBox.CheckInstanceAndClose();
            // SelectRecruitBanner overwrites ChosenID, so the old id is put back afterwards. The
            // first banner is then on show while ChosenID still names the ended contract, until
            // the next selection.
            var ended = ChosenID;
            SelectRecruitBanner(FirstBanner());
            ChosenID = ended;
        }
    }

    void UpdateRemainTime()
    {
        // Without PickUp the end is DateTime.MaxValue, which leaves more days than the limit below
        // and so hides the label.
        var end = m_Selected is { PickUp: true } ? m_Selected.GetDateEndUtc() : DateTime.MaxValue;
        m_objRemainTime.SetActive(ZVCSynchronizedTime.GetTimeLeft(end).TotalDays <= ZVCSynchronizedTime.UNLIMITD_REMAIN_DAYS);
        if (m_objRemainTime.ActiveSelf)
        {
            m_lbRemainTime.Text = ZVCSynchronizedTime.IsFinished(end)
                ? ZVCUtilString.GET_STRING_CONTRACT_END_RECRUIT_TIME
                : ZVCUtilString.GetRemainTimeStringEx(end);
        }
    }

    void UpdateTabRedDot()
    {
        // A category's dot is lit as soon as one of its contracts has a free try. A slot that is
        // not found is skipped.
        foreach (var category in m_lstListed.GroupBy(static contract => contract.Category))
        {
            (m_flTabs.GetMajorSlot(category.Key) as ZVCUIContractListSlot)?.SetActiveRedDot(category.Any(HasFreeTry));
            foreach (var contract in category)
            {
                (m_flTabs.GetMinorSlot(category.Key, contract.Key) as ZVCUIContractListSlot)?.SetActiveRedDot(HasFreeTry(contract));
            }
        }
    }

    /// <summary>The package's panel fills itself when it is shown, so it is switched off and on.</summary>
    void UpdateShopPackageItem()
    {
        m_ShopItem?.Object.Hide();
        m_ShopItem?.Object.SetActive(
            m_Selected is ContractTempletV2 { IsClassified: true } && ZVMOpenTagManager.IsOpened(m_ShopPackageActiveTag)
        );
    }
}
