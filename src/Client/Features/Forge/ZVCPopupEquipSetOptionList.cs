namespace Veltrane.Client;

/// <summary>Every set that a piece can carry.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_EQUIP_SET_LIST_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEquipSetOptionList : ListPopup<ZVCPopupEquipSetOptionList>
{
    public ScrollView m_list = null!;
    public ZVCPopupEquipSetOptionListSlot m_pbfZVCPopupEquipSetOptionListSlot = null!;

    public override string MenuName => "세트 옵션 목록";

    public void Open(ZVMEquipItemData? piece, string desc)
    {
        if (ZVMEquipTemplet.Find(piece?.m_ItemEquipID ?? 0) is not { SetGroupList: { Count: > 0 } sets })
        {
            return;
        }

        Object.Show();
        m_lbDesc.Text = desc;
        foreach (var setID in sets.Order())
        {
            AddRow(m_pbfZVCPopupEquipSetOptionListSlot, m_list).SetData(setID);
        }

        UIOpened();
    }
}
