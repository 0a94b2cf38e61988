/*
 * Holds plain settings without any logic. The initial values apply to a new instance until they
 * are overwritten, and switches without one start as off.
 */
namespace Veltrane.Model;

/// <summary>The game options that the server keeps for the account.</summary>
public sealed partial class ZVMUserOption : ISerializable
{
    public bool m_bAutoRespawn;
    public bool m_bActionCamera = true;
    public bool m_bTrackCamera = true;
    public bool m_bViewSkillCutIn = true;
    public bool m_bAutoWarfare;
    public bool m_bAutoWarfareRepair = true;
    public bool m_bPlayCutscene;
    public bool m_bAutoDive;
    /// <summary>
    /// A new account record starts at NGST_1, whatever the enum's zero value is.
    /// </summary>
    public ZVM_GAME_SPEED_TYPE m_eSpeedType = ZVM_GAME_SPEED_TYPE.NGST_1;
    public ZVM_GAME_AUTO_SKILL_TYPE m_eAutoSkillType = ZVM_GAME_AUTO_SKILL_TYPE.NGST_OFF_HYPER;
    public bool m_bAutoSyncFriendDeck = true;
    public ZVM_GAME_AUTO_RESPAWN_TYPE m_bDefaultPvpAutoRespawn = ZVM_GAME_AUTO_RESPAWN_TYPE.OFF;
    public PrivatePvpInvitation privatePvpInvitation = PrivatePvpInvitation.Friend;
}
