/*
 * Lists the furniture themes that are switched on and passes the key of the chosen one to the
 * caller. Choosing an entry closes the popup before the callback runs, whereas the reset button
 * reports 0 and leaves the popup open.
 */
namespace Veltrane.Client;

/// <summary>Asks for one theme of furniture.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_FNC", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFilterTheme : Popup<ZVCPopupFilterTheme>
{
    /// <param name="themeID">0: none.</param>
    public delegate void OnSelectTheme(int themeID);

    public FilterPickList m_List = null!;
    public ZVCUIComStateButton m_csbtnReset = null!;

    public void Open(OnSelectTheme onSelectTheme, int currentSelectedThemeID)
    {
        // Values is read from the container directly, which Load fills if it is still empty.
        ZVCThemeGroupTemplet.Load();
        var themes = ZVMTempletContainer<ZVCThemeGroupTemplet>
            .Values.Where(static theme => theme.EnableByTag)
            .Select(theme => new FilterPickList.Entry(
                ZVCStringTable.GetString(theme.GroupStringKey),
                ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_inven_icon_fnc_theme", theme.GroupIconName),
                theme.Key == currentSelectedThemeID,
                () => CloseThen(() => onSelectTheme(theme.Key))
            ));
        m_List.Open(ZVCStringTable.GetString("SI_PF_FILTER_THEME_OPTION_SELECT"), themes, Close);
        Bind(
            m_csbtnReset,
            () =>
            {
                // Opening again with 0 rebuilds the entries, so the mark leaves the old theme.
                // UIOpened is skipped, because the popup is already open.
                Open(onSelectTheme, 0);
                onSelectTheme(0);
            }
        );
        if (!IsOpen)
        {
            UIOpened();
        }
    }
}
