namespace Veltrane.Client;

/// <summary>The root of a contract's picture, on the recruitment screen or in the events' window.</summary>
public sealed class ZVCUIContractBanner : Component
{
    public Label? m_txtRemainCount;
    public Animator? m_Ani;
    public SceneObject? m_objEventTag;

    [NotInLayout]
    public int ContractID { get; set; }

    public void SetActiveEventTag(bool bValue) => m_objEventTag?.SetActive(bValue);

    public void SetEnableAnimator(bool bValue) => m_Ani?.Enabled = bValue;

    public void SetRemainCount(int count) => m_txtRemainCount?.Text = ZVCStringTable.GetString("SI_DP_CONTRACT_COUNT_ONE_PARAM", count);
}
