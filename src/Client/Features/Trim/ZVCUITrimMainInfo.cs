/*
 * Describes the chosen trim at the level the player would meet next, and opens the level popup for
 * it. ZVCUITrimMain calls SetData at each choice and again when entries or records have changed;
 * the id is kept there for the click on the enter button.
 */
namespace Veltrane.Client;

/// <summary>What awaits the player in the chosen trim.</summary>
public sealed class ZVCUITrimMainInfo : Component
{
    int m_trimId;

    public SceneObject? m_battleCondParent;
    public ZVCUIComStateButton m_csbtnEnter = null!;
    public ZVCUITrimReward m_trimReward = null!;
    public Label m_lbTrimLevel = null!;
    public Label m_lbTrimName = null!;
    public Label m_lbTrimDesc = null!;
    public Label m_lbEnterLimit = null!;
    public Label m_lbRecommendedPower = null!;
    public Image m_imgMapLarge = null!;
    public Image? m_imgMapSmall;
    public Image? m_imgColor;

    /// <summary>Whoever waits in the last stage.</summary>
    public ZVCUICharacterView? m_Boss;

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnEnter, OnClickEnter);
        ZVCUtil.SetHotkey(m_csbtnEnter, HotkeyEventType.Confirm);
        m_trimReward.Init();
        ZVCUITrimUtility.InitBattleCondition(m_battleCondParent, showToolTip: true);
    }

    public void SetData(int trimId)
    {
        m_trimId = trimId;
        var trim = ZVMTrimTemplet.Find(trimId);
        // One level serves all that follows: conditions, power, rewards and boss.
        var (level, map) = (ZVCUITrimUtility.GetNextLevel(trim), ZVCUITrimUtility.MapOf(trim));
        (m_lbTrimName.Text, m_lbTrimDesc.Text) = (ZVCUITrimUtility.NameOf(trim), ZVCUITrimUtility.DescriptionOf(trim));
        m_lbTrimLevel.Text = $"{level}";
        if (trim is not null && Color.TryParse(trim.TrimBGColor, out var color))
        {
            ZVCUtil.SetImageColor(m_imgColor, color);
        }

        ZVCUtil.SetImageSprite(m_imgMapLarge, map, bDisableIfSpriteNull: true);
        ZVCUtil.SetImageSprite(m_imgMapSmall, map, bDisableIfSpriteNull: true);
        ZVCUITrimUtility.SetBattleCondition(m_battleCondParent, trim, level, showToolTip: true);
        m_lbEnterLimit.Text = ZVCUITrimUtility.GetEnterLimitMsg();
        m_lbRecommendedPower.Text = $"{ZVCUITrimUtility.GetRecommendedPower(level):N0}";
        m_trimReward.SetData(trimId, level);
        // Stages count from 0, so the last one is TrimDungeonCount - 1; with three stages that
        // would be 2.
        ShowBoss(trim?.FindStage(ZVMTrimTemplet.TrimDungeonCount - 1, level));
    }

    void ShowBoss(ZVMTrimDungeonTemplet? stage)
    {
        // A missing stage becomes id 0 and a missing boss an empty name, so both lookups are still
        // made and the view is still set.
        var boss = ZVMDungeonManager.GetDungeonTemplet(stage?.DungeonId ?? 0)?.m_BossUnitStrID;
        m_Boss?.SetCharacterIllust(ZVMUnitManager.GetUnitTempletBase(boss ?? ""));
    }

    void OnClickEnter() => ZVCUIPopupTrimDungeon.Instance?.Open(m_trimId);
}
