using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>
/// A board of numbers that are drawn, and of missions. The server draws; complete lines are worth a reward each. After so many draws the
/// player may pick a tile himself.
/// </summary>
public sealed partial class ZVCUIEventSubUIBingo : ZVCUIEventSubUIBase
{
    public ZVCUIComStateButton? m_btnGuidePopup;
    public ZVCUIComStateButton? m_btnMissionPopup;
    public ZVCUIComStateButton? m_btnRewardPopup;
    public GridGroup m_gridSlotParent = null!;
    public ZVCUIBingoSlot m_pfbSlot = null!;

    /// <summary>Rows, columns and diagonals, in the order of the lines.</summary>
    public List<SceneObject> m_listCompleteLine = [];
    public Label? m_lbLineCount;
    public SceneObject? m_objMissionRedDot;
    public SceneObject? m_objRewardRedDot;

    readonly List<ZVCUIBingoSlot> m_listSlot = [];
    ZVMEventBingoTemplet? m_bingoTemplet;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    int EventID => m_bingoTemplet?.m_EventID ?? 0;

    EventBingo? Board => ZVMEventManager.GetBingoData(EventID);

    public override void Init()
    {
        base.Init();
        SetBindFunction(m_btnGuidePopup, OnTouchGuidePopup);
        SetBindFunction(m_btnMissionPopup, OnTouchMissionPopup);
        SetBindFunction(m_btnRewardPopup, OnTouchRewardPopup);
        SetBindFunction(m_btnTry, OnTouchTry);
        SetBindFunction(m_btnSpecialTry, OnTouchSpecialTry);
        m_listLineReward.ForEach(static slot => slot.Init());
        m_lastReward?.Init();
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        if (ZVMEventManager.GetBingoTemplet(tabTemplet.m_EventID) is not { } bingo)
        {
            Log.Error($"BingoEvent - 잘못된 EventID : {tabTemplet.m_EventID}");
            return;
        }

        if (ZVMEventManager.GetBingoData(tabTemplet.m_EventID) is null)
        {
            Log.Error($"BingoEvent - 빙고데이터가 없음 : {tabTemplet.m_EventID}");
            return;
        }

        (m_tabTemplet, m_bingoTemplet) = (tabTemplet, bingo);
        LeaveSpecialMode();
        SetData(bingo);
    }

    public override void Refresh()
    {
        if (m_bingoTemplet is not { } bingo || Board is not { } board)
        {
            Close();
            return;
        }

        // A notice may come while the number is shown. All is shown anew after it, and not before.
        if (draw is { IsRunning: true })
        {
            return;
        }

        ShowTiles(bingo, board);
        ShowLines(board);
        ShowSpecialButton(bingo, board);
        ShowTryButton(bingo, board);
        ShowLastReward(board);
        ShowRedDots();
        ShowSpecialMode();
        SetGameobjectActive(m_objGetNum, false);
        SetGameobjectActive(m_objAlreadyGetNum, false);
    }

    public override void Close()
    {
        StopDraw();
        LeaveSpecialMode();
        StopTileEffects();
    }

    /// <summary>A draw that is being shown ends here too: it would go on blocking all input, and never end.</summary>
    public override void Hide()
    {
        StopDraw();
        StopTileEffects();
    }

    /// <summary>A tile that was chosen for the mileage still is.</summary>
    public override void UnHide() => ShowSpecialMode();

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        if (m_bingoTemplet is { } bingo && Board is { } board)
        {
            ShowTryButton(bingo, board);
            ShowRedDots();
        }
    }

    protected override void OnDeactivated() => Hide();

    void SetData(ZVMEventBingoTemplet bingo)
    {
        if (m_listSlot.Count == 0)
        {
            m_gridSlotParent.Columns = bingo.m_BingoSize;
            while (m_listSlot.Count < bingo.m_BingoSize * bingo.m_BingoSize)
            {
                m_listSlot.Add(m_pfbSlot.Copy(m_gridSlotParent.Object));
                m_listSlot[^1].Init(OnMarkTile);
            }
        }

        SetRewards(bingo);
        SetPrice(bingo);
        SetDateLimit();
        Refresh();
    }

    void ShowTiles(ZVMEventBingoTemplet bingo, EventBingo board)
    {
        var (missions, missionTag) = (bingo.MissionTiles, 0);
        foreach (var (index, slot) in m_listSlot.Index())
        {
            var isMission = missions.Contains(index);
            slot.Object.SetActive(index < board.m_bingoInfo.tileValueList.Count);
            slot.SetData(index, isMission ? ++missionTag : board.GetTileValue(index), board.IsMarked(index), isMission);
        }
    }

    void ShowLines(EventBingo board)
    {
        var complete = board.GetBingoLine();
        foreach (var (line, mark) in m_listCompleteLine.Index())
        {
            mark.SetActive(complete.Contains(line));
        }

        SetLabelText(m_lbLineCount, GetString("SI_EVENT_BINGO_LINES", complete.Count, m_listCompleteLine.Count));
        ShowLineRewards(board, complete);
    }

    void ShowRedDots()
    {
        SetGameobjectActive(m_objMissionRedDot, ZVMEventManager.CheckRedDotBingoMission(EventID));
        SetGameobjectActive(m_objRewardRedDot, ZVMEventManager.CheckRedDotBingoSet(EventID));
    }

    void StopTileEffects()
    {
        foreach (var slot in m_listSlot)
        {
            slot.SetSelectFx(false);
            slot.SetGetFx(false);
        }
    }

    void OnTouchGuidePopup()
    {
        if (!m_specialMode && CheckEventTime())
        {
            ZVCPopupEventHelp.Instance?.Open(EventID);
        }
    }

    void OnTouchMissionPopup()
    {
        if (!m_specialMode && m_bingoTemplet is { } bingo && CheckEventTime())
        {
            ZVCPopupEventMission.Instance?.Open(bingo, CheckEventTime, OnCompleteMission);
        }
    }

    void OnTouchRewardPopup()
    {
        if (!m_specialMode && CheckEventTime())
        {
            ZVCPopupEventBingoReward.Instance?.Open(EventID, OnTouchBingoReward);
        }
    }

    void OnCompleteMission(int eventID, int tileIndex)
    {
        if (eventID == EventID)
        {
            ShowGained(tileIndex);
        }
    }

    /// <summary>Shows a tile that did not come out of a draw.</summary>
    void ShowGained(int tileIndex)
    {
        LeaveSpecialMode();
        Refresh();
        SetSlotGetFx(tileIndex);
    }

    void SetSlotGetFx(int tileIndex)
    {
        if (m_listSlot.ElementAtOrDefault(tileIndex) is { } slot)
        {
            slot.SetGetFx(false);
            slot.SetGetFx(true);
        }
    }
}
