/*
 * Shows the deck's name and type and lets the player change both. InitTitle connects the controls;
 * UpdateTitle and UpdateDeckToggleUI then draw them from m_SelectDeckIndex. A new name is sent to
 * the server when editing ends, and UpdateDeckName puts a name on screen. The type toggles go the
 * other way: they write a new index into m_ViewerOptions and select that deck.
 */
using static Veltrane.Model.ZVM_DECK_TYPE;

namespace Veltrane.Client;

// The deck's name and its type.
public sealed partial class ZVCUIDeckViewer
{
    public SceneObject m_objTitle = null!;
    public InputField m_ifDeckName = null!;
    public Label m_lbDeckNamePlaceholder = null!;
    public ZVCUIComStateButton m_csbtnDeckName = null!;
    public Label m_lbSupporterName = null!;
    public ZVCUIComStateButton m_csbtnHelp = null!;
    public List<DeckTypeIconObject> m_lstDecktypeIcon = [];
    public SceneObject m_objDeckType = null!;
    public Label m_lbDeckType = null!;
    public ZVCUIComStateButton m_csbtnDeckTypeGuide = null!;
    public ZVCUIComToggleGroup m_tglGroupDeckType = null!;
    public ZVCUIComToggle m_tglDeckTypeDaily = null!;
    public ZVCUIComToggle m_tglDeckTypeNormal = null!;

    /// <summary>
    /// Indexes start at 0 and the shown numbers at 1, so index 0 is named with 1. A defence deck
    /// has a fixed name without a number.
    /// </summary>
    public static string GetDeckDefaultName(ZVMDeckIndex deckIndex) =>
        deckIndex.m_eDeckType == NDT_PVP_DEFENCE
            ? ZVCStringTable.GetString("SI_PF_GAUNTLET_DEFENSEDECK")
            : ZVCStringTable.GetString("SI_DP_SQUAD_ONE_PARAM", deckIndex.m_iIndex + 1);

    /// <summary>
    /// The stored name counts only if the type can be named and the name is not empty. A missing
    /// army, a missing deck and an empty name all lead to the default.
    /// </summary>
    public static string GetDeckName(ZVMDeckIndex deckIndex) =>
        CanBeNamed(deckIndex) && ZVMArmyData?.GetDeckData(deckIndex) is { m_DeckName: { Length: > 0 } name }
            ? name
            : GetDeckDefaultName(deckIndex);

    public void UpdateDeckName(ZVMDeckIndex deckIndex, string name)
    {
        // The input belongs to the selected deck alone, but the button in the deck list is
        // refreshed for whichever deck was renamed.
        if (deckIndex == m_SelectDeckIndex)
        {
            m_lbDeckNamePlaceholder.Text = GetDeckDefaultName(deckIndex);
            m_ifDeckName.Text = name;
        }

        m_ZVCDeckViewList.UpdateDeckListButton(deckIndex);
    }

    /// <summary>
    /// Puts the stored or default name back, dropping whatever has been typed into the field.
    /// </summary>
    public void ResetDeckName() => UpdateDeckName(m_SelectDeckIndex, GetDeckName(m_SelectDeckIndex));

    static bool CanBeNamed(ZVMDeckIndex deckIndex) => deckIndex.m_eDeckType is NDT_NORMAL or NDT_PVP or NDT_DAILY or NDT_RAID;

    static void OpenPopupUnitInfo() => ZVCPopupUnitRoleInfo.Instance?.OpenDefaultPopup();

