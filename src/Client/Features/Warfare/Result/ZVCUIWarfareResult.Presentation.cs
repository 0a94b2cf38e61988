using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Client.ZVCDescTemplet;

namespace Veltrane.Client;

// What the screen says as soon as it is there.
public sealed partial class ZVCUIWarfareResult
{
    public ZVCUICharacterView m_UNITSPINEOBJECT = null!;
    public ZVCUICharacterView m_SHIPSPINEOBJECT = null!;
    public ResultSquad m_Squad = null!;
    public SceneObject m_objLeader = null!;
    public Label m_lbLeader = null!;
    public ZVCComUITalkBox m_AB_UI_TALK_BOX = null!;

    /// <summary>Goals, rewards and advice, one below the other.</summary>
    public LinearGroup m_Plates = null!;
    public SceneObject m_objGoals = null!;
    public List<ResultMissionLine> m_lstGoal = [];

    public SceneObject m_ZVM_UI_WARFARE_RESULT_GAMETIP = null!;
    public Label m_ZVM_UI_WARFARE_RESULT_GAMETIP_text = null!;

    void Present(RunResult result)
    {
        m_ZVM_UI_WARFARE_RESULT_ROOT.Show();
        m_Animtor.Speed = 1;
        m_Animtor.Play(result.Motion);
        ZVCSoundManager.PlayMusic(result.IsWin ? "UI_WARFARE_RESULT_WIN" : "UI_WARFARE_RESULT_LOSE", true, 1, false, 0);
        m_fElapsedTime = 0;
        foreach (
            var objects in (ReadOnlySpan<List<SceneObject>>)[m_lst_ZVM_UI_WARFARE_RESULT_BACKFX, m_lst_ZVM_UI_WARFARE_RESULT_INFO_GRADE]
        )
        {
            foreach (var (grade, shown) in objects.Index())
            {
                shown.SetActive(grade == (int)result.Grade);
            }
        }

        m_PARTICLEOBJECT.SetActive(result.Grade == ZVC_WARFARE_RESULT_GRADE.NWRG_S);
        ShowLeader(result);
        m_Squad.Show(result.Squad, result.IsWin);
        ShowGoals(result.Goals);
        ShowTips(result);
        HideRewards(result.IsWin);
        ShowButtons();
        ShowBackground();
    }

    void ShowGoals(IReadOnlyList<(string Text, bool IsReached)> goals)
    {
        m_objGoals.SetActive(goals.Count > 0);
        foreach (var (line, goal) in m_lstGoal.Zip(goals))
        {
            line.Show(goal.Text, goal.IsReached, bShowMedal: true);
        }
    }

    void ShowTips(RunResult result)
    {
        m_ZVM_UI_WARFARE_RESULT_GAMETIP.SetActive(!result.IsWin && result.Tips.Length > 0);
        m_ZVM_UI_WARFARE_RESULT_GAMETIP_text.Text = result.Tips;
    }

    void ShowLeader(RunResult result)
    {
        CloseLeader();
        var unit = result.DisplayUnitID > 0 ? null : result.Leader;
        var kind = ZVMUnitManager.GetUnitTempletBase(unit?.m_UnitID ?? result.DisplayUnitID);
        m_objLeader.SetActive(kind is not null);
        if (kind is null)
        {
            return;
        }

        m_UNITSPINEOBJECT.SetCharacterIllust(kind, unit?.m_SkinID ?? 0);
        m_SHIPSPINEOBJECT.SetCharacterIllust(
            ZVMUnitManager.GetUnitTempletBase(result.Ship?.m_UnitID ?? result.DisplayShipID),
            result.Ship?.m_SkinID ?? 0
        );
        m_lbLeader.Text = kind.GetUnitName();
        Speak(result.IsWin, kind, unit);
    }

    void Speak(bool isWin, ZVMUnitTempletBase kind, ZVMUnitData? unit)
    {
        var isForLife = unit is { isPermanentContract: true };
        var line = ZVCDescMgr
            .GetDescTemplet(kind.m_UnitID, unit?.m_SkinID ?? 0)
            ?[
                isWin
                    ? (isForLife ? ZVC_DESC_TEMPLET_TYPE.NDTT_RESULT_WIN_LIFE : ZVC_DESC_TEMPLET_TYPE.NDTT_RESULT_WIN)
                    : (isForLife ? ZVC_DESC_TEMPLET_TYPE.NDTT_RESULT_LOSE_LIFE : ZVC_DESC_TEMPLET_TYPE.NDTT_RESULT_LOSE)
            ];
        m_AB_UI_TALK_BOX.SetText(line?.GetDesc() ?? "");
        m_UNITSPINEOBJECT.SetAnimation(Enum.TryParse(line?.m_Ani, out eAnimation mood) ? mood : eAnimation.UNIT_TOUCH, loop: false);
        var voice = isWin ? VOICE_TYPE.VT_BATTLE_VICTORY : VOICE_TYPE.VT_BATTLE_FAIL;
        if (unit is null)
        {
            ZVCUIVoiceManager.PlayVoice(voice, kind.m_UnitID, bIgnoreShowNormalAfterLifeTimeOption: true);
        }
        else
        {
            ZVCUIVoiceManager.PlayVoice(voice, unit, bIgnoreShowNormalAfterLifeTimeOption: true);
        }
    }

    void LeaveRoomForSquad()
    {
        var (plates, taken) = (m_Plates.Object, 0f);
        foreach (var plate in plates.Children)
        {
            taken += plate.ActiveSelf ? plate.Size.Y + m_Plates.Spacing : 0;
        }

        m_Squad.StandIn(plates.Size.Y - taken);
    }

    void CloseLeader()
    {
        m_Squad.Leave();
        m_UNITSPINEOBJECT.CloseCharacterIllust();
        m_SHIPSPINEOBJECT.CloseCharacterIllust();
        m_AB_UI_TALK_BOX.SetText("");
    }
}
