namespace Veltrane.Client;

/// <summary>A unit's loyalty out of a hundred. A lifetime contract gives it a bright ground and dark letters.</summary>
public sealed class ZVCUIComUnitLoyalty : Component
{
    public Label? m_lbLoyalty;
    public Label? m_lbLoyaltyMax;
    public Label? m_lbLoyaltyTitle;
    public SceneObject? m_objLoyaltyMax;
    public SceneObject? m_objLoyaltyLifetime;

    public void SetLoyalty(ZVMUnitData? unitData)
    {
        var (loyalty, isForLife) = (unitData?.loyalty ?? 0, unitData is { isPermanentContract: true });
        m_objLoyaltyMax?.SetActive(loyalty >= ZVMConst.Unit.LoyaltyMax);
        m_objLoyaltyLifetime?.SetActive(isForLife);
        Write(m_lbLoyaltyTitle, ZVCStringTable.GetString(isForLife ? "SI_DP_LOYALTY_LIFETIME" : "SI_DP_LOYALTY"), "#96D6FF", "#0E2249");
        Write(m_lbLoyalty, $"{loyalty / ZVMConst.Unit.LoyaltyPerPoint}", "#FFFFFF", "#0B1A3C");
        Write(m_lbLoyaltyMax, $"/{ZVMConst.Unit.LoyaltyMax / ZVMConst.Unit.LoyaltyPerPoint}", "#FFFFFF86", "#0B1A3C86");

        void Write(Label? label, string text, string light, string dark)
        {
            label?.Text = text;
            label?.Color = ZVCUtil.GetColor(isForLife ? dark : light);
        }
    }
}
