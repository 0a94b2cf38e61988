using static Veltrane.Client.ZVCUIGauntletLobbyAsyncV2.PVP_ASYNC_TYPE;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// Whether the player may fight now, and whom.
public sealed partial class ZVCUIGauntletLobbyAsyncV2
{
    static readonly ZVMDeckIndex defence = new(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0);

    public static AsyncPvpTarget ConventToAsyncPvpTarget(RevengePvpTarget target) =>
        new()
        {
            userLevel = target.userLevel,
            userNickName = target.userNickName,
            userFriendCode = target.userFriendCode,
            rank = target.rank,
            score = target.score,
            tier = target.tier,
            mainUnitId = target.mainUnitId,
            mainUnitSkinId = target.mainUnitSkinId,
            selfieFrameId = target.selfieFrameId,
            asyncDeck = target.asyncDeck,
            guildData = target.guildData,
        };

    static ZVM_ERROR_CODE CanPlay()
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        var season = ZVCUtil.FindPVPSeasonIDForAsync(now);
        return ZVCScenManager.CurrentUserData() is { } user
            ? ZVCPVPManager.CanPlayPVPAsyncGame(user, season, ZVCPVPManager.GetWeekIDForAsync(now, season), now)
            : NEC_FAIL_INVALID_PVP_SEASON_DATA;
    }

    static bool HasDefence() =>
        ZVCScenManager.CurrentUserData() is { } user && ZVMMain.IsValidDeck(user.m_ArmyData, defence, NGT_PVP_STRATEGY) == NEC_OK;

    /// <summary>Null while there is something to show. The rankings are there for those too who cannot fight now.</summary>
    string? LockReason() =>
        m_CurAsyncType == PAT_RANK ? null
        : CanPlay() is NEC_FAIL_END_SEASON or NEC_FAIL_END_WEEK ? ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_LOCK_CLOSING
        : HasDefence() ? null
        : ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_LOCK_DEFENSE_DECK;

    void Fight(long friendCode)
    {
        if (ZVCScenManager.GetScenManager() is { } scenes && Reserve(friendCode, scenes.Get_ZVC_SCEN_GAUNTLET_ASYNC_READY()))
        {
            scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_ASYNC_READY);
        }
    }

    /// <returns>False for an opponent who is no longer offered, and while nobody may fight. The house is there at any time.</returns>
    bool Reserve(long friendCode, ZVC_SCEN_GAUNTLET_ASYNC_READY? ready)
    {
        if (m_CurAsyncType == PAT_NPC)
        {
            var crew = m_lstCurNpcBot.Find(npc => npc.userFriendCode == friendCode);
            ready?.SetReserveData(crew);
            return crew is not null;
        }

        if (!HasDefence() || CanPlay() != NEC_OK)
        {
            return false;
        }

        if (m_CurAsyncType == PAT_REVENGE)
        {
            var attacker = m_listRevengeTarget.Find(one => one.userFriendCode == friendCode);
            ready?.SetReserveData(attacker is null ? null : ConventToAsyncPvpTarget(attacker), NGT_PVP_STRATEGY_REVENGE);
            return attacker is not null;
        }

        var target = Opponents.Find(one => one.userFriendCode == friendCode);
        ready?.SetReserveData(target, m_bFirstForm ? NGT_ASYNC_PVP : NGT_PVP_STRATEGY);
        return target is not null;
    }
}
