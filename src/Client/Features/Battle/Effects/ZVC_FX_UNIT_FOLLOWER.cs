using System.Numerics;

namespace Veltrane.Client;

/// <summary>A part of a damage effect's look that wants to know whose it is and whom it is meant for.</summary>
public interface IFxProperty
{
    void SetFxProperty(ZVCUnitClient? masterUnit, ZVCUnitClient? targetUnit, ZVMDamageEffectData? DEData);
}

/// <summary>Keeps a part of an effect on a unit, or on one of its bones. When the unit falls the part stays where it is.</summary>
public sealed class ZVC_FX_UNIT_FOLLOWER : Component, IFxProperty
{
    ZVCUnitClient? m_targetUnit;

    public TargetUnitType m_eTarget;
    public bool m_bFirstFrameOnly;
    public string BoneName = "";

    /// <summary>The offset is the damage effect's own.</summary>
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
            m_vLocalOffset = new(DEData.m_fOffsetX, DEData.m_fOffsetY, DEData.m_fOffsetZ);
        }

        UpdatePosition();
    }

    public void UpdatePosition()
    {
        if (m_targetUnit is null || m_targetUnit.IsDyingOrDie() || m_targetUnit.GetZVCASUnitSpineSprite() is not { } figure)
        {
            m_targetUnit = null;
            return;
        }

        Object.Position =
            BoneName.Length > 0 && figure.GetBoneWorldPos(BoneName, out var bone)
                ? bone
                : figure.m_SPINE_SkeletonAnimation?.Position ?? Vector3.Zero;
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
