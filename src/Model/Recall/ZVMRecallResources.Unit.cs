namespace Veltrane.Model;

public sealed partial class ZVMRecallResources
{
    /// <summary>As negotiation materials of the best kind, with the credit that their use costs.</summary>
    internal void RecallExperience()
    {
        var total = (unitData.GetExpTemplet()?.m_iExpCumulated ?? 0) + unitData.m_iUnitLevelEXP;
        if (total <= 0 || ZVMCommonConst.Negotiation.ValidMaterials.MaxBy(material => material.Exp) is not { Exp: > 0 } best)
        {
            return;
        }

        // Single precision, as the server counts.
        var count = (int)MathF.Ceiling((float)total / best.Exp);
        AddResource(best.ItemId, count);
        AddResource(ZVMMain.IMI_CREDIT, count * best.Credit);
    }
}
