using System.Collections;
using static Veltrane.Client.ZVCUIWarfareResult;

namespace Veltrane.Client;

/// <summary>What has come of a run, as the screen for its end asks about it. Each mode has its own.</summary>
public abstract class RunResult
{
    public abstract bool IsWin { get; }

    public virtual ZVC_WARFARE_RESULT_GRADE Grade => IsWin ? ZVC_WARFARE_RESULT_GRADE.NWRG_S : ZVC_WARFARE_RESULT_GRADE.NWRG_C;

    /// <summary>State of the screen's animation.</summary>
    public virtual string Motion => IsWin ? "ZVM_UI_DIVE_RESULT_INTRO" : "ZVM_UI_DIVE_RESULT_INTRO_FAILED";

    /// <summary>Whose leader and ship are shown.</summary>
    public virtual ZVMDeckIndex Deck => ZVMDeckIndex.None;

    public virtual ZVMUnitData? Leader => Army?.GetDeckLeaderUnitData(Deck);

    /// <summary>Those who went with the leader.</summary>
    public IEnumerable<ZVMUnitData> Squad =>
        Fighters.OfType<ZVMUnitData>().Where(unit => unit.m_UnitUID != Leader?.m_UnitUID && unit.m_UnitID != DisplayUnitID);

    public ZVMUnitData? Ship => Army?.GetDeckShip(Deck);

    /// <summary>Shown in place of anybody of the player's; 0 for none.</summary>
    public virtual int DisplayUnitID => 0;

    public virtual int DisplayShipID => 0;

    public virtual IReadOnlyList<(string Text, bool IsReached)> Goals => [];

    public virtual string Tips => "";

    /// <summary>Who is new among these is presented, as soon as so many slots have appeared.</summary>
    public virtual (List<ZVMRewardData?> Rewards, int SlotsBefore) Newcomers => ([], 0);

    /// <summary>More than 1 is told beside the rewards.</summary>
    public virtual int RewardMultiply => 1;

    /// <summary>The kind of condition whose newly opened contents are announced after a win.</summary>
    public virtual STAGE_UNLOCK_REQ_TYPE? Unlocks => null;

    /// <summary>The player has this mode played automatically: the screen closes by itself.</summary>
    public virtual bool IsAutomatic => false;

    /// <summary>There is a list to go back to, and the same can be begun again.</summary>
    public virtual bool BelongsToStage => false;

    public virtual ZVMStageTemplet? NextOperation => null;

    protected virtual IEnumerable<ZVMUnitData?> Fighters =>
        (Army?.GetDeckData(Deck)?.m_listDeckUnitUID ?? []).Select(static uid => Army?.GetUnitFromUID(uid));

    protected static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    protected static ZVMArmyData? Army => User?.m_ArmyData;

    public abstract List<ResultReward> MakeRewards();

    /// <summary>Prepares the scene that OK leads to.</summary>
    public abstract ZVM_SCEN_ID PrepareExit();

    /// <summary>The mode's own report, before everything else that is told.</summary>
    public virtual IEnumerator Report(ZVCUIWarfareResult screen)
    {
        yield break;
    }

    /// <summary>Runs when everything has been told.</summary>
    public virtual IEnumerator GoOn(ZVCUIWarfareResult screen)
    {
        if (IsAutomatic)
        {
            yield return screen.UntilItGoesOn();
            ZVCUIManager.SwallowLateInput();
            screen.CloseToOK();
        }
    }

    protected static (List<ZVMRewardData?> Rewards, int SlotsBefore) UnitsOf(ZVMRewardData? reward) =>
        reward is { unitDataList.Count: > 0 and var count } ? ([reward], count) : ([], 0);
}
