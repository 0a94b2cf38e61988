/*
 * Builds one text of battle conditions and artifacts according to the game type, and shows it in
 * up to two columns. SetUI drives it all: Describe picks the sources, ShowColumns splits the text,
 * and the icon and captions follow the type. Blank lines between entries are the contract between
 * the two halves, since the split is made only there. An empty text hides the whole box.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;
using static Veltrane.Model.ZVMBattleConditionTemplet.USE_CONTENT_TYPE;

namespace Veltrane.Client;

/// <summary>A box that folds out and lists what is in force in this battle.</summary>
public sealed class ZVCGameHUDArtifact : Component
{
    /// <summary>In one column. More would hide the player's ship.</summary>
    const int MostLines = 9;

    public Animator m_AmtorOpenClose = null!;
    public Animator m_AmtorArtifactEffectAlarm = null!;
    public Label m_lbTotalViewDesc = null!;

    /// <summary>The second half of a long list, beside the first.</summary>
    public Label m_lbMore = null!;
    public ZVCUIComStateButton m_csbtnOpen = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Image m_NUF_GAME_HUD_ARTIFACT_ICON = null!;
    public SceneObject m_NUF_GAME_HUD_ARTIFACT_ANI_TEXT = null!;
    public SceneObject m_NUF_GAME_HUD_BATTLE_CONDITION_ANI_TEXT = null!;

    /// <summary>
    /// IDs without a templet are dropped. Fierce penalties count only on request, and other content
    /// types are left out.
    /// </summary>
    public static List<ZVMBattleConditionTemplet> ConditionsOf(ZVMGameData game, bool withPenalties) =>
        [
            .. game
                .m_BattleConditionIDs.Keys.Select(ZVMBattleConditionManager.GetTempletByID)
                .OfType<ZVMBattleConditionTemplet>()
                .Where(each =>
                    each.UseContentsType == UCT_BATTLE_CONDITION || (withPenalties && each.UseContentsType == UCT_FIERCE_PENALTY)
                ),
        ];

    public void SetUI(ZVMGameData? cZVMGameData)
    {
        // The entries end in blank lines; untrimmed, these would count as lines and leave an empty
        // last group.
        var text = cZVMGameData is null ? "" : Describe(cZVMGameData).TrimEnd();
        Object.SetActive(text.Length > 0);
        if (text.Length == 0)
        {
            return;
        }

        // A null game gives an empty text and has already returned.
        var type = cZVMGameData!.m_ZVM_GAME_TYPE;
        ShowColumns(text);
        m_NUF_GAME_HUD_ARTIFACT_ICON.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "ab_ui_zvm_ui_hud_sprite",
            type == NGT_DIVE ? "UI_HUD_ICON_ARTIFACT" : "UI_HUD_ICON_BATTLE_CONDITION"
        );
        // Guild and PvP battles show neither caption, only the condition icon.
        m_NUF_GAME_HUD_ARTIFACT_ANI_TEXT.SetActive(type == NGT_DIVE);
        m_NUF_GAME_HUD_BATTLE_CONDITION_ANI_TEXT.SetActive(type == NGT_FIERCE);
        // Starts folded, whatever state the box was left in.
        m_AmtorOpenClose.Play("NUF_GAME_HUD_ARTIFACT_CLOSE_IDLE");
    }

    /// <summary>
    /// Runs on an animator of its own, so the box stays open or folded as it is.
    /// </summary>
    public void PlayEffectNoticeAni() => m_AmtorArtifactEffectAlarm.Play("NUF_GAME_HUD_ARTIFACT");

    protected override void OnCreated()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnOpen, () => m_AmtorOpenClose.Play("NUF_GAME_HUD_ARTIFACT_OPEN"));
        ZVCUtil.SetButtonClickDelegate(m_csbtnClose, () => m_AmtorOpenClose.Play("NUF_GAME_HUD_ARTIFACT_CLOSE"));
    }

    /// <summary>Groups stay together.</summary>
    void ShowColumns(string text)
    {
        var groups = text.Split("\n\n");
        var (lines, taken, first) = (text.AsSpan().Count('\n') + 1, 0, 0);
        // A text of up to nine lines stays in one column. A longer one fills the first column
        // until it holds at least half. Four groups of two lines make 11 lines with the blanks
        // between them: taken goes 3, 6 and stops, as 12 is not below 11, so each column gets two
        // groups.
        while (first < groups.Length && (first == 0 || lines <= MostLines || taken * 2 < lines))
        {
            // A group has one line more than it has breaks, and the blank line after it makes the
            // second.
            taken += groups[first++].AsSpan().Count('\n') + 2;
        }

        m_lbTotalViewDesc.Text = string.Join("\n\n", groups[..first]);
        m_lbMore.Text = string.Join("\n\n", groups[first..]);
        m_lbMore.Object.SetActive(first < groups.Length);
    }

    /// <summary>
    /// Private PvP matches are excluded by name and fall through to the empty text, as does each
    /// type not listed, which hides the box.
    /// </summary>
    static string Describe(ZVMGameData game) =>
        game.m_ZVM_GAME_TYPE switch
        {
            NGT_DIVE => DescribeDiveArtifacts(),
            NGT_FIERCE => DescribeConditions(game, withPenalties: true),
            NGT_GUILD_DUNGEON_ARENA or NGT_GUILD_DUNGEON_BOSS => DescribeConditions(game, withPenalties: false) + DescribeGuildArtifacts(),
            not NGT_PVP_PRIVATE when game.IsPVP() => DescribeConditions(game, withPenalties: false),
            _ => "",
        };

    /// <summary>Empty where no artifact works in battles.</summary>
    static string DescribeDiveArtifacts() =>
        ZVCUtilString.DressArtifacts(
            ZVCUtilString.GetDiveArtifactTotalViewDesc(ZVCScenManager.CurrentUserData()?.m_DiveGameData?.Player?.PlayerBase.Artifacts ?? [])
        );

    /// <summary>
    /// Flattens the artifacts of all arenas into one list of IDs.
    /// </summary>
    static string DescribeGuildArtifacts() =>
        ZVCUtilString.DressArtifacts(
            ZVCUtilString.GetGuildArtifactTotalViewDesc([
                .. ZVCGuildCoopManager
                    .GetMyArtifactDictionary()
                    .Values.SelectMany(static arena => arena)
                    .Select(static row => row.artifactId),
            ])
        );

    /// <summary>
    /// The closing blank line parts the entries for ShowColumns, and lets the guild artifacts
    /// follow as a group of their own.
    /// </summary>
    static string DescribeConditions(ZVMGameData game, bool withPenalties) =>
        string.Concat(
            ConditionsOf(game, withPenalties)
                .Select(static each => $"<b><color=info>{each.BattleCondName_Translated}</color></b>\n{each.BattleCondDesc_Translated}\n\n")
        );
}
