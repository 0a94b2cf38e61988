namespace Veltrane.Client;

// Battles on this device: a practice returns to where it came from, a developer's battle begins again and again.
public sealed partial class ZVC_SCEN_GAME
{
    string m_DungeonStrIDForLocal = "ZVM_DUNGEON_TEST";
    ZVM_SCEN_ID m_ePracticeReturnScenID;
    ZVM_SHORTCUT_TYPE m_ePractiveReturnShortcut;
    string m_strPractiveReturnShortcutParam = "";

    public void SetDungeonStrIDForLocal(string dungeonStrID) => m_DungeonStrIDForLocal = dungeonStrID;

    /// <param name="returnShortcut">Leads on afterwards, in place of the scene that is open now.</param>
    public void PlayPracticeGame(
        ZVMUnitData unit,
        ZVM_SHORTCUT_TYPE returnShortcut = ZVM_SHORTCUT_TYPE.SHORTCUT_NONE,
        string shortcutParam = ""
    )
    {
        m_ePracticeReturnScenID = ScenManager.GetNowScenID();
        (m_ePractiveReturnShortcut, m_strPractiveReturnShortcutParam) = (returnShortcut, shortcutParam);
        ZVCPacketSender.Send_ZVMPacket_PRACTICE_GAME_LOAD_REQ(unit);
    }

    public void EndPracticeGame()
    {
        ZVCLocalServerManager.MakeNewLocalGame();
        if (m_ePractiveReturnShortcut == ZVM_SHORTCUT_TYPE.SHORTCUT_NONE)
        {
            ScenManager.ScenChangeFade(m_ePracticeReturnScenID);
        }
        else
        {
            ZVCContentManager.MoveToShortCut(m_ePractiveReturnShortcut, m_strPractiveReturnShortcutParam);
        }

        (m_ePractiveReturnShortcut, m_strPractiveReturnShortcutParam) = (ZVM_SHORTCUT_TYPE.SHORTCUT_NONE, "");
    }

    public void OnLocalGameEndRecv(ZVMPacket_GAME_END_NOT cPacket)
    {
        ZVCUIGameOption.CheckInstanceAndClose();
        if (Game.GetGameData() is not { m_bLocal: true })
        {
            Log.Error("Unexpected non-local ZVMPacket_GAME_END_NOT packet");
        }
        else if (GameType == ZVM_GAME_TYPE.NGT_PRACTICE)
        {
            // A player who has sunk the target must not land in the developers' battle, which has no way out.
            EndPracticeGame();
        }
        else
        {
            Game.EndGame();
            ZVCPacketSender.Send_ZVMPacket_DEV_GAME_LOAD_REQ(m_DungeonStrIDForLocal);
        }
    }
}
