namespace Veltrane.Client;

/// <summary>The showpiece of a season pass, when it is a thing: its picture, and whom it is for.</summary>
public sealed class ZVCUIComEventPassEquip : Component
{
    const string Bundle = "AB_UI_ZVM_UI_EVENT_PASS";
    const string Asset = "ZVM_UI_EVENT_PASS_EQUIP";

    ZVCAssetInstanceData? m_ZVCAssetInstanceData;

    public Image? m_imgEquipIcon;
    public Image? m_imgEquipType;

    /// <summary>Hidden until it is filled and shown.</summary>
    public static ZVCUIComEventPassEquip? GetNewInstance(SceneObject? parent)
    {
        var data = ZVCAssetResourceManager.OpenInstance<Layout>(Bundle, Asset, bAsync: false);
        if (data?.m_Instant?.GetComponent<ZVCUIComEventPassEquip>() is not { } widget)
        {
            ZVCAssetResourceManager.CloseInstance(data);
            Log.Error("ZVM_UI_EVENT_PASS_EQUIP Prefab null!");
            return null;
        }

        widget.m_ZVCAssetInstanceData = data;
        if (parent is not null)
        {
            widget.Object.SetParent(parent, keepWorld: false);
        }

        widget.Object.Hide();
        return widget;
    }

    /// <summary>Units have their own picture on the pass; for them nothing changes here.</summary>
    public void SetData(ZVMEventPassTemplet? pass)
    {
        if (pass is not { EventPassMainRewardType: ZVM_REWARD_TYPE.RT_MISC or ZVM_REWARD_TYPE.RT_MOLD or ZVM_REWARD_TYPE.RT_EQUIP })
        {
            return;
        }

        var style =
            pass.EventPassMainRewardType == ZVM_REWARD_TYPE.RT_EQUIP
                ? ZVMItemManager.GetEquipTemplet(pass.EventPassMainReward)?.m_EquipUnitStyleType
                : null;
        ZVCUtil.SetImageSprite(
            m_imgEquipIcon,
            ZVCResourceUtility.GetRewardInvenIcon(pass.EventPassMainRewardType, pass.EventPassMainReward)
        );
        ZVCUtil.SetImageSprite(m_imgEquipType, ZVCResourceUtility.GetOrLoadUnitStyleIcon(style ?? ZVM_UNIT_STYLE_TYPE.NUST_ETC));
    }

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(m_ZVCAssetInstanceData);
}
