using System.Numerics;

namespace Veltrane.Client;

// A ship's skill is aimed like a unit is deployed; a mark on the ground shows its reach.
public sealed partial class ZVCGameClient
{
    const float LeastMarkDepth = 100;

    bool m_bShipSkillDrag;
    bool m_bShipSkillDeckTouchDown;
    int m_ShipSkillDeckDragIndex;
    float m_fShipSkillDragPosX;

    /// <summary>The ship skill that a drop would fire now; 0 over the cards.</summary>
    int m_SelectShipSkillID;

    public bool GetShipSkillDrag() => m_bShipSkillDrag;

    public bool GetShipSkillDeckTouchDown() => m_bShipSkillDeckTouchDown;

    public float GetShipSkillDragPosX() => m_fShipSkillDragPosX;

    public int GetSelectShipSkillID() => m_SelectShipSkillID;

    public void UI_HUD_SHIP_SKILL_DECK_DOWN(int index, Vector2 touchPos)
    {
        if (SkillOfCard(index) is not null)
        {
            Hud.ShowTooltip(index, touchPos);
            Hud.TouchDownShipSkillDeck(index);
            m_bShipSkillDeckTouchDown = true;
        }
    }

    public void UI_HUD_SHIP_SKILL_DECK_UP(int index)
    {
        Hud.TouchUpShipSkillDeck(index);
        if (!IsShipSkillCardSelected)
        {
            Hud.ReturnShipSkillDeck(index);
            ShipSkillDeckDragCancel();
        }

        m_bShipSkillDeckTouchDown = false;
    }

    public void UI_HUD_SHIP_SKILL_DECK_DRAG_BEGIN(SceneObject deckObject, Vector2 pos)
    {
        CancelDrags();
        // See UI_HUD_DECK_DRAG_BEGIN.
        UnselectCards();
        m_ZVCEffectManager.StopCutInEffect();
        HoldCamera();
        Hud.CloseTooltip();
        m_ShipSkillDeckDragIndex = Hud.GetShipSkillDeckIndex(deckObject);
        if (IsActiveSkill(m_ShipSkillDeckDragIndex) && CanControl(tellsWhyNot: true))
        {
            Hud.MoveShipSkillDeck(m_ShipSkillDeckDragIndex, pos.X, pos.Y);
            RespawnPreviewShipSkillBegin(m_ShipSkillDeckDragIndex, pos);
        }
    }

    public void UI_HUD_SHIP_SKILL_DECK_DRAG(SceneObject deckObject, Vector2 pos)
    {
        HoldCamera();
        m_vLastDragPos = pos;
        var index = Hud.GetShipSkillDeckIndex(deckObject);
        if (IsActiveSkill(index) && EnableControlByGameType())
        {
            MoveShipSkillCard(index, pos);
        }
    }

    public void UI_HUD_SHIP_SKILL_DECK_DRAG_END(SceneObject deckObject, Vector2 pos)
    {
        if (m_ShipSkillDeckDragIndex >= 0 && Hud.GetShipSkillDeckIndex(deckObject) == m_ShipSkillDeckDragIndex)
        {
            DropShipSkillCard(m_ShipSkillDeckDragIndex);
        }

        PutBackKeyedCard();
    }

    public void OnDragBeginShipSkill(Vector2 pos)
    {
        CancelDrags();
        HoldCamera();
        m_ShipSkillDeckDragIndex = Hud.GetSelectShipSkillDeckIndex();
        if (SkillOfCard(m_ShipSkillDeckDragIndex) is not null)
        {
            Hud.MoveShipSkillDeck(m_ShipSkillDeckDragIndex, pos.X, pos.Y);
            RespawnPreviewShipSkillBegin(m_ShipSkillDeckDragIndex, pos);
        }
    }

    public void OnDragShipSkill(Vector2 pos)
    {
        HoldCamera();
        MoveShipSkillCard(Hud.GetSelectShipSkillDeckIndex(), pos);
    }

    /// <inheritdoc cref="OnUnitDeckHotkey"/>
    public void OnShipSkillhotkey(int index)
    {
        if (IsDraggingCard)
        {
            CancelDrags();
            Hud.UnSelectUnitDeck();
        }
        else if (!m_bCameraDrag)
        {
            return;
        }

        OnDragBeginShipSkill(m_vLastDragPos);
        OnDragShipSkill(m_vLastDragPos);
    }

