/*
 * Brings the cards of the team in view up to date as time passes. UpdateDeck is the full pass: it
 * moves the cards, gives them their costs and cool-downs and, during play, feeds the two voice
 * reminders. UpdateCardMotion is the smaller pass, which also moves the gauges but leaves skill
 * cool-downs and voices alone. Both return early without a team, and both go through UpdateHand,
 * so the hand cards are refreshed either way.
 */
namespace Veltrane.Client;

// The cards follow supply and cool-downs, and the operator reminds a player who lets either go to waste.
public partial class ZVCGameHud
{
    // Seconds.
    const float FirstCostFullVoice = 1;
    const float CostFullVoiceGap = 13;
    const float ShipSkillVoiceGap = 17;

    bool m_bCostFullVoicePlayed;
    float m_fMaxCostTime;
    bool m_bShipSkillReadyVoicePlayed;
    float m_fShipSkillFullTime;

    float ShownCost => m_ZVCUIHudRespawnGage?.GetRespawnCostGage() ?? 0;

    /// <summary>For a battle that stands still while cards can be dragged: what moves towards its place or value still gets there.</summary>
    public void UpdateCardMotion(float fDeltaTime)
    {
        if (m_GameClient is not { } game || GetCurrentViewTeamData() is not { } team)
        {
            return;
        }

        m_ZVCUIHudRespawnGage?.Update(fDeltaTime);
        UpdateMainGage(game, fDeltaTime);
        UpdateHand(team, fDeltaTime);

        foreach (var card in m_ZVCUIHudShipSkillDeck)
        {
            card.Update(fDeltaTime);
        }
    }

    void UpdateDeck(ZVCGameClient game, float fDeltaTime)
    {
        if (GetCurrentViewTeamData() is not { } team)
        {
            return;
        }

        UpdateHand(team, fDeltaTime);

        var isSkillReady = false;
        foreach (var card in m_ZVCUIHudShipSkillDeck)
        {
            card.Update(fDeltaTime);
            if (card.m_ZVMShipSkillTemplet is { } skill && game.GetUnit(card.m_GameUnitUID, bChain: true, bPool: true) is { } ship)
            {
                // A state name of one character or less counts as no state: the card then gets 0
                // for both times and does not count as ready.
                var hasState = skill.m_UnitStateName.Length > 1;
                var left = hasState ? ship.GetStateCoolTime(skill.m_UnitStateName) : 0;
                // One ready skill is enough: with 5 and 0 seconds left on two cards, the flag ends
                // up true.
                isSkillReady |= hasState && left <= 0;
                card.SetDeckData(left, hasState ? ship.GetStateMaxCoolTime(skill.m_UnitStateName) : 0);
            }
        }

        foreach (var card in m_ZVCUIHudTacticalCommandDeck)
        {
            if (card.m_ZVMTacticalCommandTemplet is { } templet && team.GetTacticalCommandDataByID(templet.m_TCID) is { } command)
            {
                card.SetDeckData(ShownCost, command, GameData!.GetCommandCoolTime(templet, team.m_eZVM_TEAM_TYPE));
            }
        }

        // Outside play the reminders' timers stand still and keep their values.
        if (IsPlaying)
        {
            RemindOfFullCost(team);
            RemindOfShipSkill(team, isSkillReady);
        }
    }

    void UpdateHand(ZVMGameTeamData team, float fDeltaTime)
    {
        foreach (var card in m_ZVCUIHudDeck)
        {
            card.Update(fDeltaTime);
            Refresh(card, team);
        }
    }

    void Refresh(ZVCUIHudDeck card, ZVMGameTeamData team)
    {
        // The card's first game unit stands for the whole card when its skill rates are read. If
        // the card has no such unit, or the client finds no body for it, the card keeps what it
        // showed.
        if (
            card.m_UnitData is not { m_listGameUnitUID: [var first, ..] } unit
            || m_GameClient?.GetUnit(first, bChain: true, bPool: true) is not ZVCUnitClient body
        )
        {
            return;
        }

        // The assist card is paid from a gauge of its own, so it must not be compared with the
        // ordinary supply.
        card.SetDeckData(
            card.m_Index == m_ASSIST_DECK_INDEX ? m_ZVCUIHudRespawnGage?.GetRespawnCostGageAssist() ?? 0 : ShownCost,
            bCanRespawn: m_GameClient.IsGameUnitAllDie(unit.m_UnitUID),
            bLeader: unit.m_UnitUID == team.m_LeaderUnitUID,
            body.GetSkillCoolRate(),
            body.GetHyperSkillCoolRate(),
            team.GetTC_Combo() is { m_bCoolTimeOn: true } combo ? combo.GetZVMTacticalComboGoal() : null
        );
    }

    void RemindOfFullCost(ZVMGameTeamData team)
    {
        // Any drop below the maximum starts the count again from zero, so only an unbroken wait at
        // full supply counts.
        m_fMaxCostTime = ShownCost >= ZVMGame.MAX_RESPAWN_COST ? m_fMaxCostTime + Time.Delta : 0;
        // The first reminder comes after 1 second and the following ones after 13. The flag is not
        // cleared here, so a gauge that fills up again later also waits 13 seconds.
        var wait = m_bCostFullVoicePlayed ? CostFullVoiceGap : FirstCostFullVoice;
        if (m_fMaxCostTime >= wait)
        {
            // Taking off the wait instead of setting zero keeps the excess: 13.02 seconds leave
            // 0.02 for the next round.
            m_fMaxCostTime -= wait;
            m_bCostFullVoicePlayed = true;
            Say(team, VOICE_TYPE.VT_COST_FULL);
        }
    }

    void RemindOfShipSkill(ZVMGameTeamData team, bool isReady)
    {
        m_fShipSkillFullTime += Time.Delta;
        // Speaks as soon as a skill becomes ready, then again after every 17 seconds for as long
        // as one stays ready.
        if (isReady && (!m_bShipSkillReadyVoicePlayed || m_fShipSkillFullTime >= ShipSkillVoiceGap))
        {
            m_fShipSkillFullTime = 0;
            Say(team, VOICE_TYPE.VT_SHIP_SKILL);
        }

        // This holds whether a skill was ready in the last pass, not whether a line was spoken.
        // After a pass with none ready, the next ready skill is announced without waiting for the
        // gap.
        m_bShipSkillReadyVoicePlayed = isReady;
    }

    static void Say(ZVMGameTeamData team, VOICE_TYPE line)
    {
        if (team.m_Operator is { } speaker)
        {
            ZVCUIVoiceManager.PlayVoice(line, speaker, bShowCaption: false, bStopCurrentVoice: true);
        }
    }
}
