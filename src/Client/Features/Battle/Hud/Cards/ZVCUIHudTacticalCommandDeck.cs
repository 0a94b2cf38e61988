namespace Veltrane.Client;

/// <summary>An order of the operator's that is given by a click and paid with supply.</summary>
public sealed class ZVCUIHudTacticalCommandDeck : HudSkillCard
{
    public const string IconBundle = "AB_UI_TACTICAL_COMMAND_ICON";

    ZVMTacticalCommandData? m_ZVMTacticalCommandData;

    public ZVCUIComStateButton m_Button = null!;
    public Label m_lbCost = null!;

    public ZVMTacticalCommandTemplet? m_ZVMTacticalCommandTemplet { get; private set; }

    public override void Init()
    {
        base.Init();
        (m_ZVMTacticalCommandTemplet, m_ZVMTacticalCommandData) = (null, null);
        ZVCUtil.SetButtonClickDelegate(m_Button, Click);
        m_Button.PointerDown.RemoveAll();
        m_Button.PointerDown.Add(PointerDown);
        // Holding does nothing by itself, but tells who reads the tooltip from who gives the order.
        m_Button.dOnPointerHoldPress = static () => { };
        SetActive(false, bEventControl: false);
    }

    public void SetDeckSprite(ZVMTacticalCommandTemplet? cZVMTacticalCommandTemplet)
    {
        Init();
        if (cZVMTacticalCommandTemplet is { } command)
        {
            m_ZVMTacticalCommandTemplet = command;
            SetActive(true, bEventControl: false);
            ShowSkill(IconBundle, command.m_TCIconName, command.GetTCName());
        }
    }

    /// <summary>The card fills as far as the slower of supply and cool-down.</summary>
    /// <param name="fCoolTime">All of the cool-down, in seconds.</param>
    public void SetDeckData(float fRespawnCostNow, ZVMTacticalCommandData cZVMTacticalCommandData, float fCoolTime)
    {
        if (m_ZVMTacticalCommandTemplet is not { } command)
        {
            return;
        }

        m_ZVMTacticalCommandData = cZVMTacticalCommandData;
        var cost = command.GetNeedCost(cZVMTacticalCommandData);
        var cooled = fCoolTime > 0 ? 1 - (cZVMTacticalCommandData.m_fCoolTimeNow / fCoolTime) : 1;
        ShowFill(cost > 0 ? Math.Min(fRespawnCostNow / cost, cooled) : cooled);
        m_lbCost.ShowNumber((int)cost);
    }

    public void ReturnTacticalCommandDeck() => SetActive(true, bEventControl: false);

    void PointerDown(PointerEventData e)
    {
        if (m_ZVMTacticalCommandTemplet is { } command && m_ZVMTacticalCommandData is { } data)
        {
            ZVCUITooltip.Instance?.Open(command, data.m_Level, e.Position);
        }
    }

    void Click()
    {
        if (
            !m_Button.HasRepeated
            && IsReady
            && m_ZVMTacticalCommandTemplet is { } command
            && m_ZVCGameHud?.GetGameClient() is { } game
            && game.EnableControlByGameType()
        )
        {
            game.Send_Packet_GAME_TACTICAL_COMMAND_REQ(command.m_TCID);
            game.AddCostHolderTC(command.m_TCID, command.GetNeedCost(m_ZVMTacticalCommandData));
            m_ZVCGameHud.SetRespawnCost();
            SetActive(false, bEventControl: false);
        }
    }
}