    public void RespawnPreviewShipSkillBegin(int deckIndex, Vector2 pos)
    {
        if (SkillOfCard(deckIndex) is not { } skill || m_ZVMMapTemplet is not { } map)
        {
            return;
        }

        var width = skill.m_bFullMap ? map.m_fMaxX - map.m_fMinX : Math.Abs(skill.m_fRange);
        var depth = Math.Abs(map.m_fMaxZ - map.m_fMinZ);
        var x = ZVCCamera.GetScreenPosToWorldPos(pos.X, pos.Y).X;
        m_fShipSkillDragPosX = Math.Min(Math.Max(x, map.m_fMinX + width / 2), map.m_fMaxX - width / 2);
        m_ShipSkillMark.SetScale(width, Math.Max(depth, LeastMarkDepth));
        m_ShipSkillMark.SetPos(m_fShipSkillDragPosX, map.m_fMinZ + depth / 2);
        m_ShipSkillMark.SetShow(true);
        (m_bShipSkillDrag, m_SelectShipSkillID) = (true, skill.m_ShipSkillID);
    }

    public void RespawnPreviewShipSkillDrag(int deckIndex, Vector2 pos)
    {
        var world = ZVCCamera.GetScreenPosToWorldPos(pos.X, pos.Y);
        if (IsOutsideWindow(pos) || (m_ZVMMapTemplet is { } map && IsInFrontOfLane(map, world) && pos.X > Screen.Width / 2f))
        {
            m_ShipSkillMark.SetShow(false);
            m_SelectShipSkillID = 0;
        }
        else
        {
            RespawnPreviewShipSkillBegin(deckIndex, pos);
        }
    }

    /// <returns>Whether the request has gone out. The mark then stays until the host has answered.</returns>
    public bool ShipSkillDeckDragEnd(int deckIndex)
    {
        if (!IsActiveSkill(deckIndex) || !EnableControlByGameType())
        {
            return false;
        }

        Hud.ReturnShipSkillDeck(deckIndex);
        m_bShipSkillDrag = false;
        if (m_SelectShipSkillID < 1)
        {
            return false;
        }

        if (WhyShipCannotFire(SkillOfCard(deckIndex)!) is { } reason)
        {
            if (reason.Length > 0)
            {
                Explain(reason);
            }

            m_ShipSkillMark.SetShow(false);
            return false;
        }

        // Before the card is used: that may end a lesson, whose battle then goes on.
        Send_Packet_SHIP_SKILL_REQ(m_SelectShipSkillID, m_fShipSkillDragPosX);
        Hud.UseShipSkillDeck(deckIndex);
        return true;
    }

    public void ShipSkillDeckDragCancel()
    {
        if (m_ShipSkillDeckDragIndex < 0)
        {
            return;
        }

        Hud.ReturnShipSkillDeck(m_ShipSkillDeckDragIndex);
        m_ShipSkillMark.SetShow(false);
        (m_ShipSkillDeckDragIndex, m_bShipSkillDrag, m_SelectShipSkillID) = (NoCard, false, 0);
    }

    ZVMShipSkillTemplet? SkillOfCard(int index) => index < 0 ? null : Hud.GetShipSkillDeck(index)?.m_ZVMShipSkillTemplet;

    bool IsActiveSkill(int index) => SkillOfCard(index) is { m_ZVM_SKILL_TYPE: not ZVM_SKILL_TYPE.NST_PASSIVE };

    void MoveShipSkillCard(int index, Vector2 pos)
    {
        if (index == m_ShipSkillDeckDragIndex && SkillOfCard(index) is not null)
        {
            Hud.MoveShipSkillDeck(index, pos.X, pos.Y);
            RespawnPreviewShipSkillDrag(index, pos);
        }
    }

    void DropShipSkillCard(int index)
    {
        ShipSkillDeckDragEnd(index);
        UnselectCards();
    }

    /// <summary>Null when the ship can fire; empty where the player sees the reason anyway.</summary>
    string? WhyShipCannotFire(ZVMShipSkillTemplet skill)
    {
        if (State != ZVM_GAME_STATE.NGS_PLAY)
        {
            return ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_STATE;
        }

        if (GetLiveBossUnit(m_MyTeam) is not { } ship)
        {
            return ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_DIE;
        }

        return ship.GetUnitStateNow() switch
        {
            null => ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_STATE,
            { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER } =>
                ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_USE_OTHER_SKILL,
            _ when ship.m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE != ZVM_UNIT_PLAY_STATE.NUPS_PLAY || ship.GetNowHP() <= 0 => "",
            _ when ship.GetStateCoolTime(skill.m_UnitStateName) > 0 => ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_COOLTIME,
            _ when ship.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE) => ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_SILENCE,
            _ when ship.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP) => ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_SLEEP,
            _ when ship.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FEAR) || ship.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FREEZE) =>
                ZVCUtilString.GET_STRING_INGAME_SHIP_SKILL_FAIL_STATE,
            _ => null,
        };
    }
}
