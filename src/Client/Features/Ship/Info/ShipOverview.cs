namespace Veltrane.Client;

/// <summary>The first tab of a ship's file: stats, skills, and what its modules add up to.</summary>
public sealed class ShipOverview : Component
{
    ZVMUnitData ship = new();

    public Label m_lbPower = null!;
    public List<Label> m_lstStat = [];
    public ZVCUIShipInfoSkillPanel m_SkillPanel = null!;
    public SceneObject m_objNoModule = null!;
    public SceneObject m_objLockedModule = null!;
    public SceneObject m_objEnabledModule = null!;
    public ModuleSteps m_ModuleSteps = null!;
    public Label m_lbModuleStep = null!;
    public List<ZVCUIComToggle> m_lstSocket = [];
    public Label m_lbOptions = null!;

    public void Init(Action onSkillInfo)
    {
        m_SkillPanel.Init(onSkillInfo);
        foreach (var socket in m_lstSocket)
        {
            socket.SetbReverseSeqCallbackCall(true);
            ZVCUtil.SetToggleValueChangedDelegate(socket, _ => ShowOptions());
        }

        foreach (var (label, type) in m_lstStat.Zip(ShipStats.Shown))
        {
            label.Object.Parent?.AddComponent<ZVCComStatInfoToolTip>().SetType(type);
        }
    }

    public void SetData(ZVMUnitData shipData)
    {
        ship = shipData;
        m_lbPower.Text = $"{ShipStats.PowerOf(ship):N0}";
        foreach (var (label, type) in m_lstStat.Zip(ShipStats.Shown))
        {
            label.Text = $"{ShipStats.Of(ship, type):N0}";
        }

        m_SkillPanel.SetData(ZVMUnitTempletBase.Find(ship.m_UnitID));
        var canHaveModules = ZVMShipManager.GetShipLimitBreakTemplet(ZVMShipManager.GetMaxLevelShipID(ship.m_UnitID), 1) is not null;
        m_objNoModule.SetActive(!canHaveModules);
        m_objLockedModule.SetActive(canHaveModules && ship.m_LimitBreakLevel == 0);
        m_objEnabledModule.SetActive(canHaveModules && ship.m_LimitBreakLevel > 0);
        m_ModuleSteps.SetData(ship.m_LimitBreakLevel);
        m_lbModuleStep.Text = ZVCStringTable.GetString("SI_PF_SHIP_INFO_MODULE_STEP_TEXT", ship.ShipCommandModule.Count);
        m_lstSocket[0].Select(true, bForce: true);
        ShowOptions();
    }

    void ShowOptions()
    {
        var sums = CommandModules.SumOfSocket(ship, m_lstSocket.FindIndex(static socket => socket.m_bSelect));
        m_lbOptions.Text = string.Join('\n', sums.Select(ZVCPopupShipCommandModuleSlotSocket.TextOf));
    }
}
