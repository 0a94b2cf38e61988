using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <remarks>This part is not in the record that the server sends: other fields of the join reply and later messages fill it.</remarks>
public sealed partial class ZVMUserData
{
    [NotWired]
    public ZVM_PUBLISHER_TYPE m_ZVM_PUBLISHER_TYPE;

    /// <summary>A rolled equipment option that waits for the player's choice.</summary>
    [NotWired]
    public ZVMEquipTuningCandidate? m_EquipTuningCandidate = new();

    /// <summary>The same for a command module of a ship.</summary>
    [NotWired]
    public ZVMShipModuleCandidate? m_ShipCmdModuleCandidate = new();

    [NotWired]
    public PvpState m_AsyncData = new();

    [NotWired]
    public PvpState m_LeagueData = new();

    [NotWired]
    public NpcPvpData m_NpcData = new();

    [NotWired]
    public PvpHistoryList m_LeaguePvpHistory = new();

    [NotWired]
    public PvpHistoryList m_PrivatePvpHistory = new();

    [NotWired]
    public bool m_enableAccountLink;

    [NotWired]
    public bool m_RankOpen;

    [NotWired]
    public bool m_LeagueOpen;

    [NotWired]
    public DateTime LastPvpPointChargeTimeUTC;

    [NotWired]
    public DateTime m_GuildJoinDisableTime;

    /// <summary>The dive stages cleared before the last dive.</summary>
    [NotWired]
    public HashSet<int> m_LastDiveHistoryData = [];

    [NotWired]
    public ZVCOfficeData OfficeData = new();

    [NotWired]
    public ZVCTrimData TrimData = new();

    [NotWired]
    public KakaoMissionData? kakaoMissionData;

    [NotWired]
    ZVMEventCollectionInfo? m_eventCollectionInfo;

    [NotWired]
    DateTime m_lastUpdateAsyncTicket;

    [NotWired]
    DateTime m_lastUpdateZeroduzeCap;

    public string? CountryCode => null;

    public string? MarketId => null;

    /// <summary>Without a record of the event an empty one, which is not kept.</summary>
    [AllowNull]
    public ZVMEventCollectionInfo EventCollectionInfo
    {
        get => m_eventCollectionInfo ?? new();
        set => m_eventCollectionInfo = value;
    }

    public DateTime lastAsyncTicketUpdateDate => m_lastUpdateAsyncTicket;

    public DateTime lastZeroduzeUpdateDate => m_lastUpdateZeroduzeCap;

    /// <summary>Remembers when an item that charges with time was last charged.</summary>
    public void SetUpdateDate(ZVMPacket_CHARGE_ITEM_NOT sPacket)
    {
        switch (sPacket.itemData?.ItemID)
        {
            case ZVMMain.IMI_ZERODUZE:
                m_lastUpdateZeroduzeCap = sPacket.lastUpdateDate;
                break;
            case ZVMMain.IMI_ASYNC_PVP_TICKET:
                m_lastUpdateAsyncTicket = sPacket.lastUpdateDate;
                break;
        }
    }

    public bool IsKakaoMissionOngoing() => kakaoMissionData is { state: not KakaoMissionState.OutOfDate };
}
