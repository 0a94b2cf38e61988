/*
 * A battle condition record, keyed by its number; joining and validating it do nothing.
 */
namespace Veltrane.Model;

public sealed partial class ZVMBattleConditionTemplet : IZVMTemplet
{
    public int m_BCondID;
    public string m_BCondStrID = "";

    public int Key => m_BCondID;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
