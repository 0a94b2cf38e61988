namespace Veltrane.Client;

// Scripted steps point at tiles and units, and act for the player.
public sealed partial class ZVCWarfareGame
{
    static readonly TutorialStep[] FirstLessons = [TutorialStep.WarfarePlay, TutorialStep.WarfareSupply];

    public SceneObject? GetTileObject(int tileIndex) => m_tileMgr.GetTile(tileIndex)?.Object;

    public SceneObject? GetUnitObject(int gameUnitUID) => m_unitMgr.GetZVCWarfareGameUnit(gameUnitUID)?.Object;

    /// <summary>What a step does in the player's place.</summary>
    public void ProcessTutorialTileTouchEvent(ZVCGameEventTemplet step)
    {
        switch (step.StringValue)
        {
            case "CLICK_DIVE_POINT":
                OnClickDivePoint(Rules?.MapTemplet?.GetDivePointIndex(step.Value) ?? -1);
                break;
            case "CLICK_SHIP" when GetZVMWarfareGameData()?.GetUnitDataByTileIndex(step.Value) is { } unit:
                OnClickUnit(unit.warfareGameUnitUID);
                break;
            case "CLICK_SHIP":
                Log.Warn($"[ProcessTutorialTileTouchEvent] {step.Value} 타일 위 유닛을 찾을 수 없음");
                break;
            case "CLICK_MOVE_SHIP":
                DoMove(m_LastClickedUnitTileIndex, (byte)step.Value);
                break;
        }
    }

    public void SetAutoForTutorial(bool bAuto)
    {
        if (bAuto != IsAutoWarfare())
        {
            SetPause(true);
            WaitAutoPacket = true;
            ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bAuto);
        }
    }

    /// <summary>The deck of the selected squad, to be selected again after a new sign-in; -1 for none.</summary>
    public int GetTutorialSelectDeck() =>
        ZVCGameEventManager.IsEventPlaying()
        && GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING, isTurnA: true }
        && m_unitMgr.GetZVCWarfareGameUnit(GetSelectedSquadWFGUUID()) is { } unit
            ? unit.Data.deckIndex.m_iIndex
            : -1;

    public void RefreshTutorialSelectDeck(int slot)
    {
        if (
            slot >= 0
            && GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING, isTurnA: true } game
            && game.GetUnitDataByNormalDeckIndex((byte)slot) is { } unit
        )
        {
            OnClickUnit(unit.warfareGameUnitUID);
        }
    }

    /// <summary>Whoever has won a map without the first lessons has no need of them any more.</summary>
    static void CheckTutorial()
    {
        var unneeded =
            ZVCScenManager.CurrentUserData()?.m_dicZVMWarfareClearData.Count > 0
                ? FirstLessons.Where(static step => !ZVCTutorialManager.TutorialCompleted(step)).ToList()
                : [];
        unneeded.ForEach(ZVCTutorialManager.CompleteTutorial);

        // They count as due until the server has answered.
        if (unneeded.Count == 0)
        {
            ZVCTutorialManager.TutorialRequired(TutorialPoint.Warfare);
        }
    }
}
