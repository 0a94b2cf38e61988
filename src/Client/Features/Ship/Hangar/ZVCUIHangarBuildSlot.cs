using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVMShipBuildTemplet.BuildUnlockType;

namespace Veltrane.Client;

/// <summary>A ship that the hangar offers, with its skills and its price.</summary>
public sealed class ZVCUIHangarBuildSlot : Component
{
    /// <summary>The level at which a ship unlocks the next one.</summary>
    const int UnlockingLevel = 100;

    ZVMShipBuildTemplet? build;
    Action? m_openAction;
    Action? m_closeAction;

    public ZVCUIShipSelectListSlot m_Card = null!;
    public ZVCUIShipInfoSkillPanel m_SkillPanel = null!;
    public Label m_lbAbout = null!;
    public SceneObject m_objOwned = null!;
    public SceneObject m_objCosts = null!;
    public List<ZVCUIItemCostSlot> m_lstCost = [];
    public SceneObject m_objLock = null!;
    public Label m_lbLock = null!;
    public ZVCUIComStateButton m_btnBuild = null!;

    public int ShipID => build?.m_ShipID ?? 0;

    /// <summary>Whether the player owns the ship in any of its forms.</summary>
    public static bool IsOwned(ZVMUserData user, int shipID) =>
        user.m_ArmyData.m_dicMyShip.Values.Any(ship => ZVMShipManager.IsSameKindShip(ship.m_UnitID, shipID));

    public static List<(int ItemID, int Count)> PriceOf(ZVMShipBuildTemplet? build) =>
        [.. build?.BuildMaterialList.Select(static item => (item.m_ShipBuildMaterialID, item.m_ShipBuildMaterialCount)) ?? []];

    public static bool IsAffordable(ZVMShipBuildTemplet? build) => Bill.CanPay(PriceOf(build));

    /// <summary>The two are called when the question before building opens and closes.</summary>
    public void Init(Action openAction, Action closeAction) => (m_openAction, m_closeAction) = (openAction, closeAction);

    public void SetData(ZVMShipBuildTemplet templet, bool IsNew)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        build = templet;
        var (kind, isUnlocked) = (ZVMUnitTempletBase.Find(ShipID), ZVMShipManager.CanUnlockShip(user, build));
        m_Card.SetData(kind, 0, false, (_, _, _, _, _) => OpenShipInfo());
        m_Card.SetSkillSlot(null);
        m_Card.SetNewMark(IsNew);
        m_SkillPanel.SetData(kind);
        m_lbAbout.Text = kind?.GetUnitDesc() ?? "";
        m_objOwned.SetActive(IsOwned(user, ShipID));
        m_objLock.SetActive(!isUnlocked);
        m_lbLock.Text = isUnlocked ? "" : GetUnlockConditionText(build);
        Bill.Show(m_lstCost, PriceOf(build));
        m_btnBuild.Object.SetActive(isUnlocked);
        m_btnBuild.SetLock(!IsAffordable(build));
    }

    /// <summary>The objects that tutorials point at, by name.</summary>
    public SceneObject? GetRect(string? name) =>
        name?.ToUpperInvariant() switch
        {
            "SHIP" => m_Card.Object,
            "SKILL" => m_SkillPanel.Object,
            "COST" => m_objCosts,
            "BUTTON" => m_btnBuild.Object,
            _ => null,
        };

    protected override void OnCreated()
    {
        m_Card.Init();
        m_SkillPanel.Init(() => ZVCPopupSkillFullInfo.ShipInstance?.OpenForShip(ShipID, 0));
        ZVCUtil.SetBindFunction(m_btnBuild, OpenConfirmPopup);
    }

    static string GetUnlockConditionText(ZVMShipBuildTemplet build)
    {
        var value = build.m_UnlockValue;
        return build.m_BuildUnlockType switch
        {
            BUT_PLAYER_LEVEL => GetString("SI_DP_SHIP_BUILD_CONDITION_FAIL_PLAYER_LEVEL", value),
            BUT_DUNGEON_CLEAR when ZVMDungeonManager.GetDungeonTempletBase(value) is { } dungeon => GetString(
                "SI_DP_SHIP_BUILD_CONDITION_FAIL_DUNGEON_CLEAR",
                dungeon.GetDungeonName()
            ),
            BUT_WARFARE_CLEAR when ZVMWarfareTemplet.Find(value)?.StageTemplet is { } stage => GetString(
                "SI_DP_SHIP_BUILD_CONDITION_FAIL_WARFARE_CLEAR",
                stage.EpisodeId - 1,
                stage.ActId,
                stage.m_StageUINum
            ),
            BUT_SHIP_GET => GetString("SI_DP_SHIP_BUILD_CONDITION_FAIL_SHIP_COLLECT", ZVMUnitTempletBase.Find(value)?.GetUnitName()),
            BUT_SHIP_LV100 => GetString(
                "SI_DP_SHIP_BUILD_CONDITION_FAIL_SHIP_LEVEL",
                ZVMUnitTempletBase.Find(value)?.GetUnitName(),
                UnlockingLevel
            ),
            BUT_SHADOW_CLEAR when ZVMShadowPalaceManager.GetPalaceTemplet(value) is { } palace => GetString(
                "SI_DP_SHIP_BUILD_CONDITION_FAIL_SHADOW_CLEAR",
                GetString(palace.PALACE_NAME)
            ),
            _ => "",
        };
    }

    void OpenShipInfo() =>
        ZVCUICollectionShipInfo.Instance?.Open(
            ZVCUtil.MakeDummyUnit(ZVMShipManager.GetMaxLevelShipID(ShipID), bSetMaximum: true),
            ZVMDeckIndex.None
        );

    void OpenConfirmPopup()
    {
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is not { } army)
        {
            return;
        }

        if (army.GetCurrentShipCount() >= army.m_MaxShipCount)
        {
            if (!ZVCUtil.TryOfferMoreRoom(ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP, isFull: true, showResource: true))
            {
                Prompts.Tell(nameof(ZVM_ERROR_CODE.NEC_FAIL_CANNOT_EXPAND_INVENTORY));
            }
        }
        else if (!m_btnBuild.m_bLock)
        {
            ZVCUIPopupHangarBuildConfirm.Instance?.Open(ShipID, ZVCPacketSender.Send_ZVMPacket_SHIP_BUILD_REQ, m_closeAction);
            m_openAction?.Invoke();
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(GetString("SI_DP_HANGAR_CONFIRM_FAIL"));
        }
    }
}
