using static Veltrane.Model.ZVM_ERROR_CODE;
using Boss = Veltrane.Model.ZVMFierceBossGroupTemplet;

namespace Veltrane.LocalServer;

// A battle counts once it is over, won or lost: it uses up an entry of the day and binds all who took part. Who gives up loses the price alone.
public sealed partial class Fierce
{
    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        if (request.fierceBossId == 0)
        {
            return null;
        }

        var (user, season) = (player.User, RunningSeason);
        var held = BossSeason.Of(player, season);
        RefusedException.Unless(player.HasOpened(ContentsType.FIERCE), NEC_FAIL_INVALID_CONTENT_UNLOCK);
        var boss = Boss.Find(request.fierceBossId) ?? throw new RefusedException(NEC_FAIL_FIERCE_INVALID_BOSS_ID);
        RefusedException.Unless(
            season.FierceBossGroupIdList.Contains(boss.FierceBossGroupID) && held.Faces(boss) && boss.DungeonID == request.dungeonID,
            NEC_FAIL_FIERCE_INVALID_BOSS_ID
        );
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.Unless(
            user.GetStatePlayCnt(ZVMFierceConst.StageId, IsServiceTime: true) < season.DailyEnterLimit,
            NEC_FAIL_FIERCE_ENTER_LIMIT
        );
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(boss.DungeonID)!;
        RefusedException.UnlessOk(ZVMDungeonManager.CheckCommon(user, dungeon));
        var penalties = boss.IsBossMaxLevel ? held.Penalties.GetValueOrDefault(boss.Key) ?? [] : [];
        var game = MakeGame(user, boss, dungeon, request.eventDeckData, penalties);
        var fighters = Fighters(game.m_ZVMGameTeamDataA);
        RefusedException.Unless(!held.IsBoundElsewhere(fighters, boss.FierceBossGroupID), NEC_FAIL_FIERCE_SETUP_FAILED);
        List<(int, long)> price = [(boss.StageReqItemID, boss.StageReqItemCount)];
        player.CheckMeans(price);
        var hunt = new Hunt(season, boss, penalties, request.eventDeckData!.DeepCopy(), fighters);
        Server
            .Feature<Battles>()
            .Open(new(game, [player], (seat, notice) => Settle(hunt, seat, notice)) { Score = BossScore.Of(boss, penalties) });
        return new() { gameData = game, costItemDataList = Stake.Pay(player, price) };
    }

    static ZVMGameData MakeGame(
        ZVMUserData user,
        Boss boss,
        ZVMDungeonTempletBase dungeon,
        ZVMEventDeckData? squad,
        IEnumerable<int> penalties
    )
    {
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_FIERCE,
            m_DungeonID = dungeon.m_DungeonID,
            m_TeamASupply = 2,
        };
        Teams.FromEventDeck(game.m_ZVMGameTeamDataA, user, dungeon.EventDeckTemplet, squad);
        string[] own = [boss.BCondStrID_1, boss.BCondStrID_2];
        var conditions = own.Select(ZVMBattleConditionManager.GetTempletByStrID)
            .Concat(penalties.Select(static id => ZVMFiercePenaltyTemplet.Find(id)?.battleCondition));
        foreach (var condition in conditions.OfType<ZVMBattleConditionTemplet>())
        {
            game.m_BattleConditionIDs.TryAdd(condition.Key, 1);
        }

        return game;
    }

    static ZVMFierceObjectHistory Fighters(ZVMGameTeamData team) =>
        new()
        {
            unitUids = [.. team.m_listUnitData.Append(team.m_MainShip).OfType<ZVMUnitData>().Select(static unit => unit.m_UnitUID)],
            operatorUids = team.m_Operator is { } helper ? [helper.uid] : [],
            equipUids = [.. team.m_ItemEquipData.Keys],
        };

    static void Settle(Hunt hunt, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, battle) = (seat.Player, seat.Battle);
        Stake.Spend(player);
        notice.deckIndex = ZVMDeckIndex.None;
        if (seat.HasGivenUp)
        {
            return;
        }

        var points = (int)battle.m_GameRecord.TotalFiercePoint;
        notice.fierceResultData = new()
        {
            hpPercent = (int)MathF.Ceiling(100 * battle.BossHealth),
            restTime = seat.HasWon ? battle.Runtime.m_fRemainGameTime : 0,
            accquirePoint = points,
            bestPoint = points,
        };
        // The next season has begun meanwhile.
        if (ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now) != hunt.Season)
        {
            return;
        }

        var record = Keep(hunt, player, points, seat.HasWon);
        notice.fierceResultData.bestPoint = record.point;
        notice.fierceResultData.bestDeck = record.deckData?.DeepCopy();
        notice.stagePlayData = CountEntry(player.User);
    }

    static ZVMFierceBoss Keep(Hunt hunt, Player player, int points, bool hasWon)
    {
        var (held, boss) = (BossSeason.Of(player, hunt.Season), hunt.Boss);
        var record = held.Bind(boss, hunt.Fighters);
        if (points > record.point)
        {
            (record.point, record.deckData) = (points, hunt.Squad);
            held.ShowBest(hunt.Show(player.User, points));
        }

        if (hasWon && boss.TryGetNextBossGroupTemplet(out var next))
        {
            record.bossId = next.Key;
        }
        else
        {
            record.isCleared |= hasWon;
        }

        return record;
    }

    /// <summary>All bosses share the day's entries. Of this count the client reads the renewal in service time.</summary>
    static ZVMStagePlayData CountEntry(ZVMUserData user)
    {
        var play = user.GetStagePlayData(ZVMFierceConst.StageId) ?? new() { stageId = ZVMFierceConst.StageId };
        if (user.GetStatePlayCnt(ZVMFierceConst.StageId, IsServiceTime: true) == 0)
        {
            (play.playCount, play.nextResetDate) = (0, DailyReset.CalcNextReset(ServiceTime.Now));
        }

        play.playCount++;
        play.totalPlayCount++;
        user.UpdateStagePlayData(play);
        return play;
    }

    sealed record Hunt(ZVMFierceTemplet Season, Boss Boss, List<int> Penalties, ZVMEventDeckData Squad, ZVMFierceObjectHistory Fighters)
    {
        /// <summary>The battle as other players see it.</summary>
        public ZVMFierceProfileData Show(ZVMUserData user, int points)
        {
            var bonus = BossScore.Of(Boss, Penalties).Bonus;
            return new()
            {
                fierceBossGroupId = Boss.FierceBossGroupID,
                profileDeck = Squads.OfOneBattle(user, Squad),
                operationPower = user.m_ArmyData.GetArmyAvarageOperationPower(Squad),
                totalPoint = points,
                penaltyPoint = (int)MathF.Round(points * bonus / MathF.Max(0.01f, 1 + bonus)),
                penaltyIds = [.. Penalties],
            };
        }
    }
}
