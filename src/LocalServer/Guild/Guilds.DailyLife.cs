using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// What members do for their guild, and the guild for them.
public sealed partial class Guilds
{
    static GuildTemplet Rules => ZVMCommonConst.Guild;

    /// <summary>The guild gets its share of whatever a player is given.</summary>
    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        var (exp, points) = (reward.Additional.guildExpDelta, reward.Additional.unionPointDelta);
        if (exp + points > 0 && UidOf(player) is > 0 and var uid)
        {
            var guild = Open(uid);
            guild.UnionPoints += points;
            var before = guild.Level;
            Contribute(guild, guild.Members[player.Uid], exp, ServiceTime.Now);
            Announce(guild);
            if (guild.Level > before)
            {
                TellLevel(guild);
            }

            CelebrateLevel(guild, before);
        }
    }

    void AnswerDailyLife()
    {
        Change<ZVMPacket_GUILD_ATTENDANCE_REQ>(Attend);
        Change<ZVMPacket_GUILD_DONATION_REQ>(Donate);
        Change<ZVMPacket_GUILD_BUY_BUFF_REQ>(BuyBuff);
        Change<ZVMPacket_GUILD_BUY_WELFARE_POINT_REQ>(BuyWelfarePoints);
    }

    ZVMPacket_GUILD_ATTENDANCE_ACK Attend(Player player, ZVMPacket_GUILD_ATTENDANCE_REQ request)
    {
        var (guild, now) = (Of(player, request.guildUid), ServiceTime.Now);
        var member = guild.Members[player.Uid];
        RefusedException.Unless(DailyReset.IsOutOfDate(now, member.LastAttendance), NEC_FAIL_GUILD_ATTENDANCE_DUPLICATE_REQUEST);
        CountAttendance(guild, member, now);
        player.State<GuildLetters>().LastAttendance = now;
        var yesterday = guild.Attendance.GetValueOrDefault(DailyReset.GetDateExpression(now.AddDays(-1)));
        var gifts = GuildAttendanceTemplet
            .Instance.GetRewards(yesterday)
            .Select(static one => Grants.Of(one.RewardType, one.ItemID, one.Count));
        var reward = player.Grant(gifts.Append(Grants.Of(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_GUILD_EXP, Rules.AttendanceExp)));
        player.Report(ZVM_MISSION_COND.GUILD_ATTENDANCE);
        return new()
        {
            guildUid = guild.Uid,
            lastAttendanceDate = now,
            memberJoinDate = member.Joined,
            rewardData = reward,
            additionalReward = reward.Additional,
            yesterdayAttendanceCount = yesterday,
            todayAttendanceCount = guild.Attendance[DailyReset.GetDateExpression(now)],
        };
    }

    ZVMPacket_GUILD_DONATION_ACK Donate(Player player, ZVMPacket_GUILD_DONATION_REQ request)
    {
        var (guild, now, mine) = (Of(player, request.guildUid), ServiceTime.Now, PrivateData(player));
        var donation = GuildDonationTemplet.Find(request.donationId) ?? throw new RefusedException(NEC_FAIL_GUILD_INVALID_DONATION_ID);
        var today = DailyReset.CalcLastReset(now);
        var count = mine.lastDailyResetDate < today ? 0 : mine.donationCount;
        RefusedException.Unless(!IsFirstDay(guild.Members[player.Uid], now), NEC_FAIL_GUILD_DONATION_JOIN_DATE_LIMIT);
        RefusedException.Unless(count < Rules.DailyDonationCount, NEC_FAIL_GUILD_DONATION_DAILY_LIMIT);
        var left = player.Pay((donation.reqItemUnit.ItemId, donation.reqItemUnit.Count));
        (mine.donationCount, mine.lastDailyResetDate) = (count + 1, today);
        var reward = player.Grant(donation.m_DonationReward.Select(static one => Grants.Of(one.RewardType, one.RewardID, one.RewardValue)));
        player.Report(ZVM_MISSION_COND.GUILD_DONATE);
        return new()
        {
            donationId = donation.ID,
            costItemDataList = left,
            rewardData = reward,
            additionalReward = reward.Additional,
            donationCount = mine.donationCount,
            lastDailyResetDate = mine.lastDailyResetDate,
        };
    }

    ZVMPacket_GUILD_BUY_BUFF_ACK BuyBuff(Player player, ZVMPacket_GUILD_BUY_BUFF_REQ request)
    {
        var guild = Of(player, request.guildUid);
        var welfare =
            GuildWelfareTemplet.Find(request.welfareId) is { BuffTemplet: not null } found
            && ZVMContentUnlockManager.IsContentUnlocked(player.User, found.m_UnlockInfo)
                ? found
                : throw new RefusedException(NEC_FAIL_GUILD_INVALID_WELFARE_ID);
        var reply = new ZVMPacket_GUILD_BUY_BUFF_ACK { guildUid = guild.Uid, welfareId = welfare.ID };
        if (welfare.WelfareCategory == WELFARE_BUFF_TYPE.PERSONAL)
        {
            RefusedException.Unless(!HasBuffOf(player, welfare), NEC_FAIL_GUILD_PERSONAL_BUFF_ALREADY_ACTIVATING);
            reply.costItemDataList = player.Pay((welfare.WelfareRequireItemID, welfare.WelfareRequireItemValue));
            AddBuff(player, welfare);
        }
        else
        {
            RefusedException.Unless(guild.Members[player.Uid].Grade != GuildMemberGrade.Member, NEC_FAIL_GUILD_NOT_ENOUGH_GRADE);
            RefusedException.Unless(!HasBuffOf(player, welfare), NEC_FAIL_GUILD_BUFF_STILL_ACTIVATING);
            if (guild.UnionPoints < welfare.WelfareRequireItemValue)
            {
                // The refusal tells the client how many points there really are.
                (reply.errorCode, reply.unionPoint) = (NEC_FAIL_GUILD_NOT_ENOUGH_UNION_POINT, guild.UnionPoints);
                return reply;
            }

            guild.UnionPoints -= welfare.WelfareRequireItemValue;
            foreach (var member in PlayersOf(guild))
            {
                AddBuff(member, welfare);
            }

            Announce(guild);
        }

        reply.unionPoint = guild.UnionPoints;
        return reply;
    }

    ZVMPacket_GUILD_BUY_WELFARE_POINT_ACK BuyWelfarePoints(Player player, ZVMPacket_GUILD_BUY_WELFARE_POINT_REQ request)
    {
        var guild = Of(player, request.guildUid);
        var bought = player.User.m_InventoryData.GetItemMisc(GuildTemplet.WelfarePointMiscId)?.CountPaid ?? 0;
        RefusedException.Unless(request.buyCount == Rules.WelfarePointBuyAmount, NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(bought + request.buyCount <= Rules.WelfarePointBuyLimit, NEC_FAIL_GUILD_WELFARE_POINT_LIMIT);
        var points = Grants.Of(ZVM_REWARD_TYPE.RT_MISC, GuildTemplet.WelfarePointMiscId, request.buyCount);
        points.paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID;
        return new()
        {
            guildUid = guild.Uid,
            costItemDataList = player.Pay((ZVMMain.IMI_QUARTZ, Rules.WelfarePointPrice)),
            rewardData = player.Grant([points]),
        };
    }

    static bool HasBuffOf(Player player, GuildWelfareTemplet welfare) =>
        CompanyBuffs
            .InForce(player.User)
            .Exists(buff => GuildWelfareTemplet.GetCompanyBuffGroups(welfare.CompanyBuffGroupID)!.Contains(buff.Id));

    static void AddBuff(Player player, GuildWelfareTemplet welfare)
    {
        // Buffs that have run out are dropped first, or one of them would lengthen the new one.
        player.User.m_companyBuffDataList = CompanyBuffs.InForce(player.User);
        var buff = new ZVMCompanyBuffData(welfare.BuffTemplet!, ServiceTime.UtcNow);
        player.User.AddCompanyBuff(buff);
        player.Send(new ZVMPacket_COMPANY_BUFF_ADD_NOT { companyBuffData = buff });
    }

    /// <summary>Nobody donates on the day of joining.</summary>
    static bool IsFirstDay(GuildMember member, DateTime time) => !DailyReset.IsOutOfDate(time, member.Joined);

    static void CountAttendance(Guild guild, GuildMember member, DateTime time)
    {
        member.LastAttendance = time;
        guild.CountAttendance(time);
    }

    static void Contribute(Guild guild, GuildMember member, long exp, DateTime time)
    {
        guild.GainExp(exp);
        member.GainPoints(exp, time);
    }

    /// <summary>What the new levels bring goes to everybody who belongs to the guild.</summary>
    void CelebrateLevel(Guild guild, int before)
    {
        if (guild.Level <= before)
        {
            return;
        }

        var line = TextOf(Rules.SystemChatLevelUp, guild.Level);
        Say(guild.Uid, writer: 0, line, type: ChatMessageType.SystemLevelUp, parameter: guild.Level);
        var points = Enumerable.Range(before + 1, guild.Level - before).Sum(static level => GuildExpTemplet.Find(level)?.WelfarePoint ?? 0);
        foreach (var player in PlayersOf(guild))
        {
            Posts.Deliver(
                player,
                "SI_MAIL_GUILD_LEVEL_TITLE",
                "SI_MAIL_GUILD_LEVEL_DESC",
                TimeSpan.FromDays(Rules.FirstJoinPostExpireDay),
                Grants.Of(ZVM_REWARD_TYPE.RT_MISC, GuildTemplet.WelfarePointMiscId, points)
            );
        }
    }

    void TellLevel(Guild guild)
    {
        var (level, exp) = GuildLevelTemplet.CalculateCurrentLevel(guild.Exp);
        Tell(
            guild,
            new ZVMPacket_GUILD_LEVEL_UP_NOT
            {
                guildUid = guild.Uid,
                guildLevel = level,
                guildLevelExp = exp,
                guildTotalExp = guild.Exp,
                levelUpTime = ServiceTime.Now,
            }
        );
    }
}
