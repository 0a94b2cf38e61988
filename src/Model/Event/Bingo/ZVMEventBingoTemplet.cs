/*
 * Describes the board of each bingo event and works out which of its tiles are left to draw.
 * LoadFromLUA turns a table row into an object or rejects it, and Find looks it up later by event
 * id. The mission tiles are not part of the row: MissionTiles gathers them from the mission tables
 * at each read, and TileRange is computed from that result. Both therefore depend on loaded
 * missions and can differ between two reads.
 */
namespace Veltrane.Model;

/// <summary>The board of a bingo event.</summary>
public sealed class ZVMEventBingoTemplet : IZVMTemplet
{
    /// <summary>
    /// The count MissionTiles checks against. With m_BingoSize 5 and 4 mission tiles, TileRange is
    /// 25 - 4 = 21.
    /// </summary>
    const int MissionTileCount = 4;

    public int m_EventID;
    public int m_BingoTryItemID;
    public int m_BingoTryItemValue;

    /// <summary>The mileage for which the player may choose a tile.</summary>
    public int m_BingoSpecialTryRequireCnt;

    public int m_BingoCompletRewardGroupID;
    public int m_BingoMissionTabId;

    /// <summary>Tiles along one side.</summary>
    public int m_BingoSize;

    public int Key => m_EventID;

    /// <summary>The tiles that missions mark and no draw hits. Changes as missions open and close.</summary>
    public List<int> MissionTiles
    {
        get
        {
            // Takes the missions of this board's tab, keeps only their bingo tile rewards and
            // reads the reward value as the tile. A tile given by two missions counts once.
            var tiles = ZVMMissionManager
                .GetMissionTempletListByType(m_BingoMissionTabId)
                .SelectMany(static mission => mission.m_MissionReward)
                .Where(static reward => reward.reward_type == ZVM_REWARD_TYPE.RT_BINGO_TILE)
                .Select(static reward => reward.reward_value)
                .Distinct()
                .ToList();
            // A wrong count is logged but the list is still returned, so TileRange follows the
            // real count and not the constant.
            if (tiles.Count != MissionTileCount)
            {
                Log.Error($"[Bingo] 미션 타일 개수 이상. count:{tiles.Count} eventId:{m_EventID}");
            }

            return tiles;
        }
    }

    /// <summary>How many tiles can be drawn.</summary>
    public int TileRange => (m_BingoSize * m_BingoSize) - MissionTiles.Count;

    public static ZVMEventBingoTemplet? Find(int eventId) => ZVMTempletContainer<ZVMEventBingoTemplet>.Find(eventId);

    public static ZVMEventBingoTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMEventBingoTemplet();
        // The chain stops at the first failure, so the order matters: the event id must be read
        // before its tab is looked up, and the size before it is tested.
        var isComplete =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("m_EventID", ref row.m_EventID)
            && ZVMEventTabTemplet.Find(row.m_EventID) is not null
            && lua.GetData("m_BingoTryItemID", ref row.m_BingoTryItemID)
            && lua.GetData("m_BingoTryItemValue", ref row.m_BingoTryItemValue)
            && lua.GetData("m_BingoSpecialTryRequireCnt", ref row.m_BingoSpecialTryRequireCnt)
            && lua.GetData("m_BingoCompletRewardGroupID", ref row.m_BingoCompletRewardGroupID)
            && lua.GetData("m_BingoMissionTabID", ref row.m_BingoMissionTabId)
            && lua.GetData("m_BingoSize", ref row.m_BingoSize)
            && lua.Expect(row.m_BingoSize > 0, $"[Bingo] m_BingoSize:{row.m_BingoSize}");
        return isComplete ? row : null;
    }
}
