using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// What only some battles have is loaded with them.
public partial class ZVCGameHud
{
    readonly HudWidget<ZVCGameHUDArtifact> m_ZVCGameHUDArtifact = new(Bundle, "NUF_GAME_HUD_ARTIFACT");
    readonly HudWidget<ZVCGameHudEmoticon> m_ZVCGameHudEmoticon = new(Bundle, "NUF_GAME_HUD_EMOTICON");
    readonly HudWidget<ZVCGameHudPause> m_ZVCGameHudPause = new(Bundle, "NUF_GAME_HUD_PAUSE");
    readonly HudWidget<ZVCUIDangerMessage> m_ZVCUIDangerMessage = new("AB_FX_UI_DANGER", "AB_FX_UI_DANGER_MESSAGE");
    readonly HudWidget<ZVCUIGameHUDMultiplyReward> m_ZVCUIGameHUDMultiplyReward = new(Bundle, "NUF_GAME_HUD_MULTIPLY_REWARD");
    readonly HudWidget<ZVCGameHUDFierceScore> m_ZVCGameHUDFierce = new(Bundle, "NUF_GAME_HUD_FIERCE_BATTLE");
    readonly HudWidget<ZVCGameHUDFierceScore> m_ZVCGameHUDTrim = new(Bundle, "NUF_GAME_HUD_FIERCE_BATTLE");
    ZVCGameHUDRepeatOperation? m_ZVCGameHUDRepeatOperation;
    SceneObject? m_NUF_GAME_HUD_OPERATOR_Panel;

    protected HudWidget<ZVCGameHudCombo> m_ZVCGameHudCombo { get; } = new(Bundle, "NUF_GAME_HUD_OPERATOR");

    public ZVCGameHUDRepeatOperation? GetZVCGameHUDRepeatOperation() => m_ZVCGameHUDRepeatOperation;

    public ZVCGameHudEmoticon? GetZVCGameHudEmoticon() => m_ZVCGameHudEmoticon.View;

    public ZVCGameHudPause? GetZVCGameHudPause() => m_ZVCGameHudPause.View;

    public void SetFierceBattleScore(int fierceScore) =>
        m_ZVCGameHUDFierce.View?.SetData(fierceScore, ZVCGameHUDFierceScore.SCORE_TYPE.FIERCE);

    public void SetTrimBattleScore(int trimScore) => m_ZVCGameHUDTrim.View?.SetData(trimScore, ZVCGameHUDFierceScore.SCORE_TYPE.TRIM);

    public void PlayDangerMsg(string msg) => m_ZVCUIDangerMessage.View?.Play(msg);

    public void StopDangerMsg() => m_ZVCUIDangerMessage.View?.Stop();

    public bool IsShowDangerMsg() => m_ZVCUIDangerMessage.View is { Object.IsActive: true };

    protected virtual bool CheckLoadPause(ZVMGameData cZVMGameData) => !cZVMGameData.IsPVP();

    protected virtual void InitUI_Repeat()
    {
        m_ZVCGameHUDRepeatOperation = FindHidden("NUF_GAME_HUD_REPEAT")?.GetComponent<ZVCGameHUDRepeatOperation>();
        m_ZVCGameHUDRepeatOperation?.InitUI();
    }

    protected virtual void InitUI_Operator() => m_NUF_GAME_HUD_OPERATOR_Panel = Find("NUF_GAME_HUD_OPERATOR_Panel");

    void LoadWidgets(ZVMGameData game)
    {
        m_ZVCGameHUDArtifact.LoadIf(GameType is NGT_DIVE or NGT_FIERCE or NGT_GUILD_DUNGEON_BOSS || game.IsPVP(), m_widgets);
        m_ZVCGameHudEmoticon.LoadIf(game.IsPVP(), Find("NUF_GAME_HUD_UI_EMOTICON"))?.Object.Show();
        m_ZVCGameHudPause.LoadIf(CheckLoadPause(game), Find("NUF_GAME_HUD_UI_PAUSE"));

        // Who has double speed has played long enough to know that units must be deployed.
        var isBeginner = !ZVCContentManager.IsContentsUnlocked(ContentsType.BATTLE_2X);
        m_ZVCUIDangerMessage.LoadIf(
            isBeginner && !IsPractice && HasControl && !ZVMDungeonManager.IsTutorialDungeon(game.m_DungeonID),
            m_widgets
        );
        m_ZVCUIGameHUDMultiplyReward.LoadIf(IsOpen(ContentsType.OPERATION_MULTIPLY), m_widgets);
        m_ZVCGameHUDFierce.LoadIf(GameType == NGT_FIERCE, m_widgets)?.Reset();
        m_ZVCGameHUDTrim.LoadIf(GameType == NGT_TRIM, m_widgets)?.Reset();

        // An observer may turn to the other side.
        var hasCombo = game.m_ZVMGameTeamDataA.GetTC_Combo() is not null || game.m_ZVMGameTeamDataB.GetTC_Combo() is not null;
        m_ZVCGameHudCombo.LoadIf(hasCombo, m_NUF_GAME_HUD_OPERATOR_Panel);
    }

    void CloseWidgets()
    {
        m_ZVCUIDangerMessage.View?.Clear();
        m_ZVCUIDangerMessage.Close();
        m_ZVCGameHUDArtifact.Close();
        m_ZVCGameHudEmoticon.View?.Clear();
        m_ZVCGameHudEmoticon.Close();
        m_ZVCGameHudPause.Close();
        m_ZVCUIGameHUDMultiplyReward.Close();
        m_ZVCGameHUDFierce.Close();
        m_ZVCGameHUDTrim.Close();
        m_ZVCGameHudCombo.Close();
    }
}
