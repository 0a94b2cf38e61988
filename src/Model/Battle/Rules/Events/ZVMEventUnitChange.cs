namespace Veltrane.Model;

/// <summary>Another unit takes this one's place.</summary>
[TableRecord]
public sealed partial class ZVMEventUnitChange : ZVMOneTimeEvent
{
    public string m_UnitStrID = "";

    /// <summary>The skin of the new unit by that of the old one.</summary>
    [NotRead]
    public Dictionary<int, int>? m_dicSummonSkin;

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        SummonSkins.Read(cZVMLua, ref m_dicSummonSkin);
        return true;
    }
}
