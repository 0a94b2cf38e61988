namespace Veltrane.Model;

/// <summary>The recruitment that a contract item carries.</summary>
public sealed partial class MiscContractTemplet : IZVMTemplet
{
    public int m_ContractID;

    public int Key => m_ContractID;

    public static MiscContractTemplet? Find(int key) => ZVMTempletContainer<MiscContractTemplet>.Find(key);

    public void ValidateMiscContract() { }
}
