/*
 * Holds one row of stat rates, reads it from the open Lua row and looks rows up by number or text
 * id. LoadFromLua fills a fresh row and hands it out only when complete; both Find methods ask the
 * shared templet container.
 */
namespace Veltrane.Model;

/// <summary>A set of stat rates, which battles name by its text id.</summary>
public sealed partial class ZVMGameStatRateTemplet : IZVMTemplet
{
    public int m_ID;
    public string m_strID = "";
    public ZVMGameStatRate m_StatRate = new();

    public int Key => m_ID;

    public static ZVMGameStatRateTemplet? Find(int key) => ZVMTempletContainer<ZVMGameStatRateTemplet>.Find(key);

    public static ZVMGameStatRateTemplet? Find(string strKey) => ZVMTempletContainer<ZVMGameStatRateTemplet>.Find(strKey);

    /// <summary>Only the rate of equipment may be missing.</summary>
    public static ZVMGameStatRateTemplet? LoadFromLua(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMGameStatRateTemplet();
        var rate = templet.m_StatRate;
        // Stays out of the completeness check below: a missing rate becomes 1, which leaves
        // equipment as it is.
        cZVMLua.GetData("m_EquipStatValueRate", out rate.m_EquipStatRate, 1);
        // The single & does not stop at the first failure, so each field is still read; one
        // missing field is enough to give null.
        var complete =
            cZVMLua.GetData("m_ID", ref templet.m_ID)
            & cZVMLua.GetData("m_strID", ref templet.m_strID)
            & cZVMLua.GetData("m_MainStatFactorRate", ref rate.m_MainStatFactorRate)
            & cZVMLua.GetData("m_SubStatRate", ref rate.m_SubStatValueRate)
            & cZVMLua.GetData("NST_HP", ref rate.m_HPRate)
            & cZVMLua.GetData("NST_ATK", ref rate.m_ATKRate)
            & cZVMLua.GetData("NST_DEF", ref rate.m_DEFRate)
            & cZVMLua.GetData("NST_CRITICAL", ref rate.m_CRITRate)
            & cZVMLua.GetData("NST_HIT", ref rate.m_HITRate)
            & cZVMLua.GetData("NST_EVADE", ref rate.m_EvadeRate);
        return complete ? templet : null;
    }
}
