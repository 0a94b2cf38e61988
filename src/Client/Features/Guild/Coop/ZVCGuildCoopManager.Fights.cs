using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// One member at a time fights in an arena or against the boss. What the server tells before the session is known is dropped.
public static partial class ZVCGuildCoopManager
{
    /// <summary>From 0 to 1.</summary>
    public static float BossHealthLeft => RaidShare.Of(m_BossRemainHp, m_BossMaxHp);

    public static string BossHealthText => RaidShare.Text(m_BossRemainHp, m_BossMaxHp);

    /// <summary>Without fights left it still passes while a ticket can be bought: the preparation offers one.</summary>
    public static ZVM_ERROR_CODE CanStartArena(int arenaIdx) =>
        CanStart() is not NEC_OK and var refusal ? refusal
        : m_ArenaPlayableCount <= 0 && m_ArenaTicketBuyCount >= Rules.ArenaTicketBuyCount ? NEC_FAIL_GUILD_DUNGEON_ARENA_OVER_PLAY_COUNT
        : FindArena(arenaIdx) is not { } arena ? NEC_OK
        : arena.playUserUid > 0 ? NEC_FAIL_GUILD_DUNGEON_ARENA_PLAYING
        : GetCurrentArtifactCountByArena(arenaIdx) >= ArtifactsOf(arenaIdx).Count ? NEC_FAIL_GUILD_DUNGEON_ARENA_MAX_ARTIFACT
        : NEC_OK;

    public static ZVM_ERROR_CODE CanStartArena(ZVMDungeonTempletBase dungeon) =>
        m_dicGuildDungeonInfoTemplet.Values.FirstOrDefault(stage => stage.SeasonDungeonId == dungeon.m_DungeonID) is { } found
            ? CanStartArena(found.StageArenaIndex)
            : NEC_FAIL_GUILD_DUNGEON_INVALID_SESSION_DUNGEON_ID;

    public static ZVM_ERROR_CODE CanStartBoss() =>
        CanStart() is not NEC_OK and var refusal ? refusal
        : m_BossPlayableCount <= 0 ? NEC_FAIL_GUILD_DUNGEON_BOSS_PLAYABLE
        : m_BossPlayUserUid > 0 ? NEC_FAIL_GUILD_DUNGEON_ARENA_PLAYING
        : m_BossRemainHp <= 0 ? NEC_FAIL_GUILD_DUNGEON_BOSS_ALL_CLEAR
        : NEC_OK;

    public static void SetArenaPlayStart(int arenaIdx, long userUid)
    {
        if (KnownArena(arenaIdx) is { } arena)
        {
            arena.playUserUid = userUid;
            ZVC_SCEN_GUILD_COOP.Current?.RefreshArenaSlot(arenaIdx);
        }
    }

    public static void SetArenaPlayCancel(ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_CANCEL_NOT sPacket) =>
        SetArenaPlayStart(sPacket.arenaIndex, 0);

    public static void SetArenaPlayEnd(ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT sPacket)
    {
        if (KnownArena(sPacket.arenaId) is not { } arena)
        {
            return;
        }

        arena.playUserUid = 0;
        if (sPacket.errorCode == NEC_OK)
        {
            CountMedals(arena, sPacket);
        }

        ZVC_SCEN_GUILD_COOP.Current?.RefreshArenaSlot(sPacket.arenaId);
    }

    static void CountMedals(GuildDungeonArena arena, ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT sPacket)
    {
        var member = FindMember(sPacket.playedUserUid);
        member?.arenaList.Add(new() { arenaId = sPacket.arenaId, grade = sPacket.totalGrade - arena.totalMedalCount });
        arena.totalMedalCount = sPacket.totalGrade;
        if (member is not null && member == Me)
        {
            m_ArenaPlayableCount--;
            m_TryCount++;
        }
    }

    public static void SetBossPlayStart(long userUid)
    {
        if (m_bGuildCoopDataRecved)
        {
            m_BossPlayUserUid = userUid;
            ZVC_SCEN_GUILD_COOP.Current?.RefreshBossInfo();
        }
    }

    public static void SetBossPlayCancel(ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_CANCEL_NOT sPacket) => SetBossPlayStart(0);

    /// <summary>The fight may have brought the boss to its next stage.</summary>
    public static void SetBossPlayEnd(ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT sPacket)
    {
        if (m_bGuildCoopDataRecved)
        {
            TakeBossFight(sPacket);
            ZVC_SCEN_GUILD_COOP.Current?.RefreshBossInfo();
        }
    }

    static void TakeBossFight(ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT sPacket)
    {
        var group = m_cGuildRaidTemplet?.seasonRaidGroup ?? GuildSeasonTemplet.Find(m_SeasonId)?.SeasonRaidGroup ?? 0;
        m_cGuildRaidTemplet = GuildDungeonTempletManager.GetGuildRaidTemplet(group, sPacket.bossStageId);
        if (m_cGuildRaidTemplet is null)
        {
            Log.Error($"GuildRaidTemplet is null - GroupID : {group}, bossStageID : {sPacket.bossStageId}");
            return;
        }

        if (ZVMDungeonManager.GetDungeonTempletBase(sPacket.bossStageId) is not { } boss)
        {
            Log.Error($"ZVMDungeonTempletBase is null - bossStageID : {sPacket.bossStageId}");
            return;
        }

        SetBoss(boss, sPacket.remainHp, playUserUid: 0);
        var member = FindMember(sPacket.playedUserUid);
        member?.bossPoint += sPacket.point;
        if (member is not null && member == Me)
        {
            m_BossPlayableCount--;
            m_TryCount++;
        }
    }

    static GuildDungeonArena? KnownArena(int arenaIdx) => m_bGuildCoopDataRecved ? FindArena(arenaIdx) : null;

    static ZVM_ERROR_CODE CanStart() =>
        m_GuildDungeonState != GuildDungeonState.PlayableGuildDungeon ? NEC_FAIL_GUILD_DUNGEON_SESSION_OUT
        : Me is null ? NEC_FAIL_GUILD_DUNGEON_INVALID_SESSION_DUNGEON_ID
        : NEC_OK;
}
