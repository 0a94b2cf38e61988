/*
 * Draws one dive as a cell and reports clicks on it. The screen hands over its click handler
 * through Init, and calls SetUI whenever the cell is given a dive. SetUI sets the marks anew from
 * the user's data and drops the selection, so the caller marks the selected cell afterwards.
 * IsUnlocked and IsUnderWay are rules that the screen uses too, which keeps cells and squad choice
 * in agreement.
 */
namespace Veltrane.Client;

/// <summary>A dive in the list, with the way that leads down from the one above.</summary>
public sealed class ZVCUIDiveReadySlot : Component
{
    const float OpenWay = 1;
    /// <summary>
    /// Opacity of the line to a dive that is still locked: faint, but visible.
    /// </summary>
    const float ClosedWay = 0.3f;

    OnSelectedDiveReadySlot? m_OnSelectedDiveReadySlot;
    ZVMDiveTemplet? m_ZVMDiveTemplet;
    int m_Index = -1;

    public ZVCUIComStateButton m_ZVM_UI_DIVE_SLOT = null!;
    public Label m_ZVM_UI_DIVE_SLOT_TITLE_TEXT = null!;
    public Label m_ZVM_UI_DIVE_SLOT_SUBTITLE_TEXT = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_NEW_TEXT = null!;
    public Image m_ZVM_UI_DIVE_SLOT_LINE_PREV = null!;
    public Image m_ZVM_UI_DIVE_SLOT_LINE_NEXT = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_LOCKED = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_SELECTED = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_CLEARED = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_HURDLE = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_SCAVENGER = null!;
    public SceneObject m_ZVM_UI_DIVE_SLOT_DIVE_ING = null!;
    public Animator m_ZVM_UI_DIVE_SLOT_SHOW_FX = null!;

    public delegate void OnSelectedDiveReadySlot(ZVCUIDiveReadySlot slot);

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init(OnSelectedDiveReadySlot onSelected)
    {
        m_OnSelectedDiveReadySlot = onSelected;
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_SLOT, () => m_OnSelectedDiveReadySlot?.Invoke(this));
    }

    /// <param name="cityID">Of an event dive; -1 for others.</param>
    public void SetUI(int index, ZVMDiveTemplet? dive, int cityID)
    {
        // Without a dive the cell keeps its former index, dive and looks.
        if (dive is null)
        {
            return;
        }

        (m_Index, m_ZVMDiveTemplet) = (index, dive);
        m_ZVM_UI_DIVE_SLOT_HURDLE.SetActive(dive.StageType == ZVM_DIVE_STAGE_TYPE.NDST_HARD);
        m_ZVM_UI_DIVE_SLOT_SCAVENGER.SetActive(dive.StageType == ZVM_DIVE_STAGE_TYPE.NDST_SCAVENGER);
        SetSelected(false);
        SetLocked(!IsUnlocked(dive));
        // SetCleared shows the NEW text on a dive that is not cleared, and ShowUnderWay may hide
        // it again, so ShowUnderWay has to come later.
        SetCleared(User?.CheckDiveClear(dive.StageID) == true);
        ShowWays(dive);
        m_ZVM_UI_DIVE_SLOT_TITLE_TEXT.Text = dive.Get_STAGE_NAME();
        m_ZVM_UI_DIVE_SLOT_SUBTITLE_TEXT.Text = dive.Get_STAGE_NAME_SUB();
        // For an event dive the city must match as well: if cities 2 and 5 offer the same stage
        // and the run belongs to city 2, the cell for city 5 does not show it as under way. For
        // other dives the -1 is ignored.
        ShowUnderWay(IsUnderWay(dive, cityID));
        m_ZVM_UI_DIVE_SLOT_SHOW_FX.Object.Hide();
    }

    public void SetSelected(bool bSet) => m_ZVM_UI_DIVE_SLOT_SELECTED.SetActive(bSet);

    public bool IsSelected() => m_ZVM_UI_DIVE_SLOT_SELECTED.ActiveSelf;

    public void PlayScrollArriveEffect()
    {
        // SetUI hides the effect, so it is shown again before it plays.
        m_ZVM_UI_DIVE_SLOT_SHOW_FX.Object.Show();
        m_ZVM_UI_DIVE_SLOT_SHOW_FX.Play("ZVM_UI_DIVE_SLOT_SHOW_FX");
    }

    public int GetIndex() => m_Index;

    public ZVMDiveTemplet? GetZVMDiveTemplet() => m_ZVMDiveTemplet;

    public void SetLocked(bool bSet) => m_ZVM_UI_DIVE_SLOT_LOCKED.SetActive(bSet);

    public void SetCleared(bool bSet)
    {
        m_ZVM_UI_DIVE_SLOT_CLEARED.SetActive(bSet);
        m_ZVM_UI_DIVE_SLOT_NEW_TEXT.SetActive(!bSet);
    }

    /// <summary>
    /// Without user data a dive counts as locked.
    /// </summary>
    internal static bool IsUnlocked(ZVMDiveTemplet dive) =>
        User is { } user && ZVMContentUnlockManager.IsContentUnlocked(user, dive.Unlock);

    /// <summary>The same event dive may lie near several cities.</summary>
    internal static bool IsUnderWay(ZVMDiveTemplet dive, int cityID) =>
        User is { m_DiveGameData: { Floor.stageID: var running, DiveUid: var uid } } user
        && running == dive.StageID
        && (!dive.IsEventDive || user.m_WorldmapData.GetCityIDByEventData(ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE, uid) == cityID);

    /// <summary>What has been begun is no longer new.</summary>
    void ShowUnderWay(bool isUnderWay)
    {
        m_ZVM_UI_DIVE_SLOT_DIVE_ING.SetActive(isUnderWay);
        if (isUnderWay)
        {
            m_ZVM_UI_DIVE_SLOT_NEW_TEXT.Hide();
        }
    }

    void ShowWays(ZVMDiveTemplet dive)
    {
        // Event dives stand alone and get no lines. With BeginIndex 1 and EndIndex 30, dive 1 has
        // no line before it and dive 30 none after it.
        m_ZVM_UI_DIVE_SLOT_LINE_PREV.Object.SetActive(!dive.IsEventDive && dive.IndexID != ZVCDiveManager.BeginIndex);
        m_ZVM_UI_DIVE_SLOT_LINE_NEXT.Object.SetActive(!dive.IsEventDive && dive.IndexID != ZVCDiveManager.EndIndex);
        // The line before goes by this dive's own lock, the line after by the lock of the dive
        // that clearing this one unlocks. If no dive has that condition, the line after keeps its
        // colour.
        Fade(m_ZVM_UI_DIVE_SLOT_LINE_PREV, dive);
        if (ZVCDiveManager.GetTempletByUnlockData(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DIVE, dive.StageID) is { } next)
        {
            Fade(m_ZVM_UI_DIVE_SLOT_LINE_NEXT, next);
        }

        static void Fade(Image way, ZVMDiveTemplet to) => way.Color = way.Color with { A = IsUnlocked(to) ? OpenWay : ClosedWay };
    }
}
