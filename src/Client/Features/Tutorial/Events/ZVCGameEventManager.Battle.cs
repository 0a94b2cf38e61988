using static Veltrane.Client.GameEventType;
using static Veltrane.Client.ZVCUIComRectScreen;
using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Client;

// The steps of a battle. Their number is the id of a unit or of a ship's skill.
public static partial class ZVCGameEventManager
{
    static ZVCGameClient? Battle => BattleStage.Game;

    static ZVCGameHud? Hud => IsIn(ZVM_SCEN_ID.NSI_GAME) ? Battle?.GetGameHud() : null;

    /// <summary>Null for a step of another kind.</summary>
    static bool? PlayBattleStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            MOVE_CAMERA => AtOnce(() => Battle?.TutorialForceCamMove(step.Value / 100f)),
            TUTORIAL_HIGHLIGHT_UNIT => LookAt(step) is { } unit && HighlightFigure(unit, step),
            TUTORIAL_UNIT_SKILL_GUIDE => LookAt(step) is { } unit && Point(unit.GetObjectUnitSkillGuage(), ClickGuideType.None, step),
            TUTORIAL_UNIT_HYPER_GUIDE => LookAt(step, ifHyperReady: true) is { } unit
                && Point(unit.GetObjectUnitHyper(), ClickGuideType.None, step),
            TUTORIAL_CLICK_UNIT_HYPER => LookAt(step, ifHyperReady: true) is { } unit
                && Capture(unit.GetObjectUnitHyper(), step, unit.UseManualSkill),
            TUTORIAL_UNIT_SUMMON_GUIDE or TUTORIAL_UNIT_RE_SUMMON_GUIDE or TUTORIAL_HIGHLIGHT_DECK => PointAtCard(step),
            TUTORIAL_SHIP_SKILL_GUIDE => ShowShipSkill(step) is { } card
                && !IsOutOfReach(step)
                && Point(card.Object, ClickGuideType.ShipSkill, step),
            TUTORIAL_HIGHLIGHT_SHIP_SKILL => ShowShipSkill(step) is { } card && Point(card.Object, ClickGuideType.None, step),
            TUTORIAL_UNLOCK_SHIP_SKILL => AtOnce(() => ShowShipSkill(step)),
            TUTORIAL_UNLOCK_DECK => AtOnce(static () => Hud?.ShowHud(bEventControl: true)),
            UNLOCK_TUTORIAL_GAME_RE_RESPAWN => AtOnce(UnlockReRespawn),
            TUTORIAL_UNIT_DEPLOY_AREA_GUIDE => PointAtForbiddenLand(step),
            TUTORIAL_AUTO_GUIDE => PointAtAuto(step),
            _ => null,
        };

    /// <summary>
    /// While the battle stands still, a skill that has been used is never ready again, and supply that has been spent does not come back. Both
    /// may have happened in the moment before.
    /// </summary>
    static bool IsOutOfReach(ZVCGameEventTemplet step) =>
        m_bIsPauseEvent
        && step.EventType switch
        {
            TUTORIAL_SHIP_SKILL_GUIDE => Hud?.GetHudSkillBySkillID(step.Value)?.CanUse() == false,
            TUTORIAL_UNIT_SUMMON_GUIDE or TUTORIAL_UNIT_RE_SUMMON_GUIDE => Hud?.GetHudDeckByUnitID(step.Value)
                is { m_bRespawnReady: false, m_UnitData: { } unit }
                && Battle?.CanAfford(unit) == false,
            _ => false,
        };

    static bool Point(SceneObject? target, ClickGuideType type, ZVCGameEventTemplet step) =>
        target is not null && OpenTutorialGuide(target, type, step.Text, Completion());

    static string Missing(ZVCGameEventTemplet step, string what, string how) =>
        $"GameEventManager {step.EventType} - Target {what}(ID : {step.Value} {how}";

    static ZVCUnitClient? LookAt(ZVCGameEventTemplet step, bool ifHyperReady = false)
    {
        Battle?.SetCameraMode(ZVM_GAME_CAMERA_MODE.NGCM_STOP);
        if (Battle?.GetUnitChain().FirstOrDefault(one => one.GetUnitData()?.m_UnitID == step.Value) is not ZVCUnitClient unit)
        {
            Log.Error(Missing(step, "Unit", "Not Found!"));
            return null;
        }

        if (ifHyperReady && unit.GetHyperSkillCoolRate() > 0)
        {
            return null;
        }

        // A lane need not begin at 0.
        if (Battle.GetMapTemplet() is { m_fMinX: var left, m_fMaxX: var right } && right > left)
        {
            Battle.TutorialForceCamMove((unit.GetUnitSyncData().m_PosX - left) / (right - left));
        }

        return unit;
    }

    static bool HighlightFigure(ZVCUnitClient unit, ZVCGameEventTemplet step) =>
        OpenTutorialGuide(unit.GetMeshRenderer(), step.Text) || AtOnce(() => Log.Error(Missing(step, "Unit", "Has no renderer!")));

    static bool PointAtCard(ZVCGameEventTemplet step)
    {
        if (Hud?.GetHudDeckByUnitID(step.Value) is not { } card)
        {
            var missing = Missing(step, "Unit", "Not Found From HUD!");
            return AtOnce(step.EventType == TUTORIAL_HIGHLIGHT_DECK ? () => Log.Error(missing) : () => Log.Warn(missing));
        }

        if (step.EventType == TUTORIAL_UNIT_SUMMON_GUIDE && !card.CanRespawn())
        {
            return AtOnce(static () => Log.Warn("Unit Respawn impossibe. processing event"));
        }

        // Who is on her way already need not be sent. While the battle stands still she would not arrive, and her card would not come back.
        var isOnHerWay = card.m_bRespawnReady && step.EventType != TUTORIAL_HIGHLIGHT_DECK;
        if (isOnHerWay || IsOutOfReach(step))
        {
            return false;
        }

        card.SetActive(bActive: true, bEventControl: true);
        var waits =
            step.EventType == TUTORIAL_HIGHLIGHT_DECK
                ? Point(step.StringValue == "ATKTYPE" ? card.GetRectATKMark() : card.Object, ClickGuideType.None, step)
                : Point(card.Object, ClickGuideType.DeckDrag, step);
        ZVCUIOverlayTutorialGuide.OpenedInstance?.SetScreenActive(m_bIsPauseEvent);
        return waits;
    }

    static ZVCUIHudShipSkillDeck? ShowShipSkill(ZVCGameEventTemplet step)
    {
        var card = Hud?.GetHudSkillBySkillID(step.Value);
        card?.SetActive(bActive: true, bEventControl: true);
        if (card is null)
        {
            Log.Error(Missing(step, "Skill", "Not Found From HUD!"));
        }

        return card;
    }

    static void UnlockReRespawn()
    {
        if (IsIn(ZVM_SCEN_ID.NSI_GAME))
        {
            Battle?.UnlockTutorialReRespawn();
        }
        else
        {
            Log.Error("게임이 아닌데 튜토리얼 재소환 언락 이벤트를 시도");
        }
    }

    static bool PointAtForbiddenLand(ZVCGameEventTemplet step)
    {
        Battle?.SetCameraMode(ZVM_GAME_CAMERA_MODE.NGCM_STOP);
        var waits = OpenTutorialGuide(Battle?.GetMapInvalidLandRenderer(), step.Text, ScreenExpand.Left | ScreenExpand.Right);
        ZVCUIOverlayTutorialGuide.OpenedInstance?.IsShowingInvalidMap = waits;
        return waits;
    }

    static bool PointAtAuto(ZVCGameEventTemplet step)
    {
        Hud?.SetAutoEnable();
        Hud?.ToggleAutoRespawn(bOn: false);
        return SetButtonClickSteal(Hud?.GetAutoButton(), step);
    }
}
