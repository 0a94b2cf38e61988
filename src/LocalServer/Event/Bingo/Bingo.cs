using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Draws the numbers of the bingo events, marks tiles and pays for lines.</summary>
sealed class Bingo : Feature
{
    public Bingo(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EVENT_BINGO_RANDOM_MARK_REQ>(Draw);
        Change<ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ>(Pick);
        Change<ZVMPacket_EVENT_BINGO_REWARD_REQ>(Claim);
    }

    /// <summary>The veteran has a full line to claim and may pick a tile; the hoarder is through.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        foreach (var tab in sample == SamplePlayer.Rookie ? [] : player.Events(ZVM_EVENT_TYPE.BINGO))
        {
            var board = BoardOf(player, tab);
            var (size, missions) = (board.m_size, board.m_bingoTemplet.MissionTiles);
            var isThrough = sample == SamplePlayer.Hoarder;
            foreach (var tile in Enumerable.Range(0, size * size).Where(tile => isThrough || tile / size == 1 || tile % 4 == 1))
            {
                if (!missions.Contains(tile) || isThrough || tile / size == 1)
                {
                    board.MarkToLine(tile);
                }
            }

            board.SetMileage(board.m_bingoTemplet.m_BingoSpecialTryRequireCnt);
            if (isThrough)
            {
                board.WaitingRewards.ToList().ForEach(reward => board.RecvReward(reward.ZeroBaseTileIndex));
            }

            Missions.MarkDone(player, MissionsOf(board).Where(mission => board.IsMarked(mission.m_MissionReward[0].reward_value)));
        }
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) =>
        reply.eventInfo.bingoInfo = [.. player.Events(ZVM_EVENT_TYPE.BINGO).Select(tab => BoardOf(player, tab).m_bingoInfo)];

    /// <summary>Missions bring tiles, and so may any other reward.</summary>
    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        foreach (var tile in reward.bingoTileList)
        {
            BoardOf(player, player.RunningEvent(tile.eventId, ZVM_EVENT_TYPE.BINGO)).MarkToLine(tile.tileIndex);
        }
    }

    static IEnumerable<ZVMMissionTemplet> MissionsOf(EventBingo board) =>
        ZVMMissionManager.GetMissionTempletListByType(board.m_bingoTemplet.m_BingoMissionTabId);

    static EventBingo BoardOf(Player player, ZVMEventTabTemplet tab)
    {
        var templet = ZVMEventBingoTemplet.Find(tab.m_EventID) ?? throw new RefusedException(NEC_FAIL_EVENT_END);
        var info = player.State<BingoBoards>().Of(tab);
        if (info.tileValueList.Count == 0)
        {
            info.eventId = tab.m_EventID;
            info.tileValueList = Number(templet);
        }

        return new(templet, info);
    }

    /// <summary>Each drawn tile has a number of its own; those of missions have none.</summary>
    static List<int> Number(ZVMEventBingoTemplet templet)
    {
        var missions = templet.MissionTiles;
        var numbers = new Queue<int>(Enumerable.Range(1, templet.TileRange).OrderBy(static _ => RandomGenerator.Next(int.MaxValue)));
        return
        [
            .. Enumerable
                .Range(0, templet.m_BingoSize * templet.m_BingoSize)
                .Select(tile => missions.Contains(tile) ? 0 : numbers.Dequeue()),
        ];
    }

    static EventBingo Asked(Player player, int eventId) => BoardOf(player, player.RunningEvent(eventId, ZVM_EVENT_TYPE.BINGO));

    /// <summary>Any of the numbers may come, also one that is marked.</summary>
    ZVMPacket_EVENT_BINGO_RANDOM_MARK_ACK Draw(Player player, ZVMPacket_EVENT_BINGO_RANDOM_MARK_REQ request)
    {
        var board = Asked(player, request.eventId);
        RefusedException.Unless(board.IsRemainNum(), NEC_FAIL_EVENT_ALREADY_CLEARED);
        var number = 1 + RandomGenerator.Next(board.m_bingoTemplet.TileRange);
        board.SetMileage(board.m_bingoInfo.mileage + 1);
        return new()
        {
            eventId = request.eventId,
            costItemData = player.Pay(board.m_bingoTemplet.m_BingoTryItemID, board.m_bingoTemplet.m_BingoTryItemValue),
            mileage = board.m_bingoInfo.mileage,
            rewardData = Mark(player, request.eventId, board.m_bingoInfo.tileValueList.IndexOf(number)),
        };
    }

    ZVMPacket_EVENT_BINGO_INDEX_MARK_ACK Pick(Player player, ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ request)
    {
        var board = Asked(player, request.eventId);
        var left = board.m_bingoInfo.mileage - board.m_bingoTemplet.m_BingoSpecialTryRequireCnt;
        RefusedException.Unless(board.GetTileValue(request.tileIndex) > 0, NEC_FAIL_EVENT_BINGO_INVALID_TILE_INDEX);
        RefusedException.Unless(!board.IsMarked(request.tileIndex), NEC_FAIL_EVENT_BINGO_ALREADY_MARKED);
        RefusedException.Unless(left >= 0, NEC_FAIL_EVENT_BINGO_NOT_ENOUGH_MILEAGE);
        board.SetMileage(left);
        return new()
        {
            eventId = request.eventId,
            mileage = left,
            rewardData = Mark(player, request.eventId, request.tileIndex),
        };
    }

    static ZVMRewardData Mark(Player player, int eventId, int tile) => player.Grant(ZVM_REWARD_TYPE.RT_BINGO_TILE, eventId, tile);

    ZVMPacket_EVENT_BINGO_REWARD_ACK Claim(Player player, ZVMPacket_EVENT_BINGO_REWARD_REQ request)
    {
        var board = Asked(player, request.eventId);
        RefusedException.Unless(!board.m_bingoInfo.rewardList.Contains(request.rewardIndex), NEC_FAIL_EVENT_BINGO_ALREADY_REWARD);
        var reward =
            board.WaitingRewards.FirstOrDefault(reward => reward.ZeroBaseTileIndex == request.rewardIndex)
            ?? throw new RefusedException(NEC_FAIL_EVENT_NOT_ALL_CLEARED);
        Grants.CheckRoom(player.User, reward.rewards);
        board.RecvReward(request.rewardIndex);
        return new()
        {
            eventId = request.eventId,
            rewardIndex = request.rewardIndex,
            rewardData = player.Grant(reward.rewards),
        };
    }
}
