/*
 * Links a warfare to its reward groups and checks that its row and its map do not contradict each
 * other. Join resolves the groups, and Validate looks only at the row's own numbers.
 * ValidateAllServerOnly goes further: for each warfare it joins and checks the map, then compares
 * the map with the win, loss, squad and reward settings. That last step reads
 * ContainerRewardTemplet, so Join has to come before it.
 */
using static Veltrane.Model.WARFARE_GAME_CONDITION;

namespace Veltrane.Model;

public sealed partial class ZVMWarfareTemplet
{
    public void Join()
    {
        foreach (var reward in RewardList)
        {
            reward.Templet = ZVMRewardManager.GetRewardGroup(reward.m_RewardGroupID);
            Require(reward.Templet is not null, $"보상 정보가 올바르지 않음. rewardGroupId:{reward.m_RewardGroupID}");
        }

        // A group id of 0 means no container reward. The templet then stays null, which
        // ValidateServerOnly accepts only where no tile has or may get a chest.
        if (m_ContainerGroupID != 0)
        {
            ContainerRewardTemplet = ZVMRewardManager.GetRewardGroup(m_ContainerGroupID);
            Require(ContainerRewardTemplet is not null, $"컨테이너 보상 정보가 올바르지 않음. rewardGroupId:{m_ContainerGroupID}");
        }
    }

    public void Validate()
    {
        // A kill count can only lose a warfare, and a kill target can only win one.
        Require(m_WFWinCondition != WFC_KILL_COUNT, "승리조건에는 KILL_COUNT를 사용할 수 없습니다");
        Require(m_WFLoseCondition != WFC_KILL_TARGET, "패배조건에는 KILL_TARGET을 사용할 수 없습니다");
        // DecideRewardCredit draws between these two. Equal values are allowed and give a fixed
        // reward.
        Require(m_RewardCredit_Min >= 0 && m_RewardCredit_Max >= m_RewardCredit_Min, "최소 크레딧 보상이 최대 보상 보다 큽니다.");
        Require(
            m_RewardZeroduze_Min >= 0 && m_RewardZeroduze_Max >= m_RewardZeroduze_Min,
            "최소 이더니움 보상이 최대 이더니움 보다 큽니다."
        );
        Require(m_RewardUserEXP >= 0, "유저 경험치 보상이 0보다 작습니다.");
        Require(m_RewardMultiplyMax > 0, $"보상 배수의 맥스치가 0 이하 입니다. value: {m_RewardMultiplyMax}");
    }

    public static void ValidateAllServerOnly()
    {
        foreach (var warfare in Values)
        {
            // Warfares that name the same map share one object, so its join and checks run again
            // for each and must bear repeating. A map that failed to load is skipped here and
            // reported by the warfare's own check.
            warfare.MapTemplet?.JoinServerOnly();
            warfare.MapTemplet?.ValidateServerOnly();
            warfare.ValidateServerOnly();
        }
    }

    /// <summary>Whether it can be won and lost on its map. Reads the map's file, which a client does not do at its start.</summary>
    public void ValidateServerOnly()
    {
        if (MapTemplet is not { } tiles)
        {
            Require(false, "맵파일 정보가 올바르지 않음.");
            return;
        }

        ValidateWin(tiles);
        ValidateLoss(tiles);
        // A supporter takes a spawn point too: 3 squads with m_bFriendSummon need 4 points, of
        // either kind.
        var (squads, points) = (m_UserTeamCount + (m_bFriendSummon ? 1 : 0), tiles.SpawnPointCount);
        Require(points >= squads, $"스폰 타일이 소대 수보다 적습니다. squads:{squads} points:{points}");
        Require(
            ContainerRewardTemplet is not null || !tiles.Tiles.Any(static tile => tile.HasContainer),
            $"컨테이너 타일이 사용되었으나 보상 정보가 올바르지 않습니다. rewardGroupId:{m_ContainerGroupID}"
        );
        RewardList.ForEach(reward => Require(reward.m_RewardRate is >= 1 and <= 10000, "보상 확률 정보가 잘못되었습니다."));
    }

    void ValidateWin(ZVMWarfareMapTemplet tiles)
    {
        // The count must match exactly: with m_WFWinValue at 3, both 2 and 4 targets are refused.
        var targets = tiles.Tiles.Count(static tile => tile.m_bTargetUnit);
        Require(
            m_WFWinCondition != WFC_KILL_BOSS || tiles.Tiles.Any(static tile => tile.m_bFlagDungeon),
            "승리 조건 WFWC_KILL_BOSS 보스(flag) 없음"
        );
        Require(
            m_WFWinCondition != WFC_KILL_TARGET || targets == m_WFWinValue,
            $"target 개수가 올바르지 않습니다. winValue:{m_WFWinValue} targetCount:{targets}"
        );
        Require(
            !IsArrivalGame || tiles.GetWinTileIndexByWinType(m_WFWinCondition) != -1,
            $"승리 조건에 맞는 타일이 없습니다. winCondition:{m_WFWinCondition}"
        );
    }

    void ValidateLoss(ZVMWarfareMapTemplet tiles)
    {
        // The pattern makes null (no lose condition) and an empty list both count as having no
        // lose tiles.
        var hasLoseTiles = tiles.GetLoseTileIndexList(m_WFLoseCondition) is { Count: > 0 };
        if (IsTileDefenceGame)
        {
            Require(hasLoseTiles, $"패배 조건에 맞는 타일이 없습니다. loseCondition:{m_WFLoseCondition}");
            // The checks below forbid lose tiles and enemies that seek them, which are just what a
            // tile defence needs.
            return;
        }

        Require(
            tiles.Tiles.All(static tile => tile.m_ZVM_WARFARE_ENEMY_ACTION_TYPE != ZVM_WARFARE_ENEMY_ACTION_TYPE.NWEAT_FIND_LOSE_TILE),
            $"타일방어전이 아닌 곳에 방어타일 탐색형 actionType 설정. loseCondition:{m_WFLoseCondition}"
        );
        Require(!hasLoseTiles, $"패배 조건에 맞지 않는 방어 타일이 존재합니다. loseCondition:{m_WFLoseCondition}");
    }

    /// <summary>
    /// Puts the warfare's id and name before the message, so that a failed check can be traced to
    /// its row.
    /// </summary>
    void Require(bool holds, string message) => ZVMTempletError.Require(holds, $"[{m_WarfareID}]{m_WarfareStrID} {message}");
}
