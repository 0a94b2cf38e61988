namespace Veltrane.Client;

public sealed class ZVCUIResultRewardSlot : Component
{
    int idx;

    public ZVCUISlot m_ZVCUISlot = null!;
    public SceneObject m_objEffect = null!;
    public OpacityGroup m_canvasGroup = null!;

    public float Alpha
    {
        get => m_canvasGroup.Alpha;
        set => m_canvasGroup.Alpha = value;
    }

    public void Init() => m_ZVCUISlot.Init();

    public int GetIdx() => idx;

    public void SetData(ZVCUISlot.SlotData data, int index)
    {
        idx = index;
        m_ZVCUISlot.Set_EQUIP_BOX_BOTTOM_MENU_TYPE(ZVCPopupItemEquipBox.EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE);
        m_ZVCUISlot.SetData(data, bShowName: true, ZVCUISlot.WillShowCount(data), bEnableLayoutElement: true, m_ZVCUISlot.OpenItemBox);
        m_ZVCUISlot.SetBonusRate(data.BonusRate);
    }

    public void SetEffectEnable(bool bEnable) => m_objEffect.SetActive(bEnable);

    protected override void OnDeactivated() => SetEffectEnable(false);
}
