/*
 * Confirms one city event before the caller acts on it. Open stores the caller's callback, fills
 * in the city's name, level and experience and the event's kind and level, and only then shows the
 * popup. InitUI ties OK to that stored callback, while Cancel and a click on the background just
 * close. OK does not close the popup itself, so that is left to other code.
 */
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

/// <summary>Asks before a raid or dive is given up, and shows once more which. It stays open until the server has answered.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_POPUP_EventOKCancel", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldmapEventOKCancel : Popup<ZVCPopupWorldmapEventOKCancel>
{
    Action? m_dOnClickOK;

    public PointerTriggers m_evtBG = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public Label m_lbDesc = null!;
    public Label m_lbCityLevel = null!;
    public Image m_imgCityExp = null!;
    public Label m_lbCityName = null!;
    public Image m_imgEventType = null!;
    public Label m_lbEventLevel = null!;

    public override string MenuName => "PopupWorldmapEventOKCancel";

    public void Open(string desc, ZVMWorldMapCityData city, ZVM_WORLDMAP_EVENT_TYPE eventType, int eventLevel, Action dOnClickOK)
    {
        m_dOnClickOK = dOnClickOK;
        (m_lbDesc.Text, m_lbCityLevel.Text) = (desc, $"{city.level}");
        m_lbCityName.Text = ZVMWorldMapManager.GetCityTemplet(city.cityID)?.GetName() ?? "";
        m_imgCityExp.FillAmount = ZVMWorldMapManager.GetCityExpPercent(city);
        // Any type but WET_DIVE counts as a raid. The word completes both the icon name and the
        // text key, so both assets must exist under the same ending.
        var kind = eventType == WET_DIVE ? "DIVE" : "RAID";
        m_imgEventType.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "AB_UI_ZVM_UI_WORLD_MAP_RENEWAL_SPRITE",
            $"ZVM_UI_WORLD_MAP_RENEWAL_EVENT_TYPE_ICON_{kind}"
        );
        m_lbEventLevel.Text = ZVCStringTable.GetString($"SI_DP_WORLDMAP_EVENT_POPUP_OK_CANCEL_{kind}_LEVEL", eventLevel);
        UIOpened();
    }

    protected override void InitUI()
    {
        // The field is read at the click, so a later Open changes what OK does without binding
        // again.
        Bind(m_csbtnOK, () => m_dOnClickOK?.Invoke(), HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
        m_evtBG.Add(PointerEventKind.PointerClick, _ => Close());
    }
}
