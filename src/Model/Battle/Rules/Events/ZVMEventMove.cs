namespace Veltrane.Model;

/// <summary>A jump or glide to a point.</summary>
[TableRecord]
public sealed partial class ZVMEventMove : ZVMOneTimeEvent
{
    /// <summary>Without a target, the offset points away from the own boss instead of along the facing.</summary>
    public bool m_bDependMyShip;

    public bool m_bTargetUnit;

    /// <summary>With a target, the offset points beyond it, away from the unit.</summary>
    public bool m_bOffsetDependMe;

    public float m_OffsetX;
    public float m_OffsetZ;
    public float m_OffsetJumpYPos;

    /// <summary>From 0 on: a share of the map from the own side, to which the offset does not apply.</summary>
    public float m_fMapPosFactor = -1;

    /// <summary>0: at once.</summary>
    public float m_MoveTime;

    public TRACKING_DATA_TYPE m_MoveTrackingType = TRACKING_DATA_TYPE.TDT_SLOWER;

    /// <summary>The height stays.</summary>
    public bool m_bLandMove;
}
