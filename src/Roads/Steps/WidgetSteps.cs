using static Veltrane.Client.ZVCMiscSortSystem;
using static Veltrane.Client.ZVCUIGameResultGetUnit;
using static Veltrane.Client.ZVCUISlot.SlotClickType;
using static Veltrane.Roads.Proofs;

namespace Veltrane.Roads;

/// <summary>Opens the shared widgets that no screen leads to yet.</summary>
public static class WidgetSteps
{
    static ZVCUISlot? laid;

    [Step(
        "presses a place and keeps the tooltip of a thing open there until `release`: item 1018, unit 1001, skill 10014, ship-skill 20011, operator-skill 1001"
    )]
    public static void HoldTooltip(this Road road, string place, string kind, int id)
    {
        var point = road.Aim(place);
        road.PressAt(point);
        var tooltip = ZVCUITooltip.Instance!;
        Action open = kind switch
        {
            "item" => () => tooltip.Open(ZVCUISlot.SlotData.MakeMiscItemData(id, 1), point),
            "unit" => () => tooltip.Open(ZVMUnitTempletBase.Find(id), point),
            "skill" => () => tooltip.Open(ZVMUnitSkillManager.GetSkillTemplet(id, 3), point, 6, 0),
            "ship-skill" => () => tooltip.Open(ZVMShipSkillManager.GetShipSkillTempletByID(id), point),
            "operator-skill" => () => tooltip.Open(id, 1, point),
            _ => throw new RoadFailure($"no tooltip explains a {kind}"),
        };
        open();
        road.Frame();
    }

    [Step("opens a popup or message with made-up contents: badge, skill-up, city, warning, change, points, toast, roles, held, stats, ad")]
    public static void ShowWidget(this Road road, string kind)
    {
        var unit = road.User.m_ArmyData.GetDeckLeaderUnitData(new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_DAILY, 0))!;
        Action open = kind switch
        {
            "badge" => static () => ZVCPopupGuildBadgeSetting.Instance!.Open(static id => Say($"Badge {id}"), 0),
            "skill-up" => static () => ZVCUICompleteEffect.Instance!.OpenSkillUpgrade(Skill(2), Skill(3)),
            "city" => static () => ZVCUICompleteEffect.Instance!.OpenCityOpened(),
            "warning" => static () => ZVCPopupWarning.Instance!.Open(ZVCStringTable.GetString("SI_DP_WARNING")),
            "change" => static () =>
                ZVCPopupChangeConfirm.Instance!.Open(Own("Change"), Own("Attack"), Own("Haste"), Own("Take the new set?"), null),
            "points" => static () =>
                ZVCPopupResourceTextConfirmBox.Instance!.Open(Own("Points"), Own("Spend them?"), "2,000,000,000", null),
            "toast" => () => ZVCPopupMessageToastSimple.Instance!.Open(Gains(road.User)),
            "roles" => () => ZVCPopupUnitRoleInfo.Instance!.OpenPopup(unit),
            "held" => () => ZVCPopupHaveInfo.Instance!.Open(unit.m_UnitID),
            "stats" => () => ZVCPopupUnitInfoDetail.InstanceOpen(unit),
            "ad" => static () => ZVCPopupItemLack.Instance!.OpenItemLackAdRewardPopup(ZVMMain.IMI_ZERODUZE, null),
            _ => throw new RoadFailure($"there is no widget called {kind}"),
        };
        open();

        static ZVMUnitSkillTemplet? Skill(int level) => ZVMUnitSkillManager.GetSkillTemplet(10014, level);

        static void Say(string text) => ZVCPopupMessageManager.AddPopupMessage(Own(text));

        static ZVMRewardData Gains(ZVMUserData user)
        {
            var gains = new ZVMRewardData();
            gains.miscItemDataList.AddRange(
                user.m_InventoryData.MiscItems.Values.OrderByDescending(static item => item.TotalCount).Take(6)
            );
            return gains;
        }
    }

    [Step("lays the sort bar of the furniture over the screen; after each change the ticker counts the list and names its first piece")]
    public static void SortFurniture(this Road road)
    {
        // On the screen that is open, so that what covers that covers the bar too.
        var parent = Report.Screens()[^1].Object;
        var bar = AssetSource.Load<Layout>("kit", "SORT_BAR_MISC")!.Create(parent).GetComponent<ZVCUIComMiscSortOptions>()!;
        var furniture = ZVMTempletContainer<ZVMItemMiscTemplet>.Values.Where(static item =>
            item.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_INTERIOR
        );
        var list = new ZVCMiscSortSystem(road.User, furniture, default);
        bar.Init(_ =>
            ZVCPopupMessageManager.AddPopupMessage(Own($"{list.SortedMiscList.Count} from {list.SortedMiscList.FirstOrDefault()?.Key}"))
        );
        bar.RegisterCategories([.. Enum.GetValues<eFilterCategory>()], [.. Enum.GetValues<eSortCategory>()]);
        bar.RegisterMiscSort(list);
    }

    [Step("presents somebody as newly acquired: unit, operator, ship, skin, or limit-break for one who has grown")]
    public static void ShowAcquired(this Road road, string kind)
    {
        var army = road.User.m_ArmyData;
        var unit = army.m_dicMyUnit.Values.MaxBy(static one =>
            (ZVMUnitTempletBase.Find(one.m_UnitID)!.m_ZVM_UNIT_GRADE, one.m_LimitBreakLevel)
        )!;
        Action open = kind switch
        {
            "unit" => () => ShowNewUnitGetUI(new ZVMRewardData { unitDataList = [unit] }),
            "operator" => () => ShowNewUnitGetUI(new ZVMRewardData { operatorList = [army.m_dicMyOperator.Values.First()] }),
            "ship" => () => ShowNewUnitGetUI(new ZVMRewardData { unitDataList = [army.m_dicMyShip.Values.First()] }),
            "skin" => static () => ShowNewSkinGetUI([ZVMTempletContainer<ZVMSkinTemplet>.Values.First().Key]),
            "limit-break" => () => ShowUnitTranscendence(army.m_dicMyUnit.Values.MaxBy(static one => one.m_LimitBreakLevel)!),
            _ => throw new RoadFailure($"a {kind} is not presented"),
        };
        open();
    }

    [Step("lays a slot with a reward in the middle of the screen, which takes any click: RT_MISC 2001")]
    public static void LaySlot(this Road road, string type, int id)
    {
        road.RemoveSlot();
        laid = ZVCUISlot.GetNewInstance(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon))!;
        laid.SetActive(true);
        laid.Object.Name = "Laid";
        laid.SetData(ZVCUISlot.SlotData.MakeRewardTypeData(Enum.Parse<ZVM_REWARD_TYPE>(type), id, 1));
        laid.SetOnClickAction(RatioList, BoxList, MoldList, ChoiceList, ItemBox, Tooltip);
    }

    [Step("takes that slot away")]
    public static void RemoveSlot(this Road road)
    {
        laid?.Object.DestroyNow();
        laid = null;
    }

    [Step("asks for a text of 13 characters at most, and passes the answer through the ticker")]
    public static void AskForText(this Road road) =>
        ZVCPopupInputText.Instance!.OpenOKCancelBox(
            Own("Greeting"),
            Own("Say hello."),
            Own("Your words"),
            ZVCUIPopupMessageServer.Announce,
            null,
            false,
            13
        );
}
