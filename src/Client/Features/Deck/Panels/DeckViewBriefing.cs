/*
 * Fills the operation, notice and trim blocks from what the caller passes, and switches them on or
 * off. Each Show method works by itself, so a caller may use them in whatever order it needs.
 * ShowOperation also keeps the stage it was given, which Stage hands back until the next call.
 */
namespace Veltrane.Client;

/// <summary>What the squad is being prepared for, at the foot of the side column.</summary>
public sealed class DeckViewBriefing : Component
{
    public SceneObject m_objOperation = null!;
    public Image m_imgEnemy = null!;
    public Label m_lbEpisode = null!;
    public Label m_lbTitle = null!;
    public Image m_imgBonus = null!;
    public ZVCUIComStateButton m_csbtnEnemyList = null!;
    public EnterLimitLabel m_EnterLimit = null!;
    public SceneObject m_objBanNotice = null!;
    public Label m_lbBanNotice = null!;
    public SceneObject m_objOrderNotice = null!;
    public SceneObject m_objTrim = null!;
    public Label m_lbTrimName = null!;
    public Label m_lbTrimLevel = null!;
    public Label m_lbTrimPower = null!;

    public ZVMStageTemplet? Stage { get; private set; }

    /// <param name="isRanked">Whether this week's lists matter.</param>
    /// <param name="hasBans">Favours hold for everybody, bans not for beginners.</param>
    public void ShowNotices(bool isRanked, bool hasBans, bool hasOrder)
    {
        // The text below is set even while this block is off: isRanked alone decides the
        // visibility, hasBans only the words.
        m_objBanNotice.SetActive(isRanked);
        m_lbBanNotice.Text = hasBans
            ? ZVCStringTable.GetString("SI_DECK_BAN_NOTICE")
            : ZVCStringTable.GetString("SI_DECK_FAVOUR_NOTICE", $"{ZVMPvpCommonConst.Instance.PvpUnitBanExceptionScore:N0}");
        m_objOrderNotice.SetActive(hasOrder);
    }

    /// <summary>None hides it.</summary>
    public void ShowOperation(ZVMStageTemplet? stage)
    {
        // Kept before the null check, so Stage also goes back to null when the operation is
        // hidden.
        Stage = stage;
        m_objOperation.SetActive(stage is not null);
        if (stage is null)
        {
            return;
        }

        m_lbEpisode.Text = stage.EpisodeTemplet?.GetEpisodeTitle() ?? "";
        m_lbTitle.Text = stage.IsDaily ? stage.NumberAndName : $"{stage.Number} {stage.GetDungeonName()}";
        // No tuning gives a null sprite, and the flag in the next call then switches the icon off.
        var bonus = stage.m_BuffType == RewardTuningType.None ? null : ZVCUtil.GetBounsTypeIcon(stage.m_BuffType);
        ZVCUtil.SetImageSprite(m_imgBonus, bonus, bDisableIfSpriteNull: true);
        ZVCUtil.SetImageSprite(m_imgEnemy, stage.FaceCard, bDisableIfSpriteNull: true);
    }

    public void ShowTrim(string name, int level, int recommendedPower)
    {
        // Switches on the trim block whatever ShowOperation left visible.
        m_objTrim.Show();
        m_lbTrimName.Text = name;
        m_lbTrimLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level);
        m_lbTrimPower.Text = ZVCStringTable.GetString("SI_DECK_ADVISED_POWER", $"{recommendedPower:N0}");
    }
}
