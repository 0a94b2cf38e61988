using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The stickers that players of the launcher's edition get in a messenger, a sheet each month. There is no messenger here, so whoever
/// comes back from its page has them.
/// </summary>
sealed class StickerSheets : Feature
{
    public StickerSheets(GameServer server)
        : base(server) => Change<ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ>(Refresh);

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) => Tell(player);

    /// <summary>Clients without this data do not show the event.</summary>
    static KakaoMissionData? Tell(Player player, bool hasFetched = false)
    {
        var tab = ZVMTempletContainer<ZVMEventTabTemplet>.Values.FirstOrDefault(static tab => tab.m_EventType == ZVM_EVENT_TYPE.KAKAOEMOTE);
        if (tab is null || player.Peek<AccountOrigin>().Publisher != ZVM_PUBLISHER_TYPE.NPT_MORLEN_KOREA)
        {
            return player.User.kakaoMissionData = null;
        }

        var sheet = player.State<Sheets>().Of(tab);
        sheet.IsFetched |= hasFetched;
        return player.User.kakaoMissionData = new()
        {
            eventId = tab.m_EventID,
            state = sheet.IsFetched ? KakaoMissionState.Confirmed : KakaoMissionState.Initialized,
        };
    }

    static ZVMPacket_KAKAO_MISSION_REFRESH_STATE_ACK Refresh(Player player, ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ request) =>
        new() { missionData = Tell(player, hasFetched: true) ?? throw new RefusedException(NEC_FAIL_KAKAO_MISSION_OUT_OF_DATE) };

    sealed class Sheets : EventRecords<Sheet>
    {
        /// <summary>The stickers are not ours to give.</summary>
        protected override IEnumerable<Leftover> TakeRest(Player player, int eventId, Sheet record) => [];
    }

    public sealed class Sheet
    {
        public bool IsFetched { get; set; }
    }
}
