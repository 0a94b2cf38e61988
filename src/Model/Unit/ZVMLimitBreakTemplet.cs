namespace Veltrane.Model;

/// <summary>One limit break level. From the fourth on they are called transcendence.</summary>
public sealed partial class ZVMLimitBreakTemplet : IZVMTemplet
{
    /// <summary>The limit break level; 0 for a unit without any.</summary>
    public int m_iLBRank;

    /// <summary>Unit level needed to get there.</summary>
    public int m_iRequiredLevel;

    /// <summary>The level cap there.</summary>
    public int m_iMaxLevel;

    /// <summary>Duplicates consumed to get there.</summary>
    public int m_iUnitRequirement;

    public bool m_bTranscendence;

    public int Key => m_iLBRank;

    public static ZVMLimitBreakTemplet? Find(int key) => ZVMTempletContainer<ZVMLimitBreakTemplet>.Find(key);

    public static ZVMLimitBreakTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMLimitBreakTemplet();
        var complete =
            cZVMLua.GetData("m_iLBRank", ref templet.m_iLBRank)
            & cZVMLua.GetData("m_iRequiredLevel", ref templet.m_iRequiredLevel)
            & cZVMLua.GetData("m_iMaxLevel", ref templet.m_iMaxLevel)
            & cZVMLua.GetData("m_iUnitRequirement", ref templet.m_iUnitRequirement)
            & cZVMLua.GetData("m_bTranscendence", ref templet.m_bTranscendence);
        return complete ? templet : null;
    }
}
