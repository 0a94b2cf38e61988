/*
 * Shows the season's current boss. UpdateSideUI is the way in: it reads everything afresh from
 * Season, fills picture and conditions, and goes on to the ranking, the reward dot and the
 * penalty, so it has to run again whenever the boss or its data change. The best deck is left out
 * and is filled only when its toggle is turned on.
 */
using System.Numerics;

namespace Veltrane.Client;

// The boss that is shown: picture, name, conditions and the player's record.
public sealed partial class ZVCUIFierceBattleSupport
{
    readonly List<ZVCUIFierceBattleCondition> m_lstBattleCond = [];

    public Image m_Background = null!;
    public SceneObject m_rtFierceBossIllust = null!;
    public ZVCUICharacterView m_FIERCE_BATTLE_BOSS_IllustView = null!;
    public Label m_BossLv = null!;
    public Label m_BossName = null!;
    public Label m_Disc = null!;
    public List<Image> m_lstClearCnt = [];
    public SceneObject m_NightmareMode = null!;
    public SceneObject m_rtBCSlotParents = null!;
    public ZVCUIFierceBattleCondition m_pfbBCSlots = null!;
    public Label m_FIERCE_BATTLE_NOW_BOSS_SCORE_TEXT = null!;
    public Label m_FIERCE_BATTLE_NOW_BOSS_SCORE_TEXT_2 = null!;
    public ZVCUIComToggle m_MY_BEST_DECK_Toggle = null!;
    public SceneObject m_DECK_List = null!;
    public ShownSquad m_bestDeck = null!;

    /// <summary>
    /// False also when there is no current boss.
    /// </summary>
    bool IsNightmare => Season.GetBossGroupTemplet()?.UI_HellModeCheck == true;

    void UpdateSideUI()
    {
        // Without a season row nothing is touched, and the panel keeps what it showed.
        if (SeasonRow is null)
        {
            return;
        }

        ChallengeLevels.Colour(m_lstClearCnt, Season.GetClearLevel());
        m_BossLv.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", Season.GetPlayableLevel());
        m_BossName.Text = Season.GetCurBossName();
        m_Disc.Text = Season.GetCurBossDesc();
        m_FIERCE_BATTLE_NOW_BOSS_SCORE_TEXT.Text = $"{Season.GetPoint():N0}";
        m_FIERCE_BATTLE_NOW_BOSS_SCORE_TEXT_2.Text = Season.GetRankingDesc();
        m_Background.Sprite = ZVCUtil.GetSpriteFierceBattleBackgroud(IsNightmare);
        m_NightmareMode.SetActive(IsNightmare);
        ShowIllust();
        UpdateBattleCond();
        UpdateFierceBattleRank();
        UpdatePointRewardRedDot();
        UpdatePenaltyUI();
    }

    void ShowIllust()
    {
        // A missing dungeon, or one that names no boss unit, leaves the earlier illustration in
        // place.
        if (ZVMDungeonManager.GetDungeonTemplet(Season.GetTargetDungeonID()) is { m_BossUnitStrID.Length: > 0 } dungeon)
        {
            m_FIERCE_BATTLE_BOSS_IllustView.SetCharacterIllust(dungeon.m_BossUnitStrID);
        }

        // Placed independently of the step above. Each boss row carries its own scale, position
        // and facing; a half turn about the vertical axis makes the figure look the other way.
        if (Season.GetBossGroupTemplet() is { } boss)
        {
            m_rtFierceBossIllust.LocalScale = new Vector3(boss.UI_BossPrefabScale, boss.UI_BossPrefabScale, 1);
            m_rtFierceBossIllust.LocalAngles = new Vector3(0, boss.UI_BossPrefabFlip ? -180 : 0, 0);
            m_rtFierceBossIllust.AnchoredPosition = new Vector2(boss.UI_BossPrefabPos.x, boss.UI_BossPrefabPos.y);
        }
    }

    void UpdateBattleCond()
    {
        var conditions = Season.GetCurBattleCondition();
        // Index counts from 0 and the row's number from 1, so the first condition reads 01.
        foreach (var (i, (row, condition)) in m_lstBattleCond.ShowCopies(conditions, m_pfbBCSlots, m_rtBCSlotParents).Index())
        {
            row.SetData(i + 1, condition);
        }
    }

    /// <summary>
    /// The list is hidden here directly, so the result does not depend on the toggle calling its
    /// handler.
    /// </summary>
    void HideBestDeck()
    {
        m_MY_BEST_DECK_Toggle.Select(false, bForce: true);
        m_DECK_List.Hide();
    }

    void OnClickBestLineUp(bool isOn)
    {
        m_DECK_List.SetActive(isOn);
        // Filled anew at each opening, so a record made since the last one is included. Without a
        // user the list opens with its earlier content.
        if (isOn && ZVCScenManager.CurrentUserData() is { } user)
        {
            m_bestDeck.Show(Season.GetBestLineUp(), user.m_ArmyData, "SI_FIERCE_NO_SQUAD");
        }
    }
}
