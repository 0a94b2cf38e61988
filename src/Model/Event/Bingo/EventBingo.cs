/*
 * Tracks which tiles of a bingo board are marked, which lines that completes and which rewards are
 * due. The marks exist twice: as a list in the record and as tile lists per line, which the
 * constructor rebuilds from the record. MarkToLine keeps the two in step, so a tile added directly
 * to the record does not reach the lines. GetBingoLine finds the full lines, and WaitingRewards
 * compares them with the rewards already taken.
 */
namespace Veltrane.Model;

/// <summary>
/// One player's board. Tiles are numbered row by row; the lines are the rows, then the columns, then the two diagonals.
/// Everything is written through to the record that the board was made of.
/// </summary>
public sealed class EventBingo
{
    readonly BingoLine[] m_bingoLines;

    public EventBingo(ZVMEventBingoTemplet templet, BingoInfo info)
    {
        (m_bingoTemplet, m_bingoInfo) = (templet, info);
        // A board of size 5 has 12 lines: rows 0 to 4, columns 5 to 9, diagonals 10 and 11. The
        // size comes from the templet, which therefore has to be assigned first.
        m_bingoLines = [.. Enumerable.Range(0, (2 * m_size) + 2).Select(static _ => new BingoLine())];
        foreach (var tile in info.markTileIndexList.Where(IsOnBoard))
        {
            Mark(tile);
        }
    }

    public ZVMEventBingoTemplet m_bingoTemplet { get; }
    public BingoInfo m_bingoInfo { get; }
    public int m_eventID => m_bingoTemplet.m_EventID;
    public int m_size => m_bingoTemplet.m_BingoSize;

    /// <summary>The rewards that are earned and not taken.</summary>
    public IEnumerable<ZVMEventBingoRewardTemplet> WaitingRewards
    {
        get
        {
            // The lines are determined when the property is read, but rewardList is consulted
            // during enumeration, so a reward received in the meantime drops out.
            var lines = GetBingoLine();
            return (ZVMEventManager.GetBingoRewardTempletList(m_eventID) ?? []).Where(reward =>
                reward.IsEarnedBy(lines) && !m_bingoInfo.rewardList.Contains(reward.ZeroBaseTileIndex)
            );
        }
    }

    /// <summary>The diagonal from the top left.</summary>
    public bool RightDiagonal(int tileIndex) => tileIndex == tileIndex / m_size * (m_size + 1);

    /// <summary>
    /// The diagonal from the top right: on a board of size 5 it holds 4, 8, 12, 16 and 20.
    /// </summary>
    public bool LeftDiagonal(int tileIndex) => tileIndex == (m_size - 1) * ((tileIndex / m_size) + 1);

    /// <summary>
    /// Tile 12, the centre of a board of size 5, gives 2, 7, 10 and 11: its row, its column and
    /// both diagonals.
    /// </summary>
    public List<int> GetLineIndex(int tileIndex)
    {
        List<int> lines = [tileIndex / m_size, m_size + (tileIndex % m_size)];
        if (RightDiagonal(tileIndex))
        {
            lines.Add(2 * m_size);
        }

        if (LeftDiagonal(tileIndex))
        {
            lines.Add((2 * m_size) + 1);
        }

        return lines;
    }

    public void MarkToLine(int tileIndex)
    {
        // A tile that is marked already is ignored silently; one outside the board is logged.
        if (!IsMarked(tileIndex) && IsOnBoard(tileIndex))
        {
            Mark(tileIndex);
            m_bingoInfo.markTileIndexList.Add(tileIndex);
        }
    }

    public bool IsMarked(int tileIndex) => m_bingoInfo.markTileIndexList.Contains(tileIndex);

    /// <summary>The complete lines.</summary>
    public List<int> GetBingoLine() =>
        [.. Enumerable.Range(0, m_bingoLines.Length).Where(line => m_bingoLines[line].MarkedTileCount == m_size)];

    /// <summary>Whether a draw can still hit a tile.</summary>
    public bool IsRemainNum() => m_bingoInfo.markTileIndexList.Except(m_bingoTemplet.MissionTiles).Count() < m_bingoTemplet.TileRange;

    /// <summary>
    /// Rewards that are not earned do not count against completion.
    /// </summary>
    public bool Completed() => !IsRemainNum() && !WaitingRewards.Any();

    public int GetTileValue(int tileIndex) => m_bingoInfo.tileValueList.ElementAtOrDefault(tileIndex);

    public void SetMileage(int mileage) => m_bingoInfo.mileage = mileage;

    /// <summary>
    /// Expects the reward's ZeroBaseTileIndex, which WaitingRewards looks for. Receiving it twice
    /// changes nothing, and whether it was earned is not checked here.
    /// </summary>
    public void RecvReward(int rewardIndex)
    {
        if (!m_bingoInfo.rewardList.Contains(rewardIndex))
        {
            m_bingoInfo.rewardList.Add(rewardIndex);
        }
    }

    void Mark(int tileIndex) => GetLineIndex(tileIndex).ForEach(line => m_bingoLines[line].Mark(tileIndex));

    bool IsOnBoard(int tileIndex)
    {
        if (tileIndex >= 0 && tileIndex < m_size * m_size)
        {
            return true;
        }

        Log.Error($"[Bingo] no such tile. tileIndex:{tileIndex} eventId:{m_eventID}");
        return false;
    }

    sealed class BingoLine
    {
        readonly List<int> list = [];

        public int MarkedTileCount => list.Count;

        public ZVM_ERROR_CODE Mark(int tileIndex)
        {
            // A line counts as complete by the length of this list, so a tile must not enter it
            // twice.
            if (list.Contains(tileIndex))
            {
                Log.Error("Fatal. Bingo tile Already marked.");
                return ZVM_ERROR_CODE.NEC_FAIL_EVENT_BINGO_ALREADY_MARKED;
            }

            list.Add(tileIndex);
            return ZVM_ERROR_CODE.NEC_OK;
        }
    }
}
