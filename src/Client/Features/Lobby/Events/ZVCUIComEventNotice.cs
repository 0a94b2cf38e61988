/*
 * Shows a single button for one running event. SetData picks the available, uncompleted event with
 * the lowest order number, or hides the whole component when there is none or a needed content is
 * locked. It then fills the image, type name, dot and speech bubble, and keeps only the event's
 * ID. OnClick looks the event up again by that ID and opens it.
 */
namespace Veltrane.Client;

/// <summary>Points at the one event that matters most now.</summary>
public sealed class ZVCUIComEventNotice : Component
{
    const string IconBundle = "ab_ui_zvm_ui_lobby_texture";

    int m_EventID;

    public ZVCUIComStateButton m_cstbnButton = null!;
    public Image? m_imgIcon;
    public Label? m_lbEventType;
    public SceneObject? m_objReddot;
    public SceneObject? m_objSpeechbubble;
    public Label? m_lbSpeechbubble;

    public void SetData(ZVMUserData? userData)
    {
        var eventTab = IsOpen() ? FindMostImportant() : null;
        Object.SetActive(eventTab is not null);
        if (eventTab is null)
        {
            return;
        }

        m_EventID = eventTab.m_EventID;
        ZVCUtil.SetBindFunction(m_cstbnButton, OnClick);
        SetImage(eventTab.m_LobbyButtonImage);
        ZVCUtil.SetLabelText(m_lbEventType, GetTypeName(eventTab.m_EventType));
        var (hasDot, words) = (ZVMEventManager.CheckRedDot(eventTab), eventTab.m_LobbyButtonString);
        ZVCUtil.SetGameobjectActive(m_objReddot, hasDot);
        // The bubble accompanies the dot: without a dot, or with empty words, it stays hidden even
        // though its text is still written below.
        ZVCUtil.SetGameobjectActive(m_objSpeechbubble, hasDot && words.Length > 0);
        ZVCUtil.SetLabelText(m_lbSpeechbubble, ZVCStringTable.GetString(words, ZVCUtilString.GetRemainTimeString(eventTab.TimeLimit, 1)));
    }

    static bool IsOpen() =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_EVENT)
        && ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU)
        && ZVCContentManager.IsContentsUnlocked(ContentsType.ATTENDANCE);

    /// <summary>
    /// MinBy gives null when no tab passes the filter, and the first in the table when two share
    /// the lowest order number: with orders 30, 10 and 10 the second tab wins.
    /// </summary>
    static ZVMEventTabTemplet? FindMostImportant() =>
        ZVMTempletContainer<ZVMEventTabTemplet>
            .Values.Where(static tab => tab.m_LobbyButtonImage.Length > 0 && tab.IsAvailable && !ZVMEventManager.IsEventCompleted(tab))
            .MinBy(static tab => tab.m_OrderList);

    /// <summary>
    /// Types not named here give an empty label.
    /// </summary>
    static string GetTypeName(ZVM_EVENT_TYPE type) =>
        type switch
        {
            ZVM_EVENT_TYPE.SIMPLE => ZVCStringTable.GetString("SI_DP_EVENT_NOTICE_LABEL_SIMPLE"),
            ZVM_EVENT_TYPE.BINGO => ZVCStringTable.GetString("SI_DP_EVENT_NOTICE_LABEL_BINGO"),
            ZVM_EVENT_TYPE.MISSION or ZVM_EVENT_TYPE.KAKAOEMOTE or ZVM_EVENT_TYPE.MISSION_ROW => ZVCStringTable.GetString(
                "SI_DP_EVENT_NOTICE_LABEL_MISSION"
            ),
            ZVM_EVENT_TYPE.ONTIME => ZVCStringTable.GetString("SI_DP_EVENT_NOTICE_LABEL_COMPLETE_MISSION"),
            _ => "",
        };

    void SetImage(string assetName) =>
        ZVCUtil.SetImageSprite(
            m_imgIcon,
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(IconBundle, assetName, tryParseAssetName: true)
        );

    void OnClick()
    {
        // If the tab is no longer found, the press does nothing.
        if (ZVMEventTabTemplet.Find(m_EventID) is { } tab)
        {
            ZVCUIEvent.Instance?.Open(tab);
        }
    }
}
