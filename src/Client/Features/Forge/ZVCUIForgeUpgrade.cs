/*
 * Lists the enabled recipes, sorted and filtered, and keeps the selection that the right side
 * draws. The sort system works on pieces, so a recipe enters it as a made-up piece of its result
 * kind, and RecipeOf leads back from that piece to the recipe. RefreshUI rebuilds the sorted list
 * and passes on to ShowList, which fills the rows and calls SetRightSide. Selecting a row goes
 * straight to ShowList, because it changes neither filter nor order.
 */
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

/// <summary>The recipes that turn a finished piece into a better one.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_UPGRADE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIForgeUpgrade : SingleScreen<ZVCUIForgeUpgrade>
{
    ZVCEquipSortSystem? m_ssActive;
    HashSet<eFilterOption> m_LatestFilterOptionSet = [];
    ZVMItemEquipUpgradeTemplet? m_LatestSelectedTemplet;

    public ZVCUIForgeUpgradeSlot m_pfbUpgradeSlot = null!;
    public LoopingList m_loop = null!;
    public ZVCUIComStateButton m_btnFilter = null!;
    public SceneObject m_objFilterSelected = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_FACTORY_UPGRADE_TITLE;

    public override string GuideTempletID => "ARTICLE_EQUIP_UPGRADE";

    static IEnumerable<ZVMItemEquipUpgradeTemplet> Recipes =>
        ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Values.Where(static recipe => recipe.EnableByTag);

    /// <summary>One result for each recipe.</summary>
    List<ZVMEquipItemData> Results => m_ssActive?.SortedEquipList ?? [];

    public void Open()
    {
        (m_LatestFilterOptionSet, m_LatestSelectedTemplet, coreUID) = ([], null, 0);
        // Must precede RefreshUI, which returns without drawing while the object is inactive.
        Object.Show();
        RefreshUI();
        m_loop.JumpTo(0);
        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.FactoryUpgrade);
    }

    public override void UnHide()
    {
        base.UnHide();
        RefreshUI();
    }

    public override void RefreshPrices() => RefreshUI();

    public override void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem) => RefreshUI();

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIForgeUpgradeSlot>(m_loop, m_pfbUpgradeSlot, ProvideData);
        ZVCUtil.SetScrollHotKey(m_loop, this);
        ZVCUtil.SetBindFunction(m_btnFilter, OnClickFilterBtn);
        ZVCUtil.SetBindFunction(m_btnUpgrade, OnClickUpgrade);
        m_lstStatSlot.ForEach(static row => row.InitUI());
    }

    /// <summary>
    /// The results are made from Recipes, so a match is expected and First would throw without one.
    /// It takes the first match, which relies on a result kind belonging to a single recipe.
    /// </summary>
    static ZVMItemEquipUpgradeTemplet RecipeOf(ZVMEquipItemData result) =>
        Recipes.First(recipe => recipe.UpgradeEquipTemplet?.Key == result.m_ItemEquipID);

    static ZVC_EQUIP_UPGRADE_STATE StateOf(ZVMItemEquipUpgradeTemplet recipe) => ZVMItemManager.GetSetUpgradeSlotState(recipe, out _);

    static int CompByState(ZVMEquipItemData left, ZVMEquipItemData right)
    {
        var (first, second) = (RecipeOf(left), RecipeOf(right));
        // The tuples compare by state, and by IDX on a tie: in the same state, IDX 3 ranks below
        // IDX 7. This keeps the order of equally ready recipes stable between refreshes.
        return (StateOf(first), first.IDX).CompareTo((StateOf(second), second.IDX));
    }

    static Dictionary<eSortCategory, (string, ZVCDataComparerer<ZVMEquipItemData>.CompareFunc)> ByReadiness(
        ZVCDataComparerer<ZVMEquipItemData>.CompareFunc compare
    ) => new() { [eSortCategory.Custom1] = ("SI_PF_FILTER_EQUIP_UPGRADE", compare) };

    void RefreshUI()
    {
        // Equipment and price changes may arrive while the screen is hidden or the upgrade plays.
        // They can be dropped, since UnHide and ShowResultPopup refresh again.
        if (!Object.IsActive || bIsPlayingAni)
        {
            return;
        }

        var options = new EquipListOptions
        {
            lstSortOption = EQUIP_UPGRADE_SORT_LIST,
            lstCustomSortFunc = ByReadiness(CompByState),
            setFilterOption = m_LatestFilterOptionSet,
        };
        // An enabled recipe must have an UpgradeEquipTemplet, as its Key is read here without a
        // check.
        m_ssActive = new(
            ZVCScenManager.CurrentUserData(),
            options,
            Recipes.Select(static one => MakeTempEquipData(one.UpgradeEquipTemplet!.Key))
        );
        ShowList();
    }

    void ShowList()
    {
        m_objFilterSelected.SetActive(m_LatestFilterOptionSet.Count > 0);
        // The count is set before the refresh, so that ProvideData is asked for indices that exist
        // in Results.
        m_loop.TotalCount = Results.Count;
        m_loop.Refresh(force: true);
        SetRightSide();
    }

    void ProvideData(ZVCUIForgeUpgradeSlot cell, int index)
    {
        var recipe = RecipeOf(Results[index]);
        cell.SetData(recipe, StateOf(recipe), () => OnClickUpgradeSlot(recipe));
        cell.SetSelected(recipe == m_LatestSelectedTemplet);
    }

    /// <summary>
    /// The picked core belongs to the former recipe, so it is cleared along with the change.
    /// </summary>
    void OnClickUpgradeSlot(ZVMItemEquipUpgradeTemplet? recipe)
    {
        (m_LatestSelectedTemplet, coreUID) = (recipe, 0);
        ShowList();
    }

    void OnClickFilterBtn() => ZVCPopupFilterEquip.Instance?.Open(m_hsEquipUpgradeFilterSet, m_ssActive!, OnSelectFilter, false);

    void OnSelectFilter(ZVCEquipSortSystem sortSystem)
    {
        // The selected recipe may not pass the new filter, so selection and core are dropped
        // before the list is rebuilt and scrolled to its top.
        m_LatestFilterOptionSet = sortSystem.FilterSet ?? [];
        (m_LatestSelectedTemplet, coreUID) = (null, 0);
        RefreshUI();
        m_loop.JumpTo(0);
    }
}
