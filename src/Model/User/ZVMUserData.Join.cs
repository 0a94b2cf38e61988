/*
 * Turns a join reply into a user record and writes a record back into a reply. FromJoin and
 * FillJoin mirror each other, with the PvP parts split off into TakePvp and FillPvp. Objects are
 * handed over by reference, while keyed collections travel as lists and are keyed again on
 * arrival. The PvP point charge time is UTC in the record and service time in the reply.
 */
namespace Veltrane.Model;

/// <remarks>Much of the record travels beside it in the join reply. Whatever is added to one direction belongs in the other too.</remarks>
public sealed partial class ZVMUserData
{
    /// <summary>The whole record of a join reply. Nothing is copied; an absent part leaves the one that a record starts with.</summary>
    public static ZVMUserData FromJoin(ZVMPacket_JOIN_LOBBY_ACK join)
    {
        // A reply without a record starts an empty one, and the other fields are then laid over
        // it.
        var user = join.userData ?? new();
        // The army needs its owner early: RemoveShip, for one, reaches the module candidate
        // through it.
        user.m_ArmyData.SetOwner(user);
        user.TakePvp(join);
        user.UpdateConsumerPackageData(join.consumerPackages);
        user.m_enableAccountLink = join.enableAccountLink;
        user.m_ShopData.totalPaidAmount = join.totalPaidAmount;
        user.m_ShopData.m_lstChainTabResetData = join.shopChainTabNestResetList;
        user.SetReturningUserStates(join.ReturningUserStates);
        user.SetStagePlayData(join.stagePlayDataList);
        user.m_ShipCmdModuleCandidate = join.shipSlotCandidate;
        user.m_EquipTuningCandidate = join.equipTuningCandidate;
        // Assigning by key lets the last entry win when a stage id comes twice, where Add would
        // throw.
        join.phaseClearDataList?.ForEach(clear => user.PhaseClears[clear.stageId] = clear);
        user.kakaoMissionData = join.kakaoMissionData;
        user.OfficeData.SetData(join.officeState);
        user.TrimData.trimIntervalData = join.trimIntervalData;
        user.TrimData.trimClearList = join.trimClearList;
        // Without guild data the time becomes the zero date.
        user.m_GuildJoinDisableTime = join.privateGuildData?.guildJoinDisableTime ?? default;
        user.m_eventCollectionInfo = join.eventCollectionInfo;
        return user;
    }

    /// <summary>The inverse of <see cref="FromJoin"/>. The reply's other fields stay as they are.</summary>
    public void FillJoin(ZVMPacket_JOIN_LOBBY_ACK join)
    {
        // The reply holds this very object, so later changes to the record show in it.
        join.userData = this;
        join.friendCode = m_FriendCode;
        join.backGroundInfo = backGroundInfo ?? new();
        FillPvp(join);
        join.consumerPackages = [.. m_dicConsumerPackageData.Values];
        join.enableAccountLink = m_enableAccountLink;
        join.totalPaidAmount = m_ShopData.totalPaidAmount;
        join.shopChainTabNestResetList = m_ShopData.m_lstChainTabResetData;
        join.ReturningUserStates = [.. m_dicReturningUserState.Values];
        join.stagePlayDataList = [.. m_dicStagePlayData.Values];
        // A missing candidate goes out as an empty object, so after a round trip the field is no
        // longer null. Code that reads it must therefore look at the contents as well.
        join.shipSlotCandidate = m_ShipCmdModuleCandidate ?? new();
        join.equipTuningCandidate = m_EquipTuningCandidate ?? new();
        join.phaseClearDataList = [.. PhaseClears.Values];
        join.kakaoMissionData = kakaoMissionData;
        // Created only when absent, so that a state already in the reply keeps what Fill does not
        // write.
        OfficeData.Fill(join.officeState ??= new());
        join.trimIntervalData = TrimData.trimIntervalData ?? new();
        join.trimClearList = TrimData.trimClearList ?? [];
        (join.privateGuildData ??= new()).guildJoinDisableTime = m_GuildJoinDisableTime;
        join.eventCollectionInfo = EventCollectionInfo;
    }

    void TakePvp(ZVMPacket_JOIN_LOBBY_ACK join)
    {
        // An absent state keeps the one that the record brought along.
        m_AsyncData = join.asyncPvpState ?? m_AsyncData;
        m_LeagueData = join.leaguePvpState ?? m_LeagueData;
        m_NpcData = join.npcPvpData ?? m_NpcData;
        LastPvpPointChargeTimeUTC = UnlessOpen(join.pvpPointChargeTime, ServiceTime.ToUtcTime);
        // Starting afresh keeps entries already in the record from mixing with those of the reply.
        m_LeaguePvpHistory = new();
        m_LeaguePvpHistory.Add(join.leaguePvpHistories);
        m_PrivatePvpHistory = new();
        m_PrivatePvpHistory.Add(join.privatePvpHistories);
        (m_RankOpen, m_LeagueOpen) = (join.rankPvpOpen, join.leaguePvpOpen);
    }

    void FillPvp(ZVMPacket_JOIN_LOBBY_ACK join)
    {
        join.asyncPvpState = m_AsyncData;
        join.leaguePvpState = m_LeagueData;
        join.npcPvpData = m_NpcData;
        // Undoes the conversion made in TakePvp, so the two must change together.
        join.pvpPointChargeTime = UnlessOpen(LastPvpPointChargeTimeUTC, ServiceTime.FromUtcTime);
        join.leaguePvpHistories = [.. m_LeaguePvpHistory.list];
        join.privatePvpHistories = [.. m_PrivatePvpHistory.list];
        (join.rankPvpOpen, join.leaguePvpOpen) = (m_RankOpen, m_LeagueOpen);
    }

    /// <summary>
    /// The two ends of the DateTime range pass through unconverted. Shifted by a few hours,
    /// MinValue would become an ordinary date that no longer equals it, or the result would leave
    /// the range and throw.
    /// </summary>
    static DateTime UnlessOpen(DateTime time, Func<DateTime, DateTime> convert) =>
        time == DateTime.MinValue || time == DateTime.MaxValue ? time : convert(time);
}
