using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Experience and loyalty for materials and credits. A great deal adds experience to what the screen has promised.</summary>
sealed class Negotiations : Feature
{
    public Negotiations(GameServer server)
        : base(server) => Change<ZVMPacket_NEGOTIATE_REQ>(Negotiate);

    static ZVMPacket_NEGOTIATE_ACK Negotiate(Player player, ZVMPacket_NEGOTIATE_REQ request)
    {
        var (materials, selection) = (request.materials, request.negotiateBossSelection);
        var unit = player.User.m_ArmyData.GetUnitFromUID(request.unitUid);
        RefusedException.UnlessOk(ZVCNegotiateManager.CanTargetNegotiate(player.User, unit));
        RefusedException.Unless(Enum.IsDefined(selection), NEC_FAIL_NEGOTIATION_INVALID_BOSS_SELECTION);
        CheckMaterials(materials);
        RefusedException.UnlessOk(ZVCNegotiateManager.CanStartNegotiate(player.User, unit, selection, materials));

        var salary = ZVCNegotiateManager.GetNegotiateSalary(player.User, materials, selection);
        var left = player.Pay([.. materials.Select(static used => (used.itemId, (long)used.count)), (ZVMMain.IMI_CREDIT, salary)]);
        var result = ZVMCommonConst.Negotiation.DecideResult(selection);
        Grow(unit!, request, result);
        player.Report(ZVM_MISSION_COND.NEGOTIATION_TRY, subject: unit!.m_UnitID);
        if (result == NEGOTIATE_RESULT.SUCCESS)
        {
            player.Report(ZVM_MISSION_COND.NEGOTIATION_SUCCESS, subject: unit.m_UnitID);
        }

        return new()
        {
            negotiateResult = result,
            finalSalary = (int)salary,
            targetUnitUid = unit.m_UnitUID,
            targetUnitLevel = unit.m_UnitLevel,
            targetUnitExp = unit.m_iUnitLevelEXP,
            targetUnitLoyalty = unit.loyalty,
            costItemDataList = left,
        };
    }

    static void CheckMaterials(List<MiscItemData> materials)
    {
        RefusedException.Unless(materials.Count > 0, NEC_FAIL_NEGOTIATION_NOT_ENOUGH_MATERIAL);
        var named = new HashSet<int>();
        foreach (var used in materials)
        {
            var isMaterial = used is not null && ZVMCommonConst.Negotiation.TryGetMaterial(used.itemId, out _);
            RefusedException.Unless(isMaterial && named.Add(used!.itemId), NEC_FAIL_NEGOTIATION_INVALID_MATERIAL);
            RefusedException.Unless(used!.count > 0, NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT);
        }
    }

    static void Grow(ZVMUnitData unit, ZVMPacket_NEGOTIATE_REQ request, NEGOTIATE_RESULT result)
    {
        var exp = ZVCNegotiateManager.GetNegotiateExp(request.materials, unit.isPermanentContract);
        if (result == NEGOTIATE_RESULT.SUCCESS)
        {
            exp += exp * ZVMCommonConst.Negotiation.Result_SuccessAdditionalExpPercent / 100;
        }

        ZVCExpManager.CalculateFutureUnitExpAndLevel(unit, exp, out unit.m_UnitLevel, out unit.m_iUnitLevelEXP);
        Loyalty.Grow(unit, ZVCNegotiateManager.GetNegotiateLoyalty(request.materials, request.negotiateBossSelection));
    }
}
