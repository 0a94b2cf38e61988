using System.Numerics;
using static Veltrane.Client.ZVCUIFriendSlot;

namespace Veltrane.Client;

/// <summary>
/// Somebody else's profile. Whoever wants it open asks the server for the profile; the reply opens it. On the friends screen it stands
/// beside the list, elsewhere in the middle over a shade.
/// </summary>
[ScreenLayout("AB_UI_ZVM_UI_FRIEND", "ZVM_UI_FRIEND_INFO_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupFriendInfo : Popup<ZVCPopupFriendInfo>
{
    public SceneObject m_objShade = null!;
    public SceneObject m_objMiddle = null!;
    public SceneObject m_objBeside = null!;
    public ProfileCard m_card = null!;
    public Label m_ZVM_UI_FRIEND_PROFILE_COMMENT_TEXT = null!;
    public ZVCUIComToggle m_tgMain = null!;
    public ZVCUIComToggle m_tgRank = null!;
    public ZVCUIComToggle m_tgAsync = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    ZVMUserProfileData m_cZVMUserProfileData = new();
    Vector2 m_placeBeside;
    DeckTab m_deckTab;

    enum DeckTab
    {
        Main,
        Rank,
        Async,
    }

    public override string MenuName => ZVCUtilString.GET_STRING_FRIEND_INFO;

    public float Width => m_card.Object.Size.X;

    public long FriendCode => m_cZVMUserProfileData.commonProfile.friendCode;

    public void Open(ZVMUserProfileData profile)
    {
        m_cZVMUserProfileData = profile;
        var (origin, tab) = WhereFrom();
        m_deckTab = tab ?? m_deckTab;
        foreach (var (toggle, shown) in Tabs)
        {
            toggle.Select(shown == m_deckTab, bForce: true, bImmediate: true);
        }

        m_card.Show(profile.commonProfile);
        m_card.ShowGuild(profile.guildData?.guildUid ?? 0, profile.guildData?.badgeId ?? 0, profile.guildData?.guildName);
        ShowComment(ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(profile.friendIntro)));
        foreach (var place in Enumerable.Range(0, m_card.m_lstEmblem.Count))
        {
            var emblem = profile.emblems.ElementAtOrDefault(place);
            m_card.ShowEmblem(place, emblem?.id ?? 0, emblem?.count ?? 0);
        }

        ShowDeck();
        ShowButtons(origin);
        ShowGuildSide(origin);
        TakePlace();
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    /// <summary>For when the two have become friends, or are friends no longer.</summary>
    public void RefreshButtons() => ShowButtons(WhereFrom().Origin);

    public override void OnGuildDataChanged() => ShowGuildSide(WhereFrom().Origin);

    protected override void OnFrame() => m_objBeside.AnchoredPosition = m_placeBeside - new Vector2(ZVCUIFriend.RoomOfConversation, 0);

    protected override void InitUI()
    {
        m_placeBeside = m_objBeside.AnchoredPosition;
        m_card.Init();
        foreach (var (toggle, tab) in Tabs)
        {
            ZVCUtil.SetToggleValueChangedDelegate(toggle, isOn => OnTab(isOn, tab));
        }

        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_objShade.GetComponent<PointerTriggers>(), Close);
        InitButtons();
    }

    (ZVCUIComToggle Toggle, DeckTab Tab)[] Tabs => [(m_tgMain, DeckTab.Main), (m_tgRank, DeckTab.Rank), (m_tgAsync, DeckTab.Async)];

    /// <summary>The kind of list that he was chosen from, and the squad that matters there; none: the one that was last looked at.</summary>
    static (FRIEND_SLOT_TYPE Origin, DeckTab? Tab) WhereFrom() =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() switch
        {
            ZVM_SCEN_ID.NSI_HOME when ZVCPopupPrivateChatLobby.OpenedInstance is { } chat => (chat.GetFriendSlotType(), null),
            ZVM_SCEN_ID.NSI_WARFARE_GAME => (FRIEND_SLOT_TYPE.FST_FRIEND_SEARCH, DeckTab.Main),
            ZVM_SCEN_ID.NSI_FRIEND => (ZVCUIFriend.OpenedInstance?.GetCurrentSlotType() ?? FRIEND_SLOT_TYPE.FST_FRIEND_LIST, DeckTab.Main),
            ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY => ZVCUIGauntletLobby.OpenedInstance?.GetCurrentLobbyTab() switch
            {
                ZVC_GAUNTLET_LOBBY_TAB.NGLT_RANK => (FRIEND_SLOT_TYPE.FST_GAUNTLET_LIST, DeckTab.Rank),
                ZVC_GAUNTLET_LOBBY_TAB.NGLT_ASYNC => (FRIEND_SLOT_TYPE.FST_GAUNTLET_LIST, DeckTab.Async),
                ZVC_GAUNTLET_LOBBY_TAB.NGLT_PRIVATE => (FRIEND_SLOT_TYPE.FST_GAUNTLET_CUSTOM_LIST, DeckTab.Main),
                _ => (FRIEND_SLOT_TYPE.FST_NONE, null),
            },
            ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY => (FRIEND_SLOT_TYPE.FST_GAUNTLET_LIST, DeckTab.Rank),
            ZVM_SCEN_ID.NSI_GUILD_LOBBY => (FRIEND_SLOT_TYPE.FST_GUILD_LIST, DeckTab.Main),
            ZVM_SCEN_ID.NSI_OFFICE => (FRIEND_SLOT_TYPE.FST_OFFICE, null),
            _ => (FRIEND_SLOT_TYPE.FST_NONE, null),
        };

    /// <summary>In place of the buttons, for whoever was chosen in the guild's hall.</summary>
    void ShowGuildSide(FRIEND_SLOT_TYPE origin)
    {
        m_guildUserInfo.Object.Hide();
        if (origin == FRIEND_SLOT_TYPE.FST_GUILD_LIST)
        {
            m_guildUserInfo.SetData(m_cZVMUserProfileData);
        }
    }

    void ShowComment(string comment)
    {
        var isEmpty = comment.Length == 0;
        m_ZVM_UI_FRIEND_PROFILE_COMMENT_TEXT.Text = isEmpty ? ZVCStringTable.GetString("SI_FRIEND_NO_WORDS") : comment;
        m_ZVM_UI_FRIEND_PROFILE_COMMENT_TEXT.Color = isEmpty ? Palette.Muted : Palette.Text;
    }

    void OnTab(bool isOn, DeckTab tab)
    {
        if (isOn)
        {
            m_deckTab = tab;
            ShowDeck();
        }
    }

    void ShowDeck()
    {
        var profile = m_cZVMUserProfileData;
        switch (m_deckTab)
        {
            case DeckTab.Async:
                m_card.m_squad.Show(profile.defenceDeck);
                break;
            case DeckTab.Rank:
                m_card.m_squad.Show(profile.leagueDeck);
                break;
            default:
                m_card.m_squad.Show(profile.profileDeck);
                break;
        }

        var isAsync = m_deckTab == DeckTab.Async || (m_deckTab == DeckTab.Main && profile.rankPvpData.score < profile.asyncPvpData.score);
        var (type, record) = isAsync
            ? (ZVM_GAME_TYPE.NGT_ASYNC_PVP, profile.asyncPvpData)
            : (ZVM_GAME_TYPE.NGT_PVP_RANK, profile.rankPvpData);
        m_card.Show(ArenaStanding.Of(type, record.seasonId, record.leagueTierId, record.score));
    }

    void TakePlace()
    {
        var isBesideList = ZVCUIFriend.IsInstanceOpen;
        m_objShade.SetActive(!isBesideList);
        m_card.Object.SetParent(isBesideList ? m_objBeside : m_objMiddle, keepWorld: false);
    }
}
