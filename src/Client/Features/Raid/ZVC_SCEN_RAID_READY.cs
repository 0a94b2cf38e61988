using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

/// <summary>
/// Choosing the squad against a raid's or a guild's boss, or arranging the raid squads without one. The opener says which.
/// </summary>
public sealed class ZVC_SCEN_RAID_READY() : ZVC_SCEN_BASIC(NSI_RAID_READY)
{
    const float LongestWait = 10;

    static readonly ZVMDeckIndex FirstDeck = new(ZVM_DECK_TYPE.NDT_RAID, 0);

    double waitsUntil;

    /// <summary>Of a guild's boss: its stage. 0: the squads are only arranged.</summary>
    public long m_RaidUID { get; set; }

    public bool m_bIsGuildRaid { get; set; }

    /// <summary>The squad that fought last.</summary>
    public ZVMDeckIndex m_LastDeckIndex { get; private set; } = FirstDeck;

    /// <summary>Replies about the guild's session.</summary>
    public int m_PacketWaitingCount { get; private set; }

    /// <summary>The scene, while it is the one that the player is in.</summary>
    public static ZVC_SCEN_RAID_READY? Current =>
        ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == NSI_RAID_READY ? scenes.Get_ZVC_SCEN_RAID_READY() : null;

    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void SetRaidUID(long raidUID) => m_RaidUID = raidUID;

    public void SetGuildRaid(bool isGuildRaid) => m_bIsGuildRaid = isGuildRaid;

    public void SetLastDeckIndex(ZVMDeckIndex index) => m_LastDeckIndex = index;

    public override void ScenDataReq()
    {
        m_PacketWaitingCount = 0;
        if (
            m_bIsGuildRaid
            && ZVCGuildCoopManager.m_GuildDungeonState == GuildDungeonState.Invalid
            && ZVCGuildManager.GetMyGuildSimpleData() is { guildUid: > 0 and var guildUid }
        )
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(guildUid);
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ(guildUid);
            (m_PacketWaitingCount, waitsUntil) = (2, Time.UnscaledNow + LongestWait);
        }

        base.ScenDataReq();
    }

    /// <summary>Waits for both replies, but not for ever: a lost connection brings none.</summary>
    public override void ScenDataReqWaitUpdate()
    {
        if (m_PacketWaitingCount <= 0 || Time.UnscaledNow >= waitsUntil)
        {
            base.ScenDataReqWaitUpdate();
        }
    }

    /// <summary>Also a refusal: nothing else will come.</summary>
    public void OnRecv(ZVMPacket_GUILD_DUNGEON_INFO_ACK _) => m_PacketWaitingCount--;

    /// <inheritdoc cref="OnRecv(ZVMPacket_GUILD_DUNGEON_INFO_ACK)"/>
    public void OnRecv(ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK _) => m_PacketWaitingCount--;

    protected override ZVCUIBase?[] FirstScreens => [ZVCUIDeckViewer.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        ZVCUIDeckViewer.Instance?.Open(SquadOptions());
        ZVCTutorialManager.TutorialRequired(TutorialPoint.RaidStart);
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIDeckViewer.CheckInstanceAndClose();
    }

    public override void DoAfterLogout() => (m_LastDeckIndex, m_RaidUID, m_bIsGuildRaid) = (FirstDeck, 0, false);

    DeckViewerOption SquadOptions()
    {
        if (User?.m_ArmyData.GetDeckData(m_LastDeckIndex) is null)
        {
            m_LastDeckIndex = FirstDeck;
        }

        return new()
        {
            MenuName = ZVCStringTable.GetString("SI_DP_RAID"),
            eDeckviewerMode =
                m_RaidUID == 0 ? DeckViewerMode.DeckSetupOnly
                : m_bIsGuildRaid ? DeckViewerMode.GuildCoopBoss
                : DeckViewerMode.PrepareRaid,
            dOnBackButton = () =>
                ScenManager.ScenChangeFade(
                    m_RaidUID == 0 ? NSI_WORLDMAP
                    : m_bIsGuildRaid ? NSI_GUILD_COOP
                    : NSI_RAID
                ),
            DeckIndex = m_LastDeckIndex,
            // Whoever is selected stands where the boss and the support are.
            SelectLeaderUnitOnOpen = m_RaidUID == 0,
            bEnableDefaultBackground = true,
            raidUID = m_RaidUID,
            upsideMenuShowResourceList = Resources(),
            StageBattleStrID = "",
            bSlot24Extend = true,
            bNoUseLeaderBtn = true,
        };
    }

    List<int> Resources() =>
        ScenManager.GetZVCRaidDataMgr().Find(m_RaidUID) is { } raid
            ? RaidMoney.Of(raid)
            : [ZVMMain.IMI_CREDIT, ZVMMain.IMI_INFORMATION, ZVMMain.IMI_QUARTZ];
}
