/*
 * SetFxProperty picks the unit and places the object at once; OnFrame then repeats UpdatePosition
 * unless m_bFirstFrameOnly is set. Without a unit or its figure the object stays where it is.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps a part of a shot's effect on whoever fired it, or on its target, until that unit falls.</summary>
public sealed class ZVC_FX_UNIT_FOLLOWER : Component, IFxProperty
{
    ZVCUnitClient? m_targetUnit;

    public TargetUnitType m_eTarget;
    public bool m_bFirstFrameOnly;

    /// <summary>Empty for the figure's feet.</summary>
    public string BoneName = "";
    public bool m_bFollowScriptOffset;
    public Vector3 m_vLocalOffset;

    public enum TargetUnitType
    {
        MasterUnit,
        TargetUnit,
    }

    public void SetFxProperty(ZVCUnitClient? masterUnit, ZVCUnitClient? targetUnit, ZVMDamageEffectData? DEData)
    {
        m_targetUnit = m_eTarget == TargetUnitType.TargetUnit ? targetUnit : masterUnit;
        if (DEData is not null && m_bFollowScriptOffset)
        {
            // Replaces the offset from the layout for good, not only for this shot.
            m_vLocalOffset = new Vector3(DEData.m_fOffsetX, DEData.m_fOffsetY, DEData.m_fOffsetZ);
        }

        UpdatePosition();
    }

    public void UpdatePosition()
    {
        if (m_targetUnit?.IsDyingOrDie() == true)
        {
            // Forgotten until the next SetFxProperty, so the object stays at the last place it was
            // given.
            m_targetUnit = null;
        }

        if (m_targetUnit?.GetZVCASUnitSpineSprite() is not { } figure)
        {
            return;
        }

        // With no bone name, or when the bone lookup fails, the skeleton's position is used, and
        // without a skeleton the world's origin.
        Object.Position =
            BoneName.Length > 0 && figure.GetBoneWorldPos(BoneName, out var bone)
                ? bone
                : figure.m_SPINE_SkeletonAnimation?.Position ?? Vector3.Zero;
        // Added in the parent's space. It does not pile up over the frames, because the world
        // position has just been set afresh.
        Object.LocalPosition += m_vLocalOffset;
    }

    protected override void OnFrame()
    {
        if (!m_bFirstFrameOnly)
        {
            UpdatePosition();
        }
    }
}
