/*
 * Reads a bingo reward row and decides whether the completed lines of a board earn it. LoadFromLUA
 * rejects incomplete rows, and IsEarnedBy takes the line numbers that EventBingo.GetBingoLine
 * returns. Validate limits a reward for a single line to one item.
 */
namespace Veltrane.Model;

/// <summary>What a line of a bingo board earns, or a number of lines.</summary>
public sealed class ZVMEventBingoRewardTemplet : IZVMTemplet
{
    const int MaxRewardCount = 3;

    public int m_index;
    public int m_BingoCompletRewardGroupID;
    public BingoCompleteType m_BingoCompletType;
    public int m_BingoCompletTypeValue;
    public List<ZVMRewardInfo> rewards = [];

    /// <summary>
    /// The group's id, so rows of the same group share it; m_index tells them apart in messages.
    /// </summary>
    public int Key => m_BingoCompletRewardGroupID;

    /// <summary>By which messages name the reward.</summary>
    public int ZeroBaseTileIndex => m_index - 1;

    public static ZVMEventBingoRewardTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMEventBingoRewardTemplet();
        // The single & reads every column even when an earlier one is missing.
        var isComplete =
            lua.GetData("m_index", ref row.m_index)
            & lua.GetData("m_BingoCompletRewardGroupID", ref row.m_BingoCompletRewardGroupID)
            & lua.GetData("m_BingoCompletType", out row.m_BingoCompletType)
            & lua.GetData("m_BingoCompletTypeValue", ref row.m_BingoCompletTypeValue);
        // A reward with id 0 is an empty slot and is dropped.
        row.rewards.AddRange(
            EventRewards
                .Read(lua, "m_BingoCompletRewardType", "m_BingoCompletRewardID", "m_BingoCompletRewardValue", MaxRewardCount)
                .Where(static reward => reward.ID != 0)
        );
        return isComplete ? row : null;
    }

    public bool IsEarnedBy(List<int> completeLines) =>
        m_BingoCompletType switch
        {
            BingoCompleteType.LINE_SINGLE => completeLines.Contains(m_BingoCompletTypeValue - 1),
            BingoCompleteType.LINE_SET => completeLines.Count >= m_BingoCompletTypeValue,
            _ => false,
        };

    public void Validate() =>
        ZVMTempletError.Require(
            m_BingoCompletType != BingoCompleteType.LINE_SINGLE || rewards.Count <= 1,
            $"빙고이벤트 LINE_SINGLE 보상은 2개 이상이 될 수 없음. Group:{Key} Index:{m_index}"
        );
}
