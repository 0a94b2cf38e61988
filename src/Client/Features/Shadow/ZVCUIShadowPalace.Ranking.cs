namespace Veltrane.Client;

// The fastest ways through the chosen palace.
public sealed partial class ZVCUIShadowPalace
{
    /// <summary>The rankings whose rows have come during this visit.</summary>
    readonly HashSet<int> m_leaderBoardIDs = [];

    public ZVCUIShadowPalaceRank m_palaceRank = null!;

    ZVMLeaderBoardTemplet? Board => ZVMLeaderBoardTemplet.Find(LeaderBoardType.BT_SHADOW, m_selectPalaceID);

    /// <summary>The player may have turned to another palace meanwhile, whose rows are still to be asked for.</summary>
    public void OnRankingReceived(int palaceID)
    {
        if (palaceID == m_selectPalaceID)
        {
            OpenRank();
        }
    }

    public void OpenRank()
    {
        if (Selected is not { } palace || Board is not { } board)
        {
            return;
        }

        m_leaderBoardIDs.Add(board.m_BoardID);
        m_palaceRank.Object.Show();
        var mine = ZVCLeaderBoardManager.GetMyRankSlotData(board.m_BoardID);
        m_palaceRank.SetData(palace, ZVCLeaderBoardManager.GetLeaderBoardData(board.m_BoardID), mine, mine.rank);
        m_palaceRank.PlayAni(isOpen: true);
    }

    void InitRanking()
    {
        m_palaceRank.Init();
        m_palaceRank.Object.Hide();
    }

    void OnTouchRank()
    {
        if (Board is not { } board)
        {
            return;
        }

        if (m_leaderBoardIDs.Contains(board.m_BoardID))
        {
            OpenRank();
        }
        else
        {
            ZVCLeaderBoardManager.SendReq(board, bAllReq: true);
        }
    }

    void MoveToRank()
    {
        if (Board is { } board)
        {
            ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_RANKING, $"{board.m_BoardID}");
        }
    }
}
