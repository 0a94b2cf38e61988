namespace Veltrane.Client;

/// <summary>Every hidden option that a relic can have, with its range in each socket.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_POPUP_HIDDEN_OPTION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupHiddenOptionPopup : ListPopup<ZVCPopupHiddenOptionPopup>
{
    /// <summary>One for each socket.</summary>
    public List<ScrollView> m_lstList = [];

    public ZVCPopupEquipOptionListSlot m_prfZVCPopupEquipOptionListSlot = null!;

    public override string MenuName => "Hidden Option";

    public void Open(int potentialOpGroupID)
    {
        if (ZVMPotentialOptionGroupTemplet.Find(potentialOpGroupID) is not { } group)
        {
            return;
        }

        Object.Show();
        foreach (var option in group.OptionList)
        {
            foreach (var (socket, list) in option.sockets.Zip(m_lstList))
            {
                if (socket is not (null or { MinStat: 0, MaxStat: 0 }))
                {
                    var range = ZVCUtilString.GetStatShortNameForInvenEquip(
                        option.StatType,
                        socket.MinStat,
                        socket.MaxStat,
                        socket.IsPrecentStat
                    );
                    AddRow(m_prfZVCPopupEquipOptionListSlot, list).SetData(range, "");
                }
            }
        }

        UIOpened();
    }
}
