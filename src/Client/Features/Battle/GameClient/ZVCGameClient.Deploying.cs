using System.Numerics;

namespace Veltrane.Client;

// A unit's card goes to the field in one drag, or by a tap on the card and then a drag on the field. The own side is always on the left.
public sealed partial class ZVCGameClient
{
    /// <summary>Stands for the next assist in a request.</summary>
    const long NextAssistUID = -1;
    const int NoCard = -1;

    bool m_bDeckDrag;
    bool m_bDeckTouchDown;
    int m_DeckDragIndex;

    /// <summary>Who would be deployed by a drop now; 0 over the cards.</summary>
    long m_bDeckSelectUnitUID;
    ZVMUnitTemplet? m_DeckSelectUnitTemplet;
    float m_bDeckSelectPosX;
    bool m_bTutorialGameReRespawnAllowed;

    public bool GetDeckDrag() => m_bDeckDrag;

    public bool GetDeckTouchDown() => m_bDeckTouchDown;

    /// <param name="failErrorCode">Told to a player whose squad fights by itself.</param>
    public bool EnableControlByGameType(ZVM_ERROR_CODE failErrorCode = ZVM_ERROR_CODE.NEC_OK)
    {
        if (IsWatching || ZVCReplayMgr.IsPlayingReplay())
        {
            return false;
        }

        var isAutomatic = GameType == ZVM_GAME_TYPE.NGT_ASYNC_PVP;
        if (isAutomatic && failErrorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupMessageManager.AddPopupMessage(failErrorCode);
        }

        return !isAutomatic;
    }

    /// <summary>Whether a unit that still lives may be deployed again.</summary>
    public bool CanReRespawn() => GameType != ZVM_GAME_TYPE.NGT_TUTORIAL || m_bTutorialGameReRespawnAllowed;

    public void UnlockTutorialReRespawn() => m_bTutorialGameReRespawnAllowed = true;

    public void UI_HUD_DECK_DOWN(int index)
    {
        CancelDrags();
        Hud.TouchDownDeck(index);
        m_bDeckTouchDown = true;
    }

    public void UI_HUD_DECK_UP(int index)
    {
        Hud.TouchUpDeck(index, bUseTouchScale: true);
        if (!IsUnitCardSelected)
        {
            Hud.ReturnDeck(index);
            ClearUnitViewer();
        }

        m_bDeckTouchDown = false;
    }

    public void UI_HUD_DECK_DRAG_BEGIN(SceneObject deckObject, Vector2 pos)
    {
        CancelDrags();
        // The release at the drag's end would else be the second tap on a selected card, which lets go of it.
        UnselectCards();
        m_ZVCEffectManager.StopCutInEffect();
        HoldCamera();
        m_DeckDragIndex = Hud.GetDeckIndex(deckObject);
        if (CanControl(tellsWhyNot: true))
        {
            LiftUnitCard(m_DeckDragIndex, pos);
        }
    }

    public void UI_HUD_DECK_DRAG(SceneObject deckObject, Vector2 deckPos, Vector2 charPos)
    {
        HoldCamera();
        m_vLastDragPos = charPos;
        if (IsDragged(deckObject) && EnableControlByGameType())
        {
            MoveUnitCard(m_DeckDragIndex, deckPos, charPos);
        }
    }

    public void UI_HUD_DECK_DRAG_END(SceneObject deckObject, Vector2 pos)
    {
        if (IsDragged(deckObject))
        {
            DropUnitCard(m_DeckDragIndex);
        }

        PutBackKeyedCard();
    }

    /// <summary>The host has played that card by itself. In the player's hand it would now deploy somebody else.</summary>
    public void OnCardReplaced(int deckIndex)
    {
        if (m_bDeckDrag && (deckIndex == m_DeckDragIndex || deckIndex == Hud.GetSelectUnitDeckIndex()))
        {
            CancelDrags();
        }
    }

    public void OnDragBeginDeck(Vector2 pos)
    {
        CancelDrags();
        HoldCamera();
        LiftUnitCard(Hud.GetSelectUnitDeckIndex(), pos);
    }

    public void OnDragDeck(Vector2 pos)
    {
        HoldCamera();
        MoveUnitCard(Hud.GetSelectUnitDeckIndex(), pos, pos);
    }

    /// <summary>A key has selected a card: a drag that is under way goes on with that one.</summary>
    public void OnUnitDeckHotkey(int unitIndex)
    {
        if (IsDraggingCard)
        {
            CancelDrags();
            Hud.UnSelectShipSkillDeck();
        }
        else if (!m_bCameraDrag)
        {
            return;
        }

        OnDragBeginDeck(m_vLastDragPos);
        OnDragDeck(m_vLastDragPos);
    }

    /// <returns>Whether the request has gone out.</returns>
    public bool DeckDragEnd(int deckIndex)
    {
        Hud.ReturnDeck(deckIndex);
        m_bDeckDrag = false;
        if (!EnableControlByGameType() || m_bDeckSelectUnitUID <= 0 || CheckDrop(m_bDeckSelectUnitUID) is not { } unit)
        {
            ClearUnitViewer();
            return false;
        }

        var isAssist = IsMyAssist(unit.m_UnitUID);
        HoldCost(unit);
        KeepUnitViewers(unit);
        Send_Packet_GAME_RESPAWN_REQ(isAssist ? NextAssistUID : unit.m_UnitUID, isAssist, m_bDeckSelectPosX);
        Hud.UseDeck(deckIndex, bRetreat: false);
        return true;
    }