    void InitTitle()
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_tglDeckTypeDaily, OnTglDeckTypeDaily);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglDeckTypeNormal, OnTglDeckTypeNormal);
        // Lets a locked toggle report clicks, so that OnTglDeckTypeNormal gets to show the message
        // about the locked content.
        m_tglDeckTypeNormal.m_bGetCallbackWhileLocked = true;
        m_tglGroupDeckType.SetHotkey(HotkeyEventType.PrevTab, HotkeyEventType.NextTab);
        ZVCUtil.SetBindFunction(m_csbtnDeckTypeGuide, static () => ZVCUIPopUpGuide.Instance?.Open(GuideArticle));
        ZVCUtil.SetBindFunction(m_csbtnHelp, OpenPopupUnitInfo);
        ZVCUtil.SetBindFunction(m_csbtnDeckName, OnChangeDeckName);
        // Line breaks are replaced by '\0', the null character, before the emoji filter is asked,
        // which keeps the name on one line.
        m_ifDeckName.Validator = static (text, at, letter) =>
            letter is '\r' or '\n' ? '\0' : ZVCFilterManager.FilterEmojiInput(text, at, letter);
        m_ifDeckName.EditEnded.Add(OnEndEditDeckName);
    }

    void UpdateTitle()
    {
        SetTitleActive(isSupporter: false);
        m_lbDeckNamePlaceholder.Text = GetDeckDefaultName(m_SelectDeckIndex);
        foreach (var icon in m_lstDecktypeIcon)
        {
            icon.objSquadIcon.SetActive(icon.eDeckType == m_SelectDeckIndex.m_eDeckType);
        }

        // A deck without a record gets a blank, disabled input, with the default name still set as
        // the placeholder.
        var exists = Deck.Record is not null;
        SetDeckNameInput(exists && CanBeNamed(m_SelectDeckIndex), exists ? GetDeckName(m_SelectDeckIndex) : "");
    }

    void SetDeckNameInput(bool enabled, string name)
    {
        m_ifDeckName.Text = name;
        m_ifDeckName.Enabled = enabled;
        m_csbtnDeckName.Object.SetActive(enabled);
    }

    /// <summary>
    /// The name input with its buttons and the supporter's name exclude each other, so both sides
    /// are set on each call.
    /// </summary>
    void SetTitleActive(bool isSupporter)
    {
        m_ifDeckName.Object.SetActive(!isSupporter);
        m_csbtnDeckName.Object.SetActive(!isSupporter);
        m_csbtnHelp.Object.SetActive(!isSupporter);
        m_lbSupporterName.Object.SetActive(isSupporter);
    }

    void UpdateDeckToggleUI()
    {
        m_tglGroupDeckType.Object.SetActive(m_ViewerOptions.bShowNormalDailyToggle);
        // Hidden first and filled only for a local deck in the trim scene, so nothing from an
        // earlier deck remains on show.
        m_Briefing.m_objTrim.Hide();
        if (IsLocal && NowScene == ZVM_SCEN_ID.NSI_TRIM)
        {
            ZVCUIPopupTrimDungeon.OpenedInstance?.Brief(m_Briefing);
        }

        var (isDaily, isNormal) = (m_SelectDeckIndex.m_eDeckType == NDT_DAILY, m_SelectDeckIndex.m_eDeckType == NDT_NORMAL);
        // The label has texts for these two types only, and a local deck shows neither.
        m_objDeckType.SetActive(!IsLocal && (isDaily || isNormal));
        if (m_objDeckType.ActiveSelf)
        {
            // Being active means the type is daily or normal, so "not daily" can safely be read as
            // normal here and in the choice of toggle.
            m_lbDeckType.Text = ZVCStringTable.GetString(isDaily ? "SI_PF_ORGANIZE_DUNGEON_SQUAD" : "SI_PF_ORGANIZE_WARFARE_SQUAD");
            (isDaily ? m_tglDeckTypeDaily : m_tglDeckTypeNormal).Select(true, bForce: true);
        }
    }

    void OnTglDeckTypeDaily(bool value) => OnTglDeckType(NDT_DAILY, value);

    void OnTglDeckTypeNormal(bool value)
    {
        // The lock is checked before the toggle's value, so the message appears whichever way the
        // locked toggle was changed.
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.WARFARE_SQUAD))
        {
            OnTglDeckType(NDT_NORMAL, value);
        }
        else
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.WARFARE_SQUAD);
        }
    }

    void OnTglDeckType(ZVM_DECK_TYPE type, bool isOn)
    {
        // A change of toggles can also report the one being switched off; only the one switched on
        // may select a deck.
        if (isOn && m_ViewerOptions.bShowNormalDailyToggle)
        {
            // Goes to the first deck of the type. The options are changed along with the
            // selection, so code that reads DeckIndex from them sees the new type as well.
            m_ViewerOptions.DeckIndex = new(type, 0);
            SelectDeck(m_ViewerOptions.DeckIndex);
        }
    }

    void OnChangeDeckName()
    {
        if (!m_csbtnDeckName.HasEnded(m_ifDeckName))
        {
            // Selecting the whole text lets the first key typed replace the old name.
            m_ifDeckName.Activate();
            m_ifDeckName.SelectAll();
        }
    }

    /// <summary>A default name that is left as it was goes on changing with the language.</summary>
    void OnEndEditDeckName(string text)
    {
        // Compares with the name on display, which may be the default. Clearing a custom name
        // counts as a change and sends an empty text; GetDeckName shows the default for a deck
        // whose stored name is empty.
        if (text != GetDeckName(m_SelectDeckIndex))
        {
            ZVCPacketSender.Send_ZVMPacket_DECK_NAME_UPDATE_REQ(m_SelectDeckIndex, text);
        }
    }

    /// <summary>
    /// Pairs a deck type with its icon. UpdateTitle turns on the icons whose type equals that of
    /// the selected deck and turns off the rest, so a type without an entry shows no icon.
    /// </summary>
    [LayoutRecord]
    public sealed class DeckTypeIconObject
    {
        public ZVM_DECK_TYPE eDeckType;
        public SceneObject objSquadIcon = null!;
    }
}
