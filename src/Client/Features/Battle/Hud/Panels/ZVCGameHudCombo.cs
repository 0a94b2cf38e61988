/*
 * Shows an operator's combo command as a row of slots, with its skill button, its level and two
 * time bars. SetUI picks the command for a team, keeps it with its cool time, and fills what stays
 * the same during the battle. UpdatePerFrame then draws what changes, and does nothing unless the
 * data it gets carries the id of the command that SetUI kept. Pressing the skill button opens a
 * tooltip for that same command.
 */
namespace Veltrane.Client;

/// <summary>The operator's combo: whom to deploy in what order, how far the chain has come, and how long it still holds.</summary>
public sealed class ZVCGameHudCombo : Component
{
    const float CoolingAlpha = 0.4f;
    const float TimeWarningShare = 0.33f;

    ZVMTacticalCommandTemplet? m_ZVMTacticalCommandTemplet;
    int m_TCLevel = 1;

    /// <summary>With the penalty of a ban.</summary>
    float m_fCoolTime;

    public OpacityGroup m_cgComboSlots = null!;
    public List<ZVCGameHudComboSlot> m_arZVCGameHudComboSlot = [];
    public Image m_imgOperator = null!;
    public Label m_lbName = null!;
    public Image m_imgSkill = null!;
    public ZVCUIComStateButton m_cbtnSkill = null!;
    public Image m_imgSkillCoolTime = null!;
    public Animator m_amtCoolTimeOn = null!;
    public Label m_lbSkillLevel = null!;

    /// <summary>The bar of the time within which the chain must go on.</summary>
    public SceneObject m_objCoolTime = null!;
    public Image m_imgSldFill = null!;

    public void SetUI(ZVMGameData? cZVMGameData, ZVM_TEAM_TYPE myTeamType)
    {
        var team = cZVMGameData?.GetTeamData(myTeamType);
        var data = team?.GetTC_Combo();
        var command = data is null ? null : ZVMTacticalCommandTemplet.Find(data.m_TCID);
        // A command is kept only if it has at least one step and no more steps than there are
        // slots: with 5 slots, 5 steps pass and 6 do not. Otherwise the field is null and the
        // panel hides. UpdatePerFrame indexes the slots by step and relies on this.
        m_ZVMTacticalCommandTemplet =
            command?.m_listComboType.Count is { } count and > 0 && count <= m_arZVCGameHudComboSlot.Count ? command : null;
        Object.SetActive(m_ZVMTacticalCommandTemplet is not null);
        if (command is null || m_ZVMTacticalCommandTemplet is null)
        {
            return;
        }

        // A command can only have been found through the game data and the team, so neither is
        // null from here on.
        var speaker = team!.m_Operator;
        var isBanned = cZVMGameData!.GetBanOperatorLevel(speaker?.id ?? 0) > 0;
        m_fCoolTime = cZVMGameData.GetCommandCoolTime(command, myTeamType);
        if (isBanned)
        {
            Log.Info($"<color=red>SetUI.Operator Skill Cool Time - {command.GetTCName()} modified -> {m_fCoolTime}</color>");
        }

        ShowOperator(speaker, command, isBanned);
        foreach (var (index, slot) in m_arZVCGameHudComboSlot.Index())
        {
            slot.Object.SetActive(index < command.m_listComboType.Count);
            // The last step gets no arrow: with 3 steps, slots 0 and 1 have one and slot 2 has
            // none.
            slot.SetUI(command.m_listComboType.ElementAtOrDefault(index), bArrow: index < command.m_listComboType.Count - 1);
        }

        UpdatePerFrame(data);
    }

    public void UpdatePerFrame(ZVMTacticalCommandData? data)
    {
        if (m_ZVMTacticalCommandTemplet is not { } command || data?.m_TCID != command.m_TCID)
        {
            return;
        }

        for (var index = 0; index < command.m_listComboType.Count; index++)
        {
            // A combo count of 2 marks slots 0 and 1 as done.
            m_arZVCGameHudComboSlot[index].SetComboSucess(index < data.m_ComboCount);
        }

        // The test for a reset time above zero also guards the division in the next line.
        m_objCoolTime.SetActive(data is { m_fCoolTimeNow: <= 0, m_ComboCount: > 0 } && command.m_fComboResetCoolTime > 0);
        m_imgSldFill.FillAmount = m_objCoolTime.ActiveSelf ? data.m_fComboResetCoolTimeNow / command.m_fComboResetCoolTime : 0;
        // With 3 of 10 seconds left the share is 0.3, below the limit, so the bar takes the
        // warning colour.
        m_imgSldFill.Color = m_imgSldFill.FillAmount < TimeWarningShare ? Palette.Harm : Palette.Gold;

        // Going by its use here, m_bCoolTimeOn is true when the skill is ready, not while it
        // cools.
        var isReady = data.m_bCoolTimeOn;
        // The alpha still holds the state of the previous call, so READY plays only on the change
        // from cooling to ready. It must be tested before the alpha is set below.
        if (isReady && m_cgComboSlots.Alpha < 1)
        {
            m_amtCoolTimeOn.Play("READY");
        }

        m_cgComboSlots.Alpha = isReady ? 1 : CoolingAlpha;
        m_imgSkill.Color = isReady ? Palette.Info : Palette.Muted;
        m_imgSkillCoolTime.FillAmount = isReady || m_fCoolTime <= 0 ? 0 : data.m_fCoolTimeNow / m_fCoolTime;
    }

    protected override void OnCreated() => m_cbtnSkill.PointerDown.Add(OnPointerDownSkill);

    void ShowOperator(ZVMOperator? speaker, ZVMTacticalCommandTemplet command, bool isBanned)
    {
        var skill = speaker?.mainSkill;
        var isTheirSkill = skill is not null && ZVCOperatorUtil.GetSkillTemplet(skill.id)?.m_OperSkillTarget == command.m_TCStrID;
        // When the operator's main skill targets another command, the tooltip opens at level 1 and
        // the label shows question marks.
        m_TCLevel = isTheirSkill ? skill!.level : 1;
        m_lbSkillLevel.Text = string.Format(ZVCUtilString.GET_STRING_LEVEL_ONE_PARAM, isTheirSkill ? m_TCLevel : "???");
        m_lbSkillLevel.Color = isBanned ? ZVCOperatorUtil.BAN_COLOR_RED : Palette.Muted;
        m_lbName.Text = command.GetTCName();
        m_imgSkill.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ZVCUIHudTacticalCommandDeck.IconBundle, command.m_TCIconName);
        m_imgOperator.Sprite = speaker is null
            ? null
            : ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, speaker);
        m_imgOperator.Object.SetActive(m_imgOperator.Sprite is not null);
    }

    void OnPointerDownSkill(PointerEventData e)
    {
        if (m_ZVMTacticalCommandTemplet is { } command)
        {
            ZVCUITooltip.Instance?.Open(command, m_TCLevel, e.Position);
        }
    }
}
