/*
 * Writes the victory and defeat conditions and the medal missions into the HUD, with progress once
 * the game is in play. UpdateMedalInfo is the entry: it refreshes the conditions through
 * UpdateWinCondition and then, if the detail panel is open, the medals. ProgressOf and IsLost read
 * the counters in the game data for a mission type. The toggle opens the panel and runs the same
 * update.
 */
using static Veltrane.Model.WARFARE_GAME_CONDITION;
using static Veltrane.Model.WARFARE_GAME_MISSION_TYPE;

namespace Veltrane.Client;

// What wins, what loses, and the three medals.
public sealed partial class ZVCWarfareGameHUD
{
    public ZVCUIComToggle m_NUF_WARFARE_INFO_MEDALINFO_toggle = null!;
    public SceneObject m_NUF_WARFARE_INFO_MEDALINFO_DETAIL = null!;

    /// <summary>The second mission, the first one, and the victory.</summary>
    public List<WarfareMedal> m_lstMedal = [];
    public Label m_NUF_WARFARE_INFO_VICTORY_1_TEXT = null!;
    public Image m_VictoryIcon = null!;
    public Image m_DefeatIcon = null!;
    public Label m_NUF_WARFARE_INFO_DEFEAT_TEXT = null!;

    /// <summary>Updates the medals, and what wins and loses.</summary>
    public void UpdateMedalInfo()
    {
        // Runs before the exits below, since the conditions have to be right even while the medal
        // panel is closed.
        UpdateWinCondition();
        // The pattern fits a list of exactly three medals, in the order second, first, victory.
        // With any other number the medals stay as they are.
        if (
            !m_NUF_WARFARE_INFO_MEDALINFO_DETAIL.ActiveSelf
            || Rules is not { } rules
            || m_lstMedal is not [var second, var first, var victory]
        )
        {
            return;
        }

        victory.Show(ZVCUtilString.GetWFMissionText(WFMT_CLEAR, 0), isLost: false);
        Show(first, rules.m_WFMissionType_1, rules.m_WFMissionValue_1);
        Show(second, rules.m_WFMissionType_2, rules.m_WFMissionValue_2);
    }

    static void Show(WarfareMedal medal, WARFARE_GAME_MISSION_TYPE type, int value)
    {
        var text = ZVCUtilString.GetWFMissionText(type, value);
        // Before play this is null, which leaves out the progress and keeps the medal from looking
        // lost.
        var game = IsInPlay ? Game : null;
        // Kill-all missions ignore the value and count the enemies themselves: two of five with no
        // hp left give 2 against 5. Other types set their counter against the value, and those
        // without a counter show the bare text.
        var progress =
            game is null ? ""
            : type is WFMT_ALLKILL or WFMT_NOSUPPLY_ALLKILL
                ? ZVCUtilString.GetCurrentProgress(game.Enemies.Count(static enemy => enemy.hp <= 0), game.Enemies.Count())
            : ProgressOf(game, type) is { } now ? ZVCUtilString.GetCurrentProgress(now, value)
            : "";
        medal.Show(text + progress, game is not null && IsLost(game, type, value));
    }

    static int? ProgressOf(WarfareGameData game, WARFARE_GAME_MISSION_TYPE type) =>
        type switch
        {
            WFMT_PHASE => game.turnCount,
            WFMT_KILL => game.enemiesKillCount,
            WFMT_FIRST_ATTACK => game.firstAttackCount,
            WFMT_ASSIST => game.assistCount,
            WFMT_CONTAINER => game.containerCount,
            _ => null,
        };

    /// <summary>
    /// A turn limit of 8 still holds in turn 8 and is lost in turn 9. Types not listed here are
    /// never marked as lost, only left without full progress.
    /// </summary>
    static bool IsLost(WarfareGameData game, WARFARE_GAME_MISSION_TYPE type, int value) =>
        type switch
        {
            WFMT_NO_SHIPWRECK => game.alliesKillCount > 0,
            WFMT_PHASE => game.turnCount > value,
            WFMT_NOSUPPLY_WIN or WFMT_NOSUPPLY_ALLKILL => game.supplyUseCount > 0,
            _ => false,
        };

    void InitAims() => ZVCUtil.SetToggleValueChangedDelegate(m_NUF_WARFARE_INFO_MEDALINFO_toggle, OnClickMedalInfo);

    void OnClickMedalInfo(bool bShow)
    {
        // The panel has to be active first, because UpdateMedalInfo skips the medals while it is
        // hidden.
        m_NUF_WARFARE_INFO_MEDALINFO_DETAIL.SetActive(bShow);
        UpdateMedalInfo();
    }

    void UpdateWinCondition()
    {
        if (Game is not { } game || Rules is not { } rules)
        {
            return;
        }

        // The first arm catches every condition before play, so progress appears only once the
        // game runs.
        var won = rules.m_WFWinCondition switch
        {
            _ when !IsInPlay => "",
            WFC_PHASE_TILE_HOLD => ZVCUtilString.GetCurrentProgress(game.holdCount, rules.m_WFWinValue),
            WFC_KILL_TARGET => ZVCUtilString.GetCurrentProgress(game.targetKillCount, rules.m_WFWinValue),
            _ => "",
        };
        m_NUF_WARFARE_INFO_VICTORY_1_TEXT.Text = ZVCUtilString.GetWFWinContionText(rules.m_WFWinCondition) + won;
        m_VictoryIcon.Sprite = Icon(IconOf(rules.m_WFWinCondition));
        m_DefeatIcon.Sprite = Icon(rules.m_WFLoseCondition == WFC_TILE_ENTER ? "ICON_DEFENCE" : "ICON_WARNING");
        // The turn limit is shown even before the start, as 0 against the limit, while losses are
        // counted only in play.
        var lost = rules.m_WFLoseCondition switch
        {
            WFC_PHASE => ZVCUtilString.GetCurrentProgress(IsInPlay ? game.turnCount : 0, rules.m_WFLoseValue),
            WFC_KILL_COUNT when IsInPlay => ZVCUtilString.GetCurrentProgress(game.alliesKillCount, rules.m_WFLoseValue),
            _ => "",
        };
        m_NUF_WARFARE_INFO_DEFEAT_TEXT.Text = ZVCUtilString.GetWFLoseConditionText(rules.m_WFLoseCondition) + lost;
        // The warning comes with the last turn allowed: with a limit of 10 it is on from turn 10.
        SetActiveTurnFinishWarningBtn(rules.m_WFLoseCondition == WFC_PHASE && game.turnCount >= rules.m_WFLoseValue);
    }

    static Sprite? Icon(string name) => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("kit", name);

    /// <summary>
    /// Conditions without an icon of their own, WFC_KILL_TARGET among them, get the target.
    /// </summary>
    static string IconOf(WARFARE_GAME_CONDITION win) =>
        win switch
        {
            WFC_TILE_ENTER => "ICON_PIN",
            WFC_PHASE_TILE_HOLD => "ICON_DEFENCE",
            WFC_KILL_ALL => "ICON_SKULL",
            _ => "ICON_TARGET",
        };
}
