using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

public sealed partial class ZVCPopupWarfareSelectShip
{
    public Label m_ZVM_UI_POPUP_TOP_TEXT = null!;
    public Label m_ZVM_UI_POPUP_TOP_TEXT2 = null!;
    public Label m_lbNote = null!;

    public SceneObject m_objSquad = null!;
    public Image m_ImgUnit = null!;
    public ZVCUIShipInfoSummary m_UIShipInfo = null!;
    public Label m_txtShipPower = null!;
    public SquadCondition m_Condition = null!;
    public List<ZVCDeckViewUnitSlot> m_lstZVCDeckViewUnitSlot = [];
    public Label m_lbAvgPower = null!;
    public Label m_lbCost = null!;
    public ZVCUIOperatorDeckSlot m_Operator = null!;

    /// <summary>Stands in the operator's place and shows what the lender says.</summary>
    public SceneObject m_objFriendRoot = null!;
    public Label m_txtFriendDesc = null!;

    public SceneObject m_objEnemies = null!;
    public ZVCDeckViewUnitSlot m_slotEnemyLeader = null!;
    public ZVCUIComDungeonMission m_Missions = null!;
    public ZVCUIComEnemyList m_Enemies = null!;
    public ZVCUIComBattleCondition m_ZVM_UI_OPERATION_BC = null!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    void InitCards()
    {
        m_Operator.Init();
        m_slotEnemyLeader.Init(0);
        m_ZVM_UI_OPERATION_BC.Init(ZVCUIComBattleCondition.OpenTooltip);
        foreach (var (i, slot) in m_lstZVCDeckViewUnitSlot.Index())
        {
            slot.Init(i);
        }
    }

    void ShowHeading(string title, string number, string note, bool isEnemy)
    {
        (m_ZVM_UI_POPUP_TOP_TEXT.Text, m_ZVM_UI_POPUP_TOP_TEXT2.Text, m_lbNote.Text) = (title, number, note);
        m_ZVM_UI_POPUP_TOP_TEXT2.Object.Parent!.SetActive(number.Length > 0);
        m_objSquad.SetActive(!isEnemy);
        m_objEnemies.SetActive(isEnemy);
    }

    /// <param name="shipUnitID">0 for the deck's own ship. A deck that is gone leaves the cards empty.</param>
    void ShowOwn(ZVMDeckIndex deckIndex, int shipUnitID)
    {
        var (army, number) = (User!.m_ArmyData, deckIndex.m_iIndex + 1);
        var deck = army.GetDeckData(deckIndex);
        var ship = army.GetShipFromUID(deck?.m_ShipUID ?? 0);
        ShowHeading(
            deck is null ? "" : GetString("SI_DP_SQUAD_ONE_PARAM", number),
            deck is null ? "" : GetString("SI_DP_SQUAD_TWO_PARAM", number, ZVCUtilString.GetRankNumber(number, bUpper: true)),
            "",
            isEnemy: false
        );
        ShowShip(ship, ZVMUnitManager.GetUnitTempletBase(shipUnitID > 0 ? shipUnitID : ship?.m_UnitID ?? 0), User.m_InventoryData);
        ShowUnits(deck?.m_listDeckUnitUID.Select(army.GetUnitFromUID) ?? [], deck?.m_LeaderIndex ?? -1);
        m_lbAvgPower.Text = $"{army.GetArmyAvarageOperationPower(deckIndex):N0}";
        m_lbCost.Text = $"{army.CalculateDeckAvgSummonCost(deckIndex):0.00}";
        m_objFriendRoot.Hide();
        if (ZVCOperatorUtil.IsHide())
        {
            m_Operator.SetHide();
        }
        else
        {
            m_Operator.SetData(army.GetOperatorFromUId(deck?.m_OperatorUID ?? 0));
        }
    }

    void ShowSupporter(WarfareSupporterListData supporter)
    {
        var (profile, deck) = (supporter.commonProfile, supporter.deckData ?? new());
        ShowHeading(profile.nickname ?? "", "", ZVCUtilString.GetFriendCode(profile.friendCode), isEnemy: false);
        ShowShip(deck.CreateShip(0), deck.GetShipTemplet(), null);
        ShowUnits(deck.List.Select(static unit => unit is null ? null : new ZVMUnitData(unit)), deck.LeaderIndex);
        m_lbAvgPower.Text = $"{deck.CalculateArmyPower():N0}";
        m_lbCost.Text = $"{deck.CalculateSummonCost():0.00}";
        m_Operator.SetHide();
        m_objFriendRoot.Show();
        m_txtFriendDesc.Text = ZVCUtilString.GetWrittenText(supporter.message);
    }

    void ShowShip(ZVMUnitData? ship, ZVMUnitTempletBase? kind, ZVMInventoryData? inventory)
    {
        m_ImgUnit.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, kind);
        m_ImgUnit.Object.SetActive(m_ImgUnit.Sprite is not null);
        m_UIShipInfo.SetShipData(ship, kind);
        m_txtShipPower.Text = ship is null ? "" : $"{ship.CalculateOperationPower(inventory):N0}";
    }

    void ShowUnits(IEnumerable<ZVMUnitData?> units, int leader)
    {
        var shown = units.ToList();
        foreach (var (i, slot) in m_lstZVCDeckViewUnitSlot.Index())
        {
            slot.SetData(shown.ElementAtOrDefault(i), bEnableButton: false);
            slot.SetLeader(i == leader, bEffect: false);
        }
    }

    void ShowCondition(int gameUnitUID)
    {
        if (ZVCScenManager.GetScenManager()?.WarfareGameData?.GetUnitData(gameUnitUID) is { } unit)
        {
            m_Condition.Show(unit.supply, unit.hp, unit.hpMax);
        }
    }

    void ShowEnemies(int dungeonID, string battleConditionStrID)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonID);
        var waves = dungeon is { m_DungeonType: ZVM_DUNGEON_TYPE.NDT_WAVE }
            ? ZVMDungeonManager.GetDungeonTemplet(dungeonID)?.m_listDungeonWave.Count ?? 0
            : 0;
        ShowHeading(
            GetString(waves > 0 ? "SI_DP_WARFARE_POPUP_ENEMY_INFO_WAVE" : "SI_DP_WARFARE_POPUP_ENEMY_INFO_KILL"),
            "",
            waves > 0 ? GetString("SI_DP_WARFARE_POPUP_ENEMY_INFO_WAVE_ONE_PARAM", waves) : "",
            isEnemy: true
        );
        m_ZVM_UI_OPERATION_BC.SetData(battleConditionStrID);
        m_ZVM_UI_OPERATION_BC.Object.SetActive(ZVMBattleConditionManager.GetTempletByStrID(battleConditionStrID) is { m_BCondID: not 0 });
        m_Enemies.SetData(dungeon);
        if (dungeon is not null)
        {
            m_Missions.SetData(dungeon, bTextOnly: true);
            var leader = ZVMDungeonManager.GetEnemyUnits(dungeon).Values.Order(new ZVCEnemyData.CompNED()).FirstOrDefault();
            m_slotEnemyLeader.SetEnemyData(ZVMUnitManager.GetUnitTempletBase(leader?.m_UnitStrID ?? ""), leader);
        }
    }
}
