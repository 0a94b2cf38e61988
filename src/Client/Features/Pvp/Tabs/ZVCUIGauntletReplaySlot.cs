/*
 * Shows one recorded match by dressing it up as an AsyncPvpTarget, so that the slot made for
 * strategy opponents can draw it. SetUI fills that slot first and then writes the tier, result,
 * date and mode over it; a click on the slot plays the replay of the record last set.
 */
namespace Veltrane.Client;

/// <summary>A recorded match, by the opponent and the squad that one had.</summary>
public sealed class ZVCUIGauntletReplaySlot : Component
{
    PvpSingleHistory? match;

    public ZVCUIGauntletAsyncSlot m_Opponent = null!;

    public void Init() => m_Opponent.Init(_ => Play(), ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ);

    public void SetUI(PvpSingleHistory record)
    {
        match = record;
        // A record without a squad gets an empty one, so the slot still has a deck to draw.
        var squad = record.TargetDeckData ?? new();
        // A leader index outside the list gives null instead of throwing, and both main unit IDs
        // then become 0.
        var leader = squad.units.ElementAtOrDefault(squad.leaderIndex);
        m_Opponent.SetUI(
            new AsyncPvpTarget
            {
                userLevel = record.TargetUserLevel,
                userNickName = record.TargetNickName ?? "",
                userFriendCode = record.TargetFriendCode,
                mainUnitId = leader?.unitId ?? 0,
                mainUnitSkinId = leader?.skinId ?? 0,
                asyncDeck = squad,
                guildData = new()
                {
                    guildUid = record.TargetGuildUid,
                    guildName = record.TargetGuildName ?? "",
                    badgeId = record.TargetGuildBadgeId,
                },
            }
        );
        // The row is made for strategy matches: other modes have ladders of their own.
        m_Opponent.m_Who.SetTier(
            ZVMPVPManager.FindSeason(record.GameType, ZVCSynchronizedTime.GetServerUTCTime())?.GetTier(record.TargetTier)
        );
        (m_Opponent.m_txtScore.Text, m_Opponent.m_txtScore.Color) = ZVCPopupGauntletBRSlot.Describe(record.Result);
        m_Opponent.m_txtRank.Text = ZVCPopupGauntletBRSlot.DateOf(record);
        m_Opponent.m_txtAddScore.Text = ZVCPopupGauntletBattleRecord.ModeOf(record.GameType);
    }

    void Play()
    {
        // The slot can be clicked once Init has run, which may be before SetUI has given it a
        // record.
        if (match is not null)
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.StartPlaying(match.gameUid);
        }
    }
}
