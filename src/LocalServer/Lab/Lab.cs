/*
 * Handles three requests that spend a player's resources on one unit: experience for its stats, a
 * limit break, or a higher skill level. Each handler gets the unit through Find, lets a game
 * manager judge the request, pays, and only then changes the unit and reports the deed. A failed
 * check leaves by RefusedException, so these checks have to stay ahead of the first change.
 */
namespace Veltrane.LocalServer;

/// <summary>Enhancement, limit breaks and skill training, whether asked for in the lab or in a unit's file.</summary>
sealed class Lab : Feature
{
    public Lab(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_ENHANCE_UNIT_REQ>(Enhance);
        Change<ZVMPacket_LIMIT_BREAK_UNIT_REQ>(BreakLimit);
        Change<ZVMPacket_UNIT_SKILL_UPGRADE_REQ>(Train);
    }

    static ZVMPacket_ENHANCE_UNIT_ACK Enhance(Player player, ZVMPacket_ENHANCE_UNIT_REQ request)
    {
        var (army, fed) = (player.User.m_ArmyData, request.consumeUnitUIDList);
        var unit = Find(player, request.unitUID);
        // A UID given twice is refused: [5, 5] has one distinct entry but a count of two. Cost and
        // gain are both worked out from this list.
        RefusedException.Unless(fed.Distinct().Count() == fed.Count, ZVM_ERROR_CODE.NEC_FAIL_UNIT_INVALID_UNIT_UID);
        RefusedException.UnlessOk(ZVMEnhanceManager.CanEnhance(player.User, unit, fed));
        var left = player.Pay(ZVMMain.IMI_CREDIT, ZVMEnhanceManager.CalculateCreditCost(fed));
        var role = ZVMUnitManager.GetUnitTempletBase(unit)!.m_ZVM_UNIT_ROLE_TYPE;
        // The gain is worked out from UIDs and the army, so the fed units must still be in it
        // here; RemoveUnit comes after the loop.
        foreach (var (stat, gain) in ZVMEnhanceManager.CalculateExpGain(army, fed, role))
        {
            // Experience above the stat's maximum is lost: 90 with a gain of 30 and a maximum of
            // 100 ends at 100.
            unit.m_listStatEXP[(int)stat] = Math.Min(unit.m_listStatEXP[(int)stat] + gain, ZVMEnhanceManager.CalculateMaxEXP(unit, stat));
        }

        army.RemoveUnit(fed);
        player.Report(ZVM_MISSION_COND.UNIT_ENCHANT, subject: unit.m_UnitID);
        return new()
        {
            unitUID = unit.m_UnitUID,
            statExpList = [.. unit.m_listStatEXP],
            consumeUnitUIDList = fed,
            costItemData = left,
        };
    }

    static ZVMPacket_LIMIT_BREAK_UNIT_ACK BreakLimit(Player player, ZVMPacket_LIMIT_BREAK_UNIT_REQ request)
    {
        var unit = Find(player, request.unitUID);
        RefusedException.UnlessOk(ZVMUnitLimitBreakManager.CanLimitBreak(player.User, unit, request.consumeUnitUIDList, out var cost));
        var left = player.Pay(cost.Select(static item => (item.ItemID, item.TotalCount)));
        player.User.m_ArmyData.RemoveUnit(request.consumeUnitUIDList);
        unit.m_LimitBreakLevel++;
        // Asked after the increment, so the unit's new level is the one judged when choosing the
        // deed.
        var hasTranscended = ZVMUnitLimitBreakManager.IsTranscendenceUnit(unit);
        player.Report(
            hasTranscended ? ZVM_MISSION_COND.UNIT_LIMITBREAK_CONFLUENCE : ZVM_MISSION_COND.UNIT_LIMITBREAK,
            subject: unit.m_UnitID
        );
        return new()
        {
            unitData = unit.DeepCopy(),
            consumeUnitUIDList = request.consumeUnitUIDList,
            costItemDataList = left,
        };
    }

    static ZVMPacket_UNIT_SKILL_UPGRADE_ACK Train(Player player, ZVMPacket_UNIT_SKILL_UPGRADE_REQ request)
    {
        var unit = Find(player, request.unitUID);
        RefusedException.UnlessOk(ZVMUnitSkillManager.CanTrainSkill(player.User, unit, request.skillID));
        // Looks up the level above the present one for its price. The "!" relies on CanTrainSkill
        // having refused a skill that cannot go higher.
        var next = ZVMUnitSkillManager.GetSkillTemplet(request.skillID, unit.GetUnitSkillLevel(request.skillID) + 1)!;
        var left = player.Pay(next.m_lstUpgradeReqItem.Select(static item => (item.ItemID, (long)item.ItemCount)));
        unit.m_aUnitSkillLevel[unit.GetUnitSkillIndex(request.skillID)] = next.m_Level;
        player.Report(ZVM_MISSION_COND.UNIT_TRAINING, subject: unit.m_UnitID);
        return new()
        {
            unitUID = unit.m_UnitUID,
            skillID = request.skillID,
            skillLevel = next.m_Level,
            costItemDataList = left,
        };
    }

    /// <summary>
    /// The lookup may find nothing; CanGrowUnit gets that result as it is, and only its OK lets the
    /// unit through as not null.
    /// </summary>
    static ZVMUnitData Find(Player player, long uid)
    {
        var unit = player.User.m_ArmyData.GetUnitFromUID(uid);
        RefusedException.UnlessOk(ZVMUnitManager.CanGrowUnit(unit, player.User));
        return unit!;
    }
}
