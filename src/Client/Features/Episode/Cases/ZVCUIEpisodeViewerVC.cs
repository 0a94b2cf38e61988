/*
 * Lists the acts of an episode as cards in a looping list, and opens the stages of the one that is
 * chosen. Open filters the acts, fills the list and then either goes straight on to the act set by
 * SetActID or offers the tutorial. InitUI ties the cells to the list of acts once, and coming back
 * to the screen refreshes them.
 */
namespace Veltrane.Client;

/// <summary>The personal cases: a card for each person who has a story.</summary>
[ScreenLayout(Bundle, "ZVM_EPISODE_VC_Panel", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIEpisodeViewerVC : SingleScreen<ZVCUIEpisodeViewerVC>
{
    public const string Bundle = "AB_UI_ZVM_UI_VELTRANE_CASE";

    /// <summary>Whose stages the next opening shows; 0 for nobody's.</summary>
    static int m_ActID;

    List<ZVMActTemplet> acts = [];

    public LoopingList m_List = null!;
    public ZVCUIEpisodeActSlotVC m_pfbSlot = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_VC");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVMEpisodeMgr.GetEPTabLstID(EPISODE_CATEGORY.EC_VELTRANECASE);

    /// <summary>
    /// Call it before Open, which uses the ID up.
    /// </summary>
    public static void SetActID(int actID) => m_ActID = actID;

    /// <param name="boughtDungeonID">The stage that has just been bought shows it.</param>
    public static void UpdateVCN_UI(int boughtDungeonID = -1)
    {
        ZVCUIVeltraneCaseNormal.OpenedInstance?.UpdateLeftslot();
        ZVCUIVeltraneCaseNormal.OpenedInstance?.UpdateRightSlots(bSlotAni: false, boughtDungeonID);
    }

    public void Open(ZVMEpisodeTemplet episode)
    {
        // Must be replaced before the list prepares its cells, because they read their act from it
        // by index.
        acts = [.. episode.GetActTemplets(EPISODE_DIFFICULTY.NORMAL).Values.Where(IsListed)];
        UIOpened();
        m_List.TotalCount = acts.Count;
        m_List.PrepareCells();
        m_List.JumpTo(0);

        (var reopened, m_ActID) = (episode.GetActTemplet(m_ActID, EPISODE_DIFFICULTY.NORMAL), 0);
        // The ID was read and reset to 0 in one step, so the act reopens this once and the next
        // opening starts at the list.
        if (reopened is null)
        {
            ZVCTutorialManager.TutorialRequired(TutorialPoint.VeltraneCase);
        }
        else
        {
            OnSelectedActSlot(reopened);
        }
    }

    /// <summary>
    /// Fills the visible cards again without changing which acts are listed; for a new choice of
    /// acts, call Open.
    /// </summary>
    public void UpdateUI() => m_List.Refresh(force: true);

    public override void UnHide()
    {
        base.UnHide();
        UpdateUI();
    }

    public override void OnBackButton() => Operations.GoTo(ZVM_SCEN_ID.NSI_OPERATION);

    /// <summary>
    /// Finds the card of a unit among the listed acts, or null if it has none there.
    /// </summary>
    public SceneObject? GetSlotByUnitID(int unitID)
    {
        var index = acts.FindIndex(act => ZVCUIEpisodeActSlotVC.UnitOf(act)?.m_UnitID == unitID);
        if (index < 0)
        {
            return null;
        }

        // The list shows cells for a part of its entries, so it scrolls to the entry before its
        // cell is asked for.
        m_List.JumpTo(index);
        return m_List.CellAt(index);
    }

    protected override void InitUI()
    {
        // The callback reads the field when a cell is filled, so it sees the new list after each
        // Open.
        _ = new CellPool<ZVCUIEpisodeActSlotVC>(m_List, m_pfbSlot, (card, index) => card.SetData(acts[index], OnSelectedActSlot));
        ZVCUtil.SetScrollHotKey(m_List, this);
    }

    /// <summary>
    /// An act is listed if its stages are all enabled by tag, its first stage passes the slot's own
    /// test and its unit exists and is enabled for the collection. The last test spares the cards
    /// an act without a unit.
    /// </summary>
    static bool IsListed(ZVMActTemplet act) =>
        act.Stages.All(static stage => stage.EnableByTag)
        && ZVCUIEPActDungeonSlot.IsListed(act.FirstStage!)
        && ZVCUIEpisodeActSlotVC.UnitOf(act) is { CollectionEnableByTag: true };

    static void OnSelectedActSlot(ZVMActTemplet act)
    {
        // Clears the key behind the red dot as soon as the case is looked at; the card drops the
        // dot at its next refresh.
        ZVCContentManager.RemoveUnlockedVeltraneCaseKey(act.m_ActID);
        ZVCUIVeltraneCaseNormal.Instance?.Open(act);
    }
}
