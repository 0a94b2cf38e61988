namespace Veltrane.Client;

/// <summary>The face of somebody whom a contract's count of tries leads to.</summary>
public sealed class ContractConfirmationSDFace : Component
{
    public Image m_imgFace = null!;
    public SceneObject m_objCheck = null!;

    public void SetData(ContractTempletBase contract, ZVMUnitTempletBase? unit)
    {
        Object.SetActive(unit is not null);
        if (unit is not null)
        {
            m_imgFace.Sprite = ZVCResourceUtility.GetOrLoadMinimapFaceIcon(unit);
            m_objCheck.SetActive(contract.HasBrought(unit));
        }
    }
}
