/*
 * Carries one unit's experience gain, as listed in a reward's unitExpDataList.
 */
namespace Veltrane.Model;

public sealed partial class ZVMRewardUnitExpData : ISerializable
{
    public long m_UnitUid;
    public int m_Exp;
    public int m_BonusExp;
    public int m_BonusRatio;
}
