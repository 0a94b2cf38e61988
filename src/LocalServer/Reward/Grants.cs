using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Turns what a mail, a mission or a product promises into the things that a player gets.</summary>
public static class Grants
{
    public static ZVMRewardInfo Of(ZVM_REWARD_TYPE type, int id, int count = 1) =>
        new()
        {
            rewardType = type,
            ID = id,
            Count = count,
        };

    /// <summary>Only makes the reward. The player gets it through <see cref="Player.Grant(ZVMRewardData)"/>.</summary>
    public static ZVMRewardData Make(Player player, IEnumerable<ZVMRewardInfo> promised)
    {
        var reward = new ZVMRewardData();
        foreach (var info in promised)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(info.Count);
            Add(reward, info, player);
        }

        return reward;
    }

    /// <summary>Whether there is room for all units, ships, operators and equipment among them.</summary>
    public static bool HasRoom(ZVMUserData user, IReadOnlyCollection<ZVMRewardInfo> promised)
    {
        var army = user.m_ArmyData;
        var equipment = promised.Where(static info => info.rewardType == ZVM_REWARD_TYPE.RT_EQUIP).Sum(static info => info.Count);
        return (equipment == 0 || user.m_InventoryData.CanGetMoreEquipItem(equipment))
            && Fits(Count(ZVM_REWARD_TYPE.RT_UNIT, isTrophy: false), army.m_dicMyUnit.Count, army.m_MaxUnitCount)
            && Fits(Count(ZVM_REWARD_TYPE.RT_UNIT, isTrophy: true), army.m_dicMyTrophy.Count, army.m_MaxTrophyCount)
            && Fits(Count(ZVM_REWARD_TYPE.RT_SHIP), army.m_dicMyShip.Count, army.m_MaxShipCount)
            && Fits(Count(ZVM_REWARD_TYPE.RT_OPERATOR), army.m_dicMyOperator.Count, army.m_MaxOperatorCount);

        // Gifts may have filled a room beyond its size, which is no reason to refuse what goes elsewhere.
        static bool Fits(int more, int held, int most) => more == 0 || held + more <= most;

        int Count(ZVM_REWARD_TYPE type, bool isTrophy = false) =>
            promised
                .Where(info => info.rewardType == type && ZVMUnitManager.GetUnitTempletBase(info.ID)?.IsTrophy() == isTrophy)
                .Sum(static info => info.Count);
    }

    /// <summary>Refuses what there is no room for, and says which room is full.</summary>
    public static void CheckRoom(ZVMUserData user, IEnumerable<ZVMRewardInfo> promised)
    {
        foreach (var kind in promised.GroupBy(FullCode))
        {
            RefusedException.Unless(kind.Key == NEC_OK || HasRoom(user, [.. kind]), kind.Key);
        }

        static ZVM_ERROR_CODE FullCode(ZVMRewardInfo info) =>
            info.rewardType switch
            {
                ZVM_REWARD_TYPE.RT_UNIT => ZVMUnitManager.GetUnitTempletBase(info.ID)?.IsTrophy() == true
                    ? NEC_FAIL_TROPHY_FULL
                    : NEC_FAIL_ARMY_FULL,
                ZVM_REWARD_TYPE.RT_SHIP => NEC_FAIL_SHIP_FULL,
                ZVM_REWARD_TYPE.RT_OPERATOR => NEC_FAIL_OPERATOR_FULL,
                ZVM_REWARD_TYPE.RT_EQUIP => NEC_FAIL_EQUIP_ITEM_FULL,
                _ => NEC_OK,
            };
    }

    static void Add(ZVMRewardData reward, ZVMRewardInfo info, Player player)
    {
        switch (info.rewardType)
        {
            case ZVM_REWARD_TYPE.RT_NONE:
                break;
            case ZVM_REWARD_TYPE.RT_MISC:
                AddItem(reward, info);
                break;
            case ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP:
                reward.unitDataList.AddRange(Repeat(info, templet => NewUnits.Unit(templet, player.NewUid())));
                break;
            case ZVM_REWARD_TYPE.RT_OPERATOR:
                reward.operatorList.AddRange(Repeat(info, templet => NewUnits.Operator(templet, player.NewUid())));
                break;
            case ZVM_REWARD_TYPE.RT_EQUIP:
                var equip =
                    ZVMItemManager.GetEquipTemplet(info.ID) ?? throw new InvalidDataException($"no such equipment: {info.DebugName}");
                reward.equipItemDataList.AddRange(Enumerable.Range(0, info.Count).Select(_ => NewEquipment.Make(equip, player.NewUid())));
                break;
            case ZVM_REWARD_TYPE.RT_MOLD:
                reward.Upsert(new ZVMMoldItemData(info.ID, info.Count));
                break;
            case ZVM_REWARD_TYPE.RT_USER_EXP:
                reward.userExp += info.Count;
                break;
            case ZVM_REWARD_TYPE.RT_SKIN:
                reward.skinIdList.Add(info.ID);
                break;
            case ZVM_REWARD_TYPE.RT_MISSION_POINT:
                AddMissionPoints(reward, info);
                break;
            case ZVM_REWARD_TYPE.RT_BUFF:
                var buff = ZVMCompanyBuffTemplet.Find(info.ID) ?? throw new InvalidDataException($"no such buff: {info.DebugName}");
                reward.companyBuffDataList.Add(new(buff, ServiceTime.UtcNow));
                break;
            case ZVM_REWARD_TYPE.RT_EMOTICON:
                reward.emoticonList.Add(info.ID);
                break;
            case ZVM_REWARD_TYPE.RT_BINGO_TILE:
                reward.bingoTileList.Add(new() { eventId = info.ID, tileIndex = info.Count });
                break;
            case ZVM_REWARD_TYPE.RT_PASS_EXP:
                reward.Additional.eventPassExpDelta += info.Count;
                break;
            default:
                throw new NotSupportedException($"cannot grant {info.DebugName}");
        }
    }

    /// <summary>Some of what tables call an item is kept elsewhere: furniture in the office, two kinds of points by the guild.</summary>
    static void AddItem(ZVMRewardData reward, ZVMRewardInfo info)
    {
        if (ZVMItemMiscTemplet.Find(info.ID)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_INTERIOR)
        {
            reward.Upsert(new ZVMInteriorData { itemId = info.ID, count = info.Count });
        }
        else if (info.ID == ZVMMain.IMI_GUILD_EXP)
        {
            reward.Additional.guildExpDelta += info.Count;
        }
        else if (info.ID == ZVMMain.IMI_GUILD_UNION_POINT)
        {
            reward.Additional.unionPointDelta += info.Count;
        }
        else
        {
            var isPaid = info.paymentType == ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID;
            reward.Upsert(new ZVMItemMiscData(info.ID, isPaid ? 0 : info.Count, isPaid ? info.Count : 0));
        }
    }

    static void AddMissionPoints(ZVMRewardData reward, ZVMRewardInfo info)
    {
        switch (info.ID)
        {
            case ZVMMain.IMI_DAILY_REPEAT_POINT:
                reward.dailyMissionPoint += info.Count;
                break;
            case ZVMMain.IMI_WEEKLY_REPEAT_POINT:
                reward.weeklyMissionPoint += info.Count;
                break;
            default:
                reward.AddAchievePoint(info.Count);
                break;
        }
    }

    static IEnumerable<T> Repeat<T>(ZVMRewardInfo info, Func<ZVMUnitTempletBase, T> make)
    {
        var templet = ZVMUnitManager.GetUnitTempletBase(info.ID) ?? throw new InvalidDataException($"no such unit: {info.DebugName}");
        return Enumerable.Range(0, info.Count).Select(_ => make(templet));
    }
}
