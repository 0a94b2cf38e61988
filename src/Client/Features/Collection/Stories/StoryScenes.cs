using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;

namespace Veltrane.Client;

/// <summary>What a story waits for, with the cutscenes before and after it.</summary>
public readonly record struct StoryScenes(int StageID, string Name, string Before, string After)
{
    /// <summary>None for what has no scenes or does not exist.</summary>
    public static StoryScenes? Of(STAGE_UNLOCK_REQ_TYPE type, int value) =>
        type switch
        {
            SURT_CLEAR_STAGE when ZVMStageTemplet.Find(value) is { } stage => new(
                value,
                stage.GetDungeonName(),
                stage.CutsceneBefore,
                stage.CutsceneAfter
            ),
            SURT_CLEAR_DUNGEON when ZVMDungeonManager.GetDungeonTempletBase(value) is { } dungeon => new(
                dungeon.StageTemplet?.Key ?? 0,
                dungeon.GetDungeonName(),
                dungeon.m_CutScenStrIDBefore,
                dungeon.m_CutScenStrIDAfter
            ),
            SURT_CLEAR_PHASE when ZVMPhaseTemplet.Find(value) is { } phase => new(
                phase.StageTemplet?.Key ?? 0,
                phase.GetName(),
                phase.m_CutScenStrIDBefore,
                phase.m_CutScenStrIDAfter
            ),
            SURT_CLEAR_WARFARE when ZVMWarfareTemplet.Find(value) is { } warfare => new(
                warfare.StageTemplet?.Key ?? 0,
                warfare.GetWarfareName(),
                warfare.m_CutScenStrIDBefore,
                warfare.m_CutScenStrIDAfter
            ),
            _ => null,
        };

    /// <summary>The scenes of a dive in their order, empty ones included.</summary>
    public static string[] Of(ZVMDiveTemplet dive) =>
        [dive.CutsceneDiveEnter, dive.CutsceneDiveStart, dive.CutsceneDiveBossBefore, dive.CutsceneDiveBossAfter];
}
