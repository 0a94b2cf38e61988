/*
 * Holds the shared state of a draft PvP room: the current step, when it ends, whose turn it is,
 * and one draft record per team.
 */
namespace ClientPacket.Pvp;

public sealed partial class DraftPvpRoomData : ISerializable
{
    public ZVM_GAME_TYPE gameType;
    public DRAFT_PVP_ROOM_STATE roomState;
    public DateTime stateEndTime;
    public ZVM_TEAM_TYPE currentStateTeamType;
    public ZVMAsyncUnitData selectedUnit = new();
    public DraftTeamData draftTeamDataA = new();
    public DraftTeamData draftTeamDataB = new();

    public sealed partial class DraftTeamData : ISerializable
    {
        /// <summary>
        /// Tells which side this record belongs to, for matching against the room's
        /// currentStateTeamType.
        /// </summary>
        public ZVM_TEAM_TYPE teamType;
        public ZVMUserProfileData userProfileData = new();
        public List<int> globalBanUnitIdList = [];
        public List<ZVMAsyncUnitData> pickUnitList = [];

        /// <summary>The picked unit that the opponent banned.</summary>
        public int banishedUnitIndex;

        public ZVMAsyncUnitData mainShip = new();
        /// <summary>
        /// Null until an operator is set, unlike mainShip, which starts as an empty object.
        /// </summary>
        public ZVMOperator? operatorUnit;
        public int leaderIndex;
    }
}
