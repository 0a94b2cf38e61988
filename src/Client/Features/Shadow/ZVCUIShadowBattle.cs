/*
 * Lists the battles of one palace and leads from the current one to the squad screen. Open gathers
 * the templates and the player's record into fields, and the scroll list then fills its cells from
 * them through ShowSlot. A touch on a slot and StartCurrentBattle both end in OnTouchBattle, which
 * checks order, warfare and deck type before it changes the scene. Lives and multiplier are read
 * afresh through Run, whereas the palace record is the one found when the screen was opened.
 */
using ClientPacket.Warfare;

namespace Veltrane.Client;

/// <summary>The battles of the palace that the player is in.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_SHADOW", "ZVM_UI_SHADOW_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIShadowBattle : SingleScreen<ZVCUIShadowBattle>
{
    const string Alive = "ZVM_UI_SHADOW_READY_LIFE";

    /// <summary>A copy in their order: the table's own list has to keep its last element last.</summary>
    List<ZVMShadowBattleTemplet> m_lstBattleTemplet = [];
    ZVMShadowPalaceTemplet? palace;
    /// <summary>
    /// Null if the player has no record for this palace; times then show as 0 and the first battle
    /// counts as the current one.
    /// </summary>
    ZVMPalaceData? m_palaceData;

    public Label m_txtName = null!;
    public LoopingList m_scrollRect = null!;
    public ZVCUIShadowBattleSlot m_pfbSlot = null!;
    public List<Animator> m_lstLife = [];
    public Label m_txtCurrentTime = null!;
    public Label m_txtBestTime = null!;
    public ZVCUIComStateButton m_btnGiveUp = null!;
    public ZVCUIComStateButton m_btnBack = null!;
    public Animator m_ani = null!;
    public Animator m_aniScroll = null!;
    public ZVCUIComItemCount m_item_1 = null!;
    public ZVCUIComItemCount m_item_2 = null!;
    public SceneObject m_objPlayingMultiply = null!;
    public Label m_txtPlayingMultiply = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "그림자 전당";

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>
    /// Without a user each read gives a new default object, so readers need no null check, but a
    /// value written to it would be lost.
    /// </summary>
    static ZVMShadowPalace Run => User?.m_ShadowPalace ?? new();

    /// <summary>
    /// The manager picks the battle from the record. Without a record it is the first of the sorted
    /// list, or null while that list is empty.
    /// </summary>
    ZVMShadowBattleTemplet? Current =>
        m_palaceData is { } record ? ZVMShadowPalaceManager.GetCurrentBattle(record) : m_lstBattleTemplet.FirstOrDefault();

    public void Open(int palaceID)
    {
        // A palace without battles leaves the screen unopened and its fields as they were. Past
        // this check the list has at least one element.
        if (ZVMShadowPalaceManager.GetBattleTemplets(palaceID) is not { Count: > 0 } battles)
        {
            return;
        }

        palace = ZVMShadowPalaceManager.GetPalaceTemplet(palaceID)!;
        m_palaceData = Run.palaceDataList.Find(record => record.palaceId == palaceID);
        m_lstBattleTemplet = [.. battles.OrderBy(static battle => battle.BATTLE_ORDER)];
        // A palace without music of its own leaves the current track playing.
        if (!string.IsNullOrEmpty(palace.STAGE_MUSIC_NAME))
        {
            ZVCSoundManager.PlayMusic(palace.STAGE_MUSIC_NAME, bLoop: true, 1, bForce: false, 0);
        }

        m_txtName.Text = palace.PalaceName;
        // The palace's time is the sum over its battles: best times of 60 and 45 seconds give 105.
        // A battle without a record adds nothing.
        m_txtBestTime.Text = ShadowTexts.Time(m_palaceData?.dungeonDataList.Sum(static battle => battle.bestTime) ?? 0);
        m_txtCurrentTime.Text = ShadowTexts.Time(m_palaceData?.dungeonDataList.Sum(static battle => battle.recentTime) ?? 0);
        // The badge needs an existing record, a multiplier of at least 2 and the opened feature,
        // so an ordinary attempt at 1 doesn't show it.
        m_objPlayingMultiply.SetActive(
            m_palaceData is not null && Run.rewardMultiply > 1 && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SHADOW_PALACE_MULTIPLY)
        );
        m_txtPlayingMultiply.Text = ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_VALUE_1", Run.rewardMultiply);
        ShowItems();
        UIOpened();
        ShowLives();
        // Comes after the sorted list and the record are set, because ShowSlot reads both by
        // index.
        m_scrollRect.Show(m_lstBattleTemplet.Count, fromFirst: true);
        m_ani.Play("DF");
        m_aniScroll.Play("ZVM_UI_SHADOW_READY_SLOT_LIST");
        ZVCTutorialManager.TutorialRequired(TutorialPoint.ShadowBattle);
    }

    /// <summary>Called also once a warfare has been given up for the battle.</summary>
    public void StartCurrentBattle()
    {
        if (Current is { } battle)
        {
            OnTouchBattle(battle);
        }
    }

    public override void OnBackButton() => OnTouchBack();

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        // Only the two items on display matter here; a change to another item needs no redraw.
        if (itemData.ItemID is ZVMMain.SHADOW_PALACE_TICKET or ZVMMain.SHADOW_PALACE_COIN)
        {
            ShowItems();
        }
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnGiveUp, OnTouchGiveUp);
        ZVCUtil.SetBindFunction(m_btnBack, OnTouchBack);
        // The pool isn't kept in a field, as this screen has no need to walk through the cells on
        // show. ShowSlot fills each cell by its index.
        _ = new CellPool<ZVCUIShadowBattleSlot>(m_scrollRect, m_pfbSlot, ShowSlot, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_scrollRect, this);
        m_item_1.SetOnClickPlusBtn(m_item_1.OpenMoveToShopPopup);
        m_item_2.SetOnClickPlusBtn(m_item_2.OpenMoveToShopPopup);
    }

    /// <summary>The attempt goes on whenever the player comes back.</summary>
    static void OnTouchBack() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_SHADOW_PALACE);

    /// <summary>
    /// False without a scene manager or warfare data; with data, each state other than NWGS_STOP
    /// counts as being in a warfare.
    /// </summary>
    static bool IsInWarfare() =>
        ZVCScenManager.GetScenManager()?.WarfareGameData is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP };

    void ShowLives()
    {
        foreach (var (i, life) in m_lstLife.Index())
        {
            // Indexes below the remaining life are lit: with 2 lives and 3 animators, 0 and 1 play
            // alive and 2 plays "_OFF".
            life.Play(i < Run.life ? Alive : $"{Alive}_OFF");
        }
    }

    void ShowItems()
    {
        m_item_1.SetData(User, ZVMMain.SHADOW_PALACE_TICKET);
        m_item_2.SetData(User, ZVMMain.SHADOW_PALACE_COIN);
    }

    void ShowSlot(ZVCUIShadowBattleSlot slot, int index)
    {
        var battle = m_lstBattleTemplet[index];
        // Null for a battle that the player has no record of; the slot then shows its times as 0.
        var record = m_palaceData?.dungeonDataList.Find(one => one.dungeonId == battle.DUNGEON_ID);
        slot.SetData(battle, record, Current?.BATTLE_ORDER ?? 0, OnTouchBattle);
    }

    /// <summary>
    /// Reached from a slot's button and from StartCurrentBattle, so the checks for both ways in
    /// belong here.
    /// </summary>
    void OnTouchBattle(ZVMShadowBattleTemplet battle)
    {
        // Battles beyond the current one are refused without a message: with the current order at
        // 2, order 3 ends here. So does a battle whose dungeon has no template.
        if (battle.BATTLE_ORDER > Current?.BATTLE_ORDER || ZVMDungeonManager.GetDungeonTempletBase(battle.DUNGEON_ID) is not { } dungeon)
        {
            return;
        }

        // The touch ends with the question. The battle is taken up again by StartCurrentBattle,
        // which gets past this check once the warfare has stopped or its data is gone.
        if (IsInWarfare())
        {
            Prompts.AskForGood("SI_DP_EPISODE_GIVE_UP_WARFARE", ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_GIVE_UP_REQ);
            return;
        }

        if (!dungeon.IsUsingEventDeck())
        {
            Log.Error($"그림자 전당은 이벤트 덱만 사용 가능함! dungeonTempletBase.m_UseEventDeck : {dungeon.m_UseEventDeck}");
            return;
        }

        var scenes = ZVCScenManager.GetScenManager();
        // Dungeon and music are handed to the next scene before the change to it begins, so that
        // it has them when it opens.
        scenes?.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(dungeon, DeckContents.SHADOW_PALACE);
        scenes?.Get_SCEN_DUNGEON_ATK_READY()?.SetReservedBGM(palace?.STAGE_MUSIC_NAME ?? "");
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
    }

    void OnTouchGiveUp()
    {
        // The local copy keeps the request tied to the palace named in the question, even if the
        // field changes before the player answers.
        if (palace is { } given)
        {
            Prompts.AskText(
                ZVCUtilString.GET_SHADOW_PALACE_GIVE_UP(
                    given.PALACE_NUM_UI,
                    given.PalaceName,
                    ZVMItemMiscTemplet.Find(given.STAGE_REQ_ITEM_ID)?.GetItemName() ?? ""
                ),
                () => ZVCPacketSender.Send_ZVMPacket_SHADOW_PALACE_GIVEUP_ACK(given.PALACE_ID)
            );
        }
    }
}
