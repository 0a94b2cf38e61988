namespace Veltrane.Client;

/// <summary>The illustrations of a list of units, to be swiped through. Only the one in front is loaded.</summary>
public sealed class UnitCarousel : Component
{
    /// <summary>Illustrations that may stay behind for their next showing, at some 7 MB each.</summary>
    const int MostLeftBehind = 10;

    int leftBehind;
    List<ZVMUnitData> m_UnitSortList = [];
    bool m_bFollowsArmy = true;
    Action<ZVMUnitData>? onTurned;

    public ZVCUIComDragSelectablePanel m_DragCharacterView = null!;
    public PointerTriggers m_evtPanel = null!;
    public ZVCUICharacterView m_pfbPage = null!;

    public ZVCUICharacterView? CurrentView => m_DragCharacterView.GetCurrentItem()?.GetComponent<ZVCUICharacterView>();

    /// <param name="turned">Hears of every unit that comes to the front.</param>
    public void Init(Action<ZVMUnitData> turned)
    {
        onTurned = turned;
        m_DragCharacterView.Init(bBannerRotation: true, bUseHotkey: true);
        m_DragCharacterView.dOnGetObject = () => m_pfbPage.Object.Copy();
        m_DragCharacterView.dOnReturnObject = static page => page.Destroy();
        m_DragCharacterView.dOnIndexChangeListener = OnIndexChanged;
        ZVCUtil.SetEventTriggerDelegate(m_evtPanel, OnEventPanelClick);
    }

    /// <param name="followsArmy">False for records that stay as they are given, whatever the army holds under the same uid.</param>
    public void SetUnits(List<ZVMUnitData> units, long frontUID, bool followsArmy = true)
    {
        (m_UnitSortList, m_bFollowsArmy) = (units, followsArmy);
        m_DragCharacterView.TotalCount = units.Count;
        m_DragCharacterView.SetIndex(Math.Max(0, IndexOf(frontUID)));
    }

    /// <summary>Takes a unit's new record. Its picture is only loaded anew when the look has changed.</summary>
    public void Replace(ZVMUnitData unit)
    {
        if (IndexOf(unit.m_UnitUID) is >= 0 and var index)
        {
            m_UnitSortList[index] = unit;
            if (index == m_DragCharacterView.CurrentIndex)
            {
                Draw(unit);
            }
        }
    }

    /// <summary>Drops the units that have left the army.</summary>
    public void Prune(long frontUID)
    {
        var army = ZVCScenManager.CurrentUserData()?.m_ArmyData;
        if (m_UnitSortList.RemoveAll(unit => army?.GetUnitOrTrophyFromUID(unit.m_UnitUID) is null) > 0)
        {
            SetUnits(m_UnitSortList, frontUID);
        }
    }

    public void BannerCleanUp()
    {
        Object.GetComponentsBelow<ZVCUICharacterView>(withInactive: true).ForEach(static view => view.CloseImmediatelyIllust());
        if (leftBehind > MostLeftBehind)
        {
            leftBehind = 0;
            ZVCScenManager.GetScenManager()?.m_ZVCMemoryCleaner?.UnloadObjectPool();
        }
    }

    int IndexOf(long uid) => m_UnitSortList.FindIndex(unit => unit.m_UnitUID == uid);

    void OnIndexChanged(int index)
    {
        foreach (var view in Object.GetComponentsBelow<ZVCUICharacterView>(withInactive: true))
        {
            view.Object.SetActive(view == CurrentView);
        }

        if (index < m_UnitSortList.Count)
        {
            // The list may be older than the unit's last change.
            var listed = m_UnitSortList[index];
            var army = m_bFollowsArmy ? ZVCScenManager.CurrentUserData()?.m_ArmyData : null;
            var unit = army?.GetUnitOrTrophyFromUID(listed.m_UnitUID) ?? listed;
            Draw(unit);
            onTurned?.Invoke(unit);
        }
    }

    void Draw(ZVMUnitData unit)
    {
        if (CurrentView is { } view && (!view.HasCharacterIllust() || view.GetCurrentUnitData() != unit || view.IsDiffrentCharacter(unit)))
        {
            view.CloseImmediatelyIllust();
            view.SetCharacterIllust(unit);
            leftBehind++;
        }
    }

    void OnEventPanelClick()
    {
        if (MathF.Abs(m_DragCharacterView.GetDragOffset()) < 1e-5f)
        {
            CurrentView?.TouchIllust();
        }
    }
}
