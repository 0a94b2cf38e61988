/*
 * Groups the rows of the kill-count table into events. LoadFromLua passes each row to LoadStep,
 * which makes the event at its first row and adds one step to the user or the server ladder. Join
 * then sorts both ladders and links the event to its target stages. Validate expects the sorted
 * order, so it has to run after Join, and Join needs the stages to be loaded.
 */
using System.Diagnostics.CodeAnalysis;
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>An event that counts the enemies defeated in some stages, with one ladder for each player and one for all together.</summary>
public sealed class ZVMKillCountTemplet(int eventId) : IZVMTemplet
{
    readonly List<ZVMKillCountStepTemplet> userSteps = [];
    readonly List<ZVMKillCountStepTemplet> serverSteps = [];
    readonly List<int> targetStageIds = [];

    public int Key => eventId;

    public int EventId => eventId;

    public string? OpenTag { get; set; }

    public UnlockInfo UnlockInfo { get; set; }

    public IReadOnlyList<ZVMKillCountStepTemplet> UserSteps => userSteps;

    public IReadOnlyList<ZVMKillCountStepTemplet> ServerSteps => serverSteps;

    public IReadOnlyList<int> TargetStageIds => targetStageIds;

    public static ZVMKillCountTemplet? Find(int key) => ZVMTempletContainer<ZVMKillCountTemplet>.Find(key);

    /// <summary>Every row is a step; the first of an event also describes the event.</summary>
    public static void LoadFromLua()
    {
        // Emptied first because LoadStep looks for events in this container: on a second load it
        // would find the old ones and add their steps again.
        ZVMTempletContainer<ZVMKillCountTemplet>.Drop();
        if (!TableFiles.ForEachRow("LUA_EVENT_KILLCOUNT_TEMPLET", "EVENT_KILLCOUNT_TEMPLET", LoadStep))
        {
            Log.ErrorAndExit("loading lua file failed. fileName:LUA_EVENT_KILLCOUNT_TEMPLET");
        }
    }

    /// <summary>
    /// Max compares by StepId and so needs no sorted list. It gives null for an empty ladder, which
    /// becomes 0.
    /// </summary>
    public int GetMaxUserStep() => userSteps.Max()?.StepId ?? 0;

    public int GetMaxServerStep() => serverSteps.Max()?.StepId ?? 0;

    /// <summary>
    /// Searches by id and not by position, so it also works before the sort or with gaps in the
    /// ids.
    /// </summary>
    public bool TryGetUserStep(int stepId, [NotNullWhen(true)] out ZVMKillCountStepTemplet? step) =>
        (step = userSteps.Find(one => one.StepId == stepId)) is not null;

    public bool TryGetServerStep(int stepId, [NotNullWhen(true)] out ZVMKillCountStepTemplet? step) =>
        (step = serverSteps.Find(one => one.StepId == stepId)) is not null;

    /// <summary>The steps are put in order here, since a client does not run the checks.</summary>
    public void Join()
    {
        userSteps.Sort();
        serverSteps.Sort();
        foreach (var stageId in targetStageIds)
        {
            if (ZVMStageTemplet.Find(stageId) is not { } stage)
            {
                // A bad stage id is noted and the loop goes on, so one run reports all bad ids of
                // the event.
                Add($"[KillCount] 스테이지 id가 유효하지 않음 eventId:{eventId} stageId:{stageId}");
            }
            else if ((stage.KillCountTemplet ??= this) is var linked && linked != this)
            {
                // The ??= above claims a stage that has no event yet, while a claimed one keeps
                // its first link. If events 1 and 2 both name stage 100, the one joined first
                // holds it and the other reports the clash. Joining the same event twice reports
                // nothing.
                Add(
                    $"[KillCount] 스테이지당 하나의 killCount만 연결 가능. stageId:{stageId} eventId-1:{eventId} eventId-2:{linked.EventId} "
                );
            }
        }
    }

    public void Validate()
    {
        Require(!string.IsNullOrEmpty(OpenTag), $"[KillCount] OpenTag가 올바르지 않음. eventId:{eventId}");
        Require(targetStageIds.Count > 0, $"[KillCount] 스테이지 정보가 없음. eventId:{eventId}");
        Require(userSteps.Count > 0, $"[KillCount] 개인보상 정보가 없음. eventId:{eventId}");
        Require(serverSteps.Count > 0, $"[KillCount] 서버보상 정보가 없음. eventId:{eventId}");
        ValidateLadder("user", userSteps);
        ValidateLadder("server", serverSteps);
    }

    static void LoadStep(ZVMLua lua)
    {
        var id = lua.GetInt32("m_EventID");
        // The tag, the unlock condition and the target stages come from the event's first row
        // alone; on later rows these columns are not read.
        if (Find(id) is not { } templet)
        {
            templet = new(id) { OpenTag = lua.GetString("m_OpenTag"), UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: true) };
            lua.GetData("m_TargetStage", templet.targetStageIds);
            // Has to be added now, so that the event's next row finds it.
            ZVMTempletContainer<ZVMKillCountTemplet>.Add(templet);
        }

        var step = new ZVMKillCountStepTemplet();
        // Must come before the step is filed, since IsUserStep, read here, picks the ladder.
        step.Load(lua);
        (step.IsUserStep ? templet.userSteps : templet.serverSteps).Add(step);
    }

    void ValidateLadder(string kind, List<ZVMKillCountStepTemplet> steps)
    {
        foreach (var (index, step) in steps.Index())
        {
            // Ids must run 1, 2, 3 without gaps or repeats. Sorted ids 1, 2, 4 fail at index 2,
            // where 3 is expected; 1, 1, 2 fail at index 1 and again at index 2.
            Require(step.StepId == index + 1, $"[KillCount] {kind} stepId 정의 오류. index:{index} stepId:{step.StepId} eventId:{eventId}");
            step.Validate(this);
        }
    }
}
