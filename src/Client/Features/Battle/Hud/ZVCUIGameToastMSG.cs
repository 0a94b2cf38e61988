using static Veltrane.Client.ZVCUtilString;
using static Veltrane.Model.DUNGEON_GAME_MISSION_TYPE;

namespace Veltrane.Client;

/// <summary>Tells the player when half, three quarters and all of the time or the supply that a medal allows are used.</summary>
public sealed class ZVCUIGameToastMSG
{
    const float WarningShare = 0.75f;

    ZVMGameRuntimeData? m_ZVMGameRuntimeData;
    ZVMDungeonTempletBase? m_ZVMDungeonTempletBase;

    // The highest values seen so far.
    int m_GameTime;
    int m_Cost;

    /// <summary>The banners that open a battle stand in the same place, and so does what a boss winds up for. A medal can wait.</summary>
    static bool IsPlaceTaken =>
        ZVCUIManager.ZVCPopupMessage?.IsOpen == true || BattleStage.Game?.GetGameHud().IsAlertProcessFinished() == false;

    /// <summary>The highest mark that lies above <paramref name="before"/> and within <paramref name="now"/>; null for none.</summary>
    public static string? TextFor(DUNGEON_GAME_MISSION_TYPE type, int limit, int before, int now)
    {
        var isTime = type == DGMT_TIME;
        var format = Passes(limit)
            ? isTime
                ? GET_STRING_DUNGEON_MISSION_TIME_FAIL_ONE_PARAM
                : GET_STRING_DUNGEON_MISSION_COST_FAIL_ONE_PARAM
            : Passes((int)(limit * WarningShare))
                ? isTime
                    ? GET_STRING_DUNGEON_MISSION_TIME_WARNING_THREE_PARAM
                    : GET_STRING_DUNGEON_MISSION_COST_WARNING_THREE_PARAM
                : Passes(limit / 2)
                    ? isTime
                        ? GET_STRING_DUNGEON_MISSION_TIME_THREE_PARAM
                        : GET_STRING_DUNGEON_MISSION_COST_THREE_PARAM
                    : null;
        return format is null ? null : string.Format(format, Tell(limit), Tell(now), Tell(limit));

        string Tell(int amount) => GetDGMissionAmount(type, amount);

        bool Passes(int mark) => before < mark && mark <= now;
    }

    public void Reset(ZVMGameData? cZVMGameData, ZVMGameRuntimeData cZVMGameRuntimeData)
    {
        var hasMedals = cZVMGameData is { m_ZVM_GAME_TYPE: not ZVM_GAME_TYPE.NGT_PRACTICE } && cZVMGameData.IsPVE();
        m_ZVMDungeonTempletBase = hasMedals ? ZVMDungeonManager.GetDungeonTempletBase(cZVMGameData!.m_DungeonID) : null;
        m_ZVMGameRuntimeData = cZVMGameRuntimeData;
        (m_GameTime, m_Cost) = Measure(cZVMGameRuntimeData);
    }

    public void Invalid() => (m_ZVMGameRuntimeData, m_ZVMDungeonTempletBase) = (null, null);

    public void SetCost(int cost) => m_Cost = cost;

    public void Update()
    {
        if (m_ZVMDungeonTempletBase is not { } dungeon || m_ZVMGameRuntimeData is not { } runtime || IsPlaceTaken)
        {
            return;
        }

        var (time, cost) = Measure(runtime);
        Check(dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1, time, cost);
        Check(dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2, time, cost);
    }

    static (int Time, int Cost) Measure(ZVMGameRuntimeData runtime) =>
        ((int)runtime.GetGamePlayTime(), (int)runtime.m_ZVMGameRuntimeTeamDataA.m_fUsedRespawnCost);

    /// <summary>Of two medals of one kind only the first is recalled: their banners would push each other out.</summary>
    void Check(DUNGEON_GAME_MISSION_TYPE type, int limit, int time, int cost)
    {
        switch (type)
        {
            case DGMT_TIME:
                Recall(type, limit, ref m_GameTime, time);
                break;
            case DGMT_COST:
                Recall(type, limit, ref m_Cost, cost);
                break;
        }
    }

    static void Recall(DUNGEON_GAME_MISSION_TYPE type, int limit, ref int seen, int now)
    {
        if (TextFor(type, limit, seen, now) is { } text && BattleStage.Game?.IsShowUI() == true)
        {
            ZVCPopupMessageManager.AddPopupMessage(text, ZVCPopupMessage.eMessagePosition.TopIngame, bPreemptive: false);
        }

        seen = Math.Max(seen, now);
    }
}
