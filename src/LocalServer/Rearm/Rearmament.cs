namespace Veltrane.LocalServer;

/// <summary>Units that take their next form, and units given up for training data.</summary>
sealed class Rearmament : Feature
{
    public Rearmament(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_REARMAMENT_UNIT_REQ>(Rearm);
        Change<ZVMPacket_EXTRACT_UNIT_REQ>(Extract);
    }

    static ZVMPacket_REARMAMENT_UNIT_ACK Rearm(Player player, ZVMPacket_REARMAMENT_UNIT_REQ request)
    {
        var army = player.User.m_ArmyData;
        var unit = army.GetUnitFromUID(request.unitUid);
        RefusedException.UnlessOk(ZVCRearmamentUtil.CanRearm(player.User, unit, request.rearmamentId));
        var recipe = ZVCRearmamentUtil.GetRearmamentTemplet(request.rearmamentId)!;
        var left = player.Pay(recipe.RearmamentUseItems.Select(static item => (item.ItemId, item.Count)));
        unit!.Rearm(recipe.rearmUnitId, recipe.FromUnitTemplet!, recipe.ToUnitTemplet!);
        army.TryCollectUnit(unit.m_UnitID);
        UnitMissions.Look(player);
        return new() { rearmamentUnitData = unit.DeepCopy(), costItems = left };
    }

    static ZVMPacket_EXTRACT_UNIT_ACK Extract(Player player, ZVMPacket_EXTRACT_UNIT_REQ request)
    {
        var (army, uids) = (player.User.m_ArmyData, request.extractUnitUidList);
        RefusedException.UnlessOk(ZVCRearmamentUtil.CanExtract(player.User, uids));
        var isLucky =
            ZVCRearmamentUtil.HasSynergy(army, uids)
            && ZVMRandom.Range(0, 100) < ZVCRearmamentUtil.GetSynergyIncreasePercentage(army, uids);
        var reply = new ZVMPacket_EXTRACT_UNIT_ACK
        {
            extractUnitUidList = uids,
            rewardItems = Give(player, ZVCRearmamentUtil.GetExtractRewards(army, uids)),
            synergyItems = Give(player, isLucky && ZVMUnitExtractBonuseTemplet.Instance is { } bonus ? [bonus.GetRandom()] : []),
        };
        army.RemoveUnit(uids);
        player.Report(ZVM_MISSION_COND.TRY_EXTRACT_UNIT, uids.Count);
        return reply;
    }

    static ZVMRewardData Give(Player player, List<MiscItemUnit> items) =>
        player.Grant(items.Select(static item => Grants.Of(ZVM_REWARD_TYPE.RT_MISC, item.ItemId, item.Count32)));
}
