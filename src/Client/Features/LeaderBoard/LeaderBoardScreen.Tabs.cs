/*
 * Leads from a tab to a board on screen. ShowTab loads the boards of a type and picks one,
 * SetSubTab lays out the column of boards, and OnSelectTab makes the board current and shows or
 * requests its rows. The first of several boards is the tab's heading, so indexes into the column
 * are shifted by one.
 */
namespace Veltrane.Client;

public abstract partial class LeaderBoardScreen<T>
{
    const string BackgroundBundle = "AB_UI_ZVM_UI_LEADER_BOARD_BG";

    void InitTabs()
    {
        if (m_LoopScrollSubTab is not null && m_pfbSubTab is not null)
        {
            subTabs = new(m_LoopScrollSubTab, m_pfbSubTab, FillSubTab);
        }

        if (m_pfbTab is null || m_trTabParent is null)
        {
            return;
        }

        foreach (var type in BoardLists.Types)
        {
            var tab = m_pfbTab.Copy(m_trTabParent);
            tab.SetData(type, m_tabTglGroup, type => ShowTab(type, null));
            m_dicBoardTab[type] = tab;
        }
    }

    void ShowTab(LeaderBoardType type, ZVMLeaderBoardTemplet? wanted)
    {
        // Open resets the type to BT_NONE first; otherwise reopening on the same type would stop
        // here.
        if (type == m_CurrentBoardType)
        {
            return;
        }

        m_CurrentBoardType = type;
        boards = BoardLists.Of(type);
        if (boards.Count == 0)
        {
            Log.Error($"{type} 데이터 없음");
            return;
        }

        m_dicBoardTab.GetValueOrDefault(type)?.m_tgl.Select(true, bForce: true);
        // With [heading, a, b] and no wish, or the heading wished for, a is shown. A lone board is
        // its own choice: Min(1, 0) is 0.
        var shown = wanted is null || wanted == boards[0] ? boards[Math.Min(1, boards.Count - 1)] : wanted;
        // Comes before OnSelectTab, which looks for the board's tab among the cells laid out here.
        SetSubTab();
        OnSelectTab(shown.m_BoardID);
    }

    void SetSubTab()
    {
        // Three boards are a heading and two choices; with two there is nothing to choose, and the
        // list gets the full width.
        var hasChoice = boards.Count > 2 && m_LoopScrollSubTab is not null;
        SetGameobjectActive(m_objSubTabParent, hasChoice);
        m_rtContent.OffsetMin = m_rtContent.OffsetMin with { X = hasChoice ? SubTabWidth : 0 };
        m_LoopScrollSubTab?.Show(hasChoice ? boards.Count - 1 : 0, fromFirst: true);
    }

    void FillSubTab(ZVCUILeaderBoardSubTab tab, int index)
    {
        var board = boards[index + 1];
        tab.SetData(board, m_subTabTglGroup, OnSelectTab);
        // Sets the mark on each fill, for cells that were not on show when OnSelectTab marked the
        // chosen one.
        tab.m_tgl.Select(board == m_cZVMLeaderBoardTemplet, bForce: true);
    }

    void OnSelectTab(int boardId)
    {
        if (m_cZVMLeaderBoardTemplet?.m_BoardID == boardId)
        {
            return;
        }

        m_cZVMLeaderBoardTemplet = ZVMTempletContainer<ZVMLeaderBoardTemplet>.Find(boardId);
        if (m_cZVMLeaderBoardTemplet is not { } board)
        {
            Log.Error($"ZVMLeaderBoardTemplet is null - TabID : {boardId} ");
            return;
        }

        m_CurrentBoardType = board.m_BoardTab;
        foreach (var tab in m_dicBoardTab.Values)
        {
            tab.SetTitleColor();
        }

        subTabs?.Shown.FirstOrDefault(tab => tab.m_tabID == boardId)?.m_tgl.Select(true, bForce: true);
        SetImageSprite(
            m_imgBanner,
            board.m_BoardBackgroundImg is { Length: > 0 } picture
                ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(BackgroundBundle, picture)
                : null,
            bDisableIfSpriteNull: true
        );
        ShowOrAsk(board, bResetScroll: true);
    }

    /// <summary>The reply redraws the screen.</summary>
    void ShowOrAsk(ZVMLeaderBoardTemplet board, bool bResetScroll)
    {
        // No request is made when the rows are there. If SendReq returns false, no reply will
        // redraw the screen, so it is drawn now.
        if (ZVCLeaderBoardManager.HasLeaderBoardData(board) || !ZVCLeaderBoardManager.SendReq(board, bAllReq: false))
        {
            RefreshUI(bResetScroll);
        }
    }
}
