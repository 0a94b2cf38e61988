namespace Veltrane.Model;

/// <summary>The levels of all operators of a grade.</summary>
public sealed partial class ZVMOperatorExpTemplet(ZVM_UNIT_GRADE grade, List<ZVMOperatorExpData> datas) : IZVMTemplet
{
    public int Key => (int)grade;

    public IReadOnlyList<ZVMOperatorExpData> values => datas;

    public static ZVMOperatorExpTemplet? Find(ZVM_UNIT_GRADE grade) => ZVMTempletContainer<ZVMOperatorExpTemplet>.Find((int)grade);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
