namespace Veltrane.Model;

/// <summary>Starts a damage effect: a shot, a field, a falling strike.</summary>
[TableRecord]
public sealed partial class ZVMEventDamageEffect : ZVMOneTimeEvent, IZVMUnitStateEvent
{
    public bool m_bIgnoreTarget;

    /// <summary>Without a target nothing happens.</summary>
    public bool m_bIgnoreNoTarget;

    public string m_DEName = "";

    /// <summary>Takes the other's place in battles between players, if there is one.</summary>
    public string m_DENamePVP = "";

    public float m_OffsetX;
    public float m_OffsetY;
    public float m_OffsetZ;
    public float m_fAddRotate;
    public bool m_bUseZScale = true;
    public float m_fSpeedFactorX;
    public float m_fSpeedFactorY;
    public bool m_bTargetPos;

    /// <summary>Starts where the player aimed a ship's skill.</summary>
    public bool m_bShipSkillPos;

    /// <summary>Starts at a share of the map, counted from the end behind the unit.</summary>
    public bool m_bUseMapPos;
    public float m_fMapPosRate;

    public float m_fReserveTime;
    public bool m_bStateEndStop;
    public bool m_bHold;
    public TRACKING_DATA_TYPE m_FollowType = TRACKING_DATA_TYPE.TDT_NORMAL;
    public float m_FollowTime;
    public float m_FollowUpdateTime;
}