    public void DeckDragCancel()
    {
        if (IsUnitCardSelected)
        {
            Hud.ReturnDeck(Hud.GetSelectUnitDeckIndex());
        }

        if (IsShipSkillCardSelected)
        {
            Hud.ReturnShipSkillDeck(Hud.GetSelectShipSkillDeckIndex());
        }

        if (m_DeckDragIndex >= 0)
        {
            Hud.ReturnDeck(m_DeckDragIndex);
        }

        ClearUnitViewer();
        (m_DeckSelectUnitTemplet, m_bDeckSelectUnitUID, m_bDeckDrag, m_DeckDragIndex) = (null, 0, false, NoCard);
    }

    bool IsDraggingCard => m_bDeckDrag || m_bShipSkillDrag;

    bool CanControl(bool tellsWhyNot) =>
        EnableControlByGameType(tellsWhyNot ? ZVM_ERROR_CODE.NEC_FAIL_ASYNC_PVP_MANUAL_PLAY_DISABLE : ZVM_ERROR_CODE.NEC_OK);

    bool IsDragged(SceneObject deckObject) => m_DeckDragIndex >= 0 && Hud.GetDeckIndex(deckObject) == m_DeckDragIndex;

    ZVMUnitData? UnitOfCard(int deckIndex) => m_ZVMGameData?.GetUnitDataByUnitUID(Hud.GetDeckUnitUID(deckIndex));

    float LandFactorOf(ZVMUnitTemplet? unit) => LandsAnywhere(unit) ? FreeLandFactor : MyValidLand;

    void ResetDeploying()
    {
        m_dicUnitViewer.Clear();
        m_bDeckDrag = m_bDeckTouchDown = m_bShipSkillDrag = m_bShipSkillDeckTouchDown = false;
        (m_DeckSelectUnitTemplet, m_bDeckSelectUnitUID, m_bDeckSelectPosX, m_SelectShipSkillID) = (null, 0, 0, 0);
        m_DeckDragIndex = m_ShipSkillDeckDragIndex = NoCard;
    }

    void CancelDrags()
    {
        DeckDragCancel();
        ShipSkillDeckDragCancel();
    }

    /// <summary>A card that a key has lifted in the middle of another one's drag would else hang over the field.</summary>
    void PutBackKeyedCard()
    {
        if (IsDraggingCard)
        {
            CancelDrags();
            UnselectCards();
        }
    }

    void UnselectCards()
    {
        Hud.UnSelectUnitDeck();
        Hud.UnSelectShipSkillDeck();
    }

    void LiftUnitCard(int deckIndex, Vector2 pos)
    {
        if (UnitOfCard(deckIndex) is not { } unit)
        {
            return;
        }

        Hud.MoveDeck(deckIndex, pos.X, pos.Y);
        m_bDeckDrag = true;
        m_DeckSelectUnitTemplet = ZVMUnitManager.GetUnitTemplet(unit.m_UnitID);
        RespawnPreviewBegin(deckIndex, pos);
    }

    void MoveUnitCard(int deckIndex, Vector2 deckPos, Vector2 charPos)
    {
        Hud.MoveDeck(deckIndex, deckPos.X, deckPos.Y);
        m_bDeckDrag = true;
        RespawnPreviewDrag(deckIndex, charPos);
    }

    void DropUnitCard(int deckIndex)
    {
        DeckDragEnd(deckIndex);
        CancelDrags();
        UnselectCards();
    }

    /// <summary>The unit, if it may be deployed where it was dropped; else the player is told why not.</summary>
    ZVMUnitData? CheckDrop(long unitUID)
    {
        if (State != ZVM_GAME_STATE.NGS_PLAY)
        {
            return Refuse(ZVCUtilString.GET_STRING_INGAME_RESPAWN_FAIL_STATE);
        }

        if (!CanReRespawn() && !IsGameUnitAllDie(unitUID))
        {
            return Refuse(ZVCUtilString.GET_STRING_INGAME_RESPAWN_FAIL_ALREADY_SPAWN);
        }

        if (GetMyTeamData()?.GetUnitDataByUnitUID(unitUID) is not { } unit || ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is null)
        {
            return Refuse(ZVCUtilString.GET_STRING_INGAME_RESPAWN_FAIL_UNIT_DATA);
        }

        if (IsMyAssist(unitUID) && !HasAssistLeft())
        {
            return null;
        }

        if (!CanAfford(unit))
        {
            PlayOperatorVoiceMyTeam(VOICE_TYPE.VT_COST_LACK);
            return Refuse(ZVCUtilString.GET_STRING_INGAME_RESPAWN_FAIL_COST);
        }

        return m_ZVMMapTemplet?.IsValidLandX(m_bDeckSelectPosX, bTeamA: true, LandFactorOf(m_DeckSelectUnitTemplet)) == true
            ? unit
            : Refuse(ZVCUtilString.GET_STRING_INGAME_RESPAWN_FAIL_MAP);

        ZVMUnitData? Refuse(string reason)
        {
            Explain(reason);
            return null;
        }
    }
}
