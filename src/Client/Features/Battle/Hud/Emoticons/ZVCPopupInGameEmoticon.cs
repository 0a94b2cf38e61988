/*
 * Lets the player pick an emoticon and sends its ID to the server, unless the block option is on.
 * Init wires the background, the switch and the slots; Open then fills the slots and brings the
 * switch in line with the saved option. The option in the game's option data is the only record of
 * the block, so clicks, the popup and the HUD go by one value.
 */
namespace Veltrane.Client;

/// <summary>The emoticons that the player has taken into the match, and the switch that silences both sides.</summary>
public sealed class ZVCPopupInGameEmoticon : ZVCUIBase
{
    public PointerTriggers m_etBG = null!;
    public ZVCUIComToggle m_ctglBlock = null!;
    public SceneObject m_objBlocking = null!;
    public List<ZVCPopupEmoticonSlotSD> m_lstZVCPopupEmoticonSlotSD = [];
    public List<ZVCPopupEmoticonSlotComment> m_lstZVCPopupEmoticonSlotComment = [];

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "ZVCPopupInGameEmoticon";

    static ZVCGameOptionData? Options => ZVCScenManager.GetScenManager()?.GetGameOptionData();

    /// <summary>
    /// Without option data the pattern fails and nothing counts as blocked.
    /// </summary>
    static bool IsBlocked => Options is { UseEmoticonBlock: true };

    public static void OnClickEmoticon(int emoticonID)
    {
        if (!IsBlocked)
        {
            ZVCPacketSender.Send_ZVMPacket_GAME_EMOTICON_REQ(emoticonID);
        }
    }

    public void Init()
    {
        ZVCUtil.SetEventTriggerDelegate(m_etBG, () => Close());
        ZVCUtil.SetToggleValueChangedDelegate(m_ctglBlock, OnChangedValueBlockState);
        m_lstZVCPopupEmoticonSlotComment.ForEach(static slot => slot.SetClickEvent(OnClickEmoticon));
        // A slot without data passes on ID 0.
        m_lstZVCPopupEmoticonSlotSD.ForEach(static slot => slot.SetClickEvent((data, _) => OnClickEmoticon(data?.ID ?? 0)));
    }

    public void Open(List<int>? lstEmoticonID_SD, List<int>? lstEmoticonIDComment)
    {
        m_ctglBlock.Select(IsBlocked, bForce: true, bImmediate: true);
        m_objBlocking.SetActive(IsBlocked);
        UIOpened();
        foreach (var (index, slot) in m_lstZVCPopupEmoticonSlotSD.Index())
        {
            // A slot beyond the end of the list, or of a missing list, gets 0 and is hidden below.
            // With three IDs and four slots, the fourth disappears.
            slot.SetUI(lstEmoticonID_SD?.ElementAtOrDefault(index) ?? 0);
            slot.Object.SetActive(slot.GetEmoticonID() != 0);
        }

        foreach (var (index, slot) in m_lstZVCPopupEmoticonSlotComment.Index())
        {
            slot.SetUI(lstEmoticonIDComment?.ElementAtOrDefault(index) ?? 0);
            slot.Object.SetActive(slot.GetEmoticonID() != 0);
        }
    }

    public override void CloseInternal() => Object.Hide();

    void OnChangedValueBlockState(bool bSet)
    {
        if (Options is not { } options)
        {
            return;
        }

        options.UseEmoticonBlock = bSet;
        options.Save();
        m_objBlocking.SetActive(bSet);
        ZVCGameHudEmoticon.Current?.SetBlockUI();
        // Turning the block on leaves nothing to pick, so the popup closes. Turning it off keeps
        // it open for a choice.
        if (bSet)
        {
            Close();
        }
    }
}
