/*
 * Lists the arena's own squads, puts one into a battle and books the result. The constructor loads
 * and groups the table before any request can ask for a tier. Fill writes the squad's index into
 * the team as its friend code, and Settle finds the squad again by that code, so it must stay
 * unchanged during the battle. List and Fill share one test: a closed tier is shown, but cannot be
 * fought.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// Squads that the arena itself puts up, in tiers. A tier opens when all of the one before are beaten, or one of them by a squad that is twice
/// as strong as any; what a victory pays is limited by the day's practice points.
/// </summary>
public sealed class HouseOpponents : Feature
{
    const int FirstTier = 1;

    public HouseOpponents(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_NPC_PVP_TARGET_LIST_REQ>(List);
        TableFiles.Rows(ZVMPvpNpcBotTemplet.LoadFromLUA, "LUA_PVP_NPC_BOT", "PVP_NPC_BOT");
        ZVMPvpNpcBotTemplet.MakeGroup();
        foreach (var bot in ZVMTempletContainer<ZVMPvpNpcBotTemplet>.Values)
        {
            bot.Join();
        }
    }

    public override void OnNewPlayer(Player player) => Prepare(player);

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) => Prepare(player);

    public void Fill(ZVMGameTeamData team, Player player, long index)
    {
        var bot = Find(index);
        RefusedException.Unless(IsOpen(player, bot.m_Tier), NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET);
        (team.m_UserNickname, team.m_UserLevel, team.m_FriendCode) = (bot.m_Name, bot.m_AccountLevel, index);
        // Every player meets the same templates, so the battle gets copies of its own.
        team.m_MainShip = bot.ShipData?.DeepCopy();
        team.m_listUnitData.AddRange(bot.UnitData.Select(static unit => unit.DeepCopy()));
        // The first unit leads, as PowerOf assumes too. The team's unit list must come in empty,
        // and the squad needs at least one unit.
        team.m_LeaderUnitUID = team.m_listUnitData[0].m_UnitUID;
    }

    public void Settle(Player player, ZVMGameTeamData team, PVP_RESULT result, ZVMPacket_ASYNC_PVP_GAME_END_NOT notice)
    {
        // Only a win pays; a loss or draw still goes through Turn with 0, which fills both items
        // of the notice.
        var (bot, won) = (Find(team.m_FriendCode), result == PVP_RESULT.WIN);
        (notice.gainPointItem, notice.costItem) = ArenaPoints.Turn(
            player,
            ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE,
            won ? bot.m_GainBaseScore : 0
        );
        player.Report(ZVM_MISSION_COND.PVP_NPC_PLAY);
        if (!won)
        {
            return;
        }

        player.Report(ZVM_MISSION_COND.PVP_NPC_CLEAR);
        var (beaten, progress) = (player.State<BeatenOpponents>().Indices, player.User.m_NpcData);
        beaten.Add(bot.m_Idx);
        var strength = StrategyTargets.PowerOf(player);
        // Only a win in the highest open tier opens another. The squad just beaten already counts;
        // each unbeaten one must have less than half the player's strength: against 10000, 4999
        // passes and 5000 does not.
        if (
            bot.m_Tier == progress.MaxOpenedTier
            && ZVMPvpNpcBotTemplet.Groups[bot.m_Tier].TrueForAll(one => beaten.Contains(one.m_Idx) || PowerOf(one) * 2 < strength)
        )
        {
            // One tier at a time, and never beyond the last.
            progress.MaxOpenedTier = Math.Min(progress.MaxTierCount, progress.MaxOpenedTier + 1);
        }
    }

    static ZVMPacket_NPC_PVP_TARGET_LIST_ACK List(Player player, ZVMPacket_NPC_PVP_TARGET_LIST_REQ request) =>
        new()
        {
            targetList = (
                ZVMPvpNpcBotTemplet.Groups.GetValueOrDefault(request.targetTier) ?? throw new RefusedException(NEC_FAIL_INVALID_REQUEST)
            ).ConvertAll(bot => Show(bot, IsOpen(player, bot.m_Tier))),
        };

    static NpcPvpTarget Show(ZVMPvpNpcBotTemplet bot, bool isOpen) =>
        new()
        {
            userLevel = bot.m_AccountLevel,
            userNickName = bot.m_Name,
            userFriendCode = bot.m_Idx,
            score = bot.m_GainBaseScore,
            tier = bot.m_Tier,
            isOpened = isOpen,
            asyncDeck = new()
            {
                ship = Squads.Opponent(bot.ShipData),
                units = [.. bot.UnitData.Select(Squads.Opponent)],
                operationPower = PowerOf(bot),
            },
        };

    /// <summary>Counted like that of any other squad, or nobody could compare them.</summary>
    static int PowerOf(ZVMPvpNpcBotTemplet bot) =>
        ZVMOperationPower.Calculate(
            bot.ShipData,
            bot.UnitData,
            bot.UnitData[0].m_UnitUID,
            invenData: null,
            bPVP: false,
            dicZVMBanData: null,
            dicZVMUpData: null,
            operatorPower: 0
        );

    /// <summary>
    /// With a stored 0 the first tier is open all the same; with 3, tiers 1 to 3 are.
    /// </summary>
    static bool IsOpen(Player player, int tier) => tier <= Math.Max(FirstTier, player.Sheet.m_NpcData.MaxOpenedTier);

    /// <summary>
    /// Clamped before the cast, because a large number would otherwise wrap round to another
    /// squad's index: 4294967297 would become 1.
    /// </summary>
    static ZVMPvpNpcBotTemplet Find(long index) =>
        ZVMPvpNpcBotTemplet.Find((int)Math.Clamp(index, 0, int.MaxValue))
        ?? throw new RefusedException(NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET);

    /// <summary>
    /// Takes the tier count from the table at each join, and never lowers what the player has
    /// opened.
    /// </summary>
    static void Prepare(Player player)
    {
        var progress = player.User.m_NpcData;
        (progress.MaxTierCount, progress.MaxOpenedTier) = (ZVMPvpNpcBotTemplet.Groups.Count, Math.Max(FirstTier, progress.MaxOpenedTier));
    }

    sealed class BeatenOpponents
    {
        public HashSet<int> Indices { get; set; } = [];
    }
}
