/*
 * Raises operators in two ways: LevelUp turns materials and credits into experience, and Train
 * uses up one operator for a chance at better skills of another. Both find their operators through
 * Find, check the request, pay, and only then change the operator in place. The outcome of
 * training is rolled separately for each skill by Succeeds.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Operators gain levels from materials, and skill levels from each other.</summary>
sealed class OperatorGrowth : Feature
{
    public OperatorGrowth(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_OPERATOR_LEVELUP_REQ>(LevelUp);
        Change<ZVMPacket_OPERATOR_ENHANCE_REQ>(Train);
    }

    /// <summary>Twins of everybody, so that there is somebody to train with.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Veteran)
        {
            // The list is made beforehand because Grant adds operators to the very dictionary that
            // is being read.
            foreach (var one in player.User.m_ArmyData.m_dicMyOperator.Values.DistinctBy(static one => one.id).ToList())
            {
                var twin = player.Grant(ZVM_REWARD_TYPE.RT_OPERATOR, one.id).operatorList[0].uid;
                // A copy, because Train raises the level within the skill object, and a shared one
                // would rise for both twins.
                Find(player, twin).subSkill = one.subSkill?.DeepCopy();
            }
        }
    }

    static ZVMPacket_OPERATOR_LEVELUP_ACK LevelUp(Player player, ZVMPacket_OPERATOR_LEVELUP_REQ request)
    {
        var (one, materials) = (Find(player, request.targetUnitUid), request.materials);
        RefusedException.Unless(!ZVCOperatorUtil.IsMaximumLevel(one.level), NEC_FAIL_NEGOTIATION_EXP_LOYALTY_FULL);
        RefusedException.Unless(materials.Count > 0, NEC_FAIL_OPERATOR_NOT_ENOUGH_MATERIAL);
        // The order matters: null entries are ruled out before DistinctBy reads their item ids.
        // Each material may be listed only once.
        RefusedException.Unless(
            materials.TrueForAll(static used =>
                used is not null && ZVCOperatorUtil.GetOperatorConstTempletNeogitiation(used.itemId) is not null
            )
                && materials.DistinctBy(static used => used.itemId).Count() == materials.Count,
            NEC_FAIL_NEGOTIATION_INVALID_MATERIAL
        );
        // Every count has to be positive, so that a negative one cannot offset another in the sum,
        // which is taken in 64 bits so that it does not overflow.
        RefusedException.Unless(
            materials.TrueForAll(static used => used.count > 0)
                && materials.Sum(static used => (long)used.count) <= ZVMCommonConst.Negotiation.MaxMaterialUsageLimit,
            NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT
        );
        // Materials and credits go into a single payment.
        var left = player.Pay([
            .. materials.Select(static used => (used.itemId, (long)used.count)),
            (ZVMMain.IMI_CREDIT, ZVCOperatorUtil.CalcNegotiationCostCredit(materials)),
        ]);
        // The results are written straight into the operator, so the reply below already carries
        // the new level and experience.
        ZVCOperatorUtil.CalculateFutureOperatorExpAndLevel(
            one,
            ZVCOperatorUtil.CalcNegotiationTotalExp(materials),
            out one.level,
            out one.exp
        );
        return new() { costItemData = left, operatorUnit = one };
    }

    static ZVMPacket_OPERATOR_ENHANCE_ACK Train(Player player, ZVMPacket_OPERATOR_ENHANCE_REQ request)
    {
        var (host, material) = (Find(player, request.targetUnitUid), Find(player, request.sourceUnitUid));
        var training = new OperatorTraining(host, material);
        RefusedException.UnlessOk(training.Check(player.User, request.transSkill));
        var price = OperatorTraining.PriceFor(host.id) ?? throw new RefusedException(NEC_FAIL_OPERATOR_INVALID_UNIT_ID);
        var left = player.Pay(price.itemId, price.itemCount);
        // Each gain has its own roll, so one may succeed while another fails. The price has been
        // paid by then, whatever comes of it.
        if (training.RaisesMain && Succeeds(ZVCOperatorUtil.GetEnhanceSuccessfulRate(material)))
        {
            host.mainSkill!.level++;
        }

        if (training.RaisesSub && Succeeds(ZVCOperatorUtil.GetEnhanceSuccessfulRate(material)))
        {
            host.subSkill!.level++;
        }

        // Comes last, so a transferred skill replaces whatever the roll before has made of the
        // host's own.
        if (request.transSkill && Succeeds(ZVCOperatorUtil.GetTransferSuccessfulRate(material)))
        {
            host.subSkill = material.subSkill;
        }

        // The material is used up even if every roll has failed. After a transfer its skill object
        // lives on in the host.
        player.User.m_ArmyData.RemoveOperator(material.uid);
        return new()
        {
            operatorUnit = host,
            costItemData = left,
            sourceUnitUid = material.uid,
            transSkill = request.transSkill,
        };
    }

    /// <summary>
    /// The roll is from 0 to 99, so 30 succeeds on 0 to 29, 0 never succeeds and 100 always does.
    /// </summary>
    static bool Succeeds(int percent) => ZVMRandom.Range(0, 100) < percent;

    static ZVMOperator Find(Player player, long uid) =>
        player.User.m_ArmyData.GetOperatorFromUId(uid) ?? throw new RefusedException(NEC_FAIL_OPERATOR_INVALID_UNIT_UID);
}
