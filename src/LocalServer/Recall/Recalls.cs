using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Takes a unit or ship back for what its growth cost; for a unit the player picks another.</summary>
sealed class Recalls : Feature
{
    public Recalls(GameServer server)
        : base(server) => Change<ZVMPacket_RECALL_UNIT_REQ>(Recall);

    /// <summary>Only those who joined before the period can be recalled.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        var army = player.User.m_ArmyData;
        var owned = army.m_dicMyUnit.Values.Concat(army.m_dicMyShip.Values);
        foreach (
            var unit in owned.Where(unit => sample != SamplePlayer.Rookie && ZVCRecallManager.FindTemplet(unit, unit.m_regDate) is not null)
        )
        {
            unit.m_regDate = unit.m_regDate.AddMonths(-2);
        }
    }

    static ZVMPacket_RECALL_UNIT_ACK Recall(Player player, ZVMPacket_RECALL_UNIT_REQ request)
    {
        var (user, now) = (player.User, ServiceTime.UtcNow);
        var unit = user.m_ArmyData.GetUnitOrShipFromUID(request.recallUnitUid) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST);
        var entry = ZVCRecallManager.FindTemplet(unit, now) ?? throw new RefusedException(NEC_FAIL_RECALL_NOT_AVAILABLE);
        RefusedException.UnlessOk(ZVCRecallManager.CheckDates(user, unit, entry, now));
        RefusedException.Unless(!unit.isSeized, NEC_FAIL_UNIT_IS_SEIZED);
        RefusedException.Unless(!ZVCRecallManager.IsInUse(user, unit), NEC_FAIL_RECALL_NOT_AVAILABLE);
        RefusedException.Unless(unit.EquipItemUids.All(static uid => uid == 0), NEC_FAIL_UNIT_EQUIP_ITEM);

        var refund = ZVCRecallManager
            .ConvertAll(unit)
            .Select(static item => Grants.Of(ZVM_REWARD_TYPE.RT_MISC, item.ItemID, (int)item.TotalCount));
        user.m_ArmyData.RemoveUnitOrShip(unit.m_UnitUID);
        var reward = player.Grant(refund.Concat(Exchange(entry, request.exchangeUnitId)));
        var history = user.m_RecallHistoryData[entry.UnitId] = new() { unitId = entry.UnitId, lastUpdateDate = now };
        return new()
        {
            removeUnitUid = unit.m_UnitUID,
            exchangeUnitData = reward.unitDataList.FirstOrDefault(),
            historyInfo = history,
            rewardList = reward.miscItemDataList,
        };
    }

    static ZVMRewardInfo[] Exchange(ZVMRecallTemplet entry, int unitId)
    {
        if (ZVMRecallUnitExchangeTemplet.GetUnitGroupTemplet(entry.UnitExchangeGroupId) is not { } offers)
        {
            return [];
        }

        RefusedException.Unless(offers.Any(offer => offer.UnitId == unitId), NEC_FAIL_RECALL_NOT_AVAILABLE);
        return [Grants.Of(ZVM_REWARD_TYPE.RT_UNIT, unitId)];
    }
}
