using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The first battles follow on each other, without the way back to the stages.
public sealed partial class ZVC_SCEN_GAME
{
    const int LastPrologueDungeonID = 1007;

    /// <summary>A player who has played before the download is complete gets the rest now.</summary>
    static void ExitTutorial()
    {
        if (ZVCPatchDownloader.Instance is { ProloguePlay: true })
        {
            Game.EndGame();
            ScenManager.ShowBundleUpdate(bCallFromTutorial: true);
        }
        else
        {
            ExitToStages();
        }
    }

    static void GoOnWithPrologue(int dungeonID, bool isWon)
    {
        if (isWon)
        {
            ZVCUtil.m_sHsFirstClearDungeon.Remove(dungeonID);
            PlayTutorialNextDungeon(dungeonID);
        }
        else
        {
            ZVCTutorialManager.LostBattle = dungeonID;
            PlayNextDungeon(dungeonID);
        }
    }

    static void PlayTutorialNextDungeon(int clearedDungeonID) =>
        ZVC_SCEN_CUTSCEN_DUNGEON.PlayThen(
            ZVMDungeonManager.GetDungeonTempletBase(clearedDungeonID)?.m_CutScenStrIDAfter,
            stage: null,
            () => PlayNextDungeon(clearedDungeonID is 1004 or 1005 ? clearedDungeonID + 1 : LastPrologueDungeonID)
        );

    public static void PlayNextDungeon(int dungeonID)
    {
        if (ZVMDungeonManager.GetDungeonTempletBase(dungeonID) is { } dungeon)
        {
            ScenManager.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(dungeon);
            GoTo(NSI_DUNGEON_ATK_READY);
        }
    }
}
