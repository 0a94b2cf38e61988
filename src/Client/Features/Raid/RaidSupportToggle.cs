namespace Veltrane.Client;

/// <summary>One kind of support that can be ordered for a raid's battle.</summary>
public sealed class RaidSupportToggle : Component
{
    public ZVCUIComToggle m_tgl = null!;
    public Label m_lbLevel = null!;
    public Label m_lbCost = null!;
    public Image m_imgCost = null!;

    public bool IsChosen => m_tgl.m_bChecked;

    public int Cost { get; private set; }

    public void Init(Action onChanged) => ZVCUtil.SetToggleValueChangedDelegate(m_tgl, _ => onChanged());

    /// <param name="cost">None: nobody offers it.</param>
    public void SetData(int level, int? cost, int itemID)
    {
        m_tgl.Select(false, bForce: true);
        Cost = cost ?? 0;
        (m_lbLevel.Text, m_lbCost.Text) = (ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level), cost is null ? "???" : $"{cost}");
        ZVCUtil.SetImageSprite(m_imgCost, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(itemID));
    }
}
